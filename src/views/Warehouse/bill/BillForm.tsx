import {useRoute} from '@react-navigation/native';
import {type ReactNode, useState} from 'react';
import type {UseFormReturn} from 'react-hook-form';
import {StyleSheet, View} from 'react-native';
import {PublicApi} from '@/api';
import type {Warehouse} from '@/api/types/warehouse';
import {ChoiceSheet} from '@/components/ChoiceSheet';
import {sendOnce} from '@/components/Dialog/sendOnce';
import {FormFrame} from '@/components/FormFrame';
import {useGoBack} from '@/components/Header/useGoBack';
import {whenValid} from '@/components/kit';
import {type FormCard, RowForm} from '@/components/RowForm';
import {type Theme, useStyles} from '@/components/theme';
import type {ApiReply} from '@/services/request';
import {formatMessage, type TextId} from '@/services/text';
import {useLoaded} from '@/services/useLoaded';
import {useSave} from '@/services/useSave';
import {useUnsentForm} from '@/services/useUnsentForm';
import type {BillLine} from '../routes';
import {BillGoods} from './BillGoods';
import {withCount} from './lines';

/** What is entered for a warehouse bill. */
export type BillEntry = {
  inventoryId: number;
  inventoryName: string;
  inventoryRole: string;
  /** Missing until it is chosen. */
  transactionTime?: number;
  invoicesAbstract: string;
  lines: BillLine[];
};

/** The words of one kind of form: headings, hints, and what is said when something is missing. */
export type BillFormTexts = Record<
  'heading' | 'linesHeading' | 'hint' | 'noWarehouse' | 'noTime' | 'noAbstract' | 'noRole' | 'noLines',
  TextId
>;

type Props = {
  title: string;
  /** The kind of bill. */
  typeName?: string;
  texts: BillFormTexts;
  first: BillEntry;
  /** What the bill is for, where `first` says nothing of it. */
  basis?: unknown;
  /** What the document behind the bill says. */
  children: ReactNode;
  /** A receipt has a time of the day, and its counts can be changed in the form. */
  isReceipt?: boolean;
  /** Opens the page on which the lines are made. */
  openGoods: (lines: BillLine[], take: (lines: BillLine[]) => void) => void;
  send: (entry: BillEntry) => Promise<ApiReply<unknown>>;
  success?: string;
  after?: 0 | 2;
  onRefresh?: () => void;
};

/** A warehouse bill as the buyer writes it. Its lines are held once: what is shown is what is sent. */
export function BillForm({
  title,
  typeName,
  texts,
  first,
  basis,
  children,
  isReceipt = false,
  ...rest
}: Props) {
  const {openGoods, send, success, after, onRefresh} = rest;
  const styles = useStyles(createStyles);
  const form = useUnsentForm(first, {basis});
  const {name, params} = useRoute();
  const goBack = useGoBack();
  const [save, isSaving] = useSave(
    // The list beneath shows whether there is a bill.
    (entry: BillEntry) => sendOnce(() => send(entry), {content: [name, params], look: goBack}),
    {success, tell: onRefresh, next: 'back', after},
  );
  const lines = form.watch('lines');
  const setLines = (next: BillLine[]) => form.setValue('lines', next, {shouldValidate: true});

  const goods: FormCard<BillEntry> = {
    rows: [
      {
        kind: 'link',
        name: 'lines',
        label: formatMessage({id: texts.linesHeading}),
        text: lines.length ? formatMessage({id: 'stockSellStorage.yixuanzet', data: lines.length}) : '',
        rules: {required: formatMessage({id: texts.noLines})},
        onPress: () => openGoods(lines, setLines),
      },
    ],
  };
  return (
    <FormFrame title={title} isBusy={isSaving} onSubmit={whenValid(form, save)}>
      <View style={styles.about}>{children}</View>
      <BasicRows form={form} typeName={typeName} texts={texts} isReceipt={isReceipt} goods={goods} />
      <View style={styles.lines}>
        <BillGoods
          lines={lines}
          onCount={
            isReceipt
              ? (billId, count) =>
                  setLines(
                    form
                      .getValues('lines')
                      .map(line => (line.billId === billId ? withCount(line, count) : line)),
                  )
              : undefined
          }
        />
      </View>
    </FormFrame>
  );
}

type RowsProps = Required<Pick<Props, 'texts' | 'isReceipt'>> & {
  form: UseFormReturn<BillEntry>;
  typeName?: string;
  goods: FormCard<BillEntry>;
};

function BasicRows({form, typeName, texts, isReceipt, goods}: RowsProps) {
  const [isChoosing, setIsChoosing] = useState(false);
  const warehouses = useLoaded(() => PublicApi.getWarehouseMobileWarehouseAll(), []);
  const [inventoryId, inventoryName] = form.watch(['inventoryId', 'inventoryName']);
  const [opened] = useState(Date.now);

  function choose({id, name, principal}: Warehouse) {
    form.setValue('inventoryId', id);
    form.setValue('inventoryName', name, {shouldValidate: true});
    form.setValue('inventoryRole', principal ?? '', {shouldValidate: Boolean(principal)});
  }

  return (
    <>
      <RowForm
        form={form}
        cards={[
          {
            title: formatMessage({id: texts.heading}),
            rows: [
              Boolean(typeName) && {
                kind: 'custom',
                label: formatMessage({id: 'stockSellStorage.danjuleixing'}),
                children: typeName,
              },
              {
                kind: 'link',
                name: 'inventoryName',
                label: formatMessage({id: 'stockSellStorage.duiyingcangku'}),
                text: inventoryName,
                rules: {required: formatMessage({id: texts.noWarehouse})},
                onPress: () => setIsChoosing(true),
              },
              {
                kind: 'date',
                name: 'transactionTime',
                label: formatMessage({id: 'stockSellStorage.danjushijian'}),
                placeholder: formatMessage({id: 'stockSellStorage.qingxuanze'}),
                rules: {required: formatMessage({id: texts.noTime})},
                ...(isReceipt && {mode: 'datetime', minDate: opened}),
              },
              {
                name: 'invoicesAbstract',
                label: formatMessage({id: 'stockSellStorage.danjuzhaiyao'}),
                placeholder: formatMessage({id: texts.hint}),
                rules: {required: formatMessage({id: texts.noAbstract})},
              },
              {
                name: 'inventoryRole',
                label: formatMessage({id: 'stockSellStorage.cangkurenyuan'}),
                placeholder: formatMessage({id: texts.hint}),
                rules: {required: formatMessage({id: texts.noRole})},
              },
            ],
          },
          goods,
        ]}
      />
      <ChoiceSheet
        visible={isChoosing}
        title={formatMessage({id: 'stockSellStorage.xuanzecangku'})}
        of={warehouses}
        option={({id, name, principal, address}) => ({
          value: id,
          label: name,
          extra: principal,
          describe: address,
        })}
        value={inventoryId}
        confirmText={formatMessage({id: 'stockSellStorage.queding'})}
        onChoose={choose}
        onClose={() => setIsChoosing(false)}
      />
    </>
  );
}

const createStyles = ({margins, paddings}: Theme) =>
  StyleSheet.create({
    about: {gap: margins['margin-xs'], padding: paddings['padding-xs'], paddingBottom: 0},
    lines: {paddingHorizontal: paddings['padding-xs'], paddingBottom: paddings['padding-m']},
  });

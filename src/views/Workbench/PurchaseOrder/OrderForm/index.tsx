import {StyleSheet, Text, View} from 'react-native';
import type {Digits} from '@/api/types/common';
import type {PurchaseOrder} from '@/api/types/order';
import {FormFrame} from '@/components/FormFrame';
import {Toast} from '@/components/kit';
import {RowForm} from '@/components/RowForm';
import {type Theme, useStyles} from '@/components/theme';
import {usePageNavigation} from '@/services/navigation';
import {formatMessage, type TextId} from '@/services/text';
import {useUnsentForm} from '@/services/useUnsentForm';
import {useStores} from '@/stores';
import {priceText} from '../orderTexts';
import {goodsAmount, type OrderDraft, planFor, withCount} from './draft';
import {OrderLine} from './OrderLine';

export {invoiceOf, type OrderDraft, sharedBody} from './draft';

type Props = {
  title: string;
  draft: OrderDraft;
  /** What can't be changed. */
  facts: [label: TextId, value: string | undefined][];
  supplier: Pick<PurchaseOrder, 'supplyMembersId' | 'supplyMembersRoleId'>;
  deliveryType?: number;
  processEnum?: Digits;
  /** The order is paid at once, without a plan. */
  hidesPlan?: boolean;
  /** The total that the plan was made for, as long as no quantity has changed. */
  plannedTotal?: number;
  isBusy: boolean;
  submitText?: string;
  onSubmit: (draft: OrderDraft) => void;
};

const TEXTS = 'workbench.purchaseOrder.common.generatedOrderEdit';

const nameOf = (invoice: NonNullable<OrderDraft['invoice']>) =>
  invoice.invoiceTitle || formatMessage({id: 'order.fp_need'});

/** The form of a purchase order: its goods, where it goes, its invoice, its payments and what else is asked for. */
export function OrderForm({title, draft, facts, supplier, isBusy, onSubmit, ...terms}: Props) {
  const {deliveryType, processEnum, hidesPlan, plannedTotal, submitText} = terms;
  const styles = useStyles(createStyles);
  const navigation = usePageNavigation();
  const {confirmOrderStore} = useStores();
  const form = useUnsentForm(draft);
  const {receiver, invoice, other, lines, plan} = form.watch();
  const amount = goodsAmount(lines);
  const isSameAmount = amount === goodsAmount(draft.lines);

  function setCount(place: number, purchaseCount: number) {
    const changed = form
      .getValues('lines')
      .map((line, index) => (index === place ? withCount(line, purchaseCount) : line));
    form.setValue('lines', changed);
    form.setValue('plan', planFor(goodsAmount(changed), form.getValues('plan')));
  }

  const chooseReceiver = () =>
    navigation.navigate('AddressList', {
      addressList: ({id, fullAddress, receiverName, phone, isDefault}) =>
        form.setValue('receiver', {id, fullAddress, receiverName, phone, isDefault}),
    });
  const chooseInvoice = () =>
    navigation.navigate('InvoiceList', {
      setInvoice: title => form.setValue('invoice', title),
      getInvoice: () => form.getValues('invoice'),
    });
  function choosePlan() {
    if (!plan.length) return Toast.show(formatMessage({id: 'workbench.gaishangpinweibangdingjiaoyi'}));
    navigation.navigate('PayInfo', {
      memberId: supplier.supplyMembersId,
      memberRoleId: supplier.supplyMembersRoleId,
      payInfo: plan,
      deliveryType,
      processEnum,
      sumPrice: (isSameAmount && plannedTotal) || amount,
      setPayInfo: next => form.setValue('plan', next),
    });
  }
  function fillOther() {
    // That page starts from what lies in the store, where the order before this one may have left its own.
    confirmOrderStore.setOrderInfo({
      deliveryTime: other.deliveryTime,
      pageRequire: other.pageRequire,
      restsRequire: other.restsRequire,
    });
    navigation.navigate('FillOtherInfo', {
      order: lines.map(({id}) => id).join(),
      getOtherInfo: info => form.setValue('other', info),
    });
  }

  const link = (name: 'receiver' | 'invoice' | 'plan' | 'other', label: TextId) => ({
    kind: 'link' as const,
    name,
    label: formatMessage({id: label}),
  });
  const hasOther = Boolean(other.deliveryTime || other.pageRequire || other.restsRequire);
  return (
    <FormFrame
      title={title}
      isBusy={isBusy}
      submitText={submitText}
      onSubmit={() => onSubmit(form.getValues())}
    >
      <RowForm
        form={form}
        cards={[
          {
            title: formatMessage({id: `${TEXTS}.basicInfo.1`}),
            rows: [
              {
                name: 'orderThe',
                label: formatMessage({id: `${TEXTS}.basicInfo.2`}),
                placeholder: formatMessage({id: 'workbench.qingshurudingdanzhaiyao'}),
              },
              ...facts.map(
                ([label, value]) =>
                  Boolean(value) && {
                    kind: 'custom' as const,
                    label: formatMessage({id: label}),
                    children: value,
                  },
              ),
            ],
          },
          {
            title: formatMessage({id: 'workbench.dingdanshangpin'}),
            head: (
              <View style={styles.lines}>
                {lines.map((line, place) => (
                  // biome-ignore lint/suspicious/noArrayIndexKey: two lines may have the same goods.
                  <OrderLine key={place} line={line} onCount={count => setCount(place, count)} />
                ))}
              </View>
            ),
            rows: [],
          },
          {
            rows: [
              {
                ...link('receiver', `${TEXTS}.deliveryInfo.1`),
                text: receiver.fullAddress,
                placeholder: formatMessage({id: 'workbench.qingxuanze'}),
                onPress: chooseReceiver,
              },
              {
                ...link('invoice', `${TEXTS}.deliveryInfo.2`),
                text: invoice ? nameOf(invoice) : undefined,
                placeholder: formatMessage({id: 'workbench.buxuyaofapiao'}),
                onPress: chooseInvoice,
              },
              !hidesPlan && {
                ...link('plan', `${TEXTS}.deliveryInfo.3`),
                text: formatMessage({id: 'workbench.fenjieduanzhifu', data: plan.length}),
                onPress: choosePlan,
              },
              {
                ...link('other', `${TEXTS}.deliveryInfo.4`),
                text: hasOther ? formatMessage({id: 'workbench.dianjizhakan'}) : undefined,
                placeholder: formatMessage({id: 'workbench.weixuanze'}),
                onPress: fillOther,
              },
            ],
          },
          {
            head: (
              <View style={styles.amounts}>
                <Amount label="workbench.shangpinjine" amount={amount} />
                <Amount label="workbench.yunfei" amount={0} />
                <Text style={styles.total}>
                  {formatMessage({id: 'workbench.heji：'})}
                  <Text style={styles.sum}>{priceText(amount)}</Text>
                </Text>
              </View>
            ),
            rows: [],
          },
        ]}
      />
    </FormFrame>
  );
}

function Amount({label, amount}: {label: TextId; amount: number}) {
  const styles = useStyles(createStyles);
  return (
    <View style={styles.amount}>
      <Text style={styles.label}>{formatMessage({id: label})}</Text>
      <Text style={styles.fact}>{`+${priceText(amount)}`}</Text>
    </View>
  );
}

const createStyles = ({colors, fonts, margins}: Theme) =>
  StyleSheet.create({
    fact: {flexShrink: 1, fontSize: 14, textAlign: 'right', color: fonts.black1},
    lines: {gap: margins['margin-l']},
    amounts: {gap: margins['margin-s']},
    amount: {flexDirection: 'row', justifyContent: 'space-between'},
    label: {fontSize: 14, color: fonts.black2},
    total: {fontSize: 14, textAlign: 'right', color: fonts.black1},
    sum: {fontSize: 18, fontWeight: 'bold', color: colors.promotion},
  });

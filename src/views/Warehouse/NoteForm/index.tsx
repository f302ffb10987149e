import {StyleSheet, Text} from 'react-native';
import {FormFrame} from '@/components/FormFrame';
import {GoodsLine} from '@/components/GoodsLine';
import {whenValid} from '@/components/kit';
import {Loaded} from '@/components/Loaded';
import {type FormCard, RowForm} from '@/components/RowForm';
import {type Theme, useStyles} from '@/components/theme';
import type {PageProps} from '@/services/navigation';
import {formatMessage, inMidSentence, labelOf, type TextId} from '@/services/text';
import {useLoaded} from '@/services/useLoaded';
import {useSave} from '@/services/useSave';
import {useUnsentForm} from '@/services/useUnsentForm';
import {isFigure} from '../isFigure';
import type {WarehouseParams} from '../routes';
import {NOTE_FORMS, type NoteEntry, type NoteFormCode, type NoteLine} from './notes';

type Props = PageProps<WarehouseParams, NoteFormCode>;
type Settings = (typeof NOTE_FORMS)[NoteFormCode];

/** A new note for goods that go back, or that have come in place of others. */
export default function NoteForm({route: {name, params}}: Props) {
  const note = NOTE_FORMS[name];
  const lines = useLoaded(() => note.load(params as never), [note, params]);
  const title = formatMessage({id: note.title});
  if (lines.data?.length) return <Form title={title} note={note} lines={lines.data} params={params} />;
  return (
    <FormFrame title={title} isBusy={false}>
      <Loaded of={lines}>{() => null}</Loaded>
    </FormFrame>
  );
}

type FormProps = {title: string; note: Settings; lines: NoteLine[]; params: Props['route']['params']};

function Form({title, note, lines, params}: FormProps) {
  const form = useUnsentForm<NoteEntry>(
    {invoicesAbstract: '', transactionTime: Date.now(), inventoryName: '', inventoryRole: '', lines},
    {basis: lines},
  );
  const [save, isSaving] = useSave((entry: NoteEntry) => note.send(params as never, entry), {
    success: formatMessage({id: 'shop.sub.success'}),
    tell: () => params.onRefresh?.(),
    next: 'back',
    after: 1,
  });
  const counted = inMidSentence(labelOf(...note.words));

  return (
    <FormFrame title={title} isBusy={isSaving} onSubmit={whenValid(form, save)}>
      <RowForm
        form={form}
        cards={[
          BASIC_CARD(),
          ...lines.map(
            (line, index): FormCard<NoteEntry> => ({
              head: <Goods line={line} knownLabel={note.knownLabel} />,
              rows: [
                {
                  kind: 'quantity',
                  name: `lines.${index}.count`,
                  label: labelOf(...note.words, 'stockSellStorage.shuliang'),
                  placeholder: formatMessage({id: 'stockSellStorage.shuru_num', data: counted}),
                  rules: {
                    validate: count => (isFigure(count) ? undefined : formatMessage({id: note.noCount})),
                  },
                },
              ],
            }),
          ),
        ]}
      />
    </FormFrame>
  );
}

const BASIC_CARD = (): FormCard<NoteEntry> => {
  const placeholder = formatMessage({id: 'stockSellStorage.dianjishuru'});
  return {
    title: formatMessage({id: 'stockSellStorage.jibenxinxi'}),
    rows: [
      {
        name: 'invoicesAbstract',
        label: formatMessage({id: 'stockSellStorage.danjuzhaiyao'}),
        placeholder,
        rules: {required: formatMessage({id: 'shop.write.summary'})},
      },
      {
        kind: 'date',
        name: 'transactionTime',
        label: formatMessage({id: 'stockSellStorage.danjushijian'}),
      },
      {
        name: 'inventoryName',
        label: formatMessage({id: 'stockSellStorage.duiyingcangku'}),
        placeholder,
        rules: {required: formatMessage({id: 'shop.write.entrepot'})},
      },
      {
        name: 'inventoryRole',
        label: formatMessage({id: 'stockSellStorage.cangkurenyuan'}),
        placeholder,
        rules: {required: formatMessage({id: 'shop.write.principal'})},
      },
    ],
  };
};

function Goods({line, knownLabel}: {line: NoteLine; knownLabel: TextId}) {
  const styles = useStyles(createStyles);
  return (
    <GoodsLine
      picture={line.picture}
      pictureSize={56}
      name={line.productName}
      price={line.price}
      decimals="texts"
      unit={line.unit}
      count={<Text style={styles.known}>{`${formatMessage({id: knownLabel})}: ${line.known}`}</Text>}
    />
  );
}

const createStyles = ({fonts}: Theme) => StyleSheet.create({known: {fontSize: 12, color: fonts.black3}});

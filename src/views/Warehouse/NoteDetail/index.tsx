import {StyleSheet, View} from 'react-native';
import type {NoteDetail} from '@/api/types/afterSale';
import {AsCard} from '@/components/AsCard';
import {AsPageHeader} from '@/components/AsPageHeader';
import {BottomBar} from '@/components/BottomBar';
import {GoodsLine} from '@/components/GoodsLine';
import {FieldRows} from '@/components/InfoList';
import {Loaded} from '@/components/Loaded';
import {SectionCard} from '@/components/SectionCard';
import {type Theme, useStyles} from '@/components/theme';
import {dateFmt} from '@/services/dates';
import type {PageProps} from '@/services/navigation';
import {formatMessage, labelOf, perUnit, type TextId} from '@/services/text';
import {useLoaded} from '@/services/useLoaded';
import {useSave} from '@/services/useSave';
import type {WarehouseParams} from '../routes';
import {countsOf, NOTE_DETAILS, type NoteDetailCode} from './notes';

type Props = PageProps<WarehouseParams, NoteDetailCode>;

/** A note to read, and where it waits for that, to confirm. */
export default function NoteDetailPage({route: {name, params}}: Props) {
  const styles = useStyles(createStyles);
  const {title, word, load, confirm} = NOTE_DETAILS[name];
  const note = useLoaded(() => load(params as never), [load, params]);
  const [send, isSending] = useSave(() => confirm?.send(params as never), {
    success: formatMessage({id: 'shop.sure.success'}),
    tell: () => 'onRefresh' in params && params.onRefresh?.(),
    next: 'back',
    after: 1,
  });
  return (
    <View style={styles.page}>
      <AsPageHeader title={formatMessage({id: title})}>
        <Loaded of={note}>{found => <Note note={found} word={word} />}</Loaded>
      </AsPageHeader>
      {confirm && note.data && (
        <BottomBar
          buttons={[{label: formatMessage({id: confirm.label}), loading: isSending, onPress: send}]}
        />
      )}
    </View>
  );
}

function Note({note, word}: {note: NoteDetail; word: TextId}) {
  const {orderAbstract, inventoryName, inventoryRole, orderTime, goodsDetailDeliveryList} = note;
  const rows = [
    ['stockSellStorage.duiyingcangku', inventoryName],
    ['stockSellStorage.cangkurenyuan', inventoryRole],
    ['stockSellStorage.danjushijian', orderTime ? dateFmt(orderTime) : ''],
  ] as const;
  return (
    <>
      <AsCard ribbon={false} title={orderAbstract}>
        <FieldRows rows={rows} />
      </AsCard>
      {(goodsDetailDeliveryList ?? []).map((line, index) => (
        // biome-ignore lint/suspicious/noArrayIndexKey: the same goods may stand in two lines.
        <NoteGoods key={index} line={line} word={word} />
      ))}
    </>
  );
}

type GoodsProps = {line: NoteDetail['goodsDetailDeliveryList'][number]; word: TextId};

function NoteGoods({line, word}: GoodsProps) {
  const styles = useStyles(createStyles);
  const {applied, sent, received} = countsOf(line);
  const label = (what: TextId) => perUnit(labelOf(word, what), line.unit);
  return (
    <SectionCard>
      <View style={styles.goods}>
        <GoodsLine
          picture={line.skuPic}
          pictureSize={56}
          name={line.productName}
          price={line.purchasePrice}
          decimals="texts"
          unit={line.unit}
        />
        <FieldRows
          rows={[
            [label('stockSellStorage.shuliang'), applied],
            [label('stockSellStorage.fahuoshouhuo'), `${sent}/${received}`],
          ]}
        />
      </View>
    </SectionCard>
  );
}

const createStyles = ({margins}: Theme) =>
  StyleSheet.create({
    page: {flex: 1},
    goods: {gap: margins['margin-s']},
  });

import {observer} from 'mobx-react-lite';
import {ScrollView, StyleSheet} from 'react-native';
import type {PurchaseOrder, PurchaseOrderProduct} from '@/api/types/order';
import {Nothing} from '@/components/Loaded';
import {Page} from '@/components/Page';
import {type Theme, useStyles} from '@/components/theme';
import {
  DELIVERY_TYPE_LOGISTICS,
  DELIVERY_TYPE_SELF_PICKUP,
  DELIVERY_TYPE_TEXT,
  type DeliveryType,
} from '@/services/order/constants';
import {formatMessage} from '@/services/text';
import {useStores} from '@/stores';
import {type Section, Sections} from '../../document';
import {priceText} from '../orderTexts';

/** Goods of an order, with where the order goes. */
type Goods = PurchaseOrderProduct &
  Pick<PurchaseOrder, 'fullAddress' | 'phone' | 'receiverName' | 'pickUpAddress' | 'type'>;

const amountOf = (field: 'price' | 'money') => (goods: Goods) =>
  goods[field] && priceText(goods[field], goods.type);

const wayOf = ({deliveryType}: Goods) => {
  const name = DELIVERY_TYPE_TEXT[Number(deliveryType) as DeliveryType];
  return name && formatMessage({id: name});
};

const addressOf = ({fullAddress, receiverName, phone}: Goods) =>
  [fullAddress, [receiverName, phone].filter(Boolean).join(' / ')].filter(Boolean).join(' ');

const SECTIONS: Section<Goods>[] = [
  {
    title: 'workbench.goodsInfo',
    rows: [
      ['shop.other.name', 'productName'],
      ['shop.other.category', 'category'],
      ['shop.other.brand', 'brand'],
      ['shop.other.unit', 'unit'],
      ['workbench.demandGoods', 'productName'],
    ],
  },
  {
    title: 'workbench.priceInfo',
    rows: [
      ['shop.purchase.price', amountOf('price')],
      ['shop.num.purchase', 'purchaseCount'],
      [
        'workbench.taxIncluded',
        ({taxInclusive}) => formatMessage({id: Number(taxInclusive) === 1 ? 'shop.btn.yes' : 'shop.btn.no'}),
      ],
      ['workbench.memberDiscount', ({memberPrice}) => memberPrice && `${memberPrice}%`],
      ['shop.purchase.amount', amountOf('money')],
    ],
  },
];

function deliveryOf({deliveryType}: Goods): Section<Goods> {
  const title = 'order.way.title';
  if (deliveryType === DELIVERY_TYPE_LOGISTICS)
    return {
      title,
      rows: [
        [title, wayOf],
        ['workbench.deliveryAddress', addressOf],
      ],
    };
  if (deliveryType === DELIVERY_TYPE_SELF_PICKUP)
    return {
      title,
      rows: [
        [title, wayOf],
        ['order.way.bringAddress', 'pickUpAddress'],
      ],
    };
  return {title, rows: [[title, wayOf]]};
}

/** The goods of an order that the opener has handed over. */
export default observer(function GoodsDetail() {
  const styles = useStyles(createStyles);
  const goods = useStores().productInfoStore.productInfo as Goods | null;
  return (
    <Page title={formatMessage({id: 'common.shangpinxiangqing'})}>
      {goods ? (
        <ScrollView style={styles.scroller} contentContainerStyle={styles.cards}>
          <Sections of={goods} sections={[...SECTIONS, deliveryOf(goods)]} />
        </ScrollView>
      ) : (
        <Nothing fills />
      )}
    </Page>
  );
});

const createStyles = ({margins, paddings}: Theme) =>
  StyleSheet.create({
    scroller: {flex: 1},
    cards: {gap: margins['margin-xs'], padding: paddings['padding-xs']},
  });

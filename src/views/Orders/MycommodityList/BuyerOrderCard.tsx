import {ScrollView, StyleSheet, Text, View} from 'react-native';
import type {RowTools} from '@/components/FilteredList';
import {GoodsLine} from '@/components/GoodsLine';
import {PartnerLine} from '@/components/PartnerLine';
import {PreviewImage} from '@/components/PreviewImage';
import {Tappable} from '@/components/Tappable';
import {type Theme, useStyles} from '@/components/theme';
import {usePageNavigation} from '@/services/navigation';
import {formatMessage} from '@/services/text';
import {OrderAmount} from '../OrderAmount';
import {OrderCardActions} from './OrderCardActions';
import type {ListedOrder} from './orderTabs';

type Props = {
  order: ListedOrder;
  tools: RowTools<ListedOrder>;
  /** Asks why, and cancels the order. */
  onCancel: () => void;
};

/** One of the buyer's orders: from whom, what, for how much, and what comes next. */
export function BuyerOrderCard({order, tools, onCancel}: Props) {
  const styles = useStyles(createStyles);
  const navigation = usePageNavigation();
  const {orderId, logo, vendorMemberName, outerStatusName, showAfterSales, showCancel} = order;
  const products = order.products ?? [];
  const page = {orderId, categoryIndex: Number(tools.tab), showAfterSales, showCancel};

  return (
    <View style={styles.card}>
      <Tappable
        onPress={() => navigation.navigate('MycommodityDetails', {...page, noBtnClick: true})}
        style={styles.order}
      >
        <PartnerLine logo={logo} name={vendorMemberName} state={outerStatusName} />
        {products.length === 1 ? (
          <GoodsLine
            picture={products[0].logo}
            pictureSize={80}
            name={products[0].name}
            attributes={products[0].spec}
            priceText={<OrderAmount order={order} amount={products[0].refPrice} unit={products[0].unit} />}
            count={order.quantities}
          />
        ) : (
          <ScrollView
            horizontal
            showsHorizontalScrollIndicator={false}
            contentContainerStyle={styles.pictures}
          >
            {products.map(({orderProductId, logo: picture}) => (
              <PreviewImage key={orderProductId} source={picture} width={80} height={80} />
            ))}
          </ScrollView>
        )}
        <View style={styles.total}>
          <Text style={styles.count}>
            {formatMessage({id: 'order.gongjianshangpin', data: products.length})}
          </Text>
          <Text style={styles.paid}>{formatMessage({id: 'order.other.sf'})}</Text>
          <OrderAmount order={order} amount={order.totalAmount} />
        </View>
      </Tappable>
      <OrderCardActions order={order} tools={tools} page={page} onCancel={onCancel} />
    </View>
  );
}

const createStyles = ({card, fonts, margins, paddings}: Theme) =>
  StyleSheet.create({
    card: {...card, padding: paddings['padding-s']},
    order: {gap: margins['margin-s']},
    pictures: {gap: margins['margin-xs']},
    total: {
      flexDirection: 'row',
      flexWrap: 'wrap',
      alignItems: 'baseline',
      justifyContent: 'flex-end',
      columnGap: margins['margin-xxs'],
    },
    count: {fontSize: 12, color: fonts.black3},
    paid: {fontSize: 13, color: fonts.black1},
  });

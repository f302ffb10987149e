import {useState} from 'react';
import {StyleSheet, Text, View} from 'react-native';
import {PublicApi} from '@/api';
import type {BuyerOrder} from '@/api/types/order';
import {AppButton} from '@/components/AppButton';
import {Icons} from '@/components/kit';
import {Tappable} from '@/components/Tappable';
import {science, type Theme, useStyles} from '@/components/theme';
import {usePageNavigation} from '@/services/navigation';
import {formatMessage, joinTexts} from '@/services/text';
import {useLoaded} from '@/services/useLoaded';
import {OrderAmount} from '../OrderAmount';
import {dueAmount, pickupPlaceOf, TO_PAY} from '../orderState';
import {AmountsCard} from './AmountsCard';
import {FactsCard} from './FactsCard';
import {GroupCard} from './GroupCard';
import {OrderGoodsSection} from './OrderGoodsSection';
import {OrderInvoicePopup} from './OrderInvoicePopup';
import type {OrderPayment} from './useOrderPayment';

type Props = {
  order: BuyerOrder;
  /** Where it stands between buyer and vendor. */
  outerStatus: number;
  /** False where the page only shows the order. */
  hasButtons: boolean;
  showAfterSales?: boolean;
  payment: OrderPayment;
  /** Asks for another time of delivery. */
  onDeliveryTime: () => void;
};

function askGroup({groupId = 0, promotionStatus = 0}: BuyerOrder) {
  const isInGroup = groupId > 0 || promotionStatus === 1 || promotionStatus === 2;
  return isInGroup ? PublicApi.postMarketingMobileActivityOrderGroupPurchaseDetail({id: groupId}) : undefined;
}

/** All about an order, card by card. */
export function OrderDetailInfo({
  order,
  outerStatus,
  hasButtons,
  showAfterSales,
  payment,
  onDeliveryTime,
}: Props) {
  const [showsInvoice, setShowsInvoice] = useState(false);
  const group = useLoaded(() => askGroup(order), [order], {keepsOld: true});

  return (
    <>
      {TO_PAY.includes(outerStatus) && (
        <PayCard order={order} onPay={hasButtons ? payment.choose : undefined} isBusy={payment.isBusy} />
      )}
      <ReceiverCard order={order} />
      <ParcelsCard order={order} />
      <GroupCard order={order} group={group.data} />
      {Boolean(order.products?.length) && <OrderGoodsSection order={order} showAfterSales={showAfterSales} />}
      <AmountsCard order={order} />
      <FactsCard order={order} onDeliveryTime={onDeliveryTime} onInvoice={() => setShowsInvoice(true)} />
      <OrderInvoicePopup
        visible={showsInvoice}
        invoice={order.invoice}
        onClose={() => setShowsInvoice(false)}
      />
    </>
  );
}

function PayCard({order, onPay, isBusy}: {order: BuyerOrder; onPay?: () => void; isBusy: boolean}) {
  const styles = useStyles(createStyles);
  const navigation = usePageNavigation();
  const {orderId, payTimes, payTag} = order;
  const stage = payTimes
    ? `(${joinTexts(formatMessage({id: 'order.other.d'}), `${payTag ?? 1}/${payTimes}`)})`
    : '';
  const head = (
    <>
      <Text style={styles.title}>{joinTexts(formatMessage({id: 'order.detailInfo.pay'}), stage)}</Text>
      {Boolean(payTimes) && <Icons name="right" size={14} color={science.fonts.black4} />}
    </>
  );
  return (
    <View style={styles.card}>
      {payTimes ? (
        <Tappable hitSlop={8} onPress={() => navigation.navigate('PayList', {orderId})} style={styles.row}>
          {head}
        </Tappable>
      ) : (
        <View style={styles.row}>{head}</View>
      )}
      <View style={styles.row}>
        <View style={styles.due}>
          <Text style={styles.text}>{formatMessage({id: 'order.detailInfo.needPay'})}</Text>
          <OrderAmount isGrouped order={order} amount={dueAmount(order)} size={20} />
        </View>
        {onPay && (
          <AppButton round size="small" type="primary" loading={isBusy} onPress={onPay}>
            {formatMessage({id: 'order.detail.toPay'})}
          </AppButton>
        )}
      </View>
    </View>
  );
}

/** Where the goods go, or where the buyer fetches them. */
function ReceiverCard({order}: {order: BuyerOrder}) {
  const styles = useStyles(createStyles);
  const {areaName, consignee, phone, address} = order;
  const place = pickupPlaceOf(order);
  if (!place && !areaName) return null;
  const pickup = formatMessage({id: 'order.way.bringAddress'});
  return (
    <View style={[styles.card, styles.receiver]}>
      <Icons name="enviromento" size={20} color={science.colors.primary} />
      <View style={styles.address}>
        <Text style={styles.title}>
          {place ? `${pickup} ${place.phone ?? ''}` : `${consignee ?? ''} ${phone ?? ''}`}
        </Text>
        <Text style={styles.text}>{place ? place.address : joinTexts(areaName, address)}</Text>
      </View>
    </View>
  );
}

/** What has been sent is one tap away. */
function ParcelsCard({order}: {order: BuyerOrder}) {
  const styles = useStyles(createStyles);
  const navigation = usePageNavigation();
  const [newest] = order.deliveries ?? [];
  if (!newest) return null;
  return (
    <Tappable
      onPress={() => navigation.navigate('MycommodityDetailsLogistics', {dataSource: order.deliveries})}
      style={[styles.card, styles.receiver]}
    >
      <Icons type="feather" name="truck" size={20} color={science.colors.primary} />
      <View style={styles.address}>
        <Text style={styles.title}>{newest.innerStatusName}</Text>
        <Text style={styles.text}>{[newest.company, newest.logisticsNo].filter(Boolean).join(' ')}</Text>
      </View>
      <Icons name="right" size={14} color={science.fonts.black4} />
    </Tappable>
  );
}

const createStyles = ({card, fonts, margins, paddings}: Theme) =>
  StyleSheet.create({
    card: {...card, gap: margins['margin-s'], padding: paddings['padding-s']},
    row: {
      flexDirection: 'row',
      alignItems: 'center',
      justifyContent: 'space-between',
      gap: margins['margin-xs'],
    },
    title: {flexShrink: 1, fontSize: 14, lineHeight: 20, fontWeight: '600', color: fonts.black1},
    text: {fontSize: 13, lineHeight: 20, color: fonts.black2},
    due: {flexShrink: 1, flexDirection: 'row', flexWrap: 'wrap', alignItems: 'baseline'},
    receiver: {flexDirection: 'row', alignItems: 'center'},
    address: {flex: 1, gap: margins['margin-xxs']},
  });

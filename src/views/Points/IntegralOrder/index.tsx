import {observer} from 'mobx-react-lite';
import {useState} from 'react';
import {ScrollView, StyleSheet, View} from 'react-native';
import {AddressCard} from '@/components/AddressCard';
import {CellItem} from '@/components/Cell';
import {DeliveryTypePopup, deliveryLabel} from '@/components/DeliveryTypePopup';
import {Toast} from '@/components/kit';
import {LoadingOverlay} from '@/components/LoadingOverlay';
import {Page} from '@/components/Page';
import {PayInputPopup} from '@/components/Payment';
import {type Theme, useStyles} from '@/components/theme';
import {numFormat} from '@/services/money';
import type {PageProps} from '@/services/navigation';
import {DELIVERY_TYPE_NO_DELIVERY} from '@/services/order/constants';
import {canReach, type DeliveryTypeChoice, isFetched, receiverText} from '@/services/order/delivery';
import {formatMessage, joinTexts} from '@/services/text';
import {useOpening} from '@/services/useOpening';
import {useStores} from '@/stores';
import type {PointsOrderData, PointsParams} from '../routes';
import {IntegralGoodsCard} from './IntegralGoodsCard';
import {IntegralOrderFooter} from './IntegralOrderFooter';
import {PointsKinds} from './PointsKinds';
import {deliveredOf, deliveryObstacle, pointsTotal} from './pointsOrder';
import {usePointsOrder} from './usePointsOrder';
import {type PointsKind, usePointsPurchase} from './usePointsPurchase';

/** Orders goods for points, and pays for them at once. Other goods are another order, with nothing of the last one. */
export default function IntegralOrder({route}: PageProps<PointsParams, 'IntegralOrder'>) {
  return <PointsOrder key={useOpening()} data={route.params.orderData} />;
}

const PointsOrder = observer(function PointsOrder({data}: {data: PointsOrderData}) {
  const styles = useStyles(createStyles);
  const {shopAndSite, currentSelfMallInfo: ownMall} = useStores().userStore;
  const {commodity, supplyMembersId: vendorMemberId, supplyMembersRoleId: vendorRoleId} = data;
  const {order, choose, pickup, isOpening} = usePointsOrder(data);
  const {address, choice} = order;
  const [kind, setKind] = useState<PointsKind>();
  /** The panel stays what it was until it has gone down. */
  const [panel, setPanel] = useState<'open' | 'closed'>();
  const purchase = usePointsPurchase(order, kind);

  const total = pointsTotal(data);
  const obstacle = deliveryObstacle(order);
  const goods = deliveredOf(data);
  const isDelivered = commodity.deliveryType !== DELIVERY_TYPE_NO_DELIVERY;
  // A self-operated mall is the shop.
  const shop =
    shopAndSite?.self && ownMall
      ? {storeId: ownMall.id, storePic: ownMall.logoUrl, storeName: ownMall.name}
      : data;

  function submit() {
    if (!kind) return void Toast.show(formatMessage({id: 'shop.pay.ple_way'}));
    if (!obstacle) return void purchase.submit();
    Toast.show(formatMessage({id: obstacle}));
    if (pickup.phase === 'failed') pickup.reload();
  }
  function chooseDelivery(next: DeliveryTypeChoice) {
    choose(next);
    const reaches = canReach(goods, {address, choice: next, pickup: order.pickup});
    if (address?.id && isFetched(goods, next) && !reaches)
      Toast.show(formatMessage({id: 'confirmOrder.not-there', name: commodity.commodityName}));
  }

  return (
    <Page>
      <ScrollView contentContainerStyle={styles.content}>
        {isDelivered && (
          <AddressCard
            addressInfo={{...address, fullAddress: receiverText(address)}}
            hasOtherAddress={false}
          />
        )}
        <IntegralGoodsCard shop={shop} commodity={commodity} pickup={pickup.data} />
        <View style={styles.delivery}>
          <CellItem
            title={formatMessage({id: 'confirmOrder.distribution'})}
            value={deliveryLabel(commodity.deliveryType, choice)}
            placeholder={formatMessage({id: 'confirmOrder.not-yet'})}
            hasArrow={isDelivered}
            clickable={isDelivered}
            onPress={() => isDelivered && setPanel('open')}
          />
        </View>
        <PointsKinds vendor={data} total={total} chosen={kind} onChoose={setKind} />
      </ScrollView>
      <IntegralOrderFooter
        total={total}
        disabled={Boolean(obstacle)}
        loading={isOpening || purchase.isSubmitting}
        onSubmit={submit}
      />
      {panel && (
        <DeliveryTypePopup
          showLogisticsLayer={panel === 'open'}
          fnClose={() => setPanel('closed')}
          logisticsLayer={goods}
          addressInfo={address}
          freightTotal={0}
          vendorMember={{vendorMemberId, vendorRoleId}}
          SelectItem={choice ?? (pickup.data && {Index: 0, logisticsMessage: pickup.data})}
          onSelect={chooseDelivery}
        />
      )}
      <PayInputPopup
        title={formatMessage({id: 'shop.integral.pay'})}
        currency=""
        total={joinTexts(numFormat(total), formatMessage({id: 'shop.integral._'}))}
        visible={purchase.isToPay}
        loading={purchase.isPaying}
        onCancel={purchase.leaveUnpaid}
        onCodeFinish={purchase.pay}
      />
      <LoadingOverlay />
    </Page>
  );
});

const createStyles = ({card, margins, paddings}: Theme) =>
  StyleSheet.create({
    content: {gap: margins['margin-s'], padding: paddings['padding-s']},
    delivery: {...card, paddingHorizontal: paddings['padding-s']},
  });

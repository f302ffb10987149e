import {DeliveryTimePopup} from '@/components/DeliveryTimePopup';
import {DeliveryTypePopup} from '@/components/DeliveryTypePopup';
import {PayTypePopup} from '@/components/PayTypePopup';
import {allLines} from '@/services/order/amounts';
import type {OrderLine} from '@/services/order/lines';
import {CommodityListPopup} from './CommodityListPopup';
import {CouponLayer} from './CouponLayer';
import {IntegralLayer} from './IntegralLayer';
import type {useOrderInPreparation} from './useOrderInPreparation';
import type {usePanel} from './usePanel';

type Props = {
  panel: ReturnType<typeof usePanel>;
  preparation: ReturnType<typeof useOrderInPreparation>;
};

/** All that opens over the order. Each panel hands its choice to the order and closes. */
export function OrderPanels({panel, preparation}: Props) {
  const {order, payment, offered, delivery} = preparation;
  const {current, shows, close} = panel;
  const andClose =
    <Choice,>(choose: (choice: Choice) => void) =>
    (choice: Choice) => {
      choose(choice);
      close();
    };

  /** What was chosen for the vendor; before that, the place that the goods themselves name. */
  function deliveryOf(shop: string, line: OrderLine) {
    const place = delivery.placeOf(line);
    return order.deliveries[shop] ?? (place && {Index: 0 as const, logisticsMessage: place});
  }

  return (
    <>
      <CommodityListPopup
        visible={shows('goods')}
        lines={current?.kind === 'goods' ? current.lines : []}
        onClose={close}
      />
      {current?.kind === 'delivery' && (
        <DeliveryTypePopup
          key={current.shop}
          showLogisticsLayer={shows('delivery')}
          fnClose={close}
          logisticsLayer={current.line}
          addressInfo={order.address}
          freightTotal={preparation.isFreightKnown ? order.amounts.freight : undefined}
          vendorMember={{vendorMemberId: current.line.memberId, vendorRoleId: current.line.memberRoleId}}
          SelectItem={deliveryOf(current.shop, current.line)}
          onSelect={choice => delivery.choose(current.line, choice)}
        />
      )}
      {current?.kind === 'time' && (
        <DeliveryTimePopup
          key={current.shop}
          showTimeLayer={shows('time')}
          fnClose={close}
          newRanTime={delivery.dates[current.shop]}
          chosen={order.lines[current.shop][0].delivery}
          callBlackFn={andClose(time => preparation.wish(current.shop, {delivery: time}))}
        />
      )}
      <CouponLayer
        visible={shows('coupons')}
        offered={offered.coupons}
        chosen={order.coupons}
        lines={allLines(order.lines)}
        onClose={close}
        onConfirm={andClose(preparation.chooseCoupons)}
      />
      <IntegralLayer
        visible={shows('points')}
        offered={offered.points}
        chosen={preparation.ownPoints}
        onClose={close}
        onConfirm={andClose(preparation.choosePoints)}
      />
      <PayTypePopup
        payTypeList={payment?.payTypes}
        showPayType={shows('payWay')}
        fnClose={close}
        fnDetermineProps={andClose(preparation.choosePayWay)}
      />
    </>
  );
}

import {attributesText, GoodsLine} from '@/components/GoodsLine';
import {formatMessage} from '@/services/text';
import {fnGetNewEstimatePrice} from '@/stores/order/amounts';
import {isExchange, isSecondary, type OrderLine} from '@/stores/order/lines';

type Props = {line: OrderLine; pictureSize?: number};

/** A line of the order with its gifts. */
export const OrderGoods = ({line, pictureSize}: Props) => (
  <GoodsLine
    picture={line.commodityLogo}
    pictureSize={pictureSize}
    tag={isExchange(line) && isSecondary(line) ? formatMessage({id: 'payOrder.exchange'}) : undefined}
    name={line.name}
    attributes={attributesText(line.commoditySku)}
    price={fnGetNewEstimatePrice(line)}
    unit={line.unitName}
    count={line.count}
    gifts={(line.giveList ?? []).map(({name = '', num = '', unit = ''}) => ({
      label: `${formatMessage({id: 'payOrder.gift'})}: ${name}`,
      amount: `X${num}${unit}`,
    }))}
  />
);

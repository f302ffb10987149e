import {attributesText, GoodsLine} from '@/components/GoodsLine';
import {fnGetNewEstimatePrice} from '@/services/order/amounts';
import {isExchange, isSecondary, type OrderLine} from '@/services/order/lines';
import {formatMessage} from '@/services/text';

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

import {useState} from 'react';
import type {PayWay} from '@/api/types/order';
import {BottomBar} from '@/components/BottomBar';
import {ChoiceRows} from '@/components/ChoiceSheet';
import {Nothing} from '@/components/Loaded';
import {PayWayIcon, type PayWayMark} from '@/components/Payment/PayWayIcon';
import {Popup} from '@/components/Popup';
import {initPayType} from '@/services/order/amounts';
import {formatMessage, withColon} from '@/services/text';

type Props = {
  payTypeList?: PayWay[];
  showPayType: boolean;
  fnClose: () => void;
  /** Receives the marked way, an empty record when none is, and closes the popup. */
  fnDetermineProps: (way: Partial<PayWay>) => void;
};

const ONLINE = 1;
const POINTS = 10;
const PLATFORM_POINTS = 10;
const NEVER_OFFERED = [3, 14, 16];

/** The gateway tells online ways by their names, which it writes in the buyer's language. */
const MARKS: Record<string, PayWayMark | undefined> = {
  微信: 'wechat',
  支付宝: 'alipay',
  余额支付: 'balance',
  银联支付: 'unionPay',
};
const CHANNEL_MARKS: Record<number, PayWayMark | undefined> = {
  1: 'alipay',
  2: 'wechat',
  4: 'balance',
  11: 'wechat',
  12: 'alipay',
  13: 'unionPay',
};

function markOf({payType, payChannel, payChannelName}: PayWay): PayWayMark | undefined {
  if (payType === ONLINE) return MARKS[payChannelName] ?? CHANNEL_MARKS[payChannel] ?? 'other';
  if (payType === POINTS) return payChannel === PLATFORM_POINTS ? 'platformPoints' : 'memberPoints';
  return undefined;
}

const keyOf = ({payType, payChannel}: Partial<PayWay>) => `${payType}-${payChannel}`;

/** The ways in which an order can be paid. Nothing is marked at first, so that the button alone takes the choice back. */
export function PayTypePopup({payTypeList, showPayType, fnClose, fnDetermineProps}: Props) {
  const [marked, setMarked] = useState<Partial<PayWay>>({});
  const ways = initPayType(payTypeList ?? [])
    .flatMap(({payChannels}) => payChannels)
    .filter(({payChannel}) => !NEVER_OFFERED.includes(payChannel));

  function optionOf(way: PayWay) {
    const mark = markOf(way);
    return {
      value: keyOf(way),
      label: way.payChannelName,
      group: way.payTypeName,
      icon: mark && <PayWayIcon mark={mark} />,
      describe:
        way.payType === POINTS
          ? withColon(formatMessage({id: 'confirmOrder.integral'})) + (way.payAll ?? 0)
          : undefined,
    };
  }

  return (
    <Popup
      visible={showPayType}
      title={formatMessage({id: 'confirmOrder.select-pay-type'})}
      onClose={fnClose}
      footer={
        <BottomBar
          buttons={[
            {
              label: formatMessage({id: 'confirmOrder.comfirm-tips'}),
              onPress: () => fnDetermineProps(marked),
            },
          ]}
        />
      }
    >
      {!ways.length && <Nothing />}
      <ChoiceRows rows={ways} option={optionOf} value={keyOf(marked)} onChoose={setMarked} />
    </Popup>
  );
}

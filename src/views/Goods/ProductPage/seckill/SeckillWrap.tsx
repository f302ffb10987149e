/*
 * Draws the flash sale bar: the price on a gradient at the left, the state of the sale with its
 * start time or countdown at the right. On each draw seckillAt works out the state from the
 * gateway's time and the campaign's times, and an effect passes the status on to the product. A
 * second effect starts a countdown towards the next change; its ticks only cause new draws, while
 * the digits come from the clock each time. A sale counts as on only if it is active and has a
 * price above zero.
 */
import {LinearGradient} from 'expo-linear-gradient';
import {useEffect} from 'react';
import {StyleSheet, Text, View} from 'react-native';
import {formatSeconds} from '@/components/CountDown/formatSeconds';
import {useSecondsLeft} from '@/components/CountDown/useSecondsLeft';
import {science, type Theme, useStyles} from '@/components/theme';
import {dateFormat} from '@/services/dates';
import {gatewayNow} from '@/services/gatewayClock';
import {priceFormat} from '@/services/money';
import {ACTIVITY_SECKILL_NUMBER} from '@/services/order/activityKinds';
import {formatMessage} from '@/services/text';
import {tagOf} from '../campaign';
import type {Product} from '../useProductDetail';
import {seckillAt} from './seckillAt';

/**
 * The clock and the campaign's times are in milliseconds, the countdown and formatSeconds in
 * seconds.
 */
const SECOND = 1000;
const amount = (price?: number) => `${formatMessage({id: 'common.unit$'})}${priceFormat(price)}`;

/** The price under a flash sale, and when it begins or ends. It goes by the gateway's clock, not by the phone's. */
export function SeckillWrap({product}: {product: Product}) {
  const styles = useStyles(createStyles);
  const {marketingCampaign, setSeckillStatus, prices} = product;
  // Read once for each draw, so that the state and the digits below belong to the same moment.
  const now = gatewayNow();
  // The times come from two places: the daily window from the campaign itself, the end of the
  // whole activity from its flash sale tag. If one of the three is missing, the status is 'wait'
  // with start and until at 0.
  const {status, start, until} = seckillAt(now, {
    startTime: marketingCampaign?.seckillStartTime,
    endTime: marketingCampaign?.seckillEndTime,
    activityEndTime: tagOf(marketingCampaign, ACTIVITY_SECKILL_NUMBER)?.endTime,
  });
  // Reported from an effect, since React doesn't allow setting another component's state while
  // drawing. It runs on the first draw and then when the status changes, not on every tick.
  useEffect(() => setSeckillStatus(status), [status, setSeckillStatus]);

  // Every second draws anew, also the one behind the change.
  const [, count] = useSecondsLeft();
  // With 9.2 seconds left it counts from 11: ceil gives 10, and one is added. The extra second is
  // needed because seckillAt still says 'active' at the very end of the window, so one draw must
  // come after it. That draw gets a new until, which starts this effect again; an until of 0
  // starts no countdown.
  useEffect(() => {
    if (until) count(Math.ceil((until - gatewayNow()) / SECOND) + 1);
  }, [until, count]);

  // Without a price of its own, as once all its pieces are sold, the sale is over for these goods.
  const isOn = status === 'active' && prices.seckillPrice > 0;
  // Worked out in every state but shown only while the sale is on. Then until is the earlier of
  // the window's and the activity's end and not before now, so the difference isn't negative.
  const {hour, minute, second} = clockOf((until - now) / SECOND);
  // While the sale isn't on, the price falls back to vipPrice, and to originalPrice if that is 0
  // or missing. The heading then says that the sale has ended unless the status is 'wait', so an
  // active window without a sale price also reads as ended. A start of 0 shows as zeros instead of
  // a date from 1970.
  return (
    <View style={styles.bar}>
      <LinearGradient
        colors={science.fades.promotion}
        start={{x: 0, y: 0}}
        end={{x: 1, y: 0}}
        style={styles.prices}
      >
        <Text style={styles.price}>
          {amount(isOn ? prices.seckillPrice : prices.vipPrice || prices.originalPrice)}
        </Text>
        {isOn && (
          <Text style={styles.former}>
            {formatMessage({id: 'stocksSourcing.seckillWrap.pricing'})}{' '}
            <Text style={styles.struck}>{amount(prices.ladderPrice)}</Text>
          </Text>
        )}
      </LinearGradient>
      <View style={styles.times}>
        <View style={styles.slant} />
        <Text style={styles.title}>
          {formatMessage({
            id:
              isOn || status === 'wait'
                ? 'stocksSourcing.seckillWrap.title'
                : 'stocksSourcing.seckillWrap.end',
          })}
        </Text>
        {status === 'wait' && (
          <Text style={styles.time}>
            {formatMessage({
              id: 'stocksSourcing.seckillWrap.start',
              date: start ? dateFormat(start, 'MM-DD HH:mm') : '00-00 00:00',
            })}
          </Text>
        )}
        {isOn && (
          <View role="timer" style={styles.clock}>
            <Text style={styles.time}>{formatMessage({id: 'stocksSourcing.seckillWrap.tick'})}</Text>
            <Text style={styles.digits}>{hour}</Text>
            <Text style={styles.time}>:</Text>
            <Text style={styles.digits}>{minute}</Text>
            <Text style={styles.time}>:</Text>
            <Text style={styles.digits}>{second}</Text>
          </View>
        )}
      </View>
    </View>
  );
}

/**
 * Splits the formatted text at its colons to give each part its own box: "01:02:05" becomes hour
 * "01", minute "02" and second "05".
 */
function clockOf(seconds: number) {
  const [hour, minute, second] = formatSeconds(seconds, 'HH:mm:ss').formatTimeString.split(':');
  return {hour, minute, second};
}

/**
 * The slant is a skewed strip, 16 wide and set 8 to the left, in the colour of the times: it makes
 * the seam with the gradient lean. Digits of equal width keep the clock from shifting as it ticks.
 */
const createStyles = ({colors, margins, paddings}: Theme) =>
  StyleSheet.create({
    bar: {flexDirection: 'row', minHeight: 56, borderRadius: 8, overflow: 'hidden'},
    prices: {
      flex: 1,
      justifyContent: 'center',
      paddingHorizontal: paddings['padding-s'],
      paddingVertical: paddings['padding-xs'],
    },
    price: {fontSize: 20, fontWeight: '600', color: '#FFFFFF'},
    former: {fontSize: 12, color: '#FFFFFF'},
    struck: {textDecorationLine: 'line-through'},
    times: {
      alignItems: 'center',
      justifyContent: 'center',
      gap: margins['margin-xxs'],
      paddingHorizontal: paddings['padding-m'],
      backgroundColor: '#FFF1D6',
    },
    slant: {
      position: 'absolute',
      top: 0,
      bottom: 0,
      left: -8,
      width: 16,
      backgroundColor: '#FFF1D6',
      transform: [{skewX: '-12deg'}],
    },
    title: {fontSize: 14, fontWeight: '600', color: colors.promotion},
    clock: {flexDirection: 'row', alignItems: 'center', gap: 2},
    time: {fontSize: 12, color: colors.promotion},
    digits: {
      minWidth: 18,
      paddingHorizontal: 2,
      borderRadius: 2,
      overflow: 'hidden',
      fontSize: 12,
      lineHeight: 18,
      textAlign: 'center',
      fontVariant: ['tabular-nums'],
      color: '#FFFFFF',
      backgroundColor: colors.promotion,
    },
  });

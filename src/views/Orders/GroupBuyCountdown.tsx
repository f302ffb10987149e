import type {ReactNode} from 'react';
import {StyleSheet, Text, View} from 'react-native';
import {CountDown} from '@/components/CountDown';
import {type Theme, useStyles} from '@/components/theme';
import {gatewayNow} from '@/services/gatewayClock';
import {formatMessage, joinTexts} from '@/services/text';

type Props = {
  /** When the group must be complete. */
  endTime?: number;
  /** People still missing. */
  missing?: number;
  /** Stands there when the time is over. */
  ended?: ReactNode;
  /** Under the time, as long as it runs. The whole then stands in the middle, as wide as its surroundings. */
  children?: ReactNode;
};

/** Whom a group purchase still waits for, and how long. */
export function GroupBuyCountdown({endTime = 0, missing, ended = null, children}: Props) {
  const styles = useStyles(createStyles);
  return (
    <CountDown count={Math.max(0, Math.ceil((endTime - gatewayNow()) / 1000))}>
      {(left, {formatTimeString}) =>
        left > 0 ? (
          <View style={[styles.group, children !== undefined && styles.wide]}>
            <Text style={styles.text}>
              {formatMessage({id: 'stockSellStorage.haicha'})}
              <Text style={styles.count}>
                {joinTexts(String(missing ?? ''), formatMessage({id: 'stockSellStorage.ren1'}))}
              </Text>
              {formatMessage({id: 'stockSellStorage.pingc'})}
            </Text>
            <View style={styles.time}>
              <Text style={styles.text}>{formatMessage({id: 'stockSellStorage.rest'})}</Text>
              {formatTimeString.split(':').map((digits, place) => (
                // biome-ignore lint/suspicious/noArrayIndexKey: hours, minutes and seconds have their places.
                <View key={place} style={styles.time}>
                  {place > 0 && <Text style={styles.text}>:</Text>}
                  <Text style={styles.digits}>{digits}</Text>
                </View>
              ))}
            </View>
            {children}
          </View>
        ) : (
          (ended ?? <View />)
        )
      }
    </CountDown>
  );
}

const createStyles = ({colors, fonts, margins}: Theme) =>
  StyleSheet.create({
    group: {gap: margins['margin-xxs']},
    wide: {flexGrow: 1, alignItems: 'center'},
    text: {fontSize: 12, lineHeight: 18, color: fonts.black2},
    count: {color: colors.promotion},
    time: {flexDirection: 'row', alignItems: 'center', gap: 3},
    digits: {
      minWidth: 20,
      paddingHorizontal: 2,
      borderRadius: 3,
      overflow: 'hidden',
      textAlign: 'center',
      fontSize: 12,
      lineHeight: 18,
      fontVariant: ['tabular-nums'],
      color: fonts.black1,
      backgroundColor: colors.border,
    },
  });

/*
 * Shows the current price of a SKU, its lowest price and a chart of its prices in a popup. The
 * chosen number of days is the state that drives it: a change makes useLoaded ask again, and the
 * answer feeds both the lowest price and the LineChart. The current price comes from the caller,
 * so it stands there before the history arrives.
 */
import {useState} from 'react';
import {ScrollView, StyleSheet, Text, useWindowDimensions, View} from 'react-native';
import {PublicApi} from '@/api';
import {Empty} from '@/components/Empty';
import {FrameText} from '@/components/FrameText';
import {Loaded} from '@/components/Loaded';
import {LoadMore} from '@/components/LoadMore';
import {Popup} from '@/components/Popup';
import {Tappable} from '@/components/Tappable';
import {type Theme, useStyles} from '@/components/theme';
import {dateFormat} from '@/services/dates';
import {priceFormat} from '@/services/money';
import {formatMessage, perUnit, type TextId, withColon} from '@/services/text';
import {useLoaded} from '@/services/useLoaded';
import {LineChart} from './LineChart';

/**
 * The number is sent to the gateway as the length of the period, and it also serves as the key and
 * the value of the radio button. The initial state of `days` must be one of these numbers, or no
 * button is marked at first.
 */
const PERIODS = [
  [7, 'member.t.7'],
  [30, 'member.t.30'],
  [60, 'member.t.60'],
] satisfies [days: number, text: TextId][];

/**
 * Both the chart and the least height of its container use this, so the popup's content keeps its
 * room while the history loads or is empty.
 */
const CHART = 250;

type Props = {skuId: number; currentPrice?: number; unit?: string; visible: boolean; onClose: () => void};

/**
 * The lowest price is undefined until the history is there, so a missing price has to be accepted
 * here.
 */
const amount = (price?: number) => `${formatMessage({id: 'common.unit$'})}${priceFormat(price)}`;

/** What a SKU has cost in the last weeks. */
export function HistoricalAnalysis({skuId, currentPrice = 0, unit, visible, onClose}: Props) {
  const styles = useStyles(createStyles);
  const {height} = useWindowDimensions();
  // HistoricalBar keeps this component mounted while the popup is closed, so the chosen period is
  // still there when it opens again.
  const [days, setDays] = useState(7);
  // Nothing is asked for while the popup is closed or the SKU id is 0. Since `visible` is a
  // dependency, opening the popup starts the request, and another SKU or period starts a new one.
  const history = useLoaded(
    () =>
      visible && skuId
        ? PublicApi.getProductMobileCommodityGetPriceRecord({
            commoditySkuId: String(skuId),
            days: String(days),
          })
        : undefined,
    [visible, skuId, days],
  );
  const priceName = formatMessage({id: 'stocksSourcing.danjia'});
  // The popup does not scroll by itself because the ScrollView inside does, at two thirds of the
  // window: 800 gives 533. A press on the period already chosen would not change the state and so
  // would load nothing, which is why it calls reload instead. The labels on the axis carry month
  // and day, so the tip goes back to the record at the same index for the full date. The points
  // must therefore keep the order and length of the list.
  return (
    <Popup
      useModal
      scrolls={false}
      visible={visible}
      onClose={onClose}
      title={formatMessage({id: 'stocksSourcing.lishijiagezou'})}
    >
      <ScrollView style={{height: Math.floor((height * 2) / 3)}} contentContainerStyle={styles.content}>
        <View style={styles.figures}>
          <View style={styles.figure}>
            <Text style={styles.label}>{formatMessage({id: 'stocksSourcing.dangqianjiage'})}</Text>
            <FrameText style={styles.current}>{amount(currentPrice)}</FrameText>
          </View>
          <View style={styles.line} />
          <View style={styles.figure}>
            <Text style={styles.label}>{formatMessage({id: 'stocksSourcing.lishizuidi'})}</Text>
            <FrameText style={styles.lowest}>{amount(history.data?.minPrice)}</FrameText>
          </View>
        </View>
        <View accessibilityRole="radiogroup" style={styles.periods}>
          {PERIODS.map(([period, text]) => (
            <Tappable
              key={period}
              accessibilityRole="radio"
              aria-checked={period === days}
              onPress={() => (period === days ? history.reload() : setDays(period))}
              style={[styles.period, period === days && styles.chosenPeriod]}
            >
              <FrameText style={[styles.periodText, period === days && styles.chosenText]}>
                {formatMessage({id: text})}
              </FrameText>
            </Tappable>
          ))}
        </View>
        <View style={styles.chart}>
          <Loaded
            isSection
            of={history}
            placeholder={<LoadMore loading />}
            isEmpty={({commodityPriceRecordList}) => !commodityPriceRecordList?.length}
            empty={<Empty description={formatMessage({id: 'stocksSourcing.zanwujilu~'})} />}
          >
            {({commodityPriceRecordList}) => (
              <LineChart
                height={CHART}
                unit={unit ? perUnit(priceName, unit) : undefined}
                points={commodityPriceRecordList.map(({dateTimeStamp, price}) => ({
                  label: dateFormat(dateTimeStamp, 'M-D'),
                  value: price,
                }))}
                tip={({value}, index) =>
                  `${dateFormat(commodityPriceRecordList[index].dateTimeStamp, 'YYYY-M-D')}\n${withColon(formatMessage({id: 'stocksSourcing.jiage'}))}${value}`
                }
              />
            )}
          </Loaded>
        </View>
      </ScrollView>
    </Popup>
  );
}

/**
 * chosenPeriod and chosenText replace just the colours of the styles before them, so the buttons
 * keep their size when the choice moves.
 */
const createStyles = ({colors, fonts, margins, paddings}: Theme) =>
  StyleSheet.create({
    content: {gap: margins['margin-m'], padding: paddings['padding-m']},
    figures: {flexDirection: 'row', alignItems: 'center'},
    figure: {flex: 1, alignItems: 'center', gap: margins['margin-xxs']},
    line: {width: 1, height: 28, backgroundColor: colors.line},
    label: {fontSize: 12, color: fonts.black3},
    current: {fontSize: 20, fontWeight: '600', color: colors.notification},
    lowest: {fontSize: 20, fontWeight: '600', color: colors.primary},
    periods: {flexDirection: 'row', gap: margins['margin-xs']},
    period: {
      flex: 1,
      alignItems: 'center',
      paddingVertical: paddings['padding-xs'],
      borderWidth: 1,
      borderRadius: 4,
      borderColor: colors.line,
    },
    chosenPeriod: {borderColor: colors.primary},
    periodText: {fontSize: 12, color: fonts.black2},
    chosenText: {color: colors.primary},
    chart: {minHeight: CHART, justifyContent: 'center'},
  });

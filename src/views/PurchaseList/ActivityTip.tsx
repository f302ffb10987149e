import {useState} from 'react';
import {StyleSheet, Text, View} from 'react-native';
import {CountDown} from '@/components/CountDown';
import {Icons} from '@/components/kit';
import {Tappable} from '@/components/Tappable';
import {science, type Theme, useStyles} from '@/components/theme';
import {usePageNavigation} from '@/services/navigation';
import {fnGetLimtArr, fnGetSkuId, isLeading, isSecondary, type LeadingActivity} from '@/services/order/lines';
import type {ListLine} from '@/services/order/shops';
import {formatMessage, joinTexts} from '@/services/text';
import {tipOf} from './activityTips';
import {useList} from './ListContext';

type Props = {
  activity?: LeadingActivity;
  /** The line, with those that it leads in an exchange purchase. */
  lines: ListLine[];
  /** The activity that counts most: its tag is filled. */
  isFirst?: boolean;
};

/** What an activity does for a line, with a way to the goods that it is about. */
export function ActivityTip({activity, lines, isFirst = false}: Props) {
  const styles = useStyles(createStyles);
  const navigation = usePageNavigation();
  const tip = tipOf(activity);
  if (!tip || !activity?.activityId) return null;
  const [line] = lines;

  function open() {
    const {activityId = 0, belongType = 0} = activity!;
    const about = {activityId, belongType, skuId: fnGetSkuId(line.skuId)};
    if (tip!.link === 'goods') return navigation.navigate('SalesCampaignList', about);
    const skuIds = lines.filter(isSecondary).map(({skuId}) => fnGetSkuId(skuId));
    navigation.navigate('ChangeProduct', {...about, skuIds: skuIds.join(',')});
  }
  const hasChosen = isLeading(line) && fnGetLimtArr(line).length > 0;
  const exchange = hasChosen ? 'payOrder.go-exchange-again' : 'payOrder.go-exchange';

  const content = (
    <>
      <Text style={[styles.tag, isFirst && styles.filledTag]}>{tip.tag}</Text>
      <View style={styles.texts}>
        {tip.countdown !== undefined && <TimeLeft seconds={tip.countdown} />}
        {tip.texts.map(text => (
          <Text key={text} numberOfLines={2} style={styles.text}>
            {text}
          </Text>
        ))}
      </View>
      {tip.link && (
        <View style={styles.link}>
          <Text style={styles.linkText}>
            {formatMessage({id: tip.link === 'goods' ? 'payOrder.together-order' : exchange})}
          </Text>
          <Icons name="right" size={10} color={science.colors.promotion} />
        </View>
      )}
    </>
  );
  return tip.link ? (
    <Tappable accessibilityRole="link" onPress={open} style={styles.tip}>
      {content}
    </Tappable>
  ) : (
    <View style={styles.tip}>{content}</View>
  );
}

/** The gateway tells the seconds with the list; since then some have gone by. */
function TimeLeft({seconds}: {seconds: number}) {
  const styles = useStyles(createStyles);
  const {loadedAt} = useList();
  const [left] = useState(() => Math.max(0, Math.round(seconds - (Date.now() - loadedAt) / 1000)));
  return (
    <CountDown count={left}>
      {(_, {formatTimeString}) => (
        <Text style={styles.text}>
          {joinTexts(formatMessage({id: 'purchaseOrder.endsIn'}), formatTimeString)}
        </Text>
      )}
    </CountDown>
  );
}

const createStyles = ({colors, fonts, margins, paddings}: Theme) =>
  StyleSheet.create({
    tip: {
      flexDirection: 'row',
      alignItems: 'flex-start',
      gap: margins['margin-xs'],
      paddingHorizontal: paddings['padding-s'],
      paddingVertical: 6,
    },
    tag: {
      paddingHorizontal: 4,
      borderWidth: 0.5,
      borderRadius: 3,
      borderColor: colors.promotion,
      overflow: 'hidden',
      fontSize: 11,
      lineHeight: 16,
      color: colors.promotion,
    },
    filledTag: {color: '#FFFFFF', backgroundColor: colors.promotion},
    texts: {flex: 1},
    text: {fontSize: 12, lineHeight: 18, color: fonts.black2},
    link: {flexDirection: 'row', alignItems: 'center', gap: 2},
    linkText: {fontSize: 12, lineHeight: 18, color: colors.promotion},
  });

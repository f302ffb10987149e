import {StyleSheet, Text, View} from 'react-native';
import {TagLabel} from '@/components/TagLabel';
import {type Theme, useStyles} from '@/components/theme';
import type {ListLine} from '@/services/order/shops';
import {formatMessage} from '@/services/text';
import {ladderSteps} from './ladderSteps';

/** What a line would cost in other quantities; the step that its count reaches stands out. */
export function LadderPrices({line}: {line: ListLine}) {
  const styles = useStyles(createStyles);
  const steps = ladderSteps(line);
  if (!steps.length) return null;
  const currency = formatMessage({id: 'common.unit$'});
  return (
    <View style={styles.panel}>
      <View style={styles.rail} />
      {steps.map(({id, price, memberPrice, minimum}, index) => {
        const isReached = index === line.newAction;
        return (
          <View key={id} style={styles.step}>
            <View style={[styles.dot, isReached && styles.reachedDot]} />
            <View style={styles.priceColumn}>
              <Text style={[styles.price, isReached && styles.reached]}>{`${currency}${price}`}</Text>
              <Text style={styles.minimum}>{minimum}</Text>
            </View>
            <TagLabel type="warning" name="VIP" />
            <Text style={styles.memberPrice}>{`${currency}${memberPrice}`}</Text>
          </View>
        );
      })}
    </View>
  );
}

const createStyles = ({colors, fonts, margins, paddings}: Theme) =>
  StyleSheet.create({
    panel: {
      gap: margins['margin-xs'],
      marginTop: margins['margin-xs'],
      padding: paddings['padding-s'],
      borderRadius: 4,
      backgroundColor: colors.field,
    },
    rail: {position: 'absolute', left: 16, top: 20, bottom: 28, width: 1, backgroundColor: colors.line},
    step: {flexDirection: 'row', alignItems: 'center', gap: margins['margin-xs']},
    dot: {
      width: 9,
      height: 9,
      borderWidth: 1,
      borderRadius: 5,
      borderColor: fonts.black4,
      backgroundColor: colors.background,
    },
    reachedDot: {borderColor: colors.primary, backgroundColor: colors.primary},
    priceColumn: {flex: 1},
    price: {fontSize: 13, color: fonts.black2},
    reached: {fontWeight: '600', color: fonts.black1},
    minimum: {fontSize: 11, color: fonts.black3},
    memberPrice: {minWidth: 56, fontSize: 12, color: fonts.black2},
  });

/*
 * Builds the title, explanation and badge of a promotion, then arranges them by layout. Texts and
 * icon given by the caller win over those that belong to the type. The client form shows all
 * three, the own form leaves out the badge, and the shop form leaves out the explanation but adds
 * a coloured band.
 */
import {StyleSheet, Text, View} from 'react-native';
import {PreviewImage} from '@/components/PreviewImage';
import {type Theme, useStyles} from '@/components/theme';
import {formatMessage, type TextId} from '@/services/text';
import {LAYOUT_TYPE, type LayoutType} from '@/stores/shopTypes';
import {KindBadge} from './KindBadge';
import {DEFAULT_COLOR} from './kinds';

export type HeaderProps = {
  /** The number of the kind in `MARKETING_TYPE_LIST`. */
  type: number;
  /** Empty texts and an empty icon stand for the kind's own. */
  title?: string;
  explain?: string;
  icon?: string;
  /** Ground of the band on the home of a shop. */
  color?: string;
  /**
   * Without a value nothing is drawn, as there is no default here; `MarketingCard` fills in the
   * client layout before it passes the props on.
   */
  layoutType?: LayoutType;
};

/** Names a promotion. Each layout has its form; some pages draw their cards without a head. */
export function MarketingCardHeader({type, title, explain, icon, color, layoutType}: HeaderProps) {
  const styles = useStyles(createStyles);
  // `||` rather than `??` lets an empty text fall back too. Type 4 reads
  // `components.marketingCard.header.title.4`; the cast is needed because the key is put together
  // at run time, so the compiler cannot tell whether a text exists for a new type.
  const titleText = title || formatMessage({id: `components.marketingCard.header.title.${type}` as TextId});
  const explainText =
    explain || formatMessage({id: `components.marketingCard.header.explain.${type}` as TextId});
  // Both forms are circles 16 points wide, so a line keeps its measure whichever is used.
  const badge = icon ? (
    <PreviewImage source={icon} width={16} height={16} borderRadius={8} />
  ) : (
    <KindBadge type={type} />
  );

  switch (layoutType) {
    case LAYOUT_TYPE.client:
      return (
        <View style={styles.client}>
          <View style={styles.line}>
            {badge}
            <Text numberOfLines={1} style={styles.smallTitle}>
              {titleText}
            </Text>
          </View>
          <Text accessibilityRole="header" numberOfLines={2} style={styles.headline}>
            {explainText}
          </Text>
        </View>
      );
    // Title and explanation share one line here, so the explanation is cut after one line instead
    // of two.
    case LAYOUT_TYPE.own:
      return (
        <View style={styles.own}>
          <Text accessibilityRole="header" numberOfLines={1} style={styles.title}>
            {titleText}
          </Text>
          <Text numberOfLines={1} style={styles.explain}>
            {explainText}
          </Text>
        </View>
      );
    // An empty colour also falls back to the default, so the band has a ground in either case.
    case LAYOUT_TYPE.shop:
      return (
        <View style={[styles.shop, {backgroundColor: color || DEFAULT_COLOR}]}>
          {badge}
          <Text accessibilityRole="header" numberOfLines={1} style={styles.title}>
            {titleText}
          </Text>
        </View>
      );
    // Layouts without a case, such as the `mall` used in the tests, get no head; the card's body
    // is unaffected.
    default:
      return null;
  }
}

/**
 * In the own form the title does not shrink but stops at 70% of the width, which leaves the
 * explanation the rest of the line however long the title is.
 */
const createStyles = ({fonts, paddings}: Theme) =>
  StyleSheet.create({
    client: {padding: paddings['padding-xs'], paddingTop: paddings['padding-s'], gap: 4},
    line: {flexDirection: 'row', alignItems: 'center', gap: 4},
    smallTitle: {flexShrink: 1, fontSize: 12, color: fonts.black2},
    headline: {fontSize: 18, fontWeight: '600', color: fonts.black1},
    own: {flexDirection: 'row', alignItems: 'baseline', gap: 8, padding: paddings['padding-xs']},
    title: {flexShrink: 0, maxWidth: '70%', fontSize: 16, fontWeight: '500', color: fonts.black1},
    explain: {flex: 1, fontSize: 12, color: fonts.black3},
    shop: {
      flexDirection: 'row',
      alignItems: 'center',
      gap: 4,
      minHeight: 40,
      paddingHorizontal: paddings['padding-s'],
    },
  });

/*
 * Stacks a promotion's head and its body in one rounded card. `MarketingCard` passes the naming
 * props on to the head, while `Body` picks the form of the goods from the type and the shape of
 * `details`. Loading and details are checked apart, so the head stands from the start and the body
 * follows. `MarketingCardSkeleton` has the same frame but needs no data.
 */
import {memo} from 'react';
import {StyleSheet, View} from 'react-native';
import {SkeletonBlock} from '@/components/SkeletonBlock';
import {type Theme, useStyles} from '@/components/theme';
import {LAYOUT_TYPE, type LayoutType} from '@/stores/shopTypes';
import {BodySkeleton} from './bodies/BodySkeleton';
import {GiftBody} from './bodies/GiftBody';
import {GoodsBody} from './bodies/GoodsBody';
import {GroupPurchaseBody} from './bodies/GroupPurchaseBody';
import {SetMealBody} from './bodies/SetMealBody';
import {type HeaderProps, MarketingCardHeader} from './MarketingCardHeader';
import type {MarketingDetails} from './types';

/**
 * The card is memoised and compares props shallowly: changed details must come as a new object or
 * array, or the old ones stay on screen.
 */
export type MarketingCardProps = HeaderProps & {
  /** The goods, for a set meal the offer. Without any value the card is its head alone. */
  details?: MarketingDetails | null;
  /** The goods are on their way. */
  isLoading?: boolean;
};

/** A promotion: what it is called, and its goods. */
export const MarketingCard = memo(function MarketingCard({
  details,
  isLoading,
  ...header
}: MarketingCardProps) {
  const styles = useStyles(createStyles);
  // The default is set here, once, so that head and body agree on the layout.
  const {type, layoutType = LAYOUT_TYPE.client} = header;
  // An empty array is truthy and still mounts a body; only null or undefined leaves it out.
  return (
    <View style={styles.card}>
      <MarketingCardHeader {...header} layoutType={layoutType} />
      {isLoading && <BodySkeleton />}
      {details && <Body type={type} details={details} layoutType={layoutType} />}
    </View>
  );
});

/** Stands for a promotion until the page's template has come. */
export function MarketingCardSkeleton() {
  const styles = useStyles(createStyles);
  return (
    <View style={styles.card}>
      <View style={styles.head}>
        <SkeletonBlock.Avatar width={72} height={16} />
        <SkeletonBlock.Avatar width={160} height={22} />
      </View>
      <BodySkeleton />
    </View>
  );
}

/**
 * The order of the checks matters. A single object is an offer and fits type 18 only; with another
 * type it draws nothing. Past that line `details` is known to be a list: 8 and 9 show gifts, 13 a
 * group purchase, and the remaining types plain goods.
 */
function Body({
  type,
  details,
  layoutType,
}: {
  type: number;
  details: MarketingDetails;
  layoutType: LayoutType;
}) {
  if (!Array.isArray(details)) return type === 18 ? <SetMealBody details={details} /> : null;
  if (type === 8 || type === 9) return <GiftBody details={details} />;
  if (type === 13) return <GroupPurchaseBody details={details} layoutType={layoutType} />;
  return <GoodsBody details={details} layoutType={layoutType} />;
}

const createStyles = ({colors, margins, paddings}: Theme) =>
  StyleSheet.create({
    card: {
      marginTop: margins['margin-xs'],
      marginHorizontal: margins['margin-xs'],
      borderRadius: 8,
      overflow: 'hidden',
      backgroundColor: colors.background,
    },
    head: {gap: 4, padding: paddings['padding-xs'], paddingTop: paddings['padding-s']},
  });

/*
 * Sums up a campaign in one pressable row of the product page: a line of coupon chips above one
 * line for each activity. It keeps no state and loads nothing; the campaign comes in ready, and a
 * press anywhere on the item is handed to onPress.
 */
import {StyleSheet, Text, View} from 'react-native';
import {TagLabel} from '@/components/TagLabel';
import {type Theme, useStyles} from '@/components/theme';
import {formatMessage} from '@/services/text';
import type {MarketingCampaign} from '../campaign';
import {Bookshelf} from '../frame/Bookshelf';
import {CouponChip} from './CouponChip';

/**
 * Five coupons show the first two in the order of the list, and a single coupon shows alone.
 * Activities have no such limit.
 */
const MOST_COUPONS = 2;

type Props = {campaign: MarketingCampaign; onPress: () => void};

/** The first coupons and all activities of the goods in short. */
export function PromotionCell({campaign: {couponList, tagDetailList}, onPress}: Props) {
  const styles = useStyles(createStyles);
  // The activity key joins belongType and activityId, so equal ids under different belongType
  // values stay apart. The tag's condition is wrapped in Boolean because a belongType of 0 would
  // otherwise come out of && as a bare number, which React Native can't draw outside a Text.
  return (
    <View style={styles.card}>
      <Bookshelf labelWidth={64}>
        <Bookshelf.Item
          isLink
          label={formatMessage({id: 'stocksSourcing.youhui'})}
          labelStyle={styles.label}
          onPress={onPress}
          content={
            <View style={styles.offers}>
              {couponList.length > 0 && (
                <View style={styles.coupons}>
                  {couponList.slice(0, MOST_COUPONS).map(({id, name}) => (
                    <CouponChip key={id} name={name} />
                  ))}
                </View>
              )}
              {tagDetailList.map(({activityId, belongType, preferentialTag, preferentialTagDesc}) => (
                <View key={`${belongType} ${activityId}`} style={styles.activity}>
                  {Boolean(belongType && preferentialTag) && (
                    <TagLabel type="danger" name={preferentialTag} />
                  )}
                  <Text numberOfLines={1} style={styles.text}>
                    {preferentialTagDesc}
                  </Text>
                </View>
              ))}
            </View>
          }
        />
      </Bookshelf>
    </View>
  );
}

/**
 * The label keeps to the top, level with the first offer, however many lines the offers take. An
 * activity's text fills the width left by its tag and is cut to one line.
 */
const createStyles = ({colors, fonts, margins, paddings}: Theme) =>
  StyleSheet.create({
    card: {
      paddingHorizontal: paddings['padding-s'],
      paddingVertical: paddings['padding-xxs'],
      borderRadius: 8,
      backgroundColor: colors.background,
    },
    label: {alignSelf: 'flex-start'},
    offers: {gap: margins['margin-s']},
    coupons: {flexDirection: 'row', gap: margins['margin-xs']},
    activity: {flexDirection: 'row', alignItems: 'center', gap: margins['margin-xs']},
    text: {flex: 1, fontSize: 12, lineHeight: 18, color: fonts.black1},
  });

/*
 * Shows a campaign's activities and coupons in a popup and lets the member take coupons there. A
 * press on a coupon goes through pressCoupon, which either asks the gateway for it or opens a page
 * where it can be used. Coupons taken here are remembered by id in received and laid over the
 * campaign's data while drawing, because the campaign itself comes from the props and is not
 * changed. Activities are shown first, and each group appears with its title only if it has
 * entries.
 */
import {useState} from 'react';
import {ScrollView, StyleSheet, Text, useWindowDimensions, View} from 'react-native';
import {PublicApi} from '@/api';
import type {ActivityTag} from '@/api/types/marketing';
import {BottomBar} from '@/components/BottomBar';
import {CouponCard, withDates} from '@/components/Coupon';
import {Toast} from '@/components/kit';
import {Popup} from '@/components/Popup';
import {type Theme, useStyles} from '@/components/theme';
import {usePageNavigation} from '@/services/navigation';
import {ACTIVITY_NAME_TO_NUMBER} from '@/services/order/activityKinds';
import {formatMessage} from '@/services/text';
import {useSave} from '@/services/useSave';
import type {GoodsCoupon, MarketingCampaign} from '../campaign';
import {ActivityRow} from './ActivityRow';

const PLATFORM = 1;
/** What the gateway says of a coupon after the member has asked for it. */
const USED_UP = 1;
/**
 * Only this answer adds the coupon to received and so changes what its card does on the next
 * press.
 */
const RECEIVED = 3;

type Props = {
  campaign: MarketingCampaign;
  shopId?: number;
  skuId: number;
  visible: boolean;
  onClose: () => void;
};

/** All activities and coupons of the goods: to see what else they are good for, and to take the coupons. */
export function MarketingPopup({campaign, shopId, skuId, visible, onClose}: Props) {
  const styles = useStyles(createStyles);
  // Caps the list at two thirds of the window, rounded down: a height of 800 gives 533. The hook
  // draws anew when the window changes, so the cap follows a rotation.
  const {height} = useWindowDimensions();
  const navigation = usePageNavigation();
  const {couponList, tagDetailList} = campaign;
  // Lives as long as the component is mounted, so closing and reopening the popup through visible
  // keeps it.
  const [received, setReceived] = useState<number[]>([]);

  const [receive] = useSave(
    async ({id, belongType}: GoodsCoupon) => {
      // The toast has to be hidden by hand with the handle kept here; finally does so after a
      // failed call as well as after a good one.
      const waiting = Toast.show(formatMessage({id: 'stocksSourcing.components.marketingPopup.receiving'}), {
        duration: 0,
      });
      const call = PublicApi.postMarketingMobileCouponReceive({shopId, belongType, couponId: id});
      const reply = await call.finally(() => Toast.hide(waiting));
      // The gateway's message stands beside data in the reply, but tell below reads it from its
      // first argument together with canReceive, so it is copied into data here. A reply without
      // data leaves canReceive undefined.
      return {...reply, data: {canReceive: reply.data?.canReceive, message: reply.message}};
    },
    {
      keyOf: ({id}) => id,
      tell({canReceive, message}, {id}) {
        // The updater form adds to the latest list, so two coupons whose replies arrive close
        // together are both kept.
        if (canReceive === RECEIVED) setReceived(old => [...old, id]);
        Toast.show(canReceive === USED_UP ? message : formatMessage({id: 'stocksSourcing.lingquchenggong'}));
      },
    },
  );

  function openActivity({activityType, activityId, belongType}: ActivityTag) {
    // Exchange activities have a page of their own; the other kinds share the campaign list. Both
    // pages get the same parameters.
    const isExchange = activityType === ACTIVITY_NAME_TO_NUMBER.fullSwap;
    navigation.push(isExchange ? 'ChangeProduct' : 'SalesCampaignList', {activityId, belongType, skuId});
  }

  function pressCoupon(coupon: GoodsCoupon) {
    const {id, status, belongType} = coupon;
    // Status 0 is a coupon still to be taken. With any other status the press leads to goods:
    // belongType 1 opens the general sourcing page, another value the list for this one coupon.
    if (status === 0) receive(coupon);
    else if (belongType === PLATFORM) navigation.push('StocksSourcingIndex');
    else navigation.push('ConponSimilarList', {couponId: id, belongType});
  }

  return (
    <Popup
      useModal
      scrolls={false}
      title={formatMessage({id: 'stocksSourcing.youhui'})}
      visible={visible}
      onClose={onClose}
      footer={
        <BottomBar buttons={[{label: formatMessage({id: 'stocksSourcing.wancheng'}), onPress: onClose}]} />
      }
    >
      <ScrollView
        style={[styles.list, {maxHeight: Math.floor((height * 2) / 3)}]}
        contentContainerStyle={styles.sections}
      >
        {tagDetailList.length > 0 && (
          <>
            <Text style={styles.title}>{formatMessage({id: 'stocksSourcing.xianshicuxiao'})}</Text>
            <View style={styles.card}>
              {tagDetailList.map((tag, index) => (
                <ActivityRow
                  key={`${tag.belongType} ${tag.activityId}`}
                  tag={tag}
                  isFirst={index === 0}
                  onOpen={tag.jumpToProductPage ? () => openActivity(tag) : undefined}
                />
              ))}
            </View>
          </>
        )}
        {couponList.length > 0 && (
          <>
            <Text style={styles.title}>{formatMessage({id: 'stocksSourcing.kelingyouhuiquan'})}</Text>
            {couponList.map(coupon => {
              // A taken coupon is drawn from a copy with status 1, leaving the campaign's object
              // as it was. For example, once id 7 is in received, its card gets status 1, and the
              // next press navigates instead of asking for the coupon again.
              const own: GoodsCoupon = received.includes(coupon.id) ? {...coupon, status: 1} : coupon;
              return <CouponCard key={own.id} data={withDates(own)} toUse={() => pressCoupon(own)} />;
            })}
          </>
        )}
      </ScrollView>
    </Popup>
  );
}

const createStyles = ({colors, fonts, margins, paddings}: Theme) =>
  StyleSheet.create({
    list: {flexShrink: 1, backgroundColor: colors.border},
    sections: {gap: margins['margin-xs'], padding: paddings['padding-s']},
    title: {marginTop: margins['margin-xxs'], fontSize: 14, fontWeight: '600', color: fonts.black1},
    card: {borderRadius: 8, backgroundColor: colors.background},
  });

import {LinearGradient} from 'expo-linear-gradient';
import {observer} from 'mobx-react-lite';
import {useEffect} from 'react';
import {ScrollView, StyleSheet, Text, View} from 'react-native';
import type {Digits} from '@/api/types/common';
import {Header} from '@/components/Header';
import {Icons} from '@/components/kit';
import {Loaded} from '@/components/Loaded';
import {Tappable} from '@/components/Tappable';
import {science, type Theme, useStyles} from '@/components/theme';
import {numFormat, priceFormat} from '@/services/money';
import {usePageNavigation} from '@/services/navigation';
import {formatMessage} from '@/services/text';
import {useStores} from '@/stores';
import {Equity} from './Equity';
import {LevelStrip} from './LevelStrip';
import {levelLook} from './rights';
import {type Figure, Statistics} from './Statistics';
import {useAskToLogIn} from './useApplyForMembership';
import {useMemberAssets} from './useMemberAssets';

type Props = {
  upperMemberId?: Digits;
  upperRoleId?: Digits;
  /** The membership of a shop or a channel, otherwise that of the mall. */
  isShop?: boolean;
  /** Draws a page header of its own. */
  needHead?: boolean;
};

/** What a member has: his level, cashback, points, coupons, balance and rights. It fills its place and scrolls. */
export const EquityCenter = observer(function EquityCenter(props: Props) {
  const {isShop = false, needHead = false} = props;
  const styles = useStyles(createStyles);
  const navigation = usePageNavigation();
  const askToLogIn = useAskToLogIn();
  const isLoggedIn = Boolean(useStores().userStore.userInfo);
  const {level, shop, couponCount, balance} = useMemberAssets(props);
  const info = level.data;
  const upperMemberId = props.upperMemberId || info?.upperMemberId;
  const upperRoleId = props.upperRoleId || info?.upperRoleId;
  const upper = upperMemberId && upperRoleId ? {upperMemberId, upperRoleId} : undefined;

  // biome-ignore lint/correctness/useExhaustiveDependencies: asked once, when the page finds nobody logged in
  useEffect(() => {
    if (!isLoggedIn) askToLogIn();
  }, []);

  const openPoints = () =>
    isShop
      ? navigation.navigate('ShopPointExchange', {
          shopId: shop?.id,
          logo: info?.logo,
          memberName: shop?.name,
          memberId: Number(upperMemberId),
          memberRoleId: Number(upperRoleId),
        })
      : navigation.navigate('IntegralMall', {hasBack: true});
  const coupons: Figure = {
    title: formatMessage({id: 'member.yhq._', goesBy: couponCount}),
    value: couponCount,
    onPress: () =>
      upper &&
      navigation.navigate('Coupon', {
        mode: '1',
        param: {memberId: upper.upperMemberId, roleId: upper.upperRoleId, isShop: true},
      }),
  };
  const figures: Figure[] = [
    {title: formatMessage({id: 'member.lj.fx_je'}), value: priceFormat(info?.sumReturnMoney)},
    {title: formatMessage({id: 'member.ky.jf'}), value: numFormat(info?.currentPoint), onPress: openPoints},
    ...(isShop ? [coupons] : []),
  ];

  return (
    <View style={styles.page}>
      <LinearGradient colors={levelLook(info?.level).fade} style={styles.fade} />
      {needHead && (
        <Header
          statusBar
          backgroundColor="transparent"
          title={formatMessage({id: 'member.member.center'})}
          extraText={
            upper && (
              <Tappable
                accessibilityRole="link"
                hitSlop={12}
                onPress={() => navigation.navigate('ActiveRecord', {...upper, isShop})}
              >
                <Text style={styles.records}>{formatMessage({id: 'member.jl.get'})}</Text>
              </Tappable>
            )
          }
        />
      )}
      <ScrollView showsVerticalScrollIndicator={false} contentContainerStyle={styles.content}>
        {info && <LevelStrip info={info} />}
        <View style={styles.cards}>
          <Statistics figures={figures} />
          {balance !== undefined && (
            <Tappable
              accessibilityRole="link"
              onPress={() => navigation.navigate('AccountDetail', upper)}
              style={styles.balance}
            >
              <Text style={styles.balanceTitle}>{formatMessage({id: 'member.ky.ye'})}</Text>
              <Text style={styles.amount}>{balance}</Text>
              <Icons name="right" size={14} color={science.fonts.black3} />
            </Tappable>
          )}
          {isLoggedIn && (
            <Loaded of={level} isSection>
              {({rights}) => (
                <Equity
                  powerInfoEquity={rights ?? []}
                  needIllustrate={upper !== undefined}
                  toEquityRecord={() => upper && navigation.navigate('EquityRecord', {...upper, isShop})}
                />
              )}
            </Loaded>
          )}
        </View>
      </ScrollView>
    </View>
  );
});

const createStyles = ({colors, fonts, margins, paddings}: Theme) =>
  StyleSheet.create({
    page: {flex: 1, backgroundColor: colors.border},
    fade: {position: 'absolute', top: 0, left: 0, right: 0, height: 200},
    records: {fontSize: 14, color: '#FFFFFF'},
    content: {gap: margins['margin-s'], paddingVertical: paddings['padding-s']},
    cards: {gap: margins['margin-xs'], paddingHorizontal: paddings['padding-xs']},
    balance: {
      flexDirection: 'row',
      alignItems: 'center',
      gap: margins['margin-xxs'],
      minHeight: 52,
      paddingHorizontal: paddings['padding-s'],
      borderRadius: 8,
      backgroundColor: colors.background,
    },
    balanceTitle: {flex: 1, fontSize: 14, color: fonts.black1},
    amount: {fontSize: 16, fontWeight: '600', color: fonts.black1},
  });

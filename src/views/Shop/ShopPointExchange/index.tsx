import {LinearGradient} from 'expo-linear-gradient';
import {observer} from 'mobx-react-lite';
import {useState} from 'react';
import {StyleSheet, Text, View} from 'react-native';
import {PublicApi} from '@/api';
import type {Commodity} from '@/api/types/commodity';
import {FrameText} from '@/components/FrameText';
import {type FilterItem, filterParamsOf} from '@/components/GoodsList/filters';
import {Icons} from '@/components/kit';
import {Page} from '@/components/Page';
import {PagedList} from '@/components/PagedList';
import {POINTS_COLOR, PointsGoodsCard} from '@/components/PointsGoodsCard';
import {PointsSorts} from '@/components/PointsGoodsCard/PointsSorts';
import {PreviewImage} from '@/components/PreviewImage';
import {Tappable} from '@/components/Tappable';
import {spacing, type Theme, useStyles} from '@/components/theme';
import {numFormat} from '@/services/money';
import {type PageProps, usePageNavigation} from '@/services/navigation';
import {PRICE_TYPE_INTEGRAL} from '@/services/order/constants';
import {formatMessage} from '@/services/text';
import {useLoaded} from '@/services/useLoaded';
import {usePointMallIds} from '@/services/usePointMallIds';
import {useStores} from '@/stores';
import {SHOP_TYPE_POINTS} from '@/stores/shopTypes';
import type {ShopParams} from '../routes';

const PAGE_SIZE = 10;

const goodsCard = (goods: Commodity) => (
  <View style={{marginHorizontal: spacing['margin-xs']}}>
    <PointsGoodsCard goods={goods} />
  </View>
);

/** What one shop gives for points, under the points that the member has there. */
export default observer(function ShopPointExchange({
  route: {params},
}: PageProps<ShopParams, 'ShopPointExchange'>) {
  const styles = useStyles(createStyles);
  const navigation = usePageNavigation();
  const {userStore, locationStore} = useStores();
  const {pointMallId} = usePointMallIds();
  const {shopId, memberId, memberRoleId, logo, memberName} = params;
  const {provinceCode, cityCode} = locationStore.currentCity ?? {};
  const [sorting, setSorting] = useState<FilterItem[]>([]);
  const {orderType} = filterParamsOf(sorting);
  const userId = userStore.userInfo?.userId;
  const points = useLoaded(
    () =>
      userId && memberId && memberRoleId
        ? PublicApi.getMemberMobileLrcRightShopDetailPage(
            {upperMemberId: memberId, upperRoleId: memberRoleId, current: 1, pageSize: 1, type: 0},
            {showError: false},
          )
        : undefined,
    [userId, memberId, memberRoleId],
    // Some may have been spent on the page that was above.
    {refreshOnReturn: true},
  );

  return (
    <Page
      backgroundColor={POINTS_COLOR}
      title={formatMessage({id: 'shopView.pointExchange.title'})}
      extraText={
        <Tappable
          accessibilityRole="link"
          hitSlop={12}
          onPress={() => navigation.navigate('ShopPointExchangeDetail', params)}
          style={styles.link}
        >
          <FrameText style={styles.linkText}>
            {formatMessage({id: 'shopView.pointExchange.detailLinkText'})}
          </FrameText>
          <Icons name="right" size={12} color="#FFFFFF" />
        </Tappable>
      }
    >
      <PagedList<Commodity>
        ask={current =>
          PublicApi.postSearchMobileShopScoreGetCommodityList(
            {
              current,
              pageSize: PAGE_SIZE,
              priceTypeList: [PRICE_TYPE_INTEGRAL],
              storeId: shopId,
              provinceCode,
              cityCode,
              orderType,
            },
            {headers: {type: SHOP_TYPE_POINTS, shopId: pointMallId}},
          )
        }
        question={[shopId, orderType, cityCode, pointMallId]}
        pageSize={PAGE_SIZE}
        onPull={points.reload}
        separator={8}
        endText={formatMessage({id: 'shopView.pointExchange.indicatorText.2'})}
        head={
          <LinearGradient colors={[POINTS_COLOR, '#FFB55C']} style={styles.panel}>
            <Text style={styles.panelTitle}>
              {formatMessage({id: 'shopView.pointExchange.currentPointTitle'})}
            </Text>
            <Text style={styles.points}>{numFormat(points.data?.currentPoint)}</Text>
            <View style={styles.shop}>
              <PreviewImage source={logo} width={16} height={16} borderRadius={8} />
              <Text numberOfLines={1} style={styles.shopName}>
                {memberName}
              </Text>
            </View>
          </LinearGradient>
        }
        stickyHead={
          <View style={styles.bar}>
            <FrameText accessibilityRole="header" numberOfLines={1} style={styles.title}>
              {formatMessage({id: 'shopView.pointExchange.fixBoxText'})}
            </FrameText>
            <PointsSorts sorting={sorting} onChange={setSorting} />
          </View>
        }
        row={goodsCard}
      />
    </Page>
  );
});

const createStyles = ({colors, fonts, margins, paddings}: Theme) =>
  StyleSheet.create({
    link: {flexDirection: 'row', alignItems: 'center', gap: 2},
    linkText: {fontSize: 12, color: '#FFFFFF'},
    panel: {
      alignItems: 'center',
      gap: margins['margin-xs'],
      paddingTop: paddings['padding-s'],
      paddingBottom: paddings['padding-l'],
    },
    panelTitle: {fontSize: 12, color: '#FFFFFF'},
    points: {fontSize: 36, lineHeight: 42, fontWeight: '700', color: '#FFFFFF'},
    shop: {flexDirection: 'row', alignItems: 'center', gap: 6, maxWidth: '80%'},
    shopName: {flexShrink: 1, fontSize: 12, color: '#FFFFFF'},
    bar: {
      flexDirection: 'row',
      alignItems: 'center',
      height: 48,
      marginBottom: margins['margin-xs'],
      paddingLeft: paddings['padding-s'],
      backgroundColor: colors.background,
    },
    title: {flex: 1, fontSize: 16, fontWeight: '600', color: fonts.black1},
  });

import {observer} from 'mobx-react-lite';
import {useRef, useState} from 'react';
import {ScrollView, StyleSheet, Text, View} from 'react-native';
import {PublicApi} from '@/api';
import type {ActivityCommodities, ActivityCommodity} from '@/api/types/marketing';
import {BottomBar} from '@/components/BottomBar';
import {Checkbox} from '@/components/Checkbox';
import {Toast, type ToastHandle} from '@/components/kit';
import {Loaded} from '@/components/Loaded';
import {Page} from '@/components/Page';
import {type Theme, useStyles} from '@/components/theme';
import {dispatch, type PageProps, usePageNavigation} from '@/services/navigation';
import {exchangeBatch} from '@/services/order/batches';
import {PRICE_TYPE_SPOT} from '@/services/order/constants';
import {useJmpProductDetail} from '@/services/productPage';
import {formatMessage, type TextId} from '@/services/text';
import {useLoaded} from '@/services/useLoaded';
import {useSave} from '@/services/useSave';
import {useStores} from '@/stores';
import {CampaignPoster} from '../CampaignPoster';
import type {GoodsParams} from '../routes';
import {ChangeProductCard} from './ChangeProductCard';

const idsIn = (skuIds = '') => skuIds.split(',').flatMap(id => Number(id) || []);

/** Whoever buys the main goods may take others along for little. */
export default observer(function ChangeProduct({route: {params}}: PageProps<GoodsParams, 'ChangeProduct'>) {
  const styles = useStyles(createStyles);
  const navigation = usePageNavigation();
  const {userStore, locationStore} = useStores();
  const {shopId} = userStore.shopAndSite ?? {};
  const {provinceCode, cityCode} = locationStore.currentCity ?? {};
  const {activityId, belongType, skuId, skuIds} = params;
  const [chosen, setChosen] = useState(() => idsIn(skuIds));
  const hint = useRef<ToastHandle>(undefined);

  const activity = useLoaded(
    () =>
      PublicApi.postMarketingMobileActivityGoodsRelationGoodsList({
        shopId,
        activityId,
        belongType,
        skuId: Number(skuId),
        provinceCode,
        cityCode,
      }),
    [shopId, activityId, belongType, skuId, provinceCode, cityCode],
  );
  const main = activity.data?.mainGoods;
  const others = activity.data?.commodityList ?? [];
  // What was chosen before may no longer be offered.
  const taken = others.flatMap(goods => (goods.skuId && chosen.includes(goods.skuId) ? goods.skuId : []));

  function say(id: TextId) {
    Toast.hide(hint.current);
    hint.current = Toast.showCenter(formatMessage({id}));
  }

  const [confirm, isSending] = useSave(
    () => {
      if (!main?.skuId) return undefined;
      if (!taken.length) return say('commodityMerge.changeProduct.choice.required');
      if (!userStore.userInfo) return dispatch('Login');
      return PublicApi.postSearchMobileShopPurchaseSavePurchaseBatch({
        purchaseBatchList: exchangeBatch(main.skuId, taken),
      });
    },
    {
      success: formatMessage({id: 'commodityMerge.changeProduct.confirm.success'}),
      // Whoever has changed his choice is waited for in the purchase list; others see it there.
      next: skuIds
        ? 'back'
        : () => navigation.popTo('Purchase', {routerShopId: main?.storeId, routerSkuId: main?.skuId}),
      after: 1,
    },
  );

  return (
    <Page title={formatMessage({id: 'commodityMerge.changeProduct.nav'})}>
      <Loaded of={activity} isEmpty={({mainGoods}) => !mainGoods}>
        {data => (
          <>
            <ScrollView contentContainerStyle={styles.content}>
              <View style={styles.row}>
                <Checkbox
                  checked
                  value={data.mainGoods.skuId}
                  accessibilityLabel={data.mainGoods.productName}
                  onChange={() => say('commodityMerge.changeProduct.tip')}
                />
                <ChangeProductCard goods={data.mainGoods} current />
              </View>
              <CampaignPoster activity={data} />
              <Offers activity={data} chosen={chosen} onChoose={setChosen} />
            </ScrollView>
            <BottomBar
              buttons={[
                {
                  label: formatMessage({id: 'commodityMerge.changeProduct.confirm'}),
                  loading: isSending,
                  onPress: confirm,
                },
              ]}
            >
              <Text style={styles.count}>
                {formatMessage({
                  id: 'commodityMerge.changeProduct.choice',
                  len: `${taken.length}/${others.length}`,
                })}
              </Text>
            </BottomBar>
          </>
        )}
      </Loaded>
    </Page>
  );
});

type OffersProps = {
  activity: ActivityCommodities;
  chosen: number[];
  onChoose: (skuIds: number[]) => void;
};

/** The goods to take along, each with a box to tick. */
function Offers({activity, chosen, onChoose}: OffersProps) {
  const styles = useStyles(createStyles);
  const {jmpProductDetail} = useJmpProductDetail();
  const open = ({productId, skuId, productName, mainPic}: ActivityCommodity) =>
    jmpProductDetail(PRICE_TYPE_SPOT, {
      commodityId: productId,
      skuId,
      card: {name: productName, picture: mainPic},
    });
  return (
    <Checkbox.Group value={chosen} onChange={onChoose}>
      {(activity.commodityList ?? []).map(goods => (
        <View key={goods.skuId} style={styles.row}>
          <Checkbox value={goods.skuId} accessibilityLabel={goods.productName} />
          <ChangeProductCard goods={goods} onPress={() => open(goods)} />
        </View>
      ))}
    </Checkbox.Group>
  );
}

const createStyles = ({colors, fonts, margins, paddings}: Theme) =>
  StyleSheet.create({
    content: {gap: margins['margin-xs'], padding: paddings['padding-xs']},
    row: {
      flexDirection: 'row',
      alignItems: 'center',
      gap: margins['margin-s'],
      padding: paddings['padding-s'],
      borderRadius: 8,
      backgroundColor: colors.background,
    },
    count: {fontSize: 14, color: fonts.black1},
  });

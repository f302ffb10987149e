/*
 * Loads the shops named in the template together with their chosen goods and lists them under a
 * title. The hook at the bottom keeps three states apart: undefined while nothing has come yet,
 * which draws a skeleton for each configured shop; an empty list, which hides the block; and the
 * shops themselves. Another config, shop or city loads them anew.
 */
import {observer} from 'mobx-react-lite';
import {StyleSheet, Text, View} from 'react-native';
import {PublicApi} from '@/api';
import type {ShopWithChosenGoods} from '@/api/types/mall';
import type {EnterpriseBlocks} from '@/api/types/template';
import {ShopItem, ShopItemSkeleton} from '@/components/ShopItem';
import {type Theme, useStyles} from '@/components/theme';
import {CODE_SUCCESS, successWith} from '@/services/request';
import {formatMessage} from '@/services/text';
import {useLoaded} from '@/services/useLoaded';
import {useStores} from '@/stores';

type Config = EnterpriseBlocks['recommendShops'];

/** The shops that the operator recommends, each with chosen goods. */
export const RecommendShops = observer(function RecommendShops({config}: {config: Config}) {
  const styles = useStyles(createStyles);
  // Runs before the early return below, since hooks must be called in the same order on every
  // render.
  const shops = useChosenShops(config);
  if (!config?.status || shops?.length === 0) return null;
  return (
    <View style={styles.block}>
      <Text accessibilityRole="header" style={styles.title}>
        {formatMessage({id: 'shop.shop.recommend'})}
      </Text>
      {shops
        ? shops.map(({goodsVOList, ...shop}) => (
            <ShopItem key={shop.id} {...shop} productList={goodsVOList} />
          ))
        : config.details?.map(({id}) => <ShopItemSkeleton key={id} />)}
    </View>
  );
});

/** The recommended shops; undefined until the first answer. A lost connection leaves those that are on screen. */
function useChosenShops(config: Config): ShopWithChosenGoods[] | undefined {
  const {userStore, locationStore} = useStores();
  // Without a city both codes are undefined, and the request goes out all the same.
  const {provinceCode, cityCode} = locationStore.currentCity ?? {};
  const shopId = userStore.shopAndSite?.shopId;
  // With `keepsOld` a failed call leaves the earlier shops standing. A refusal is therefore turned
  // into a success with an empty list, which replaces them.
  const {data, phase} = useLoaded<ShopWithChosenGoods[]>(
    async () => {
      const chosen = config?.details ?? [];
      // Nothing chosen needs no request; the empty list also clears shops kept from an earlier
      // config.
      if (!chosen.length) return successWith([]);
      const reply = await PublicApi.postTemplateMobileMemberShopMobileMemberShopInGoodsList({
        shopId,
        memberShopInGoodsList: chosen.map(({id, productIds}) => ({memberShopId: id, goodsId: productIds})),
        provinceCode,
        cityCode,
      });
      // A refusal takes the block off the page.
      return successWith((reply.code === CODE_SUCCESS && reply.data) || []);
    },
    [config, shopId, provinceCode, cityCode],
    {keepsOld: true},
  );
  // A failure hides the block only if no shops ever came; otherwise `data` still holds the earlier
  // ones.
  return data ?? (phase === 'failed' ? [] : undefined);
}

const createStyles = ({fonts, margins}: Theme) =>
  StyleSheet.create({
    block: {marginTop: margins['margin-m'], marginHorizontal: margins['margin-xs'], gap: 8},
    title: {fontSize: 16, fontWeight: '600', color: fonts.black1},
  });

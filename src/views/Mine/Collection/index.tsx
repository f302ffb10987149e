import {observer} from 'mobx-react-lite';
import {StyleSheet, View} from 'react-native';
import {PublicApi} from '@/api';
import type {CollectedCommodity} from '@/api/types/commodity';
import type {NewsRecord} from '@/api/types/content';
import type {ShopRecord} from '@/api/types/mall';
import {BusinessCard} from '@/components/BusinessCard';
import {ListTabs} from '@/components/ListTabs';
import {Page} from '@/components/Page';
import {type Theme, useStyles} from '@/components/theme';
import type {PageProps} from '@/services/navigation';
import {useNews} from '@/services/newsSource';
import {CODE_SUCCESS} from '@/services/request';
import {formatMessage} from '@/services/text';
import {useStores} from '@/stores';
import {
  isWithinChannel,
  SHOP_PROPERTY_BUSINESS_SELF_SUPPORT,
  SHOP_PROPERTY_CUSTOMER_SELF_SUPPORT,
  SHOP_TYPE_ENTERPRISE,
  type ShopAndSiteRecord,
} from '@/stores/shopTypes';
import type {MineParams} from '../routes';
import {CollectionList} from './CollectionList';
import {CommodityCollectItem} from './CommodityCollectItem';
import {InformationCollectItem} from './InformationCollectItem';

const pageOf = (current: number) => ({current: String(current), pageSize: '10'});

/** A self-operated mall is itself the only shop. */
const hasShops = (mall: ShopAndSiteRecord | null) =>
  mall?.property !== SHOP_PROPERTY_CUSTOMER_SELF_SUPPORT &&
  !(mall?.shopType === SHOP_TYPE_ENTERPRISE && mall.property === SHOP_PROPERTY_BUSINESS_SELF_SUPPORT);

/** What the user has collected: goods, shops and news. */
export default observer(function Collection({route}: PageProps<MineParams, 'Collection'>) {
  const styles = useStyles(createStyles);
  const {userStore, templateStore} = useStores();
  const {accountKey, shopAndSite, currentMemberSuperChannel} = userStore;
  const news = useNews();

  function askGoods(current: number) {
    const options = {headers: {type: shopAndSite?.shopType}};
    if (!isWithinChannel(shopAndSite?.shopType)) {
      return PublicApi.getSearchMobileShopCommodityCollectGetCommodityCollectList(pageOf(current), options);
    }
    const query = {...pageOf(current), channelMemberId: currentMemberSuperChannel?.memberId};
    return PublicApi.getSearchMobileShopCommodityCollectChannelGetCommodityCollectList(query, options);
  }
  async function removeShop({id}: ShopRecord) {
    const reply = await PublicApi.postTemplateMobileMemberShopMobileCollect({id, status: false});
    if (reply.code === CODE_SUCCESS) templateStore.setCollected(id, false);
    return reply;
  }

  const tabs = [
    {
      key: '1',
      title: formatMessage({id: 'myCollections.word.paroductCollection'}),
      list: (
        <CollectionList<CollectedCommodity>
          ask={askGoods}
          idOf={({commodity}) => commodity?.id}
          remove={({commodity: {id: commodityId}, type, channelMemberId}) =>
            PublicApi.postSearchShopCommodityCollectDeleteCommodityCollect({
              commodityId,
              type,
              channelMemberId,
            })
          }
          row={goods => <CommodityCollectItem data={goods} />}
        />
      ),
    },
    {
      key: '2',
      title: formatMessage({id: 'myCollections.word.shopCollection'}),
      list: (
        <CollectionList<ShopRecord>
          ask={current => PublicApi.getTemplateMobileMemberShopMobileCollectList(pageOf(current))}
          idOf={({id}) => id}
          remove={removeShop}
          row={shop => (
            <View style={styles.shop}>
              <BusinessCard data={{...shop, name: shop.memberName}} />
            </View>
          )}
        />
      ),
    },
    {
      key: '3',
      title: formatMessage({id: 'myCollections.word.informationCollection'}),
      list: (
        <CollectionList<NewsRecord>
          ask={current => news.collected(pageOf(current))}
          idOf={({id}) => id}
          remove={({id}) => news.collect(id, false)}
          row={article => <InformationCollectItem data={article} />}
        />
      ),
    },
  ].filter(({key}) => key !== '2' || hasShops(shopAndSite));

  return (
    <Page title={formatMessage({id: 'myCollections.word.myCollection'})}>
      <ListTabs
        // Who has to log in first finds what is his.
        key={accountKey}
        tabs={tabs}
        first={tabs.findIndex(({key}) => key === String(route.params.mode ?? '1'))}
      />
    </Page>
  );
});

const createStyles = ({paddings}: Theme) =>
  StyleSheet.create({
    shop: {padding: paddings['padding-s']},
  });

import {observer} from 'mobx-react-lite';
import {useEffect} from 'react';
import {PublicApi} from '@/api';
import type {HomeCategory} from '@/api/types/mall';
import {usePageNavigation} from '@/services/navigation';
import {formatMessage} from '@/services/text';
import {useStores} from '@/stores';
import {MemberMallHeader} from './MemberMallHeader';
import {useMallCategories} from './useMallCategories';

/** The head of a self-operated mall's home. */
export const SelfMallHeader = observer(function SelfMallHeader() {
  const {userStore, templateStore} = useStores();
  const navigation = usePageNavigation();
  const {shopAndSite} = userStore;
  const {memberId, name, memberName} = userStore.currentSelfMallInfo ?? {};
  const shopInfo = templateStore.selfInfo;
  const shopId = shopAndSite?.shopId;

  useEffect(() => {
    if (shopId) userStore.findSelfMallList(shopId);
  }, [shopId, userStore]);

  const categories = useMallCategories(
    shopInfo?.templateId,
    id =>
      PublicApi.getTemplateMobileCategoryMobileSelfMemberCategory({
        id,
        memberId: shopInfo?.memberId ?? '',
        roleId: shopInfo?.roleId ?? '',
      }),
    shopInfo,
  );

  function openCategory({id: categoryId, status}: HomeCategory) {
    if (status) navigation.navigate('CategoryNavigation', {id: shopInfo?.templateId, categoryId});
    else navigation.navigate('CommonClassify', {id: memberId, categoryId});
  }

  return (
    <MemberMallHeader
      name={name ?? memberName}
      logo={shopAndSite?.shopLogo}
      onName={() => navigation.navigate('ShopAbout', {shopInfo, type: 'own'})}
      onSwitch={() => shopAndSite && navigation.push('ShopAndSiteList', {siteInfo: shopAndSite})}
      switchLabel={formatMessage({id: 'common.qingxuanzeziyingshangjia'})}
      onSearch={() => navigation.navigate('ShopSearch', {shopId: memberId, type: 'own'})}
      home={formatMessage({id: 'search.shouye'})}
      categories={categories}
      onCategory={openCategory}
      onMenu={() => navigation.navigate('CommonClassify', {id: memberId})}
    />
  );
});

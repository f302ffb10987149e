/*
 * Feeds `MemberMallHeader` from the stores and turns its callbacks into navigation. The chosen
 * shop and site give the logo and the shop id, the current mall's info gives the name and member
 * id, and the template store gives the owner whose categories are loaded. As an observer it draws
 * again when store values read during its render change.
 */
import {observer} from 'mobx-react-lite';
import {useEffect} from 'react';
import {PublicApi} from '@/api';
import {usePageNavigation} from '@/services/navigation';
import {formatMessage} from '@/services/text';
import {useStores} from '@/stores';
import {DARK_MARK} from './looks';
import {MarkButton} from './MarkButton';
import {MemberMallHeader} from './MemberMallHeader';

/** The head of a self-operated mall's home. */
export const SelfMallHeader = observer(function SelfMallHeader() {
  const {userStore, templateStore} = useStores();
  const navigation = usePageNavigation();
  const {shopAndSite} = userStore;
  // The info may be missing; the name and member id are then undefined. `name` gives way to
  // `memberName` only when it is null or undefined, not when it is an empty text.
  const {memberId, name, memberName} = userStore.currentSelfMallInfo ?? {};
  // Serves twice: as the owner for the category call, and as the data handed to the mall's profile
  // page.
  const shopInfo = templateStore.selfInfo;
  const shopId = shopAndSite?.shopId;

  // Asks for the list of malls once a shop id is known, and again when that id changes; without
  // one there is no call.
  useEffect(() => {
    if (shopId) userStore.findSelfMallList(shopId);
  }, [shopId, userStore]);

  // Search and categories go by the member id, whereas the key and the list of malls go by the
  // shop id. The two must not be exchanged.
  return (
    <MemberMallHeader
      // Another mall starts without the categories of the last one.
      key={shopId}
      name={name ?? memberName}
      logo={shopAndSite?.shopLogo}
      onName={() => navigation.navigate('ShopAbout', {shopInfo, type: 'own'})}
      onSwitch={() => shopAndSite && navigation.push('ShopAndSiteList', {siteInfo: shopAndSite})}
      switchLabel={formatMessage({id: 'common.qingxuanzeziyingshangjia'})}
      onSearch={() => navigation.navigate('ShopSearch', {shopId: memberId, type: 'own'})}
      home={formatMessage({id: 'search.shouye'})}
      owner={shopInfo}
      askCategories={PublicApi.getTemplateMobileCategoryMobileSelfMemberCategory}
      onCategory={({id: categoryId}) => navigation.navigate('CommonClassify', {id: memberId, categoryId})}
      onMenu={() => navigation.navigate('CommonClassify', {id: memberId})}
    >
      {/* These malls have no tab for it. */}
      <MarkButton
        label={formatMessage({id: 'payOrder.titleTwo'})}
        mark="clipboard"
        color={DARK_MARK}
        onPress={() => navigation.navigate('PurchaseOrder')}
      />
    </MemberMallHeader>
  );
});

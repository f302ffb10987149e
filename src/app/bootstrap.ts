import {PublicApi} from '@/api';
import type {StartPictures} from '@/api/types/content';
import {installedApp} from '@/platform/installedApp';
import {ENVIRONMENT} from '@/services/constants';
import {CODE_SUCCESS} from '@/services/request';
import {APP_VERSION, getAsyncStorage, setAsyncStorage} from '@/services/storage';
import type {RootStore} from '@/stores/rootStore';
import {isSelfOperated} from '@/stores/shopTypes';

const PRIVACY_NOTICES = '2';

/** Whether the user has seen this version's guide, or it had none. */
async function hasSeenGuide(): Promise<boolean> {
  // A version such as 2.5 comes back from the phone as a number.
  const stored = await getAsyncStorage<string | number>(APP_VERSION);
  return String(stored ?? '') === installedApp.version();
}

/** From now on the app starts without the guide, until its next version. */
export const markGuideSeen = () => setAsyncStorage(APP_VERSION, installedApp.version());

export function loadPrivacyNotices(timeout?: number) {
  return PublicApi.getManageContentNoticeFindAllByColumnType({columnType: PRIVACY_NOTICES}, {timeout});
}

/** The consent page shows them, or after a failed call another try. */
async function prepareConsent({privacyStore}: RootStore) {
  try {
    const {code, data} = await loadPrivacyNotices(3000);
    if (code === CODE_SUCCESS) privacyStore.setPrivacyDatas(data ?? []);
  } catch {
    privacyStore.setIsTimeout(true);
  }
}

/** The pictures of the splash page and the guide; undefined when no answer came. The start is as good without them. */
async function loadPictures(): Promise<StartPictures | undefined> {
  try {
    const options = {timeout: 5000, showError: false};
    const {code, data} = await PublicApi.getManageContentImageStartAndGuide({}, options);
    return (code === CODE_SUCCESS && data) || {};
  } catch {
    return undefined;
  }
}

/** Enters the only mall there is, if there is only one. */
async function enterOnlyMall({userStore}: RootStore): Promise<boolean> {
  const {code, data: sites} = await PublicApi.getTemplateMobileShopMobileAppShopTypeSelect(
    {environment: String(ENVIRONMENT.APP)},
    {timeout: 5000},
  );
  const [shop, ...others] = (code === CODE_SUCCESS && sites?.length === 1 && sites[0].shopVOS) || [];
  if (!shop || others.length) return false;
  const hasMerchants = isSelfOperated({shopType: shop.type, self: shop.self});
  const [merchant, ...otherMerchants] = (hasMerchants && shop.selfBusinessShopListRespVOS) || [];
  // A self-operated mall has nothing to show without its merchant; of several the buyer chooses one.
  if (hasMerchants && (!merchant || otherMerchants.length)) return false;
  await userStore.setShopAndSite(
    {
      siteId: 1,
      siteName: 'Velmora商城',
      shopId: shop.id,
      shopName: shop.name,
      shopType: shop.type,
      property: shop.property,
      self: shop.self,
    },
    merchant,
  );
  return true;
}

/** The main tabs, or the choice of a mall; before them, after an update, the guide. */
async function decideFirstPage(store: RootStore) {
  const {userStore} = store;
  const {shopAndSite: mall, allMallList} = userStore;
  // It has come with the mall unless that call failed. Without it nothing can be had for points.
  if (mall && !allMallList) userStore.fetchAllMallList(mall.siteId).catch(() => undefined);

  const pictures = loadPictures();
  pictures.then(found => found?.startUrl && userStore.setSplashImage(found.startUrl));
  const [isGuided, hasMall] = await Promise.all([
    hasSeenGuide(),
    // Without an answer the choice of a mall asks again.
    mall !== null || enterOnlyMall(store).catch(() => false),
  ]);
  const next = hasMall ? 'BottomNavigation' : 'ShopAndSite';
  const answer = isGuided ? undefined : await pictures;
  const imgs = answer?.guideUrlList ?? [];
  // Without a guide there is nothing to wait for at the next start. Otherwise its own page tells when it was seen.
  if (answer && !imgs.length) markGuideSeen();
  userStore.setNavigationUrl(
    imgs.length ? {url: 'Guaid', params: {imgs, redirect: next}} : {url: next, params: {}},
  );
}

/** Takes the app from its launch to the moment in which its pages can be drawn. The first page is found meanwhile. */
export async function prepare(store: RootStore) {
  const {privacyStore, userStore} = store;
  await Promise.all([privacyStore.isRestored, userStore.isRestored]);
  decideFirstPage(store).catch(console.error);
  // The consent page needs its notices at once. The splash page takes its picture when it comes.
  if (!privacyStore.isAgree) await prepareConsent(store);
}

import {PublicApi} from '@/api';
import type {Notice} from '@/api/types/content';
import {installedApp} from '@/platform/installedApp';
import {ENVIRONMENT} from '@/services/constants';
import {CODE_SUCCESS} from '@/services/request';
import {APP_VERSION, getAsyncStorage, setAsyncStorage} from '@/services/storage';
import type {RootStore} from '@/stores/rootStore';

const PRIVACY_NOTICES = '2';

/** What the start has found out before the first page is drawn. */
type Findings = {
  splashImage: string | null;
  guaidUrlList: string[];
  versionIsSame: boolean;
  isTimeOut: boolean;
  privacy: Notice[];
};

/** Whether this version has run before; from now on it has. */
async function isSameVersion(): Promise<boolean> {
  const installed = installedApp.version();
  // A version such as 2.5 comes back from the phone as a number.
  const stored = await getAsyncStorage<string | number>(APP_VERSION);
  const isSame = String(stored ?? '') === installed;
  if (!isSame) await setAsyncStorage(APP_VERSION, installed);
  return isSame;
}

export function loadPrivacyNotices() {
  return PublicApi.getManageContentNoticeFindAllByColumnType({columnType: PRIVACY_NOTICES}, {timeout: 3000});
}

async function findOut({privacyStore}: RootStore): Promise<Findings> {
  const findings: Findings = {
    splashImage: null,
    guaidUrlList: [],
    versionIsSame: false,
    isTimeOut: false,
    privacy: [],
  };
  try {
    findings.versionIsSame = await isSameVersion();
    if (!privacyStore.isAgree) {
      const notices = await loadPrivacyNotices();
      if (notices.code !== CODE_SUCCESS) return findings;
      findings.privacy = notices.data ?? [];
    }
    const pictures = await PublicApi.getManageContentImageStartAndGuide({}, {timeout: 5000});
    if (pictures.code !== CODE_SUCCESS) return findings;
    findings.splashImage = pictures.data?.startUrl ?? null;
    findings.guaidUrlList = pictures.data?.guideUrlList ?? [];
  } catch (error) {
    console.error('启动屏获取错误', error);
    findings.isTimeOut = true;
  }
  return findings;
}

/** Enters the only mall there is, if there is only one. */
async function enterOnlyMall({userStore}: RootStore): Promise<boolean> {
  const {code, data: sites} = await PublicApi.getTemplateMobileShopMobileAppShopTypeSelect(
    {environment: String(ENVIRONMENT.APP)},
    {timeout: 5000},
  );
  const [shop, ...others] = (code === CODE_SUCCESS && sites?.length === 1 && sites[0].shopVOS) || [];
  if (!shop || others.length) return false;
  const [merchant, ...otherMerchants] = (shop.self && shop.selfBusinessShopListRespVOS) || [];
  // A self-operated mall has nothing to show without its merchant; of several the buyer chooses one.
  if (shop.self && (!merchant || otherMerchants.length)) return false;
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

async function decideFirstPage(store: RootStore, findings: Findings) {
  const {userStore, privacyStore} = store;
  if (!privacyStore.isAgree) {
    privacyStore.setPrivacyDatas(findings.privacy);
    privacyStore.setIsTimeout(findings.isTimeOut);
  }
  if (findings.splashImage) userStore.setSplashImage(findings.splashImage);

  const {shopAndSite: mall, allMallList} = userStore;
  // It has come with the mall unless that call failed. Without it nothing can be had for points.
  if (mall && !allMallList) userStore.fetchAllMallList(mall.siteId).catch(() => undefined);

  // Without an answer the choice of a mall asks again.
  const hasMall = mall !== null || (await enterOnlyMall(store).catch(() => false));
  const next = hasMall ? 'BottomNavigation' : 'ShopAndSite';
  const hasGuide = !findings.versionIsSame && findings.guaidUrlList.length > 0;
  userStore.setNavigationUrl(
    hasGuide
      ? {url: 'Guaid', params: {imgs: findings.guaidUrlList, redirect: next}}
      : {url: next, params: {}},
  );
}

/** Takes the app from its launch to the moment in which its pages can be drawn, and gives the step after it. */
export async function prepare(store: RootStore) {
  const {privacyStore, userStore} = store;
  await Promise.all([privacyStore.isRestored, userStore.isRestored]);
  const findings = findOut(store);
  // The consent page needs its notices at once. The splash page takes its picture when it comes.
  if (!privacyStore.isAgree) await findings;
  return async function chooseFirstPage() {
    try {
      await decideFirstPage(store, await findings);
    } catch (error) {
      console.error(error);
    }
  };
}

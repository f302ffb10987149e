import {PublicApi} from '@/api';
import type {Digits} from '@/api/types/common';
import type {ShopProfile} from '@/api/types/mall';
import type {TemplateLink} from '@/api/types/template';
import type {usePageNavigation} from '@/services/navigation';
import {CODE_SUCCESS} from '@/services/request';
import type {Onward} from '@/services/useSubmit';
import type {RootStore} from '@/stores/rootStore';
import {channelLayout} from '@/stores/shopTypes';

/** What a link may need besides itself. */
export type LinkContext = {
  navigation: ReturnType<typeof usePageNavigation>;
  stores: RootStore;
  /** The template that the link stands in. */
  templateId?: number;
  /** The shop whose home it is. */
  visited?: ShopProfile;
};

/** Leads to one kind of page. The link has what it needs: an `id`, or for a web page a `url`. */
export type Destination = (
  link: TemplateLink & {name?: string},
  context: LinkContext,
) => Onward | Promise<Onward>;

/** A link that the operator has left without an id leads nowhere. */
const byId =
  (open: (id: Digits, navigation: LinkContext['navigation']) => void): Destination =>
  ({id}, {navigation}) => {
    if (id !== undefined) open(id, navigation);
  };

export const spotGoods = byId((commodityId, navigation) =>
  navigation.navigate('StocksSourcingDetail', {commodityId}),
);

export const pointsGoods = byId((commodityId, navigation) =>
  navigation.navigate('PointsSourcingDetail', {commodityId}),
);

export const activity: Destination = ({id}, {navigation}) => navigation.navigate('Activity', {id});

/** Opens an activity only when the gateway still has it; otherwise its message has told why not. */
export const checkedActivity: Destination = async (link, context) => {
  const {code} = await PublicApi.getTemplateMobileActivityPageGet({id: String(link.id)});
  if (code === CODE_SUCCESS) activity(link, context);
};

export const shop = byId((shopId, navigation) => navigation.navigate('ShopHome', {shopId}));

export const news = byId((informationId, navigation) =>
  navigation.navigate('InformationDetail', {informationId}),
);

export const webPage: Destination = ({url = ''}, {navigation}) => navigation.navigate('WebViewInfo', {url});

/** The id is that of the template that lays the category's page out. */
export const categoryPage: Destination = ({id}, {navigation}) =>
  navigation.navigate('CategoryNavigation', {id});

export const categoryGoods: Destination = ({id: categoryId}, {navigation, stores}) =>
  navigation.navigate('CommodityList', {id: stores.templateStore.selfInfo?.memberId, categoryId});

/** A category opens its own page when the template has one, else the page given here. */
export const checkedCategory =
  (other: 'Classify' | 'SearchPage'): Destination =>
  async ({id: categoryId}, {navigation, templateId}) => {
    const {code, data: hasPage} = await PublicApi.getTemplateMobileCategoryMobileCheckCategory({
      templateId: String(templateId),
      categoryId: String(categoryId),
    });
    if (code !== CODE_SUCCESS) return;
    if (hasPage) navigation.navigate('CategoryNavigation', {id: templateId, categoryId});
    else navigation.navigate(other, {categoryId});
  };

/** The link's id stands for one of the app's own pages. */
export const fixedPage =
  (pages: Record<number, Destination | undefined>): Destination =>
  (link, context) =>
    typeof link.id === 'number' ? pages[link.id]?.(link, context) : undefined;

export const plainPage =
  (code: 'FindShop' | 'PopularShop' | 'NewTabar' | 'RecentDeal'): Destination =>
  (_, {navigation}) =>
    navigation.navigate(code);

export const pointsMall: Destination = (_, {navigation}) =>
  navigation.navigate('IntegralMall', {hasBack: true});

export const channelPage =
  (code: 'ShopAbout' | 'ShopMemberApply'): Destination =>
  (_, {navigation, stores: {templateStore, userStore}}) =>
    navigation.navigate(code, {
      shopInfo: templateStore.channelInfo,
      type: channelLayout(userStore.shopAndSite?.shopType),
    });

export const selfMallProfile: Destination = (_, {navigation, stores}) =>
  navigation.navigate('ShopAbout', {shopInfo: stores.templateStore.selfInfo, type: 'own'});

/** A category of the shop's own. */
export const shopCategory: Destination = ({id: categoryId, name: categoryName}, {navigation, visited}) =>
  navigation.navigate('ShopSearch', {shopId: visited?.id, categoryId, categoryName, type: 'shop'});

export const shopPage =
  (code: 'ShopAbout' | 'ShopMemberApply'): Destination =>
  (_, {navigation, visited}) =>
    navigation.navigate(code, {shopInfo: visited, type: 'shop'});

export const shopPoints: Destination = (_, {navigation, visited}) =>
  navigation.navigate('ShopPointExchange', {
    shopId: visited?.id,
    logo: visited?.logo,
    memberId: visited?.memberId,
    memberRoleId: visited?.roleId,
    memberName: visited?.name || visited?.memberName,
  });

import {categories} from '../data/goods';
import {malls, merchantMalls} from '../data/malls';
import {channelOwners, merchantOwners, type Owner} from '../data/owners';
import {clientTemplates, departmentsOf, enterpriseTemplates} from '../data/templates';
import {activityPages} from '../data/templates/activityPages';
import {categoryPages, departmentsWithPage} from '../data/templates/categoryPages';
import {channelTemplate, merchantTemplate} from '../data/templates/owners';
import {get, memberGet, Refusal} from '../route';

const SITE_MALL = {siteId: 'id', shopId: 'id'} as const;
const OWNER = {memberId: 'id', roleId: 'id'} as const;

/** What the home pages are laid out from, and the categories in their headers. */
export const homeRoutes = [
  get('/template/mobile/pageTemplateMobile/findAppEnterpriseTemplateB', SITE_MALL, ({shopId}) =>
    found(
      enterpriseTemplates.find(template => template.shopId === shopId),
      '该企业商城没有首页模板',
    ),
  ),
  get('/template/mobile/pageTemplateMobile/findAppEnterpriseTemplateC', SITE_MALL, ({shopId}) =>
    found(
      clientTemplates.find(template => template.shopId === shopId),
      '该消费商城没有首页模板',
    ),
  ),
  get(
    '/template/mobile/memberSelfMobile/memberSelfMain',
    {...SITE_MALL, memberId: 'id'},
    ({shopId, memberId}) => {
      const mall = merchantMalls.find(mall => mall.shopId === shopId);
      return merchantTemplate(ownerAmong(merchantOwners, memberId), mall?.name.endsWith('内购会') ?? false);
    },
  ),
  get('/template/mobile/memberChannelMobile/memberChannelMain', {shopId: 'id', ...OWNER}, ({memberId}) =>
    channelTemplate(ownerAmong(channelOwners, memberId)),
  ),
  memberGet('/template/mobile/memberChannelMobile/findUpperChannel', {}, (_, {member}) => member.channels),

  get('/template/mobile/categoryMobile/enterpriseCategory', {id: 'id'}, ({id}) => homeCategories(id)),
  get('/template/mobile/categoryMobile/channelMemberCategory', {id: 'id', ...OWNER}, ({id}) =>
    homeCategories(id),
  ),
  get('/template/mobile/categoryMobile/selfMemberCategory', {id: 'id', ...OWNER}, ({id}) =>
    homeCategories(id),
  ),
  get(
    '/template/mobile/categoryMobile/checkCategory',
    {templateId: 'id', categoryId: 'id'},
    ({templateId, categoryId}) => hasPage(templateId, categoryId),
  ),
  get('/template/adorn/appEnterprise/find', {templateId: 'id'}, ({templateId}) =>
    categoryTemplate(templateId),
  ),
  get(
    '/template/mobile/pageTemplateMobile/findAppSelfTemplate',
    {templateId: 'id', shopId: 'id', ...OWNER},
    ({templateId}) => categoryTemplate(templateId),
  ),
  get(
    '/template/mobile/pageTemplateMobile/findAppChannelTemplate',
    {templateId: 'id', shopId: 'id', ...OWNER},
    ({templateId}) => categoryTemplate(templateId),
  ),

  get('/template/shop/details', {id: 'id'}, ({id}) =>
    found(
      malls.find(mall => mall.id === id),
      '商城不存在',
    ),
  ),
  get('/template/activity/shop/rule/details', {id: 'id'}, ({id}) =>
    found(
      merchantMalls.find(mall => mall.id === id),
      '自营商城不存在',
    ),
  ),
  get('/template/mobile/shopMobile/checkShopMemberOperate', {shopId: 'id'}, ({shopId}) =>
    merchantMalls.some(mall => mall.shopId === shopId) ? 1 : 0,
  ),
  get('/template/mobile/activityPage/get', {id: 'id'}, ({id}) =>
    found(
      activityPages.find(page => page.id === id),
      '活动已结束或不存在',
    ),
  ),
];

function found<Thing>(thing: Thing | undefined, message: string): Thing {
  if (!thing) throw new Refusal(message);
  return thing;
}

const ownerAmong = (owners: Owner[], memberId: number) =>
  found(
    owners.find(owner => owner.memberId === memberId),
    '商城的商家不存在',
  );

const departments = (templateId: number) => found(departmentsOf(templateId), '模板不存在');

const hasPage = (templateId: number, categoryId: number) =>
  departmentsWithPage(departments(templateId)).some(({id}) => id === categoryId);

const homeCategories = (templateId: number) =>
  categories
    .filter(({id}) => departments(templateId).includes(id))
    .map(({id, name}) => ({id, name, status: hasPage(templateId, id)}));

const categoryTemplate = (templateId: number) => ({
  templateId,
  categoryAdornContent: categoryPages(departments(templateId)),
});

import type {Mall, Site} from '@/api/types/mall';
import type {IconName} from '@/components/kit';
import type {TextId} from '@/services/text';
import {
  completeMall,
  SHOP_TYPE_CHANNEL,
  SHOP_TYPE_CHANNEL_OWNED,
  SHOP_TYPE_ENTERPRISE,
} from '@/stores/shopTypes';

export type MallKind = {type: number; name: TextId; icon: IconName};

/** The kinds of malls that a buyer can stand in; points malls are reached from within them. */
const KINDS: MallKind[] = [
  {type: SHOP_TYPE_ENTERPRISE, name: 'common.qiyeshangcheng', icon: 'home'},
  {type: SHOP_TYPE_CHANNEL, name: 'common.qudaoshangcheng', icon: 'sharealt'},
  {type: SHOP_TYPE_CHANNEL_OWNED, name: 'common.qudaoziyoushangcheng', icon: 'shoppingcart'},
];

const mallsOf = (site: Site | undefined): Mall[] =>
  (site?.shopVOS ?? []).map(mall => ({...mall, type: Number(mall.type), self: Number(mall.self) || 0}));

/** The kinds that a site offers, each once, in the site's order. */
export function kindsOf(site: Site | undefined): MallKind[] {
  const types = new Set(mallsOf(site).map(({type}) => type));
  return [...types].flatMap(type => KINDS.filter(kind => kind.type === type));
}

/** The mall that stands for a kind: the default one, else the first. */
export function mallOfKind(site: Site | undefined, type: number): Mall | undefined {
  if (!KINDS.some(kind => kind.type === type)) return undefined;
  const malls = mallsOf(site).filter(mall => mall.type === type);
  return malls.find(mall => mall.isDefault) ?? malls[0];
}

/** What the app keeps of a mall that it stands in. */
export const currentMallOf = ({id, name, logoUrl, type, property, self, memberOperate}: Mall) =>
  completeMall({
    id,
    shopId: id,
    shopName: name,
    shopLogo: logoUrl,
    shopType: type,
    property,
    self,
    memberOperate,
  });

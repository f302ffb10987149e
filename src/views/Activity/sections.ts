import type {PlainRecord} from '@/api/endpoint';
import type {ActivityPage} from '@/api/types/mall';
import type {ActivityPageCoupon, ActivityPageGoods, ActivityPageRows} from '@/api/types/marketing';
import {ACTIVITY_LIST, type ActivityName} from '@/services/order/activityKinds';
import type {CityRecord} from '@/stores/locationStore';

/** A page with this `type` is the platform's own, any other a merchant's. */
export const PLATFORM = 1;

const DEFAULT_COLOR = '#E80047';

/** The ground that a page's sections stand on. */
export const groundOf = ({adornContent}: ActivityPage) =>
  adornContent?.themeStyle?.props?.color || DEFAULT_COLOR;

/** A section as the template plans it, before its goods have come. */
type Plan = {
  /** Names the section in the request and in its answer. */
  name: string;
  sort?: number;
  title?: string;
  imageUrl?: string;
  /** The goods of each combination. */
  combinations?: number[][];
  /** What the operator writes on the suggested goods, by their ids. */
  labels?: Map<number, string[]>;
};

export type GoodsKind = ActivityName | 'suggestProduct';

/** Only combinations come in several groups. */
export type GoodsSection = {kind: GoodsKind; name: string; title?: string; groups: ActivityPageGoods[][]};

/** A section as the page draws it. */
export type ActivitySectionData =
  | {kind: 'top'; name: string; imageUrl?: string}
  | {kind: 'coupon'; name: string; coupons: ActivityPageCoupon[]}
  | GoodsSection;

/** Reads from a page's template which goods to ask the gateway for, and what to draw, in the page's order. */
export function planPage({adornContent, type}: ActivityPage, city?: CityRecord) {
  const wanted: PlainRecord = type === PLATFORM ? {} : {area: [city?.provinceCode, city?.cityCode]};
  const plans: Plan[] = [];
  for (const [name, section] of Object.entries(adornContent ?? {})) {
    const {sort} = section ?? {};
    const {visible, title, childrenData, imageUrl} = (section?.props ?? {}) as SectionProps;
    if (name === 'themeStyle' || visible === false) continue;
    if (name === 'combination') {
      const combinations = groupsOf<number>(childrenData).map(group => group.childrenData ?? []);
      wanted.combination = [...new Set(combinations.flat())];
      plans.push({name, sort, combinations});
    } else if (name === 'suggestProduct') {
      groupsOf<{id: number; label?: string[]}>(childrenData).forEach((group, index) => {
        const goods = group.childrenData ?? [];
        const labels = new Map(goods.map(({id, label}) => [id, label ?? []]));
        wanted[`${name}_${index}`] = goods.map(({id}) => id);
        plans.push({name: `${name}_${index}`, sort, title: group.title, labels});
      });
    } else {
      if (name !== 'top' && childrenData?.length !== 0) wanted[name] = childrenData ?? [];
      plans.push({name, sort, title, imageUrl});
    }
  }
  plans.sort((one, other) => (Number(one.sort) || 0) - (Number(other.sort) || 0));
  return {wanted, plans};
}

type SectionProps = {visible?: boolean; title?: string; imageUrl?: string; childrenData?: unknown[] | null};
type Group<Child> = {title?: string; childrenData?: Child[] | null};

const groupsOf = <Child>(childrenData: unknown[] | null | undefined) =>
  (childrenData ?? []) as Group<Child>[];

/** Puts the goods that have come into their sections. A section of goods without any is left out. */
export function fillSections(plans: Plan[], rows: ActivityPageRows): ActivitySectionData[] {
  return plans.flatMap((plan): ActivitySectionData[] => {
    const {name, title} = plan;
    if (name === 'top') return [{kind: name, name, imageUrl: plan.imageUrl}];
    if (name === 'coupon') return [{kind: name, name, coupons: rows.coupon ?? []}];
    const kind = plan.labels ? 'suggestProduct' : ACTIVITY_LIST.find(known => known === name);
    const groups = groupsOfGoods(plan, rows[name]?.filter(Boolean) ?? []).filter(group => group.length > 0);
    return kind && groups.length > 0 ? [{kind, name, title, groups}] : [];
  });
}

function groupsOfGoods({combinations, labels}: Plan, goods: ActivityPageGoods[]): ActivityPageGoods[][] {
  if (combinations) {
    const byId = new Map(goods.map(entry => [entry.id, entry]));
    return combinations.map(ids => ids.flatMap(id => byId.get(id) ?? []));
  }
  if (!labels) return [goods];
  const labelled = (entry: ActivityPageGoods) => [
    ...new Set([...(labels.get(entry.id) ?? []), ...labelsOf(entry)]),
  ];
  return [goods.map(entry => ({...entry, label: labelled(entry)}))];
}

/** What stands on goods; a single label may come without its list. */
export const labelsOf = ({label}: ActivityPageGoods): string[] => [label ?? []].flat().filter(Boolean);

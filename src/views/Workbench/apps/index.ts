import type {EntryIconName} from '@/components/EntryIcon';
import type {AppParams} from '@/services/navigation';
import type {TextId} from '@/services/text';

/** The applications of the workbench, by the gateway's codes. */
type ByCode<Value> = Record<number, Value | undefined>;

export const workbenchAppIcons: ByCode<EntryIconName> = {
  0: 'inquiry',
  1: 'inquiry',
  2: 'offer',
  3: 'often',
  4: 'balance',
  5: 'credit',
  6: 'demand',
  7: 'demandOffer',
  8: 'exchange',
  9: 'refund',
  10: 'repair',
  11: 'signature',
  12: 'credit',
};

/** The page of each application; some have none in this app. */
export const workbenchAppRoutes = {
  1: 'GoodsRfqRecord',
  2: 'QuoteInquire',
  3: 'PurchaseOrderInquire',
  4: 'CaptialAccountManage',
  8: 'ExchangeRecords',
  9: 'RefundRecords',
  10: 'RepairRecords',
  11: 'Promotion',
} satisfies ByCode<keyof AppParams>;

const TRADE = 'workbenchHome.management-transaction';
const DEMAND = 'workbenchHome.management-want';
const AFTER_SALE = 'workbenchHome.management-sale';
const BUSINESS = 'workbenchHome.business-application';

/** The heading under which an application stands. */
const groups: ByCode<TextId> = {
  ...{1: TRADE, 2: TRADE, 3: TRADE},
  ...{4: DEMAND, 5: DEMAND, 6: DEMAND, 7: DEMAND},
  ...{8: AFTER_SALE, 9: AFTER_SALE, 10: AFTER_SALE},
  ...{11: BUSINESS, 12: BUSINESS},
};

/** Applications that a kind of mall does without. */
export const blackList: Record<number, number[] | undefined> = {
  1: [12],
  2: [12],
  3: [2, 6, 7, 12],
  4: [2, 6, 7, 12],
  5: [12],
};

export const isOffered = (code: number, shopType: number | undefined) =>
  !blackList[Number(shopType)]?.includes(code);

export type App = {code: number; name: string; sort: number};

/** The applications under their headings, each heading where its first one stands. */
export function inGroups(apps: App[]): [heading: TextId | '', apps: App[]][] {
  const found = new Map<TextId | '', App[]>();
  for (const app of apps) {
    const heading = groups[app.code] ?? '';
    found.set(heading, [...(found.get(heading) ?? []), app]);
  }
  return [...found];
}

export type Choice = {favourites: App[]; others: App[]};

/** The application changes sides, and comes last there. */
export function move(app: App, {favourites, others}: Choice): Choice {
  const without = (apps: App[]) => apps.filter(({code}) => code !== app.code);
  const ordered = inGroups(others).flatMap(([, apps]) => apps);
  return favourites.some(({code}) => code === app.code)
    ? {favourites: without(favourites), others: [...ordered, app]}
    : {favourites: [...favourites, app], others: without(ordered)};
}

import type {ShopHome} from '@/api/types/mall';
import type {TemplateTab} from '@/api/types/template';
import {shopTabs, tabParams} from './tabs';

const tab = (type: number, more: Partial<TemplateTab> = {}): TemplateTab => ({
  type,
  name: `${type}`,
  icon: 'plain',
  ...more,
});

test.each<[string, TemplateTab[] | undefined, string[]]>([
  ['no template', undefined, ['ShopIndex', 'ShopMember']],
  ['hidden tabs alone', [tab(1, {status: true})], ['ShopIndex', 'ShopMember']],
  ['an order of its own', [tab(3), tab(1)], ['ShopClassify', 'ShopIndex']],
  [
    'doubles and unknown kinds',
    [tab(6), tab(9), tab(6), tab(5, {status: false})],
    ['ShopAbout', 'ShopApply'],
  ],
])('the tabs of a shop with %s', (_, items, names) => {
  expect(shopTabs(items).map(({name}) => name)).toEqual(names);
});

test('a tab without its own icons takes those that there are', () => {
  const [first, second] = shopTabs([tab(1), tab(2, {icon: '', defaultIcon: 'default', selectIcon: 'lit'})]);
  expect(first).toMatchObject({icon: 'plain', selectedIcon: 'plain'});
  expect(second).toMatchObject({icon: 'default', selectedIcon: 'lit'});
});

test.each([
  [false, 2001, 2001],
  [true, 2001, 4001],
  [true, 4001, 4001],
])('the owner of the goods (by member: %s, opened by %d) goes by %d', (isByMember, opened, id) => {
  const shop = {id: 2001, memberId: 4001, name: '', memberName: '海岚'} as ShopHome;
  expect(tabParams(opened, shop, isByMember)).toMatchObject({
    id,
    shopId: 2001,
    storeId: 2001,
    memberName: '海岚',
  });
});

/*
 * Checks the two steps that turn an operator's page template into sections. planPage lists the
 * goods to ask for by section name, and fillSections joins the plans with the rows that came back
 * under the same names.
 */
import type {ActivityPage} from '@/api/types/mall';
import {fillSections, planPage} from './sections';

const city = {provinceCode: '33', provinceName: '', cityCode: '3301', cityName: ''};
const goods = (id: number, label?: string | string[]) => ({id, productId: id, label}) as never;

/**
 * Sort values come as numbers and as text, and top has none. secKill is hidden and plummet lists
 * nothing, so neither is asked for.
 */
const template = {
  themeStyle: {props: {color: '#123456'}},
  suggestProduct: {
    sort: 5,
    props: {childrenData: [{title: '一', childrenData: [{id: 1, label: ['包邮']}]}, {title: '二'}]},
  },
  combination: {
    sort: '4',
    props: {childrenData: [{childrenData: [3, 1]}, {childrenData: [1, 9]}, {childrenData: [8]}]},
  },
  secKill: {sort: 3, props: {visible: false, childrenData: [5]}},
  hot: {sort: 2, props: {title: '热卖', childrenData: [{id: 5}]}},
  plummet: {sort: 2, props: {childrenData: []}},
  banner: {sort: 2},
  coupon: {sort: 1},
  top: {props: {imageUrl: 'poster.png'}},
};

const pageOf = (type: number, adornContent: unknown = template) =>
  ({name: '', shopId: 88, type, adornContent}) as ActivityPage;

test('a page asks for the goods of each section that it shows, a merchant also for a place', () => {
  // The combination groups [3, 1], [1, 9] and [8] are asked for as one list, with the repeated 1
  // dropped and the order kept.
  const wanted = {
    suggestProduct_0: [1],
    suggestProduct_1: [],
    combination: [3, 1, 9, 8],
    hot: [{id: 5}],
    banner: [],
    coupon: [],
  };
  expect(planPage(pageOf(1), city).wanted).toEqual(wanted);
  expect(planPage(pageOf(2), city).wanted).toEqual({...wanted, area: ['33', '3301']});
  expect(planPage(pageOf(1, null), city)).toEqual({wanted: {}, plans: []});
});

test('sections stand in the page’s order, those without goods close up, and goods carry their labels', () => {
  // Goods 8 and 9 are missing here, so [1, 9] shrinks to [1] and the group of 8 vanishes. For
  // goods 1 the template's label comes first and "包邮" isn't repeated.
  const rows = {
    hot: [goods(5)],
    banner: [goods(6)],
    combination: [goods(1), goods(3)],
    suggestProduct_0: [goods(1, ['热卖', '包邮']), goods(2)],
  };
  expect(fillSections(planPage(pageOf(1), city).plans, rows)).toEqual([
    {kind: 'top', name: 'top', imageUrl: 'poster.png'},
    {kind: 'coupon', name: 'coupon', coupons: []},
    {kind: 'hot', name: 'hot', title: '热卖', groups: [[goods(5)]]},
    {kind: 'combination', name: 'combination', groups: [[goods(3), goods(1)], [goods(1)]]},
    {
      kind: 'suggestProduct',
      name: 'suggestProduct_0',
      title: '一',
      groups: [[goods(1, ['包邮', '热卖']), goods(2, [])]],
    },
  ]);
});

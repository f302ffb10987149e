import {pageToAdd, type StackState} from './pageToAdd';

const tabs = {
  name: 'BottomNavigation',
  state: {index: 1, routeNames: ['Home', 'Mine'], routes: [{name: 'Home'}, {name: 'Mine'}]},
};
const activity = {name: 'Activity', params: {id: 7}};
const login = {name: 'Login'};

test.each<[string, StackState['routes'], {name: string; params?: object} | undefined, object[]]>([
  ['nobody asked', [tabs, login], undefined, []],
  ['a page that lies right beneath', [tabs, activity, login], {name: 'Activity', params: {id: 7}}, []],
  [
    'the same page for something else',
    [tabs, activity, login],
    {name: 'Activity', params: {id: 8}},
    [{name: 'Activity', params: {id: 8}}],
  ],
  ['a page that is not open', [tabs, login], activity, [activity]],
  ['the tab in front, also a page of its own', [tabs, login], {name: 'Mine'}, []],
  ['another tab', [tabs, login], {name: 'Home'}, []],
  ['a page beneath the mall choice', [tabs, activity, {name: 'ShopAndSite'}, login], activity, []],
])('%s', (_, routes, redirect, added) => {
  expect(pageToAdd({routes}, redirect)).toEqual(added);
});

test('a record without a name adds nothing', () => {
  expect(pageToAdd({routes: [tabs, login]}, {params: {id: 1}} as never)).toEqual([]);
});

/*
 * Renders the two web pages and inspects the props that reach the web view, as no real one runs in
 * a test. The cases cover what is shown, the header, what is kept between members and which links
 * leave the page. The last group renders the browser's variant of `WebContent` and looks at its
 * iframe instead.
 */
import {render, screen} from '@testing-library/react-native';
import {runInAction} from 'mobx';
import type {ComponentProps} from 'react';
import {WebView} from 'react-native-webview';
import type {LoginResult} from '@/api/types/member';
import {WebContent as BrowserContent} from '@/components/WebContent/index.web';
import {outside} from '@/platform/outside';
import {rootStore} from '@/stores';
import KuaiDi100 from './KuaiDi100';
import WebViewInfo from './WebViewInfo';

jest.mock(
  'react-native-safe-area-context',
  () => require('react-native-safe-area-context/jest/mock').default,
);
// The stub draws nothing, but its element stays in the tree, so its props can be read and its
// handlers called.
jest.mock('react-native-webview', () => ({WebView: () => null}));
jest.mock('@/services/navigation', () => ({usePageNavigation: () => ({})}));

type Params = ComponentProps<typeof WebViewInfo>['route']['params'];
const source = () => screen.UNSAFE_getByType(WebView).props.source;

// The third case has an empty `url`, which counts as none, so the notice's HTML is shown.
test.each<[string, Params, string, object]>([
  ['an address', {url: 'https://a.example'}, '', {uri: 'https://a.example'}],
  [
    'a named address',
    {url: 'https://a.example', contents: {title: '合同'}},
    '合同',
    {uri: 'https://a.example'},
  ],
  [
    'a notice',
    {url: '', contents: {title: '隐私政策', content: '<p>甲</p>'}},
    '隐私政策',
    {html: expect.stringContaining('<body><p>甲</p></body>')},
  ],
])('the web page shows %s', (_what, params, title, shown) => {
  render(<WebViewInfo route={{key: '1', name: 'WebViewInfo', params}} />);
  // Without a title there is no heading to speak.
  const headings = screen.queryAllByRole('header').map(({props}) => props.children);
  expect(headings).toEqual(title ? [title] : []);
  expect(source()).toEqual(shown);
  expect(screen.getByRole('button', {name: '返回'})).toBeOnTheScreen();
});

test('a notice without content says so', () => {
  render(<WebViewInfo route={{key: '1', name: 'WebViewInfo', params: {contents: {title: '公告'}}}} />);
  expect(screen.getByText('没有任何数据')).toBeOnTheScreen();
});

test('a page that must be answered has no way back in its header', () => {
  render(
    <WebViewInfo
      route={{key: '1', name: 'WebViewInfo', params: {url: 'https://a.example', hasLeft: false}}}
    />,
  );
  expect(screen.queryByRole('button', {name: '返回'})).toBeNull();
});

test('a parcel is looked up by its tracking number', () => {
  render(<KuaiDi100 route={{key: '1', name: 'KuaiDi100', params: {nu: 'SF1234567890'}}} />);
  expect(source().uri).toMatch(/^https:\/\/[^/]+\/app\/query\/\?coname=indexall&nu=SF1234567890$/);
});

test('another member finds nothing that the last one has left in web pages', () => {
  const {userStore} = rootStore;
  // Signs in the given member, opens a page anew and tells whether its web view is `incognito`.
  const forgets = (userId: number) => {
    runInAction(() => {
      userStore.userInfo = {userId, memberRoleId: 2} as LoginResult;
    });
    render(<WebViewInfo route={{key: '1', name: 'WebViewInfo', params: {url: 'https://a.example'}}} />);
    return screen.UNSAFE_getByType(WebView).props.incognito;
  };
  // The order matters: the first page after a change of member is incognito, and the next one for
  // the same member is not. That memory outlives the single render.
  expect([1, 1, 2, 2].map(forgets)).toEqual([true, false, true, false]);
});

test.each([
  ['https://b.example/next', true],
  ['tel:4001234567', false],
  ['weixin://dl/scan', false],
])('a link of a web page to %s stays in the page: %s', (url, stays) => {
  // The spy stays on the shared `outside` object, so calls of the previous case are cleared before
  // new ones are counted.
  const open = jest.spyOn(outside, 'open').mockReset().mockResolvedValue(true);
  render(<WebViewInfo route={{key: '1', name: 'WebViewInfo', params: {url: 'https://a.example'}}} />);
  const {onShouldStartLoadWithRequest: ask} = screen.UNSAFE_getByType(WebView).props;
  // Calls the handler as the web view would before it follows a link; `false` keeps the view where
  // it is.
  expect(ask({url})).toBe(stays);
  // A link that doesn't stay is handed to `outside.open` exactly once, unchanged.
  expect(open.mock.calls).toEqual(stays ? [] : [[url]]);
});

describe('in a browser', () => {
  // An iframe is a host element, whose type is a plain string, so it is found by that and not by a
  // component.
  const frames = () => screen.UNSAFE_root.findAll(node => (node.type as string) === 'iframe');

  test('a notice can run no script', () => {
    render(<BrowserContent html="<script>parent.alert(1)</script>" />);
    // Without `allow-scripts` the frame runs no script; without `allow-same-origin` its document
    // counts as a foreign origin to the app.
    expect(frames()[0].props.sandbox).not.toContain('allow-scripts');
    expect(frames()[0].props.sandbox).not.toContain('allow-same-origin');
  });

  test('a script is no address', () => {
    render(<BrowserContent url="javascript:parent.alert(1)" />);
    // No frame is drawn at all, not even an empty one.
    expect(frames()).toEqual([]);
  });
});

/*
 * Checks the share button from the press on its icon to the outcome the user sees. The gateway
 * call and navigation are replaced by mocks, while clipboard, toast, app opening and WeChat are
 * spied on, so ShareView and shareCommodity run for real in between. Each test opens the button
 * through one helper, presses a target by its visible text and then looks at the calls made.
 */
import {act, fireEvent, render, screen} from '@testing-library/react-native';
import {PublicApi} from '@/api';
import {Toast} from '@/components/kit';
import {clipboard} from '@/platform/clipboard';
import {outside} from '@/platform/outside';
import {wechat} from '@/platform/wechat';
import {dispatch} from '@/services/navigation';
import {StoreProvider} from '@/stores';
import type {RootStore} from '@/stores/rootStore';
import {ShareButton} from '.';

jest.mock(
  'react-native-safe-area-context',
  () => require('react-native-safe-area-context/jest/mock').default,
);
// Jest hoists these mocks above the imports, so ShareButton already gets the mocked dispatch when
// it loads.
jest.mock('@/services/navigation', () => ({dispatch: jest.fn()}));
// Only this one method exists on the mocked PublicApi; code under test that calls another needs it
// added here.
jest.mock('@/api', () => ({PublicApi: {postSearchMobileShopCommonSaveShareCode: jest.fn()}}));

const save = PublicApi.postSearchMobileShopCommonSaveShareCode as jest.Mock;

beforeEach(() => {
  // Spying on an already spied method returns the same spy, so mockClear is needed to drop the
  // calls of the test before.
  jest.spyOn(Toast, 'show').mockClear().mockReturnValue(0);
  jest.spyOn(clipboard, 'write').mockClear().mockResolvedValue(true);
  // The reset also removes an answer set by a single test, such as the 500 below, so the order of
  // the tests does not matter.
  save.mockReset().mockResolvedValue({code: 1000, message: ''});
});

/**
 * A null userInfo stands for a visitor who is not logged in. The props are spread last, so a test
 * can override the goods or switch to a web page.
 */
function open(userInfo: object | null, props = {}) {
  render(
    <StoreProvider store={{userStore: {userInfo}} as RootStore}>
      <ShareButton commodityInfo={{id: 12, name: '餐椅', imgList: ['a.png'], colour: 'red'}} {...props} />
    </StoreProvider>,
  );
  fireEvent.press(screen.getByRole('button', {name: '分享'}));
}
/**
 * The async act lets promise work started by the press run before the assertions.
 */
const press = (name: string) => act(async () => fireEvent.press(screen.getByText(name)));
const member = {memberId: 7, name: '小林'};

test('goods are saved under a new code, and the copied text leads to them', async () => {
  open(member);
  await press('微信好友');
  // The code is not known beforehand, so it is taken from the save call and then expected inside
  // the copied text.
  const [{code, value}] = save.mock.calls[0];
  expect(JSON.parse(value)).toEqual({
    memberId: 7,
    commodityId: 12,
    title: '小林给你分享了',
    img: 'a.png',
    commodityName: '餐椅',
    to: 'StocksSourcingDetail',
    id: 12,
    name: '餐椅',
    imgList: ['a.png'],
    colour: 'red',
  });
  expect(clipboard.write).toHaveBeenCalledWith(`👉￥${code}！ 餐椅 復制整句话后咑閞APP`);

  // Resolving to false plays a phone without the app, so the toast must appear.
  const openApp = jest.spyOn(outside, 'open').mockResolvedValue(false);
  await press('去微信粘贴给好友');
  expect(openApp).toHaveBeenCalledWith('weixin://');
  expect(Toast.show).toHaveBeenCalledWith('未检测到微信，请先下载');
});

test('a code that could not be saved is not copied, and the user is told', async () => {
  save.mockResolvedValue({code: 500, message: '保存失败'});
  open(member);
  await press('朋友圈');
  expect(clipboard.write).not.toHaveBeenCalled();
  expect(screen.queryByText('口令已复制')).toBeNull();
  expect(Toast.show).toHaveBeenCalledWith('保存失败');
});

// Only a title is given, so the other fields must arrive as empty strings. Scene 1 comes from the
// moments entry in TARGETS.
test('a web page goes straight to WeChat', async () => {
  const sharePage = jest.spyOn(wechat, 'shareWebPage').mockResolvedValue({errCode: 0});
  open(member, {type: 'url', shareInfo: {title: '新闻'}});
  await press('朋友圈');
  expect(sharePage).toHaveBeenCalledWith({
    title: '新闻',
    description: '',
    thumbImageUrl: '',
    webpageUrl: '',
    scene: 1,
  });
  expect(save).not.toHaveBeenCalled();
});

test('without a login the icon leads to it', () => {
  open(null);
  expect(dispatch).toHaveBeenCalledWith('Login');
  expect(screen.queryByText('微信好友')).toBeNull();
});

import AsyncStorage from '@react-native-async-storage/async-storage';
import {act, renderHook} from '@testing-library/react-native';
import {AppState, type AppStateStatus} from 'react-native';
import {PublicApi} from '@/api';
import {ShareCodePopup} from '@/components/ShareCodePopup';
import {clipboard} from '@/platform/clipboard';
import {markSeen, shareText} from './shareCode';
import {useShareCodeWatcher} from './useShareCodeWatcher';

const mockPush = jest.fn();
jest.mock('./navigation', () => ({useAnywhereNavigation: () => ({push: mockPush})}));
jest.mock('@/api', () => ({PublicApi: {getSearchMobileShopCommonGetShareCode: jest.fn()}}));

const resolve = PublicApi.getSearchMobileShopCommonGetShareCode as jest.Mock;
let tellAppState: (state: AppStateStatus) => void;

beforeEach(async () => {
  await AsyncStorage.clear();
  jest.useFakeTimers();
  jest.spyOn(AppState, 'addEventListener').mockImplementation((_event, listener) => {
    tellAppState = listener;
    return {remove: jest.fn()};
  });
  jest.spyOn(ShareCodePopup, 'show').mockClear().mockReturnValue({destroy: jest.fn()});
  resolve.mockClear();
  renderHook(useShareCodeWatcher);
});
afterEach(() => jest.useRealTimers());

async function comeBack(text: string, record: unknown) {
  jest.spyOn(clipboard, 'read').mockResolvedValue(text);
  resolve.mockResolvedValue({code: 1000, data: JSON.stringify(record)});
  await act(async () => {
    tellAppState('active');
    await jest.advanceTimersByTimeAsync(200);
  });
}

test('a copied code is offered once, also after a restart, and opens its page with the whole record', async () => {
  const record = {title: '小林给你分享了', commodityName: '餐椅', id: 12, to: 'Activity'};
  await comeBack(shareText('3kZ9'), record);
  renderHook(useShareCodeWatcher);
  await comeBack(shareText('3kZ9'), record);
  expect(resolve.mock.calls).toEqual([[{code: '3kZ9'}]]);
  const [props] = jest.mocked(ShareCodePopup.show).mock.calls[0];
  expect(props).toMatchObject({title: '小林给你分享了', content: '餐椅'});
  props.onOk?.(() => {});
  expect(mockPush).toHaveBeenCalledWith('Activity', record);
});

test('a code that was not answered is looked up again', async () => {
  jest.spyOn(console, 'warn').mockImplementation();
  resolve.mockRejectedValueOnce({status: 3000});
  await comeBack(shareText('d'), {id: 1});
  await comeBack(shareText('d'), {id: 1});
  expect(ShareCodePopup.show).toHaveBeenCalledTimes(1);
});

test('a record without a page opens the goods', async () => {
  await comeBack(shareText('a'), {id: 1});
  jest.mocked(ShareCodePopup.show).mock.calls[0][0].onOk?.(() => {});
  expect(mockPush).toHaveBeenLastCalledWith('StocksSourcingDetail', {id: 1});
});

test('a record with odd fields is offered without them', async () => {
  await comeBack(shareText('c'), {title: {}, img: 5, commodityName: ['餐椅']});
  const odd = {title: undefined, img: undefined, content: undefined};
  expect(ShareCodePopup.show).toHaveBeenCalledWith(expect.objectContaining(odd));
});

test.each([
  ['a page that nobody can share', {id: 1, to: 'PayOrder'}, ''],
  ['no record', null, ''],
  ['what was shared from here', {id: 1}, 'b'],
])('%s is not offered', async (_what, record, own) => {
  await markSeen(own);
  await comeBack(shareText('b'), record);
  expect(ShareCodePopup.show).not.toHaveBeenCalled();
});

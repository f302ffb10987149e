/*
 * Checks the coupon cards and the popup through what a buyer sees and presses: the validity text,
 * the button for each status, the details of the wide card and the page a coupon leads to.
 * Navigation is replaced by one shared mock, cleared before each test.
 */
import {fireEvent, render, screen} from '@testing-library/react-native';
import type {ReceivedCoupon} from '@/api/types/marketing';
import {dateFormat} from '@/services/dates';
import type {SellerLayout} from '@/stores/shopTypes';
import {CouponCard, type CouponCardData, type CouponCardProps, CouponPopup} from '.';

const mockNavigate = jest.fn();
// Jest hoists this call above the imports and lets its factory name outer variables that begin
// with `mock`. The variable is read inside the hook, by which time it has its value.
jest.mock('@/services/navigation', () => ({usePageNavigation: () => ({navigate: mockNavigate})}));
beforeEach(() => mockNavigate.mockClear());

// An end given as a date text is shown as it is, one of digits is formatted as a time in
// milliseconds, and 0 counts as a real time. `invalidDay` wins over an end date.
test.each<[CouponCardData, string]>([
  [{effectiveTimeEnd: '2026-12-31'}, '有效期至 2026-12-31'],
  [{effectiveTimeEnd: '1700000000000'}, `有效期至 ${dateFormat(1_700_000_000_000, 'YYYY-MM-DD HH:mm')}`],
  [{effectiveTimeEnd: 0}, `有效期至 ${dateFormat(0, 'YYYY-MM-DD HH:mm')}`],
  [{}, '有效期至'],
  [{effectiveTimeEnd: '2026-12-31', invalidDay: 7}, '至领取7天后失效'],
])('%j is valid: %s', (data, text) => {
  render(<CouponCard data={data} />);
  expect(screen.getByText(text)).toBeOnTheScreen();
});

test.each<[CouponCardProps<CouponCardData>['size'], (string | null)[]]>([
  ['small', ['立即领取', '立即使用', null, null]],
  ['middle', ['领取', '使用', null, null]],
  [undefined, ['立即领取', '立即使用', null, null]],
])('the buttons of the size %s by status', (size, labels) => {
  // The position in the list is the status: 0 can be taken, 1 can be used, and 2 and 3 show no
  // button.
  labels.forEach((label, status) => {
    const steps: string[] = [];
    const {unmount} = render(
      <CouponCard
        size={size}
        data={{id: 5, status}}
        toUse={({id}) => steps.push(`use ${id}`)}
        onClick={({id}) => steps.push(`click ${id}`)}
      />,
    );
    if (label) {
      fireEvent.press(screen.getByRole('button', {name: label}));
      expect(steps).toEqual(['use 5', 'click 5']);
    } else {
      expect(screen.queryByText(/领取|使用$/)).toBeNull();
    }
    // Without this the cards of earlier statuses would stay on screen and confuse the next search
    // by name.
    unmount();
  });
});

test('the wide card opens its details; what a page draws takes the place of the button', () => {
  // The drawn part is null on purpose: even that replaces the button, since it differs from
  // undefined.
  render(<CouponCard data={{status: 0, code: 'A12'}} customRenderRight={() => null} />);
  expect(screen.queryByText('立即领取')).toBeNull();
  expect(screen.queryByText('优惠劵码：A12')).toBeNull();
  fireEvent.press(screen.getByRole('button', {expanded: false}));
  expect(screen.getByText('优惠劵码：A12')).toBeOnTheScreen();
});

test.each<['mall' | SellerLayout, Partial<ReceivedCoupon>, string, object]>([
  ['mall', {}, 'StocksSourcingIndex', {brandIdList: null, categoryIdList: null, idInList: null}],
  ['mall', {brandIds: [3]}, 'StocksSourcingIndex', {brandIdList: [3], categoryIdList: null, idInList: null}],
  ['shop', {productIds: [1, 2]}, 'ShopSearch', {shopId: 88, idInList: [1, 2], type: 'shop'}],
  ['channel', {productIds: []}, 'CommodityList', {id: 88}],
])('on a page of the kind %s a coupon for %j leads to %s', (layoutType, limits, page, params) => {
  // The check inside `onClose` proves the order: the popup closes before the navigation starts.
  const onClose = jest.fn(() => expect(mockNavigate).not.toHaveBeenCalled());
  const coupon = {id: 7, name: '新人券', belongType: 1, denomination: 20, useConditionMoney: 99, ...limits};
  render(
    <CouponPopup visible onClose={onClose} data={[coupon]} title="恭喜" layoutType={layoutType} id={88} />,
  );
  expect(screen.getByRole('header', {name: '恭喜'})).toBeOnTheScreen();
  fireEvent.press(screen.getByRole('button', {name: '去使用'}));
  expect(onClose).toHaveBeenCalledTimes(1);
  expect(mockNavigate).toHaveBeenCalledWith(page, params);
});

/*
 * Plays through the SKU popup as a buyer would, by tapping values, typing a quantity and pressing
 * the button. Page holds the chosen SKU in state and feeds it back, which covers the controlled
 * use; one test renders the popup without a value to cover the other. The four SKUs leave gaps on
 * purpose, since the cases rest on combinations that can't be had. The spies are shared by all
 * tests and cleared before each.
 */
import {act, fireEvent, render, screen} from '@testing-library/react-native';
import {createRef, useState} from 'react';
import {Toast} from '@/components/kit';
import {SkuPopup, type SkuPopupHandle, type SkuPopupProps, type SkuRecord, type SpecGroupRecord} from '.';

jest.mock(
  'react-native-safe-area-context',
  () => require('react-native-safe-area-context/jest/mock').default,
);
// Nothing is drawn for a reminder, so the tests read its text from the calls to show.
jest.mock('@/components/kit/Toast', () => ({Toast: {show: jest.fn(), hide: jest.fn()}}));

/**
 * Ids follow from the group: specId 1 gives 10, 11, 12 and specId 2 gives 20, 21. The SKUs below
 * name their values by these numbers, so another order of names changes what they mean.
 */
const group = (specId: number, title: string, ...names: string[]): SpecGroupRecord => ({
  specId,
  skuKey: `s_${specId}`,
  title,
  items: names.map((name, index) => ({id: specId * 10 + index, name})),
});
const groups = [group(1, '颜色', '红', '蓝', '绿'), group(2, '尺码', 'M', 'XL')];

const sku = (skuId: number, colour: number, size: number, stockNum?: number): SkuRecord => ({
  skuId,
  s_1: colour,
  s_2: size,
  stockNum,
  quantity: 1,
});
const redM = sku(101, 10, 20, 9);
const blueM = sku(102, 11, 20, 0);
const blueXl = sku(103, 11, 21, 30);
const greenXl = sku(104, 12, 21, 30);
/**
 * Red comes only in M and green only in XL; blue comes in both, but blue M has no stock.
 */
const skuList = [redM, blueM, blueXl, greenXl];

const onChange = jest.fn();
const onStepperChange = jest.fn();
const onConfirm = jest.fn();
beforeEach(() => jest.clearAllMocks());

const common = {
  visible: true,
  productInfo: {ladderPrice: 1234.5, unitName: '件'},
  groups,
  skuList,
  onConfirm,
};

/** A page that holds the choice, as the product pages do. */
function Page({first, ...more}: {first: SkuRecord} & Partial<SkuPopupProps<SkuRecord>>) {
  const [value, setValue] = useState(first);
  // The extra props are spread last, so a test can override anything above, including the two
  // handlers. A ref is among them and goes on to the popup.
  return (
    <SkuPopup
      {...common}
      value={value}
      onChange={next => {
        onChange(next);
        setValue(next);
      }}
      onStepperChange={quantity => {
        onStepperChange(quantity);
        setValue({...value, quantity});
      }}
      {...more}
    />
  );
}

const tap = (name: string) => fireEvent.press(screen.getByRole('radio', {name}));
const press = (name: string) => fireEvent.press(screen.getByRole('button', {name}));
const isChosen = (...names: string[]) => {
  // The count comes first: it catches a value that stayed chosen although it isn't named.
  expect(screen.getAllByRole('radio', {checked: true})).toHaveLength(names.length);
  for (const name of names) expect(screen.getByRole('radio', {name})).toBeChecked();
};

describe('a page that holds the choice', () => {
  test('another value is bought at once, the chosen one stays chosen', () => {
    render(<Page first={blueXl} />);
    // XL is the chosen size, so this tap lets go of it. The choice is then incomplete, and the
    // page hears nothing until M completes it.
    tap('XL');
    expect(onChange).not.toHaveBeenCalled();
    tap('M');
    expect(onChange).toHaveBeenCalledWith(blueM);
    isChosen('蓝', 'M');
  });

  test('each SKU can be reached, also where the two values between them do not go together', () => {
    render(<Page first={redM} />);
    // Red and XL don't exist together. The tapped XL stays and red goes, and as both blue and
    // green come in XL, no colour is chosen in its place.
    tap('XL');
    isChosen('XL');
    expect(Toast.show).toHaveBeenCalledWith('请选择颜色');
    press('确认');
    // With the colour open, the confirm step reminds the buyer again and doesn't reach onConfirm.
    expect(onConfirm).not.toHaveBeenCalled();

    tap('蓝');
    isChosen('蓝', 'XL');
    press('确认');
    expect(onConfirm).toHaveBeenCalledWith(blueXl);
  });

  test('a quantity counts while it is typed, also for another colour in its only size, as far as the stock goes', () => {
    render(<Page first={{...blueXl}} />);
    fireEvent.changeText(screen.getByLabelText('数量'), '20');
    press('确认');
    expect(onConfirm).toHaveBeenCalledWith({...blueXl, quantity: 20});
    // Red doesn't come in XL, so XL is dropped, and M is chosen by itself as the only size left.
    tap('红');
    isChosen('红', 'M');
    expect(screen.getByText(/库存9/)).toBeOnTheScreen();
    press('确认');
    // The typed 20 is carried over to the new SKU and cut to its stock of 9.
    expect(onConfirm).toHaveBeenCalledWith({...redM, quantity: 9});
  });
});

test('without a page that holds it the popup keeps the choice itself, and lets go of a value', () => {
  // No value is passed, so the popup has to remember the taps on its own.
  render(<SkuPopup {...common} onChange={onChange} />);
  tap('蓝');
  press('确认');
  expect(Toast.show).toHaveBeenLastCalledWith('请选择尺码');
  tap('XL');
  press('增加');
  press('确认');
  // The quantity starts at 1 and one press on the stepper makes it 2.
  expect(onConfirm).toHaveBeenCalledWith({...blueXl, quantity: 2});
  // A second tap on blue lets go of it, so the next reminder asks for the colour although a SKU
  // had been found before.
  tap('蓝');
  press('确认');
  expect(Toast.show).toHaveBeenLastCalledWith('请选择颜色');
});

test('a SKU without stock can be looked at, not bought, unless the page says so', () => {
  const {rerender} = render(<Page first={blueM} />);
  expect(screen.getByRole('button', {name: '商品已售罄'})).toBeDisabled();
  expect(screen.queryByRole('button', {name: '确认'})).toBeNull();
  // The same blue M with its stock of 0 can be ordered once soldOut is false.
  rerender(<Page first={blueM} soldOut={false} />);
  press('确认');
  expect(onConfirm).toHaveBeenCalledWith(blueM);
});

test('nothing is confirmed while the page forbids it or still sends, also through its own buttons', () => {
  const handle = createRef<SkuPopupHandle>();
  const {rerender} = render(<Page first={redM} ref={handle} confirmDisabled />);
  expect(screen.getByRole('button', {name: '确认'})).toBeDisabled();
  // Called through the handle, this bypasses the disabled button, so it is the check inside the
  // confirm step that has to stop it.
  act(() => handle.current?.onConfirm());
  rerender(<Page first={redM} ref={handle} confirmLoading />);
  press('确认');
  expect(onConfirm).not.toHaveBeenCalled();
  rerender(<Page first={redM} ref={handle} />);
  act(() => handle.current?.onConfirm());
  // The same call goes through once neither flag is set, which shows that the flags held it back
  // before.
  expect(onConfirm).toHaveBeenCalledTimes(1);
});

test.each([
  [
    'the activity price goes first',
    {activePrive: 8, vipPrice: 9, ladderPrice: 10, originalPrice: 12},
    '￥ 8.00',
    '原价：￥ 12.00',
  ],
  ['no price', {}, '￥ 0.00', undefined],
  [
    'a slogan stands in for the final price',
    {ladderPrice: 10, slogan: '满2件减5元', finalPrive: 7},
    '￥ 10.00',
    '满2件减5元',
  ],
  ['the final price', {ladderPrice: 10, finalPrive: 7}, '￥ 10.00', '预估到手价 ￥ 7.00'],
  [
    'the price in the second unit',
    {ladderPrice: 10, aboutPrice: 0.5, subUnitName: '克'},
    '￥ 10.00',
    '折合约 ￥ 0.50/克',
  ],
])('prices: %s', (_case, productInfo, price, below) => {
  render(<SkuPopup {...common} productInfo={productInfo} />);
  expect(screen.getByText(price)).toBeOnTheScreen();
  // The pattern covers the texts that may stand below the main price. A case without such a text
  // expects none of them, the others exactly one.
  const lines = screen.queryAllByText(/原价|预估到手价|折合约|满2件/);
  expect(lines).toHaveLength(below ? 1 : 0);
  if (below) expect(lines[0]).toHaveTextContent(below);
});

/*
 * Renders the kit's plain building blocks and checks what comes out of them: the styles after
 * scaling, the properties handed on, and the calls that a tap causes. The reference screen is set
 * once on the shared Widget object, and the expected sizes rest on it. Its height matters too,
 * because XTSize takes the smaller of the width and height factors for fonts. The toast tests also
 * need a mounted Root and fake timers, which are set up before each of them.
 */
import {act, fireEvent, render, screen} from '@testing-library/react-native';
import {StyleSheet} from 'react-native';
import {Button, Image, Root, Text, Toast, View, Widget} from '.';

// The tests' phone is 750 wide; with this reference screen every length doubles.
beforeAll(() => Widget.initReferenceScreen(375, 667));

/**
 * Flattening merges a list of styles into one record in which later entries win, so a single value
 * can be compared.
 */
const styleOf = (text: string) => StyleSheet.flatten(screen.getByText(text).props.style);

// Zero is the telling child: a plain truthiness check would drop it.
test('a view draws a lone text or number, in a row whose style is scaled', () => {
  render(
    <View testID="view" style={{width: 100}} textStyle={{color: 'red'}}>
      {0}
    </View>,
  );
  expect(styleOf('0')).toMatchObject({color: 'red', fontSize: 18});
  expect(screen.getByTestId('view')).toHaveStyle({width: 200, flexDirection: 'row'});
});

// Without raw the width would come out as 200, since 100 * 750 / 375 doubles it.
test('the style of a view wins over its alignment; raw keeps its lengths', () => {
  render(
    <View
      testID="view"
      raw
      alignItems="center"
      style={{width: 100, flexDirection: 'column', alignItems: 'flex-end'}}
    />,
  );
  expect(screen.getByTestId('view')).toHaveStyle({
    width: 100,
    flexDirection: 'column',
    alignItems: 'flex-end',
  });
});

// The heading's 12 is the size as drawn, while the own size of 20 is still scaled, to 40.
test('a heading name sizes a text, its style wins', () => {
  render(
    <>
      <Text tags="h6">small</Text>
      <Text tags="h6" style={{fontSize: 20}}>
        own
      </Text>
    </>,
  );
  expect(styleOf('small').fontSize).toBe(12);
  expect(styleOf('own').fontSize).toBe(40);
});

// The width property of 40 beats the style's 10 and is then doubled to 80.
test('a picture takes its size from the properties, and without an address it is an empty box', () => {
  render(
    <Image testID="picture" source={{uri: ''}} width={40} height={30} borderRadius={4} style={{width: 10}} />,
  );
  expect(screen.getByTestId('picture')).toHaveStyle({width: 80, height: 60, borderRadius: 8});
  expect(screen.getByTestId('picture').props.source).toBeUndefined();
});

// Both renders share one mock, so a count that stays at 1 shows that the second press did nothing.
test('a disabled button does not answer', () => {
  const onPress = jest.fn();
  const {rerender} = render(<Button onPress={onPress}>提交</Button>);
  fireEvent.press(screen.getByRole('button', {name: '提交'}));
  expect(onPress).toHaveBeenCalledTimes(1);
  rerender(
    <Button onPress={onPress} disabled>
      提交
    </Button>,
  );
  fireEvent.press(screen.getByRole('button', {name: '提交', disabled: true}));
  expect(onPress).toHaveBeenCalledTimes(1);
});

describe('Toast', () => {
  beforeEach(() => {
    jest.useFakeTimers();
    render(<Root>{null}</Root>);
  });
  afterEach(() => jest.useRealTimers());

  // The clock moves inside act, so state changes made by timers are drawn before the next
  // expectation.
  const wait = (seconds: number) => act(() => jest.advanceTimersByTime(seconds * 1000));

  test('goes by itself, or stays until it is hidden', () => {
    let lasting = 0;
    act(() => {
      lasting = Toast.show('正在加载', {duration: 0});
      Toast.show(new Error('网络超时'));
      Toast.show('网络超时');
    });
    // The same words came once as an Error and once as a text, yet they stand there only once.
    expect(screen.getAllByText('网络超时')).toHaveLength(1);
    wait(10);
    expect(screen.queryByText('网络超时')).toBeNull();
    expect(screen.getByText('正在加载')).toBeOnTheScreen();
    // Hiding the same toast a second time must do no harm.
    act(() => {
      Toast.hide(lasting);
      Toast.hide(lasting);
    });
    expect(screen.queryByText('正在加载')).toBeNull();
  });

  test('says nothing for nothing', () => {
    act(() => void Toast.show(undefined));
    expect(screen.queryByRole('alert')).toBeNull();
  });
});

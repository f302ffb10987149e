/*
 * Renders the kit's display pieces and reads the outcome from colours, element counts and handler
 * calls. Ratings, lists, steps and time lines are each tested alone, with expected colours taken
 * from the theme or written out. Several cases give a piece two competing inputs, to fix which one
 * wins.
 */
import {fireEvent, render, screen} from '@testing-library/react-native';
import {Text} from 'react-native';
import {Icons, List, ListItem, Rating, type RatingProps, Steps, TimeLine} from '.';
import {theme} from './theme';

const {primary, font1} = theme.colors;

// Values are positions counted from 0, so 2 lights three stars and -1 lights none. Without a value
// two are lit, and a default of 4 among three stars simply lights all of them.
test.each<[RatingProps, boolean[]]>([
  [{value: 2}, [true, true, true, false, false]],
  [{value: -1}, [false, false, false, false, false]],
  [{}, [true, true, false, false, false]],
  [{count: 3, defaultValue: 4}, [true, true, true]],
])('a rating with %j lights the stars %j', (props, lit) => {
  render(<Rating {...props} />);
  // Any colour other than the grey '#ccc' counts as lit.
  expect(screen.UNSAFE_getAllByType(Icons).map(star => star.props.color !== '#ccc')).toEqual(lit);
});

test('a tap on a star reports its position, unless the rating is disabled', () => {
  const onChange = jest.fn();
  const {rerender} = render(<Rating onChange={onChange} />);
  fireEvent.press(screen.getByRole('radio', {name: '4颗星'}));
  rerender(<Rating onChange={onChange} disabled />);
  // Hidden elements are included so that finding the star does not depend on how a disabled rating
  // presents itself to screen readers. The single recorded call, with 3 for the fourth star, shows
  // that this press added nothing.
  fireEvent.press(screen.getByLabelText('2颗星', {includeHiddenElements: true}));
  expect(onChange.mock.calls).toEqual([[3]]);
});

test("a list's label keeps the kit's colour; only a tap on the right part counts", () => {
  const onPress = jest.fn();
  render(
    <List
      dataSource={[
        {label: '发票', labelStyle: {color: 'red'}, extra: '不开发票', onPress},
        {label: '旧', desc: '旧', renderLabel: () => <Text>新</Text>},
      ]}
    />,
  );
  expect(screen.getByText('发票')).toHaveStyle({color: font1});
  // The drawn label replaces both the label and the description, as they share the same text here.
  expect(screen.queryByText('旧')).toBeNull();
  // A press event climbs to the nearest ancestor with a handler, so silence here means that the
  // row around the label has none that calls onPress.
  fireEvent.press(screen.getByText('发票'));
  expect(onPress).not.toHaveBeenCalled();
  fireEvent.press(screen.getByRole('button', {name: '不开发票'}));
  expect(onPress).toHaveBeenCalledTimes(1);
});

test('a disabled row ignores taps and shows its style; an empty child takes no gap', () => {
  const onPress = jest.fn();
  render(
    <ListItem
      testID="row"
      disabled
      disabledStyle={{opacity: 0.4}}
      onPress={onPress}
      ListContainerProps={{testID: 'cells'}}
    >
      <Text>地址</Text>
      {false}
      <Text>默认</Text>
    </ListItem>,
  );
  fireEvent.press(screen.getByText('地址'));
  expect(onPress).not.toHaveBeenCalled();
  expect(screen.getByTestId('cells')).toHaveStyle({opacity: 0.4});
  // Two cells and the one gap between them make three; the false child adds neither a cell nor a
  // gap.
  expect(screen.getByTestId('cells').children).toHaveLength(3);
});

test("one step indicator's colours do not reach the next", () => {
  const labels = ['填写', '审核'];
  render(
    <>
      <Steps.StepCircle
        labels={labels}
        currentPosition={1}
        customStyles={{stepIndicatorLabelFinishedColor: 'red'}}
      />
      <Steps.StepCircle labels={labels} currentPosition={1} />
    </>,
  );
  // Each indicator draws its own '1', in render order. If custom colours were written into shared
  // defaults, the second would turn red as well.
  const [first, second] = screen.getAllByText('1');
  expect(first).toHaveStyle({color: 'red'});
  expect(second).toHaveStyle({color: '#ffffff'});
  expect(screen.getAllByText('审核')[0]).toHaveStyle({color: primary});
});

// Position 0 is the current entry, so the first title is dark and the second is lighter.
test('only the current entry of a time line has a dark title', () => {
  render(<TimeLine current={0} dataSource={[{title: '已签收'}, {title: '派送中'}]} />);
  expect(screen.getByText('已签收')).toHaveStyle({color: '#303133'});
  expect(screen.getByText('派送中')).toHaveStyle({color: '#606266'});
});

/*
 * Checks how Cell hands out lines, when a row can be pressed, and how Grid divides its width.
 */
import {fireEvent, render, screen} from '@testing-library/react-native';
import {StyleSheet, Text, type ViewStyle} from 'react-native';
import {Grid, GridItem} from '@/components/Grid';
import {Cell, CellItem, type CellItemProps} from '.';

/** Stands in for a row and says whether it was given a line. */
const Row = ({border}: CellItemProps) => <Text>{border ? 'line' : 'none'}</Text>;
Row.displayName = CellItem.displayName;

test('every row but the last on screen has a line, unless it says otherwise', () => {
  render(
    <Cell>
      <Row title="收货人" />
      <Row title="电话" border={false} />
      <Row title="地址" />
      {null}
    </Cell>,
  );
  // The null is dropped before counting, so the third row is the last and has no line; the second
  // keeps its own false.
  expect(screen.getAllByText(/./).map(({children}) => children[0])).toEqual(['line', 'none', 'none']);
});

test('only a clickable row is a button', () => {
  const onPress = jest.fn();
  render(
    <Cell>
      <CellItem title="余额" value={0} onPress={onPress} />
      <CellItem title="地址" clickable onPress={onPress} />
    </Cell>,
  );
  // A value of 0 must be shown, not taken for a missing one.
  expect(screen.getByText('0')).toBeOnTheScreen();
  fireEvent.press(screen.getByRole('button'));
  expect(onPress).toHaveBeenCalledTimes(1);
});

test('a grid makes no room for what a condition leaves out', () => {
  render(
    <Grid direction="horizontal">
      {null}
      {['待付款', '待发货', '售后'].map(title => (
        <GridItem key={title} title={title} onClick={() => {}} />
      ))}
    </Grid>,
  );
  // Three cells share the width; the null must not count as a fourth.
  expect(
    screen.getAllByRole('button').map(cell => StyleSheet.flatten<ViewStyle>(cell.props.style).width),
  ).toEqual(Array(3).fill('33.333%'));
});

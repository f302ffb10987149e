import {act, fireEvent, render, screen} from '@testing-library/react-native';
import {ScrollView, Text} from 'react-native';
import {AsPageHeader} from '.';

jest.mock('@/services/navigation', () => ({usePageNavigation: () => ({})}));
jest.mock('@/services/useIsOnScreen', () => ({useIsOnScreen: () => true}));

test('the title comes into the bar as the large one scrolls away', () => {
  render(
    <AsPageHeader title="待确认退货发货">
      <Text>退货单据</Text>
    </AsPageHeader>,
  );
  const scrollTo = (y: number) =>
    act(() => fireEvent.scroll(screen.UNSAFE_getByType(ScrollView), {nativeEvent: {contentOffset: {y}}}));
  const [small] = screen.getAllByText('待确认退货发货', {includeHiddenElements: true});
  const seen = [-20, 70, 200].map(y => {
    scrollTo(y);
    return small.props.style.opacity ?? small.props.style;
  });
  expect(seen).toEqual([0, 0.5, 1]);
});

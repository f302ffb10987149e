/*
 * Puts an empty child between two items and reads the marks back: an item's ':' counts as not set
 * and becomes '：', while '=' stays.
 */
import {render, screen} from '@testing-library/react-native';
import {Descriptions, DescriptionsItem} from '.';

test('the mark of the grid stands after every label but one with a mark of its own', () => {
  render(
    <Descriptions colon="：">
      <DescriptionsItem label="订单" colon=":">
        1
      </DescriptionsItem>
      {null}
      <DescriptionsItem label="金额" colon="=">
        2
      </DescriptionsItem>
    </Descriptions>,
  );
  expect(screen.getAllByText(/^[：:=]$/).map(mark => mark.props.children)).toEqual(['：', '=']);
});

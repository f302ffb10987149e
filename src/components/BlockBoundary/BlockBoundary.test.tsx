import {render, screen} from '@testing-library/react-native';
import {Text} from 'react-native';
import {BlockBoundary} from '.';

const Names = ({list}: {list: string[]}) => <Text>{list.join('、')}</Text>;

test('a block that fails is left out and told once; what comes anew gets another try', () => {
  jest.spyOn(console, 'error').mockImplementation();
  const onFail = jest.fn();
  const page = (list: unknown) => (
    <>
      <BlockBoundary of={list} onFail={onFail}>
        <Names list={list as string[]} />
      </BlockBoundary>
      <Text>页脚</Text>
    </>
  );
  const paged = {data: ['苹果']};
  render(page(paged));
  screen.rerender(page(paged));
  expect(screen.getByText('页脚')).toBeOnTheScreen();
  expect(onFail).toHaveBeenCalledTimes(1);
  screen.rerender(page(['苹果', '梨']));
  expect(screen.getByText('苹果、梨')).toBeOnTheScreen();
});

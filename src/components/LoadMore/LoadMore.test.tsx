import {render, screen} from '@testing-library/react-native';
import type {ComponentProps} from 'react';
import {LoadMore} from '.';

test.each<[ComponentProps<typeof LoadMore>, string | null]>([
  [{}, null],
  [{loading: true, noMore: true}, '正在加载...'],
  [{loading: true, noMore: true, text: ''}, null],
  [{noMore: true}, '没有更多啦~'],
  [{noMore: true, noMoreText: ''}, null],
])('%j shows %j', (props, text) => {
  render(<LoadMore {...props} />);
  if (text) expect(screen.getByText(text)).toBeOnTheScreen();
  else expect(screen.toJSON()).toBeNull();
});

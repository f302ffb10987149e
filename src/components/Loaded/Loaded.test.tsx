import {fireEvent, render, screen} from '@testing-library/react-native';
import {Text} from 'react-native';
import type {LoadedAnswer} from '@/services/useLoaded';
import {Loaded} from '.';

const reload = jest.fn();

test.each<[Partial<LoadedAnswer<{data: string[]; totalCount: number} | string[] | null>>, string | null]>([
  [{phase: 'loading'}, null],
  [{phase: 'ready', data: null}, '没有订单'],
  [{phase: 'ready', data: []}, '没有订单'],
  [{phase: 'ready', data: {data: [], totalCount: 0}}, '没有订单'],
  [{phase: 'failed'}, '网络错误'],
  [{phase: 'failed', why: '订单不存在'}, '订单不存在'],
  [{phase: 'failed', data: ['茶']}, '["茶"]'],
])('%j shows %s', (answer, text) => {
  render(
    <Loaded of={{phase: 'ready', reload, ...answer}} empty="没有订单" placeholder={null}>
      {data => <Text>{JSON.stringify(data)}</Text>}
    </Loaded>,
  );
  if (text) expect(screen.getByText(text)).toBeOnTheScreen();
  else expect(screen.toJSON()).toBeNull();
});

test('a section that has failed asks again from its own line', () => {
  render(
    <Loaded isSection of={{phase: 'failed', reload}}>
      {() => null}
    </Loaded>,
  );
  fireEvent.press(screen.getByText('加载失败，点击重试'));
  expect(reload).toHaveBeenCalledTimes(1);
});

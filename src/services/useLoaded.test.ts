import {act, renderHook} from '@testing-library/react-native';
import type {ApiReply} from './request';
import {useLoaded} from './useLoaded';

type Answer = (reply: Partial<ApiReply<string>> | Error) => Promise<void>;

/** A page whose calls the test answers when it wants to, by the order that they were made for. */
function openOrder(id: string, options?: {keepsOld: boolean}) {
  const answers: Record<string, Answer> = {};
  const ask = (order: string) =>
    new Promise<ApiReply<string>>((resolve, reject) => {
      answers[order] = reply =>
        act(async () => (reply instanceof Error ? reject(reply) : resolve(reply as ApiReply<string>)));
    });
  const page = renderHook(({order}: {order: string}) => useLoaded(() => ask(order), [order], options), {
    initialProps: {order: id},
  });
  const shown = () => [page.result.current.phase, page.result.current.data];
  return {answers, shown, go: (order: string) => page.rerender({order}), page};
}

test('another order never shows the one before, nor a reply to it that comes late', async () => {
  const {answers, shown, go} = openOrder('one');
  go('two');
  await answers.two({code: 1000, data: 'second'});
  await answers.one({code: 1000, data: 'first'});
  expect(shown()).toEqual(['ready', 'second']);
  go('three');
  expect(shown()).toEqual(['loading', undefined]);
});

test.each([
  ['a refused', {code: 4004, data: ''}],
  ['a lost', new Error('no answer')],
])('%s reload tells that it has failed, and leaves what is on screen', async (_, failure) => {
  const {answers, shown, page} = openOrder('one');
  await answers.one({code: 1000, data: 'first'});
  act(() => void page.result.current.reload());
  expect(shown()).toEqual(['refreshing', 'first']);
  await answers.one(failure);
  expect(shown()).toEqual(['failed', 'first']);
});

test('a block that keeps what it has changes only when the new answer is there', async () => {
  const {answers, shown, go} = openOrder('one', {keepsOld: true});
  await answers.one({code: 1000, data: 'first'});
  go('two');
  expect(shown()).toEqual(['refreshing', 'first']);
  await answers.two({code: 1000, data: 'second'});
  expect(shown()).toEqual(['ready', 'second']);
});

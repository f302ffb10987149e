import {act, renderHook} from '@testing-library/react-native';
import type {ApiReply} from './request';
import {type ListAnswer, type ListOptions, usePagedList} from './usePagedList';

type Answer = (data: ListAnswer<string> | Error) => Promise<void>;

/** A list whose calls the test answers when it wants to, by keyword and page. */
function openList(keyword: string, options: ListOptions = {pageSize: 2}) {
  const answers: Record<string, Answer> = {};
  const asked: string[] = [];
  const ask = (word: string, current: number) =>
    new Promise<ApiReply<ListAnswer<string>>>((resolve, reject) => {
      asked.push(`${word} ${current}`);
      answers[`${word} ${current}`] = data =>
        act(async () => (data instanceof Error ? reject(data) : resolve({code: 1000, message: '', data})));
    });
  const page = renderHook(
    (props: {word: string; isEnabled?: boolean}) =>
      usePagedList(current => ask(props.word, current), [props.word], {
        ...options,
        isEnabled: props.isEnabled,
      }),
    {initialProps: {word: keyword}},
  );
  const shown = () => [page.result.current.phase, page.result.current.rows.join(' ')];
  return {answers, asked, shown, page, list: () => page.result.current};
}

test('another keyword drops the old rows at once, also when it fails, and late replies to the former one', async () => {
  const {answers, shown, page, list} = openList('tea');
  await answers['tea 1']({data: ['green', 'black'], totalCount: 3});
  act(list().loadMore);
  page.rerender({word: 'cup'});
  expect(shown()).toEqual(['loading', '']);
  await answers['tea 2']({data: ['white'], totalCount: 3});
  await answers['cup 1'](new Error('no answer'));
  expect(shown()).toEqual(['failed', '']);
  act(list().loadMore);
  await answers['cup 1']({data: ['mug'], totalCount: 1});
  expect(shown()).toEqual(['ready', 'mug']);
});

test('a list that keeps its rows shows them until those for another keyword are there', async () => {
  const {answers, shown, page} = openList('tea', {keepsOld: true});
  await answers['tea 1']({data: ['green']});
  page.rerender({word: 'cup'});
  expect(shown()).toEqual(['loadingMore', 'green']);
  await answers['cup 1'](new Error('no answer'));
  expect(shown()).toEqual(['failed', 'green']);
  act(page.result.current.loadMore);
  await answers['cup 1']({data: []});
  expect(shown()).toEqual(['ready', '']);
});

test.each<[string, ListAnswer<string>, boolean]>([
  ['a full page without a count', {data: ['a', 'b']}, true],
  ['a short page without a count', {data: ['a']}, false],
  ['a full page that is all there is', {data: ['a', 'b'], totalCount: '2'}, false],
  ['a plain list', ['a', 'b', 'c'], false],
  ['nothing', null, false],
])('after %s, more rows: %#', async (_, data, hasMore) => {
  const {answers, list} = openList('tea');
  await answers['tea 1'](data);
  expect(list().hasMore).toBe(hasMore);
});

test('a refresh asks for all rows on screen, keeps them when it fails, and a next page wanted meanwhile follows', async () => {
  const {answers, asked, shown, list} = openList('tea');
  await answers['tea 1']({data: ['a', 'b']});
  act(list().loadMore);
  await answers['tea 2']({data: ['c', 'd']});
  act(() => void list().refresh());
  await answers['tea 1']({data: ['b', 'c']});
  await answers['tea 2'](new Error('no answer'));
  expect(shown()).toEqual(['ready', 'a b c d']);
  act(() => void list().refresh());
  act(list().loadMore);
  await answers['tea 1']({data: ['b', 'c']});
  await answers['tea 2']({data: ['d', 'e']});
  expect(shown()).toEqual(['loadingMore', 'b c d e']);
  expect(asked.slice(-3)).toEqual(['tea 1', 'tea 2', 'tea 3']);
});

test('a next page that has not come is still offered after a failed refresh, and follows one that succeeds', async () => {
  const {answers, asked, shown, list} = openList('tea');
  await answers['tea 1']({data: ['a', 'b']});
  act(list().loadMore);
  await answers['tea 2'](new Error('no answer'));
  act(() => void list().refresh());
  await answers['tea 1'](new Error('no answer'));
  expect(shown()).toEqual(['failed', 'a b']);
  act(() => void list().refresh());
  await answers['tea 1']({data: ['a', 'b']});
  expect(asked.slice(-2)).toEqual(['tea 1', 'tea 2']);
});

test('a list in a closed tab waits until that opens, and is asked for once, after a failure once more', async () => {
  const {answers, asked, shown, page} = openList('tea');
  await answers['tea 1']({data: ['a']});
  page.rerender({word: 'cup', isEnabled: false});
  expect(asked).toEqual(['tea 1']);
  for (const isEnabled of [true, false, true]) page.rerender({word: 'cup', isEnabled});
  await answers['cup 1'](new Error('no answer'));
  expect(asked).toEqual(['tea 1', 'cup 1']);
  for (const isEnabled of [false, true, false, true]) page.rerender({word: 'cup', isEnabled});
  await answers['cup 1']({data: ['mug']});
  expect(asked).toEqual(['tea 1', 'cup 1', 'cup 1']);
  expect(shown()).toEqual(['ready', 'mug']);
});

test('after removals the next page begins with the first row that is missing', async () => {
  const {answers, asked, shown, list} = openList('tea');
  await answers['tea 1']({data: ['a', 'b'], totalCount: 5});
  act(list().loadMore);
  await answers['tea 2']({data: ['c', 'd'], totalCount: 5});
  act(() => list().setRows(rows => rows.filter(row => row !== 'b')));
  expect(list().totalCount).toBe(4);
  act(list().loadMore);
  await answers['tea 2']({data: ['d', 'e'], totalCount: 4});
  expect(shown()).toEqual(['ready', 'a c d e']);
  expect(asked).toEqual(['tea 1', 'tea 2', 'tea 2']);
});

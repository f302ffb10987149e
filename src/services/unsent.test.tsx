import {NavigationRouteContext} from '@react-navigation/native';
import {act, renderHook} from '@testing-library/react-native';
import type {ReactNode} from 'react';
import {forgetEntries} from './unsent';
import {useSave} from './useSave';
import {useUnsent} from './useUnsent';
import {useUnsentForm} from './useUnsentForm';

type Record = {name: string; city: string; code: string};

const STORED: Record = {name: '林夏', city: '杭州', code: ''};
const ENTERED: Record = {name: '', city: '宁波', code: '246810'};

let pages = 0;
let answer: () => void;

/** Opens a form of one document, as the gateway has it. */
function open(params: object, stored = STORED) {
  const page = {key: `Edit-${++pages}`, name: 'Edit', params};
  const {result, unmount} = renderHook(
    () => {
      const form = useUnsentForm(stored, {except: 'code'});
      const [remark, setRemark] = useUnsent('', {name: 'remark'});
      const [save] = useSave(
        () =>
          new Promise<{code: number; message: string; data: null}>(resolve => {
            answer = () => resolve({code: 1000, message: '', data: null});
          }),
        {next: () => {}},
      );
      return {form, remark, setRemark, save};
    },
    {
      wrapper: ({children}: {children: ReactNode}) => (
        <NavigationRouteContext value={page}>{children}</NavigationRouteContext>
      ),
    },
  );
  return {
    shown: () => [result.current.form.getValues(), result.current.remark],
    enter: () =>
      act(() => {
        for (const name of ['name', 'city', 'code'] as const)
          result.current.form.setValue(name, ENTERED[name]);
        result.current.setRemark('急');
      }),
    send: () => act(() => void result.current.save()),
    leave: unmount,
  };
}

beforeEach(forgetEntries);

test('what was entered is there again on the same form alone, without the code from a message', () => {
  const form = open({id: 1, refresh() {}});
  form.enter();
  form.leave();
  const again = open({id: 1, refresh() {}});
  expect(again.shown()).toEqual([{name: '', city: '宁波', code: ''}, '急']);
  again.leave();
  expect(open({id: 2}).shown()).toEqual([STORED, '']);
  const changed = {...STORED, name: '林夏夏'};
  expect(open({id: 1}, changed).shown()[0]).toEqual(changed);
});

test.each(['before', 'after'])('it is gone once it has arrived, %s the page is left', async order => {
  const form = open({id: 1});
  form.enter();
  form.send();
  if (order === 'after') form.leave();
  await act(async () => answer());
  form.leave();
  expect(open({id: 1}).shown()).toEqual([STORED, '']);
});

test('nothing outlives a logout, not even what a page below still shows', () => {
  const form = open({id: 1});
  form.enter();
  forgetEntries();
  form.leave();
  expect(open({id: 1}).shown()).toEqual([STORED, '']);
});

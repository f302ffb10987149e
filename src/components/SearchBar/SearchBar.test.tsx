import {fireEvent, render, screen} from '@testing-library/react-native';
import type {ComponentProps} from 'react';
import {SearchBar} from '.';

/** Draws the bar and gives what it tells its page, in order. */
function draw(props: ComponentProps<typeof SearchBar>) {
  const told: string[] = [];
  const tell = (name: string) => (text?: string) => {
    told.push(text === undefined ? name : `${name} "${text}"`);
  };
  render(
    <SearchBar
      value="螺丝"
      clearable
      showAction
      onChange={tell('change')}
      onClear={tell('clear')}
      onSearch={tell('search')}
      onCancel={tell('cancel')}
      onClick={tell('click')}
      {...props}
    />,
  );
  return told;
}

test.each<[string, ComponentProps<typeof SearchBar>, string[]]>([
  ['清空', {}, ['change ""', 'clear ""', 'search ""']],
  ['清空', {searchOnClearAction: false}, ['change ""', 'clear ""']],
  ['取消', {}, ['change ""', 'cancel ""']],
  ['螺丝', {editable: false}, ['click']],
])('a tap on "%s" with %j tells %j', (name, props, calls) => {
  const told = draw(props);
  fireEvent.press(screen.getByRole('button', {name}));
  expect(told).toEqual(calls);
});

test("the keyboard's search key searches for the page's text", () => {
  const told = draw({});
  fireEvent(screen.getByDisplayValue('螺丝'), 'submitEditing');
  expect(told).toEqual(['search "螺丝"']);
});

test('an empty field has nothing to clear', () => {
  draw({value: ''});
  expect(screen.queryByRole('button', {name: '清空'})).toBeNull();
});

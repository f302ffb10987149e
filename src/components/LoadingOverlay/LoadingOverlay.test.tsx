import {NavigationContext} from '@react-navigation/native';
import {act, render, screen, within} from '@testing-library/react-native';
import {View} from 'react-native';
import {LoadingOverlay} from '.';

const pages = (...names: string[]) => (
  <>
    {names.map(name => (
      <View key={name} testID={name}>
        <LoadingOverlay />
      </View>
    ))}
  </>
);
const covered = () =>
  screen
    .getAllByTestId(/page/)
    .filter(page => within(page).queryByRole('progressbar'))
    .map(page => page.props.testID);

test('covers the newest page that is open, and after it closes the page beneath', () => {
  act(LoadingOverlay.show);
  render(pages('page A', 'page B'));
  expect(covered()).toEqual([]);
  act(LoadingOverlay.show);
  expect(covered()).toEqual(['page B']);
  act(LoadingOverlay.hide);
  screen.rerender(pages('page A'));
  act(LoadingOverlay.show);
  expect(covered()).toEqual(['page A']);
});

test('a page that opened another one before its request ended is free again', () => {
  render(pages('page A'));
  act(LoadingOverlay.show);
  screen.rerender(pages('page A', 'page B'));
  act(LoadingOverlay.hide);
  act(LoadingOverlay.hide);
  expect(covered()).toEqual([]);
});

test('covers the main tab that is on screen, though another one has opened later', () => {
  const tab = (name: string, isOnScreen: boolean) => (
    <NavigationContext.Provider value={{isFocused: () => isOnScreen, addListener: () => () => {}} as never}>
      {pages(name)}
    </NavigationContext.Provider>
  );
  render(
    <>
      {tab('page A', true)}
      {tab('page B', false)}
    </>,
  );
  act(LoadingOverlay.show);
  expect(covered()).toEqual(['page A']);
});

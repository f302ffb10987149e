import {act, render, screen} from '@testing-library/react-native';
import {Text} from 'react-native';
import {page} from './route';

const News = {default: ({title}: {title: string}) => <Text>{title}</Text>};

test('a page shows when its code has come, at once when it was made ready', async () => {
  const load = jest.fn(async () => News);
  const Page = page(load);
  const {unmount} = render(<Page title="资讯" />);
  expect(screen.queryByText('资讯')).toBeNull();
  await act(async () => {});
  expect(screen.getByText('资讯')).toBeOnTheScreen();
  unmount();

  render(<Page title="公告" />);
  expect(screen.getByText('公告')).toBeOnTheScreen();
  expect(load).toHaveBeenCalledTimes(1);
});

test('on the phone, where `import()` tells the module at once, no empty page comes first', () => {
  const Page = page(() => Object.assign(Promise.resolve(News), {_result: News}));
  render(<Page title="资讯" />);
  expect(screen.getByText('资讯')).toBeOnTheScreen();
});

test('code that could not be loaded is loaded anew at the next try', async () => {
  jest.spyOn(console, 'error').mockImplementation(() => {});
  const load = jest.fn().mockRejectedValueOnce(new Error('offline')).mockResolvedValue(News);
  const Page = page<{title: string}>(load);
  await expect(async () => {
    render(<Page title="资讯" />);
    await act(async () => {});
  }).rejects.toThrow('offline');
  render(<Page title="资讯" />);
  await act(async () => {});
  expect(screen.getByText('资讯')).toBeOnTheScreen();
});

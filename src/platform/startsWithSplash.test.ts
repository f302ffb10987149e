import AsyncStorage from '@react-native-async-storage/async-storage';
import {Linking} from 'react-native';
import {startsWithSplash} from './startsWithSplash';

test.each<[string, () => Promise<string | null>, string | null, boolean]>([
  ['who has agreed', async () => 'true', null, true],
  ['who has yet to agree', async () => null, null, false],
  ['who comes by a link', async () => 'true', 'velmora://home', false],
  ['whose phone can not read what it keeps', () => Promise.reject(new Error('disk')), null, false],
])('does the splash page come first for one %s?', async (_, consent, link, isFirst) => {
  jest.spyOn(AsyncStorage, 'getItem').mockImplementation(consent);
  jest.spyOn(Linking, 'getInitialURL').mockResolvedValue(link);
  expect(await startsWithSplash()).toBe(isFirst);
});

import AsyncStorage from '@react-native-async-storage/async-storage';
import {findShareCode, nextShareCode, shareText, toBase62} from './shareCode';
import {SHARE_CODE_NUM} from './storage';

test.each([
  [0n, '0'],
  [61n, 'Z'],
  [62n, '10'],
  [9_007_199_254_740_993n, 'FfGNdXsE9'],
])('%d is written %s', (count, code) => expect(toBase62(count)).toBe(code));

describe('the counter of a phone', () => {
  const stored = () => AsyncStorage.getItem(SHARE_CODE_NUM);
  beforeEach(() => AsyncStorage.removeItem(SHARE_CODE_NUM));

  test('begins with the member, and not the same way for two members or two logins', async () => {
    const starts = new Set<string | null>();
    for (const memberId of [4, 40, 4]) {
      await nextShareCode(memberId);
      const start = await stored();
      expect(start).toMatch(new RegExp(`^${memberId}\\d+$`));
      expect(start).toHaveLength(16);
      starts.add(start);
      await AsyncStorage.removeItem(SHARE_CODE_NUM);
    }
    expect(starts.size).toBe(3);
  });

  test('goes on exactly, also where numbers have no room for it', async () => {
    await AsyncStorage.setItem(SHARE_CODE_NUM, '9507199254740993');
    expect(await nextShareCode(95)).toBe(toBase62(9_507_199_254_741_003n));
    expect(await stored()).toBe('9507199254741003');
  });
});

test.each([
  [shareText('3kZ9', '餐椅！ 两把'), '3kZ9'],
  ['看这个👉$3kZ9！ 餐椅', '3kZ9'],
  ['👉3kZ9！ 餐椅', undefined],
  ['👉￥ 3kZ9！ 餐椅', undefined],
  ['👉￥！', undefined],
])('in "%s" stands the code %s', (text, code) => expect(findShareCode(text)).toBe(code));

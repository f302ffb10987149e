import {createDecipheriv} from 'node:crypto';
import {AES_KEY} from '@/settings';
import {decryptedByAES, encryptedByAES} from './cipher';
import {PATTERN_MAPS} from './patterns';

test.each<[keyof typeof PATTERN_MAPS, string[], string[]]>([
  ['password', ['abc12345'], ['12345678', 'abcdefgh', 'abc1234', 'abc1234!']],
  ['phone', ['13800138000'], ['12800138000', '1380013800']],
  ['phoneAndEmail', ['13800138000', 'li.na@velmora.cn'], ['13800138000x', 'x li@velmora.cn', 'li@velmora']],
  ['tel', ['010-12345678', '1234567-001'], ['12345']],
  ['money', ['', '.', '12.', '12.34'], ['12.345', '-1']],
  ['quantity', ['10'], ['0', '01', '']],
])('%s', (name, good, bad) => {
  expect(good.filter(text => !PATTERN_MAPS[name].test(text))).toEqual([]);
  expect(bad.filter(text => PATTERN_MAPS[name].test(text))).toEqual([]);
});

test('the gateway can read what the app hides', () => {
  const hidden = encryptedByAES('密码 pass1234');
  const gateway = createDecipheriv('aes-128-ecb', AES_KEY, null);
  expect(gateway.update(hidden, 'base64', 'utf8') + gateway.final('utf8')).toBe('密码 pass1234');
  expect(decryptedByAES(hidden)).toBe('密码 pass1234');
});

import {randomInt} from 'node:crypto';
import {type In, kept, Refusal} from '../route';

/** The newest verification code, by the phone number or mail address that it went to. */
export const codes = kept(() => new Map<string, string>());

export function sendCode(receiver: string, call: In, digits = 6) {
  const code = String(randomInt(10 ** (digits - 1), 10 ** digits));
  codes(call).set(receiver, code);
  call.world.log(`验证码 ${code} → ${receiver}`);
}

export function checkCode(receiver: string, code: string, call: In) {
  if (codes(call).get(receiver) !== code) throw new Refusal('验证码错误或已失效');
}

/** A code opens one door only. */
export function useCode(receiver: string, code: string, call: In) {
  checkCode(receiver, code, call);
  codes(call).delete(receiver);
}

import {encryptedByAES} from '@/services/cipher';
import {type ApiReply, CODE_SUCCESS, hasEndedLogin} from '@/services/request';

/**
 * Pays with the password that the buyer has typed in a `PayInputPopup`. He types it again after a refusal or a login.
 * After any other failure nobody knows whether it was paid: `look` leads to where it shows.
 */
export async function payWithPassword<Result>(
  send: (payPassword: string) => Promise<ApiReply<Result>>,
  {code, clear, look}: {code: string; clear: () => void; look: () => void},
) {
  try {
    const reply = await send(encryptedByAES(code));
    if (reply.code !== CODE_SUCCESS) clear();
    return reply;
  } catch (failure) {
    if (hasEndedLogin(failure)) clear();
    else look();
    throw failure;
  }
}

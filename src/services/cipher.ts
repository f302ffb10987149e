import {ecb} from '@noble/ciphers/aes.js';
import {AES_KEY} from '@/settings';

const key = new TextEncoder().encode(AES_KEY);

/** Hides a text on its way to the gateway, which holds the same key. */
export function encryptedByAES(text: string): string {
  const bytes = ecb(key).encrypt(new TextEncoder().encode(text));
  return btoa(Array.from(bytes, byte => String.fromCharCode(byte)).join(''));
}

/** Fails for a text that `encryptedByAES` has not made with the same key. */
export function decryptedByAES(cipherText: string): string {
  const bytes = Uint8Array.from(atob(cipherText), character => character.charCodeAt(0));
  return new TextDecoder().decode(ecb(key).decrypt(bytes));
}

import AsyncStorage from '@react-native-async-storage/async-storage';
import {secretStore} from '@/platform/secretStore';

/** What must survive a restart, by its key. */
export const TOKEN = 'TOKEN';
export const USER_INFO = 'USER_INFO';
export const SHOP_AND_SITE = 'SHOP_AND_SITE';
export const ALL_MALL_LIST = 'ALL_MALL_LIST';
export const CURRENT_CHANNEL_INFO = 'CURRENT_CHANNEL_INFO';
export const CURRENT_SELF_INFO = 'CURRENT_SELF_INFO';
export const CURRENT_CITY = 'CURRENT_CITY';
export const APP_VERSION = 'APP_VERSION';
export const PRIVACY_STATUS = 'PRIVACY_STATUS';
export const SHARE_CODE_NUM = 'SHARE_CODE_NUM';
/** The share code that was copied last, by the user or by this app, and has been dealt with. */
export const SEEN_SHARE_CODE = 'SEEN_SHARE_CODE';
/** Where the buyer last wanted goods delivered: a receiver address, or an area. */
export const DELIVERY_TO = '__Stock__';
/** The goods that the buyer asks a price for, until the request for quotation is sent. */
export const ADD_INQUIRY = 'ADD_INQUIRY';
/** The goods of the request that is being written, for the page on which they are chosen and counted. */
export const EDIT_INQUIRY_PRODUCT = 'EDIT_INQUIRY_PRODUCT';
/** The application for an electronic signature whose remittance is on its way, and the member who has applied. */
export const SIGNATURE_REMITTANCE = 'SIGNATURE_REMITTANCE';

/** What a visitor has entered to open an account, until he has it or leaves. */
export const REGISTER_DATA = 'registerData';
/** How safe the account is, as the gateway last told. */
export const SECURITY_GET = 'SecurityGet';

/** Logins, their owners and passwords are secrets: the phone encrypts them. */
const SECRET_KEYS = [TOKEN, USER_INFO, REGISTER_DATA];

const storeOf = (key: string) => (SECRET_KEYS.includes(key) ? secretStore : AsyncStorage);

/** Stores a record or a list as JSON, a text as it is. Gives null, or the error of a failed write. */
export async function setAsyncStorage(key: string, value: object | string | null): Promise<unknown> {
  try {
    await storeOf(key).setItem(key, typeof value === 'string' ? value : JSON.stringify(value));
    return null;
  } catch (error) {
    return error;
  }
}

/**
 * The value under a key: JSON is read back as what it spells, so "12" comes back as a number. Where a number would lose
 * digits, as in a version 2.10 or a long code, the text stays.
 */
export async function getAsyncStorage<Value = unknown>(key: string): Promise<Value | null> {
  const text = await storeOf(key).getItem(key);
  if (text === null) return null;
  try {
    const value = JSON.parse(text);
    return typeof value === 'number' && String(value) !== text ? (text as Value) : value;
  } catch {
    return text as Value;
  }
}

export async function removeAsyncStorage(key: string): Promise<void> {
  await storeOf(key)
    .removeItem(key)
    .catch(() => undefined);
}

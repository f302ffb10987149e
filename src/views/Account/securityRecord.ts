import {PublicApi} from '@/api';
import type {SecurityRecord} from '@/api/types/member';
import {type ApiReply, CODE_SUCCESS, successWith} from '@/services/request';
import {getAsyncStorage, SECURITY_GET, setAsyncStorage} from '@/services/storage';

/** Asks how safe the account is, and keeps the answer for the pages that change something. */
export async function askSecurityRecord(): Promise<ApiReply<SecurityRecord>> {
  const reply = await PublicApi.getMemberMobileSecurityGet();
  if (reply.code === CODE_SUCCESS && reply.data) await setAsyncStorage(SECURITY_GET, reply.data);
  return reply;
}

/** What was answered last. A page that a link has opened asks for itself. */
export async function knownSecurityRecord(): Promise<ApiReply<SecurityRecord>> {
  const data = await getAsyncStorage<SecurityRecord>(SECURITY_GET);
  return data ? successWith(data) : askSecurityRecord();
}

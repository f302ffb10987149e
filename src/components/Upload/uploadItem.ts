import {randomUUID} from 'expo-crypto';
import type {StoredPicture} from '@/api/custom';
import {formatMessage} from '@/services/text';
import {splitFileName} from '@/services/utilities';

/** One picture in an upload list. */
export type UploadItem = {
  /** Names the item within its list. */
  _id: string;
  /** Chosen and on its way, stored, or not stored. */
  status: 'ready' | 'done' | 'error';
  /** Where it lies on the phone, and once stored its address at the gateway. */
  uri: string;
  fileName: string;
  /** The stored picture that it replaces, which comes back if this one fails and is taken away. */
  former?: UploadItem;
};

/** Where the stored ones lie. */
export const addressesOf = (items: UploadItem[]) =>
  items.filter(({status}) => status === 'done').map(({uri}) => uri);

/** Why a form can't go out yet: a picture is on its way, or would be missing from what is sent. */
export function uploadFault(items: UploadItem[]): string | undefined {
  const has = (wanted: UploadItem['status']) => items.some(({status}) => status === wanted);
  if (has('ready')) return formatMessage({id: 'components.uploadImage.zhengzaishangchuan'});
  return has('error') ? formatMessage({id: 'components.upload.notReplaced'}) : undefined;
}

let nameless = 0;

function nameOf(uri: string): string {
  if (!uri) return '';
  const [path] = uri.split('?');
  return splitFileName(`${nameless++}${path}`);
}

/** A new item for an address. */
export const createImageInstance = (uri: string, fields: Partial<UploadItem> = {}): UploadItem => ({
  _id: randomUUID(),
  status: 'ready',
  uri,
  fileName: nameOf(uri),
  ...fields,
});

/**
 * The items that were sent, as the gateway answered: "done" at their new address, or "error". Of several with one
 * name, the first takes the first answer, the second the second.
 */
export function withAnswers(sent: UploadItem[], stored: StoredPicture[]): UploadItem[] {
  const left = [...stored];
  return sent.map(item => {
    const position = left.findIndex(({name}) => name === item.fileName);
    const answer = position < 0 ? undefined : left.splice(position, 1)[0];
    return answer?.url ? {...item, status: 'done', uri: answer.url} : {...item, status: 'error'};
  });
}

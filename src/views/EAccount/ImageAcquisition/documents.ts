import type {EAccountMemberInfo} from '@/api/types/account';
import {createImageInstance, type UploadItem} from '@/components/Upload';
import type {TextId} from '@/services/text';

/** The pictures that an enterprise hands in, in the order in which they are sent. */
export const DOCUMENTS = [
  {picType: 8, caption: 'eAccount.upload.portrait', sample: '/Images/idNumber.png'},
  {picType: 9, caption: 'eAccount.upload.emblem', sample: '/Images/idNumber1.png'},
  {picType: 1, caption: 'eAccount.upload.licence', sample: '/Images/plus%402x.png'},
] as const satisfies {picType: number; caption: TextId; sample: string}[];

export type Document = (typeof DOCUMENTS)[number];
/** At most one picture of each kind, in the list that its field keeps. */
export type Pictures = Record<Document['picType'], UploadItem[]>;

/** The pictures that have arrived on an earlier visit. */
export function storedPictures({picUrl}: Pick<EAccountMemberInfo, 'picUrl'>): Pictures {
  const of = (kind: number) =>
    (picUrl ?? [])
      .filter(({picType, picture}) => picType === kind && picture)
      .slice(0, 1)
      .map(({picture}) => createImageInstance(picture, {status: 'done'}));
  return {1: of(1), 8: of(8), 9: of(9)};
}

/** Why the pictures can't be sent yet. */
export function picturesFault(pictures: Pictures): TextId | undefined {
  const states = DOCUMENTS.map(({picType}) => pictures[picType][0]?.status);
  if (states.includes('ready')) return 'eAccount.uploading';
  return DOCUMENTS.find((_, position) => states[position] !== 'done')?.caption;
}

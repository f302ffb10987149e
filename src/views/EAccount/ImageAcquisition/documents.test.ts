import type {UploadItem} from '@/components/Upload';
import {picturesFault, storedPictures} from './documents';

const list = (status?: UploadItem['status']) =>
  status ? [{_id: status, status, uri: 'a.png', fileName: 'a.png'}] : [];

test.each([
  ['all are there', ['done', 'done', 'done'], undefined],
  ['one is on its way', ['done', 'ready', undefined], 'eAccount.uploading'],
  ['one has failed', ['done', 'done', 'error'], 'eAccount.upload.licence'],
  ['two are missing', [undefined, undefined, 'done'], 'eAccount.upload.portrait'],
] as const)('while %s, %j gives %s', (_, [portrait, emblem, licence], fault) =>
  expect(picturesFault({8: list(portrait), 9: list(emblem), 1: list(licence)})).toBe(fault),
);

test('pictures of an earlier visit need not be taken again', () => {
  const picUrl = [1, 8, 9].map(picType => ({picType, picture: `https://files.example/${picType}.png`}));
  expect(picturesFault(storedPictures({picUrl}))).toBeUndefined();
  expect(picturesFault(storedPictures({picUrl: picUrl.slice(1)}))).toBe('eAccount.upload.licence');
});

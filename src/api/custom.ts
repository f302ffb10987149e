import {type ApiReply, request} from '@/services/request';
import {pictureFile} from './pictureFile';

export type PictureToUpload = {uri: string; fileName: string};
export type StoredPicture = {name: string; url: string};

/** Sends pictures in one request. The answer gives the address that each file name is stored at. */
export async function uploadFile(
  path: string,
  pictures: PictureToUpload[],
): Promise<ApiReply<StoredPicture[]>> {
  const form = new FormData();
  for (const {uri, fileName} of pictures) {
    form.append('file', await pictureFile(uri, fileName, pictureType(fileName)));
  }
  return request<StoredPicture[]>(path, {
    // In lower case the request layer shows a refusal to the user, as it does for reading calls.
    method: 'post',
    data: form,
    params: {fileType: 1},
    isUpload: true,
    // A large photo takes its time over a phone's network.
    timeout: 120_000,
    headers: {'Content-Type': 'multipart/form-data'},
  });
}

function pictureType(fileName: string): string {
  const [, extension] = /\.(\w+)$/.exec(fileName) ?? [];
  return extension ? `image/${extension}` : 'image';
}

import {isPhoto, LONGEST_SIDE, PHOTO_QUALITY} from './photos';
import type {PickedPicture, Pictures} from './types';

/** Asks the browser for files. Closing its window without a choice gives none. */
function chooseFiles(most: number, camera?: 'environment'): Promise<PickedPicture[]> {
  const input = document.createElement('input');
  input.type = 'file';
  input.accept = 'image/*';
  input.multiple = most > 1;
  if (camera) input.capture = camera;
  return new Promise(resolve => {
    input.onchange = () => {
      const files = [...(input.files ?? [])].slice(0, most);
      resolve(files.map(file => ({uri: URL.createObjectURL(file), fileName: file.name})));
    };
    input.oncancel = () => resolve([]);
    input.click();
  });
}

/** Pictures from the computer's files, or from the camera of a phone's browser. */
export const pictures: Pictures = {
  choose: most => chooseFiles(most),
  take: () => chooseFiles(1, 'environment'),
  isEmpty: async uri => (await (await fetch(uri)).blob()).size === 0,

  async redraw(uri, fileName) {
    if (!isPhoto(fileName)) return uri;
    // What the browser can't read it couldn't show either.
    const photo = await createImageBitmap(await (await fetch(uri)).blob()).catch(() => null);
    if (!photo) return uri;
    const scale = Math.min(1, LONGEST_SIDE / Math.max(photo.width, photo.height));
    const canvas = new OffscreenCanvas(Math.round(photo.width * scale), Math.round(photo.height * scale));
    canvas.getContext('2d')?.drawImage(photo, 0, 0, canvas.width, canvas.height);
    photo.close();
    return URL.createObjectURL(await canvas.convertToBlob({type: 'image/jpeg', quality: PHOTO_QUALITY}));
  },
};

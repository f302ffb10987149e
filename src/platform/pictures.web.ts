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
};

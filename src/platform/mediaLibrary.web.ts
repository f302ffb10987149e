import type {MediaLibrary, Photo} from './types';

/** A page in the browser sees the files that the user has picked for it, and no others. */
let picked: Photo[] = [];

export const mediaLibrary: MediaLibrary = {
  askAccess: async () => 'some',
  photos: async () => ({photos: picked}),
  pickMore: () =>
    new Promise(resolve => {
      const input = document.createElement('input');
      Object.assign(input, {type: 'file', accept: 'image/*', multiple: true});
      input.onchange = () => {
        const added = [...(input.files ?? [])].map(file => {
          const uri = URL.createObjectURL(file);
          return {id: uri, uri};
        });
        picked = [...added, ...picked];
        resolve();
      };
      input.oncancel = () => resolve();
      input.click();
    }),
};

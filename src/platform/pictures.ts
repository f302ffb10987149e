import {File} from 'expo-file-system';
import {ImageManipulator, SaveFormat} from 'expo-image-manipulator';
import {launchCameraAsync, launchImageLibraryAsync, requestCameraPermissionsAsync} from 'expo-image-picker';
import {isPhoto, LONGEST_SIDE, PHOTO_QUALITY} from './photos';
import type {Pictures} from './types';

/** Pictures from the phone's album and its camera. */
export const pictures: Pictures = {
  // The phone shows its own album page and hands over only what was chosen there, so no permission is needed.
  async choose(most) {
    const {assets} = await launchImageLibraryAsync({
      mediaTypes: ['images'],
      allowsMultipleSelection: most > 1,
      orderedSelection: true,
      selectionLimit: most,
      quality: 1,
    });
    // Phones without a limit of their own may hand over more.
    return (assets ?? []).slice(0, most).map(({uri}) => ({uri}));
  },

  async take() {
    const permission = await requestCameraPermissionsAsync();
    if (!permission.granted) return {refused: true, canAskAgain: permission.canAskAgain};
    const {assets} = await launchCameraAsync({mediaTypes: ['images'], quality: 1});
    return (assets ?? []).map(({uri}) => ({uri}));
  },

  isEmpty: async uri => new File(uri).size === 0,

  async redraw(uri, fileName) {
    if (!isPhoto(fileName)) return uri;
    const drawing = ImageManipulator.manipulate(uri);
    const held: {release(): void}[] = [drawing];
    const draw = async () => {
      const picture = await drawing.renderAsync();
      held.push(picture);
      return picture;
    };
    try {
      const {width, height} = await draw();
      if (Math.max(width, height) > LONGEST_SIDE) {
        drawing.resize(width > height ? {width: LONGEST_SIDE} : {height: LONGEST_SIDE});
      }
      const sent = await draw();
      return (await sent.saveAsync({format: SaveFormat.JPEG, compress: PHOTO_QUALITY})).uri;
    } finally {
      // Each holds up to 200 MB, and the next photo waits.
      for (const holder of held) holder.release();
    }
  },
};

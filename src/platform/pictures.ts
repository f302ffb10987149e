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
    const photo = await ImageManipulator.manipulate(uri).renderAsync();
    const {width, height} = photo;
    const smaller = width > height ? {width: LONGEST_SIDE} : {height: LONGEST_SIDE};
    const sent =
      Math.max(width, height) > LONGEST_SIDE
        ? await ImageManipulator.manipulate(photo).resize(smaller).renderAsync()
        : photo;
    const file = await sent.saveAsync({format: SaveFormat.JPEG, compress: PHOTO_QUALITY});
    // Each holds up to 200 MB, and the next photo waits.
    for (const picture of new Set([photo, sent])) picture.release();
    return file.uri;
  },
};

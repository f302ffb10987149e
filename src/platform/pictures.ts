import {File} from 'expo-file-system';
import {launchCameraAsync, launchImageLibraryAsync, requestCameraPermissionsAsync} from 'expo-image-picker';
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
};

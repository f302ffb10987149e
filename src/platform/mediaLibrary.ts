import * as Library from 'expo-media-library/legacy';
import type {MediaLibrary} from './types';

const PAGE = 80;

export const mediaLibrary: MediaLibrary = {
  async askAccess() {
    const {granted, accessPrivileges} = await Library.requestPermissionsAsync(false, ['photo']);
    if (!granted) return 'none';
    return accessPrivileges === 'limited' ? 'some' : 'all';
  },
  async photos(after) {
    const {assets, endCursor, hasNextPage} = await Library.getAssetsAsync({
      first: PAGE,
      after,
      mediaType: 'photo',
      sortBy: 'creationTime',
    });
    return {photos: assets.map(({id, uri}) => ({id, uri})), next: hasNextPage ? endCursor : undefined};
  },
  pickMore: () => Library.presentPermissionsPickerAsync(['photo']),
};

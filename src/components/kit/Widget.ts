import {PixelRatio} from 'react-native';
import {isFullUrl} from './values';

/** The kit's settings: the reference screen that styles are written for, and where named pictures lie. */
export const Widget = {
  targetWidth: 375,
  targetHeight: 677,
  pixelRatio: PixelRatio.get(),
  imageAsset: undefined as string | undefined,

  initResource(address: string) {
    if (isFullUrl(address)) Widget.imageAsset = address;
    else console.warn('Please set a valid BaseUrl');
    return Widget;
  },

  initReferenceScreen(width: number, height: number) {
    Widget.targetWidth = width;
    Widget.targetHeight = height;
    return Widget;
  },
};

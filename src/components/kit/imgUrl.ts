import type {ImageSourcePropType} from 'react-native';
import {isEmpty, isFullUrl} from './values';
import {Widget} from './Widget';

/** The source of a picture given by address, by name below the kit's picture address, or ready-made. */
export function imgUrl(value: string | ImageSourcePropType | null | undefined): ImageSourcePropType {
  if (isEmpty(value)) return {uri: value ?? undefined};
  if (typeof value !== 'string') return value;
  const isData = value.includes('data:') && value.includes(';base64');
  if (isData || isFullUrl(value) || value.startsWith('file:///')) return {uri: value};
  const name = /\.(png|jpg|jpeg)$/.test(value) ? value : `${value}.png`;
  if (!Widget.imageAsset) console.warn('No base address for images is set');
  return {uri: (Widget.imageAsset ?? '') + name};
}

import {Image, type ImageProps} from 'expo-image';
import {netAddress} from '@/platform/netAddress';

/** A picture of any kind, SVG included. All others are drawn with it. */
export function Picture({source, ...rest}: ImageProps) {
  const record = typeof source === 'object' && source && 'uri' in source ? source : undefined;
  const address = record?.uri && netAddress(record.uri);
  return <Image {...rest} source={address === record?.uri ? source : {...record, uri: address}} />;
}

import {Image, type ImageProps} from 'expo-image';
import {netAddress} from '@/platform/netAddress';

/**
 * A picture of any kind, SVG included. All others are drawn with it. One without a name says nothing: a browser would
 * read out its address.
 */
export function Picture({source, alt = '', accessibilityLabel = alt, ...rest}: ImageProps) {
  const record = typeof source === 'object' && source && 'uri' in source ? source : undefined;
  const address = record?.uri && netAddress(record.uri);
  return (
    <Image
      {...rest}
      accessibilityLabel={accessibilityLabel}
      source={address === record?.uri ? source : {...record, uri: address}}
    />
  );
}

import {type ReactNode, useState} from 'react';
import {type StyleProp, StyleSheet, View, type ViewStyle} from 'react-native';
import {Picture} from '@/components/Picture';
import {PICTURE_HOST} from '@/settings';

type Props = {
  /** Where it lies on the operator's picture host. */
  path: string;
  style?: StyleProp<ViewStyle>;
  /** Stands in its place until it has loaded, and when it can't be had. */
  children?: ReactNode;
};

/** A small picture that the operator of the mall keeps, and can change. */
export function HostPicture({path, style, children}: Props) {
  const [loaded, setLoaded] = useState<string>();
  return (
    <View aria-hidden style={style}>
      {loaded !== path && children}
      <Picture
        source={{uri: PICTURE_HOST + path}}
        contentFit="contain"
        onLoad={() => setLoaded(path)}
        style={StyleSheet.absoluteFill}
      />
    </View>
  );
}

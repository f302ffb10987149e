import {memo} from 'react';
import {StyleSheet, View} from 'react-native';
import {Icons} from '@/components/kit';
import {Picture} from '@/components/Picture';
import {Tappable} from '@/components/Tappable';
import {type Theme, useStyles} from '@/components/theme';
import type {Photo} from '@/platform/types';
import {formatMessage} from '@/services/text';

type Props = {
  photo: Photo;
  /** Where it stands in the list, from 1. */
  position: number;
  size: number;
  isChosen: boolean;
  onPress: (id: string) => void;
};

/** Drawn anew only when its own photo is chosen or given up. */
export const PhotoTile = memo(function PhotoTile({photo, position, size, isChosen, onPress}: Props) {
  const styles = useStyles(createStyles);
  return (
    <Tappable
      accessibilityRole="checkbox"
      accessibilityLabel={`${formatMessage({id: 'other.pic.sel'})} ${position}`}
      aria-checked={isChosen}
      onPress={() => onPress(photo.id)}
      style={{width: size, height: size}}
    >
      <Picture source={{uri: photo.uri}} recyclingKey={photo.id} contentFit="cover" style={styles.photo} />
      {isChosen && (
        <View style={styles.mark}>
          <Icons name="checkcircleo" size={26} color="#FFFFFF" />
        </View>
      )}
    </Tappable>
  );
});

const createStyles = ({colors}: Theme) =>
  StyleSheet.create({
    photo: {flex: 1, backgroundColor: colors.skeletonColor},
    mark: {position: 'absolute', right: 4, bottom: 4, borderRadius: 13, backgroundColor: colors.primary},
  });

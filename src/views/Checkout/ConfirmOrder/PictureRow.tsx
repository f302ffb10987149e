import {StyleSheet, Text, View} from 'react-native';
import {Icons} from '@/components/kit';
import {PreviewImage} from '@/components/PreviewImage';
import {Tappable} from '@/components/Tappable';
import {science, type Theme, useStyles} from '@/components/theme';
import type {DeliveryGroup} from './deliveryGroups';
import {piecesText} from './piecesText';

type Props = {group: DeliveryGroup; onPress: () => void};

/** Several goods in short: their pictures, and how many pieces. A tap shows them all. */
export function PictureRow({group, onPress}: Props) {
  const styles = useStyles(createStyles);
  return (
    <Tappable onPress={onPress} style={styles.row}>
      <View style={styles.pictures}>
        {group.pictures.map(picture => (
          <PreviewImage key={picture} source={picture} width={60} height={60} />
        ))}
      </View>
      <Text style={styles.count}>{piecesText(group.lines)}</Text>
      <Icons name="right" size={14} color={science.fonts.black4} />
    </Tappable>
  );
}

const createStyles = ({fonts, margins}: Theme) =>
  StyleSheet.create({
    row: {flexDirection: 'row', alignItems: 'center', gap: margins['margin-xxs'], minHeight: 60},
    pictures: {flex: 1, flexDirection: 'row', gap: margins['margin-xs'], overflow: 'hidden'},
    count: {fontSize: 13, color: fonts.black2},
  });

import {StyleSheet, Text, useWindowDimensions, View} from 'react-native';
import {Icons} from '@/components/kit';
import {science, type Theme, useStyles} from '@/components/theme';
import {type UploadEntry, UploadImage} from '@/components/UploadImage';

type Props = {
  caption: string;
  /** The side with the portrait, which lies at its right; the other has the emblem, at its left. */
  isFront?: boolean;
  photos: UploadEntry[];
  onChange: (photos: UploadEntry[]) => void;
};

/** One side of the identity card: its photo, or a drawing of what belongs there. */
export function CardSide({caption, isFront = false, photos, onChange}: Props) {
  const styles = useStyles(createStyles);
  // Narrower where the phone has no room for both sides and the gaps around them.
  const card = [styles.card, {width: Math.min(146, (useWindowDimensions().width - 56) / 2)}];
  return (
    <View style={styles.side}>
      <UploadImage label={caption} fileList={photos} onUploadChange={onChange} imageStyle={card}>
        <View style={[card, styles.sample, !isFront && styles.back]}>
          <View style={styles.lines}>
            <View style={[styles.line, styles.short]} />
            <View style={styles.line} />
            <View style={styles.line} />
          </View>
          <Icons
            type="feather"
            name={isFront ? 'user-check' : 'award'}
            size={32}
            color={science.colors.primary}
          />
          <View style={styles.camera}>
            <Icons name="camerao" size={16} color="#FFFFFF" />
          </View>
        </View>
      </UploadImage>
      <Text style={styles.caption}>{caption}</Text>
    </View>
  );
}

const createStyles = ({colors, fonts, margins, paddings}: Theme) =>
  StyleSheet.create({
    side: {flex: 1, alignItems: 'center', gap: margins['margin-xs']},
    card: {height: 91, borderRadius: 8},
    sample: {
      flexDirection: 'row',
      alignItems: 'center',
      // The lines fill the row; this is for the camera above them.
      justifyContent: 'center',
      gap: margins['margin-xs'],
      padding: paddings['padding-s'],
      backgroundColor: colors.primary_d,
    },
    back: {flexDirection: 'row-reverse'},
    lines: {flex: 1, gap: margins['margin-xs']},
    line: {height: 6, borderRadius: 3, backgroundColor: 'rgba(0, 169, 143, 0.2)'},
    short: {width: '60%'},
    camera: {
      position: 'absolute',
      width: 32,
      height: 32,
      alignItems: 'center',
      justifyContent: 'center',
      borderRadius: 16,
      backgroundColor: colors.primary,
    },
    caption: {fontSize: 12, lineHeight: 18, color: fonts.black2},
  });

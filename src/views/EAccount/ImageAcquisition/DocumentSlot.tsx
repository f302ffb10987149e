import {StyleSheet, Text, View} from 'react-native';
import {HostPicture} from '@/components/HostPicture';
import {Icons} from '@/components/kit';
import {science, type Theme, useStyles} from '@/components/theme';
import type {UploadItem} from '@/components/Upload';
import {UploadImage} from '@/components/UploadImage';

type Props = {
  caption: string;
  /** Shows how the document should lie, at the picture host. */
  sample: string;
  /** One of the two sides of an ID card, which stand side by side. */
  isCard: boolean;
  pictures: UploadItem[];
  onChange: (pictures: UploadItem[]) => void;
};

/** The place of one document: a frame to tap, then the picture that was taken of it. */
export function DocumentSlot({caption, sample, isCard, pictures, onChange}: Props) {
  const styles = useStyles(createStyles);
  return (
    <View style={isCard && styles.half}>
      <UploadImage label={caption} fileList={pictures} onUploadChange={onChange}>
        <View style={styles.frame}>
          <HostPicture path={sample} style={isCard ? styles.sample : styles.mark}>
            <Icons name={isCard ? 'camerao' : 'plus'} size={24} color={science.fonts.black3} />
          </HostPicture>
          <Text style={styles.caption}>{caption}</Text>
        </View>
      </UploadImage>
      {/* The frame has gone; the two sides still have to be told apart. */}
      {isCard && pictures.length > 0 && <Text style={styles.side}>{caption}</Text>}
    </View>
  );
}

const createStyles = ({colors, fonts, margins, paddings}: Theme) =>
  StyleSheet.create({
    half: {flex: 1},
    frame: {
      minHeight: 104,
      alignItems: 'center',
      justifyContent: 'center',
      gap: margins['margin-xs'],
      padding: paddings['padding-xs'],
      borderWidth: 1,
      borderStyle: 'dashed',
      borderColor: colors.line,
      borderRadius: 6,
      backgroundColor: colors.field,
    },
    sample: {alignSelf: 'stretch', height: 72, alignItems: 'center', justifyContent: 'center'},
    mark: {width: 24, height: 24},
    caption: {fontSize: 13, lineHeight: 18, textAlign: 'center', color: fonts.black3},
    side: {marginTop: margins['margin-xxs'], fontSize: 13, lineHeight: 18, color: fonts.black3},
  });

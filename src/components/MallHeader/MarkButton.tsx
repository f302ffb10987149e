import {StyleSheet, View} from 'react-native';
import {FrameText} from '@/components/FrameText';
import {PreviewImage} from '@/components/PreviewImage';
import {Tappable} from '@/components/Tappable';
import {type Theme, useStyles} from '@/components/theme';
import {HeaderIcon, type MarkName} from './HeaderIcon';

type Props = {
  label: string;
  /** The built-in drawing; without one the place stays empty. */
  mark?: MarkName;
  /** Address of a picture that takes the place of the drawing. */
  picture?: string;
  color: string;
  size?: number;
  /** Beside the mark, where the buyer should notice it. */
  caption?: string;
  hasDot?: boolean;
  onPress: () => void;
};

/** One of the small marks at the right end of a header. */
export function MarkButton({
  label,
  mark,
  picture,
  color,
  size = 20,
  caption,
  hasDot = false,
  onPress,
}: Props) {
  const styles = useStyles(createStyles);
  return (
    <Tappable
      accessibilityLabel={label}
      hitSlop={{top: 12, bottom: 12, left: 7, right: 7}}
      onPress={onPress}
      style={[styles.button, {minWidth: size, height: size}]}
      fade={0.6}
    >
      {picture ? (
        <PreviewImage source={picture} width={size} height={size} borderRadius={0} />
      ) : (
        mark && <HeaderIcon name={mark} color={color} size={size} />
      )}
      {caption && <FrameText style={[styles.caption, {color}]}>{caption}</FrameText>}
      {hasDot && <View testID="unread-dot" style={styles.dot} />}
    </Tappable>
  );
}

const createStyles = ({colors}: Theme) =>
  StyleSheet.create({
    button: {flexDirection: 'row', alignItems: 'center', marginLeft: 14},
    caption: {marginLeft: 2, fontSize: 12},
    dot: {
      position: 'absolute',
      top: -3,
      right: -3,
      width: 8,
      height: 8,
      borderRadius: 4,
      backgroundColor: colors.promotion,
    },
  });

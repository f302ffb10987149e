import type {ReactNode} from 'react';
import {type StyleProp, StyleSheet, Text, type TextStyle, View, type ViewStyle} from 'react-native';
import {PreviewImage} from '@/components/PreviewImage';
import {Tappable} from '@/components/Tappable';
import {type Theme, useStyles} from '@/components/theme';

type Props = {
  picture?: string;
  width: number;
  /** Without one the picture is a square. */
  height?: number;
  name?: string;
  nameStyle?: StyleProp<TextStyle>;
  /** Before the name, for example a label. */
  mark?: ReactNode;
  /** Where the whole card leads. */
  onPress?: () => void;
  style?: StyleProp<ViewStyle>;
  /** Below the name; the last of them stands at the card's foot. */
  children?: ReactNode;
};

/** A card of a list: its picture at the left, the name and what belongs to it at the right. */
export function PictureCard(props: Props) {
  const {picture, width, height = width, name, nameStyle, mark, onPress, style, children} = props;
  const styles = useStyles(createStyles);
  const content = (
    <>
      <PreviewImage source={picture} width={width} height={height} />
      <View style={styles.texts}>
        <View style={styles.head}>
          {mark}
          <Text numberOfLines={2} style={[styles.name, nameStyle]}>
            {name}
          </Text>
        </View>
        {children}
      </View>
    </>
  );
  if (!onPress) return <View style={[styles.card, style]}>{content}</View>;
  return (
    <Tappable accessibilityRole="link" onPress={onPress} style={[styles.card, style]}>
      {content}
    </Tappable>
  );
}

const createStyles = ({card, fonts, margins, paddings}: Theme) =>
  StyleSheet.create({
    card: {...card, flexDirection: 'row', gap: margins['margin-s'], padding: paddings['padding-s']},
    texts: {flex: 1, justifyContent: 'space-between', gap: margins['margin-xs']},
    head: {flexDirection: 'row', alignItems: 'flex-start', gap: 6},
    name: {flex: 1, fontSize: 14, lineHeight: 20, color: fonts.black1},
  });

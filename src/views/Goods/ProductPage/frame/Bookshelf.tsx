import {createContext, type ReactNode, useContext} from 'react';
import {
  type DimensionValue,
  type StyleProp,
  StyleSheet,
  type TextStyle,
  View,
  type ViewStyle,
} from 'react-native';
import {Icons} from '@/components/kit';
import {Tappable} from '@/components/Tappable';
import {TextOr} from '@/components/TextOr';
import {science, type Theme, useStyles} from '@/components/theme';

const LabelWidth = createContext<DimensionValue>('auto');

/** Facts, one below the other. Their labels are equally wide. */
export function Bookshelf({
  labelWidth = 'auto',
  children,
}: {
  labelWidth?: DimensionValue;
  children: ReactNode;
}) {
  return <LabelWidth value={labelWidth}>{children}</LabelWidth>;
}

type ItemProps = {
  label: string;
  content?: ReactNode;
  /** Shows an arrow: a tap leads on. */
  isLink?: boolean;
  labelStyle?: StyleProp<TextStyle>;
  customStyle?: StyleProp<ViewStyle>;
  onPress?: () => void;
};

function BookshelfItem({label, content, isLink = false, labelStyle, customStyle, onPress}: ItemProps) {
  const styles = useStyles(createStyles);
  const labelWidth = useContext(LabelWidth);
  const look = [styles.row, customStyle];
  const parts = (
    <>
      <TextOr style={[styles.label, {width: labelWidth}, labelStyle]}>{label}</TextOr>
      <View style={styles.content}>
        <TextOr style={styles.text}>{content}</TextOr>
      </View>
      {isLink && (
        <View style={styles.arrow}>
          <Icons name="right" size={12} color={science.fonts.black4} />
        </View>
      )}
    </>
  );
  if (!onPress) return <View style={look}>{parts}</View>;
  return (
    <Tappable onPress={onPress} fade={isLink ? undefined : 1} style={look}>
      {parts}
    </Tappable>
  );
}

Bookshelf.Item = BookshelfItem;

const createStyles = ({fonts, margins, paddings}: Theme) =>
  StyleSheet.create({
    row: {
      flexDirection: 'row',
      alignItems: 'center',
      gap: margins['margin-xs'],
      paddingVertical: paddings['padding-xs'],
    },
    label: {fontSize: 12, lineHeight: 18, color: fonts.black2},
    content: {flex: 1},
    arrow: {height: 18, justifyContent: 'center'},
    text: {fontSize: 12, lineHeight: 18, color: fonts.black1},
  });

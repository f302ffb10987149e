/*
 * Draws each record as a row with a left part and a right part, ruled off from the next. A record
 * either supplies plain values, which get the list's own styles, or render functions that take
 * over a side. Missing data leaves an empty list box.
 */
import type {ReactNode} from 'react';
import {type StyleProp, StyleSheet, type TextStyle, type ViewStyle} from 'react-native';
import {Text} from './Text';
import {theme} from './theme';
import {View} from './View';

export type ListRecord = {
  label?: string;
  labelStyle?: StyleProp<TextStyle>;
  /** Draws the label bold. */
  isTitle?: boolean;
  /** A smaller line below the label. */
  desc?: string;
  /** A picture before the label. */
  imageNode?: ReactNode;
  /** Draws the whole left part. */
  renderLabel?: () => ReactNode;
  /** What stands at the right. */
  extra?: ReactNode;
  extraStyle?: StyleProp<TextStyle>;
  /** Draws the whole right part. */
  renderExtra?: () => ReactNode;
  /** A tap on the right part. */
  onPress?: () => void;
};

export type ListProps = {
  /**
   * The line is drawn below every row but the last: of three records, positions 0 and 1 get it.
   */
  dataSource: ListRecord[] | null | undefined;
  /** Has no effect. */
  style?: StyleProp<ViewStyle>;
};

/** Rows of a label and its value. */
export const List = ({dataSource}: ListProps) => (
  <View style={styles.list}>
    {dataSource?.map((record, position) => (
      <View
        // biome-ignore lint/suspicious/noArrayIndexKey: a row is known by its position.
        key={position}
        justifyContent="space-between"
        alignItems="center"
        style={[styles.row, position < dataSource.length - 1 && styles.ruled]}
      >
        <Left record={record} />
        <Right record={record} />
      </View>
    ))}
  </View>
);

/**
 * The record's labelStyle comes before the list's styles, so it can add properties such as
 * alignment, but the list's colour and size win over it.
 */
function Left({record}: {record: ListRecord}) {
  const {label, labelStyle, isTitle, desc, imageNode, renderLabel} = record;
  const text = renderLabel ? (
    renderLabel()
  ) : (
    <View style={styles.texts}>
      <Text style={[labelStyle, styles.label, isTitle && styles.title]}>{label}</Text>
      {desc ? <Text style={styles.desc}>{desc}</Text> : null}
    </View>
  );
  // The picture is added around either kind of text, so it also stands before what renderLabel
  // returns.
  if (!imageNode) return text;
  return (
    <View style={styles.withPicture}>
      {imageNode}
      {text}
    </View>
  );
}

function Right({record}: {record: ListRecord}) {
  const {extra, extraStyle, renderExtra, onPress} = record;
  // Returning here bypasses the pressable view, so onPress and extraStyle have no effect together
  // with renderExtra; what it draws must handle its own taps.
  if (renderExtra) return renderExtra();
  return (
    <View onPress={onPress} activeOpacity={0.6} style={styles.right} textStyle={[extraStyle, styles.value]}>
      {extra}
    </View>
  );
}

/**
 * The value style also follows extraStyle, which therefore cannot change the colour or size of the
 * right part.
 */
const styles = StyleSheet.create({
  list: {width: '100%', flexDirection: 'column', backgroundColor: theme.list.bgColor},
  row: {width: '100%', minHeight: theme.list.minHeight, paddingHorizontal: theme.list.paddingHorizontal},
  ruled: {borderBottomWidth: theme.list.borderWidth, borderBottomColor: theme.list.borderColor},
  texts: {flexDirection: 'column', flexShrink: 1, paddingVertical: theme.size.paddingSmall},
  label: {color: theme.colors.font1, fontSize: theme.list.labelSize},
  title: {color: theme.colors.font1, fontWeight: '700'},
  desc: {marginTop: 4, color: theme.list.descColor, fontSize: theme.list.descSize},
  withPicture: {flex: 1, alignItems: 'center', gap: theme.size.marginSmall},
  right: {flexShrink: 1, marginLeft: theme.size.marginMiddle},
  value: {color: theme.colors.font2, fontSize: theme.list.labelSize},
});

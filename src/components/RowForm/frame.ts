import {StyleSheet, type ViewStyle} from 'react-native';
import {science} from '@/components/theme';

/** What the rows of all kinds have in common: the label at the left, the field at the right end. */
export const frame = (label: string, isLast: boolean) => ({
  labelText: label,
  labelStyle: styles.label,
  itemProps: {style: (isLast ? styles.last : undefined) as ViewStyle | undefined},
});

export const styles = StyleSheet.create({
  // A long English label leaves room for its field.
  label: {maxWidth: '50%', paddingVertical: 8},
  /** Beside the first of several lines. */
  topLabel: {maxWidth: '50%', paddingVertical: 8, alignSelf: 'flex-start'},
  last: {borderBottomWidth: 0},
  field: {textAlign: 'right'},
  pictures: {marginBottom: 12},
  end: {flex: 1, alignItems: 'center', justifyContent: 'flex-end', paddingVertical: 8, gap: 8},
  value: {flexShrink: 1, fontSize: 14, textAlign: 'right', color: science.fonts.black1},
  /** What the form only tells. */
  fixed: {color: science.fonts.black3},
  placeholder: {color: science.fonts.black4},
});

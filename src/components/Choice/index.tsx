import {isValidElement, type ReactNode} from 'react';
import {StyleSheet, Text, View} from 'react-native';
import {Tappable} from '@/components/Tappable';
import {type Theme, useStyles} from '@/components/theme';
import {CheckCircle} from './CheckCircle';

type Props = {
  role: 'checkbox' | 'radio';
  isChecked: boolean;
  color: string;
  size: number;
  disabled?: boolean;
  /** Without it the choice only shows a state, and a tap belongs to the row that it stands in. */
  onPress?: () => void;
  label?: ReactNode;
  accessibilityLabel?: string;
};

/** The circle and its label that check boxes and radio buttons share. */
export function Choice({
  role,
  isChecked,
  color,
  size,
  disabled = false,
  onPress,
  label,
  accessibilityLabel,
}: Props) {
  const styles = useStyles(createStyles);
  const spoken = {
    accessible: true,
    accessibilityRole: role,
    'aria-checked': isChecked,
    'aria-disabled': disabled,
    accessibilityLabel,
  };
  const content = (
    <>
      <CheckCircle isChecked={isChecked} color={color} size={size} disabled={disabled} />
      {isValidElement(label) || label === undefined ? (
        label
      ) : (
        <Text style={[styles.label, disabled && styles.disabledLabel]}>{label}</Text>
      )}
    </>
  );
  if (!onPress) {
    return (
      <View {...spoken} style={styles.row}>
        {content}
      </View>
    );
  }
  return (
    <Tappable {...spoken} disabled={disabled} hitSlop={11} onPress={onPress} style={styles.row} fade={0.6}>
      {content}
    </Tappable>
  );
}

const createStyles = ({fonts, margins}: Theme) =>
  StyleSheet.create({
    row: {flexDirection: 'row', alignItems: 'center'},
    label: {flexShrink: 1, marginLeft: margins['margin-xs'], fontSize: 12, color: fonts.black1},
    disabledLabel: {color: fonts.disabled},
  });

import {Fragment, type ReactNode} from 'react';
import {StyleSheet, Text, View} from 'react-native';
import {CheckCircle} from '@/components/Choice/CheckCircle';
import {Tappable} from '@/components/Tappable';
import {science, type Theme, useStyles} from '@/components/theme';

/** How one of the things to choose from shows. */
export type ChoiceOption = {
  /** Tells it from the others. */
  value: string | number;
  label: string;
  /** Beside the label, in grey: what is available. */
  extra?: string;
  /** A second line. */
  describe?: string;
  icon?: ReactNode;
  disabled?: boolean;
  /** Why it is disabled. */
  helper?: string;
  /** Rows that follow each other with the same group stand under its name. */
  group?: string;
};

export type ChoiceRowsProps<Row> = {
  rows: Row[];
  option: (row: Row) => ChoiceOption;
  value?: ChoiceOption['value'];
  onChoose: (row: Row) => void;
};

/** A column of things of which one is chosen. */
export function ChoiceRows<Row>({rows, option, value, onChoose}: ChoiceRowsProps<Row>) {
  const styles = useStyles(createStyles);
  const options = rows.map(option);
  return (
    <View accessibilityRole="radiogroup">
      {options.map((shown, index) => {
        const isChosen = shown.value === value;
        return (
          <Fragment key={shown.value}>
            {Boolean(shown.group) && shown.group !== options[index - 1]?.group && (
              <Text accessibilityRole="header" style={[styles.group, index > 0 && styles.nextGroup]}>
                {shown.group}
              </Text>
            )}
            <Tappable
              accessibilityRole="radio"
              aria-checked={isChosen}
              aria-disabled={shown.disabled}
              disabled={shown.disabled}
              onPress={() => onChoose(rows[index])}
              style={styles.row}
            >
              {shown.icon}
              <View style={styles.texts}>
                <Text style={[styles.label, shown.disabled && styles.disabled]}>
                  {shown.label}
                  {Boolean(shown.extra) && <Text style={styles.extra}>{`  ${shown.extra}`}</Text>}
                </Text>
                {Boolean(shown.describe) && <Text style={styles.describe}>{shown.describe}</Text>}
              </View>
              {shown.disabled && shown.helper ? (
                <Text style={styles.helper}>{shown.helper}</Text>
              ) : (
                <CheckCircle
                  isChecked={isChosen}
                  color={science.colors.primary}
                  size={20}
                  disabled={shown.disabled}
                />
              )}
            </Tappable>
          </Fragment>
        );
      })}
    </View>
  );
}

const createStyles = ({colors, fonts, margins, paddings}: Theme) =>
  StyleSheet.create({
    group: {
      paddingTop: paddings['padding-s'],
      paddingHorizontal: paddings['padding-m'],
      fontSize: 12,
      color: fonts.black3,
    },
    nextGroup: {marginTop: margins['margin-xs'], borderTopWidth: 1, borderTopColor: colors.border},
    row: {
      minHeight: 48,
      flexDirection: 'row',
      alignItems: 'center',
      gap: margins['margin-s'],
      paddingHorizontal: paddings['padding-m'],
      paddingVertical: paddings['padding-s'],
    },
    texts: {flex: 1, gap: margins['margin-xxs']},
    label: {fontSize: 14, lineHeight: 20, color: fonts.black1},
    disabled: {color: fonts.disabled},
    extra: {fontSize: 12, color: fonts.black3},
    describe: {fontSize: 12, lineHeight: 16, color: fonts.black3},
    helper: {maxWidth: '40%', fontSize: 12, textAlign: 'right', color: fonts.black3},
  });

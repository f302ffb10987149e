import {StyleSheet, View} from 'react-native';
import {FrameText} from '@/components/FrameText';
import {Tappable} from '@/components/Tappable';
import {type Theme, useStyles} from '@/components/theme';

type Props<Value> = {
  /** What is chosen, for people who listen to their phone. */
  label: string;
  options: readonly {label: string; value: Value}[];
  value?: Value | null;
  onChange: (value: Value) => void;
  /** From the left; beside a label they stand at the right end. */
  fromLeft?: boolean;
};

/** A few options side by side, of which one is chosen. */
export function OptionChips<Value extends string | number>(props: Props<Value>) {
  const {label, options, value, onChange, fromLeft = false} = props;
  const styles = useStyles(createStyles);
  return (
    <View
      accessibilityRole="radiogroup"
      accessibilityLabel={label}
      style={[styles.options, fromLeft && styles.fromLeft]}
    >
      {options.map(option => {
        const isChosen = option.value === value;
        return (
          <Tappable
            key={option.value}
            accessibilityRole="radio"
            aria-checked={isChosen}
            hitSlop={{top: 6, bottom: 6}}
            onPress={() => onChange(option.value)}
            style={[styles.option, isChosen && styles.chosen]}
          >
            <FrameText style={[styles.text, isChosen && styles.chosenText]}>{option.label}</FrameText>
          </Tappable>
        );
      })}
    </View>
  );
}

const createStyles = ({colors, fonts, margins, paddings}: Theme) =>
  StyleSheet.create({
    options: {
      flexShrink: 1,
      flexDirection: 'row',
      flexWrap: 'wrap',
      justifyContent: 'flex-end',
      gap: margins['margin-xs'],
    },
    fromLeft: {justifyContent: 'flex-start'},
    option: {
      minHeight: 32,
      justifyContent: 'center',
      paddingHorizontal: paddings['padding-s'],
      borderWidth: 1,
      borderRadius: 4,
      borderColor: colors.field,
      backgroundColor: colors.field,
    },
    chosen: {borderColor: colors.primary, backgroundColor: colors.primary_d},
    text: {fontSize: 14, color: fonts.black1},
    chosenText: {color: colors.primary},
  });

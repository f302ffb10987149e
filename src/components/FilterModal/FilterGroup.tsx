import {StyleSheet, Text, View} from 'react-native';
import {FrameText} from '@/components/FrameText';
import {cellWidth} from '@/components/Grid/cellWidth';
import {Tappable} from '@/components/Tappable';
import {type Theme, useStyles} from '@/components/theme';

export type FilterValue = string | number;

type Props<Value extends FilterValue> = {
  title?: string;
  dataSource: {name: string; value: Value}[] | null | undefined;
  column?: number;
  /** The option to highlight, or several where more than one can be chosen. */
  value?: Value | readonly Value[];
  onClick?: (value: Value) => void;
};

/** Options to choose from, in columns. */
export function FilterGroup<Value extends FilterValue>({
  title = '',
  dataSource,
  column = 3,
  value: chosen,
  onClick,
}: Props<Value>) {
  const styles = useStyles(createStyles);
  const isOneOfMany = !Array.isArray(chosen);
  return (
    <View style={title === '' && styles.untitled}>
      {title !== '' && (
        <Text accessibilityRole="header" style={styles.title}>
          {title}
        </Text>
      )}
      <View accessibilityRole={isOneOfMany ? 'radiogroup' : undefined} style={styles.options}>
        {dataSource?.map(({name, value}) => {
          const isChosen = Array.isArray(chosen) ? chosen.includes(value) : value === chosen;
          return (
            <View key={value} style={[styles.cell, {width: cellWidth(column)}]}>
              <Tappable
                accessibilityRole={isOneOfMany ? 'radio' : 'checkbox'}
                aria-checked={isChosen}
                onPress={() => onClick?.(value)}
                style={[styles.option, isChosen && styles.chosen]}
                fade={0.6}
              >
                <FrameText style={[styles.name, isChosen && styles.chosenName]}>{name}</FrameText>
              </Tappable>
            </View>
          );
        })}
      </View>
    </View>
  );
}

const createStyles = ({colors, fonts, margins, paddings}: Theme) =>
  StyleSheet.create({
    untitled: {paddingTop: paddings['padding-s']},
    title: {
      fontSize: 14,
      fontWeight: '500',
      color: fonts.black1,
      marginTop: margins['margin-m'],
      marginBottom: margins['margin-xs'],
      marginHorizontal: margins['margin-xxs'],
    },
    options: {flexDirection: 'row', flexWrap: 'wrap'},
    cell: {padding: paddings['padding-xxs']},
    option: {
      flexGrow: 1,
      minHeight: 36,
      justifyContent: 'center',
      paddingHorizontal: paddings['padding-xxs'],
      paddingVertical: paddings['padding-xxs'],
      borderRadius: 4,
      backgroundColor: colors.border,
    },
    chosen: {backgroundColor: colors.primary_d},
    name: {fontSize: 12, lineHeight: 16, textAlign: 'center', color: fonts.black2},
    chosenName: {color: colors.primary},
  });

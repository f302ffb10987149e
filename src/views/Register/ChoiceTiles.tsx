import {StyleSheet, Text, View} from 'react-native';
import {Icons} from '@/components/kit';
import {Tappable} from '@/components/Tappable';
import {science, type Theme, useStyles} from '@/components/theme';

type Props = {
  /** What is chosen. */
  label: string;
  options: {id: number; name: string}[];
  chosen: number | undefined;
  onChoose: (id: number) => void;
  hasPicture?: boolean;
};

/** Tiles, two in a row, of which one is chosen. */
export function ChoiceTiles({label, options, chosen, onChoose, hasPicture = false}: Props) {
  const styles = useStyles(createStyles);
  return (
    <View accessibilityRole="radiogroup" accessibilityLabel={label} style={styles.tiles}>
      {options.map(({id, name}) => {
        const isChosen = id === chosen;
        return (
          <Tappable
            key={id}
            accessibilityRole="radio"
            aria-checked={isChosen}
            onPress={() => onChoose(id)}
            style={[styles.tile, hasPicture && styles.high, isChosen && styles.chosen]}
          >
            {hasPicture && (
              <View style={styles.picture}>
                <Icons name="user" size={40} color={science.colors.primary} />
              </View>
            )}
            <Text style={[styles.name, isChosen && styles.chosenName]}>{name}</Text>
          </Tappable>
        );
      })}
    </View>
  );
}

const createStyles = ({colors, fonts, margins, paddings}: Theme) =>
  StyleSheet.create({
    tiles: {
      flexDirection: 'row',
      flexWrap: 'wrap',
      justifyContent: 'space-between',
      rowGap: margins['margin-s'],
    },
    tile: {
      width: '48%',
      minHeight: 52,
      alignItems: 'center',
      justifyContent: 'center',
      gap: margins['margin-s'],
      padding: paddings['padding-s'],
      borderWidth: 1,
      borderRadius: 8,
      borderColor: colors.border,
      backgroundColor: colors.border,
    },
    high: {paddingVertical: paddings['padding-l']},
    chosen: {borderColor: colors.primary, backgroundColor: colors.primary_d},
    picture: {
      width: 80,
      height: 80,
      alignItems: 'center',
      justifyContent: 'center',
      borderRadius: 40,
      backgroundColor: colors.background,
    },
    name: {fontSize: 14, lineHeight: 20, textAlign: 'center', color: fonts.black1},
    chosenName: {fontWeight: '500', color: colors.primary},
  });

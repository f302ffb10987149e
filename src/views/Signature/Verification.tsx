import {StyleSheet, Text, View} from 'react-native';
import {CheckCircle} from '@/components/Choice/CheckCircle';
import {Tappable} from '@/components/Tappable';
import {science, type Theme, useStyles} from '@/components/theme';
import {formatMessage} from '@/services/text';
import {METHODS, type MethodKey} from './verificationMethods';

type Props<Key> = {methods: readonly Key[]; value: Key; onSelect: (method: Key) => void};

/** Chinese and Korean letters are as wide as two Latin ones. */
const isLong = (word: string) => word.replace(/[^\p{Script=Latin} ]/gu, '  ').length > 7;

/** The ways to prove who applies, one card each. */
export function Verification<Key extends MethodKey>({methods, value, onSelect}: Props<Key>) {
  const styles = useStyles(createStyles);
  return (
    <View accessibilityRole="radiogroup" style={styles.list}>
      {methods.map(key => {
        const {type, name, summary, color} = METHODS[key];
        const isChosen = key === value;
        const word = formatMessage({id: type});
        return (
          <Tappable
            key={key}
            accessibilityRole="radio"
            aria-checked={isChosen}
            onPress={() => onSelect(key)}
            style={[styles.card, isChosen && styles.chosen]}
          >
            <View style={[styles.square, {backgroundColor: `${color}33`}]}>
              <Text allowFontScaling={false} style={[styles.type, isLong(word) && styles.longType, {color}]}>
                {word}
              </Text>
            </View>
            <View style={styles.texts}>
              <Text style={styles.name}>{formatMessage({id: name})}</Text>
              <Text style={styles.summary}>{formatMessage({id: summary})}</Text>
            </View>
            {isChosen && <CheckCircle isChecked color={science.colors.primary} size={20} />}
          </Tappable>
        );
      })}
    </View>
  );
}

const createStyles = ({colors, fonts, margins, paddings}: Theme) =>
  StyleSheet.create({
    list: {gap: margins['margin-s']},
    card: {
      flexDirection: 'row',
      alignItems: 'center',
      gap: margins['margin-s'],
      padding: paddings['padding-s'],
      borderWidth: 1,
      borderRadius: 8,
      borderColor: colors.line,
    },
    chosen: {borderColor: colors.primary},
    square: {
      width: 72,
      height: 72,
      borderRadius: 8,
      alignItems: 'center',
      justifyContent: 'center',
      padding: 4,
    },
    type: {fontSize: 18, fontWeight: '500', textAlign: 'center'},
    longType: {fontSize: 12, lineHeight: 16},
    texts: {flex: 1, gap: margins['margin-xxs']},
    name: {fontSize: 14, lineHeight: 20, fontWeight: 'bold', color: fonts.black1},
    summary: {fontSize: 12, lineHeight: 18, color: fonts.black3},
  });

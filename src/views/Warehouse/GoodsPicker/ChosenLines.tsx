import type {ReactNode} from 'react';
import {StyleSheet, Text, View} from 'react-native';
import {BottomBar} from '@/components/BottomBar';
import {CheckCircle} from '@/components/Choice/CheckCircle';
import {InputScrollView} from '@/components/kit';
import {Nothing} from '@/components/Loaded';
import {Tappable} from '@/components/Tappable';
import {science, type Theme, useStyles} from '@/components/theme';
import {formatMessage} from '@/services/text';
import type {Picking} from './usePicking';

type Props<Goods, Line> = {
  picking: Picking<Goods, Line>;
  keyOf: (line: Line) => number;
  nameOf: (line: Line) => string;
  fields: (line: Line, change: (line: Line) => void, lines: Line[]) => ReactNode;
  onBack: () => void;
  onConfirm: () => void;
};

/** The lines, each with what is to be entered. One that isn't ticked stays here and goes no further. */
export function ChosenLines<Goods, Line>({picking, keyOf, nameOf, fields, ...actions}: Props<Goods, Line>) {
  const styles = useStyles(createStyles);
  const {lines, isKept, toggleKept, change} = picking;
  return (
    <View style={styles.page}>
      {lines.length ? (
        <InputScrollView>
          <View style={styles.list}>
            {lines.map(line => (
              <View key={keyOf(line)} style={styles.line}>
                <Tappable
                  accessibilityRole="checkbox"
                  aria-checked={isKept(line)}
                  onPress={() => toggleKept(keyOf(line))}
                  style={styles.head}
                >
                  <CheckCircle isChecked={isKept(line)} color={science.colors.primary} size={18} />
                  <Text numberOfLines={1} style={styles.name}>
                    {nameOf(line)}
                  </Text>
                </Tappable>
                {fields(line, change, lines)}
              </View>
            ))}
          </View>
        </InputScrollView>
      ) : (
        <Nothing fills />
      )}
      <BottomBar
        buttons={[
          {label: formatMessage({id: 'stockSellStorage.shangyibu'}), plain: true, onPress: actions.onBack},
          {label: formatMessage({id: 'stockSellStorage.queding'}), onPress: actions.onConfirm},
        ]}
      />
    </View>
  );
}

const createStyles = ({card, colors, fonts, margins, paddings}: Theme) =>
  StyleSheet.create({
    page: {flex: 1, backgroundColor: colors.border},
    list: {gap: margins['margin-xs'], padding: paddings['padding-xs']},
    line: {...card, paddingHorizontal: paddings['padding-s']},
    head: {minHeight: 48, flexDirection: 'row', alignItems: 'center', gap: margins['margin-s']},
    name: {flex: 1, fontSize: 14, fontWeight: '600', color: fonts.black1},
  });

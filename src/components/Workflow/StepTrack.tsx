import {useRef} from 'react';
import {type LayoutChangeEvent, ScrollView, StyleSheet, Text, View} from 'react-native';
import {type Theme, useStyles} from '@/components/theme';

/** The least width of a step. */
const STEP = 90;

type Props = {steps: {name: string; role?: string | null; isDone: boolean}[]};

/** The steps of a document from left to right, and how far it has come. */
export function StepTrack({steps}: Props) {
  const styles = useStyles(createStyles);
  const scroller = useRef<ScrollView>(null);
  const next = steps.findIndex(({isDone}) => !isDone);
  // What comes next stands in sight, with what was done last beside it.
  const show = ({nativeEvent}: LayoutChangeEvent) =>
    scroller.current?.scrollTo({x: nativeEvent.layout.x - STEP, animated: false});
  return (
    <ScrollView ref={scroller} horizontal showsHorizontalScrollIndicator={false}>
      {steps.map(({name, role, isDone}, position) => (
        // biome-ignore lint/suspicious/noArrayIndexKey: two steps may have one name.
        <View key={position} onLayout={position === next ? show : undefined} style={styles.step}>
          <View style={styles.track}>
            <View style={[styles.dot, !isDone && styles.ahead]} />
            {position < steps.length - 1 && <View style={[styles.bar, !isDone && styles.ahead]} />}
          </View>
          <Text style={styles.name}>{name}</Text>
          {Boolean(role) && <Text style={styles.role}>{role}</Text>}
        </View>
      ))}
    </ScrollView>
  );
}

const createStyles = ({colors, fonts, margins, paddings}: Theme) =>
  StyleSheet.create({
    step: {minWidth: STEP, paddingBottom: paddings['padding-xs']},
    track: {flexDirection: 'row', alignItems: 'center', marginBottom: margins['margin-xs']},
    dot: {width: 8, height: 8, borderRadius: 4, backgroundColor: colors.primary},
    bar: {flex: 1, height: 2, backgroundColor: colors.primary},
    ahead: {backgroundColor: colors.line},
    name: {marginRight: margins['margin-s'], fontSize: 12, lineHeight: 18, color: fonts.black1},
    role: {marginRight: margins['margin-s'], fontSize: 12, lineHeight: 18, color: fonts.black3},
  });

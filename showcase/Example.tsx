import type {ReactNode} from 'react';
import {StyleSheet, Text, View} from 'react-native';
import {science, spacing} from '@/components/theme';

/** One state of a widget under its name. `flush` lets it reach the edges of the screen. */
export function Example({name, flush, children}: {name: string; flush?: boolean; children: ReactNode}) {
  return (
    <View style={styles.example}>
      <Text style={styles.name}>{name}</Text>
      <View style={[styles.stage, flush && styles.flush]}>{children}</View>
    </View>
  );
}

const styles = StyleSheet.create({
  example: {marginBottom: spacing['margin-m']},
  name: {
    fontSize: 12,
    color: science.fonts.black3,
    paddingHorizontal: spacing['padding-m'],
    marginBottom: spacing['margin-xs'],
  },
  stage: {padding: spacing['padding-m'], backgroundColor: '#FFFFFF'},
  flush: {padding: 0},
});

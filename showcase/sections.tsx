import {type ComponentType, lazy} from 'react';
import {StyleSheet, Text} from 'react-native';
import {science, spacing} from '@/components/theme';

/** What a file of `sections` gives: its heading, and as default the examples under it. */
type SectionFile = {title: string; default: ComponentType};

type Context = {keys(): string[]; (path: string): Promise<SectionFile>};
declare const require: {context(folder: string, deep: boolean, names: RegExp, mode: 'lazy'): Context};

const files = require.context('./sections', false, /\.tsx$/, 'lazy');

/** Each section loads by itself, so that one which does not build leaves the others alone. */
export const sections = files.keys().map(path => ({
  name: path.replace(/^\.\/|\.tsx$/g, ''),
  Section: lazy(async () => {
    const {title, default: Examples} = await files(path);
    return {
      default: () => (
        <>
          <Text accessibilityRole="header" style={styles.title}>
            {title}
          </Text>
          <Examples />
        </>
      ),
    };
  }),
}));

const styles = StyleSheet.create({
  title: {
    fontSize: 20,
    fontWeight: '600',
    color: science.fonts.black1,
    padding: spacing['padding-m'],
  },
});

import {Children, type ReactNode} from 'react';
import {StyleSheet} from 'react-native';

/** Panes with something in them take the rest of the page; pages also use tabs as a bar alone, over a list of their own. */
export const roomFor = (panes: ReactNode[]) =>
  panes.some(pane => Children.toArray(pane).length > 0) && styles.rest;

const styles = StyleSheet.create({rest: {flexGrow: 1, flexShrink: 1}});

import {createContext, type ReactNode, useContext, useMemo} from 'react';
import {StyleSheet, View} from 'react-native';
import {type EdgeInsets, SafeAreaInsetsContext} from 'react-native-safe-area-context';
import {type Theme, useStyles} from '@/components/theme';

/** What the phone's own bars cover of the screen, whatever room the page around has made for them. */
const ScreenInsets = createContext<EdgeInsets | null>(null);

/**
 * Lifts a page, or what else stands at the lower edge of the screen, above the phone's own bar. Within, no inset is left
 * at the bottom, so that nothing makes room for the bar a second time.
 */
export function AboveBottomBar({children}: {children: ReactNode}) {
  const styles = useStyles(createStyles);
  const insets = useContext(SafeAreaInsetsContext);
  const screenInsets = useContext(ScreenInsets) ?? insets;
  const within = useMemo(() => insets && {...insets, bottom: 0}, [insets]);
  return (
    <ScreenInsets value={screenInsets}>
      <SafeAreaInsetsContext value={within}>{children}</SafeAreaInsetsContext>
      <View style={[styles.room, {height: insets?.bottom ?? 0}]} />
    </ScreenInsets>
  );
}

/** A window above the page reaches down to the edge of the screen again, also when the page itself does not. */
export function WindowInsets({children}: {children: ReactNode}) {
  const insets = useContext(SafeAreaInsetsContext);
  const screenInsets = useContext(ScreenInsets);
  return <SafeAreaInsetsContext value={screenInsets ?? insets}>{children}</SafeAreaInsetsContext>;
}

const createStyles = ({colors}: Theme) => StyleSheet.create({room: {backgroundColor: colors.background}});

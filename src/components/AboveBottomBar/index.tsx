import {type ReactNode, useContext, useMemo} from 'react';
import {StyleSheet, View} from 'react-native';
import {SafeAreaInsetsContext} from 'react-native-safe-area-context';
import {type Theme, useStyles} from '@/components/theme';

/**
 * Lifts what stands at the lower edge of the screen above the phone's own bar. Within, no inset is left at the bottom,
 * so that nothing makes room for the bar a second time.
 */
export function AboveBottomBar({children}: {children: ReactNode}) {
  const styles = useStyles(createStyles);
  const insets = useContext(SafeAreaInsetsContext);
  const within = useMemo(() => insets && {...insets, bottom: 0}, [insets]);
  return (
    <>
      <SafeAreaInsetsContext value={within}>{children}</SafeAreaInsetsContext>
      <View style={[styles.room, {height: insets?.bottom ?? 0}]} />
    </>
  );
}

const createStyles = ({colors}: Theme) => StyleSheet.create({room: {backgroundColor: colors.background}});

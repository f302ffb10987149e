import {StyleSheet, View} from 'react-native';
import {Header} from '@/components/Header';
import {Nothing} from '@/components/Loaded';
import {type Theme, useStyles} from '@/components/theme';

/** Stands for a page that was opened without what it needs. */
export default function NothingAsked() {
  const styles = useStyles(createStyles);
  return (
    <View style={styles.page}>
      <Header statusBar />
      <Nothing fills />
    </View>
  );
}

const createStyles = ({colors}: Theme) =>
  StyleSheet.create({page: {flex: 1, backgroundColor: colors.background}});

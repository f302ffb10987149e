import {useNavigation, useRoute} from '@react-navigation/native';
import {StyleSheet, Text, View} from 'react-native';
import {Header} from '@/components/Header';
import {type Theme, useStyles} from '@/components/theme';

/** Stands in for a page that is still to come. */
export function UnbuiltPage() {
  const styles = useStyles(createStyles);
  const {name} = useRoute();
  const isTab = useNavigation().getState()?.type === 'tab';
  return (
    <View style={styles.page}>
      <Header title={name} statusBar hasLeft={!isTab} />
      <View style={styles.body}>
        <Text style={styles.text}>{name}</Text>
      </View>
    </View>
  );
}

const createStyles = (theme: Theme) =>
  StyleSheet.create({
    page: {flex: 1, backgroundColor: theme.colors.background},
    body: {flex: 1, alignItems: 'center', justifyContent: 'center'},
    text: {fontSize: 16, color: theme.fonts.black3},
  });

import {StyleSheet, View} from 'react-native';
import {AppButton} from '@/components/AppButton';
import {Empty} from '@/components/Empty';
import {type Theme, useStyles} from '@/components/theme';
import {usePageNavigation} from '@/services/navigation';
import {formatMessage} from '@/services/text';

/** Stands in place of the goods that nobody has looked at. */
export function NoVisits({isLoggedIn}: {isLoggedIn: boolean}) {
  const styles = useStyles(createStyles);
  const navigation = usePageNavigation();
  return (
    <View style={styles.block}>
      <Empty description={formatMessage({id: isLoggedIn ? 'mine.word.message2' : 'mine.word.message1'})} />
      <AppButton
        type="primary"
        round
        onPress={() => navigation.navigate(isLoggedIn ? 'StocksSourcingIndex' : 'Login')}
      >
        {formatMessage({id: isLoggedIn ? 'mine.word.message4' : 'mine.word.message3'})}
      </AppButton>
    </View>
  );
}

const createStyles = ({margins}: Theme) =>
  StyleSheet.create({
    block: {flexGrow: 1, alignItems: 'center', justifyContent: 'center', gap: margins['margin-s']},
  });

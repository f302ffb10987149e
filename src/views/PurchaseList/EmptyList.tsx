import {observer} from 'mobx-react-lite';
import {StyleSheet, View} from 'react-native';
import {AppButton} from '@/components/AppButton';
import {Empty} from '@/components/Empty';
import {NetworkRetry} from '@/components/NetworkRetry';
import {SkeletonBlock} from '@/components/SkeletonBlock';
import {type Theme, useStyles} from '@/components/theme';
import {usePageNavigation} from '@/services/navigation';
import {formatMessage} from '@/services/text';
import {useList} from './ListContext';

/** What stands in place of the lines: they are on their way, could not be had, or there are none. */
export const EmptyList = observer(function EmptyList({isLoggedIn}: {isLoggedIn: boolean}) {
  const styles = useStyles(createStyles);
  const navigation = usePageNavigation();
  const list = useList();
  if (isLoggedIn && list.phase === 'loading') return <Waiting />;
  if (isLoggedIn && list.phase === 'failed') return <NetworkRetry isTimeout onRetry={list.load} />;
  return (
    <View style={styles.empty}>
      <Empty
        description={formatMessage({id: isLoggedIn ? 'payOrder.empty-commodity' : 'payOrder.un-login'})}
      />
      <AppButton
        type="primary"
        round
        onPress={() => navigation.navigate(isLoggedIn ? 'StocksSourcingIndex' : 'Login')}
      >
        {formatMessage({id: isLoggedIn ? 'payOrder.jump-stroll' : 'payOrder.jump-login'})}
      </AppButton>
    </View>
  );
});

function Waiting() {
  const styles = useStyles(createStyles);
  return (
    <View style={styles.waiting}>
      {[1, 2].map(card => (
        <SkeletonBlock.Card key={card} row={3} />
      ))}
    </View>
  );
}

const createStyles = ({margins}: Theme) =>
  StyleSheet.create({
    empty: {flexGrow: 1, alignItems: 'center', justifyContent: 'center', gap: margins['margin-s']},
    waiting: {gap: margins['margin-xs'], margin: margins['margin-xs']},
  });

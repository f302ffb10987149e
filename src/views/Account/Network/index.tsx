import {fetch as fetchNetworkState} from '@react-native-community/netinfo';
import {StyleSheet, View} from 'react-native';
import {Header} from '@/components/Header';
import {Toast} from '@/components/kit';
import {NetworkRetry} from '@/components/NetworkRetry';
import {type Theme, useStyles} from '@/components/theme';
import {usePageNavigation} from '@/services/navigation';
import {formatMessage} from '@/services/text';

/** Tells that the network is down, and leads back once it is up again. */
export default function Network() {
  const styles = useStyles(createStyles);
  const navigation = usePageNavigation();

  async function retry() {
    const {isConnected} = await fetchNetworkState();
    if (isConnected) navigation.goBack();
    else Toast.show(formatMessage({id: 'mine.word.message12'}));
  }

  return (
    <View style={styles.page}>
      <Header statusBar />
      <View style={styles.upperPart}>
        <NetworkRetry isTimeout onRetry={retry} />
      </View>
    </View>
  );
}

const createStyles = ({colors}: Theme) =>
  StyleSheet.create({page: {flex: 1, backgroundColor: colors.background}, upperPart: {height: '60%'}});

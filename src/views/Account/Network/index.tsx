import {fetch as fetchNetworkState} from '@react-native-community/netinfo';
import {StyleSheet, View} from 'react-native';
import {Toast} from '@/components/kit';
import {NetworkRetry} from '@/components/NetworkRetry';
import {Page} from '@/components/Page';
import {usePageNavigation} from '@/services/navigation';
import {formatMessage} from '@/services/text';

/** Tells that the network is down, and leads back once it is up again. */
export default function Network() {
  const navigation = usePageNavigation();

  async function retry() {
    const {isConnected} = await fetchNetworkState();
    if (isConnected) navigation.goBack();
    else Toast.show(formatMessage({id: 'mine.word.message12'}));
  }

  return (
    <Page isWhite>
      <View style={styles.upperPart}>
        <NetworkRetry isTimeout onRetry={retry} />
      </View>
    </Page>
  );
}

const styles = StyleSheet.create({upperPart: {height: '60%'}});

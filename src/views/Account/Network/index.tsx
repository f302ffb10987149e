import {fetch as fetchNetworkState} from '@react-native-community/netinfo';
import {StyleSheet, Text, View} from 'react-native';
import {Header} from '@/components/Header';
import {Button, Toast} from '@/components/kit';
import {NoNetworkIcon} from '@/components/NetworkRetry/NoNetworkIcon';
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
      <View style={styles.body}>
        <NoNetworkIcon />
        <Text accessibilityRole="header" style={styles.title}>
          {formatMessage({id: 'mine.word.message13'})}
        </Text>
        <Text style={styles.hint}>{formatMessage({id: 'mine.word.message14'})}</Text>
        <Button onPress={retry} style={styles.button}>
          {formatMessage({id: 'mine.word.message15'})}
        </Button>
      </View>
    </View>
  );
}

const createStyles = ({colors, fonts, margins, paddings}: Theme) =>
  StyleSheet.create({
    page: {flex: 1, backgroundColor: colors.background},
    body: {alignItems: 'center', paddingTop: 80, paddingHorizontal: paddings['padding-l']},
    title: {marginTop: margins['margin-m'], fontSize: 16, color: fonts.black1},
    hint: {marginTop: margins['margin-xs'], fontSize: 12, textAlign: 'center', color: fonts.black3},
    button: {
      alignSelf: 'center',
      minWidth: 112,
      minHeight: 40,
      marginTop: margins['margin-l'],
      borderRadius: 20,
      fontSize: 14,
      backgroundColor: colors.primary,
    },
  });

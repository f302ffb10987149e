import {StyleSheet, View} from 'react-native';
import {PaymentHeader} from '@/components/Payment';
import {type Theme, useStyles} from '@/components/theme';
import {WebContent} from '@/components/WebContent';
import type {PageProps} from '@/services/navigation';
import type {PaymentParams} from '../routes';

/** A payment page on the web. It doesn't tell what came of the payment. */
export default function PayWebView({route}: PageProps<PaymentParams, 'PayWebView'>) {
  const styles = useStyles(createStyles);
  const {url, title, orderId} = route.params;
  return (
    <View style={styles.page}>
      <PaymentHeader title={title} orderId={orderId} />
      <WebContent url={url} title={title} />
    </View>
  );
}

const createStyles = ({colors}: Theme) =>
  StyleSheet.create({page: {flex: 1, backgroundColor: colors.border}});

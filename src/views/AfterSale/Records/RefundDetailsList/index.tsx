import {ScrollView, StyleSheet, View} from 'react-native';
import type {RefundLine} from '@/api/types/afterSale';
import {Header} from '@/components/Header';
import {Nothing} from '@/components/Loaded';
import {type Theme, useStyles} from '@/components/theme';
import {formatMessage} from '@/services/text';
import {RefundLineList} from '../../Refunds/RefundLineList';

/** What has been paid back for the goods of an application, line by line. */
export default function RefundDetailsList({route}: {route: {params: {data?: RefundLine[]}}}) {
  const styles = useStyles(createStyles);
  const lines = route.params.data ?? [];
  return (
    <View style={styles.page}>
      <Header statusBar title={formatMessage({id: 'shop.receipt.refundDetail'})} />
      <ScrollView contentContainerStyle={styles.lines}>
        {lines.length ? <RefundLineList lines={lines} /> : <Nothing fills />}
      </ScrollView>
    </View>
  );
}

const createStyles = ({colors, paddings}: Theme) =>
  StyleSheet.create({
    page: {flex: 1, backgroundColor: colors.border},
    lines: {flexGrow: 1, padding: paddings['padding-xs']},
  });

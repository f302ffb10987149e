import {ScrollView, StyleSheet} from 'react-native';
import type {RefundLine} from '@/api/types/afterSale';
import {Nothing} from '@/components/Loaded';
import {Page} from '@/components/Page';
import {type Theme, useStyles} from '@/components/theme';
import {formatMessage} from '@/services/text';
import {RefundLineList} from '../../Refunds/RefundLineList';

/** What has been paid back for the goods of an application, line by line. */
export default function RefundDetailsList({route}: {route: {params: {data?: RefundLine[]}}}) {
  const styles = useStyles(createStyles);
  const lines = route.params.data ?? [];
  return (
    <Page title={formatMessage({id: 'shop.receipt.refundDetail'})}>
      <ScrollView contentContainerStyle={styles.lines}>
        {lines.length ? <RefundLineList lines={lines} /> : <Nothing fills />}
      </ScrollView>
    </Page>
  );
}

const createStyles = ({paddings}: Theme) =>
  StyleSheet.create({
    lines: {flexGrow: 1, padding: paddings['padding-xs']},
  });

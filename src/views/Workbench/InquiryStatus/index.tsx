import {StyleSheet, View} from 'react-native';
import type {InquiryRecord, QuotationRecord} from '@/api/types/inquiry';
import {Header} from '@/components/Header';
import {science, type Theme, useStyles} from '@/components/theme';
import {formatMessage} from '@/services/text';
import {quotationWays, requestWays, StatusTabs} from '../quotes/StatusTabs';

type Props = {
  route:
    | {name: 'StatusLayout'; params: {dataSoucre: InquiryRecord}}
    | {name: 'StatusInquiryQuotatioLayout'; params: {dataSoucre: QuotationRecord}};
};

/** How far the request for quotation, or the quotation, has come that is open below. */
export default function InquiryStatus({route}: Props) {
  const styles = useStyles(createStyles);
  const ways =
    route.name === 'StatusLayout'
      ? requestWays(route.params.dataSoucre)
      : quotationWays(route.params.dataSoucre);
  return (
    <View style={styles.page}>
      <Header
        statusBar
        backgroundColor={science.colors.primary}
        title={formatMessage({id: 'workbench.shenpizhuangtai'})}
      />
      <StatusTabs ways={ways} />
    </View>
  );
}

const createStyles = ({colors}: Theme) =>
  StyleSheet.create({page: {flex: 1, backgroundColor: colors.border}});

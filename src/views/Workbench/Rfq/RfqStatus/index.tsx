import {StyleSheet, View} from 'react-native';
import {PublicApi} from '@/api';
import {Header} from '@/components/Header';
import {Loaded} from '@/components/Loaded';
import {science, type Theme, useStyles} from '@/components/theme';
import {formatMessage} from '@/services/text';
import {useLoaded} from '@/services/useLoaded';
import {requestWays, StatusTabs} from '../../quotes/StatusTabs';

/** How far a request for quotation has come. */
export default function RfqStatus({route: {params}}: {route: {params: {id: number}}}) {
  const {id} = params;
  const styles = useStyles(createStyles);
  const request = useLoaded(() => PublicApi.getTransactionMobileInquiryListDetails({id}), [id]);
  return (
    <View style={styles.page}>
      <Header
        statusBar
        backgroundColor={science.colors.primary}
        title={formatMessage({id: 'workbench.shenhezhuangtai'})}
      />
      <Loaded of={request}>{loaded => <StatusTabs ways={requestWays(loaded)} />}</Loaded>
    </View>
  );
}

const createStyles = ({colors}: Theme) =>
  StyleSheet.create({page: {flex: 1, backgroundColor: colors.border}});

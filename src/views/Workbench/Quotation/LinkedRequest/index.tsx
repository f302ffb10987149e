import {ScrollView, StyleSheet, View} from 'react-native';
import {PublicApi} from '@/api';
import {Header} from '@/components/Header';
import {Loaded} from '@/components/Loaded';
import {type Theme, useStyles} from '@/components/theme';
import {formatMessage} from '@/services/text';
import {useLoaded} from '@/services/useLoaded';
import {RequestContent} from '../../quotes/RequestContent';

/** The request for quotation that a quotation answers. */
export default function LinkedRequest({route: {params}}: {route: {params: {id: number}}}) {
  const styles = useStyles(createStyles);
  const request = useLoaded(
    () => PublicApi.getOrderMobileNotarizeEnquiryQuotedPriceDetails({id: params.id}),
    [params.id],
  );
  return (
    <View style={styles.page}>
      <Header statusBar title={formatMessage({id: 'workbench.xunjiadanxinxi'})} />
      <Loaded of={request}>
        {loaded => (
          <ScrollView contentContainerStyle={styles.cards}>
            <RequestContent request={loaded} hasTimes />
          </ScrollView>
        )}
      </Loaded>
    </View>
  );
}

const createStyles = ({colors, margins, paddings}: Theme) =>
  StyleSheet.create({
    page: {flex: 1, backgroundColor: colors.border},
    cards: {gap: margins['margin-xs'], padding: paddings['padding-xs']},
  });

import {ScrollView, StyleSheet} from 'react-native';
import {PublicApi} from '@/api';
import {Loaded} from '@/components/Loaded';
import {Page} from '@/components/Page';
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
    <Page title={formatMessage({id: 'workbench.xunjiadanxinxi'})}>
      <Loaded of={request}>
        {loaded => (
          <ScrollView contentContainerStyle={styles.cards}>
            <RequestContent request={loaded} hasTimes />
          </ScrollView>
        )}
      </Loaded>
    </Page>
  );
}

const createStyles = ({margins, paddings}: Theme) =>
  StyleSheet.create({
    cards: {gap: margins['margin-xs'], padding: paddings['padding-xs']},
  });

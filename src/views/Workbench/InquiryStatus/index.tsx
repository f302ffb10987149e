import {ScrollView, StyleSheet, View} from 'react-native';
import type {InquiryRecord, QuotationRecord} from '@/api/types/inquiry';
import {Header} from '@/components/Header';
import {ScrollTabs} from '@/components/ScrollTabs';
import {science, type Theme, useStyles} from '@/components/theme';
import {formatMessage} from '@/services/text';
import {Workflow} from '../document';

type Props = {
  route:
    | {name: 'StatusLayout'; params: {dataSoucre: InquiryRecord}}
    | {name: 'StatusInquiryQuotatioLayout'; params: {dataSoucre: QuotationRecord}};
};

/** The two ways of a document: between buyer and supplier, and within the buyer's company. */
function waysOf(route: Props['route']) {
  if (route.name === 'StatusLayout') {
    const document = route.params.dataSoucre;
    return [
      [document.externalInquiryListStateResponses, document.externalInquiryListLogResponses],
      [document.interiorRequisitionFormStateResponses, document.interiorInquiryListLogResponses],
    ] as const;
  }
  const document = route.params.dataSoucre;
  return [
    [document.externalQuotationStateResponses, document.externalRequisitionFormResponses],
    [document.interiorQuotationStateResponses, document.interiorQuotationLogResponses],
  ] as const;
}

const TITLES = ['workbench.waibuzhuangtai', 'workbench.neibuzhuangtai'] as const;

/** How far a request for quotation, or a quotation, has come. */
export default function InquiryStatus({route}: Props) {
  const styles = useStyles(createStyles);
  return (
    <View style={styles.page}>
      <Header
        statusBar
        backgroundColor={science.colors.primary}
        title={formatMessage({id: 'workbench.shenpizhuangtai'})}
      />
      <ScrollTabs>
        {waysOf(route).map(([steps, records], position) => (
          <ScrollTabs.TabPane key={TITLES[position]} tab={formatMessage({id: TITLES[position]})}>
            <ScrollView contentContainerStyle={styles.cards}>
              <Workflow steps={steps} records={records} />
            </ScrollView>
          </ScrollTabs.TabPane>
        ))}
      </ScrollTabs>
    </View>
  );
}

const createStyles = ({colors, margins, paddings}: Theme) =>
  StyleSheet.create({
    page: {flex: 1, backgroundColor: colors.border},
    cards: {gap: margins['margin-xs'], padding: paddings['padding-xs']},
  });

import {StyleSheet, Text, View} from 'react-native';
import {InfoList} from '@/components/InfoList';
import {SectionCard} from '@/components/SectionCard';
import {science, type Theme, useStyles} from '@/components/theme';
import {formatMessage} from '@/services/text';
import {DocumentHead} from '../../document';
import {SamplePage} from './SamplePage';

const TEXTS = 'workbench.purchaseOrder.common.waitAddedPurchaseOrderDetail';

const text = (name: 'title' | 'headCellTitle' | `handSateTextStyle.${1 | 2}`) =>
  formatMessage({id: `${TEXTS}.${name}`});

const ROWS = {invoicesInfo: [2, 3, 4, 5, 6, 7], basicInfo: [2, 3, 4, 5, 6]} as const;

/** A warehouse receipt that waits for its audit, as a sample. */
export default function WaitAddedPurchaseOrderDetail() {
  const styles = useStyles(createStyles);
  return (
    <SamplePage
      title={text('title')}
      backgroundColor={science.colors.primary}
      head={
        <DocumentHead
          headLine={text('headCellTitle')}
          states={[
            {tag: 'gray', text: text('handSateTextStyle.1')},
            {tag: 'gray', text: text('handSateTextStyle.2')},
          ]}
        />
      }
    >
      <InfoList
        dataSource={[
          {label: `${TEXTS}.invoicesInfo.1`, isTitle: true},
          ...ROWS.invoicesInfo.map(row => ({
            label: `${TEXTS}.invoicesInfo.${row}` as const,
            extra: formatMessage({id: `${TEXTS}.invoicesInfo.${row}.extra`}),
          })),
        ]}
      />
      <InfoList
        dataSource={[
          {label: `${TEXTS}.basicInfo.1`, isTitle: true},
          ...ROWS.basicInfo.map(row => ({
            label: `${TEXTS}.basicInfo.${row}` as const,
            extra: formatMessage({id: `${TEXTS}.basicInfo.${row}.extra`}),
          })),
        ]}
      />
      <SectionCard title={formatMessage({id: `${TEXTS}.isTilteLableStyle`})}>
        <View style={styles.goods}>
          {([1, 2] as const).map(row => (
            <View key={row} style={styles.name}>
              <Text style={styles.label}>{formatMessage({id: `${TEXTS}.productName.${row}`})}</Text>
              <Text style={styles.value}>{formatMessage({id: `${TEXTS}.productTitle.${row}`})}</Text>
            </View>
          ))}
          <View style={styles.figures}>
            {(['100', '¥40,000.00'] as const).map((figure, index) => (
              <Text key={figure} style={styles.label}>
                {formatMessage({id: `${TEXTS}.productSkuText.${index === 0 ? 1 : 2}`})}
                <Text style={styles.value}>{` ${figure}`}</Text>
              </Text>
            ))}
          </View>
        </View>
      </SectionCard>
    </SamplePage>
  );
}

const createStyles = ({colors, fonts, margins, paddings}: Theme) =>
  StyleSheet.create({
    goods: {
      gap: margins['margin-xs'],
      padding: paddings['padding-s'],
      borderRadius: 4,
      backgroundColor: colors.field,
    },
    name: {gap: margins['margin-xxs']},
    label: {fontSize: 12, lineHeight: 18, color: fonts.black3},
    value: {fontSize: 14, lineHeight: 20, color: fonts.black1},
    figures: {flexDirection: 'row', flexWrap: 'wrap', columnGap: margins['margin-l']},
  });

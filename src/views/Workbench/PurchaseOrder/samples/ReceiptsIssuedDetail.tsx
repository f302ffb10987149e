import {StyleSheet, Text, View} from 'react-native';
import {Badge} from '@/components/Badge';
import {Icons} from '@/components/kit';
import {science, type Theme, useStyles} from '@/components/theme';
import {CardTitle} from '@/components/Worklist';
import {formatMessage, joinTexts} from '@/services/text';
import {SamplePage} from './SamplePage';

const TEXTS = 'workbench.purchaseOrder.common.waitComfirmCollectOrderDetail.tab.1';

/** Ordered, sent, the difference, and what is in the warehouse. */
const COUNTS = [
  ['workbench.caigoushuliang：', 100],
  [`${TEXTS}.productSkuText.2`, 100],
  [`${TEXTS}.productSkuText.3`, 0],
  [`${TEXTS}.productSkuText.4`, 100],
] as const;

/** How the goods of an order were sent and taken in, as a sample. */
export default function ReceiptsIssuedDetail() {
  const styles = useStyles(createStyles);
  return (
    <SamplePage
      title={formatMessage({id: 'workbench.shipping'})}
      extraText={formatMessage({id: 'workbench.statistics'})}
    >
      <View style={styles.card}>
        <View style={styles.head}>
          <View style={styles.title}>
            <CardTitle>{joinTexts(formatMessage({id: `${TEXTS}.titleTextStyle`}), 1)}</CardTitle>
          </View>
          <Badge color="green" text={formatMessage({id: 'workbench.receiptConfirmed'})} />
        </View>
        <View style={styles.goods}>
          <Text numberOfLines={1} style={styles.name}>
            {formatMessage({id: 'workbench.purchaseOrder.common.editOrder.productTitle'})}
          </Text>
          <View style={styles.counts}>
            {COUNTS.map(([label, count]) => (
              <Text key={label} style={styles.count}>
                {joinTexts(formatMessage({id: label}), count)}
              </Text>
            ))}
          </View>
        </View>
        <View style={styles.shipping}>
          <Icons name="bells" size={16} color={science.fonts.black2} />
          <Text style={styles.shippingText}>{formatMessage({id: `${TEXTS}.button.1`})}</Text>
          <Icons name="right" size={14} color={science.fonts.black4} />
        </View>
      </View>
    </SamplePage>
  );
}

const createStyles = ({colors, fonts, margins, paddings}: Theme) =>
  StyleSheet.create({
    card: {paddingHorizontal: paddings['padding-s'], borderRadius: 8, backgroundColor: colors.card},
    head: {flexDirection: 'row', alignItems: 'center', gap: margins['margin-xs']},
    title: {flex: 1},
    goods: {
      gap: margins['margin-xs'],
      marginBottom: margins['margin-s'],
      padding: paddings['padding-xs'],
      borderRadius: 4,
      backgroundColor: colors.field,
    },
    name: {fontSize: 14, color: fonts.black1},
    counts: {flexDirection: 'row', flexWrap: 'wrap', rowGap: margins['margin-xxs']},
    count: {width: '50%', fontSize: 12, color: fonts.black3},
    shipping: {
      flexDirection: 'row',
      alignItems: 'center',
      gap: margins['margin-xs'],
      minHeight: 44,
      borderTopWidth: 1,
      borderTopColor: colors.border,
      borderStyle: 'dashed',
    },
    shippingText: {flex: 1, fontSize: 14, color: fonts.black1},
  });

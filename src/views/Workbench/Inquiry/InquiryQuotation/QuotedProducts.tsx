import {StyleSheet, Text, View} from 'react-native';
import type {InquiryProduct} from '@/api/types/inquiry';
import {PreviewImage} from '@/components/PreviewImage';
import {SectionCard} from '@/components/SectionCard';
import {type Theme, useStyles} from '@/components/theme';
import {formatMessage} from '@/services/text';

const TEXTS = 'workbench.inquiryQuotation.inquiryQuotationDetail';

/** What the supplier asks for each of the goods, as he wrote it. */
export function QuotedProducts({products}: {products: InquiryProduct[] | null | undefined}) {
  const styles = useStyles(createStyles);
  const sign = formatMessage({id: `${TEXTS}.currency`});
  const asQuoted = (amount: number | null | undefined) =>
    amount === undefined || amount === null ? '-' : sign + amount;
  return (
    <SectionCard title={formatMessage({id: 'workbench.shangpinbaojia'})} bodyStyle={styles.lines}>
      {products?.map(({imgUrl, productName, price, unit, purchaseCount, money}, position) => (
        // biome-ignore lint/suspicious/noArrayIndexKey: two lines may have the same goods.
        <View key={position} style={styles.line}>
          <PreviewImage source={imgUrl} width={46} height={46} />
          <View style={styles.about}>
            <Text numberOfLines={2} style={styles.name}>
              {productName}
            </Text>
            <Text style={styles.label}>
              {formatMessage({id: `${TEXTS}.label.1`})}
              <Text style={styles.figure}>{asQuoted(price) + (unit ? `/${unit}` : '')}</Text>
            </Text>
            <View style={styles.sums}>
              <Text style={styles.label}>
                {formatMessage({id: `${TEXTS}.label.2`})}
                <Text style={styles.figure}>{purchaseCount}</Text>
              </Text>
              <Text style={styles.label}>
                {formatMessage({id: `${TEXTS}.label.3`})}
                <Text style={styles.money}>{asQuoted(money)}</Text>
              </Text>
            </View>
          </View>
        </View>
      ))}
    </SectionCard>
  );
}

const createStyles = ({colors, fonts, margins, paddings}: Theme) =>
  StyleSheet.create({
    lines: {gap: margins['margin-m'], paddingVertical: paddings['padding-s']},
    line: {flexDirection: 'row', gap: margins['margin-xs']},
    about: {flex: 1, gap: margins['margin-xxs']},
    name: {fontSize: 14, lineHeight: 20, color: fonts.black1},
    label: {fontSize: 12, lineHeight: 18, color: fonts.black3},
    figure: {color: fonts.black1},
    sums: {
      flexDirection: 'row',
      flexWrap: 'wrap',
      alignItems: 'baseline',
      justifyContent: 'space-between',
      columnGap: margins['margin-s'],
    },
    money: {fontSize: 16, fontWeight: '500', color: colors.promotion},
  });

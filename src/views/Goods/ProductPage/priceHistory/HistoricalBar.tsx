/*
 * Shows a bar that opens the price history, if the kind of goods has one and the gateway says that
 * it may be shown. The bar owns the open state and passes it to HistoricalAnalysis, along with the
 * SKU chosen at the moment.
 */
import {useState} from 'react';
import {StyleSheet, Text, View} from 'react-native';
import {PublicApi} from '@/api';
import {Icons} from '@/components/kit';
import {Tappable} from '@/components/Tappable';
import {science, type Theme, useStyles} from '@/components/theme';
import {formatMessage} from '@/services/text';
import {useLoaded} from '@/services/useLoaded';
import type {Product} from '../useProductDetail';
import {HistoricalAnalysis} from './HistoricalAnalysis';

/** Leads to the price history, for goods whose vendor shows it. */
export function HistoricalBar({product}: {product: Product}) {
  const styles = useStyles(createStyles);
  const [isOpen, setIsOpen] = useState(false);
  const {ids, settings, currentSku, productInfo} = product;
  // Kinds without a price history make no request, so their data stays missing. The question
  // concerns the goods as a whole, so choosing another SKU does not ask it again.
  const {data: isShown} = useLoaded(
    () =>
      settings.hasPriceHistory
        ? PublicApi.getProductMobilePriceCurveSetGetIsShowPriceCurve({commodityId: String(ids.commodityId)})
        : undefined,
    [settings, ids],
  );
  // This also covers the time before the answer, so the bar appears late rather than vanishing.
  // The hooks stand above it because they must run at every render.
  if (!isShown) return null;
  // The popup is mounted along with the bar but loads nothing until `visible` is true.
  return (
    <View style={styles.bar}>
      <Text style={styles.hint}>{formatMessage({id: 'stocksSourcing.baoliaoshijinqi'})}</Text>
      <Tappable hitSlop={8} onPress={() => setIsOpen(true)} style={styles.link}>
        <Icons name="linechart" size={12} color={science.fonts.black2} />
        <Text style={styles.linkText}>{formatMessage({id: 'stocksSourcing.zhakanjiagezou'})}</Text>
        <Icons name="right" size={10} color={science.fonts.black4} />
      </Tappable>
      <HistoricalAnalysis
        skuId={currentSku.skuId}
        currentPrice={currentSku.price}
        unit={productInfo?.unitName}
        visible={isOpen}
        onClose={() => setIsOpen(false)}
      />
    </View>
  );
}

const createStyles = ({fonts, margins, paddings}: Theme) =>
  StyleSheet.create({
    bar: {
      flexDirection: 'row',
      alignItems: 'center',
      flexWrap: 'wrap',
      justifyContent: 'space-between',
      gap: margins['margin-xs'],
      paddingHorizontal: paddings['padding-s'],
      paddingVertical: paddings['padding-xs'],
      backgroundColor: '#FFF8F4',
    },
    hint: {fontSize: 12, color: fonts.black3},
    link: {flexDirection: 'row', alignItems: 'center', gap: margins['margin-xxs']},
    linkText: {fontSize: 12, color: fonts.black2},
  });

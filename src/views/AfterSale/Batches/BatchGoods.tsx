import {StyleSheet, Text, View} from 'react-native';
import {type AsGoodsLine, AsProductsItem} from '@/components/AsProducts';
import {Progress} from '@/components/Progress';
import {SectionCard} from '@/components/SectionCard';
import {Stepper} from '@/components/Stepper';
import {type Theme, useStyles} from '@/components/theme';
import {formatMessage, perUnit} from '@/services/text';
import {kindText} from '../kindText';
import type {BatchPage} from './batchPages';

/** Goods that travel, or are about to. */
export type TravellingGoods = AsGoodsLine & {
  applyCount: number;
  /** How many have been sent, and how many have arrived. */
  deliveryCount?: number | null;
  storageCount?: number | null;
  /** How many the buyer sends now. */
  count?: number;
};

type Props<Line> = {
  page: BatchPage;
  goods: Line[];
  orderType?: number;
  /** Lets the buyer say how many of each line he sends. */
  onCount?: (line: Line, count: number) => void;
};

const SMALLEST = 0.001;

/** The goods of one delivery with their counts. */
export function BatchGoods<Line extends TravellingGoods>({page, goods, orderType, onCount}: Props<Line>) {
  const styles = useStyles(createStyles);
  // Goods of an exchange are returned on their way back.
  const travels = page.isReplacement ? 'exchange' : 'refund';

  return (
    <>
      {goods.map((line, position) => {
        const {productName, skuPic, applyCount, count} = line;
        // The gateway has no counts for what isn't on its way yet.
        const sent = line.deliveryCount ?? 0;
        const received = line.storageCount ?? 0;
        const label = (...words: Parameters<typeof kindText>) => perUnit(kindText(...words), line.unit);
        return (
          // biome-ignore lint/suspicious/noArrayIndexKey: the same goods may stand in two lines.
          <SectionCard key={position}>
            <View style={styles.line}>
              <AsProductsItem
                data={{productName, skuPic}}
                orderType={orderType}
                customRenderDescription={() => (
                  <Text style={styles.count}>
                    {`${label(page.kind, 'shop.shop.num')}: ${applyCount ?? 0}`}
                  </Text>
                )}
              />
              {onCount ? (
                <View style={styles.counts}>
                  <Text style={styles.label}>{label(page.kind, 'shop.send.num')}</Text>
                  <Stepper
                    value={count}
                    min={SMALLEST}
                    max={line.purchaseCount}
                    onCount={next => onCount(line, next)}
                  />
                </View>
              ) : (
                <>
                  <View style={styles.counts}>
                    <Text style={styles.count}>{`${label(travels, 'shop.service.send')}: ${sent}`}</Text>
                    <Text style={styles.count}>
                      {`${label(travels, 'shop.service.receipt')}: ${received}`}
                    </Text>
                  </View>
                  <Progress showInfo={false} percent={sent ? (received / sent) * 100 : 0} />
                </>
              )}
            </View>
          </SectionCard>
        );
      })}
      <Text style={styles.total}>{formatMessage({id: 'shop.unit.goodsCount', count: goods.length})}</Text>
    </>
  );
}

const createStyles = ({fonts, margins}: Theme) =>
  StyleSheet.create({
    line: {gap: margins['margin-s']},
    counts: {
      flexDirection: 'row',
      flexWrap: 'wrap',
      alignItems: 'center',
      justifyContent: 'space-between',
      gap: margins['margin-xs'],
    },
    label: {flexShrink: 1, fontSize: 14, color: fonts.black2},
    count: {fontSize: 12, lineHeight: 18, color: fonts.black2},
    total: {fontSize: 12, textAlign: 'center', color: fonts.black3},
  });

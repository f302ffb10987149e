import {StyleSheet, Text, View} from 'react-native';
import type {LogisticsOrder, ShipmentGoods} from '@/api/types/logistics';
import {AsCard} from '@/components/AsCard';
import {Descriptions} from '@/components/Descriptions';
import {SectionCard} from '@/components/SectionCard';
import {type Theme, useStyles} from '@/components/theme';
import {formatMessage} from '@/services/text';

const text = (figure: number | undefined, unit = '') => `${figure ?? ''}${unit}`;

/** The goods that travel, each with its figures. */
export function Goods({lines}: {lines: ShipmentGoods[]}) {
  const styles = useStyles(createStyles);
  return lines.map(({productName, amount, carton, weight, volume}, index) => (
    // biome-ignore lint/suspicious/noArrayIndexKey: the same goods may stand in two lines.
    <AsCard key={index} ribbon={false} title={productName}>
      <Descriptions customContentStyle={styles.figures}>
        <Descriptions.Item label={formatMessage({id: 'logistics.label.num'})}>
          {text(amount)}
        </Descriptions.Item>
        <Descriptions.Item label={formatMessage({id: 'logistics.label.num_x'})}>
          {text(carton)}
        </Descriptions.Item>
        <Descriptions.Item label={formatMessage({id: 'logistics.label.kg'})}>
          {text(weight, ' kg')}
        </Descriptions.Item>
        <Descriptions.Item label={formatMessage({id: 'logistics.label.tj'})}>
          {text(volume, ' m³')}
        </Descriptions.Item>
      </Descriptions>
    </AsCard>
  ));
}

/** All of them together. */
export function Totals({order: {totalCarton, totalWeight, totalVolume}}: {order: LogisticsOrder}) {
  const styles = useStyles(createStyles);
  const totals = [
    ['workbench.zongxiangshu(xiang', totalCarton],
    ['workbench.zongzhongliang(KG)', totalWeight],
    ['workbench.zongtiji(M3)', totalVolume],
  ] as const;
  return (
    <SectionCard title={formatMessage({id: 'workbench.wuliudanmingxi'})} bodyStyle={styles.totals}>
      {totals.map(([label, total]) => (
        <View key={label} style={styles.total}>
          <Text style={styles.figure}>{total ?? 0}</Text>
          <Text style={styles.label}>{formatMessage({id: label})}</Text>
        </View>
      ))}
    </SectionCard>
  );
}

const createStyles = ({fonts, margins}: Theme) =>
  StyleSheet.create({
    figures: {rowGap: margins['margin-xs']},
    totals: {flexDirection: 'row'},
    total: {flex: 1, alignItems: 'center', gap: margins['margin-xxs']},
    figure: {fontSize: 20, fontWeight: '600', color: fonts.black1},
    label: {fontSize: 12, textAlign: 'center', color: fonts.black3},
  });

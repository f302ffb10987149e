import type {ReactNode} from 'react';
import {StyleSheet, View} from 'react-native';
import {AsProducts} from '@/components/AsProducts';
import {Cell, CellItem} from '@/components/Cell';
import {SectionCard} from '@/components/SectionCard';
import {Stepper} from '@/components/Stepper';
import {type Theme, useStyles} from '@/components/theme';
import type {AppliedGoods} from './applications';

type Props = {
  title: string;
  countLabel: string;
  goods: AppliedGoods[];
  orderType: number;
  onCount: (orderRecordId: number, count: number) => void;
  /** The rows that lead to the counts of several goods. */
  children: ReactNode;
};

/** What is applied for. The count of a single line is set here. */
export function GoodsSection({title, countLabel, goods, orderType, onCount, children}: Props) {
  const styles = useStyles(createStyles);
  const [first] = goods;
  const isSingle = goods.length === 1;
  return (
    <SectionCard ribbon title={title} bodyStyle={styles.body}>
      <AsProducts
        size="default"
        dataSource={isSingle ? goods : goods.map(line => ({...line, purchaseCount: line.asCount}))}
        orderType={orderType}
      />
      {goods.length > 0 && (
        <View style={styles.rows}>
          <Cell customStyle={styles.flush}>
            {isSingle && (
              <CellItem
                title={countLabel}
                value={
                  <Stepper
                    min={0}
                    max={first.remaining}
                    value={first.asCount}
                    onCount={count => onCount(first.orderRecordId, count)}
                  />
                }
              />
            )}
            {children}
          </Cell>
        </View>
      )}
    </SectionCard>
  );
}

const createStyles = ({colors, margins}: Theme) =>
  StyleSheet.create({
    body: {paddingBottom: 0},
    rows: {marginTop: margins['margin-s'], borderTopWidth: 0.5, borderTopColor: colors.border},
    flush: {paddingHorizontal: 0},
  });

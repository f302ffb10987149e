import {StyleSheet} from 'react-native';
import {GradualRows} from '@/components/GradualRows';
import {ProductCard} from './ProductCard';
import type {ProductCardRecord} from './record';

type Props = {
  dataSource: ProductCardRecord[];
  type?: 'default' | 'larger';
  /** Takes the place of opening the goods. */
  onClickItem?: (goods: ProductCardRecord) => void;
};

/** Goods within a page that scrolls as a whole, below one another or as tiles in two columns. */
export const ProductCardList = ({dataSource, type = 'default', onClickItem}: Props) => (
  <GradualRows
    data={dataSource}
    columns={type === 'larger' ? 2 : 1}
    rowHeight={type === 'larger' ? 300 : 152}
    rowStyle={styles.row}
    keyOf={({id}) => id}
    renderItem={goods => <ProductCard data={goods} type={type} onClickItem={onClickItem} />}
  />
);

const styles = StyleSheet.create({row: {gap: 8, marginHorizontal: 8, marginBottom: 8}});

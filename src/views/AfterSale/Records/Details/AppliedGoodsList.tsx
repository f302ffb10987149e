import {StyleSheet, Text, View} from 'react-native';
import {AsProductsItem} from '@/components/AsProducts';
import {type Theme, useStyles} from '@/components/theme';
import type {AfterSaleKind} from '@/services/afterSale';
import {withColon} from '@/services/text';
import {kindText} from '../../kindText';
import type {AppliedGoods} from './contents';

type Props = {
  kind: AfterSaleKind;
  goods: AppliedGoods[];
  orderType?: number;
};

/** The goods of an application, each with how many of them it is about. */
export function AppliedGoodsList({kind, goods, orderType}: Props) {
  const styles = useStyles(createStyles);
  const label = kindText(kind, 'shop.shop.num');
  return (
    <View style={styles.goods}>
      {goods.map((line, position) => (
        <AsProductsItem
          // biome-ignore lint/suspicious/noArrayIndexKey: the same goods may stand in two lines.
          key={position}
          data={line}
          orderType={orderType}
          customRenderQuantity={({applyCount}) => (
            <Text style={styles.count}>{withColon(label) + (applyCount ?? 0)}</Text>
          )}
        />
      ))}
    </View>
  );
}

const createStyles = ({fonts, margins}: Theme) =>
  StyleSheet.create({
    goods: {gap: margins['margin-s']},
    count: {fontSize: 12, color: fonts.black2},
  });

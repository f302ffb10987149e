import {ScrollView, StyleSheet, Text, View} from 'react-native';
import {PreviewImage} from '@/components/PreviewImage';
import {type Theme, useStyles} from '@/components/theme';
import {type AsGoodsLine, AsProductsItem, type AsProductsItemProps} from './AsProductsItem';

export {type AsGoodsLine, AsProductsItem, type AsProductsItemProps};

type Props<Line> = Omit<AsProductsItemProps<Line>, 'data' | 'customRenderQuantity'> & {dataSource: Line[]};

/** The goods of one application in little room: a single one with its name, several as pictures side by side. */
export function AsProducts<Line extends AsGoodsLine>({dataSource, ...look}: Props<Line>) {
  const styles = useStyles(createStyles);
  const [first] = dataSource;
  if (!first) return null;
  if (dataSource.length === 1) return <AsProductsItem {...look} data={first} />;
  return (
    <ScrollView horizontal showsHorizontalScrollIndicator={false} contentContainerStyle={styles.strip}>
      {dataSource.map((line, position) => (
        // biome-ignore lint/suspicious/noArrayIndexKey: the same goods may stand in two lines.
        <View key={position} style={styles.goods}>
          <PreviewImage source={line.skuPic} width={64} height={64} accessibilityLabel={line.productName} />
          {look.size === 'default' && <Text style={styles.count}>{`X${line.purchaseCount ?? 0}`}</Text>}
        </View>
      ))}
    </ScrollView>
  );
}

const createStyles = ({fonts, margins}: Theme) =>
  StyleSheet.create({
    strip: {gap: margins['margin-xs']},
    goods: {alignItems: 'center', gap: margins['margin-xxs']},
    count: {fontSize: 12, color: fonts.black2},
  });

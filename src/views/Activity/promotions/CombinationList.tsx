import {useState} from 'react';
import {StyleSheet, Text, View} from 'react-native';
import {BuyButton, SimpleCommodity} from '@/components/Commodity';
import {Icons, Toast} from '@/components/kit';
import {Price} from '@/components/Price';
import {type Theme, useStyles} from '@/components/theme';
import {formatMessage} from '@/services/text';
import type {PromotionGoods} from '../promotionGoods';
import type {CombinationRule} from './combinationRule';
import {combinationLine} from './orderLines';
import {useBuyAtOnce} from './useBuyAtOnce';

type Props = {
  /** The goods to choose from. */
  dataSource: PromotionGoods[];
  rule: CombinationRule;
  belongType: number;
};

/** Any so many of these goods for one price. */
export function CombinationList({dataSource, rule: {count, price}, belongType}: Props) {
  const styles = useStyles(createStyles);
  const buy = useBuyAtOnce();
  const [chosenIds, setChosenIds] = useState<(number | undefined)[]>([]);
  const chosen = dataSource.filter(({skuId}) => chosenIds.includes(skuId));

  function toggle(skuId?: number) {
    if (chosenIds.includes(skuId)) setChosenIds(chosenIds.filter(id => id !== skuId));
    else if (chosen.length < count) setChosenIds([...chosenIds, skuId]);
  }

  function buyChosen() {
    if (chosen.length < count) {
      Toast.show(formatMessage({id: 'discount.combination.tooFew', data: count}));
      return;
    }
    buy({
      skuIds: chosen.map(({skuId}) => skuId),
      toLine: sku => {
        const goods = chosen.find(({skuId}) => Number(skuId) === Number(sku.id))!;
        return combinationLine(sku, {goods, count: 1, belongType});
      },
    });
  }

  return (
    <View style={styles.card}>
      <View style={styles.head}>
        <Text style={styles.rule}>
          {formatMessage({id: 'common.yixiashangpinrenxuanjian', data: count})},
          {formatMessage({id: 'common.zhixuyuan', data: price})}
        </Text>
        <Text style={styles.progress}>
          {formatMessage({id: 'discount.combination.chosen', data: chosen.length, count})}
        </Text>
      </View>
      <View style={styles.tiles}>
        {dataSource.map(({id, productId, skuId, name, image, tags}) => {
          const isChosen = chosenIds.includes(skuId);
          return (
            <View key={id} style={styles.cell}>
              <View style={[styles.tile, isChosen && styles.chosenTile]}>
                <SimpleCommodity
                  productId={productId}
                  skuId={skuId}
                  productName={name}
                  productImage={image}
                  tags={tags}
                  isChosen={isChosen}
                  onClick={() => toggle(skuId)}
                />
                {isChosen && <ChosenMark />}
              </View>
            </View>
          );
        })}
      </View>
      <View style={styles.foot}>
        <Price price={price} />
        <BuyButton buttonText={formatMessage({id: 'common.lijiqianggou'})} onClick={buyChosen} />
      </View>
    </View>
  );
}

function ChosenMark() {
  const styles = useStyles(createStyles);
  return (
    <View style={styles.mark}>
      <View style={styles.corner} />
      <Icons type="Entypo" name="check" size={12} color="#FFFFFF" />
    </View>
  );
}

const CORNER = 26;

const createStyles = ({colors, fonts, paddings}: Theme) =>
  StyleSheet.create({
    card: {borderRadius: 8, padding: paddings['padding-xs'], backgroundColor: colors.background},
    head: {flexDirection: 'row', alignItems: 'center', gap: 8, paddingBottom: paddings['padding-xs']},
    rule: {flex: 1, fontSize: 14, fontWeight: '600', color: fonts.black1},
    progress: {fontSize: 12, color: fonts.black3},
    tiles: {flexDirection: 'row', flexWrap: 'wrap', margin: -3},
    cell: {width: '33.33%', padding: 3},
    tile: {borderWidth: 1, borderColor: 'transparent', borderRadius: 8, overflow: 'hidden'},
    chosenTile: {borderColor: colors.promotion},
    mark: {position: 'absolute', top: 0, left: 0, pointerEvents: 'none'},
    corner: {
      position: 'absolute',
      borderTopWidth: CORNER,
      borderTopColor: colors.promotion,
      borderRightWidth: CORNER,
      borderRightColor: 'transparent',
    },
    foot: {
      flexDirection: 'row',
      alignItems: 'center',
      justifyContent: 'space-between',
      marginTop: paddings['padding-xs'],
      paddingTop: paddings['padding-xs'],
      borderTopWidth: StyleSheet.hairlineWidth,
      borderTopColor: colors.line,
    },
  });

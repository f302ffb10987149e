/*
 * Writes the price block of the SKU popup from a product record. The main price with its unit and
 * team label stands on top, a promotion line may follow, and the last line holds the original
 * price and the price in the second unit. Each part goes away when its value is missing or 0.
 */
import {Text, View} from 'react-native';
import {TagLabel} from '@/components/TagLabel';
import {useStyles} from '@/components/theme';
import {priceFormat} from '@/services/money';
import {formatMessage} from '@/services/text';
import createStyles from './styles';
import type {SkuProduct} from './types';

/**
 * An empty result of priceFormat is replaced by 0.00, so the main price is never blank.
 */
const amount = (value: number | undefined) =>
  `${formatMessage({id: 'components.shopItem.currency'})} ${priceFormat(value) || '0.00'}`;

/** What the product costs, and what makes it cheaper. */
export function ProductPrice({product}: {product: SkuProduct}) {
  const styles = useStyles(createStyles);
  const {activePrive, vipPrice, ladderPrice, originalPrice, aboutPrice, subUnitName} = product;
  const {unitName, teamNum, slogan, finalPrive} = product;
  // The original price counts only beside an activity or VIP price. With ladderPrice 10 and
  // originalPrice 12 alone, the 12 stays hidden.
  const hasOriginal = Boolean((activePrive || vipPrice) && originalPrice);

  // The conditions are wrapped in Boolean because a bare 0 or empty string would itself be
  // rendered, and React Native throws on text outside a Text. The main price takes the first that
  // isn't 0: activity, VIP, then ladder. A slogan hides the final price.
  return (
    <View style={styles.prices}>
      <View style={styles.priceLine}>
        <Text style={styles.price}>{amount(activePrive || vipPrice || ladderPrice)}</Text>
        {Boolean(unitName) && <Text style={styles.unit}>{unitName}</Text>}
        {Boolean(teamNum) && (
          <TagLabel type="danger" name={formatMessage({id: 'stockSellStorage.rentuan', data: teamNum})} />
        )}
      </View>
      {Boolean(slogan || finalPrive) && (
        <Text numberOfLines={2} style={styles.promotion}>
          {slogan ||
            `${formatMessage({id: 'components.versionTipsModal.yugudaoshoujia'})} ${amount(finalPrive)}`}
        </Text>
      )}
      {(hasOriginal || Boolean(aboutPrice)) && (
        <Text style={styles.otherPrices}>
          {hasOriginal && formatMessage({id: 'components.skuPopup.yuanjia'}) + amount(originalPrice)}
          {hasOriginal && Boolean(aboutPrice) && '  '}
          {Boolean(aboutPrice) &&
            `${formatMessage({id: 'components.skuPopup.zheheyue'})} ${amount(aboutPrice)}`}
          {Boolean(aboutPrice && subUnitName) && `/${subUnitName}`}
        </Text>
      )}
    </View>
  );
}

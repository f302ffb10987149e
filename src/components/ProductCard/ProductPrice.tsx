import {Text, View} from 'react-native';
import {PriceInPoints, PriceOnRequest, PriceText} from '@/components/Price';
import {useStyles} from '@/components/theme';
import {priceFormat} from '@/services/money';
import {PRICE_TYPE_CONSULTING, PRICE_TYPE_INTEGRAL, PRICE_TYPE_SPOT} from '@/services/order/constants';
import {formatMessage} from '@/services/text';
import type {ProductCardRecord} from './record';
import createStyles from './styles';

/** What goods cost, each kind of price in its way. Gifts have none. */
export function ProductPrice({data}: {data: ProductCardRecord}) {
  const styles = useStyles(createStyles);
  const {priceType = PRICE_TYPE_SPOT, price, preferentialPrice, unit} = data;
  switch (priceType) {
    case PRICE_TYPE_SPOT:
      return (
        <View style={styles.price}>
          <PriceText
            amount={priceFormat(preferentialPrice || price)}
            currency={`${formatMessage({id: 'components.productList.item.currency'})} `}
            decimals="texts"
            size={16}
          />
          {Boolean(unit) && <Text style={styles.unit}>/{unit}</Text>}
        </View>
      );
    case PRICE_TYPE_CONSULTING:
      return <PriceOnRequest />;
    case PRICE_TYPE_INTEGRAL:
      return <PriceInPoints points={price} />;
    default:
      return null;
  }
}

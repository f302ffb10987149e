import {LinearGradient} from 'expo-linear-gradient';
import {Text, View} from 'react-native';
import {science, useStyles} from '@/components/theme';
import {formatMessage} from '@/services/text';
import createStyles from './styles';

type Props = {denomination: number; useConditionMoney: number; typeName?: string; width: number};

/** A coupon that comes with an order. */
export function GiftCoupon({denomination, useConditionMoney, typeName, width}: Props) {
  const styles = useStyles(createStyles);
  return (
    <View style={[styles.coupon, {width}]}>
      <Text numberOfLines={1} style={styles.couponSign}>
        {formatMessage({id: 'components.marketingCard.giveContainerItemCoupon.currency'})}
        <Text style={styles.couponAmount}>{denomination}</Text>
      </Text>
      <Text style={styles.couponCondition}>
        {formatMessage({
          id: 'components.marketingCard.giveContainerItemCoupon.useConditionMoney',
          data: useConditionMoney,
        })}
      </Text>
      <LinearGradient colors={science.fades.promotion} style={styles.couponType}>
        <Text numberOfLines={1} style={styles.couponTypeText}>
          {typeName || formatMessage({id: 'components.marketingCard.giveContainerItemCoupon.typeName'})}
        </Text>
      </LinearGradient>
    </View>
  );
}

import {Text, View} from 'react-native';
import {PreviewImage} from '@/components/PreviewImage';
import {useStyles} from '@/components/theme';
import {formatMessage} from '@/services/text';
import {CouponButton} from './CouponButton';
import createStyles from './styles';
import {validityOf} from './texts';
import type {FormProps} from './types';

/** A row with the merchant's logo. */
export function MiddleCard({data, customStyle, onPress}: FormProps) {
  const styles = useStyles(createStyles);
  const {logo, name, useConditionMoney, denomination, status} = data;
  return (
    <View style={[styles.card, styles.middle, customStyle]}>
      <PreviewImage source={logo} width={56} height={56} />
      <View style={styles.content}>
        <Text numberOfLines={1} style={styles.name}>
          {name}
        </Text>
        <Text numberOfLines={2} style={styles.validity}>
          {formatMessage({id: 'components.coupon.useConditionMoney.2', data: useConditionMoney})}
          {' | '}
          {validityOf(data)}
        </Text>
        <Text style={styles.sign}>
          {formatMessage({id: 'components.coupon.yuan'})}
          <Text style={styles.amount}>{denomination}</Text>
        </Text>
      </View>
      <View style={styles.atBottom}>
        {(status === 0 || status === 1) && (
          <CouponButton type="danger" size="small" round plain={status === 1} onPress={onPress}>
            {formatMessage({id: status === 0 ? 'components.coupon.button.3' : 'components.coupon.button.4'})}
          </CouponButton>
        )}
      </View>
    </View>
  );
}

import {Text, View} from 'react-native';
import {formatMessage} from '@/services/text';

/** The malls that the buyer can enter. */
export default function ShopAndSite() {
  return (
    <View>
      <Text accessibilityRole="header">{formatMessage({id: 'common.xuanzejinrudeshangdian'})}</Text>
    </View>
  );
}

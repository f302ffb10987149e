import {Text, View} from 'react-native';
import {formatMessage} from '@/services/text';

/** The merchants of a self-operated mall. */
export default function ShopAndSiteList() {
  return (
    <View>
      <Text accessibilityRole="header">{formatMessage({id: 'common.qingxuanzeziyingshangjia'})}</Text>
    </View>
  );
}

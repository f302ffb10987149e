import {Text, View} from 'react-native';
import {useStyles} from '@/components/theme';
import createStyles from './styles';

type Props = {gifts: {label: string; amount: string}[]};

/** What is given along with goods, one row each. */
export function GiftLines({gifts}: Props) {
  const styles = useStyles(createStyles);
  if (!gifts.length) return null;
  return (
    <View style={styles.gifts}>
      {gifts.map(({label, amount}) => (
        <View key={label} style={styles.gift}>
          <Text numberOfLines={1} style={styles.giftLabel}>
            {label}
          </Text>
          <Text style={styles.giftAmount}>{amount}</Text>
        </View>
      ))}
    </View>
  );
}

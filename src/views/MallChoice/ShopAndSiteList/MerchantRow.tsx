import {Text} from 'react-native';
import type {SelfMall} from '@/api/types/mall';
import {PreviewImage} from '@/components/PreviewImage';
import {Tappable} from '@/components/Tappable';
import {useStyles} from '@/components/theme';
import createStyles from './styles';

type Props = {merchant: SelfMall; isChosen: boolean; onChoose: () => void};

export function MerchantRow({merchant, isChosen, onChoose}: Props) {
  const styles = useStyles(createStyles);
  return (
    <Tappable
      accessibilityRole="radio"
      aria-checked={isChosen}
      onPress={onChoose}
      style={[styles.merchant, isChosen && styles.chosen]}
    >
      <PreviewImage source={merchant.logoUrl} width={40} height={40} borderRadius={20} />
      <Text numberOfLines={2} style={styles.name}>
        {merchant.memberName}
      </Text>
    </Tappable>
  );
}

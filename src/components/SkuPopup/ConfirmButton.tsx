import {Text} from 'react-native';
import {Button} from '@/components/kit';
import {LoadingIcon} from '@/components/LoadingIcon';
import {useStyles} from '@/components/theme';
import createStyles from './styles';

type Props = {text: string; disabled?: boolean; loading?: boolean; onPress?: () => void};

export function ConfirmButton({text, disabled, loading, onPress}: Props) {
  const styles = useStyles(createStyles);
  return (
    <Button
      block
      disabled={disabled}
      aria-disabled={disabled}
      aria-busy={loading}
      onPress={onPress}
      style={styles.confirm}
    >
      {loading && <LoadingIcon color="#FFFFFF" />}
      <Text style={styles.confirmText}>{text}</Text>
    </Button>
  );
}

/*
 * Draws a full-width confirm button from the popup's shared styles, with a spinner before the text
 * while loading.
 */
import {Text} from 'react-native';
import {Button} from '@/components/kit';
import {LoadingIcon} from '@/components/LoadingIcon';
import {FRAME_GROWTH, useStyles} from '@/components/theme';
import createStyles from './styles';
import type {Tone} from './types';

type Props = {text: string; tone?: Tone; disabled?: boolean; loading?: boolean; onPress?: () => void};

export function ConfirmButton({text, tone, disabled, loading, onPress}: Props) {
  const styles = useStyles(createStyles);
  // Loading sets aria-busy and adds the icon but isn't passed on as disabled, so a caller that
  // wants the button disabled meanwhile sets both. Only the tone 'warning' changes the style.
  return (
    <Button
      block
      disabled={disabled}
      aria-disabled={disabled}
      aria-busy={loading}
      onPress={onPress}
      style={[styles.confirm, tone === 'warning' && styles.warningConfirm]}
    >
      {loading && <LoadingIcon color="#FFFFFF" />}
      <Text maxFontSizeMultiplier={FRAME_GROWTH} style={styles.confirmText}>
        {text}
      </Text>
    </Button>
  );
}

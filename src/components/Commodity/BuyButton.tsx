import {StyleSheet} from 'react-native';
import {FrameText} from '@/components/FrameText';
import {Tappable} from '@/components/Tappable';
import {science, type Theme, useStyles} from '@/components/theme';
import {formatMessage} from '@/services/text';
import type {BuyButtonType} from './types';

const FILL: Record<BuyButtonType, string> = {
  primary: '#348DFE',
  success: '#B7EB8F',
  warning: '#FFE58F',
  purple: '#9100F9',
  danger: science.colors.promotion,
};

type Props = {type?: BuyButtonType; buttonText?: string; onClick?: () => void};

export function BuyButton({
  type = 'danger',
  buttonText = formatMessage({id: 'components.commodity.btn.buttonText'}),
  onClick,
}: Props) {
  const styles = useStyles(createStyles);
  return (
    <Tappable hitSlop={10} onPress={onClick} style={[styles.button, {backgroundColor: FILL[type]}]}>
      <FrameText numberOfLines={1} style={styles.label}>
        {buttonText}
      </FrameText>
    </Tappable>
  );
}

const createStyles = ({paddings}: Theme) =>
  StyleSheet.create({
    button: {
      flexShrink: 0,
      borderRadius: 20,
      paddingVertical: paddings['padding-xxs'],
      paddingHorizontal: paddings['padding-s'],
    },
    label: {fontSize: 14, color: '#FFFFFF'},
  });

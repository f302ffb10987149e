import {FormController, Icons, Text} from '@/components/kit';
import {science} from '@/components/theme';
import {formatMessage} from '@/services/text';
import {frame, styles} from './frame';

type Props = {
  label: string;
  isLast: boolean;
  text?: string;
  placeholder?: string;
  error?: string;
  onPress: () => void;
};

/** A row whose value is chosen elsewhere. */
export function LinkRow({label, isLast, text, placeholder, error, onPress}: Props) {
  const {itemProps, ...look} = frame(label, isLast);
  return (
    <FormController
      {...look}
      itemProps={{...itemProps, onPress}}
      wrapperProps={{style: styles.end}}
      suffix={<Icons name="right" size={12} color={science.fonts.black4} />}
      error={error}
    >
      <Text style={[styles.value, !text && styles.placeholder]}>
        {text || placeholder || formatMessage({id: 'common.qingxz'})}
      </Text>
    </FormController>
  );
}

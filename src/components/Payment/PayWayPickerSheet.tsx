import {ChoiceSheet} from '@/components/ChoiceSheet';

import {formatMessage} from '@/services/text';
import {PayWayIcon} from './PayWayIcon';
import type {PayWayOption, PayWayOptionValue, PayWays} from './payWays';

type Props = {
  visible: boolean;
  payWays: PayWays;
  loading?: boolean;
  value?: PayWayOptionValue;
  /** The way that has been chosen; then the sheet asks to be closed. */
  onConfirm: (option: PayWayOption) => void;
  onCancel: () => void;
};

/** The ways that a vendor accepts, to choose one. */
export function PayWayPickerSheet({visible, payWays, loading, value, onConfirm, onCancel}: Props) {
  const {online, other} = payWays;
  const groupOf = (option: PayWayOption) =>
    formatMessage({id: online.includes(option) ? 'purchaseOrder.xianshangzhifu' : 'purchaseOrder.qitazhifu'});
  return (
    <ChoiceSheet
      visible={visible}
      title={formatMessage({id: 'purchaseOrder.xuanzezhifufangshi'})}
      of={
        loading
          ? {phase: 'loading', reload: async () => {}}
          : {phase: 'ready', data: [...online, ...other], reload: async () => {}}
      }
      option={way => ({
        ...way,
        disabled: way.disable,
        icon: way.mark && <PayWayIcon mark={way.mark} />,
        group: groupOf(way),
      })}
      value={value}
      onChoose={onConfirm}
      onClose={onCancel}
      confirmText={formatMessage({id: 'purchaseOrder.queding'})}
    />
  );
}

import {ActionSheet} from '@/components/ActionSheet';
import {usePageNavigation} from '@/services/navigation';
import {formatMessage} from '@/services/text';

/** Offers the ways to a new password. */
export function RecoverySheet({visible, onClose}: {visible: boolean; onClose: () => void}) {
  const navigation = usePageNavigation();
  const ways = [
    {type: 'phone', name: formatMessage({id: 'login.password.phone_find'})},
    {type: 'mail', name: formatMessage({id: 'login.password.email_find'})},
  ] as const;
  return (
    <ActionSheet
      useModal
      visible={visible}
      title={formatMessage({id: 'login.password.find'})}
      actions={[...ways]}
      cancelText={formatMessage({id: 'login.btn.Cancel'})}
      onClose={onClose}
      onSelect={({type}) => navigation.navigate('Passwordrecovery', {type})}
    />
  );
}

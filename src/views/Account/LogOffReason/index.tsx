import {StyleSheet} from 'react-native';
import {TextArea} from '@/components/TextArea';
import {usePageNavigation} from '@/services/navigation';
import {formatMessage} from '@/services/text';
import {useUnsent} from '@/services/useUnsent';
import {LogOffPage} from '../LogOffPage';

/** Second step to a closed account: why the member leaves. */
export default function LogOffReason() {
  const navigation = usePageNavigation();
  const [reason, setReason] = useUnsent('');
  return (
    <LogOffPage
      step={2}
      title={formatMessage({id: 'formInfo.logOff.reason'})}
      buttons={[
        {
          label: formatMessage({id: 'electronicSignature.btn.Previous'}),
          plain: true,
          onPress: () => navigation.goBack(),
        },
        {
          label: formatMessage({id: 'shop.btn.next'}),
          onPress: () => navigation.navigate('LogOffConfirm', {reason: reason.trim()}),
        },
      ]}
    >
      <TextArea
        placeholder={formatMessage({id: 'formInfo.logOff.reasonHint'})}
        maxLength={200}
        value={reason}
        onChange={setReason}
        style={styles.field}
      />
    </LogOffPage>
  );
}

const styles = StyleSheet.create({field: {height: 244}});

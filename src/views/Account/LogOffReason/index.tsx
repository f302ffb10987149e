import {useState} from 'react';
import {StyleSheet, TextInput} from 'react-native';
import {science, type Theme, useStyles} from '@/components/theme';
import {usePageNavigation} from '@/services/navigation';
import {formatMessage} from '@/services/text';
import {LogOffPage} from '../LogOffPage';

/** Second step to a closed account: why the member leaves. */
export default function LogOffReason() {
  const styles = useStyles(createStyles);
  const navigation = usePageNavigation();
  const [reason, setReason] = useState('');
  const hint = formatMessage({id: 'formInfo.logOff.reasonHint'});
  return (
    <LogOffPage
      step={2}
      title={formatMessage({id: 'formInfo.logOff.reason'})}
      buttons={[
        {
          label: formatMessage({id: 'formInfo.btn.previous'}),
          plain: true,
          onPress: () => navigation.goBack(),
        },
        {
          label: formatMessage({id: 'formInfo.btn.next'}),
          onPress: () => navigation.navigate('LogOffConfirm', {reason: reason.trim()}),
        },
      ]}
    >
      <TextInput
        multiline
        accessibilityLabel={hint}
        placeholder={hint}
        placeholderTextColor={science.fonts.black4}
        maxLength={200}
        value={reason}
        onChangeText={setReason}
        style={styles.field}
      />
    </LogOffPage>
  );
}

const createStyles = ({colors, fonts, paddings}: Theme) =>
  StyleSheet.create({
    field: {
      height: 244,
      padding: paddings['padding-s'],
      borderRadius: 8,
      fontSize: 14,
      lineHeight: 20,
      textAlignVertical: 'top',
      color: fonts.black1,
      backgroundColor: colors.field,
    },
  });

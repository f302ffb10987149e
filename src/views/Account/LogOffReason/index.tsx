import {useState} from 'react';
import {StyleSheet, TextInput} from 'react-native';
import {science, type Theme, useStyles} from '@/components/theme';
import {usePageNavigation} from '@/services/navigation';
import {LogOffPage} from '../LogOffPage';

const HINT = '请输入您注销账号的原因，最多可输入200字';

/** Second step to a closed account: why the member leaves. */
export default function LogOffReason() {
  const styles = useStyles(createStyles);
  const navigation = usePageNavigation();
  const [reason, setReason] = useState('');
  return (
    <LogOffPage
      step={2}
      title="填写注销原因"
      buttons={[
        {label: '上一步', plain: true, onPress: () => navigation.goBack()},
        {
          label: '下一步',
          onPress: () => navigation.navigate('LogOffConfirm', {reason: reason.trim()}),
        },
      ]}
    >
      <TextInput
        multiline
        accessibilityLabel={HINT}
        placeholder={HINT}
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

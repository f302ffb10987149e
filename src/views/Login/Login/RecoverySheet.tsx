import {StyleSheet, Text} from 'react-native';
import {ActionSheet} from '@/components/ActionSheet';
import {type Theme, useStyles} from '@/components/theme';
import {usePageNavigation} from '@/services/navigation';
import {formatMessage} from '@/services/text';

/** Offers the ways to a new password. */
export function RecoverySheet({visible, onClose}: {visible: boolean; onClose: () => void}) {
  const styles = useStyles(createStyles);
  const navigation = usePageNavigation();
  const ways = [
    {type: 'phone', name: formatMessage({id: 'login.password.phone_find'})},
    {type: 'mail', name: formatMessage({id: 'login.password.email_find'})},
  ] as const;
  return (
    <ActionSheet
      useModal
      visible={visible}
      title={
        <Text accessibilityRole="header" style={styles.caption}>
          {formatMessage({id: 'login.password.find'})}
        </Text>
      }
      actions={[...ways]}
      cancelText={formatMessage({id: 'login.btn.Cancel'})}
      onClose={onClose}
      onSelect={({type}) => navigation.navigate('Passwordrecovery', {type})}
    />
  );
}

const createStyles = ({fonts, paddings}: Theme) =>
  StyleSheet.create({
    caption: {
      paddingVertical: paddings['padding-xs'],
      fontSize: 12,
      textAlign: 'center',
      color: fonts.black3,
    },
  });

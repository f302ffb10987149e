/*
 * Shows a notice with one button below it that leads to the Login page. It reads no store and
 * takes no props, so it cannot tell a guest from a member: whoever renders it has to make that
 * choice first.
 */
import {StyleSheet, View} from 'react-native';
import {AppButton} from '@/components/AppButton';
import {Empty} from '@/components/Empty';
import {type Theme, useStyles} from '@/components/theme';
import {usePageNavigation} from '@/services/navigation';
import {formatMessage} from '@/services/text';

/** Only members see a channel: a guest is asked to log in. */
export function LoginFirst() {
  const styles = useStyles(createStyles);
  const navigation = usePageNavigation();
  return (
    <View style={styles.block}>
      <Empty description={formatMessage({id: 'myCardBag.word.title'})} />
      <AppButton type="primary" round onPress={() => navigation.navigate('Login')}>
        {formatMessage({id: 'login.login._'})}
      </AppButton>
    </View>
  );
}

const createStyles = ({colors, paddings}: Theme) =>
  StyleSheet.create({
    block: {alignItems: 'center', padding: paddings['padding-m'], backgroundColor: colors.background},
  });

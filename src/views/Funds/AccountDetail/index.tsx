import {StyleSheet, View} from 'react-native';
import {Header} from '@/components/Header';
import {HostPicture} from '@/components/HostPicture';
import {Icons} from '@/components/kit';
import {Tappable} from '@/components/Tappable';
import {science, type Theme, useStyles} from '@/components/theme';
import {type PageProps, usePageNavigation} from '@/services/navigation';
import {formatMessage} from '@/services/text';
import type {FundsParams} from '../routes';
import {AccountComponent} from './AccountComponent';

/** One balance account, or the user's e-account. */
export default function AccountDetail({route: {params}}: PageProps<FundsParams, 'AccountDetail'>) {
  const styles = useStyles(createStyles);
  const navigation = usePageNavigation();
  const title = formatMessage({id: 'pay.account.detail'});
  const holder = params.bizUserId ? (
    <Tappable
      accessibilityLabel={formatMessage({id: 'eAccount.info'})}
      hitSlop={12}
      onPress={() => navigation.navigate('AccountInfo')}
    >
      <HostPicture path="/Images/userIcon.png" style={styles.holder}>
        <Icons name="user" size={20} color={science.colors.text} />
      </HostPicture>
    </Tappable>
  ) : undefined;
  return (
    <View style={styles.page}>
      <Header statusBar title={title} extraText={holder} />
      <AccountComponent {...params} />
    </View>
  );
}

const createStyles = ({colors}: Theme) =>
  StyleSheet.create({
    page: {flex: 1, backgroundColor: colors.border},
    holder: {width: 20, height: 20},
  });

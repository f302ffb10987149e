import {StyleSheet} from 'react-native';
import {HostPicture} from '@/components/HostPicture';
import {Icons} from '@/components/kit';
import {Page} from '@/components/Page';
import {Tappable} from '@/components/Tappable';
import {science} from '@/components/theme';
import {type PageProps, usePageNavigation} from '@/services/navigation';
import {formatMessage} from '@/services/text';
import type {FundsParams} from '../routes';
import {AccountComponent} from './AccountComponent';

/** One balance account, or the user's e-account. */
export default function AccountDetail({route: {params}}: PageProps<FundsParams, 'AccountDetail'>) {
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
    <Page title={title} extraText={holder}>
      <AccountComponent {...params} />
    </Page>
  );
}

const styles = StyleSheet.create({
  holder: {width: 20, height: 20},
});

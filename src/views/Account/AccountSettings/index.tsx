import {ScrollView, StyleSheet, Text} from 'react-native';
import {PublicApi} from '@/api';
import {Cell, CellItem} from '@/components/Cell';
import {Page} from '@/components/Page';
import {Tappable} from '@/components/Tappable';
import {type Theme, useStyles} from '@/components/theme';
import {usePageNavigation} from '@/services/navigation';
import {formatMessage} from '@/services/text';
import {useLoaded} from '@/services/useLoaded';
import {LANGUAGE, type Language} from '@/settings';
import {UserCard} from './UserCard';
import {useLogout} from './useLogout';
import {VersionRow} from './VersionRow';

const LANGUAGES: Record<Language, string> = {
  'zh-CN': '简体中文-ZH',
  'en-US': 'English-EN',
  'ko-KR': '한국어-KO',
};

/** What a logged-in user can set, and the way out. */
export default function AccountSettings() {
  const styles = useStyles(createStyles);
  const navigation = usePageNavigation();
  const {data: notices} = useLoaded(
    () => PublicApi.getManageContentNoticeFindAllByColumnType({columnType: '2'}),
    [],
  );
  const privacyTitle = formatMessage({id: 'formInfo.info.Version'});
  const [logOut, isLoggingOut] = useLogout();

  function openPrivacyNotice() {
    // The gateway knows it only by its title.
    const notice = notices?.findLast(({title}) => title === privacyTitle);
    navigation.navigate('WebViewInfo', {url: '', contents: notice ?? {}});
  }

  const link = (title: string, open: () => void) => (
    <CellItem clickable hasArrow title={title} onPress={open} />
  );

  return (
    <Page title={formatMessage({id: 'formInfo.accont.set'})}>
      <ScrollView contentContainerStyle={styles.content}>
        <UserCard />
        <Cell>
          {link(formatMessage({id: 'formInfo.info.accont'}), () => navigation.navigate('AccountSafe'))}
          {link(formatMessage({id: 'formInfo.info.address'}), () => navigation.navigate('AddressList'))}
          {link(formatMessage({id: 'formInfo.info.bill'}), () => navigation.navigate('InvoiceList'))}
          {link(formatMessage({id: 'formInfo.info.help'}), () => navigation.navigate('HelpCenter'))}
          {link(privacyTitle, openPrivacyNotice)}
        </Cell>
        <Cell>
          {/* The choice of the first start may still lie beneath the tabs; going back to it would close them. */}
          {link(formatMessage({id: 'formInfo.info.shop'}), () => navigation.push('ShopAndSite'))}
          <CellItem title={formatMessage({id: 'formInfo.info.language'})} value={LANGUAGES[LANGUAGE]} />
          <VersionRow />
        </Cell>
      </ScrollView>
      <Tappable aria-busy={isLoggingOut} onPress={logOut} style={styles.logOut} fade={0.6}>
        <Text style={[styles.logOutText, isLoggingOut && styles.pressed]}>
          {formatMessage({id: 'formInfo.code.quit'})}
        </Text>
      </Tappable>
    </Page>
  );
}

const createStyles = ({colors, fonts, margins, paddings}: Theme) =>
  StyleSheet.create({
    content: {gap: margins['margin-xs'], padding: paddings['padding-xs']},
    logOut: {alignItems: 'center', backgroundColor: colors.card},
    pressed: {opacity: 0.6},
    logOutText: {fontSize: 16, lineHeight: 52, color: fonts.black1},
  });

import {StyleSheet, Text, View} from 'react-native';
import {PublicApi} from '@/api';
import {AppButton} from '@/components/AppButton';
import {Header} from '@/components/Header';
import {type Theme, useStyles} from '@/components/theme';
import {type PageProps, usePageNavigation} from '@/services/navigation';
import {formatMessage} from '@/services/text';
import {useSave} from '@/services/useSave';
import type {LoginParams} from '../routes';
import {Monitor} from './Monitor';

/** The buyer has scanned the desktop's login page and confirms that it is him. */
export default function ScanLoginConfirm({route}: PageProps<LoginParams, 'ScanLoginConfirm'>) {
  const styles = useStyles(createStyles);
  const navigation = usePageNavigation();
  const [confirm] = useSave(() => PublicApi.postMemberMobileAuthCodeActive({authCode: route.params.code}), {
    next: () => navigation.navigate('Home'),
  });

  return (
    <View style={styles.page}>
      <Header statusBar title={formatMessage({id: 'login.login.Scan_code'})} />
      <View style={styles.body}>
        <Monitor />
        <Text style={styles.title}>{formatMessage({id: 'login.login.PC'})}</Text>
        <Text style={styles.tip}>{formatMessage({id: 'login.login.self'})}</Text>
      </View>
      <View style={styles.foot}>
        <AppButton block type="primary" onPress={confirm} customStyle={styles.button}>
          {formatMessage({id: 'login.login.sure'})}
        </AppButton>
        <AppButton
          block
          type="pure"
          onPress={() => navigation.goBack()}
          customStyle={[styles.button, styles.cancel]}
        >
          {formatMessage({id: 'login.login.Cancel'})}
        </AppButton>
      </View>
    </View>
  );
}

const createStyles = ({colors, fonts, margins, paddings}: Theme) =>
  StyleSheet.create({
    page: {flex: 1, paddingBottom: paddings['padding-m'], backgroundColor: colors.background},
    body: {flex: 1, alignItems: 'center', paddingTop: 88, paddingHorizontal: paddings['padding-l']},
    title: {
      marginTop: margins['margin-l'],
      fontSize: 16,
      lineHeight: 24,
      fontWeight: 'bold',
      textAlign: 'center',
      color: fonts.black1,
    },
    tip: {
      marginTop: margins['margin-xs'],
      fontSize: 12,
      lineHeight: 18,
      textAlign: 'center',
      color: fonts.black3,
    },
    foot: {gap: margins['margin-s'], paddingHorizontal: paddings['padding-m']},
    button: {minHeight: 44, borderRadius: 8},
    cancel: {backgroundColor: colors.border},
  });

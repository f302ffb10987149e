import {observer} from 'mobx-react-lite';
import {useState} from 'react';
import {Text, useWindowDimensions, View} from 'react-native';
import {AgreementLinks} from '@/components/AgreementLinks';
import {NetworkRetry} from '@/components/NetworkRetry';
import {Overlay} from '@/components/Overlay';
import {Tappable} from '@/components/Tappable';
import {useStyles} from '@/components/theme';
import {installedApp} from '@/platform/installedApp';
import {CODE_SUCCESS} from '@/services/request';
import {APP_VERSION, setAsyncStorage} from '@/services/storage';
import {formatMessage} from '@/services/text';
import {useStores} from '@/stores';
import {loadPrivacyNotices} from '../bootstrap';
import createStyles from './styles';

/** Nothing of the app opens before the user has agreed to its privacy notices. */
export default observer(function PrivacyClause() {
  const styles = useStyles(createStyles);
  const {width} = useWindowDimensions();
  const {privacyStore} = useStores();
  const [isRefused, setIsRefused] = useState(false);

  async function reloadNotices() {
    try {
      const {code, data} = await loadPrivacyNotices();
      if (code !== CODE_SUCCESS) return;
      privacyStore.setIsTimeout(false);
      privacyStore.setPrivacyDatas(data);
    } catch {
      privacyStore.setIsTimeout(true);
    }
  }

  /** The next start asks again, and shows the guide pictures again. */
  async function exit() {
    const failure = await setAsyncStorage(APP_VERSION, '');
    if (failure) return;
    installedApp.exit();
    // Android may keep the app in memory, and this page with it.
    setIsRefused(false);
  }

  return (
    <View style={styles.page}>
      <NetworkRetry isTimeout={privacyStore.isTimeout} onRetry={reloadNotices}>
        <Overlay visible position="center">
          <View accessibilityRole="alert" style={[styles.dialog, {width: width - 86}]}>
            <Text accessibilityRole="header" style={styles.title}>
              {formatMessage({id: isRefused ? 'privacy.needAgree' : 'privacy.title'})}
            </Text>
            {isRefused ? <SecondWords /> : <FirstWords />}
            <View style={styles.buttons}>
              <Tappable
                style={[styles.button, styles.refuse]}
                onPress={isRefused ? exit : () => setIsRefused(true)}
              >
                <Text style={styles.refuseText}>
                  {formatMessage({id: isRefused ? 'privacy.exit' : 'privacy.disagree'})}
                </Text>
              </Tappable>
              <Tappable
                style={[styles.button, styles.agree]}
                onPress={() => privacyStore.setPrivacyStatus(true)}
              >
                <Text style={styles.agreeText}>{formatMessage({id: 'privacy.agree'})}</Text>
              </Tappable>
            </View>
          </View>
        </Overlay>
      </NetworkRetry>
    </View>
  );
});

function FirstWords() {
  const styles = useStyles(createStyles);
  return (
    <>
      <Text style={styles.text}>
        {formatMessage({id: 'privacy.longTips'})}
        <NoticeLinks />
        {formatMessage({id: 'privacy.longTipsFooter'})}
      </Text>
      <Text style={styles.text}>
        {formatMessage({id: 'privacy.youcanread'})}
        <NoticeLinks />
        {formatMessage({id: 'privacy.moreDetail'})}
      </Text>
    </>
  );
}

function SecondWords() {
  const styles = useStyles(createStyles);
  return (
    <Text style={styles.text}>
      {formatMessage({id: 'privacy.readAgain'})}
      <NoticeLinks />
      {formatMessage({id: 'privacy.full'})}
    </Text>
  );
}

const NoticeLinks = observer(function NoticeLinks() {
  const {privacyStore} = useStores();
  return <AgreementLinks notices={privacyStore.privacyDatas} />;
});

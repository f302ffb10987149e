import {useIsFocused} from '@react-navigation/native';
import {useEffect, useRef, useState} from 'react';
import {AppState, StyleSheet, Text, View} from 'react-native';
import {Icons, Toast} from '@/components/kit';
import {Page} from '@/components/Page';
import {type Theme, useStyles} from '@/components/theme';
import {outside} from '@/platform/outside';
import {pictures} from '@/platform/pictures';
import {askCamera, hasCamera, QrCamera, readQrCode} from '@/platform/qrCamera';
import {usePageNavigation} from '@/services/navigation';
import {formatMessage} from '@/services/text';
import {useSubmit} from '@/services/useSubmit';
import {useStores} from '@/stores';
import {codeTarget} from './codeTarget';
import {ScanFrame} from './ScanFrame';

/** Reads a QR code and leads to what it stands for: a login on the computer, an order, a team, goods. */
export default function Camera() {
  const styles = useStyles(createStyles);
  const navigation = usePageNavigation();
  const {userStore} = useStores();
  const isFocused = useIsFocused();
  const [isGranted, setIsGranted] = useState(false);
  const [torch, setTorch] = useState(false);

  useEffect(() => {
    askCamera().then(setIsGranted, console.warn);
    // The user may come back from the phone's settings, where he has opened the camera to the app.
    const subscription = AppState.addEventListener('change', state => {
      if (state === 'active') hasCamera().then(setIsGranted, console.warn);
    });
    return () => subscription.remove();
  }, []);

  // The camera sees one code many times over. Whoever comes back to the page may scan it again.
  const handled = useRef<string | undefined>(undefined);
  useEffect(() => {
    if (isFocused) handled.current = undefined;
  }, [isFocused]);

  function open(text: string) {
    if (!navigation.isFocused() || text === handled.current) return;
    handled.current = text;
    const {userInfo: user, shopAndSite} = userStore;
    const target = codeTarget(text, {user, shopId: shopAndSite?.shopId});
    if (target) (navigation.navigate as (page: string, params: object) => void)(target.page, target.params);
    else Toast.show(formatMessage({id: 'camera.ple.code'}));
  }

  const [scanPicture] = useSubmit(async () => {
    const [picture] = await pictures.choose(1);
    if (!picture) return;
    handled.current = undefined;
    open((await readQrCode(picture.uri).catch(() => undefined)) ?? '');
  });

  return (
    <Page
      isWhite
      title={formatMessage({id: 'camera.btn.code'})}
      extraText={
        <Icons
          name="picture"
          size={22}
          accessibilityLabel={formatMessage({id: 'components.upload.congshoujixiangce'})}
          onPress={scanPicture}
        />
      }
    >
      {isGranted ? (
        <View style={styles.view}>
          {isFocused && <QrCamera torch={torch} onCode={open} />}
          <ScanFrame torch={torch} onTorch={() => setTorch(!torch)} />
        </View>
      ) : (
        <Text accessibilityRole="link" onPress={outside.openSettings} style={styles.refused}>
          {formatMessage({id: 'camera.ple.camera'})}
        </Text>
      )}
    </Page>
  );
}

const createStyles = ({fonts}: Theme) =>
  StyleSheet.create({
    view: {flex: 1, overflow: 'hidden', backgroundColor: '#000000'},
    refused: {marginTop: 20, fontSize: 14, textAlign: 'center', color: fonts.black1},
  });

import logo from '@assets/images/logo.png';
import {Image} from 'expo-image';
import {observer} from 'mobx-react-lite';
import {useEffect, useRef} from 'react';
import {StyleSheet, Text, View} from 'react-native';
import {useStyles} from '@/components/theme';
import {useReplacePage} from '@/services/navigation';
import {formatMessage} from '@/services/text';
import {useStores} from '@/stores';
import {preloadMainTabs} from '../mainTabs';
import {SkipBadge} from '../SkipBadge';
import createStyles from './styles';

const SECONDS = 5;

/** The start picture for five seconds, or until it is skipped; then the first page. */
export const SplashView = observer(function SplashView() {
  const styles = useStyles(createStyles);
  const replacePage = useReplacePage();
  const {userStore} = useStores();
  const hasLeft = useRef(false);

  // While the picture shows, the code of the page behind it is made ready.
  useEffect(() => {
    preloadMainTabs(userStore.shopAndSite).catch(() => undefined);
  }, [userStore]);

  function leave() {
    if (hasLeft.current) return;
    hasLeft.current = true;
    const {url, params} = userStore.navigationUrl ?? {url: 'BottomNavigation', params: {}};
    replacePage(url, params);
  }

  return (
    <View style={styles.page}>
      <View style={styles.picture}>
        {userStore.splashImageUrl !== '' && (
          <Image
            source={{uri: userStore.splashImageUrl}}
            contentFit="cover"
            style={StyleSheet.absoluteFill}
          />
        )}
        <SkipBadge seconds={SECONDS} style={styles.badge} onLeave={leave}>
          {left => `${formatMessage({id: 'common.tiaoguo'})}  ${left}`}
        </SkipBadge>
      </View>
      <View style={styles.brand}>
        <Image source={logo} style={styles.logo} />
        <Text style={styles.name}>{formatMessage({id: 'app.brand'})}</Text>
      </View>
    </View>
  );
});

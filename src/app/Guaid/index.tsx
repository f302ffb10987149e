import {useEffect, useRef} from 'react';
import {StyleSheet, View} from 'react-native';
import {Carousel} from '@/components/Carousel';
import {useStatusBarHeight} from '@/components/Header';
import {Picture} from '@/components/Picture';
import {type Theme, useStyles} from '@/components/theme';
import {type PageProps, useReplacePage} from '@/services/navigation';
import {formatMessage} from '@/services/text';
import {useIsOnScreen} from '@/services/useIsOnScreen';
import {markGuideSeen} from '../bootstrap';
import {SkipBadge} from '../SkipBadge';

const SECONDS_A_PICTURE = 5;

export type GuaidParams = {
  Guaid: {imgs?: string[]; redirect?: 'BottomNavigation' | 'ShopAndSite'} | undefined;
};

/** What is new in this version, in pictures; then the page behind it. */
export default function Guaid({route}: PageProps<GuaidParams, 'Guaid'>) {
  const {imgs = [], redirect} = route.params;
  const styles = useStyles(createStyles);
  const {statusBarHeight} = useStatusBarHeight();
  const replacePage = useReplacePage();
  const hasLeft = useRef(false);
  const isOnScreen = useIsOnScreen();
  // Beneath another page, for example of a tapped notification, nobody has seen it yet.
  useEffect(() => {
    if (isOnScreen) markGuideSeen();
  }, [isOnScreen]);

  function leave() {
    if (hasLeft.current || !redirect) return;
    hasLeft.current = true;
    replacePage(redirect);
  }

  return (
    <View style={styles.page}>
      {imgs.length > 0 && (
        <Carousel
          data={imgs}
          loop={false}
          interval={SECONDS_A_PICTURE * 1000}
          style={styles.pictures}
          renderItem={uri => <Picture source={{uri}} contentFit="cover" style={StyleSheet.absoluteFill} />}
        />
      )}
      <SkipBadge
        seconds={SECONDS_A_PICTURE * Math.max(1, imgs.length)}
        style={[styles.badge, {top: statusBarHeight + 12}]}
        onLeave={leave}
      >
        {left => `${formatMessage({id: 'other.jump'})} ${left}`}
      </SkipBadge>
    </View>
  );
}

const createStyles = (theme: Theme) =>
  StyleSheet.create({
    page: {flex: 1, backgroundColor: theme.colors.background},
    pictures: {flex: 1},
    badge: {position: 'absolute', right: theme.margins['margin-m'], backgroundColor: 'rgba(0, 0, 0, 0.4)'},
  });

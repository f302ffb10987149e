import {useEffect, useRef} from 'react';
import {Animated, StyleSheet, Text, View} from 'react-native';
import {PublicApi} from '@/api';
import {Icons} from '@/components/kit';
import {onNativeDriver} from '@/components/nativeDriver';
import {Tappable} from '@/components/Tappable';
import {science, type Theme, useStyles} from '@/components/theme';
import {usePageNavigation} from '@/services/navigation';
import {formatMessage} from '@/services/text';
import {useLoaded} from '@/services/useLoaded';
import {useOnPull} from '@/services/usePull';

const ROW = 48;
/** Where the column stands while its first title shows. */
const TOP = 2;
const STEP_EVERY = 3000;
const QUERY = {current: 1, pageSize: 50, sortType: 2, recommendLabel: '2, 3'};

/** The member who runs the mall's news. */
export type NewsOwner = {memberId?: number; roleId?: number};

type Props = {
  /** The page waits for its template, which may say whose news these are. */
  isLoading?: boolean;
  /** The home is being pulled down to reload. */
  refreshing?: boolean;
  /** Without one the news are the platform's. */
  owner?: NewsOwner;
};

/** The news of the mall, one title after the other. */
export function InformationTicker({isLoading = false, refreshing = false, owner}: Props) {
  const styles = useStyles(createStyles);
  const navigation = usePageNavigation();
  const {news, isAsking, reload} = useNews(owner);
  const top = useRef(new Animated.Value(TOP)).current;
  const count = news.length;

  useOnPull(refreshing, reload);

  useEffect(() => {
    top.setValue(TOP);
    if (count < 2) return undefined;
    let shown = 0;
    const timer = setInterval(() => {
      shown = (shown + 1) % count;
      // Behind the last title comes the first, without a ride back over all the others.
      if (shown === 0) top.setValue(TOP);
      else
        Animated.timing(top, {
          toValue: TOP - ROW * shown,
          duration: 500,
          useNativeDriver: onNativeDriver,
          isInteraction: false,
        }).start();
    }, STEP_EVERY);
    return () => clearInterval(timer);
  }, [count, top]);

  // The place is kept until it is known that there are none.
  if (!count && !isLoading && !isAsking) return null;
  return (
    <View style={styles.bar}>
      <Text style={styles.title}>{formatMessage({id: 'components.information.title'})}</Text>
      <View style={styles.divider} />
      <View style={styles.dot} />
      <View style={styles.window}>
        <Animated.View style={{transform: [{translateY: top}]}}>
          {news.map(({id, title}) => (
            <Tappable
              key={id}
              accessibilityRole="link"
              onPress={() => navigation.navigate('InformationDetail', {informationId: id})}
              style={styles.row}
              fade={1}
            >
              <Text numberOfLines={1} style={styles.news}>
                {title}
              </Text>
            </Tappable>
          ))}
        </Animated.View>
      </View>
      <Tappable
        accessibilityLabel={formatMessage({id: 'shop.other.more'})}
        hitSlop={12}
        onPress={() => navigation.navigate('NewTabar')}
      >
        <Icons name="right" size={16} color={science.fonts.black4} />
      </Tappable>
    </View>
  );
}

/** The latest news; a refused or lost call leaves the earlier ones. */
function useNews(owner: Props['owner']) {
  const isOwn = owner !== undefined;
  const {memberId, roleId} = owner ?? {};
  const {data, phase, reload} = useLoaded(
    () => {
      if (!isOwn) return PublicApi.getManageMobileInformationMobileList(QUERY);
      if (!memberId) return undefined;
      return PublicApi.getManageMobileMemberInformationMobileList({...QUERY, memberId, roleId});
    },
    [isOwn, memberId, roleId],
    {keepsOld: true},
  );
  return {news: data?.data ?? [], isAsking: phase === 'loading', reload};
}

const createStyles = ({colors, fonts, margins, paddings}: Theme) =>
  StyleSheet.create({
    bar: {
      flexDirection: 'row',
      alignItems: 'center',
      height: ROW,
      marginHorizontal: margins['margin-xs'],
      marginTop: margins['margin-xs'],
      paddingHorizontal: paddings['padding-s'],
      borderRadius: 8,
      backgroundColor: colors.background,
    },
    title: {fontSize: 14, fontWeight: '500', color: colors.primary},
    divider: {width: 1, height: 12, marginHorizontal: margins['margin-xs'], backgroundColor: colors.line},
    dot: {width: 2, height: 2, borderRadius: 1, backgroundColor: fonts.black1},
    window: {
      flex: 1,
      height: ROW,
      marginHorizontal: margins['margin-xs'],
      overflow: 'hidden',
    },
    row: {height: ROW, justifyContent: 'center', paddingBottom: 2 * TOP},
    news: {fontSize: 12, color: fonts.black1},
  });

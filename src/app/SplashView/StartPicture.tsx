import {when} from 'mobx';
import {observer} from 'mobx-react-lite';
import {useEffect} from 'react';
import {StyleSheet} from 'react-native';
import {Picture} from '@/components/Picture';
import {useReplacePage, whenReady} from '@/services/navigation';
import {useStores} from '@/stores';

/** The operator's picture on the splash page. When that is over, the first page takes its place. */
export const StartPicture = observer(function StartPicture({isOver}: {isOver: boolean}) {
  const {userStore} = useStores();
  const replacePage = useReplacePage();

  // biome-ignore lint/correctness/useExhaustiveDependencies: the page is left once
  useEffect(() => {
    if (!isOver) return;
    // Without a mall the main tabs have nothing to show: then it waits until the first page is found.
    return when(
      () => Boolean(userStore.navigationUrl ?? userStore.shopAndSite),
      () =>
        whenReady(() => {
          const {url, params} = userStore.navigationUrl ?? {url: 'BottomNavigation', params: {}};
          replacePage(url, params);
        }),
    );
  }, [isOver]);

  if (!userStore.splashImageUrl) return null;
  return (
    <Picture source={{uri: userStore.splashImageUrl}} contentFit="cover" style={StyleSheet.absoluteFill} />
  );
});

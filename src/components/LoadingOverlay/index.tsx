import {NavigationContext} from '@react-navigation/native';
import {useContext, useLayoutEffect, useState} from 'react';
import {ActivityIndicator, StyleSheet, View} from 'react-native';
import {Overlay} from '@/components/Overlay';
import {formatMessage} from '@/services/text';

type Instance = {isShown: boolean; setIsShown: (isShown: boolean) => void; isOnScreen: () => boolean};

/** The overlays of the pages that are open, the newest last. */
const instances: Instance[] = [];

function set(instance: Instance | undefined, isShown: boolean) {
  if (!instance) return;
  instance.isShown = isShown;
  instance.setIsShown(isShown);
}

/**
 * Covers a page while something that it sends is under way. The page places it once, and hands each request to
 * `LoadingOverlay.during(…)`.
 */
export function LoadingOverlay() {
  const page = useContext(NavigationContext);
  const [isShown, setIsShown] = useState(false);

  useLayoutEffect(() => {
    const instance = {isShown: false, setIsShown, isOnScreen: () => page?.isFocused() ?? true};
    instances.push(instance);
    return () => {
      instances.splice(instances.indexOf(instance), 1);
    };
  }, [page]);

  if (!isShown) return null;
  return (
    // The back key waits as well: leaving now, the page would not see what came of its request.
    <Overlay visible position="center" onBack={() => {}}>
      <View
        accessible
        accessibilityRole="progressbar"
        accessibilityLabel={formatMessage({id: 'common.zhengzaijiazai'})}
        accessibilityLiveRegion="assertive"
        style={styles.box}
      >
        <ActivityIndicator size="large" color="#FFFFFF" />
      </View>
    </Overlay>
  );
}

// A main tab stays open when the buyer goes to another one, so the newest overlay may be that of a tab behind.
LoadingOverlay.show = () => set(instances.findLast(({isOnScreen}) => isOnScreen()) ?? instances.at(-1), true);

// A page may have opened another one before its request ended: the overlay that is up is the one to take down.
LoadingOverlay.hide = () => set(instances.filter(({isShown}) => isShown).at(-1), false);

/** Whether it covers a page: then the main tabs wait, too. */
LoadingOverlay.isShown = () => instances.some(({isShown}) => isShown);

/** Shows it until the call has ended, whatever came of it. */
LoadingOverlay.during = async <Answer,>(call: Promise<Answer>): Promise<Answer> => {
  LoadingOverlay.show();
  try {
    return await call;
  } finally {
    LoadingOverlay.hide();
  }
};

const styles = StyleSheet.create({
  box: {
    width: 100,
    height: 100,
    borderRadius: 7,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: 'rgba(0, 0, 0, 0.6)',
  },
});

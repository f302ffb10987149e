import {StatusBar} from 'expo-status-bar';
import {useEffect, useState} from 'react';
import {Dimensions} from 'react-native';
import {initialWindowMetrics, SafeAreaProvider} from 'react-native-safe-area-context';
import {Root} from '@/components/OverlayHost';
import {startsWithSplash} from '@/platform/startsWithSplash';
import {RootNavigator, type Shell, SPLASH_ALONE} from './RootNavigator';

const NOTHING: Shell = {pages: []};
const splashIsFirst: boolean | Promise<boolean> = startsWithSplash();

/** A browser has no bars of its own. Without this it would draw the first page only after it has measured itself. */
const screen = initialWindowMetrics ?? {
  frame: {x: 0, y: 0, ...Dimensions.get('window')},
  insets: {top: 0, right: 0, bottom: 0, left: 0},
};

/** Until what is drawn now is on screen. */
const nextFrame = () => new Promise<void>(resolve => requestAnimationFrame(() => setTimeout(resolve, 0)));

/** All that stands behind the first page. Without a connection the browser tries again until it is there. */
async function loadRest() {
  for (;;) {
    try {
      return await import('./startApp');
    } catch (error) {
      console.error(error);
      await new Promise(resolve => setTimeout(resolve, 1000));
    }
  }
}

/** Draws the splash page as soon as it can, then loads and starts the rest of the app behind it. */
export function App() {
  const [shell, setShell] = useState(splashIsFirst === true ? SPLASH_ALONE : NOTHING);

  useEffect(() => {
    let stop: (() => void) | undefined;
    async function start() {
      if (splashIsFirst !== true && (await splashIsFirst)) {
        setShell(SPLASH_ALONE);
        await nextFrame();
      }
      const {startApp} = await loadRest();
      stop = startApp(setShell);
    }
    start();
    return () => stop?.();
  }, []);

  if (!shell.pages.length) return null;
  return (
    <SafeAreaProvider initialMetrics={screen}>
      {/* Clock and battery on a light page. A page of another colour sets its own. */}
      <StatusBar style="dark" />
      <Root>
        <RootNavigator {...shell} />
      </Root>
    </SafeAreaProvider>
  );
}

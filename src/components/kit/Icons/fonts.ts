/*
 * Loads icon fonts on demand and redraws the components that wait for them. Whether a font is
 * there is asked of expo-font itself; this module keeps only the running loads and the listeners,
 * shared by all icons.
 */
import {isLoaded, loadAsync} from 'expo-font';
import {useEffect, useSyncExternalStore} from 'react';
import type {IconFont} from './glyphs';

/**
 * Each path is written out because Metro bundles only files whose `require` has a literal path.
 */
function fileOf(font: IconFont) {
  switch (font) {
    case 'AntDesign':
      return require('@expo/vector-icons/build/vendor/react-native-vector-icons/Fonts/AntDesign.ttf');
    case 'Entypo':
      return require('@expo/vector-icons/build/vendor/react-native-vector-icons/Fonts/Entypo.ttf');
    case 'Feather':
      return require('@expo/vector-icons/build/vendor/react-native-vector-icons/Fonts/Feather.ttf');
    case 'FontAwesome5Solid':
      return require('@expo/vector-icons/build/vendor/react-native-vector-icons/Fonts/FontAwesome5_Solid.ttf');
  }
}

const loading = new Set<IconFont>();
const waiting = new Set<() => void>();

function load(font: IconFont) {
  // Many icons may ask for one font at once; only the first starts a load.
  if (loading.has(font) || isLoaded(font)) return;
  loading.add(font);
  loadAsync(font, fileOf(font))
    .catch(error => console.warn(`The icon font ${font} did not load`, error))
    .finally(() => {
      // Runs after a failure too, so that an icon mounted later can try again.
      loading.delete(font);
      for (const draw of waiting) draw();
    });
}

function subscribe(draw: () => void) {
  waiting.add(draw);
  return () => {
    waiting.delete(draw);
  };
}

/** Loads the font when its first glyph is drawn, and says whether it is there. */
export function useIconFont(font: IconFont): boolean {
  // Loading starts after the first render, which therefore returns false for a font not yet
  // loaded.
  useEffect(() => load(font), [font]);
  return useSyncExternalStore(
    subscribe,
    () => isLoaded(font),
    () => false,
  );
}

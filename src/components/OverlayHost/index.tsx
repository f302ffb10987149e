import {type ReactNode, useId, useLayoutEffect, useSyncExternalStore} from 'react';
import {StyleSheet, View} from 'react-native';
import {BlockBoundary} from '@/components/BlockBoundary';

type Entry = {id: number; content: ReactNode; layer: string};

/** The layer around the whole page tree. */
const BASE = 'base';
/** Stands for whichever layer is the topmost at the moment. */
const TOPMOST = 'topmost';

let entries: Entry[] = [];
let layers = [BASE];
let nextId = 1;
const listeners = new Set<() => void>();

function replace(next: Entry[]) {
  entries = next;
  for (const listener of listeners) listener();
}

const remove = (id: number) => replace(entries.filter(entry => entry.id !== id));

export type OverlayHandle = {
  update(content: ReactNode): void;
  /** Takes the overlay down; a second call does nothing. */
  destroy(): void;
};

/**
 * Draws something above all pages, from anywhere: toasts, dialogs, popups. It stays with the modal window above
 * which it was opened; `alwaysOnTop` also lifts it above modal windows that open later. One that fails is taken down.
 */
export function addOverlay(content: ReactNode, {alwaysOnTop = false} = {}): OverlayHandle {
  const id = nextId++;
  const layer = alwaysOnTop ? TOPMOST : layers.at(-1)!;
  replace([...entries, {id, content, layer}]);
  return {
    update: next => replace(entries.map(entry => (entry.id === id ? {...entry, content: next} : entry))),
    destroy: () => remove(id),
  };
}

const subscribe = (listener: () => void) => {
  listeners.add(listener);
  return () => {
    listeners.delete(listener);
  };
};

function Overlays({layer}: {layer: string}) {
  const all = useSyncExternalStore(
    subscribe,
    () => entries,
    () => entries,
  );
  const shown = all.filter(entry => (entry.layer === TOPMOST ? layers.at(-1) : entry.layer) === layer);
  if (!shown.length) return null;
  return (
    <View style={styles.layer}>
      {shown.map(({id, content}) => (
        <BlockBoundary key={id} onFail={() => remove(id)}>
          {content}
        </BlockBoundary>
      ))}
    </View>
  );
}

/**
 * Stands last in a modal window, which would cover what the page tree's own layer draws. What is left on it when the
 * window closes moves to the layer beneath.
 */
export function OverlayLayer() {
  const layer = useId();
  useLayoutEffect(() => {
    layers = [...layers, layer];
    replace([...entries]);
    return () => {
      layers = layers.filter(open => open !== layer);
      replace(entries.map(entry => (entry.layer === layer ? {...entry, layer: layers.at(-1)!} : entry)));
    };
  }, [layer]);
  return <Overlays layer={layer} />;
}

/** Stands once around the whole page tree. Drawing an overlay does not draw the pages again. */
export function Root({children}: {children: ReactNode}) {
  return (
    <View style={styles.root}>
      {children}
      <Overlays layer={BASE} />
    </View>
  );
}

const styles = StyleSheet.create({
  root: {flex: 1},
  layer: {position: 'absolute', inset: 0, pointerEvents: 'box-none', zIndex: 1000},
});

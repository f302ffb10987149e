import {Fragment, type ReactNode, useSyncExternalStore} from 'react';
import {StyleSheet, View} from 'react-native';

type Entry = {id: number; content: ReactNode};

let entries: Entry[] = [];
let nextId = 1;
const listeners = new Set<() => void>();

function replace(next: Entry[]) {
  entries = next;
  for (const listener of listeners) listener();
}

export type OverlayHandle = {
  update(content: ReactNode): void;
  /** Takes the overlay down; a second call does nothing. */
  destroy(): void;
};

/** Draws something above all pages, from anywhere: toasts, dialogs, popups. */
export function addOverlay(content: ReactNode): OverlayHandle {
  const id = nextId++;
  replace([...entries, {id, content}]);
  return {
    update: next => replace(entries.map(entry => (entry.id === id ? {id, content: next} : entry))),
    destroy: () => replace(entries.filter(entry => entry.id !== id)),
  };
}

const subscribe = (listener: () => void) => {
  listeners.add(listener);
  return () => {
    listeners.delete(listener);
  };
};

function Overlays() {
  const shown = useSyncExternalStore(
    subscribe,
    () => entries,
    () => entries,
  );
  if (!shown.length) return null;
  return (
    <View style={styles.layer}>
      {shown.map(({id, content}) => (
        <Fragment key={id}>{content}</Fragment>
      ))}
    </View>
  );
}

/** Stands once around the whole page tree. Drawing an overlay does not draw the pages again. */
export function Root({children}: {children: ReactNode}) {
  return (
    <View style={styles.root}>
      {children}
      <Overlays />
    </View>
  );
}

const styles = StyleSheet.create({
  root: {flex: 1},
  layer: {position: 'absolute', inset: 0, pointerEvents: 'box-none', zIndex: 1000},
});

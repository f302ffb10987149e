import {useNavigation, useRoute} from '@react-navigation/native';
import {useEffect, useRef} from 'react';

type TabEvent = {defaultPrevented?: boolean};
type TabEvents = {addListener(event: 'tabPress' | 'focus', listener: (event: TabEvent) => void): () => void};

/**
 * Counts how often a link has opened the page around the caller, for pages that start from nothing then:
 * `<Search key={useOpening()} …>`. The same link followed once more counts, too; coming back to a page or to its tab is
 * no opening.
 */
export function useOpening(): number {
  const navigation = useNavigation();
  const {params} = useRoute();
  // Each link brings a new record of parameters, but so does a tap on the page's own tab.
  const isTabPressed = useRef(false);
  const last = useRef({params, count: 0});
  if (params !== last.current.params)
    last.current = {params, count: last.current.count + (isTabPressed.current ? 0 : 1)};

  useEffect(() => {
    const tab = navigation as unknown as TabEvents;
    const stops = [
      tab.addListener('tabPress', ({defaultPrevented}) => {
        isTabPressed.current = !defaultPrevented && !navigation.isFocused();
      }),
      tab.addListener('focus', () => {
        isTabPressed.current = false;
      }),
    ];
    return () => {
      for (const stop of stops) stop();
    };
  }, [navigation]);
  return last.current.count;
}

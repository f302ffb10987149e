import type {ReactNode, Ref} from 'react';
import {ScrollView, type ScrollViewProps} from 'react-native';

type ForwardingView = {render(props: ScrollViewProps, ref: Ref<ScrollView>): ReactNode};

/**
 * A browser tells where a scroll has ended a moment later. Of a page that another one covers by then it says: no height,
 * at its top. A header that came with the scrolling would go, and a list be empty where the buyer left it. This keeps it
 * from whatever scrolls, lists included: all of them are drawn by this one view.
 */
export function hearScrollingOnScreen() {
  const view = ScrollView as unknown as ForwardingView;
  const {render} = view;
  view.render = ({onScroll, ...props}, ref) => {
    const hear: ScrollViewProps['onScroll'] = event =>
      event.nativeEvent.layoutMeasurement.height > 0 && onScroll?.(event);
    return render({...props, onScroll: onScroll && hear}, ref);
  };
}

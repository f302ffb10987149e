import {WebView} from 'react-native-webview';
import type {WebContentProps} from './types';

const NO_ORIGIN: string[] = [];

/** Web content inside a page of the app. */
export function WebContent(props: WebContentProps) {
  if ('url' in props) return <WebView source={{uri: props.url}} scalesPageToFit={false} />;
  // An origin that is not listed opens outside: a document's links leave it as it is.
  return (
    <WebView
      source={{html: props.html}}
      scalesPageToFit={false}
      originWhitelist={NO_ORIGIN}
      javaScriptEnabled={false}
    />
  );
}

import {useRef} from 'react';
import {StyleSheet, View} from 'react-native';
import {WebView} from 'react-native-webview';
import {LoadingIcon} from '@/components/LoadingIcon';
import {NetworkRetry} from '@/components/NetworkRetry';
import {outside} from '@/platform/outside';
import {documentOf} from './documentOf';
import type {WebContentProps} from './types';

/** The view itself opens nothing outside; it leaves every address to us. */
const EVERYTHING = ['*'];

/** Web content inside a page of the app. A web page leads on to others; a call, a mail or another app opens outside. */
export function WebContent(props: WebContentProps) {
  const view = useRef<WebView>(null);
  const isPage = 'url' in props;

  function staysHere(address: string): boolean {
    if (/^about:/i.test(address) || (isPage && /^https?:/i.test(address))) return true;
    outside.open(address);
    return false;
  }

  return (
    <WebView
      ref={view}
      source={isPage ? {uri: props.url} : {html: documentOf(props.html)}}
      originWhitelist={EVERYTHING}
      onShouldStartLoadWithRequest={({url}) => staysHere(url)}
      // A link that asks for a new window would open one that nobody sees.
      onOpenWindow={({nativeEvent}) => outside.open(nativeEvent.targetUrl)}
      javaScriptEnabled={isPage}
      scalesPageToFit={false}
      startInLoadingState={isPage}
      renderLoading={() => (
        <View style={[styles.fill, styles.loading]}>
          <LoadingIcon size={24} />
        </View>
      )}
      renderError={() => (
        <View style={[styles.fill, styles.failure]}>
          <NetworkRetry isTimeout onRetry={() => view.current?.reload()} />
        </View>
      )}
    />
  );
}

const styles = StyleSheet.create({
  fill: {position: 'absolute', inset: 0},
  // The browser's own words stand beneath.
  failure: {backgroundColor: '#FFFFFF'},
  loading: {alignItems: 'center', justifyContent: 'center'},
});

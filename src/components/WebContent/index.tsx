import {useRef} from 'react';
import {StyleSheet, View} from 'react-native';
import {WebView} from 'react-native-webview';
import {LoadingIcon} from '@/components/LoadingIcon';
import {NetworkRetry} from '@/components/NetworkRetry';
import {documentOf} from './documentOf';
import type {WebContentProps} from './types';

const ALL_WEB_PAGES = ['http://*', 'https://*'];
const NO_WEB_PAGE: string[] = [];

/** Web content inside a page of the app. An address that is not listed here opens outside: a call, another app. */
export function WebContent(props: WebContentProps) {
  const view = useRef<WebView>(null);
  const isPage = 'url' in props;
  return (
    <WebView
      ref={view}
      source={isPage ? {uri: props.url} : {html: documentOf(props.html)}}
      originWhitelist={isPage ? ALL_WEB_PAGES : NO_WEB_PAGE}
      javaScriptEnabled={isPage}
      scalesPageToFit={false}
      startInLoadingState={isPage}
      renderLoading={() => (
        <View style={[styles.fill, styles.loading]}>
          <LoadingIcon size={24} />
        </View>
      )}
      renderError={() => (
        <View style={styles.fill}>
          <NetworkRetry isTimeout onRetry={() => view.current?.reload()} />
        </View>
      )}
    />
  );
}

const styles = StyleSheet.create({
  fill: {position: 'absolute', inset: 0},
  loading: {alignItems: 'center', justifyContent: 'center'},
});

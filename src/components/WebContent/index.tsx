import {useRef, useState} from 'react';
import {StyleSheet, View} from 'react-native';
import {WebView} from 'react-native-webview';
import {AboveKeyboard} from '@/components/AboveKeyboard';
import {LoadingIcon} from '@/components/LoadingIcon';
import {NetworkRetry} from '@/components/NetworkRetry';
import {netAddress} from '@/platform/netAddress';
import {outside} from '@/platform/outside';
import {useStores} from '@/stores';
import {documentOf} from './documentOf';
import type {WebContentProps} from './types';

/** The view itself opens nothing outside; it leaves every address to us. */
const EVERYTHING = ['*'];

/** The pictures of a notice, too, have to come by https. */
const NOTICE_HEAD = __DEV__
  ? ''
  : '<meta http-equiv="Content-Security-Policy" content="upgrade-insecure-requests">';

/** Whose cookies the web view keeps. After a start of the app nobody knows. */
let visitor: string | null | undefined = null;

/** Whether somebody else has opened the last web page: the next one must not take this buyer for him. */
function useIsNewVisitor() {
  const {accountKey} = useStores().userStore;
  return useState(() => {
    const isNew = accountKey !== visitor;
    visitor = accountKey;
    return isNew;
  })[0];
}

/** Web content inside a page of the app. A web page leads on to others; a call, a mail or another app opens outside. */
export function WebContent(props: WebContentProps) {
  const view = useRef<WebView>(null);
  const isPage = 'url' in props;
  const isNewVisitor = useIsNewVisitor();

  function staysHere(address: string): boolean {
    // What this build can't reach, the phone's browser can.
    const isWithinReach = /^https?:/i.test(address) && netAddress(address) === address;
    if (/^about:/i.test(address) || (isPage && isWithinReach)) return true;
    outside.open(address);
    return false;
  }

  return (
    <AboveKeyboard style={styles.page}>
      <WebView
        ref={view}
        source={isPage ? {uri: netAddress(props.url)} : {html: documentOf(props.html, NOTICE_HEAD)}}
        originWhitelist={EVERYTHING}
        onShouldStartLoadWithRequest={({url}) => staysHere(url)}
        // A link that asks for a new window would open one that nobody sees.
        onOpenWindow={({nativeEvent}) => outside.open(nativeEvent.targetUrl)}
        javaScriptEnabled={isPage}
        // Any page would learn where the buyer is, without a question, once the app knows it.
        geolocationEnabled={false}
        // Drops all cookies and form entries before the page loads.
        incognito={isNewVisitor}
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
    </AboveKeyboard>
  );
}

const styles = StyleSheet.create({
  page: {flex: 1},
  fill: {position: 'absolute', inset: 0},
  // The browser's own words stand beneath.
  failure: {backgroundColor: '#FFFFFF'},
  loading: {alignItems: 'center', justifyContent: 'center'},
});

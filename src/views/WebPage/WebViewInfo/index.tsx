import {StyleSheet, View} from 'react-native';
import {Header} from '@/components/Header';
import {Nothing} from '@/components/Loaded';
import {type Theme, useStyles} from '@/components/theme';
import {WebContent} from '@/components/WebContent';
import type {PageProps} from '@/services/navigation';
import type {WebPageParams} from '../routes';

/** Any web page, or a notice of the gateway. */
export default function WebViewInfo({route}: PageProps<WebPageParams, 'WebViewInfo'>) {
  const styles = useStyles(createStyles);
  const {url, contents, hasLeft = true} = route.params;
  const title = contents?.title ?? '';
  const shown = url ? {url} : {html: contents?.content ?? ''};

  return (
    <View style={styles.page}>
      <Header statusBar title={title} hasLeft={hasLeft} />
      {url || contents?.content ? <WebContent {...shown} title={title} /> : <Nothing fills />}
    </View>
  );
}

const createStyles = (theme: Theme) =>
  StyleSheet.create({page: {flex: 1, backgroundColor: theme.colors.background}});

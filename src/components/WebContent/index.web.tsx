import {Text, View} from 'react-native';
import {Nothing} from '@/components/Loaded';
import {Tappable} from '@/components/Tappable';
import {useStyles} from '@/components/theme';
import {outside} from '@/platform/outside';
import {formatMessage} from '@/services/text';
import {documentOf} from './documentOf';
import createStyles from './styles';
import type {WebContentProps} from './types';

const frameStyle = {flex: 1, width: '100%', border: 'none'};

// What a page may do in its frame: all but leave it and take the app's place.
const PAGE_RIGHTS =
  'allow-scripts allow-same-origin allow-forms allow-modals allow-downloads allow-popups allow-popups-to-escape-sandbox';
const NOTICE_RIGHTS = 'allow-popups allow-popups-to-escape-sandbox';

/** Web content inside a page of the app. */
export function WebContent(props: WebContentProps) {
  const styles = useStyles(createStyles);
  if ('html' in props) {
    const html = documentOf(props.html, '<base target="_blank">');
    return <iframe title={props.title} srcDoc={html} sandbox={NOTICE_RIGHTS} style={frameStyle} />;
  }
  // A script as an address would run in the app's own page.
  if (!/^https?:/i.test(props.url)) return <Nothing fills />;
  return (
    <View style={styles.page}>
      <iframe title={props.title} src={props.url} sandbox={PAGE_RIGHTS} style={frameStyle} />
      {/* Many sites refuse to stand in a frame, and no browser tells. */}
      <Tappable
        accessibilityRole="link"
        onPress={() => outside.open(props.url)}
        style={styles.open}
        fade={0.6}
      >
        <Text style={styles.openText}>{formatMessage({id: 'components.webContent.open'})}</Text>
      </Tappable>
    </View>
  );
}

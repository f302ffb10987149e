import {StyleSheet, View} from 'react-native';
import {Header} from '@/components/Header';
import {type Theme, useStyles} from '@/components/theme';
import {WebContent} from '@/components/WebContent';
import {formatMessage} from '@/services/text';
import {HELP_DOCUMENT_URL} from '@/settings';

/** The operator's help document. */
export default function HelpCenter() {
  const styles = useStyles(createStyles);
  const title = formatMessage({id: 'other.help.center'});
  return (
    <View style={styles.page}>
      <Header statusBar title={title} />
      <WebContent url={HELP_DOCUMENT_URL} title={title} />
    </View>
  );
}

const createStyles = ({colors}: Theme) =>
  StyleSheet.create({page: {flex: 1, backgroundColor: colors.background}});

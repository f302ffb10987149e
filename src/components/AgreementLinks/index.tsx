/*
 * Turns notices into coloured links that flow within the surrounding sentence. A press opens the
 * `WebViewInfo` page and hands it the whole notice as `contents`.
 */
import {StyleSheet, Text} from 'react-native';
import type {Notice} from '@/api/types/content';
import {type Theme, useStyles} from '@/components/theme';
import {usePageNavigation} from '@/services/navigation';
import {formatMessage} from '@/services/text';

/** The titles of what a user agrees to, each opening its text. Stands within a `Text`. */
export function AgreementLinks({notices}: {notices: Notice[]}) {
  const styles = useStyles(createStyles);
  const navigation = usePageNavigation();
  // The bare array adds no view of its own, so the links wrap like words. An empty list draws
  // nothing.
  return notices.map(notice => (
    <Text
      key={notice.id ?? notice.title}
      accessibilityRole="link"
      onPress={() => navigation.navigate('WebViewInfo', {url: '', contents: notice})}
      style={styles.link}
    >
      {formatMessage({id: 'common.agreement', title: notice.title})}
    </Text>
  ));
}

const createStyles = ({colors}: Theme) => StyleSheet.create({link: {color: colors.primary}});

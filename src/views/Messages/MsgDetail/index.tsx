import {ScrollView, StyleSheet, Text, View} from 'react-native';
import {PublicApi} from '@/api';
import {Loaded} from '@/components/Loaded';
import {Page} from '@/components/Page';
import {type Theme, useStyles} from '@/components/theme';
import {dateFormat} from '@/services/dates';
import type {PageProps} from '@/services/navigation';
import {formatMessage} from '@/services/text';
import {useLoaded} from '@/services/useLoaded';
import type {MessagesParams} from '../routes';

/** The whole text of a message. */
export default function MsgDetail({route}: PageProps<MessagesParams, 'MsgDetail'>) {
  const styles = useStyles(createStyles);
  const {id} = route.params;
  const message = useLoaded(
    () => (id ? PublicApi.getSupportMobileMessageGet({id: String(id)}) : undefined),
    [id],
  );
  return (
    <Page isWhite title={formatMessage({id: 'other.xx.xq'})}>
      <Loaded of={message}>
        {({title, content, sendTime}) => (
          <ScrollView contentContainerStyle={styles.message}>
            <View style={styles.head}>
              <View style={styles.mark} />
              <Text accessibilityRole="header" style={styles.title}>
                {title}
              </Text>
              <Text style={styles.time}>{sendTime ? dateFormat(sendTime) : ''}</Text>
            </View>
            <Text selectable style={styles.content}>
              {content}
            </Text>
          </ScrollView>
        )}
      </Loaded>
    </Page>
  );
}

const createStyles = ({colors, fonts, margins, paddings}: Theme) =>
  StyleSheet.create({
    message: {paddingHorizontal: paddings['padding-m'], paddingBottom: paddings['padding-l']},
    head: {
      flexDirection: 'row',
      flexWrap: 'wrap',
      alignItems: 'center',
      columnGap: margins['margin-xs'],
      paddingVertical: paddings['padding-m'],
      borderBottomWidth: StyleSheet.hairlineWidth,
      borderBottomColor: colors.line,
    },
    mark: {width: 4, height: 16, borderRadius: 2, backgroundColor: colors.primary},
    // With large letters the time goes below.
    title: {
      flexGrow: 1,
      flexShrink: 1,
      flexBasis: 120,
      fontSize: 16,
      lineHeight: 24,
      fontWeight: '600',
      color: fonts.black1,
    },
    time: {fontSize: 12, color: fonts.black3},
    content: {paddingTop: paddings['padding-s'], fontSize: 15, lineHeight: 28, color: fonts.black2},
  });

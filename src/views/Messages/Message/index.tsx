import {observer} from 'mobx-react-lite';
import {ScrollView, StyleSheet, Text, View} from 'react-native';
import {PublicApi} from '@/api';
import {askAndSend} from '@/components/Dialog/askAndSend';
import {HeaderButton} from '@/components/Header/HeaderButton';
import {Icons, Toast} from '@/components/kit';
import {Page} from '@/components/Page';
import {Tappable} from '@/components/Tappable';
import {science, type Theme, useStyles} from '@/components/theme';
import {push} from '@/platform/push';
import {type PageProps, usePageNavigation} from '@/services/navigation';
import {formatMessage, joinTexts} from '@/services/text';
import {KindIcon} from '../KindIcon';
import type {MessagesParams} from '../routes';
import {useUnreadCounts} from './useUnreadCounts';

/** The kinds of messages, with what is new in each. */
export default observer(function Message({route}: PageProps<MessagesParams, 'Message'>) {
  const styles = useStyles(createStyles);
  const navigation = usePageNavigation();
  const {rows, total, readOne, readAll} = useUnreadCounts();

  function clear() {
    if (!total) {
      Toast.show(formatMessage({id: 'other.xx.no_cencle'}));
      return;
    }
    askAndSend(formatMessage({id: 'other.ts.wd_cencle'}), () => PublicApi.postSupportMobileMessageReadAll(), {
      tell() {
        push.removeAllNotifications();
        readAll();
      },
    });
  }

  return (
    <Page
      title={formatMessage({id: 'other.xx._'})}
      hasLeft={route.params.hasBack ?? true}
      extraText={
        <HeaderButton
          quiet
          label={joinTexts(formatMessage({id: 'other.wd.all'}), `(${total})`)}
          onPress={clear}
        />
      }
    >
      <ScrollView contentContainerStyle={styles.kinds}>
        {rows.map(({kind, newest, unread}, type) => {
          const title = formatMessage({id: kind.name});
          return (
            <Tappable
              key={kind.word}
              onPress={() =>
                navigation.navigate('PlatformMsg', {
                  type,
                  title,
                  dataIndex: kind.word,
                  handleReadMsg: readOne,
                })
              }
              style={styles.kind}
            >
              <KindIcon kind={kind} size={48} />
              <View style={styles.texts}>
                <Text numberOfLines={1} style={styles.name}>
                  {title}
                </Text>
                {newest !== '' && (
                  <Text numberOfLines={2} style={styles.newest}>
                    {newest}
                  </Text>
                )}
              </View>
              {unread > 0 && (
                <View style={styles.badge}>
                  <Text allowFontScaling={false} style={styles.count}>
                    {unread > 99 ? '99+' : unread}
                  </Text>
                </View>
              )}
              <Icons name="right" size={14} color={science.fonts.black4} />
            </Tappable>
          );
        })}
      </ScrollView>
    </Page>
  );
});

const createStyles = ({card, colors, fonts, margins, paddings}: Theme) =>
  StyleSheet.create({
    kinds: {gap: margins['margin-xs'], padding: paddings['padding-xs']},
    kind: {
      ...card,
      minHeight: 80,
      flexDirection: 'row',
      alignItems: 'center',
      gap: margins['margin-s'],
      padding: paddings['padding-s'],
    },
    texts: {flex: 1, gap: margins['margin-xxs']},
    name: {fontSize: 15, lineHeight: 22, fontWeight: '600', color: fonts.black1},
    newest: {fontSize: 13, lineHeight: 18, color: fonts.black3},
    badge: {
      minWidth: 18,
      height: 18,
      alignItems: 'center',
      justifyContent: 'center',
      paddingHorizontal: 5,
      borderRadius: 9,
      backgroundColor: colors.fault,
    },
    count: {fontSize: 11, lineHeight: 14, fontWeight: '600', color: '#FFFFFF'},
  });

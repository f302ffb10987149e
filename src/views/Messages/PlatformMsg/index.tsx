import {CommonActions} from '@react-navigation/native';
import {observer} from 'mobx-react-lite';
import {StyleSheet} from 'react-native';
import {PublicApi} from '@/api';
import type {MessageRecord} from '@/api/types/message';
import {Page} from '@/components/Page';
import {PagedList} from '@/components/PagedList';
import {science, type Theme, useStyles} from '@/components/theme';
import {type PageProps, usePageNavigation} from '@/services/navigation';
import {formatMessage} from '@/services/text';
import {usePagedList} from '@/services/usePagedList';
import {useSave} from '@/services/useSave';
import {useStores} from '@/stores';
import {messageKinds} from '../kinds';
import type {MessagesParams} from '../routes';
import {MessageItem} from './MessageItem';
import {messageTarget} from './messageTarget';

/** The messages of one kind. A tap reads one, and leads to what it is about. */
export default observer(function PlatformMsg({route}: PageProps<MessagesParams, 'PlatformMsg'>) {
  const {accountKey} = useStores().userStore;
  const styles = useStyles(createStyles);
  const navigation = usePageNavigation();
  const {title, handleReadMsg} = route.params;
  const type = Number(route.params.type);
  const kind = messageKinds[type] ?? messageKinds[0];
  const list = usePagedList<MessageRecord>(current => kind.ask({current, pageSize: 10}), [kind, accountKey]);

  const [read] = useSave(({id}: MessageRecord) => PublicApi.postSupportMobileMessageRead({id}), {
    keyOf: ({id}) => id,
    tell(_, message) {
      if (Number(message.status) === 0) handleReadMsg?.(kind.word);
      list.setRows(rows => rows.map(row => (row.id === message.id ? {...row, status: 1} : row)));
      const target = messageTarget(type, message);
      if (target) navigation.dispatch(CommonActions.navigate(target.name, target.params));
    },
  });

  return (
    <Page title={title || formatMessage({id: kind.name})}>
      <PagedList
        list={list}
        row={message => <MessageItem kind={kind} message={message} onPress={() => read(message)} />}
        separator={science.margins['margin-xs']}
        contentStyle={styles.list}
        canPull={false}
      />
    </Page>
  );
});

const createStyles = ({paddings}: Theme) =>
  StyleSheet.create({
    list: {padding: paddings['padding-xs'], paddingBottom: 0},
  });

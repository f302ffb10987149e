import {observer} from 'mobx-react-lite';
import {StyleSheet} from 'react-native';
import {PublicApi} from '@/api';
import type {GoodsToComment, TradeComment} from '@/api/types/member';
import {ListTabs} from '@/components/ListTabs';
import {Page} from '@/components/Page';
import {PagedList} from '@/components/PagedList';
import {science, type Theme, useStyles} from '@/components/theme';
import {usePageNavigation} from '@/services/navigation';
import {formatMessage} from '@/services/text';
import {usePagedList} from '@/services/usePagedList';
import {useStores} from '@/stores';
import {EvaluatedItem} from './EvaluatedItem';
import {WaitEvaluateItem} from './WaitEvaluateItem';

const pageOf = (current: number) => ({current: String(current), pageSize: '10'});

/** What the member has still to comment on, what he has said, and what sellers have said of him. */
export default observer(function EvaluatingManage() {
  const {accountKey} = useStores().userStore;
  const styles = useStyles(createStyles);
  const navigation = usePageNavigation();
  const waiting = usePagedList<GoodsToComment>(
    current => PublicApi.getMemberMobileCommentWaitPage(pageOf(current)),
    [accountKey],
  );
  const written = usePagedList<TradeComment>(
    current => PublicApi.getMemberMobileCommentCompletePage(pageOf(current)),
    [accountKey],
  );
  const received = usePagedList<TradeComment>(
    current => PublicApi.getMemberMobileCommentReceivePage(pageOf(current)),
    [accountKey],
  );
  const onRefresh = () => {
    for (const {reload} of [waiting, written, received]) reload();
  };
  const look = {separator: science.margins['margin-xs'], contentStyle: styles.list};

  return (
    <Page title={formatMessage({id: 'evaluatingManage.Evaluation.manage'})}>
      <ListTabs
        tabs={[
          {
            key: 'waiting',
            title: formatMessage({id: 'evaluatingManage.Evaluation.wait'}),
            count: waiting.totalCount,
            list: (
              <PagedList
                {...look}
                list={waiting}
                keyOf={({orderProductId}) => orderProductId}
                row={goods => (
                  <WaitEvaluateItem
                    data={goods}
                    onEvaluate={() =>
                      navigation.navigate('Evaluating', {orderId: goods.orderProductId, onRefresh})
                    }
                  />
                )}
              />
            ),
          },
          {
            key: 'written',
            title: formatMessage({id: 'evaluatingManage.Evaluation.ed'}),
            count: written.totalCount,
            list: <PagedList {...look} list={written} row={writtenRow} />,
          },
          {
            key: 'received',
            title: formatMessage({id: 'evaluatingManage.Evaluation.Seller'}),
            count: received.totalCount,
            list: <PagedList {...look} list={received} row={receivedRow} />,
          },
        ]}
      />
    </Page>
  );
});

const writtenRow = (comment: TradeComment) => (
  <EvaluatedItem comment={comment} author={comment.subMemberName} avatar={comment.subMemberLogo} />
);
const receivedRow = (comment: TradeComment) => (
  <EvaluatedItem comment={comment} author={comment.memberName} avatar={comment.memberLogo} />
);

const createStyles = ({paddings}: Theme) =>
  StyleSheet.create({
    list: {padding: paddings['padding-xs'], paddingBottom: 0},
  });

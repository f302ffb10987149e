import {StyleSheet} from 'react-native';
import {PublicApi} from '@/api';
import type {MembershipRecord} from '@/api/types/member';
import {Page} from '@/components/Page';
import {PagedList} from '@/components/PagedList';
import {science, type Theme, useStyles} from '@/components/theme';
import {usePageNavigation} from '@/services/navigation';
import {formatMessage} from '@/services/text';
import {usePagedList} from '@/services/usePagedList';
import {MemberQueryItem} from './MemberQueryItem';

const PAGE_SIZE = 8;

/** All memberships of the user: of the platform, of shops and of channels. */
export default function MemberQueryList() {
  const styles = useStyles(createStyles);
  const navigation = usePageNavigation();
  const list = usePagedList<MembershipRecord>(
    current => PublicApi.getMemberMobileInfoPage({current: String(current), pageSize: String(PAGE_SIZE)}),
    [],
    {pageSize: PAGE_SIZE},
  );
  return (
    <Page title={formatMessage({id: 'member.member_info.find'})}>
      <PagedList
        list={list}
        keyOf={({validateId}) => validateId}
        separator={science.margins['margin-xs']}
        contentStyle={styles.list}
        row={record => (
          <MemberQueryItem
            record={record}
            onOpen={() => navigation.navigate('MemberInfoDetail', {upperMemberId: record.memberId})}
            onEdit={() =>
              navigation.navigate('MemberInfoEdit', {
                memberId: record.memberId,
                validateId: record.validateId,
                onRefresh: list.refresh,
              })
            }
          />
        )}
      />
    </Page>
  );
}

const createStyles = ({paddings}: Theme) =>
  StyleSheet.create({
    list: {padding: paddings['padding-xs']},
  });

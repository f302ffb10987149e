import {StyleSheet, View} from 'react-native';
import {PublicApi} from '@/api';
import type {MembershipRecord} from '@/api/types/member';
import {Header} from '@/components/Header';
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
    <View style={styles.page}>
      <Header statusBar title={formatMessage({id: 'member.member_info.find'})} />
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
    </View>
  );
}

const createStyles = ({colors, paddings}: Theme) =>
  StyleSheet.create({
    page: {flex: 1, backgroundColor: colors.border},
    list: {padding: paddings['padding-xs']},
  });

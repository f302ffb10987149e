import {observer} from 'mobx-react-lite';
import {StyleSheet, View} from 'react-native';
import {Header} from '@/components/Header';
import {ApplyComponent, EquityCenter, useStanding} from '@/components/Membership';
import {SkeletonBlock} from '@/components/SkeletonBlock';
import {type Theme, useStyles} from '@/components/theme';
import type {PageProps} from '@/services/navigation';
import {formatMessage} from '@/services/text';
import type {MembershipParams} from '../routes';

/** The standings in which somebody is no member, or not yet. */
const APPLICANTS = [0, 1, 3, 5, 8];

/** What a member has at his upper member, or the way to become one. */
export default observer(function MemberInfoDetail({route}: PageProps<MembershipParams, 'MemberInfoDetail'>) {
  const styles = useStyles(createStyles);
  const {upperMemberId, upperRoleId} = route.params;
  const standing = useStanding({memberId: upperMemberId, roleId: upperRoleId});
  const isUnknown = standing.phase === 'loading' && Boolean(upperMemberId && upperRoleId);
  const isApplicant = standing.data && APPLICANTS.includes(Number(standing.data.status));

  if (!isUnknown && !isApplicant) {
    return <EquityCenter needHead upperMemberId={upperMemberId} upperRoleId={upperRoleId} />;
  }
  return (
    <View style={styles.page}>
      <Header statusBar title={formatMessage({id: 'shopView.about.myApply.title'})} />
      {isApplicant ? (
        <ApplyComponent
          noShop
          shopInfo={{memberId: Number(upperMemberId), roleId: Number(upperRoleId)}}
          applyState={standing.data}
        />
      ) : (
        <SkeletonBlock.Card row={5} />
      )}
    </View>
  );
});

const createStyles = ({colors}: Theme) =>
  StyleSheet.create({page: {flex: 1, backgroundColor: colors.border}});

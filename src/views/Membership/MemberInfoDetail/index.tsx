import {observer} from 'mobx-react-lite';
import {ApplyComponent, EquityCenter, useStanding} from '@/components/Membership';
import {Page} from '@/components/Page';
import {SkeletonBlock} from '@/components/SkeletonBlock';
import type {PageProps} from '@/services/navigation';
import {formatMessage} from '@/services/text';
import type {MembershipParams} from '../routes';

/** The standings in which somebody is no member, or not yet. */
const APPLICANTS = [0, 1, 3, 5, 8];

/** What a member has at his upper member, or the way to become one. */
export default observer(function MemberInfoDetail({route}: PageProps<MembershipParams, 'MemberInfoDetail'>) {
  const {upperMemberId, upperRoleId} = route.params;
  const standing = useStanding({memberId: upperMemberId, roleId: upperRoleId});
  const isUnknown = standing.phase === 'loading' && Boolean(upperMemberId && upperRoleId);
  const isApplicant = standing.data && APPLICANTS.includes(Number(standing.data.status));

  if (!isUnknown && !isApplicant) {
    return <EquityCenter needHead upperMemberId={upperMemberId} upperRoleId={upperRoleId} />;
  }
  return (
    <Page title={formatMessage({id: 'shopView.about.myApply.title'})}>
      {isApplicant ? (
        <ApplyComponent
          noShop
          shopInfo={{memberId: Number(upperMemberId), roleId: Number(upperRoleId)}}
          applyState={standing.data}
        />
      ) : (
        <SkeletonBlock.Card row={5} />
      )}
    </Page>
  );
});

import {observer} from 'mobx-react-lite';
import {useEffect, useState} from 'react';
import {PublicApi} from '@/api';
import {Icons, Toast} from '@/components/kit';
import {SectionCard} from '@/components/SectionCard';
import {science} from '@/components/theme';
import {usePageNavigation} from '@/services/navigation';
import {formatMessage} from '@/services/text';
import {useLoaded} from '@/services/useLoaded';
import {useStores} from '@/stores';
import {type GroupTeam, GroupTeamItem} from './GroupTeamItem';
import {GroupTeamListPopup} from './GroupTeamListPopup';

type Props = {commodityId: number; onJoin: (team: GroupTeam) => void};

/** The first two of the teams that look for buyers; the head opens all of them. */
export const GroupTeamSection = observer(function GroupTeamSection({commodityId, onJoin}: Props) {
  const navigation = usePageNavigation();
  const {userInfo} = useStores().userStore;
  const [isOpen, setIsOpen] = useState(false);
  // biome-ignore lint/correctness/useExhaustiveDependencies: the gateway marks the member's own teams
  const {data, why} = useLoaded(
    () =>
      PublicApi.postMarketingMobileActivityOrderGroupPurchaseList({
        productId: commodityId,
        current: 1,
        pageSize: 2,
      }),
    [userInfo, commodityId],
    {refreshOnReturn: true},
  );
  // As for any look-up that is refused: the request layer leaves those that are posted to the page.
  useEffect(() => {
    if (why && navigation.isFocused()) Toast.show(why);
  }, [why, navigation]);
  if (!data?.totalCount) return null;
  return (
    <>
      <SectionCard
        title={formatMessage({id: 'stocksSourcing.renzaipintuankezhijie', data: data.totalCount})}
        extra={<Icons name="right" size={12} color={science.fonts.black4} />}
        onHeaderClick={() => setIsOpen(true)}
      >
        {data.data.map(team => (
          <GroupTeamItem key={team.id} team={team} onJoin={onJoin} />
        ))}
      </SectionCard>
      <GroupTeamListPopup
        visible={isOpen}
        commodityId={commodityId}
        count={data.totalCount}
        onClose={() => setIsOpen(false)}
        onJoin={team => {
          setIsOpen(false);
          onJoin(team);
        }}
      />
    </>
  );
});

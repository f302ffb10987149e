import {PublicApi} from '@/api';
import type {SupplierPayWay} from '@/api/types/workbench';
import {ChoiceSheet} from '@/components/ChoiceSheet';
import {formatMessage} from '@/services/text';
import {useLoaded} from '@/services/useLoaded';
import {PayWayIcon} from './PayWayIcon';
import {PAY_WAY_MARKS, type PayWayOptionValue} from './payWays';

type Props = {
  visible: boolean;
  memberId: number | undefined;
  memberRoleId: number | undefined;
  /** Only some orders can be paid when the goods come. */
  hasCashOnDelivery: boolean;
  value: PayWayOptionValue | undefined;
  onChoose: (way: SupplierPayWay) => void;
  onClose: () => void;
};

const ONLINE = 1;
const ON_DELIVERY = 4;

/** All ways that a supplier takes, for payments that are planned: what can be paid now doesn't matter yet. */
export function SupplierWaySheet({memberId, memberRoleId, hasCashOnDelivery, ...sheet}: Props) {
  const ways = useLoaded(
    () =>
      memberId && memberRoleId
        ? PublicApi.getPayMobilePayWayList({memberId: String(memberId), memberRoleId: String(memberRoleId)})
        : undefined,
    [memberId, memberRoleId],
  );
  const offered = ways.data?.filter(({payType}) => payType !== ON_DELIVERY || hasCashOnDelivery) ?? [];
  const isOnline = ({payType}: SupplierPayWay) => payType === ONLINE;
  const sorted = [...offered.filter(isOnline), ...offered.filter(way => !isOnline(way))];
  return (
    <ChoiceSheet<SupplierPayWay>
      {...sheet}
      title={formatMessage({id: 'workbench.zhifufangshi'})}
      confirmText={formatMessage({id: 'workbench.queding'})}
      of={{...ways, data: ways.data && sorted}}
      option={way => {
        const mark = isOnline(way) ? PAY_WAY_MARKS[way.wayId] : undefined;
        return {
          value: `${way.payType}-${way.wayId}`,
          label: way.way,
          icon: mark && <PayWayIcon mark={mark} />,
          group: formatMessage({id: isOnline(way) ? 'workbench.xianshangzhifu' : 'workbench.xianxiazhifu'}),
        };
      }}
    />
  );
}

import {PublicApi} from '@/api';
import type {BuyerOrder, PayWay} from '@/api/types/order';
import type {ApiReply} from '@/services/request';
import {formatMessage} from '@/services/text';

const POINTS = 10;

/** An order in points is paid with those of the platform, or with those that its vendor has given. */
export async function pointsWays({
  vendorMemberId,
  vendorRoleId,
}: Pick<BuyerOrder, 'vendorMemberId' | 'vendorRoleId'>): Promise<ApiReply<PayWay[]>> {
  const reply = await PublicApi.getMemberMobileLrcRightPointGet({
    memberId: vendorMemberId,
    roleId: vendorRoleId,
  });
  const {platformScore, memberScore} = reply.data ?? {};
  const group = {payType: POINTS, payTypeName: formatMessage({id: 'order.integral.pay'})};
  return {
    ...reply,
    data: [
      {
        ...group,
        payChannel: 10,
        payChannelName: formatMessage({id: 'order.integral.universal'}),
        fundMode: 1,
        payAll: platformScore,
      },
      {
        ...group,
        payChannel: 11,
        payChannelName: formatMessage({id: 'order.integral.member'}),
        fundMode: 2,
        payAll: memberScore,
      },
    ],
  };
}

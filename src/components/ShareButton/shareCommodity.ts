import {PublicApi} from '@/api';
import type {LoginResult} from '@/api/types/member';
import {Toast} from '@/components/kit';
import {clipboard} from '@/platform/clipboard';
import {CODE_SUCCESS} from '@/services/request';
import {markSeen, nextShareCode, type SharedPage, type SharedRecord, shareText} from '@/services/shareCode';
import {formatMessage, joinTexts} from '@/services/text';
import {omit} from '@/services/utilities';

/** What is shared. The page that opens it gets every field. */
export type CommodityInfo = {
  id?: number | string;
  name?: string;
  /** The first one stands for it. */
  imgList?: string[] | null;
  /** The page that opens it. */
  to?: SharedPage;
  [own: string]: unknown;
};

/**
 * Has the gateway keep what leads a friend to the thing. Gives what puts the text for him on the clipboard and gives it;
 * either gives nothing after saying what failed.
 */
export async function shareCommodity(
  sharer: Pick<LoginResult, 'memberId' | 'name'> | null,
  info: CommodityInfo,
): Promise<(() => Promise<string | undefined>) | undefined> {
  const code = await nextShareCode(sharer?.memberId);
  const shared = {
    memberId: sharer?.memberId,
    commodityId: info.id,
    title: joinTexts(
      sharer?.name ?? '',
      formatMessage({id: 'components.shareButton.shareCommodityInfo.title'}),
    ),
    img: info.imgList?.[0],
    commodityName: info.name,
    ...omit(info, ['memberId', 'commodityId', 'title', 'img']),
    to: info.to ?? 'StocksSourcingDetail',
  } as SharedRecord;
  const reply = await PublicApi.postSearchMobileShopCommonSaveShareCode({
    code,
    value: JSON.stringify(shared),
  });
  if (reply.code !== CODE_SUCCESS) {
    Toast.show(reply.message);
    return;
  }
  return async () => {
    const text = shareText(code, info.name);
    if (!(await clipboard.write(text))) {
      Toast.show(formatMessage({id: 'components.copy.failed'}));
      return;
    }
    // Nobody is offered what he has just shared himself.
    await markSeen(code);
    return text;
  };
}

import {PublicApi} from '@/api';
import type {MessageKind} from '@/api/types/message';
import type {IconsProps} from '@/components/kit';
import type {TextId} from '@/services/text';

export type Kind = {
  word: MessageKind;
  name: TextId;
  ask: typeof PublicApi.getSupportMobileMessageSystemPage;
  icon: Pick<IconsProps, 'type' | 'name'>;
  /** Behind the white icon. */
  color: string;
};

/** The kinds of messages. Each is known to the gateway's pages by its place here. */
export const messageKinds: Kind[] = [
  {
    word: 'system',
    name: 'other.tz.xt_gg',
    ask: query => PublicApi.getSupportMobileMessageSystemPage(query),
    icon: {name: 'sound'},
    color: '#4A8CF7',
  },
  {
    word: 'trade',
    name: 'other.tz.jy',
    ask: query => PublicApi.getSupportMobileMessageTradePage(query),
    icon: {type: 'feather', name: 'shopping-bag'},
    color: '#00A98F',
  },
  {
    word: 'purchase',
    name: 'other.tz.cg',
    ask: query => PublicApi.getSupportMobileMessagePurchasePage(query),
    icon: {name: 'shoppingcart'},
    color: '#8064E6',
  },
  {
    word: 'afterSale',
    name: 'other.tz.sh',
    ask: query => PublicApi.getSupportMobileMessageAfterSalePage(query),
    icon: {type: 'feather', name: 'rotate-ccw'},
    color: '#F5884B',
  },
  {
    word: 'capital',
    name: 'other.tz.zj',
    ask: query => PublicApi.getSupportMobileMessageCapitalPage(query),
    icon: {name: 'wallet'},
    color: '#E6A23C',
  },
  {
    word: 'notice',
    name: 'other.tz.xx_tx',
    ask: query => PublicApi.getSupportMobileMessageNoticePage(query),
    icon: {name: 'bells'},
    color: '#EF5B66',
  },
];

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
  colour: string;
};

/** The kinds of messages. Each is known to the gateway's pages by its place here. */
export const messageKinds: Kind[] = [
  {
    word: 'system',
    name: 'other.tz.xt_gg',
    ask: query => PublicApi.getSupportMobileMessageSystemPage(query),
    icon: {name: 'sound'},
    colour: '#4A8CF7',
  },
  {
    word: 'trade',
    name: 'other.tz.jy',
    ask: query => PublicApi.getSupportMobileMessageTradePage(query),
    icon: {type: 'feather', name: 'shopping-bag'},
    colour: '#00A98F',
  },
  {
    word: 'purchase',
    name: 'other.tz.cg',
    ask: query => PublicApi.getSupportMobileMessagePurchasePage(query),
    icon: {name: 'shoppingcart'},
    colour: '#8064E6',
  },
  {
    word: 'afterSale',
    name: 'other.tz.sh',
    ask: query => PublicApi.getSupportMobileMessageAfterSalePage(query),
    icon: {type: 'feather', name: 'rotate-ccw'},
    colour: '#F5884B',
  },
  {
    word: 'capital',
    name: 'other.tz.zj',
    ask: query => PublicApi.getSupportMobileMessageCapitalPage(query),
    icon: {name: 'wallet'},
    colour: '#E6A23C',
  },
  {
    word: 'notice',
    name: 'other.tz.xx_tx',
    ask: query => PublicApi.getSupportMobileMessageNoticePage(query),
    icon: {name: 'bells'},
    colour: '#EF5B66',
  },
];

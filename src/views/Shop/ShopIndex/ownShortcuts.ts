import type {Shortcut} from '@/components/HomeBlocks';
import {formatMessage} from '@/services/text';

/** A page of the app that belongs to the shop. */
const FIXED_PAGE = 3;

/** What a shop offers when its template names no shortcuts. */
export const ownShortcuts = (): Shortcut[] => [
  {
    type: FIXED_PAGE,
    id: 1,
    name: formatMessage({id: 'shopView.components.quickNav.defaultNav.1'}),
    icon: require('@assets/images/shortcuts/integral.png'),
  },
  {
    type: FIXED_PAGE,
    id: 2,
    name: formatMessage({id: 'shopView.components.quickNav.defaultNav.2'}),
    icon: require('@assets/images/shortcuts/introduce.png'),
  },
  {
    type: FIXED_PAGE,
    id: 3,
    name: formatMessage({id: 'shopView.components.quickNav.defaultNav.3'}),
    icon: require('@assets/images/shortcuts/applymember.png'),
  },
];

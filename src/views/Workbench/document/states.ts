import type {BadgeColor} from '@/components/Badge';
import type {TagProps} from '@/components/kit';
import {formatMessage, type TextId} from '@/services/text';

/** The colours of a state: of its label on the document's page, and of its dot on a card. */
export type DocumentState = {name: TextId; tag: TagProps['type'] | 'gray'; badge: BadgeColor};

/** The states of one kind of document by the gateway's numbers. */
export type StateTable = Record<number, DocumentState | undefined>;

const NONE: DocumentState = {name: 'workbench.zanwuzhuangtai', tag: 'gray', badge: 'gray'};

/** The state of that number; "no state" for one that the app does not know. */
export const stateIn = (table: StateTable, code: number | string | null | undefined): DocumentState =>
  table[Number(code ?? Number.NaN)] ?? NONE;

/** The state as a card shows it. */
export function badgeIn(table: StateTable, code: number | null | undefined) {
  const {badge, name} = stateIn(table, code);
  return {color: badge, text: formatMessage({id: name})};
}

/** The state among records, where one that the app does not know is a bare dot. */
export const recordBadgeIn = (table: StateTable, code: number | null | undefined) =>
  table[code ?? Number.NaN] ? badgeIn(table, code) : {color: 'gray' as const, text: ''};

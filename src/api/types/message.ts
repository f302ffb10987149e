import type {Milliseconds} from './common';

export type MessageRecord = {
  id: number;
  title: string;
  content: string;
  sendTime: Milliseconds;
  /** 0 unread, 1 read. */
  status: number;
  /** The document that a trade message is about: an order, a request for quotation or a quotation. */
  code?: 'order' | 'xj' | 'bj';
  /** That document's number. */
  number?: string;
};

export type MessageKind = 'system' | 'trade' | 'purchase' | 'afterSale' | 'capital' | 'notice';

/** Newest text and number of unread messages of each kind: `tradeMessage`, `tradeUnread`, and so on. */
export type UnreadCounts = Record<`${MessageKind}Message`, string> & Record<`${MessageKind}Unread`, number>;

/** The phone that push messages to a user go to. */
export type PushDevice = {
  memberId: number;
  roleId: number;
  userId: number;
  /** Null until the push service has answered. */
  registrationId: string | null;
};

import type {Digits} from '@/api/types/common';
import type {MessageKind} from '@/api/types/message';
import {page, type RouteEntry} from '@/services/route';

type MessageListParams = {
  /** The kind's number at the gateway, its name and its word. */
  type: number;
  title: string;
  dataIndex: MessageKind;
  /** Called for each message that has been read. */
  handleReadMsg?: (kind: MessageKind) => void;
};

export type MessagesParams = {
  /** As a main tab it has no way back to show. */
  Message: {hasBack?: boolean} | undefined;
  PlatformMsg: MessageListParams;
  /** A push message may come without an id. */
  MsgDetail: {id?: Digits};
};

export const messagesRoutes: RouteEntry<MessagesParams>[] = [
  {code: 'Message', component: page(() => import('./Message'))},
  {code: 'PlatformMsg', component: page(() => import('./PlatformMsg')), needs: ['type']},
  {code: 'MsgDetail', component: page(() => import('./MsgDetail'))},
];

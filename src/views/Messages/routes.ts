import type {Digits} from '@/api/types/common';
import type {MessageKind} from '@/api/types/message';
import {UnbuiltPage} from '@/components/UnbuiltPage';
import type {RouteEntry} from '@/services/route';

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
  {code: 'Message', component: UnbuiltPage},
  {code: 'PlatformMsg', component: UnbuiltPage},
  {code: 'MsgDetail', component: UnbuiltPage},
];

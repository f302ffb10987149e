import {UnbuiltPage} from '@/components/UnbuiltPage';
import type {RouteEntry} from '@/services/route';

export type MessagesParams = {
  Message: object | undefined;
  PlatformMsg: object | undefined;
  MsgDetail: object | undefined;
};

export const messagesRoutes: RouteEntry<MessagesParams>[] = [
  {code: 'Message', component: UnbuiltPage},
  {code: 'PlatformMsg', component: UnbuiltPage},
  {code: 'MsgDetail', component: UnbuiltPage},
];

import {get, type NoArgument} from '../endpoint';
import type {OpenWork} from '../types/workbench';

export const getReportMobileTodoGetMemberTodo = get<NoArgument, OpenWork>(
  '/report/mobile/todo/getMemberTodo',
);
export const getReportMobileTodoGetAppBacklogNoticeList = get('/report/mobile/todo/getAppBacklogNoticeList');

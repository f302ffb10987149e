import {get} from '../endpoint';

export const getReportMobileTodoGetMemberTodo = get('/report/mobile/todo/getMemberTodo');
export const getReportMobileTodoGetAppBacklogNoticeList = get('/report/mobile/todo/getAppBacklogNoticeList');

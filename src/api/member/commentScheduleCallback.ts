import {post} from '../endpoint';

export const postMemberCommentScheduleCallbackAutoComment = post(
  '/member/comment/schedule/callback/autoComment',
);

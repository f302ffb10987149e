import {post} from '../endpoint';

export const postAsOperateLogInnerPage = post('/as/operate/log/inner/page');
export const postAsOperateLogOuterPage = post('/as/operate/log/outer/page');

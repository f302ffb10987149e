import {get} from '../route';

/** What only the developers' test page asks for. */
export const developerRoutes = [
  get('/member/menu/register/type', {}, () => [
    {type: 1, name: '企业注册'},
    {type: 2, name: '个人注册'},
  ]),
];

import {get} from '../endpoint';

export const getMemberMenuRegisterType = get('/member/menu/register/type');
export const getMemberMenuRegisterDetail = get('/member/menu/register/detail');

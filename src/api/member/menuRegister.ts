import {get, type NoArgument} from '../endpoint';

export const getMemberMenuRegisterType = get<NoArgument>('/member/menu/register/type');
export const getMemberMenuRegisterDetail = get('/member/menu/register/detail');

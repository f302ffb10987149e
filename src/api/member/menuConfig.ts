import {get, post} from '../endpoint';

export const getMemberMenuConfigGetMenuConfigDetails = get('/member/menuConfig/getMenuConfigDetails');
export const getMemberMenuConfigGetMenuConfigList = get('/member/menuConfig/getMenuConfigList');
export const postMemberMenuConfigAddButton = post('/member/menuConfig/addButton');
export const postMemberMenuConfigAddMenu = post('/member/menuConfig/addMenu');
export const postMemberMenuConfigDeleteMenu = post('/member/menuConfig/deleteMenu');
export const postMemberMenuConfigMenuReorder = post('/member/menuConfig/menuReorder');
export const postMemberMenuConfigMenuResort = post('/member/menuConfig/menuResort');
export const postMemberMenuConfigUpdateMenu = post('/member/menuConfig/updateMenu');

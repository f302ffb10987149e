/*
 * Binds loading and saving of the mobile menu and the commonly used apps.
 */
import {get, type NoArgument, post} from '../endpoint';
import type {AppChoice, MenuEntry, MenuGroup, NamedMenuGroup} from '../types/workbench';

/**
 * Takes a plain array of MenuEntry, whereas the matching lookup below answers with an AppChoice.
 */
export const postReportMobileMenuSaveCommonlyUsedApp = post<MenuEntry[]>(
  '/report/mobile/menu/saveCommonlyUsedApp',
);
/**
 * Saving takes MenuGroup items, while loading through getMemberMenuList gives NamedMenuGroup
 * items.
 */
export const postReportMobileMenuUpdateMemberMenu = post<MenuGroup[]>('/report/mobile/menu/updateMemberMenu');
export const getReportMobileMenuGetMemberCommonlyUsedApp = get<NoArgument, AppChoice>(
  '/report/mobile/menu/getMemberCommonlyUsedApp',
);
export const getReportMobileMenuGetMemberMenuList = get<NoArgument, NamedMenuGroup[]>(
  '/report/mobile/menu/getMemberMenuList',
);

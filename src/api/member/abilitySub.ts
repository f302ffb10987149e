/*
 * Binds the calls for subordinate members: pages and details by `get`, changes by `post`, and an
 * Excel route that offers a template and takes an import. Types are the defaults.
 */
import {get, post} from '../endpoint';

export const getMemberAbilitySubDetail = get('/member/ability/sub/detail');
/**
 * Starts the Excel route: the template is read here, and members are sent through importMembers
 * below.
 */
export const getMemberAbilitySubExcelExportTemplate = get('/member/ability/sub/excel/exportTemplate');
export const getMemberAbilitySubExcelRole = get('/member/ability/sub/excel/role');
export const getMemberAbilitySubGet = get('/member/ability/sub/get');
export const getMemberAbilitySubPage = get('/member/ability/sub/page');
export const getMemberAbilitySubPageitems = get('/member/ability/sub/pageitems');
/**
 * The item lists for basic, detail, level and role are separate paths beneath `pageitems`, so one
 * call does not stand for the others.
 */
export const getMemberAbilitySubPageitemsBasic = get('/member/ability/sub/pageitems/basic');
export const getMemberAbilitySubPageitemsDetail = get('/member/ability/sub/pageitems/detail');
export const getMemberAbilitySubPageitemsLevel = get('/member/ability/sub/pageitems/level');
export const getMemberAbilitySubPageitemsRole = get('/member/ability/sub/pageitems/role');
export const postMemberAbilitySubAdd = post('/member/ability/sub/add');
/**
 * Commit is apart from add and update, so neither of those names stands for it.
 */
export const postMemberAbilitySubCommit = post('/member/ability/sub/commit');
export const postMemberAbilitySubDelete = post('/member/ability/sub/delete');
export const postMemberAbilitySubExcelImportMembers = post('/member/ability/sub/excel/importMembers');
export const postMemberAbilitySubIntroduce = post('/member/ability/sub/introduce');
export const postMemberAbilitySubUpdate = post('/member/ability/sub/update');

/*
 * Binds the calls for sales members and their channels. Members are read with `get` and added or
 * deleted with `post`; channels are bound and unbound by two further calls.
 */
import {get, post} from '../endpoint';

export const getMemberAbilitySalesChannel = get('/member/ability/sales/channel');
export const getMemberAbilitySalesChannelList = get('/member/ability/sales/channel/list');
/**
 * The ending `Get` comes from the path, while the leading `get` is the method.
 */
export const getMemberAbilitySalesGet = get('/member/ability/sales/get');
export const getMemberAbilitySalesOrganizationList = get('/member/ability/sales/organizationList');
export const getMemberAbilitySalesPage = get('/member/ability/sales/page');
export const getMemberAbilitySalesSelect = get('/member/ability/sales/select');
export const postMemberAbilitySalesAdd = post('/member/ability/sales/add');
export const postMemberAbilitySalesChannelBind = post('/member/ability/sales/channel/bind');
/**
 * Channel pages go through `post`, unlike the sales page above, which uses `get`.
 */
export const postMemberAbilitySalesChannelPage = post('/member/ability/sales/channel/page');
/**
 * Undoing a bind has its own path and is not a flag on bind.
 */
export const postMemberAbilitySalesChannelUnbind = post('/member/ability/sales/channel/unbind');
export const postMemberAbilitySalesDelete = post('/member/ability/sales/delete');

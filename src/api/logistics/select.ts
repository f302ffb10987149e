/*
 * Reads the lists to choose from at the paths without mobile. As the functions share one untyped
 * signature, the compiler can't tell when one list is used in place of another.
 */
import {get} from '../endpoint';

export const getLogisticsSelectListCompany = get('/logistics/select/listCompany');
export const getLogisticsSelectListFreightTemplate = get('/logistics/select/listFreightTemplate');
/**
 * This list, the Query one and the Selected one are separate endpoints, not one endpoint with
 * different queries.
 */
export const getLogisticsSelectListMemberCompany = get('/logistics/select/listMemberCompany');
export const getLogisticsSelectListMemberCompanyQuery = get('/logistics/select/listMemberCompanyQuery');
export const getLogisticsSelectListMemberCompanySelected = get('/logistics/select/listMemberCompanySelected');
/**
 * Member in the middle sets this path apart from listReceiverAddress below; the shipper lists come
 * in the same two forms.
 */
export const getLogisticsSelectListMemberReceiverAddress = get('/logistics/select/listMemberReceiverAddress');
export const getLogisticsSelectListMemberShipperAddress = get('/logistics/select/listMemberShipperAddress');
export const getLogisticsSelectListReceiverAddress = get('/logistics/select/listReceiverAddress');
export const getLogisticsSelectListShipperAddress = get('/logistics/select/listShipperAddress');
export const getLogisticsSelectListShipperSelect = get('/logistics/select/listShipperSelect');

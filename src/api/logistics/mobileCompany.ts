/*
 * Lists logistics companies at the mobile path and adds one by its name.
 */
import {get, type NoArgument, post} from '../endpoint';

/** `sort` is the initial letter. */
export const getLogisticsMobileCompanyList = get<NoArgument, {name: string; sort: string}[]>(
  '/logistics/mobile/company/list',
);
/**
 * The name is required, so the body can't be left out; the reply stays a PlainRecord.
 */
export const postLogisticsMobileCompanyAdd = post<{name: string}>('/logistics/mobile/company/add');

/*
 * Queries member companies at the platform path, with an optional, untyped query.
 */
import {get} from '../endpoint';

export const getLogisticsPlatformSelectListMemberCompanyQuery = get(
  '/logistics/platform/select/listMemberCompanyQuery',
);

/*
 * Reads the lists to choose from at the mobile paths, such as companies, addresses and freight
 * templates. These are GET calls, so a selection made by the user is not sent from here.
 */
import {get, type NoArgument} from '../endpoint';

/**
 * NoArgument has values of type never, so a query with a filled field doesn't compile. To pass
 * options alone, give undefined as the first argument.
 */
export const getLogisticsMobileSelectListMemberCompany = get<
  NoArgument,
  {id: number; name: string; memberId: number; roleId: number}[]
>('/logistics/mobile/select/listMemberCompany');
export const getLogisticsMobileSelectListShipperSelect = get('/logistics/mobile/select/listShipperSelect');
export const getLogisticsMobileSelectListShipperAddress = get('/logistics/mobile/select/listShipperAddress');
export const getLogisticsMobileSelectListReceiverAddress = get(
  '/logistics/mobile/select/listReceiverAddress',
);
/**
 * The listMemberCompany paths here differ in their endings, and the one without an ending has a
 * typed reply; changing from one to another changes the type that callers see.
 */
export const getLogisticsMobileSelectListMemberCompanySelected = get(
  '/logistics/mobile/select/listMemberCompanySelected',
);
export const getLogisticsMobileSelectListMemberCompanyQuery = get(
  '/logistics/mobile/select/listMemberCompanyQuery',
);
export const getLogisticsMobileSelectListCompany = get('/logistics/mobile/select/listCompany');
export const getLogisticsMobileSelectListFreightTemplate = get(
  '/logistics/mobile/select/listFreightTemplate',
);

import {get, type NoArgument, post} from '../endpoint';
import type {Digits, Page, Paging} from '../types/common';
import type {StockBill, StockBillForm, Warehouse, WarehouseReceipt} from '../types/warehouse';

// The gateway's contract lacks these endpoints, which the app needs. The paths are our proposal:
// they still have to be confirmed with the gateway's operator.

/** By id or by number; the other one is an empty text. */
export const getWarehouseMobileInvoicesDetails = get<{invoicesId: Digits; invoicesNo: string}, StockBill>(
  '/warehouse/mobile/invoices/details',
);
export const getWarehouseMobileInvoicesDetailsByNo = get<{id: Digits; storageNo: string}, WarehouseReceipt>(
  '/warehouse/mobile/invoices/details/by/no',
);
export const getWarehouseMobileInvoicesProductList = get<
  Paging & {
    invoicesId: Digits;
    memberId: Digits;
    memberRoleId: Digits;
    category?: string;
    brand?: string;
    invoicesNo?: string;
    productName?: string;
  },
  Page<{id: number; productName: string; categoryName: string; brandName: string; unitName: string}>
>('/warehouse/mobile/invoices/product/list');
export const getWarehouseMobileInvoicesTypeAll = get<NoArgument, {id: number; name: string}[]>(
  '/warehouse/mobile/invoices/type/all',
);
export const getWarehouseMobileWarehouseAll = get<NoArgument, Warehouse[]>('/warehouse/mobile/warehouse/all');
export const postWarehouseMobileInvoicesAdd = post<StockBillForm>('/warehouse/mobile/invoices/add');

/*
 * Lookup tables that turn the numeric codes of warehouse bills, and of the documents behind them,
 * into text ids, a direction and a gateway code. The values are ids for the text service, not
 * words to show. A number that has no entry, such as 9 or 10, gives `undefined`, which the table
 * types make a caller handle.
 */
import type {TextId} from '@/services/text';

/**
 * `code` must be looked up, as it doesn't follow from the number: 8 has S008, but 11 has H003 and
 * 12 has H004.
 */
type BillType = {
  name: TextId;
  /** What its batches are batches of. */
  batch: TextId;
  /** Whether goods come into the warehouse or leave it. */
  direction: '+' | '-';
  /** The type as the gateway's code. */
  code: string;
};

/**
 * These three are also the keys of their entries in `BILL_TYPE`, so another value moves the entry
 * along. The `AddBill` parameters in the routes spell the same 5, 8 and 11 as literals and have to
 * change with them.
 */
export const BILL_TYPE_RETURN_INVOICE = 5;
export const BILL_TYPE_EXCHANGE_RECEIPT = 8;
export const BILL_TYPE_EXCHANGE_RETURN_INVOICE = 11;

/** Warehouse bills by their `invoicesTypeId`. */
export const BILL_TYPE: Record<number, BillType | undefined> = {
  1: {
    name: 'stockSellStorage.caigourukudan',
    batch: 'stockSellStorage.fahuo',
    direction: '+',
    code: 'S001',
  },
  2: {
    name: 'stockSellStorage.xiaoshoufahuodan',
    batch: 'stockSellStorage.fahuo',
    direction: '-',
    code: 'S002',
  },
  3: {
    name: 'stockSellStorage.jiagongrukudan',
    batch: 'stockSellStorage.jiagong',
    direction: '+',
    code: 'S003',
  },
  4: {
    name: 'stockSellStorage.jiagongfahuodan',
    batch: 'stockSellStorage.jiagong',
    direction: '-',
    code: 'S004',
  },
  [BILL_TYPE_RETURN_INVOICE]: {
    name: 'stockSellStorage.tuihuofahuodan',
    batch: 'stockSellStorage.tuihuo',
    direction: '-',
    code: 'S005',
  },
  6: {
    name: 'stockSellStorage.tuihuorukudan',
    batch: 'stockSellStorage.tuihuo',
    direction: '+',
    code: 'S006',
  },
  7: {
    name: 'stockSellStorage.huanhuofahuodan',
    batch: 'stockSellStorage.huanhuo',
    direction: '-',
    code: 'S007',
  },
  [BILL_TYPE_EXCHANGE_RECEIPT]: {
    name: 'stockSellStorage.huanhuorukudan',
    batch: 'stockSellStorage.huanhuo',
    direction: '+',
    code: 'S008',
  },
  [BILL_TYPE_EXCHANGE_RETURN_INVOICE]: {
    name: 'stockSellStorage.huanhuotuihuofahuodan',
    batch: 'stockSellStorage.tuihuo',
    direction: '-',
    code: 'H003',
  },
  12: {
    name: 'stockSellStorage.huanhuotuihuoruhuodan',
    batch: 'stockSellStorage.tuihuo',
    direction: '+',
    code: 'H004',
  },
};

/** The kind of document behind a bill, by its `relevanceInvoices`. */
export const DEPENDENT_BILL: Record<number, TextId | undefined> = {
  1: 'stockSellStorage.dingdan',
  2: 'stockSellStorage.huanhuo',
  3: 'stockSellStorage.tuihuo',
  4: 'stockSellStorage.shengchan',
  5: 'stockSellStorage.neibu',
};

import {AFTER_SALE_QUEUES} from './queues';
import type {QueueCode} from './routes';
import type {QueuedApplication} from './types';

jest.mock('expo-crypto', () => ({randomUUID: () => '1'}));

const row = (innerStatus: number, outerStatus = 1) =>
  ({
    ...{innerStatus, outerStatus, returnId: 7301, replaceId: 7401, applyId: 7501},
    ...{
      returnBatch: 2,
      returnLogisticsId: 7701,
      replaceBatch: 1,
      replaceDeliveryId: 7601,
      replaceStorageId: 9,
    },
  }) as unknown as QueuedApplication;
const offered = (code: QueueCode, application: QueuedApplication) =>
  AFTER_SALE_QUEUES[code].buttons.filter(({when}) => !when || when(application));

test.each<[QueueCode, QueuedApplication, string[]]>([
  ['RefundPrSubmit', row(1), ['shop.btn.del', 'shop.btn.revise', 'shop.btn.sub']],
  ['RepairPrSubmit', row(7, 3), ['shop.btn.revise']],
  ['ExchangePrSubmit', row(2, 2), []],
  ['RefundPrAddLogistics', row(23), ['shop.logistics.edit']],
  // The same number is another step of an exchange.
  ['ExchangePrAddLogistics', row(23), []],
  ['ExchangePrAddLogistics', row(28), ['shop.logistics.edit']],
])('%s offers for %j', (code, application, labels) =>
  expect(offered(code, application).map(({label}) => label)).toEqual(labels),
);

test.each<[QueueCode, number, string, object]>([
  [
    'RefundPrAddReturnInvoice',
    8,
    'AddBill',
    {batch: 2, invoicesTypeId: 5, relevanceInvoices: 3, relevanceInvoicesId: 7301},
  ],
  ['ExchangePrAddLogistics', 10, 'AddLogisticsBill', {createType: 4, invoicesId: 7401}],
  ['ExchangePrAddGRN', 23, 'VerifyExchangeGRN', {replaceDeliveryId: 7601, replaceApplyId: 7401}],
  ['RepairPrFinished', 6, 'RepairSubmitFinished', {repairId: 7501}],
])('%s leads from step %d to %s, which makes it load anew', (code, status, name, params) => {
  const refresh = () => {};
  const [button] = offered(code, row(status));
  expect('opens' in button && button.opens(row(status), refresh)).toEqual({
    name,
    params: {...params, onRefresh: refresh},
  });
});

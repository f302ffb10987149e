import type {NoteForm} from '../../src/api/types/afterSale';
import type {LogisticsOrderForm} from '../../src/api/types/logistics';
import type {StockBillForm, WarehouseReceiptForm} from '../../src/api/types/warehouse';
import {billTypes, carriers, logisticsCompanies, warehouses} from '../data/warehouse';
import {get, type MemberCall, memberGet, memberPost, page, Refusal, type Route} from '../route';
import {applicationOf} from '../state/afterSale';
import type {HeldApplication} from '../state/afterSaleRecords';
import {addReturnNote, addStockNote, reviewReturnNote, reviewStockNote, unsent} from '../state/afterSaleRoad';
import {goodsToShip, journeyOf, logisticsOrderOf, saveLogisticsOrder} from '../state/logisticsOrders';
import {orderOf} from '../state/orders';
import {RECEIPT_ADDED, takeStep} from '../state/purchaseOrders';
import {
  billOf,
  findDelivery,
  keepNote,
  keepReceipt,
  noteOf,
  type ReturnKind,
  receiptOf,
  stockGoods,
} from '../state/warehouse';

const SERVICES = {refund: 'returnGoods', exchange: 'replaceGoods'};
const IDS = {refund: 'returnId', exchange: 'replaceId'};
const PAGING = {current: 'id', pageSize: 'id', productName: 'text?'} as const;

/** What goes back now, by the lines of the application; none of it may have been sent before. */
function countedGoods(
  held: HeldApplication,
  counts: {name: 'detailId' | 'orderRecordId'; id: number; count: number}[],
) {
  const open = unsent(held);
  return counts.flatMap(({name, id, count}) => {
    const line = held.lines.find(line => line[name] === id);
    if (!line) throw new Refusal('申请单中没有该商品');
    const left = open.find(entry => entry.line === line)?.count ?? 0;
    if (!(count >= 0)) throw new Refusal(`请填写 ${line.productName} 的数量`);
    if (count > left) throw new Refusal(`${line.productName} 最多可退${left}${line.unit}`);
    return count ? {line, count} : [];
  });
}

type ReturnNote = NoteForm<{returnDetailId?: number; replaceDetailId?: number}> & {
  deliveryTime?: number;
  storageTime?: number;
};

const written = ({orderAbstract, inventoryName, inventoryRole, ...note}: ReturnNote) => ({
  ...{orderAbstract, inventoryName, inventoryRole},
  orderTime: note.deliveryTime ?? note.storageTime ?? Date.now(),
});

const NOTE = {
  orderAbstract: 'text',
  inventoryName: 'text',
  inventoryRole: 'text',
  detailList: 'list',
} as const;

/** Notes and logistics of the goods that go back, for money or for others. */
function returnRoutes(kind: ReturnKind): Route[] {
  const path = (call: string) => `/as/mobile/${SERVICES[kind]}/${call}`;
  const infix = kind === 'refund' ? '' : 'Return';
  const held = (call: MemberCall, id: unknown) => applicationOf(kind, Number(id), call);
  return [
    memberPost(path('addReturnDeliveryGoods'), {[IDS[kind]]: 'id', ...NOTE}, (_, call) => {
      const note = call.given as unknown as ReturnNote;
      const application = held(call, call.given[IDS[kind]]);
      const counts = note.detailList.map(({count, returnDetailId, replaceDetailId}) => ({
        ...{name: 'detailId' as const, count},
        id: returnDetailId ?? replaceDetailId ?? 0,
      }));
      keepNote(addReturnNote(application, countedGoods(application, counts)), written(note), call);
    }),
    memberGet(path('getReturnDeliveryGoodsDetail'), {returnDeliveryId: 'id'}, ({returnDeliveryId}, call) =>
      noteOf(findDelivery(kind, 'returns', returnDeliveryId, call), call),
    ),
    memberPost(path('verifyReturnDeliveryGoods'), {dataId: 'id'}, ({dataId}, call) =>
      reviewReturnNote(held(call, dataId)),
    ),
    memberGet(path(`page${infix}DetailByLogistics`), {[IDS[kind]]: 'id'}, (_, call) =>
      journeyOf(held(call, call.given[IDS[kind]])),
    ),
    memberGet(
      path(`page${infix}CommodityByLogistics`),
      {...PAGING, dataId: 'id'},
      ({dataId, productName = '', ...paging}, call) => {
        const goods = goodsToShip(held(call, dataId));
        return page(
          goods.filter(goods => goods.productName.includes(productName)),
          paging,
        );
      },
    ),
  ];
}

/** The bill of an application moves it on like the note that the buyer writes for it elsewhere. */
function addBill(bill: StockBillForm, call: MemberCall) {
  if (!warehouses.some(({id}) => id === bill.inventoryId)) throw new Refusal('仓库不存在');
  const kind = bill.relevanceInvoices === 3 ? 'refund' : 'exchange';
  const held = applicationOf(kind, bill.relevanceInvoicesId, call);
  const lines = bill.invoicesDetailsRequests;
  const head = {
    orderAbstract: bill.invoicesAbstract,
    orderTime: bill.transactionTime,
    inventoryName: warehouses.find(({id}) => id === bill.inventoryId)!.name,
    inventoryRole: bill.inventoryRole,
  };
  if (bill.invoicesTypeId === 8) {
    const come = lines.map(({productId, storageCount: count}) => ({productId, count}));
    addStockNote(held, come);
    keepNote(held.replacements.at(-1)!, head, call);
    return;
  }
  const counts = lines.map(({relationInvoicesId, shipmentQuantity}) => ({
    ...{name: 'orderRecordId' as const, id: relationInvoicesId, count: shipmentQuantity},
  }));
  const batch = addReturnNote(held, countedGoods(held, counts));
  const stock = lines.map(({goodsName, productModel: _, relationInvoicesId, ...line}, index) => ({
    ...line,
    id: batch.deliveryId * 10 + index,
    itemName: goodsName,
    invoicesId: relationInvoicesId,
  }));
  keepNote(batch, {...head, lines: stock}, call);
}

/** The goods of a purchase order come into the warehouse, and the receipt waits to be looked at. */
function addReceipt(receipt: WarehouseReceiptForm, call: MemberCall) {
  const order = orderOf(receipt.relevanceInvoicesId, call);
  if (!warehouses.some(({id}) => id === receipt.inventoryId)) throw new Refusal('仓库不存在');
  const lines = receipt.invoicesDetailsRequests;
  /** Several kinds of stock can stand for the same goods of the order. */
  const storedOf = (id: number) =>
    lines.reduce((sum, line) => sum + (line.relationInvoicesId === id ? line.storageCount : 0), 0);
  for (const {relationInvoicesId, goodsName, storageCount} of lines) {
    const product = order.products.find(({orderProductId}) => orderProductId === relationInvoicesId);
    if (!product) throw new Refusal(`请选择${goodsName}的关联商品`);
    if (!(storageCount > 0 && storedOf(relationInvoicesId) <= product.quantity)) {
      throw new Refusal(`${goodsName}的入库数量应为1至${product.quantity}`);
    }
  }
  takeStep(order.orderId, {from: ['stockIn'], to: 'stockAudit', operation: RECEIPT_ADDED}, call);
  for (const {products} of order.deliveries)
    for (const [index, sent] of products.entries())
      Object.assign(sent, {stored: storedOf(order.products[index].orderProductId)});
  const {invoicesDetailsRequests, inventoryName: _, isDefault: __, source: ___, ...head} = receipt;
  keepReceipt(
    order,
    {
      ...(head as Required<typeof head>),
      invoicesDetailsOrderResponses: invoicesDetailsRequests.map((line, index) => ({
        id: index + 1,
        itemName: line.goodsName,
        productName: line.productName ?? '',
        productCount: line.storageCount,
        price: Math.round(line.price * line.storageCount * 100) / 100,
      })),
    },
    call,
  );
}

const LOGISTICS_ORDER = {
  digest: 'text',
  companyId: 'id',
  relevanceOrderId: 'id',
  detailList: 'list',
} as const;

export const warehouseRoutes: Route[] = [
  ...returnRoutes('refund'),
  ...returnRoutes('exchange'),
  memberPost(
    '/as/mobile/replaceGoods/addReplaceGoodsStorage',
    {replaceId: 'id', ...NOTE},
    ({replaceId}, call) => {
      const held = applicationOf('exchange', replaceId, call);
      const note = call.given as unknown as ReturnNote;
      addStockNote(held, note.detailList);
      keepNote(held.replacements.at(-1)!, written(note), call);
    },
  ),
  memberGet(
    '/as/mobile/replaceGoods/getReplaceGoodsStorageDetail',
    {replaceDeliveryId: 'id'},
    ({replaceDeliveryId}, call) =>
      noteOf(findDelivery('exchange', 'replacements', replaceDeliveryId, call), call),
  ),
  memberPost('/as/mobile/replaceGoods/verifyReplaceGoodsStorage', {dataId: 'id'}, ({dataId}, call) =>
    reviewStockNote(applicationOf('exchange', dataId, call)),
  ),

  memberGet('/warehouse/mobile/warehouse/all', {}, () => warehouses),
  memberGet('/warehouse/mobile/invoices/type/all', {}, () => billTypes),
  memberPost(
    '/warehouse/mobile/invoices/add',
    {invoicesAbstract: 'text', inventoryId: 'id', inventoryRole: 'text', invoicesDetailsRequests: 'list'},
    (_, call) => addBill(call.given as unknown as StockBillForm, call),
  ),
  memberGet(
    '/warehouse/mobile/invoices/details',
    {invoicesId: 'id?', invoicesNo: 'text?'},
    ({invoicesId, invoicesNo = ''}, call) =>
      billOf(findDelivery('refund', 'returns', invoicesId ?? Number(invoicesNo.slice(2)), call), call),
  ),
  memberGet('/warehouse/mobile/invoices/details/by/no', {id: 'id', storageNo: 'text'}, ({id}, call) =>
    receiptOf(id, call),
  ),
  memberGet(
    '/warehouse/mobile/invoices/product/list',
    {...PAGING, invoicesId: 'id'},
    ({invoicesId, productName = '', ...paging}, call) => {
      const {held} = findDelivery('refund', 'returns', invoicesId, call);
      const goods = goodsToShip(held).map(({category, brand, unit, ...row}) => ({
        ...{...row, categoryName: category, brandName: brand, unitName: unit},
      }));
      return page(
        goods.filter(row => row.productName.includes(productName)),
        paging,
      );
    },
  ),
  memberGet(
    '/product/mobile/goods/getGoodsList',
    {current: 'id', pageSize: 'id', name: 'text?'},
    ({name = '', ...paging}) => {
      const found = stockGoods.filter(({brand, code, ...goods}) =>
        [goods.name, code, brand?.name].some(text => text?.includes(name)),
      );
      return page(found, paging);
    },
  ),
  memberGet('/order/mobile/feigen/procurement/order/product/list', {orderId: 'id'}, ({orderId}, call) =>
    orderOf(orderId, call).products.map(({orderProductId, productId, name, spec, quantity, refPrice}) => ({
      id: orderProductId,
      productId,
      productName: spec ? `${name}/${spec}` : name,
      purchaseCount: quantity,
      price: Number(refPrice),
    })),
  ),
  memberPost(
    '/order/mobile/purchase/receipt/add',
    {
      relevanceInvoicesId: 'id',
      inventoryId: 'id',
      inventoryRole: 'text',
      invoicesAbstract: 'text',
      transactionTime: 'number',
      invoicesDetailsRequests: 'list',
    },
    (_, call) => addReceipt(call.given as unknown as WarehouseReceiptForm, call),
  ),

  get('/logistics/mobile/company/list', {}, () => logisticsCompanies),
  memberPost('/logistics/mobile/company/add', {name: 'text'}, () => undefined),
  memberGet('/logistics/mobile/select/listMemberCompany', {}, () =>
    carriers.map(({settlementWay: _, ...carrier}) => carrier),
  ),
  memberGet(
    '/settle/accounts/platform/config/getSettlementWay',
    {memberId: 'id', roleId: 'id'},
    ({memberId}) => carriers.find(carrier => carrier.memberId === memberId)?.settlementWay,
  ),
  memberGet('/logistics/mobile/orderWaitSubmit/get', {id: 'id?', code: 'text?'}, ({id, code = ''}, call) =>
    logisticsOrderOf(id, code, call),
  ),
  ...['add', 'update'].map(path =>
    memberPost(`/logistics/mobile/orderWaitSubmit/${path}`, LOGISTICS_ORDER, (_, call) =>
      saveLogisticsOrder(call.given as unknown as LogisticsOrderForm, call),
    ),
  ),
];

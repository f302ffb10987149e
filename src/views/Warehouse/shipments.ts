import {PublicApi} from '@/api';
import type {ReturnJourney} from '@/api/types/afterSale';
import type {Page, Paging} from '@/api/types/common';
import type {LogisticsOrder, LogisticsOrderForm, ShipmentGoods} from '@/api/types/logistics';
import {type ApiReply, CODE_SUCCESS} from '@/services/request';
import type {TextId} from '@/services/text';
import type {ShipmentLine, ShipmentSource} from './routes';

export const CREDIT_TYPE_SALES = 2;
export const CREDIT_TYPE_EXCHANGE_REFUND = 4;
export const CREDIT_TYPE_REFUND = 6;

type FigureRow = {
  name: 'amount' | 'carton' | 'weight' | 'volume';
  label: TextId;
  placeholder: TextId;
  /** Said when it lacks; a figure without such a text may lack. */
  missing?: TextId;
};

/** What is entered for each of the goods of a logistics order. */
export const SHIPMENT_FIGURES: FigureRow[] = [
  {
    name: 'amount',
    label: 'logistics.title.num',
    placeholder: 'logistics.click.sr',
    missing: 'logistics.ple.djmx_num',
  },
  {
    name: 'carton',
    label: 'logistics.title.x_num',
    placeholder: 'logistics.click.sr',
    missing: 'logistics.ple.djmx_xs',
  },
  {name: 'weight', label: 'logistics.title.kg', placeholder: 'logistics.click.sr_xt'},
  {name: 'volume', label: 'logistics.title.m3', placeholder: 'logistics.click.sr_xt'},
];

/** After-sale documents and warehouse bills name the same things differently. */
type Shippable = {id: number; productName: string} & Partial<
  Record<'category' | 'categoryName' | 'brand' | 'brandName' | 'unit' | 'unitName', string>
>;

const emptyLine = ({id, productName, ...row}: Shippable): ShipmentLine & {id: number} => ({
  id,
  productId: id,
  productName,
  productCategoryName: row.category ?? row.categoryName ?? '',
  productBrandName: row.brand ?? row.brandName ?? '',
  productUnitName: row.unit ?? row.unitName ?? '',
  amount: '',
  carton: '',
  weight: '',
  volume: '',
});

type Query = Paging & {productName?: string};

/** One page of the goods that the document of a shipment has. */
export async function askShippable({createType, invoicesId}: ShipmentSource, query: Query) {
  const id = String(invoicesId);
  // The gateway wants all fields, also the empty ones.
  const filter = {category: '', brand: '', productName: '', ...query};
  const calls: Record<ShipmentSource['createType'], () => Promise<ApiReply<Page<Shippable>>>> = {
    [CREDIT_TYPE_REFUND]: () =>
      PublicApi.getAsMobileReturnGoodsPageCommodityByLogistics({...filter, dataId: id}),
    [CREDIT_TYPE_EXCHANGE_REFUND]: () =>
      PublicApi.getAsMobileReplaceGoodsPageReturnCommodityByLogistics({...filter, dataId: id}),
    [CREDIT_TYPE_SALES]: () =>
      PublicApi.getWarehouseMobileInvoicesProductList({
        ...filter,
        invoicesId: id,
        invoicesNo: '',
        memberId: '0',
        memberRoleId: '0',
      }),
  };
  const reply = await calls[createType]();
  const rows = (reply.data?.data ?? []).map(emptyLine);
  return {...reply, data: {data: rows, totalCount: reply.data?.totalCount ?? rows.length}};
}

const PAGE_SIZE = 10;

/** All of them: a logistics order carries whatever the document has. */
async function askAllShippable(source: ShipmentSource) {
  const ask = (current: number) => askShippable(source, {current, pageSize: PAGE_SIZE});
  const first = await ask(1);
  const further = Math.ceil(first.data.totalCount / PAGE_SIZE) - 1;
  const pages = [first, ...(await Promise.all(Array.from({length: further}, (_, index) => ask(index + 2))))];
  const refused = pages.find(({code}) => code !== CODE_SUCCESS);
  return {...(refused ?? first), data: pages.flatMap(({data}) => data.data)};
}

/** What of a logistics order isn't typed: who sends what to whom. */
type Parties = Omit<
  LogisticsOrderForm,
  'id' | 'digest' | 'companyId' | 'companyName' | 'settlementWay' | 'detailList'
>;

/** What is typed or chosen. */
export type ShipmentEntry = Pick<
  LogisticsOrderForm,
  'digest' | 'companyId' | 'companyName' | 'settlementWay'
> & {
  lines: ShipmentLine[];
};

export type Shipment = {
  parties: Parties;
  entry: ShipmentEntry;
  /** What the company has said to it last, as a rule why it didn't accept the order. */
  objection?: {operatorRoleName: string; remark?: string};
};

/** The kind of application behind the order, as the gateway numbers it. */
const RELEVANCE_TYPES: Record<number, number | undefined> = {
  [CREDIT_TYPE_EXCHANGE_REFUND]: 2,
  [CREDIT_TYPE_REFUND]: 4,
};

/** The gateway wants a number. */
const phoneNumber = (phone: unknown) => Number(String(phone ?? '').replace(/\D/g, ''));

const partiesOfJourney = (createType: number, journey: Partial<ReturnJourney>): Parties => ({
  shipmentOrderId: journey.deliveryId ?? 0,
  shipmentOrderCode: journey.deliveryNo ?? '',
  relevanceOrderId: journey.applyId ?? 0,
  relevanceOrderCode: journey.applyNo ?? '',
  relevanceType: RELEVANCE_TYPES[createType],
  shipperAddressId: journey.sendId ?? 0,
  shipperName: journey.sendUserName ?? '',
  shipperPhone: journey.sendUserTel ?? '',
  shipperFullAddress: journey.sendAddress ?? '',
  receiverMemberId: journey.receiveMemberId ?? 0,
  receiverRoleId: journey.receiveRoleId ?? 0,
  receiverMemberName: journey.supplierName ?? '',
  receiverAddressId: journey.receiveId ?? 0,
  receiverFullAddress: journey.receiveAddress ?? '',
  receiverName: journey.receiveUserName ?? '',
  receiverPhone: phoneNumber(journey.receiveUserTel),
  createType,
});

const partiesOfOrder = (order: LogisticsOrder): Parties => ({
  shipmentOrderId: order.shipmentOrderId,
  shipmentOrderCode: order.shipmentOrderCode,
  relevanceOrderId: order.relevanceOrderId,
  relevanceOrderCode: order.relevanceOrderCode,
  relevanceType: RELEVANCE_TYPES[order.createType],
  shipperAddressId: order.shipperAddressId,
  shipperName: order.shipperName,
  shipperPhone: order.shipperPhone,
  shipperFullAddress: order.shipperFullAddress,
  receiverMemberId: order.receiverMemberId,
  receiverRoleId: order.receiverRoleId,
  receiverMemberName: order.receiverMemberName,
  receiverAddressId: order.receiverAddressId,
  receiverFullAddress: order.receiverFullAddress,
  receiverName: order.receiverName,
  receiverPhone: phoneNumber(order.receiverPhone),
  createType: order.createType,
});

/** A new order for the goods of a document, which also tells their way. A sale's bill knows of none. */
export async function startShipment(source: ShipmentSource): Promise<ApiReply<Shipment>> {
  const {createType, invoicesId} = source;
  const id = String(invoicesId);
  const [lines, journey] = await Promise.all([
    askAllShippable(source),
    createType === CREDIT_TYPE_REFUND
      ? PublicApi.getAsMobileReturnGoodsPageDetailByLogistics({returnId: id})
      : createType === CREDIT_TYPE_EXCHANGE_REFUND &&
        PublicApi.getAsMobileReplaceGoodsPageReturnDetailByLogistics({replaceId: id}),
  ]);
  const refused = [lines, journey].find(reply => reply && reply.code !== CODE_SUCCESS);
  return {
    ...(refused || lines),
    data: {
      parties: partiesOfJourney(createType, (journey || {data: null}).data ?? {}),
      entry: {
        ...{digest: '', companyId: 0, companyName: '', settlementWay: ''},
        // An id would name a line of an order that exists.
        lines: lines.data.map(({id: _, ...line}) => line),
      },
    },
  };
}

const figureText = (figure: number | null | undefined) => String(figure ?? '');

export const shipmentLineOf = ({
  categoryName,
  brandName,
  unitName,
  ...goods
}: ShipmentGoods): ShipmentLine => ({
  ...goods,
  productCategoryName: categoryName,
  productBrandName: brandName,
  productUnitName: unitName,
  amount: figureText(goods.amount),
  carton: figureText(goods.carton),
  weight: figureText(goods.weight),
  volume: figureText(goods.volume),
});

const goodsOf = ({
  productCategoryName,
  productBrandName,
  productUnitName,
  ...line
}: ShipmentLine): ShipmentGoods => ({
  ...line,
  categoryName: productCategoryName,
  brandName: productBrandName,
  unitName: productUnitName,
  amount: Number(line.amount) || 0,
  carton: Number(line.carton) || 0,
  weight: Number(line.weight) || 0,
  volume: Number(line.volume) || 0,
});

/** Of a log entry: the buyer has handed the order in. */
const SUBMITTED = 1;

/** An order that exists, to be changed. */
export async function reopenShipment(logisticsId: number): Promise<ApiReply<Shipment>> {
  const reply = await PublicApi.getLogisticsMobileOrderWaitSubmitGet({id: String(logisticsId), code: ''});
  if (reply.code !== CODE_SUCCESS) return reply as ApiReply<never>;
  const {digest, companyId, companyName, settlementWay, detailList, logisticsOrderLogList} = reply.data;
  const lines = (detailList ?? []).map(shipmentLineOf);
  return {
    ...reply,
    data: {
      parties: partiesOfOrder(reply.data),
      entry: {digest, companyId, companyName, settlementWay, lines},
      objection: logisticsOrderLogList?.findLast(({type, remark}) => type !== SUBMITTED && remark),
    },
  };
}

/** The order as it is sent; an `id` of 0 makes a new one. */
export const orderOf = (
  id: number,
  parties: Parties,
  {lines, ...entry}: ShipmentEntry,
): LogisticsOrderForm => ({
  id,
  ...entry,
  ...parties,
  detailList: lines.map(goodsOf),
});

import type {Milliseconds} from './common';

type Shipment = {
  id: number;
  digest: string;
  companyId: number;
  companyName: string;
  shipmentOrderId: number;
  shipmentOrderCode: string;
  relevanceOrderId: number;
  relevanceOrderCode: string;
  /** 2 exchange application, 4 return application. */
  relevanceType?: number;
  shipperAddressId: number;
  shipperName: string;
  shipperPhone: string;
  shipperFullAddress: string;
  receiverMemberId: number;
  receiverRoleId: number;
  receiverMemberName: string;
  receiverAddressId: number;
  receiverFullAddress: string;
  receiverName: string;
  receiverPhone: number;
  settlementWay: string;
  /** 1 logistics, 2 sale, 3 production, 4 goods returned in an exchange, 5 exchange, 6 return. */
  createType: number;
  detailList: ShipmentGoods[];
};

export type ShipmentGoods = {
  productId: number;
  productName: string;
  categoryName: string;
  brandName: string;
  unitName: string;
  amount: number;
  carton: number;
  /** In kilograms. */
  weight: number;
  /** In cubic metres. */
  volume: number;
};

/** A logistics order to write; an `id` of 0 makes a new one. */
export type LogisticsOrderForm = Shipment;

export type LogisticsOrder = Shipment & {
  /** Empty while the order has none. */
  logisticsOrderNo: string;
  /** Empty or 0 until it has been quoted. */
  freightPrice?: number | string;
  totalCarton?: number;
  totalWeight?: number;
  totalVolume?: number;
  logisticsOrderLogList?: {
    /** 1 submitted; else confirmed. */
    type: number;
    status: string;
    operatorRoleName: string;
    operateTime: Milliseconds;
    remark?: string;
  }[];
};

/** What freight is charged for. */
export type FreightGoods = {templateId: number; weight: number; count: number};

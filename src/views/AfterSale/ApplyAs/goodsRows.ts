import type {AfterSaleOrder} from '@/api/types/order';
import {type AfterSaleKind, isMaterialOrder} from '@/services/afterSale';
import {roundMoney} from '@/services/money';
import type {ApplicableGoods} from '../routes';

type Product = AfterSaleOrder['products'][number];

/** Goods by weight have counts with up to three decimals: 3.3 less 1.1 is 2.2, not 2.1999999999999997. */
const less = (bought: unknown, gone: unknown) => roundMoney(Number(bought) - Number(gone), 3);

/** How many pieces can still be applied for. What was exchanged can be exchanged again. */
const LEFT: Record<AfterSaleKind, (product: Product) => number> = {
  exchange: ({quantity}) => Number(quantity),
  refund: ({quantity, returnCount = 0}) => less(quantity, returnCount),
  repair: ({quantity, maintainCount = 0}) => less(quantity, maintainCount),
};

/** The goods of an order that this can be applied for, as the application takes them. */
export const goodsRows = (kind: AfterSaleKind, order: AfterSaleOrder): ApplicableGoods[] =>
  (order.products ?? [])
    .map(product => {
      const {quotedProductNo, quotedName, quotedSpec, quotedCategory, quotedBrand} = product;
      const quoted = [quotedProductNo, quotedName, quotedSpec || ' ', quotedCategory, quotedBrand];
      return {
        orderId: order.orderId,
        orderRecordId: product.productId,
        orderNo: order.orderNo,
        productId: product.productNo,
        productName: product.name,
        category: product.category,
        brand: product.brand || '',
        unit: product.unit,
        purchasePrice: Number(product.price),
        purchaseCount: Number(product.quantity),
        skuPic: product.logo,
        skuId: product.skuId,
        processKey: product.processKey,
        isHasTax: Number(product.tax),
        taxRate: Number(product.taxRate ?? 0),
        contractId: order.contractId,
        contractNo: order.contractNo,
        associated: isMaterialOrder(order.orderType) ? quoted.join('/') : '',
        associatedProductId: quotedProductNo || '',
        associatedProductName: String(quotedName ?? ''),
        associatedType: String(quotedSpec ?? ''),
        associatedCategory: quotedCategory || '',
        associatedBrand: quotedBrand || '',
        associatedUnit: product.unit || '',
        remaining: LEFT[kind](product),
      };
    })
    .filter(({remaining}) => remaining > 0);

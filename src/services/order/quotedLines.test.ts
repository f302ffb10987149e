/** @jest-environment node */
import type {InquiryProduct} from '@/api/types/inquiry';
import {quotedLines} from './quotedLines';

const goods = (productId: number, more: Partial<InquiryProduct> = {}): InquiryProduct => ({
  ...{productId, commodityId: 1012, productName: '咖啡机', unit: '台', purchaseCount: 5, price: 2599},
  ...{memberId: 4002, memberRoleId: 4202, brand: '暖屿'},
  ...more,
});

test('what is ordered costs what was quoted; goods without a quoted line stay as they were asked for', () => {
  const quoted = goods(1, {price: 2391.08, money: 7173.24, purchaseCount: 3});
  const quotation = {id: 7201, quotationNo: 'BJ7201', products: [quoted]};
  const asked = [goods(1), goods(2, {memberId: 4009})];
  const lines = quotedLines(quotation, asked, {shopId: 91, shopType: 3});
  expect(Object.keys(lines)).toEqual(['shopId_4002']);
  expect(lines.shopId_4002).toMatchObject([
    {skuId: 1, newPrice: 2391.08, count: 3, quoteId: 7201, priceType: 2, brand: {name: '暖屿'}},
    {skuId: 2, newPrice: 2599, count: 5},
  ]);
  expect(quotedLines(quotation, asked, null).shopId_4002[0].priceType).toBe(1);
});

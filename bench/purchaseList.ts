import type {Page} from 'playwright-core';
import type {PurchaseRecord} from '@/api/types/purchase';
import type {Gateway} from '../sample-gateway/gateway';

const SHOPS = 40;
const LINES = 200;

/** Has the logged-in member's purchase list hold 200 lines of 40 vendors. */
export function fillPurchaseList(gateway: Gateway) {
  gateway.answer('GET', '/search/mobile/shop/purchase/getPurchaseList', {
    data: (ordinary: unknown) => {
      const rows = (ordinary as PurchaseRecord[]).filter(
        ({purchaseCommodityType, stockCount, isPublish}) =>
          purchaseCommodityType === 1 && stockCount > 0 && isPublish,
      );
      return Array.from({length: LINES}, (_, index) => {
        const row = rows[index % rows.length];
        const {commodity} = row.commodityUnitPrice;
        const vendor = {memberId: 5001 + (index % SHOPS), storeName: `第${1 + (index % SHOPS)}店`};
        const commodityUnitPrice = {...row.commodityUnitPrice, commodity: {...commodity, ...vendor}};
        return {...row, id: 1 + index, commodityUnitPrice};
      });
    },
  });
}

/** Presses something on the page: how many frames of the second after it came late. */
export async function pressAndWatch(page: Page, press: () => Promise<void>) {
  await page.evaluate(() => {
    const seen = {frames: 0, late: 0, last: performance.now()};
    Object.assign(window, {seen});
    const frame = (now: number) => {
      seen.frames++;
      if (now - seen.last > 34) seen.late++;
      seen.last = now;
      requestAnimationFrame(frame);
    };
    requestAnimationFrame(frame);
  });
  await press();
  await page.waitForTimeout(1000);
  return page.evaluate(() => (window as never as {seen: {frames: number; late: number}}).seen);
}

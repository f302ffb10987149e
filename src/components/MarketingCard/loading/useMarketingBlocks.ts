import {useEffect, useState} from 'react';
import type {ClientBlock, CouponBlock} from '@/api/types/template';
import {useStores} from '@/stores';
import {
  type FreshCoupon,
  identityOf,
  isGone,
  isPromotion,
  type LoadedDetails,
  loadDetails,
  receiveCoupons,
} from './blocks';
import {HOMES, type MarketingHome} from './homes';

type Template = {marketing?: ClientBlock[]; coupon?: CouponBlock};

/**
 * Fills the promotions of a page with live goods, and takes the coupons that it hands out, whenever its template is
 * new. Each block arrives, or fails, by itself; until then a block that was shown before keeps its goods.
 */
export function useMarketingBlocks(home: MarketingHome, template: Template | null | undefined) {
  const {userStore, templateStore} = useStores();
  const [loaded, setLoaded] = useState<ReadonlyMap<string, LoadedDetails>>(new Map());
  const [coupons, setCoupons] = useState<{title?: string; data: FreshCoupon[]; visible: boolean}>(NONE);

  useEffect(() => {
    if (!template) return undefined;
    let isWanted = true;
    const currentShop = () =>
      (home === 'client' && templateStore.clientMallId) || userStore.shopAndSite?.shopId;
    const blocks = new Map(
      (template.marketing ?? []).filter(isPromotion).map(block => [identityOf(block), block]),
    );
    setLoaded(old => new Map([...old].filter(([identity]) => blocks.has(identity))));

    async function fill(identity: string) {
      const block = blocks.get(identity)!;
      const details = await loadDetails(home, block).catch(() => undefined);
      if (!isWanted) return;
      const nothing = block.marketingName === 'setMeal' ? null : [];
      // After a lost connection the goods that are on screen stay.
      setLoaded(old => new Map(old).set(identity, details ?? old.get(identity) ?? nothing));
    }

    async function receive() {
      if (HOMES[home].needsLogin && !userStore.userInfo) return;
      const shopId = currentShop();
      const data = await receiveCoupons(home, template?.coupon, shopId).catch(() => []);
      // A coupon comes only once, so its answer counts also when the page has been pulled down meanwhile.
      if (!data.length || shopId !== currentShop()) return;
      const title = template?.coupon?.details?.title;
      setCoupons(old => ({title, data: old.visible ? [...old.data, ...data] : data, visible: true}));
    }

    async function fillInTurn() {
      for (const identity of blocks.keys()) if (isWanted) await fill(identity);
    }

    async function run() {
      const {inTurn} = HOMES[home];
      if (inTurn === 'nothing') [...blocks.keys()].forEach(fill);
      else if (inTurn === 'blocks') fillInTurn();
      else await fillInTurn();
      if (isWanted) await receive();
    }

    run();
    return () => {
      isWanted = false;
    };
  }, [home, template, userStore, templateStore]);

  const detailsOf = (block: ClientBlock) => (isPromotion(block) ? loaded.get(identityOf(block)) : undefined);

  return {
    /** What a block shows; undefined while it loads. */
    detailsOf,
    /** Some promotion has a card on the page. */
    hasCards: (template?.marketing ?? []).some(
      block => isPromotion(block) && !(HOMES[home].hidesEmpty && isGone(detailsOf(block))),
    ),
    /** For the `CouponPopup` of the page. */
    couponPopup: {...coupons, onClose: () => setCoupons(old => ({...old, visible: false}))},
  };
}

const NONE = {data: [], visible: false};

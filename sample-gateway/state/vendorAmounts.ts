const sum = (amounts: number[]) => amounts.reduce((total, amount) => total + amount, 0);

/** What the goods of one vendor cost, in cents, before coupons and points. */
export type VendorCost = {
  vendorMemberId: number;
  goods: number;
  promotion: number;
  freight: number;
  taxes: number;
};

export type VendorAmounts = VendorCost & {coupon: number; points: number; payments: number[]};

/** In yuan, unlike all others here. */
type Grant = {vendorMemberId: number; amount: number};

/** An amount in shares that go by these costs, none greater than its cost. */
export function sharesOf(amount: number, costs: number[]): number[] {
  let open = sum(costs);
  let rest = Math.min(amount, open);
  return costs.map(cost => {
    const share = open && Math.round((rest * cost) / open);
    rest -= share;
    open -= cost;
    return share;
  });
}

/** Splits what was bought together into one order for each vendor. Coupons, points and instalments add up to the whole. */
export function splitByVendor(
  costs: VendorCost[],
  {coupons, deductions}: {coupons: Grant[]; deductions: Grant[]},
  instalments: number[],
): VendorAmounts[] {
  /** What is still to be paid of each order. */
  const open = costs.map(({goods, freight, taxes}) => goods + freight + taxes);

  function takeShares(amount: number) {
    const shares = sharesOf(amount, open);
    for (const [index, share] of shares.entries()) open[index] -= share;
    return shares;
  }
  /** A vendor bears what he grants himself, as far as his goods cost so much; all share the rest. */
  function takeGrants(grants: Grant[]) {
    const before = [...open];
    let shared = 0;
    for (const {vendorMemberId, amount} of grants) {
      const own = costs.findIndex(cost => cost.vendorMemberId === vendorMemberId);
      const granted = Math.round(amount * 100);
      const borne = Math.min(granted, open[own] ?? 0);
      if (borne) open[own] -= borne;
      shared += granted - borne;
    }
    takeShares(shared);
    return before.map((cost, index) => cost - open[index]);
  }

  const coupon = takeGrants(coupons);
  const points = takeGrants(deductions);
  const payments = instalments.map(takeShares);
  return costs.map((cost, index) => ({
    ...cost,
    coupon: coupon[index],
    points: points[index],
    payments: payments.map(shares => shares[index]),
  }));
}

import {addMoney, type Money, multiplyMoney, roundMoney, subtractMoney} from '@/services/money';

/** What each payment of a plan comes to, by its share in per cent. The last one takes the rest, to the cent. */
export function instalmentsOf(total: Money, shares: Money[]): number[] {
  const amounts = shares.map(share => roundMoney(multiplyMoney(total, share, 0.01)));
  const last = shares.findLastIndex(share => Number(share) > 0);
  if (last < 0 || addMoney(...shares) !== 100) return amounts;
  amounts[last] = roundMoney(subtractMoney(total, ...amounts.slice(0, last)));
  return amounts;
}

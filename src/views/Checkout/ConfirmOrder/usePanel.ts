import {useState} from 'react';
import type {OrderLine} from '@/services/order/lines';

/** What can lie over the order, with what it is about. `shop`: the vendor's key. */
export type Panel =
  | {kind: 'goods'; lines: OrderLine[]}
  | {kind: 'delivery'; shop: string; line: OrderLine}
  | {kind: 'time'; shop: string}
  | {kind: 'coupons' | 'points' | 'payWay'};

/** Which panel is open. One that closes stays what it was until it has gone down. */
export function usePanel() {
  const [current, setCurrent] = useState<Panel>();
  const [isOpen, setIsOpen] = useState(false);
  return {
    current,
    shows: (kind: Panel['kind']) => isOpen && current?.kind === kind,
    open(panel: Panel) {
      setCurrent(panel);
      setIsOpen(true);
    },
    close: () => setIsOpen(false),
  };
}

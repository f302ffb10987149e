import type {BadgeColor} from '@/components/Badge';
import type {TextId} from '@/services/text';
import type {StateTable} from '../document';

type Row = [code: number, tag: 'gray' | 'green' | 'blue' | 'yellow' | 'red', badge: BadgeColor];

/** The names run on in the order of the rows. */
const table = (kind: 'interiorState' | 'externalState', rows: Row[]): StateTable =>
  Object.fromEntries(
    rows.map(([code, tag, badge], index) => {
      const name = `workbench.purchaseOrder.common.listItem.${kind}.${index + 1}` as TextId;
      return [code, {name, tag, badge}];
    }),
  );

/** Where an order stands within the buyer's company. */
export const INTERIOR_STATE = table('interiorState', [
  [-1, 'gray', 'gray'],
  [0, 'green', 'green'],
  [1, 'blue', 'orange'],
  [2, 'yellow', 'orange'],
  [3, 'yellow', 'orange'],
  [4, 'blue', 'orange'],
  [5, 'green', 'green'],
  [6, 'red', 'red'],
  [7, 'red', 'red'],
  [8, 'blue', 'orange'],
  [10, 'green', 'green'],
  [11, 'red', 'red'],
  [12, 'blue', 'orange'],
  [14, 'yellow', 'orange'],
  [15, 'yellow', 'orange'],
  [16, 'yellow', 'orange'],
  [17, 'blue', 'orange'],
  [18, 'green', 'green'],
  [19, 'green', 'green'],
  [20, 'yellow', 'orange'],
]);

/** Where it stands between buyer and supplier. */
export const EXTERNAL_STATE = table('externalState', [
  [-1, 'gray', 'gray'],
  [1, 'yellow', 'orange'],
  [2, 'yellow', 'orange'],
  [3, 'yellow', 'orange'],
  [4, 'yellow', 'orange'],
  [5, 'yellow', 'green'],
  [6, 'yellow', 'orange'],
  [7, 'yellow', 'orange'],
  [8, 'yellow', 'orange'],
  [9, 'yellow', 'orange'],
  [10, 'yellow', 'green'],
  [11, 'yellow', 'orange'],
  [12, 'yellow', 'orange'],
  [13, 'yellow', 'orange'],
  [14, 'green', 'green'],
  [20, 'red', 'red'],
  [21, 'red', 'red'],
  [22, 'blue', 'orange'],
  [23, 'yellow', 'green'],
  [24, 'yellow', 'green'],
  [25, 'red', 'red'],
]);

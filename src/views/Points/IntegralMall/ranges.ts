import type {TextId} from '@/services/text';

type PointRange = {id: number; label: TextId; min: number | null; max?: number};

/** How many points goods may cost in each tab of the exchange zone. */
export const POINT_RANGES: PointRange[] = [
  {id: 1, label: 'shop.integral._0', min: null, max: 100},
  {id: 2, label: 'shop.integral._101', min: 101, max: 500},
  {id: 3, label: 'shop.integral._501', min: 501, max: 1000},
  {id: 4, label: 'shop.integral._1001', min: 1001},
];

import type {ShopWithProducts} from '@/api/types/mall';

/** How a list of shops is ordered. */
export const HIGHEST_CREDIT_FIRST = 2;

const CLOSED = 0;

/** A closed shop isn't shown, though the gateway lists it. */
export const isOpenShop = ({status}: ShopWithProducts) => Number(status ?? 1) !== CLOSED;

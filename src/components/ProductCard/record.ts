import type {Commodity} from '@/api/types/commodity';

/** Goods as the product cards of all lists draw them. */
export type ProductCardRecord = {
  id: number;
  name: string;
  /** One line that praises them. */
  describe?: string;
  /** The lowest price; of points goods the points. */
  price?: number;
  /** 1 spot, 2 consulting, 3 points, 4 gift; stands for 1 when missing. */
  priceType?: number;
  unit?: string;
  salesVolume?: number;
  picture?: string;
  storeId?: number;
  supplierInfo?: {id: number; roleId: number; name?: string};
  preferentialPrice?: number;
  saleTags?: string[];
};

/** Turns a goods row of the gateway into the record of its card. */
export const recordOf = (row: Commodity): ProductCardRecord => ({
  id: row.id,
  name: row.name,
  describe: row.slogan,
  price: row.min,
  // Some rows have it as text, or as null where it is missing.
  priceType: Number(row.priceType) || undefined,
  unit: row.unitName,
  salesVolume: row.sold,
  picture: row.mainPic,
  storeId: row.storeId,
  supplierInfo: {id: row.memberId, roleId: row.memberRoleId, name: row.storeName || row.memberName},
  preferentialPrice: row.preferentialPrice,
  saleTags: row.tagList,
});

export const _normalizeList = (rows: Commodity[]): ProductCardRecord[] => rows.map(recordOf);

import type {Commodity} from '@/api/types/commodity';
import {science} from '@/components/theme';

/** The goods area whose goods the operator has picked one by one. */
export const PICKED = 3;
/** So many goods of an area are shown when the template does not say. */
export const MOST_GOODS = 50;

/** Goods of an area as their card draws them, with what the operator writes on them. */
export const suggestedCard = (row: Commodity, labels?: string[]) => ({
  ...row,
  image: row.mainPic,
  sale: row.sold,
  tags: labels?.map(name => ({name, color: science.colors.promotion, type: 'danger' as const})),
});

export type SuggestedCommodity = ReturnType<typeof suggestedCard>;

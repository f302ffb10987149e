import {useCallback, useEffect, useRef, useState} from 'react';
import {PublicApi} from '@/api';
import type {Brand} from '@/api/types/commodity';
import type {CategoryBlocks} from '@/api/types/template';
import {type ApiReply, CODE_SUCCESS} from '@/services/request';
import type {Tile} from './ProductTile';
import type {CategoryMall} from './useCategoryMall';

/** What the sections of a category show. One whose rows are on their way has none yet; null: they could not be had. */
export type SectionRows = {flashSale?: Tile[] | null; saleRanking?: Tile[] | null; brand?: Brand[] | null};
type Name = keyof SectionRows;

/** The rows of a reply; a refusal counts like a lost connection. */
async function rowsOf<Data, Row>(call: Promise<ApiReply<Data>>, read: (data: Data) => Row[] | undefined) {
  const {code, data} = await call;
  if (code !== CODE_SUCCESS) throw new Error(`refused: ${code}`);
  return (data && read(data)) ?? [];
}

const LOADERS: {
  [Section in Name]: (
    children: NonNullable<NonNullable<CategoryBlocks[Section]>['children']>,
    mall: CategoryMall,
  ) => Promise<NonNullable<SectionRows[Section]>>;
} = {
  flashSale: (ids, {city}) =>
    rowsOf(PublicApi.getMarketingAdornActivityGoodsAdorn({ids, ...city}), goods =>
      goods.map(({productId, productName, productImgUrl, price, activityPrice}) => ({
        id: productId,
        name: productName,
        pic: productImgUrl,
        price,
        discount: activityPrice,
      })),
    ),

  saleRanking: (ranking, {city, shopId}) => {
    const sales = new Map(ranking.map(({id, sale}) => [id, sale]));
    const idInList = ranking.map(({id}) => id).join(',');
    const query = {idInList, shopId, current: 1, pageSize: ranking.length, ...city};
    return rowsOf(PublicApi.getMarketingAdornGoodsListAdorn(query), page =>
      page.data?.map(({id, name, mainPic, min, priceType}) => ({
        id,
        name,
        pic: mainPic,
        price: min,
        priceType,
        sale: sales.get(id),
      })),
    );
  },

  brand: (ids, {shopId}) => {
    const query = {idInList: ids.join(','), shopId, current: 1, pageSize: ids.length};
    return rowsOf(PublicApi.getSearchCommodityTemplateGetBrandList(query), page => page.data);
  },
};

const NAMES = Object.keys(LOADERS) as Name[];

/** Loads the sections of a category that need the gateway, each by itself. A reload keeps the old rows until then. */
export function useSectionRows(blocks: CategoryBlocks, mall: CategoryMall) {
  const [rows, setRows] = useState<SectionRows>({});
  const latestMall = useRef(mall);
  latestMall.current = mall;
  // The newest request of each section: only that one may write.
  const latest = useRef<{[Section in Name]?: symbol}>({});

  const load = useCallback(
    (names: Name[] = NAMES) =>
      Promise.all(
        names.map(async name => {
          const {status, children} = blocks[name] ?? {status: false};
          if (status === false) return;
          const request = Symbol(name);
          latest.current[name] = request;
          const ask = LOADERS[name] as (
            children: unknown[],
            mall: CategoryMall,
          ) => Promise<SectionRows[Name]>;
          const found = children?.length ? await ask(children, latestMall.current).catch(() => null) : [];
          if (latest.current[name] !== request) return;
          setRows(old => ({...old, [name]: found ?? old[name] ?? null}));
        }),
      ),
    [blocks],
  );

  useEffect(() => {
    load();
    return () => {
      latest.current = {};
    };
  }, [load]);

  return {rows, load, missing: NAMES.filter(name => rows[name] === null)};
}

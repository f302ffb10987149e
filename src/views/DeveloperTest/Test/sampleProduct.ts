import type {SkuRecord, SpecGroupRecord} from '@/components/SkuPopup';

/** A phone in 16 by 16 dots, to be seen without a net. */
const PICTURE =
  'data:image/png;base64,iVBORw0KGgoAAAANSUhEUgAAABAAAAAQCAMAAAAoLQ9TAAAABlBMVEWPuKj////iV0vvAAAAEklEQVR42mNgIA4wgsHwEMAHACdQAEl9x8D7AAAAAElFTkSuQmCC';

const group = (specId: number, title: string, names: string[]): SpecGroupRecord => ({
  specId,
  skuKey: `s_${specId}`,
  title,
  items: names.map((name, index) => ({id: specId * 100 + index, name})),
});

export const groups = [
  group(1, '大小', ['5.4寸', '6.1寸', '6.5寸', '6.7寸', '7.2寸', '8.0寸']),
  group(2, '颜色', ['曜石黑', '雪域白', '湖光蓝']),
  group(3, '内存', ['128G', '256G', '512G']),
];

type SampleSku = SkuRecord & {price: string; specNames: string[]};

/** One of each group's values by its place, as in "6.1寸 湖光蓝 256G". */
const sku = (skuId: number, price: string, stockNum: number, places: number[]): SampleSku => {
  const values = groups.map(({skuKey, items}, index) => ({skuKey, ...items[places[index]]}));
  return {
    skuId,
    price,
    stockNum,
    quantity: 2,
    specNames: values.map(({name}) => name),
    ...Object.fromEntries(values.map(({skuKey, id}) => [skuKey, id])),
  };
};

export const skuList = [
  sku(1, '100', 10, [0, 0, 0]),
  sku(2, '200', 20, [1, 0, 0]),
  sku(3, '300', 30, [1, 2, 1]),
  sku(4, '400', 0, [2, 1, 1]),
  sku(5, '500', 50, [3, 1, 2]),
];

export const product = {
  id: 1,
  name: '示例手机',
  min: 10,
  max: 15,
  ladderPrice: 10,
  unitName: '件',
  mainPic: PICTURE,
  minOrder: 2,
};

import {provinces} from './areas';

/** Districts by their city, each numbered within it. Behind a colon stand its streets, where the gateway knows them. */
const lines = `
110100 01东城区:东华门街道,景山街道 05朝阳区:望京街道,三里屯街道,建外街道 08海淀区:中关村街道,学院路街道
120100 01和平区:劝业场街道,五大道街道 03河西区 16滨海新区
310100 01黄浦区:南京东路街道,外滩街道 04徐汇区:徐家汇街道 12闵行区:莘庄镇,七宝镇 15浦东新区:陆家嘴街道,张江镇
500100 03渝中区:解放碑街道 05江北区 12渝北区
320100 02玄武区:新街口街道 04秦淮区:夫子庙街道 15江宁区
320200 05锡山区 11滨湖区:蠡湖街道 13梁溪区
320500 06吴中区:木渎镇 08姑苏区:平江街道 09吴江区:盛泽镇
330100 02上城区:湖滨街道 05拱墅区:武林街道 06西湖区:灵隐街道,西溪街道 08滨江区:长河街道
330200 03海曙区:鼓楼街道 05江北区 12鄞州区:首南街道
330300 02鹿城区:五马街道 04瓯海区
350100 02鼓楼区:东街街道 04仓山区
350200 03思明区:鼓浪屿街道,中华街道 06湖里区
370100 02历下区:泉城路街道 03市中区
370200 02市南区:八大关街道 12崂山区
410100 02中原区 05金水区:花园路街道
420100 02江岸区 11洪山区:关山街道 06武昌区:水果湖街道
430100 02芙蓉区:五一路街道 04岳麓区:橘子洲街道
440100 03荔湾区 04越秀区:北京街道 06天河区:石牌街道,珠江新城街道 11白云区
440300 03罗湖区 04福田区:华强北街道,莲花街道 05南山区:粤海街道,蛇口街道
440600 04禅城区:祖庙街道 06顺德区:大良街道
510100 04锦江区:春熙路街道 07武侯区:桂溪街道 05青羊区
530100 02五华区:翠湖街道 11呈贡区
610100 04碑林区:南院门街道 13雁塔区:小寨路街道
`;

/** A province, a city, a district or a street, and the code of what it lies in. */
export type AreaRow = {code: string; name: string; parent: string};

const districts: AreaRow[] = lines
  .trim()
  .split('\n')
  .flatMap(line => {
    const [city, ...rows] = line.split(' ');
    return rows.flatMap(row => {
      const [name, streets] = row.slice(2).split(':');
      const code = city.slice(0, 4) + row.slice(0, 2);
      const within = (streets?.split(',') ?? []).map((street, index) => ({
        code: `${code}${String(index + 1).padStart(3, '0')}`,
        name: street,
        parent: code,
      }));
      return [{code, name, parent: city}, ...within];
    });
  });

const areaRows: AreaRow[] = [
  ...provinces.flatMap(({provinceCode, provinceName, cities}) => [
    {code: provinceCode, name: provinceName, parent: ''},
    ...cities.map(({cityCode, cityName}) => ({code: cityCode, name: cityName, parent: provinceCode})),
  ]),
  ...districts,
];

/** What lies directly in an area; without a code, the provinces. */
export const areasWithin = (parent = ''): AreaRow[] => areaRows.filter(row => row.parent === parent);

/** The first name of each letter, in the order of their sounds. */
const FIRST_OF_LETTER = '阿八嚓哒妸发旮哈讥咔垃痳拏噢妑七呥仨他哇夕丫匝';
const LETTERS = 'ABCDEFGHJKLMNOPQRSTWXYZ';
/** Read otherwise as a name. */
const SPOKEN: Record<string, string> = {重: 'C'};
const bySound = new Intl.Collator('zh-CN-u-co-pinyin');

/** The letter that a name stands under in an index. */
export function initialOf(name: string): string {
  const place = [...FIRST_OF_LETTER].findLastIndex(first => bySound.compare(first, name[0]) <= 0);
  return SPOKEN[name[0]] ?? LETTERS[Math.max(0, place)];
}

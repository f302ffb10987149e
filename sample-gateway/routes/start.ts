import {cityAt} from '../data/areas';
import {isSelfOperated, mallChoice, malls, merchants} from '../data/malls';
import {notices} from '../data/notices';
import {get, post, Refusal} from '../route';

/** What the app asks for between its launch and its main tabs. */
export const startRoutes = [
  get('/manage/contentNotice/findAllByColumnType', {columnType: 'id'}, ({columnType}) =>
    notices.filter(notice => notice.columnType === columnType),
  ),
  get('/manage/contentImage/startAndGuide', {}, () => ({
    startUrl: '/pictures/screen/start.svg',
    guideUrlList: [1, 2, 3].map(page => `/pictures/screen/guide${page}.svg`),
  })),
  get('/manage/mobile/area/findByLocation', {location: 'text'}, ({location}) => {
    const [east, north] = location.split(',').map(Number);
    if (!(Math.abs(east) <= 180 && Math.abs(north) <= 90)) throw new Refusal('参数 location 应为“经度,纬度”');
    const {provinceCode, provinceName: province, cityCode, cityName} = cityAt(east, north);
    return {provinceCode, province, cityCode, cityName};
  }),
  get('/template/mobile/shopMobile/appShopTypeSelect', {environment: 'id'}, () => mallChoice()),
  post('/template/mobile/shopMobile/all', {siteId: 'id', environment: 'number'}, ({siteId}) =>
    malls.filter(mall => mall.siteId === siteId),
  ),
  get('/template/mobile/shopMobile/selfBusinessShopList', {shopId: 'id'}, ({shopId}) =>
    isSelfOperated(shopId) ? merchants : [],
  ),
];

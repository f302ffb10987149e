import {news} from '../data/news';
import {get, memberGet, page} from '../route';

const PAGING = {current: 'id', pageSize: 'id'} as const;
const NEWS_LIST = {...PAGING, sortType: 'id?', recommendLabel: 'text?'} as const;

export const newsRoutes = [
  get('/manage/mobile/informationMobile/list', NEWS_LIST, fields => page(news(), fields)),
  get('/manage/mobile/memberInformationMobile/list', {...NEWS_LIST, memberId: 'id', roleId: 'id'}, fields =>
    page(news().slice(3), fields),
  ),
  get('/manage/contentInformation/listAdorn', {idInList: 'ids', shopId: 'id', ...PAGING}, fields =>
    page(
      news().filter(({id}) => fields.idInList.includes(id)),
      fields,
    ),
  ),
  memberGet('/support/mobile/message/unread/count', {}, () => ({
    systemMessage: '您的账号在新设备上登录',
    systemUnread: 1,
    tradeMessage: '订单已发货，预计明天送达',
    tradeUnread: 2,
    purchaseMessage: '',
    purchaseUnread: 0,
    afterSaleMessage: '',
    afterSaleUnread: 0,
    capitalMessage: '',
    capitalUnread: 0,
    noticeMessage: '春节期间物流安排',
    noticeUnread: 3,
  })),
];

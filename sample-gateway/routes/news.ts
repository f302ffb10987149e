import {DELETED_NEWS, type News, news, newsCategories, newsColumns} from '../data/news';
import {type Call, get, memberGet, memberPost, page, Refusal} from '../route';
import {readingOf, withId} from '../state/newsReading';

const PAGING = {current: 'id', pageSize: 'id'} as const;
const OWNER = {memberId: 'id?', roleId: 'id?'} as const;
const NEWS_LIST = {
  ...PAGING,
  ...OWNER,
  columnId: 'id?',
  thirdlyCategoryId: 'id?',
  keyword: 'text?',
  sortType: 'id?',
  recommendLabel: 'text?',
} as const;
const TAKEN_DOWN = 3;
const COLLECT = {...OWNER, informationId: 'id', status: 'flag'} as const;

type Query = {
  current: number;
  pageSize: number;
  columnId?: number;
  thirdlyCategoryId?: number;
  keyword?: string;
  sortType?: number;
  recommendLabel?: string;
};

/** Orders of a list; every other one is by time. */
const ORDERS: Record<number, (entry: News) => number> = {
  4: entry => entry.readCount,
  5: entry => entry.collectCount,
};

/** Lists do without the articles themselves. */
const row = ({content, digest, label, columnId, categoryId, ...shown}: News) => shown;

function search(all: News[], {columnId, thirdlyCategoryId, keyword = '', ...query}: Query) {
  const labels = query.recommendLabel?.split(',').map(Number);
  const order = ORDERS[query.sortType ?? 0] ?? (entry => entry.createTime);
  const found = all
    .filter(entry => !columnId || entry.columnId === columnId)
    .filter(entry => !thirdlyCategoryId || entry.categoryId === thirdlyCategoryId)
    .filter(entry => !labels || labels.includes(entry.label))
    .filter(entry => entry.title.includes(keyword.trim()))
    .sort((one, other) => order(other) - order(one));
  return page(found.map(row), query);
}

/** The news that a member of a mall writes himself. */
const ownNews = () => news().slice(3);

function read(id: number, call: Call) {
  const article = news().find(entry => entry.id === id);
  if (!article || id === DELETED_NEWS) throw new Refusal('资讯不存在或已删除');
  const reading = readingOf(call);
  reading.read = withId(reading.read, id);
  return {...article, collectStatus: reading.collected.includes(id)};
}

/** One of them has been taken down since. */
const collection = (call: Call) =>
  readingOf(call).collected.flatMap(id =>
    news()
      .filter(entry => entry.id === id)
      .map(entry => ({...row(entry), ...(id === DELETED_NEWS && {status: TAKEN_DOWN})})),
  );

function collect({informationId, status}: {informationId: number; status: boolean}, call: Call) {
  if (!news().some(({id}) => id === informationId)) throw new Refusal('资讯不存在或已删除');
  const reading = readingOf(call);
  reading.collected = withId(reading.collected, informationId, status);
}

export const newsRoutes = [
  get('/manage/mobile/informationMobile/list', NEWS_LIST, query => search(news(), query)),
  get('/manage/mobile/memberInformationMobile/list', {...NEWS_LIST, memberId: 'id', roleId: 'id'}, query =>
    search(ownNews(), query),
  ),
  get('/manage/mobile/informationMobile/detail', {id: 'id'}, ({id}, call) => read(id, call)),
  get('/manage/mobile/memberInformationMobile/detail', {id: 'id'}, ({id}, call) => read(id, call)),
  memberPost('/manage/mobile/informationMobile/collect', COLLECT, collect),
  memberPost('/manage/mobile/memberInformationMobile/collect', COLLECT, collect),
  memberGet('/manage/mobile/informationMobile/collectList', PAGING, (paging, call) =>
    page(collection(call), paging),
  ),
  memberGet(
    '/manage/mobile/memberInformationMobile/collectList',
    {...PAGING, memberId: 'id', roleId: 'id'},
    (paging, call) => page(collection(call), paging),
  ),
  memberGet('/manage/mobile/informationMobile/history', {}, (_, call) =>
    readingOf(call).read.map(wanted => row(news().find(({id}) => id === wanted)!)),
  ),
  get('/manage/mobile/columnMobile/all', OWNER, () => newsColumns),
  get('/manage/mobile/memberColumnMobile/all', OWNER, () => newsColumns.slice(0, 4)),
  get('/manage/mobile/categoryMobile/all', OWNER, () => newsCategories),
  get('/manage/mobile/memberCategoryMobile/all', OWNER, () => newsCategories.slice(0, 2)),

  get('/manage/contentColumn/all', {}, () => newsColumns),
  get('/manage/contentInformation/page', {...PAGING, columnId: 'id?'}, query => search(news(), query)),
  get(
    '/manage/contentInformation/findAllByRecommendLabel',
    {recommendLabel: 'text'},
    ({recommendLabel}) => search(news(), {recommendLabel, current: 1, pageSize: 99}).data,
  ),
  get('/manage/contentInformation/listAdorn', {idInList: 'ids', shopId: 'id', ...PAGING}, fields =>
    page(
      news()
        .filter(({id}) => fields.idInList.includes(id))
        .map(row),
      fields,
    ),
  ),
];

import type {Digits, Milliseconds} from './common';

export type StartPictures = {
  /** Picture behind the count-down of the splash page. */
  startUrl?: string;
  guideUrlList?: string[];
};

export type Advert = {imageUrl: string; link?: string};

/** A privacy notice or an agreement; its content is HTML. */
export type Notice = {id?: number; title: string; content: string};

export type NewsColumn = {id: Digits; name: string};

/** First level of the news categories. */
export type NewsCategory = {
  id: number;
  name: string;
  /** The third-level categories that are read most. */
  recommendList: {id: number; name: string}[];
  list: {name: string; list: {id: number; name: string}[]}[];
};

export type NewsRecord = {
  id: number;
  title: string;
  imageUrl: string;
  createTime: Milliseconds | string;
  readCount: number;
  collectCount?: number;
  columnName?: string;
  /** 3: taken off. */
  status?: number;
};

export type NewsArticle = NewsRecord & {
  digest?: string;
  /** The article as HTML. */
  content: string;
  collectStatus: boolean;
};

/** Whose news is meant, in a mall whose member runs its own. */
export type NewsOwner = {memberId?: Digits; roleId?: Digits};

export type NewsQuery = NewsOwner & {
  columnId?: Digits;
  /** 4 stands for the recommended strip; several are joined with ", ". */
  recommendLabel?: Digits;
  /** 3 newest, 4 most read, 5 most collected. */
  sortType?: Digits;
  keyword?: string;
  thirdlyCategoryId?: Digits;
};

export type AppVersionRecord = {
  id: number;
  /** One letter, then the version number, as in "v1.2.3". */
  version: string;
  /** 1: the update is forced. */
  type: number;
  /** Address of the installation package. */
  installPack: string;
  /** Release notes as HTML. */
  content?: string;
};

import {PublicApi} from '@/api';
import type {Page, Paging} from '@/api/types/common';
import type {CommentSummary, ComplaintSummary, CreditQuery} from '@/api/types/member';
import {ThemeColor} from '@/components/kit';
import {science} from '@/components/theme';
import type {ApiReply} from '@/services/request';
import type {TextId} from '@/services/text';

export type CreditCode = 'BusinessEvaluationRecord' | 'AfterEvaluationRecord' | 'ComplaintEvaluationRecord';

export type CreditRow = {title: string; createTime: string; star?: number; content: string};

type Tile = {
  field: keyof CommentSummary | keyof ComplaintSummary;
  label: TextId;
  unit?: '%';
  color?: string;
  /** The comments that a press on the tile leaves in the list; 0 for all. */
  starLevel?: number;
};

type Credit = {
  title: TextId;
  tiles: Tile[];
  summary: (query: CreditQuery) => Promise<ApiReply<CommentSummary | ComplaintSummary>>;
  history: (query: CreditQuery & Paging & {starLevel: string}) => Promise<ApiReply<Page<CreditRow>>>;
};

const COMMENTS: Tile[] = [
  {field: 'total', label: 'member.pj.lj', starLevel: 0},
  {field: 'good', label: 'member.pj.good', unit: '%', starLevel: 3},
  {field: 'medium', label: 'member.pj.center', unit: '%', starLevel: 2},
  {field: 'bad', label: 'member.pj.low', unit: '%', starLevel: 1},
];
const COLORS = [undefined, ThemeColor.red[5], ThemeColor.orange[5], science.fonts.black3];

async function rowsOf<Row>(asked: Promise<ApiReply<Page<Row>>>, rowOf: (row: Row) => CreditRow) {
  const reply = await asked;
  return {...reply, data: reply.data && {...reply.data, data: (reply.data.data ?? []).map(rowOf)}};
}

/** How a member is judged by those with whom he has traded. */
export const CREDITS: Record<CreditCode, Credit> = {
  BusinessEvaluationRecord: {
    title: 'member.pj.sh_jl',
    tiles: COMMENTS.map((tile, position) => ({...tile, color: COLORS[position]})),
    summary: PublicApi.getMemberMobileInfoDetailCreditTradeSummary,
    history: query =>
      rowsOf(
        PublicApi.getMemberMobileInfoDetailCreditTradeHistoryPage(query),
        ({product, comment, createTime, star}) => ({
          title: product,
          content: comment,
          createTime: createTime?.split(' ')[0],
          star,
        }),
      ),
  },
  AfterEvaluationRecord: {
    title: 'member.pj.sh_jl',
    tiles: COMMENTS,
    summary: PublicApi.getMemberMobileInfoDetailCreditAftersaleSummary,
    history: query =>
      rowsOf(
        PublicApi.getMemberMobileInfoDetailCreditAftersaleHistoryPage(query),
        ({product, comment, createTime, star}) => ({title: product, content: comment, createTime, star}),
      ),
  },
  ComplaintEvaluationRecord: {
    title: 'member.ts.jl',
    tiles: [
      {field: 'sum', label: 'member.t.all'},
      {field: 'last7days', label: 'member.t.7'},
      {field: 'last30days', label: 'member.t.30'},
      {field: 'last180days', label: 'member.t.180'},
      {field: 'before180days', label: 'member.t.180_again'},
    ],
    summary: PublicApi.getMemberMobileInfoDetailCreditComplainSummary,
    history: ({starLevel: _, ...query}) =>
      rowsOf(
        PublicApi.getMemberMobileInfoDetailCreditComplainHistoryPage(query),
        ({reason, content, createTime}) => ({title: reason, content, createTime}),
      ),
  },
};

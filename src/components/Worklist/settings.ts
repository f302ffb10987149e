import type {ReactNode} from 'react';
import type {Page} from '@/api/types/common';
import type {WorklistQuery} from '@/api/types/inquiry';
import type {BadgeColor} from '@/components/Badge';
import type {ShortcutEntry} from '@/components/FilterModal';
import type {AppParams} from '@/services/navigation';
import type {ApiReply} from '@/services/request';
import type {TextId} from '@/services/text';
import type {ListAnswer} from '@/services/usePagedList';
import type {StackEntry} from '@/services/useStackReset';

/** The page that a tap on a row leads to. It gets `refresh`, and calls it after whatever changes the list. */
export type Opens<Row> = (row: Row, refresh: () => void) => StackEntry;

/** What can be done with a row: on a page of its own, or at once after a question. */
export type RowButton<Row> = {
  label: TextId;
  /** In green: the step that the list is there for. */
  isMain?: boolean;
  /** On every row unless told. */
  when?: (row: Row) => boolean;
} & ({opens: Opens<Row>} | SentAtOnce<Row>);

type SentAtOnce<Row> = {
  question: TextId;
  title?: TextId;
  confirm?: TextId;
  send: (row: Row) => Promise<ApiReply<unknown>>;
  success?: TextId;
  /** A refusal closes the question, too. */
  closesAnyway?: boolean;
};

/** All that sets one worklist apart from another. Keep it outside of the page, so that rows redraw alone. */
export type WorklistSettings<Row> = {
  /** The list's own page, marked among its siblings. */
  code: keyof AppParams;
  title: TextId;
  /** The lists of all steps, to change between them. */
  siblings: ShortcutEntry[];
  /** Says what a search looks through. */
  searchHint: TextId;
  /** Asks for one page of what waits for this step; `keyword` is empty while nothing is searched for. */
  ask: (current: number, keyword: string) => Promise<ApiReply<ListAnswer<Row>>>;
  /** As many rows as `ask` asks for; 10 unless told. */
  pageSize?: number;
  keyOf?: (row: Row) => number;
  /** What stands on a card above its buttons. */
  card: (row: Row) => ReactNode;
  /** The state, at the left of the buttons. */
  badge?: (row: Row) => {color: BadgeColor; text: string};
  /** Where a tap on the card leads. */
  opens: Opens<Row>;
  buttons: RowButton<Row>[];
  /** False where a pull loads nothing anew. */
  canPull?: boolean;
};

/** The `ask` of a list of the workbench, which all take the same query. */
export const byKeyword =
  <Row>(endpoint: (query: WorklistQuery) => Promise<ApiReply<Page<Row>>>) =>
  (current: number, keyword: string) =>
    endpoint({current, pageSize: 10, ...(keyword && {keyword})});

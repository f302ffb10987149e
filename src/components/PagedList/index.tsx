import type {DependencyList} from 'react';
import {type AskPage, type ListOptions, usePagedList} from '@/services/usePagedList';
import {Rows, type RowsProps, type ShownRows} from './Rows';

/** The list asks by itself … */
type Asking<Row> = ListOptions & {
  ask: AskPage<Row>;
  /** What `ask` depends on: keyword, tab, filters. */
  question: DependencyList;
  list?: undefined;
};

/** … or shows what the page has from `usePagedList`, where the page itself needs the rows or reloads them. */
type Given<Row> = {list: ShownRows<Row>};

type Props<Row> = RowsProps<Row> & (Asking<Row> | Given<Row>);

/** A list that loads page by page, with all that belongs to it: waiting, failure, nothing, the next page, a pull. */
export const PagedList = <Row,>(props: Props<Row>) =>
  props.list ? <Rows {...props} /> : <AskingList {...props} />;

function AskingList<Row>(props: RowsProps<Row> & Asking<Row>) {
  const {ask, question, pageSize, isEnabled, refreshOnReturn, keepsOld, ...look} = props;
  const list = usePagedList(ask, question, {pageSize, isEnabled, refreshOnReturn, keepsOld});
  return <Rows {...look} list={list} />;
}

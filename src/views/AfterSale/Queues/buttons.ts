import type {RowButton} from '@/components/Worklist';
import {AFTER_SALE_KINDS, type AfterSaleKind} from '@/services/afterSale';
import type {TextId} from '@/services/text';
import type {StackEntry} from '@/services/useStackReset';
import {kindOfPage} from '../kindOfPage';
import type {QueuedApplication} from './types';

type Button = RowButton<QueuedApplication>;
type Look = Pick<Button, 'label' | 'when' | 'isMain'>;

export const idOf = (kind: AfterSaleKind, {returnId, replaceId, applyId}: QueuedApplication) =>
  Number({refund: returnId, exchange: replaceId, repair: applyId}[kind]);

/** The page of one application. */
export const pageOf = (kind: AfterSaleKind, name: string, row: QueuedApplication, more?: object) =>
  ({name, params: {[AFTER_SALE_KINDS[kind].idName]: idOf(kind, row), ...more}}) as unknown as StackEntry;

/** Leads to a page with what it takes of the row. It makes the queue load anew. */
export const opens = <Name extends StackEntry['name']>(
  look: Look,
  name: Name,
  params: (
    row: QueuedApplication,
  ) => Omit<NonNullable<Extract<StackEntry, {name: Name}>['params']>, 'onRefresh'>,
): Button => ({
  ...look,
  opens: (row, onRefresh) => ({name, params: {...params(row), onRefresh}}) as unknown as StackEntry,
});

/** The step that every row of a queue waits for. */
export const step = (label: TextId, name: StackEntry['name']): Button => ({
  label,
  isMain: true,
  opens: (row, onRefresh) => pageOf(kindOfPage(name), name, row, {onRefresh}),
});

/** Both kinds of states number their first ones alike. */
const isDraft = ({innerStatus}: QueuedApplication) => innerStatus === 1;
const isRefused = ({outerStatus}: QueuedApplication) => outerStatus === 3;

/** For an application that has not gone out yet, or that the vendor has turned down. */
export function submitButtons(
  name: 'RefundSubmitApply' | 'ExchangeSubmitApply' | 'RepairSubmitApply',
): Button[] {
  const kind = kindOfPage(name);
  return [
    {
      label: 'shop.btn.del',
      when: isDraft,
      question: 'shop.other.del',
      send: row => AFTER_SALE_KINDS[kind].remove(idOf(kind, row)),
      closesAnyway: true,
    },
    {
      label: 'shop.btn.revise',
      when: row => isDraft(row) || isRefused(row),
      opens: row => pageOf(kind, name, row, {isEdit: true}),
    },
    {
      label: 'shop.btn.sub',
      when: isDraft,
      isMain: true,
      opens: row => pageOf(kind, name, row, {isEdit: false}),
    },
  ];
}

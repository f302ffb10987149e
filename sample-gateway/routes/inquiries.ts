import type {InquiryRow} from '../../src/api/types/inquiry';
import type {WorkflowStep} from '../../src/api/types/workflow';
import {type Fields, type Given, page} from '../route';

export const QUERY = {
  current: 'id',
  pageSize: 'id',
  keyword: 'text?',
  externalState: 'id?',
  interiorState: 'id?',
  startDocumentsTime: 'id?',
  endDocumentsTime: 'id?',
} satisfies Fields;

/** One page of the documents that a query asks for; `textsOf` gives what a search looks through. */
export function inquiryPage<Held extends {voucherTime: number}>(
  documents: Held[],
  query: Given<typeof QUERY>,
  rowOf: (document: Held) => InquiryRow,
  textsOf: (document: Held) => string[],
) {
  const {keyword = '', externalState, interiorState, ...rest} = query;
  const {startDocumentsTime = 0, endDocumentsTime = Number.POSITIVE_INFINITY, ...paging} = rest;
  const rows = documents
    .filter(({voucherTime}) => voucherTime >= startDocumentsTime && voucherTime <= endDocumentsTime)
    .filter(document => textsOf(document).some(text => text.includes(keyword)))
    .map(rowOf)
    .filter(row => !externalState || row.externalState === externalState)
    .filter(row => !interiorState || row.interiorState === interiorState);
  return page(rows, paging);
}

export const stepsOf = (
  steps: readonly (readonly [operationalProcess: string, roleName: string])[],
  taken: number,
): WorkflowStep[] =>
  steps.map(([operationalProcess, roleName], index) => ({
    operationalProcess,
    roleName,
    isExecute: index < taken,
  }));

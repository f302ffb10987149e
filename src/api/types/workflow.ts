import type {Milliseconds} from './common';

/** A step of a document's way through a company, or between two. */
export type WorkflowStep = {operationalProcess: string; roleName: string; isExecute: boolean};

/** What has been done with a document. */
export type WorkflowRecord = {
  operation: string;
  operationTime: Milliseconds;
  roleName: string;
  auditOpinion?: string | null;
};

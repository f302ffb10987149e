import type {ApiReply} from '@/services/request';
import {type LoadedAnswer, useLoaded} from '@/services/useLoaded';
import {AFTER_SALE_KINDS, type AfterSaleKind, type Applications} from './kinds';

type Load<Kind extends AfterSaleKind> = (id: number) => Promise<ApiReply<Applications[Kind]>>;

/** One application with all that the gateway knows of it. Without an id there is nothing to wait for. */
export const useApplication = <Kind extends AfterSaleKind>(
  kind: Kind,
  id: number | undefined,
): LoadedAnswer<Applications[Kind]> =>
  useLoaded(() => (id ? (AFTER_SALE_KINDS[kind].load as Load<Kind>)(id) : undefined), [kind, id]);

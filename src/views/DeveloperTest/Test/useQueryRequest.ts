import {useQuery, useQueryClient} from '@tanstack/react-query';
import type {ApiReply} from '@/services/request';

type Options = {enabled?: boolean; retry?: number};

/** An endpoint's answer out of the request cache, where it stands under `requestId` and the function's argument. */
export function useQueryRequest<Argument, Data>(
  requestId: string,
  api: (argument: Argument) => Promise<ApiReply<Data>>,
  requestOptions: Options,
  config: Argument,
) {
  const queryKey = [requestId, config];
  const cache = useQueryClient();
  const query = useQuery({queryKey, queryFn: () => api(config), ...requestOptions});
  return {
    ...query,
    isIdle: query.fetchStatus === 'idle',
    remove: () => cache.removeQueries({queryKey, exact: true}),
  };
}

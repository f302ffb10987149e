import {useRef} from 'react';
import {Toast} from '@/components/kit';
import {type ApiReply, CODE_SUCCESS} from '@/services/request';
import {formatMessage, type TextId} from '@/services/text';

type Action = {
  send: () => Promise<ApiReply<unknown>> | undefined;
  /** Said to a press while another request is under way. */
  busy: TextId;
  success: TextId;
  /** Said in place of the gateway's own words. */
  refusal?: TextId;
  onDone?: () => void;
  /** After any answer. */
  onAnswer?: () => void;
};

/** Deletes and collects lines, one request at a time. */
export function useLineActions() {
  const isBusy = useRef(false);
  return async ({send, busy, success, refusal, onDone, onAnswer}: Action) => {
    if (isBusy.current) return Toast.show(formatMessage({id: busy}));
    isBusy.current = true;
    const reply = await send()?.catch(() => null);
    isBusy.current = false;
    if (!reply) return;
    const isDone = reply.code === CODE_SUCCESS;
    Toast.show(isDone || refusal ? formatMessage({id: isDone ? success : refusal!}) : reply.message);
    if (isDone) onDone?.();
    onAnswer?.();
  };
}

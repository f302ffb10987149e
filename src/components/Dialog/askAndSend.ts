import {Toast} from '@/components/kit';
import {type ApiReply, CODE_SUCCESS} from '@/services/request';
import {formatMessage} from '@/services/text';
import {Dialog} from '.';

type Options<Data> = {
  /** Said when it is done. */
  success?: string;
  /** Learns of it first. */
  tell?: (data: Data) => unknown;
  /** Runs after a refusal: what is on screen may have changed meanwhile. */
  recheck?: () => unknown;
  title?: string;
  okText?: string;
  /** A refusal closes the dialog, too: another try would be refused as well. */
  closesAnyway?: boolean;
};

/**
 * Asks before something is sent that can't be taken back. The dialog waits for the answer; after a refusal, which it
 * tells, it stays open.
 */
export const askAndSend = <Data>(
  question: string,
  send: () => Promise<ApiReply<Data>>,
  {success, tell, recheck, closesAnyway, ...texts}: Options<Data>,
) =>
  Dialog.info({
    ...texts,
    content: question,
    async onOk() {
      const {code, message, data} = await send();
      if (code !== CODE_SUCCESS) {
        Toast.show(message || formatMessage({id: 'common.saveRefused'}));
        recheck?.();
        if (closesAnyway) return;
        throw new Error(`Refused: ${code}`);
      }
      if (success) Toast.show(success);
      tell?.(data);
    },
  });

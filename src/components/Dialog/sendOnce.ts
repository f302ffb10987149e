import {hasEndedLogin} from '@/services/request';
import {formatMessage, type TextId} from '@/services/text';
import {Dialog} from '.';

/** What went out and has no answer. It outlives the page that has sent it. */
const unanswered = new Set<string>();

type Doubt = {
  /** Tells what is sent from anything else, for example the account and the amount. */
  content: unknown;
  /** Leads to where it shows whether it has been done. */
  look: () => void;
  question?: TextId;
  lookText?: TextId;
};

/** Whether the buyer wants to send what may have been done already; else he goes to look. */
const askAgain = ({
  look,
  question = 'common.maybeDone',
  lookText = 'common.lookFirst',
}: Omit<Doubt, 'content'>) =>
  new Promise<boolean>(resolve => {
    Dialog.info({
      content: formatMessage({id: question}),
      cancelText: formatMessage({id: lookText}),
      onCancel: () => {
        resolve(false);
        look();
      },
      okText: formatMessage({id: 'common.sendAgain'}),
      onOk: () => resolve(true),
    });
  });

/**
 * Sends what would count twice if it arrived twice: an order, a withdrawal. After a call without an answer nobody knows
 * whether it has arrived, so the same goes out again only when the buyer says so. Gives nothing when he doesn't.
 */
export async function sendOnce<Reply>(
  send: () => Promise<Reply>,
  {content, ...doubt}: Doubt,
): Promise<Reply | undefined> {
  const key = JSON.stringify(content);
  if (unanswered.has(key) && !(await askAgain(doubt))) return undefined;
  // Until the answer is there another page may ask for the same.
  unanswered.add(key);
  try {
    const reply = await send();
    unanswered.delete(key);
    return reply;
  } catch (failure) {
    // Without a login nothing was done. After any other failure it may have been.
    if (hasEndedLogin(failure)) unanswered.delete(key);
    throw failure;
  }
}

import {addOverlay, type OverlayHandle} from '@/components/OverlayHost';
import {type Message, Messages, type Place} from './Messages';

/** Names a message that is on screen, for `Toast.hide`. */
export type ToastHandle = number;

export type ToastOptions = {
  /** Seconds on screen; 0 keeps the message until it is hidden. */
  duration?: number;
  /** Distance from the top of the screen. */
  position?: number;
};

const SECONDS = 2;
const CENTER_SECONDS = 3;

let messages: Message[] = [];
let overlay: OverlayHandle | undefined;
let nextId = 1;

function draw(next: Message[]) {
  messages = next;
  if (!messages.length) {
    overlay?.destroy();
    overlay = undefined;
  } else if (overlay) {
    overlay.update(<Messages messages={messages} />);
  } else {
    overlay = addOverlay(<Messages messages={messages} />, {alwaysOnTop: true});
  }
}

const hide = (handle: ToastHandle | undefined) => {
  const gone = messages.find(({id}) => id === handle);
  if (!gone) return;
  clearTimeout(gone.timer);
  draw(messages.filter(message => message !== gone));
};

function textOf(message: unknown): string {
  if (message instanceof Error) return message.message;
  if (typeof message === 'object' && message && 'message' in message) return textOf(message.message);
  return message === null || message === undefined ? '' : String(message).trim();
}

function put(message: unknown, place: Place, seconds: number): ToastHandle {
  const id = nextId++;
  const text = textOf(message);
  if (!text) return id;
  // Two calls that fail for one reason say it once.
  const same = messages.find(shown => shown.text === text && shown.place === place && shown.timer);
  if (same) clearTimeout(same.timer);
  const timer = seconds > 0 ? setTimeout(() => hide(id), seconds * 1000) : undefined;
  draw([...messages.filter(shown => shown !== same), {id, text, place, timer, seconds}]);
  return id;
}

/** Short messages above all pages, from anywhere. An error shows its message; nothing shows nothing. */
export const Toast = {
  show: (message: unknown, {duration = SECONDS, position}: ToastOptions = {}): ToastHandle =>
    put(message, position ?? 'default', duration),

  /** A longer message in the middle of the screen. */
  showCenter: (message: unknown): ToastHandle => put(message, 'center', CENTER_SECONDS),

  /** Takes the message down at once; one that has already gone is no matter. */
  hide,
};

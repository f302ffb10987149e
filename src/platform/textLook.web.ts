import {LANGUAGE} from '@/settings';

/**
 * A text field shows by its caret that it has the focus; the browser's ring would cut through the card around it. And it
 * gives way to its label, however little room there is.
 */
const FIELDS = 'input, textarea {outline: none; min-width: 0}';
/** A browser breaks Korean lines within words. One that is longer than its line, or a Chinese name, still has to break. */
const KOREAN = 'body {word-break: keep-all} :root body * {overflow-wrap: anywhere}';

export function drawTextAsOnPhones() {
  const look = document.createElement('style');
  look.textContent = LANGUAGE === 'ko-KR' ? FIELDS + KOREAN : FIELDS;
  document.head.append(look);
}

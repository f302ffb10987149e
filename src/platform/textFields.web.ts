/**
 * A text field shows by its caret that it has the focus; the browser's ring would cut through the card around it. And it
 * gives way to its label, however little room there is.
 */
export function drawFieldsAsOnPhones() {
  const look = document.createElement('style');
  look.textContent = 'input, textarea {outline: none; min-width: 0}';
  document.head.append(look);
}

/** A text field shows by its caret that it has the focus; the browser's ring would cut through the card around it. */
export function hideFocusRing() {
  const look = document.createElement('style');
  look.textContent = 'input, textarea {outline: none}';
  document.head.append(look);
}

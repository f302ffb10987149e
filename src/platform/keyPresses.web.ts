/** The key that presses an element of this role. For these the drawing library leaves it to the browser. */
const KEYS: Record<string, string | undefined> = {
  link: 'Enter',
  radio: ' ',
  checkbox: ' ',
  switch: ' ',
  tab: ' ',
};

/** Whatever can be tapped can be pressed with the keyboard, too. */
export function pressByKey() {
  const press = (event: KeyboardEvent) => {
    const {key, target, repeat} = event;
    if (repeat || !(target instanceof HTMLElement) || target.matches('a, button, input')) return;
    if (KEYS[target.getAttribute('role') ?? ''] !== key) return;
    event.preventDefault();
    event.stopPropagation();
    target.click();
  };
  // The library keeps such events to itself: this has to come first.
  document.addEventListener('keydown', press, true);
}

/**
 * Runs a function at once and drops every further call until the calls have paused for `wait` milliseconds.
 * Each wrapped function keeps its own pause.
 */
export function debounced<Args extends unknown[]>(run: (...args: Args) => void, wait: number) {
  let timer: ReturnType<typeof setTimeout> | undefined;
  return (...args: Args) => {
    const isPaused = timer !== undefined;
    clearTimeout(timer);
    timer = setTimeout(() => {
      timer = undefined;
    }, wait);
    if (!isPaused) run(...args);
  };
}

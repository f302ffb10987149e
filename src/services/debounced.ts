type Timer = ReturnType<typeof setTimeout>;

/** Guards a function against calls in quick succession. Each wrapped function keeps its own pause. */
export const Debounced = {
  /**
   * Leading: runs at once, and drops every further call until the calls have paused for `wait` milliseconds.
   * Otherwise only the last call of a burst runs, when the pause is over.
   */
  use<Args extends unknown[]>(run: (...args: Args) => void, wait: number, isLeading = false) {
    let timer: Timer | undefined;
    return (...args: Args) => {
      const isPaused = timer !== undefined;
      clearTimeout(timer);
      timer = setTimeout(() => {
        timer = undefined;
        if (!isLeading) run(...args);
      }, wait);
      if (isLeading && !isPaused) run(...args);
    };
  },
};

let isLeading = false;

/** Leads on from something that is done. Pages that close on this way are done with, too. */
export function leadOn<Result>(act: () => Result): Result {
  isLeading = true;
  try {
    return act();
  } finally {
    isLeading = false;
  }
}

export const isLeadingOn = () => isLeading;

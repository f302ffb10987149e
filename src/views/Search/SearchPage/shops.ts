/** How a list of shops is ordered. */
export const HIGHEST_CREDIT_FIRST = 2;

/**
 * How much the texts of the app's frame grow at most with the phone's font size: page titles, tabs, and what stands with
 * others in one row. All else that a buyer reads grows as he chose.
 */
export const FRAME_GROWTH = 1.3;

/** The same for what is large already: the amount or number that a page is about. */
export const HEADLINE_GROWTH = 1.5;

/** A template that has come without blocks is an empty page, not a failure. */
export const blocksOf = <Blocks extends object>(template: Blocks | null | undefined) =>
  template === null ? (NO_BLOCKS as Blocks) : template;

const NO_BLOCKS = {};

/** Whether one of these blocks is switched on and lists something. Promotions are loaded elsewhere. */
export const hasEntries = (...blocks: ({status?: boolean; details?: unknown} | undefined)[]) =>
  blocks.some(block => block?.status !== false && Array.isArray(block?.details) && block.details.length > 0);

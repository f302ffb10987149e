/**
 * Holds the pictures of shortcuts as SVG path data, keyed by name. EntryIcon looks a name up,
 * scales the 30 by 30 field to the wanted size and paints the parts in two colours, so an entry
 * holds shapes but no colours. Outlines that several pictures share are constants, and the names a
 * caller may use are derived from the table's keys.
 */
type Drawing = {
  /** Outlines, drawn dark. */
  line: string;
  /** What stands out of it: lines, or a filled shape, in the brand's green. */
  accent?: string;
  /**
   * Painted without a stroke, so its shapes must enclose an area, as the two circles of `receipt`
   * do. It is drawn after `line` and covers the outlines below it.
   */
  fill?: string;
};

/**
 * The second subpath is the folded corner. The outline goes from 8 by h10 to 18, then by l5 5 to
 * 23, 9.5; the fold starts at 18, 4.5 and by v5h5 ends at that same point. Moving one means moving
 * the other. Several entries draw on this sheet, so a change shows in all of them.
 */
const SHEET = 'M8 4.5h10l5 5V25a1 1 0 0 1-1 1H8a1 1 0 0 1-1-1V5.5a1 1 0 0 1 1-1zM18 4.5v5h5';
/**
 * The body reaches from y 6 to 20.5 and the tail down to 25, so what an entry draws inside has to
 * end above 20.5.
 */
const BUBBLE =
  'M7 6h16a2.5 2.5 0 0 1 2.5 2.5v9.5a2.5 2.5 0 0 1-2.5 2.5h-6.5l-5 4.5v-4.5H7A2.5 2.5 0 0 1 4.5 18V8.5A2.5 2.5 0 0 1 7 6z';
/**
 * Belongs under `accent`, which is stroked: single lines enclose no area, and as a `fill` the bars
 * would vanish. It spans x 12 to 18 and y 13 to 22, within the sheet's 7 to 23.
 */
const YUAN = 'M12 13l3 3.5 3-3.5M15 16.5V22M12.5 17.5h5M12.5 19.8h5';

/** Pictures of entries, 30 by 30. */
export const icons = {
  payment: {
    line: 'M7 8h16a2 2 0 0 1 2 2v11.5a2 2 0 0 1-2 2H7a2 2 0 0 1-2-2V10a2 2 0 0 1 2-2zM8.5 8l9-3.5 1.5 3.5',
    fill: 'M25.8 13h-5.3a2.8 2.8 0 0 0 0 5.6h5.3z',
  },
  receipt: {
    line: 'M6.5 21H4V8h13.5v13h-6M17.5 12h4.7l3.8 4.5V21h-1.5M17.5 21h2',
    fill: 'M6.4 21.5a2.6 2.6 0 1 0 5.2 0a2.6 2.6 0 1 0-5.2 0zM19.4 21.5a2.6 2.6 0 1 0 5.2 0a2.6 2.6 0 1 0-5.2 0z',
  },
  evaluation: {
    line: BUBBLE,
    fill: 'M15 8.8l1.4 2.9 3.2.4-2.3 2.2.6 3.2-2.9-1.5-2.9 1.5.6-3.2-2.3-2.2 3.2-.4z',
  },
  aftersale: {
    line: 'M5 11l10-5.5L25 11v9.5L15 26 5 20.5zM5 11l10 5.3L25 11M15 16.3V26',
    accent: 'M10 8.3l10 5.3v4.2',
  },
  member: {
    line: 'M4.5 10.5l5.3 4.2L15 6.5l5.2 8.2 5.3-4.2-2.3 13H6.8z',
    accent: 'M10.5 19.5h9',
  },
  balance: {
    line: 'M5 15a10 10 0 1 0 20 0a10 10 0 1 0-20 0z',
    accent: 'M11.5 10l3.5 4.5 3.5-4.5M15 14.5v6.5M11.8 15.5h6.4M11.8 18.2h6.4',
  },
  signature: {
    line: SHEET,
    accent: 'M10.5 20.5c2.5-6.5 4-7 3.8-4.3-.2 2.8-1.3 4.3 0 4.3s1.7-2.5 2.7-2.5.5 2 2.5 1.5',
  },
  inquiry: {line: SHEET, accent: 'M11.2 17a3.5 3.5 0 1 0 7 0a3.5 3.5 0 1 0-7 0zM17.3 19.6l2.4 2.4'},
  offer: {line: SHEET, accent: YUAN},
  demand: {line: SHEET, accent: 'M11 14h8M11 18h8M11 22h4.5'},
  demandOffer: {line: SHEET, accent: 'M11 18.5l3 3 5.5-6.5'},
  exchange: {line: 'M5 11h19.5l-5-5', accent: 'M25 19H5.5l5 5'},
  refund: {
    line: 'M5 18.5V24a1.5 1.5 0 0 0 1.5 1.5h17A1.5 1.5 0 0 0 25 24v-5.5',
    accent: 'M12.5 4.5l-5 5 5 5M8 9.5h8a5 5 0 0 1 5 5V19',
  },
  repair: {line: 'M16.8 13.2L6 24', fill: 'M12 9l5-5 9.5 9.5-5 5z'},
  credit: {
    line: 'M6.5 7h17A2.5 2.5 0 0 1 26 9.5v11a2.5 2.5 0 0 1-2.5 2.5h-17A2.5 2.5 0 0 1 4 20.5v-11A2.5 2.5 0 0 1 6.5 7z',
    accent: 'M9.5 11l3 3.5 3-3.5M12.5 14.5v4.5M10 15.5h5M19 19h3.5',
  },
  eAccount: {
    line: 'M6.5 7h17A2.5 2.5 0 0 1 26 9.5v11a2.5 2.5 0 0 1-2.5 2.5h-17A2.5 2.5 0 0 1 4 20.5v-11A2.5 2.5 0 0 1 6.5 7zM8 19h4',
    fill: 'M4 11.3h22v3.6H4z',
  },
  workbench: {
    line: 'M6 5.5h6.5v7.5H6a1 1 0 0 1-1-1v-5.5a1 1 0 0 1 1-1zM17.5 17h7v7.5a1 1 0 0 1-1 1h-6zM5 17h7.5v8.5H6a1 1 0 0 1-1-1z',
    fill: 'M17 5h6.5a1.5 1.5 0 0 1 1.5 1.5v7H17z',
  },
  comments: {line: BUBBLE, accent: 'M10 11.5h10M10 15.5h6'},
  collection: {
    line: 'M15 25L6 16a5.8 5.8 0 0 1 8.2-8.2l.8.8.8-.8A5.8 5.8 0 0 1 24 16z',
    accent: 'M9.3 12a2.8 2.8 0 0 1 2.6-2',
  },
  address: {
    line: 'M15 26.5C9 20.5 6 16.5 6 12.8a9 9 0 0 1 18 0c0 3.7-3 7.7-9 13.7z',
    fill: 'M11.6 12.8a3.4 3.4 0 1 0 6.8 0a3.4 3.4 0 1 0-6.8 0z',
  },
  invoice: {
    line: 'M7 4.5h16v21.5l-2.7-2-2.6 2-2.7-2-2.7 2-2.6-2-2.7 2z',
    accent: 'M11 10.5h8M11 14.5h8M11 18.5h4.5',
  },
  often: {line: 'M6.5 10h17l1.3 15.5H5.2zM11 13V8.5a4 4 0 0 1 8 0V13', accent: 'M11.5 19l2.5 2.5 4.5-4.5'},
  security: {
    line: 'M15 4l9.5 3.5v7c0 5.5-3.5 9.5-9.5 12-6-2.5-9.5-6.5-9.5-12v-7z',
    accent: 'M11 15l3 3 5.5-5.5',
  },
  mall: {
    line: 'M6 14v11.5h18V14M12 25.5v-6.5h6v6.5',
    fill: 'M6.5 5h17l3 7a3.3 3.3 0 0 1-5.7 2.2 3.9 3.9 0 0 1-5.8 0 3.9 3.9 0 0 1-5.8 0A3.3 3.3 0 0 1 3.5 12z',
  },
  help: {
    line: 'M4.5 15a10.5 10.5 0 1 0 21 0a10.5 10.5 0 1 0-21 0z',
    accent: 'M11.8 12.3a3.2 3.2 0 1 1 4.7 2.8c-1 .6-1.5 1.1-1.5 2.2M15 20.7v.1',
  },
} satisfies Record<string, Drawing>;

/**
 * Follows the table: a new key is a valid name at once, and a removed one fails the type check
 * where it is still used. This rests on `satisfies`, which checks the entries but keeps their
 * keys; a Record<string, Drawing> annotation would let any string pass.
 */
export type EntryIconName = keyof typeof icons;

/** What opens one document of the workbench: a purchase order, a request for quotation or a quotation. */
export type DocumentParams = {
  id: number;
  /** Makes the list that opened the page load anew. */
  refresh?: () => void;
};

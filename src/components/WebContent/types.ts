/** A web page by its address, or a document that the gateway sent as HTML. */
export type WebContentProps = {url: string; title?: string} | {html: string; title?: string};

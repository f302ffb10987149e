/** A web page by its address, or HTML that the gateway sent. */
export type WebContentProps = {url: string; title?: string} | {html: string; title?: string};

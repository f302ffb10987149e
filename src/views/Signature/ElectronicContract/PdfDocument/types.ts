export type PdfDocumentProps = {url: string; title: string};

// What the gateway's editors leave open: their pictures and tables fit the phone.
const LOOK =
  'body{margin:16px;font:15px/1.6 sans-serif;color:#303133;overflow-wrap:break-word}' +
  'img,video,table{max-width:100%!important}img,video{height:auto!important}';

/** A web page around HTML that was written as content. */
export const documentOf = (content: string, head = '') =>
  '<!DOCTYPE html><html><head><meta name="viewport" content="width=device-width, initial-scale=1">' +
  `${head}<style>${LOOK}</style></head><body>${content}</body></html>`;

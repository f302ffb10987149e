import {get, kept, post, Refusal} from '../route';
import {uploads} from '../state/uploads';

/** What was shared, as JSON text, by its share code. */
export const sharedThings = kept(() => new Map<string, string>());

export const shareRoutes = [
  post('/search/mobile/shop/common/saveShareCode', {code: 'text', value: 'text'}, ({code, value}, call) => {
    sharedThings(call).set(code, value);
  }),
  get('/search/mobile/shop/common/getShareCode', {code: 'text'}, ({code}, call) => {
    const thing = sharedThings(call).get(code);
    if (!thing) throw new Refusal('口令不存在或已失效');
    return thing;
  }),
  post('/support/file/upload/batch', {fileType: 'id'}, (_, call) => {
    const files = readFiles(call.raw, call.contentType);
    if (!files.length) throw new Refusal('请选择要上传的图片');
    if (files.some(file => !file.type.startsWith('image'))) throw new Refusal('只能上传图片');
    return files.map(({name, ...picture}) => {
      const url = `/uploads/${uploads(call).size + 1}${/\.\w+$/.exec(name)?.[0] ?? ''}`;
      uploads(call).set(url, picture);
      return {name, url};
    });
  }),
];

/** The `file` parts of a multipart form. */
function readFiles(raw: Buffer, contentType: string) {
  const [, boundary] = /boundary="?([^";]+)/.exec(contentType) ?? [];
  if (!boundary) throw new Refusal('请求内容不是带分隔符的表单');
  // Latin-1 keeps every byte as one character, so that texts and pictures can be cut alike.
  const parts = raw.toString('latin1').split(`--${boundary}`).slice(1, -1);
  return parts.flatMap(part => {
    const end = part.indexOf('\r\n\r\n');
    const head = Buffer.from(part.slice(0, end), 'latin1').toString();
    const [, name] = /name="file"; filename="([^"]*)"/.exec(head) ?? [];
    const [, type = ''] = /content-type: *(\S+)/i.exec(head) ?? [];
    return name ? {name, type, bytes: Buffer.from(part.slice(end + 4, -2), 'latin1')} : [];
  });
}

import type {app as model} from '../zh-CN/app';

export const app: Record<keyof typeof model, string> = {
  'app.pageFailed': 'Something went wrong on this page. Please try again.',
  'app.tooLong': 'At most {{max}} characters',
  'app.tooLongChinese': 'At most {{max}} characters, or {{half}} Chinese characters',
  'app.wechatMissing': 'WeChat is not installed',
  'app.brand': 'Velmora Mall',
};

import type {app as model} from '../zh-CN/app';

export const app: Record<keyof typeof model, string> = {
  'app.pageFailed': '페이지에 문제가 발생했습니다. 다시 시도해 주세요.',
  'app.tooLong': '최대 {{max}}자까지 입력할 수 있습니다',
  'app.tooLongChinese': '최대 {{max}}자, 한자는 {{half}}자까지 입력할 수 있습니다',
  'app.wechatMissing': '위챗이 설치되어 있지 않습니다',
  'app.brand': 'Velmora 몰',
};

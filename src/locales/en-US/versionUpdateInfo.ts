import type {versionUpdateInfo as model} from '../zh-CN/versionUpdateInfo';

export const versionUpdateInfo: Record<keyof typeof model, string> = {
  'versionUpdateInfo.banbengengxin': 'Version update',
};

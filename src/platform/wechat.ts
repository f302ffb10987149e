import {AppMissing} from './AppMissing';
import type {WechatService} from './types';
import {wechatModule} from './vendorModules';

const refuse = async () => {
  throw new AppMissing('WeChat is not installed');
};

const missing: WechatService = {
  register() {},
  isInstalled: async () => false,
  pay: refuse,
  requestCode: refuse,
  shareWebPage: refuse,
  launchMiniProgram: refuse,
};

export const wechat: WechatService = wechatModule ?? missing;

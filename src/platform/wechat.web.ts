import {askOutcome} from './askOutcome';
import {confirmTrade} from './confirmTrade';
import type {WechatAnswer, WechatService} from './types';

const DONE: WechatAnswer = {errCode: 0};
const CANCELLED: WechatAnswer = {errCode: -2, errStr: 'cancelled'};
const FAILED: WechatAnswer = {errCode: -1, errStr: 'failed'};

export const wechat: WechatService = {
  register() {},
  isInstalled: async () => true,
  async pay({prepayId}) {
    const outcome = await askOutcome('微信支付', {支付成功: DONE, 取消支付: CANCELLED, 支付失败: FAILED});
    if (outcome === DONE) await confirmTrade(prepayId);
    return outcome;
  },
  requestCode: () =>
    askOutcome('微信授权', {
      同意: {...DONE, code: 'sample-wechat-code'},
      拒绝: {errCode: -4},
      取消: CANCELLED,
    }),
  shareWebPage: ({scene, title}) =>
    askOutcome(`分享到${scene === 0 ? '微信好友' : '朋友圈'}：${title}`, {已分享: DONE, 取消分享: CANCELLED}),
  launchMiniProgram: ({path}) =>
    askOutcome(`微信小程序 ${path.split('?')[0]}`, {返回应用: DONE, 打开失败: FAILED}),
};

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
    const outcome = await askOutcome('微信支付 / WeChat Pay', {
      '支付成功 / Paid': DONE,
      '取消支付 / Cancelled': CANCELLED,
      '支付失败 / Failed': FAILED,
    });
    if (outcome === DONE) await confirmTrade(prepayId);
    return outcome;
  },
  requestCode: () =>
    askOutcome('微信授权 / WeChat login', {
      '同意 / Agree': {...DONE, code: 'sample-wechat-code'},
      '拒绝 / Refuse': {errCode: -4},
      '取消 / Cancel': CANCELLED,
    }),
  shareWebPage: ({scene, title}) =>
    askOutcome(
      `分享到${scene === 0 ? '微信好友 / To a WeChat friend' : '朋友圈 / To WeChat Moments'}: ${title}`,
      {'已分享 / Shared': DONE, '取消分享 / Cancelled': CANCELLED},
    ),
  launchMiniProgram: ({path}) =>
    askOutcome(`微信小程序 / WeChat mini program ${path.split('?')[0]}`, {
      '返回应用 / Back to the app': DONE,
      '打开失败 / Not opened': FAILED,
    }),
};

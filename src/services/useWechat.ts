import {useEffect, useRef, useState} from 'react';
import {Toast} from '@/components/kit';
import {AppMissing} from '@/platform/AppMissing';
import {wechat} from '@/platform/wechat';
import {MINI_PROGRAME_APPID, MINI_PROGRAME_TYPE, WECHAT_OAUTH_STATE} from '@/settings';
import {formatMessage} from './text';

/** What WeChat has to be told of a payment, as the gateway names it. */
export type WechatPayment = {
  partnerid: string;
  prepayid: string;
  package: string;
  sign: string;
  timestamp: string;
  noncestr: string;
};

/** Payments and authorisations by WeChat. Without it on the phone both say so and fail. */
export function useWechat() {
  const [isWechatInstalled, setIsWechatInstalled] = useState(false);
  const isInstalled = useRef(false);

  useEffect(() => {
    wechat.isInstalled().then(answer => {
      isInstalled.current = answer;
      setIsWechatInstalled(answer);
    });
  }, []);

  async function call<Answer>(ask: () => Promise<Answer>): Promise<Answer> {
    const missing = formatMessage({id: 'app.wechatMissing'});
    try {
      if (!isInstalled.current) throw new AppMissing(missing);
      return await ask();
    } catch (error) {
      if (!(error instanceof AppMissing)) throw error;
      Toast.show(missing);
      throw new Error(missing);
    }
  }

  return {
    isWechatInstalled,
    /** `errCode` 0 of the answer is a payment; everything else is none. */
    wxPay: (payment: WechatPayment) =>
      call(() =>
        wechat.pay({
          partnerId: payment.partnerid,
          prepayId: payment.prepayid,
          package: payment.package,
          sign: payment.sign,
          timeStamp: payment.timestamp,
          nonceStr: payment.noncestr,
        }),
      ),
    /** Opens a page of our payment program. Answers when the buyer is back, paid or not. */
    openMiniProgram: (path: string) =>
      call(() =>
        wechat.launchMiniProgram({userName: MINI_PROGRAME_APPID, miniProgramType: MINI_PROGRAME_TYPE, path}),
      ),
    getWxCode: async () => (await call(() => wechat.requestCode('snsapi_userinfo', WECHAT_OAUTH_STATE))).code,
  };
}

import type {AlipayService, WechatService} from './types';

/*
 * THE PLACE FOR THE VENDORS' MODULES. WeChat and Alipay hand their native code to registered developers only, so it
 * is not part of this repository. Once it is installed, put an object of the type below here; nothing else changes.
 * Until then both apps count as not installed on a phone.
 */
export const wechatModule: WechatService | undefined = undefined;
export const alipayModule: AlipayService | undefined = undefined;

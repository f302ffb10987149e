import {AppMissing} from './AppMissing';
import type {AlipayService} from './types';
import {alipayModule} from './vendorModules';

const missing: AlipayService = {
  setScheme() {},
  pay: async () => {
    throw new AppMissing('Alipay is not installed');
  },
};

export const alipay: AlipayService = alipayModule ?? missing;

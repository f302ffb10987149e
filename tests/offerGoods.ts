import type {Commodity} from '@/api/types/commodity';
import type {Page as Rows} from '@/api/types/common';
import type {DesignTemplate} from '@/api/types/mall';
import type {Gateway} from '../sample-gateway/gateway';

/** Has the enterprise home end in that many goods, which come after so many milliseconds. */
export function offerGoods(gateway: Gateway, count: number, delay = 0) {
  gateway.answer('GET', '/template/mobile/pageTemplateMobile/findAppEnterpriseTemplateB', {
    data: (ordinary: unknown) => {
      const {adornContent, ...template} = ordinary as DesignTemplate;
      const goods = {type: 1, title: '好货', explain: '', manageWay: 2, num: count};
      return {
        ...template,
        adornContent: {...adornContent, qualityRecommend: {status: true, details: [goods]}},
      };
    },
  });
  gateway.answer('GET', '/marketing/mobile/activity/goodsAreaAdorn', {
    delay,
    data: (ordinary: unknown) => {
      const {data} = ordinary as Rows<Commodity>;
      const rows = Array.from({length: count}, (_, index) => ({...data[index % data.length], id: index + 1}));
      return {data: rows, totalCount: count};
    },
  });
}

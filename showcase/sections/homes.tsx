import type {TopBlock} from '@/api/types/template';
import {AdvertBanner, QuickNav} from '@/components/HomeBlocks';
import {CommonMallHeader} from '@/components/MallHeader';
import {Example} from '../Example';
import {picture} from '../picture';

export const title = '商城首页';

const top = (style: number): TopBlock => ({
  style,
  details: [
    {type: 2, name: '采购单', status: true},
    {type: 1, name: '个人', status: true},
    {type: 4, name: '搜索框', content: '搜一搜', status: true},
  ],
});

const banners = ['#D8E7E0', '#E7DED8', '#D8DDE7'].map((colour, id) => ({type: 1, id, img: picture(colour)}));
const shortcuts = ['找店铺', '人气店铺', '资讯', '积分商城', '最近成交'].map((name, id) => ({
  type: 5,
  id,
  name,
}));

export default function HomeExamples() {
  return (
    <>
      {[0, 1].map(style => (
        <Example key={style} name={`页头：样式 ${style}`} flush>
          <CommonMallHeader config={top(style)} shouldRegetLocation={false} />
        </Example>
      ))}
      <Example name="轮播图：一张、多张、加载中">
        <AdvertBanner home="enterprise" banners={banners.slice(0, 1)} isLoading={false} />
        <AdvertBanner home="enterprise" banners={banners} isLoading={false} />
        <AdvertBanner home="enterprise" isLoading />
      </Example>
      <Example name="快捷入口" flush>
        <QuickNav home="enterprise" shortcuts={shortcuts} isLoading={false} />
      </Example>
    </>
  );
}

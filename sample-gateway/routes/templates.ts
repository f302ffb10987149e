import {get} from '../route';

const tab = (type: number, name: string, icon: string) => ({
  type,
  name,
  icon: `/pictures/tab/${icon}.svg`,
  selectIcon: `/pictures/tab/${icon}-chosen.svg`,
  defaultIcon: '',
  status: false,
});

export const templateRoutes = [
  get('/template/mobile/pageTemplateMobile/findAppEnterpriseTemplateB', {siteId: 'id', shopId: 'id'}, () => ({
    templateId: 501,
    adornContent: {
      bottom: {
        details: [
          tab(1, '首页', 'home'),
          tab(2, '分类', 'category'),
          tab(3, '进货单', 'cart'),
          tab(4, '消息', 'message'),
          tab(5, '我的', 'person'),
        ],
      },
    },
  })),
];

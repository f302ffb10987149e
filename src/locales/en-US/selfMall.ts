import type {selfMall as model} from '../zh-CN/selfMall';

export const selfMall: Record<keyof typeof model, string> = {
  'selfMall.components.brandList.title': 'Selected brands',
  'selfMall.components.brandList.explain': 'Exclusive offers',
  'selfMall.components.fixHeader.keyword': 'Product or category',
  'selfMall.components.fixHeader.searchBtnText': 'Search',
  'selfMall.components.quickNav.integralMall': 'Points mall',
  'selfMall.components.suggestProduct.item.footer.1': 'You have reached the end~',
  'selfMall.components.suggestProduct.item.footer.2': 'No matching products~',
};

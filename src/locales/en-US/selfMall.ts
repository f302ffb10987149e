import type {selfMall as model} from '../zh-CN/selfMall';

export const selfMall: Record<keyof typeof model, string> = {
  'selfMall.components.brandList.title': 'Selected Brands',
  'selfMall.components.brandList.explain': 'Enjoy exclusive offers',
  'selfMall.components.fixHeader.keyword': 'enter the product name or category',
  'selfMall.components.fixHeader.searchBtnText': 'Search',
  'selfMall.components.quickNav.integralMall': 'Points mall',
  'selfMall.components.suggestProduct.item.footer.1': 'Already in the end~',
  'selfMall.components.suggestProduct.item.footer.2': 'There is no corresponding product～',
};

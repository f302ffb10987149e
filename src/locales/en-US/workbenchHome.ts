import type {workbenchHome as model} from '../zh-CN/workbenchHome';

export const workbenchHome: Record<keyof typeof model, string> = {
  'workbenchHome.management-transaction': 'Transaction Management',
  'workbenchHome.management-pay': 'Payment Management',
  'workbenchHome.management-want': 'Purchase management',
  'workbenchHome.management-sale': 'After-sales management',
  'workbenchHome.business-application': 'Business application',
  'workbenchHome.my-favorite': 'My favorite',
  'workbenchHome.loading': 'Loading, please wait...',
  'workbenchHome.manage-modules': 'Manage my modules',
  'workbenchHome.jump-home': 'You can add frequently used entrances to the workbench homepage,',
  'workbenchHome.all-entrance': 'All entrances',
  'workbenchHome.adjust-menu': 'You can press and hold the icon and drag to adjust the order of the menu',
  'workbenchHome.keep-config': 'Save settings',
  'workbenchHome.management-favorite': 'Manage my favorite',
  'workbenchHome.capital-account': 'Funding Account',
  'workbenchHome.capital-balance': 'Account available total balance (yuan)',
  'workbenchHome.workbench': 'Workbench',
  'workbenchHome.transaction-todo': 'Transaction todo',
  'workbenchHome.after-sales': 'After-sales to do',
  'workbenchHome.addFavorite': 'Add {{data}} to favorites',
  'workbenchHome.removeFavorite': 'Remove {{data}} from favorites',
};

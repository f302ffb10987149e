import type {StackRouter} from '@react-navigation/native';

type Router = ReturnType<typeof StackRouter>;

/** Tabs that have no page of the same name in the root stack. */
const TAB_ONLY = [
  'Home',
  'PurchaseOrder',
  'CommonClassify',
  'StockSourcing',
  'SoleSourcing',
  'CustomerService',
];

type NavigateAction = {type: 'NAVIGATE'; payload: {name: string; params?: object; pop?: boolean}};

/**
 * How pages open one another: `navigate` to a page that lies beneath goes back to it and closes what is above; a
 * tab's name brings the main tabs forward on that tab.
 */
export function rootRouter(original: Router): Partial<Router> {
  return {
    getStateForAction(state, action, options) {
      if (action.type !== 'NAVIGATE') return original.getStateForAction(state, action, options);
      const {payload} = action as NavigateAction;
      const isTab = TAB_ONLY.includes(payload.name) && !state.routeNames.includes(payload.name);
      const target = isTab
        ? {name: 'BottomNavigation', params: {screen: payload.name, params: payload.params}}
        : payload;
      return original.getStateForAction(
        state,
        {...action, payload: {...target, pop: true}} as typeof action,
        options,
      );
    },
  };
}

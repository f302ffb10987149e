import type {NavigatorScreenParams} from '@react-navigation/native';
import type {RouteEntry} from '@/services/route';
import {page} from '@/services/route';
import {type AccountParams, accountRoutes} from '@/views/Account/routes';
import {type ActivityParams, activityRoutes} from '@/views/Activity/routes';
import {type AddressBookParams, addressBookRoutes} from '@/views/AddressBook/routes';
import {type AfterSaleParams, afterSaleRoutes} from '@/views/AfterSale/routes';
import {type CameraParams, cameraRoutes} from '@/views/Camera/routes';
import {type CategoryNavigationParams, categoryNavigationRoutes} from '@/views/CategoryNavigation/routes';
import {type CheckoutParams, checkoutRoutes} from '@/views/Checkout/routes';
import {type DeveloperTestParams, testRoutes} from '@/views/DeveloperTest/routes';
import {type EAccountParams, eAccountRoutes} from '@/views/EAccount/routes';
import {type FundsParams, fundsRoutes} from '@/views/Funds/routes';
import {type GoodsParams, goodsRoutes} from '@/views/Goods/routes';
import {type ImagePickerParams, imagePickerRoutes} from '@/views/ImagePicker/routes';
import {type LoginParams, loginRoutes} from '@/views/Login/routes';
import {type MallChoiceParams, mallChoiceRoutes} from '@/views/MallChoice/routes';
import {type MembershipParams, membershipRoutes} from '@/views/Membership/routes';
import {type MessagesParams, messagesRoutes} from '@/views/Messages/routes';
import {type MineParams, mineRoutes} from '@/views/Mine/routes';
import {type NewsParams, newsRoutes} from '@/views/News/routes';
import {type OrdersParams, ordersRoutes} from '@/views/Orders/routes';
import {type PaymentParams, paymentRoutes} from '@/views/Payment/routes';
import {type PointsParams, pointsRoutes} from '@/views/Points/routes';
import {type PurchaseListParams, purchaseListRoutes} from '@/views/PurchaseList/routes';
import {type RegisterParams, registerRoutes} from '@/views/Register/routes';
import {type SearchParams, searchRoutes} from '@/views/Search/routes';
import {type ShopParams, shopRoutes} from '@/views/Shop/routes';
import {type ShopFinderParams, shopFinderRoutes} from '@/views/ShopFinder/routes';
import {type SignatureParams, signatureRoutes} from '@/views/Signature/routes';
import {type WarehouseParams, warehouseRoutes} from '@/views/Warehouse/routes';
import {type WebPageParams, webPageRoutes} from '@/views/WebPage/routes';
import {type WorkbenchParams, workbenchRoutes} from '@/views/Workbench/routes';
import type {GuaidParams} from './Guaid';

/** The main tabs by name; which of them a mall has follows from its kind and its template. */
export type TabParams = {
  Home: undefined;
  Classify: undefined;
  CommonClassify: {id?: number} | undefined;
  PurchaseOrder: undefined;
  Message: {hasBack?: boolean} | undefined;
  Mine: undefined;
  Information: undefined;
  IntegralMall: undefined;
  FindShop: undefined;
  StockSourcing: undefined;
  SoleSourcing: undefined;
  CustomerService: WebPageParams['WebViewInfo'];
};

type ShellParams = {
  PrivacyClause: undefined;
  SplashView: undefined;
  BottomNavigation: NavigatorScreenParams<TabParams> | undefined;
};

export type RouteParams = ShellParams &
  GuaidParams &
  ActivityParams &
  CameraParams &
  CategoryNavigationParams &
  DeveloperTestParams &
  ImagePickerParams &
  LoginParams &
  MallChoiceParams &
  WebPageParams &
  SearchParams &
  ShopParams &
  ShopFinderParams &
  NewsParams &
  GoodsParams &
  PointsParams &
  PurchaseListParams &
  CheckoutParams &
  PaymentParams &
  AddressBookParams &
  OrdersParams &
  RegisterParams &
  AccountParams &
  MineParams &
  MessagesParams &
  MembershipParams &
  FundsParams &
  EAccountParams &
  SignatureParams &
  WorkbenchParams &
  WarehouseParams &
  AfterSaleParams &
  Pick<TabParams, 'Home' | 'PurchaseOrder'>;

declare global {
  namespace ReactNavigation {
    // Every page that `navigate` knows: a wrong code or a missing parameter does not compile.
    interface RootParamList extends RouteParams {}
  }
}

const guaidRoutes: RouteEntry<GuaidParams>[] = [
  {code: 'Guaid', component: page(() => import('./Guaid')), isFullScreen: true},
];

/** Every page that opens over the main tabs. Each feature brings its own list. */
export const rootRoutes = [
  ...guaidRoutes,
  ...activityRoutes,
  ...cameraRoutes,
  ...categoryNavigationRoutes,
  ...testRoutes,
  ...loginRoutes,
  ...mallChoiceRoutes,
  ...webPageRoutes,
  ...searchRoutes,
  ...shopRoutes,
  ...shopFinderRoutes,
  ...newsRoutes,
  ...goodsRoutes,
  ...pointsRoutes,
  ...purchaseListRoutes,
  ...checkoutRoutes,
  ...paymentRoutes,
  ...addressBookRoutes,
  ...ordersRoutes,
  ...registerRoutes,
  ...accountRoutes,
  ...mineRoutes,
  ...messagesRoutes,
  ...membershipRoutes,
  ...fundsRoutes,
  ...eAccountRoutes,
  ...signatureRoutes,
  ...workbenchRoutes,
  ...warehouseRoutes,
  ...afterSaleRoutes,
  ...imagePickerRoutes,
] as RouteEntry[];

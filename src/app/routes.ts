import type {NavigatorScreenParams} from '@react-navigation/native';
import type {RouteEntry} from '@/services/route';
import {page} from '@/services/route';
import {type ActivityParams, activityRoutes} from '@/views/Activity/routes';
import {type CameraParams, cameraRoutes} from '@/views/Camera/routes';
import {type CategoryNavigationParams, categoryNavigationRoutes} from '@/views/CategoryNavigation/routes';
import {type DeveloperTestParams, testRoutes} from '@/views/DeveloperTest/routes';
import {type ImagePickerParams, imagePickerRoutes} from '@/views/ImagePicker/routes';
import {type LoginParams, loginRoutes} from '@/views/Login/routes';
import {type MallChoiceParams, mallChoiceRoutes} from '@/views/MallChoice/routes';
import {type WebPageParams, webPageRoutes} from '@/views/WebPage/routes';
import type {GuaidParams} from './Guaid';
import {type UnbuiltParams, unbuiltRoutes} from './unbuilt';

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
  UnbuiltParams &
  Pick<TabParams, 'Home' | 'PurchaseOrder'>;

declare global {
  namespace ReactNavigation {
    // Every page that `navigate` knows: a wrong code or a missing parameter does not compile.
    interface RootParamList extends RouteParams {}
  }
}

const guaidRoutes: RouteEntry<GuaidParams>[] = [{code: 'Guaid', component: page(() => import('./Guaid'))}];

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
  ...unbuiltRoutes,
  ...imagePickerRoutes,
] as RouteEntry[];

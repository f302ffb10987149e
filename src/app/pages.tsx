import {AboveBottomBar} from '@/components/AboveBottomBar';
import {BackHeld} from '@/components/Overlay/useBackKey';
import {PageBoundary} from '@/components/PageBoundary';
import {page, type RouteEntry} from '@/services/route';
import {checked} from './checked';
import {MainTabs} from './mainTabs';
import {type Layout, type StackPage, splashPage} from './RootNavigator';
import {rootRoutes} from './routes';

const fullScreen = ({children, navigation}: Layout) => {
  const leave = () =>
    navigation.canGoBack() ? navigation.goBack() : navigation.navigate('BottomNavigation');
  return (
    <PageBoundary onLeave={leave}>
      {children}
      <BackHeld />
    </PageBoundary>
  );
};

/** The frame of a page, which keeps all of it clear of the phone's own bar at the lower edge. */
const framed = (layout: Layout) => <AboveBottomBar>{fullScreen(layout)}</AboveBottomBar>;

const stackPage = (entry: RouteEntry): StackPage => ({
  name: entry.title ?? entry.code,
  component: entry.component,
  initialParams: entry.initialParams,
  options: entry.navigateOptions,
  layout: entry.isFullScreen ? fullScreen : framed,
});

const consentRoutes = [
  {code: 'PrivacyClause', component: page(() => import('./PrivacyClause')), isFullScreen: true},
  {code: 'WebViewInfo', component: page(() => import('@/views/WebPage/WebViewInfo'))},
] as RouteEntry[];

/** Until the user has agreed to the privacy notices, the stack holds the consent page alone. */
export const beforeConsent = consentRoutes.map(stackPage);

export const afterConsent = [
  splashPage,
  stackPage({code: 'BottomNavigation', component: MainTabs} as RouteEntry),
  ...rootRoutes.map(checked).map(stackPage),
];

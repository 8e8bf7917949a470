import type { ComponentType, ReactNode } from 'react';

import type { LoadComponent } from '@/components/loading/LateComponent';
import { lateScreen } from '@/components/screen/screenLoading';
import { handleFirebaseNavigateAction } from '@/navigation/bannerActions';
import { runFeatureTask } from '@/navigation/featureTasks';
import { navigateScanReceiptsForm } from '@/navigation/navigate';
import { onlyForSignedIn } from '@/notices/onlyForSignedIn';
import type { StoreTask } from '@/store/appStore';
import type { TabContentConfig } from '@/store/config/remoteConfiguration';

import { MembersOnly } from './components/MembersOnly';
import { ScanReceiptsRoute } from './components/ScanReceiptsRoute';

export interface TabFrameProps {
  content: TabContentConfig;
  children: ReactNode;
}

export interface ScreenRow {
  /** Gets the tab's content as `contentConfig`. Without one the tab stays empty. */
  Screen?: ComponentType<any>;
  /** Stands in for it while the store knows no visitor. */
  GuestScreen?: ComponentType<any>;
  /** What the screen is given besides. */
  props?: object;
  /** Stands around the screen: gives it what else it needs, or shows something else. */
  Frame?: ComponentType<TabFrameProps>;
  needsNetwork?: boolean;
  /** The banner of the coupon in use or the expiring reward stands above the screen. */
  hasBanner?: boolean;
  /** The bar of active bookings stands below it. */
  hasServicesBar?: boolean;
  /** What a press on the tab does in place of showing it. */
  enter?: (content: TabContentConfig, show: () => void) => StoreTask<unknown>;
}

/** Exclusive content is for visitors who are signed in. */
const showToMembers: ScreenRow['enter'] = (_content, show) =>
  onlyForSignedIn(show, runFeatureTask('showRegisterForExclusiveContentDialog'));

const late = (load: LoadComponent<any>) => lateScreen(async () => ({ default: await load() }));

const withNavHeaderBar = false;

const StoresList = late(async () => (await import('@/features/stores/components/StoresList')).StoresList);

/** The screens that fill a tab by the `type` of its content. A screen is a row here and a component of its feature. */
const screens = {
  stores_list: { Screen: StoresList, props: { withNavHeaderBar, withBooking: false }, hasServicesBar: true },
  stores_with_booking_list: {
    Screen: StoresList,
    props: { withNavHeaderBar, withBooking: true },
    hasServicesBar: true,
  },
  events_list: {
    Screen: late(async () => (await import('@/features/events/components/EventsList')).EventsList),
    props: { withNavHeaderBar },
    needsNetwork: true,
    hasServicesBar: true,
  },
  lifestyle_articles_list: {
    Screen: late(async () => (await import('@/features/articles/components/articleLists')).LifestyleArticlesList),
    props: { withNavHeaderBar },
    needsNetwork: true,
    hasServicesBar: true,
  },
  fashion_articles_list: {
    Screen: late(async () => (await import('@/features/articles/components/articleLists')).FashionArticlesList),
    props: { withNavHeaderBar },
    needsNetwork: true,
    hasServicesBar: true,
  },
  vantor_hub_deals_list: {
    Screen: late(async () => (await import('@/features/deals/components/VantorHubDealsList')).VantorHubDealsList),
    props: { withNavHeaderBar },
    needsNetwork: true,
    hasServicesBar: true,
  },
  sdk_v4_map: { Screen: lateScreen(() => import('@/features/indoorMap/screens/SdkV4Map')), needsNetwork: true },
  global_search: {
    Screen: lateScreen(() => import('@/features/globalSearch/screens/GlobalSearchScreen')),
    needsNetwork: true,
    hasBanner: true,
    hasServicesBar: true,
  },
  user_rewards: {
    Screen: lateScreen(() => import('@/features/rewards/screens/DealsAndRewardsScreen')),
    GuestScreen: lateScreen(() => import('@/features/rewards/screens/DealsAndRewardsLandingPageScreen')),
    needsNetwork: true,
    hasBanner: true,
    hasServicesBar: true,
  },
  menu: {
    Screen: lateScreen(() => import('@/features/mainMenu/screens/MainMenuScreen')),
    needsNetwork: true,
    hasBanner: true,
    hasServicesBar: true,
  },
  scan_receipts: {
    Screen: lateScreen(() => import('@/features/scanReceipts/screens/ScanReceiptsFormScreen')),
    Frame: ScanReceiptsRoute,
    needsNetwork: true,
    enter: ({ campaign_id: campaignId }) =>
      runFeatureTask('startScanReceiptsFlow', campaignId, false, navigateScanReceiptsForm),
  },
  more_list: {
    Screen: late(async () => (await import('@/features/home/moreList/MoreList')).MoreList),
    hasServicesBar: true,
  },
  exclusive_content: {
    Screen: late(
      async () => (await import('@/features/exclusiveContent/components/ExclusiveContentTab')).ExclusiveContentTab,
    ),
    Frame: MembersOnly,
    needsNetwork: true,
    enter: showToMembers,
  },
  navigate_action: {
    enter: ({ navigate_to: action, params }) => handleFirebaseNavigateAction(action, params),
  },
} satisfies Record<string, ScreenRow>;

export type MainTabScreenType = keyof typeof screens;

/** Nothing for a type that this build does not know. */
export const findScreen = (type: string): ScreenRow | undefined =>
  Object.hasOwn(screens, type) ? screens[type as MainTabScreenType] : undefined;

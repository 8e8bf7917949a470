/*
 * Ties the type of a menu row to its icon and to what a tap on it does. Both lookups read one
 * table and share one fallback, so a type that the table lacks still gets an icon and a task. The
 * tasks read the state when they are dispatched, not when the list is built, so a sign-in or a new
 * configuration counts at the next tap.
 */
import type { ImageKey } from '@/constants/Images';
import { BenefitsFilters } from '@/features/rewards/services/benefits';
import { findAppCampaign, scanReceipt } from '@/features/scanReceipts/store/campaigns';
import {
  navigateDealsAndRewardsLandingPage,
  navigateRewardsTab,
  navigateRovantaAssociateCard,
  navigateRovantaLandingPage,
  navigateScanReceiptsHistory,
  navigateSmartParkingBillingData,
  navigateSmartParkingPaymentMethods,
  navigateUserPromotionsWallet,
  navigateWebView,
} from '@/navigation/navigate';
import { reportMissing } from '@/platform/reportFailure';
import type { StoreTask } from '@/store/appStore';
import { ConfigSelectors } from '@/store/config/configSlice';
import { UserSelectors } from '@/store/user/userSlice';

import { findConsentLink } from '../services/findConsentLink';

/**
 * Rows are matched by these strings, so a changed value sends rows that still carry the old one to
 * the fallback.
 */
export const SubMenuItemType = {
  REWARDS_HOMEPAGE: 'rewards_homepage',
  REWARDS_WALLET: 'rewards_wallet',
  REWARDS_SCAN: 'rewards_scan',
  RECEIPTS_HISTORY: 'receipts_history',
  REWARDS_HISTORY: 'rewards_history',
  REWARDS_LANDING_PAGE: 'rewards_landing_page',
  EDIT_PROFILE: 'edit_profile',
  ASSOCIATE_ROVANTA_CARD: 'associate_rovanta_card',
  PAYMENT_METHODS: 'payment_methods',
  BILLING_DATA: 'billing_data',
  CONSENTS: 'consents',
  NOTIFICATIONS: 'notifications',
  REWARDS: 'rewards',
} as const;

/** Texts are ready to read; a type stands once in a list. */
export interface SubMenuItem {
  name: string;
  /** One of `SubMenuItemType`; the configuration may name others, which do nothing. */
  type: string;
}

/**
 * The result stays unknown because the tasks return different things, some of them just the value
 * that was absent.
 */
type Open = StoreTask<unknown>;

/** A guest is led to where the benefits are explained. */
const forVisitor =
  (open: Open): Open =>
  (dispatch, getState) =>
    dispatch(UserSelectors.isUserLogged(getState()) ? open : navigateRewardsTab());

/**
 * Serves two rows with one screen: AVAILABLE for the wallet, ARCHIVE for the history. The
 * parameter takes a value of `BenefitsFilters`, not its key.
 */
const openWallet = (tab: (typeof BenefitsFilters)[keyof typeof BenefitsFilters]): Open =>
  forVisitor(() => navigateUserPromotionsWallet({ tab }));

const scanForCampaign: Open = (dispatch, getState) => {
  const campaign = findAppCampaign(getState());
  // Without a campaign the tap ends here. No sign-in is asked for at this point, unlike for the
  // receipts' history.
  return campaign && dispatch(scanReceipt(campaign.campaign_id));
};

const openReceipts: Open = (_dispatch, getState) => {
  const campaignConfig = findAppCampaign(getState());
  // The whole campaign goes along, not just its id; without one the screen stays closed.
  if (campaignConfig) navigateScanReceiptsHistory({ campaignConfig });
};

/**
 * A guest has no user and so no card number, and lands on the landing page like a member without a
 * card.
 */
const openRetailCard: Open = (_dispatch, getState) =>
  UserSelectors.user(getState())?.associatedRovantaCardNumber
    ? navigateRovantaAssociateCard({})
    : navigateRovantaLandingPage();

const openDataProtection: Open = (dispatch, getState) => {
  // Only the first consent item is looked at. The empty list keeps the destructuring from throwing
  // while the configuration is absent.
  const [consent] = ConfigSelectors.vantorHubAuthConfig(getState())?.sign_up?.consent_items ?? [];
  const url = findConsentLink(consent, 'data_protection')?.url;
  // Without a link nothing opens.
  return url && dispatch(navigateWebView({ url, typeUri: 'application/pdf' }));
};

/**
 * Keeps a known type in the table with its icon; without an entry, a tap on it would be reported
 * as missing.
 */
const doNothing: Open = () => undefined;

/** What the rows look like and do. The account settings open from the screen, which asks first whose phone it is. */
const itemTypes: Record<string, { icon: ImageKey; open: Open }> = {
  [SubMenuItemType.REWARDS_HOMEPAGE]: { icon: 'icProducts', open: navigateRewardsTab() },
  [SubMenuItemType.REWARDS_WALLET]: { icon: 'icStore', open: openWallet(BenefitsFilters.AVAILABLE) },
  [SubMenuItemType.REWARDS_SCAN]: { icon: 'icMap', open: scanForCampaign },
  [SubMenuItemType.RECEIPTS_HISTORY]: { icon: 'icStickyNote', open: forVisitor(openReceipts) },
  [SubMenuItemType.REWARDS_HISTORY]: { icon: 'icBookmark', open: openWallet(BenefitsFilters.ARCHIVE) },
  [SubMenuItemType.REWARDS_LANDING_PAGE]: {
    icon: 'icInfo',
    open: forVisitor(() => navigateDealsAndRewardsLandingPage()),
  },
  [SubMenuItemType.EDIT_PROFILE]: { icon: 'icInfo', open: doNothing },
  [SubMenuItemType.ASSOCIATE_ROVANTA_CARD]: { icon: 'icRovantaCard', open: openRetailCard },
  [SubMenuItemType.PAYMENT_METHODS]: { icon: 'icCreditCard', open: () => navigateSmartParkingPaymentMethods() },
  [SubMenuItemType.BILLING_DATA]: { icon: 'icNotes', open: () => navigateSmartParkingBillingData() },
  [SubMenuItemType.CONSENTS]: { icon: 'icConsents', open: openDataProtection },
  [SubMenuItemType.NOTIFICATIONS]: { icon: 'icNotifications', open: doNothing },
  [SubMenuItemType.REWARDS]: { icon: 'icRewards', open: doNothing },
};

/**
 * `hasOwn` matters because the type can come from the configuration: a plain lookup of
 * "constructor" would find an inherited function, which has no icon. An unknown type is reported
 * on the tap, not when its icon is drawn.
 */
const findItemType = (type: string): { icon: ImageKey; open: Open } =>
  Object.hasOwn(itemTypes, type)
    ? itemTypes[type]
    : { icon: 'icUser', open: () => reportMissing(`the menu entry "${type}"`) };

export const getSubMenuItemIcon = (type: string): ImageKey => findItemType(type).icon;

/**
 * Hands over the task without running it; the caller has to dispatch it.
 */
export const openSubMenuItem = (type: string): StoreTask<unknown> => findItemType(type).open;

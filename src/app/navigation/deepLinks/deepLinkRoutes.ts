/*
 * Ties each link key to the parts of the link that its handler needs. An entry parses those parts
 * and returns a task or action, which takes effect when the caller dispatches it. The Record over
 * DeepLinkKey makes the compiler demand an entry for each key that the router knows.
 */
import type { UnknownAction } from '@reduxjs/toolkit';

import { extractStoreCarLocationQRCodeLinkFromPath } from '@/features/carLocation/services/parkingCodePath';
import { deepLinkHandlers } from '@/navigation/deepLinks/deepLinkHandlers';
import { deepLinkParsers } from '@/navigation/deepLinks/deepLinkParsers';
import type { DeepLinkKey } from '@/navigation/deepLinks/deepLinkRouter';
import type { LinkParts } from '@/navigation/deepLinks/linkParts';
import type { StoreTask } from '@/store/appStore';

/** What each link takes from its parts and does with them. */
export const deepLinkRoutes: Record<DeepLinkKey, (link: LinkParts) => UnknownAction | StoreTask<unknown>> = {
  // The path '/P2-A14/' becomes the code 'P2-A14': outer slashes go, inner ones stay.
  store_car_location: ({ pathname }) =>
    deepLinkHandlers.handleStoreCarLocation(extractStoreCarLocationQRCodeLinkFromPath(pathname)),
  navigate_map: (link) => deepLinkHandlers.handleNavigateMap(link),
  change_email: ({ query }) =>
    deepLinkHandlers.handleChangeUserEmail(deepLinkParsers.parseChangeUserEmailRouteDeepLink(query)),
  book_baby_stroller: ({ href }) => deepLinkHandlers.handleBookBabyStroller(href),
  // The parser throws when the link has no readable flow, and it does so before the handler's task
  // exists, so such a link does not log the visitor out. login_email shares this parser.
  validate_user: ({ query }) =>
    deepLinkHandlers.handleValidateUser(deepLinkParsers.parseValidateUserRouteDeepLink(query)),
  scan_receipts: () => deepLinkHandlers.handleScanReceipts(),
  parking_spot: () => deepLinkHandlers.handleParkingSpot(),
  meeting_pods: () => deepLinkHandlers.handleMeetingPods(),
  co_working: () => deepLinkHandlers.handleCoWorking(),
  cycling_hub: () => deepLinkHandlers.handleCyclingHub(),
  cycling_hub_reservations: () => deepLinkHandlers.handleCyclingHubReservations(),
  forgot_password: ({ query }) =>
    deepLinkHandlers.handleForgotUserPassword(deepLinkParsers.parseForgotUserPasswordRouteDeepLink(query)),
  login_email: ({ query }) =>
    deepLinkHandlers.handleLoginByEmail(deepLinkParsers.parseLoginByEmailRouteDeepLink(query)),
  gift_card: () => deepLinkHandlers.handleGiftCard(),
  feedbackFashion: () => deepLinkHandlers.handleFeedbackFashion(),
  feedbackHospitalTeddora: () => deepLinkHandlers.handleFeedbackHospitalTeddora(),
};

import { userService } from '@/features/userAuth/services/userService';
import { navigateQUVAAuthLogin } from '@/navigation/navigate';
import { navigationCallbackTo } from '@/navigation/navigationCallback';
import { getText } from '@/services/useText';
import type { StoreTask } from '@/store/appStore';
import { QUVAConfigType } from '@/store/config/configTypes';
import { DialogActions } from '@/store/dialog/dialogSlice';
import type { QUVAUnit } from '@/store/quva/bookingRecords';
import { QUVAActions } from '@/store/quva/quvaSlice';
import type { ShoppingService } from '@/store/shopping/shoppingRecords';
import type { User } from '@/store/user/userRecords';
import { UserSelectors } from '@/store/user/userSlice';
import { Images } from '@/constants/Images';

import type { QUVAUnitDays } from '../services/quvaRecords';
import { quvaService } from '../services/quvaService';

const searchVisitor =
  (user: User, makesKnown: boolean): StoreTask<Promise<void>> =>
  async (dispatch, getState) => {
    const accountId = UserSelectors.auth(getState())?.id;
    const isCurrent = () => UserSelectors.auth(getState())?.id === accountId;

    const found = await quvaService.fetchVisitor(user.email);
    if (!isCurrent()) return;
    if (found.isSuccessful && found.data && 'uuid' in found.data) {
      dispatch(QUVAActions.setVisitor(found.data));
      return;
    }
    if (!makesKnown) return;

    const created = await quvaService.createVisitor({
      email: user.email,
      phoneNumber: `${user.countryCode ?? ''}${user.phoneNumber ?? ''}`,
      externalId: user.id,
    });
    if (created.isSuccessful && created.data && isCurrent()) dispatch(QUVAActions.setVisitor(created.data));
  };

interface VisitorSearch {
  email: string;
  makesKnown: boolean;
  answer: Promise<void>;
}

let search: VisitorSearch | undefined;

/**
 * Finds the visitor at the reservable-services back end, or makes them known there unless they are only looked up. Nobody
 * is told when that fails, and an answer for someone who is no longer signed in counts for nothing.
 */
const fetchVisitor =
  (user?: User | null, makesKnown = true): StoreTask<Promise<void>> =>
  async (dispatch, getState) => {
    // Whoever signed out since the account was read would leave their bookings to a guest.
    if (!user || !UserSelectors.isUserLogged(getState())) return;
    const { email } = user;
    // Calls that meet share one search: two would make a new visitor known twice.
    if (search?.email !== email || (makesKnown && !search.makesKnown)) {
      search = { email, makesKnown, answer: dispatch(searchVisitor(user, makesKnown)) };
    }
    const own = search;
    await own.answer;
    if (search === own) search = undefined;
  };

/** Goes on for who is signed in; a guest signs in first, and what they chose travels along. */
const navigateQUVABookingZones =
  (
    quvaConfigType: QUVAConfigType,
    bookNow: boolean,
    onSignedIn: () => void,
    data?: Partial<ShoppingService>,
    unit?: QUVAUnit,
    unitsFreeDays?: QUVAUnitDays[],
    unitsAllDays?: QUVAUnitDays[],
  ): StoreTask<void> =>
  (_dispatch, getState) => {
    if (UserSelectors.isUserLogged(getState())) {
      onSignedIn();
      return;
    }
    const extraData = { quvaConfigType, bookNow, data, unit, unitsFreeDays, unitsAllDays };
    navigateQUVAAuthLogin(navigationCallbackTo('quva', { extraData }));
  };

/** Introductions of single services; their texts follow the name. */
const tutorials = {
  [QUVAConfigType.PARKING_SPOT]: { icon: Images.icParkingSpotTutorial, name: 'parking_spot' },
  [QUVAConfigType.MEETING_PODS]: { icon: Images.icMeetingPodsTutorial, name: 'meeting_pods' },
  [QUVAConfigType.CO_WORKING]: { icon: Images.icCoWorkingTutorial, name: 'co_working' },
  [QUVAConfigType.CYCLING_HUB]: { icon: Images.icCyclingHubTutorial, name: 'cycling_hub' },
  [QUVAConfigType.PERSONAL_SHOPPER]: { icon: Images.icPersonalShopperTutorial, name: 'personal_shopper' },
};

interface TutorialRequest {
  quvaConfigType: QUVAConfigType;
  onBookButtonPress: () => void;
  onDismiss: () => void;
}

/** The dialog leaves closing to its caller. */
const showQUVATutorialDialog =
  ({ quvaConfigType, onBookButtonPress, onDismiss }: TutorialRequest): StoreTask<void> =>
  (dispatch, getState) => {
    const tutorial = (tutorials as Partial<Record<string, { icon: number; name: string }>>)[quvaConfigType];
    const text = (part: string) =>
      tutorial && getText(getState(), `quva_${tutorial.name}_tutorial_dialog_${part}_label`);
    dispatch(
      DialogActions.showQUVATutorialDialog({
        icon: tutorial?.icon,
        title: text('title'),
        description: text('description'),
        onButtonPress: onBookButtonPress,
        onDismiss,
      }),
    );
  };

/** Keeps the visitor's choice with their account; whether that works makes no difference to a booking. */
const setUserNewsletter =
  (_quvaConfigType: QUVAConfigType, token: string, isWanted: boolean): StoreTask<Promise<void>> =>
  async (dispatch) => {
    await dispatch(userService.setUserNewsletter(token, isWanted));
  };

/** Small tasks around a booking that several screens share. */
export const quvaThunks = { fetchVisitor, navigateQUVABookingZones, showQUVATutorialDialog, setUserNewsletter };

/*
 * Fills the gaps in the stored profile with a gender and a date of birth, and sends the whole
 * account through userService.editUser. After a success it tracks the edit and has the account
 * fetched again; the caller gets the answer either way.
 */
import { TrackingEventActions, TrackingEventCategories, trackEvent } from '@/navigation/analytics';
import { underLoading } from '@/notices/underLoading';
import type { APIResponse } from '@/services/apiResponse';
import type { StoreTask } from '@/store/appStore';
import type { User } from '@/store/user/userRecords';
import { UserSelectors } from '@/store/user/userSlice';

import { userService } from '../services/userService';
import { userSession } from './userSession';

/** Adds what the visitor has just told to the account; what the account says already stays. */
export const completeProfile =
  ({ gender, dateOfBirth }: Pick<User, 'gender' | 'dateOfBirth'>): StoreTask<Promise<APIResponse>> =>
  async (dispatch, getState) => {
    const { user, auth } = UserSelectors.state(getState());
    if (!user) return { isSuccessful: false };
    // A stored gender gives way only when null or undefined, a stored date of birth also when it
    // is an empty text.
    const answer = await dispatch(
      underLoading(
        userService.editUser({
          ...user,
          gender: user.gender ?? gender,
          dateOfBirth: user.dateOfBirth || dateOfBirth,
          tokenUser: auth?.token ?? '',
        }),
      ),
    );
    if (answer.isSuccessful) {
      trackEvent({
        eventCategory: TrackingEventCategories.EDIT_PROFILE,
        eventAction: TrackingEventActions.EDIT,
        eventName: user.email,
      });
      // Not awaited: the caller has its answer while the store may still hold the old profile.
      void dispatch(userSession.fetchUser());
    }
    return answer;
  };

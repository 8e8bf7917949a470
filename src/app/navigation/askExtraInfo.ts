import { dayjs } from '@/services/dates';
import { isSameId } from '@/services/texts';
import type { StoreTask } from '@/store/appStore';
import { BaseModalActions } from '@/store/baseModal/baseModalSlice';
import type { User, UserAskInfo } from '@/store/user/userRecords';
import { LocalStorage } from '@/store/storage/LocalStorage';
import { UserSelectors } from '@/store/user/userSlice';

const DAYS_BETWEEN_QUESTIONS = 31;

/** Accounts that were signed in before they were first seen count as asked long ago. */
const LONG_AGO = '2025-01-01T00:00:00.000Z';

const isLongAgo = (date: string) => dayjs().diff(dayjs(date), 'day') >= DAYS_BETWEEN_QUESTIONS;

interface AskRule {
  /** The dates with which an account is recorded when it is first seen; it is not asked then. */
  firstDates: () => Pick<UserAskInfo, 'firstLoginDate' | 'lastDateAsked'>;
  isDue: (info: UserAskInfo) => boolean;
}

const checkAskExtraInfo =
  (user: User | null | undefined, { firstDates, isDue }: AskRule): StoreTask<Promise<void>> =>
  async (dispatch, getState) => {
    if (!user || (user.gender && user.dateOfBirth)) {
      return;
    }
    let asksNow = false;
    await LocalStorage.updateUserAskInfo((stored) => {
      const infos = stored ?? [];
      const info = infos.find(({ id }) => isSameId(id, user.id));
      if (!info) {
        return [...infos, { id: user.id ?? '', firstLogin: true, ...firstDates() }];
      }
      asksNow = info.firstLogin && isDue(info);
      return asksNow
        ? [...infos.filter((other) => other !== info), { ...info, lastDateAsked: new Date().toISOString() }]
        : stored;
    });
    // The session may have ended meanwhile.
    if (asksNow && UserSelectors.isUserLogged(getState())) {
      dispatch(BaseModalActions.showAskExtraInfoModal());
    }
  };

/** Asks a visitor who is still signed in when the app starts. */
export const checkAskExtraInfoAtStart = (): StoreTask<Promise<void>> => (dispatch, getState) =>
  dispatch(
    checkAskExtraInfo(UserSelectors.user(getState()), {
      firstDates: () => ({ firstLoginDate: LONG_AGO, lastDateAsked: LONG_AGO }),
      isDue: ({ firstLoginDate, lastDateAsked }) => isLongAgo(lastDateAsked || firstLoginDate),
    }),
  );

/** Asks a visitor who has just signed in. */
export const checkAskExtraInfoAfterSignIn = (user: User | null | undefined): StoreTask<Promise<void>> =>
  checkAskExtraInfo(user, {
    firstDates: () => ({ firstLoginDate: new Date().toISOString(), lastDateAsked: '' }),
    isDue: ({ lastDateAsked }) => !lastDateAsked || isLongAgo(lastDateAsked),
  });

import type { ReactNode } from 'react';

import { NavigationEventsListener } from '@/components/screen/NavigationEventsListener';
import { runFeatureTask } from '@/navigation/featureTasks';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { UserSelectors } from '@/store/user/userSlice';

/**
 * The tab bar lets no guest in; but a guest is there all the same when the tab is the first one, or still open after
 * the sign-out.
 */
export const MembersOnly = ({ children }: { children: ReactNode }) => {
  const dispatch = useAppDispatch();
  const isUserLogged = useAppSelector(UserSelectors.isUserLogged);

  return isUserLogged ? (
    children
  ) : (
    <NavigationEventsListener onFocus={() => dispatch(runFeatureTask('showRegisterForExclusiveContentDialog'))} />
  );
};

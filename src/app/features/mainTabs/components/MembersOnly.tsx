import type { ReactNode } from 'react';

import { NavigationEventsListener } from '@/components/screen/NavigationEventsListener';
import { runFeatureTask } from '@/navigation/featureTasks';
import type { MessageDialogProps } from '@/notices/dialogProps';
import type { StoreTask } from '@/store/appStore';
import { DialogSelectors } from '@/store/dialog/dialogSlice';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { UserSelectors } from '@/store/user/userSlice';

/** A visitor whose session is being renewed is a guest for a moment only; who has to sign in anew is told so already. */
const inviteGuest = (): StoreTask<Promise<void>> => async (dispatch, getState) => {
  // When this file cannot be loaded, no sign-in is running either.
  const accounts = await import('@/features/userAuth/services/plazanetRequestHandler').catch(() => undefined);
  await accounts?.whenSignInEnds();
  const dialog = DialogSelectors.dialogProps(getState()) as Partial<MessageDialogProps> | undefined;
  if (UserSelectors.isUserLogged(getState()) || dialog?.explainsErrors) return;
  await dispatch(runFeatureTask('showRegisterForExclusiveContentDialog'));
};

/**
 * The tab bar lets no guest in; but a guest is there all the same when the tab is the first one, or still open after
 * the sign-out.
 */
export const MembersOnly = ({ children }: { children: ReactNode }) => {
  const dispatch = useAppDispatch();
  const isUserLogged = useAppSelector(UserSelectors.isUserLogged);

  return isUserLogged ? children : <NavigationEventsListener onFocus={() => dispatch(inviteGuest())} />;
};

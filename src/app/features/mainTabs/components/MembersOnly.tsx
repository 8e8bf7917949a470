import { type ReactNode, useState } from 'react';
import { StyleSheet } from 'react-native';

import { MainButton } from '@/components/buttons/MainButton';
import { NoResultsPlaceholder } from '@/components/placeholders/NoResultsPlaceholder';
import { NavigationEventsListener } from '@/components/screen/NavigationEventsListener';
import { SIDE_MARGIN } from '@/constants/spacing';
import { getExclusiveContentInvitation } from '@/features/exclusiveContent/services/exclusiveContentInvitation';
import { runFeatureTask } from '@/navigation/featureTasks';
import { navigateUserAuthLogin } from '@/navigation/navigate';
import { navigationCallbackTo } from '@/navigation/navigationCallback';
import type { MessageDialogProps } from '@/notices/dialogProps';
import type { StoreTask } from '@/store/appStore';
import { DialogSelectors } from '@/store/dialog/dialogSlice';
import { useAppDispatch, useAppSelector, useShallowEqualAppSelector } from '@/store/hooks';
import { UserSelectors } from '@/store/user/userSlice';

/** Who has to sign in anew because the session could not be renewed is told so already, when the renewal has ended. */
const inviteGuest =
  (onCertain: () => void): StoreTask<Promise<void>> =>
  async (dispatch, getState) => {
    // When this file cannot be loaded, no sign-in is running either.
    const recovery = await import('@/features/userAuth/services/sessionRecovery').catch(() => undefined);
    await recovery?.whenSignInEnds();
    if (UserSelectors.isUserLogged(getState())) return;
    onCertain();
    const dialog = DialogSelectors.dialogProps(getState()) as Partial<MessageDialogProps> | undefined;
    if (!dialog?.explainsErrors) await dispatch(runFeatureTask('showRegisterForExclusiveContentDialog'));
  };

const signIn = () => navigateUserAuthLogin(navigationCallbackTo('standard'));

/** Says the same as the dialog, for when that is closed. */
const GuestInvitation = () => {
  const dispatch = useAppDispatch();
  const { canSignIn, title, description, button } = useShallowEqualAppSelector(getExclusiveContentInvitation);
  const [isCertain, setCertain] = useState(false);

  return (
    <>
      <NavigationEventsListener onFocus={() => dispatch(inviteGuest(() => setCertain(true)))} />
      {isCertain && (
        <NoResultsPlaceholder title={title} description={description} style={styles.invitation}>
          {canSignIn && button !== '' && <MainButton isLow label={button} onPress={signIn} style={styles.button} />}
        </NoResultsPlaceholder>
      )}
    </>
  );
};

/**
 * The tab bar lets no guest in; but a guest is there all the same when the tab is the first one, or still open after
 * the sign-out.
 */
export const MembersOnly = ({ children }: { children: ReactNode }) => {
  const isUserLogged = useAppSelector(UserSelectors.isUserLogged);
  return isUserLogged ? children : <GuestInvitation />;
};

const styles = StyleSheet.create({
  invitation: { paddingHorizontal: SIDE_MARGIN },
  button: { marginTop: 24, paddingHorizontal: 24 },
});

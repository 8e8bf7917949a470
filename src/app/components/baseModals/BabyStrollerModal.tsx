/*
 * Opens a stroller's lock on a swipe, stores the trip that this starts and goes on to the success
 * screen. The swipe passes through the network check to openLock, which sends the lock, phone and
 * pin from the notice props. An answer without success or without data puts a fresh swipe control
 * in place, and the panel stays open.
 */
import { useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { useNoticeProps } from '@/components/overlay/useNoticeProps';
import { Swipe } from '@/components/swipe/Swipe';
import { Images } from '@/constants/Images';
import { runFeatureTask } from '@/navigation/featureTasks';
import { navigateBookBabyStrollerSuccess } from '@/navigation/navigate';
import type { BabyStrollerModalProps } from '@/notices/baseModalProps';
import { hideBaseModal } from '@/notices/baseModals';
import { checkNetworkConnection } from '@/notices/checkNetworkConnection';
import { showUnlockFailure } from '@/notices/showUnlockFailure';
import { useText } from '@/services/useText';
import { AutomatedLocksActions } from '@/store/automatedLocks/automatedLocksSlice';
import { useAppDispatch } from '@/store/hooks';

import { PanelContent } from './PanelContent';
import { PanelMessage } from './PanelMessage';

/** The last step of borrowing a stroller: a swipe opens its lock. */
export const BabyStrollerModal = () => {
  const dispatch = useAppDispatch();
  const text = useText();
  const { lockId = '', phone = '', pin = '' } = useNoticeProps<BabyStrollerModalProps>();
  // A swipe control completes once; after a refusal a fresh one takes its place.
  const [attempt, setAttempt] = useState(1);
  // A ref changes at once and without a render, so a second swipe sees the new value even before
  // React draws again.
  const isUnlocking = useRef(false);

  // The number is the key of Swipe: going from 1 to 2 makes React drop the used control and mount
  // a new one.
  const renewSwipe = () => setAttempt((last) => last + 1);

  const openLock = async () => {
    isUnlocking.current = true;
    const answer = await dispatch(runFeatureTask('confirmPin', lockId, phone, pin));
    isUnlocking.current = false;
    if (!answer?.isSuccessful || !answer.data) {
      // With no answer there is nothing to report here, yet the swipe is still renewed.
      if (answer) dispatch(showUnlockFailure(answer));
      renewSwipe();
      return;
    }
    // The trip goes into the store before the success screen is opened, so that it is already
    // there for whatever reads it next.
    dispatch(AutomatedLocksActions.addBabyStroller({ lockId, tripId: answer.data.tripId }));
    navigateBookBabyStrollerSuccess();
    dispatch(hideBaseModal());
  };

  const unlock = () => {
    // The lock takes its time, and each code that it gets starts a trip.
    if (!isUnlocking.current) dispatch(checkNetworkConnection(() => void openLock(), renewSwipe));
  };

  return (
    <PanelContent bottomSpace={15}>
      <PanelMessage
        picture={Images.imgBabyStrollerOnboardingPage1}
        title={text('book_baby_stroller_confirm_screen_title_label')}
        description={text('book_baby_stroller_confirm_screen_unlock_button')}
      />
      <View style={styles.swipe}>
        <Swipe key={attempt} handleSwipe={unlock} label={text('book_baby_stroller_confirm_screen_swipe_label')} />
      </View>
    </PanelContent>
  );
};

const styles = StyleSheet.create({
  swipe: {
    alignItems: 'center',
    marginTop: 24,
  },
});

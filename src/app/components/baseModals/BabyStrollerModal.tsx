import { useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { useNoticeProps } from '@/components/overlay/useNoticeProps';
import { Swipe } from '@/components/swipe/Swipe';
import { Images } from '@/constants/Images';
import { runFeatureTask } from '@/navigation/featureTasks';
import { navigateBookBabyStrollerSuccess } from '@/navigation/navigate';
import type { BabyStrollerModalProps } from '@/notices/baseModalProps';
import { hideBaseModal } from '@/notices/baseModals';
import { showGenericErrorDialog } from '@/notices/dialogs';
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
  const isUnlocking = useRef(false);

  const unlock = async () => {
    // The lock takes its time, and each code that it gets starts a trip.
    if (isUnlocking.current) return;
    isUnlocking.current = true;
    const answer = await dispatch(runFeatureTask('confirmPin', lockId, phone, pin));
    isUnlocking.current = false;
    if (!answer?.isSuccessful || !answer.data) {
      dispatch(showGenericErrorDialog());
      setAttempt((last) => last + 1);
      return;
    }
    dispatch(AutomatedLocksActions.addBabyStroller({ lockId, tripId: answer.data.tripId }));
    navigateBookBabyStrollerSuccess();
    dispatch(hideBaseModal());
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

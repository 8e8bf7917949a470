/*
 * Collects a PIN of four characters for the lock and phone in the route, has the back end check it
 * and, if it is right, opens the pushchair modal with all three values. The check does not open
 * the lock; that takes a later confirmPin. Asking for a new code goes through requestUnlock and
 * starts the countdown again.
 */
import { useState } from 'react';

import { CodeForm } from '@/components/form/CodeForm';
import { useCodeCountdown } from '@/components/timer/useCodeCountdown';
import { useScreenParams } from '@/navigation/useScreenParams';
import { showBabyStrollerModal } from '@/notices/baseModals';
import { showGenericErrorDialog } from '@/notices/dialogs';
import { underLoading } from '@/notices/underLoading';
import { fillPlaceholders, hidePhoneNumber } from '@/services/texts';
import { useText } from '@/services/useText';
import { useAppDispatch } from '@/store/hooks';

import { automatedLocksService } from '../services/automatedLocksService';

/** Takes the PIN. A right one leads to the swipe that opens the lock. */
const BookBabyStrollerFormCodeScreen = () => {
  const { lockId, phone } = useScreenParams<'BookBabyStrollerFormCode'>();
  const dispatch = useAppDispatch();
  const text = useText();
  const countdown = useCodeCountdown();
  // Covers the time in which a new code is being requested; joined with countdown.isWaiting, it
  // keeps the form in its waiting state before the countdown has restarted.
  const [isAsking, setAsking] = useState(false);
  const [pin, setPin] = useState('');

  const resend = async () => {
    setAsking(true);
    await dispatch(underLoading(() => automatedLocksService.requestUnlock(lockId, phone)));
    // The countdown restarts before isAsking is cleared, so that one takes over from the other and
    // the form does not stop waiting in between.
    countdown.restart();
    setAsking(false);
  };

  const confirm = async () => {
    const { isSuccessful } = await dispatch(underLoading(() => automatedLocksService.checkPin(lockId, phone, pin)));
    dispatch(isSuccessful ? showBabyStrollerModal({ lockId, phone, pin }) : showGenericErrorDialog());
  };

  return (
    <CodeForm
      buttonLabel={text('book_baby_stroller_form_code_screen_next')}
      code={pin}
      codeLength={4}
      countdown={{ ...countdown, isWaiting: countdown.isWaiting || isAsking }}
      description={
        phone
          ? fillPlaceholders(text('smart_parking_rovanta_card_code_screen_subtitle'), {
              phone_number: hidePhoneNumber(phone),
            })
          : ''
      }
      hasHighButton
      heading={text('book_baby_stroller_form_code_screen_title')}
      keyboardType="number-pad"
      onCodeChange={setPin}
      onConfirm={() => void confirm()}
      onResendPress={() => void resend()}
      resendLabel={text('book_baby_stroller_form_code_screen_button_label')}
      title={text('book_baby_stroller_form_screen_title')}
    />
  );
};

export default BookBabyStrollerFormCodeScreen;

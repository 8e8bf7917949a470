/*
 * Collects a card number in a sheet, requests a code for it and goes on to the screen where the
 * code is entered. The ids of promotion, mission and reward travel along as the target to return
 * to. Number, hint and count live in this component, so they outlast closing only while the parent
 * keeps it mounted and switches isVisible.
 */
import { useRef, useState } from 'react';

import { BottomSheet } from '@/components/sheet/BottomSheet';
import { RovantaModal } from '@/features/retailCard/components/RovantaModal';
import { CARD_NUMBER_LENGTH } from '@/features/retailCard/services/cardNumber';
import { openRovantaApp } from '@/features/retailCard/store/openRovantaApp';
import { requestCardCode } from '@/features/retailCard/store/requestCardCode';
import { navigateRovantaCode } from '@/navigation/navigate';
import { navigationCallbackTo } from '@/navigation/navigationCallback';
import { useText } from '@/services/useText';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { LoadingSelectors } from '@/store/loading/loadingSlice';
import { LoadingTypes } from '@/store/loading/loadingTypes';

interface RetailCardSheetProps {
  isVisible: boolean;
  onClose: () => void;
  /** What the visitor wants the card for; linking it leads back there. */
  promotionId?: string;
  missionId?: number;
  rewardId?: string;
}

/** Has a visitor link the retail card for a promotion. What they have typed stays for the next time. */
export const RetailCardSheet = ({ isVisible, onClose, ...choice }: RetailCardSheetProps) => {
  const dispatch = useAppDispatch();
  const text = useText();
  const [cardNumber, setCardNumber] = useState('');
  const [errorHint, setErrorHint] = useState('');
  const isLoading = useAppSelector((state) => LoadingSelectors.isLoading(state, LoadingTypes.ROVANTA_CARD));
  /** Counts the openings, so that an answer for a closed sheet leads nowhere. */
  const opening = useRef(0);

  // Raises the count before telling the parent. Hiding the sheet through isVisible alone would
  // leave the count as it is, and a late answer would still navigate.
  const close = () => {
    opening.current += 1;
    onClose();
  };

  // The hint belongs to the number that failed, so it goes as soon as the number differs and stays
  // if the same one is reported again.
  const changeCardNumber = (number: string) => {
    if (number !== cardNumber) setErrorHint('');
    setCardNumber(number);
  };

  const goOn = async () => {
    // Anything but a full number sends the visitor to the Rovanta app instead of requesting a
    // code.
    if (cardNumber.length !== CARD_NUMBER_LENGTH) {
      void dispatch(openRovantaApp());
      return;
    }
    // If the count is 0 here and the sheet is closed during the request, it is 1 afterwards and
    // the answer is dropped, even if the sheet is open again.
    const ownOpening = opening.current;
    const request = await dispatch(requestCardCode(cardNumber));
    if (ownOpening !== opening.current) return;
    if (!request) {
      setErrorHint(text('rovanta_card_modal_error_hint_label'));
      return;
    }
    // Only success empties the field; after a failure or an early close the number remains.
    setCardNumber('');
    close();
    // The fields of request are spread last and win over those of the same name above.
    navigateRovantaCode({
      ...navigationCallbackTo('rovanta', {
        initialNavigationRouteKey: null,
        rovantaData: { promotionId: choice.promotionId ?? '', missionId: choice.missionId, rewardId: choice.rewardId },
      }),
      cardNumber,
      licensePlate: undefined,
      paymentMethod: undefined,
      ...request,
    });
  };

  return (
    <BottomSheet isVisible={isVisible} onClosePress={close} title="">
      <RovantaModal
        cardNumber={cardNumber}
        errorHint={errorHint}
        isLoading={isLoading}
        onPress={() => void goOn()}
        setCardNumber={changeCardNumber}
      />
    </BottomSheet>
  );
};

/*
 * Shows a question with two buttons and starts the deletion of a visitor's data if nothing stands
 * in its way. `deleteData` looks at parked cars and open payments first; if it finds either, the
 * panel switches to its refused view instead of calling `deleteAllData`. While the deletion runs,
 * `useBusy` drives the cover over the panel. The panel doesn't close itself afterwards:
 * `onClosePress` is called by the second button alone.
 */
import { useState } from 'react';
import { StyleSheet } from 'react-native';

import { PanelButton } from '@/components/baseModals/PanelButton';
import { PanelContent } from '@/components/baseModals/PanelContent';
import { PanelMessage, PanelText } from '@/components/baseModals/PanelMessage';
import { Colors } from '@/constants/Colors';
import { Images } from '@/constants/Images';
import { gaps } from '@/constants/spacing';
import { useText } from '@/services/useText';
import { PaymentState } from '@/store/quva/paymentTypes';
import type { ParkingSession } from '@/store/smartParking/parkingRecords';

import { BusyCover } from './BusyCover';
import { useBusy } from './useBusy';

interface RemoveAdhesionProps {
  onClosePress: () => void;
  /** True while a car is parked. */
  hasActiveServices: boolean;
  finishedParkingSessions: ParkingSession[];
  deleteAllData: () => Promise<unknown>;
}

/**
 * Wider than the list in `ItemDetails`: payments still pending and refunds under way block leaving
 * as well. A stay without a payment gives undefined, which isn't in the list, and so doesn't
 * block.
 */
const openStates: (string | undefined)[] = [
  PaymentState.PENDING,
  PaymentState.FAILED,
  PaymentState.PENDING_REFOUND,
  PaymentState.CANCELED,
];

/**
 * Both views need the same shape, with two texts and two buttons each, because the panel reads
 * them by position; the second text is the strong one.
 */
const views = {
  normal: {
    picture: Images.icReport,
    color: Colors.yellow50,
    title: 'smart_parking_remove_adhesion_title',
    texts: ['smart_parking_remove_adhesion_subtitle1', 'smart_parking_remove_adhesion_subtitle2'],
    buttons: ['smart_parking_remove_adhesion_button_label1', 'smart_parking_remove_adhesion_button_label2'],
  },
  refused: {
    picture: Images.icDanger,
    color: Colors.pink60,
    title: 'smart_parking_remove_adhesion_title_error',
    texts: ['smart_parking_remove_adhesion_subtitle_error1', 'smart_parking_remove_adhesion_subtitle_error2'],
    buttons: ['smart_parking_remove_adhesion_button_error_label1', 'smart_parking_remove_adhesion_button_error_label2'],
  },
};

/** Asks once more before a visitor leaves smart parking, which takes that everything is paid. */
export const RemoveAdhesion = ({
  onClosePress,
  hasActiveServices,
  finishedParkingSessions,
  deleteAllData,
}: RemoveAdhesionProps) => {
  const text = useText();
  // Once true it stays so until the panel is unmounted.
  const [isRefused, setIsRefused] = useState(false);
  const [isBusy, run] = useBusy();
  // False for an empty list. With one stay PAID and one FAILED it is true, as a single open
  // payment is enough.
  const isPaymentPending = finishedParkingSessions.some(({ payment }) => openStates.includes(payment?.state));
  const view = isRefused ? views.refused : views.normal;

  // Checks the props anew at each press, in the refused view too. `run` gets the function itself,
  // not its promise, so that it can start the work.
  const deleteData = () => {
    if (hasActiveServices || isPaymentPending) setIsRefused(true);
    else void run(deleteAllData);
  };

  return (
    <PanelContent>
      <PanelMessage picture={view.picture} tintColor={view.color} title={text(view.title)}>
        <PanelText>{text(view.texts[0])}</PanelText>
        <PanelText isStrong>{text(view.texts[1])}</PanelText>
      </PanelMessage>
      <PanelButton label={text(view.buttons[0])} onPress={deleteData} style={styles.button} />
      <PanelButton
        label={text(view.buttons[1])}
        look="outlined"
        onPress={onClosePress}
        style={[styles.button, styles.second]}
      />
      <BusyCover isBusy={isBusy} />
    </PanelContent>
  );
};

const styles = StyleSheet.create({
  button: { height: 48 },
  second: { marginTop: gaps.near },
});

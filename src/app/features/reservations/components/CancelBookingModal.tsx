/*
 * Fills a dialog with a question and one confirming button, in colours that suit the service. It
 * cancels nothing itself: the press goes to the caller, who also decides what becomes of the
 * dialog.
 */
import { PanelButton } from '@/components/baseModals/PanelButton';
import { PanelContent } from '@/components/baseModals/PanelContent';
import { PanelMessage } from '@/components/baseModals/PanelMessage';
import { Colors } from '@/constants/Colors';
import { Images } from '@/constants/Images';
import { useText } from '@/services/useText';

interface CancelBookingModalProps {
  onButtonPress: () => void;
  /**
   * This flag and the two after it only pick colours. For the button's ground this one is asked
   * first, so it wins over the hospital flag; OBRU reddens the picture but leaves the button
   * gray100.
   */
  isChristmas: boolean;
  isHospitalTeddora: boolean;
  isOBRU: boolean;
}

/** Asks before a booking is given up. */
export const CancelBookingModal = ({
  onButtonPress,
  isChristmas,
  isHospitalTeddora,
  isOBRU,
}: CancelBookingModalProps) => {
  const text = useText();
  return (
    <PanelContent>
      <PanelMessage
        description={text('cancel_booking_dialog_description_label')}
        picture={Images.icTrash}
        tintColor={isChristmas || isHospitalTeddora || isOBRU ? Colors.christmasRed10 : Colors.gray100}
        title={text('cancel_booking_dialog_title_label')}
      />
      <PanelButton
        contentColor={isHospitalTeddora ? Colors.brown50 : undefined}
        groundColor={isChristmas ? Colors.christmasRed10 : isHospitalTeddora ? Colors.yellow40 : Colors.gray100}
        label={text('cancel_booking_dialog_button_label')}
        onPress={onButtonPress}
      />
    </PanelContent>
  );
};

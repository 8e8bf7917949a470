/*
 * Fills one dialog for two situations: a parking barrier, with a door as its picture, and
 * everything else, with a QR code scanner. The type alone selects picture and texts, while the
 * buttons work the same in both. What happens after a press is left to the callbacks.
 */
import { StyleSheet } from 'react-native';

import { PanelButton } from '@/components/baseModals/PanelButton';
import { PanelContent } from '@/components/baseModals/PanelContent';
import { PanelMessage } from '@/components/baseModals/PanelMessage';
import { Images } from '@/constants/Images';
import { ownWords } from '@/constants/ownWords';
import { gaps } from '@/constants/spacing';
import { useText } from '@/services/useText';
import { QUVAConfigType } from '@/store/config/configTypes';

interface OpenGateModalProps {
  /** Left out where nobody knows the way. */
  onDirectionsButton?: () => void;
  /**
   * Runs from the confirming button in both situations, so for a barrier as well, where no code is
   * mentioned.
   */
  onReadQRCodeButton: () => void;
  quvaConfigType?: QUVAConfigType;
}

/** Before something opens, the visitor says that they stand in front of it, or asks for the way. */
export const OpenGateModal = ({ onDirectionsButton, onReadQRCodeButton, quvaConfigType }: OpenGateModalProps) => {
  const text = useText();
  // A missing type falls on the side of the QR code.
  const isBarrier = quvaConfigType === QUVAConfigType.PARKING_SPOT;
  return (
    <PanelContent>
      <PanelMessage
        description={text(
          isBarrier
            ? 'quva_parking_spot_booking_open_gate_screen_open_instructions_label'
            : 'open_gate_dialog_description_label',
        )}
        picture={isBarrier ? Images.icDoor : Images.icQrCodeScanner}
        title={text(
          isBarrier ? 'quva_parking_spot_booking_open_gate_screen_header_label' : 'open_gate_dialog_title_label',
        )}
      />
      {onDirectionsButton && (
        <PanelButton label={text('open_gate_dialog_button_label')} look="outlined" onPress={onDirectionsButton} />
      )}
      <PanelButton
        label={isBarrier ? ownWords.atBarrier : text('open_gate_dialog_second_button_label')}
        onPress={onReadQRCodeButton}
        style={onDirectionsButton && styles.second}
      />
    </PanelContent>
  );
};

/**
 * The margin parts the two buttons. It is applied only if the directions button is there;
 * otherwise the style is undefined, which React Native ignores.
 */
const styles = StyleSheet.create({ second: { marginTop: gaps.near } });

/*
 * Takes a parking discount code from the camera or from a sheet with a text field, and sends both
 * through `applyDiscountCode`. An outcome that ends the work goes on to `showDiscountResult`,
 * which shows it. The two ways share `isDone`, which stops further scans once an outcome is there,
 * and `isTyping`, which opens the sheet and holds scans back while it is open. A refused camera
 * opens the same sheet, so the code can still be given by hand.
 */
import { useRef, useState } from 'react';
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { PressArea } from '@/components/buttons/PressArea';
import { BaseBarCodeCameraMarker } from '@/components/camera/BaseBarCodeCameraMarker';
import { baseQRCodeCameraStyles } from '@/components/camera/baseQRCodeCameraStyles';
import { CameraFrame } from '@/components/camera/CameraFrame';
import { useFocusedCamera } from '@/components/camera/useFocusedCamera';
import { NavigationEventsListener } from '@/components/screen/NavigationEventsListener';
import { BottomSheet } from '@/components/sheet/BottomSheet';
import { AppText } from '@/components/text/AppText';
import { Colors } from '@/constants/Colors';
import { textStyles } from '@/constants/textStyles';
import { navigationService } from '@/navigation/navigationService';
import type { CodeKind } from '@/platform/camera';
import { useText } from '@/services/useText';
import { useAppDispatch } from '@/store/hooks';

import { ManualDiscountForm } from '../components/ManualDiscountForm';
import { applyDiscountCode, showDiscountResult } from '../store/applyDiscountCode';

/**
 * Kept outside the component, so `CameraFrame` gets the same array on each render.
 */
const codeKinds: CodeKind[] = [
  'qr',
  'ean13',
  'code128',
  'pdf417',
  'datamatrix',
  'itf14',
  'ean8',
  'code39',
  'code93',
  'upc_a',
  'upc_e',
  'codabar',
  'aztec',
];

/** Reads the code of a discount on parking. Every answer leads back to the running session. */
const SmartParkingReadDiscountCodeCameraScreen = () => {
  const dispatch = useAppDispatch();
  const text = useText();
  const { height } = useWindowDimensions();
  const { top } = useSafeAreaInsets();
  // The focus listener in the markup drives these: blur pauses the camera and focus resumes it,
  // while `isOn` hands the state to `CameraFrame`.
  const { isOn, resumeCamera, pauseCamera } = useFocusedCamera();
  // A ref, because the camera callback must see the change at once and not after the next render.
  // Nothing drawn depends on it.
  const isDone = useRef(false);
  const [isTyping, setIsTyping] = useState(false);
  const [ticketNumber, setTicketNumber] = useState('');
  const [error, setError] = useState('');

  // Ignores codes while the sheet is open or after an outcome. Unlike the typed way, a scan has no
  // field for an error, so 'refused' goes to `showDiscountResult` like the other outcomes.
  const readDiscountCode = async (code: string) => {
    if (isDone.current || isTyping) return;
    const outcome = await dispatch(applyDiscountCode(code));
    // Without an outcome `isDone` stays false, so the next code in view can be tried.
    if (!outcome) return;
    isDone.current = true;
    dispatch(showDiscountResult(outcome));
  };

  const applyDiscountCodeManually = async () => {
    // Receipts print the code in groups.
    const outcome = await dispatch(applyDiscountCode(ticketNumber.replace(/\s/g, '')));
    // A refusal keeps the sheet open with the typed text, to be corrected. With no outcome at all
    // neither branch runs, and the sheet stays as it was.
    if (outcome === 'refused') {
      setError(text('smart_parking_discount_code_screen_modal_input_error'));
    } else if (outcome) {
      // Must come before the sheet closes: closing lifts the `isTyping` block, and a code still in
      // front of the camera would otherwise be read again.
      isDone.current = true;
      setIsTyping(false);
      dispatch(showDiscountResult(outcome));
    }
  };

  const changeTicketNumber = (code: string) => {
    // The message belongs to the refused text. A callback with the same text, such as '1234' after
    // '1234', leaves it standing.
    if (code !== ticketNumber) setError('');
    setTicketNumber(code);
  };

  return (
    <>
      <NavigationEventsListener onBlur={pauseCamera} onFocus={resumeCamera} />
      <CameraFrame
        codeKinds={codeKinds}
        flash="auto"
        isOn={isOn}
        onCodeRead={({ text: code }) => void readDiscountCode(code)}
        onLeave={navigationService.goBack}
        onRefused={() => setIsTyping(true)}
      >
        <View pointerEvents="box-none" style={baseQRCodeCameraStyles.instructionsContainer}>
          <BaseBarCodeCameraMarker />
        </View>
        {/* On low screens they would reach into the frame for the code. */}
        <View pointerEvents="none" style={[styles.words, { top: top + Math.min(115, height * 0.14) }]}>
          <AppText accessibilityRole="header" style={styles.title}>
            {text('smart_parking_discount_code_screen_title')}
          </AppText>
          <AppText style={styles.subtitle}>{text('smart_parking_discount_code_screen_subtitle')}</AppText>
        </View>
        <View pointerEvents="box-none" style={styles.typing}>
          <PressArea onPress={() => setIsTyping(true)}>
            <AppText style={styles.link}>{text('smart_parking_discount_code_screen_modal_title')}</AppText>
          </PressArea>
        </View>
      </CameraFrame>
      <BottomSheet
        isVisible={isTyping}
        onClosePress={() => setIsTyping(false)}
        title={text('smart_parking_discount_code_screen_modal_title')}
      >
        <ManualDiscountForm
          applyDiscountCodeManually={() => void applyDiscountCodeManually()}
          error={error}
          onTicketNumberChanged={changeTicketNumber}
          ticketNumber={ticketNumber}
        />
      </BottomSheet>
    </>
  );
};

export default SmartParkingReadDiscountCodeCameraScreen;

const styles = StyleSheet.create({
  words: { position: 'absolute', right: 50, left: 50, gap: 8 },
  title: { ...textStyles.heading, color: Colors.white1, textAlign: 'center' },
  subtitle: { ...textStyles.lead, color: Colors.white1, textAlign: 'center' },
  typing: { position: 'absolute', right: 0, bottom: '12%', left: 0, alignItems: 'center' },
  link: { ...textStyles.link, fontSize: 16, color: Colors.white1 },
});

/*
 * Shows a guided QR code camera with an instruction line and hands the text of a scan to the
 * store. The screen judges nothing itself: openScannedPillar decides whether the text leads to the
 * save form, to an error dialog or, while a dialog is showing, to nothing.
 */
import { useCallback } from 'react';
import { StyleSheet } from 'react-native';

import { BASE_QR_CODE_CAMERA_MARKER_SIZE } from '@/components/camera/BaseQRCodeCameraMarker';
import { GuidedQRCodeCamera } from '@/components/camera/GuidedQRCodeCamera';
import { AppText } from '@/components/text/AppText';
import { Colors } from '@/constants/Colors';
import { fonts } from '@/constants/fonts';
import { ownWords } from '@/constants/ownWords';
import { useText } from '@/services/useText';
import { useAppDispatch } from '@/store/hooks';

import { openScannedPillar } from '../store/storeCarLocationActions';

/** Reads the code of a pillar. */
const StoreCarLocationCameraScreen = () => {
  const dispatch = useAppDispatch();
  const text = useText();
  // Stays the same function between renders as long as dispatch does, so the camera is not handed
  // a new handler each time.
  const navigateSaveLocation = useCallback((qrText: string) => void dispatch(openScannedPillar(qrText)), [dispatch]);

  return (
    <GuidedQRCodeCamera headerBarTitle={ownWords.keepParkingPlace} onQRCodeScan={navigateSaveLocation}>
      <AppText style={styles.instruction}>{text('store_car_location_camera_screen_instructions_label')}</AppText>
    </GuidedQRCodeCamera>
  );
};

const styles = StyleSheet.create({
  instruction: {
    ...fonts.lato.bold,
    width: BASE_QR_CODE_CAMERA_MARKER_SIZE,
    fontSize: 18,
    lineHeight: 24,
    textAlign: 'center',
    color: Colors.white1,
  },
});

export default StoreCarLocationCameraScreen;

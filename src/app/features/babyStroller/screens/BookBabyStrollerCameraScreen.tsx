/*
 * Shows the guided camera with an instruction and hands the text it reads to openScannedStation.
 * That action decides what follows: it ignores a text while a dialog or the app's loading state is
 * up, and otherwise asks for the lock and opens the form.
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

import { openScannedStation } from '../store/bookBabyStrollerActions';

/** Reads the code of a station. */
const BookBabyStrollerCameraScreen = () => {
  const dispatch = useAppDispatch();
  const text = useText();
  // Keeps the same function across redraws as long as dispatch stays the same, so the camera does
  // not get a new handler each time.
  const scan = useCallback((qrText: string) => void dispatch(openScannedStation(qrText)), [dispatch]);

  return (
    <GuidedQRCodeCamera headerBarTitle={ownWords.scanPushchair} onQRCodeScan={scan}>
      <AppText style={styles.instruction}>{text('book_baby_stroller_camera_screen_instruction_2_label')}</AppText>
    </GuidedQRCodeCamera>
  );
};

const styles = StyleSheet.create({
  instruction: {
    ...fonts.lato.bold,
    width: BASE_QR_CODE_CAMERA_MARKER_SIZE,
    fontSize: 25,
    lineHeight: 32,
    color: Colors.white1,
  },
});

export default BookBabyStrollerCameraScreen;

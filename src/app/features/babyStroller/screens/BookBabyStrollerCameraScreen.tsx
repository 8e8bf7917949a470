import { useCallback } from 'react';
import { StyleSheet, View } from 'react-native';

import { BaseQRCodeCamera } from '@/components/camera/BaseQRCodeCamera';
import { BASE_QR_CODE_CAMERA_MARKER_SIZE, BaseQRCodeCameraMarker } from '@/components/camera/BaseQRCodeCameraMarker';
import { baseQRCodeCameraStyles } from '@/components/camera/baseQRCodeCameraStyles';
import { AppText } from '@/components/text/AppText';
import { Colors } from '@/constants/Colors';
import { fonts } from '@/constants/fonts';
import { useText } from '@/services/useText';
import { useAppDispatch } from '@/store/hooks';

import { openScannedStation } from '../store/bookBabyStrollerActions';

/** Reads the code of a station. */
const BookBabyStrollerCameraScreen = () => {
  const dispatch = useAppDispatch();
  const text = useText();
  const scan = useCallback((qrText: string) => void dispatch(openScannedStation(qrText)), [dispatch]);

  return (
    <BaseQRCodeCamera headerBarTitle="Reservar Carrinho de bebé" onQRCodeScan={scan}>
      <View pointerEvents="none" style={baseQRCodeCameraStyles.instructionsContainer}>
        <AppText style={styles.instruction}>{text('book_baby_stroller_camera_screen_instruction_2_label')}</AppText>
        <BaseQRCodeCameraMarker label={text('book_baby_stroller_camera_screen_instruction_3_label')} />
      </View>
    </BaseQRCodeCamera>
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

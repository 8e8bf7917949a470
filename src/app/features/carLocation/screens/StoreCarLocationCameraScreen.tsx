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

import { openScannedPillar } from '../store/storeCarLocationActions';

/** Reads the code of a pillar. */
const StoreCarLocationCameraScreen = () => {
  const dispatch = useAppDispatch();
  const text = useText();
  const navigateSaveLocation = useCallback((qrText: string) => void dispatch(openScannedPillar(qrText)), [dispatch]);

  return (
    <BaseQRCodeCamera headerBarTitle="Guardar lugar de estacionamento" onQRCodeScan={navigateSaveLocation}>
      <View pointerEvents="none" style={baseQRCodeCameraStyles.instructionsContainer}>
        <AppText style={styles.instruction}>{text('store_car_location_camera_screen_instructions_label')}</AppText>
        <BaseQRCodeCameraMarker label={text('book_baby_stroller_camera_screen_instruction_3_label')} />
      </View>
    </BaseQRCodeCamera>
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

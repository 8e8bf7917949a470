import { useCallback } from 'react';
import { View } from 'react-native';

import { BaseQRCodeCamera } from '@/components/camera/BaseQRCodeCamera';
import { BaseQRCodeCameraMarker } from '@/components/camera/BaseQRCodeCameraMarker';
import { baseQRCodeCameraStyles } from '@/components/camera/baseQRCodeCameraStyles';
import { useScreenParams } from '@/navigation/useScreenParams';
import { useText } from '@/services/useText';
import { useAppDispatch } from '@/store/hooks';

import { openScannedLock } from '../store/openScannedLock';

/** Reads the code on what is booked: who holds the phone stands in front of it. */
const QUVABookingOpenGateCameraScreen = () => {
  const params = useScreenParams<'QUVABookingOpenGateCamera'>();
  const dispatch = useAppDispatch();
  const text = useText();
  const readCode = useCallback((code: string) => dispatch(openScannedLock(code, params)), [dispatch, params]);

  return (
    <BaseQRCodeCamera headerBarTitle={text('open_gate_dialog_title_label')} onQRCodeScan={readCode}>
      <View pointerEvents="none" style={baseQRCodeCameraStyles.instructionsContainer}>
        <BaseQRCodeCameraMarker label={text('book_baby_stroller_camera_screen_instruction_3_label')} />
      </View>
    </BaseQRCodeCamera>
  );
};

export default QUVABookingOpenGateCameraScreen;

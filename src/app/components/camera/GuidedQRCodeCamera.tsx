import type { ComponentProps } from 'react';
import { View } from 'react-native';

import { BaseQRCodeCamera } from '@/components/camera/BaseQRCodeCamera';
import { BaseQRCodeCameraMarker } from '@/components/camera/BaseQRCodeCameraMarker';
import { baseQRCodeCameraStyles } from '@/components/camera/baseQRCodeCameraStyles';
import { useText } from '@/services/useText';

/** A reader of QR codes with a frame to aim with; what it holds stands above the frame. */
export const GuidedQRCodeCamera = ({ children, ...rest }: ComponentProps<typeof BaseQRCodeCamera>) => {
  const text = useText();
  return (
    <BaseQRCodeCamera {...rest}>
      <View pointerEvents="none" style={baseQRCodeCameraStyles.instructionsContainer}>
        {children}
        <BaseQRCodeCameraMarker label={text('book_baby_stroller_camera_screen_instruction_3_label')} />
      </View>
    </BaseQRCodeCamera>
  );
};

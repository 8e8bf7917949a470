import { memo } from 'react';
import type { ReactNode } from 'react';

import { CameraFrame } from '@/components/camera/CameraFrame';
import { useFocusedCamera } from '@/components/camera/useFocusedCamera';
import { NavigationEventsListener } from '@/components/screen/NavigationEventsListener';
import { navigateMain } from '@/navigation/navigate';
import type { CameraHandle, CameraProps } from '@/platform/camera';

interface BaseCameraProps extends Omit<CameraProps, 'ref' | 'onStatusChange'> {
  /** Gets the camera when it starts, to take pictures with, and nothing when it ends. */
  cameraRef?: (camera: CameraHandle | null) => void;
  /** When given, it alone decides whether the camera is on; otherwise the screen's focus does. */
  overrideRenderCamera?: boolean;
  headerBarTitle?: string;
  children?: ReactNode;
}

/** Full-screen camera for photographs. */
export const BaseCamera = memo(({ cameraRef, overrideRenderCamera, ...frameProps }: BaseCameraProps) => {
  const { isOn, resumeCamera, pauseCamera } = useFocusedCamera();

  return (
    <>
      <NavigationEventsListener onFocus={resumeCamera} onBlur={pauseCamera} />
      <CameraFrame {...frameProps} ref={cameraRef} isOn={overrideRenderCamera ?? isOn} onLeave={() => navigateMain()} />
    </>
  );
});

import { memo, useMemo } from 'react';
import type { ReactNode } from 'react';

import { CameraFrame } from '@/components/camera/CameraFrame';
import { limitCodeReads } from '@/components/camera/limitCodeReads';
import { useFocusedCamera } from '@/components/camera/useFocusedCamera';
import { NavigationEventsListener } from '@/components/screen/NavigationEventsListener';
import { navigationService } from '@/navigation/navigationService';
import type { CodeKind } from '@/platform/camera';

const codeKinds: CodeKind[] = ['qr'];

interface BaseQRCodeCameraProps {
  /** Gets a code's text, at most once in 1500 ms. A function that stays the same: each new one counts anew. */
  onQRCodeScan: (text: string) => void;
  headerBarTitle?: string;
  children?: ReactNode;
}

/** Full-screen reader of QR codes, on while its screen has the focus. */
export const BaseQRCodeCamera = memo(({ onQRCodeScan, headerBarTitle, children }: BaseQRCodeCameraProps) => {
  const { isOn, resumeCamera, pauseCamera } = useFocusedCamera();
  const passOn = useMemo(() => limitCodeReads(onQRCodeScan), [onQRCodeScan]);

  return (
    <>
      <NavigationEventsListener onFocus={resumeCamera} onBlur={pauseCamera} />
      <CameraFrame
        isOn={isOn}
        headerBarTitle={headerBarTitle}
        onLeave={navigationService.goBack}
        codeKinds={codeKinds}
        onCodeRead={({ text }) => passOn(text)}
      >
        {children}
      </CameraFrame>
    </>
  );
});

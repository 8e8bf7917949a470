import { Camera as CameraPermissions, CameraView } from 'expo-camera';
import type { BarcodeType, CameraViewProps } from 'expo-camera';
import { useCallback, useEffect, useEffectEvent, useImperativeHandle, useLayoutEffect, useRef, useState } from 'react';
import type { Ref } from 'react';

import { prepareCodeReading } from '@/platform/cameraCodes';

export type CameraStatus = 'PENDING_AUTHORIZATION' | 'READY' | 'NOT_AUTHORIZED';

export type CodeKind = BarcodeType;

export interface CameraCode {
  kind: string;
  text: string;
}

export interface CameraHandle {
  /** Takes a photograph; `quality` from 0 to 1. Rejects while there is no picture yet. */
  takePicture: (options?: { quality?: number }) => Promise<{ uri: string; width: number; height: number }>;
}

export interface CameraProps extends Omit<
  CameraViewProps,
  'ref' | 'onBarcodeScanned' | 'barcodeScannerSettings' | 'children'
> {
  ref?: Ref<CameraHandle>;
  onStatusChange?: (status: CameraStatus) => void;
  /** Kinds of codes to read; a list that stays the same. */
  codeKinds?: CodeKind[];
  onCodeRead?: (code: CameraCode) => void;
}

/** A browser asks by starting the camera, which fails while another screen still holds it: a permission given counts. */
const askForPermission = async (): Promise<boolean> => {
  const held = await CameraPermissions.getCameraPermissionsAsync().catch(() => undefined);
  return held?.granted || (await CameraPermissions.requestCameraPermissionsAsync()).granted;
};

/** The back camera's live picture. It asks for the permission itself and draws nothing until it is given. */
export const Camera = ({ onStatusChange, ...liveCameraProps }: CameraProps) => {
  const [isAuthorized, setIsAuthorized] = useState(false);
  const report = useEffectEvent((status: CameraStatus) => onStatusChange?.(status));
  const prepare = useEffectEvent(() => (liveCameraProps.codeKinds ? prepareCodeReading() : Promise.resolve()));

  useEffect(() => {
    let isMounted = true;
    report('PENDING_AUTHORIZATION');
    void Promise.all([
      askForPermission().catch(() => false),
      // Without its reader the camera still shows its picture.
      prepare().catch(() => undefined),
    ]).then(([isGranted]) => {
      if (isMounted) {
        setIsAuthorized(isGranted);
        report(isGranted ? 'READY' : 'NOT_AUTHORIZED');
      }
    });
    return () => {
      isMounted = false;
    };
  }, []);

  return isAuthorized ? <LiveCamera {...liveCameraProps} /> : null;
};

const LiveCamera = ({ ref, codeKinds, onCodeRead, ...settings }: Omit<CameraProps, 'onStatusChange'>) => {
  const view = useRef<CameraView>(null);
  const latestOnCodeRead = useRef(onCodeRead);

  useLayoutEffect(() => {
    latestOnCodeRead.current = onCodeRead;
  });

  useImperativeHandle(
    ref,
    () => ({
      takePicture: async ({ quality = 1 } = {}) => {
        // The browser would make a PNG, which knows no quality.
        const picture = await view.current?.takePictureAsync({ quality, imageType: 'jpg' });
        if (!picture) {
          throw new Error('The camera gave no picture.');
        }
        return picture;
      },
    }),
    [],
  );

  // The browser's reader keeps the first function that it was given.
  const handleCode = useCallback(
    ({ type, data }: { type: string; data: string }) => latestOnCodeRead.current?.({ kind: type, text: data }),
    [],
  );

  return (
    <CameraView
      facing="back"
      {...settings}
      ref={view}
      barcodeScannerSettings={codeKinds && { barcodeTypes: codeKinds }}
      onBarcodeScanned={codeKinds ? handleCode : undefined}
    />
  );
};

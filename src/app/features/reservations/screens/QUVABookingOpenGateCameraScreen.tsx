import { useCallback } from 'react';

import { GuidedQRCodeCamera } from '@/components/camera/GuidedQRCodeCamera';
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

  return <GuidedQRCodeCamera headerBarTitle={text('open_gate_dialog_title_label')} onQRCodeScan={readCode} />;
};

export default QUVABookingOpenGateCameraScreen;

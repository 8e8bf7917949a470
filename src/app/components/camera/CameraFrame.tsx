import { LinearGradient } from 'expo-linear-gradient';
import { useRef } from 'react';
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { HeaderBar } from '@/components/screen/HeaderBar';
import { ScreenStatusBar } from '@/components/screen/ScreenStatusBar';
import { Colors, ScreenColors } from '@/constants/Colors';
import { hideDialog, showRequiredCameraPermissionDialog } from '@/notices/dialogs';
import { Camera } from '@/platform/camera';
import type { CameraProps, CameraStatus } from '@/platform/camera';
import { useAppDispatch } from '@/store/hooks';

interface CameraFrameProps extends Omit<CameraProps, 'onStatusChange'> {
  isOn: boolean;
  headerBarTitle?: string;
  /** Leaves the screen; any open dialog is closed by then. */
  onLeave: () => void;
  /** Runs when the camera may not be used, in place of the dialog that says so and leaves. */
  onRefused?: () => void;
  /** Drawn over the picture and under the header. */
  children?: ReactNode;
}

/** Full-screen camera picture under a header; black while the camera is off or may not be used. */
export const CameraFrame = ({
  isOn,
  headerBarTitle = '',
  onLeave,
  onRefused,
  children,
  ...cameraProps
}: CameraFrameProps) => {
  const dispatch = useAppDispatch();
  const wasRefused = useRef(false);

  const leave = () => {
    dispatch(hideDialog());
    onLeave();
  };

  const updateCameraStatus = (status: CameraStatus) => {
    if (status === 'NOT_AUTHORIZED' && !wasRefused.current) {
      wasRefused.current = true;
      if (onRefused) onRefused();
      else dispatch(showRequiredCameraPermissionDialog(leave, leave));
    }
  };

  return (
    <View style={styles.screen}>
      <ScreenStatusBar />
      {isOn && <Camera mute style={styles.camera} {...cameraProps} onStatusChange={updateCameraStatus} />}
      <LinearGradient
        colors={[Colors.transparent, Colors.black]}
        style={[StyleSheet.absoluteFill, styles.gradient]}
        pointerEvents="none"
      />
      {children}
      <HeaderBar title={headerBarTitle} backgroundColor={ScreenColors.main} style={styles.header} onBackPress={leave} />
    </View>
  );
};

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: Colors.black },
  camera: { ...StyleSheet.absoluteFill },
  gradient: { opacity: 0.8 },
  header: { position: 'absolute', top: 0, right: 0, left: 0, borderBottomWidth: 0 },
});

/*
 * Sizes a frame by the window and draws its corners inside a box that keeps its room even when
 * nothing is shown.
 */
import { Dimensions, StyleSheet, View } from 'react-native';
import type { StyleProp, ViewStyle } from 'react-native';

import { MarkerCorners } from '@/components/camera/MarkerCorners';
import { Colors } from '@/constants/Colors';

/**
 * Read once when the module loads, so the sizes below don't follow a later turn or resize of the
 * window.
 */
const window = Dimensions.get('window');

/**
 * In a window of 400 by 800 the box is 320 by 120, and the corners get a width of 70 and a height
 * of 40.
 */
export const BASE_BAR_CODE_CAMERA_MARKER_WIDTH = window.width * 0.8;
export const BASE_BAR_CODE_CAMERA_MARKER_HEIGHT = window.height * 0.15;
export const BASE_BAR_CODE_CAMERA_MARKER_CORNER_SIZE = window.width * 0.1;

interface BaseBarCodeCameraMarkerProps {
  style?: StyleProp<ViewStyle>;
  /** False keeps the place and draws nothing. */
  show?: boolean;
}

/** Wide, low frame over the camera picture. */
export const BaseBarCodeCameraMarker = ({ style, show = true }: BaseBarCodeCameraMarkerProps) => (
  <View style={[styles.box, style]}>
    {show && (
      <MarkerCorners
        width={BASE_BAR_CODE_CAMERA_MARKER_CORNER_SIZE + 30}
        height={BASE_BAR_CODE_CAMERA_MARKER_CORNER_SIZE}
        stroke={4}
        color={Colors.white1}
        drop={5}
      />
    )}
  </View>
);

const styles = StyleSheet.create({
  box: {
    width: BASE_BAR_CODE_CAMERA_MARKER_WIDTH,
    height: BASE_BAR_CODE_CAMERA_MARKER_HEIGHT,
  },
});

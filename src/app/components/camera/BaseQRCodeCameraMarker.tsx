/*
 * A square box sized from the window's width, with corner brackets along its edges and, when there
 * is a text, a pill holding it on the lower edge. Both exported sizes come from one width, so
 * whatever is laid out with them stays in proportion to the frame.
 */
import { Dimensions, StyleSheet, View } from 'react-native';
import type { StyleProp, ViewStyle } from 'react-native';

import { MarkerCorners } from '@/components/camera/MarkerCorners';
import { AppText } from '@/components/text/AppText';
import { Colors } from '@/constants/Colors';
import { fonts } from '@/constants/fonts';

/**
 * Read once, when the module loads: a later rotation or resize leaves the sizes as they were.
 */
const windowWidth = Dimensions.get('window').width;

/**
 * In a window 400 wide the frame is 358.4 and a corner about 47.
 */
export const BASE_QR_CODE_CAMERA_MARKER_SIZE = windowWidth * 0.896;
export const BASE_QR_CODE_CAMERA_MARKER_CORNER_SIZE = windowWidth * (2 / 17);

interface BaseQRCodeCameraMarkerProps {
  style?: StyleProp<ViewStyle>;
  /** False keeps the place and draws nothing. */
  show?: boolean;
  /** Instruction on the frame's lower edge. */
  label?: string;
}

/** Square frame over the camera picture. */
export const BaseQRCodeCameraMarker = ({ style, show = true, label }: BaseQRCodeCameraMarkerProps) => (
  <View style={[styles.box, style]}>
    {show && (
      <MarkerCorners
        width={BASE_QR_CODE_CAMERA_MARKER_CORNER_SIZE}
        height={BASE_QR_CODE_CAMERA_MARKER_CORNER_SIZE}
        stroke={3}
        color={Colors.casablanca}
      />
    )}
    {show && !!label && (
      <View style={styles.labelHolder}>
        <View style={styles.pill}>
          <AppText style={styles.label} numberOfLines={2}>
            {label}
          </AppText>
        </View>
      </View>
    )}
  </View>
);

/**
 * The label hangs across the frame's lower edge: with a corner of 47, its holder reaches from 25
 * above the edge to 22 below, and the 45 high pill starts at the holder's top.
 */
const styles = StyleSheet.create({
  box: {
    width: BASE_QR_CODE_CAMERA_MARKER_SIZE,
    height: BASE_QR_CODE_CAMERA_MARKER_SIZE,
  },
  labelHolder: {
    position: 'absolute',
    right: 0,
    bottom: -22,
    left: 0,
    height: BASE_QR_CODE_CAMERA_MARKER_CORNER_SIZE,
    alignItems: 'center',
  },
  pill: {
    width: '65%',
    height: 45,
    borderRadius: 12,
    paddingHorizontal: 12,
    justifyContent: 'center',
    backgroundColor: Colors.casablanca,
  },
  label: {
    ...fonts.lato.semiBold,
    fontSize: 13,
    lineHeight: 15,
    textAlign: 'center',
  },
});

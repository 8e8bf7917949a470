import { StyleSheet, View } from 'react-native';

import { Colors } from '@/constants/Colors';

/** Darkens the picture below, so that texts on it can be read. */
export const ImageOverlay = ({ opacity = 0.25 }: { opacity?: number }) => (
  <View pointerEvents="none" style={[StyleSheet.absoluteFill, styles.shade, { opacity }]} />
);

const styles = StyleSheet.create({ shade: { backgroundColor: Colors.black } });

import { StyleSheet } from 'react-native';

import { Loading } from '@/components/loading/Loading';
import { hexToRgbA, ScreenColors } from '@/constants/Colors';
import { loadingPlaceholderStyle } from '@/constants/sizes';

/** Lies over what its visitor has just sent off, until the answer is there. */
export const BusyCover = ({ isBusy }: { isBusy: boolean }) => (
  <Loading show={isBusy} style={[loadingPlaceholderStyle, styles.cover]} handleAndroidBackPress />
);

const styles = StyleSheet.create({
  cover: { backgroundColor: hexToRgbA(ScreenColors.main, 0.7) },
});

import { StyleSheet, View } from 'react-native';

import { ActionBanner } from './ActionBanner';
import type { ActionBannerConfig } from './ActionBanner';

interface DoubleActionBannerProps {
  contentConfig: { banners?: ActionBannerConfig[] };
}

/** Two banners side by side; one that is not offered leaves the row to the other. */
export const DoubleActionBanner = ({ contentConfig: { banners = [] } }: DoubleActionBannerProps) =>
  banners.length < 2 ? null : (
    <View style={styles.row}>
      {banners.slice(0, 2).map((banner, index) => (
        <ActionBanner key={index} contentConfig={banner} mini style={styles.half} />
      ))}
    </View>
  );

const styles = StyleSheet.create({
  row: { flexDirection: 'row', marginHorizontal: 8 },
  half: { flex: 1 },
});

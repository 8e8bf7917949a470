import { StyleSheet, View } from 'react-native';

import { AppImage } from '@/components/image/AppImage';
import { Colors } from '@/constants/Colors';
import { SIDE_MARGIN } from '@/constants/spacing';

interface StorePageHeaderProps {
  logo?: string;
  /** A picture of the store; without one its logo stands in, blurred. */
  featuredImage?: string;
}

/** The store's picture with its logo on the lower edge. */
export const StorePageHeader = ({ logo, featuredImage }: StorePageHeaderProps) => (
  <View style={styles.header}>
    <AppImage
      blurRadius={featuredImage ? 0 : 4}
      fit="cover"
      source={featuredImage ?? logo}
      style={StyleSheet.absoluteFill}
    />
    <View style={styles.logoBox}>
      <AppImage source={logo} style={styles.logo} />
    </View>
  </View>
);

const logoSize = 48;

const styles = StyleSheet.create({
  header: { height: 132, backgroundColor: Colors.gray10 },
  logoBox: {
    position: 'absolute',
    bottom: -logoSize / 2,
    left: SIDE_MARGIN,
    borderRadius: 4,
    backgroundColor: Colors.white1,
    outlineWidth: 1,
    outlineColor: Colors.gray20,
    outlineStyle: 'solid',
  },
  logo: { width: logoSize, height: logoSize, borderRadius: 4 },
});

/*
 * Shows a logo in a square grey box, taking the centre's logo from the store when the receipt
 * brings none.
 */
import { StyleSheet, View } from 'react-native';

import { AppImage } from '@/components/image/AppImage';
import { Colors } from '@/constants/Colors';
import { useAppSelector } from '@/store/hooks';
import { NavSelectors } from '@/store/nav/navSlice';

/** The store's logo; without one, smaller, the centre's own. */
export const ReceiptLogo = ({ storeLogo }: { storeLogo?: string }) => {
  const centreLogo = useAppSelector(NavSelectors.mainHeaderLogoUrl);
  // An empty address counts as none, which ?? would let through.
  const uri = storeLogo || centreLogo;

  // With neither logo the empty box remains, so texts beside it keep their place.
  return (
    <View style={styles.box}>
      {!!uri && <AppImage source={{ uri }} style={storeLogo ? styles.logo : styles.centreLogo} />}
    </View>
  );
};

const styles = StyleSheet.create({
  box: {
    width: 48,
    height: 48,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 8,
    overflow: 'hidden',
    backgroundColor: Colors.gray10,
  },
  logo: { width: 48, height: 48 },
  centreLogo: { width: 36, height: 36 },
});

import { StyleSheet, TouchableOpacity, useWindowDimensions } from 'react-native';

import { AppImage } from '@/components/image/AppImage';
import { usePictureRatio } from '@/components/image/usePictureRatio';
import { useStorageUrl } from '@/components/image/useStorageUrl';
import { defaultActionButtonActiveOpacity } from '@/constants/sizes';
import { navigateRovantaLandingPage } from '@/navigation/navigate';
import { useText } from '@/services/useText';
import { ConfigSelectors } from '@/store/config/configSlice';
import { useAppSelector } from '@/store/hooks';
import { UserSelectors } from '@/store/user/userSlice';

const picturePath = 'public/assets/banner_rovanta.png';

/** Offers the retail card to whom has none yet. */
export const RetailCardBanner = () => {
  const text = useText();
  const { width } = useWindowDimensions();
  const isOffered = useAppSelector(ConfigSelectors.footfallConfig)?.show_rovanta_feature === true;
  const hasCard = useAppSelector((state) => Boolean(UserSelectors.user(state)?.associatedRovantaCardNumber));
  const isShown = isOffered && !hasCard;
  const url = useStorageUrl(isShown ? picturePath : undefined);
  const height = (width - 32) * usePictureRatio(url);

  if (!isShown || height === 0) return null;
  return (
    <TouchableOpacity
      accessibilityRole="button"
      accessibilityLabel={text('main_menu_screen_my_account_sub_item_associate_card_label')}
      activeOpacity={defaultActionButtonActiveOpacity}
      onPress={() => navigateRovantaLandingPage()}
      style={styles.banner}
    >
      <AppImage source={url} style={{ width, height }} />
    </TouchableOpacity>
  );
};

const styles = StyleSheet.create({
  banner: { marginVertical: 16 },
});

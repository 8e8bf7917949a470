/*
 * Shows a gradient row that opens the bottom sheet of active services, as long as
 * useHasActiveServices says so. The row's look and press handling are left to GradientBannerRow;
 * this component supplies icons, label and action. Pressing only dispatches to the store and does
 * not navigate.
 */
import { StyleSheet } from 'react-native';

import { AppImage } from '@/components/image/AppImage';
import { Colors } from '@/constants/Colors';
import { Images } from '@/constants/Images';
import { commonStyles } from '@/constants/banner';
import { useHasActiveServices } from '@/features/reservations/useHasActiveServices';
import { useText } from '@/services/useText';
import { BottomSheetActions } from '@/store/bottomSheet/bottomSheetSlice';
import { useAppDispatch } from '@/store/hooks';

import { GradientBannerRow } from '../banners/GradientBannerRow';

/** Opens the sheet of what the visitor has under way, where the app offers one. */
export const ActiveServicesBanner = () => {
  const dispatch = useAppDispatch();
  const text = useText();
  const hasActiveServices = useHasActiveServices();

  // When the hook gives false, that value is returned and React draws nothing, so no empty row is
  // left in the list.
  return (
    hasActiveServices && (
      <GradientBannerRow
        arrow={<AppImage source={Images.icArrowNext} style={commonStyles.arrowIcon} tintColor={Colors.white1} />}
        icon={<AppImage source={Images.icActiveServicesBanner} style={styles.icon} tintColor={Colors.white1} />}
        label={text('active_services_banner_title_label')}
        labelStyle={styles.label}
        onPress={() => dispatch(BottomSheetActions.showActiveServicesBottomSheet())}
      />
    )
  );
};

/**
 * Only the icon's size and the label's font size are set here; the arrow takes its style from the
 * shared banner styles.
 */
const styles = StyleSheet.create({ icon: { width: 32, height: 32 }, label: { fontSize: 15 } });

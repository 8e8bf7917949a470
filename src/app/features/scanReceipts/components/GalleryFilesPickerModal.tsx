/*
 * Shows two tiles of equal width side by side, one for the gallery and one for files. It picks
 * nothing itself and keeps no state: a press goes straight to the callback of the parent, which
 * also has to close whatever holds this row.
 */
import { type ImageRequireSource, StyleSheet, useWindowDimensions, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { PressArea } from '@/components/buttons/PressArea';
import { AppImage } from '@/components/image/AppImage';
import { useUnseenTitle } from '@/components/overlay/headings';
import { AppText } from '@/components/text/AppText';
import { Colors, ScreenColors } from '@/constants/Colors';
import { Images } from '@/constants/Images';
import { gaps } from '@/constants/spacing';
import { textStyles } from '@/constants/textStyles';
import { useText } from '@/services/useText';

interface GalleryFilesPickerModalProps {
  onGalleryPress: () => void;
  onFilesPress: () => void;
}

/** Where a receipt that is no new photograph comes from. */
export const GalleryFilesPickerModal = ({ onGalleryPress, onFilesPress }: GalleryFilesPickerModalProps) => {
  const text = useText();
  const { width } = useWindowDimensions();
  const { bottom } = useSafeAreaInsets();
  // The row shows no heading, so the title is handed over here.
  useUnseenTitle(text('scan_receipts_screen_header_label'));

  // The 48 is the padding of 16 at both sides plus 16 between the tiles. On a window 360 wide each
  // tile gets (360 - 48) / 2 = 156, and space-between leaves the 16 in the middle. Change it
  // together with paddingHorizontal.
  const renderSource = (icon: ImageRequireSource, label: string, onPress: () => void) => (
    <PressArea onPress={onPress} style={[styles.source, { width: (width - 48) / 2 }]}>
      <AppImage source={icon} style={styles.icon} tintColor={Colors.gray100} />
      <AppText style={styles.label}>{label}</AppText>
    </PressArea>
  );

  // The inset keeps the tiles clear of the system's bar at the bottom; 10 remain where there is
  // none.
  return (
    <View style={[styles.row, { paddingBottom: bottom + 10 }]}>
      {renderSource(Images.icFileUpload, text('media_picker_modal_gallery_button'), onGalleryPress)}
      {renderSource(Images.icFolder, text('media_picker_modal_files_button'), onFilesPress)}
    </View>
  );
};

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    justifyContent: 'space-between',
    paddingHorizontal: 16,
    paddingTop: gaps.normal,
    backgroundColor: ScreenColors.main,
  },
  source: {
    alignItems: 'center',
    gap: gaps.tight,
    paddingVertical: gaps.wide,
    borderWidth: 1,
    borderRadius: 8,
    borderColor: Colors.gray20,
  },
  icon: { width: 28, height: 28 },
  label: { ...textStyles.name },
});

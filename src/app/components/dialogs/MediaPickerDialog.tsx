import { type ImageRequireSource, StyleSheet, TouchableOpacity, View } from 'react-native';

import { AppImage } from '@/components/image/AppImage';
import { useNoticeProps } from '@/components/overlay/useNoticeProps';
import { AppText } from '@/components/text/AppText';
import { Colors } from '@/constants/Colors';
import { fonts } from '@/constants/fonts';
import { Images } from '@/constants/Images';
import { defaultActionButtonActiveOpacity } from '@/constants/sizes';
import type { MediaPickerDialogProps } from '@/notices/dialogProps';
import { openCamera, pickMediaFromGallery } from '@/notices/mediaPickers';
import { useText } from '@/services/useText';
import { useAppDispatch } from '@/store/hooks';

import { BaseDialog } from './BaseDialog';

const SourceRow = ({ icon, label, onPress }: { icon: ImageRequireSource; label: string; onPress: () => void }) => (
  <TouchableOpacity
    style={styles.row}
    activeOpacity={defaultActionButtonActiveOpacity}
    onPress={onPress}
    accessibilityRole="button"
  >
    <AppImage source={icon} style={styles.icon} tintColor={Colors.gray100} />
    <AppText style={styles.label} numberOfLines={1}>
      {label}
    </AppText>
  </TouchableOpacity>
);

/** Offers the camera and the photo library; what follows a pick is the caller's. */
export const MediaPickerDialog = () => {
  const dispatch = useAppDispatch();
  const text = useText();
  const { onMediaSelected, onDismiss } = useNoticeProps<MediaPickerDialogProps>();
  const handlePicked = (uri: string) => onMediaSelected?.(uri);

  return (
    <BaseDialog onClosePress={onDismiss}>
      <View style={styles.rows}>
        <SourceRow
          icon={Images.icMediaPickerPhoto}
          label={text('media_picker_dialog_photo_button')}
          onPress={() => dispatch(openCamera('photo', handlePicked))}
        />
        <SourceRow
          icon={Images.icMediaPickerGallery}
          label={text('media_picker_dialog_gallery_button')}
          onPress={() => dispatch(pickMediaFromGallery('photo', undefined, handlePicked))}
        />
      </View>
    </BaseDialog>
  );
};

const styles = StyleSheet.create({
  rows: {
    gap: 12,
  },
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    height: 60,
    paddingHorizontal: 20,
    borderWidth: 1,
    borderRadius: 3,
    borderColor: Colors.gray30,
  },
  icon: {
    width: 28,
    height: 22,
  },
  label: {
    ...fonts.lato.bold,
    flex: 1,
    marginLeft: 20,
    fontSize: 17,
    color: Colors.gray100,
  },
});

/*
 * Offers two rows, one for the camera and one for the gallery, each of which dispatches its own
 * picker action. Both actions ask for 'photo' and get the same callback, so the caller receives a
 * URI without learning which source it came from. The dialog keeps no state of its own.
 */
import { type ImageRequireSource, StyleSheet, View } from 'react-native';

import { PressArea } from '@/components/buttons/PressArea';
import { AppImage } from '@/components/image/AppImage';
import { useNoticeProps } from '@/components/overlay/useNoticeProps';
import { AppText } from '@/components/text/AppText';
import { Colors } from '@/constants/Colors';
import { Images } from '@/constants/Images';
import { textStyles } from '@/constants/textStyles';
import type { MediaPickerDialogProps } from '@/notices/dialogProps';
import { openCamera, pickMediaFromGallery } from '@/notices/mediaPickers';
import { useText } from '@/services/useText';
import { useAppDispatch } from '@/store/hooks';

import { BaseDialog } from './BaseDialog';

/**
 * The label takes the width that the icon leaves and is cut to one line, because the row has a
 * fixed height of 60.
 */
const SourceRow = ({ icon, label, onPress }: { icon: ImageRequireSource; label: string; onPress: () => void }) => (
  <PressArea style={styles.row} onPress={onPress}>
    <AppImage source={icon} style={styles.icon} tintColor={Colors.gray100} />
    <AppText style={styles.label} numberOfLines={1}>
      {label}
    </AppText>
  </PressArea>
);

/** Offers the camera and the photo library; what follows a pick is the caller's. */
export const MediaPickerDialog = () => {
  const dispatch = useAppDispatch();
  const text = useText();
  const { onMediaSelected, onDismiss } = useNoticeProps<MediaPickerDialogProps>();
  // The caller's callback may be absent, in which case a picked URI is dropped silently. Wrapping
  // it also means that the URI is the one argument passed on.
  const handlePicked = (uri: string) => onMediaSelected?.(uri);

  // Neither row calls onDismiss; here it is tied to the close press alone, so a pick does not by
  // itself report a dismissal.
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
    ...textStyles.subject,
    flex: 1,
    marginLeft: 20,
  },
});

import { documentPicker } from '@/platform/documentPicker';
import { mediaPicker, type MediaPickerOutcome, type MediaType } from '@/platform/mediaPicker';
import { mediaPickerPermissions } from '@/platform/mediaPickerPermissions';
import type { StoreTask } from '@/store/appStore';

import {
  showGenericErrorDialog,
  showRequiredCameraPermissionDialog,
  showRequiredStoragePermissionDialog,
} from './dialogs';

type OnPicked = (uri: string) => void;

/** Asks, opens the picker and answers how it ended: with the first item's location, a dialog, or nothing. */
const pickMedia =
  (
    requestPermission: () => Promise<boolean>,
    open: () => Promise<MediaPickerOutcome>,
    showPermissionDialog: () => StoreTask<void>,
    onPicked: OnPicked,
  ): StoreTask<Promise<void>> =>
  async (dispatch) => {
    if (!(await requestPermission())) {
      dispatch(showPermissionDialog());
      return;
    }
    const { assets, didCancel, errorCode } = await open();
    const uri = assets?.[0]?.uri;
    if (uri) {
      onPicked(uri);
    } else if (errorCode === 'permission') {
      dispatch(showPermissionDialog());
    } else if (!didCancel) {
      dispatch(showGenericErrorDialog());
    }
  };

/** Takes one photo with the camera. */
export const openCamera = (mediaType: MediaType, onPicked: OnPicked): StoreTask<Promise<void>> =>
  pickMedia(
    mediaPickerPermissions.requestCamera,
    () => mediaPicker.openCamera({ mediaType }),
    showRequiredCameraPermissionDialog,
    onPicked,
  );

/** Picks one picture from the photo library; `quality` is a compression factor from 0 to 1. */
export const pickMediaFromGallery = (
  mediaType: MediaType,
  quality: number | undefined,
  onPicked: OnPicked,
): StoreTask<Promise<void>> =>
  pickMedia(
    mediaPickerPermissions.requestLibrary,
    () => mediaPicker.openLibrary({ mediaType, quality }),
    showRequiredStoragePermissionDialog,
    onPicked,
  );

/** Picks one file of any type; a visitor who leaves without one, and any failure, end it silently. */
export const handlePickFileOrPhoto = async (onPicked: (uri: string, type?: string) => void): Promise<void> => {
  const document = await documentPicker.pick().catch(() => undefined);
  if (document) {
    onPicked(document.copyUri ?? document.uri, document.type);
  }
};

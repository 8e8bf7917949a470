import {
  type ImagePickerOptions,
  type ImagePickerResult,
  launchCameraAsync,
  launchImageLibraryAsync,
  type MediaType as PickerMediaType,
  requestCameraPermissionsAsync,
  UIImagePickerPreferredAssetRepresentationMode,
} from 'expo-image-picker';
import { Platform } from 'react-native';

export type MediaType = 'photo' | 'video' | 'mixed';

export interface MediaPickerOutcome {
  assets?: { uri?: string }[];
  didCancel?: boolean;
  /** "permission" when the system refused; any other text for another failure. */
  errorCode?: string;
}

const pickerMediaTypes: Record<MediaType, PickerMediaType[]> = {
  photo: ['images'],
  video: ['videos'],
  mixed: ['images', 'videos'],
};

const run = async (open: () => Promise<ImagePickerResult>): Promise<MediaPickerOutcome> => {
  try {
    const result = await open();
    return result.canceled ? { didCancel: true } : { assets: result.assets };
  } catch (error) {
    const code = String((error as { code?: unknown } | null)?.code ?? 'others');
    return { errorCode: /permission/i.test(code) ? 'permission' : code };
  }
};

export const mediaPicker = {
  openCamera: async ({ mediaType }: { mediaType: MediaType }): Promise<MediaPickerOutcome> => {
    // Here iOS's own question comes up; Android has asked before.
    if (Platform.OS === 'ios' && !(await requestCameraPermissionsAsync()).granted) {
      return { errorCode: 'permission' };
    }
    return run(() => launchCameraAsync({ mediaTypes: pickerMediaTypes[mediaType] }));
  },
  /** `quality` is a compression factor from 0 to 1; without it the library's own holds. */
  openLibrary: ({ mediaType, quality }: { mediaType: MediaType; quality?: number }): Promise<MediaPickerOutcome> => {
    const options: ImagePickerOptions = {
      mediaTypes: pickerMediaTypes[mediaType],
      // Otherwise an iPhone gives its HEIC file as it is, in full size.
      preferredAssetRepresentationMode: UIImagePickerPreferredAssetRepresentationMode.Compatible,
    };
    return run(() => launchImageLibraryAsync(quality === undefined ? options : { ...options, quality }));
  },
};

import { type Permission, PermissionsAndroid, Platform } from 'react-native';

const request = async (permission: Permission): Promise<boolean> =>
  Platform.OS !== 'android' || (await PermissionsAndroid.request(permission)) === PermissionsAndroid.RESULTS.GRANTED;

/** Android asks before the camera or the library opens; iOS asks when it opens them. */
export const mediaPickerPermissions = {
  requestCamera: (): Promise<boolean> => request(PermissionsAndroid.PERMISSIONS.CAMERA),
  requestLibrary: (): Promise<boolean> =>
    request(
      Number(Platform.Version) >= 33
        ? PermissionsAndroid.PERMISSIONS.READ_MEDIA_IMAGES
        : PermissionsAndroid.PERMISSIONS.READ_EXTERNAL_STORAGE,
    ),
};

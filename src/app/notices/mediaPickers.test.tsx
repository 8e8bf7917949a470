/*
 * Drives the camera, gallery and file pickers with both Expo modules mocked, and reads the outcome
 * from two places: the calls of `onPicked` and the title of the dialog in the real store. The
 * translations are set to short words, so a title tells which error opener ran. The camera and
 * gallery pickers are store tasks and go through `dispatch`, while the file picker is called
 * directly.
 */
import * as DocumentPicker from 'expo-document-picker';
import * as ImagePicker from 'expo-image-picker';
import { PermissionsAndroid, Platform } from 'react-native';

import { handlePickFileOrPhoto, openCamera, pickMediaFromGallery } from '@/notices/mediaPickers';
import { appStore } from '@/store/appStore';
import { ConfigActions } from '@/store/config/configSlice';
import { DialogActions, DialogSelectors } from '@/store/dialog/dialogSlice';

jest.mock('expo-image-picker');
jest.mock('expo-document-picker');

const picker = jest.mocked(ImagePicker);
const documents = jest.mocked(DocumentPicker);
const onPicked = jest.fn();
/**
 * Undefined when no dialog is shown, which is how the tests recognise a silent ending.
 */
const shownTitle = () => (DialogSelectors.dialogProps(appStore.getState()) as { title?: string } | undefined)?.title;

/**
 * Answers both ways of asking, the Android request and Expo's camera request, so that a test need
 * not know which one a picker uses.
 */
const answerPermission = (answer: 'granted' | 'denied') => {
  jest.spyOn(PermissionsAndroid, 'request').mockResolvedValue(answer);
  picker.requestCameraPermissionsAsync.mockResolvedValue({ granted: answer === 'granted' } as never);
};

/**
 * A refusal is recognised by its code; the error has no message.
 */
const refusal = Object.assign(new Error(), { code: 'ERR_USER_REJECTED_PERMISSIONS' });
/**
 * Without arguments it gives a result that was not cancelled and yet has no assets; with undefined
 * it gives one asset that lacks a location.
 */
const picked = (...uris: (string | undefined)[]) =>
  ({ canceled: false, assets: uris.map((uri) => ({ uri })) }) as never;

beforeEach(() => {
  // Also drops the mocked answers, so the permission has to be granted again afterwards.
  jest.resetAllMocks();
  answerPermission('granted');
  appStore.dispatch(DialogActions.hideDialog());
  appStore.dispatch(
    ConfigActions.setFirebaseConfig({
      translations: {
        generic_error_dialog_title_label: 'error',
        required_camera_permission_dialog_title_label: 'camera',
        required_storage_permission_dialog_title_label: 'storage',
      },
    }),
  );
});

// Each row holds what the picker returns or throws, the location expected and the kind of dialog
// expected. Both pickers go through every row.
test.each([
  ['the first of several pictures is taken', picked('file://one', 'file://two'), 'file://one', undefined],
  ['leaving the picker does nothing', { canceled: true, assets: null }, undefined, undefined],
  ['a picture without a place is an error', picked(undefined), undefined, 'error'],
  ['no picture at all is an error', picked(), undefined, 'error'],
  ['a refusal of the picker asks for the permission', refusal, undefined, 'permission'],
  ['any other failure is an error', new Error('broken'), undefined, 'error'],
])('%s', async (_name, result, uri, dialog) => {
  const pickers = [
    { open: picker.launchCameraAsync, pick: openCamera('photo', onPicked), permission: 'camera' },
    { open: picker.launchImageLibraryAsync, pick: pickMediaFromGallery('photo', 0.1, onPicked), permission: 'storage' },
  ];
  // One after the other, since both report to the same mock and the same dialog.
  for (const { open, pick, permission } of pickers) {
    // Otherwise the camera's call would be counted for the gallery as well.
    onPicked.mockClear();
    open.mockImplementation(async () => {
      // Rows with an error stand for a picker that rejects, the others for one that resolves.
      if (result instanceof Error) throw result;
      return result as never;
    });
    await appStore.dispatch(pick);
    expect(onPicked.mock.calls).toEqual(uri ? [[uri]] : []);
    // For the refusal this expects `camera` after the first picker and `storage` after the second;
    // an `error` row expects the same title from both.
    expect(shownTitle()).toBe(dialog === 'permission' ? permission : dialog);
  }
});

test('without the permission the camera stays closed', async () => {
  answerPermission('denied');
  await appStore.dispatch(openCamera('photo', onPicked));
  expect(shownTitle()).toBe('camera');
  expect(picker.launchCameraAsync).not.toHaveBeenCalled();
});

// The permission depends on the Android version, so these cases have no meaning on another
// platform.
if (Platform.OS === 'android') {
  test.each([
    [32, PermissionsAndroid.PERMISSIONS.READ_EXTERNAL_STORAGE],
    [33, PermissionsAndroid.PERMISSIONS.READ_MEDIA_IMAGES],
  ])('Android %i asks for the one permission that it has for pictures', async (version, permission) => {
    // Denying keeps the picker shut, so the request is the only thing left to observe.
    answerPermission('denied');
    jest.spyOn(Platform, 'Version', 'get').mockReturnValue(version);
    await appStore.dispatch(pickMediaFromGallery('photo', undefined, onPicked));
    // Exactly one request with one argument: 32 asks for the older storage permission alone, 33
    // for the images permission alone.
    expect(jest.mocked(PermissionsAndroid.request).mock.calls).toEqual([[permission]]);
    expect(shownTitle()).toBe('storage');
    expect(picker.launchImageLibraryAsync).not.toHaveBeenCalled();
  });
}

test('a file that cannot be copied is given by its own place; a failing picker ends silently', async () => {
  // Answers a single call; the later calls below get their own answers.
  documents.getDocumentAsync.mockResolvedValueOnce({
    canceled: false,
    assets: [{ uri: 'content://bill', name: 'bill.pdf', mimeType: 'application/pdf', lastModified: 0 }],
  });
  await handlePickFileOrPhoto(onPicked);
  expect(onPicked).toHaveBeenCalledWith('content://bill', 'application/pdf');

  documents.getDocumentAsync.mockRejectedValueOnce(new Error('broken'));
  await handlePickFileOrPhoto(onPicked);
  documents.getDocumentAsync.mockResolvedValueOnce({ canceled: true, assets: null });
  await handlePickFileOrPhoto(onPicked);
  // Still the one call from the first file, so neither the failure nor the cancelled picker
  // reported anything.
  expect(onPicked).toHaveBeenCalledTimes(1);
  expect(shownTitle()).toBeUndefined();
});

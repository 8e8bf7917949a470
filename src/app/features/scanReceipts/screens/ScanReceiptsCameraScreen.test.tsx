/*
 * Checks what becomes of a photograph that arrives late and of one that arrives in time. The
 * camera is replaced by one whose pictures stay pending until the test resolves them, which lets
 * it navigate away between the press and the picture.
 */
import { act, fireEvent, screen } from '@testing-library/react-native';

import { openScreen } from '~/src/testing/openScreen';
import { navigateMain, navigateScanReceiptsCamera } from '@/navigation/navigate';
import { navigationService } from '@/navigation/navigationService';

import ScanReceiptsCameraScreen from './ScanReceiptsCameraScreen';

/**
 * Holds the resolver of each requested picture, in order of the presses. The "mock" prefix is
 * needed, as Jest lets a mock factory refer to outer variables only with such names.
 */
const mockPictures: ((picture: object) => void)[] = [];
jest.mock('expo-camera', () => {
  // Required inside the factory, because Jest hoists the mock above the imports.
  const React = jest.requireActual('react');
  return {
    Camera: { getCameraPermissionsAsync: async () => ({ granted: true }) },
    CameraView: ({ ref }: { ref: React.Ref<object> }) => {
      // Puts takePictureAsync on the ref, where the real component has its method.
      React.useImperativeHandle(ref, () => ({
        takePictureAsync: () => new Promise((resolve) => mockPictures.push(resolve)),
      }));
      return null;
    },
  };
});

it('hands a photograph to the form, but not when the visitor has left before it was there', async () => {
  await openScreen({ ScanReceiptsCamera: ScanReceiptsCameraScreen }, () => navigateScanReceiptsCamera({}));
  await fireEvent.press(screen.getByTestId('shutter'));
  // Leaves while the first picture is still pending; resolving it afterwards must not open the
  // form.
  await act(async () => navigateMain());
  await act(async () => mockPictures[0]({ uri: 'file:///left.jpg' }));
  expect(navigationService.getCurrentRoute()?.name).toBe('Main');

  await act(async () => navigateScanReceiptsCamera({}));
  await fireEvent.press(screen.getByTestId('shutter'));
  // Index 1 is the second press: the array is not emptied between the two halves.
  await act(async () => mockPictures[1]({ uri: 'file:///receipt.jpg' }));
  expect(navigationService.getCurrentRoute()).toMatchObject({
    name: 'ScanReceiptsForm',
    params: { pictureUri: 'file:///receipt.jpg' },
  });
});

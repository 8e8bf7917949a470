import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { Camera } from 'expo-camera';
import { Provider } from 'react-redux';

import { BaseCamera } from '@/components/camera/BaseCamera';
import { BaseQRCodeCamera } from '@/components/camera/BaseQRCodeCamera';
import { navigationService } from '@/navigation/navigationService';
import { appStore } from '@/store/appStore';
import { DialogSelectors } from '@/store/dialog/dialogSlice';

// The permission at hand is missing throughout, which leaves the outcome to the answer given to
// the request.
jest.mock('expo-camera', () => {
  const { View } = jest.requireActual('react-native');
  const React = jest.requireActual('react');
  return {
    Camera: {
      getCameraPermissionsAsync: async () => ({ granted: false }),
      requestCameraPermissionsAsync: jest.fn(),
    },
    // Keeps the props it gets, so that a test can fire the scan handler on the view by hand.
    CameraView: (props: object) => React.createElement(View, { ...props, testID: 'picture' }),
  };
});

const answerPermission = (granted: boolean) =>
  jest.mocked(Camera.requestCameraPermissionsAsync).mockResolvedValue({ granted } as never);
/**
 * The async form also lets pending promises, such as the permission answer, settle between timers.
 */
const wait = (milliseconds: number) => act(async () => jest.advanceTimersByTimeAsync(milliseconds));
const picture = () => screen.queryByTestId('picture');
const isDialogOpen = () => DialogSelectors.isShowingDialog(appStore.getState());

beforeEach(() => {
  jest.useFakeTimers();
  answerPermission(true);
});
afterEach(() => jest.useRealTimers());

it('starts 750 ms after the screen shows, and passes a code on at most once in 1500 ms', async () => {
  const onQRCodeScan = jest.fn();
  await render(
    <Provider store={appStore}>
      <BaseQRCodeCamera onQRCodeScan={onQRCodeScan} />
    </Provider>,
  );
  // Stops 10 ms short of the delay of 750; the next 20 ms carry the clock to 760.
  await wait(740);
  expect(picture()).toBeNull();
  await wait(20);

  const read = (data: string) => fireEvent(picture()!, 'barcodeScanned', { type: 'qr', data });
  await read('gate 1');
  // 1400 ms after the first read the second is dropped, and being dropped it does not restart the
  // pause. 100 ms more make 1500, which is enough; the same text counts again, since the limit
  // goes by time and not by content.
  await wait(1400);
  await read('gate 2');
  expect(onQRCodeScan.mock.calls).toEqual([['gate 1']]);
  await wait(100);
  await read('gate 1');
  expect(onQRCodeScan.mock.calls).toEqual([['gate 1'], ['gate 1']]);
});

it('never starts on a screen that is left before', async () => {
  const { unmount } = await render(
    <Provider store={appStore}>
      <BaseQRCodeCamera onQRCodeScan={jest.fn()} />
    </Provider>,
  );
  // Leaves 50 ms before the start, while the timer is still pending; unmounting has to clear it.
  await wait(700);
  await unmount();
  // Forgets the calls recorded so far but keeps the prepared answer.
  jest.mocked(Camera.requestCameraPermissionsAsync).mockClear();
  await wait(1000);
  expect(Camera.requestCameraPermissionsAsync).not.toHaveBeenCalled();
});

it('tells a refused permission once, and leaves the screen with the dialog closed', async () => {
  answerPermission(false);
  // Checks at the moment of the call that the dialog is already closed; a check afterwards would
  // miss a wrong order.
  const goBack = jest.spyOn(navigationService, 'goBack').mockImplementation(() => expect(isDialogOpen()).toBe(false));
  const camera = (isOn: boolean) => (
    <Provider store={appStore}>
      <BaseCamera overrideRenderCamera={isOn} />
    </Provider>
  );
  const { rerender, unmount } = await render(camera(true));
  await wait(10);
  expect(isDialogOpen()).toBe(true);
  await fireEvent.press(screen.getByTestId('header-back'));
  expect(isDialogOpen()).toBe(false);

  // Off and on again without unmounting: the refusal was already told, so no second dialog may
  // open.
  await rerender(camera(false));
  await rerender(camera(true));
  await wait(10);
  expect(isDialogOpen()).toBe(false);
  await unmount();

  await render(
    <Provider store={appStore}>
      <BaseQRCodeCamera onQRCodeScan={jest.fn()} />
    </Provider>,
  );
  await wait(760);
  const { onActionButtonPress } = DialogSelectors.dialogProps(appStore.getState()) as {
    onActionButtonPress: () => void;
  };
  await act(async () => onActionButtonPress());
  // The count spans the whole test, the header press above included.
  expect(goBack).toHaveBeenCalledTimes(1);
});

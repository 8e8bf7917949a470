/*
 * Renders overlays through the real host and checks the drawing order, who gets the back button,
 * which navigation the content sees, where failures and the focus go, and what happens when
 * screens change. An `Overlay` hands its content to the registry and the host draws it, so its
 * place in the JSX does not decide where it appears. Cases open and close overlays by rendering
 * `app` again with other flags, or cover them by moving a navigation container.
 */
import { createNavigationContainerRef, NavigationContainer, useRoute } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { act, render, screen } from '@testing-library/react-native';
import { Component, type ReactNode } from 'react';
import { AccessibilityInfo, type GestureResponderEvent, type HostInstance, Text, View } from 'react-native';

import { DialogBox } from '@/components/overlay/DialogBox';
import { Overlay } from '@/components/overlay/Overlay';
import { OverlayHost } from '@/components/overlay/OverlayHost';
import { AndroidBackHandlerWithoutNavigationListener } from '@/components/screen/AndroidBackHandlerWithoutNavigationListener';
import { AppText } from '@/components/text/AppText';
import { backButton } from '@/platform/backButton';
import { focus } from '@/platform/focus';

/**
 * Hidden elements are included because covered layers would otherwise be left out. The texts come
 * in tree order, so the last one lies on top.
 */
const drawnTexts = () => screen.getAllByText(/./, { includeHiddenElements: true }).map((text) => text.props.children);

describe('OverlayHost', () => {
  // Runs after a failed case too, so the spies on `console.error` and `sendAccessibilityEvent` do
  // not leak into the next one.
  afterEach(() => jest.restoreAllMocks());

  it('draws the overlay that was opened last on top, notices under all and loading above all', async () => {
    // The JSX order is nearly the reverse of the expected one, so a host that drew overlays where
    // they are written would fail.
    const app = (open: Partial<Record<'loading' | 'sheet' | 'dialog' | 'notice', boolean>>, isSheetClosing = false) => (
      <OverlayHost>
        {open.loading && (
          <Overlay level="loading">
            <Text>loading</Text>
          </Overlay>
        )}
        {open.dialog && (
          <Overlay>
            <Text>dialog</Text>
          </Overlay>
        )}
        {open.sheet && (
          <Overlay isOpen={!isSheetClosing}>
            <Text>sheet</Text>
          </Overlay>
        )}
        {open.notice && (
          <Overlay level="notice">
            <Text>notice</Text>
          </Overlay>
        )}
        <Text>screen</Text>
      </OverlayHost>
    );
    // Loading opens before the dialog and the notice opens last, yet they end up at the top and
    // the bottom: the level is compared first, and the order of opening only within a level.
    const { rerender } = await render(app({ loading: true, sheet: true }));
    await rerender(app({ loading: true, sheet: true, dialog: true }));
    await rerender(app({ loading: true, sheet: true, dialog: true, notice: true }));
    expect(drawnTexts()).toEqual(['screen', 'notice', 'sheet', 'dialog', 'loading']);
    // This query skips hidden elements, so null means that the screen is out of reach, though
    // still drawn.
    expect(screen.queryByText('screen')).toBeNull();

    // Opened again before it had gone, the sheet comes to the top.
    await rerender(app({ sheet: true, dialog: true }, true));
    // A closing sheet keeps its opening number and so its place under the dialog.
    expect(drawnTexts()).toEqual(['screen', 'sheet', 'dialog']);
    await rerender(app({ sheet: true, dialog: true }));
    expect(drawnTexts()).toEqual(['screen', 'dialog', 'sheet']);
  });

  it('asks the overlays for the back button from the top down, and never what an open one covers', async () => {
    const asked: string[] = [];
    const Handler = ({ name, answer }: { name: string; answer: boolean }) => (
      <AndroidBackHandlerWithoutNavigationListener
        onBackPress={() => {
          // Noted before answering, so a handler that declines the press is listed too.
          asked.push(name);
          return answer;
        }}
      />
    );
    const app = (hasDialog: boolean, isSheetOpen = true) => (
      <OverlayHost>
        {hasDialog && (
          <Overlay>
            <Handler name="dialog" answer />
          </Overlay>
        )}
        <Overlay isOpen={isSheetOpen}>
          <Handler name="sheet" answer={false} />
        </Overlay>
        <Overlay level="notice">
          <Handler name="notice" answer={false} />
        </Overlay>
        <Handler name="screen" answer />
      </OverlayHost>
    );
    // The dialog comes in a second render to be opened after the sheet. Mounted together, the
    // sheet would register later and lie on top.
    const { rerender } = await render(app(false));
    await rerender(app(true));
    const press = async () => {
      // Emptied in place, since the handlers push to this very array.
      asked.length = 0;
      let isTaken = false;
      await act(async () => {
        isTaken = backButton.press();
      });
      return [isTaken, ...asked];
    };

    // The dialog takes the press, which ends the search.
    expect(await press()).toEqual([true, 'dialog']);
    await rerender(app(false));
    // The sheet's handler declines, but an open overlay of level "window" counts the press as
    // taken, so neither notice nor screen is asked.
    expect(await press()).toEqual([true, 'sheet']);
    await rerender(app(false, false));
    // The closing sheet is still mounted but skipped. A notice that declines lets the press
    // through to the screen.
    expect(await press()).toEqual([true, 'notice', 'screen']);
  });

  it('shows its content in the navigation of the screen that opened it, and leaves failures to that screen', async () => {
    // Stands inside the screen, while the broken content is drawn by the host. It catches the
    // error only because `Overlay` throws it again in its own place.
    class Boundary extends Component<{ children: ReactNode }> {
      static getDerivedStateFromError = () => ({ hasFailed: true });
      state = { hasFailed: false };
      render() {
        return this.state.hasFailed ? <Text>failed</Text> : this.props.children;
      }
    }
    // `useRoute` throws without a route. The host is outside the navigation container, so the name
    // shows that `Overlay` passed the contexts on.
    const RouteName = () => <Text>{`over ${useRoute().name}`}</Text>;
    const Broken = (): ReactNode => {
      throw new Error('broken sheet');
    };
    const Stack = createNativeStackNavigator();
    const app = (isBroken: boolean) => (
      <OverlayHost>
        <NavigationContainer>
          <Stack.Navigator>
            <Stack.Screen name="Stores">
              {() => (
                <Boundary>
                  <Overlay>{isBroken ? <Broken /> : <RouteName />}</Overlay>
                </Boundary>
              )}
            </Stack.Screen>
          </Stack.Navigator>
        </NavigationContainer>
        <Text>still there</Text>
      </OverlayHost>
    );
    const { rerender } = await render(app(false));
    expect(screen.getByText('over Stores')).toBeTruthy();

    // React logs errors that a boundary catches; this keeps the expected one out of the output.
    jest.spyOn(console, 'error').mockImplementation(() => undefined);
    await rerender(app(true));
    expect(screen.getByText('failed')).toBeTruthy();
    expect(screen.getByText('still there')).toBeTruthy();
  });

  it('names a dialog after its title and leads the screen reader there, and back to what was pressed', async () => {
    jest.useFakeTimers();
    // Only the first two calls answer true.
    jest.mocked(AccessibilityInfo.isScreenReaderEnabled).mockResolvedValueOnce(true).mockResolvedValueOnce(true);
    const lead = jest.spyOn(AccessibilityInfo, 'sendAccessibilityEvent').mockImplementation(() => undefined);
    const opener = { isConnected: true } as HostInstance;
    // Here no element knows what lies in it.
    Object.assign(View.prototype, { contains: () => true });
    const app = (hasDialog: boolean) => (
      <OverlayHost>
        {hasDialog && (
          <Overlay>
            <DialogBox testID="dialog">
              <AppText accessibilityRole="header">Lost and found</AppText>
            </DialogBox>
          </Overlay>
        )}
      </OverlayHost>
    );
    const { rerender } = await render(app(false));
    // Remembered before the dialog opens, as the place to return to.
    focus.remember({ currentTarget: opener } as GestureResponderEvent);
    await rerender(app(true));
    await act(async () => jest.runAllTimers());
    const { id } = screen.getByText('Lost and found').props;
    // Without this, an id missing on both sides could pass the next comparison.
    expect(id).toBeTruthy();
    expect(screen.getByTestId('dialog').props).toMatchObject({ 'aria-labelledby': id });
    expect(lead).toHaveBeenCalledTimes(1);
    // With no open window left, the host sends the focus back.
    await rerender(app(false));
    await act(async () => jest.runAllTimers());
    expect(lead).toHaveBeenLastCalledWith(opener, 'focus');
    jest.useRealTimers();
  });

  it('hides a sheet while another screen covers its own, and gives the back button to that screen', async () => {
    const container = createNavigationContainerRef<{ Booking: undefined; Gift: undefined }>();
    const Stack = createNativeStackNavigator<{ Booking: undefined; Gift: undefined }>();
    const closeSheet = jest.fn(() => true);
    const Booking = () => (
      <Overlay>
        <AndroidBackHandlerWithoutNavigationListener onBackPress={closeSheet} />
        <Text>sheet</Text>
      </Overlay>
    );
    await render(
      <OverlayHost>
        <NavigationContainer ref={container}>
          <Stack.Navigator>
            <Stack.Screen name="Booking" component={Booking} />
            <Stack.Screen name="Gift">{() => <Text>gift</Text>}</Stack.Screen>
          </Stack.Navigator>
        </NavigationContainer>
      </OverlayHost>,
    );
    expect(screen.getByText('sheet')).toBeVisible();

    await act(async () => container.navigate('Gift'));
    // The stack keeps Booking mounted under Gift, so its overlay is still registered, but away and
    // therefore not open.
    expect(screen.queryByText('sheet')).toBeNull();
    expect(screen.getByText('gift')).toBeVisible();
    backButton.press();
    // `handleBackPress` passes over entries that are not open.
    expect(closeSheet).not.toHaveBeenCalled();

    await act(async () => container.goBack());
    expect(screen.getByText('sheet')).toBeVisible();
    backButton.press();
    expect(closeSheet).toHaveBeenCalled();
  });

  it('leaves a sheet that comes back with its screen under what was opened meanwhile', async () => {
    const container = createNavigationContainerRef<{ Booking: undefined; Gift: undefined }>();
    const Stack = createNativeStackNavigator<{ Booking: undefined; Gift: undefined }>();
    const app = (hasDialog: boolean) => (
      <OverlayHost>
        <NavigationContainer ref={container}>
          <Stack.Navigator>
            <Stack.Screen name="Booking">
              {() => (
                <Overlay>
                  <Text>sheet</Text>
                </Overlay>
              )}
            </Stack.Screen>
            <Stack.Screen name="Gift">{() => null}</Stack.Screen>
          </Stack.Navigator>
        </NavigationContainer>
        {hasDialog && (
          <Overlay>
            <Text>dialog</Text>
          </Overlay>
        )}
      </OverlayHost>
    );
    const { rerender } = await render(app(false));
    await act(async () => container.navigate('Gift'));
    // Opened while the sheet is away, and outside the navigator, so going back does not close it.
    await rerender(app(true));
    await act(async () => container.goBack());
    // The returning sheet keeps its earlier number because its former entry was away. Counted as a
    // new opening, it would cover the dialog.
    expect(drawnTexts()).toEqual(['sheet', 'dialog']);
  });
});

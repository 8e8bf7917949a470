/*
 * Tests the gate hook against the real store, with a spied biometrics module and scripted server
 * replies. One group covers phones that can ask their holder, where the answer decides at once and
 * no request goes out. The other walks through the code path: request, refused code, accepted
 * code, and a fresh start.
 */
import { act, renderHook } from '@testing-library/react-native';

import { Phone } from '~/src/testing/Phone';
import { configureUserAccounts, maria, signIn } from '~/src/testing/userAccounts';
import { wire } from '~/src/testing/wire';
import { biometrics } from '@/platform/biometrics';
import { appStore } from '@/store/appStore';
import { DialogActions, DialogSelectors } from '@/store/dialog/dialogSlice';

import { useVerificationGate } from './useVerificationGate';

// Jest hoists this above the imports, so the modules loaded there already see these build values.
jest.mock('@/platform/buildValues', () => ({
  buildValues: { OUTSIDE_SERVICES: 'demo', DEMO_CENTRE_URL: 'http://centre.test' },
}));

/**
 * Renders the hook and asks for passage once. The spies are set first, because the gate consults
 * them within that call; without an `answer` the phone says yes.
 */
const openGate = async (phone: { isAvailable: boolean; answer?: () => Promise<boolean> }) => {
  jest.spyOn(biometrics, 'isAvailable').mockResolvedValue(phone.isAvailable);
  const ask = jest.spyOn(biometrics, 'ask').mockImplementation(phone.answer ?? (async () => true));
  const onCodeConfirmed = jest.fn();
  const { result } = await renderHook(() => useVerificationGate(onCodeConfirmed), { wrapper: Phone });
  let mayPass: boolean | undefined;
  await act(async () => {
    mayPass = await result.current.handleBiometricAuth();
  });
  return { gate: result, ask, onCodeConfirmed, mayPass };
};

// The store is shared between the tests, so a dialog left open by one would satisfy the dialog
// check of another.
beforeEach(() => {
  configureUserAccounts();
  appStore.dispatch(DialogActions.hideDialog());
  wire.on('POST', '/request_token', { body: { accessToken: 'a', expiresIn: Date.now() + 1e6 } });
  signIn({ ...maria, smsUnsubscribe: true });
});

afterEach(() => jest.restoreAllMocks());

test.each([
  ['says yes', async () => true, true],
  ['says no', async () => false, false],
  [
    'fails',
    async () => {
      // The throw comes before the gate changes its status, so a failing phone ends as a plain
      // refusal and not in the question for a code.
      throw new Error('locked out');
    },
    false,
  ],
])('a phone that %s', async (_name, answer, expected) => {
  const { gate, mayPass } = await openGate({ isAvailable: true, answer });
  expect(mayPass).toBe(expected);
  expect(gate.current.isAskingForCode).toBe(false);
  expect(wire.requests()).toEqual([]);
});

test('a phone without a lock asks for a code, and leaves the choice about messages as it is', async () => {
  wire.on('POST', '/mobile_register', { status: 201, body: {} });
  // Two replies for two presses: the first confirmation is refused and shows a dialog, the second
  // succeeds and runs the callback.
  wire.on('POST', '/mobile_register_confirmation', { status: 400, body: {} }, { body: { id: '7', tokenUser: 't' } });
  const { gate, ask, onCodeConfirmed, mayPass } = await openGate({ isAvailable: false });
  expect(mayPass).toBe(false);
  expect(ask).not.toHaveBeenCalled();
  expect(gate.current.isAskingForCode).toBe(true);
  expect(wire.requests('/mobile_register')[0].body).toMatchObject({
    phoneNumber: maria.phoneNumber,
    smsUnsubscribe: true,
  });

  await act(async () => gate.current.setCode('123456'));
  await act(async () => gate.current.onMobileVerificationPress());
  expect(DialogSelectors.isShowingDialog(appStore.getState())).toBe(true);
  expect(onCodeConfirmed).not.toHaveBeenCalled();
  await act(async () => gate.current.onMobileVerificationPress());
  expect(onCodeConfirmed).toHaveBeenCalledTimes(1);

  // No code counts twice.
  await act(async () => void (await gate.current.handleBiometricAuth()));
  // Asking again empties the code typed earlier, so it has to be entered anew.
  expect(gate.current.code).toBe('');
});

/*
 * Dispatches the account tasks on the real store while wire supplies the HTTP answers. A test sets
 * the answers for an endpoint, runs a task of userService, and checks the result or the request
 * body that went out. Covered are the mapping between the numbers of the service and the words of
 * the app, answers without a body, and the error readers of accountErrors.
 */
import { configureUserAccounts, maria } from '~/src/testing/userAccounts';
import { wire, type WireAnswer } from '~/src/testing/wire';
import { appStore } from '@/store/appStore';

import { getSignInErrorCode, getUnlockTime } from './accountErrors';
import { userService } from './userService';

const { dispatch } = appStore;

beforeEach(() => configureUserAccounts());

it('reads the account in the words of the app', async () => {
  // The answers are served in turn, one for each call. In the first, gender 0 becomes 'Male',
  // marital status 3 'Widowed', and the blank surname leaves no space after 'Ana'.
  wire.on(
    'POST',
    '/fetch_user',
    { body: { id: '7', name: 'Ana', surname: '', gender: 0, maritalStatus: 3 } },
    { body: { gender: 5, maritalStatus: null } },
  );
  const fetchUser = () => dispatch(userService.fetchUser('s'));
  await expect(fetchUser()).resolves.toMatchObject({
    data: { id: '7', fullName: 'Ana', gender: 'Male', maritalStatus: 'Widowed' },
  });
  // The number 5 has no word, and null stands for nothing: both become undefined instead of
  // failing the whole account.
  await expect(fetchUser()).resolves.toMatchObject({
    data: { fullName: '', gender: undefined, maritalStatus: undefined },
  });
});

it('sends an edited account with the numbers of the service, and nothing that is absent', async () => {
  wire.on('PUT', '/edit_user', { status: 204 });
  await expect(dispatch(userService.editUser({ ...maria, gender: 'Male', tokenUser: 's' }))).resolves.toEqual({
    isSuccessful: true,
    status: 204,
  });
  const { email, name, surname, phoneNumber, dateOfBirth } = maria;
  // Any other field of the account that went out with a value would fail this comparison. 'Male'
  // has become 0 again on its way.
  expect(wire.requests('/edit_user')[0].body).toEqual({
    email,
    name,
    surname,
    gender: 0,
    phoneNumber,
    dateOfBirth,
    tokenUser: 's',
  });
});

it('has no data when an accepted answer is empty, and no coupons rather than none at all', async () => {
  wire.on('POST', '/mobile_verify', { status: 204 });
  // The first answer has no body and must still give a list; in the second, null and 'x' are
  // dropped because they are not records.
  wire.on('POST', '/fetch_user_coupons', { status: 200 }, { body: [null, { couponId: '1' }, 'x'] });
  await expect(dispatch(userService.verifyMobile('s', '+351', '912345678'))).resolves.toEqual({
    isSuccessful: true,
    status: 204,
  });
  await expect(dispatch(userService.fetchUserCoupons('s'))).resolves.toMatchObject({ data: [] });
  await expect(dispatch(userService.fetchUserCoupons('s'))).resolves.toMatchObject({ data: [{ couponId: '1' }] });
});

const tooEarly = '2030-01-01T10:00:00Z';
// After the name and the answer come the expected code and unlock time. The code keeps the
// spelling of the answer, 'Unlock_Time' or 'unlock_time'. An empty time means that the code was
// found without one, undefined that the refusal is of another kind. The last row carries errors in
// an accepted answer, which must count for nothing.
it.each<[string, WireAnswer, string | undefined, string | undefined]>([
  ['no mobile number', { status: 400, body: { errors: { 10003: ['x'] } } }, '10003', undefined],
  ['a code too early', { status: 400, body: { errors: { Unlock_Time: [tooEarly] } } }, 'Unlock_Time', tooEarly],
  ['a code too early, without a time', { status: 400, body: { errors: { unlock_time: [] } } }, 'unlock_time', ''],
  ['a page in place of an answer', { status: 502, body: '<html>' }, undefined, undefined],
  ['no answer', { none: true }, undefined, undefined],
  ['success', { body: { errors: { 10003: ['x'] } } }, undefined, undefined],
])('tells why a sign-in was refused: %s', async (_name, answer, code, unlockTime) => {
  wire.on('PUT', '/login_mobile', answer);
  const result = await dispatch(userService.loginMobile('+351', '912345678'));
  expect([getSignInErrorCode(result), getUnlockTime(result)]).toEqual([code, unlockTime]);
});

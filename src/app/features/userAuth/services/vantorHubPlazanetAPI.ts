/*
 * Describes the HTTP calls of the user accounts as rows, which callsOf turns into functions. A
 * row's tuple type fixes the order of the arguments, its body or path function gives them their
 * field names, and its success list says which statuses are accepted. Requests go through one
 * axios client, whose interceptor takes the platform's token from the store, so setReduxStore has
 * to run before a call that needs this token. The visitor's own session is something else: it is
 * an argument, such as tokenUser, and travels in the body.
 */
import axios from 'axios';

import { callsOf, readBodyAndStatus } from '@/services/runCall';
import {
  getVantorHubPlazanetAPI,
  getVantorHubPlazanetAPIKey,
  getVantorHubPlazanetAPIService,
  getVantorHubPlazanetAuthClientId,
} from '@/services/serviceRegistry';
import type { appStore } from '@/store/appStore';
import type { GeneratedCoupon, UserReward } from '@/store/dealsAndRewards/rewardRecords';
import type { UserCoupon } from '@/store/user/userRecords';
import { VantorHubSelectors } from '@/store/vantorHub/vantorHubSlice';

import type {
  EditUserDTO,
  LoginMobileResponseDTO,
  LoginUserResponseDTO,
  SignUpConfirmationUserResponseDTO,
  SignUpUserDTO,
  SimpleRegistration,
  UserDTO,
} from './userRecords';

/**
 * Asking for getState alone lets a caller pass a small object instead of the whole store. The
 * store itself is imported as a type, so that import loads nothing at run time.
 */
type Store = Pick<typeof appStore, 'getState'>;

/**
 * Undefined until setReduxStore is called. Requests made before that still go out, with an empty
 * Authorization value.
 */
let store: Store | undefined;

/**
 * An instance of its own, so that the interceptor below does not touch requests made with other
 * axios clients.
 */
const client = axios.create();
client.interceptors.request.use((request) => {
  // Read at each request and not kept, so a call that is made again after a renewal carries the
  // new token. Before the store is set this is undefined, like a missing token.
  const tokenData = store && VantorHubSelectors.plazanetAuthTokenData(store.getState());
  request.headers.set('Authorization', tokenData ? `Bearer ${tokenData.accessToken}` : '');
  return request;
});

/**
 * The getters are handed over uncalled, which leaves the moment of reading the configuration to
 * callsOf.
 */
const call = callsOf({
  http: client,
  getService: getVantorHubPlazanetAPIService,
  getBase: getVantorHubPlazanetAPI,
  // The key is looked up each time the headers are built, so a key registered after this module
  // was loaded is still used.
  getHeaders: () => ({ apikey: getVantorHubPlazanetAPIKey() }),
  read: readBodyAndStatus,
});

/** The calls that send an SMS or take a phone number answer in the visitor's language. */
const inPortuguese = () => ({ 'accept-language': 'PT-pt' });

/**
 * Statuses that a row names as its successes. With found, fetchUser takes 200 alone, so an answer
 * without content (204) is not a success there; changed and done include it.
 */
const found = [200];
const created = [200, 201];
const changed = [200, 204];
const done = [200, 201, 204];

/**
 * The platform's user accounts. Every answer keeps its body and its status, refused ones too. `accountTask` makes a task
 * of a call that renews what has run out.
 */
export const vantorHubPlazanetAPI = {
  client,
  /** The client reads the platform's token from the store at each request. */
  setReduxStore: (reduxStore: Store): void => {
    // Only the reference is kept, and a later call replaces it.
    store = reduxStore;
  },

  // Sign-in
  login: call<[email: string, password: string], LoginUserResponseDTO>({
    endpoint: 'login',
    method: 'POST',
    // The arguments are positional and often all strings, so the compiler does not notice two that
    // are swapped. The names in the tuple type are the only guide for the caller.
    body: (email, password) => ({ email, password }),
    success: created,
  }),
  loginEmail: call<[email: string, uri: string]>({
    endpoint: 'login_email',
    method: 'PUT',
    body: (email, uri) => ({ email, uri }),
    success: done,
  }),
  loginMobile: call<[countryCode: string, phoneNumber: string], LoginMobileResponseDTO>({
    endpoint: 'login_mobile',
    method: 'PUT',
    headers: inPortuguese,
    // The prefix goes out as the caller gives it, for example '+351', unlike in
    // validateUserHasPin.
    body: (countryCode, phoneNumber) => ({ countryCode, phoneNumber }),
    success: done,
  }),
  loginConfirmation: call<[token: string], LoginUserResponseDTO>({
    endpoint: 'confirm_login',
    method: 'POST',
    body: (token) => ({ token }),
    success: done,
  }),
  loginPin: call<[countryCode: string, phoneNumber: string, pin: string], LoginUserResponseDTO>({
    endpoint: 'login_pin',
    method: 'POST',
    headers: inPortuguese,
    // As a string, a PIN such as '0123' keeps its leading zero; a number would lose it.
    body: (countryCode, phoneNumber, pin) => ({ countryCode, phoneNumber, pin }),
    success: done,
  }),
  /** Both values Base64-encoded; the prefix without its "+". */
  validateUserHasPin: call<[countryCode: string, phoneNumber: string], { hasPin?: boolean }>({
    endpoint: 'validate_user_has_pin',
    method: 'GET',
    // Base64 may contain '+', '/' and '=', which have a meaning of their own in an address; '='
    // becomes '%3D' here. Callers must not encode the values for the address themselves, or '%3D'
    // would turn into '%253D'.
    path: (countryCode, phoneNumber) => ({
      countryCode: encodeURIComponent(countryCode),
      phoneNumber: encodeURIComponent(phoneNumber),
    }),
    success: created,
  }),

  // Sign-up and passwords
  signUp: call<[body: SignUpUserDTO]>({
    endpoint: 'sign_up',
    method: 'POST',
    // Sent as it is: userService.signUp has already mapped the app's model to the fields of the
    // service.
    body: (body) => body,
    success: created,
  }),
  confirmSignUp: call<[token: string], SignUpConfirmationUserResponseDTO>({
    endpoint: 'confirm_sign_up',
    method: 'PUT',
    body: (token) => ({ token }),
    success: done,
  }),
  resendConfirmSignUp: call<[email: string, uri: string, useTwoFactorToken?: boolean]>({
    endpoint: 'resend_confirm_sign_up',
    method: 'PUT',
    // When the caller leaves out useTwoFactorToken it is undefined, and JSON drops the field
    // instead of sending false.
    body: (email, uri, useTwoFactorToken) => ({ email, uri, useTwoFactorToken }),
    success: done,
  }),
  forgotUserPassword: call<[email: string, uri: string]>({
    endpoint: 'forgot_password',
    method: 'PUT',
    body: (email, uri) => ({ email, uri }),
    success: changed,
  }),
  resetUserPassword: call<[email: string, password: string, token: string]>({
    endpoint: 'reset_password',
    method: 'PUT',
    body: (email, password, token) => ({ email, password, token }),
    success: changed,
  }),
  resetLoggedInUserPassword: call<
    [currentPassword: string, password: string, tokenUser: string],
    { tokenUser?: string }
  >({
    endpoint: 'reset_password_loggedin',
    method: 'PUT',
    // The answer may bring a tokenUser, which userService.resetLoggedInPassword hands on unmapped.
    body: (currentPassword, password, tokenUser) => ({ currentPassword, password, tokenUser }),
    success: done,
  }),

  // Mobile number and PIN
  verifyMobile: call<[tokenUser: string, countryCode: string, phoneNumber: string], LoginUserResponseDTO>({
    endpoint: 'mobile_verify',
    method: 'POST',
    headers: inPortuguese,
    // A 204 is accepted too; userService.verifyMobile then succeeds without data, so callers
    // cannot count on a session in the result.
    body: (tokenUser, countryCode, phoneNumber) => ({ tokenUser, countryCode, phoneNumber }),
    success: done,
  }),
  registerMobile: call<
    [tokenUser: string, countryCode: string, phoneNumber: string, smsUnsubscribe: boolean],
    LoginMobileResponseDTO
  >({
    endpoint: 'mobile_register',
    method: 'POST',
    headers: inPortuguese,
    body: (tokenUser, countryCode, phoneNumber, smsUnsubscribe) => ({
      tokenUser,
      countryCode,
      phoneNumber,
      smsUnsubscribe,
    }),
    success: created,
  }),
  registerConfirmationMobile: call<[tokenUser: string, token: string], LoginUserResponseDTO>({
    endpoint: 'mobile_register_confirmation',
    method: 'POST',
    body: (tokenUser, token) => ({ tokenUser, token }),
    success: done,
  }),
  resendRegisterConfirmationMobile: call<[tokenUser: string], LoginMobileResponseDTO>({
    endpoint: 'mobile_resend_register_confirmation',
    method: 'PUT',
    // Takes the session alone. A different number cannot be given here, only through
    // registerMobile.
    body: (tokenUser) => ({ tokenUser }),
    success: done,
  }),
  setPin: call<[pin: string, tokenUser: string]>({
    endpoint: 'set_pin',
    method: 'PUT',
    // The PIN comes before the session, the reverse of verifyMobile and
    // registerConfirmationMobile. Both are strings, so a swap would compile.
    body: (pin, tokenUser) => ({ pin, tokenUser }),
    success: done,
  }),

  // The account
  fetchUser: call<[tokenUser: string], UserDTO>({
    endpoint: 'fetch_user',
    method: 'POST',
    // A read made with POST, which keeps the session in the body and out of the address.
    body: (tokenUser) => ({ tokenUser }),
    success: found,
  }),
  editUser: call<[body: EditUserDTO]>({
    endpoint: 'edit_user',
    method: 'PUT',
    body: (body) => body,
    success: changed,
  }),
  setUserNewsletter: call<[tokenUser: string, newsletter: boolean]>({
    endpoint: 'set_user_newsletter',
    method: 'PUT',
    // The service spells the field like this.
    body: (tokenUSer, newsletter) => ({ tokenUSer, newsletter }),
    success: changed,
  }),
  changeUserEmail: call<[tokenUser: string, newEmail: string, uri: string]>({
    endpoint: 'change_email',
    method: 'PUT',
    body: (tokenUser, newEmail, uri) => ({ tokenUser, newEmail, uri }),
    success: done,
  }),
  confirmChangeUserEmail: call<[tokenUser: string, newEmail: string, code: string]>({
    endpoint: 'confirm_change_email',
    method: 'PUT',
    // The new address is sent again with the code, so the caller has to keep it between
    // changeUserEmail and this step.
    body: (tokenUser, newEmail, code) => ({ tokenUser, newEmail, code }),
    success: changed,
  }),
  deleteUser: call<[tokenUser: string]>({
    endpoint: 'anonymize_user',
    method: 'PUT',
    // What is asked for is that the user be anonymized, under an endpoint of that name, and not a
    // DELETE. A 204 is not among the successes.
    body: (tokenUser) => ({ tokenUser }),
    success: created,
  }),
  simpleRegister: call<[registration: SimpleRegistration]>({
    endpoint: 'simple_register',
    method: 'POST',
    // The default prefix stands in only for undefined: a registration without countryCode sends
    // '+351', while null or an empty text goes out unchanged. The client id is read at the time of
    // the call.
    body: ({ email, countryCode = '+351', phoneNumber, source }) => ({
      email,
      countryCode,
      phoneNumber,
      businessUnitIdExternal: getVantorHubPlazanetAuthClientId(),
      active: true,
      source,
    }),
    success: created,
  }),

  // Coupons and rewards
  fetchUserCoupons: call<[tokenUser: string], UserCoupon[]>({
    endpoint: 'fetch_user_coupons',
    method: 'POST',
    // The list is typed but not checked here; toCoupons in userService drops entries that are not
    // records.
    body: (tokenUser) => ({ tokenUser }),
    success: created,
  }),
  generateCoupon: call<[body: object], GeneratedCoupon>({
    endpoint: 'generate_coupon',
    method: 'POST',
    body: (body) => body,
    success: created,
  }),
  useCoupon: call<[tokenUser: string, couponCode: string], { useRewardDateTime?: string }>({
    endpoint: 'use_coupon',
    method: 'POST',
    body: (tokenUser, couponCode) => ({ tokenUser, couponCode }),
    success: created,
  }),
  getRewardById: call<[tokenUser: string, rewardId: string | number], UserReward>({
    endpoint: 'get_reward',
    method: 'POST',
    // Both functions get the full list of arguments: the reward's id goes into the address, the
    // session into the body. That is why the first parameter is named here although it is not
    // used.
    path: (_tokenUser, rewardId) => ({ rewardId }),
    body: (tokenUser) => ({ tokenUser }),
    success: created,
  }),
  fetchAllRewardsList: call<[], UserReward[]>({ endpoint: 'fetch_all_rewards', method: 'GET', success: created }),
  fetchUserRewardsList: call<[tokenUser: string], UserReward[]>({
    endpoint: 'fetch_user_rewards',
    method: 'POST',
    body: (tokenUser) => ({ tokenUser }),
    success: created,
  }),
  fetchPromotionDetails: call<[id: string | number]>({
    endpoint: 'fetch_promotion_details',
    method: 'GET',
    // No session is sent, and no type is given for the answer, so its data stays unknown to the
    // compiler.
    path: (id) => ({ id }),
    success: found,
  }),

  // Retail card
  requestRovantaCard: call<[userToken: string, cartaoRovantaNumber: string], { nonce?: string; contact?: string }>({
    endpoint: 'cartao_rovanta_request',
    method: 'POST',
    // The card calls name the session userToken, not tokenUser. These names are the fields that
    // are sent, so aligning them with the other calls would change the request.
    body: (userToken, cartaoRovantaNumber) => ({ userToken, cartaoRovantaNumber }),
    success: created,
  }),
  verifyRovantaCard: call<[userToken: string, nonceToken: string, twoFactorCode: string], { token?: string }>({
    endpoint: 'cartao_rovanta_verify',
    method: 'POST',
    // The second of three steps: requestRovantaCard answers with a nonce, this call takes it as
    // nonceToken and answers with a token, and associateRovantaCard takes that one as
    // cartaoRovantaToken.
    body: (userToken, nonceToken, twoFactorCode) => ({ userToken, nonceToken, twoFactorCode }),
    success: created,
  }),
  associateRovantaCard: call<[userToken: string, cartaoRovantaNumber: string, cartaoRovantaToken: string]>({
    endpoint: 'cartao_rovanta_associate',
    method: 'POST',
    body: (userToken, cartaoRovantaNumber, cartaoRovantaToken) => ({
      userToken,
      cartaoRovantaNumber,
      cartaoRovantaToken,
    }),
    success: created,
  }),
  removeRovantaCard: call<[userToken: string, cartaoRovantaNumber: string]>({
    endpoint: 'cartao_rovanta_remove',
    method: 'DELETE',
    body: (userToken, cartaoRovantaNumber) => ({ userToken, cartaoRovantaNumber }),
    success: done,
  }),
};

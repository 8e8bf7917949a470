import { readRecords } from '@/services/outsideData';
import type { UserCoupon } from '@/store/user/userRecords';

import { accountTask as task } from './accountTask';
import {
  EditUserMapper,
  LoginMobileResponseModelResponseMapper,
  LoginUserResponseMapper,
  SignUpConfirmationUserResponseMapper,
  SignUpUserMapper,
  UserCouponMapper,
  UserMapper,
} from './userMappers';
import type { EditUser, SignUpUser } from './userRecords';
import { vantorHubPlazanetAPI as api } from './vantorHubPlazanetAPI';

/** An accepted answer may come without a body: then there is nothing to map, and the result has no data. */
const unlessEmpty =
  <Body, Model>(map: (body: Body) => Model) =>
  (body?: Body): Model | undefined =>
    body === undefined || body === null || body === '' ? undefined : map(body);

/** Success is all that counts: the result has no data. */
const none = (): undefined => undefined;
const identity = <Body>(body?: Body) => body;

const toSignIn = unlessEmpty(LoginUserResponseMapper.mapDTOToModel);
const toSentCode = unlessEmpty(LoginMobileResponseModelResponseMapper.mapDTOToModel);
const toCoupons = (coupons?: UserCoupon[]) => readRecords(coupons).map(UserCouponMapper.mapDTOToModel);

/**
 * One task for each thing that can be asked of the user accounts. They change nothing in the app: what an answer means
 * for the visitor is decided by the caller. `data` of a refused call is the error body, see `accountErrors`.
 */
export const userService = {
  login: task(api.login, toSignIn),
  loginEmail: task(api.loginEmail, none),
  loginMobile: task(api.loginMobile, toSentCode),
  loginConfirmation: task(api.loginConfirmation, toSignIn),
  loginPin: task(api.loginPin, toSignIn),
  validateUserHasPin: task(api.validateUserHasPin, identity),

  signUp: task((user: SignUpUser) => api.signUp(SignUpUserMapper.mapModelToDTO(user)), none),
  confirmSignUp: task(api.confirmSignUp, unlessEmpty(SignUpConfirmationUserResponseMapper.mapDTOToModel)),
  resendConfirmSignUp: task(api.resendConfirmSignUp, none),
  forgotPassword: task(api.forgotUserPassword, none),
  resetUserPassword: task(api.resetUserPassword, none),
  resetLoggedInPassword: task(api.resetLoggedInUserPassword, identity),

  verifyMobile: task(api.verifyMobile, toSignIn),
  registerMobile: task(api.registerMobile, toSentCode),
  registerConfirmationMobile: task(api.registerConfirmationMobile, toSignIn),
  resendRegisterConfirmationMobile: task(api.resendRegisterConfirmationMobile, toSentCode),
  setPin: task(api.setPin, none),

  fetchUser: task(api.fetchUser, unlessEmpty(UserMapper.mapDTOToModel)),
  editUser: task((user: EditUser) => api.editUser(EditUserMapper.mapModelToDTO(user)), none),
  setUserNewsletter: task(api.setUserNewsletter, none),
  changeEmail: task(api.changeUserEmail, none),
  confirmChangeEmail: task(api.confirmChangeUserEmail, none),
  deleteUser: task(api.deleteUser, none),
  simpleRegister: task(api.simpleRegister, none),

  fetchUserCoupons: task(api.fetchUserCoupons, toCoupons),
  fetchPromotionDetails: task(api.fetchPromotionDetails, identity),

  requestRovantaCard: task(api.requestRovantaCard, identity),
  verifyRovantaCard: task(api.verifyRovantaCard, identity),
  associateRovantaCard: task(api.associateRovantaCard, identity),
  removeRovantaCard: task(api.removeRovantaCard, identity),
};

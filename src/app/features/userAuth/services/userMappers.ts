/*
 * Translates account data between the names and number codes of the user-account service and the
 * records that the app works with. Fields are copied by name, so one that is not listed is dropped
 * without notice; coupons alone pass unchanged. Genders and marital statuses use one table for
 * both directions, which keeps reading and sending in step.
 */
import { readText } from '@/services/outsideData';
import type { LoginUserResponse, User, UserCoupon } from '@/store/user/userRecords';

import {
  type EditUser,
  type EditUserDTO,
  type LoginMobileResponseDTO,
  type LoginMobileResponseModel,
  type LoginUserResponseDTO,
  type SignUpConfirmationUserResponse,
  type SignUpConfirmationUserResponseDTO,
  type SignUpUser,
  type SignUpUserDTO,
  type UserDTO,
  UserGender,
  UserMaritalStatus,
} from './userRecords';

/** Both directions of a list whose places are the numbers that the service uses. What is not in it gives nothing. */
const numbered = <Value extends string>(values: readonly Value[]) => ({
  // Tests the type and not the truth of the number, because 0 is a valid one. For genders 0 gives
  // Male and 2 NotInformed, while 3, -1 and null give undefined.
  toEnum: (id?: number | null): Value | undefined => (typeof id === 'number' ? values[id] : undefined),
  toID: (value?: string | null): number | undefined => {
    // A value that is not in the list, null and undefined included, is found at -1, which must not
    // go out as a number.
    const id = values.indexOf(value as Value);
    return id < 0 ? undefined : id;
  },
});

/**
 * The place is the number that is sent: Male 0, Female 1, NotInformed 2. Moving an entry would
 * change its meaning in both directions.
 */
const genders = numbered([UserGender.MALE, UserGender.FEMALE, UserGender.NOT_INFORMED]);
/**
 * The same holds here, with Widowed as 3; a further status fits only at the end without shifting
 * the others.
 */
const maritalStatuses = numbered([
  UserMaritalStatus.SINGLE,
  UserMaritalStatus.MARRIED,
  UserMaritalStatus.DIVORCED,
  UserMaritalStatus.WIDOWED,
]);

export const UserMapper = {
  mapGenderIDToEnum: genders.toEnum,
  mapGenderEnumToID: genders.toID,
  mapMaritalStatusIDToEnum: maritalStatuses.toEnum,
  mapMaritalStatusEnumToID: maritalStatuses.toID,
  // An e-mail that cannot be read becomes an empty text, other texts become undefined. The full
  // name joins only the parts that hold text, so a name without a surname gets no blank behind it.
  mapDTOToModel: (user: UserDTO): User => ({
    id: user.id,
    email: readText(user.email) ?? '',
    name: readText(user.name),
    surname: readText(user.surname),
    gender: genders.toEnum(user.gender),
    maritalStatus: maritalStatuses.toEnum(user.maritalStatus),
    postalCode: readText(user.postalCode),
    locality: readText(user.locality),
    dateOfBirth: readText(user.dateOfBirth),
    phoneNumber: readText(user.phoneNumber),
    countryCode: readText(user.countryCode),
    newsletter: user.newsletter,
    smsUnsubscribe: user.smsUnsubscribe,
    active: user.active,
    hasPin: user.hasPin,
    associatedRovantaCardNumber: readText(user.associatedRovantaCardNumber || undefined),
    businessUnitIdExternal: user.businessUnitIdExternal,
    fullName: [user.name, user.surname].flatMap((name) => readText(name) || []).join(' '),
  }),
};

/** What a visitor tells of themselves, at sign-up as well as later. */
const mapProfileToDTO = (profile: EditUser | SignUpUser) => ({
  name: profile.name,
  surname: profile.surname,
  gender: genders.toID(profile.gender),
  maritalStatus: maritalStatuses.toID(profile.maritalStatus),
  phoneNumber: profile.phoneNumber,
  postalCode: profile.postalCode,
  locality: profile.locality,
  dateOfBirth: profile.dateOfBirth,
  newsletter: profile.newsletter,
  smsUnsubscribe: profile.smsUnsubscribe,
});

/**
 * Beyond the profile only the e-mail and the visitor's token go out; the id of the account stays
 * behind.
 */
export const EditUserMapper = {
  mapModelToDTO: (user: EditUser): EditUserDTO => ({
    ...mapProfileToDTO(user),
    email: user.email,
    tokenUser: user.tokenUser,
  }),
};

export const SignUpUserMapper = {
  mapModelToDTO: (user: SignUpUser): SignUpUserDTO => ({
    ...mapProfileToDTO(user),
    email: user.email,
    password: user.password,
    uri: user.uri,
    useTwoFactorToken: user.useTwoFactorToken,
  }),
};

export const LoginUserResponseMapper = {
  mapDTOToModel: (answer: LoginUserResponseDTO): LoginUserResponse => ({
    id: answer.id,
    token: answer.tokenUser,
    countryCode: answer.countryCode,
    phoneNumber: answer.phoneNumber,
    isPlazanetUser: answer.isPlazanetUser,
    phoneAlreadyExists: answer.phoneAlreadyExists,
  }),
};

/**
 * The `token` of this answer becomes `otpInput` and not a session; the session comes as
 * `tokenUser` in the other answers.
 */
export const LoginMobileResponseModelResponseMapper = {
  mapDTOToModel: (answer: LoginMobileResponseDTO): LoginMobileResponseModel => ({
    unlockTime: answer.unlock_time,
    otpInput: answer.token,
  }),
};

export const SignUpConfirmationUserResponseMapper = {
  mapDTOToModel: (answer: SignUpConfirmationUserResponseDTO): SignUpConfirmationUserResponse => ({
    id: answer.id,
    token: answer.tokenUser,
  }),
};

/** The wallet and the benefits read the coupon as it was sent. */
export const UserCouponMapper = { mapDTOToModel: (coupon: UserCoupon): UserCoupon => coupon };

/*
 * Holds the rules of the first registration as pure functions over one `RegistrationForm`. A form
 * starts in `emptyForm`, is judged by `isFormComplete`, and is then split into plate and billing
 * data for the visitor. `toSavedRegistration` and `restoreForm` are a pair that carries the form
 * through storage, so a field added to one has to be handled in the other. The billing tick
 * decides throughout whether the typed invoice fields count or defaults take their place.
 */
import { type Country, DEFAULT_COUNTRY_PREFIX } from '@/constants/Countries';
import { PaymentMethodType, ProfileType } from '@/store/quva/paymentTypes';
import type { UserSmartParkingDataRegister } from '@/store/smartParking/parkingRecords';
import type { User } from '@/store/user/userRecords';

import type { BillingData, LicensePlateData } from '../routeParams';
import { correctNumberPlate } from './numberPlates';

/** Who gets an invoice, as far as the first registration asks for it. */
export interface BillingFields {
  name: string;
  email: string;
  /** Tax number */
  nif: string;
}

/** What the visitor has typed so far; each kind of invoice keeps its own fields. */
export interface RegistrationForm {
  plate: string;
  vehicleName: string;
  plateCountry?: Country;
  phoneNumber: string;
  prefixCountry?: Country;
  isBillingTicked: boolean;
  /**
   * The template type admits the plain texts, such as 'business', as well as the members of
   * `ProfileType`.
   */
  profileType: `${ProfileType}`;
  billing: Record<`${ProfileType}`, BillingFields>;
  billingCountry?: Country;
  areTermsAccepted: boolean;
}

/** Texts of the configuration that stand for an invoice's receiver whom nobody has named. */
export interface DefaultBilling {
  name: string;
  vatNumber: string;
}

/**
 * The same object serves as the business fields of each new form, so a change has to replace it
 * with a copy and not write into it.
 */
const noFields: BillingFields = { name: '', email: '', nif: '' };

/**
 * One country is preset for plate, prefix and invoice; each can be changed on its own afterwards.
 */
export const emptyForm = (country?: Country, user?: User): RegistrationForm => ({
  plate: '',
  vehicleName: '',
  plateCountry: country,
  phoneNumber: '',
  prefixCountry: country,
  isBillingTicked: false,
  profileType: ProfileType.PERSONAL,
  billing: {
    [ProfileType.PERSONAL]: { ...noFields, name: user?.fullName ?? '', email: user?.email ?? '' },
    [ProfileType.BUSINESS]: noFields,
  },
  billingCountry: country,
  areTermsAccepted: false,
});

/** A Portuguese mobile number has nine digits; of others only their owners know. */
export const isWholeMobile = (number: string, country?: Country): boolean =>
  country?.phone_prefix !== DEFAULT_COUNTRY_PREFIX || number.length === 9;

/**
 * Emptiness of the number is tested apart from its length, since `isWholeMobile` lets even an
 * empty text pass for a foreign prefix. '91234567' has eight digits and fails with the Portuguese
 * prefix, but passes with another. For payment by card the number is not looked at.
 */
export const isFormComplete = (form: RegistrationForm, paymentType: string): boolean => {
  // Only the chosen kind of invoice is read, so gaps in the other kind do not hold the form back.
  const { name, email, nif } = form.billing[form.profileType];
  return (
    form.plate !== '' &&
    form.vehicleName !== '' &&
    form.areTermsAccepted &&
    correctNumberPlate(form.plate, form.plateCountry) &&
    (!form.isBillingTicked || [name, email, nif].every((field) => field !== '')) &&
    (paymentType !== PaymentMethodType.MBWAY ||
      (form.phoneNumber !== '' && isWholeMobile(form.phoneNumber, form.prefixCountry)))
  );
};

/**
 * Here `uuid` carries the visitor's id, not that of a plate.
 */
export const toLicensePlateData = (form: RegistrationForm, visitorId: string): LicensePlateData => ({
  uuid: visitorId,
  name: form.vehicleName,
  plateNumber: form.plate,
  countryCode: form.plateCountry?.code ?? '',
});

/** Without billing data of their own, visitors get invoices for a final consumer. */
export const toBillingData = (
  form: RegistrationForm,
  visitorId: string,
  user: User,
  defaults: DefaultBilling,
): BillingData => {
  // Fields typed before the tick was removed stay in the form but are not sent.
  const { name, email, nif } = form.isBillingTicked
    ? form.billing[form.profileType]
    : { name: user.fullName, email: user.email, nif: defaults.vatNumber };
  return {
    uuid: visitorId,
    name,
    email: email.trim(),
    vatNumber: nif,
    countryCode: form.billingCountry?.code ?? '',
    profileType: form.isBillingTicked ? form.profileType : ProfileType.PERSONAL,
  };
};

/** The form as the device keeps it until its payment method is approved. */
export const toSavedRegistration = (
  form: RegistrationForm,
  paymentType: `${PaymentMethodType}`,
  user: User,
  defaults: DefaultBilling,
): UserSmartParkingDataRegister => {
  // Without the tick the saved name is the configured one, whereas `toBillingData` takes the
  // visitor's own. `restoreForm` reads neither, because it skips billing data that is not checked.
  const { name, email, nif } = form.isBillingTicked
    ? form.billing[form.profileType]
    : { name: defaults.name, email: user.email, nif: defaults.vatNumber };
  // Countries are saved whole and not as codes, so that `restoreForm` can put them straight back
  // into the form.
  return {
    licensePlate: { name: form.vehicleName, plateNumber: form.plate, countryCode: form.plateCountry },
    billingData: {
      isChecked: form.isBillingTicked,
      profileType: form.isBillingTicked ? form.profileType : ProfileType.PERSONAL,
      name,
      vatNumber: nif,
      countryCode: form.billingCountry,
      email,
    },
    paymentMethodData: {
      type: paymentType,
      phoneNumber: paymentType === PaymentMethodType.MBWAY ? form.phoneNumber : '',
      countryPrefix: form.prefixCountry,
    },
    userEmail: user.email,
  };
};

/** The form with what was typed before. Who saved it has accepted the terms. */
export const restoreForm = (form: RegistrationForm, saved: UserSmartParkingDataRegister): RegistrationForm => {
  // Each part may be absent, hence the optional access below; a missing plate comes back as an
  // empty text.
  const { licensePlate, billingData, paymentMethodData } = saved;
  // Any saved value other than business, a missing one included, counts as personal.
  const profileType = billingData?.profileType === ProfileType.BUSINESS ? ProfileType.BUSINESS : ProfileType.PERSONAL;
  // The given form comes first and the saved values override it. A condition that is false spreads
  // nothing, so without a ticked invoice the form's own billing fields and country survive, and
  // for a card its number and prefix do.
  return {
    ...form,
    areTermsAccepted: true,
    plate: licensePlate?.plateNumber ?? '',
    vehicleName: licensePlate?.name ?? '',
    plateCountry: licensePlate?.countryCode,
    isBillingTicked: billingData?.isChecked === true,
    ...(billingData?.isChecked === true && {
      profileType,
      billing: {
        ...form.billing,
        [profileType]: {
          name: billingData.name ?? '',
          email: billingData.email ?? '',
          nif: billingData.vatNumber ?? '',
        },
      },
      billingCountry: billingData.countryCode,
    }),
    ...(paymentMethodData?.type === PaymentMethodType.MBWAY && {
      phoneNumber: paymentMethodData.phoneNumber ?? '',
      prefixCountry: paymentMethodData.countryPrefix,
    }),
  };
};

/*
 * Checks the rules of the registration form with one complete form, `whole`, and small changes to
 * it. The cases cover when a form may be sent, what billing data leaves it, and what remains of it
 * after being saved and restored. Both countries come from the app's own list, because the rules
 * for plates and mobile numbers depend on the country.
 */
import { Countries } from '@/constants/Countries';
import type { User } from '@/store/user/userRecords';

import { emptyForm, isFormComplete, restoreForm, toBillingData, toSavedRegistration } from './registrationForm';
import type { RegistrationForm } from './registrationForm';

const portugal = Countries.find(({ code }) => code === 'PT');
const spain = Countries.find(({ code }) => code === 'ES');
const user = { id: '7', email: 'maria@example.com', fullName: 'Maria Reis' } as User;
const defaults = { name: 'Consumidor final', vatNumber: '999999990' };

/**
 * Complete for either way of paying, with Portugal for the plate, the prefix and the invoice. A
 * case that expects `false` therefore fails through its own change.
 */
const whole: RegistrationForm = {
  ...emptyForm(portugal, user),
  plate: 'AB-12-CD',
  vehicleName: 'Carro',
  phoneNumber: '912345678',
  areTermsAccepted: true,
};
const business = { name: 'Reis Lda', email: 'reis@example.com', nif: '501234567' };
/**
 * Spain is set for the invoice alone, so a mix-up with the country of the plate or the prefix
 * would show.
 */
const forBusiness: RegistrationForm = {
  ...whole,
  isBillingTicked: true,
  profileType: 'business',
  billing: { ...whole.billing, business },
  billingCountry: spain,
};

// Each row lays its change over `whole`. The invoice without a tax number has its name and email
// filled from the user by `emptyForm`, so the empty `nif` alone makes it incomplete.
test.each<[string, Partial<RegistrationForm>, string, boolean]>([
  ['a whole form', {}, 'mbway', true],
  ['a plate too short', { plate: 'AB-12-C' }, 'mbway', false],
  ['a foreign plate of any length', { plate: '1', plateCountry: spain }, 'mbway', true],
  ['no plate', { plate: '', plateCountry: spain }, 'mbway', false],
  ['no name for the car', { vehicleName: '' }, 'mbway', false],
  ['terms not accepted', { areTermsAccepted: false }, 'mbway', false],
  ['eight digits', { phoneNumber: '91234567' }, 'mbway', false],
  ['a foreign number of any length', { phoneNumber: '1', prefixCountry: spain }, 'mbway', true],
  ['no foreign number', { phoneNumber: '', prefixCountry: spain }, 'mbway', false],
  ['no number for a card', { phoneNumber: '' }, 'cc', true],
  ['an invoice without a tax number', { isBillingTicked: true }, 'cc', false],
  ['an invoice for a business', forBusiness, 'cc', true],
])('%s', (_name, change, paymentType, isComplete) =>
  expect(isFormComplete({ ...whole, ...change }, paymentType)).toBe(isComplete),
);

// Without the tick the typed business fields are ignored, yet the chosen billing country stays:
// the result has ES and not PT.
test('an invoice that nobody asked for goes to the visitor under the common tax number', () => {
  expect(toBillingData({ ...forBusiness, isBillingTicked: false }, 'v', user, defaults)).toEqual({
    uuid: 'v',
    name: 'Maria Reis',
    email: 'maria@example.com',
    vatNumber: '999999990',
    countryCode: 'ES',
    profileType: 'personal',
  });
  expect(toBillingData(forBusiness, 'v', user, defaults)).toMatchObject({
    vatNumber: '501234567',
    profileType: 'business',
  });
});

// The trip through JSON stands for storage, which keeps no `undefined` fields. In the last case
// Spain is lost on purpose: without a ticked invoice the billing part is not restored, and the
// country of the empty form, Portugal, remains.
test('a saved form comes back as it was, but for the number of who chose a card', () => {
  const restore = (form: RegistrationForm, type: 'mbway' | 'cc') =>
    restoreForm(emptyForm(portugal, user), JSON.parse(JSON.stringify(toSavedRegistration(form, type, user, defaults))));
  expect(restore(whole, 'mbway')).toEqual(whole);
  expect(restore(forBusiness, 'cc')).toEqual({ ...forBusiness, phoneNumber: '' });
  expect(restore({ ...whole, billingCountry: spain }, 'mbway')).toEqual(whole);
});

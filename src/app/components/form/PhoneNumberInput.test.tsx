/*
 * Tests how a phone field takes typed and pasted numbers, and how the country follows them. Three
 * small parents cover the ways the field is used: with a country to choose, with the number of the
 * signed-in account, and with a fixed prefix. Each parent reports prefix and number, or the number
 * alone, to one shared mock while it renders, so the mock's last call tells the state after the
 * latest change.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { useState } from 'react';

import { Phone } from '~/src/testing/Phone';
import { maria, signIn } from '~/src/testing/userAccounts';
import { Countries } from '@/constants/Countries';
import { appStore } from '@/store/appStore';
import { ConfigActions } from '@/store/config/configSlice';
import { UserActions } from '@/store/user/userSlice';

import { FormInput } from './borderedField';
import { PhoneNumberInput } from './PhoneNumberInput';
import { usePhoneCountry } from './usePhoneCountry';
import { usePhoneEntry } from './usePhoneEntry';
import { usePhoneNumber } from './usePhoneNumber';

const handedOn = jest.fn();

const FieldWithCountry = () => {
  const phoneCountry = usePhoneCountry();
  const [number, setNumber] = useState('');
  handedOn(`${phoneCountry.prefix} ${number}`);
  return <PhoneNumberInput onChangeText={setNumber} phoneCountry={phoneCountry} value={number} />;
};

const FieldOfAccount = () => {
  const { number, setNumber, phoneCountry } = usePhoneNumber();
  handedOn(`${phoneCountry.prefix} ${number}`);
  return <PhoneNumberInput onChangeText={setNumber} phoneCountry={phoneCountry} value={number} />;
};

/**
 * No country callback is passed here, so a number from elsewhere cannot change the prefix. It can
 * only be reported through the misfit props.
 */
const FieldWithFixedPrefix = () => {
  const [number, setNumber] = useState('');
  const { misfit, ...entry } = usePhoneEntry({ value: number, onChangeText: setNumber, prefix: '+351' });
  handedOn(number);
  return <FormInput hint="Number" {...entry} {...misfit} />;
};

/**
 * Replaces the whole text of the field, so a test that types key by key must pass the text shown
 * so far as well.
 */
const paste = (text: string) => fireEvent.changeText(screen.getByLabelText('Number'), text);
const shown = () => screen.getByLabelText('Number').props.value as string;

// The field is found by its hint, so the text "Number" must be in the store before anything
// renders.
beforeEach(() => {
  appStore.dispatch(
    ConfigActions.setFirebaseConfig({
      translations: {
        login_screen_mobile_number_input_hint: 'Number',
        quva_auth_login_screen_mobile_number_input_invalid_error: 'Nine figures',
        book_baby_stroller_form_screen_phone_input_invalid_error: 'Choose the country',
      },
    }),
  );
});

test('a pasted number stays itself and brings its country along', async () => {
  await render(<FieldWithCountry />, { wrapper: Phone });
  // The text input would cut it before the blanks are gone.
  expect(screen.getByLabelText('Number').props.maxLength).toBeUndefined();
  await paste('+351 912 345 678');
  expect(handedOn).toHaveBeenLastCalledWith('+351 912345678');

  await paste('+34 612 345 678');
  expect(handedOn).toHaveBeenLastCalledWith('+34 612345678');
  const spain = Countries.find(({ code }) => code === 'ES')!;
  expect(screen.getByLabelText(`${spain.name} +34`)).toBeTruthy();

  await paste('+999 612 345 678');
  // An unknown prefix leaves the former country in place, but the number is handed on empty, so
  // the old one cannot pass for the new.
  expect(handedOn).toHaveBeenLastCalledWith('+34 ');
  expect(screen.getByText('Choose the country')).toBeTruthy();
});

test('a prefix can be typed figure by figure', async () => {
  await render(<FieldWithCountry />, { wrapper: Phone });
  // Each key is added to what the field shows by then. An unfinished prefix such as "+4" therefore
  // has to stay in sight, or the next key would lose it.
  for (const key of '+49151') await paste(shown() + key);
  expect(handedOn).toHaveBeenLastCalledWith('+49 151');
  expect(shown()).toBe('151');
});

test('a number typed before its country keeps all its figures, a Portuguese one has nine', async () => {
  await render(<FieldWithCountry />, { wrapper: Phone });
  await paste('1701234567');
  // Ten figures stay although the prefix is still +351, since the country may be chosen
  // afterwards. "9123456789" below is cut to nine.
  expect(handedOn).toHaveBeenLastCalledWith('+351 1701234567');
  await paste('9123456789');
  expect(handedOn).toHaveBeenLastCalledWith('+351 912345678');
  // Typed before a full number; a second one would make it Indian.
  await paste('0912345678');
  expect(handedOn).toHaveBeenLastCalledWith('+351 912345678');
});

test('the number of an account brings its country along, also after a sign-in on the way', async () => {
  // Angolan mobile numbers look like Portuguese ones.
  signIn({ ...maria, countryCode: '+244', phoneNumber: '923456789' });
  await render(<FieldOfAccount />, { wrapper: Phone });
  expect(handedOn).toHaveBeenLastCalledWith('+244 923456789');

  // The field stays mounted while the account changes, so it has to follow the store and not just
  // its first values.
  await act(async () => appStore.dispatch(UserActions.logout()));
  await act(async () => signIn({ ...maria, countryCode: '+34', phoneNumber: '612345678' }));
  expect(handedOn).toHaveBeenLastCalledWith('+34 612345678');
});

test('where no country can be chosen, a foreign number stays in sight and is told not to fit', async () => {
  await render(<FieldWithFixedPrefix />, { wrapper: Phone });
  await paste('+34 612 345 678');
  expect(shown()).toBe('+34 612 345 678');
  // The text in sight and the number handed on differ here: the parent gets nothing while the
  // message shows.
  expect(handedOn).toHaveBeenLastCalledWith('');
  expect(screen.getByText('Nine figures')).toBeTruthy();

  await paste('1701234567');
  // With the prefix fixed, the tenth figure is dropped even from a number that does not look
  // Portuguese.
  expect(handedOn).toHaveBeenLastCalledWith('170123456');
  await paste('00351 912 345 678');
  // "00" is read like "+", so the prefix matches the fixed one and is removed, and the message
  // goes away.
  expect(handedOn).toHaveBeenLastCalledWith('912345678');
  expect(screen.queryByText('Nine figures')).toBeNull();
});

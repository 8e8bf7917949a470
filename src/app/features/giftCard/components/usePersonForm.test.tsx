import { act, renderHook } from '@testing-library/react-native';

import { Phone } from '~/src/testing/Phone';
import { appStore } from '@/store/appStore';
import { ConfigActions } from '@/store/config/configSlice';
import type { RemoteConfiguration } from '@/store/config/remoteConfiguration';

import { emptyPerson } from '../services/personForm';
import { usePersonForm } from './usePersonForm';

test('keeps every field that the phone fills in one go', async () => {
  const { result } = await renderHook(() => usePersonForm(emptyPerson), { wrapper: Phone });
  await act(() => {
    const { change } = result.current;
    change('name', 'Marta Figueira');
    change('email', 'marta@exemplo.pt');
    change('street', 'Rua das Flores 12');
  });
  expect(result.current.person).toEqual({
    ...emptyPerson,
    name: 'Marta Figueira',
    email: 'marta@exemplo.pt',
    street: 'Rua das Flores 12',
  });
});

// Guernsey and Canada share their prefixes and come first by name.
test.each(['GB', 'US'])('a centre in %s begins with its own flag', async (code) => {
  const translations = { smart_parking_register_data_screen_country_code: code };
  appStore.dispatch(ConfigActions.setFirebaseConfig({ translations } as unknown as RemoteConfiguration));
  const { result } = await renderHook(() => usePersonForm(emptyPerson), { wrapper: Phone });
  expect(result.current.phoneCountry.country.code).toBe(code);
});

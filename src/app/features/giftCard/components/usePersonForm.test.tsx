import { act, renderHook } from '@testing-library/react-native';

import { Phone } from '~/src/testing/Phone';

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

import { useState } from 'react';

import type { PersonErrors, PersonForm } from '../services/personForm';
import { useCentrePhoneCountry } from './useCentrePhoneCountry';

/** What `PersonFields` draws. A field that is edited is no longer wrong. */
export const usePersonForm = (opened: PersonForm) => {
  const [person, setPerson] = useState(opened);
  const [errors, setErrors] = useState<PersonErrors>({});
  const phoneCountry = useCentrePhoneCountry();

  const change = (field: keyof PersonForm, value: string) => {
    // The phone may fill several fields at once, before any of them is drawn.
    setPerson((current) => ({ ...current, [field]: value }));
    setErrors((current) => ({ ...current, [field]: false }));
  };

  return { person, setPerson, errors, setErrors, phoneCountry, change };
};

import { useState } from 'react';

import type { PersonErrors, PersonForm } from '../services/personForm';
import { useCentrePhoneCountry } from './useCentrePhoneCountry';

/** What `PersonFields` draws. A field that is edited is no longer wrong. */
export const usePersonForm = (opened: PersonForm) => {
  const [person, setPerson] = useState(opened);
  const [errors, setErrors] = useState<PersonErrors>({});
  const phoneCountry = useCentrePhoneCountry();

  const change = (field: keyof PersonForm, value: string) => {
    setPerson({ ...person, [field]: value });
    setErrors({ ...errors, [field]: false });
  };

  return { person, setPerson, errors, setErrors, phoneCountry, change };
};

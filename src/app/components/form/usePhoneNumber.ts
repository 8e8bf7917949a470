import { useState } from 'react';

import { useAppSelector } from '@/store/hooks';
import { UserSelectors } from '@/store/user/userSlice';

/** What stands in a field for a mobile number: first that of the account, then what the visitor types. */
export const usePhoneNumber = () => {
  const accountNumber = useAppSelector((state) => UserSelectors.user(state)?.phoneNumber);
  const [lastAccountNumber, setLastAccountNumber] = useState(accountNumber);
  const [number, setNumber] = useState(accountNumber ?? '');

  // The visitor has signed in on the way.
  if (accountNumber !== lastAccountNumber) {
    setLastAccountNumber(accountNumber);
    if (accountNumber) setNumber(accountNumber);
  }
  return { number, setNumber };
};

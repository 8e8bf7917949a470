import { useState } from 'react';

import { usePhoneCountry } from '@/components/form/usePhoneCountry';
import { readPhoneNumber } from '@/services/typedNumbers';
import { useAppSelector } from '@/store/hooks';
import { UserSelectors } from '@/store/user/userSlice';

/** What stands in a field for a mobile number: first that of the account, then what the visitor types. */
export const usePhoneNumber = () => {
  const user = useAppSelector(UserSelectors.user);
  const accountNumber = user?.phoneNumber;
  const accountCountry = readPhoneNumber(`${user?.countryCode ?? ''}${accountNumber ?? ''}`)?.country;
  const [lastAccountNumber, setLastAccountNumber] = useState(accountNumber);
  const [number, setNumber] = useState(accountNumber ?? '');
  const phoneCountry = usePhoneCountry({
    initialCode: accountCountry?.code,
    showSearch: true,
    titleKey: 'book_baby_stroller_select_countries_dialog_title_label',
  });

  // The visitor has signed in on the way.
  if (accountNumber !== lastAccountNumber) {
    setLastAccountNumber(accountNumber);
    if (accountNumber) {
      setNumber(accountNumber);
      if (accountCountry) phoneCountry.chooseCountry(accountCountry);
    }
  }
  return { number, setNumber, phoneCountry };
};

import { useState } from 'react';

import { Countries, type Country } from '@/constants/Countries';
import type { CountryOption } from '@/notices/baseModalProps';
import { readPhoneNumber } from '@/services/typedNumbers';
import { useText } from '@/services/useText';
import { useAppSelector } from '@/store/hooks';
import { UserSelectors } from '@/store/user/userSlice';

/** Keeps the "+" before the figures in lists that read from right to left. */
const LTR_MARKER_CHAR = '\u200E';

/** The number that pays by MB WAY: at first the visitor's own. One without a country is of the centre's. */
export const usePhonePrefix = () => {
  const text = useText();
  const user = useAppSelector(UserSelectors.user);
  // Also null, in an account that an earlier version has stored.
  const phoneNumber = user?.phoneNumber ?? '';
  const [mbWayPhone, setMBWayPhone] = useState(phoneNumber);
  const [countriesPrefixOptions] = useState(() =>
    Countries.map((country, index): CountryOption => ({
      id: String(index),
      name: `${LTR_MARKER_CHAR}${country.phone_prefix} (${country.name})`,
      country,
    })),
  );
  const [selectedPhoneCountryOption, setSelectedOption] = useState<CountryOption>();
  const [firstCountry] = useState((): Country | undefined => {
    const code = text('smart_parking_register_data_screen_country_code');
    const centreCountry = Countries.find((country) => country.code === code);
    return (
      readPhoneNumber(`${user?.countryCode ?? ''}${phoneNumber}`, centreCountry?.phone_prefix)?.country ?? centreCountry
    );
  });

  return {
    mbWayPhone,
    setMBWayPhone,
    selectedCountry: selectedPhoneCountryOption?.country ?? firstCountry,
    countriesPrefixOptions,
    selectedPhoneCountryOption,
    onOptionPress: (option: CountryOption) => setSelectedOption(option),
    chooseCountry: ({ code }: Country) =>
      setSelectedOption(countriesPrefixOptions.find(({ country }) => country.code === code)),
  };
};

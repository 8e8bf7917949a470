import { useState } from 'react';

import { Countries, type Country, DEFAULT_COUNTRY_CODE, DEFAULT_COUNTRY_PREFIX } from '@/constants/Countries';
import type { CountryOption } from '@/notices/baseModalProps';
import { showCountryCodeBaseModal } from '@/notices/baseModals';
import { useText } from '@/services/useText';
import { useAppDispatch } from '@/store/hooks';

const defaultCountry = Countries.find(({ code }) => code === DEFAULT_COUNTRY_CODE) as Country;

const getName = ({ name }: Country) => name;

interface PhoneCountryOptions {
  /** Where a number that is known already comes from; Portugal without it. */
  initialPrefix?: string | null;
  showSearch?: boolean;
  /** Of the picker. */
  titleKey?: string;
  /** How a country reads in the picker. */
  getOptionName?: (country: Country) => string;
}

/** The country of a mobile number, and the panel that changes it. */
export const usePhoneCountry = ({
  initialPrefix,
  showSearch,
  titleKey = 'login_screen_set_country_prefix',
  getOptionName = getName,
}: PhoneCountryOptions = {}) => {
  const dispatch = useAppDispatch();
  const text = useText();
  const [options] = useState(() =>
    Countries.map((country, index): CountryOption => ({ id: String(index), name: getOptionName(country), country })),
  );
  const [selectedOption, setSelectedOption] = useState(() =>
    initialPrefix ? options.find(({ country }) => country.phone_prefix === initialPrefix) : undefined,
  );
  const country = selectedOption?.country ?? defaultCountry;

  return {
    country,
    /** With its "+". */
    prefix: country.phone_prefix || DEFAULT_COUNTRY_PREFIX,
    showCountriesPrefixDialog: () => {
      dispatch(
        showCountryCodeBaseModal({
          title: text(titleKey),
          options,
          showSearch,
          onOptionPress: setSelectedOption,
          selectedOption,
        }),
      );
    },
  };
};

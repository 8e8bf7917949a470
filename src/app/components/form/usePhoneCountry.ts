import { useState } from 'react';

import { Countries, type Country, DEFAULT_COUNTRY_CODE, DEFAULT_COUNTRY_PREFIX } from '@/constants/Countries';
import type { CountryOption } from '@/notices/baseModalProps';
import { showCountryCodeBaseModal } from '@/notices/baseModals';
import { useText } from '@/services/useText';
import { useAppDispatch } from '@/store/hooks';

const defaultCountry = Countries.find(({ code }) => code === DEFAULT_COUNTRY_CODE) as Country;

const getName = ({ name }: Country) => name;

interface PhoneCountryOptions {
  /** `code` of the country to begin with; Portugal without it. Several countries share a prefix. */
  initialCode?: string | null;
  showSearch?: boolean;
  /** Of the picker. */
  titleKey?: string;
  /** How a country reads in the picker. */
  getOptionName?: (country: Country) => string;
}

/** The country of a mobile number, and the panel that changes it. */
export const usePhoneCountry = ({
  initialCode,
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
    initialCode ? options.find(({ country }) => country.code === initialCode) : undefined,
  );
  const country = selectedOption?.country ?? defaultCountry;

  return {
    country,
    /** With its "+". */
    prefix: country.phone_prefix || DEFAULT_COUNTRY_PREFIX,
    chooseCountry: ({ code }: Country) => setSelectedOption(options.find((option) => option.country.code === code)),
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

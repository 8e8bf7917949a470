/*
 * Keeps the country chosen for a mobile number and opens the picker that changes it. Until
 * something is picked the default country applies, and the picker hands its choice straight to the
 * state setter, which renders the new country and prefix.
 */
import { useState } from 'react';

import { Countries, type Country, DEFAULT_COUNTRY_CODE, DEFAULT_COUNTRY_PREFIX } from '@/constants/Countries';
import type { CountryOption } from '@/notices/baseModalProps';
import { showCountryCodeBaseModal } from '@/notices/baseModals';
import { useText } from '@/services/useText';
import { useAppDispatch } from '@/store/hooks';

import { getCountryOptions } from './countryOptions';

/**
 * The cast hides a possible undefined: the list has to contain the default code, or reading the
 * prefix would throw.
 */
const defaultCountry = Countries.find(({ code }) => code === DEFAULT_COUNTRY_CODE) as Country;

interface PhoneCountryOptions {
  showSearch?: boolean;
  /** How a country reads in the picker. */
  getOptionName?: (country: Country) => string;
}

/** The country of a mobile number, and the panel that changes it. */
export const usePhoneCountry = ({ showSearch, getOptionName }: PhoneCountryOptions = {}) => {
  const dispatch = useAppDispatch();
  const text = useText();
  // Built once per mount, so a `getOptionName` that changes later has no effect.
  const [options] = useState(() => getCountryOptions(getOptionName));
  const [selectedOption, setSelectedOption] = useState<CountryOption>();
  const country = selectedOption?.country ?? defaultCountry;

  return {
    country,
    /** With its "+". */
    prefix: country.phone_prefix || DEFAULT_COUNTRY_PREFIX,
    showCountriesPrefixDialog: () => {
      dispatch(
        showCountryCodeBaseModal({
          title: text('login_screen_set_country_prefix'),
          options,
          showSearch,
          onOptionPress: setSelectedOption,
          selectedOption,
        }),
      );
    },
  };
};

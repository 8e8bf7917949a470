/*
 * Returns a function that dispatches the country list as a modal. A choice is remembered here for
 * the next opening, and its country goes to `onChoose`.
 */
import { useState } from 'react';

import type { Country } from '@/constants/Countries';
import type { CountryOption } from '@/notices/baseModalProps';
import { showCountryCodeBaseModal } from '@/notices/baseModals';
import { useText } from '@/services/useText';
import { useAppDispatch } from '@/store/hooks';

import { countryOptions } from '../services/countryOptions';

interface CountryPicker {
  options?: readonly CountryOption[];
  showSearch?: boolean;
  onChoose: (country: Country) => void;
}

/** Gives what opens the list of countries. The list marks what was chosen in it before. */
export const useCountryPicker = ({ options = countryOptions, showSearch, onChoose }: CountryPicker): (() => void) => {
  const dispatch = useAppDispatch();
  const text = useText();
  // Starts empty and knows nothing of a country the caller has already. The opener holds the value
  // of its own render, so use the latest one.
  const [selectedOption, setSelectedOption] = useState<CountryOption>();

  const choose = (option: CountryOption) => {
    setSelectedOption(option);
    onChoose(option.country);
  };

  return () => {
    const title = text('login_screen_set_country_prefix');
    dispatch(showCountryCodeBaseModal({ title, options, showSearch, onOptionPress: choose, selectedOption }));
  };
};

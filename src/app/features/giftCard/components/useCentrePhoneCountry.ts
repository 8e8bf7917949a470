import { usePhoneCountry } from '@/components/form/usePhoneCountry';
import { LTR_MARKER_CHAR } from '@/constants/content';
import type { Country } from '@/constants/Countries';
import { useText } from '@/services/useText';

const describeCountry = ({ phone_prefix: prefix, name }: Country) => `${LTR_MARKER_CHAR}${prefix} (${name})`;

/** The country of a mobile number, at first that of the centre. */
export const useCentrePhoneCountry = () =>
  usePhoneCountry({
    getOptionName: describeCountry,
    initialCode: useText()('smart_parking_register_data_screen_country_code'),
  });

/*
 * Renders the receiver's fields as a controlled form: the values come in as props, and each edit
 * goes back through the callback of its field. The profile type switches some of the hints, and
 * the country sets length limits. Checking the input is left to the parent, which hands back an
 * error text for the email.
 */
import { type StyleProp, View, type ViewStyle } from 'react-native';

import { FormInput } from '@/components/form/borderedField';
import { TaxNumberInput } from '@/components/form/TaxNumberInput';
import { type Country, DEFAULT_COUNTRY_CODE } from '@/constants/Countries';
import { useText } from '@/services/useText';
import { ProfileType } from '@/store/quva/paymentTypes';

import { CountryField } from './CountryField';
import { formBox } from './formBox';

/**
 * Each name yields two required props, a string value and its change callback, so a new field
 * starts here.
 */
type FieldName = 'name' | 'email' | 'nif' | 'address' | 'postalCode' | 'district';
/**
 * Builds the callback's name from the field's: postalCode gives onPostalCodeTextChanged.
 */
type ChangeName<Name extends string> = `on${Capitalize<Name>}TextChanged`;

type BillingDataBoxProps = Record<FieldName, string> &
  Record<ChangeName<FieldName>, (text: string) => void> & {
    /**
     * Written as a template type, so plain strings equal to the enum's values are accepted too.
     */
    profileTypeSelected: `${ProfileType}`;
    selectedCountry?: Country;
    showCountriesDialog: () => void;
    emailError?: string;
    style?: StyleProp<ViewStyle>;
  };

/**
 * Just these three hints differ by profile; those for address, postal code and district are fixed
 * below. A new profile type needs an entry here, or the lookup no longer type checks.
 */
const hints = {
  [ProfileType.PERSONAL]: {
    name: 'smart_parking_register_data_screen_billing_data_name',
    email: 'smart_parking_register_data_screen_billing_email',
    nif: 'smart_parking_register_data_screen_billing_nif_placeholder',
  },
  [ProfileType.BUSINESS]: {
    name: 'smart_parking_billing_data_screen_business_name',
    email: 'smart_parking_billing_data_screen_business_email',
    nif: 'smart_parking_register_data_screen_billing_business_nif_placeholder',
  },
};

/** All that an invoice says about its receiver. */
export const BillingDataBox = ({
  profileTypeSelected,
  emailError,
  selectedCountry,
  showCountriesDialog,
  style,
  ...fields
}: BillingDataBoxProps) => {
  const text = useText();
  const hintKeys = hints[profileTypeSelected];
  // Limits the tax number to 9 characters and the postal code to 8, as in 1000-001. Without a
  // country this is false, and neither field has a limit.
  const isPortuguese = selectedCountry?.code === DEFAULT_COUNTRY_CODE;
  return (
    <View style={[formBox.box, style]}>
      <FormInput hint={text(hintKeys.name)} onChangeText={fields.onNameTextChanged} value={fields.name} />
      <FormInput
        autoCapitalize="none"
        errorText={emailError}
        hint={text(hintKeys.email)}
        isInvalid={!!emailError}
        keyboardType="email-address"
        onChangeText={fields.onEmailTextChanged}
        value={fields.email}
      />
      <TaxNumberInput
        hint={text(hintKeys.nif)}
        maxLength={isPortuguese ? 9 : undefined}
        onChangeText={fields.onNifTextChanged}
        value={fields.nif}
      />
      <FormInput
        hint={text('smart_parking_billing_data_screen_address_label')}
        onChangeText={fields.onAddressTextChanged}
        value={fields.address}
      />
      <FormInput
        hint={text('smart_parking_billing_data_screen_postal_code_label')}
        maxLength={isPortuguese ? 8 : undefined}
        onChangeText={fields.onPostalCodeTextChanged}
        value={fields.postalCode}
      />
      <FormInput
        hint={text('smart_parking_billing_data_screen_district_label')}
        onChangeText={fields.onDistrictTextChanged}
        value={fields.district}
      />
      <CountryField country={selectedCountry} onPress={showCountriesDialog} />
    </View>
  );
};

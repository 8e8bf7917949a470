/*
 * Shows a car's country, plate and name as fields whose values stay with the caller: an edit
 * leaves through a callback and comes back as a prop. The box itself only works out which plate
 * error to show. Submitting the plate moves the focus to the name, and submitting the name closes
 * the keyboard. A consent box and a number field for the contract can follow.
 */
import { memo } from 'react';
import { type StyleProp, View, type ViewStyle } from 'react-native';

import { FormInput } from '@/components/form/borderedField';
import { ConsentCheckBox } from '@/components/form/ConsentCheckBox';
import { useFormInputs } from '@/components/form/useFormInputs';
import type { Country } from '@/constants/Countries';
import { ownWords } from '@/constants/ownWords';
import { keyboard } from '@/platform/keyboard';
import { useText } from '@/services/useText';
import { ConfigSelectors } from '@/store/config/configSlice';
import { useAppSelector } from '@/store/hooks';

import { isPlateFromAbroad } from '../services/numberPlates';
import { CountryField } from './CountryField';
import { formBox } from './formBox';

interface SmartParkingAddVehicleBoxProps {
  plate: string;
  /**
   * The component is memoised with a shallow comparison, so a callback made anew on each render of
   * the caller makes the whole box render again.
   */
  onPlateTextChanged: (plate: string) => void;
  vehicleName: string;
  onVehicleNameTextChanged: (name: string) => void;
  /** That of the plate */
  selectedCountry?: Country;
  showCountriesDialog: () => void;
  /** False shows a car that is registered already. */
  numberPlateEditable: boolean;
  /**
   * Wins over the box's own message about the country; an empty string counts as no error.
   */
  errorLicensePlate?: string;
  /** Whether visitors can name a monthly contract. */
  hasRetainerBox?: boolean;
  isCheckBoxChecked?: boolean;
  onCheckBoxPress?: (id: string) => void;
  retainer?: string;
  onRetainerTextChanged?: (retainer: string) => void;
  style?: StyleProp<ViewStyle>;
}

/** Everything about a car, wherever one is entered or shown. */
export const SmartParkingAddVehicleBox = memo(function SmartParkingAddVehicleBox({
  plate,
  onPlateTextChanged,
  vehicleName,
  onVehicleNameTextChanged,
  selectedCountry,
  showCountriesDialog,
  numberPlateEditable,
  errorLicensePlate,
  hasRetainerBox = false,
  isCheckBoxChecked = false,
  onCheckBoxPress,
  retainer = '',
  onRetainerTextChanged,
  style,
}: SmartParkingAddVehicleBoxProps) {
  const text = useText();
  // The key given to focusInput has to equal the `refKey` of the field that registers through
  // subscribeInput, here 'vehicleName'; otherwise the plate's next key finds no field.
  const { subscribeInput, focusInput } = useFormInputs();
  // Uses || so that an empty error from the caller still lets the country check speak. That check
  // runs only while the plate can be edited, as a visitor could not act on it otherwise. The last
  // resort is '' and not undefined, because `isInvalid` compares with ''.
  const plateError =
    errorLicensePlate ||
    (numberPlateEditable && isPlateFromAbroad(plate, selectedCountry) ? ownWords.choosePlateCountry : '');
  // Undefined until the configuration holds a retainer form, and then no consent box is drawn,
  // even with `hasRetainerBox`. The number field below follows `isCheckBoxChecked` alone.
  const retainerBox = useAppSelector(ConfigSelectors.smartParkingConfig)?.retainer_form?.consent_item;

  return (
    <View style={[formBox.box, style]}>
      <CountryField country={selectedCountry} isEditable={numberPlateEditable} onPress={showCountriesDialog} />
      <FormInput
        autoCapitalize="characters"
        autoCorrect={false}
        editable={numberPlateEditable}
        hint={text('smart_parking_register_data_screen_plate')}
        errorText={plateError}
        isInvalid={plateError !== ''}
        onChangeText={onPlateTextChanged}
        onSubmitEditing={focusInput('vehicleName')}
        returnKeyType="next"
        value={plate}
      />
      <FormInput
        autoCapitalize="none"
        editable={numberPlateEditable}
        hint={text('smart_parking_register_data_screen_vehicle_name')}
        onChangeText={onVehicleNameTextChanged}
        onRef={subscribeInput}
        onSubmitEditing={keyboard.dismiss}
        refKey="vehicleName"
        returnKeyType="done"
        value={vehicleName}
      />
      {hasRetainerBox && retainerBox && (
        <ConsentCheckBox item={retainerBox} isTicked={isCheckBoxChecked} onPress={(id) => onCheckBoxPress?.(id)} />
      )}
      {isCheckBoxChecked && (
        <FormInput
          hint={text('smart_parking_register_data_screen_retainer_id')}
          keyboardType="numeric"
          onChangeText={onRetainerTextChanged}
          value={retainer}
        />
      )}
    </View>
  );
});

/*
 * Shows a sheet with one vehicle form that works in two modes. For a new car it starts from an
 * unfinished registration, if there is one, and its button registers the car; for a registered one
 * the plate is locked and the button removes the car. Both requests run through the same busy
 * hook, whose flag covers the sheet, and the parent is asked to close it only after success.
 * Choosing a country swaps the form for a list while the entered values stay in this component's
 * state.
 */
import { useEffect, useState } from 'react';
import { ScrollView, StyleSheet, useWindowDimensions, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { MainButton } from '@/components/buttons/MainButton';
import { PhoneSelect } from '@/components/form/PhoneSelect';
import { Colors, ScreenColors } from '@/constants/Colors';
import { Images } from '@/constants/Images';
import { gaps, SIDE_MARGIN } from '@/constants/spacing';
import type { CountryOption } from '@/notices/baseModalProps';
import { showGenericErrorDialog } from '@/notices/dialogs';
import { useText } from '@/services/useText';
import { useAppDispatch } from '@/store/hooks';
import type { QUVAVisitor } from '@/store/quva/bookingRecords';
import type { VisitorLicensePlate } from '@/store/smartParking/parkingRecords';

import { countryOptions, findCountry } from '../services/countryOptions';
import { cleanVehicleName, correctNumberPlate, shapePlainPlate } from '../services/numberPlates';
import { readUnfinishedRegistration } from '../store/registration';
import { addVehicle as registerVehicle, removeVehicle } from '../store/vehicles';
import { BusyCover } from './BusyCover';
import { SmartParkingAddVehicleBox } from './SmartParkingAddVehicleBox';
import { useBusy } from './useBusy';

interface AddEditVehicleProps {
  /** True for a new car, false to show one that is registered. */
  addVehicle: boolean;
  vehicle?: VisitorLicensePlate;
  onClosePress: () => void;
  visitor?: QUVAVisitor;
}

/** Registers a car, or shows one and takes it out again. */
export const AddEditVehicle = ({ addVehicle, vehicle, onClosePress, visitor }: AddEditVehicleProps) => {
  const dispatch = useAppDispatch();
  const text = useText();
  const { height } = useWindowDimensions();
  const { bottom } = useSafeAreaInsets();
  const defaultCode = text('smart_parking_register_data_screen_country_code');
  // The prop gives only the first value: another vehicle passed to a mounted sheet would not
  // change the fields.
  const [plate, setPlate] = useState(vehicle?.plateNumber ?? '');
  const [name, setName] = useState(vehicle?.name ?? '');
  // A new car starts with the default country from the translations, a registered one with its
  // own.
  const [country, setCountry] = useState(() => findCountry(addVehicle ? defaultCode : vehicle?.countryCode));
  const [selectedOption, setSelectedOption] = useState<CountryOption>();
  const [isPickerOpen, setIsPickerOpen] = useState(false);
  const [plateError, setPlateError] = useState('');
  const [isBusy, run] = useBusy();

  // Fills the form from a registration left half done. A registered car skips this, or its own
  // values would be overwritten.
  useEffect(() => {
    if (!addVehicle) return undefined;
    let isOpen = true;
    const fillIn = async () => {
      const unfinished = await dispatch(readUnfinishedRegistration());
      // The sheet may be gone by the time the read ends; the flag cleared in the cleanup then
      // keeps the answer from touching its state.
      if (!unfinished || !isOpen) return;
      const { form } = unfinished;
      setPlate(form.plate);
      setName(form.vehicleName);
      // Uses the latest country, so one picked while the read ran is kept when the stored form has
      // none.
      setCountry((current) => form.plateCountry ?? current);
    };
    void fillIn();
    return () => {
      isOpen = false;
    };
  }, [addVehicle, dispatch]);

  // An edit clears the error, which was about the former plate. The new text is shaped against the
  // previous value and by the rules of the chosen country.
  const onNumberPlateTextChanged = (next: string) => {
    setPlateError('');
    setPlate((current) => shapePlainPlate(current, next, country));
  };

  // The form's country and the entry marked in the list are separate states and must be set
  // together. The plate is left as it is, but the Add button checks it again for the new country.
  const chooseCountry = (option: CountryOption) => {
    setSelectedOption(option);
    setCountry(option.country);
    setIsPickerOpen(false);
  };

  // A refusal is shown at the plate, as the visitor can correct it there. Any other failure, such
  // as a lost network, opens a general dialog. In both cases the sheet stays open and keeps what
  // was entered.
  const onNextButton = async () => {
    // The default code steps in when no country could be found.
    const vehicleToAdd = { plateNumber: plate, countryCode: country?.code ?? defaultCode, name };
    const outcome = await dispatch(registerVehicle(vehicleToAdd));
    if (outcome === 'registered') onClosePress();
    else if (outcome === 'refused') setPlateError(text('smart_parking_invalid_plate_label'));
    else dispatch(showGenericErrorDialog());
  };

  const onDeletePress = async () => {
    // Removal needs the ids of both; without either one the press does nothing.
    if (!visitor || !vehicle) return;
    // On a false result the sheet stays open, and no message is raised here.
    if (await dispatch(removeVehicle(visitor.uuid, vehicle.uuid))) onClosePress();
  };

  // Stands in for the form instead of lying over it. The list gets a fixed height, 624 in a window
  // of 800, while the form may be lower and has that only as its maximum.
  if (isPickerOpen) {
    return (
      <View style={[styles.sheet, { height: height * 0.78 }]}>
        <PhoneSelect onModal onOptionPress={chooseCountry} options={countryOptions} selectedOption={selectedOption} />
      </View>
    );
  }
  return (
    <View style={[styles.sheet, { maxHeight: height * 0.78 }]}>
      <ScrollView
        bounces={false}
        contentContainerStyle={[styles.content, { paddingBottom: bottom + 10 }]}
        keyboardShouldPersistTaps="handled"
      >
        <SmartParkingAddVehicleBox
          errorLicensePlate={plateError}
          hasRetainerBox={false}
          numberPlateEditable={addVehicle}
          onPlateTextChanged={onNumberPlateTextChanged}
          onVehicleNameTextChanged={(next) => setName(cleanVehicleName(next))}
          plate={plate}
          selectedCountry={country}
          showCountriesDialog={() => setIsPickerOpen(true)}
          style={styles.box}
          vehicleName={name}
        />
        {addVehicle ? (
          <MainButton
            isEnabled={name !== '' && plate !== '' && correctNumberPlate(plate, country)}
            label={text('smart_parking_dashboard_add')}
            onPress={() => run(onNextButton)}
            style={styles.addButton}
          />
        ) : (
          <MainButton
            contentColor={Colors.pink50}
            icon={Images.icTrash}
            label={text('smart_parking_dashboard_remove_vehicle')}
            look="outlined"
            onPress={() => run(onDeletePress)}
            style={styles.removeButton}
          />
        )}
      </ScrollView>
      <BusyCover isBusy={isBusy} />
    </View>
  );
};

const styles = StyleSheet.create({
  // The keyboard may leave it less room.
  sheet: { flexShrink: 1, backgroundColor: ScreenColors.main },
  content: { paddingTop: gaps.wide, paddingHorizontal: SIDE_MARGIN },
  // The sheet is the box.
  box: { padding: 0, borderWidth: 0 },
  addButton: { marginTop: 20 },
  removeButton: { marginTop: 8 },
});

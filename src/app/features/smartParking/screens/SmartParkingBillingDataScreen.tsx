import { useRoute } from '@react-navigation/native';
import { useEffect, useState } from 'react';
import { StyleSheet } from 'react-native';

import { MainButton } from '@/components/buttons/MainButton';
import { FormCheckBox } from '@/components/form/FormCheckBox';
import { FormScreen } from '@/components/form/FormScreen';
import { NothingToShow } from '@/components/placeholders/NothingToShow';
import { AppText } from '@/components/text/AppText';
import { gaps } from '@/constants/spacing';
import { textStyles } from '@/constants/textStyles';
import { validateEmailField } from '@/features/userAuth/services/formValidators';
import { navigateSmartParkingDashboard } from '@/navigation/navigate';
import { navigationService } from '@/navigation/navigationService';
import { useText } from '@/services/useText';
import { ConfigSelectors } from '@/store/config/configSlice';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { ProfileType } from '@/store/quva/paymentTypes';
import { QUVAActions, QUVASelectors } from '@/store/quva/quvaSlice';
import { SmartParkingSelectors } from '@/store/smartParking/smartParkingSlice';

import { BillingDataBox } from '../components/BillingDataBox';
import { BillingProfileSwitch } from '../components/BillingProfileSwitch';
import { BusyCover } from '../components/BusyCover';
import { useBusy } from '../components/useBusy';
import { useCountryPicker } from '../components/useCountryPicker';
import {
  type BillingForm,
  isBillingFormFilled,
  shapePostalCode,
  takeOutPostalDash,
  toBillingForm,
} from '../services/billingForm';
import { fetchVisitorBillingData } from '../store/fetchParkingData';
import { findVisitor } from '../store/findVisitor';
import { saveBillingProfile } from '../store/saveBillingProfile';

type Type = `${ProfileType}`;

/** Who gets the invoices of the car park: the visitor, a business, and which of the two from now on. */
const SmartParkingBillingDataScreen = () => {
  const routeKey = useRoute().key;
  const dispatch = useAppDispatch();
  const text = useText();
  const profiles = useAppSelector(SmartParkingSelectors.billingData);
  const visitorId = useAppSelector(QUVASelectors.visitor)?.uuid;
  const defaultBox = useAppSelector(ConfigSelectors.smartParkingConfig)?.profile_default_form?.consent_item;
  const [type, setType] = useState<Type>(ProfileType.PERSONAL);
  // Only what the visitor has changed: all else follows the profiles, which may arrive while the form is open.
  const [typed, setTyped] = useState<Partial<Record<Type, Partial<BillingForm>>>>({});
  const [chosenDefault, setChosenDefault] = useState<Type>();
  const [emailError, setEmailError] = useState('');
  /** How often the profiles were asked for, and how often that has ended, well or not. */
  const [asked, setAsked] = useState(1);
  const [answered, setAnswered] = useState(0);
  const [hasFailed, setHasFailed] = useState(false);
  const [isBusy, run] = useBusy();

  useEffect(() => {
    let isCurrent = true;
    const load = async () => {
      await dispatch(findVisitor());
      if (!isCurrent) return;
      const isLoaded = await dispatch(fetchVisitorBillingData());
      if (!isCurrent) return;
      setHasFailed(!isLoaded);
      setAnswered(asked);
    };
    void load();
    return () => {
      isCurrent = false;
    };
  }, [asked, dispatch, visitorId]);

  const stored = toBillingForm(profiles?.find(({ profileType }) => profileType === type));
  const form: BillingForm = {
    ...stored,
    ...typed[type],
    isDefault: chosenDefault ? chosenDefault === type : stored.isDefault,
  };

  const change = (changes: Partial<BillingForm>) =>
    setTyped((current) => ({ ...current, [type]: { ...current[type], ...changes } }));

  const showCountriesDialog = useCountryPicker({
    onChoose: (country) => {
      const postalCode = takeOutPostalDash(form.postalCode);
      // Only then: one that arrives while the list of countries is open would be wiped out.
      change({ country, ...(postalCode !== undefined && { postalCode }) });
    },
  });

  const chooseType = (next: Type) => {
    setType(next);
    dispatch(QUVAActions.setVisitorBillingProfile(next));
  };

  /** The other one stops being the default; a default can be moved, but not given up. */
  const onDefaultCheckBoxPress = () => setChosenDefault(type);

  const onSaveButton = async () => {
    if (!validateEmailField(form.email)) {
      setEmailError(text('login_screen_email_input_invalid_error'));
      return;
    }
    setEmailError('');
    if (!(await dispatch(saveBillingProfile(form, type)))) return;
    navigateSmartParkingDashboard({});
    // Who came from the account menu would go back to a form that is done with.
    navigationService.close(routeKey);
  };

  const title = text('smart_parking_register_data_screen_billing_data');
  const isLoading = answered < asked;
  // A profile that is there all the same would get a second one beside it.
  if (hasFailed && !profiles) {
    return (
      <>
        <FormScreen title={title}>
          <NothingToShow onRetry={() => setAsked(asked + 1)} reason="notLoaded" />
        </FormScreen>
        <BusyCover isBusy={isLoading} />
      </>
    );
  }

  return (
    <>
      <FormScreen
        title={title}
        footer={
          <MainButton
            // Saved too early, the form would wipe out what is only on its way here.
            isEnabled={!isLoading && isBillingFormFilled(form)}
            label={text('smart_parking_dashboard_save')}
            onPress={() => run(onSaveButton)}
          />
        }
      >
        <BillingProfileSwitch onChange={chooseType} selected={type} />
        <BillingDataBox
          address={form.address}
          district={form.district}
          email={form.email}
          emailError={emailError}
          name={form.name}
          nif={form.nif}
          onAddressTextChanged={(address) => change({ address })}
          onDistrictTextChanged={(district) => change({ district })}
          onEmailTextChanged={(email) => change({ email })}
          onNameTextChanged={(name) => change({ name })}
          onNifTextChanged={(nif) => change({ nif })}
          onPostalCodeTextChanged={(postalCode) =>
            change({ postalCode: shapePostalCode(form.postalCode, postalCode, form.country) })
          }
          postalCode={form.postalCode}
          profileTypeSelected={type}
          selectedCountry={form.country}
          showCountriesDialog={showCountriesDialog}
          style={styles.box}
        />
        {defaultBox && (
          <>
            <FormCheckBox
              checkbox={defaultBox}
              id={defaultBox.id}
              onPress={onDefaultCheckBoxPress}
              style={styles.defaultBox}
              value={form.isDefault}
            />
            <AppText style={styles.explanation}>{text('smart_parking_billing_data_screen_profile_default')}</AppText>
          </>
        )}
      </FormScreen>
      <BusyCover isBusy={isBusy} />
    </>
  );
};

export default SmartParkingBillingDataScreen;

const styles = StyleSheet.create({
  box: { marginTop: gaps.normal },
  defaultBox: { marginTop: gaps.wide },
  explanation: { ...textStyles.caption, marginTop: 4, marginLeft: 30 },
});

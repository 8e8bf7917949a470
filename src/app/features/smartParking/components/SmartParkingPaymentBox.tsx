/*
 * Joins the choice of a payment method with an optional form for billing data. A pressed tile
 * dispatches its type to the store, and the selector brings it back to mark the tile and to choose
 * between the mobile field and the card message. What is typed stays with the caller, passed in as
 * props and reported through callbacks. Whether the billing part appears depends on
 * `isCheckBoxChecked`, which has three meaningful states.
 */
import { memo } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';

import { FormInput } from '@/components/form/borderedField';
import { ConsentCheckBox } from '@/components/form/ConsentCheckBox';
import { TaxNumberInput } from '@/components/form/TaxNumberInput';
import { AppText } from '@/components/text/AppText';
import { type Country, DEFAULT_COUNTRY_CODE } from '@/constants/Countries';
import { Images } from '@/constants/Images';
import { textStyles } from '@/constants/textStyles';
import { useText } from '@/services/useText';
import { ConfigSelectors } from '@/store/config/configSlice';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { PaymentMethodType, ProfileType } from '@/store/quva/paymentTypes';
import { QUVAActions, QUVASelectors } from '@/store/quva/quvaSlice';

import { BillingProfileSwitch } from './BillingProfileSwitch';
import { CountryField } from './CountryField';
import { CreditCardMessageItem } from './CreditCardMessageItem';
import { formBox } from './formBox';
import { MobileField } from './MobileField';
import { SmartParkingPaymentMethodsItem } from './SmartParkingPaymentMethodsItem';

interface SmartParkingPaymentBoxProps {
  /** Of MB WAY, without its prefix */
  phoneNumber: string;
  onPhoneNumberChanged: (number: string) => void;
  /**
   * Belongs to the mobile number; the billing form has a country of its own in
   * `selectedCodeCountry`.
   */
  selectedCountry?: Country;
  showCountriesDialog: () => void;
  /** Takes the country of a pasted number. */
  onCountryChange: (country: Country) => void;
  /** True when a stay is charged as soon as the method is approved. */
  retryPayment: boolean;
  /** Whether the visitor gives billing data; absent where nobody is asked for them. */
  isCheckBoxChecked?: boolean;
  /**
   * Receives the id that the consent box reports, not the new state; the caller works out the
   * state and passes it back as `isCheckBoxChecked`.
   */
  onCheckBoxPress?: (id: string) => void;
  /**
   * Marks the switch and also picks the hints of the fields; personal when left out.
   */
  profileTypeSelected?: `${ProfileType}`;
  onProfileTypePress?: (type: `${ProfileType}`) => void;
  /** Billing data of the selected kind. */
  name?: string;
  /**
   * This and the other callbacks for billing data are optional, since a caller that leaves out
   * `isCheckBoxChecked` never gets the fields that use them.
   */
  onNameChanged?: (name: string) => void;
  email?: string;
  onEmailChanged?: (email: string) => void;
  /** Tax number */
  nif?: string;
  onNifChanged?: (nif: string) => void;
  /**
   * Limits the tax number as well: with the code DEFAULT_COUNTRY_CODE the field takes at most 9
   * characters, with another country or none it has no limit from here.
   */
  selectedCodeCountry?: Country;
  showCountriesCodeDialog?: () => void;
  style?: StyleProp<ViewStyle>;
}

/**
 * Text keys by kind of profile. Both entries need the same three keys, because the fields read
 * `name`, `email` and `nif` from whichever entry is selected. A further kind of profile needs an
 * entry here before it can be selected, or reading its hints fails.
 */
const hints = {
  [ProfileType.PERSONAL]: {
    name: 'smart_parking_register_data_screen_billing_data_name_placeholder',
    email: 'smart_parking_register_data_screen_billing_email_placeholder',
    nif: 'smart_parking_register_data_screen_billing_nif_placeholder',
  },
  [ProfileType.BUSINESS]: {
    name: 'smart_parking_billing_data_screen_business_name_placeholder',
    email: 'smart_parking_register_data_screen_billing_business_email_placeholder',
    nif: 'smart_parking_register_data_screen_billing_business_nif_placeholder',
  },
};

/**
 * Stands in for a missing `showCountriesCodeDialog`, so that CountryField gets a function in any
 * case. Kept outside the component, it stays the same function from render to render.
 */
const nothing = () => undefined;

/** How parking is paid, and who gets the invoice. The chosen kind of method is kept in the store. */
export const SmartParkingPaymentBox = memo(function SmartParkingPaymentBox({
  phoneNumber,
  onPhoneNumberChanged,
  selectedCountry,
  showCountriesDialog,
  onCountryChange,
  retryPayment,
  isCheckBoxChecked,
  onCheckBoxPress,
  profileTypeSelected = ProfileType.PERSONAL,
  onProfileTypePress,
  name = '',
  onNameChanged,
  email = '',
  onEmailChanged,
  nif = '',
  onNifChanged,
  selectedCodeCountry,
  showCountriesCodeDialog = nothing,
  style,
}: SmartParkingPaymentBoxProps) {
  const text = useText();
  const dispatch = useAppDispatch();
  // Only MBWAY is tested for below, so any other type in the store leads to the card message.
  const paymentType = useAppSelector(QUVASelectors.visitorPaymentMethodType);
  // The consent box needs both this item and a defined `isCheckBoxChecked`. Undefined hides the
  // box and the fields, false shows the box alone, and true shows the fields too. The fields look
  // at the flag only, not at this item.
  const billingBox = useAppSelector(ConfigSelectors.smartParkingConfig)?.billing_form?.consent_item;
  const hintKeys = hints[profileTypeSelected];

  // Serves both tiles, as each hands over its own id. Nothing is set locally: the mark moves when
  // the store has the new type. The typed phone number is left alone, so it is still there after a
  // change to the card and back, as long as the caller keeps it.
  const choosePaymentType = (type: `${PaymentMethodType}`) => {
    dispatch(QUVAActions.setVisitorPaymentMethod(type));
  };

  return (
    <View style={[formBox.box, style]}>
      <View accessibilityRole="radiogroup" style={styles.tiles}>
        <SmartParkingPaymentMethodsItem
          id={PaymentMethodType.MBWAY}
          image={Images.imgMBWayAuthorized}
          itemSelected={paymentType}
          onPress={choosePaymentType}
        />
        <SmartParkingPaymentMethodsItem
          id={PaymentMethodType.CREDIT_CARD}
          image={Images.icCreditCard}
          itemSelected={paymentType}
          label={text('smart_parking_register_data_screen_credit_card')}
          onPress={choosePaymentType}
        />
      </View>
      {paymentType === PaymentMethodType.MBWAY ? (
        <MobileField
          country={selectedCountry}
          onChangeText={onPhoneNumberChanged}
          onCountryChange={onCountryChange}
          onCountryPress={showCountriesDialog}
          value={phoneNumber}
        />
      ) : (
        <CreditCardMessageItem retryPayment={retryPayment} />
      )}
      {billingBox && isCheckBoxChecked !== undefined && (
        <ConsentCheckBox item={billingBox} isTicked={isCheckBoxChecked} onPress={(id) => onCheckBoxPress?.(id)} />
      )}
      {isCheckBoxChecked === true && (
        <>
          <AppText accessibilityRole="header" style={styles.title}>
            {text('smart_parking_register_data_screen_billing_data')}
          </AppText>
          <BillingProfileSwitch onChange={onProfileTypePress} selected={profileTypeSelected} />
          <FormInput autoCapitalize="none" hint={text(hintKeys.name)} onChangeText={onNameChanged} value={name} />
          <FormInput
            autoCapitalize="none"
            hint={text(hintKeys.email)}
            keyboardType="email-address"
            onChangeText={onEmailChanged}
            value={email}
          />
          <CountryField country={selectedCodeCountry} onPress={showCountriesCodeDialog} />
          <TaxNumberInput
            hint={text(hintKeys.nif)}
            maxLength={selectedCodeCountry?.code === DEFAULT_COUNTRY_CODE ? 9 : undefined}
            onChangeText={onNifChanged}
            value={nif}
          />
        </>
      )}
    </View>
  );
});

/**
 * The tiles set their own width from the window, and `space-between` turns what is left of the row
 * into the gap between them.
 */
const styles = StyleSheet.create({
  tiles: { flexDirection: 'row', justifyContent: 'space-between' },
  title: { ...textStyles.sectionTitle, marginTop: 8 },
});

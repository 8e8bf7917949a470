/*
 * Shows the two billing profile types as halves of one pill and marks the selected one. The parent
 * holds the choice: a press hands the type to the callback, and the mark moves only when the
 * parent passes the new type back.
 */
import { StyleSheet, View } from 'react-native';

import { Colors } from '@/constants/Colors';
import { Images } from '@/constants/Images';
import { useText } from '@/services/useText';
import { ProfileType } from '@/store/quva/paymentTypes';

import { SmartParkingBillingProfileTypeItem } from './SmartParkingBillingProfileTypeItem';

/**
 * The order here is the order on screen. The type also serves as the React key, so it must not
 * repeat.
 */
const halves = [
  {
    type: ProfileType.PERSONAL,
    icon: Images.icUser,
    labelKey: 'smart_parking_register_data_screen_billing_data_type_personal',
  },
  {
    type: ProfileType.BUSINESS,
    icon: Images.icBusiness,
    labelKey: 'smart_parking_register_data_screen_billing_data_type_business',
  },
] as const;

interface BillingProfileSwitchProps {
  selected: `${ProfileType}`;
  /**
   * Without it the pill still shows the selection, but no choice is reported.
   */
  onChange?: (type: `${ProfileType}`) => void;
}

/** Whose name the invoices carry: the visitor's or that of a business. */
export const BillingProfileSwitch = ({ selected, onChange }: BillingProfileSwitchProps) => {
  const text = useText();
  return (
    <View accessibilityRole="radiogroup" style={styles.pill}>
      {halves.map(({ type, icon, labelKey }) => (
        <SmartParkingBillingProfileTypeItem
          key={type}
          icon={icon}
          label={text(labelKey)}
          onPress={onChange}
          type={type}
          typeSelected={selected}
        />
      ))}
    </View>
  );
};

const styles = StyleSheet.create({
  pill: { flexDirection: 'row', padding: 3, borderWidth: 1, borderColor: Colors.gray20, borderRadius: 26 },
});

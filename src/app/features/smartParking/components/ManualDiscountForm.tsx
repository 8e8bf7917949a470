/*
 * Shows a number field and a button for a discount code. Both code and error live with the caller:
 * each edit goes up through `onTicketNumberChanged` and is seen in the field once it comes back as
 * `ticketNumber`. The button only signals that the code should be applied.
 */
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { MainButton } from '@/components/buttons/MainButton';
import { FormInput } from '@/components/form/borderedField';
import { ScreenColors } from '@/constants/Colors';
import { gaps, SIDE_MARGIN } from '@/constants/spacing';
import { useText } from '@/services/useText';

interface ManualDiscountFormProps {
  /** The typed code */
  ticketNumber: string;
  onTicketNumberChanged: (code: string) => void;
  /**
   * Takes no argument, as the caller already holds the code. The button is enabled as soon as the
   * code isn't empty; its length isn't checked here.
   */
  applyDiscountCodeManually: () => void;
  /**
   * An empty string means no error. Any other text marks the field as invalid and is the message
   * shown with it.
   */
  error: string;
}

/** Takes a discount code whose picture the camera cannot read. */
export const ManualDiscountForm = ({
  ticketNumber,
  onTicketNumberChanged,
  applyDiscountCodeManually,
  error,
}: ManualDiscountFormProps) => {
  const text = useText();
  const { bottom } = useSafeAreaInsets();
  return (
    <View style={[styles.form, { paddingBottom: bottom + gaps.near }]}>
      <FormInput
        errorText={error}
        hint={text('smart_parking_discount_code_screen_modal_input_title')}
        isInvalid={error !== ''}
        keyboardType="number-pad"
        onChangeText={onTicketNumberChanged}
        returnKeyType="done"
        value={ticketNumber}
      />
      <MainButton
        isEnabled={ticketNumber !== ''}
        label={text('smart_parking_discount_code_screen_modal_button_label')}
        onPress={applyDiscountCodeManually}
      />
    </View>
  );
};

const styles = StyleSheet.create({
  form: { gap: gaps.normal, paddingTop: gaps.wide, paddingHorizontal: SIDE_MARGIN, backgroundColor: ScreenColors.main },
});

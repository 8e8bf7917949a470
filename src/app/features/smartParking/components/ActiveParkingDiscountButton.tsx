/*
 * Renders one of two buttons by a single flag: an enabled one that hands its press to the parent,
 * or a disabled one with a check mark and no handler. It holds no state, so the parent must set
 * the flag once a discount is applied.
 */
import { MainButton } from '@/components/buttons/MainButton';
import { Colors } from '@/constants/Colors';
import { Images } from '@/constants/Images';
import { useText } from '@/services/useText';

interface ActiveParkingDiscountButtonProps {
  onReadDiscountButtonPress: () => void;
  discountApplied?: boolean;
}

/** Leads to the reader of discount codes; once there is a discount, it only says so. */
export const ActiveParkingDiscountButton = ({
  onReadDiscountButtonPress,
  discountApplied = false,
}: ActiveParkingDiscountButtonProps) => {
  const text = useText();
  return discountApplied ? (
    <MainButton
      disabledColor={Colors.green20}
      disabledContentColor={Colors.green80}
      iconAtEnd={Images.icCheck}
      isEnabled={false}
      label={text('smart_parking_active_parking_discount_amout_label')}
    />
  ) : (
    <MainButton
      icon={Images.icScan}
      label={text('smart_parking_active_parking_read_discount')}
      onPress={onReadDiscountButtonPress}
    />
  );
};

/*
 * Draws one editable cart line with its value, number of cards and premium box switch. The parent
 * owns all the data: each control computes the new value and hands it back with the line's index,
 * and the line changes when new props arrive. The value check runs on every render, so its error
 * follows the text without being stored.
 */
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';

import { IconButton } from '@/components/buttons/IconButton';
import { TextLink } from '@/components/buttons/TextLink';
import { FormToggle } from '@/components/form/FormToggle';
import { AppImage } from '@/components/image/AppImage';
import { AppText } from '@/components/text/AppText';
import { Colors } from '@/constants/Colors';
import { Images } from '@/constants/Images';
import { gaps } from '@/constants/spacing';
import { textStyles } from '@/constants/textStyles';
import { showGiftCardBoxBaseModal } from '@/notices/baseModals';
import { fillPlaceholders } from '@/services/texts';
import { useText } from '@/services/useText';
import { useAppDispatch } from '@/store/hooks';

import { isAmountOutOfRange } from '../services/cartRules';
import { AddRemoveForm } from './AddRemoveForm';
import { DropdownFormInput } from './DropdownFormInput';

interface GiftCardListItemProps {
  /** From 0. */
  index: number;
  /** The cards come in the premium box. */
  toggleActive: boolean;
  /**
   * Receives the new state of the switch, not a request to flip it.
   */
  setToggleActive: (isActive: boolean, index: number) => void;
  /**
   * May go down to 0, where the minus button is disabled; a line at 0 stays until it is removed.
   */
  quantity: number;
  /**
   * Gets the finished count, already one higher or lower than the quantity of this render.
   */
  setQuantity: (quantity: number, index: number) => void;
  /**
   * Kept as text so that half-typed and empty input can be held as it is.
   */
  amount: string;
  setAmount: (amount: string, index: number) => void;
  /**
   * The index is the only way a line is identified, so it must match the line's position in the
   * parent's list at the time of rendering.
   */
  onRemoveItem: (index: number) => void;
  /** Lines of the cart; the only one cannot be removed. */
  numRequests: number;
  style?: StyleProp<ViewStyle>;
}

/** A line of the cart that is being put together. */
export const GiftCardListItem = ({
  index,
  toggleActive,
  setToggleActive,
  quantity,
  setQuantity,
  amount,
  setAmount,
  onRemoveItem,
  numRequests,
  style,
}: GiftCardListItemProps) => {
  const dispatch = useAppDispatch();
  const text = useText();
  // People count from 1, so index 0 is written as request 1. The same words prefix the labels of
  // the remove link and the switch, so that a screen reader can tell the lines apart.
  const order = fillPlaceholders(text('gift_card_item_request_label'), { request: index + 1 });

  // The remove link appears from two lines on, so the cart cannot be emptied here. The information
  // button only opens a modal and leaves the line unchanged.
  return (
    <View style={[styles.card, style]}>
      <View style={styles.badge}>
        <AppImage source={Images.icBenefits} style={styles.badgeIcon} tintColor={Colors.white1} />
      </View>
      <View style={styles.head}>
        <AppText accessibilityRole="header" style={styles.title}>
          {order}
        </AppText>
        {numRequests > 1 && (
          <TextLink
            accessibilityLabel={`${order}: ${text('gift_card_item_remove_label')}`}
            label={text('gift_card_item_remove_label')}
            onPress={() => onRemoveItem(index)}
          />
        )}
      </View>
      <View style={styles.columns}>
        <View style={styles.column}>
          <AppText style={styles.label}>{text('gift_card_item_value_label')}</AppText>
          <DropdownFormInput
            hasError={isAmountOutOfRange(amount)}
            setValue={(value) => setAmount(value, index)}
            value={amount}
          />
        </View>
        <View style={styles.column}>
          <AppText style={styles.label}>{text('gift_card_item_num_cards_label')}</AppText>
          <AddRemoveForm
            numCards={quantity}
            onAddPress={() => setQuantity(quantity + 1, index)}
            onRemovePress={() => setQuantity(quantity - 1, index)}
            order={order}
            style={styles.stepper}
          />
        </View>
      </View>
      <View style={styles.band}>
        <FormToggle
          accessibilityLabel={`${order}: ${text('gift_card_item_toggle_top_label')}`}
          onPress={() => setToggleActive(!toggleActive, index)}
          value={toggleActive}
        />
        <View style={styles.bandTexts}>
          <AppText style={textStyles.name}>{text('gift_card_item_toggle_top_label')}</AppText>
          <AppText style={textStyles.caption}>{text('gift_card_item_toggle_bottom_label')}</AppText>
        </View>
        <IconButton
          accessibilityLabel={text('gift_card_box_modal_premium_title')}
          color={Colors.gray80}
          icon={Images.icInfo}
          onPress={() => dispatch(showGiftCardBoxBaseModal())}
          size={20}
        />
      </View>
    </View>
  );
};

/**
 * Used for both the badge and the room above the card: at 40, the badge rises 20 over the top edge
 * and the card's margin of 20 makes space for it. Changing the size here keeps the two in step.
 */
const BADGE_SIZE = 40;

/**
 * The band's lower corners have radius 11 because they lie inside the card's border: the outer
 * radius of 12 less the border of 1. With other values the pink fill would not follow the rounded
 * edge. The head keeps a height of at least 44 even when there is no remove link.
 */
const styles = StyleSheet.create({
  card: {
    marginTop: BADGE_SIZE / 2,
    borderWidth: 1,
    borderRadius: 12,
    borderColor: Colors.gray20,
    backgroundColor: Colors.white1,
  },
  badge: {
    position: 'absolute',
    top: -BADGE_SIZE / 2,
    alignSelf: 'center',
    width: BADGE_SIZE,
    height: BADGE_SIZE,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: BADGE_SIZE / 2,
    backgroundColor: Colors.amaranth,
  },
  badgeIcon: { width: 22, height: 22 },
  head: {
    minHeight: 44,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    marginTop: gaps.near,
    paddingHorizontal: gaps.normal,
  },
  title: { ...textStyles.sectionTitle },
  columns: { flexDirection: 'row', gap: gaps.normal, padding: gaps.normal, paddingTop: gaps.tight },
  column: { flex: 1, gap: gaps.tight },
  label: { ...textStyles.label },
  stepper: { height: 60 },
  band: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: gaps.near,
    padding: gaps.normal,
    borderBottomLeftRadius: 11,
    borderBottomRightRadius: 11,
    backgroundColor: Colors.pink10,
  },
  bandTexts: { flex: 1 },
});

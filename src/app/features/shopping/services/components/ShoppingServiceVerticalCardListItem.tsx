/*
 * Draws a service as a row with an icon box, a title, an optional second line and an arrow. The
 * parent passes the kind, which picks an entry from the looks table; defaults fill what the entry
 * leaves out. The second line is looked up by its text key, and a press hands the service back to
 * the parent.
 */
import { memo } from 'react';
import type { ImageSourcePropType } from 'react-native';
import { StyleSheet, View } from 'react-native';

import { PressArea } from '@/components/buttons/PressArea';
import { AppImage } from '@/components/image/AppImage';
import { AppText } from '@/components/text/AppText';
import { Colors } from '@/constants/Colors';
import { Images } from '@/constants/Images';
import { textStyles } from '@/constants/textStyles';
import { useText } from '@/services/useText';
import { QUVAConfigType } from '@/store/config/configTypes';
import type { ShoppingService } from '@/store/shopping/shoppingRecords';

interface ShoppingServiceVerticalCardListItemProps {
  item: ShoppingService;
  /**
   * Receives the row's own item, so a parent can give one unchanging function to all rows and let
   * memo skip those whose props stayed the same.
   */
  onPress: (item: ShoppingService) => void;
  /** Chooses icon, second line and colours. */
  quvaConfigType: QUVAConfigType;
}

/**
 * Only the icon is required in an entry; the component sets the defaults for the rest where it
 * takes the entry apart.
 */
interface Look {
  icon: ImageSourcePropType;
  subtitleKey?: string;
  /**
   * True leaves out the grey behind the icon. The box keeps its 48 by 48, so titles still line up
   * with those of other rows.
   */
  hasNoGround?: boolean;
  /**
   * Colours the icon and the arrow alike; gray100 when left out.
   */
  tint?: string;
}

/**
 * A kind may be missing here: its row then has an empty grey box, no icon and a gray100 arrow.
 * QUEUE_CHRISTMAS, for example, gets the ticket, the queue text and red, while HOSPITAL_TEDDORA
 * gets the calendar without ground or second line.
 */
const looks: Partial<Record<QUVAConfigType, Look>> = {
  [QUVAConfigType.PERSONAL_SHOPPER_IMAGE_QUERY]: { icon: Images.icPersonalShopperImageQueryDetails },
  [QUVAConfigType.PERSONAL_SHOPPER_PREMIUM]: { icon: Images.icPersonalShopperPremiumDetails },
  [QUVAConfigType.PERSONAL_SHOPPER_COLORING]: { icon: Images.icPersonalShopperColoringDetails },
  [QUVAConfigType.PERSONAL_SHOPPER_IMAGE_QUERY_ONLINE]: { icon: Images.icPersonalShopperImageQueryOnlineDetails },
  [QUVAConfigType.PERSONAL_SHOPPER_WORKSHOPS]: { icon: Images.icPersonalShopperWorkshopDetails },
  [QUVAConfigType.CHRISTMAS]: {
    icon: Images.icSantaClaus,
    subtitleKey: 'quva_christmas_list_screen_booking_description_label',
    tint: Colors.christmasRed,
  },
  [QUVAConfigType.QUEUE_CHRISTMAS]: {
    icon: Images.icTicket,
    subtitleKey: 'quva_christmas_list_screen_queue_description_label',
    tint: Colors.christmasRed,
  },
  [QUVAConfigType.HOSPITAL_TEDDORA]: { icon: Images.icCalendarCheck, hasNoGround: true },
  [QUVAConfigType.QUEUE_HOSPITAL_TEDDORA]: {
    icon: Images.icTicket,
    subtitleKey: 'quva_hospital_teddora_list_screen_queue_description_label',
    hasNoGround: true,
  },
};

/** A service as a row of a list. */
export const ShoppingServiceVerticalCardListItem = memo(function ShoppingServiceVerticalCardListItem({
  item,
  onPress,
  quvaConfigType,
}: ShoppingServiceVerticalCardListItemProps) {
  const text = useText();
  // The empty object keeps the destructuring from throwing for a kind without an entry. Partial
  // makes icon possibly undefined as well, which is why the row checks it before drawing.
  const {
    icon,
    subtitleKey = '',
    hasNoGround = false,
    tint = Colors.gray100,
  }: Partial<Look> = looks[quvaConfigType] ?? {};
  // The translated result is tested below rather than the key, so a text that comes out empty
  // leaves no blank line under the title.
  const subtitle = text(subtitleKey);

  return (
    <PressArea onPress={() => onPress(item)} style={styles.row}>
      <View style={[styles.iconBox, !hasNoGround && styles.ground]}>
        {icon && <AppImage source={icon} style={styles.icon} tintColor={tint} />}
      </View>
      <View style={styles.texts}>
        <AppText ellipsizeMode="tail" numberOfLines={1} style={styles.title}>
          {item.serviceTitle}
        </AppText>
        {subtitle !== '' && (
          <AppText ellipsizeMode="tail" numberOfLines={1} style={styles.subtitle}>
            {subtitle}
          </AppText>
        )}
      </View>
      <AppImage source={Images.icArrowForward} style={styles.icon} tintColor={tint} />
    </PressArea>
  );
});

/**
 * The texts take all the width between icon box and arrow. That keeps the arrow at the right edge
 * and makes a long title end in an ellipsis instead of pushing the arrow out.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 12 },
  iconBox: { width: 48, height: 48, borderRadius: 4, alignItems: 'center', justifyContent: 'center' },
  ground: { backgroundColor: Colors.gray10 },
  icon: { width: 20, height: 20 },
  texts: { flex: 1, gap: 2 },
  title: textStyles.subject,
  subtitle: textStyles.caption,
});

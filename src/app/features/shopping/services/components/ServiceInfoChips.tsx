/*
 * Turns a service's additional infos into a wrapping row of pressable chips. For each info chipOf
 * picks icon, label and action by type, or gives nothing when the type has no chip. Links and
 * phone numbers are opened here, while a place is handed to the caller, who decides how to show
 * it.
 */
import type { ImageSourcePropType } from 'react-native';
import { StyleSheet, View } from 'react-native';

import { PressArea } from '@/components/buttons/PressArea';
import { AppImage } from '@/components/image/AppImage';
import { AppText } from '@/components/text/AppText';
import { Colors } from '@/constants/Colors';
import { Images } from '@/constants/Images';
import { textStyles } from '@/constants/textStyles';
import { openLink, openPhoneLink } from '@/services/links';
import { useText } from '@/services/useText';
import type { ShoppingServiceAdditionalInfo } from '@/store/shopping/shoppingRecords';

import { isPlace } from '../additionalInfos';

interface ServiceInfoChipsProps {
  additionalInfos: readonly ShoppingServiceAdditionalInfo[];
  /**
   * Gets undefined when the place carries no map id, so the caller has to cope with that.
   */
  onPlacePress: (placeId?: string) => void;
}

interface Chip {
  icon: ImageSourcePropType;
  label?: string;
  isDark?: boolean;
  /**
   * The result may be a promise or just a missing value; the press handler discards it either way.
   */
  open: () => unknown;
}

/** Where a service is and how to reach it, in one row; what else is known of it stands in its text. */
export const ServiceInfoChips = ({ additionalInfos, onPlacePress }: ServiceInfoChipsProps) => {
  const text = useText();

  // Places are tested first, as isPlace covers several types with one look. Their own label is not
  // used: the chip says directions instead.
  const chipOf = (info: ShoppingServiceAdditionalInfo): Chip | undefined => {
    const { type, label, url, phone, mappedinLocationId } = info;
    if (isPlace(info)) {
      return {
        icon: Images.icDirections,
        label: text('other_shopping_services_modal_directions_label'),
        isDark: true,
        open: () => onPlacePress(mappedinLocationId),
      };
    }
    // The address is optional, so a press opens something only when there is one.
    if (type === 'link') return { icon: Images.icInfo, label, open: () => url && openLink(url) };
    if (type === 'phone') {
      return {
        icon: Images.icPhone,
        label: text('other_shopping_services_modal_call_label'),
        open: () => phone && openPhoneLink(phone),
      };
    }
    return undefined;
  };
  // Keeps the order of the infos. A store, an info of a type without a chip and a phone become
  // directions, undefined and call, and then two chips.
  const chips = additionalInfos.map(chipOf).filter((chip) => chip !== undefined);

  // Without chips the result is false, which draws nothing, not even the row's margin. A bare
  // length would give 0 here, and React Native does not accept a number outside a text.
  return (
    chips.length > 0 && (
      <View style={styles.row}>
        {chips.map(({ icon, label, isDark = false, open }, index) => (
          <PressArea gapY={8} key={index} onPress={() => void open()} style={[styles.chip, isDark && styles.dark]}>
            <AppImage source={icon} style={styles.icon} tintColor={isDark ? Colors.gray0 : Colors.gray100} />
            <AppText style={[styles.label, isDark && styles.darkLabel]}>{label}</AppText>
          </PressArea>
        ))}
      </View>
    )
  );
};

const styles = StyleSheet.create({
  row: { flexDirection: 'row', flexWrap: 'wrap', gap: 8, marginTop: 16, marginHorizontal: 20 },
  chip: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 8,
    height: 40,
    paddingHorizontal: 16,
    borderWidth: 1,
    borderColor: Colors.gray30,
    borderRadius: 20,
    backgroundColor: Colors.gray0,
  },
  dark: { borderColor: Colors.gray100, backgroundColor: Colors.gray100 },
  icon: { width: 18, height: 18 },
  label: { ...textStyles.label, color: Colors.gray100 },
  darkLabel: { color: Colors.gray0 },
});

/*
 * Draws one pill with a name, an optional picture and an optional count of available units. The
 * texts come from the patterns and keys of the service kind, filled in with the item's own values.
 * The pill holds no selection itself: it is told whether it is selected and hands its item back
 * when pressed. It is generic, so the caller gets back the type of item it put in.
 */
import { memo } from 'react';
import { StyleSheet, useWindowDimensions, View } from 'react-native';

import { PressArea } from '@/components/buttons/PressArea';
import { AppImage } from '@/components/image/AppImage';
import { AppText } from '@/components/text/AppText';
import { Colors, ScreenColors } from '@/constants/Colors';
import { textStyles } from '@/constants/textStyles';
import { useText } from '@/services/useText';
import { fillPlaceholders } from '@/services/texts';
import { QUVAConfigType } from '@/store/config/configTypes';

import { isPersonalShopperKind } from '../services/serviceGroups';
import { getServiceKind } from '../services/serviceKinds';
import { useCyclingHubPicture } from './useCyclingHubPicture';
import { useServicePattern } from './useServicePattern';

/** A zone, a unit, or what stands for all units. */
export interface StripItem {
  id: number;
  name: string;
  /**
   * Read only for services that have texts for it.
   */
  availableUnits?: number;
}

interface QUVABookingZonesListItemProps<Item extends StripItem> {
  quvaConfigType?: QUVAConfigType;
  item: Item;
  isSelected: boolean;
  onPress: (item: Item) => void;
  /**
   * Left out where the pill should be as wide as its content.
   */
  width?: number;
}

/**
 * Kept as a plain generic function because memo loses the type parameter; the cast on the export
 * below gives it back.
 */
const StripPill = <Item extends StripItem>({
  quvaConfigType,
  item,
  isSelected,
  onPress,
  width,
}: QUVABookingZonesListItemProps<Item>) => {
  const text = useText();
  const readPattern = useServicePattern();
  const { width: windowWidth } = useWindowDimensions();
  const { zoneName, availableUnitsKeys } = getServiceKind(quvaConfigType);
  // The hook runs for each service, as hooks may not depend on a condition. Its result is used
  // only for the cycling hub.
  const zonePicture = useCyclingHubPicture(item);

  const isCyclingHub = quvaConfigType === QUVAConfigType.CYCLING_HUB;
  const picture = isCyclingHub ? zonePicture : undefined;
  const color = isSelected ? Colors.gray0 : Colors.gray80;
  // The picture grows with the window: 6% of its width, so 24 on a window of 400.
  const side = windowWidth * 0.06;

  // Gives undefined for a service without count texts, and the second line is then not drawn at
  // all.
  const getAvailableUnitsLabel = () => {
    if (!availableUnitsKeys) return undefined;
    const count = item.availableUnits;
    // Zero and one have wordings of their own: 0 takes the zero key, 1 the one key and 5 the many
    // key, with the number put in for units.
    const key = count === 0 ? availableUnitsKeys.zero : count === 1 ? availableUnitsKeys.one : availableUnitsKeys.many;
    return fillPlaceholders(text(key), { units: count });
  };
  const availableUnitsLabel = getAvailableUnitsLabel();

  // Later styles win, so the order matters: a selected cycling hub pill gets its dark border back
  // although withoutOutline made it transparent.
  return (
    <PressArea
      accessibilityRole="radio"
      aria-checked={isSelected}
      onPress={() => onPress(item)}
      style={[
        styles.pill,
        { width },
        isPersonalShopperKind(quvaConfigType) && styles.highPill,
        isCyclingHub && styles.withoutOutline,
        isSelected && styles.selected,
      ]}
    >
      <View style={styles.nameRow}>
        {picture && <AppImage source={picture} style={{ width: side, height: side }} tintColor={color} />}
        <AppText numberOfLines={1} style={[styles.name, { color }]}>
          {readPattern(zoneName, { zone: item.name })}
        </AppText>
      </View>
      {!!availableUnitsLabel && (
        <AppText numberOfLines={1} style={[styles.count, isSelected && styles.selectedCount]}>
          {availableUnitsLabel}
        </AppText>
      )}
    </PressArea>
  );
};

/** One choice of the strip on the booking screen. */
export const QUVABookingZonesListItem = memo(StripPill) as typeof StripPill;

/**
 * The name may shrink inside a row no wider than the pill, so a long name is cut to one line and
 * does not push the picture out.
 */
const styles = StyleSheet.create({
  pill: {
    alignItems: 'center',
    justifyContent: 'center',
    paddingHorizontal: 16,
    paddingVertical: 8,
    borderWidth: 1,
    borderColor: Colors.gray20,
    borderRadius: 40,
    backgroundColor: ScreenColors.main,
  },
  highPill: { paddingVertical: 14 },
  withoutOutline: { borderColor: Colors.transparent },
  selected: { borderColor: Colors.gray100, backgroundColor: Colors.gray100 },
  nameRow: { maxWidth: '100%', flexDirection: 'row', alignItems: 'center', gap: 8 },
  name: { ...textStyles.name, flexShrink: 1, textAlign: 'center' },
  count: { ...textStyles.caption, color: Colors.gray60 },
  selectedCount: { color: Colors.white1 },
});

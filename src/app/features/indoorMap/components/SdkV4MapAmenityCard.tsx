/*
 * Fills the base card with one place: its image, its name, a line about its positions and a button
 * for directions. It holds no state of its own. Closing is left to the base card and the owner's
 * callback, and a press on the button hands the place to the owner.
 */
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';

import { AppText } from '@/components/text/AppText';
import { Images } from '@/constants/Images';
import { gaps } from '@/constants/spacing';
import type { MapFloor, MapLocation } from '@/platform/indoorMap/mapRecords';
import { useText } from '@/services/useText';

import { getSdkV4MapLocationPositions } from '../services/mapLocationInfo';
import { mapCardStyles as cardStyles } from './mapCardStyles';
import { renderSdkV4MapAmenityImage } from './mapLocationImages';
import { SdkV4MapBaseCard } from './SdkV4MapBaseCard';
import { SdkV4MapBaseCardButton } from './SdkV4MapBaseCardButton';

interface SdkV4MapAmenityCardProps {
  style?: StyleProp<ViewStyle>;
  amenity: MapLocation;
  maps: MapFloor[];
  onBackPress?: () => void;
  /**
   * Is given the amenity, so one handler can serve whichever place is selected. Without it the
   * button still shows, but a press does nothing.
   */
  onDirectionsPress?: (amenity: MapLocation) => void;
}

/** A service or a car park that is selected on the map. */
export const SdkV4MapAmenityCard = ({
  style,
  amenity,
  maps,
  onBackPress,
  onDirectionsPress,
}: SdkV4MapAmenityCardProps) => {
  const text = useText();
  // The caller's style follows the shared card style and wins where both set the same property.
  return (
    <SdkV4MapBaseCard style={[cardStyles.card, style]} onBackPress={onBackPress}>
      <View style={[cardStyles.row, styles.row]}>
        {renderSdkV4MapAmenityImage(amenity, true)}
        <View style={cardStyles.texts}>
          <AppText numberOfLines={1} style={cardStyles.name}>
            {amenity.name}
          </AppText>
          <AppText numberOfLines={1} style={cardStyles.info}>
            {getSdkV4MapLocationPositions(text('map_screen_locations_label'), amenity, maps)}
          </AppText>
          <SdkV4MapBaseCardButton
            icon={Images.icDirections}
            label={text('map_screen_directions_button')}
            onPress={() => onDirectionsPress?.(amenity)}
            style={styles.button}
            type="normal"
          />
        </View>
      </View>
      <View style={[cardStyles.rule, styles.rule]} />
    </SdkV4MapBaseCard>
  );
};

/**
 * alignSelf keeps the button as wide as its content instead of stretching it across the column.
 * The automatic margins centre the row in any spare height, and the rule needs no top margin
 * because the button already leaves a gap below itself.
 */
const styles = StyleSheet.create({
  button: { alignSelf: 'flex-start', marginTop: 12, marginBottom: gaps.normal },
  row: { marginVertical: 'auto' },
  rule: { marginTop: 0 },
});

/*
 * Renders one row of the step list: the wording of the step, its distance where there is one, and
 * an icon at the end. All three come from the helpers in `directionSteps`; the row supplies the
 * translations, the floors and the names of the ends, and leaves out what comes back empty.
 */
import { memo } from 'react';
import { StyleSheet, View } from 'react-native';

import { AppImage } from '@/components/image/AppImage';
import { AppText } from '@/components/text/AppText';
import { SpokenAsOne } from '@/components/text/SpokenAsOne';
import { Colors } from '@/constants/Colors';
import { SIDE_MARGIN } from '@/constants/spacing';
import type { MapFloor, MapInstruction } from '@/platform/indoorMap/mapRecords';
import { useText } from '@/services/useText';
import { ConfigSelectors } from '@/store/config/configSlice';
import { useAppSelector } from '@/store/hooks';

import { getStepDistance, getStepIcon, getStepText } from '../services/directionSteps';
import { sdkV4MapBaseSheetCommonStyles as commonStyles } from './mapRowStyles';

interface SdkV4MapDirectionsSheetListItemProps {
  item: MapInstruction;
  maps: MapFloor[];
  /**
   * The names of the ends may be undefined and are handed to `getStepText` as they are.
   */
  startName?: string;
  destinationName?: string;
}

/** One step of the way. */
export const SdkV4MapDirectionsSheetListItem = memo(
  ({ item, maps, startName, destinationName }: SdkV4MapDirectionsSheetListItemProps) => {
    const text = useText();
    // The whole group of instruction texts is taken from the store, since the helper picks from it
    // by itself. It is undefined while there are no translations, and the cast further down checks
    // nothing at run time.
    const texts = useAppSelector(ConfigSelectors.translationsConfig)?.map_screen_directions_instructions;
    // No distance is told by an empty string, so the second line is then not rendered and leaves
    // no gap.
    const distance = getStepDistance(item, text('map_screen_text_direction_distance_label'));
    // May be undefined; the box of 56 is drawn even so, which keeps the texts equally wide in all
    // rows.
    const icon = getStepIcon(item);

    return (
      <SpokenAsOne style={styles.row}>
        <View style={styles.texts}>
          <AppText style={commonStyles.itemName}>
            {getStepText(item, texts as Record<string, string> | undefined, { startName, destinationName, maps })}
          </AppText>
          {distance !== '' && (
            <AppText numberOfLines={1} style={[commonStyles.itemInfo, styles.distance]}>
              {distance}
            </AppText>
          )}
        </View>
        <View style={styles.iconBox}>
          {icon !== undefined && <AppImage source={icon} style={styles.icon} tintColor={Colors.gray80} />}
        </View>
      </SpokenAsOne>
    );
  },
);

/**
 * The height is only a minimum, because the wording has no line limit and may wrap.
 */
const styles = StyleSheet.create({
  row: { minHeight: 68, flexDirection: 'row', alignItems: 'center', marginHorizontal: SIDE_MARGIN },
  texts: { flex: 1, marginLeft: 14, marginVertical: 12 },
  distance: { marginTop: 4 },
  iconBox: { width: 56, height: 56, alignItems: 'center', justifyContent: 'center' },
  icon: { width: 24, height: 24 },
});

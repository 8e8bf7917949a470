/*
 * Draws a row with an icon and a translated label that can be pressed as a link to the map. A
 * press hands the store id and the SET_LOCATION action type to runFeatureTask under the name
 * 'navigateMap' and dispatches the result. The link keeps no state and does not check the id, so
 * whoever renders it decides whether there is a store to show.
 */
import { StyleSheet } from 'react-native';

import { PressArea } from '@/components/buttons/PressArea';
import { AppImage } from '@/components/image/AppImage';
import { AppText } from '@/components/text/AppText';
import { Colors } from '@/constants/Colors';
import { Images } from '@/constants/Images';
import { textStyles } from '@/constants/textStyles';
import { runFeatureTask } from '@/navigation/featureTasks';
import { useText } from '@/services/useText';
import { useAppDispatch } from '@/store/hooks';
import { MapStateActionType } from '@/store/map/mapTypes';

/** Shows on the indoor map where a promotion counts. */
export const SeeMapLink = ({ storeId }: { storeId: string | number }) => {
  const dispatch = useAppDispatch();
  const text = useText();

  return (
    <PressArea
      accessibilityRole="link"
      onPress={() => dispatch(runFeatureTask('navigateMap', storeId, MapStateActionType.SET_LOCATION))}
      style={styles.link}
    >
      <AppImage source={Images.icDirections} style={styles.icon} tintColor={Colors.gray100} />
      <AppText style={styles.label}>{text('deals_and_rewards_qr_code_screen_see_map_label')}</AppText>
    </PressArea>
  );
};

/**
 * The size comes after the spread, so 13 wins over a fontSize that the shared link style may bring
 * along.
 */
const styles = StyleSheet.create({
  link: { flexDirection: 'row', alignItems: 'center' },
  icon: { width: 18, height: 18, marginRight: 4 },
  label: { ...textStyles.link, fontSize: 13 },
});

/*
 * Renders a pressable row with a label and a map icon that opens the map tab. The label is looked
 * up by key through useText, and the icon is tinted with the theme's action colour from the store.
 * A press dispatches the result of navigateMapTab.
 */
import { StyleSheet } from 'react-native';

import { PressArea } from '@/components/buttons/PressArea';
import { AppImage } from '@/components/image/AppImage';
import { AppText } from '@/components/text/AppText';
import { Images } from '@/constants/Images';
import { commonStyles } from '@/constants/banner';
import { navigateMapTab } from '@/navigation/navigate';
import { useText } from '@/services/useText';
import { ConfigSelectors } from '@/store/config/configSlice';
import { useAppDispatch, useAppSelector } from '@/store/hooks';

/** Row that leads to the map of the centre. */
export const MapBanner = () => {
  const dispatch = useAppDispatch();
  const text = useText();
  const { action_color: actionColor } = useAppSelector(ConfigSelectors.themeConfig);

  return (
    <PressArea
      onPress={() => dispatch(navigateMapTab())}
      style={[commonStyles.mainContainer, commonStyles.mainContainerShadow, styles.row]}
    >
      <AppText numberOfLines={2} ellipsizeMode="tail" style={commonStyles.label}>
        {text('map_banner_label')}
      </AppText>
      <AppImage source={Images.icMap} tintColor={actionColor} style={styles.icon} />
    </PressArea>
  );
};

/**
 * The row style comes last in its array, so its gap and padding win over the shared container
 * styles.
 */
const styles = StyleSheet.create({
  row: { gap: 12, paddingHorizontal: 20 },
  icon: { width: 28, height: 28 },
});

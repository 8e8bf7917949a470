/*
 * Draws the row that both kinds of entry share. The name comes from the entry, the icon from the
 * store and the outer look from the caller, who also decides what a press does.
 */
import { StyleSheet } from 'react-native';
import type { StyleProp, ViewStyle } from 'react-native';

import { PressArea } from '@/components/buttons/PressArea';
import { AppImage } from '@/components/image/AppImage';
import { AppText } from '@/components/text/AppText';
import { Colors } from '@/constants/Colors';
import { fonts } from '@/constants/fonts';
import { useAppSelector } from '@/store/hooks';
import { NavSelectors } from '@/store/nav/navSlice';

interface MoreListRowProps {
  item: { id: string; name: string };
  onPress: () => void;
  style: StyleProp<ViewStyle>;
}

/** Icon and name, as both kinds of entry show them. */
export const MoreListRow = ({ item, onPress, style }: MoreListRowProps) => {
  // The id is the key of the icon. One that the store does not know gives undefined, and the name
  // still shows.
  const icon = useAppSelector((state) => NavSelectors.moreListImages(state)[item.id]);

  // The caller's style comes last, so it wins over the shared one.
  return (
    <PressArea onPress={onPress} style={[MoreListCommonStyles.row, style]}>
      <AppImage source={icon} style={MoreListCommonStyles.icon} />
      <AppText style={MoreListCommonStyles.name}>{item.name}</AppText>
    </PressArea>
  );
};

const MoreListCommonStyles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center' },
  icon: { width: 28, height: 28, marginLeft: 20, marginRight: 27 },
  name: { ...fonts.lato.regular, flex: 1, marginRight: 20, fontSize: 16, lineHeight: 19, color: Colors.white1 },
});

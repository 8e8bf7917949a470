/*
 * Draws the head of a panel in layers. The picture fills the whole box at half strength over the
 * dark ground, and the close icon and the title come after it, so they lie on top.
 */
import { type ImageRequireSource, StyleSheet, View } from 'react-native';

import { AppImage } from '@/components/image/AppImage';
import { HeaderBarButton } from '@/components/screen/HeaderBarButton';
import { AppText } from '@/components/text/AppText';
import { Colors, hexToRgbA } from '@/constants/Colors';
import { Images } from '@/constants/Images';

import { panelStyles } from './panelStyles';

interface PicturePanelHeaderProps {
  picture: ImageRequireSource;
  title: string;
  onClosePress: () => void;
}

/** The dark head of a panel: a picture behind a close icon and a white title. */
export const PicturePanelHeader = ({ picture, title, onClosePress }: PicturePanelHeaderProps) => (
  <View style={styles.header}>
    <AppImage source={picture} style={styles.picture} fit="cover" />
    <HeaderBarButton icon={Images.icClose} iconColor={Colors.white1} onPress={onClosePress} testID="panel-close" />
    <AppText accessibilityRole="header" style={[panelStyles.title, styles.title]}>
      {title}
    </AppText>
  </View>
);

/**
 * The picture is positioned absolutely and takes no room, so `space-between` parts just the icon
 * at the top from the title at the bottom. The height is a minimum, which lets a long title make
 * the head grow. `overflow` cuts the picture to the rounded corners.
 */
const styles = StyleSheet.create({
  header: {
    minHeight: 200,
    justifyContent: 'space-between',
    overflow: 'hidden',
    borderTopLeftRadius: 12,
    borderTopRightRadius: 12,
    backgroundColor: Colors.gray100,
  },
  picture: {
    ...StyleSheet.absoluteFill,
    opacity: 0.5,
  },
  title: {
    marginHorizontal: 20,
    marginBottom: 20,
    color: Colors.white1,
    // Keeps the title readable over the light parts of a picture.
    textShadowColor: hexToRgbA(Colors.black, 0.7),
    textShadowRadius: 8,
  },
});

import { type ImageRequireSource, StyleSheet, View } from 'react-native';

import { AppImage } from '@/components/image/AppImage';
import { AppText } from '@/components/text/AppText';
import { Colors } from '@/constants/Colors';

import { panelStyles } from './panelStyles';

interface PanelMessageProps {
  picture: ImageRequireSource;
  tintColor?: string;
  title?: string;
  description?: string;
}

/** How most panels begin: a picture, a title and a text, centred. */
export const PanelMessage = ({ picture, tintColor = Colors.gray100, title, description }: PanelMessageProps) => (
  <View style={styles.message}>
    <AppImage source={picture} style={styles.picture} tintColor={tintColor} />
    {!!title && <AppText style={[panelStyles.title, panelStyles.centred]}>{title}</AppText>}
    <AppText style={[panelStyles.description, panelStyles.centred]}>{description}</AppText>
  </View>
);

const styles = StyleSheet.create({
  message: {
    alignItems: 'center',
    gap: 12,
  },
  picture: {
    width: 80,
    height: 80,
  },
});

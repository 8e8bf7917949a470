import { memo } from 'react';
import { StyleSheet, View, type StyleProp, type TextStyle, type ViewStyle } from 'react-native';

import { AppImage } from '@/components/image/AppImage';
import { AppText } from '@/components/text/AppText';
import { Colors } from '@/constants/Colors';
import { fonts } from '@/constants/fonts';
import { Images } from '@/constants/Images';
import { useText } from '@/services/useText';

const PICTURE_SIZE = 140;
const PICTURE_GAP = 15;
const TITLE_LINE_HEIGHT = 42;
const DESCRIPTION_LINE_HEIGHT = 16;
const HEIGHT_WITH_PICTURE = PICTURE_SIZE + PICTURE_GAP + TITLE_LINE_HEIGHT + 2 * DESCRIPTION_LINE_HEIGHT;

export interface MainContentTabEmptySectionViewProps {
  /** What the section has room for; the picture shows only where it fits. */
  height: number;
  style?: StyleProp<ViewStyle>;
  titleLabelStyle?: StyleProp<TextStyle>;
  descriptionLabelStyle?: StyleProp<TextStyle>;
}

/** Stands in the middle of a section that has nothing to show. */
export const MainContentTabEmptySectionView = memo(
  ({ height, style, titleLabelStyle, descriptionLabelStyle }: MainContentTabEmptySectionViewProps) => {
    const text = useText();
    return (
      <View style={[styles.container, style]}>
        {height >= HEIGHT_WITH_PICTURE && <AppImage source={Images.imgAlert} style={styles.picture} />}
        <AppText ellipsizeMode="tail" numberOfLines={1} style={[styles.title, titleLabelStyle]}>
          {text('empty_tab_content_view_title_label')}
        </AppText>
        <AppText ellipsizeMode="tail" numberOfLines={2} style={[styles.description, descriptionLabelStyle]}>
          {text('empty_tab_content_view_description_label')}
        </AppText>
      </View>
    );
  },
);

const styles = StyleSheet.create({
  container: { flex: 1, alignItems: 'center', justifyContent: 'center' },
  picture: { width: PICTURE_SIZE, height: PICTURE_SIZE, marginBottom: PICTURE_GAP },
  title: {
    ...fonts.lato.regular,
    fontSize: 25,
    lineHeight: TITLE_LINE_HEIGHT,
    paddingHorizontal: 20,
    textAlign: 'center',
    color: Colors.white1,
  },
  description: {
    ...fonts.lato.regular,
    fontSize: 13,
    lineHeight: DESCRIPTION_LINE_HEIGHT,
    paddingHorizontal: 20,
    textAlign: 'center',
    color: Colors.white1,
  },
});

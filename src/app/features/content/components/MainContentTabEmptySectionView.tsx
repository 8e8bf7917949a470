/*
 * Shows a title and a description in the middle of a section, and adds a picture and a retry
 * button as far as the given height allows. The heights are reckoned from constants that the
 * styles use too, so nothing has to be measured first. The button comes before the picture: when
 * both are wanted and only one fits, the picture is left out.
 */
import { memo } from 'react';
import { StyleSheet, View, type StyleProp, type TextStyle, type ViewStyle } from 'react-native';

import { PressArea } from '@/components/buttons/PressArea';
import { AppImage } from '@/components/image/AppImage';
import { useEmptyTexts } from '@/components/placeholders/useEmptyTexts';
import { AppText } from '@/components/text/AppText';
import { Colors } from '@/constants/Colors';
import { fonts } from '@/constants/fonts';
import { Images } from '@/constants/Images';
import { useText } from '@/services/useText';

const PICTURE_SIZE = 140;
const PICTURE_GAP = 15;
const TITLE_LINE_HEIGHT = 42;
const DESCRIPTION_LINE_HEIGHT = 16;
/**
 * One title line and two description lines, 42 + 2 × 16 = 74. The `numberOfLines` of the two texts
 * have to agree with this.
 */
const TEXTS_HEIGHT = TITLE_LINE_HEIGHT + 2 * DESCRIPTION_LINE_HEIGHT;
/**
 * 140 + 15 + 74 = 229, the least height for the picture when there is no button.
 */
const HEIGHT_WITH_PICTURE = PICTURE_SIZE + PICTURE_GAP + TEXTS_HEIGHT;
const RETRY_HEIGHT = 44;

export interface MainContentTabEmptySectionViewProps {
  /** What the section has room for; the picture shows only where it fits. */
  height: number;
  /** The section is empty because its load failed, and says so. */
  hasFailed?: boolean;
  /** Loads again after a failure; offered where it fits. */
  onRetry?: () => void;
  style?: StyleProp<ViewStyle>;
  titleLabelStyle?: StyleProp<TextStyle>;
  /**
   * Applies to the label of the retry button as well.
   */
  descriptionLabelStyle?: StyleProp<TextStyle>;
}

/** Stands in the middle of a section that has nothing to show. */
export const MainContentTabEmptySectionView = memo(
  ({
    height,
    hasFailed = false,
    onRetry,
    style,
    titleLabelStyle,
    descriptionLabelStyle,
  }: MainContentTabEmptySectionViewProps) => {
    const text = useText();
    const { title, description } = useEmptyTexts(hasFailed ? 'notLoaded' : 'nothingThere', {
      title: text('empty_tab_content_view_title_label'),
      description: text('empty_tab_content_view_description_label'),
    });
    // Empty stands for no button: nothing has failed, there is no handler, or the text itself is
    // empty.
    const retryLabel = hasFailed && onRetry ? text('no_internet_placeholder_button') : '';
    // With a button the picture needs 229 + 44 = 273 and the button 74 + 44 = 118. At a height of
    // 250 a failed section thus shows the button without the picture, an empty one shows the
    // picture, and at 100 only the texts are left.
    const retryHeight = retryLabel ? RETRY_HEIGHT : 0;

    return (
      <View style={[styles.container, style]}>
        {height >= HEIGHT_WITH_PICTURE + retryHeight && <AppImage source={Images.imgAlert} style={styles.picture} />}
        <AppText ellipsizeMode="tail" numberOfLines={1} style={[styles.title, titleLabelStyle]}>
          {title}
        </AppText>
        <AppText ellipsizeMode="tail" numberOfLines={2} style={[styles.description, descriptionLabelStyle]}>
          {description}
        </AppText>
        {retryLabel && height >= TEXTS_HEIGHT + retryHeight ? (
          <PressArea onPress={onRetry} style={styles.retry}>
            <AppText numberOfLines={1} style={[styles.description, descriptionLabelStyle, styles.retryLabel]}>
              {retryLabel}
            </AppText>
          </PressArea>
        ) : null}
      </View>
    );
  },
);

/**
 * Line heights, picture and button take their sizes from the constants above; a number written
 * here instead would make the reckoning of what fits wrong.
 */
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
  retry: { height: RETRY_HEIGHT, justifyContent: 'center' },
  retryLabel: { ...fonts.lato.bold, textDecorationLine: 'underline' },
});

/*
 * Lays out a closing screen in two parts: a scrolling area with the picture and the texts, and
 * below it the children, which stay in place however long the texts grow. Each piece of the
 * scrolling area is drawn only when it is given. The same background colour goes to the screen and
 * to ScreenStatusBar, so the strip behind the status bar matches.
 */
import type { ReactNode } from 'react';
import { type ImageRequireSource, ScrollView, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { LoopingAnimation, type LoopingAnimationProps } from '@/components/animation/LoopingAnimation';
import { AppImage } from '@/components/image/AppImage';
import { ScreenStatusBar } from '@/components/screen/ScreenStatusBar';
import { AppText } from '@/components/text/AppText';
import { Colors, ScreenColors } from '@/constants/Colors';
import { headerBarHeight } from '@/constants/sizes';
import { gaps, SIDE_MARGIN } from '@/constants/spacing';
import { textStyles } from '@/constants/textStyles';

interface ResultScreenProps {
  animation?: LoopingAnimationProps['source'];
  /** Stands in for the animation. */
  icon?: ImageRequireSource;
  /** Of either. */
  pictureSize?: number;
  /** A few words above the title. */
  label?: string;
  title?: string;
  /**
   * Drawn inside one AppText, so a string or nested texts take on the description's style.
   */
  description?: ReactNode;
  backgroundColor?: string;
  /** Between the phone's upper edge and the picture; without it, all stands in the middle. */
  topSpace?: number;
  /** The ways on. */
  children: ReactNode;
}

/** How something ended: a picture, what to say about it, and the ways on at the foot. */
export const ResultScreen = ({
  animation,
  icon,
  pictureSize = 96,
  label,
  title,
  description,
  backgroundColor = ScreenColors.main,
  topSpace,
  children,
}: ResultScreenProps) => {
  // The insets are split: the bottom one goes under the buttons, the top one into the scrolled
  // content. With a top inset of 47 and a topSpace of 20, the content starts 67 below the edge.
  // Within ScreenArea on Android the top inset is 0, as the screen already begins below the status
  // bar.
  const { top, bottom } = useSafeAreaInsets();
  const picture = { width: pictureSize, height: pictureSize };

  return (
    <View style={[styles.screen, { paddingBottom: bottom + gaps.near, backgroundColor }]}>
      <ScreenStatusBar backgroundColor={backgroundColor} />
      <ScrollView
        bounces={false}
        contentContainerStyle={[
          styles.content,
          topSpace === undefined ? styles.centred : undefined,
          { paddingTop: top + (topSpace ?? headerBarHeight) },
        ]}
      >
        {animation && <LoopingAnimation source={animation} style={picture} />}
        {icon && <AppImage source={icon} style={picture} tintColor={Colors.green70} />}
        {!!label && <AppText style={styles.label}>{label}</AppText>}
        {!!title && (
          <AppText accessibilityRole="header" style={[styles.title, !label && styles.firstTitle]}>
            {title}
          </AppText>
        )}
        {!!description && <AppText style={styles.description}>{description}</AppText>}
      </ScrollView>
      <View style={styles.buttons}>{children}</View>
    </View>
  );
};

/**
 * In content, flexGrow stretches short content to the height of the scroll area, without which
 * centred would have no room to act; longer content still scrolls. firstTitle follows title in the
 * style list, so its wider margin wins when no label stands above.
 */
const styles = StyleSheet.create({
  screen: { flex: 1, paddingHorizontal: SIDE_MARGIN },
  content: { flexGrow: 1, alignItems: 'center', paddingBottom: gaps.wide },
  centred: { justifyContent: 'center' },
  label: { ...textStyles.lead, marginTop: gaps.wide, textAlign: 'center' },
  title: { ...textStyles.title, marginTop: gaps.tight, textAlign: 'center' },
  firstTitle: { marginTop: gaps.wide },
  description: { ...textStyles.row, lineHeight: 22, marginTop: gaps.near, textAlign: 'center' },
  buttons: { gap: gaps.tight },
});

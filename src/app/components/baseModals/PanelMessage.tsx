/*
 * Lays out the centred top of a panel, where the title, the text and the children appear only if
 * given. PanelText is exported as well, so that callers can add more paragraphs in the style of
 * the description.
 */
import type { ReactNode } from 'react';
import { type ImageRequireSource, StyleSheet, View } from 'react-native';

import { AppImage } from '@/components/image/AppImage';
import { AppText } from '@/components/text/AppText';
import { Colors } from '@/constants/Colors';
import { fonts } from '@/constants/fonts';

import { panelStyles } from './panelStyles';

interface PanelMessageProps {
  picture: ImageRequireSource;
  /**
   * Used for both width and height, so the picture's box is square.
   */
  pictureSize?: number;
  /**
   * Leaving this out does not leave the picture untinted: it then gets Colors.gray100.
   */
  tintColor?: string;
  title?: string;
  description?: string;
  /** Where one text is not enough. */
  children?: ReactNode;
}

/** How most panels begin: a picture, a title and a text, centred. */
export const PanelMessage = ({
  picture,
  pictureSize = 80,
  tintColor = Colors.gray100,
  title,
  description,
  children,
}: PanelMessageProps) => (
  <View style={styles.message}>
    <AppImage source={picture} style={{ width: pictureSize, height: pictureSize }} tintColor={tintColor} />
    {!!title && (
      <AppText accessibilityRole="header" style={[panelStyles.title, panelStyles.centred]}>
        {title}
      </AppText>
    )}
    {!!description && <PanelText>{description}</PanelText>}
    {children}
  </View>
);

/**
 * The strong style comes last in the list, so its font and colour win over those of the
 * description.
 */
export const PanelText = ({ isStrong = false, children }: { isStrong?: boolean; children: string }) => (
  <AppText style={[panelStyles.description, panelStyles.centred, isStrong && styles.strong]}>{children}</AppText>
);

const styles = StyleSheet.create({
  message: {
    alignItems: 'center',
    gap: 12,
  },
  strong: { ...fonts.lato.bold, color: Colors.gray100 },
});

/*
 * Draws a box to tick beside a label in which tokens give way to pressable links. The label's
 * template is rendered twice, once to plain strings for the screen reader and once to elements for
 * the eye, and both passes look tokens up in the same links. No state is held here: a press
 * reports the id, and the caller passes the new value back.
 */
import { StyleSheet, View, type StyleProp, type TextStyle, type ViewStyle } from 'react-native';

import { PressArea } from '@/components/buttons/PressArea';
import type { PressReachProps } from '@/components/buttons/pressReachSize';
import { AppImage } from '@/components/image/AppImage';
import { AppText } from '@/components/text/AppText';
import { LinkText } from '@/components/text/LinkText';
import { Colors } from '@/constants/Colors';
import { Images } from '@/constants/Images';
import { textStyles } from '@/constants/textStyles';
import { renderStringWithEmbeddedLinks } from '@/services/texts';

export interface CheckBoxLink {
  /** Shown in place of the link's token. */
  label: string;
  url?: string;
}

/**
 * Generic over the link, so that a caller's richer link type comes back whole in `onLinkPress`,
 * with its extra fields.
 */
export interface CheckBoxRecord<Link extends CheckBoxLink = CheckBoxLink> {
  id: string;
  /** The label; each "{key}" in it stands for a link. */
  string: string;
  /** By key; a list serves as well, its keys are the positions. */
  links?: Record<string, Link> | readonly Link[];
}

interface FormCheckBoxProps<Link extends CheckBoxLink> extends Pick<PressReachProps, 'gapY'> {
  id: string;
  checkbox: CheckBoxRecord<Link>;
  value?: boolean;
  /** The box never flips itself: the caller changes `value`. */
  onPress?: (id: string) => void;
  onLinkPress?: (link: Link) => void;
  /**
   * Changes the look alone: a filled square with a check instead of a ring with a dot. Both are
   * announced as a check box.
   */
  square?: boolean;
  style?: StyleProp<ViewStyle>;
  circleStyle?: StyleProp<ViewStyle>;
  labelStyle?: StyleProp<TextStyle>;
}

/** A check box whose label can carry links. */
export const FormCheckBox = <Link extends CheckBoxLink>({
  id,
  checkbox,
  value = false,
  onPress,
  onLinkPress,
  square = false,
  style,
  circleStyle,
  labelStyle,
  gapY,
}: FormCheckBoxProps<Link>) => {
  // The cast lets a list and a record be read alike, because the positions of an array are string
  // keys too: token "0" finds the first link of a list. The added undefined makes the lookups
  // below allow for a token that has no link.
  const links = checkbox.links as Readonly<Record<string, Link | undefined>> | undefined;
  const spokenLabel = renderStringWithEmbeddedLinks(checkbox.string, (_key, token) => links?.[token]?.label).join('');

  return (
    <View style={[styles.row, style]}>
      <PressArea
        accessibilityLabel={spokenLabel}
        accessibilityRole="checkbox"
        aria-checked={value}
        gapY={gapY}
        onPress={() => onPress?.(id)}
        style={circleStyle}
      >
        {square ? (
          <View style={[styles.box, value && styles.filledSquare]}>
            {value && <AppImage source={Images.icCheck} style={styles.check} tintColor={Colors.white1} />}
          </View>
        ) : (
          <View style={[styles.box, styles.circle]}>{value && <View style={styles.dot} />}</View>
        )}
      </PressArea>
      <AppText style={[styles.label, labelStyle]}>
        {renderStringWithEmbeddedLinks(checkbox.string, (key, token) => {
          const link = links?.[token];
          return (
            link && (
              <LinkText key={key} onPress={() => onLinkPress?.(link)} style={styles.link}>
                {link.label}
              </LinkText>
            )
          );
        })}
      </AppText>
    </View>
  );
};

/**
 * The radii are half the sizes, 9 of 18 and 4.5 of 9, which makes ring and dot round; a new size
 * needs a new radius.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'flex-start' },
  box: {
    width: 18,
    height: 18,
    borderWidth: 2,
    borderColor: Colors.gray80,
    alignItems: 'center',
    justifyContent: 'center',
  },
  circle: { borderRadius: 9 },
  dot: { width: 9, height: 9, borderRadius: 4.5, backgroundColor: Colors.gray80 },
  filledSquare: { backgroundColor: Colors.gray100 },
  check: { width: 18, height: 18 },
  label: { ...textStyles.label, flex: 1, marginLeft: 12, color: Colors.gray80 },
  link: { textDecorationLine: 'underline' },
});

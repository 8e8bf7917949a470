/*
 * Shows a caption and a heading, and below them either a list of questions or one paragraph with a
 * link, as `contact` decides. Which answers are open is kept here as one flag per position in
 * `faqData`. A press on a row flips the flag at its index, and the next drawing swaps the sign and
 * shows or removes the answer. Several answers can be open at once.
 */
import { Fragment, useState } from 'react';
import { StyleSheet, View, type ColorValue } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { PressArea } from '@/components/buttons/PressArea';
import { AppImage } from '@/components/image/AppImage';
import { ThinRule } from '@/components/landing/ThinRule';
import { AppText } from '@/components/text/AppText';
import { LinkText } from '@/components/text/LinkText';
import { Colors } from '@/constants/Colors';
import { Images } from '@/constants/Images';
import { fonts } from '@/constants/fonts';
import { textStyles } from '@/constants/textStyles';

export interface Faq {
  title: string;
  description: string;
}

/**
 * With `contact` set, `description`, `link`, `linkAction` and `color` are read and the questions
 * are not drawn; without it, the reverse holds.
 */
interface FaqListProps {
  faqData?: readonly Faq[];
  /** Small caption. */
  title?: string;
  /** Heading. */
  subtitle?: string;
  /** Shows a text with one link in place of the questions; the block then ends the page. */
  contact?: boolean;
  /** The text before and the text after the link. */
  description?: readonly string[];
  /**
   * Drawn between `description[0]` and `description[1]`, and not at all when `description` is
   * missing or empty.
   */
  link?: string;
  linkAction?: () => void;
  /** Of the link. */
  color?: ColorValue;
}

/**
 * The flags are made from `faqData` even in the contact form, so a missing list needs an empty one
 * to map over.
 */
const noQuestions: readonly Faq[] = [];

/** Questions whose answers open in place, or the way to ask one's own. */
export const FaqList = ({
  faqData = noQuestions,
  title,
  subtitle,
  contact,
  description,
  link,
  linkAction,
  color,
}: FaqListProps) => {
  const { bottom } = useSafeAreaInsets();
  // All answers start closed. The initialiser runs on the first drawing only; a position without a
  // flag reads as `undefined` and counts as closed.
  const [openFlags, setOpenFlags] = useState<readonly boolean[]>(() => faqData.map(() => false));

  const flip = (position: number) =>
    setOpenFlags((flags) => {
      // State is replaced, not changed in place, because React skips the update when it gets the
      // same array. Flipping position 1 of `[false, false]` gives a new `[false, true]`.
      const flipped = [...flags];
      flipped[position] = !flipped[position];
      return flipped;
    });

  // `paddingBottom` wins over `paddingVertical` of the container: with a bottom inset of 34 the
  // contact form ends with 44 instead of 32.
  return (
    <View style={[styles.container, contact && { paddingBottom: bottom + 10 }]}>
      <AppText style={styles.caption}>{title}</AppText>
      <AppText accessibilityRole="header" style={styles.heading}>
        {subtitle}
      </AppText>
      {contact ? (
        !!description?.length && (
          <AppText style={styles.paragraph}>
            {description[0]}
            <LinkText onPress={() => linkAction?.()} style={[styles.link, { color }]}>
              {link}
            </LinkText>
            {description[1]}
          </AppText>
        )
      ) : (
        <View style={styles.questions}>
          {faqData.map((question, index) => (
            <Fragment key={`${index}${question.title}`}>
              <PressArea aria-expanded={openFlags[index] === true} onPress={() => flip(index)} style={styles.row}>
                <AppText style={styles.question}>{question.title}</AppText>
                <AppImage
                  source={openFlags[index] ? Images.icRemove : Images.icPlus}
                  style={styles.sign}
                  tintColor={Colors.mineShaft}
                />
              </PressArea>
              {openFlags[index] && <AppText style={styles.answer}>{question.description}</AppText>}
              {index < faqData.length - 1 && <ThinRule />}
            </Fragment>
          ))}
        </View>
      )}
    </View>
  );
};

const styles = StyleSheet.create({
  container: { paddingHorizontal: 16, paddingVertical: 32, backgroundColor: Colors.white1 },
  caption: { ...textStyles.caption, ...fonts.lato.semiBold, color: Colors.boulder1 },
  heading: {
    ...textStyles.heading,
    marginTop: 8,
    fontSize: 21,
    lineHeight: 32,
    color: Colors.mineShaft,
  },
  paragraph: { ...textStyles.body, marginTop: 16 },
  link: { textDecorationLine: 'underline' },
  questions: { marginTop: 24 },
  row: { flexDirection: 'row', alignItems: 'center' },
  question: {
    ...textStyles.sectionTitle,
    flex: 1,
    marginRight: 16,
    lineHeight: 24,
    color: Colors.mineShaft,
  },
  sign: { width: 16, height: 16 },
  answer: { ...textStyles.body, marginTop: 12 },
});

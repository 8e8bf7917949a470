/*
 * Shows HTML text and shortens it when its source is longer than a limit taken from the window
 * height at loading. A toggle, present only for long texts, switches between the beginning and the
 * whole.
 */
import { useState } from 'react';
import { Dimensions, StyleSheet, View } from 'react-native';

import { PressArea } from '@/components/buttons/PressArea';
import { AppText } from '@/components/text/AppText';
import { HtmlText } from '@/components/text/HtmlText';
import { gaps } from '@/constants/spacing';
import { textStyles } from '@/constants/textStyles';
import { useText } from '@/services/useText';

/** Signs of the HTML source that fit without pushing all else off the screen. */
const limit = Dimensions.get('window').height / 5;

/** A promotion's text; of a long one first the beginning. */
export const PromotionDescription = ({ source }: { source?: string | null }) => {
  const text = useText();
  // A missing text becomes an empty string, which is never long and so gets no toggle.
  const html = source ?? '';
  const [isWhole, setIsWhole] = useState(false);
  // Length counts markup too. A window 844 high gives a limit of 168.8: 168 signs are shown whole,
  // 169 are cut to 168 plus three dots.
  const isLong = html.length > limit;

  return (
    <View>
      <HtmlText html={isLong && !isWhole ? `${html.slice(0, Math.floor(limit))}...` : html} />
      {isLong && (
        <PressArea aria-expanded={isWhole} onPress={() => setIsWhole(!isWhole)} style={styles.toggle}>
          <AppText style={textStyles.link}>
            {text(
              isWhole
                ? 'deals_and_rewards_promotion_details_see_less_label'
                : 'deals_and_rewards_promotion_details_see_more_label',
            )}
          </AppText>
        </PressArea>
      )}
    </View>
  );
};

const styles = StyleSheet.create({
  toggle: { alignSelf: 'flex-start', marginTop: gaps.tight },
});

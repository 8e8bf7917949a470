/*
 * Lays out a scrolling sheet with the card's picture, an explanation, the number field and one
 * button. The number, the error and the loading state belong to the caller; typing goes out
 * through `setCardNumber` and comes back as `cardNumber`. Whether that number is valid decides how
 * the button looks and what it says, while its handler stays the same.
 */
import { useRef } from 'react';
import { ScrollView, StyleSheet, useWindowDimensions, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { MainButton } from '@/components/buttons/MainButton';
import { AppImage } from '@/components/image/AppImage';
import { Loading } from '@/components/loading/Loading';
import { AppText } from '@/components/text/AppText';
import { ScreenColors } from '@/constants/Colors';
import { Images } from '@/constants/Images';
import { loadingPlaceholderStyle } from '@/constants/sizes';
import { gaps, SIDE_MARGIN } from '@/constants/spacing';
import { textStyles } from '@/constants/textStyles';
import { useText } from '@/services/useText';

import { validCardNumber } from '../services/cardNumber';
import { CardNumberInput } from './CardNumberInput';
import { TextWithLink } from './TextWithLink';

interface RovantaModalProps {
  cardNumber: string;
  /**
   * Gets the text as typed, also while the number is incomplete. The field shows `cardNumber`, so
   * a caller that does not store the text leaves the input as it was.
   */
  setCardNumber: (number: string) => void;
  /** Gets a code for the number, or leads to whoever gives out the cards. */
  onPress: () => void;
  /** Why the number was refused; empty before. */
  errorHint: string;
  /**
   * While true, the loading layer is shown beside the scroller, not inside it, so it does not
   * scroll away with the content.
   */
  isLoading: boolean;
}

/** For a promotion that only holders of the retail card get: asks for the card's number. */
export const RovantaModal = ({ cardNumber, setCardNumber, onPress, errorHint, isLoading }: RovantaModalProps) => {
  const text = useText();
  // The picture's height follows the window: 30 percent of the width, so 117 on a window 390 wide.
  const { width } = useWindowDimensions();
  const { bottom } = useSafeAreaInsets();
  const scroller = useRef<ScrollView>(null);
  // Picks between going on and having no card. The button can be pressed in both cases and
  // `onPress` is not told which one it was, so the caller must check the number by the same rule.
  const isWhole = validCardNumber(cardNumber);

  return (
    <View style={styles.sheet}>
      <ScrollView
        bounces={false}
        contentContainerStyle={[styles.content, { paddingBottom: bottom + 10 }]}
        keyboardShouldPersistTaps="handled"
        // The keyboard leaves little room on small phones: what is filled in stays in sight.
        onLayout={() => scroller.current?.scrollToEnd({ animated: false })}
        ref={scroller}
      >
        <AppImage source={Images.imgCartaoRovantaComplete} style={{ height: width * 0.3 }} />
        <AppText accessibilityRole="header" style={styles.title}>
          {text('rovanta_card_modal_title_label')}
        </AppText>
        <TextWithLink
          addressKey="rovanta_card_modal_description_label_link_modal"
          keys={[
            'rovanta_card_modal_description_label_1_modal',
            'rovanta_card_modal_description_label_link_label_modal',
            'rovanta_card_modal_description_label_2_modal',
          ]}
        />
        <CardNumberInput errorHint={errorHint} onChangeText={setCardNumber} style={styles.field} value={cardNumber} />
        <MainButton
          label={text(isWhole ? 'rovanta_card_modal_next_button_label' : 'rovanta_card_modal_no_card_button_label')}
          look={isWhole ? 'filled' : 'outlined'}
          onPress={onPress}
        />
      </ScrollView>
      <Loading
        animateShowing={false}
        handleAndroidBackPress={false}
        show={isLoading}
        style={[loadingPlaceholderStyle, styles.loading]}
      />
    </View>
  );
};

/**
 * `flexShrink` lets the sheet become lower than its content, which is what gives the scroller
 * something to scroll.
 */
const styles = StyleSheet.create({
  sheet: { flexShrink: 1, backgroundColor: ScreenColors.main },
  content: { paddingTop: gaps.normal, paddingHorizontal: SIDE_MARGIN },
  title: { ...textStyles.heading, marginTop: gaps.normal, marginBottom: gaps.tight },
  field: { marginVertical: gaps.wide },
  loading: { backgroundColor: ScreenColors.main },
});

import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';

import type { VantorHubDeal } from '../services/dealRecords';
import { VantorHubDealPriceLabel } from './DealPriceLabel';
import {
  BaseDealsCarouselCommonStyles,
  BaseDealsCarouselItemFooterContainer,
  BaseDealsCarouselItemFooterLeftContainer,
  BaseDealsCarouselItemFooterRightContainer,
} from './dealsCarouselParts';
import { VantorHubDealValidUntilLabel } from './DealValidUntilLabel';

export const SAVE_BUTTON_HEIGHT = 34;

interface VantorHubDealCardFooterProps {
  item: VantorHubDeal;
  /** Keeps the place of the button, which lies over the card: it would not be heard within another button. */
  hasSaveButton: boolean;
  style?: StyleProp<ViewStyle>;
}

/** Until when the deal is valid, and what it saves. */
export const VantorHubDealCardFooter = ({ item, hasSaveButton, style }: VantorHubDealCardFooterProps) => (
  <BaseDealsCarouselItemFooterContainer style={style}>
    <BaseDealsCarouselItemFooterLeftContainer>
      <VantorHubDealValidUntilLabel item={item} style={BaseDealsCarouselCommonStyles.validUntilLabel} />
      {hasSaveButton && <View style={styles.buttonRoom} />}
    </BaseDealsCarouselItemFooterLeftContainer>
    <BaseDealsCarouselItemFooterRightContainer style={styles.price}>
      <VantorHubDealPriceLabel item={item} />
    </BaseDealsCarouselItemFooterRightContainer>
  </BaseDealsCarouselItemFooterContainer>
);

const styles = StyleSheet.create({
  price: { justifyContent: 'flex-end' },
  buttonRoom: { height: SAVE_BUTTON_HEIGHT },
});

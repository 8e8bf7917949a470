/*
 * Shows a channel's deals as a row of large cards, each with a picture laid over a white panel of
 * text and, where the deal can be saved, a button on top. The list component gets the fetch and
 * the card width from here, and the same width goes to each card, which places its line and its
 * button by it. Pressing a card opens the deal's details, while the save button applies the coupon
 * from the row itself. The card parts are positioned absolutely, so the sizes at the end of the
 * file depend on one another.
 */
import { LinearGradient } from 'expo-linear-gradient';
import { memo } from 'react';
import { StyleSheet, useWindowDimensions, View } from 'react-native';

import { PressArea } from '@/components/buttons/PressArea';
import { AppImage } from '@/components/image/AppImage';
import { AppText } from '@/components/text/AppText';
import { Colors } from '@/constants/Colors';
import { MAIN_TAB_CONTENT_RESULTS_LIMIT } from '@/constants/content';
import { fonts } from '@/constants/fonts';
import {
  BaseDealsCarouselItemBodyContainer,
  BaseDealsCarouselItemStoreLabel,
} from '@/features/deals/components/dealsCarouselParts';
import { VantorHubDealTitleLabel } from '@/features/deals/components/DealTitleLabel';
import { useSaveCouponName } from '@/features/deals/components/useSaveCouponName';
import { SAVE_BUTTON_HEIGHT, VantorHubDealCardFooter } from '@/features/deals/components/VantorHubDealCardFooter';
import type { VantorHubDeal } from '@/features/deals/services/dealRecords';
import { getDealImage, vantorHubDealCanBeApplied } from '@/features/deals/services/dealRules';
import { dealsService } from '@/features/deals/services/dealsService';
import { vantorHubDealActions } from '@/features/deals/store/vantorHubDealActions';
import { navigateVantorHubDealsList } from '@/navigation/navigate';
import { useText } from '@/services/useText';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { LoadingTypes } from '@/store/loading/loadingTypes';

import { useExclusiveChannel } from '../services/useExclusiveChannel';
import { getExclusiveContentVantorHubDealsCardListItemWidth } from './cardWidths';
import { ExclusiveContentCardList } from './ExclusiveContentCardList';

/**
 * Height of the card and of the row alike, since the parts inside are absolute and give the card
 * no height of their own.
 */
const EXCLUSIVE_CONTENT_VANTOR_HUB_DEALS_CARD_LIST_ITEM_HEIGHT = 380;

/**
 * The order of the parts is also their stacking: the picture covers the upper part of the panel,
 * and the thin line comes last because it runs from above the panel down into it. The width must
 * be the one the list uses for its cards, as the line and the save button are measured from it.
 */
const ExclusiveContentVantorHubDealsCardListItem = memo(({ item, width }: { item: VantorHubDeal; width: number }) => {
  const text = useText();
  const saveName = useSaveCouponName(item);
  const dispatch = useAppDispatch();
  // The selector is built for this deal, so the card follows the store when the answer changes.
  // The footer and the button below use the same value and therefore agree on whether there is a
  // button.
  const canBeSaved = useAppSelector(vantorHubDealCanBeApplied(item));

  return (
    <View>
      <PressArea onPress={() => dispatch(vantorHubDealActions.navigateVantorHubDealDetails(item))} style={styles.card}>
        <View style={styles.panel}>
          <BaseDealsCarouselItemBodyContainer style={styles.flush}>
            <BaseDealsCarouselItemStoreLabel style={styles.store}>{item.storeName}</BaseDealsCarouselItemStoreLabel>
            <VantorHubDealTitleLabel item={item} style={styles.title} />
          </BaseDealsCarouselItemBodyContainer>
          <VantorHubDealCardFooter hasSaveButton={canBeSaved} item={item} style={styles.flush} />
        </View>
        <View style={styles.pictureBox}>
          <AppImage source={getDealImage(item)} style={StyleSheet.absoluteFill} />
        </View>
        <View style={[styles.line, { right: (width - PICTURE_WIDTH) / 2 }]} />
      </PressArea>
      {/* Beside the card and not in it: a screen reader takes a button and all that it holds as one thing. */}
      {canBeSaved && (
        <PressArea
          accessibilityLabel={saveName}
          onPress={() => dispatch(vantorHubDealActions.applyCouponHere(item))}
          style={[styles.saveButton, { left: width - PANEL_WIDTH + PANEL_PADDING }]}
        >
          <LinearGradient
            colors={[Colors.rajah, Colors.twine]}
            start={{ x: 1, y: 1 }}
            end={{ x: 0, y: 0 }}
            style={styles.saveGround}
          >
            <AppText numberOfLines={1} style={styles.saveLabel}>
              {text('deal_list_item_save_coupon_button')}
            </AppText>
          </LinearGradient>
        </PressArea>
      )}
    </View>
  );
});

/** The deals of a channel. */
export const ExclusiveContentVantorHubDealsCardList = ({ channelId }: { channelId: string | number }) => {
  const text = useText();
  const dispatch = useAppDispatch();
  // Taken from the current window, so turning the device changes it: 270 from a window of 330 on,
  // and 320 - 60 = 260 in a window of 320.
  const width = getExclusiveContentVantorHubDealsCardListItemWidth(useWindowDimensions().width);
  // The id by which the deals are fetched, which is set in the channel's configuration and is not
  // the channelId of the page. The button to the whole list passes on channelId instead, so the
  // two must not be swapped. It is undefined when the channel is not found or names no such id.
  const exclusiveChannel = useExclusiveChannel(channelId)?.vantor_hub_deals_channel_id;

  return (
    <ExclusiveContentCardList
      channelId={channelId}
      contentId={exclusiveChannel}
      fetchItems={dealsService.fetchVantorHubDeals({ limitResults: MAIN_TAB_CONTENT_RESULTS_LIMIT, exclusiveChannel })}
      loadingType={LoadingTypes.FETCH_EXCLUSIVE_CONTENT_VANTOR_HUB_DEALS_CARD_LIST}
      titleLabel={text('exclusive_content_vantor_hub_deals_card_list_section_header_title_label')}
      seeAllLabel={text('exclusive_content_vantor_hub_deals_card_list_section_header_see_all_button')}
      onSeeAllPress={() => dispatch(navigateVantorHubDealsList({ exclusiveChannelId: channelId }))}
      keyExtractor={({ promotionId }) => String(promotionId)}
      renderItem={(item) => <ExclusiveContentVantorHubDealsCardListItem item={item} width={width} />}
      cardWidth={width}
      height={EXCLUSIVE_CONTENT_VANTOR_HUB_DEALS_CARD_LIST_ITEM_HEIGHT}
    />
  );
};

/**
 * Read by the card above only when it is drawn, by which time the module has run to its end; code
 * that runs while the module loads could not use these constants further up. On a card of 270 the
 * picture leaves 30 free at the right, and the line stands 15 from the edge, in the middle of that
 * strip.
 */
const PICTURE_WIDTH = 240;
const PANEL_WIDTH = 250;
/**
 * Also part of the save button's position, since the button is not inside the panel: on a card of
 * 270 it starts at 270 - 250 + 16 = 36, level with the panel's text.
 */
const PANEL_PADDING = 16;

/**
 * The panel's top is at 380 - 280 = 100, and its padding of 121 starts the text at 221, which is
 * 14 below the picture's lower edge at 207. A change to one of these heights needs the others
 * checked, or the picture covers the store's name.
 */
const styles = StyleSheet.create({
  card: { height: EXCLUSIVE_CONTENT_VANTOR_HUB_DEALS_CARD_LIST_ITEM_HEIGHT },
  pictureBox: {
    position: 'absolute',
    top: 0,
    left: 0,
    width: PICTURE_WIDTH,
    height: 207,
    backgroundColor: Colors.white1,
  },
  panel: {
    position: 'absolute',
    right: 0,
    bottom: 0,
    width: PANEL_WIDTH,
    height: 280,
    paddingTop: 121,
    paddingHorizontal: PANEL_PADDING,
    paddingBottom: 5,
    backgroundColor: Colors.white1,
  },
  line: { position: 'absolute', top: 45, width: 1, height: 107, backgroundColor: Colors.twine },
  flush: { paddingHorizontal: 0 },
  store: { marginBottom: 0, paddingHorizontal: 0, textAlign: 'left', color: Colors.shark },
  title: { height: 40, fontSize: 16, lineHeight: 20, textAlign: 'left' },
  saveButton: { position: 'absolute', bottom: 16 },
  saveGround: { height: SAVE_BUTTON_HEIGHT, justifyContent: 'center', paddingHorizontal: 16 },
  saveLabel: { ...fonts.lato.bold, fontSize: 14, lineHeight: 17, color: Colors.shark },
});

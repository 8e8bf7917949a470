/*
 * Shows one deal of the hub in full: picture, categories, title, end, price, descriptions and how
 * many coupons it has generated. The deal and an optional coupon arrive as route parameters, so
 * nothing is fetched here. The store's configuration supplies the title texts and the action
 * colour, and `dealRules` turns the deal's fields into what is drawn. A coupon in the parameters
 * adds its code to the page and rules out the button; otherwise a deal that can be saved gets the
 * button, whose press dispatches `applyCoupon` to the store.
 */
import { useRoute } from '@react-navigation/native';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { ActionButton } from '@/components/buttons/ActionButton';
import { AppImage } from '@/components/image/AppImage';
import { AppText } from '@/components/text/AppText';
import { HtmlText } from '@/components/text/HtmlText';
import { Colors } from '@/constants/Colors';
import { Images } from '@/constants/Images';
import { defaultActionButtonHeight } from '@/constants/sizes';
import { gaps } from '@/constants/spacing';
import { textStyles } from '@/constants/textStyles';
import { useScreenParams } from '@/navigation/useScreenParams';
import { shareLink } from '@/services/links';
import { readNumber, readText, readTexts } from '@/services/outsideData';
import { getKuporaAPIService } from '@/services/serviceRegistry';
import { textForCount } from '@/services/textForCount';
import { fillPlaceholders } from '@/services/texts';
import { useText } from '@/services/useText';
import { ConfigSelectors } from '@/store/config/configSlice';
import { useAppDispatch, useAppSelector } from '@/store/hooks';

import {
  BaseDealDetailsScreen,
  BaseDealDetailsScreenAdditionalDetailsContainer,
  BaseDealDetailsScreenCategoryAndShareContainer,
  BaseDealDetailsScreenCommonStyles,
  BaseDealDetailsScreenDetailsContainer,
  BaseDealDetailsScreenImage,
  BaseDealDetailsScreenScrollView,
  BaseDealDetailsScreenTitleLabel,
} from '../components/BaseDealDetailsScreen';
import { VantorHubDealPriceLabel } from '../components/DealPriceLabel';
import { VantorHubDealValidUntilLabel } from '../components/DealValidUntilLabel';
import type { VantorHubDeal } from '../services/dealRecords';
import { getDealImage, getVantorHubDealTitle, vantorHubDealCanBeApplied } from '../services/dealRules';
import { vantorHubDealActions } from '../store/vantorHubDealActions';

/**
 * Builds the link by putting `promotionId` into the `deal_id` placeholder of the configured
 * address. A failed share is swallowed, which lets the press handler drop the promise with `void`
 * and leave no unhandled rejection.
 */
const shareDeal = async ({ promotionId }: VantorHubDeal) => {
  // Without the service or its template there is no link, and the press does nothing.
  const link = fillPlaceholders(getKuporaAPIService()?.share_link_url, { deal_id: promotionId });
  if (link) await shareLink(link).catch(() => undefined);
};

const VantorHubDealDetailsScreen = () => {
  const text = useText();
  const insets = useSafeAreaInsets();
  const { data, userCouponData } = useScreenParams<'VantorHubDealDetails'>();
  const translations = useAppSelector(ConfigSelectors.translationsConfig);
  const actionColor = useAppSelector((state) => ConfigSelectors.themeConfig(state).action_color);
  // A count that is missing or not a number becomes 0, and the same figure picks the wording
  // through `textForCount`.
  const savedCount = readNumber(data.numberCouponsGenerated) ?? 0;
  // The selector hook stands before `&&` so that it runs at each render. With the coupon test
  // first, the hook would be skipped whenever a coupon is present, and React needs the same hooks
  // in the same order.
  const hasCouponButton = useAppSelector(vantorHubDealCanBeApplied(data)) && !userCouponData;

  // What ends at the bottom edge has to clear the safe area: the button does so when it is shown,
  // the scroll content when it is not. For an inset of 34 the content's bottom padding is
  // `gaps.far` with the button and `gaps.far` + 34 without it.
  return (
    <BaseDealDetailsScreen storeName={data.storeName}>
      <BaseDealDetailsScreenScrollView
        contentContainerStyle={{ paddingBottom: gaps.far + (hasCouponButton ? 0 : insets.bottom) }}
      >
        <BaseDealDetailsScreenImage url={getDealImage(data)} />
        <BaseDealDetailsScreenDetailsContainer>
          <BaseDealDetailsScreenCategoryAndShareContainer
            categories={readTexts(data.categories?.map(({ categoryName }) => categoryName)).join(', ')}
            onSharePress={() => void shareDeal(data)}
          />
          <BaseDealDetailsScreenTitleLabel>{getVantorHubDealTitle(translations, data)}</BaseDealDetailsScreenTitleLabel>
          <BaseDealDetailsScreenAdditionalDetailsContainer>
            <VantorHubDealValidUntilLabel
              item={data}
              style={BaseDealDetailsScreenCommonStyles.validUntilLabel}
              useListItemStyle
            />
            <VantorHubDealPriceLabel isInButton={false} item={data} style={styles.price} useListItemStyle />
          </BaseDealDetailsScreenAdditionalDetailsContainer>
          <View style={styles.text}>
            <HtmlText html={readText(data.smallDescription)} />
          </View>
          {userCouponData && (
            <View style={styles.coupon}>
              <AppText style={styles.caption}>{text('deal_details_screen_user_coupon_code_label')}</AppText>
              <AppText style={styles.code}>{userCouponData.code}</AppText>
              <AppText style={textStyles.caption}>{text('deal_details_screen_user_coupon_download_label')}</AppText>
            </View>
          )}
          {!!data.longDescription && (
            <View style={styles.text}>
              <AppText style={styles.caption}>{text('deal_details_screen_conditions_label')}</AppText>
              <HtmlText html={readText(data.longDescription)} />
            </View>
          )}
          <View style={styles.downloads}>
            <AppImage source={Images.icDealDownloads} style={styles.downloadsIcon} tintColor={actionColor} />
            <AppText style={styles.downloadsLabel}>
              {savedCount} {textForCount(text, 'deal_details_screen_downloads_label', savedCount)}
            </AppText>
          </View>
        </BaseDealDetailsScreenDetailsContainer>
      </BaseDealDetailsScreenScrollView>
      {hasCouponButton && <GetCouponButton deal={data} color={actionColor} />}
    </BaseDealDetailsScreen>
  );
};

/**
 * Being a component of its own, it runs its dispatch and route hooks only while the button is
 * shown.
 */
const GetCouponButton = ({ deal, color }: { deal: VantorHubDeal; color: string }) => {
  const text = useText();
  const dispatch = useAppDispatch();
  const { bottom } = useSafeAreaInsets();
  // The key belongs to this one instance of the route, so two details screens open at once send
  // different keys with their deals.
  const { key } = useRoute();
  // The height grows by the inset and the bottom padding takes the same amount back. With an inset
  // of 34, label and icon still have `defaultActionButtonHeight` to sit in, above the inset.
  return (
    <ActionButton
      color={color}
      label={text('deal_details_screen_get_coupon_button')}
      onPress={() => dispatch(vantorHubDealActions.applyCoupon(key, deal))}
      rightComponent={<AppImage source={Images.icCouponFilled} style={styles.buttonIcon} tintColor={Colors.white1} />}
      style={[styles.button, { height: defaultActionButtonHeight + bottom, paddingBottom: bottom }]}
    />
  );
};

export default VantorHubDealDetailsScreen;

/**
 * These styles and `GetCouponButton` are constants declared below the screen that uses them. That
 * works because they are read at render, after the whole module has run. Shared text styles are
 * spread first so that the entries after them win.
 */
const styles = StyleSheet.create({
  price: { flex: 1 },
  text: { marginTop: gaps.wide },
  caption: { ...textStyles.caption, marginBottom: gaps.tight, textTransform: 'uppercase' },
  coupon: { marginTop: gaps.normal },
  code: { ...textStyles.title, marginBottom: gaps.tight },
  downloads: { flexDirection: 'row', alignItems: 'center', gap: gaps.tight, marginTop: gaps.wide },
  downloadsIcon: { width: 20, height: 20 },
  downloadsLabel: { ...textStyles.caption, textTransform: 'uppercase' },
  button: { borderRadius: 0, paddingTop: 0 },
  buttonIcon: { width: 22, height: 22, marginLeft: 10 },
});

/*
 * Shows one promotion and lets the visitor save it to the wallet or use it at once. The record to
 * show is the wallet's coupon if there is one, otherwise the details fetched from the server.
 * Ownership is tracked apart from it: codes just received come before those of a coupon in the
 * store, and they decide the colours, the save button and what spendBenefit is given. A swipe
 * opens a sheet with the choices, except for a Rovanta promotion, which it uses directly. Both
 * actions close the sheet, wait for their task, and then report a refusal or carry on.
 */
import { useRoute } from '@react-navigation/native';
import { useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { MainButton } from '@/components/buttons/MainButton';
import { AppImage } from '@/components/image/AppImage';
import { Loading } from '@/components/loading/Loading';
import { NothingToShow } from '@/components/placeholders/NothingToShow';
import { HeaderBar } from '@/components/screen/HeaderBar';
import { ScreenStatusBar } from '@/components/screen/ScreenStatusBar';
import { useSectionLoad } from '@/components/section/useSectionLoad';
import { BottomSheet } from '@/components/sheet/BottomSheet';
import { Swipe } from '@/components/swipe/Swipe';
import { AppText } from '@/components/text/AppText';
import { Colors, ScreenColors } from '@/constants/Colors';
import { Images } from '@/constants/Images';
import { loadingPlaceholderStyle } from '@/constants/sizes';
import { gaps, SIDE_MARGIN } from '@/constants/spacing';
import { textStyles } from '@/constants/textStyles';
import { userService } from '@/features/userAuth/services/userService';
import { navigatePromotionQRCodeScan, navigateRovantaPromotionResult } from '@/navigation/navigate';
import { navigationService } from '@/navigation/navigationService';
import { useScreenParams } from '@/navigation/useScreenParams';
import { showSnackbar } from '@/notices/snackbar';
import type { APIResponse } from '@/services/apiResponse';
import { formatLastDay, ISO8601_COMPLETE_DATE_LOCAL_1_FORMAT } from '@/services/dates';
import { fillPlaceholders, isSameId } from '@/services/texts';
import { useText } from '@/services/useText';
import type { StoreTask } from '@/store/appStore';
import { AlertType } from '@/store/dealsAndRewards/dealsAndRewardsTypes';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { LoadingSelectors } from '@/store/loading/loadingSlice';
import { LoadingTypes } from '@/store/loading/loadingTypes';
import type { UserCoupon } from '@/store/user/userRecords';
import { UserSelectors } from '@/store/user/userSlice';

import { PromotionDescription } from '../components/PromotionDescription';
import { PromotionHead } from '../components/PromotionHead';
import { UseCouponModal } from '../components/UseCouponModal';
import { findRefusalKey, getCouponMinutes } from '../services/couponRules';
import type { RewardPromotionDetails } from '../services/promotionRecords';
import { findClaim } from '../services/rewardStatusRules';
import { codesOf, type CouponCodes, saveBenefit, spendBenefit } from '../store/benefitCoupons';
import { leaveToRewardsTab } from '../store/leaveToRewardsTab';

/**
 * The record may be a coupon or a promotion, so the fields are tested with "in" before they are
 * read. A coupon's own end date wins over endDate; a record with neither field gives an empty
 * string.
 */
const endOf = (record: UserCoupon | RewardPromotionDetails): string | undefined =>
  ('couponEndDate' in record ? record.couponEndDate : undefined) ?? ('endDate' in record ? String(record.endDate) : '');

/**
 * Builds the task without running it and gives the service's answer the type this screen reads. A
 * missing id becomes an empty one.
 */
const fetchDetails = (promotionId: string | number = ''): StoreTask<Promise<APIResponse<RewardPromotionDetails>>> =>
  userService.fetchPromotionDetails(promotionId) as StoreTask<Promise<APIResponse<RewardPromotionDetails>>>;

/** One promotion, to be kept for later or used at once. */
const PromotionDetailsScreen = () => {
  // A caller that says nothing about the wallet is treated as coming from the offers, where
  // mission and reward identify the claim. The emission date is needed only from the wallet.
  const {
    promotionId,
    fromWallet = false,
    missionId,
    rewardId,
    isRovanta = false,
    emissionDate,
  } = useScreenParams<'PromotionDetails'>();
  // Identifies this visit to the screen, not the promotion. It keys the load and later tells
  // whether this very screen is still in front.
  const routeKey = useRoute().key;
  const dispatch = useAppDispatch();
  const text = useText();
  const { bottom } = useSafeAreaInsets();
  const isBusy = useAppSelector((state) => LoadingSelectors.isLoading(state, LoadingTypes.GET_BENEFIT));
  // The wallet can hold the same promotion more than once, so there the emission date picks the
  // right coupon. From the offers, a claim counts only for the given mission and reward. Both ways
  // give undefined when nothing fits.
  const coupon = useAppSelector((state) =>
    fromWallet
      ? UserSelectors.coupons(state).find(
          (one) => isSameId(one.promotionId, promotionId) && one.emissionDate === emissionDate,
        )
      : findClaim(UserSelectors.coupons(state), promotionId, missionId, rewardId),
  );
  // A coupon found in the wallet is shown as it is, without a request and without the app's
  // loading state. A wallet visit whose coupon is gone falls back to the fetched details.
  const isKnown = fromWallet && coupon !== undefined;
  // Asked for once: what is shown stays the same while coupons come and go.
  const {
    data: record,
    hasFailed,
    reload,
  } = useSectionLoad<UserCoupon | RewardPromotionDetails>(
    isKnown ? async () => ({ isSuccessful: true, data: coupon }) : fetchDetails(promotionId),
    isKnown ? undefined : LoadingTypes.APP,
    routeKey,
  );
  // Holds the codes that a save or use has just brought, so the screen knows of them without
  // waiting for the coupons in the store.
  const [generated, setGenerated] = useState<CouponCodes>();
  const [isSheetOpen, setIsSheetOpen] = useState(false);
  /** A finished swipe has to be made ready again: another key is a fresh one. */
  const [swipeKey, setSwipeKey] = useState(0);

  const choice = { promotionId, missionId, rewardId };
  // Fresh codes come first, then those of the stored coupon; undefined means there is nothing to
  // use yet.
  const owned = generated ?? (coupon && codesOf(coupon));
  // True for a wallet visit even if its coupon has gone, so saving is not offered there. That
  // makes it different from owned, which says whether there are codes.
  const isInWallet = fromWallet || owned !== undefined;
  // The empty object stands in until the record is loaded. The result is a string because it fills
  // a placeholder in the text and is passed on to the sheet.
  const minutes = String(getCouponMinutes(record ?? {}));

  const notify = (key: string, type: AlertType) => void dispatch(showSnackbar(text(key), type, true, null, true, ''));

  // Also runs at the start of both actions below, so whether the visitor cancels or confirms, the
  // swipe is back at its start: its key goes from 0 to 1 and React mounts a new one.
  const onClosePress = () => {
    setIsSheetOpen(false);
    setSwipeKey((key) => key + 1);
  };

  // Closes the sheet before waiting, then tells three results apart: no outcome ends quietly, a
  // refusal is reported, and a coupon is kept and confirmed.
  const onWalletSavePress = async () => {
    if (!record) return;
    onClosePress();
    const outcome = await dispatch(saveBenefit(choice));
    if (!outcome) return;
    if ('refusal' in outcome) {
      // Known reasons have a text of their own; the general error label serves the others.
      const reason = findRefusalKey(outcome.refusal);
      notify(reason ?? 'deals_and_rewards_promotion_details_snackbar_error_label', AlertType.ERROR);
      return;
    }
    // From here on isInWallet is true: the save button goes, the tick appears, and a later use
    // passes these codes on.
    setGenerated(outcome.coupon);
    notify('deals_and_rewards_promotion_details_snackbar_success_label', AlertType.SUCCESS);
  };

  // Uses the owned codes, or passes undefined when there are none yet. The sheet's button and the
  // direct swipe of a Rovanta promotion both end here.
  const toUseCoupon = async () => {
    if (!record) return;
    onClosePress();
    // A coupon that is no longer in the wallet has no code to use.
    const outcome = fromWallet && !owned ? { refusal: undefined } : await dispatch(spendBenefit(choice, owned));
    if (!outcome) return;
    // Has to come before the check for a refusal: an outcome can carry a coupon and a refusal
    // together. Keeping the coupon first means that the next try starts with its codes.
    if (outcome.coupon) setGenerated(outcome.coupon);
    // Testing for the key and not for its value matters: the wallet case above sets refusal to
    // undefined and still has to end here.
    if ('refusal' in outcome) {
      const reason = findRefusalKey(outcome.refusal);
      notify(reason ?? 'deals_and_rewards_promotion_details_snackbar_activate_error_label', AlertType.ERROR);
      return;
    }
    // Whoever has gone on meanwhile finds the code behind the banner above the tabs.
    if (navigationService.getCurrentRoute()?.key !== routeKey) return;
    // The code screen gets the record for its texts and the used part of the outcome beside it;
    // the Rovanta result takes nothing along.
    if (isRovanta) navigateRovantaPromotionResult();
    else navigatePromotionQRCodeScan({ data: record, ...outcome.used });
  };

  // Going back depends on the origin: a wallet visit returns to the previous screen, others leave
  // for the rewards tab. The swipe's key joins the counter, the ownership and whether a record is
  // there, as in "0falsetrue", so a change in one of them mounts a fresh swipe with the fitting
  // colours. While a benefit is being requested, the loading view shows in the foot and the
  // wallet's tick turns grey.
  return (
    <View style={styles.screen}>
      <ScreenStatusBar />
      <HeaderBar
        onBackPress={(goBack) => (fromWallet ? goBack() : dispatch(leaveToRewardsTab()))}
        title={text('deals_and_rewards_screen_section_button_label')}
      />
      <ScrollView contentContainerStyle={styles.content}>
        {record && (
          <>
            <PromotionHead
              storeId={record.mktInfoStoreId}
              storeName={record.storeName}
              title={record.title}
              titleLines={3}
            >
              <AppText ellipsizeMode="tail" numberOfLines={1} style={styles.date}>
                {fillPlaceholders(text('deals_and_rewards_promotion_details_screen_valid_until'), {
                  validation_date: formatLastDay(endOf(record), ISO8601_COMPLETE_DATE_LOCAL_1_FORMAT),
                })}
              </AppText>
            </PromotionHead>
            {isInWallet && (
              <View style={styles.wallet}>
                <AppImage
                  source={Images.icCheck}
                  style={styles.check}
                  tintColor={isBusy ? Colors.gray30 : Colors.green70}
                />
                <AppText style={[styles.walletLabel, isBusy && { color: Colors.gray30 }]}>
                  {text('deals_and_rewards_promotion_details_my_wallet_label')}
                </AppText>
              </View>
            )}
            {!isRovanta && (
              <>
                <AppText accessibilityRole="header" style={styles.heading}>
                  {text('deals_and_rewards_promotion_details_screen_instruction_title')}
                </AppText>
                <AppText style={textStyles.body}>
                  {fillPlaceholders(text('deals_and_rewards_promotion_details_screen_info_label'), { minutes })}
                </AppText>
              </>
            )}
            <AppText accessibilityRole="header" style={styles.heading}>
              {text(
                isRovanta
                  ? 'deals_and_rewards_promotion_details_how_works_label'
                  : 'deals_and_rewards_promotion_details_about_promotion_label',
              )}
            </AppText>
            <PromotionDescription source={record.smallDescription} />
          </>
        )}
        {!record && hasFailed && <NothingToShow onRetry={reload} reason="notLoaded" />}
      </ScrollView>
      <View style={[styles.foot, { paddingBottom: bottom + gaps.normal }]}>
        {!isInWallet && !isRovanta && (
          <MainButton
            label={text('deals_and_rewards_promotion_details_screen_save_wallet_button_label')}
            look="outlined"
            onPress={() => void onWalletSavePress()}
          />
        )}
        <Swipe
          key={`${swipeKey}${isInWallet}${record !== undefined}`}
          backgrounColor={isInWallet ? Colors.gray100 : Colors.gray0}
          color={Colors.green50}
          handleSwipe={() => (isRovanta ? void toUseCoupon() : setIsSheetOpen(true))}
          iconColor={isInWallet ? Colors.gray100 : Colors.gray0}
          label={text(
            isRovanta
              ? 'deals_and_rewards_send_to_rovanta_slide_text'
              : 'deals_and_rewards_activate_promotion_form_slide_text',
          )}
          startTextColor={isInWallet ? Colors.gray0 : Colors.gray100}
          swipeableColor={isInWallet ? Colors.gray0 : Colors.gray100}
          textColor={Colors.gray100}
        />
        <Loading animateShowing={false} handleAndroidBackPress={false} show={isBusy} style={styles.loading} />
      </View>
      <BottomSheet isVisible={isSheetOpen} onClosePress={onClosePress} title="">
        <UseCouponModal
          addWallet={!isInWallet}
          minutesToExpire={minutes}
          onUseBenefitPress={() => void toUseCoupon()}
          onWalletSavePress={() => void onWalletSavePress()}
        />
      </BottomSheet>
    </View>
  );
};

export default PromotionDetailsScreen;

/**
 * The content grows to the height of the scroll view even when only the notice about a failed load
 * is in it. The foot lies outside and adds the bottom inset itself.
 */
const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: ScreenColors.main },
  content: { flexGrow: 1, padding: SIDE_MARGIN },
  date: { ...textStyles.caption, flexShrink: 1 },
  wallet: { flexDirection: 'row', alignItems: 'center', marginTop: gaps.near },
  check: { width: 20, height: 20, marginRight: 6 },
  walletLabel: { ...textStyles.name, color: Colors.green70 },
  heading: { ...textStyles.sectionTitle, marginTop: gaps.wide },
  foot: {
    gap: gaps.near,
    paddingHorizontal: SIDE_MARGIN,
    paddingTop: gaps.near,
    borderTopWidth: 1,
    borderTopColor: Colors.gray20,
  },
  loading: { ...loadingPlaceholderStyle, backgroundColor: ScreenColors.main },
});

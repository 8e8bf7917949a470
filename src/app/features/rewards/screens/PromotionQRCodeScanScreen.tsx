/*
 * Shows the code of a used coupon together with a countdown, and leaves for the rewards tab when
 * the time is up. The code and the coupon's fields arrive as screen parameters, while the
 * visitor's name is read from the store. useCouponClock turns the time of use and the coupon's
 * minutes into the running state, the label and the share of the ring that has passed. The
 * header's back button, Android's back and the end of the countdown all dispatch the same
 * leaveToRewardsTab, so they end in the same place.
 */
import { useEffect } from 'react';
import { ScrollView, StyleSheet, useWindowDimensions, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { AppImage } from '@/components/image/AppImage';
import { AndroidBackHandlerWithNavigationListener } from '@/components/screen/AndroidBackHandlerWithNavigationListener';
import { HeaderBar } from '@/components/screen/HeaderBar';
import { ScreenStatusBar } from '@/components/screen/ScreenStatusBar';
import { AppText } from '@/components/text/AppText';
import { HtmlText } from '@/components/text/HtmlText';
import { Colors, ScreenColors } from '@/constants/Colors';
import { Images } from '@/constants/Images';
import { fonts } from '@/constants/fonts';
import { gaps, SIDE_MARGIN } from '@/constants/spacing';
import { textStyles } from '@/constants/textStyles';
import { userSession } from '@/features/userAuth/store/userSession';
import { useScreenParams } from '@/navigation/useScreenParams';
import { useText } from '@/services/useText';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import type { UserCoupon } from '@/store/user/userRecords';
import { UserSelectors } from '@/store/user/userSlice';

import { PromotionHead } from '../components/PromotionHead';
import { TimeRing } from '../components/TimeRing';
import { useCouponClock } from '../components/useCouponClock';
import { getCouponMinutes } from '../services/couponRules';
import { leaveToRewardsTab } from '../store/leaveToRewardsTab';

/** The code that the shop takes, for as long as the used coupon counts. */
const PromotionQRCodeScanScreen = () => {
  // Both codes are needed: the box below shows externalCode when it has text and code otherwise.
  // The choice is made with || and not with ??, so an empty externalCode falls back to code too.
  const { code, externalCode, externalCouponImage, ...params } = useScreenParams<'PromotionQRCodeScan'>();
  // The parameters may come without data. The empty object then lets each field read as undefined,
  // and a part that hangs on one, such as the box with smallDescription, is left out.
  const data: Partial<UserCoupon> = params.data ?? {};
  const dispatch = useAppDispatch();
  const text = useText();
  // The coupon's image is a square of two fifths of the window's width, so 156 on a window of 390.
  // The hook renders again when the window changes, which keeps the size right after a rotation.
  const { width } = useWindowDimensions();
  // Added to the padding of the scrolled content and not to the screen, so the last box can be
  // scrolled clear of the system's bar while the content still reaches the bottom edge.
  const { bottom } = useSafeAreaInsets();
  // Selects the string and not the user record, so a change to another field of the user does not
  // render this screen again.
  const name = useAppSelector((state) => UserSelectors.user(state)?.name ?? '');
  // A time of use given as its own parameter goes before the one in data. The minutes come from
  // the coupon, or are 20 when it names none: a coupon used at 12:00 then counts until 12:20.
  const { hasFocus, isRunning, label, passedShare, secondsLeft } = useCouponClock(
    params.useRewardDateTime ?? data.useRewardDateTime,
    getCouponMinutes(data),
  );
  // Zero seconds alone do not end the screen. The clock must also report that it is running and
  // that there is focus, or the effect below would navigate at moments when no countdown has come
  // to its end here.
  const isOver = isRunning && hasFocus && secondsLeft === 0;

  /** Past the promotion's details, which would offer to use the coupon once more. */
  const leave = () => {
    // By React Native's convention for back handlers, true says that the press has been dealt
    // with, so the default step back does not follow the dispatch.
    dispatch(leaveToRewardsTab());
    return true;
  };

  // Runs once when the screen opens, as dispatch keeps its identity. Nothing here waits for the
  // answer, which void makes plain: the code and the countdown are drawn from the parameters.
  useEffect(() => {
    void dispatch(userSession.fetchUserCoupons());
  }, [dispatch]);

  // Navigation has to wait until rendering is done, hence an effect. It depends on the boolean and
  // not on secondsLeft, so the ticks of the clock do not run it again; it dispatches when isOver
  // turns true, or at once if the screen opens that way.
  useEffect(() => {
    if (isOver) dispatch(leaveToRewardsTab());
  }, [dispatch, isOver]);

  return (
    <View style={styles.screen}>
      <ScreenStatusBar />
      <AndroidBackHandlerWithNavigationListener onBackPress={leave} />
      <HeaderBar onBackPress={leave} title={text('deals_and_rewards_screen_section_button_label')} />
      <ScrollView contentContainerStyle={[styles.content, { paddingBottom: bottom + gaps.wide }]}>
        <PromotionHead
          state={text('deals_and_rewards_promotion_details_active_label')}
          storeId={data.mktInfoStoreId}
          storeName={data.storeName}
          title={data.title}
          titleLines={2}
        >
          {isRunning && (
            <View accessibilityRole="timer" style={styles.countdown}>
              <TimeRing color={Colors.pink60} passedColor={Colors.gray20} share={passedShare} size={25} />
              <AppText style={styles.time}>{label}</AppText>
            </View>
          )}
        </PromotionHead>
        <AppText accessibilityRole="header" style={styles.heading}>
          {`${text('deals_and_rewards_qr_code_screen_title')}, ${name}.`}
        </AppText>
        <AppText style={textStyles.body}>
          {text('deals_and_rewards_promotion_details_screen_instruction_description')}
        </AppText>
        <View style={styles.codeBlock}>
          <AppText style={styles.codeTitle}>{text('deals_and_rewards_qr_code_screen_code_title')}</AppText>
          {!!externalCouponImage && (
            <AppImage
              accessibilityLabel={text('deals_and_rewards_qr_code_screen_code_title')}
              priority="high"
              source={externalCouponImage}
              style={{ width: width * 0.4, height: width * 0.4 }}
            />
          )}
          <View style={styles.codeBox}>
            <AppText selectable style={styles.code}>
              {externalCode || code}
            </AppText>
          </View>
        </View>
        {!!data.smallDescription && (
          <View style={styles.information}>
            <AppImage source={Images.icInfo} style={styles.icon} tintColor={Colors.gray100} />
            <View style={styles.description}>
              <HtmlText html={data.smallDescription} />
            </View>
          </View>
        )}
      </ScrollView>
    </View>
  );
};

export default PromotionQRCodeScanScreen;

/**
 * The tabular digits of time are all equally wide, which keeps the label from shifting with each
 * second. The flex of description makes the HTML wrap beside the icon instead of running out of
 * the row.
 */
const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: ScreenColors.main },
  content: { padding: SIDE_MARGIN },
  countdown: { flexDirection: 'row', alignItems: 'center' },
  time: { ...textStyles.name, marginLeft: 6, color: Colors.pink60, fontVariant: ['tabular-nums'] },
  heading: { ...textStyles.heading, marginTop: gaps.far, marginBottom: 4 },
  codeBlock: {
    alignItems: 'center',
    gap: gaps.normal,
    marginTop: gaps.wide,
    padding: gaps.wide,
    borderRadius: 16,
    backgroundColor: Colors.gray10,
  },
  codeTitle: textStyles.label,
  codeBox: {
    alignSelf: 'stretch',
    paddingVertical: gaps.normal,
    paddingHorizontal: gaps.near,
    borderWidth: 1,
    borderStyle: 'dashed',
    borderColor: Colors.gray60,
    borderRadius: 12,
    backgroundColor: Colors.white1,
  },
  code: {
    ...fonts.lato.bold,
    fontSize: 24,
    lineHeight: 32,
    letterSpacing: 2,
    textAlign: 'center',
    color: Colors.gray100,
  },
  information: {
    flexDirection: 'row',
    marginTop: gaps.normal,
    padding: gaps.normal,
    borderWidth: 1,
    borderColor: Colors.gray20,
    borderRadius: 12,
  },
  icon: { width: 22, height: 22, marginRight: gaps.near },
  description: { flex: 1 },
});

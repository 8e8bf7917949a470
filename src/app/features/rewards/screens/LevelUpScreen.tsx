/*
 * Celebrates the level given in the route's params and lists the promotions of its reward. The
 * level's number picks the reward's id out of the current mission, an effect asks for that reward,
 * and the answer comes back through the store as the current reward. The visitor's coupons then
 * decide which promotions count as chosen. A pressed promotion is handed to openPromotion together
 * with its claim, and the button at the foot leaves for the rewards tab.
 */
import { Fragment, useEffect } from 'react';
import { ScrollView, StyleSheet, useWindowDimensions, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { MainButton } from '@/components/buttons/MainButton';
import { AppImage } from '@/components/image/AppImage';
import { HeaderBar } from '@/components/screen/HeaderBar';
import { ScreenStatusBar } from '@/components/screen/ScreenStatusBar';
import { AppText } from '@/components/text/AppText';
import { Colors, ScreenColors } from '@/constants/Colors';
import { fonts } from '@/constants/fonts';
import { Images } from '@/constants/Images';
import { headerBarHeight } from '@/constants/sizes';
import { gaps, SIDE_MARGIN } from '@/constants/spacing';
import { textStyles } from '@/constants/textStyles';
import { DashedLine } from '@/features/booking/components/DashedLine';
import { navigateRovantaLandingPage } from '@/navigation/navigate';
import { useScreenParams } from '@/navigation/useScreenParams';
import { readRecords } from '@/services/outsideData';
import { useText } from '@/services/useText';
import type { RewardPromotion } from '@/store/dealsAndRewards/rewardRecords';
import { DealsAndRewardsSelectors } from '@/store/dealsAndRewards/dealsAndRewardsSlice';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { LoadingTypes } from '@/store/loading/loadingTypes';
import { UserSelectors } from '@/store/user/userSlice';
import { VantorHubSelectors } from '@/store/vantorHub/vantorHubSlice';

import { BenefitsCardItem } from '../components/BenefitsCardItem';
import { Celebration } from '../components/Celebration';
import { useStoreFinder } from '../components/useStoreFinder';
import { findClaim } from '../services/rewardStatusRules';
import { leaveToRewardsTab } from '../store/leaveToRewardsTab';
import { openPromotion } from '../store/openPromotion';
import { getRewardById } from '../store/rewardTasks';

/** Celebrates a new level, with what can be chosen for it. */
const LevelUpScreen = () => {
  const { level } = useScreenParams<'LevelUp'>();
  const dispatch = useAppDispatch();
  const text = useText();
  const { width } = useWindowDimensions();
  const { top, bottom } = useSafeAreaInsets();
  const findStore = useStoreFinder();
  const mission = useAppSelector(DealsAndRewardsSelectors.currentUserMission);
  const reward = useAppSelector(DealsAndRewardsSelectors.currentUserReward);
  const coupons = useAppSelector(UserSelectors.coupons);
  // Not used by the request below; it is read only so that a change of token runs the effect
  // again.
  const platformToken = useAppSelector((state) => VantorHubSelectors.plazanetAuthTokenData(state)?.accessToken);
  // Without a level the number is 0. The disc then shows 0 and the lookup below finds nothing.
  const number = level?.level ?? 0;
  // Levels count from 1, the array from 0: level 3 reads levels[2]. Number 0 reads levels[-1],
  // which is undefined, so no request goes out. If the mission arrives late, the id changes from
  // undefined to a value and the effect runs then. The lookup relies on the levels being in order
  // and without gaps.
  const rewardId = mission?.levels[number - 1]?.rewardId;

  // A renewed token makes good what was refused for the old one.
  useEffect(() => {
    if (rewardId !== undefined) void dispatch(getRewardById(rewardId, LoadingTypes.FETCH_CURRENT_USER_REWARD));
  }, [dispatch, platformToken, rewardId]);

  // A promotion counts as chosen only for this mission and this reward, so a coupon for the same
  // promotion from an earlier mission leaves it open. The list and the press both ask here and
  // therefore agree.
  const findCoupon = ({ promotionId }: RewardPromotion) =>
    findClaim(coupons, promotionId, mission?.id, reward?.rewardId);

  // The claim is looked up at the time of the press and passed on, undefined when nothing was
  // chosen yet. The way to the landing page goes in as a function, so whether it is called is up
  // to openPromotion.
  const onItemPress = (promotion: RewardPromotion) =>
    dispatch(
      openPromotion({
        promotion,
        missionId: mission?.id,
        rewardId: reward?.rewardId,
        claim: findCoupon(promotion),
        offerCard: navigateRovantaLandingPage,
      }),
    );

  // The order of the children matters: the ground and the ellipse come first in the content and
  // lie behind the rest, while the header comes after the scroll view and lies above it. As the
  // header takes no room in the layout, the content makes up for it with a top padding of inset,
  // bar height and a gap. The box of promotions is left out until a reward is in the store.
  return (
    <View style={styles.screen}>
      <ScreenStatusBar />
      <ScrollView contentContainerStyle={[styles.content, { paddingTop: top + headerBarHeight + gaps.normal }]}>
        <View style={styles.ground} />
        <AppImage
          fit="fill"
          source={Images.icElipse}
          style={[styles.ellipse, { width, height: width * ELLIPSE_RATIO }]}
          tintColor={Colors.green10}
        />
        <Celebration>
          <View style={styles.disc}>
            <AppText style={styles.number}>{number}</AppText>
          </View>
        </Celebration>
        <AppText accessibilityRole="header" style={styles.title}>
          {text('deals_and_rewards_level_up_screen_title')}
        </AppText>
        <AppText style={styles.subtitle}>{text('deals_and_rewards_level_up_screen_subtitle')}</AppText>
        <AppText accessibilityRole="header" style={styles.heading}>
          {text('deals_and_rewards_level_up_screen_new_benefits_label')}
        </AppText>
        {reward && (
          <View style={styles.box}>
            {readRecords(reward.promotions).map((promotion, index) => {
              // The store only lends its logo and name; a promotion whose store is not found is
              // listed without them.
              const store = findStore(promotion.mktInfoStoreId);
              // One lookup serves both the date and the chosen mark, so a card can't show one
              // coupon's date with another's state. Level locks and the limit of coupons don't
              // apply here and are passed as false.
              const coupon = findCoupon(promotion);
              return (
                <Fragment key={promotion.promotionId}>
                  {index > 0 && <DashedLine />}
                  <BenefitsCardItem
                    claimedAt={coupon?.emissionDate ?? ''}
                    disable={promotion.soldOut === true}
                    item={promotion}
                    levelBlocked={false}
                    logoImage={store?.image}
                    maxCouponsPerLevelAchieved={false}
                    onItemPress={onItemPress}
                    promotionChoosen={coupon !== undefined}
                    storeName={store?.name}
                  />
                </Fragment>
              );
            })}
          </View>
        )}
      </ScrollView>
      <HeaderBar
        backgroundColor={Colors.transparent}
        style={styles.header}
        title={text('deals_and_rewards_screen_header_label')}
      />
      <View style={[styles.foot, { paddingBottom: bottom + gaps.normal }]}>
        <MainButton
          label={text('deals_and_rewards_level_up_screen_button_label')}
          onPress={() => dispatch(leaveToRewardsTab())}
        />
      </View>
    </View>
  );
};

export default LevelUpScreen;

/**
 * The ground starts 1000 above the content and reaches 1 past the ellipse's top: 1000 + 150 + 1 =
 * 1151. The overlap of 1 hides a seam that rounding could leave between the two green shapes.
 */
const GROUND_HEIGHT = 1000;
const ELLIPSE_TOP = 150;
/**
 * Keeps the ellipse's proportions on other widths: 390 wide gives 150 high, 780 wide gives 300.
 * The image is drawn with fit "fill", so the shape depends on this ratio alone.
 */
const ELLIPSE_RATIO = 150 / 390;

/**
 * Both constants for the top are shared by the ground and the ellipse, so moving one moves the
 * other. The disc's radius is half its side of 120, which makes it round; change them together.
 * The ground and the ellipse are absolute and start at the edge, unaffected by the content's side
 * padding.
 */
const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: ScreenColors.main },
  header: { position: 'absolute', top: 0, right: 0, left: 0, borderBottomWidth: 0 },
  content: { paddingHorizontal: SIDE_MARGIN, paddingBottom: gaps.wide },
  // Also what shows when the page is pulled down.
  ground: {
    position: 'absolute',
    top: -GROUND_HEIGHT,
    right: 0,
    left: 0,
    height: GROUND_HEIGHT + ELLIPSE_TOP + 1,
    backgroundColor: Colors.green10,
  },
  ellipse: { position: 'absolute', top: ELLIPSE_TOP, left: 0 },
  disc: {
    alignItems: 'center',
    justifyContent: 'center',
    width: 120,
    height: 120,
    borderRadius: 60,
    backgroundColor: Colors.green60,
  },
  number: { ...fonts.oswald.bold, fontSize: 64, lineHeight: 80, color: Colors.white1 },
  title: { ...textStyles.title, textAlign: 'center' },
  subtitle: { ...textStyles.lead, marginTop: 4, textAlign: 'center' },
  heading: { ...textStyles.sectionTitle, marginTop: gaps.far },
  box: {
    marginTop: gaps.tight,
    paddingHorizontal: gaps.normal,
    borderWidth: 1,
    borderColor: Colors.gray20,
    borderRadius: 12,
    backgroundColor: Colors.white1,
  },
  foot: { paddingHorizontal: SIDE_MARGIN, paddingTop: gaps.near },
});

/*
 * Lays out the greeting and the mission card: a strip with the mission's name, the progress, two
 * shortcuts and a bar that starts a scan. Progress and level arrive as ready strings and are
 * passed on to MissionProgress, while the number of missions is read from the store. From these
 * the card decides whether the visitor has begun at all, which changes the strip's text and colour
 * and hides the shortcuts. Presses go to callbacks of the parent, except the one for the wallet,
 * which navigates by itself.
 */
import { memo } from 'react';
import { StyleSheet, View } from 'react-native';

import { PressArea } from '@/components/buttons/PressArea';
import { AppImage } from '@/components/image/AppImage';
import { AppText } from '@/components/text/AppText';
import { Colors } from '@/constants/Colors';
import { fonts } from '@/constants/fonts';
import { Images } from '@/constants/Images';
import { ownWords } from '@/constants/ownWords';
import { gaps } from '@/constants/spacing';
import { textStyles } from '@/constants/textStyles';
import { navigateUserPromotionsWallet } from '@/navigation/navigate';
import { useText } from '@/services/useText';
import { useAppSelector } from '@/store/hooks';
import type { User } from '@/store/user/userRecords';
import { UserSelectors } from '@/store/user/userSlice';

import { BenefitsFilters } from '../services/benefits';
import { LevelBenefitsCard } from './LevelBenefitsCard';
import { MissionProgress } from './MissionProgress';

/**
 * The level and the bar width are compared with the exact string '0' below, so a caller that sent
 * '0%' or an empty string would make a beginner look like somebody with a running mission.
 */
interface UserBenefitsCardProps {
  /**
   * Without a user, or with an empty full name, the greeting stands alone.
   */
  user?: User;
  /** Euros that are left to spend up to the next level. */
  missing: string;
  /** Number of the level reached, "0" for none. */
  level: string;
  /** Per cent of the way from this level to the next one. */
  barWidth: string;
  /** Among the home sections the greeting is a single line. */
  homepage?: boolean;
  /**
   * Called by the green bar at the foot of the card, which stays pressable in every state, also
   * before a mission has begun.
   */
  navigateScan: () => void;
  /**
   * The whole strip is the target, the mission's name as well as the info sign.
   */
  onInfoPress: () => void;
  /**
   * Out of reach while the visitor has not begun, since the shortcuts are not drawn then.
   */
  onReceiptsPress: () => void;
}

/**
 * Stands outside the component because it needs nothing from it, and so stays the same function
 * over all renderings.
 */
const openWallet = () => navigateUserPromotionsWallet({ tab: BenefitsFilters.AVAILABLE });

/** How far the visitor has come in the running mission, and the ways on from there. */
export const UserBenefitsCard = memo(function UserBenefitsCard({
  user,
  missing,
  level,
  barWidth,
  homepage = false,
  navigateScan,
  onInfoPress,
  onReceiptsPress,
}: UserBenefitsCardProps) {
  const text = useText();
  // Selects the bare number, so a new list of the same length does not render the card again
  // through this selector.
  const missionCount = useAppSelector((state) => UserSelectors.accumulators(state).length);
  // All three must hold: no level, a single mission and an empty bar. With level '0', one mission
  // and a bar of '12' the visitor has begun, so name and shortcuts appear. With no missions in the
  // store the result is false too: the strip then has an empty name and the shortcuts are there.
  const hasNoMission = level === '0' && missionCount === 1 && barWidth === '0';
  // For a text "Hello, " and the name Ana this gives "Hello, Ana"; without a name the trailing
  // comma and blank are cut and "Hello" is left. The exclamation mark is added only outside the
  // home sections.
  const hello = text('user_benefits_card_user_name_label');
  // The text ends in a comma and a blank, for the name to follow.
  const greeting = user?.fullName ? `${hello}${user.fullName}` : hello.replace(/[,\s]+$/, '');
  // Missions are named by their count, so with three of them the name is asked for with 3, which
  // is the newest. Zero is kept away from ownWords.
  const missionName = missionCount > 0 ? ownWords.mission(missionCount) : '';
  // Paler while nothing has begun; icon and text of the strip share it.
  const missionColor = hasNoMission ? Colors.gray50 : Colors.gray100;

  return (
    <View>
      {homepage ? (
        <AppText accessibilityRole="header" ellipsizeMode="tail" numberOfLines={1} style={styles.homeGreeting}>
          {greeting}
        </AppText>
      ) : (
        <View style={styles.greetings}>
          <AppText ellipsizeMode="tail" numberOfLines={1} style={styles.greeting}>
            {`${greeting}!`}
          </AppText>
          <AppText accessibilityRole="header" style={styles.title}>
            {text('user_benefits_card_deals_tab_title')}
          </AppText>
          <AppText style={styles.subtitle}>{text('user_benefits_card_deals_tab_subtitle')}</AppText>
        </View>
      )}
      <View style={styles.card}>
        <PressArea onPress={onInfoPress} style={styles.strip}>
          <AppImage source={Images.icAdsClick} style={styles.stripIcon} tintColor={missionColor} />
          <AppText numberOfLines={1} style={[styles.stripText, styles.mission, { color: missionColor }]}>
            {hasNoMission ? text('user_benefits_card_without_mission') : missionName}
          </AppText>
          <AppImage source={Images.icInfo} style={styles.stripIcon} tintColor={Colors.gray100} />
          <AppText style={styles.stripText}>{text('user_benefits_card_info_label')}</AppText>
        </PressArea>
        <View style={styles.body}>
          <MissionProgress barWidth={barWidth} level={level} missing={missing} />
          {!hasNoMission && (
            <View style={styles.pills}>
              <LevelBenefitsCard
                icon="icStickyNote"
                onPress={onReceiptsPress}
                title={text('user_benefits_card_receipts_history')}
              />
              <LevelBenefitsCard
                icon="icMyBenefits"
                onPress={openWallet}
                title={text('user_benefits_card_benefits_received')}
              />
            </View>
          )}
        </View>
        <PressArea onPress={navigateScan} style={styles.scan}>
          <AppImage source={Images.icScan} style={styles.scanIcon} tintColor={Colors.green80} />
          <AppText numberOfLines={1} style={styles.scanLabel}>
            {text('user_benefits_card_button_label')}
          </AppText>
          <AppImage source={Images.icArrowForward} style={styles.scanIcon} tintColor={Colors.green80} />
        </PressArea>
      </View>
    </View>
  );
});

/**
 * The middle texts of the strip and of the scan bar take the free width with flex 1, which pushes
 * what follows them to the right edge. The card hides its overflow so that the coloured strip and
 * bar keep to its rounded corners.
 */
const styles = StyleSheet.create({
  homeGreeting: { ...textStyles.sectionTitle, marginBottom: gaps.tight },
  greetings: { marginBottom: gaps.normal },
  greeting: { ...textStyles.lead, color: Colors.gray100 },
  title: { ...textStyles.heading, marginTop: 4 },
  subtitle: { ...textStyles.label, color: Colors.gray80 },
  card: {
    overflow: 'hidden',
    borderWidth: 1,
    borderColor: Colors.gray20,
    borderRadius: 16,
    backgroundColor: Colors.white1,
  },
  strip: {
    flexDirection: 'row',
    alignItems: 'center',
    height: 44,
    paddingHorizontal: gaps.normal,
    backgroundColor: Colors.gray10,
  },
  stripIcon: { width: 18, height: 18, marginRight: 6 },
  stripText: { ...textStyles.label, color: Colors.gray100 },
  mission: { ...fonts.lato.bold, flex: 1, marginRight: gaps.near },
  body: { padding: gaps.normal },
  pills: { flexDirection: 'row', justifyContent: 'space-between', gap: gaps.tight, marginTop: gaps.normal },
  scan: {
    flexDirection: 'row',
    alignItems: 'center',
    height: 48,
    paddingHorizontal: gaps.normal,
    backgroundColor: Colors.green20,
  },
  scanIcon: { width: 22, height: 22 },
  scanLabel: { ...textStyles.name, flex: 1, marginHorizontal: gaps.tight, color: Colors.green80 },
});

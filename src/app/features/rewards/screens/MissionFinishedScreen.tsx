/*
 * Congratulates the visitor on a finished mission and offers two ways on: to the rewards tab, or
 * to the rewards modal. It takes no params and reads no mission, so it looks the same whichever
 * mission was finished. Most texts go through a lookup with a second key, since not every centre's
 * config has the first.
 */
import { ScrollView, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { MainButton } from '@/components/buttons/MainButton';
import { AppImage } from '@/components/image/AppImage';
import { ScreenStatusBar } from '@/components/screen/ScreenStatusBar';
import { AppText } from '@/components/text/AppText';
import { Colors, ScreenColors } from '@/constants/Colors';
import { Images } from '@/constants/Images';
import { gaps, SIDE_MARGIN } from '@/constants/spacing';
import { textStyles } from '@/constants/textStyles';
import { showDealAndRewardsBaseModal } from '@/notices/baseModals';
import { useText } from '@/services/useText';
import { useAppDispatch } from '@/store/hooks';

import { Celebration } from '../components/Celebration';
import { leaveToRewardsTab } from '../store/leaveToRewardsTab';

/** Celebrates the last level of a mission. */
const MissionFinishedScreen = () => {
  const dispatch = useAppDispatch();
  // For 'second_button' the lookup below tries
  // deals_and_rewards_mission_finished_screen_second_button_label first and
  // cool_off_period_error_dialog_second_button_label next. It uses || and not ??, so an empty text
  // falls through as well.
  const text = useText();
  const { top, bottom } = useSafeAreaInsets();
  /** Centres that know no texts of this screen's own have them where the dialog for hasty requests has its. */
  const ownText = (name: string) =>
    text(`deals_and_rewards_mission_finished_screen_${name}_label`) ||
    text(`cool_off_period_error_dialog_${name}_label`);

  // The buttons stand outside the scroll view and stay in reach when a long description has to
  // scroll. The congratulation has a key of another feature and no second one to fall back on. The
  // second button only shows the modal and does not itself leave this screen.
  return (
    <View style={[styles.screen, { paddingTop: top, paddingBottom: bottom + gaps.normal }]}>
      <ScreenStatusBar />
      <ScrollView contentContainerStyle={styles.content}>
        <Celebration>
          <AppImage source={Images.icMilitaryTech} style={styles.medal} tintColor={Colors.green60} />
        </Celebration>
        <AppText style={styles.lead}>
          {text('smart_parking_register_data_success_screen_congratulations_label')}
        </AppText>
        <AppText accessibilityRole="header" style={styles.title}>
          {ownText('title')}
        </AppText>
        <AppText style={styles.description}>{ownText('description')}</AppText>
      </ScrollView>
      <View style={styles.buttons}>
        <MainButton label={ownText('button')} onPress={() => dispatch(leaveToRewardsTab())} />
        <MainButton
          label={ownText('second_button')}
          look="plain"
          onPress={() => dispatch(showDealAndRewardsBaseModal())}
        />
      </View>
    </View>
  );
};

export default MissionFinishedScreen;

/**
 * flexGrow lets the content fill the scroll view, so a short text is centred, while a long one
 * grows past it and scrolls. A fixed flex of 1 would hold the content to the visible height.
 */
const styles = StyleSheet.create({
  screen: { flex: 1, paddingHorizontal: SIDE_MARGIN, backgroundColor: ScreenColors.main },
  content: { flexGrow: 1, justifyContent: 'center', paddingVertical: gaps.wide },
  medal: { width: 120, height: 120 },
  lead: { ...textStyles.lead, marginTop: gaps.normal, textAlign: 'center' },
  title: { ...textStyles.title, marginTop: gaps.tight, textAlign: 'center' },
  description: { ...textStyles.lead, marginTop: gaps.normal, textAlign: 'center' },
  buttons: { gap: gaps.tight },
});

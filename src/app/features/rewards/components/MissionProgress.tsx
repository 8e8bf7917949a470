/*
 * Shows the level reached, the amount left to the next one and a bar, or stands in for them while
 * the missions load or after they failed. useMissionsState chooses between the three views, so the
 * numbers in the props reach the screen only in the state 'known'. The failure view can start the
 * request for the missions again. All three share one minimum height, which keeps the page from
 * jumping when the state changes.
 */
import { StyleSheet, View } from 'react-native';

import { TextLink } from '@/components/buttons/TextLink';
import { Loading } from '@/components/loading/Loading';
import { useEmptyTexts } from '@/components/placeholders/useEmptyTexts';
import { AppText } from '@/components/text/AppText';
import { Colors } from '@/constants/Colors';
import { fonts } from '@/constants/fonts';
import { loadingPlaceholderStyle } from '@/constants/sizes';
import { gaps } from '@/constants/spacing';
import { textStyles } from '@/constants/textStyles';
import { useText } from '@/services/useText';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { LoadingTypes } from '@/store/loading/loadingTypes';
import { UserSelectors } from '@/store/user/userSlice';

import { fetchUserAccumulators } from '../store/missionTasks';
import { useMissionsState } from './useMissionsState';

interface MissionProgressProps {
  /** Number of the level reached, "0" for none. */
  level: string;
  /** Euros that are left to spend up to the next level. */
  missing: string;
  /** Per cent of the way from this level to the next one. */
  barWidth: string;
}

/** How far the visitor has come; in the same room, that nobody knows. */
export const MissionProgress = ({ level, missing, barWidth }: MissionProgressProps) => {
  const text = useText();
  // Decides alone what is shown; the props are not examined, so the parent may pass placeholders
  // until the state is 'known'.
  const state = useMissionsState();

  // barWidth must be a bare number such as "40": it becomes 40 for screen readers and "40%" for
  // the bar. A percent sign or a decimal comma in it would give NaN. A value over 100 is cut off
  // by the track's hidden overflow.
  return (
    <View style={styles.space}>
      <Loading handleAndroidBackPress={false} show={state === 'waiting'} style={styles.loading} />
      {state === 'failed' && <Failure />}
      {state === 'known' && (
        <>
          <AppText style={styles.level}>{`${text('user_benefits_card_level_label')}${level}`}</AppText>
          <AppText style={styles.missing}>
            {text('user_benefits_card_missing')}
            <AppText style={styles.amount}>{`€${missing}`}</AppText>
            {text('user_benefits_card_missing_to_next_level')}
          </AppText>
          <View
            accessibilityLabel={`${text('user_benefits_card_level_label')}${level}`}
            accessibilityRole="progressbar"
            accessible
            aria-valuemax={100}
            aria-valuemin={0}
            aria-valuenow={Number(barWidth)}
            style={styles.track}
          >
            <View style={[styles.bar, { width: `${Number(barWidth)}%` }]} />
          </View>
        </>
      )}
    </View>
  );
};

/**
 * Takes the place of the numbers and uses the style of the level line for its message, so the
 * first line keeps its height.
 */
const Failure = () => {
  const text = useText();
  const dispatch = useAppDispatch();
  // Falls back to an empty string without a user or an email, and the retry then passes that on.
  const email = useAppSelector((state) => UserSelectors.user(state)?.email ?? '');
  // The title is preferred, and the description steps in only when the title is empty.
  const { title, description } = useEmptyTexts('notLoaded', {});
  const retryLabel = text('no_internet_placeholder_button');

  // Without a label there is no link, as it would be invisible but still there to press. The retry
  // runs under FETCH_USER_ACCUMULATORS, the loading type that MissionBox watches too, so its row
  // of levels shows the loading as well.
  return (
    <>
      <AppText style={styles.level}>{title || description}</AppText>
      {retryLabel !== '' && (
        <TextLink
          label={retryLabel}
          onPress={() => void dispatch(fetchUserAccumulators(email, LoadingTypes.FETCH_USER_ACCUMULATORS))}
          style={styles.retry}
        />
      )}
    </>
  );
};

/**
 * Goes into both the line height and the minimum height of the whole space, so that the two cannot
 * drift apart.
 */
const LEVEL_HEIGHT = 28;
const TRACK_HEIGHT = 6;

/**
 * The minimum height adds up the parts of the 'known' view: level line, margin of 4, one line of
 * label text, gap and track. Whoever changes a margin below must change this sum too.
 */
const styles = StyleSheet.create({
  space: { minHeight: LEVEL_HEIGHT + 4 + textStyles.label.lineHeight + gaps.near + TRACK_HEIGHT },
  loading: { ...loadingPlaceholderStyle, backgroundColor: Colors.white1 },
  level: { ...textStyles.heading, fontSize: 20, lineHeight: LEVEL_HEIGHT },
  missing: { ...textStyles.label, marginTop: 4 },
  amount: { ...fonts.lato.bold, color: Colors.gray100 },
  track: {
    overflow: 'hidden',
    height: TRACK_HEIGHT,
    marginTop: gaps.near,
    borderRadius: 3,
    backgroundColor: Colors.concrete,
  },
  bar: { height: TRACK_HEIGHT, borderRadius: 3, backgroundColor: Colors.malachite },
  retry: { marginTop: 4 },
});

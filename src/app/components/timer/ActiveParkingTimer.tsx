/*
 * Draws a time that is handed over as ready strings, as figures with captions and colons between
 * them. The same strings also make one sentence, which `SpokenAsOne` gives to a screen reader in
 * place of the separate parts. Nothing counts here: the figures change when the props do.
 */
import { memo } from 'react';
import { StyleSheet, View, type ColorValue } from 'react-native';

import { AppText } from '@/components/text/AppText';
import { SpokenAsOne } from '@/components/text/SpokenAsOne';
import { Colors } from '@/constants/Colors';
import { fonts } from '@/constants/fonts';
import { useText } from '@/services/useText';

interface ActiveParkingTimerProps {
  /** Left out together with its colon when not given. */
  hours?: string;
  /**
   * Digits, with or without a leading zero: they are drawn as they come, but go through `Number`
   * to be spoken.
   */
  minutes: string;
  seconds: string;
  /** Of figures, captions and colons. */
  color?: ColorValue;
}

/** Hours, minutes and seconds in large figures. */
export const ActiveParkingTimer = memo(function ActiveParkingTimer({
  hours,
  minutes,
  seconds,
  color,
}: ActiveParkingTimerProps) {
  const text = useText();
  // `Number` drops the leading zero, so '01', '05' and '09' are spoken as 1, 5 and 9. Missing
  // hours leave an undefined entry that the filter below removes, while '00' is a filled string
  // and is both spoken and drawn.
  const spoken = [
    hours && `${Number(hours)} ${text('smart_parking_active_parking_hours')}`,
    `${Number(minutes)} ${text('smart_parking_active_parking_minutes')}`,
    `${Number(seconds)} ${text('smart_parking_active_parking_seconds')}`,
  ];
  // The role given here replaces the one that `SpokenAsOne` would set in browsers, as it spreads
  // the remaining props last.
  return (
    <SpokenAsOne accessibilityRole="timer" label={spoken.filter(Boolean).join(', ')} style={styles.row}>
      {!!hours && (
        <>
          <Figure caption={text('smart_parking_active_parking_hours')} color={color} figure={hours} />
          <Colon color={color} />
        </>
      )}
      <Figure caption={text('smart_parking_active_parking_minutes')} color={color} figure={minutes} />
      <Colon color={color} />
      <Figure caption={text('smart_parking_active_parking_seconds')} color={color} figure={seconds} />
    </SpokenAsOne>
  );
});

/**
 * Without a colour the style sheet's own two stay, which differ between figure and caption.
 */
const Figure = ({ figure, caption, color }: { figure: string; caption: string; color?: ColorValue }) => (
  <View style={styles.block}>
    <AppText style={[styles.figure, color != null && { color }]}>{figure}</AppText>
    <AppText numberOfLines={1} style={[styles.caption, color != null && { color }]}>
      {caption}
    </AppText>
  </View>
);

const Colon = ({ color = Colors.gray100 }: { color?: ColorValue }) => (
  <View style={styles.colon}>
    <View style={[styles.dot, { backgroundColor: color }]} />
    <View style={[styles.dot, { backgroundColor: color }]} />
  </View>
);

/**
 * Shared by figure and colon, so that the dots are centred on the figure and not on figure and
 * caption together: 8 + 8 + 8 leaves 20 above and below.
 */
const figureHeight = 64;

const styles = StyleSheet.create({
  row: { flexDirection: 'row', justifyContent: 'center' },
  block: { alignItems: 'center', minWidth: 72 },
  figure: {
    ...fonts.oswald.bold,
    fontSize: 45,
    lineHeight: figureHeight,
    color: Colors.gray100,
    // Figures of one width, so that the row does not tremble while it counts.
    fontVariant: ['tabular-nums'],
  },
  caption: { ...fonts.lato.medium, fontSize: 12, color: Colors.gray50 },
  colon: { height: figureHeight, justifyContent: 'center', gap: 8, marginHorizontal: 12 },
  dot: { width: 8, height: 8 },
});

/*
 * Writes the names and signs that writeNames finds room for, each set upright on its point by
 * OnPlan. The fit is reckoned there with a line height of 1.2 and a gap of 2 below the sign, so
 * the styles here must keep to the same measures or text will outgrow its place.
 */
import { Image } from 'expo-image';
import { memo } from 'react';
import { StyleSheet, Text, View } from 'react-native';

import { Colors } from '@/constants/Colors';
import { fonts } from '@/constants/fonts';

import type { DrawnFloor } from './drawnVenue';
import type { Camera } from './mapCamera';
import { OnPlan } from './OnPlan';
import { signSize, writeNames } from './placeNames';

interface PlaceNamesProps {
  floor: DrawnFloor;
  view: Pick<Camera, 'scale' | 'turn'>;
  /**
   * Keyed by polygon id. Only the presence of a key counts here: it turns the name white, to be
   * read on the colour that FloorDrawing fills in.
   */
  colors: Record<string, string>;
}

/** The names and signs of a floor's places, as far as there is room for them. */
export const PlaceNames = memo(({ floor, view, colors }: PlaceNamesProps) =>
  writeNames(floor, view).map(({ polygon, at, lines, fontSize, sign }) => (
    <OnPlan key={polygon.id} at={at} view={view}>
      {sign && <Image accessibilityLabel="" source={sign} style={styles.sign} />}
      {lines.length > 0 && (
        <View style={styles.lines}>
          {lines.map((line) => (
            <Text
              key={line}
              allowFontScaling={false}
              numberOfLines={1}
              style={[
                styles.name,
                { fontSize, lineHeight: fontSize * 1.2 },
                polygon.id in colors && styles.nameOnColor,
              ]}
            >
              {line}
            </Text>
          ))}
        </View>
      )}
    </OnPlan>
  )),
);

const styles = StyleSheet.create({
  sign: { width: signSize, height: signSize, marginBottom: 2 },
  lines: { alignItems: 'center' },
  name: { ...fonts.lato.semiBold, color: Colors.gray90 },
  nameOnColor: { color: Colors.white1 },
});

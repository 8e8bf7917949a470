/*
 * Lays the pictures of the app out in wrapping walls with their names: icons, illustrations and
 * animations. The walls are built from the entries of the constants at the time of drawing, so a
 * picture added there with a fitting key turns up without a change here.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { LoopingAnimation } from '@/components/animation/LoopingAnimation';
import { AppImage } from '@/components/image/AppImage';
import { AppText } from '@/components/text/AppText';
import { Animations } from '@/constants/Animations';
import { BundledImages } from '@/constants/BundledImages';
import { Colors } from '@/constants/Colors';
import { type ImageKey, Images } from '@/constants/Images';

import type { Piece } from './piece';

/**
 * The prefix alone decides the wall: `icFilter` goes to the icons,
 * `imgBabyStrollerOnboardingPage1` to the illustrations, and a key with neither start appears on
 * no wall. `Object.keys` gives plain strings, hence the cast.
 */
const imagesOf = (kind: 'ic' | 'img') => (Object.keys(Images) as ImageKey[]).filter((key) => key.startsWith(kind));

/** Long names break before a capital. */
const Name = ({ children }: { children: string }) => (
  <AppText style={styles.name}>{children.replace(/(?=[A-Z])/g, '\u200B')}</AppText>
);

/**
 * The column is as wide as an illustration, 114, so a long name wraps beneath its picture instead
 * of pushing the neighbours apart.
 */
const Named = ({ name, children }: { name: string; children: ReactNode }) => (
  <View style={styles.picture}>
    {children}
    <Name>{name}</Name>
  </View>
);

const pieces: Piece[] = [
  {
    name: 'icons, small and large',
    // One source is drawn twice in the same tint, at 80 and at 24, to compare how it holds up when
    // small.
    draw: () => (
      <View style={styles.wall}>
        {imagesOf('ic').map((key) => (
          <View key={key} style={styles.icon}>
            <AppImage source={Images[key]} tintColor={Colors.maroonFlush} style={styles.large} />
            <View style={styles.beside}>
              <AppImage source={Images[key]} tintColor={Colors.maroonFlush} style={styles.small} />
              <Name>{key}</Name>
            </View>
          </View>
        ))}
      </View>
    ),
  },
  {
    name: 'illustrations',
    // React compares keys within each of the two arrays, so a name found in both causes no clash.
    draw: () => (
      <View style={styles.wall}>
        {imagesOf('img').map((key) => (
          <Named key={key} name={key}>
            <AppImage source={Images[key]} style={styles.illustration} />
          </Named>
        ))}
        {Object.entries(BundledImages).map(([name, source]) => (
          <Named key={name} name={name}>
            <AppImage source={source} style={[styles.illustration, styles.dark]} />
          </Named>
        ))}
      </View>
    ),
  },
  {
    name: 'animations',
    draw: () => (
      <View style={styles.wall}>
        {Object.entries(Animations).map(([name, source]) => (
          <Named key={name} name={name}>
            <LoopingAnimation source={source} style={styles.illustration} />
          </Named>
        ))}
      </View>
    ),
  },
];

export default pieces;

/**
 * Stands below `pieces`, which works because the styles are read when a piece is drawn, after the
 * module has run to its end.
 */
const styles = StyleSheet.create({
  wall: { flexDirection: 'row', flexWrap: 'wrap', columnGap: 8, rowGap: 16 },
  icon: { width: 175, flexDirection: 'row', alignItems: 'center', gap: 8 },
  beside: { flex: 1, gap: 6 },
  large: { width: 80, height: 80 },
  small: { width: 24, height: 24 },
  picture: { width: 114, gap: 4 },
  illustration: { width: 114, height: 114 },
  // These lie on dark cards.
  dark: { backgroundColor: Colors.gray100 },
  name: { fontSize: 10, lineHeight: 13, color: Colors.gray90 },
});

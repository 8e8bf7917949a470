import { StyleSheet, View } from 'react-native';

import { LoopingAnimation } from '@/components/animation/LoopingAnimation';
import { AppImage } from '@/components/image/AppImage';
import { AppText } from '@/components/text/AppText';
import { Animations } from '@/constants/Animations';
import { Colors } from '@/constants/Colors';
import { fonts } from '@/constants/fonts';
import { type ImageKey, Images } from '@/constants/Images';

import type { Piece } from './piece';

const faces = Object.entries(fonts).flatMap(([family, styles]) =>
  Object.entries(styles).map(([name, style]) => ({ name: `${family} ${name}`, style })),
);

const pieces: Piece[] = [
  {
    name: 'fonts',
    draw: () => faces.map(({ name, style }) => (
      <AppText key={name} style={[style, styles.face]}>{`Estação de sábado, 1234 € (${name})`}</AppText>
    )),
  },
  {
    name: 'animations',
    draw: () => (
      <View style={styles.wall}>
        {Object.entries(Animations).map(([name, source]) => (
          <LoopingAnimation key={name} source={source} style={styles.animation} />
        ))}
      </View>
    ),
  },
  {
    name: 'icons',
    draw: () => (
      <View style={styles.wall}>
        {(Object.keys(Images) as ImageKey[]).filter((key) => key.startsWith('ic')).map((key) => (
          <AppImage key={key} source={Images[key]} tintColor={Colors.maroonFlush} style={styles.icon} />
        ))}
      </View>
    ),
  },
];

export default pieces;

const styles = StyleSheet.create({
  face: { fontSize: 17, lineHeight: 26, color: Colors.gray100 },
  wall: { flexDirection: 'row', flexWrap: 'wrap', gap: 12 },
  animation: { width: 108, height: 108 },
  icon: { width: 24, height: 24 },
});

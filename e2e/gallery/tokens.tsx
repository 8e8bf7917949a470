import { StyleSheet, View } from 'react-native';

import { LoopingAnimation } from '@/components/animation/LoopingAnimation';
import { AppImage } from '@/components/image/AppImage';
import { AppText } from '@/components/text/AppText';
import { Animations } from '@/constants/Animations';
import { commonStyles } from '@/constants/banner';
import { BundledImages } from '@/constants/BundledImages';
import { Colors } from '@/constants/Colors';
import { fonts } from '@/constants/fonts';
import { type ImageKey, Images } from '@/constants/Images';
import { Shadows } from '@/constants/Shadows';

import type { Piece } from './piece';

const faces = Object.entries(fonts).flatMap(([family, styles]) =>
  Object.entries(styles).map(([name, style]) => ({ name: `${family} ${name}`, style })),
);

const imagesOf = (kind: 'ic' | 'img') => (Object.keys(Images) as ImageKey[]).filter((key) => key.startsWith(kind));

const pieces: Piece[] = [
  {
    name: 'fonts',
    draw: () =>
      faces.map(({ name, style }) => (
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
        {imagesOf('ic').map((key) => (
          <AppImage key={key} source={Images[key]} tintColor={Colors.maroonFlush} style={styles.icon} />
        ))}
      </View>
    ),
  },
  {
    name: 'illustrations',
    draw: () => (
      <View style={styles.wall}>
        {imagesOf('img').map((key) => (
          <AppImage key={key} source={Images[key]} style={styles.illustration} />
        ))}
        {Object.entries(BundledImages).map(([name, source]) => (
          <AppImage key={name} source={source} style={styles.illustration} />
        ))}
      </View>
    ),
  },
  {
    name: 'banner',
    draw: () => (
      <View style={[commonStyles.mainContainer, commonStyles.mainContainerShadow]}>
        <AppImage source={Images.icBabyStroller} style={commonStyles.icon} />
        <AppText numberOfLines={2} style={commonStyles.label}>
          Reserve um carrinho de bebé antes de chegar
        </AppText>
        <AppImage source={Images.icChevronRight} style={commonStyles.arrowIcon} />
      </View>
    ),
  },
  {
    name: 'shadows',
    draw: () => (
      <View style={styles.shadows}>
        {Object.entries(Shadows).map(([name, shadow]) => (
          <View key={name} style={[styles.shadow, shadow]}>
            <AppText>{name}</AppText>
          </View>
        ))}
      </View>
    ),
  },
  {
    name: 'colours',
    draw: () => (
      <View style={styles.colours}>
        {Object.entries(Colors).map(([name, backgroundColor]) => (
          <View key={name} style={[styles.colour, { backgroundColor }]} />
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
  illustration: { width: 80, height: 80 },
  shadows: { flexDirection: 'row', flexWrap: 'wrap', gap: 24, padding: 8 },
  shadow: { width: 48, height: 48, alignItems: 'center', justifyContent: 'center', backgroundColor: Colors.white1 },
  colours: { flexDirection: 'row', flexWrap: 'wrap' },
  colour: { width: 27, height: 27 },
});

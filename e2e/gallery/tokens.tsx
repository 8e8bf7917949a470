/*
 * Shows the design constants at work: fonts, the banner styles, shadows and colours. Apart from
 * the banner, the samples are made from the entries of the constants, so new ones join by
 * themselves.
 */
import { StyleSheet, View } from 'react-native';

import { AppImage } from '@/components/image/AppImage';
import { AppText } from '@/components/text/AppText';
import { commonStyles } from '@/constants/banner';
import { Colors } from '@/constants/Colors';
import { fonts } from '@/constants/fonts';
import { Images } from '@/constants/Images';
import { Shadows } from '@/constants/Shadows';

import type { Piece } from './piece';

/**
 * Flattens family and style into one list: `regular` within `lato` becomes `lato regular`. The
 * family in front keeps names apart that occur in several families. Inside the callback `styles`
 * means the family's styles, not the sheet below.
 */
const faces = Object.entries(fonts).flatMap(([family, styles]) =>
  Object.entries(styles).map(([name, style]) => ({ name: `${family} ${name}`, style })),
);

const pieces: Piece[] = [
  {
    name: 'fonts',
    // `styles.face` comes last, so size, line height and colour are equal throughout and the faces
    // can be compared. The sentence brings accents, figures and the euro sign.
    draw: () =>
      faces.map(({ name, style }) => (
        <AppText key={name} style={[style, styles.face]}>{`Estação de sábado, 1234 € (${name})`}</AppText>
      )),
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
    // Each value must be usable as a background by itself. Swatches follow the order of `Colors`.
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
  shadows: { flexDirection: 'row', flexWrap: 'wrap', gap: 24, padding: 8 },
  shadow: { width: 48, height: 48, alignItems: 'center', justifyContent: 'center', backgroundColor: Colors.white1 },
  colours: { flexDirection: 'row', flexWrap: 'wrap' },
  colour: { width: 27, height: 27 },
});

import { LinearGradient } from 'expo-linear-gradient';
import { Animated, StyleSheet } from 'react-native';

import { AppImage } from '@/components/image/AppImage';
import { Colors } from '@/constants/Colors';
import { IS_IOS } from '@/constants/platform';

import type { Movie } from '../services/movieRecords';

interface MovieDetailsHeaderImageProps {
  data: Pick<Movie, 'image'>;
  imageHeight: number;
  imageOpacity: Animated.AnimatedInterpolation<number>;
}

/** The poster behind the head of a film's page, darkening towards its foot. On Android its shade stays when it fades. */
export const MovieDetailsHeaderImage = ({ data, imageHeight, imageOpacity }: MovieDetailsHeaderImageProps) => {
  const shade = (
    <>
      <LinearGradient
        colors={[Colors.transparent, Colors.black]}
        locations={[0, 0.83]}
        style={StyleSheet.absoluteFill}
      />
      {/* Under the white words of the header, which would get lost on a bright poster. */}
      <LinearGradient colors={[Colors.mineShaft1_40Pct, Colors.transparent]} style={styles.top} />
    </>
  );
  return (
    <>
      <Animated.View style={[styles.box, { height: imageHeight, opacity: imageOpacity }]}>
        <AppImage source={data.image} fit="cover" priority="high" style={StyleSheet.absoluteFill} />
        {IS_IOS && shade}
      </Animated.View>
      {!IS_IOS && <Animated.View style={[styles.box, { height: imageHeight }]}>{shade}</Animated.View>}
    </>
  );
};

const styles = StyleSheet.create({
  top: { position: 'absolute', top: 0, left: 0, right: 0, height: 120 },
  box: { position: 'absolute', top: 0, left: 0, right: 0 },
});

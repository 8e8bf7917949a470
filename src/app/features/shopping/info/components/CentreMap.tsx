import { useEffect, useState } from 'react';
import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';

import { PressArea } from '@/components/buttons/PressArea';
import { Colors } from '@/constants/Colors';
import { ownWords } from '@/constants/ownWords';
import { StaticMap } from '@/platform/staticMap';
import { openMapLink } from '@/services/links';
import { ConfigSelectors } from '@/store/config/configSlice';
import { useAppSelector } from '@/store/hooks';

/** Opens the centre in the visitor's maps app; nothing where the centre has not said where it lies. */
export const useCentreOnMap = () => {
  const {
    latitude,
    longitude,
    map_search_query: query = '',
  } = useAppSelector(ConfigSelectors.shoppingConfig)?.position ?? {};
  if (latitude === undefined || longitude === undefined) return undefined;
  return { latitude, longitude, open: () => void openMapLink(latitude, longitude, query) };
};

/** By then the screen stands. */
const openingTime = 100;

interface CentreMapProps {
  style: StyleProp<ViewStyle>;
}

/** Where the centre lies. The map is heavy to draw, so it waits until the screen has opened. */
export const CentreMap = ({ style }: CentreMapProps) => {
  const centre = useCentreOnMap();
  const [hasOpened, setHasOpened] = useState(false);

  useEffect(() => {
    const timer = setTimeout(() => setHasOpened(true), openingTime);
    return () => clearTimeout(timer);
  }, []);

  return (
    <PressArea
      accessibilityLabel={ownWords.openMap}
      disabled={!centre}
      onPress={centre?.open}
      style={[styles.box, style]}
    >
      <View style={styles.map}>
        {hasOpened && centre && <StaticMap latitude={centre.latitude} longitude={centre.longitude} />}
      </View>
    </PressArea>
  );
};

const styles = StyleSheet.create({
  box: { overflow: 'hidden', backgroundColor: Colors.gray20 },
  map: { ...StyleSheet.absoluteFill, pointerEvents: 'none' },
});

/*
 * Shows a small map of one place and moves between three states. It begins as loading, with the
 * map already mounted under a loading layer. The map's load callback then reveals the bubble, or
 * its error callback replaces the map with a notice. A retry goes back to loading and starts again
 * with a new map.
 */
import { useState } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';

import { MainButton } from '@/components/buttons/MainButton';
import { Loading } from '@/components/loading/Loading';
import { NothingToShow } from '@/components/placeholders/NothingToShow';
import { AppText } from '@/components/text/AppText';
import { Colors } from '@/constants/Colors';
import { fonts } from '@/constants/fonts';
import { Images } from '@/constants/Images';
import { loadingPlaceholderStyle } from '@/constants/sizes';
import { MiMiniMap } from '@/platform/indoorMap/indoorMap';
import type { MapLocation, MiniMapProps } from '@/platform/indoorMap/mapRecords';
import { useShallowEqualAppSelector } from '@/store/hooks';

import { selectMapOptions } from '../services/mapOptions';

interface PlaceOnMapProps {
  /** The map's own id of the place, or the place itself. */
  placeId: string | MapLocation;
  /** Stands in the bubble that points at the place. */
  title?: string;
  buttonLabel: string;
  /** Mostly shows the place on the large map. */
  onPress: () => void;
  highlightColor?: string;
  focusOptions?: MiniMapProps['focusOptions'];
  style?: StyleProp<ViewStyle>;
}

/**
 * Kept outside the component so that the default is the same object at each render; a literal
 * among the parameters would reach the map as a new value every time.
 */
const usualFocus = { minZoom: 1, tilt: 1 };

/** A place among its neighbours, with a bubble that points at it and leads to the large map. */
export const PlaceOnMap = ({
  placeId,
  title,
  buttonLabel,
  onPress,
  highlightColor = '#0000FF',
  focusOptions = usualFocus,
  style,
}: PlaceOnMapProps) => {
  const options = useShallowEqualAppSelector(selectMapOptions);
  // One value for all three states, so the bubble and the loading layer cannot show together.
  const [state, setState] = useState<'loading' | 'shown' | 'failed'>('loading');

  // Leaving early takes the failed map off the screen. The retry therefore mounts a new one, which
  // loads from the start.
  if (state === 'failed') {
    return (
      <View style={[styles.map, style]}>
        <NothingToShow reason="notLoaded" onRetry={() => setState('loading')} />
      </View>
    );
  }
  // The map has to be present while it loads, because its own callbacks end that state. Around the
  // bubble, "box-none" lets touches through to the map.
  return (
    <View style={[styles.map, style]}>
      <MiMiniMap
        focusOptions={focusOptions}
        location={placeId}
        onLoad={() => setState('shown')}
        onMiniMapLoadError={() => setState('failed')}
        options={options}
        polygonHighlightColor={highlightColor}
        style={StyleSheet.absoluteFill}
      />
      {state === 'shown' && (
        <View pointerEvents="box-none" style={styles.calloutPlace}>
          <View style={styles.callout}>
            <AppText numberOfLines={2} style={styles.title}>
              {title}
            </AppText>
            <MainButton
              contentColor={Colors.gray100}
              iconAtEnd={Images.icDirections}
              isLow
              label={buttonLabel}
              look="outlined"
              onPress={onPress}
              style={styles.button}
            />
          </View>
          <View style={styles.pointer} />
        </View>
      )}
      <Loading
        animateShowing={false}
        handleAndroidBackPress={false}
        show={state === 'loading'}
        style={loadingPlaceholderStyle}
      />
    </View>
  );
};

/**
 * The map is 375 high, so its middle lies 187.5 above the foot, and the tip of the pointer at 210
 * ends 22.5 above that. Bubble and pointer take 125 + 10 = 135, which leaves 375 - 210 - 135 = 30
 * free at the top. A change to one of these heights needs the others checked. The pointer is a
 * view without content: its top border, between two transparent side borders, forms a triangle 18
 * wide and 10 high that points down.
 */
const styles = StyleSheet.create({
  map: { height: 375, overflow: 'hidden', borderRadius: 14, backgroundColor: Colors.gray10 },
  // The bubble ends above the place, which stands in the middle of the map.
  calloutPlace: { position: 'absolute', right: 0, bottom: 210, left: 0, alignItems: 'center' },
  callout: {
    width: 206,
    height: 125,
    justifyContent: 'space-between',
    padding: 16,
    borderRadius: 8,
    backgroundColor: Colors.balticSeaLight,
  },
  title: { ...fonts.lato.bold, fontSize: 15, lineHeight: 20, color: Colors.white1, textAlign: 'center' },
  button: { paddingHorizontal: 8 },
  pointer: {
    borderTopWidth: 10,
    borderRightWidth: 9,
    borderLeftWidth: 9,
    borderTopColor: Colors.balticSeaLight,
    borderRightColor: Colors.transparent,
    borderLeftColor: Colors.transparent,
  },
});

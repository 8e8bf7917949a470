/*
 * Lays out the whole map screen: the header with the search field, the map below it, and over the
 * map the pills, bottom bar, sheets, cards, search, loading and error views. One hook holds all
 * the state and actions; the screen only decides from them what is shown, what is out of reach and
 * which handler each part gets. The map view itself stays mounted under everything, and its
 * reports flow back into the hook, which in turn steers the view through the shared ref.
 */
import { useRef } from 'react';
import { StyleSheet, View } from 'react-native';

import { Loading } from '@/components/loading/Loading';
import { ScreenStatusBar } from '@/components/screen/ScreenStatusBar';
import { Colors, ScreenColors } from '@/constants/Colors';
import { loadingPlaceholderStyle } from '@/constants/sizes';
import { SIDE_MARGIN } from '@/constants/spacing';
import { navigateStoresList } from '@/navigation/navigate';
import { MiMapView } from '@/platform/indoorMap/indoorMap';
import type { MapController } from '@/platform/indoorMap/mapRecords';
import { unreachable } from '@/platform/unreachable';
import { useShallowEqualAppSelector } from '@/store/hooks';

import { HeaderBar } from '../components/HeaderBar';
import { MapErrorPlaceHolder } from '../components/MapErrorPlaceHolder';
import { SdkV4MapAmenityCard } from '../components/SdkV4MapAmenityCard';
import { SdkV4MapAmenitySheet } from '../components/SdkV4MapAmenitySheet';
import { SdkV4MapBottomBar } from '../components/SdkV4MapBottomBar';
import { SdkV4MapDirectionsSheet } from '../components/SdkV4MapDirectionsSheet';
import { SdkV4MapFloorSelectionButton } from '../components/SdkV4MapFloorSelectionButton';
import { SdkV4MapFloorSheet } from '../components/SdkV4MapFloorSheet';
import { SdkV4MapSearchView } from '../components/SdkV4MapSearchView';
import { SdkV4MapTenantCard } from '../components/SdkV4MapTenantCard';
import { SdkV4MapTenantSheet } from '../components/SdkV4MapTenantSheet';
import { useIndoorMap } from '../components/useIndoorMap';
import { selectMapViewOptions } from '../services/mapOptions';

/** The centre's indoor map: as a tab and as a screen of its own. */
const SdkV4Map = () => {
  const options = useShallowEqualAppSelector(selectMapViewOptions);
  // Filled by the map view and read by the hook. It is null until the view is mounted, and a
  // reload swaps in another view under the same ref, so the controller must be read from it at
  // each use and not kept.
  const mapView = useRef<MapController>(null);
  const map = useIndoorMap(mapView);
  const { maps, selectedLocation, sheets } = map;
  // Looks at every sheet in the record, so a sheet added there also hides the bottom bar without a
  // change here.
  const isAnySheetOpen = Object.values(sheets).some(Boolean);
  // Each kind of search is a non-empty string, so this agrees with the plain check of the same
  // value that shows the search view below.
  const isSearching = map.search !== undefined;
  // What lies under the search or another sheet can be seen at most; beside a way that is drawn, the map stays in use.
  const isSheetCovered = isSearching || sheets.floors;
  // Decides whether the pills and cards can be reached. With the directions open and only a start
  // chosen there is no way yet, so they are covered; once a way is found they are free again,
  // until a search or the floor sheet opens. The directions sheet gets the narrower value instead,
  // since it would otherwise count as covered by itself.
  const isMapCovered =
    isSheetCovered || sheets.amenities || sheets.tenants || (sheets.directions && map.directions === undefined);
  // The kind of search picks what a pressed result does: in a search for "start" it becomes the
  // start of the way. Each of the three also leaves the search, so the view closes without a
  // further call.
  const searchTargets = {
    place: map.selectSearchedLocation,
    start: map.setStartLocation,
    destination: map.setDestinationLocation,
  };

  // The bottom bar needs an empty map: no place, no sheet, no search. A selected place shows at
  // most one card, chosen by its type, and a place of another type shows none. The key on the map
  // view makes a reload mount a new one, and the key on the search view gives each kind of search
  // a view of its own. Loading ends when the map is ready or an error has come, so the wait and
  // the error are never shown together.
  return (
    <View style={styles.screen}>
      <ScreenStatusBar />
      <HeaderBar
        backgroundColor={ScreenColors.main}
        isSearching={isSearching}
        onBackPress={map.goBack}
        onSearchValuePress={map.showSearchView}
        searchInput={map.searchInput}
        setSearchInput={map.changeSearchInput}
      />
      <View style={styles.area}>
        <MiMapView
          key={map.mapKey}
          ref={mapView}
          {...map.reports}
          onNothingClicked={map.onNothingClicked}
          onPolygonClicked={({ polygon }) => map.selectPolygonAndLocation(polygon)}
          options={options}
          style={StyleSheet.absoluteFill}
        />
        <View style={styles.pills} pointerEvents="box-none" {...unreachable(isMapCovered)}>
          <SdkV4MapFloorSelectionButton
            onPress={() => map.openSheet('floors')}
            onStoresPress={() => navigateStoresList({ withBooking: false })}
            selectedMap={map.selectedMap}
          />
        </View>
        {!selectedLocation && !isAnySheetOpen && !isSearching && (
          <SdkV4MapBottomBar
            onAmenitiesPress={() => map.openSheet('amenities')}
            onCategoriesPress={() => map.openSheet('tenants')}
            onDirectionsPress={() => map.openSheet('directions')}
            style={styles.foot}
          />
        )}
        {sheets.floors && (
          <SdkV4MapFloorSheet
            maps={maps}
            onBackPress={() => map.closeSheet('floors')}
            onClosePress={() => map.closeSheet('floors')}
            onItemPress={map.changeMap}
            selectedMap={map.selectedMap}
            style={[styles.cover, styles.highest]}
          />
        )}
        {sheets.amenities && (
          <SdkV4MapAmenitySheet
            amenities={map.amenities}
            maps={maps}
            onBackPress={() => map.closeSheet('amenities')}
            onClosePress={() => map.closeSheet('amenities')}
            onItemPress={map.selectMapLocation}
            style={[styles.cover, styles.above]}
          />
        )}
        {(selectedLocation?.type === 'amenities' || selectedLocation?.type === 'parking') && (
          <View style={[styles.foot, styles.above]} {...unreachable(isMapCovered)}>
            <SdkV4MapAmenityCard
              amenity={selectedLocation}
              maps={maps}
              onBackPress={map.clearSelection}
              onDirectionsPress={map.onCardDirectionsPress}
            />
          </View>
        )}
        {sheets.tenants && (
          <SdkV4MapTenantSheet
            categories={map.categories}
            onBackPress={() => map.closeSheet('tenants')}
            onClosePress={() => map.closeSheet('tenants')}
            onItemPress={map.selectMapLocation}
            style={[styles.cover, styles.above]}
            tenants={map.tenants}
          />
        )}
        {selectedLocation?.type === 'tenant' && (
          <View style={[styles.foot, styles.above, styles.part]} {...unreachable(isMapCovered)}>
            <SdkV4MapTenantCard
              maps={maps}
              onBackPress={map.clearSelection}
              onDetailsPress={map.navigateTenantDetails}
              onDirectionsPress={map.onCardDirectionsPress}
              tenant={selectedLocation}
            />
          </View>
        )}
        {sheets.directions && (
          <SdkV4MapDirectionsSheet
            destinationLocationInput={map.destination?.name}
            isCovered={isSheetCovered}
            maps={maps}
            onBackPress={map.closeDirections}
            onClosePress={map.closeDirections}
            onDestinationLocationInputPress={() => map.openSearch('destination')}
            onStartLocationInputPress={() => map.openSearch('start')}
            onToggleAccessibleDirectionsPress={map.toggleAccessibleDirections}
            onToggleDirectionsPress={map.toggleDirectionsLocations}
            pathDrawnData={map.directions}
            showViewTextDirectionsButton={map.start !== undefined && map.destination !== undefined}
            startLocationInput={map.start?.name}
            style={[styles.cover, styles.above]}
            useAccessibleDirections={map.isAccessible}
          />
        )}
        {map.search && (
          <SdkV4MapSearchView
            key={map.search}
            maps={maps}
            onBackPress={map.leaveSearch}
            onItemPress={searchTargets[map.search]}
            searchResults={map.searchResults}
            style={[styles.cover, styles.above]}
            value={map.searchInput}
          />
        )}
        <Loading
          animateShowing={false}
          handleAndroidBackPress={false}
          show={!map.isReady && map.loadError === undefined}
          style={[loadingPlaceholderStyle, styles.loading]}
        />
        {map.loadError !== undefined && <MapErrorPlaceHolder onButtonPress={map.reloadMap} style={styles.cover} />}
      </View>
    </View>
  );
};

export default SdkV4Map;

/**
 * The foot has no top edge, so what stands in it grows upwards from the bottom. In an area 600
 * high, the store card may take 360 at most, and its description scrolls beyond that. Hiding the
 * overflow keeps anything that reaches past the area from showing over the header.
 */
const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: ScreenColors.main },
  area: { flex: 1, overflow: 'hidden' },
  // The levels: pills over the map and its error, sheets and cards over them, then the wait, the floors over all.
  // Android draws what has a shadow above all that stands beside it, so each card stands in a frame without one.
  pills: { position: 'absolute', top: SIDE_MARGIN, right: SIDE_MARGIN, left: SIDE_MARGIN, zIndex: 1 },
  foot: { position: 'absolute', right: 0, bottom: 0, left: 0 },
  // However much a store tells of itself, the map stays in view.
  part: { maxHeight: '60%' },
  cover: { ...StyleSheet.absoluteFill },
  above: { zIndex: 2 },
  loading: { zIndex: 3, backgroundColor: Colors.white1 },
  highest: { zIndex: 4 },
});

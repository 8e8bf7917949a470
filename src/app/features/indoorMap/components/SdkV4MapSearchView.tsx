/*
 * Fills its space with the search results, or with a placeholder when there are none. It does no
 * searching: the text and the results come from the caller, and the view picks what to show and
 * passes presses and Back on.
 */
import { FlatList, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';

import { AndroidBackHandlerWithNavigationListener } from '@/components/screen/AndroidBackHandlerWithNavigationListener';
import { NoResultsPlaceholder } from '@/components/placeholders/NoResultsPlaceholder';
import { Colors, ScreenColors } from '@/constants/Colors';
import type { MapFloor, MapLocation } from '@/platform/indoorMap/mapRecords';
import { useText } from '@/services/useText';

import { SdkV4MapSearchViewListItem } from './SdkV4MapSearchViewListItem';

interface SdkV4MapSearchViewProps {
  style?: StyleProp<ViewStyle>;
  /** The search text. */
  value: string;
  /**
   * Shown in the order given and keyed by id, so ids must not repeat. Only when it is empty does
   * `value` matter: with a text the placeholder says that nothing was found, without one it shows
   * the title for an empty input.
   */
  searchResults: MapLocation[];
  maps: MapFloor[];
  onBackPress: () => void;
  onItemPress: (location: MapLocation) => void;
}

/** Lies over the map while the visitor searches. */
export const SdkV4MapSearchView = ({
  style,
  value,
  searchResults,
  maps,
  onBackPress,
  onItemPress,
}: SdkV4MapSearchViewProps) => {
  const text = useText();
  // By the convention of React Native's back handling, true marks the press as dealt with, so that
  // it closes the search and does not go on to leave the screen.
  const goBack = () => {
    onBackPress();
    return true;
  };

  // `handled` lets the first tap on a result count while the keyboard is up; by default that tap
  // would only close the keyboard. Dragging the list puts the keyboard away.
  return (
    <View style={[styles.view, style]}>
      <AndroidBackHandlerWithNavigationListener onBackPress={goBack} />
      <View style={styles.band} />
      <FlatList
        contentContainerStyle={styles.list}
        data={searchResults}
        keyboardDismissMode="on-drag"
        keyboardShouldPersistTaps="handled"
        keyExtractor={({ id }) => id}
        ListEmptyComponent={
          value ? (
            <NoResultsPlaceholder
              description={text('general_list_empty_description_label')}
              style={styles.empty}
              title={text('general_list_empty_title_label')}
            />
          ) : (
            <NoResultsPlaceholder
              description=""
              style={styles.empty}
              title={text('global_search_screen_empty_input_label')}
            />
          )
        }
        renderItem={({ item }) => <SdkV4MapSearchViewListItem item={item} maps={maps} onItemPress={onItemPress} />}
      />
    </View>
  );
};

/**
 * `flexGrow` stretches the content to the list's height even without rows, which gives the
 * placeholder the whole space.
 */
const styles = StyleSheet.create({
  view: { flex: 1, backgroundColor: ScreenColors.main },
  band: { height: 40, borderBottomWidth: 1, borderBottomColor: Colors.gallery },
  list: { flexGrow: 1, paddingBottom: 20 },
  empty: { paddingHorizontal: 20 },
});

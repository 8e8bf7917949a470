/*
 * Shows one store: picture and logo, tags, description, contacts and its place on the map. The
 * route gives the id, useStorePage turns it into data, and StorePage picks one of three contents
 * for the same frame: loading, an error with a retry, or the page itself. When the details fail
 * but the directory knows the store, the page still shows logo and tags, with a message and a
 * retry in place of description and contacts.
 */
import { type ReactNode, useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { MainButton } from '@/components/buttons/MainButton';
import { TextLink } from '@/components/buttons/TextLink';
import { Loading } from '@/components/loading/Loading';
import { ErrorPlaceholder } from '@/components/placeholders/ErrorPlaceholder';
import { HeaderBar } from '@/components/screen/HeaderBar';
import { ScreenStatusBar } from '@/components/screen/ScreenStatusBar';
import { AppText } from '@/components/text/AppText';
import { Colors } from '@/constants/Colors';
import { Images } from '@/constants/Images';
import { ownWords } from '@/constants/ownWords';
import { loadingPlaceholderStyle } from '@/constants/sizes';
import { gaps, SIDE_MARGIN } from '@/constants/spacing';
import { textStyles } from '@/constants/textStyles';
import { PlaceOnMap } from '@/features/indoorMap/components/PlaceOnMap';
import { navigateMap } from '@/features/indoorMap/store/navigateMap';
import { useScreenParams } from '@/navigation/useScreenParams';
import { useText } from '@/services/useText';
import { useAppDispatch } from '@/store/hooks';
import { MapStateActionType } from '@/store/map/mapTypes';

import { StoreContacts } from '../components/StoreContacts';
import { StoreDetailsTagList } from '../components/StoreDetailsTagList';
import { StorePageHeader } from '../components/StorePageHeader';
import { useStorePage } from '../components/useStorePage';
import { findFeaturedImage, getStoreDescription, getStoreTags } from '../services/storeDetailsTexts';
import type { StoreDetails } from '../services/storeRecords';

/** Who opens another store from the map comes back to the open screen: it begins anew with that store. */
const StoreDetailsScreen = () => {
  const { id } = useScreenParams<'StoreDetails'>();
  // The key mounts a new StorePage for each id. Without it the hook would keep the answer of the
  // former store, since its effect does not run again for a changed id.
  return <StorePage id={id} key={id} />;
};

/** The page of one store. */
const StorePage = ({ id }: { id: string }) => {
  const text = useText();
  const dispatch = useAppDispatch();
  const { bottom } = useSafeAreaInsets();
  const { isLoading, details, knownStore, name, place, reload } = useStorePage(id);
  // Loading has its own return below, so the directory's record fills the page only once the
  // request for details has failed. The name in the header does not wait for that and may stand
  // there while the details load.
  const store = details ?? knownStore;
  // Shared by the map picture and the button under it, so both lead to the same place.
  const showOnMap = () => dispatch(navigateMap(id, MapStateActionType.SET_LOCATION));

  // A plain function and not a component: a component declared in here would be a new type at
  // every render, and its content would be mounted anew each time.
  const frame = (content: ReactNode) => (
    <View style={styles.screen}>
      <ScreenStatusBar backgroundColor={Colors.alabaster} />
      <HeaderBar
        backgroundColor={Colors.transparent}
        miniTitle={text('stores_list_screen_header_label')}
        title={name}
      />
      {content}
    </View>
  );

  // Has to come before the other cases. A store known from the directory would otherwise show the
  // message about missing details while they are still on their way.
  if (isLoading) {
    return frame(
      <View style={styles.whole}>
        <Loading animateShowing={false} handleAndroidBackPress={false} show style={loadingPlaceholderStyle} />
      </View>,
    );
  }
  // Neither the answer nor the directory has the store. The retry clears the answer, which leads
  // back to the loading case above.
  if (!store) {
    return frame(
      <ErrorPlaceholder
        buttonLabel={text('no_internet_placeholder_button')}
        description={text('generic_error_dialog_description_label')}
        onButtonPress={reload}
      />,
    );
  }
  // Logo and tags are taken from either record, while description and contacts need the details.
  // The map depends on the name alone, so it can appear below the message as well, and it may join
  // a page that is already open once the venue has answered.
  return frame(
    <ScrollView
      bounces={false}
      contentContainerStyle={{ paddingBottom: bottom + gaps.wide }}
      showsVerticalScrollIndicator={false}
    >
      <StorePageHeader featuredImage={details && findFeaturedImage(details)} logo={store.image} />
      <View style={styles.tags}>
        <StoreDetailsTagList data={getStoreTags(store.categories)} />
      </View>
      <View style={styles.thinRule} />
      {details ? (
        <>
          <StoreDescription description={details.description} />
          <View style={styles.thickRule} />
          <StoreContacts {...details} />
        </>
      ) : (
        <View style={styles.missing}>
          <AppText style={styles.missingText}>
            {text('store_details_screen_missing_label') || ownWords.storeIncomplete}
          </AppText>
          <MainButton isLow label={text('no_internet_placeholder_button')} look="outlined" onPress={reload} />
        </View>
      )}
      {place && (
        <View style={styles.map}>
          <PlaceOnMap
            buttonLabel={text('store_details_screen_locate_store_button')}
            onPress={showOnMap}
            placeId={place}
            title={name}
          />
          <MainButton
            iconAtEnd={Images.icDirections}
            isLow
            label={ownWords.seeStoreOnMap}
            onPress={showOnMap}
            style={styles.button}
          />
        </View>
      )}
    </ScrollView>,
  );
};

/** A long text is cut until the visitor wants to read on. */
const StoreDescription = ({ description }: Pick<StoreDetails, 'description'>) => {
  const text = useText();
  // One flag chooses both the text and the label of the link, so the two cannot disagree. It lives
  // with this part of the page, which a reload takes away, so the text is cut again afterwards.
  const [isExpanded, setExpanded] = useState(false);
  return (
    <View style={styles.description}>
      <AppText style={textStyles.body}>{getStoreDescription(description, isExpanded)}</AppText>
      <TextLink
        label={text(
          isExpanded
            ? 'deals_and_rewards_promotion_details_see_less_label'
            : 'deals_and_rewards_promotion_details_see_more_label',
        )}
        onPress={() => setExpanded(!isExpanded)}
        style={styles.more}
      />
    </View>
  );
};

export default StoreDetailsScreen;

/**
 * The logo hangs 48 / 2 = 24 below the header picture, over the top of the tags. Their upper
 * padding of 45 leaves 45 - 24 = 21 free under it; a larger logo needs more.
 */
const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: Colors.alabaster },
  whole: { flex: 1 },
  tags: { paddingTop: 45, paddingBottom: gaps.normal },
  thinRule: { height: 1, backgroundColor: Colors.gray20 },
  thickRule: { height: 5, backgroundColor: Colors.gray20 },
  description: { alignItems: 'flex-start', padding: SIDE_MARGIN },
  more: { marginTop: gaps.tight },
  missing: { gap: gaps.normal, padding: SIDE_MARGIN },
  missingText: { ...textStyles.body, textAlign: 'center' },
  map: { marginTop: gaps.wide },
  button: { marginTop: gaps.normal, marginHorizontal: SIDE_MARGIN },
});

/*
 * Shows a list of shopping services handed over in the navigation params and opens a bottom sheet
 * about the one that is tapped. A row whose service has a place on the map gets a second button,
 * which dispatches the map task and leaves the sheet alone. The sheet depends on two states, the
 * chosen service and a visibility flag: open sets both, closing resets just the flag. The screen
 * fetches nothing itself, so without services in the params it shows the empty placeholder.
 */
import { useState } from 'react';
import { FlatList, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { PressArea } from '@/components/buttons/PressArea';
import { AppImage } from '@/components/image/AppImage';
import { ImageOrSvg } from '@/components/image/ImageOrSvg';
import { NothingToShow } from '@/components/placeholders/NothingToShow';
import { HeaderBar } from '@/components/screen/HeaderBar';
import { ScreenStatusBar } from '@/components/screen/ScreenStatusBar';
import { BottomSheet } from '@/components/sheet/BottomSheet';
import { AppText } from '@/components/text/AppText';
import { Colors, ScreenColors } from '@/constants/Colors';
import { Images } from '@/constants/Images';
import { textStyles } from '@/constants/textStyles';
import { runFeatureTask } from '@/navigation/featureTasks';
import { useScreenParams } from '@/navigation/useScreenParams';
import { useText } from '@/services/useText';
import { useAppDispatch } from '@/store/hooks';
import { MapStateActionType } from '@/store/map/mapTypes';
import type { ShoppingService } from '@/store/shopping/shoppingRecords';

import { OtherServicesBaseModal } from '../components/OtherServicesBaseModal';

/** Services that need no booking, such as where to find the lost and found. */
const OtherShoppingServicesListScreen = () => {
  // The default stands in when the param is undefined, so FlatList gets an empty array and renders
  // ListEmptyComponent. The list style has flexGrow 1, which lets that placeholder use the full
  // height.
  const { otherServicesData = [] } = useScreenParams<'OtherShoppingServicesList'>();
  const dispatch = useAppDispatch();
  const text = useText();
  const { bottom } = useSafeAreaInsets();
  // Undefined until the first tap, and the sheet has no content until then. Later it keeps the
  // last tapped service, even while the sheet is closed.
  const [item, setItem] = useState<ShoppingService>();
  // Kept apart from item because the two change at different times: hiding the sheet by clearing
  // item would empty it at once, in the middle of its closing animation.
  const [isVisible, setVisible] = useState(false);

  // Both updates come from one press, so the sheet becomes visible with the new service in it and
  // not with the one shown before.
  const open = (service: ShoppingService) => {
    setItem(service);
    setVisible(true);
  };
  // The service stays while the sheet slides away.
  const closeModal = () => setVisible(false);

  return (
    <View style={styles.screen}>
      <ScreenStatusBar />
      <HeaderBar
        backgroundColor={ScreenColors.main}
        miniTitle={text('other_shopping_services_screen_header_bar_mini_title_label')}
        title={text('other_shopping_services_screen_header_bar_label')}
      />
      <FlatList
        bounces={false}
        contentContainerStyle={[styles.list, { paddingBottom: bottom + 20 }]}
        data={otherServicesData}
        keyExtractor={({ id }) => String(id)}
        ListEmptyComponent={<NothingToShow reason="nothingThere" />}
        renderItem={({ item: service }) => {
          // The first info with a non-empty location id decides where the directions button leads,
          // and further places of the same service are ignored here. With ids undefined, 'a' and
          // 'b' it is 'a'. When no info has one, place is undefined, the button is left out and
          // the row gets its own right padding instead.
          const place = service.additionalInfos.find(({ mappedinLocationId }) => mappedinLocationId);
          return (
            <View style={[styles.row, !place && styles.rowWithoutPlace]}>
              <PressArea onPress={() => open(service)} style={styles.service}>
                <View style={styles.iconBox}>
                  <ImageOrSvg
                    imageStyle={styles.icon}
                    svgHeight={20}
                    svgWidth={20}
                    tintColor={Colors.gray100}
                    url={service.icon}
                  />
                </View>
                <AppText style={styles.title}>{service.title}</AppText>
              </PressArea>
              {place && (
                <PressArea
                  accessibilityLabel={`${text('other_shopping_services_modal_directions_label')}: ${service.title}`}
                  onPress={() =>
                    void dispatch(
                      runFeatureTask('navigateMap', place.mappedinLocationId, MapStateActionType.SET_LOCATION),
                    )
                  }
                  style={styles.directions}
                >
                  <AppImage source={Images.icDirections} style={styles.icon} tintColor={Colors.gray100} />
                </PressArea>
              )}
            </View>
          );
        }}
        showsVerticalScrollIndicator={false}
      />
      <BottomSheet isVisible={isVisible} onClosePress={closeModal} title="">
        {item && <OtherServicesBaseModal closeModal={closeModal} item={item} />}
      </BottomSheet>
    </View>
  );
};

/**
 * The text part takes the width that the 56 wide directions button leaves. Without that button the
 * title would run up to the border, which is why rowWithoutPlace adds 12 on the right, the same as
 * the padding on the left. The hidden overflow keeps both press areas inside the rounded corners.
 */
const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: ScreenColors.main },
  list: { flexGrow: 1, gap: 12, paddingTop: 20, paddingHorizontal: 20 },
  row: {
    flexDirection: 'row',
    minHeight: 58,
    borderWidth: 1,
    borderColor: Colors.gray20,
    borderRadius: 12,
    overflow: 'hidden',
  },
  rowWithoutPlace: { paddingRight: 12 },
  service: { flex: 1, flexDirection: 'row', alignItems: 'center', gap: 12, paddingVertical: 12, paddingLeft: 12 },
  iconBox: {
    width: 34,
    height: 34,
    borderRadius: 8,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: Colors.gray10,
  },
  icon: { width: 20, height: 20 },
  title: { ...textStyles.row, flex: 1 },
  directions: { width: 56, alignItems: 'center', justifyContent: 'center' },
});

export default OtherShoppingServicesListScreen;

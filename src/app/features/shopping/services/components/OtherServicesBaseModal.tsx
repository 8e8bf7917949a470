/*
 * Shows one service in a scrolling panel: icon, title, description, and buttons made from its
 * additional infos. The infos are sorted by type: phones become call buttons, places lead to the
 * indoor map, and the first link gets a button at the end. Going to the map or calling also closes
 * the modal, while opening the link leaves it there.
 */
import { memo } from 'react';
import { Dimensions, ScrollView, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { MainButton } from '@/components/buttons/MainButton';
import { PressArea } from '@/components/buttons/PressArea';
import { AppImage } from '@/components/image/AppImage';
import { ImageOrSvg } from '@/components/image/ImageOrSvg';
import { AppText } from '@/components/text/AppText';
import { Colors, ScreenColors } from '@/constants/Colors';
import { Images } from '@/constants/Images';
import { textStyles } from '@/constants/textStyles';
import { runFeatureTask } from '@/navigation/featureTasks';
import { openLink, openPhoneLink } from '@/services/links';
import { useText } from '@/services/useText';
import { useAppDispatch } from '@/store/hooks';
import { MapStateActionType } from '@/store/map/mapTypes';
import type { ShoppingService, ShoppingServiceAdditionalInfo } from '@/store/shopping/shoppingRecords';

import { isPlace } from '../additionalInfos';

interface OtherServicesBaseModalProps {
  item: ShoppingService;
  /**
   * The component holds no visibility of its own; it can only ask its owner to close it.
   */
  closeModal: () => void;
}

/** What a service is, and the ways to it. */
export const OtherServicesBaseModal = memo(function OtherServicesBaseModal({
  item: { icon, title, description, additionalInfos },
  closeModal,
}: OtherServicesBaseModalProps) {
  const dispatch = useAppDispatch();
  const text = useText();
  const { bottom } = useSafeAreaInsets();
  // Their number decides the layout. A single place becomes a directions button beside the phones;
  // two or more get a list with their labels below the description, as equal buttons could not be
  // told apart. The two tests, exactly one and more than one, exclude each other, so no place
  // shows twice.
  const places = additionalInfos.filter(isPlace);
  // Only the first link counts. Without one this is undefined and the button at the end is left
  // out.
  const link = additionalInfos.find(({ type }) => type === 'link');

  // The task is not awaited: the modal closes at once and does not wait for the map.
  const showOnMap = ({ mappedinLocationId }: ShoppingServiceAdditionalInfo) => {
    void dispatch(runFeatureTask('navigateMap', mappedinLocationId, MapStateActionType.SET_LOCATION));
    closeModal();
  };
  // The number is optional, so it is checked before the link opens; the modal closes in either
  // case.
  const call = ({ phone }: ShoppingServiceAdditionalInfo) => {
    if (phone) void openPhoneLink(phone);
    closeModal();
  };
  // Keeps the order of the record. A phone, a store and a link give two buttons here, call and
  // directions. A phone, a store and a location give the call button alone, as the two places go
  // to the list.
  const actions = additionalInfos.filter((info) => info.type === 'phone' || (isPlace(info) && places.length === 1));

  // The room for the safe area is padding of the scrolled content, not of the panel: content may
  // pass behind the inset while it scrolls, yet its end comes to rest above it.
  return (
    <ScrollView bounces={false} contentContainerStyle={{ paddingBottom: bottom + 20 }} style={styles.panel}>
      <View style={styles.head}>
        <View style={styles.iconBox}>
          <ImageOrSvg imageStyle={styles.icon} svgHeight={32} svgWidth={32} tintColor={Colors.gray100} url={icon} />
        </View>
        <AppText accessibilityRole="header" ellipsizeMode="tail" numberOfLines={2} style={styles.title}>
          {title}
        </AppText>
      </View>
      {actions.length > 0 && (
        <View style={styles.actions}>
          {actions.map((info, index) =>
            info.type === 'phone' ? (
              <MainButton
                contentColor={Colors.gray80}
                icon={Images.icPhone}
                isLow
                key={index}
                label={text('other_shopping_services_modal_call_label')}
                look="outlined"
                onPress={() => call(info)}
                style={styles.action}
              />
            ) : (
              <MainButton
                icon={Images.icDirections}
                isLow
                key={index}
                label={text('other_shopping_services_modal_directions_label')}
                onPress={() => showOnMap(info)}
                style={styles.action}
              />
            ),
          )}
        </View>
      )}
      {!!description && <AppText style={styles.description}>{description}</AppText>}
      {places.length > 1 && (
        <View style={styles.places}>
          {places.map((place, index) => (
            <PressArea key={index} onPress={() => showOnMap(place)} style={styles.place}>
              <View style={styles.placeIcon}>
                <AppImage source={Images.icInfo} style={styles.smallIcon} tintColor={Colors.gray100} />
              </View>
              <AppText style={styles.placeLabel}>{place.label}</AppText>
              <AppImage source={Images.icDirections} style={styles.smallIcon} tintColor={Colors.gray100} />
            </PressArea>
          ))}
        </View>
      )}
      {link && (
        <MainButton
          label={link.label}
          look="outlined"
          onPress={() => link.url && void openLink(link.url)}
          style={styles.link}
        />
      )}
    </ScrollView>
  );
});

/**
 * A short text leaves the panel as low as its content, since it may not grow; a long one scrolls
 * from 80 percent of the window's height on, which is 640 of 800. That height is read once, when
 * the module loads, so turning the device later does not change the limit.
 */
const styles = StyleSheet.create({
  panel: {
    flexGrow: 0,
    maxHeight: Dimensions.get('window').height * 0.8,
    paddingTop: 20,
    paddingHorizontal: 20,
    backgroundColor: ScreenColors.main,
  },
  head: { flexDirection: 'row', alignItems: 'center', gap: 16 },
  iconBox: {
    width: 60,
    height: 60,
    borderRadius: 12,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: Colors.gray10,
  },
  icon: { width: 32, height: 32 },
  title: { ...textStyles.heading, flex: 1, lineHeight: 30 },
  actions: { flexDirection: 'row', gap: 12, marginTop: 20 },
  action: { flex: 1, paddingHorizontal: 8 },
  description: { ...textStyles.lead, marginTop: 20 },
  places: { gap: 8, marginTop: 20 },
  place: { flexDirection: 'row', alignItems: 'center', gap: 12, paddingRight: 12 },
  placeIcon: {
    width: 48,
    height: 48,
    borderRadius: 4,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: Colors.gray10,
  },
  smallIcon: { width: 20, height: 20 },
  placeLabel: { ...textStyles.row, flex: 1 },
  link: { marginTop: 24 },
});

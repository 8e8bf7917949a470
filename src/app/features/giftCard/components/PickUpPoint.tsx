import type { ReactNode } from 'react';
import { type ImageRequireSource, StyleSheet, View } from 'react-native';

import { PressArea } from '@/components/buttons/PressArea';
import { AppImage } from '@/components/image/AppImage';
import { AppText } from '@/components/text/AppText';
import { Colors } from '@/constants/Colors';
import { Images } from '@/constants/Images';
import { gaps } from '@/constants/spacing';
import { textStyles } from '@/constants/textStyles';
import { PlaceOnMap } from '@/features/indoorMap/components/PlaceOnMap';
import { navigateMap } from '@/features/indoorMap/store/navigateMap';
import { useCentreOnMap } from '@/features/shopping/info/components/CentreMap';
import { openPhoneLink } from '@/services/links';
import { useText } from '@/services/useText';
import { ConfigSelectors } from '@/store/config/configSlice';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { MapStateActionType } from '@/store/map/mapTypes';
import { ShoppingSelectors } from '@/store/shopping/shoppingSlice';

const texts = 'gift_card_shipping_methods_screen';
const mapFocus = { minZoom: 50 };

interface InfoRowProps {
  icon: ImageRequireSource;
  onPress?: () => void;
  children: ReactNode;
}

const InfoRow = ({ icon, onPress, children }: InfoRowProps) => {
  const content = (
    <>
      <AppImage source={icon} style={styles.icon} tintColor={Colors.gray90} />
      <View style={styles.rowTexts}>{children}</View>
      {onPress && <AppImage source={Images.icArrowNext} style={styles.icon} tintColor={Colors.gray80} />}
    </>
  );
  return onPress ? (
    <PressArea onPress={onPress} style={styles.row}>
      {content}
    </PressArea>
  ) : (
    <View style={styles.row}>{content}</View>
  );
};

/** Where in the centre the cards wait, and when. */
export const PickUpPoint = () => {
  const dispatch = useAppDispatch();
  const text = useText();
  const info = useAppSelector(ShoppingSelectors.info);
  const centre = useCentreOnMap();
  const placeId = useAppSelector(ConfigSelectors.giftCardConfig)?.mappedinId ?? '';
  const contactTitle = text('contacts_screen_contact_info_title');
  const phone = info?.contactsList?.find(({ title }) => title?.toLocaleLowerCase() === contactTitle)
    ?.contactEntries?.[0]?.value;
  const hours = info?.centerHoursList?.[0];

  return (
    <View>
      <AppText accessibilityRole="header" style={textStyles.heading}>
        {text(`${texts}_center_title_label`)}
      </AppText>
      <AppText style={textStyles.lead}>{text(`${texts}_center_subtitle_label`)}</AppText>
      <View style={styles.rows}>
        <InfoRow icon={Images.icMap} onPress={centre?.open}>
          <AppText style={textStyles.row}>{text(`${texts}_center_shopping_label`)}</AppText>
          {!!info?.mapLocation && <AppText style={textStyles.caption}>{info.mapLocation}</AppText>}
        </InfoRow>
        <View style={styles.line} />
        {!!phone && (
          <>
            <InfoRow icon={Images.icPhone} onPress={() => void openPhoneLink(phone)}>
              <AppText style={textStyles.row}>{phone}</AppText>
            </InfoRow>
            <View style={styles.line} />
          </>
        )}
        {!!hours && (
          <>
            <InfoRow icon={Images.icHour}>
              <AppText style={textStyles.row}>{hours}</AppText>
            </InfoRow>
            <View style={styles.line} />
          </>
        )}
      </View>
      {!!placeId && (
        <PlaceOnMap
          buttonLabel={text('store_details_screen_locate_store_button')}
          focusOptions={mapFocus}
          highlightColor={Colors.red}
          onPress={() => dispatch(navigateMap(placeId, MapStateActionType.SET_LOCATION))}
          placeId={placeId}
          title={text(`${texts}_center_map_location_label`)}
        />
      )}
    </View>
  );
};

const styles = StyleSheet.create({
  rows: { marginVertical: gaps.normal },
  row: { minHeight: 60, flexDirection: 'row', alignItems: 'center', gap: gaps.near },
  rowTexts: { flex: 1, gap: 2 },
  icon: { width: 20, height: 20 },
  line: { height: 1, backgroundColor: Colors.gray20 },
});

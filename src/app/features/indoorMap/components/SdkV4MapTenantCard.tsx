/*
 * Draws the card of one selected store: picture, name, first category, positions and opening state
 * at the top, then a sideways row of buttons, then the description in a scroller of its own. It
 * keeps no state itself; what it shows is worked out on each render from the store's record, the
 * floors, the current time and the translated texts. Back, directions and details go to the parent
 * through optional callbacks, while phone and web addresses are opened from here. A missing number
 * or address simply leaves out its button.
 */
import { ScrollView, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';

import { AppText } from '@/components/text/AppText';
import { Colors } from '@/constants/Colors';
import { fonts } from '@/constants/fonts';
import { Images } from '@/constants/Images';
import { ownWords } from '@/constants/ownWords';
import { gaps, SIDE_MARGIN } from '@/constants/spacing';
import type { MapFloor, MapLocation } from '@/platform/indoorMap/mapRecords';
import { hasMouse } from '@/platform/mouse';
import { openLink, openPhoneLink } from '@/services/links';
import { useNow } from '@/services/useNow';
import { useText } from '@/services/useText';

import { getSdkV4MapLocationPositions, getSdkV4MapTenantOpeningHoursInfo } from '../services/mapLocationInfo';
import { mapCardStyles as cardStyles } from './mapCardStyles';
import { renderSdkV4MapTenantImage } from './mapLocationImages';
import { SdkV4MapBaseCard } from './SdkV4MapBaseCard';
import { SdkV4MapBaseCardButton } from './SdkV4MapBaseCardButton';

interface SdkV4MapTenantCardProps {
  style?: StyleProp<ViewStyle>;
  tenant: MapLocation;
  maps: MapFloor[];
  onBackPress?: () => void;
  onDirectionsPress?: (tenant: MapLocation) => void;
  onDetailsPress?: (tenant: MapLocation) => void;
}

/**
 * An address of nothing but spaces counts as none and the press has no effect; any other is passed
 * on as it stands, with its outer spaces.
 */
const openAddress = (address: string) => {
  if (address.trim()) void openLink(address);
};

/** A store that is selected on the map, with the ways to it and to what it tells of itself. */
export const SdkV4MapTenantCard = ({
  style,
  tenant,
  maps,
  onBackPress,
  onDirectionsPress,
  onDetailsPress,
}: SdkV4MapTenantCardProps) => {
  const text = useText();
  const now = useNow();
  // Kept in a variable because it is used twice: it goes into the helper as the wording for an
  // open store, and the result is compared with it to pick the colour. Both must be the same
  // string, or an open store would lose its green; every other result stays pink.
  const openText = text('map_screen_open_now_label');
  const hours = getSdkV4MapTenantOpeningHoursInfo(openText, text('map_screen_closed_label'), tenant, now);
  // Being a constant, it stays narrowed to a string inside the press handler once the button's
  // condition has been checked. Undefined and an empty string both mean no phone button.
  const phone = tenant.phone?.number;
  // The empty object stands in for a store without social data, so that all three become undefined
  // instead of the destructuring throwing.
  const { website, facebook, instagram } = tenant.social ?? {};
  // The order here is the order of the buttons, and the label is also the React key, so no two
  // entries may share one. With a website and an Instagram address but no Facebook one, two
  // buttons follow the phone.
  const links = [
    { label: 'Website', icon: Images.icWebsite, address: website },
    { label: 'Facebook', icon: Images.icFacebook, address: facebook },
    { label: 'Instagram', icon: Images.icInstagram, address: instagram },
  ];

  return (
    <SdkV4MapBaseCard style={[cardStyles.card, style]} onBackPress={onBackPress}>
      <View style={cardStyles.row}>
        {renderSdkV4MapTenantImage(tenant)}
        <View style={cardStyles.texts}>
          <AppText numberOfLines={1} style={cardStyles.name}>
            {tenant.name}
          </AppText>
          <View style={styles.infoLine}>
            <AppText numberOfLines={1} style={cardStyles.info}>
              {tenant.categories?.[0]?.name}
            </AppText>
            <View style={styles.dot} />
            <AppText numberOfLines={1} style={cardStyles.info}>
              {getSdkV4MapLocationPositions(text('map_screen_locations_label'), tenant, maps)}
            </AppText>
          </View>
          <AppText style={[styles.hours, hours === openText && styles.open]}>{hours}</AppText>
        </View>
      </View>
      <ScrollView
        horizontal
        bounces={false}
        contentContainerStyle={styles.buttons}
        showsHorizontalScrollIndicator={hasMouse}
        style={styles.buttonRow}
      >
        <SdkV4MapBaseCardButton
          icon={Images.icDirections}
          label={text('map_screen_directions_button')}
          onPress={() => onDirectionsPress?.(tenant)}
          type="normal"
        />
        <SdkV4MapBaseCardButton
          icon={Images.icInfo}
          label={text('map_screen_details_button')}
          onPress={() => onDetailsPress?.(tenant)}
          type="action"
        />
        {phone ? (
          <SdkV4MapBaseCardButton
            icon={Images.icPhone}
            label={ownWords.call}
            onPress={() => void openPhoneLink(phone)}
            type="action"
          />
        ) : null}
        {links.map(({ label, icon, address }) =>
          address ? (
            <SdkV4MapBaseCardButton
              key={label}
              icon={icon}
              label={label}
              onPress={() => openAddress(address)}
              type="action"
            />
          ) : null,
        )}
      </ScrollView>
      <View style={cardStyles.rule} />
      <ScrollView bounces={false} style={styles.descriptionArea}>
        <AppText style={styles.description}>{tenant.description}</AppText>
      </ScrollView>
      <View style={[cardStyles.rule, styles.lastRule]} />
    </SdkV4MapBaseCard>
  );
};

/**
 * A ScrollView grows by default. Both are kept from it here: the button row holds its height,
 * while the description takes only what its text needs and may shrink and scroll when the card's
 * height is limited.
 */
const styles = StyleSheet.create({
  infoLine: { flexDirection: 'row', alignItems: 'center', gap: 6 },
  dot: { width: 4, height: 4, borderRadius: 2, backgroundColor: Colors.gray50 },
  hours: { ...fonts.lato.semiBold, fontSize: 13, lineHeight: 18, color: Colors.pink60 },
  open: { color: Colors.green70 },
  buttonRow: { flexGrow: 0, flexShrink: 0, marginTop: gaps.near },
  buttons: { gap: gaps.tight, paddingHorizontal: SIDE_MARGIN },
  descriptionArea: { flexGrow: 0 },
  description: {
    ...fonts.lato.regular,
    fontSize: 12,
    lineHeight: 17,
    color: Colors.gray60,
    paddingVertical: gaps.near,
    paddingHorizontal: SIDE_MARGIN,
  },
  lastRule: { marginTop: 0 },
});

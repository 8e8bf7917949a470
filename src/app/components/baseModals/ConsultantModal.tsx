/*
 * Shows who a consultant is and offers a booking, with everything taken from the notice props. It
 * keeps no state and dispatches nothing: the button only calls onBookingPress, and does nothing if
 * none was given.
 */
import { StyleSheet, View } from 'react-native';

import { AppImage } from '@/components/image/AppImage';
import { useNoticeProps } from '@/components/overlay/useNoticeProps';
import { AppText } from '@/components/text/AppText';
import { Colors } from '@/constants/Colors';
import { textStyles } from '@/constants/textStyles';
import type { ConsultantModalProps } from '@/notices/baseModalProps';
import { useText } from '@/services/useText';

import { PanelButton } from './PanelButton';
import { PanelContent } from './PanelContent';
import { panelStyles } from './panelStyles';

/** The card of one consultant; the booking button leaves closing and going on to its caller. */
export const ConsultantModal = () => {
  const text = useText();
  // The name comes from item, while the type, bio and slogan come from consultant; if either is
  // missing, its texts are simply empty.
  const { item, consultant, image, onBookingPress } = useNoticeProps<ConsultantModalProps>();

  // Without an image, an empty view of the same style keeps the place, so the names do not shift.
  // The double negation turns an empty slogan into false, which draws nothing; a bare string must
  // not stand outside a text component in React Native.
  return (
    <PanelContent>
      <View style={styles.person}>
        {image ? (
          <AppImage source={{ uri: image }} style={styles.picture} fit="cover" />
        ) : (
          <View style={styles.picture} />
        )}
        <View style={styles.names}>
          <AppText accessibilityRole="header" style={styles.name} numberOfLines={2}>
            {item?.name}
          </AppText>
          <AppText style={styles.type} numberOfLines={2}>
            {consultant?.type}
          </AppText>
        </View>
      </View>
      <View style={styles.separator} />
      <AppText style={panelStyles.description}>{consultant?.bio}</AppText>
      {!!consultant?.slogan && <AppText style={styles.slogan}>{`"${consultant.slogan}"`}</AppText>}
      <PanelButton
        label={text('shopping_services_list_screen_quva_personal_shopper_book_button')}
        onPress={() => onBookingPress?.()}
      />
    </PanelContent>
  );
};

/**
 * The names take the width that the picture leaves, so a long name wraps inside the row, up to its
 * two lines. The picture's background is what shows when there is no image.
 */
const styles = StyleSheet.create({
  person: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 16,
  },
  picture: {
    width: 64,
    height: 64,
    borderRadius: 8,
    backgroundColor: Colors.gray20,
  },
  names: {
    flex: 1,
  },
  name: {
    ...textStyles.sectionTitle,
  },
  type: {
    ...textStyles.label,
    color: Colors.gray70,
  },
  separator: {
    height: 1,
    marginVertical: 16,
    backgroundColor: Colors.gray20,
  },
  slogan: {
    ...textStyles.name,
    marginTop: 16,
    color: Colors.gray90,
  },
});

/*
 * Renders an orange card with a picture on the left and a title and description on the right, the
 * whole of it one button to the stores tab. Both texts are looked up by key through useText and
 * end in an ellipsis when they run past their line limits. A press dispatches the result of
 * navigateStoresTab.
 */
import { StyleSheet, View } from 'react-native';

import { PressArea } from '@/components/buttons/PressArea';
import { AppImage } from '@/components/image/AppImage';
import { AppText } from '@/components/text/AppText';
import { Colors } from '@/constants/Colors';
import { Images } from '@/constants/Images';
import { fonts } from '@/constants/fonts';
import { textStyles } from '@/constants/textStyles';
import { navigateStoresTab } from '@/navigation/navigate';
import { useText } from '@/services/useText';
import { useAppDispatch } from '@/store/hooks';

/** Card that leads to the stores. */
export const StoresBanner = () => {
  const dispatch = useAppDispatch();
  const text = useText();

  return (
    <PressArea onPress={() => dispatch(navigateStoresTab())} style={styles.card}>
      <View style={styles.pictureHalf}>
        <AppImage source={Images.imgStores} style={styles.picture} />
      </View>
      <View style={styles.textHalf}>
        <AppText numberOfLines={2} ellipsizeMode="tail" style={styles.title}>
          {text('stores_banner_title_label')}
        </AppText>
        <AppText numberOfLines={5} ellipsizeMode="tail" style={styles.description}>
          {text('stores_banner_description_label')}
        </AppText>
      </View>
    </PressArea>
  );
};

/**
 * The card's height is fixed, so the picture's place follows from it: 142 of 161 points, pushed to
 * the bottom edge, leave 19 free above. Long texts do not stretch the card, so font sizes and line
 * limits have to be weighed against the 161.
 */
const styles = StyleSheet.create({
  card: {
    flexDirection: 'row',
    height: 161,
    marginVertical: 18,
    marginHorizontal: 16,
    borderRadius: 6,
    backgroundColor: Colors.blazeOrange,
  },
  pictureHalf: { flex: 1, alignItems: 'center', justifyContent: 'flex-end' },
  picture: { width: 117, height: 142 },
  textHalf: { flex: 1, justifyContent: 'center', gap: 6, paddingVertical: 12, paddingRight: 16 },
  title: { ...textStyles.sectionTitle, fontSize: 20, lineHeight: 27, color: Colors.white1 },
  // White on orange is faint in thinner letters.
  description: { ...fonts.lato.semiBold, fontSize: 14, lineHeight: 18, color: Colors.white1 },
});

/*
 * Lays configured pills out in one row of equal widths and handles a press by the pill's type. The
 * widths come from the window and the number of pills. With no pills, just the separator is drawn.
 */
import { StyleSheet, useWindowDimensions, View } from 'react-native';

import { Colors } from '@/constants/Colors';
import { HeaderBarTextButton } from '@/features/mainTabs/components/HeaderBarTextButton';
import type { HeaderBarTextButtonItem } from '@/features/mainTabs/components/HeaderBarTextButton';
import { navigateMapTab, navigateStoresList } from '@/navigation/navigate';
import { useAppDispatch } from '@/store/hooks';

interface ZPPillsBannerProps {
  contentConfig: { data?: HeaderBarTextButtonItem[] };
}

const sideMargin = 20;

/** Pills that lead to the map and the stores. */
export const ZPPillsBanner = ({ contentConfig: { data: pills = [] } }: ZPPillsBannerProps) => {
  const dispatch = useAppDispatch();
  const window = useWindowDimensions();
  // Two pills in a window 400 wide get (400 - 40 - 20 - 2) / 2 = 169 each, and space-between puts
  // the remaining 22 of the row's 360 between them. With no pills the division gives Infinity,
  // which goes unused because the row is not drawn.
  const width = (window.width - 2 * sideMargin - 10 * pills.length - 2) / pills.length;

  // Types other than these two do nothing. The map target is dispatched, whereas
  // navigateStoresList is called directly.
  const open = (type: string) => {
    if (type === 'map') {
      dispatch(navigateMapTab());
    } else if (type === 'shop') {
      navigateStoresList({ withBooking: false });
    }
  };

  return (
    <>
      {pills.length > 0 && (
        <View style={[styles.row, pills.length === 1 && styles.single]}>
          {pills.map((pill, index) => (
            <HeaderBarTextButton key={index} item={pill} onPress={open} style={{ width }} />
          ))}
        </View>
      )}
      <View style={styles.separator} />
    </>
  );
};

const styles = StyleSheet.create({
  row: { flexDirection: 'row', justifyContent: 'space-between', marginHorizontal: sideMargin },
  single: { justifyContent: 'center' },
  separator: { height: 4, marginTop: 24, backgroundColor: Colors.gray20 },
});

import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { HeaderBarButton } from '@/components/screen/HeaderBarButton';
import { Colors } from '@/constants/Colors';
import { Images } from '@/constants/Images';
import { headerBarHeight } from '@/constants/sizes';

import { StoreListSearchInput } from './StoreListSearchInput';

interface StoresSearchRowProps {
  searchText: string;
  onSearchTextChange: (text: string) => void;
  /** The visitor goes back. */
  onClose: () => void;
}

/** Takes the place of the header while the visitor searches. */
export const StoresSearchRow = ({ searchText, onSearchTextChange, onClose }: StoresSearchRowProps) => {
  const { top } = useSafeAreaInsets();
  return (
    <View style={[styles.row, { marginTop: top + topMargin }]}>
      <HeaderBarButton
        icon={Images.icArrowBack}
        iconColor={Colors.gray100}
        onPress={onClose}
        style={styles.back}
        testID="close-search"
      />
      <StoreListSearchInput autoCorrect={false} autoFocus input={searchText} onInputChange={onSearchTextChange} />
    </View>
  );
};

const topMargin = 8;

const styles = StyleSheet.create({
  // As high as the header whose place it takes, or the list would jump.
  row: {
    height: headerBarHeight - topMargin,
    flexDirection: 'row',
    alignItems: 'flex-start',
    paddingRight: 20,
    borderBottomWidth: 0.5,
    borderBottomColor: Colors.gray30,
  },
  back: { height: 44 },
});

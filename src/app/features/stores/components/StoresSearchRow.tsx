import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { HeaderBarButton } from '@/components/screen/HeaderBarButton';
import { Colors } from '@/constants/Colors';
import { Images } from '@/constants/Images';

import { StoreListSearchInput } from './StoreListSearchInput';

interface StoresSearchRowProps {
  searchText: string;
  onSearchTextChange: (text: string) => void;
  /** The visitor leaves the search. */
  onClose: () => void;
}

/** Takes the place of the header while the visitor searches. */
export const StoresSearchRow = ({ searchText, onSearchTextChange, onClose }: StoresSearchRowProps) => {
  const { top } = useSafeAreaInsets();
  return (
    <View style={[styles.row, { marginTop: top + 8 }]}>
      <HeaderBarButton icon={Images.icArrowBack} iconColor={Colors.gray100} onPress={onClose} testID="close-search" />
      <StoreListSearchInput
        autoCorrect={false}
        autoFocus
        input={searchText}
        onInputChange={onSearchTextChange}
        onBlur={onClose}
      />
    </View>
  );
};

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    paddingRight: 20,
    paddingBottom: 8,
    borderBottomWidth: 0.5,
    borderBottomColor: Colors.gray30,
  },
});

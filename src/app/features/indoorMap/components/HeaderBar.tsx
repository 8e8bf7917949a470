/*
 * Draws a row with a back button and the search field of the map. The search text belongs to the
 * owner: it comes in as searchInput, and changes go out through setSearchInput. A press on the
 * back button goes to the owner's handler if there is one, and otherwise straight to the
 * navigation service.
 */
import { Component } from 'react';
import {
  type ImageSourcePropType,
  type LayoutChangeEvent,
  type StyleProp,
  StyleSheet,
  View,
  type ViewStyle,
} from 'react-native';
import { initialWindowMetrics } from 'react-native-safe-area-context';

import { HeaderBarButton } from '@/components/screen/HeaderBarButton';
import { Colors } from '@/constants/Colors';
import { Images } from '@/constants/Images';
import { IS_IOS } from '@/constants/platform';
import { headerBarHeight } from '@/constants/sizes';
import { navigationService } from '@/navigation/navigationService';

import { SdkV4MapSearchBar } from './SdkV4MapSearchBar';

interface HeaderBarProps {
  style?: StyleProp<ViewStyle>;
  backgroundColor?: string;
  onLayout?: (event: LayoutChangeEvent) => void;
  /** Decides how to leave; is given the way back. */
  onBackPress?: (navigateBack: () => void) => void;
  onSearchValuePress?: () => void;
  /** The visitor is to type the name of a place. */
  isSearching?: boolean;
  searchInput: string;
  setSearchInput: (text: string) => void;
  backIcon?: ImageSourcePropType;
  backIconTintColor?: string;
}

/** The map's own header, with the search in place of a title. */
export class HeaderBar extends Component<HeaderBarProps> {
  navigateBack;
  onBackPress;

  /**
   * Both functions are made once for each instance, so the button gets the same handler at every
   * render. The props are read at the time of the press, which keeps the handler up to date.
   */
  constructor(props: HeaderBarProps) {
    super(props);
    this.navigateBack = () => navigationService.goBack();
    // A handler from the owner replaces the usual way back: the screen stays until that handler
    // calls the function it is given.
    this.onBackPress = () => {
      if (this.props.onBackPress) this.props.onBackPress(this.navigateBack);
      else this.navigateBack();
    };
  }

  render() {
    const { style, backgroundColor, onLayout, onSearchValuePress, isSearching, searchInput, setSearchInput } =
      this.props;
    const { backIcon = Images.icArrowBack, backIconTintColor = Colors.gray100 } = this.props;

    // The caller's style comes last, so it can replace the background and the padding of the row.
    return (
      <View onLayout={onLayout} style={[styles.row, { backgroundColor }, style]}>
        <HeaderBarButton
          icon={backIcon}
          iconColor={backIconTintColor}
          onPress={this.onBackPress}
          testID="header-back"
        />
        <SdkV4MapSearchBar
          isSearching={isSearching}
          onInputChange={setSearchInput}
          onValuePress={onSearchValuePress}
          style={styles.search}
          value={searchInput}
        />
      </View>
    );
  }
}

/**
 * Evaluated once, when the module loads, so the top padding does not follow later changes of the
 * insets. Without initial metrics it is 0.
 */
const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    minHeight: headerBarHeight,
    marginRight: 16,
    // On Android the screens begin below the status bar.
    paddingTop: IS_IOS ? (initialWindowMetrics?.insets.top ?? 0) : 0,
  },
  search: { flex: 1 },
});

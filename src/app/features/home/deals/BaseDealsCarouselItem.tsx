import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import Svg, { Path } from 'react-native-svg';

import { PressArea } from '@/components/buttons/PressArea';
import { AppImage } from '@/components/image/AppImage';
import { Colors } from '@/constants/Colors';
import { Images } from '@/constants/Images';
import {
  BASE_DEALS_CAROUSEL_ITEM_HEIGHT as HEIGHT,
  BASE_DEALS_CAROUSEL_ITEM_WIDTH as WIDTH,
} from '@/features/deals/components/dealsCarouselParts';
import { ConfigSelectors } from '@/store/config/configSlice';
import { useAppSelector } from '@/store/hooks';

const shoulder = 36;
const tag = `M${WIDTH / 2} 0L${WIDTH} ${shoulder}V${HEIGHT}H0V${shoulder}Z`;
/** For the string that a price tag hangs on. */
const hole = `M${WIDTH / 2 - 10} 24a10 10 0 1 0 20 0a10 10 0 1 0 -20 0Z`;

interface BaseDealsCarouselItemProps {
  onItemPress: () => void;
  renderSoldOutOverlay?: boolean;
  /** Stands over the card and not in it: a screen reader takes what is in a button for one thing. */
  button?: ReactNode;
  children: ReactNode;
}

/** A card in the shape of a price tag. */
export const BaseDealsCarouselItem = ({
  onItemPress,
  renderSoldOutOverlay = false,
  button,
  children,
}: BaseDealsCarouselItemProps) => {
  const color = useAppSelector((state) => ConfigSelectors.themeConfig(state).deals_carousel_item_card_background_color);
  return (
    <View style={styles.card}>
      <Svg height={HEIGHT} style={StyleSheet.absoluteFill} width={WIDTH}>
        <Path d={tag + hole} fill={color} fillRule="evenodd" />
      </Svg>
      <PressArea activeOpacity={1} onPress={onItemPress} style={styles.content}>
        {children}
      </PressArea>
      {button}
      {renderSoldOutOverlay && (
        <View pointerEvents="none" style={StyleSheet.absoluteFill}>
          <Svg height={HEIGHT} width={WIDTH}>
            {/* The stroke covers the light edge of the card below. */}
            <Path d={tag} fill={Colors.brightGray} opacity={0.9} stroke={Colors.brightGray} />
          </Svg>
          <AppImage fit="cover" source={Images.imgSoldOut} style={StyleSheet.absoluteFill} />
        </View>
      )}
    </View>
  );
};

export const BaseDealsCarouselItemImage = ({ url }: { url?: string }) => <AppImage source={url} style={styles.image} />;

const styles = StyleSheet.create({
  card: { width: WIDTH, height: HEIGHT },
  content: { flex: 1, paddingTop: shoulder },
  image: { width: WIDTH - 2 * 16, minHeight: 180, flexGrow: 1 },
});

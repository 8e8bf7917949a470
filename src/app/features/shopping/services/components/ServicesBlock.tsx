/*
 * Draws the titled blocks of a page of services. ServicesBlock shares the width among its services
 * and can set a wide picture above them, while FashionBlock shows a single service as a picture.
 * Both pass the title's props on as they are and report a press together with its service, so the
 * caller decides what opens.
 */
import { Dimensions, StyleSheet, View } from 'react-native';

import { PressArea } from '@/components/buttons/PressArea';
import { AppImage } from '@/components/image/AppImage';
import { ImageOrSvg } from '@/components/image/ImageOrSvg';
import { MainContentTabSectionTitle } from '@/components/section/MainContentTabSectionTitle';
import { Colors } from '@/constants/Colors';
import type { ShoppingService } from '@/store/shopping/shoppingRecords';

import { ShoppingServiceCardListItemNew } from './ShoppingServiceCardListItemNew';

/**
 * Read once, when the module loads. All widths below derive from it, so they stay as they are when
 * the window changes later.
 */
const windowWidth = Dimensions.get('window').width;
const MARGIN = 16;
const GAP = 12;
/**
 * A window of 390 leaves 358 between the margins.
 */
const contentWidth = windowWidth - 2 * MARGIN;
const HIGHLIGHT_HEIGHT = 140;

interface BlockTitleProps {
  title: string;
  /** Without it, no way to the whole list shows. */
  seeAllLabel?: string;
  onSeeAllPress?: () => void;
}

interface ServicesBlockProps extends BlockTitleProps {
  /**
   * Their ids are the keys of the row and have to differ.
   */
  services: readonly ShoppingService[];
  /** Shown as a wide picture when it belongs to this block. */
  highlighted?: ShoppingService | false | null;
  /** The dark form. */
  work?: boolean;
  onPress: (service: ShoppingService) => void;
}

const BlockTitle = ({ title, seeAllLabel, onSeeAllPress }: BlockTitleProps) => (
  <MainContentTabSectionTitle
    onSeeAllPress={onSeeAllPress}
    seeAllColor={Colors.gray80}
    seeAllLabel={seeAllLabel}
    style={styles.title}
    titleColor={Colors.gray100}
    titleLabel={title}
  />
);

/** Services of one kind, all in one row; a block without services does not show. */
export const ServicesBlock = ({ services, highlighted, work, onPress, ...title }: ServicesBlockProps) => {
  // Has to come before the width, which divides by the number of services. It also hides the
  // highlighted picture, which does not show without a row below it.
  if (services.length === 0) return null;
  // The gaps are taken off first, one fewer than there are services. With 358 to share, three
  // services get (358 - 24) / 3, about 111 each, and a single one gets all 358. The row does not
  // wrap and there is no least width, so every further service makes all of them narrower.
  const width = (contentWidth - (services.length - 1) * GAP) / services.length;
  return (
    <View>
      <BlockTitle {...title} />
      {highlighted && (
        <PressArea
          accessibilityLabel={highlighted.serviceTitle || highlighted.title}
          onPress={() => onPress(highlighted)}
          style={styles.highlight}
        >
          <ImageOrSvg
            imageStyle={styles.highlightPicture}
            svgHeight={HIGHLIGHT_HEIGHT}
            svgWidth={contentWidth}
            url={highlighted.highlight_image}
          />
        </PressArea>
      )}
      <View style={styles.row}>
        {services.map((service) => (
          <ShoppingServiceCardListItemNew
            item={service}
            key={service.id}
            onPress={() => onPress(service)}
            style={{ width }}
            work={work}
          />
        ))}
      </View>
    </View>
  );
};

interface FashionBlockProps extends BlockTitleProps {
  /**
   * Names the picture for screen readers, by its serviceTitle if that is filled and else by its
   * title, and is handed back on a press. The area keeps its size and can be pressed even before
   * there is a banner.
   */
  service: ShoppingService;
  /** Address of the picture. */
  banner?: string | null;
  onPress: (service: ShoppingService) => void;
}

/** The personal shoppers, behind one wide picture. */
export const FashionBlock = ({ service, banner, onPress, ...title }: FashionBlockProps) => (
  <View>
    <BlockTitle {...title} />
    <PressArea
      accessibilityLabel={service.serviceTitle || service.title}
      onPress={() => onPress(service)}
      style={styles.banner}
    >
      {!!banner && <AppImage priority="high" source={{ uri: banner }} style={styles.bannerPicture} />}
    </PressArea>
  </View>
);

/** Closes a block. */
export const BlockSeparator = () => <View style={styles.separator} />;

/**
 * The banner's height follows the window, about 144 at a width of 390, while the highlighted
 * picture stays 140 high on every screen.
 */
const styles = StyleSheet.create({
  title: { marginTop: 20, marginBottom: 4 },
  row: { flexDirection: 'row', gap: GAP, marginHorizontal: MARGIN },
  highlight: { alignSelf: 'center', marginBottom: GAP },
  highlightPicture: { width: contentWidth, height: HIGHLIGHT_HEIGHT },
  banner: { alignSelf: 'center', width: contentWidth, height: 0.37 * windowWidth },
  bannerPicture: { width: '100%', height: '100%', borderRadius: 12 },
  separator: { height: 4, marginTop: 24, backgroundColor: Colors.gray20 },
});

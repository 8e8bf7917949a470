/*
 * Draws a lifestyle article as a square card with the title over the lower edge of its picture,
 * and opens the details when pressed. The order of the children matters: picture, then a gradient
 * that darkens towards the bottom, then the white title, which stays readable on bright pictures
 * that way.
 */
import { LinearGradient } from 'expo-linear-gradient';
import { memo } from 'react';
import { StyleSheet } from 'react-native';

import { PressArea } from '@/components/buttons/PressArea';
import { AppImage } from '@/components/image/AppImage';
import { AppText } from '@/components/text/AppText';
import { Colors } from '@/constants/Colors';
import { ArticleTypes } from '@/constants/content';
import { fonts } from '@/constants/fonts';
import { Shadows } from '@/constants/Shadows';
import type { Article } from '@/features/articles/services/articleRecords';
import { articleActions } from '@/features/articles/store/articleActions';
import { useAppDispatch } from '@/store/hooks';

interface LifestyleArticleCardListItemProps {
  item: Article;
  /** Side of the square. */
  size: number;
}

/** An article's picture with its title on it. */
export const LifestyleArticleCardListItem = memo(({ item, size }: LifestyleArticleCardListItemProps) => {
  const dispatch = useAppDispatch();

  return (
    <PressArea
      onPress={() => dispatch(articleActions.navigateArticleDetails(ArticleTypes.LIFESTYLE, item))}
      style={[styles.card, { width: size, height: size }]}
    >
      <AppImage source={item.image} fit="cover" style={styles.layer} />
      <LinearGradient colors={[Colors.transparent, Colors.black_70Pct]} style={styles.layer} />
      <AppText numberOfLines={2} ellipsizeMode="tail" style={styles.title}>
        {item.title}
      </AppText>
    </PressArea>
  );
});

/**
 * The card doesn't clip its content, since clipping would cut off its shadow on iOS; each layer
 * rounds its own corners with the same radius of 8 instead. The layers take no touches, so presses
 * go to the card.
 */
const styles = StyleSheet.create({
  card: { borderRadius: 8, backgroundColor: Colors.white1, ...Shadows.dp4 },
  layer: { ...StyleSheet.absoluteFill, borderRadius: 8, pointerEvents: 'none' },
  title: {
    ...fonts.lato.regular,
    position: 'absolute',
    left: 8,
    right: 8,
    bottom: 8,
    fontSize: 16,
    lineHeight: 20,
    color: Colors.white1,
  },
});

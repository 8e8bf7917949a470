import { useWindowDimensions } from 'react-native';

import { AppImage } from '@/components/image/AppImage';

interface WalkthroughPageProps {
  image?: string;
  /** The words that the picture shows, for those who have them read out. */
  words?: string;
}

/** A picture that fills the window; nothing until its address has arrived. */
export const WalkthroughPage = ({ image, words }: WalkthroughPageProps) => {
  const { height } = useWindowDimensions();
  return (
    <AppImage
      accessible={!!words}
      accessibilityLabel={words}
      source={image}
      fit="cover"
      priority="high"
      style={{ height }}
    />
  );
};

import { useWindowDimensions } from 'react-native';

import { AppImage } from '@/components/image/AppImage';

/** A picture that fills the window; nothing until its address has arrived. */
export const WalkthroughPage = ({ image }: { image?: string }) => {
  const { height } = useWindowDimensions();
  return <AppImage source={image} fit="cover" priority="high" style={{ height }} />;
};

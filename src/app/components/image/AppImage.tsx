import { Image, type ImageProps } from 'expo-image';
import { type ColorValue, Platform } from 'react-native';

interface AppImageProps extends Omit<ImageProps, 'contentFit' | 'tintColor' | 'resizeMode'> {
  /** Shown whole inside its box ("contain") or filling it ("cover"). */
  fit?: ImageProps['contentFit'];
  /** Replaces the colour of every visible pixel. */
  tintColor?: ColorValue | null;
}

/** Browsers read out the address of a picture that does not say that it says nothing. (`alt` gets lost on the way.) */
const decoration = Platform.OS === 'web' && { accessibilityLabel: '' };

/** A cached picture: one of `Images`, a native resource by name, or an address. */
export const AppImage = ({ fit = 'contain', tintColor, ...rest }: AppImageProps) => (
  <Image {...decoration} {...rest} contentFit={fit} tintColor={tintColor as string | null | undefined} />
);

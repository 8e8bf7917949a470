/*
 * Draws an empty view as high as the configuration says.
 */
import { View } from 'react-native';

interface SpaceProps {
  contentConfig: { height?: number };
}

export const Space = ({ contentConfig }: SpaceProps) => <View style={{ height: contentConfig.height }} />;

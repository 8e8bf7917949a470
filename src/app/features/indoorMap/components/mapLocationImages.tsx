import { View } from 'react-native';

import { AppImage } from '@/components/image/AppImage';
import { ImageOrSvg } from '@/components/image/ImageOrSvg';
import { Colors } from '@/constants/Colors';
import { Images } from '@/constants/Images';
import type { MapLocation } from '@/platform/indoorMap/mapRecords';

import { SDK_V4_MAP_LOCATION_SVG_IMAGE_SIZE, sdkV4MapBaseSheetCommonStyles as commonStyles } from './mapRowStyles';

type Pictured = Pick<MapLocation, 'logo'>;

const placeholder = (
  <AppImage
    source={Images.icMapLocationPlaceholder}
    style={commonStyles.locationItemImagePlaceholder}
    tintColor={Colors.dustyGray2}
  />
);

// Each picture has its address as key: otherwise that of the former place would stay until the new one has come.

/** The sign of a service: a vector picture fills the box, any other one stands small in its middle. */
export const renderSdkV4MapAmenityImage = ({ logo }: Pictured, large = false) => {
  const box = large ? commonStyles.locationItemImage : commonStyles.locationItemImagePlaceholder;
  const size = large ? SDK_V4_MAP_LOCATION_SVG_IMAGE_SIZE : 24;
  return (
    <View style={[box, commonStyles.centerImage]}>
      {logo?.original ? (
        <ImageOrSvg
          key={logo.original}
          url={logo.original}
          imageStyle={commonStyles.locationItemImagePlaceholder}
          svgWidth={size}
          svgHeight={size}
        />
      ) : (
        placeholder
      )}
    </View>
  );
};

/** The logo of a store. */
export const renderSdkV4MapTenantImage = ({ logo }: Pictured) => (
  <View style={[commonStyles.locationItemImage, commonStyles.centerImage]}>
    {logo?.original ? (
      <AppImage key={logo.original} source={logo.original} priority="high" style={commonStyles.locationItemImage} />
    ) : (
      placeholder
    )}
  </View>
);

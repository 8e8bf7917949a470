/*
 * Draws a dark banner that names a channel of exclusive content and opens the exclusive content
 * tab at that channel. Both exported banners are thin wrappers round BannerFrame, which looks the
 * channel up, fills its name into the title and handles the press. The wrappers differ in height,
 * text key, line limit and icon, and leave the rest to the frame.
 */
import { LinearGradient } from 'expo-linear-gradient';
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { PressArea } from '@/components/buttons/PressArea';
import { AppImage } from '@/components/image/AppImage';
import { AppText } from '@/components/text/AppText';
import { Colors } from '@/constants/Colors';
import { fonts } from '@/constants/fonts';
import { Images } from '@/constants/Images';
import { ExclusiveContentIcon } from '@/features/exclusiveContent/components/ExclusiveContentIcon';
import { useExclusiveChannel } from '@/features/exclusiveContent/services/useExclusiveChannel';
import { navigateExclusiveContentTab } from '@/navigation/navigate';
import { fillPlaceholders } from '@/services/texts';
import { useText } from '@/services/useText';
import { useAppDispatch } from '@/store/hooks';

interface ExclusiveContentBannerProps {
  contentConfig: { exclusive_channel_id?: string | number };
}

interface BannerFrameProps extends ExclusiveContentBannerProps {
  height: number;
  /** The texts are the large banner's or the small one's. */
  textKey: string;
  /**
   * Has to fit the height: the large banner's texts take up to 14 + 4 + 2 * 24 = 66 of 140 points,
   * the small one's 14 + 4 + 24 = 42 of 100.
   */
  descriptionLines: number;
  icon: ReactNode;
}

/** Names a channel of exclusive content and leads there; a guest is asked to register. */
const BannerFrame = ({ contentConfig, height, textKey, descriptionLines, icon }: BannerFrameProps) => {
  const text = useText();
  const dispatch = useAppDispatch();
  const channel = useExclusiveChannel(contentConfig.exclusive_channel_id);
  // Without a channel the press does nothing, though the banner is still drawn; the name handed to
  // the title is then undefined.
  const open = () => channel && dispatch(navigateExclusiveContentTab({ channelId: channel.id }));

  return (
    <PressArea onPress={open} style={styles.banner}>
      <LinearGradient
        colors={[Colors.mako, Colors.black]}
        start={{ x: 1, y: 0.8 }}
        end={{ x: 0, y: 0.2 }}
        style={[styles.row, { height }]}
      >
        {icon}
        <View style={styles.texts}>
          <AppText numberOfLines={1} style={styles.title}>
            {fillPlaceholders(text(`${textKey}_title_label`), { exclusive_channel: channel?.name })}
          </AppText>
          <AppText numberOfLines={descriptionLines} style={styles.description}>
            {text(`${textKey}_description_label`)}
          </AppText>
        </View>
      </LinearGradient>
    </PressArea>
  );
};

/**
 * The frame appends to the text key, so this one reads exclusive_content_banner_title_label and
 * exclusive_content_banner_description_label; both must exist among the texts.
 */
export const ExclusiveContentBanner = ({ contentConfig }: ExclusiveContentBannerProps) => (
  <BannerFrame
    contentConfig={contentConfig}
    height={140}
    textKey="exclusive_content_banner"
    descriptionLines={2}
    icon={<AppImage source={Images.icCrownOutline} style={styles.largeCrown} tintColor={Colors.white1} />}
  />
);

export const ExclusiveContentSmallBanner = ({ contentConfig }: ExclusiveContentBannerProps) => (
  <BannerFrame
    contentConfig={contentConfig}
    height={100}
    textKey="exclusive_content_small_banner"
    descriptionLines={1}
    icon={<ExclusiveContentIcon style={styles.circle} iconStyle={styles.crown} />}
  />
);

/**
 * The hidden overflow lets the banner's rounded corners cut the gradient, and a radius of 24 on a
 * 48-point square makes the small icon's ground a circle.
 */
const styles = StyleSheet.create({
  banner: { margin: 20, borderRadius: 4, overflow: 'hidden' },
  row: { flexDirection: 'row', alignItems: 'center' },
  largeCrown: { width: 71, height: 70, marginHorizontal: 20 },
  circle: { width: 48, height: 48, borderRadius: 24, marginLeft: 30, marginRight: 20 },
  crown: { width: 21, height: 17 },
  texts: { flex: 1, marginRight: 20, gap: 4 },
  title: {
    ...fonts.lato.regular,
    fontSize: 10,
    lineHeight: 14,
    letterSpacing: 1.77,
    textTransform: 'uppercase',
    color: Colors.white1,
  },
  description: { ...fonts.lato.regular, fontSize: 20, lineHeight: 24, letterSpacing: 0.21, color: Colors.white1 },
});

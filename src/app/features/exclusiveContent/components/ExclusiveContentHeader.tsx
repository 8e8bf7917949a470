/*
 * Shows the channel's name in small capitals above a large translated line, with the crown in a
 * circle beside it. The name comes from the channel that is looked up by id; the large line is the
 * same for all channels.
 */
import { StyleSheet, View } from 'react-native';

import { AppText } from '@/components/text/AppText';
import { Colors } from '@/constants/Colors';
import { fonts } from '@/constants/fonts';
import { useText } from '@/services/useText';

import { useExclusiveChannel } from '../services/useExclusiveChannel';
import { ExclusiveContentIcon } from './ExclusiveContentIcon';

/** Names the channel at the top of its page. */
export const ExclusiveContentHeader = ({ channelId }: { channelId: string | number }) => {
  const text = useText();
  // May be undefined, in which case the name is left blank and the rest of the header still
  // appears.
  const channel = useExclusiveChannel(channelId);

  return (
    <View style={styles.header}>
      <AppText numberOfLines={1} style={styles.name}>
        {channel?.name}
      </AppText>
      <View style={styles.row}>
        <AppText accessibilityRole="header" numberOfLines={2} style={styles.description}>
          {text('exclusive_content_header_description_label')}
        </AppText>
        <ExclusiveContentIcon style={styles.circle} iconStyle={styles.crown} />
      </View>
    </View>
  );
};

/**
 * The description takes the width that the circle and the gap leave, so long text wraps instead of
 * pushing the crown out. The circle's radius is half its size, as in the icon's own smaller
 * default.
 */
const styles = StyleSheet.create({
  header: { padding: 20, gap: 8, backgroundColor: Colors.shark },
  name: {
    ...fonts.lato.regular,
    fontSize: 12,
    lineHeight: 16,
    letterSpacing: 1.77,
    textTransform: 'uppercase',
    color: Colors.white1,
  },
  row: { flexDirection: 'row', alignItems: 'center', gap: 20 },
  description: { ...fonts.oswald.light, flex: 1, fontSize: 32, lineHeight: 40, color: Colors.white1 },
  circle: { width: 48, height: 48, borderRadius: 24 },
  crown: { width: 22, height: 16 },
});

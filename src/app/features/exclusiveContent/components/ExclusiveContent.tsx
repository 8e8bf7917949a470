/*
 * Finds the channel, then stacks one component per configured section in a scroll view and gives
 * each the channel's id. The sections load their own content, so this page only decides which ones
 * appear and in what order. Without a channel the scroll view stays empty.
 */
import { useScrollToTop } from '@react-navigation/native';
import { useRef } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { HeaderBar } from '@/components/screen/HeaderBar';
import { ScreenStatusBar } from '@/components/screen/ScreenStatusBar';
import { Colors } from '@/constants/Colors';

import { useExclusiveChannel } from '../services/useExclusiveChannel';
import { findExclusiveContentSection } from './exclusiveContentSections';

interface ExclusiveContentProps {
  /** Without it, as in a tab, nothing stands above the page. */
  withNavHeaderBar: boolean;
  /**
   * The sections don't receive this value but the id of the channel that was found.
   */
  channelId?: string | number;
}

/** The page of a channel of exclusive content, made of the sections that the configuration lists. */
export const ExclusiveContent = ({ withNavHeaderBar, channelId }: ExclusiveContentProps) => {
  const insets = useSafeAreaInsets();
  const scroller = useRef<ScrollView>(null);
  // Pressing the tab that is already open scrolls the page back to its top.
  useScrollToTop(scroller);
  const channel = useExclusiveChannel(channelId);

  return (
    <View style={styles.page}>
      {withNavHeaderBar ? (
        <>
          <ScreenStatusBar backgroundColor={Colors.shark} barStyle="light-content" />
          <HeaderBar
            title=""
            backgroundColor={Colors.shark}
            backIconTintColor={Colors.white1}
            style={styles.headerBar}
          />
        </>
      ) : (
        <>
          <ScreenStatusBar backgroundColor={Colors.white1} />
          <View style={{ height: insets.top, backgroundColor: Colors.white1 }} />
        </>
      )}
      <ScrollView ref={scroller} contentContainerStyle={{ paddingBottom: withNavHeaderBar ? insets.bottom : 0 }}>
        {channel?.content_sections?.map(({ type }, index) => {
          // A type without a component renders nothing. The index is part of the key because a
          // type may be listed twice: two entries "events" become events_0 and events_1.
          const Section = findExclusiveContentSection(type);
          return Section && <Section key={`${type}_${index}`} channelId={channel.id} />;
        })}
      </ScrollView>
    </View>
  );
};

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: Colors.shark },
  headerBar: { borderBottomWidth: 0 },
});

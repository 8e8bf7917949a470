/*
 * Puts the logo of a store beside the title of a promotion, the store's name and a line of links.
 * The logo is looked up in the directory by storeId, while the name is taken from the props, so a
 * store that is not found still shows its name. Dots are drawn only between two things that are
 * both there.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { AppText } from '@/components/text/AppText';
import { Colors } from '@/constants/Colors';
import { gaps } from '@/constants/spacing';
import { textStyles } from '@/constants/textStyles';

import { SeeMapLink } from './SeeMapLink';
import { StoreLogo } from './StoreLogo';
import { useStoreFinder } from './useStoreFinder';

interface PromotionHeadProps {
  title?: string;
  /**
   * A longer title is cut with an ellipsis at the end.
   */
  titleLines: number;
  storeName?: string;
  /** Beside the store's name. */
  state?: string;
  /** Of the store in the directory. */
  storeId?: string | number;
  /** Beside the way to the map. */
  children?: ReactNode;
}

/** What a promotion is, and where. */
export const PromotionHead = ({ title, titleLines, storeName, state, storeId, children }: PromotionHeadProps) => {
  const findStore = useStoreFinder();

  // An empty state must not reach the View as a bare string, hence the double negation. The store
  // id is compared with undefined and null instead of being tested for truth, so an id of 0 still
  // gets its link to the map.
  return (
    <View style={styles.row}>
      <StoreLogo image={findStore(storeId)?.image} size={72} />
      <View style={styles.texts}>
        <AppText accessibilityRole="header" ellipsizeMode="tail" numberOfLines={titleLines} style={styles.title}>
          {title}
        </AppText>
        <View style={styles.line}>
          <AppText ellipsizeMode="tail" numberOfLines={1} style={styles.store}>
            {storeName}
          </AppText>
          {!!state && (
            <>
              <View style={styles.dot} />
              <AppText style={styles.state}>{state}</AppText>
            </>
          )}
        </View>
        <View style={styles.line}>
          {storeId !== undefined && storeId !== null && (
            <>
              <SeeMapLink storeId={storeId} />
              {children && <View style={styles.dot} />}
            </>
          )}
          {children}
        </View>
      </View>
    </View>
  );
};

/**
 * In a narrow row the store's name shrinks and is cut, while the state keeps its full width. The
 * minimum height of 24 holds the last line open even when it has no content.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'flex-start' },
  texts: { flex: 1, marginLeft: gaps.normal },
  title: { ...textStyles.heading, fontSize: 20, lineHeight: 27 },
  line: { flexDirection: 'row', alignItems: 'center', minHeight: 24 },
  store: { ...textStyles.label, flexShrink: 1, color: Colors.gray80 },
  state: { ...textStyles.caption, flexShrink: 0, color: Colors.green70 },
  dot: { width: 4, height: 4, marginHorizontal: gaps.tight, borderRadius: 2, backgroundColor: Colors.gray50 },
});

/*
 * Lays a small label over the top right corner of a service card when the configuration marks the
 * service as new. The service's id is matched to one of three kinds, and the flag in that kind's
 * section decides; without a match nothing is drawn.
 */
import { memo } from 'react';
import { StyleSheet, View } from 'react-native';

import { AppText } from '@/components/text/AppText';
import { Colors } from '@/constants/Colors';
import { fonts } from '@/constants/fonts';
import { useText } from '@/services/useText';
import { ConfigSelectors } from '@/store/config/configSlice';
import { QUVAConfigType } from '@/store/config/configTypes';
import type { QUVASection } from '@/store/config/remoteConfiguration';
import { useAppSelector } from '@/store/hooks';
import type { ShoppingService } from '@/store/shopping/shoppingRecords';

import { findServiceFeature } from '../findServiceFeature';

/**
 * If two of these sections name the same service, the earlier kind wins and only its flag is read.
 */
const taggedKinds = [QUVAConfigType.PARKING_SPOT, QUVAConfigType.MEETING_PODS, QUVAConfigType.CYCLING_HUB] as const;

/** Says that a service is new, as long as the centre wants it said. */
export const ShoppingServiceCardListItemTag = memo(function ShoppingServiceCardListItemTag({
  item: { id },
}: {
  item: Pick<ShoppingService, 'id'>;
}) {
  const text = useText();
  // The selector returns a plain boolean instead of the section, so a change in the store redraws
  // the tag only when the answer itself flips.
  const isNew = useAppSelector((state) => {
    const kind = findServiceFeature(state, id, taggedKinds);
    const section = kind && (ConfigSelectors.quvaConfig(state, kind) as QUVASection | undefined);
    // Only a real true counts: a missing section, a missing flag or the string 'true' all give
    // false, which React renders as nothing.
    return section?.show_shopping_service_new_label === true;
  });

  return (
    isNew && (
      <View style={styles.plate}>
        <AppText ellipsizeMode="tail" numberOfLines={1} style={styles.label}>
          {text('shopping_service_list_item_quva_new_label')}
        </AppText>
      </View>
    )
  );
});

const styles = StyleSheet.create({
  plate: {
    position: 'absolute',
    top: 6,
    right: 0,
    maxWidth: 86,
    height: 15,
    paddingHorizontal: 6,
    justifyContent: 'center',
    backgroundColor: Colors.maroonFlush,
  },
  label: { ...fonts.lato.bold, fontSize: 10, lineHeight: 13, textTransform: 'uppercase', color: Colors.white1 },
});

/*
 * Draws a card with either a placeholder or a column of services, parted by dashed lines. Each row
 * looks up in the store which kind of feature its service stands for, shows the service as that
 * kind and hands the kind back on a press, so the caller need not look it up again.
 */
import { type ReactNode, Fragment } from 'react';
import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';

import { Colors } from '@/constants/Colors';
import { Shadows } from '@/constants/Shadows';
import { DashedLine } from '@/features/booking/components/DashedLine';
import type { QUVAConfigType } from '@/store/config/configTypes';
import { useAppSelector } from '@/store/hooks';
import type { ShoppingService } from '@/store/shopping/shoppingRecords';

import { findServiceFeature } from '../findServiceFeature';
import { SHOPPING_SERVICE_CARD_VERTICAL_LIST_ITEM_SEPARATOR_HEIGHT } from './shoppingServiceCardSizes';
import { ShoppingServiceVerticalCardListItem } from './ShoppingServiceVerticalCardListItem';

interface ServiceRowsProps {
  /** What the services can stand for, in the order that counts. */
  kinds: readonly QUVAConfigType[];
  /** Of a service that stands for none of them. */
  otherKind: QUVAConfigType;
  onPress: (service: ShoppingService, kind: QUVAConfigType) => void;
}

/**
 * The placeholder is tested with ??, so null and undefined let the rows show. Any other value
 * takes their place, even false, which leaves the card empty.
 */
interface ServicesCardProps extends ServiceRowsProps {
  services: readonly ShoppingService[];
  /** Stands in place of the rows. */
  placeholder?: ReactNode;
  /**
   * Comes after the card's own style and so wins over it, for example to change the margins.
   */
  style?: StyleProp<ViewStyle>;
}

/**
 * A component of its own because the look-up is a hook, and hooks may not run in a loop over a
 * list whose length can change. The fallback makes sure that a press always reports some kind.
 */
const ServiceRow = ({ service, kinds, otherKind, onPress }: ServiceRowsProps & { service: ShoppingService }) => {
  const kind = useAppSelector((state) => findServiceFeature(state, service.id, kinds) ?? otherKind);
  return (
    <ShoppingServiceVerticalCardListItem item={service} onPress={() => onPress(service, kind)} quvaConfigType={kind} />
  );
};

/** Services under each other on a card that lies over a picture. */
export const ServicesCard = ({ services, placeholder, style, ...rows }: ServicesCardProps) => (
  <View style={[styles.card, style]}>
    {placeholder ??
      services.map((service, index) => (
        <Fragment key={service.id}>
          {index > 0 && (
            <View style={styles.separator}>
              <DashedLine />
            </View>
          )}
          <ServiceRow {...rows} service={service} />
        </Fragment>
      ))}
  </View>
);

/**
 * The separator's height counts twice, above and below the line.
 */
const styles = StyleSheet.create({
  card: {
    ...Shadows.dp4,
    marginHorizontal: 20,
    padding: 16,
    borderRadius: 12,
    backgroundColor: Colors.gray0,
  },
  separator: { marginVertical: SHOPPING_SERVICE_CARD_VERTICAL_LIST_ITEM_SEPARATOR_HEIGHT },
});

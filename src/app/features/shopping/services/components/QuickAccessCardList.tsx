/*
 * Draws one card for each type that the section's config names, in that order. The services are
 * loaded here for the whole grid, and the parking service found among them goes to every card,
 * though only the parking card uses it.
 */
import { StyleSheet, View } from 'react-native';

import { useSectionLoad } from '@/components/section/useSectionLoad';
import { useAppSelector } from '@/store/hooks';
import type { ShoppingService } from '@/store/shopping/shoppingRecords';

import { findParkingSpotService, loadQuickAccessServices } from '../store/quickAccessTasks';
import { QuickAccessCardListItem } from './QuickAccessCardListItem';

interface QuickAccessCardListProps {
  /**
   * The names are also the keys of the cards, so each should stand here once.
   */
  contentConfig: { cards?: string[] };
}

/**
 * One constant array, so that the selector below gets the same argument on each render until
 * services are there.
 */
const noServices: ShoppingService[] = [];

/** Shortcuts, two in a row. */
export const QuickAccessCardList = ({ contentConfig: { cards = [] } }: QuickAccessCardListProps) => {
  const { data: services = noServices } = useSectionLoad(loadQuickAccessServices);
  const servicesData = useAppSelector((state) => findParkingSpotService(state, services));

  return (
    <View style={styles.grid}>
      {cards.map((type, index) => (
        <QuickAccessCardListItem
          index={index}
          key={type}
          listSize={cards.length}
          servicesData={servicesData}
          type={type}
        />
      ))}
    </View>
  );
};

const styles = StyleSheet.create({
  grid: { flexDirection: 'row', flexWrap: 'wrap', margin: 20 },
});

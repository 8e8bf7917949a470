import { useEffect, useEffectEvent, useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { useAppDispatch, useAppSelector } from '@/store/hooks';
import type { ShoppingService } from '@/store/shopping/shoppingRecords';

import { findParkingSpotService, loadQuickAccessServices } from '../store/quickAccessTasks';
import { QuickAccessCardListItem } from './QuickAccessCardListItem';

interface QuickAccessCardListProps {
  contentConfig: { cards?: string[] };
}

const noServices: ShoppingService[] = [];

/** Shortcuts, two in a row. */
export const QuickAccessCardList = ({ contentConfig: { cards = [] } }: QuickAccessCardListProps) => {
  const dispatch = useAppDispatch();
  const [services, setServices] = useState(noServices);
  const servicesData = useAppSelector((state) => findParkingSpotService(state, services));

  const load = useEffectEvent((show: (services: ShoppingService[]) => void) => dispatch(loadQuickAccessServices(show)));
  useEffect(() => {
    let isCurrent = true;
    load((loaded) => isCurrent && setServices(loaded));
    return () => {
      isCurrent = false;
    };
  }, []);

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

import { StyleSheet, View } from 'react-native';

import { FailureBoundary } from '@/components/loading/FailureBoundary';
import { useTimedSelector } from '@/services/useTimedSelector';

import { mainTabBars } from '../mainTabBars';
import { hasActiveServices } from '../services/visitorState';
import { LateSection } from './LateSection';

const Bar = () => {
  const activeServices = useTimedSelector(hasActiveServices);

  return (
    mainTabBars.ShoppingServiceBanner && (
      // The bar lies over the foot of its parent.
      <View style={activeServices && styles.bar}>
        <LateSection load={mainTabBars.ShoppingServiceBanner} given={{ hasActiveServices: activeServices }} />
      </View>
    )
  );
};

/** Below a tab's content, as long as something of the visitor's is under way in the centre. */
export const ActiveServicesBar = () => (
  <FailureBoundary>
    <Bar />
  </FailureBoundary>
);

const styles = StyleSheet.create({
  bar: { paddingTop: 60 },
});

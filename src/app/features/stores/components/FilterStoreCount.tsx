import { StyleSheet } from 'react-native';

import { AppText } from '@/components/text/AppText';
import { textStyles } from '@/constants/textStyles';

/** How many stores an entry of the filter adds. */
export const FilterStoreCount = ({ count }: { count: number }) => (
  <AppText style={styles.count}>{count > 0 ? `+${count}` : '0'}</AppText>
);

const styles = StyleSheet.create({
  count: textStyles.caption,
});

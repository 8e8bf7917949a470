import { useRoute } from '@react-navigation/native';
import { StyleSheet, View } from 'react-native';

import { NoResultsPlaceholder } from '@/components/placeholders/NoResultsPlaceholder';
import { HeaderBar } from '@/components/screen/HeaderBar';
import { ScreenColors } from '@/constants/Colors';

/** Stands in for every screen that the app does not have yet: its name and a way back. */
const ComingScreen = () => {
  const { name } = useRoute();
  const words = name.replace(/([a-z\d])([A-Z])/g, '$1 $2').replace(/([A-Z])([A-Z][a-z])/g, '$1 $2');

  return (
    <View style={styles.screen}>
      <HeaderBar title={words} />
      <NoResultsPlaceholder title={words} description="Disponível em breve" style={styles.text} />
    </View>
  );
};

export default ComingScreen;

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: ScreenColors.main },
  text: { paddingHorizontal: 24 },
});

import { registerRootComponent } from 'expo';
import { useEffect, useState } from 'react';
import { ScrollView, StyleSheet, Text, View } from 'react-native';
import { GestureHandlerRootView } from 'react-native-gesture-handler';
import { SafeAreaProvider } from 'react-native-safe-area-context';
import { Provider } from 'react-redux';

import { appStore } from '@/store/appStore';
import { ConfigActions } from '@/store/config/configSlice';
import type { Piece } from './piece';

/**
 * The pieces of the interface kit side by side. Each file beside this one gives a list of them:
 * `?file=forms` draws the pieces of one file, `&piece=name` one piece on a page of its own.
 */
const files = require.context('.', false, /^\.\/(?!index|piece).*\.tsx$/, 'lazy');
const query = new URLSearchParams(window.location.search);
const [file, single] = [query.get('file'), query.get('piece')];

const loadConfiguration = async () => {
  try {
    const answer = await fetch('/outside/remote-configuration/demo_centre');
    appStore.dispatch(ConfigActions.setFirebaseConfig(JSON.parse((await answer.json()).value)));
  } catch {
    // Without a demo centre the pieces stand without its texts and colours.
  }
};

const loadPieces = async () => {
  const keys = files.keys().filter((key: string) => !file || key === `./${file}.tsx`);
  const modules: { default: Piece[] }[] = await Promise.all(keys.map((key: string) => files(key)));
  return modules.flatMap((one) => one.default).filter((piece) => (single ? piece.name === single : !piece.alone));
};

const Gallery = () => {
  const [pieces, setPieces] = useState<Piece[]>([]);
  useEffect(() => {
    loadConfiguration().then(loadPieces).then(setPieces);
  }, []);

  return (
    <GestureHandlerRootView style={styles.whole}>
      <SafeAreaProvider>
        <Provider store={appStore}>
          {single ? (
            pieces.map((piece) => <View key={piece.name} style={styles.whole}>{piece.draw()}</View>)
          ) : (
            <ScrollView contentContainerStyle={styles.list}>
              {pieces.map((piece) => (
                <View key={piece.name}>
                  <Text style={styles.name}>{piece.name}</Text>
                  {piece.draw()}
                </View>
              ))}
            </ScrollView>
          )}
        </Provider>
      </SafeAreaProvider>
    </GestureHandlerRootView>
  );
};

registerRootComponent(Gallery);

const styles = StyleSheet.create({
  whole: { flex: 1, backgroundColor: '#FCFCFC' },
  list: { padding: 16, gap: 16 },
  name: { fontSize: 11, color: '#767676', marginBottom: 4 },
});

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
 * `?file=forms` draws the pieces of one file, `&piece=name` one piece on a page of its own. What needs such a page
 * stands at the end of the list as a link.
 */
const files = require.context('.', false, /^\.\/(?!index|piece).*\.tsx$/, 'lazy');
const query = new URLSearchParams(window.location.search);
const file = query.get('file');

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
  return modules.flatMap((one) => one.default);
};

const addressOf = (piece: Piece) => `?${new URLSearchParams({ ...(file && { file }), piece: piece.name })}`;

const SideBySide = ({ pieces }: { pieces: Piece[] }) => (
  <ScrollView contentContainerStyle={styles.list} testID="pieces">
    {pieces
      .filter(({ alone }) => !alone)
      .map((piece) => (
        <View key={piece.name}>
          <Text style={styles.name}>{piece.name}</Text>
          <View testID="piece">{piece.draw()}</View>
        </View>
      ))}
    <View style={styles.links} testID="links">
      {pieces
        .filter(({ alone }) => alone)
        .map((piece) => (
          <a key={piece.name} href={addressOf(piece)}>
            <Text style={styles.name}>{piece.name}</Text>
          </a>
        ))}
    </View>
  </ScrollView>
);

const Gallery = () => {
  const [pieces, setPieces] = useState<Piece[]>([]);
  const [single, setSingle] = useState(query.get('piece'));
  useEffect(() => {
    void loadConfiguration().then(loadPieces).then(setPieces);
    // Journeys turn to the next piece without loading the page anew.
    Object.assign(window, { showPiece: setSingle });
  }, []);
  const piece = pieces.find(({ name }) => name === single);

  return (
    <GestureHandlerRootView style={styles.whole}>
      <SafeAreaProvider>
        <Provider store={appStore}>
          {piece && (
            <View key={single} style={styles.whole} testID="piece">
              {piece.draw()}
            </View>
          )}
          {!single && pieces.length > 0 && <SideBySide pieces={pieces} />}
        </Provider>
      </SafeAreaProvider>
    </GestureHandlerRootView>
  );
};

registerRootComponent(Gallery);

const styles = StyleSheet.create({
  whole: { flex: 1, backgroundColor: '#FCFCFC' },
  list: { padding: 16, gap: 16 },
  links: { flexDirection: 'row', flexWrap: 'wrap', columnGap: 12 },
  name: { fontSize: 11, color: '#767676', marginBottom: 4 },
});

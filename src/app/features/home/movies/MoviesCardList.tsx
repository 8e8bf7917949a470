/*
 * Loads the films and shows them as a row under a title, in a box of fixed height. SectionState
 * gets the rest of the load's result in the same box, along with whether there are films and a way
 * to try again.
 */
import { StyleSheet, View } from 'react-native';

import { MainContentTabSectionTitle } from '@/components/section/MainContentTabSectionTitle';
import { useSectionLoad } from '@/components/section/useSectionLoad';
import { Colors } from '@/constants/Colors';
import { SectionState } from '@/features/content/components/SectionState';
import { MovieCardRow } from '@/features/movies/components/MovieCardRow';
import { MOVIE_CARD_LIST_HEIGHT } from '@/features/movies/components/movieSizes';
import { moviesService } from '@/features/movies/services/moviesService';
import { LoadingTypes } from '@/store/loading/loadingTypes';

interface MoviesCardListProps {
  contentConfig: { title?: string };
}

/** What the centre's cinema shows. */
export const MoviesCardList = ({ contentConfig }: MoviesCardListProps) => {
  // `reload` is taken out because SectionState expects it under another name; what remains is
  // passed on as it is.
  const {
    data: movies = [],
    reload,
    ...state
  } = useSectionLoad(moviesService.fetchMovies, LoadingTypes.FETCH_MOVIES_CARD_LIST);

  // The title stays even without films, and the fixed height keeps the content below in place when
  // they arrive.
  return (
    <View style={styles.section}>
      <MainContentTabSectionTitle titleLabel={contentConfig.title} titleColor={Colors.mineShaft1} />
      <View style={styles.films}>
        {movies.length > 0 && <MovieCardRow movies={movies} />}
        <SectionState {...state} isEmpty={movies.length === 0} height={MOVIE_CARD_LIST_HEIGHT} onRetry={reload} />
      </View>
    </View>
  );
};

const styles = StyleSheet.create({
  section: { paddingVertical: 20 },
  films: { height: MOVIE_CARD_LIST_HEIGHT },
});

import { StyleSheet, View } from 'react-native';

import { Loading } from '@/components/loading/Loading';
import { MainContentTabSectionTitle } from '@/components/section/MainContentTabSectionTitle';
import { useSectionLoad } from '@/components/section/useSectionLoad';
import { Colors } from '@/constants/Colors';
import { loadingPlaceholderStyle } from '@/constants/sizes';
import { MainContentTabEmptySectionView } from '@/features/content/components/MainContentTabEmptySectionView';
import { MovieCardRow } from '@/features/movies/components/MovieCardRow';
import { MOVIE_CARD_LIST_HEIGHT } from '@/features/movies/components/movieSizes';
import { moviesService } from '@/features/movies/services/moviesService';
import { LoadingTypes } from '@/store/loading/loadingTypes';

interface MoviesCardListProps {
  contentConfig: { title?: string };
}

/** What the centre's cinema shows. */
export const MoviesCardList = ({ contentConfig }: MoviesCardListProps) => {
  const {
    data: movies = [],
    isLoading,
    hasFailed,
    reload,
  } = useSectionLoad(moviesService.fetchMovies, LoadingTypes.FETCH_MOVIES_CARD_LIST);

  return (
    <View style={styles.section}>
      <MainContentTabSectionTitle titleLabel={contentConfig.title} titleColor={Colors.mineShaft1} />
      <View style={styles.films}>
        {movies.length > 0 && <MovieCardRow movies={movies} />}
        {!isLoading && movies.length === 0 && (
          <MainContentTabEmptySectionView
            height={MOVIE_CARD_LIST_HEIGHT}
            hasFailed={hasFailed}
            onRetry={reload}
            titleLabelStyle={styles.emptyLabel}
            descriptionLabelStyle={styles.emptyLabel}
          />
        )}
        <Loading
          show={isLoading}
          animateShowing={false}
          handleAndroidBackPress={false}
          style={[loadingPlaceholderStyle, styles.loading]}
        />
      </View>
    </View>
  );
};

const styles = StyleSheet.create({
  section: { paddingVertical: 20 },
  films: { height: MOVIE_CARD_LIST_HEIGHT },
  emptyLabel: { color: Colors.gray100 },
  loading: { backgroundColor: Colors.alabaster },
});

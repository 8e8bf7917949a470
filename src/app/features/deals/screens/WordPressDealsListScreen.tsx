/*
 * Shows the list of the site's deals with a navigation header.
 */
import { WordPressDealsList } from '../components/WordPressDealsList';

const WordPressDealsListScreen = () => <WordPressDealsList withNavHeaderBar />;

export default WordPressDealsListScreen;

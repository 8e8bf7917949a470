// Stands in until the tab screen is here; whoever builds it replaces this file whole.
import { NoResultsPlaceholder } from '@/components/placeholders/NoResultsPlaceholder';

const MainTabScreen = () => <NoResultsPlaceholder description="Disponível em breve" />;

export default MainTabScreen;

import { useRoute } from '@react-navigation/native';

import type { RouteName } from '@/navigation/routeNames';
import type { ParamsOf } from '@/navigation/routeParams';

/** What the screen was opened with: `useScreenParams<'StoreDetails'>()`. */
export const useScreenParams = <Name extends RouteName>(): ParamsOf<Name> =>
  (useRoute().params ?? {}) as ParamsOf<Name>;

import { useRoute } from '@react-navigation/native';
import { type ComponentType, useState } from 'react';

/**
 * A screen that begins anew each time it is opened. One that still stands below is opened again in its place, with new
 * params: nothing of the former booking may stay in it. Coming back to it changes nothing.
 */
export const startAnew = (Screen: ComponentType): ComponentType => {
  const FreshScreen = () => {
    const { params } = useRoute();
    const [opening, setOpening] = useState({ params, count: 0 });
    if (opening.params !== params) setOpening({ params, count: opening.count + 1 });
    return <Screen key={opening.count} />;
  };
  return FreshScreen;
};

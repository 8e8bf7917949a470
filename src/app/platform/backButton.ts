import { hardwareBack } from '@/platform/hardwareBack';

/**
 * Who is asked first. Of one layer, the one that subscribed last is asked first.
 * "navigator" is the way back one screen that is left when nobody else wants the press.
 */
const layers = ['loading', 'overlay', 'screen', 'navigator'] as const;
export type BackButtonLayer = (typeof layers)[number];

/** Answers true when it has taken the press. */
export type BackButtonHandler = () => boolean;

const subscriptions: Record<BackButtonLayer, { handler: BackButtonHandler }[]> = {
  loading: [],
  overlay: [],
  screen: [],
  navigator: [],
};

const press = () =>
  layers.some((layer) => [...subscriptions[layer]].reverse().some((subscription) => subscription.handler()));

/** The only subscription to the hardware back button; everyone who wants presses subscribes here. */
export const backButton = {
  subscribe: (handler: BackButtonHandler, layer: BackButtonLayer = 'screen'): (() => void) => {
    // A record of its own for each call, so that one handler may subscribe twice.
    const subscription = { handler };
    subscriptions[layer].push(subscription);
    hardwareBack.listen(press);
    return () => {
      subscriptions[layer] = subscriptions[layer].filter((other) => other !== subscription);
    };
  },
  /** A press that does not come from the hardware, such as a test's; true when somebody took it. */
  press,
};

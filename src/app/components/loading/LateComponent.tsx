import { type ComponentType, type ReactNode, useEffect, useEffectEvent, useState } from 'react';

import { reportFailure } from '@/platform/reportFailure';

import { FailureBoundary } from './FailureBoundary';

export type LoadComponent<Props extends object = object> = () => Promise<ComponentType<Props>>;

interface LateComponentProps<Props extends object> {
  load: LoadComponent<Props>;
  componentProps: Props;
  /** Shows until the component is there. */
  placeholder?: ReactNode;
  /** Put around the component, and shown only together with it. */
  frame?: (content: ReactNode) => ReactNode;
  /** Runs when the component could not be loaded or drawn; the next opening tries again. */
  onFailure: () => void;
}

const loadedComponents = new Map<unknown, unknown>();

/** Loads a component; one that is loaded ahead shows with the first drawing. */
export const loadLateComponent = async <Props extends object>(load: LoadComponent<Props>) => {
  const component = await load();
  loadedComponents.set(load, component);
  return component;
};

/** A component that is loaded when it is first shown. */
export const LateComponent = <Props extends object>({
  load,
  componentProps,
  placeholder = null,
  frame = (content) => content,
  onFailure,
}: LateComponentProps<Props>) => {
  const [loaded, setLoaded] = useState(() => ({
    Part: loadedComponents.get(load) as ComponentType<Props> | undefined,
  }));
  const { Part } = loaded;
  const fail = useEffectEvent(() => onFailure());

  useEffect(() => {
    if (Part) {
      return undefined;
    }
    let isWaiting = true;
    loadLateComponent(load).then(
      (component) => isWaiting && setLoaded({ Part: component }),
      (error: unknown) => {
        reportFailure('Loading a screen or a part of it', error);
        if (isWaiting) fail();
      },
    );
    return () => {
      isWaiting = false;
    };
  }, [Part, load]);

  return Part
    ? frame(
        <FailureBoundary onFailure={onFailure}>
          <Part {...componentProps} />
        </FailureBoundary>,
      )
    : placeholder;
};

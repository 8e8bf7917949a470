import { useState } from 'react';
import { Gesture } from 'react-native-gesture-handler';
import {
  cancelAnimation,
  Easing,
  useAnimatedStyle,
  useSharedValue,
  withDecay,
  withTiming,
} from 'react-native-reanimated';
import { scheduleOnRN } from 'react-native-worklets';

import { planScale } from './FloorDrawing';
import { type Camera, moveAround, toPlan, toScreen, type ViewSize } from './mapCamera';
import type { Point } from './venueDocument';

/** Points for a metre. */
export const largestScale = 30;
const flight = { duration: 450, easing: Easing.inOut(Easing.cubic) };
/** Radians that two fingers have to turn before the map does: few mean it when they zoom. */
const turnThreshold = 0.2;
/** A map that is let go nearly upright turns upright. */
const uprightThreshold = 0.2;
/** Points that a finger may move and still tap. */
const tapReach = 8;

const clamp = (value: number, smallest: number, largest: number) => {
  'worklet';
  return Math.min(Math.max(value, smallest), largest);
};

interface MapCameraOptions {
  start: Camera;
  viewSize: ViewSize;
  /** The middle of the view stays within these points. */
  bounds: Point[];
  /** Is given the point of the plan. */
  onTap: (at: Point) => void;
}

/**
 * Moves the plan as a whole, under the fingers and by itself. `view` is how it stands at rest: names are laid out for
 * that, and fade while their size is wrong.
 */
export const useMapCamera = ({ start, viewSize, bounds, onTap }: MapCameraOptions) => {
  const rangeX: Point = [Math.min(...bounds.map(([x]) => x)), Math.max(...bounds.map(([x]) => x))];
  const rangeY: Point = [Math.min(...bounds.map(([, y]) => y)), Math.max(...bounds.map(([, y]) => y))];
  const x = useSharedValue(start.x);
  const y = useSharedValue(start.y);
  const scale = useSharedValue(start.scale);
  const turn = useSharedValue(start.turn);
  const fingersTurned = useSharedValue(0);
  const [view, setView] = useState({ scale: start.scale, turn: start.turn });

  const rest = (restScale: number, restTurn: number) =>
    setView((last) =>
      last.scale === restScale && last.turn === restTurn ? last : { scale: restScale, turn: restTurn },
    );

  const current = (): Camera => {
    'worklet';
    return { x: x.get(), y: y.get(), scale: scale.get(), turn: turn.get() };
  };

  const stop = () => {
    'worklet';
    [x, y, scale, turn].forEach((value) => cancelAnimation(value));
  };

  const moveTo = (camera: Camera) => {
    'worklet';
    x.set(clamp(camera.x, rangeX[0], rangeX[1]));
    y.set(clamp(camera.y, rangeY[0], rangeY[1]));
    scale.set(camera.scale);
    turn.set(camera.turn);
  };

  /** About a point of the view, given from its corner. */
  const zoomAndTurn = (focalX: number, focalY: number, factor: number, angle: number) => {
    'worklet';
    const camera = current();
    moveTo(
      moveAround(camera, [focalX - viewSize.width / 2, focalY - viewSize.height / 2], {
        scale: clamp(camera.scale * factor, start.scale * 0.7, largestScale),
        turn: camera.turn + angle,
      }),
    );
  };

  const pan = Gesture.Pan()
    .minDistance(tapReach)
    .onStart(stop)
    .onChange(({ changeX, changeY }) => {
      const camera = current();
      const [dx, dy] = toPlan(camera, changeX, changeY);
      moveTo({ ...camera, x: camera.x - dx, y: camera.y - dy });
    })
    .onEnd(({ velocityX, velocityY }) => {
      const [vx, vy] = toPlan(current(), velocityX, velocityY);
      x.set(withDecay({ velocity: -vx, clamp: rangeX, deceleration: 0.995 }));
      y.set(withDecay({ velocity: -vy, clamp: rangeY, deceleration: 0.995 }));
      scheduleOnRN(rest, scale.get(), turn.get());
    });

  const pinch = Gesture.Pinch()
    .onStart(stop)
    .onChange(({ focalX, focalY, scaleChange }) => zoomAndTurn(focalX, focalY, scaleChange, 0))
    .onEnd(() => scheduleOnRN(rest, scale.get(), turn.get()));

  const rotation = Gesture.Rotation()
    .onStart(() => {
      stop();
      fingersTurned.set(0);
    })
    .onChange(({ anchorX, anchorY, rotationChange }) => {
      fingersTurned.set(fingersTurned.get() + rotationChange);
      if (Math.abs(fingersTurned.get()) > turnThreshold) zoomAndTurn(anchorX, anchorY, 1, rotationChange);
    })
    .onEnd(() => {
      const fullTurns = Math.round(turn.get() / (2 * Math.PI)) * 2 * Math.PI;
      const isNearlyUpright = Math.abs(turn.get() - fullTurns) < uprightThreshold;
      if (isNearlyUpright) turn.set(withTiming(fullTurns, { duration: 150 }));
      scheduleOnRN(rest, scale.get(), isNearlyUpright ? fullTurns : turn.get());
    });

  const reportTap = (dx: number, dy: number) => {
    const camera = current();
    const [right, down] = toPlan(camera, dx, dy);
    onTap([camera.x + right, camera.y + down]);
  };
  const tap = Gesture.Tap()
    .maxDistance(tapReach)
    .onEnd((event) => scheduleOnRN(reportTap, event.x - viewSize.width / 2, event.y - viewSize.height / 2));

  const planStyle = useAnimatedStyle(() => {
    const [dx, dy] = toScreen(current(), x.get(), y.get());
    return {
      transform: [
        { translateX: viewSize.width / 2 - dx },
        { translateY: viewSize.height / 2 - dy },
        { rotate: `${turn.get()}rad` },
        { scale: scale.get() / planScale },
      ],
    };
  });

  const namesStyle = useAnimatedStyle(() => {
    const wrongness = Math.abs(Math.log2(scale.get() / view.scale));
    return { opacity: clamp(1.6 - 2 * wrongness, 0, 1) };
  });

  return {
    view,
    planStyle,
    namesStyle,
    gesture: Gesture.Simultaneous(pan, pinch, rotation, tap),
    /** Zooms with a mouse wheel. */
    zoomAt: (focalX: number, focalY: number, factor: number) => {
      stop();
      zoomAndTurn(focalX, focalY, factor, 0);
      rest(scale.get(), turn.get());
    },
    currentTurn: () => turn.get(),
    /** Settles when the map has arrived, or when a finger has stopped it. */
    flyTo: (target: Camera) =>
      new Promise<void>((resolve) => {
        rest(target.scale, target.turn);
        x.set(withTiming(target.x, flight));
        y.set(withTiming(target.y, flight));
        turn.set(withTiming(target.turn, flight));
        scale.set(withTiming(target.scale, flight, () => scheduleOnRN(resolve)));
      }),
  };
};

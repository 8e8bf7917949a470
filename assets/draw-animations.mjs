/** Writes the animations of the result screens into assets/animations: `node assets/draw-animations.mjs`. */
import fs from 'node:fs';
import path from 'node:path';

import { colour, glyph, svg } from './drawing/art.mjs';
import * as lottie from './drawing/lottie.mjs';

/**
 * The helper for outlines keeps its namespace, as lottie.path, because path is already the name of
 * the node module here.
 */
const { animation, ellipse, fill, fromSvg, group, over, rectangle, stroke, trim } = lottie;
const size = 300;
const middle = [size / 2, size / 2];

/** Rings that grow out of a disc and fade, one after the other, without a visible seam. */
const ripples = (hex, frames, radius = 100) =>
  [0, 0.5].map((phase) => {
    // Frame at which the ring with phase 0.5 starts anew. With 280 frames it begins half grown
    // (scale 122, opacity 17), has faded out at 139, is back at scale 100 and opacity 34 at 140,
    // and at 280 stands where it was at frame 0, so the loop closes.
    const turn = Math.round(frames * phase);
    const grown = (share) => 100 + share * 44;
    const faded = (share) => 34 * (1 - share);
    // Scale and opacity run through the same keys, so a ring returns to its first size just when
    // it has faded to nothing.
    const run = (value) =>
      phase === 0
        ? over([0, value(0), 'even'], [frames, value(1)])
        : over(
            [0, value(phase), 'even'],
            [turn - 1, value(1), 'jump'],
            [turn, value(0), 'even'],
            [frames, value(phase)],
          );
    return {
      at: middle,
      scale: run((share) => [grown(share), grown(share)]),
      opacity: run((share) => [faded(share)]),
      shapes: [group([ellipse(radius * 2), fill(hex)])],
    };
  });

/**
 * It shrinks to 95 per cent and is back at 100 on the last frame, so the loop joins without a
 * jump.
 */
const disc = (hex, frames, radius = 100) => ({
  at: middle,
  scale: over([0, [100, 100]], [frames / 2, [95, 95]], [frames, [100, 100]]),
  shapes: [group([ellipse(radius * 2), fill(hex)])],
});

/** A line that draws itself, rests and is wiped away in the same direction. */
const drawn = (shape, width, frames, from, to, hex = colour.white) =>
  group([
    shape,
    trim(
      over([0, 0, 'jump'], [from, 0], [to, 100], [frames, 100]),
      over([0, 0, 'jump'], [frames - 22, 0], [frames - 2, 100], [frames, 100]),
    ),
    stroke(hex, width),
  ]);

/** Points of an arc, angles in degrees. */
const arc = (radius, from, to) => {
  // A piece spans 60 degrees at most, which keeps the curve close to a circle: 308 degrees become
  // 6 pieces of about 51. The two angles must differ, or there would be no pieces to divide by.
  const steps = Math.ceil(Math.abs(to - from) / 60);
  const step = ((to - from) / steps) * (Math.PI / 180);
  // The usual handle length for a cubic curve that follows a circle. It has the sign of the step,
  // so falling angles turn the handles round as well.
  const reach = (4 / 3) * Math.tan(step / 4) * radius;
  return Array.from({ length: steps + 1 }, (_, index) => {
    const angle = (from * Math.PI) / 180 + index * step;
    const [x, y] = [Math.cos(angle), Math.sin(angle)];
    // A point is its place, then the handle towards the point before it and the one towards the
    // next, both relative to the point and at right angles to the radius.
    return [x * radius, y * radius, y * reach, -x * reach, -y * reach, x * reach].map((value) =>
      Number(value.toFixed(2)),
    );
  });
};

/**
 * The shapes stay in the units of the emoji's own box, so layers that use them name their pivot
 * there with "from" and enlarge it about five times. A name that the set lacks ends the script
 * here, as glyph then returns undefined.
 */
const emojiShapes = (name) => {
  const { body, width, height } = glyph('fluent-emoji-flat', name);
  return fromSvg(svg(width, height, body));
};

/**
 * Shared by the three result marks. The lines made by drawn count from its end: with 280 frames
 * the wiping starts at 258 and is over at 278, just before the loop begins again.
 */
const resultFrames = 280;

/**
 * Layers are listed from the top down: the tick lies on the disc, and the disc hides the rings
 * until they grow past its edge.
 */
const check = () =>
  animation('check', { size, frames: resultFrames }, [
    {
      at: middle,
      shapes: [
        drawn(
          lottie.path([
            [-42, 4],
            [-12, 34],
            [46, -30],
          ]),
          17,
          resultFrames,
          3,
          31,
        ),
      ],
    },
    disc(colour.green, resultFrames),
    ...ripples(colour.green, resultFrames),
  ]);

/**
 * The stroke listed second is drawn first, in frames 3 to 21, and the other follows from 17 to 35.
 * The shaking waits until frame 40, when the cross is complete, and ends at 0 degrees.
 */
const error = () =>
  animation('error', { size, frames: resultFrames }, [
    {
      at: middle,
      turn: over([0, 0, 'jump'], [40, 0], [46, -7], [54, 7], [62, -4], [70, 0], [resultFrames, 0]),
      shapes: [
        drawn(
          lottie.path([
            [34, -34],
            [-34, 34],
          ]),
          17,
          resultFrames,
          17,
          35,
        ),
        drawn(
          lottie.path([
            [-34, -34],
            [34, 34],
          ]),
          17,
          resultFrames,
          3,
          21,
        ),
      ],
    },
    disc(colour.pink, resultFrames),
    ...ripples(colour.pink, resultFrames),
  ]);

/**
 * Three strokes follow each other as in handwriting: the inner ring, the tail, then the outer arc.
 * The tail ends at [56, 0], where the outer arc starts, and their times overlap by two frames so
 * that the pen does not seem to stop.
 */
const at = () => {
  const radius = 56;
  // Falling angles run anticlockwise on the screen; stopping at -308 leaves the sign open at the
  // lower right.
  const outer = arc(radius, 0, -308);
  // Points with two numbers are plain corners; the longer ones add the handles, in the same order
  // as in arc.
  const tail = [
    [25, -26],
    [25, 8, 0, 0, 0, 12],
    [41, 25, -10, 0, 9, 0],
    [radius, 0, 0, 14, 0, 0],
  ];
  return animation('at', { size, frames: resultFrames }, [
    {
      at: middle,
      shapes: [
        drawn(lottie.path(outer), 12, resultFrames, 26, 60),
        drawn(lottie.path(tail), 12, resultFrames, 14, 28),
        drawn(lottie.path(arc(25, 0, -360)), 12, resultFrames, 4, 24),
      ],
    },
    disc('#0EC5DE', resultFrames),
    ...ripples('#0EC5DE', resultFrames),
  ]);
};

/**
 * Both hands make whole turns in the 240 frames, two for the long one and one for the short one,
 * which starts at four o'clock; other amounts would make them jump when the loop restarts. The
 * marks at 12, 3, 6 and 9 are larger and darker.
 */
const clock = () => {
  const frames = 240;
  return animation('clock', { size, frames }, [
    { at: middle, shapes: [group([ellipse(18), fill(colour.ink)])] },
    {
      at: middle,
      turn: over([0, 0, 'even'], [frames, 720]),
      shapes: [
        group([
          lottie.path([
            [0, 0],
            [0, -56],
          ]),
          stroke(colour.pink, 9),
        ]),
      ],
    },
    {
      at: middle,
      turn: over([0, 120, 'even'], [frames, 480]),
      shapes: [
        group([
          lottie.path([
            [0, 0],
            [0, -36],
          ]),
          stroke(colour.ink, 12),
        ]),
      ],
    },
    {
      at: middle,
      shapes: Array.from({ length: 12 }, (_, index) =>
        group(
          [
            rectangle(index % 3 ? 4 : 7, index % 3 ? 8 : 13, 2, [0, -70]),
            fill(index % 3 ? colour.greyDark : colour.ink),
          ],
          { turn: index * 30 },
        ),
      ),
    },
    { at: middle, shapes: [group([ellipse(166), fill(colour.white)]), group([ellipse(200), fill(colour.yellow)])] },
    ...ripples(colour.yellow, frames),
  ]);
};

/** Pieces that fall from above the picture to below it, each at its own point of the way when the loop begins. */
const falling = (count, frames, { width = size, height = size, shapesOf, turns = 2, sway = 16 }) =>
  Array.from({ length: count }, (_, index) => {
    // Multiples of a fraction, cut to their remainder, scatter the pieces without chance, so
    // another run writes the same file. Piece 0 starts at 0.11 of its way.
    const share = (index * 0.7548777 + 0.11) % 1;
    const x = ((index * 0.5698403 + 0.37) % 1) * width;
    // The way begins and ends 20 units outside the picture, which hides the leap from the bottom
    // to the top.
    const [top, bottom] = [-20, height + 20];
    const place = (way) => [
      Math.round(x + Math.sin(way * 2 * Math.PI + index) * sway),
      Math.round(top + way * (bottom - top)),
    ];
    // The frame at which the piece leaves at the bottom and enters again at the top: with share
    // 0.11 and 240 frames, 214.
    const wrap = Math.round(frames * (1 - share));
    // Frames at which the quarters of the way are reached, so that the sway is followed between
    // the ends. Adding 1 keeps the remainder positive for quarters that come after the wrap: with
    // share 0.11 they fall on 34, 94 and 154.
    const stops = [0.25, 0.5, 0.75].map((way) => [Math.round(((way - share + 1) % 1) * frames), way]);
    // The keys must rise in time, but a quarter may lie before or after the wrap, hence the
    // sorting. The last key repeats the first place and closes the loop.
    const keys = [
      [0, place(share), 'even'],
      ...stops
        .filter(([time]) => time > 1 && time < frames - 1 && Math.abs(time - wrap) > 2)
        .map(([time, way]) => [time, place(way), 'even']),
      [wrap - 1, place(1), 'jump'],
      [wrap, place(0), 'even'],
      [frames, place(share)],
    ]
      .filter(([time]) => time >= 0)
      .sort(([first], [second]) => first - second);
    // Neighbours spin in opposite directions. Turns count half circles, so the default of 2 brings
    // a piece back to its first angle.
    const direction = index % 2 ? 1 : -1;
    return {
      at: over(...keys),
      turn: turns ? over([0, index * 40, 'even'], [frames, index * 40 + direction * turns * 180]) : undefined,
      shapes: shapesOf(index, frames),
    };
  });

const confetti = () => {
  const frames = 240;
  const fills = [colour.yellow, colour.pink, colour.blue, colour.green, colour.violet];
  return animation(
    'confetti',
    { size: 400, frames },
    falling(40, frames, {
      width: 400,
      height: 400,
      shapesOf: (index) => {
        // The height follows a cosine, so a flat piece seems to tumble; below zero it is mirrored.
        // Even pieces tumble once in the loop and odd ones twice, whole rounds that make the ninth
        // key equal the first.
        const flips = Array.from({ length: 9 }, (_, step) => [
          Math.round((step * frames) / 8),
          [100, Math.round(100 * Math.cos((step / 4) * Math.PI * (1 + (index % 2)) + index * 1.3))],
          'even',
        ]);
        const shape = index % 4 === 0 ? ellipse(11) : rectangle(index % 4 === 1 ? 8 : 11, index % 4 === 2 ? 18 : 11, 2);
        return [group([shape, fill(fills[index % fills.length])], { scale: over(...flips) })];
      },
    }),
  );
};

/**
 * The snow is listed first and so falls in front of the figure. From ripples it keeps place and
 * shape alone: their growing and fading give way to a slow swell at a constant opacity.
 */
const santaClaus = () => {
  const frames = 240;
  return animation('santaClaus', { size, frames }, [
    ...falling(18, frames, {
      turns: 0,
      shapesOf: (index) => [group([ellipse(5 + (index % 3) * 3), fill(colour.white)])],
    }),
    {
      at: over(
        [0, [150, 158]],
        [frames / 4, [150, 148]],
        [frames / 2, [150, 158]],
        [(frames * 3) / 4, [150, 148]],
        [frames, [150, 158]],
      ),
      from: [16, 18],
      scale: [520, 520],
      turn: over([0, -5], [frames / 2, 5], [frames, -5]),
      shapes: emojiShapes('santa-claus'),
    },
    { at: middle, shapes: [group([ellipse(236), fill('#1F6B4A')])] },
    ...ripples('#1F6B4A', frames, 118).map((ripple) => ({
      ...ripple,
      scale: over([0, [100, 100]], [frames / 2, [112, 112]], [frames, [100, 100]]),
      opacity: 14,
    })),
  ]);
};

const giftCard = () => {
  const frames = 180;
  const parts = emojiShapes('wrapped-gift');
  // The star reaches 10 units from its centre and reach is a percentage, so 190 makes it 19. It
  // lives for 50 frames after its delay, which must end before the loop does: 105 ends at 155 of
  // 180.
  const sparkle = (x, y, reach, delay) => ({
    at: [x, y],
    scale: over(
      [0, [0, 0], 'jump'],
      [delay, [0, 0]],
      [delay + 22, [reach, reach]],
      [delay + 50, [0, 0]],
      [frames, [0, 0]],
    ),
    turn: over([0, 0, 'jump'], [delay, 0], [delay + 50, 90], [frames, 90]),
    shapes: [
      group([
        lottie.path(
          [
            [0, -10, 0, 0, 1, 7],
            [10, 0, -7, -1, -7, 1],
            [0, 10, 1, -7, -1, -7],
            [-10, 0, 7, 1, 7, -1],
            [0, -10, -1, 7],
          ],
          true,
        ),
        fill(delay % 20 ? colour.pink : '#E9AF59'),
      ]),
    ],
  });
  // The gift is squashed at frame 16, stretched at the top of its leap at 34 and squashed again on
  // landing. Its pivot lies low in the picture, so it flattens towards the ground; the shaking
  // starts at 100, long after it has come to rest.
  return animation('giftCard', { size, frames }, [
    sparkle(62, 92, 190, 20),
    sparkle(244, 80, 230, 45),
    sparkle(256, 196, 140, 80),
    sparkle(48, 200, 150, 105),
    {
      at: over(
        [0, [150, 232], 'jump'],
        [20, [150, 232]],
        [34, [150, 206]],
        [48, [150, 232]],
        [60, [150, 224]],
        [70, [150, 232]],
        [frames, [150, 232]],
      ),
      from: [16, 30],
      scale: over(
        [0, [540, 540]],
        [16, [570, 500]],
        [34, [525, 560]],
        [50, [565, 510]],
        [62, [540, 540]],
        [frames, [540, 540]],
      ),
      turn: over([0, 0, 'jump'], [100, 0], [106, -4], [114, 4], [122, -3], [130, 0], [frames, 0]),
      shapes: parts,
    },
    disc(colour.pinkLight, frames, 126),
  ]);
};

const animations = { confetti, clock, at, check, error, santaClaus, giftCard };

// The keys become the names of the files, so renaming one leaves the old file behind. The folder
// has to exist, since writing a file does not create it.
for (const [name, make] of Object.entries(animations)) {
  fs.writeFileSync(path.join(import.meta.dirname, 'animations', `${name}.json`), JSON.stringify(make()));
}

/*
 * Composes a set of vector pictures as plain records, each with a drawing size, a finished width
 * in pixels and a string of SVG markup. Drawing helpers from art.mjs return markup, the local
 * helpers join that into larger motifs, and scene, page or picture wraps the result in a record.
 * Joining strings is also layering: SVG paints in document order, so whatever is added later
 * covers what came before. The records are built once, while the module loads, so every helper
 * must be defined above the exported maps that call it. Nothing is drawn to a file or kept as
 * changing state here; importers read the finished records.
 */
import {
  badge,
  blob,
  box,
  card,
  code,
  colour,
  desk,
  disc,
  emoji,
  gate,
  ground,
  group,
  icon,
  line,
  parkingSign,
  phone,
  pin,
  plainStroller,
  pod,
  receipt,
  sparkles,
  stroller,
  ticket,
  words,
} from './art.mjs';

/**
 * These names are used both as helper arguments and directly inside markup templates.
 * Destructuring a name that the palette lacks raises no error: the constant is just undefined, and
 * a template such as the header path in calendar would then write fill="undefined". Rename a
 * colour in the palette and here together. Tones needed in only a few places are written as hex
 * strings where they are used.
 */
const { ink, white, grey, greyDark, yellow, yellowLight, blue, blueLight, bluePale } = colour;
const { green, greenLight, pink, pinkLight, pinkPale, violet, violetLight } = colour;

/** A square scene on a soft shape. `pixels` is the width of the finished picture. */
const scene = (ground1, content, { seed = 1, pixels = 480 } = {}) => ({
  width: 480,
  height: 480,
  pixels,
  content: (ground1 ? blob(240, 244, 212, ground1, seed) : '') + content,
});

/** Pages of the service introductions lie on yellow: white ground, so that every colour stands out. */
const page = (content, seed) => scene(white, content, { seed, pixels: 450 });

/**
 * The general record, for drawings that are not 480 square or that need no soft shape behind them.
 * Width and height are the units in which the content is placed, while pixels is the width of the
 * finished picture, so 390 units at 1170 pixels gives three pixels a unit and 96 at 288 does the
 * same. Changing pixels alone alters the sharpness and leaves every coordinate valid; changing
 * width or height means placing the content anew. All three are plain numbers, so swapped
 * arguments go unnoticed.
 */
const picture = (width, height, pixels, content) => ({ width, height, pixels, content });

/**
 * Five sparkles near the edges of a 480 square, leaving the middle to the motif. The first colour
 * goes to three of them and the second to two, so callers choose a pair that shows up on their
 * ground, such as yellow and pink on violet. The places are fixed: x 442 would fall outside a
 * drawing 390 wide, which is why pictures of other sizes call sparkles with places of their own.
 */
const stars = (fill = pink, other = blue) =>
  sparkles([66, 132, 17, fill], [420, 108, 22, other], [442, 368, 8, fill], [42, 372, 7, other], [372, 50, 6, fill]);

/**
 * The rim is what the white disc leaves uncovered of the dark one, 16 percent of the radius. Both
 * hands are a single path that runs down from above the centre and then off to the lower right.
 * For radius 74 at 336, 318 it starts at 336, 281, reaches the centre at 318 and goes on by 26.64
 * across and 14.8 down, which reads as about four o'clock. Every measure is a share of the radius,
 * so the clock keeps its look at any size.
 */
const clockFace = (x, y, radius) =>
  disc(x, y, radius, ink) +
  disc(x, y, radius * 0.84, white) +
  line(`M${x} ${y - radius * 0.5}V${y}l${radius * 0.36} ${radius * 0.2}`, pink, radius * 0.13);

/**
 * Drawn around its own origin and then moved and scaled by group, so the numbers inside stay the
 * same wherever it is used. The order matters: the header covers the top of the sheet, and the two
 * rings, from -106 to -66, cross the sheet's upper edge at -84. The eight days fill two rows of
 * four, with columns at -68, -30, 8 and 46; the last ends at 68, which keeps them centred. Index 5
 * is the green one, second in the lower row. The mark comes last, in the same units, and so lies
 * over the days.
 */
const calendar = (x, y, scale = 1, mark = '') =>
  group(
    box(-90, -84, 180, 176, 22, white, `stroke="${ink}" stroke-width="7"`) +
      `<path fill="${pink}" d="M-90-30v-32a22 22 0 0 1 22-22H68a22 22 0 0 1 22 22v32Z" stroke="${ink}" stroke-width="7"/>` +
      [-44, 44].map((at) => box(at - 7, -106, 14, 40, 7, ink)).join('') +
      [0, 1, 2, 3, 4, 5, 6, 7]
        .map((index) =>
          box(-68 + (index % 4) * 38, -10 + Math.floor(index / 4) * 42, 22, 22, 6, index === 5 ? green : grey),
        )
        .join('') +
      mark,
    x,
    y,
    0,
    scale,
  );

/**
 * The content is placed between the back and the front, so it looks tucked in: the front's V runs
 * from -50 at the sides down to 30 in the middle and hides what lies below it. Content uses the
 * envelope's own units and is scaled with it. In imgEmailVerification the letter spans -132 to 18
 * while the back starts at -80, so 52 units stand out above the envelope. Adding the content after
 * the front path would lay the letter on top instead.
 */
const envelope = (x, y, scale = 1, content = '') =>
  group(
    box(-120, -80, 240, 164, 20, '#FFD34D') +
      content +
      `<path fill="#FFE27F" d="M-120 64V-50L0 30 120-50V64a20 20 0 0 1-20 20H-100a20 20 0 0 1-20-20Z"/>` +
      line('M-112 76L-22 16M112 76L22 16', '#F2B92B', 6),
    x,
    y,
    0,
    scale,
  );

/**
 * The origin is the middle of the bottom edge, so y is the line the gift stands on and can match
 * the ground beneath it, as with 404 for both in imgScanReceiptsDefaultOnboarding. Scaling
 * therefore makes it grow upwards from the ground and not sink into it. The lid reaches 8 units
 * over the body, from -110 to -102, so no gap shows. The faint dark strip under the lid must come
 * before the ribbon, which then stays evenly coloured. At scale 1.5 the lid is 294 units wide.
 */
const gift = (x, y, scale = 1, fill = pink, ribbon = yellow) =>
  group(
    box(-86, -110, 172, 110, 12, fill) +
      box(-98, -146, 196, 44, 12, fill) +
      box(-98, -108, 196, 8, 0, ink, 'opacity=".12"') +
      box(-16, -146, 32, 146, 0, ribbon) +
      `<path fill="none" stroke="${ribbon}" stroke-width="15" stroke-linejoin="round" d="M0-150c-20-46-72-52-70-20 2 22 44 20 70 20 26 0 68 2 70-20 2-32-50-26-70 20Z"/>`,
    x,
    y,
    0,
    scale,
  );

/**
 * Here y is the middle of the car, not the line it stands on, unlike gift and stall. The ground is
 * derived from the size: a car of 220 at y 318 gets its ground at 318 + 79.2 = 397.2, with a size
 * of 105.6, so it stays under the wheels when the size changes. It is drawn first, so that the car
 * covers it. The options reach only the car. Do not combine this with a separate ground for the
 * same car, or the two will overlap.
 */
const parkedCar = (x, y, size, options) =>
  ground(x, y + size * 0.36, size * 0.48) + emoji('automobile', x, y, size, options);

/**
 * The order of the properties sets what a caller may change: fill stands before the spread and can
 * be replaced, content stands after it and cannot. Turn and scale pass through to card. The
 * details are placed around the card's middle, on an area from -150 to 150 across and -94 to 94
 * down, and the pale wave repeats the rounded lower corners with radius 20 so that it follows the
 * outline. At scale 1.1 this is 330 by 206.8, which just fits the 340 by 214 of
 * imgCartaoRovantaComplete.
 */
const rewardCard = (x, y, options) =>
  card(x, y, {
    fill: '#EB0203',
    ...options,
    content:
      `<path fill="#fff" opacity=".1" d="M-150 40C-70-30 20 60 150-40v114a20 20 0 0 1-20 20h-260a20 20 0 0 1-20-20Z"/>` +
      icon('loyalty', -112, -56, 46, white) +
      box(-130, -4, 44, 32, 7, '#FFD34D') +
      line('M-130 12h44M-108-4v32', '#C98B1B', 2.5) +
      [0, 1, 2, 3].map((index) => box(-130 + index * 62, 52, 46, 10, 5, white)).join('') +
      icon('star', 112, -54, 50, yellow),
  });

/**
 * Like gift, it stands on y and grows upwards, here to 204 units at scale 1. The awning is added
 * after the wall, window and door so that it hangs in front of them, and the dark beam comes last
 * to hide the top 6 units of the strips. The strips end at -190 + 54 + 23 = -113, which leaves 13
 * units free above the window and door at -100. Making the awning deeper uses up that gap.
 */
const stall = (x, y, scale = 1, accent = pink) =>
  group(
    box(-120, -160, 240, 160, 10, white, `stroke="${ink}" stroke-width="6"`) +
      box(-98, -100, 104, 66, 8, blueLight) +
      box(34, -100, 62, 100, 8, ink) +
      disc(84, -48, 5, yellow) +
      Array.from({ length: 6 }, (_, index) => {
        // The start of -138 is half of six strips of 46, so the awning is centred: the first strip
        // begins at -138 and the last runs from 92 to 138, within the beam's -142 to 142. A
        // different number or width of strips needs a new start, and the beam has to follow.
        const left = -138 + index * 46;
        // The radius of 23 is half the strip's width, so the arc back to the left edge is an exact
        // half circle hanging down; the two numbers must change together. Even strips take the
        // accent and odd ones are white, so with six strips the left end is coloured and the right
        // end white.
        return `<path fill="${index % 2 ? white : accent}" stroke="${ink}" stroke-width="5" d="M${left}-190h46v54a23 23 0 0 1-46 0Z"/>`;
      }).join('') +
      box(-142, -204, 284, 20, 8, ink),
    x,
    y,
    0,
    scale,
  );

/**
 * The badge is added after the content and sits at the upper right, so callers keep their motif to
 * the left or low enough not to lose anything important beneath it. No stars are added. The seed
 * goes on to scene and shapes only the soft ground; leaving it out gives scene's default of 1.
 */
const cancelled = (content, seed) => scene(pinkLight, content + badge('close', 372, 128, 50, pink), { seed });

/**
 * The gate follows the content, so its barrier passes in front of the vehicle. The ground is
 * already laid here, which is why callers hand over a bare emoji: parkedCar would bring a second
 * ground with it. The vehicles stand around x 280 to 292, to the right of the gate's place at 112.
 * Pictures with an open gate do not come through here; they call gate themselves with open set to
 * true.
 */
const closedGate = (content, seed) =>
  scene(pinkLight, ground(236, 398, 190) + content + gate(112, 398, { length: 300 }) + stars(yellow, blue), { seed });

/**
 * Discs on one centre, each smaller than the one before by 17 percent of the full radius: 190,
 * 157.7, 125.4 and 93.1 for a radius of 190. They overlap, so the given opacity is that of the
 * outer ring alone and the middle is stronger: four layers of 0.16 cover 1 - 0.84 to the fourth
 * power, about 0.5. More steps therefore need a lower opacity. Keep steps at 6 or fewer, because a
 * seventh disc would have a negative radius.
 */
const waves = (x, y, radius, fill, steps = 4, opacity = 0.16) =>
  Array.from({ length: steps }, (_, index) => disc(x, y, radius * (1 - index * 0.17), fill, opacity)).join('');

/** Places spread evenly over an area without a visible pattern. */
const scatter = (width, height, count, drawOne) =>
  Array.from({ length: count }, (_, index) =>
    drawOne(
      Math.round(((0.37 + index * 0.7548777) % 1) * width),
      Math.round(((0.21 + index * 0.5698403) % 1) * height),
      index,
    ),
  ).join('');

/**
 * The pieces fill an area that starts at 0, 0; to cover another part, wrap the result in group, as
 * imgScanReceiptsLevelsCampaignHeaderBackground does to begin at 235. Places come from scatter and
 * depend on the index, not on chance, so each run gives the same picture, and a higher count adds
 * pieces without moving the earlier ones. On 390 by 260 the first lies at 144, 55 and the second
 * at 49, 203.
 */
const confetti = (width, height, count, fills) =>
  scatter(width, height, count, (x, y, index) => {
    // The colours repeat in the order given, so fills must not be empty: index % 0 is NaN and
    // would pick undefined. With four fills the dots, which are pieces 0, 3, 6 and 9, take fills
    // 0, 3, 2 and 1, so dots are not tied to a single colour.
    const fill = fills[index % fills.length];
    // Every third piece is a dot, which needs no turning. The others are strips drawn from -7 to 7
    // and -3 to 3, centred on the origin so that they turn about their own middle and stay where
    // scatter put them. Steps of 47 degrees keep neighbours from lining up: pieces 1, 2, 4 and 5
    // get 47, 94, 8 and 55. Half a turn is range enough, since a strip looks the same upside down.
    return index % 3 === 0 ? disc(x, y, 4, fill) : group(box(-7, -3, 14, 6, 3, fill), x, y, (index * 47) % 180);
  });

/**
 * Size and strength vary by index with different periods, four radii from 1.5 to 4.5 and three
 * opacities of 0.3, 0.5 and 0.7, so a flake's look repeats only after twelve. In imgChristmas the
 * height passed is 560 and not the full 633, because the red ground keeps its full width only down
 * to there and white flakes below could fall beside it.
 */
const snow = (width, height, count) =>
  scatter(width, height, count, (x, y, index) => disc(x, y, 1.5 + (index % 4), white, 0.3 + (index % 3) * 0.2));

/**
 * Twelve rays around a centre, each with a white spark beyond its tip. The drawing reaches past
 * the given radius: the sparks of the long rays end at 0.92 + 0.16 + 0.045 = 1.125 times that
 * value. In imgFireworks a radius of 62 at y 82 therefore extends 69.75 upwards and stays about 12
 * units below the top edge. Allow for this when moving or enlarging one.
 */
const firework = (x, y, radius, fill) =>
  Array.from({ length: 12 }, (_, index) => {
    // The direction of the ray as a unit vector, in steps of 30 degrees. SVG counts y downwards,
    // so index 0 points right, index 3 points straight down and the rays follow clockwise. The 12
    // in the loop and the 6 here belong together: the divisor is half the number of rays, or the
    // circle does not close evenly.
    const [across, down] = [Math.cos((index * Math.PI) / 6), Math.sin((index * Math.PI) / 6)];
    // Start and end of the ray as shares of the radius. Odd rays are shorter and begin nearer the
    // centre, so the tips form two rings and not one. For a radius of 62 the odd rays run from
    // 18.6 to 43.4 and the even ones from 26.04 to 57.04.
    const [from, to] = index % 2 ? [0.3, 0.7] : [0.42, 0.92];
    // The spark uses the same direction as the ray, 0.16 of the radius further out, so it stays in
    // line with it. For the yellow one at 92, 82 with radius 62, ray 0 runs from x 118.04 to
    // 149.04 at a width of 4.65, and its spark sits at x 158.96 with a radius of 2.79. Nothing is
    // rounded, so the markup holds long decimals.
    return (
      line(
        `M${x + across * radius * from} ${y + down * radius * from}L${x + across * radius * to} ${y + down * radius * to}`,
        fill,
        radius * 0.075,
      ) + disc(x + across * radius * (to + 0.16), y + down * radius * (to + 0.16), radius * 0.045, white)
    );
  }).join('');

/**
 * Each key leads to one finished record. Where the first argument of scene is undefined, no soft
 * shape is drawn and the picture has no ground of its own. The entries with jpeg set to true start
 * with a box over their whole area, which they need because JPEG has no transparency; picture
 * returns no such key, so the spread after it leaves the flag alone. The gradients have the ids
 * night, evening and stage. Keep ids distinct, since url(#…) looks them up across a whole document
 * if pictures are ever placed in one.
 */
export const illustrations = {
  // First-run walkthrough
  imgWalkthroughShoppingCenter: picture(
    390,
    520,
    900,
    blob(195, 260, 186, white, 2) +
      ground(195, 404, 150) +
      emoji('department-store', 195, 270, 270) +
      emoji('deciduous-tree', 62, 350, 100) +
      emoji('shopping-bags', 318, 352, 110) +
      sparkles([48, 130, 16, pink], [342, 118, 20, blue], [330, 74, 6, pink]),
  ),
  imgWalkthroughDeals: picture(
    390,
    520,
    900,
    blob(195, 260, 186, white, 4) +
      ground(195, 420, 130) +
      emoji('shopping-bags', 195, 322, 190) +
      ticket(140, 160, { turn: -14, scale: 0.8 }) +
      ticket(270, 212, { turn: 12, scale: 0.66, fill: blue }) +
      sparkles([48, 250, 16, yellow], [352, 120, 20, pink]),
  ),
  imgWalkthroughBooking: picture(
    390,
    520,
    900,
    blob(195, 260, 186, white, 5) +
      ground(195, 424, 130) +
      phone(195, 276, { content: calendar(0, -10, 0.6) + box(-46, 76, 92, 26, 13, ink) }) +
      emoji('automobile', 76, 366, 120) +
      emoji('bicycle', 318, 366, 112) +
      sparkles([60, 170, 18, pink], [336, 150, 20, blue]),
  ),
  imgWalkthroughScanReceipts: picture(
    390,
    520,
    900,
    blob(195, 260, 186, white, 6) +
      ground(195, 424, 130) +
      receipt(150, 270, { turn: -8, scale: 1.15 }) +
      phone(258, 288, {
        turn: 8,
        scale: 0.86,
        screen: bluePale,
        content:
          receipt(0, -10, { scale: 0.62 }) + line('M-52-96v-16h16M52-96v-16h-16M-52 84v16h16M52 84v16h-16', green, 7),
      }) +
      gift(88, 430, 0.5) +
      sparkles([60, 130, 18, yellow], [342, 108, 20, pink]),
  ),

  // Receipt-scanning campaigns
  imgScanReceiptsDefaultOnboarding: scene(
    yellowLight,
    ground(236, 404, 140) + receipt(196, 236, { turn: -8, scale: 1.3 }) + gift(340, 404, 0.78) + stars(),
    { seed: 2 },
  ),
  imgScanReceiptsLevelsOnboarding: scene(
    violetLight,
    ground(240, 404, 150) +
      receipt(168, 232, { turn: -10, scale: 1.2, accent: violet }) +
      emoji('trophy', 324, 300, 190) +
      stars(yellow, pink),
    { seed: 3 },
  ),
  imgScanReceiptsLevelsBannerBackground: picture(
    350,
    130,
    1050,
    box(0, 0, 350, 130, 0, violet) +
      waves(318, 96, 150, white, 4, 0.07) +
      waves(20, 0, 70, white, 2, 0.05) +
      `<g opacity=".5">${confetti(350, 130, 18, [yellow, pink, blue, white])}</g>`,
  ),
  imgScanReceiptsLevelsBannerGift: picture(
    284,
    260,
    568,
    gift(142, 240, 1.05, pink, yellow) +
      emoji('star', 44, 58, 56, { turn: -14 }) +
      emoji('star', 244, 76, 40, { turn: 16 }),
  ),
  imgScanReceiptsLevelsCampaignHeaderBackground: picture(
    375,
    243,
    1125,
    box(0, 0, 375, 243, 0, violetLight) +
      // Dark behind the white title, light behind what stands below it.
      `<path d="M0 0H375V130Q200 190 0 174Z" fill="${violet}"/>` +
      group(confetti(140, 130, 9, [pink, yellow, blue, violetLight]), 235, 0),
  ),
  imgScanReceiptsLevelsCampaignHeaderGirl: picture(
    148,
    288,
    444,
    ground(74, 279, 50) +
      emoji('woman-standing', 74, 160, 236) +
      group(gift(0, 0, 0.36), 112, 278) +
      emoji('star', 28, 66, 30, { turn: -12 }),
  ),

  // Parking spot
  imgParkingSpotOnboardingPage1: page(
    parkingSign(350, 384, 210) + emoji('deciduous-tree', 104, 300, 170) + parkedCar(228, 318, 220) + stars(),
    1,
  ),
  imgParkingSpotOnboardingPage2: page(
    ground(240, 398, 130) +
      phone(212, 236, { scale: 1.12, content: calendar(0, -12, 0.62) + box(-46, 74, 92, 26, 13, ink) }) +
      emoji('automobile', 340, 352, 150) +
      stars(),
    2,
  ),
  imgParkingSpotOnboardingPage3: page(
    parkedCar(300, 326, 180) + gate(108, 392, { open: true, length: 230 }) + stars(green, pink),
    3,
  ),
  imgParkingSpotDetails: scene(
    yellowLight,
    parkingSign(356, 392, 220) + emoji('deciduous-tree', 100, 306, 170) + parkedCar(230, 324, 230) + stars(),
    { pixels: 900 },
  ),
  imgParkingSpotCancel: cancelled(parkingSign(112, 392, 200) + parkedCar(268, 314, 240), 2),
  imgParkingSpotGateClosed: closedGate(emoji('automobile', 292, 316, 226), 4),

  // Meeting pods
  imgMeetingPodsOnboardingPage1: page(ground(240, 404, 150) + pod(240, 400, 1.06) + stars(), 2),
  imgMeetingPodsOnboardingPage2: page(
    ground(240, 404, 140) +
      phone(188, 240, { content: calendar(0, -12, 0.62) + box(-46, 74, 92, 26, 13, ink) }) +
      clockFace(336, 318, 74) +
      stars(),
    3,
  ),
  imgMeetingPodsOnboardingPage3: page(
    ground(240, 404, 150) +
      pod(196, 400, 0.98, { isOpen: true }) +
      badge('lock-open', 376, 180, 50, green) +
      stars(yellow, pink),
    5,
  ),
  imgMeetingPodsOnboardingPage4: page(
    ground(240, 404, 150) +
      emoji('laptop', 214, 316, 230) +
      emoji('headphone', 350, 208, 130) +
      emoji('hot-beverage', 364, 356, 96) +
      emoji('muted-speaker', 120, 156, 100) +
      stars(),
    4,
  ),
  imgMeetingPodsDetails: scene(
    yellowLight,
    ground(240, 404, 170) + pod(222, 400, 1.04) + emoji('potted-plant', 384, 340, 130) + stars(),
    { pixels: 900, seed: 2 },
  ),
  imgMeetingPodsCancel: cancelled(ground(206, 408, 124) + pod(206, 404, 0.94), 3),
  imgMeetingPodsGateClosed: scene(
    pinkLight,
    ground(226, 402, 130) + pod(226, 398, 1) + badge('lock', 362, 330, 52, pink),
    { seed: 5 },
  ),

  // Co-working
  imgCoWorkingOnboardingPage1: page(
    ground(240, 402, 170) + desk(240, 398, 1.16) + emoji('light-bulb', 240, 106, 80) + stars(),
    3,
  ),
  imgCoWorkingOnboardingPage2: page(
    ground(240, 404, 140) +
      phone(180, 240, { content: calendar(0, -12, 0.62) + box(-46, 74, 92, 26, 13, ink) }) +
      emoji('laptop', 342, 336, 160) +
      stars(),
    4,
  ),
  imgCoWorkingOnboardingPage3: page(
    ground(240, 404, 150) +
      emoji('technologist', 166, 270, 220) +
      emoji('woman-technologist', 320, 286, 200) +
      stars(yellow, pink),
    6,
  ),
  imgCoWorkingOnboardingPage4: page(
    ground(240, 404, 130) + emoji('door', 204, 262, 270) + badge('lock-open', 338, 300, 56, green) + stars(),
    1,
  ),
  imgCoWorkingDetails: scene(
    greenLight,
    ground(240, 402, 170) + desk(240, 398, 1.16) + emoji('light-bulb', 240, 106, 80) + stars(yellow, pink),
    { pixels: 900, seed: 3 },
  ),

  // Cycling hub
  imgCyclingHubOnboardingPage1: page(
    ground(240, 388, 170) + emoji('deciduous-tree', 112, 260, 200) + emoji('bicycle', 250, 300, 240) + stars(),
    5,
  ),
  imgCyclingHubOnboardingPage2: page(
    ground(240, 404, 150) +
      phone(168, 240, { content: calendar(0, -12, 0.62) + box(-46, 74, 92, 26, 13, ink) }) +
      emoji('kick-scooter', 334, 306, 190) +
      stars(),
    2,
  ),
  imgCyclingHubOnboardingPage3: page(
    ground(240, 396, 160) +
      emoji('bicycle', 220, 312, 220) +
      badge('lock', 346, 176, 56, ink, yellow) +
      stars(green, pink),
    3,
  ),
  imgCyclingHubOnboardingPage4: page(ground(240, 396, 170) + emoji('person-biking', 246, 256, 290) + stars(), 4),
  imgCyclingHubDetailsBicycle: scene(
    greenLight,
    ground(240, 388, 170) +
      emoji('deciduous-tree', 112, 260, 200) +
      emoji('bicycle', 250, 300, 240) +
      stars(yellow, pink),
    { pixels: 900, seed: 5 },
  ),
  imgCyclingHubDetailsScooter: scene(
    greenLight,
    ground(240, 392, 170) +
      emoji('deciduous-tree', 112, 262, 200) +
      emoji('kick-scooter', 260, 280, 240) +
      stars(yellow, pink),
    { pixels: 900, seed: 2 },
  ),
  imgCyclingHubCancelBicycle: cancelled(ground(240, 392, 150) + emoji('bicycle', 240, 284, 290), 1),
  imgCyclingHubCancelScooter: cancelled(ground(240, 396, 140) + emoji('kick-scooter', 234, 256, 290), 4),
  imgCyclingHubGateClosedBicycle: closedGate(emoji('bicycle', 286, 286, 260), 2),
  imgCyclingHubGateClosedScooter: closedGate(emoji('kick-scooter', 280, 276, 260), 3),
  imgCyclingHubBackground: picture(
    390,
    260,
    1170,
    box(0, 0, 390, 260, 0, bluePale) +
      disc(318, 62, 30, yellow) +
      emoji('cloud', 84, 58, 74) +
      emoji('cloud', 226, 40, 48) +
      `<path fill="${greenLight}" d="M0 170C90 110 170 150 230 140S340 90 390 130V260H0Z"/><path fill="#97CC97" d="M0 206C120 176 250 196 390 184V260H0Z"/>` +
      emoji('deciduous-tree', 52, 156, 96) +
      emoji('deciduous-tree', 344, 150, 80) +
      box(0, 228, 390, 8, 0, white, 'opacity=".6"') +
      emoji('bicycle', 196, 184, 116),
  ),

  // Personal shopper
  imgPersonalShopperOnboardingPage1: page(
    ground(240, 404, 150) +
      emoji('woman-standing', 170, 252, 300) +
      emoji('dress', 318, 250, 170) +
      emoji('high-heeled-shoe', 336, 366, 90) +
      stars(),
    2,
  ),
  imgPersonalShopperOnboardingPage2: page(
    ground(240, 404, 150) +
      emoji('artist-palette', 196, 276, 240) +
      emoji('lipstick', 348, 300, 130, { turn: 14 }) +
      stars(),
    3,
  ),
  imgPersonalShopperOnboardingPage3: page(
    ground(240, 404, 150) +
      emoji('shopping-bags', 206, 288, 250) +
      emoji('sunglasses', 330, 168, 120) +
      emoji('handbag', 368, 344, 100) +
      stars(),
    4,
  ),
  imgPersonalShopperImageQueryDetails: picture(96, 96, 288, disc(48, 48, 46, white) + emoji('dress', 48, 49, 66)),
  imgPersonalShopperPremiumDetails: picture(96, 96, 288, disc(48, 48, 46, white) + emoji('gem-stone', 48, 50, 62)),
  imgPersonalShopperColoringDetails: picture(
    96,
    96,
    288,
    disc(48, 48, 46, white) + emoji('artist-palette', 48, 49, 64),
  ),
  imgPersonalShopper: page(
    ground(240, 406, 160) +
      emoji('woman-standing', 164, 254, 296) +
      emoji('shopping-bags', 322, 330, 160) +
      emoji('dress', 330, 176, 130) +
      stars(),
    5,
  ),

  // Smart parking
  imgSmartParkingOnboardingPage1: page(
    parkedCar(296, 322, 200) +
      gate(104, 394, { open: true, length: 220 }) +
      badge('photo-camera', 346, 158, 44, ink, yellow) +
      stars(green, pink),
    5,
  ),
  imgSmartParkingOnboardingPage2: page(
    ground(240, 404, 150) +
      phone(196, 238, {
        content:
          icon('local-parking', 0, -56, 74, '#0A7AFF') +
          words('2,40 €', 0, 20, 30, ink) +
          box(-46, 48, 92, 30, 15, green) +
          icon('check', 0, 63, 26, white),
      }) +
      emoji('credit-card', 334, 330, 170, { turn: -10 }) +
      stars(),
    2,
  ),
  imgSmartParkingOnboardingPage3: page(
    ground(240, 402, 150) +
      rewardCard(240, 244, { turn: -8 }) +
      parkedCar(318, 356, 130) +
      emoji('wrapped-gift', 128, 356, 104) +
      stars(yellow, blue),
    3,
  ),

  // Baby stroller
  imgBabyStroller: scene(
    pinkLight,
    ground(244, 402, 150) +
      stroller(236, 398, 1.08) +
      emoji('balloon', 318, 112, 90) +
      sparkles([66, 132, 17, yellow], [432, 190, 18, blue], [432, 332, 8, yellow], [52, 330, 7, blue]),
    { pixels: 900, seed: 2 },
  ),
  imgBabyStrollerSuccess: scene(
    greenLight,
    ground(236, 402, 150) + stroller(226, 398, 1.04, yellow) + badge('check', 370, 338, 50, green),
    { seed: 3 },
  ),
  // The first page's picture is also drawn in one colour elsewhere: gaps tell its parts apart there.
  imgBabyStrollerOnboardingPage1: scene(undefined, plainStroller(200, 414, 1.52), { pixels: 450 }),
  imgBabyStrollerOnboardingPage2: page(
    ground(240, 404, 150) +
      phone(160, 240, {
        content: code(0, -14, 92) + line('M-58-76v-16h16M58-76v-16h-16M-58 46v18h16M58 46v18h-16', green, 7),
      }) +
      stroller(328, 396, 0.66) +
      stars(yellow, blue),
    4,
  ),
  imgBabyStrollerOnboardingPage3: page(
    ground(240, 402, 150) + stroller(214, 398, 0.98) + badge('lock-open', 376, 330, 50, green) + stars(yellow, blue),
    5,
  ),

  // Car location
  imgStoreCarLocationOnboardingPage1: page(parkedCar(238, 334, 250) + pin(240, 246, 170) + stars(yellow, blue), 1),
  imgStoreCarLocationOnboardingPage2: page(
    ground(240, 404, 150) +
      phone(206, 240, {
        scale: 1.08,
        content: code(0, -14, 92) + line('M-58-76v-16h16M58-76v-16h-16M-58 46v18h16M58 46v18h-16', green, 7),
      }) +
      parkedCar(344, 352, 140) +
      stars(),
    4,
  ),
  imgStoreCarLocationOnboardingPage3: page(
    ground(240, 404, 150) +
      emoji('world-map', 226, 296, 280) +
      pin(300, 290, 150) +
      emoji('footprints', 140, 270, 70, { turn: 40 }) +
      stars(),
    6,
  ),
  // Beside their names these two are no larger than an icon: few parts, up to the edges.
  imgStoreCarLocation: scene(undefined, phone(240, 240, { scale: 1.68, screen: yellow, content: pin(0, 74, 150) })),
  imgStoreCarLocationSMS: scene(
    undefined,
    phone(140, 240, { scale: 1.68, screen: yellow, content: pin(0, 36, 150) }) +
      `<path fill="${green}" stroke="${white}" stroke-width="16" d="M252 228H424a48 48 0 0 1 48 48V374a48 48 0 0 1-48 48H344l-74 62V422H252a48 48 0 0 1-48-48V276a48 48 0 0 1 48-48Z"/>` +
      [268, 338, 408].map((at) => disc(at, 325, 24, white)).join(''),
  ),
  imgStoreCarLocationBackground: picture(
    390,
    260,
    1170,
    box(0, 0, 390, 260, 0, '#EDF2F5') +
      line('M-20 196L150 150 410 214M110-20L176 280M300-20L252 280M-20 70L410 40', white, 26) +
      box(196, 74, 50, 42, 6, greenLight) +
      box(24, 96, 74, 50, 6, grey) +
      box(306, 96, 60, 62, 6, grey) +
      emoji('automobile', 196, 178, 84) +
      pin(196, 148, 84),
  ),

  // Reservable services of every kind
  imgQUVAGateOpen: scene(
    greenLight,
    ground(240, 402, 190) +
      emoji('automobile', 310, 336, 170) +
      gate(112, 400, { open: true, length: 250 }) +
      badge('check', 372, 170, 46, green),
    { seed: 3 },
  ),

  // Others
  imgActiveParking: scene(
    greenLight,
    parkingSign(352, 392, 210) + parkedCar(210, 324, 220) + clockFace(146, 156, 54) + stars(yellow, pink),
    { seed: 4 },
  ),
  imgAlert: scene(
    pinkPale,
    emoji('open-file-folder', 240, 266, 230) +
      emoji('magnifying-glass-tilted-left', 322, 316, 150, { flip: true }) +
      stars(yellow, blue),
    { seed: 3 },
  ),
  imgBanner: picture(
    390,
    180,
    1170,
    box(0, 0, 390, 180, 0, yellow) +
      waves(310, 120, 180, white, 4, 0.18) +
      emoji('shopping-bags', 306, 104, 130) +
      emoji('sparkles', 220, 52, 44),
  ),
  imgBear: scene(
    '#F7E6D8',
    ground(240, 404, 130) +
      emoji('teddy-bear', 240, 250, 300) +
      emoji('adhesive-bandage', 300, 156, 60) +
      sparkles([70, 140, 16, pink], [420, 118, 20, yellow]),
    { seed: 2 },
  ),
  imgBenefitsBackground: picture(
    390,
    260,
    1170,
    box(0, 0, 390, 260, 0, pinkLight) +
      waves(330, 210, 240, white, 5, 0.24) +
      confetti(390, 260, 22, [pink, yellow, blue, white]),
  ),
  imgCartaoRovanta: picture(
    300,
    240,
    600,
    ground(150, 220, 110, 0.24) + rewardCard(150, 118, { turn: -10, scale: 0.92, fill: '#C4010F' }),
  ),
  imgCartaoRovantaComplete: picture(340, 214, 1020, rewardCard(170, 107, { scale: 1.1 })),
  imgCheck: scene(
    greenLight,
    disc(240, 244, 128, green) + line('M180 248l42 44 82-92', white, 30) + stars(yellow, blue),
    { seed: 2 },
  ),
  imgChristmas: picture(
    390,
    633,
    1000,
    `<defs><linearGradient id="night" x2="0" y2="1"><stop stop-color="#8E1036"/><stop offset="1" stop-color="#E90000"/></linearGradient></defs>` +
      `<path fill="url(#night)" d="M0 0H390V560C300 640 90 640 0 560Z"/>` +
      snow(390, 560, 70) +
      [
        // Clear of the arrow back.
        [68, 118, 15, yellow],
        [108, 58, 12, white],
        [312, 82, 13, '#8FCBA8'],
        [354, 128, 16, yellow],
      ]
        .map(([x, y, radius, fill]) => line(`M${x} 0V${y}`, white, 1.5) + disc(x, y + radius, radius, fill))
        .join('') +
      disc(195, 128, 64, '#FFF4A6') +
      emoji('santa-claus', 195, 128, 112) +
      // The ground lies above the title, and with it the trees above the card that covers the lower half.
      '<path fill="#7A0A26" opacity=".3" d="M0 364Q195 398 390 364V560C300 640 90 640 0 560Z"/>' +
      emoji('evergreen-tree', 80, 350, 56) +
      emoji('evergreen-tree', 34, 328, 96) +
      emoji('christmas-tree', 348, 326, 100),
  ),
  imgCouponError: scene(
    pinkLight,
    ground(240, 390, 130) +
      ticket(232, 236, { turn: -10, scale: 1.16, fill: greyDark }) +
      badge('close', 354, 330, 54, pink),
    { seed: 3 },
  ),
  imgDealsBanner: picture(
    390,
    180,
    1170,
    box(0, 0, 390, 180, 0, ink) +
      waves(90, 150, 190, white, 4, 0.05) +
      ticket(270, 78, { turn: -10, scale: 0.8 }) +
      ticket(318, 128, { turn: 8, scale: 0.56, fill: blue }),
  ),
  imgEmailVerification: scene(
    blueLight,
    ground(240, 396, 140) +
      envelope(234, 284, 1.18, box(-86, -132, 172, 150, 12, white) + words('@', 0, -34, 92, pink)) +
      badge('check', 366, 356, 46, green) +
      stars(pink, yellow),
    { seed: 2 },
  ),
  imgError: scene(
    pinkLight,
    disc(240, 244, 128, pink) + line('M192 196l96 96M288 196l-96 96', white, 30) + stars(yellow, blue),
    { seed: 3 },
  ),
  imgExclamation: scene(
    yellowLight,
    disc(240, 244, 128, yellow) + line('M240 172v84', ink, 32) + disc(240, 312, 18, ink) + stars(),
    { seed: 4 },
  ),
  imgFireworks: {
    jpeg: true,
    ...picture(
      390,
      220,
      1170,
      `<defs><linearGradient id="evening" x2="0" y2="1"><stop stop-color="#2A2E3D"/><stop offset="1" stop-color="#4D4B93"/></linearGradient></defs>` +
        box(0, 0, 390, 220, 0, 'url(#evening)') +
        firework(92, 82, 62, yellow) +
        firework(300, 66, 50, pink) +
        emoji('birthday-cake', 196, 146, 116) +
        emoji('balloon', 318, 152, 70) +
        emoji('party-popper', 76, 168, 66) +
        confetti(390, 220, 20, [yellow, pink, blue, white]),
    ),
  },
  imgGateBackground: picture(
    390,
    390,
    1170,
    waves(195, 195, 190, yellow, 4, 0.22) +
      sparkles([52, 84, 14, pink], [338, 66, 18, blue], [350, 318, 7, pink], [44, 306, 6, blue]),
  ),
  imgGitfCard: picture(
    390,
    422,
    1170,
    waves(195, 236, 182, white, 4, 0.1) +
      ground(195, 372, 130, 0.2) +
      card(195, 216, {
        turn: -8,
        scale: 0.96,
        fill: white,
        content:
          box(-150, -14, 300, 30, 0, yellow) +
          box(-76, -94, 30, 188, 0, yellow) +
          icon('redeem', 90, -52, 54, pink) +
          box(36, 48, 88, 12, 6, grey) +
          box(36, 68, 56, 10, 5, grey),
      }) +
      gift(292, 374, 0.66, '#8E1036', yellow) +
      emoji('shopping-bags', 96, 326, 104) +
      sparkles([60, 110, 18, yellow], [334, 96, 22, white], [300, 60, 6, yellow]),
  ),
  imgHighlightedService: scene(
    yellowLight,
    ground(240, 396, 140) + emoji('bellhop-bell', 240, 268, 260) + emoji('sparkles', 350, 146, 100),
    { seed: 4 },
  ),
  imgHospitalBackground: picture(
    390,
    844,
    780,
    box(0, 0, 390, 844, 0, '#FBF1E9') +
      blob(330, 120, 150, '#F7E6D8', 2) +
      blob(40, 470, 170, '#F7E6D8', 4) +
      blob(340, 780, 150, '#F7E6D8', 5) +
      [
        [58, 90],
        [300, 300],
        [70, 690],
        [330, 560],
        [190, 180],
        [200, 800],
      ]
        .map(([x, y]) => line(`M${x - 13} ${y}h26M${x} ${y - 13}v26`, '#E9C4AC', 9))
        .join(''),
  ),
  imgInvoiceScan: picture(
    390,
    260,
    1170,
    box(0, 0, 390, 260, 0, '#2B2A31') +
      waves(300, 150, 190, white, 4, 0.06) +
      receipt(292, 138, { turn: 10, scale: 0.92 }) +
      line('M196 46V24h22M386 46V24h-22M196 226v22h22M386 226v22h-22', yellow, 7),
  ),
  imgLandingPage: picture(
    390,
    260,
    1170,
    box(0, 0, 390, 260, 0, bluePale) +
      emoji('cloud', 76, 56, 74) +
      emoji('cloud', 320, 70, 60) +
      `<path fill="${greenLight}" d="M0 214c120-26 270-26 390 0v46H0Z"/>` +
      emoji('department-store', 196, 142, 170) +
      emoji('deciduous-tree', 64, 178, 88) +
      emoji('deciduous-tree', 336, 178, 88),
  ),
  imgLoyaltyRewards: picture(
    247,
    176,
    741,
    waves(178, 130, 118, white, 3, 0.14) +
      rewardCard(156, 104, { turn: -12, scale: 0.5, fill: ink }) +
      gift(196, 170, 0.5) +
      emoji('star', 96, 46, 34, { turn: -12 }) +
      emoji('coin', 102, 150, 40),
  ),
  imgMBWay: picture(
    200,
    200,
    400,
    box(58, 6, 84, 132, 17, ink) +
      box(65, 15, 70, 114, 10, white) +
      box(88, 19, 24, 5, 2.5, ink) +
      icon('euro', 100, 76, 54, pink) +
      words('MB WAY', 100, 186, 41, ink),
  ),
  imgMBWayAuthorized: picture(
    400,
    200,
    800,
    box(34, 34, 84, 132, 17, ink) +
      box(41, 43, 70, 114, 10, white) +
      box(64, 47, 24, 5, 2.5, ink) +
      icon('euro', 76, 104, 54, pink) +
      words('MB WAY', 256, 122, 60, ink),
  ),
  imgMobile: scene(
    blueLight,
    ground(240, 404, 110) +
      phone(240, 240, {
        scale: 1.14,
        content: icon('sms', 0, -24, 84, blue) + box(-44, 46, 88, 12, 6, grey) + box(-44, 68, 56, 12, 6, grey),
      }) +
      stars(),
    { seed: 3 },
  ),
  imgMyLoyaltyRewards: picture(
    202,
    114,
    404,
    rewardCard(92, 66, { turn: -10, scale: 0.48, fill: violet }) + gift(156, 112, 0.46) + emoji('star', 36, 18, 26),
  ),
  imgNoDeals: picture(
    390,
    309,
    1170,
    waves(195, 164, 142, white, 3, 0.12) +
      ground(195, 276, 110, 0.2) +
      emoji('shopping-bags', 195, 186, 170) +
      ticket(102, 94, { turn: -16, scale: 0.5 }) +
      ticket(292, 84, { turn: 14, scale: 0.46, fill: blue }) +
      sparkles([50, 176, 12, yellow], [344, 188, 16, yellow]),
  ),
  imgPhoneVerification: scene(
    greenLight,
    ground(240, 404, 120) +
      phone(220, 240, {
        scale: 1.14,
        content:
          [0, 1, 2, 3]
            .map((index) => box(-52 + index * 27, -22, 22, 30, 6, bluePale) + disc(-41 + index * 27, -7, 5, ink))
            .join('') + box(-46, 40, 92, 26, 13, ink),
      }) +
      badge('lock', 350, 330, 50, pink) +
      stars(pink, yellow),
    { seed: 4 },
  ),
  imgPremiumBox: scene(
    yellowLight,
    ground(240, 398, 140) +
      gift(240, 396, 1.5, ink, '#E9AF59') +
      sparkles([82, 120, 20, '#E9AF59'], [408, 134, 24, '#E9AF59'], [420, 316, 8, ink]),
    { seed: 2, pixels: 540 },
  ),
  imgProductDiscoveryBanner: picture(
    390,
    180,
    1170,
    box(0, 0, 390, 180, 0, blueLight) +
      waves(300, 110, 170, white, 4, 0.24) +
      emoji('running-shoe', 236, 116, 84) +
      emoji('handbag', 320, 100, 100) +
      emoji('sunglasses', 260, 48, 60),
  ),
  imgReceipt: scene(yellowLight, ground(240, 396, 110) + receipt(240, 238, { scale: 1.36 }) + stars(), { seed: 5 }),
  imgRedeemCouponSuccess: scene(
    greenLight,
    ground(240, 390, 130) +
      ticket(232, 230, { turn: -10, scale: 1.16 }) +
      badge('check', 354, 330, 54, green) +
      stars(yellow, blue),
    { seed: 2 },
  ),
  imgRovantaLandingPage: picture(
    390,
    195,
    1170,
    waves(250, 120, 150, white, 4, 0.1) +
      ground(228, 180, 120, 0.22) +
      rewardCard(222, 98, { turn: -8, scale: 0.66, fill: ink }) +
      emoji('automobile', 312, 144, 76) +
      emoji('shopping-bags', 122, 146, 70) +
      sparkles([330, 50, 14, yellow], [112, 62, 12, yellow]),
  ),
  imgShopkeeper: picture(
    300,
    240,
    600,
    waves(180, 150, 130, white, 3, 0.12) + stall(180, 232, 0.84, pink) + emoji('woman-office-worker', 90, 178, 116),
  ),
  imgSmiley: {
    jpeg: true,
    ...picture(
      390,
      220,
      1170,
      box(0, 0, 390, 220, 0, yellow) +
        waves(195, 120, 190, white, 4, 0.16) +
        emoji('smiling-face-with-smiling-eyes', 195, 118, 128) +
        emoji('smiling-face-with-sunglasses', 88, 138, 74, { turn: -12 }) +
        emoji('winking-face', 304, 138, 74, { turn: 12 }) +
        sparkles([60, 52, 14, white], [334, 46, 18, white]),
    ),
  },
  imgSoldOut: picture(
    246,
    386,
    738,
    group(
      box(-112, -36, 224, 72, 12, pink) +
        box(-105, -29, 210, 58, 8, 'none', `stroke="${white}" stroke-width="3"`) +
        words('ESGOTADO', 0, 15, 41, white, { font: 'Oswald', spacing: 2 }),
      123,
      193,
      -14,
    ),
  ),
  imgStores: picture(
    234,
    284,
    702,
    waves(110, 170, 108, white, 3, 0.16) +
      stall(112, 278, 0.72, blue) +
      emoji('shopping-bags', 178, 236, 84) +
      emoji('balloon', 60, 66, 64) +
      emoji('sparkles', 166, 70, 46),
  ),
  imgSuccess: scene(greenLight, emoji('party-popper', 190, 290, 220) + emoji('trophy', 322, 226, 150) + stars(), {
    seed: 5,
  }),
  imgSwapCouponSuccess: scene(
    blueLight,
    ticket(206, 176, { turn: -8, scale: 0.94 }) +
      ticket(272, 318, { turn: -8, scale: 0.94, fill: green }) +
      badge('swap-vert', 240, 246, 44, ink) +
      stars(yellow, pink),
    { seed: 2 },
  ),
  imgTarzio: picture(
    390,
    195,
    1170,
    `<defs><linearGradient id="stage" x2="0" y2="1"><stop stop-color="#0B2A5B"/><stop offset="1" stop-color="#007AFF"/></linearGradient></defs>` +
      box(0, 0, 390, 195, 0, 'url(#stage)') +
      [
        [70, 150, yellow],
        [150, 60, pink],
        [240, 330, blue],
        [320, 240, yellow],
      ]
        .map(([from, to, fill]) => `<path fill="${fill}" opacity=".16" d="M${from}-4L${to - 46} 176h92Z"/>`)
        .join('') +
      confetti(390, 120, 20, [yellow, pink, blue, white]) +
      `<path fill="#06204A" d="M0 166H390v29H0Z"/>` +
      emoji('woman-dancing', 198, 112, 112) +
      emoji('guitar', 284, 118, 84, { turn: 12 }) +
      emoji('drum', 112, 140, 62) +
      icon('music-note', 56, 62, 44, white) +
      icon('music-note', 340, 58, 36, white, 12) +
      [20, 62, 104, 146, 188, 230, 272, 314, 356]
        .map((x, index) => emoji(index % 3 === 1 ? 'raising-hands' : 'raised-hand', x + 8, 184 - (index % 2) * 6, 34))
        .join(''),
  ),
  imgTraditionalBox: scene(pinkLight, ground(240, 398, 140) + gift(240, 396, 1.5, pink, yellow) + stars(yellow, blue), {
    seed: 4,
    pixels: 540,
  }),
  imgUserDefault: picture(
    240,
    240,
    360,
    disc(120, 120, 120, grey) +
      disc(120, 94, 42, greyDark) +
      `<path fill="${greyDark}" d="M42 190a78 62 0 0 1 156 0 118 118 0 0 1-156 0Z"/>`,
  ),
};

/** Pictures of the receipt campaign that live in the native part of the builds; their cards have a dark ground. */
export const nativePictures = {
  ScanReceiptsBannerBackground: picture(
    350,
    130,
    1050,
    waves(306, 90, 150, white, 4, 0.09) + waves(10, 10, 60, white, 2, 0.07),
  ),
  ScanReceiptsBannerImage: picture(
    284,
    260,
    568,
    receipt(120, 136, { turn: -10, scale: 0.92 }) + gift(206, 246, 0.74) + emoji('star', 226, 50, 46, { turn: 14 }),
  ),
  ScanReceiptsBigCardBackground: picture(
    350,
    350,
    1050,
    waves(320, 190, 210, white, 5, 0.07) + waves(20, 10, 90, white, 2, 0.06),
  ),
  ScanReceiptsBigCardImage: picture(164, 130, 492, receipt(62, 66, { turn: -10, scale: 0.5 }) + gift(112, 124, 0.52)),
  ScanReceiptsSmallCardBackground: picture(350, 85, 1050, waves(30, 70, 110, white, 4, 0.09)),
  ScanReceiptsSmallCardImage: picture(136, 130, 408, gift(58, 118, 0.47) + emoji('star', 99, 40, 26, { turn: 14 })),
  ScanReceiptsSubmittedBackground: picture(
    390,
    390,
    1170,
    waves(195, 150, 188, white, 5, 0.07) + confetti(390, 300, 28, [yellow, pink, blue, white]),
  ),
  ScanReceiptsSubmittedImage: picture(
    314,
    270,
    942,
    receipt(138, 138, { turn: -8, scale: 1.06 }) + badge('check', 226, 206, 46, green),
  ),
};

/**
 * Drawings wider than they are high, in the same record form. The lower edge of icElipse is a
 * curve whose control points lie at 166, outside the drawing, but the curve itself gets only as
 * far as 0.25 × 76 + 0.75 × 166 = 143.5, inside the height of 150. In icMultibanco the stripe is
 * the space from 38 to 56 between two separate outlines, while the chip is an inner outline that
 * the evenodd rule cuts out whichever way it is drawn. Moving either outline changes the stripe.
 */
export const widePictures = {
  icElipse: picture(390, 150, 780, `<path fill="${ink}" d="M0 0H390V76C290 166 100 166 0 76Z"/>`),
  icRovaBannerSlim: picture(
    700,
    120,
    1050,
    `<rect width="700" height="120" rx="16" fill="#EB0203"/><path fill="#fff" opacity=".12" d="M0 84C180 10 380 150 700 30v74a16 16 0 0 1-16 16H16a16 16 0 0 1-16-16Z"/>` +
      icon('loyalty', 62, 60, 60, white) +
      [0, 1, 2, 3].map((index) => box(128 + index * 62, 52, 46, 14, 7, white)).join('') +
      icon('verified', 640, 60, 54, white),
  ),
  // The stripe and the chip are holes, so that the card also stands in one colour.
  icMultibanco: picture(
    240,
    200,
    480,
    `<path fill="${ink}" fill-rule="evenodd" d="M65 20H175a15 15 0 0 1 15 15V38H50V35A15 15 0 0 1 65 20ZM50 56H190V97a15 15 0 0 1-15 15H65a15 15 0 0 1-15-15ZM66 82v12h38v-12Z"/>` +
      words('Multibanco', 120, 168, 45, ink),
  ),
};

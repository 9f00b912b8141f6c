// Hair as it is seen from the side, on the heads of profile.js. `back` lies behind the shoulders, `front` on the head.
import { dice } from './curve.js';
import { braid, curl, lock, strand, wisps } from './hair.js';
import { ringlet } from './heroine/haircuts.js';
import { hairs } from './profile.js';
import { feltHat, hatOverHood, headscarf, hood, strawHat } from './sidehats.js';

/** Moves points of hair that is longer than the nape so that it hangs straight down from a head that is bowed by so many degrees. */
export const hanging = tilt => points => points.map(([x, y, k]) => {
  // The turn grows with depth: nothing down to y 400, all of it from y 560 on. With a tilt of 20 a
  // point at y 480 is turned by -10 degrees. Without the clamp, hair on the skull would turn as
  // well and come off the head.
  const a = -tilt * Math.PI / 180 * Math.min(1, Math.max(0, (y - 400) / 160)), u = x - 350, v = y - 400;
  // The turn is about (350, 400), at the nape, against the bow of the head. With a tilt of 20,
  // (350, 560) goes to about (405, 550). The third value of a point is handed on untouched, so
  // that marked points keep their mark.
  return [350 + u * Math.cos(a) - v * Math.sin(a), 400 + u * Math.sin(a) + v * Math.cos(a), k];
});

/**
 * Light at the forehead and dark at the nape. The ends are fixed places on the head and not on a
 * shape, so pieces of hair that are filled with it one by one still shade into each other.
 */
const gradient = (p, h) => p.linear(560, 140, 330, 420, [0, h.light], [0.45, h.base], [1, h.dark]);

/** Short hair from behind the ear to the back of the head: a clean line that lies on the nape. */
const hairline = [[388, 362], [393, 394], [390, 421, 'c'], [372, 428], [351, 424, 'c'], [330, 396], [311, 361]];

/** A man's short sides: a sideburn, a free ear, and the nape. `temple` colours the hair round the ear. */
function sides(p, h, { temple, seed = 1, colour = h.light } = {}) {
  // The outline runs down the front to the tip of the sideburn at (429, 362), up and over the ear,
  // and down again to where `hairline` begins at (388, 362). The gap between those two points is
  // the free ear, so `hairline` has to stay in this place of the list.
  const area = [[530, 226], [506, 250], [488, 272], [474, 298, 'c'], [452, 306], [444, 332], [441, 354, 'c'], [429, 362, 'c'], [427, 320], [416, 297], [398, 294], [384, 308], [382, 334], ...hairline, [297, 322], [291, 290], [293, 240], [326, 182], [392, 152], [470, 156]];
  p.fill(area, p.linear(400, 250, 372, 428, [0, h.base], [0.5, h.dark], [0.86, h.dark], [1, h.dark, 0.8]));
  // A blur of 11 would spread over the ear and the cheek, so the clip is needed. Without `temple`
  // the sides keep the colours of the fill.
  if (temple) p.inside(area, () => p.fill([[480, 270], [440, 290], [400, 290], [370, 330], [376, 390], [356, 456], [420, 460], [480, 380]], temple, { opacity: 0.45, blur: 11 }));
  // Cut short, they show each for itself.
  const random = dice(seed);
  // The hairs are strewn over an arc below (392, 196), squeezed to 0.78 in width, and the clip
  // takes away what falls on the ear or the neck. The angle, the distance and the last value draw
  // from `random` in this order; another order gives other hair for the same seed.
  p.inside(area, () => p.path(hairs(130, () => {
    const a = Math.PI * (0.02 + 0.86 * random()), r = 96 + 130 * random();
    return [392 + Math.cos(a) * r * 0.78, 196 + Math.sin(a) * r, -7 * Math.sin(a), 10 + 5 * random()];
  }), 'none', { stroke: colour, strokeLinecap: 'round', strokeWidth: 1.3, opacity: 0.34 }));
}

/** Fine at the root, and a point at the tip. */
const tapered = t => t < 0.3 ? 0.1 + 0.9 * Math.sin(t / 0.6 * Math.PI) : Math.max(0, 1 - ((t - 0.3) / 0.7) ** 2.4);

/** Lays hair closer to the skull than it is drawn, as from the front. */
const close = { transform: 'translate(26.8 27.5) scale(0.95 0.89)' };

/** A man's short hair: the sides, a crown close to the skull, the locks that make it his, and what has left them. */
function waves(p, h, locks, { crown = [[536, 244, 'c'], [535, 206], [502, 156], [436, 136], [364, 144], [304, 194], [282, 262], [290, 330, 'c'], [330, 288], [400, 262], [470, 270], [504, 256]], loose = [], ...options } = {}) {
  // What is left in `options` (temple, seed, colour) goes on to the sides. They are drawn before
  // the group, so the squeeze of `close` doesn't touch them and the ear stays where the head has
  // it.
  sides(p, h, options);
  // `close` shrinks towards (536, 250), which stays where it is: 26.8 + 0.95 * 536 = 536. The hair
  // at the forehead therefore keeps its place while the top of the crown sinks, from y 136 to
  // about 148.5. Points in `crown`, `locks` and `loose` are written as they are before this.
  p.group(close, () => {
    const fill = gradient(p, h);
    // The longer hair runs out over the sides.
    for (const [way, width] of [[[[440, 236], [404, 254], [366, 288], [356, 350]], 34], [[[400, 230], [344, 262], [316, 316], [328, 372]], 40], [[[476, 240], [470, 268], [452, 286], [444, 320]], 26], [[[460, 240], [432, 260], [406, 276], [388, 300]], 30]])
      curl(p, h, way, width, { fill: p.linear(0, 240, 0, 350, [0, h.base], [1, h.dark]), strands: 2, seed: width, profile: tapered });
    // The four locks above start inside this shape, at about y 230 to 240, so the crown has to
    // come after them to cover their roots. Their ends stay visible below it.
    p.fill(crown, fill);
    // The seed is taken from the first point, 646 for one that starts at (400, 246), so moving a
    // lock's root also changes its strands. `more` is spread last and can replace each of the
    // settings before it, the seed and the profile included.
    for (const [way, width, more] of locks) curl(p, h, way, width, { fill, shine: [0.25, 0.55], seed: Math.round(way[0][0] + way[0][1]), profile: tapered, ...more });
    if (loose.length) wisps(p, h.base, loose, 2.4);
  });
}

/**
 * Takes the locks and then the options of `waves`, and gives back an entry for `sideHair` without
 * a `back`. It doesn't pass on a third argument, so short hair turns with the head as it is.
 */
const short = (...hair) => ({ front: (p, h) => waves(p, h, ...hair) });

/** Waves thrown back, and one that never stays there. */
const thrown = short([
  [[[400, 246], [340, 246], [304, 290], [308, 344]], 40],
  [[[380, 160], [326, 176], [290, 226], [288, 286], [306, 340]], 46],
  [[[470, 274], [450, 236], [390, 220], [334, 240], [300, 290]], 46],
  [[[496, 262], [492, 212], [430, 184], [360, 190], [306, 236]], 50],
  [[[530, 246], [548, 196], [500, 152], [424, 144], [344, 168]], 52],
  [[[500, 180], [546, 196], [560, 236], [548, 270]], 20],
], { loose: [[[420, 138], [370, 134], [326, 154]], [[540, 180], [558, 200], [564, 226]], [[300, 200], [280, 232], [278, 262]]] });

/** A woman's hair from the hairline to the nape, combed back over the ear, which stays free. */
const scalp = [[533, 240, 'c'], [516, 262], [494, 284], [460, 302], [424, 306], [398, 304], [387, 322], [386, 352], [388, 390], [386, 432], [366, 442], [330, 404], [300, 340], [289, 290], [292, 234], [324, 176], [388, 144], [456, 146], [512, 184]];

/** Where parted hair begins: over the head from the forehead to the crown. */
const parted = [[532, 236], [520, 196], [484, 154], [430, 134], [376, 138]];

/** Falls from the parting over temple and ear, is gathered at the nape and laid over the shoulder in a plait. */
const plait = tie => ({
  // `hang` takes a list of points and gives back a list, as `hanging(tilt)` does; it has to be
  // there even for an upright head, since it is called without a check.
  front(p, h, hang) {
    const fill = gradient(p, h);
    // The plait begins at y 470, above the lower end of the gathered hair at y 500. That hair is
    // painted later and hides where the plait starts.
    braid(p, h, hang([[346, 470], [350, 570], [376, 690], [380, 810]]), 64, 8);
    curl(p, h, hang([[380, 730], [374, 766], [390, 802], [374, 846]]), 38, { seed: 33, strands: 3 });
    // The tie lies over the beginning of the loose tail at (380, 730), so it has to follow the
    // tail.
    p.fill(hang([[362, 732], [380, 738], [398, 730], [398, 750], [381, 756], [364, 751]]), tie);
    // The two lists are the front and the back edge of the fall. They start at (532, 236) and
    // (376, 138), the first and the last point of `parted`; whoever moves the parting has to move
    // these starts too.
    lock(p, h, hang([[532, 236], [508, 272], [476, 318], [448, 366], [422, 408], [394, 446], [362, 500]]), hang([[376, 138], [322, 170], [290, 234], [289, 310], [304, 380], [318, 440], [340, 500]]), { fill, roots: parted, strands: 15, seed: 8, shine: [0.1, 0.28] });
    strand(p, h, hang([[526, 214], [500, 274], [468, 330], [452, 396], [464, 446], [452, 496]]), 20, { fill: h.light, seed: 9, strands: 3, shine: [0.2, 0.4] });
    wisps(p, h.light, [[[486, 156], [430, 135], [372, 140]], [[400, 440], [404, 464], [396, 486]]]);
  },
});

/**
 * Each entry has a `front`, and hr1_loose, sable and vivienne also have a `back`, so a caller has
 * to expect that `back` is absent. Where a style takes `hang`, both halves need the same one, or
 * the hair behind the shoulder parts from the hair before it. `elias` and `tomas` are one and the
 * same object.
 */
export const sideHair = {
  hr1_loose: {
    back: (p, h, hang) => lock(p, h, hang([[430, 200], [410, 340], [420, 460], [396, 570], [410, 680], [350, 790]]), hang([[340, 170], [290, 300], [272, 420], [290, 540], [266, 650], [344, 794]]), { fill: p.linear(0, 300, 0, 770, [0, h.deep], [1, h.dark]), strands: 6, seed: 2 }),
    front(p, h, hang) {
      // `warm` gets lighter towards the ends, from the middle of the fall at y 570 downwards.
      // `fall` is shared by both hanging waves, which differ in seed, width and path.
      const fill = gradient(p, h), warm = p.linear(0, 340, 0, 800, [0, h.base], [0.5, h.base], [1, h.light]), fall = { fill: warm, strands: 5 };
      // A curtain from the parting, in long waves over ear and shoulder.
      curl(p, h, hang([[330, 360], [290, 440], [306, 540], [272, 640], [296, 740], [282, 806]]), 74, { ...fall, seed: 5 });
      curl(p, h, hang([[420, 360], [440, 450], [412, 550], [436, 650], [406, 740], [420, 812]]), 64, { ...fall, seed: 7 });
      // Painted over the tops of the two waves, which begin at y 360, so that they seem to come
      // out from under it. Its edges begin at the ends of `parted`, as in `plait`.
      lock(p, h, hang([[532, 236], [508, 272], [476, 320], [456, 376], [454, 440], [442, 520], [452, 600], [430, 690], [400, 792]]),
        hang([[376, 138], [318, 170], [286, 240], [280, 340], [268, 430], [284, 520], [264, 610], [282, 700], [344, 800]]), { fill, roots: parted, strands: 15, seed: 3, shine: [0.08, 0.2] });
      strand(p, h, hang([[450, 146], [420, 220], [392, 320], [388, 430], [360, 540], [380, 640], [352, 750]]), 34, { fill: p.linear(0, 150, 0, 740, [0, h.base], [0.4, h.light], [1, h.base]), strands: 4, seed: 8 });
      strand(p, h, hang([[528, 216], [504, 272], [470, 330], [454, 396], [466, 448], [454, 506]]), 26, { fill: p.linear(528, 216, 466, 420, [0, h.base], [0.6, h.light], [1, h.base]), seed: 9, strands: 4, shine: [0.2, 0.45] });
      wisps(p, h.base, [[[486, 156], [430, 135], [372, 140]], [[464, 420], [484, 460], [476, 500]]]);
    },
  },
  hr2_bob: {
    // There is no `hang` here: the bob ends at about y 490, and it turns as one piece with the
    // head.
    front(p, h) {
      const fill = gradient(p, h);
      // The deep tone goes down first, so that a gap between the lock and the ends that turn in
      // looks like shade and not like neck.
      p.fill([[440, 380], [452, 440], [430, 478], [380, 486], [320, 466], [300, 400]], h.deep);
      lock(p, h, [[532, 236], [508, 272], [476, 322], [456, 376], [450, 424], [456, 462], [444, 488]],
        [[376, 136], [316, 168], [282, 240], [274, 330], [284, 420], [308, 468], [352, 492]], { fill, roots: parted, strands: 17, seed: 5, shine: [0.14, 0.3] });
      // The ends turn in under the jaw.
      curl(p, h, [[296, 400], [312, 456], [360, 486], [420, 488], [456, 470]], 34, { fill, strands: 4, seed: 12 });
      strand(p, h, [[526, 212], [502, 274], [468, 332], [452, 396], [462, 440], [448, 482]], 28, { fill: p.linear(526, 212, 460, 420, [0, h.base], [0.6, h.light], [1, h.base]), seed: 6, strands: 4, shine: [0.25, 0.5] });
      wisps(p, h.base, [[[486, 154], [430, 134], [372, 139]], [[466, 410], [482, 446], [474, 478]]]);
    },
  },
  hr3_braid: plait('#3E8E97'),
  hr4_updo: {
    front(p, h) {
      const knot = [[334, 152], [318, 106], [340, 66], [390, 50], [438, 66], [456, 104], [440, 146], [390, 166]], fill = gradient(p, h);
      // The knot sits above the skull, between y 50 and 166, where the common gradient would
      // hardly change. It has one of its own, from its upper left to its lower right.
      p.fill(knot, p.linear(330, 60, 450, 160, [0, h.light], [0.45, h.base], [1, h.dark]));
      p.inside(knot, () => {
        // Half as wide at the ends as in the middle: 0.55 at t = 0 and at t = 1, and 1 at t = 0.5.
        // With no fill the coils add strands and shine, and the knot's own gradient shows through.
        const full = { profile: t => 0.55 + 0.45 * Math.sin(Math.PI * t), strands: 5, shine: [0.2, 0.6], fill: 'none' };
        curl(p, h, [[322, 170], [326, 96], [372, 62], [426, 76], [448, 140]], 42, { ...full, seed: 41 });
        curl(p, h, [[350, 176], [356, 118], [388, 96], [416, 116], [420, 170]], 38, { ...full, seed: 42 });
        // The shade at the foot of the knot comes after the coils, or they would lie bright on top
        // of it where the knot meets the head.
        p.fill([[320, 166], [350, 146], [390, 140], [430, 144], [460, 164], [390, 190]], h.deep, { opacity: 0.5, blur: 6 });
      });
      // Swept up from the hairline and the nape towards the knot.
      p.fill(scalp, fill);
      // Both locks are without a fill and run past the edge of the hair, for example to (540,
      // 238). The clip holds them to `scalp`, and the gradient below shows between their strands.
      p.inside(scalp, () => {
        lock(p, h, [[540, 238], [516, 176], [450, 146], [410, 146]], [[424, 312], [420, 250], [402, 190], [384, 146]], { fill: 'none', strands: 11, seed: 44, shine: [0.3, 0.62] });
        lock(p, h, [[400, 308], [398, 250], [390, 190], [380, 146]], [[350, 412], [288, 330], [278, 226], [346, 146]], { fill: 'none', strands: 12, seed: 45, shine: [0.4, 0.7] });
      });
      // The pearls lie on the seam between knot and head, so they come after both. The gleam sits
      // 2 up and 2 to the left of each centre.
      for (const [x, y] of [[352, 150], [388, 146], [424, 147]]) { p.ellipse(x, y, 7, 7, '#FFF3DF'); p.ellipse(x - 2, y - 2, 2.5, 2, '#fff'); }
      strand(p, h, [[524, 246], [480, 292], [448, 336], [442, 396], [456, 444], [444, 500]], 15, { fill: h.light, seed: 11 });
      wisps(p, h.base, [[[380, 404], [376, 436], [386, 466]], [[364, 402], [358, 428], [366, 450]], [[300, 200], [318, 164], [350, 142]], [[350, 62], [390, 44], [430, 56]]]);
    },
  },
  hr5_curls: {
    front(p, h) {
      // A dark ground in the shape of the whole head of hair. The ringlets leave gaps, and without
      // it the skin would show in them.
      p.fill([[530, 228], [508, 262], [470, 304], [446, 350], [438, 420], [426, 480], [384, 518], [322, 510], [278, 450], [270, 350], [280, 240], [340, 168], [424, 144], [492, 166]], p.linear(480, 140, 300, 500, [0, h.base], [0.4, h.dark], [1, h.deep]));
      // The crown, and what falls from it.
      const roots = [[410, 134, 386, 210], [352, 144, 330, 222], [450, 136, 456, 204], [312, 172, 282, 254], [490, 150, 504, 214], [274, 236, 258, 336], [424, 170, 444, 266], [376, 180, 396, 288], [330, 210, 318, 316],
        [430, 246, 440, 350], [384, 270, 402, 390], [284, 310, 262, 426], [336, 310, 330, 430], [418, 326, 428, 446], [380, 372, 394, 492], [290, 410, 306, 524], [340, 420, 352, 546], [416, 420, 410, 528]];
      // Each row is the start and the end of one ringlet, painted in the order of the list, so
      // later ones lie over earlier ones. The 18 rows use the seeds 60 to 77; the small ringlets
      // start at 81, so a 22nd row would repeat one of theirs.
      roots.forEach(([x, y, u, v], i) => ringlet(p, h, [x, y], [u, v], 58, i + 60));
      // About half as wide, 30 against 58, and painted last so that they lie on top along the
      // face.
      for (const [i, [x, y, u, v]] of [[500, 172, 544, 246], [486, 196, 516, 278], [460, 230, 470, 320]].entries()) ringlet(p, h, [x, y], [u, v], 30, i + 81);
      wisps(p, h.base, [[[460, 138], [440, 118], [416, 122]], [[300, 170], [272, 184], [262, 210]], [[262, 420], [246, 450], [256, 476]]], 2);
    },
  },
  elias: thrown,
  tomas: thrown,
  // Combed forward this morning, and then there was a crossing.
  ansel: short([
    [[[350, 190], [306, 226], [294, 290], [314, 350]], 46],
    [[[370, 180], [334, 230], [344, 290], [366, 334]], 50],
    [[[384, 180], [420, 214], [446, 262], [448, 322]], 54],
    [[[380, 184], [440, 196], [482, 236], [482, 298]], 50],
    [[[380, 176], [450, 168], [508, 204], [518, 282]], 50],
    [[[390, 176], [454, 150], [528, 168], [550, 276]], 50],
  ], { loose: [[[430, 138], [480, 134], [520, 154]], [[372, 146], [348, 140], [326, 148]], [[540, 220], [554, 246], [556, 276]]] }),
  ansel_oilskin: { front(p, h) { sideHair.ansel.front(p, h); hood(p); hatOverHood(p); } },
  // Wind, leaves and no mirror.
  rowan: short([
    [[[400, 220], [344, 226], [300, 270], [306, 330], [292, 364]], 44],
    [[[430, 180], [370, 150], [310, 168], [276, 220], [278, 262]], 50],
    [[[450, 220], [384, 220], [340, 262], [346, 320], [330, 352]], 46],
    [[[470, 160], [430, 124], [376, 122], [330, 146]], 50],
    [[[440, 170], [490, 128], [536, 138], [556, 176]], 46],
    [[[470, 190], [420, 200], [394, 246], [404, 296]], 46],
    [[[450, 168], [500, 150], [548, 178], [554, 226], [542, 276]], 48],
    [[[452, 176], [492, 178], [518, 214], [516, 250], [526, 286]], 46],
    [[[448, 184], [472, 200], [488, 240], [478, 292]], 44],
  ], { crown: [[542, 250, 'c'], [542, 200], [500, 142], [430, 132], [354, 142], [300, 194], [282, 262], [290, 330, 'c'], [330, 290], [400, 262], [470, 270], [514, 256]], loose: [[[380, 128], [350, 112], [322, 116]], [[500, 132], [530, 120], [550, 128]], [[292, 280], [276, 300], [274, 322]]] }),
  // Combed back without a hair out of place, and silver round the ears.
  vane: {
    front(p, h) {
      // The sides are called without `waves`, so nothing here is squeezed by `close` and the
      // points below are where they appear.
      sides(p, h, { temple: '#BDB8B2', colour: '#E4E0DA' });
      lock(p, h, [[536, 244], [504, 254], [470, 272], [424, 284], [390, 298], [368, 334], [352, 392]],
        [[536, 228], [518, 180], [462, 140], [380, 142], [310, 188], [285, 272], [308, 366]], { fill: gradient(p, h), strands: 17, seed: 13, shine: [0.18, 0.42] });
      // A dark line along the comb's way, 5 wide at the forehead and thinning to nothing at the
      // back, because its width follows 1 - t.
      p.brush([[522, 236], [470, 196], [400, 184], [344, 206]], h.dark, 5, t => 1 - t, { opacity: 0.6 });
    },
  },
  theo: short([
    [[[380, 250], [322, 250], [300, 300], [326, 340], [344, 320]], 42],
    [[[350, 190], [296, 210], [280, 264], [304, 300], [322, 282]], 44],
    [[[440, 260], [382, 256], [360, 298], [388, 322], [404, 304]], 40],
    [[[400, 160], [340, 142], [298, 176], [304, 216], [326, 214]], 46],
    [[[420, 220], [356, 200], [322, 236], [342, 274], [366, 262]], 46],
    [[[480, 262], [432, 236], [402, 270], [424, 306], [446, 292]], 44],
    [[[470, 160], [420, 118], [358, 130], [350, 168], [372, 176]], 46],
    [[[470, 200], [406, 176], [370, 206], [388, 244], [412, 232]], 46],
    [[[440, 150], [500, 118], [550, 150], [540, 190], [514, 184]], 46],
    [[[500, 232], [452, 200], [424, 230], [444, 268], [468, 254]], 44],
    [[[470, 170], [540, 160], [572, 210], [550, 250], [530, 234]], 44],
    [[[480, 190], [530, 206], [540, 256], [512, 280], [498, 262]], 42],
    [[[430, 176], [470, 148], [512, 164], [506, 200], [484, 198]], 42],
  ].map(([way, width]) => [way, width, { strands: 3, shine: [0.2, 0.5] }]), { crown: [[540, 262, 'c'], [545, 206], [506, 140], [430, 124], [354, 134], [298, 190], [282, 262], [296, 326, 'c'], [350, 326], [390, 320], [440, 306], [484, 290], [512, 270]] }),
  jonah: {
    front(p, h) {
      // Built like the outline in `sides`, with the same `hairline`, so both kinds of short hair
      // end alike at the nape. The outer edge is fuller and belongs to this head.
      const cap = [[536, 238, 'c'], [520, 256], [494, 270], [480, 298, 'c'], [454, 306], [444, 332], [441, 356, 'c'], [429, 364, 'c'], [427, 320], [416, 297], [398, 294], [384, 308], [382, 334], ...hairline, [293, 330], [284, 290], [284, 234], [320, 168], [390, 138], [470, 146], [522, 190]];
      p.fill(cap, p.linear(480, 140, 364, 426, [0, h.light], [0.4, h.base], [0.86, h.dark], [1, h.dark, 0.8]));
      // Even rows from the crown, each curl a little out of line.
      const random = dice(3);
      let curls = '';
      // A grid of 27 columns, 10 apart, with rows 17 apart. Curl 30 is in column 3 of row 1, so
      // its x lies between 310 and 320 and its y between 155 and 172. The 460 curls fill 17 rows
      // and begin an 18th.
      for (let i = 0; i < 460; i++) {
        const x = 280 + (i % 27 + random()) * 10, y = 138 + (Math.floor(i / 27) + random()) * 17;
        // The index runs 0, 2, 0, 1, 3 and then again, so the first shape comes twice in five. As
        // 27 isn't a multiple of 5, the pattern shifts from row to row and no columns of like
        // curls appear. All curls go into one path, which keeps the drawing small.
        curls += `M${x.toFixed(0)} ${y.toFixed(0)}q${['3-5 7 0', '5 1 3 6', '-3 5 3 6', '4 4 7-1'][i * 7 % 5 % 4]}`;
      }
      // The grid is a rectangle and covers ear and face as well, so the clip gives it the shape of
      // the head.
      p.inside(cap, () => p.path(curls, 'none', { stroke: h.shine, strokeWidth: 1.9, strokeLinecap: 'round', opacity: 0.42 }));
      // Round glasses, of which we see one from the side.
      p.stroke([[536, 336], [470, 328], [414, 318], [400, 326]], '#C08A30', 4.5);
      // A lens seen nearly from its edge, hence 8 by 31. The bow before it ends at the ear, and
      // both come after the hair so that they lie on it.
      p.ellipse(537, 348, 8, 31, '#DCEBFF', { fillOpacity: 0.16, stroke: '#E3B04B', strokeWidth: 4.5 });
      p.stroke([[541, 338], [547, 335]], '#E3B04B', 5);
    },
  },
  marlow: short([
    [[[380, 176], [330, 186], [292, 236], [288, 296], [306, 346]], 44],
    [[[470, 274], [440, 230], [380, 212], [330, 236], [302, 290]], 46],
    [[[504, 258], [492, 206], [426, 180], [360, 192], [308, 240]], 50],
    [[[534, 248], [540, 196], [490, 156], [420, 150], [344, 172]], 46],
  ], { temple: '#A29A9B', colour: '#C9C2C2' }),
  // Combed with water, and already up again at the back.
  emil: {
    front(p, h) {
      // The first lock is the one that stands up, ending at (298, 98) before the squeeze. Its
      // `shine: undefined` isn't idle: spread last, it takes away the shine that `waves` would
      // set.
      waves(p, h, [
        [[[400, 190], [350, 160], [312, 136], [298, 98]], 24, { strands: 2, shine: undefined }],
        [[[380, 170], [322, 186], [288, 240], [286, 300], [306, 350]], 46],
        [[[480, 272], [450, 226], [380, 210], [320, 250], [298, 300]], 50],
        [[[532, 246], [524, 198], [460, 164], [390, 162], [320, 200]], 44],
      ], { colour: '#FFFFFF' });
      // Outside `waves`, and so not squeezed: these points are where the curl appears.
      curl(p, h, [[562, 418], [546, 412], [526, 422], [514, 442]], 19, { fill: h.base, seed: 85, strands: 4 });
    },
  },
  // The fringe is cut by herself, quite straight.
  hana: {
    front(p, h) {
      const fill = gradient(p, h);
      p.fill([[440, 380], [454, 430], [430, 468], [380, 474], [320, 456], [300, 400]], h.deep);
      lock(p, h, [[500, 240], [486, 290], [470, 340], [464, 390], [466, 440], [450, 474]], [[470, 150], [420, 132], [340, 148], [282, 226], [274, 330], [290, 420], [356, 478]], { fill, strands: 14, seed: 5, shine: [0.34, 0.5] });
      // The lower edge, from (549, 299) to (478, 302), is the straight cut.
      const fringe = [[400, 134], [470, 132], [524, 164], [548, 226], [549, 299, 'c'], [530, 303], [500, 304], [478, 302, 'c'], [462, 230]];
      p.fill(fringe, fill);
      // The strands run on to y 310, below the cut, and the clip ends them all on one line.
      // Without it they would fray.
      p.inside(fringe, () => lock(p, h, [[420, 140], [500, 156], [548, 220], [560, 310]], [[400, 140], [450, 180], [474, 240], [474, 310]], { fill: 'none', strands: 12, seed: 6, shine: [0.5, 0.7] }));
      wisps(p, h.base, [[[470, 136], [400, 124], [340, 144]]]);
    },
  },
  sable: {
    back: (p, h, hang) => lock(p, h, hang([[430, 200], [420, 400], [430, 600], [426, 880]]), hang([[340, 170], [284, 340], [280, 600], [300, 880]]), { fill: h.deep, strands: 6, seed: 3 }),
    front(p, h, hang) {
      lock(p, h, hang([[533, 240], [504, 272], [472, 308], [450, 360], [440, 450], [430, 580], [424, 740], [390, 880]]), hang([[376, 138], [318, 170], [286, 240], [276, 350], [272, 520], [274, 720], [340, 890]]), { fill: gradient(p, h), roots: parted, strands: 17, seed: 5, shine: [0.2, 0.3] });
      strand(p, h, hang([[530, 230], [500, 280], [466, 326], [452, 400], [450, 500], [444, 640]]), 14, { fill: h.light, seed: 6 });
      // The silver circlet runs round the head.
      const round = y => [[544, y + 14], [500, y + 8], [400, y - 8], [284, y - 16]];
      // The dark line is 9 wide and lies 2 lower than the light one of 6, so about 3.5 of it shows
      // as a shadow along the lower edge. This order matters, since the wider line would cover the
      // other.
      p.stroke(round(250), '#6F6C90', 9, { strokeLinecap: 'butt' });
      p.stroke(round(248), '#E4E3F4', 6, { strokeLinecap: 'butt' });
      // The places are worked out for the line at y 248: at x 486 it is at about 254. If the
      // circlet moves, these and the red stone have to move with it.
      for (const [x, y] of [[486, 254], [410, 242], [334, 234]]) p.fill([[x, y - 11], [x + 6, y], [x, y + 9], [x - 6, y]], '#F4F3FF');
      p.fill([[541, 244], [548, 264], [544, 288], [535, 267]], '#C8324C', { stroke: '#F4F3FF', strokeWidth: 3 });
    },
  },
  // Old-fashioned waves, set every evening at six, and the silver that she doesn't hide.
  vivienne: {
    back: (p, h, hang) => p.fill(hang([[420, 240], [410, 440], [430, 560], [380, 616], [300, 600], [262, 500], [290, 300]]), h.deep),
    front(p, h, hang) {
      // The width begins at about 0.73, is full at t = 0.375 and ends at nothing. The sine must
      // not drop below zero, since a negative number to the power 0.6 is NaN; 0.2 + 0.8 * t stays
      // at 1 or less for that reason.
      const fill = gradient(p, h), side = p.linear(0, 300, 0, 640, [0, h.dark], [0.5, h.base], [1, h.dark]), wave = { fill: side, strands: 5, shine: [0.3, 0.5], profile: t => Math.sin(Math.PI * (0.2 + 0.8 * t)) ** 0.6 };
      curl(p, h, hang([[330, 320], [280, 400], [306, 480], [262, 560], [306, 640]]), 74, { ...wave, seed: 3 });
      curl(p, h, hang([[390, 330], [426, 420], [386, 500], [420, 580], [380, 646]]), 66, { ...wave, seed: 4 });
      lock(p, h, hang([[533, 238], [508, 268], [470, 296], [440, 330], [444, 390], [416, 450], [430, 520], [400, 590], [366, 668]]), hang([[376, 138], [318, 168], [284, 236], [284, 320], [254, 400], [284, 480], [256, 570], [350, 672]]), { fill, roots: parted, strands: 14, seed: 5, shine: [0.16, 0.3] });
      const silver = { base: '#D8C6C8', dark: '#B0705E', light: '#F3EAEA', shine: '#FFFFFF' };
      // `silver` stands in for the hair's own colours, while the fill starts and ends in red so
      // that the streak grows out of the rest. `Math.min` stops the sine at π from t = 0.98 on;
      // beyond it the power would give NaN.
      curl(p, silver, hang([[528, 230], [492, 266], [442, 300], [418, 350], [428, 410], [398, 470], [410, 540]]), 30, { fill: p.linear(510, 200, 400, 540, [0, '#9A4630'], [0.2, '#E3D6D8'], [0.65, '#D8C6C8'], [1, '#8E3523']), seed: 8, strands: 4, profile: t => Math.sin(Math.PI * Math.min(1, 0.02 + t)) ** 0.8 });
      p.stroke([[446, 380], [446, 400]], '#F0C25C', 3);
      p.fill([[446, 396], [454, 414], [446, 436], [438, 414]], '#2FA37C', { stroke: '#F0C25C', strokeWidth: 3 });
    },
  },
  mira: {
    front(p, h) {
      p.fill(scalp, p.linear(0, 220, 0, 410, [0, h.dark], [1, h.base]));
      headscarf(p, h);
      // This curl and the wisps come after the scarf, since they have slipped out from under it.
      // The scalp had to come before, as the scarf covers most of it.
      curl(p, h, [[470, 284], [452, 320], [462, 352], [446, 386], [456, 414]], 17, { seed: 31, strands: 2, fill: h.base });
      wisps(p, h.base, [[[380, 402], [388, 420], [378, 436]], [[364, 404], [370, 424], [360, 438]], [[350, 398], [352, 420], [342, 432]]]);
      p.ellipse(412, 396, 10, 16, 'none', { stroke: '#FFC966', strokeWidth: 4 });
    },
  },
  tilda: plait('#C8525F'),
  // Curlers, every night, for sixty years.
  frost: {
    front(p, h) {
      const fill = gradient(p, h);
      p.fill([[516, 214], [500, 262], [466, 290], [440, 330], [420, 390], [380, 430], [320, 410], [284, 330], [290, 230]], h.dark);
      // Each curler is a hook round (x, y), open towards the face, with r as its width. For (500,
      // 238) it goes through (514, 220), (488, 224), (486, 250) and (510, 254). x is the seed as
      // well, so two curlers with the same x would have the same strands.
      for (const [x, y, r] of [[500, 238, 34], [470, 262, 36], [440, 290, 38], [400, 262, 40], [350, 262, 42], [310, 284, 42], [428, 336, 38], [380, 310, 42], [332, 330, 44], [414, 384, 38], [366, 364, 44], [320, 380, 38], [386, 418, 36], [346, 414, 38]])
        curl(p, h, [[x + 14, y - 18], [x - 12, y - 14], [x - 14, y + 12], [x + 10, y + 16]], r, { fill, seed: x, strands: 3 });
      strawHat(p);
    },
  },
  lisle: {
    front(p, h) {
      const fill = gradient(p, h);
      // A knot at the nape.
      p.ellipse(318, 372, 38, 34, h.dark);
      curl(p, h, [[344, 396], [300, 398], [284, 366], [306, 340], [340, 350]], 32, { fill, seed: 12, strands: 4, profile: t => 0.5 + 0.5 * Math.sin(Math.PI * t) });
      curl(p, h, [[330, 384], [306, 378], [312, 358], [332, 364]], 20, { fill, seed: 13, strands: 3 });
      // Follows the knot, so that the combed hair laps over its front edge.
      p.fill(scalp, fill);
      lock(p, h, [[533, 240], [504, 276], [458, 306], [402, 306], [382, 340], [368, 396]], [[530, 212], [506, 172], [440, 136], [340, 152], [284, 232], [290, 320], [330, 380]], { fill: 'none', strands: 13, seed: 71, shine: [0.3, 0.55] });
      // The broad roll over the ear is 72 at its widest and about a quarter of that at the start.
      // The sine runs from 0.06π to 0.96π and stays positive, as the power 0.8 needs.
      curl(p, h, [[534, 228], [474, 282], [414, 316], [364, 358], [334, 376]], 72, { fill, seed: 14, strands: 5, shine: [0.2, 0.5], profile: t => Math.sin(Math.PI * (0.06 + 0.9 * t)) ** 0.8 });
      feltHat(p);
      p.ellipse(412, 386, 7, 8, '#FBF4EE', { stroke: '#C9B8C4', strokeWidth: 2 });
    },
  },
};

// Heads that look away from us. They stand on the same neck as those of profile.js.
import { dice } from './curve.js';
import { braid, curl, lock, strand, wisps } from './hair.js';
import { ringlet } from './heroine/haircuts.js';

/**
 * The ends are places on the canvas, not shares of a shape, so whatever is filled with this is lit
 * from the same upper left, and the plain colour is reached at 40% of the way.
 */
const gradient = (p, h) => p.linear(320, 150, 550, 430, [0, h.light], [0.4, h.base], [1, h.dark]);

/** Hair that falls from the crown to both sides, down to `low`, between the widths there. */
function fall(p, h, points, options) {
  // The head's middle is at x 432, so 864 - x is the same place on the other side: 300 becomes
  // 564. Callers give just the left outline, from the crown down.
  const mirror = points.map(([x, y]) => [864 - x, y]);
  // The options are spread last, so a caller that gives its own `fill` replaces the gradient.
  lock(p, h, points, mirror, { fill: gradient(p, h), ...options });
}

/** The whole of a head from behind, in hair that ends at the nape. */
const scalp = [[432, 128], [366, 142], [318, 196], [306, 270], [316, 340], [346, 398], [380, 436, 'c'], [432, 444], [484, 436, 'c'], [518, 398], [548, 340], [558, 270], [546, 196], [498, 142]];

/** Strands that run from the crown over the whole scalp. */
function combed(p, h, [x, y], count, seed) {
  // The numbers are drawn in a fixed order, angle, length, then width, so one more draw in the
  // loop would change the strands after it.
  const random = dice(seed);
  // Strands are made too long on purpose. One that points straight up from y 170 ends at y 10 or
  // higher, far above the crown at 128, and only the clip keeps it on the head.
  p.inside(scalp, () => {
    for (let i = 0; i < count; i++) {
      // The angles go once round the circle. With 26 strands a step is about 0.24, more than the
      // largest jitter of 0.2, so neighbours keep their order.
      const a = i / count * 2 * Math.PI + random() * 0.2, r = 190 + random() * 110;
      // The added 30 draws the ends downwards. Strands whose `i` isn't a multiple of 3 get the
      // base colour; the others take turns: 0 is dark, 3 light, 6 dark.
      strand(p, h, [[x, y], [x + Math.cos(a) * r * 0.45, y + Math.sin(a) * r * 0.4], [x + Math.cos(a) * r * 0.72, y + Math.sin(a) * r + 30]], 13 + random() * 12, { fill: i % 3 ? h.base : i % 2 ? h.light : h.dark, seed: i + 2, opacity: 0.75 });
    }
  });
}

/**
 * Each entry paints straight onto `p`, and later calls lie over earlier ones. So the order of the
 * calls in an entry decides what hides what: roots and raw edges are put down first and covered
 * afterwards.
 */
export const behindHair = {
  hr1_loose(p, h) {
    // Runs straight down, unlike `gradient`: the base colour holds until y 628, and the tips
    // darken by how low they hang, not by their side.
    const warm = p.linear(0, 340, 0, 820, [0, h.base], [0.6, h.base], [1, h.dark]);
    // This mass ends at y 730 in the middle. The waves painted next reach from 740 to 830, so they
    // all hang out below it.
    fall(p, h, [[424, 130], [350, 146], [298, 220], [288, 340], [280, 450], [300, 560], [330, 660], [410, 730]], { strands: 17, seed: 5, shine: [0.12, 0.26] });
    // Long waves, each of which ends for itself.
    for (const [x, k, low] of [[326, -1, 740], [538, 1, 756], [376, 1, 800], [486, -1, 790], [432, -1, 830]]) curl(p, h, [[x, 380], [x + k * 18, 470], [x - k * 6, 570], [x + k * 16, 670], [x - k * 8, low]], 78, { fill: warm, strands: 5, seed: x, profile: t => t < 0.2 ? t * 4 : t < 0.6 ? 0.8 + (t - 0.2) * 0.5 : Math.max(0, 1 - ((t - 0.6) / 0.4) ** 2) });
    for (const [x, k] of [[400, -1], [466, 1]]) strand(p, h, [[432, 150], [x + k * 30, 270], [x + k * 34, 420], [x + k * 14, 560], [x + k * 30, 700]], 30, { fill: h.light, seed: x, strands: 3, opacity: 0.7 });
    wisps(p, h.base, [[[320, 190], [292, 270], [284, 350]], [[544, 190], [574, 280], [580, 360]]]);
  },
  hr2_bob(p, h) {
    fall(p, h, [[424, 130], [350, 146], [300, 224], [288, 330], [292, 420], [330, 486]], { strands: 21, seed: 5, shine: [0.2, 0.36] });
    // A dark roll along the lower edge, which hides where the strands stop. The power 0.4 makes it
    // swell quickly: at a tenth of its length it has about 0.62 of its width. The sine mustn't go
    // below zero, since a fractional power of a negative number is NaN.
    curl(p, h, [[300, 440], [370, 484], [432, 490], [496, 484], [564, 440]], 30, { fill: h.dark, seed: 12, strands: 3, profile: t => Math.sin(Math.PI * t) ** 0.4 });
  },
  hr3_braid(p, h) {
    braid(p, h, [[432, 410], [436, 540], [428, 680], [434, 800]], 74, 9);
    curl(p, h, [[434, 720], [426, 760], [442, 800], [430, 850]], 42, { seed: 33, strands: 3 });
    p.fill([[412, 726], [434, 734], [456, 726], [456, 746], [434, 754], [412, 746]], '#3E8E97');
    // Filled after the braid, so that the braid's root at y 410 vanishes under the hair, which
    // reaches down to 444.
    p.fill(scalp, gradient(p, h));
    combed(p, h, [432, 170], 26, 8);
    // Two locks from the sides, at x 320 and 544, meet near the middle at y 430, over the place
    // where the braid comes out.
    for (const k of [-1, 1]) curl(p, h, [[432 + k * 112, 290], [432 + k * 84, 370], [432 + k * 20, 430]], 46, { seed: 20 + k, strands: 5 });
  },
  hr4_updo(p, h) {
    p.fill(scalp, gradient(p, h));
    // The strands start below the nape, at x 296 to 568, and are drawn together towards the crown,
    // where they end between about 391 and 473. The knot is painted later and covers these ends.
    p.inside(scalp, () => { for (let i = 0; i < 17; i++) { const x = 296 + i * 17; strand(p, h, [[x, 470], [x + (432 - x) * 0.2, 330], [432 + (x - 432) * 0.3, 150]], 20, { fill: i % 3 ? h.base : h.light, seed: i + 3 }); } });
    const knot = [[366, 152], [350, 106], [372, 66], [432, 48], [492, 66], [514, 106], [498, 152], [432, 170]];
    p.fill(knot, p.linear(360, 60, 500, 160, [0, h.light], [0.45, h.base], [1, h.dark]));
    // Two arches, one within the other. They start and end at y 176, below the knot's edge at 170,
    // so the clip cuts their ends off. The constant profile keeps them equally wide throughout.
    p.inside(knot, () => { for (const [w, s] of [[64, 41], [36, 42]]) curl(p, h, [[432 - w, 176], [432 - w, 100], [432, 74], [432 + w, 100], [432 + w, 176]], 34, { fill: 'none', seed: s, strands: 5, shine: [0.2, 0.6], profile: () => 1 }); });
    for (const x of [392, 432, 472]) p.ellipse(x, 160, 7, 7, '#FFF3DF');
    wisps(p, h.base, [[[400, 436], [392, 462], [400, 486]], [[470, 436], [478, 460], [470, 482]]]);
  },
  hr5_curls(p, h) {
    p.fill([[432, 128], [350, 146], [290, 220], [276, 340], [276, 460], [330, 520], [432, 536], [534, 520], [588, 460], [588, 340], [574, 220], [514, 146]], p.linear(320, 140, 560, 520, [0, h.base], [0.4, h.dark], [1, h.deep]));
    const random = dice(9);
    // Row 0 is the lowest and is painted first, so each higher row falls over the roots of the one
    // below.
    for (let row = 0; row < 6; row++) for (let i = 0; i < 6; i++) {
      // `half` is 128 for the rows 0 to 3, then 102 and 76, as the head narrows towards the crown.
      // Across a row, `i` from 0 to 5 runs from -half to +half, with up to 7 to either side by
      // chance.
      const y = 400 - row * 50 + random() * 16, half = 128 - Math.max(0, row - 3) * 26, x = 432 + (i - 2.5) / 2.5 * half + random() * 14 - 7;
      // The lower end moves away from the middle by 0.16 of its distance: from x 560 to about 580.
      // As `i` stays below 7, no two ringlets get the same seed.
      ringlet(p, h, [x, y - 40], [x + (x - 432) * 0.16, y + 90], 56, row * 7 + i + 60);
    }
  },
  // Short at the nape, and thrown about by the wind above it.
  elias(p, h) {
    p.fill(scalp, p.linear(0, 180, 0, 446, [0, h.base], [0.6, h.dark], [0.86, h.dark], [1, h.dark, 0.2]));
    const random = dice(4);
    let short = '';
    // All 130 hairs go into one path, so they're stroked by a single call. Each bends towards the
    // middle, the more the further out it starts: at x 350 and y 330 it is "M350 330q4 7 7 13",
    // and at 432 it hangs straight.
    for (let i = 0; i < 130; i++) { const x = 350 + random() * 164, y = 330 + random() * 100; short += `M${x.toFixed(0)} ${y.toFixed(0)}q${((432 - x) * 0.05).toFixed(0)} 7 ${((432 - x) * 0.08).toFixed(0)} 13`; }
    p.path(short, 'none', { stroke: h.light, strokeWidth: 1.6, strokeLinecap: 'round', opacity: 0.4 });
    const fill = gradient(p, h);
    // Each way needs four points, since the seed is the sum of the first and the last x: 440 + 330
    // gives 770. The sums all differ, so a changed end also changes that lock's seed. The last
    // three ways cross the crown and lie over the five that hang down.
    for (const [way, width] of [[[[440, 180], [362, 210], [322, 280], [330, 350]], 62], [[[450, 180], [512, 220], [546, 280], [536, 350]], 62], [[[440, 170], [392, 250], [376, 320], [392, 384]], 60], [[[440, 170], [480, 240], [490, 320], [474, 386]], 60], [[[430, 180], [436, 260], [428, 330], [436, 392]], 56],
      [[[500, 170], [430, 118], [350, 136], [306, 206]], 60], [[[380, 170], [450, 112], [524, 136], [566, 204]], 58], [[[400, 160], [460, 104], [516, 106], [548, 130]], 34]]) curl(p, h, way, width, { fill, seed: way[0][0] + way[3][0], shine: [0.2, 0.5] });
  },
};

/** Ears and the nape under the hair. */
export function drawBehind(p, look) {
  const s = look.skin;
  for (const k of [-1, 1]) {
    // The points are distances from the middle at x 432, and `k` mirrors them. A man's ear begins
    // 118 from it, at x 314 and 550; on others everything sits 8 further in, at 322 and 542.
    const at = points => points.map(([x, y]) => [432 + k * (look.man ? x : x - 8), y]);
    p.fill(at([[118, 316], [138, 296], [146, 322], [138, 362], [120, 376]]), s.base, { stroke: s.deep, strokeWidth: 1.4, strokeOpacity: 0.5 });
    p.brush(at([[138, 304], [142, 326], [134, 360]]), s.shade, 5, undefined, { opacity: 0.7 });
  }
  // Reaches down to y 452, 8 below the lowest point of `scalp`, so a rim of skin is left under
  // hair that ends at the nape.
  p.fill([[318, 280], [330, 380], [372, 440], [432, 452], [492, 440], [534, 380], [546, 280]], p.linear(330, 0, 540, 0, [0, s.light], [0.5, s.base], [1, s.shade]));
}

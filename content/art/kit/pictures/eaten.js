// What's left of a coronation when everybody has eaten.
import { cloth } from '../cloth.js';
import { somebody } from '../crowd.js';
import { box, dice } from '../curve.js';
import { stairs } from './court.js';
import { fern } from './crowns.js';
import { word } from './glimpses.js';
import { clouds, meadow, verge } from './land.js';
import { folds, gilt, gold, needle } from './needlework.js';

/**
 * These are shared arguments, meant to be spread into a call. `night` goes whole into `sink`, for
 * the two pictures that end in the same dark. `crust` and `crumb` are gradient stops, which follow
 * the four coordinates of `p.linear`.
 */
const night = ['#1A0818', 0.85], crust = [[0, '#FFE6A4'], [0.4, '#F4B254'], [0.8, '#D07E34'], [1, '#9A522A']], crumb = [[0, '#FFF8DC'], [0.6, '#FFE3A0'], [1, '#D89A50']];

/** How far the points of a bun reach; the fifth is dented. */
const reach = i => i === 4 ? 206 : 262;

/** An eighth of a bun, which lies so far `out` from the others round the point. */
function portion(p, [x, y], size, i, out, random) {
  // The piece points along `a`, an eighth of a turn for each `i` plus 0.3. In `at`, `turn` widens
  // the piece round the middle, while `out` pushes along `a` itself, so every corner slides the
  // same way and the shape keeps its size. The 0.82 flattens the ring as seen from in front;
  // `down` is added after it, and so is a plain drop on the page.
  const a = i * Math.PI / 4 + 0.3, at = (r, turn, down = 0) => [x + (Math.cos(a + turn) * r + Math.cos(a) * out) * size, y + (Math.sin(a + turn) * r + Math.sin(a) * out) * size * 0.82 + down * size];
  // Four corners are enough, because the outline has the same tone as the filling and its joins
  // are round, which turns a kite into a bun. The stroke also eats into the gaps. At radius 30 a
  // corner is 30·sin 22.5° ≈ 11.5 from the line between two pieces, and an `out` of 34 adds 13;
  // that's 24.5, against 18 for half of the crust's stroke.
  const piece = (wide, down, tone, options) => p.path(`M${[at(30, 0, down), at(150, -0.31, down), at(reach(i), 0, down), at(150, 0.31, down)].map(q => q.map(v => v.toFixed(1)).join(' ')).join('L')}Z`, tone, { stroke: tone, strokeWidth: wide * size, strokeLinejoin: 'round', ...options });
  piece(50, 50, '#3A1430', { opacity: 0.45, blur: 9 });
  // The layers go from the lowest to the highest, and the crust at 0 covers them last. They are
  // wider than it, 44 to 36, so that crumb shows all round. Because they hang down the page, near
  // pieces must be painted after far ones: `eightPortions` begins with 5 and 6, at the top of the
  // ring, and ends with 2 and 1.
  for (const down of [34, 24, 14]) piece(44, down, p.linear(0, y - 200 * size, 0, y + 260 * size, ...crumb));
  // A turn of 0.36 goes past the corners at 0.31, and 26 is between the crumb's layers, so these
  // dots are on the cut sides. The crust comes after them and hides what reaches too far in.
  for (let k = 0; k < 10; k++) { const [u, v] = at(50 + random() * 130, (random() < 0.5 ? -1 : 1) * 0.36, 26); p.ellipse(u, v, 4 * size, 2.6 * size, '#C88A44', { opacity: 0.6 }); }
  // The gradient is measured from the middle of the whole bun, not from this piece, so one light
  // falls across all eight.
  piece(36, 0, p.linear(x - 230 * size, y - 200 * size, x + 230 * size, y + 220 * size, ...crust));
  p.ellipse(...at(reach(i) - 16, 0), 30 * size, 24 * size, '#A8561E', { opacity: 0.55, blur: 9 });
  p.ellipse(...at(126, 0, -12), 40 * size, 22 * size, '#FFF6D0', { opacity: 0.75, blur: 6 });
  for (let k = 0; k < 9; k++) { const [u, v] = at(70 + random() * 110, (random() - 0.5) * 0.5); p.ellipse(u, v, 3.6 * size, 3.6 * size, '#FFFFFF', { opacity: 0.95 }); }
}

/** Two hundred buns, and a good many more people. So that's what the points are for. */
function eightPortions(s) {
  // The bun, its crumbs and its steam are placed from this point, and the hem is drawn in towards
  // it. The linen has its own fixed numbers and doesn't follow if the point is moved. All of them
  // take from one `random`, so another draw in `portion` would move every crumb that comes later.
  const { p } = s, random = dice(8), [x, y] = [800, 700];
  s.ground(() => {
    p.path('M0 0H1620V1920H0Z', p.linear(200, 0, 1400, 1500, [0, '#D84A5E'], [0.4, '#9A2446'], [1, '#3E0E2C']));
    for (const [v, h, tone] of [[60, 50, gold[1]], [126, 12, gold[0]]]) p.path(box(-20, v, 1660, h), tone, { opacity: 0.85 });
  });
  const linen = [[170, 250, 'c'], [500, 216], [840, 240], [1440, 200, 'c'], [1470, 600], [1450, 1190, 'c'], [1100, 1216], [700, 1190], [150, 1230, 'c'], [176, 700]];
  // Some points carry a third entry, 'c'. Whoever shifts a list has to hand it on, as here, or the
  // mark is lost; for the other points `c` is just undefined.
  p.fill(linen.map(([u, v, c]) => [u + 24, v + 44, c]), '#1E0616', { opacity: 0.6, blur: 18 });
  p.fill(linen, p.linear(170, 220, 1450, 1220, [0, '#FFFFFF'], [0.45, '#F6E8EC'], [1, '#B49AC4']));
  p.inside(linen, () => {
    folds(p, [[[[560, 180], [590, 700], [560, 1260]], 44], [[[1060, 180], [1030, 700], [1070, 1260]], 44]], ['#B8A0CC', '#FFFFFF'], 0.5);
    p.brush([[120, 720], [800, 706], [1500, 730]], '#B8A0CC', 36, () => 1, { opacity: 0.4, blur: 14 });
  });
  // The hem is the linen's own outline drawn in towards the bun: the corner [170, 250] comes to
  // 800 - 630·0.93 = 214 and 700 - 450·0.92 = 286. It follows by itself when the linen's points
  // are changed.
  p.fill(linen.map(([u, v, c]) => [x + (u - x) * 0.93, y + (v - y) * 0.92, c]), 'none', { stroke: '#5A7AC8', strokeWidth: 9, strokeDasharray: '20 13' });
  // Somebody has already said "after you".
  for (const i of [5, 6, 4, 7, 3, 0, 2, 1]) portion(p, [x, y], 1.52, i, i === 0 ? 104 : 34, random);
  // Crumbs lie from 60 to 580 away from the middle, flattened by 0.8 as the table is. They come
  // after the portions, so some may lie on top of the bun. Each has its shadow painted first, and
  // every third is a dark one.
  for (let i = 0; i < 60; i++) { const a = random() * 6.28, r = 60 + random() * 520, w = 4 + random() * 8, u = x + Math.cos(a) * r, v = y + Math.sin(a) * r * 0.8; p.ellipse(u + 3, v + 5, w * 1.3, w, '#6A3A50', { opacity: 0.4 }); p.ellipse(u, v, w * 1.3, w, i % 3 ? '#F4C070' : '#B8702E'); }
  // The `undefined` holds the place of the width function, so that the options still come last.
  p.moves('waft', [x, y], 5, () => { for (const k of [-120, 10, 140]) p.brush([[x + k, y - 20], [x + k - 50, y - 190], [x + k + 40, y - 360], [x + k - 20, y - 540]], '#FFFFFF', 60, undefined, { opacity: 0.3, blur: 16 }); });
  s.shine('breathes', 620, 480, 720, 560, '#FFE8B8', 0.26);
  s.sink(...night);
}

/** A crown from above, round the point: how high its edge is there, and a place on its wall. */
const crownAt = ([x, y], wide) => (a, up) => [x + Math.cos(a) * wide * (1 + up * 0.00042), y + Math.sin(a) * wide * 0.5 - up * 0.84];

/** It's too big. So she sews in a band, there, in front of everybody. */
function sewnBand(s) {
  // Everything on the crown goes through `at`, with an angle and a height. From 0 to π is the near
  // half, lower on the page, and from π to 2π the far half. At π/2 the foot is at y = 880 + 235 =
  // 1115, and the edge, 270 up, at 1115 - 227 = 888. The wall also leans out: at the tips it's
  // about a fifth wider than at the foot.
  const { p } = s, random = dice(70), at = crownAt([800, 880], 470), edge = 270, tip = 480;
  s.ground(() => {
    p.path('M0 0H1620V1920H0Z', p.linear(200, 0, 1400, 1500, [0, '#D8A0C0'], [0.4, '#8E5488'], [1, '#2E1640']));
    folds(p, [[[[180, -400], [240, 500], [150, 2300]], 110], [[[520, -400], [500, 400], [420, 2300]], 90], [[[1120, -400], [1170, 500], [1240, 2300]], 100], [[[1450, -400], [1420, 500], [1520, 2300]], 110]], ['#3A1848', '#FFD8EC']);
  });
  // Half of its wall: `from` is where it begins, and there are four points on it.
  const rim = from => Array.from({ length: 9 }, (_, i) => { const a = from + i * Math.PI / 8; return [...at(a, i % 2 ? (from && i === 5 ? tip - 60 : tip) : edge), ...(i % 2 ? ['c'] : [])]; });
  // `foot` runs backwards, from the end of the half to its beginning, so that `wall` can go along
  // the rim and come home along the foot without crossing itself. The four ends get a 'c' here;
  // the rim's first and last points have even numbers and so don't carry one yet. In `rim`, only a
  // half that doesn't start at 0 has the dent, so the low point, 420 for 480, is on the far wall.
  const foot = (from, up = 0) => Array.from({ length: 13 }, (_, i) => at(from + Math.PI - i * Math.PI / 12, up)), wall = from => { const [a, b] = [rim(from), foot(from)]; return [[...a[0], 'c'], ...a.slice(1, -1), [...a.at(-1), 'c'], [...b[0], 'c'], ...b.slice(1, -1), [...b.at(-1), 'c']]; };
  p.ellipse(830, 940, 540, 280, '#1E0A2C', { opacity: 0.65, blur: 24 });
  // The floor has to keep to the ellipse of the foot, 470 by 235 round [800, 880], or a gap would
  // show between it and the walls.
  p.ellipse(800, 880, 470, 235, p.radial(760, 840, 420, [0, '#A86A90'], [1, '#4A1E50']));
  // Inside it's gold.
  p.fill(wall(Math.PI), p.linear(400, 0, 1210, 0, [0, '#B87838'], [0.25, '#FFEFA8'], [0.5, '#F0BC5C'], [0.72, '#FFF6C8'], [1, '#8A5230'])); p.fill(wall(Math.PI), 'none', { stroke: '#FFF8DC', strokeWidth: 6, strokeLinejoin: 'round' });
  // Short lines up the far wall, between 110 and 240, so they stay under the edge at 270. The band
  // comes later and covers their lower ends, since it reaches up to 122.
  for (let i = 0; i < 26; i++) { const a = Math.PI * (1.04 + i * 0.035); p.path(`M${at(a, 110).map(Math.round).join(' ')}L${at(a, 240).map(Math.round).join(' ')}`, 'none', { stroke: i % 3 ? '#FFFBE0' : '#A8642C', strokeWidth: 3, opacity: 0.4 }); }
  // The band is of linen, and it's fast on two thirds of its way.
  const band = (a, b, up, down) => { const n = 14, way = k => Array.from({ length: n }, (_, i) => at(a + (b - a) * i / (n - 1), k)); const [top, low] = [way(up), way(down).reverse()]; return [[...top[0], 'c'], ...top.slice(1, -1), [...top.at(-1), 'c'], [...low[0], 'c'], ...low.slice(1, -1), [...low.at(-1), 'c']]; };
  // The band is given nearly the whole far half, from 1.01π to 1.99π, just short of where the two
  // walls meet. Like a wall, it goes out along its top and back along its bottom.
  const strip = band(Math.PI * 1.01, Math.PI * 1.99, 122, 14);
  p.fill(strip.map(([u, v, c]) => [u, v + 14, c]), '#6A3428', { opacity: 0.55, blur: 7 });
  p.fill(strip, p.linear(400, 0, 1200, 0, [0, '#C8A8B8'], [0.3, '#FFFFFF'], [0.7, '#FFF4E8'], [1, '#B898B0']));
  // The stitches slant from 128 down to 98, across the band's upper edge at 122. The last begins
  // at 1.05 + 22·0.029 ≈ 1.69π, which leaves the end of the band loose. The thread starts at
  // 1.72π, just beyond it, so a change in the number of stitches means moving that too.
  for (let i = 0; i < 23; i++) { const a = Math.PI * (1.05 + i * 0.029); p.path(`M${at(a, 128).map(Math.round).join(' ')}L${at(a + 0.045, 98).map(Math.round).join(' ')}`, 'none', { stroke: '#D8324E', strokeWidth: 9, strokeLinecap: 'round' }); }
  // Outside it's black, but for where somebody has held it.
  const front = wall(0), [u, v] = at(Math.PI * 1.72, 112);
  // The near wall is painted after the far one and the band, since it stands before them. Both are
  // made with the same `at`, so they meet at 0 and at π.
  p.fill(front, p.linear(400, 700, 1210, 1100, [0, '#6E5468'], [0.3, '#3A2838'], [0.7, '#20141E'], [1, '#0E0810']));
  p.inside(front, () => {
    for (const [a, up] of [[2.62, 170], [2.3, 70], [1.85, 130], [1.6, 280], [1.35, 60], [1, 180], [0.66, 90], [0.45, 240], [2.9, 60]]) for (let k = 0; k < 13; k++) {
      // Each mark is thirteen short strokes, strewn up to 0.13 to either side and 50 up or down.
      // The one at 280 can therefore get over the edge, which is only 270 high between two points;
      // that's why they're painted inside the front.
      const from = a + (random() - 0.5) * 0.26, high = up + (random() - 0.5) * 100, turn = 0.05 + random() * 0.12, w = 5 + random() * 15;
      // A stroke is three places on the wall, not on the page, so it bends with the crown as a
      // finger would.
      p.brush([0, 0.5, 1].map(t => at(from - turn * t, high + t * 22)), k % 3 ? '#E3A848' : '#FFF0B0', w, undefined, { opacity: 0.92 });
    }
    p.brush(Array.from({ length: 9 }, (_, i) => at(0.2 + i * 0.34, 26)), '#C88A40', 17, () => 1, { opacity: 0.75 });
  });
  // The wide dark line goes first, and the narrow one leaves (13 - 7) / 2 = 3 of it on each side.
  p.stroke(rim(0), gold[2], 13, { strokeLinejoin: 'round' }); p.stroke(rim(0), gold[0], 7, { strokeLinejoin: 'round' });
  // The needle hangs from its last stitch.
  const thread = [[u, v], [u + 60, v - 130], [u + 190, v - 120], [1262, 640], [1282, 800], [1250, 960]];
  p.brush(thread.map(([a, b]) => [a + 10, b + 14]), '#1E0A2C', 8, () => 1, { opacity: 0.4 }); p.brush(thread, '#E8485E', 8, () => 1);
  // The needle is hung at the thread's last point and swings round the last but one. Those numbers
  // stand in both places, so move them together.
  p.moves('sway', [1282, 800], 3.6, () => needle(p, [1250, 960], 98, 300));
  p.moves('waft', [760, 700], 5.2, () => { for (const k of [-90, 60]) p.brush([[760 + k, 760], [700 + k, 560], [800 + k, 360], [740 + k, 150]], '#FFF4E0', 80, undefined, { opacity: 0.22, blur: 18 }); });
  s.shine('breathes', 760, 640, 460, 330, '#FFDC8A', 0.45);
  s.sink('#1E0A2C', 0.85);
}

/** An old receipt. What was under the fold has never faded. */
function underTheFold(s) {
  const { p } = s, random = dice(14);
  s.place('court/hall.svg', { zoom: 1.7, at: [810, 760], blur: 10, dark: 0.15 });
  p.path('M0 1010H1620V1920H0Z', p.linear(0, 1010, 0, 1500, [0, '#4A6ACC'], [0.3, '#263C96'], [1, '#0E1444'])); p.path('M0 1010H1620', 'none', { stroke: '#C8D8FF', strokeWidth: 7, opacity: 0.6 });
  // The two halves share the corners [400, 770] and [1216, 780], and that line is the fold. The
  // lower one spreads from there to 336 and 1276, so it seems to come towards you. If one half's
  // corners are moved, the paper comes apart.
  const upper = [[420, 120, 'c'], [560, 132], [800, 112], [1190, 136, 'c'], [1204, 420], [1216, 780, 'c'], [400, 770, 'c'], [408, 440]], lower = [[400, 770, 'c'], [1216, 780, 'c'], [1276, 1180, 'c'], [1000, 1196], [700, 1176], [336, 1190, 'c']];
  p.fill([[440, 160, 'c'], [1230, 170, 'c'], [1330, 1230, 'c'], [350, 1250, 'c']], '#0A0828', { opacity: 0.6, blur: 24 });
  p.fill(upper, p.linear(420, 120, 1200, 780, [0, '#F4DCA8'], [0.5, '#DDB87C'], [1, '#A87850'])); p.inside(upper, () => { for (const [x, y, r] of [[470, 180, 120], [1150, 260, 130], [600, 700, 110], [1120, 720, 140]]) p.ellipse(x, y, r, r * 0.8, '#8A5230', { opacity: 0.22, blur: 22 }); p.path(box(380, 700, 860, 90), p.linear(0, 700, 0, 780, [0, '#6A3A2E', 0], [1, '#6A3A2E', 0.6])); });
  // A crown was drawn on it, with the fifth point dented.
  const ink = { stroke: '#7A5240', strokeWidth: 8, strokeLinecap: 'round', strokeLinejoin: 'round' };
  // Eight points, and the fifth reaches only to y = 214, while its neighbours get to 188 and 190.
  // It's the same dent as in the crown and the bun.
  p.path('M640 330L622 214L664 268L690 196L722 264L752 190L780 262L812 188L838 262L862 214L890 262L922 190L946 266L978 198L1000 270L1020 216L1000 330Q820 366 640 330ZM644 298Q820 332 1002 298', 'none', ink);
  // `word` gives back a path and the place where the next word begins, so a row is written from
  // left to right by handing `at` along. Every row starts again at `left`. With a `top` of 880 and
  // a `step` of 96, the rows are at 880, 976 and 1072.
  const lines = (rows, top, step, left, size, style) => rows.forEach((row, i) => { let at = left; for (const letters of row) { const [d, next] = word([at, top + i * step], letters, size, random); p.path(d, 'none', style); at = next; } });
  lines([[3, 5, 2, 6, 4], [5, 4, 3, 6, 2, 3], [4, 2, 7, 5]], 470, 78, 480, 27, { ...ink, strokeWidth: 6, opacity: 0.75 });
  // There it's as white as on the first day.
  p.fill(lower, p.linear(0, 770, 0, 1190, [0, '#E4C8A0'], [0.1, '#FFFDF0'], [0.6, '#FFF6DC'], [1, '#E8CCA8']));
  // A light line along the fold, after both halves, so that it covers the seam.
  p.stroke([[402, 771], [810, 778], [1214, 781]], '#FFFFFF', 7);
  p.ellipse(800, 960, 460, 190, '#FFFFFF', { opacity: 0.5, blur: 30 });
  // It's the same hand, but larger, darker and at full strength, where the writing above the fold
  // is at 0.75. It has to come after the lower half has been filled, or the white would cover it.
  lines([[4, 3, 4], [2, 2, 5, 4, 4], [9, 3, 5]], 880, 96, 470, 34, { ...ink, stroke: '#2E1038', strokeWidth: 9 });
  // Eleven steps of 0.571 make 6.28, once round, and each has a radius of its own between 66 and
  // 82, so the edge is uneven. The ring and the little crown are pressed into it afterwards.
  p.ellipse(1140, 1096, 78, 72, '#3A0A20', { opacity: 0.5, blur: 8 }); p.fill(Array.from({ length: 11 }, (_, i) => { const a = i * 0.571, r = 66 + random() * 16; return [1130 + Math.cos(a) * r, 1080 + Math.sin(a) * r * 0.94]; }), p.radial(1106, 1054, 110, [0, '#FF7A80'], [0.5, '#C8283E'], [1, '#6A0E2C'])); p.ellipse(1130, 1080, 46, 43, 'none', { stroke: '#7A1230', strokeWidth: 6 }); p.fill([[1102, 1098, 'c'], [1098, 1062, 'c'], [1116, 1078, 'c'], [1130, 1052, 'c'], [1144, 1078, 'c'], [1162, 1062, 'c'], [1158, 1098, 'c']], '#FF9A98');
  s.shine('breathes', 800, 960, 620, 330, '#FFF0C0', 0.42);
  s.sink('#0E0A2C', 0.8);
}

/** A tree in blossom; its foot is at the point. */
function blossom(p, [x, y], size, seed) {
  // The tree has dice of its own. So it looks the same wherever it's called, and takes nothing
  // from the picture's other draws.
  const random = dice(seed);
  p.ellipse(x + 30 * size, y, 190 * size, 24 * size, '#2E5A48', { opacity: 0.45, blur: 6 });
  p.brush([[x, y + 6], [x + 8 * size, y - 130 * size], [x - 6 * size, y - 280 * size]], '#6A4250', 40 * size, t => 1 - t * 0.5);
  // Four heaps of blots, from dark to pale; each is smaller than, or as large as, the one before,
  // and further up to the left, where the light is. The root spreads them evenly over the round: a
  // draw of 0.25 gives 65 of 130, not 33. Without it they'd crowd in the middle.
  for (const [tone, dx, dy, wide] of [['#B86A9A', 16, 26, 1], ['#F0A0C4', 0, 0, 1], ['#FFD4E4', -22, -30, 0.78], ['#FFF4F6', -40, -56, 0.5]]) for (let i = 0; i < 15; i++) { const a = random() * 6.28, r = 130 * wide * Math.sqrt(random()), w = (34 + random() * 34) * size; p.ellipse(x + (dx + Math.cos(a) * r * 1.25) * size, y + (-350 + dy + Math.sin(a) * r) * size, w, w * 0.86, tone); }
}

/** The back of a coach, with its wheels on the point, and all that one needs for the sea. */
function coach(p, [x, y], size) {
  const blue = [[0, '#5AB4D8'], [0.35, '#2A7AB4'], [1, '#143C70']];
  // Inside the group, 0 is the point on the road, and up is negative. The gradients are in these
  // measures too, so the whole coach can be moved and scaled by its transform alone.
  p.group({ transform: `translate(${x} ${y}) scale(${size})` }, () => {
    p.ellipse(20, 6, 330, 34, '#4A3040', { opacity: 0.55, blur: 10 });
    // One sees the legs of two horses under it.
    for (const [u, v] of [[-116, -14], [-74, -34], [60, -30], [108, -10]]) { p.path(`M${u} -150L${u + 8} ${v - 50}L${u} ${v}`, 'none', { stroke: '#7A4A3A', strokeWidth: 25, strokeLinejoin: 'round' }); p.path(`M${u - 16} ${v}h32l6 17h-44Z`, '#2A1A28'); }
    // The -7 isn't multiplied by `k`, so both wheels show their thickness on the same side. Each
    // is built from the outside in, and its lowest place is -116 + 122 = 6, at the height of the
    // shadow's middle.
    for (const k of [-1, 1]) { p.ellipse(k * 212, -116, 40, 122, '#4A2A38'); p.ellipse(k * 212 - 7, -116, 31, 112, gilt(p, k * 212 - 30, 0, k * 212 + 30, 0)); p.ellipse(k * 212 - 7, -116, 19, 92, '#4A2A38'); p.ellipse(k * 212 - 7, -116, 11, 26, gold[0]); }
    p.path('M-212 -116H212', 'none', { stroke: '#4A2A38', strokeWidth: 22 });
    // The driver's hat, and his collar.
    p.path('M-58 -560Q0 -640 58 -560V-520H-58Z', '#8A2440'); p.path('M-38 -620V-706H38V-620Z', '#2A1A38'); p.ellipse(0, -620, 62, 12, '#2A1A38'); p.path('M-38 -646H38V-632H-38Z', gold[1]);
    // The driver is painted before this, since he sits beyond it: his coat goes down to -520, and
    // the body, which begins between -550 and -574, hides the end of it.
    const body = [[-170, -550, 'c'], [0, -574], [170, -550, 'c'], [206, -420], [196, -260], [150, -140, 'c'], [0, -122], [-150, -140, 'c'], [-196, -260], [-206, -420]];
    p.fill(body, p.linear(-200, -540, 200, -140, ...blue)); p.fill(body, 'none', { stroke: gold[1], strokeWidth: 10 });
    p.path('M-204 -300Q0 -272 204 -300', 'none', { stroke: gold[0], strokeWidth: 8 });
    p.ellipse(0, -424, 108, 78, gold[1]); p.ellipse(0, -424, 96, 67, p.linear(0, -490, 0, -356, [0, '#FFF4D8'], [1, '#D89A8A'])); p.path('M-94 -440Q-50 -430 -60 -362Q-92 -386 -94 -440ZM94 -440Q50 -430 60 -362Q92 -386 94 -440Z', '#C83A54');
    p.fill([[-34, -190, 'c'], [-42, -238, 'c'], [-18, -218, 'c'], [0, -250, 'c'], [18, -218, 'c'], [42, -238, 'c'], [34, -190, 'c']], gold[0]);
    p.path('M-190 -560Q0 -604 190 -560V-536Q0 -578 -190 -536Z', gilt(p, -190, 0, 190, 0));
    // A hatbox, a bucket, and a net for shrimps.
    p.path('M-156 -566V-644H-62V-576Z', '#F4A0B4'); p.path('M-162 -660H-56V-636H-162Z', '#FFD4DC'); p.path('M-116 -660V-572', 'none', { stroke: '#FFFFFF', strokeWidth: 9 });
    // The bottoms of the luggage slant because they follow the curved roof, and each goes a few
    // units below its line, so that nothing floats.
    p.path('M84 -574L74 -650H150L140 -568Z', '#E8485E'); p.path('M74 -650Q112 -700 150 -650', 'none', { stroke: '#FFF4E0', strokeWidth: 6 }); p.path('M78 -628H146', 'none', { stroke: '#FFFFFF', strokeWidth: 8 });
    p.path('M-130 -590L-210 -800', 'none', { stroke: '#C8925A', strokeWidth: 9, strokeLinecap: 'round' }); p.path('M-246 -800Q-210 -826 -172 -812Q-170 -736 -226 -728Q-260 -752 -246 -800Z', '#FFFFFF', { opacity: 0.6, stroke: '#C8925A', strokeWidth: 6 });
  });
}

/** At two the coach goes. The late queen leans out of the window, and waves a bun. */
function coachToTheSea(s) {
  // The road bends and widens as it comes nearer. From 1020 down its middle stays at 640; at 830
  // it's 640 + 560·0.5^1.7 ≈ 812, with 122 to each side; and at the far end it's at 1200, 16 to
  // each side. `Math.max` is needed, as a negative number to the power of 1.7 is NaN.
  const { p } = s, random = dice(27), green = ['#B8D88A', '#6EAE62', '#1E4A48', '#E4F0A0', '#3E8A5A'], middle = y => 640 + 560 * Math.max(0, (1020 - y) / 380) ** 1.7, road = y => { const half = 16 + (y - 640) * 0.56; return [middle(y) - half, middle(y) + half]; };
  s.ground(() => {
    p.path('M0 0H1620V640H0Z', p.linear(0, 0, 0, 560, [0, '#5AB0E4'], [0.6, '#B4E0F0'], [1, '#FFF2D4']));
    p.glow(1130, 330, 700, 460, '#FFF6D0', 0.8);
    clouds(p, [[330, 230, 460], [1330, 150, 420], [860, 400, 260]], ['#FFFFFF', '#C4DCEC'], 0.9);
    p.path('M0 520H1620V700H0Z', p.linear(0, 520, 0, 700, [0, '#4AA4CC'], [0.5, '#2E86BC'], [1, '#8AD8DC']));
    // Two sets of glints move against each other. They spread as they come nearer, over about 300
    // at y = 526 and 900 at 676, so together they make a path of light under the sun.
    for (const [i, motion] of ['drift', 'drift_back'].entries()) p.moves(motion, [1100, 590], 5 + i, () => { for (let k = 0; k < 34; k++) { const v = 526 + random() * 150, w = 10 + (v - 510) * 0.22 * (0.5 + random()); p.ellipse(1110 + (random() - 0.5) * (280 + (v - 520) * 4), v, w, 3, '#FFFFFF', { opacity: 0.85 }); } });
    for (const [x, y, k] of [[420, 536, 1], [560, 560, 1.5]]) { p.path(`M${x} ${y}l${34 * k} 0l${-6 * k} ${9 * k}h${-22 * k}Z`, '#8A3A4A'); p.path(`M${x + 16 * k} ${y - 3}v${-46 * k}l${22 * k} ${42 * k}Z`, '#FFFFFF'); }
    meadow(p, 640, green, { edge: [[0, 690], [300, 668], [700, 652], [1100, 640], [1620, 676]], flowers: ['#FFFFFF', '#FFD84A', '#F4A0C0'], seed: 9 });
    const sides = [0, 1].map(k => Array.from({ length: 12 }, (_, i) => [road(646 + i * 116)[k], 646 + i * 116]));
    // Down the left side and up the right, so the right one is reversed. With twelve points to a
    // side, numbers 11 and 12 are the two at the bottom, y = 1922, just below the picture, and
    // they are marked as corners. If there are more points, these two numbers have to change.
    p.fill([...sides[0], ...sides[1].reverse()].map(([x, y], i) => i === 11 || i === 12 ? [x, y, 'c'] : [x, y]), p.linear(0, 650, 0, 1500, [0, '#FFF2D0'], [0.5, '#E8C898'], [1, '#8A6A68']));
    // The ruts keep to 28 and 72 hundredths of the road's width, so they bend and draw together
    // with it.
    for (const k of [0.28, 0.72]) p.brush(Array.from({ length: 9 }, (_, i) => { const y = 660 + i * 150, [a, b] = road(y); return [a + (b - a) * k, y]; }), '#A87E6A', 40, t => 0.1 + t * 0.9, { opacity: 0.45 });
    verge(p, 650, road, [green[1], green[3], green[4]]);
  });
  // These go from the farthest to the nearest, so that a near tree may cover a far one. The seed
  // is the tree's x, which gives each its own shape; moving one sideways changes it.
  for (const [x, y, size] of [[1240, 716, 0.34], [480, 740, 0.42], [1400, 830, 0.7], [300, 960, 1]]) blossom(p, [x, y], size, Math.round(x));
  const at = [630, 1120];
  // She is on the side of the sea.
  p.fill([[at[0] + 180, at[1] - 396, 'c'], [at[0] + 330, at[1] - 404, 'c'], [at[0] + 270, at[1] - 230], [at[0] + 170, at[1] - 150, 'c']], p.linear(at[0] + 180, 0, at[0] + 330, 0, [0, '#12306E'], [1, '#3A8AC0']));
  // She may be seen only to the right of 820 and above 724, so she's cut off at the window. The
  // straight cut doesn't show: the gilt bar after her lies from about 712 to 740, and the coach,
  // painted later still, covers what is left of its own side.
  p.inside(`M${at[0] + 190} 0H1620V${at[1] - 396}H${at[0] + 190}Z`, () => p.group({ transform: `translate(${at[0] + 186} ${at[1] - 40}) rotate(12)` }, () => {
    somebody(p, [0, 0], 0.62, 'waves-aunt');
    // Sixteen points, by turns 62 and 40 from the middle, make a bun with eight points. Its place
    // is in her measures, not the picture's, so it leans with her.
    const bun = Array.from({ length: 16 }, (_, i) => { const a = i * Math.PI / 8, r = i % 2 ? 40 : 62; return [70 + Math.cos(a) * r, -690 + Math.sin(a) * r]; });
    cloth(p, { base: '#EDA548', dark: '#96562E', light: '#FFE09A' }, bun, { from: [20, -750], to: [120, -640], rim: false }); p.ellipse(60, -702, 24, 18, '#FFF0C0', { opacity: 0.8 });
  }));
  p.path(`M${at[0] + 180} ${at[1] - 408}L${at[0] + 344} ${at[1] - 416}V${at[1] - 388}L${at[0] + 180} ${at[1] - 380}Z`, gilt(p, at[0] + 180, 0, at[0] + 344, 0));
  coach(p, at, 1.08);
  for (const [x, y, r] of [[450, 1130, 70], [930, 1140, 80], [560, 1160, 54], [860, 1176, 60]]) p.moves('waft', [x, y], 4.6, () => p.ellipse(x, y, r * 1.5, r * 0.7, '#FFF0D4', { opacity: 0.5, blur: 16 }));
  s.sink('#1E2A4A', 0.75);
}

/** A brass bell on its bracket; it hangs from the point. */
function doorBell(p, [x, y]) {
  p.path(`M${x + 120} ${y + 60}V${y - 120}M${x + 120} ${y - 90}C${x + 60} ${y - 170} ${x - 30} ${y - 130} ${x} ${y - 50}C${x + 14} ${y - 14} ${x + 56} ${y - 30} ${x + 44} ${y - 62}`, 'none', { stroke: '#2A1A38', strokeWidth: 19, strokeLinecap: 'round' });
  p.path(`M${x + 116} ${y - 92}C${x + 58} ${y - 170} ${x - 32} ${y - 134} ${x - 3} ${y - 52}`, 'none', { stroke: '#8A7AB0', strokeWidth: 5, strokeLinecap: 'round' });
  // Only what is in here swings; the bracket stays still. The pivot is 4 above the middle of the
  // ring, so the ring hardly leaves its hook.
  p.moves('sway', [x, y - 44], 2.2, () => {
    // The clapper and its cord come before the bell, which then hides their upper ends.
    p.ellipse(x, y + 152, 22, 24, '#6A3A28'); p.path(`M${x} ${y + 160}C${x - 10} ${y + 260} ${x + 14} ${y + 300} ${x} ${y + 380}`, 'none', { stroke: '#D8324E', strokeWidth: 11, strokeLinecap: 'round' }); p.ellipse(x, y + 396, 17, 24, '#FFD98A');
    p.fill([[x - 26, y - 30, 'c'], [x + 26, y - 30, 'c'], [x + 52, y + 30], [x + 62, y + 100], [x + 98, y + 142, 'c'], [x, y + 160], [x - 98, y + 142, 'c'], [x - 62, y + 100], [x - 52, y + 30]], gilt(p, x - 90, 0, x + 90, 0)); p.path(`M${x - 84} ${y + 126}Q${x} ${y + 146} ${x + 84} ${y + 126}`, 'none', { stroke: '#8A5230', strokeWidth: 6 });
    p.brush([[x - 36, y + 10], [x - 48, y + 60], [x - 60, y + 112]], '#FFFFFF', 15, undefined, { opacity: 0.9 }); p.ellipse(x, y - 40, 19, 19, 'none', { stroke: gold[1], strokeWidth: 10 });
  });
}

/** There's a new door at the bottom of your stairs. It's painted blue, and it has a bell. */
function blueDoor(s) {
  const { p } = s, random = dice(33), blue = [[0, '#5AB0E8'], [0.4, '#2A72C0'], [1, '#12306E']], leaf = ['#F4A03A', '#E8642E', '#FFC84A', '#C83A2E'];
  s.ground(() => {
    p.path('M0 0H1620V1920H0Z', p.linear(0, 0, 1620, 1300, [0, '#FFE8BC'], [0.5, '#E0B088'], [1, '#7A4E68']));
    // Every other row is shifted by half a stone, 105. Those rows need `k` to begin at -1: that
    // stone starts at -105 and fills the left edge. About half of the stones are left out, and the
    // wall shows through.
    for (let row = 0; row < 12; row++) for (let k = -1; k < 9; k++) if (random() > 0.5) { const x = k * 210 + row % 2 * 105, y = row * 104; p.path(`M${x + 8} ${y + 12}q92 -12 186 0q8 40 0 80q-92 10 -186 0q-10 -40 0 -80Z`, random() > 0.5 ? '#FFF2D0' : '#B8846E', { opacity: 0.4 }); }
    p.path(box(396, 40, 720, 1170), '#4A2440', { opacity: 0.6, blur: 18 });
    p.path(box(400, 30, 690, 1170), p.linear(400, 0, 1090, 0, [0, '#FFFDF0'], [0.5, '#F0DCC8'], [1, '#B89098'])); p.path(box(446, 76, 598, 1124), '#0E1A48');
    // The leaf is 10 smaller than the dark opening at the top and sides, which leaves a gap round
    // it, but both end at 1200. The step is painted later from 1196, and covers that end.
    p.path(box(456, 86, 578, 1114), p.linear(456, 86, 1034, 1200, ...blue));
  });
  // Behind its glass the shop is lit.
  p.path(box(520, 150, 450, 420), '#12306E'); p.path(box(532, 162, 426, 396), p.linear(532, 162, 958, 558, [0, '#FFF6D0'], [0.5, '#FFD088'], [1, '#D88A6A']));
  p.inside(box(532, 162, 426, 396), () => { for (const [x, tone] of [[630, '#B84A7A'], [860, '#4A8AA8']]) p.fill([[x - 30, 300, 'c'], [x + 30, 300, 'c'], [x + 26, 380], [x + 96, 600, 'c'], [x - 96, 600, 'c'], [x - 26, 380]], tone, { opacity: 0.6, blur: 8 }); p.path('M500 420L760 130H860L560 600Z', '#FFFFFF', { opacity: 0.35 }); });
  // The bars cross at [745, 360], the middle of the pane. They have to come after what's seen
  // through the glass.
  p.path('M745 156V564M526 360H964', 'none', { stroke: '#2A72C0', strokeWidth: 20 }); p.path('M738 156V564M526 353H964', 'none', { stroke: '#8AD0F8', strokeWidth: 4 });
  for (const [x, w] of [[520, 206], [764, 206]]) { p.path(box(x, 860, w, 280), 'none', { stroke: '#12306E', strokeWidth: 13 }); p.path(`M${x + 9} 1134V869H${x + w - 4}`, 'none', { stroke: '#8AD0F8', strokeWidth: 5, opacity: 0.8 }); }
  // Who lives there does hems, and reigns.
  p.path(box(544, 632, 416, 184), '#0E1A48', { opacity: 0.6, blur: 9, transform: 'translate(8 16)' }); p.path('M536 640Q536 622 554 622H936Q954 622 954 640V790Q954 808 936 808H554Q536 808 536 790Z', p.linear(536, 622, 954, 808, [0, '#FFFDF0'], [1, '#F0D4B0']), { stroke: gold[1], strokeWidth: 9 });
  p.path('M694 716L684 654L718 684L745 642L772 684L806 654L796 716Z', gilt(p, 684, 0, 806, 0), { stroke: '#8A5230', strokeWidth: 5, strokeLinejoin: 'round' }); needle(p, [640, 662], 14, 220);
  let at = 578; for (const letters of [4, 3, 6]) { const [d, next] = word([at, 776], letters, 29, random); p.path(d, 'none', { stroke: '#3A2A5A', strokeWidth: 6, strokeLinecap: 'round', strokeLinejoin: 'round' }); at = next; }
  p.ellipse(996, 850, 30, 34, '#0E1A48', { opacity: 0.6, blur: 5 }); p.ellipse(990, 840, 29, 29, p.radial(980, 830, 42, [0, '#FFFFFF'], [0.3, gold[0]], [0.7, gold[1]], [1, gold[2]]));
  doorBell(p, [1210, 330]);
  // A step, what the wind has brought, and somebody's fern.
  p.path('M330 1196H1170L1230 1290H270Z', p.linear(0, 1196, 0, 1290, [0, '#F4DCC8'], [1, '#C8A0A0'])); p.path('M270 1290H1230V1350H270Z', '#7A5470'); p.path('M0 1350H1620V1920H0Z', p.linear(0, 1350, 0, 1700, [0, '#9A7088'], [1, '#3A2048']));
  fern(p, [340, 1060], 0.78);
  for (let i = 0; i < 46; i++) {
    // The power of 1.4 gathers the leaves near the door: a draw of 0.5 gives 1210 + 0.38·240 ≈
    // 1301, not 1330.
    const y = 1210 + random() ** 1.4 * 240, x = 240 + random() * 1150, size = 0.7 + random() * 0.7;
    // A leaf is turned first and flattened to 0.6 afterwards, since the last transform in the list
    // works first. So they all lie on the same ground, whichever way they point. The other way
    // round, each would be squashed along its own length.
    p.group({ transform: `translate(${x.toFixed(0)} ${y.toFixed(0)}) scale(${size.toFixed(2)} ${(size * 0.6).toFixed(2)}) rotate(${(random() * 360).toFixed(0)})` }, () => { p.ellipse(6, 14, 34, 18, '#3A1830', { opacity: 0.35 }); p.fill([[-40, 0, 'c'], [-10, -24], [24, -20], [48, 0, 'c'], [24, 20], [-10, 24]], leaf[i % 4]); p.path('M-52 0H40', 'none', { stroke: '#8A3A24', strokeWidth: 4 }); });
  }
  // These are in the air, so they aren't flattened. `Math.abs` keeps a turn to the left from
  // giving a negative place in `leaf`.
  for (const [x, y, a, seconds] of [[470, 420, 30, 6], [1120, 760, -40, 7], [360, 700, 70, 8], [1040, 130, 10, 9]]) p.moves('flutter', [x, y], seconds, () => p.group({ transform: `translate(${x} ${y}) rotate(${a})` }, () => { p.fill([[-34, 0, 'c'], [-8, -20], [20, -17], [40, 0, 'c'], [20, 17], [-8, 20]], leaf[Math.abs(a) % 4]); p.path('M-46 0H34', 'none', { stroke: '#8A3A24', strokeWidth: 4 }); }));
  s.shine('breathes', 745, 360, 420, 360, '#FFE6A8', 0.35);
  s.sink('#2A1430', 0.85);
}

/** A flat shoe with a strap, from its side; the point is on its sole, below the instep. */
function flatShoe(p, [x, y], size, angle) {
  const leather = [[0, '#A8F0DC'], [0.35, '#3A9C98'], [1, '#123A58']], upper = [[-244, -14, 'c'], [-256, -70], [-238, -152, 'c'], [-196, -96], [-120, -60], [-20, -52], [70, -74, 'c'], [150, -78], [236, -48], [270, -12, 'c']];
  p.group({ transform: `translate(${x} ${y}) rotate(${angle}) scale(${size})` }, () => {
    p.ellipse(16, 20, 300, 30, '#1E0616', { opacity: 0.7, blur: 10 });
    // One looks into it a little.
    const lining = [[-238, -152, 'c'], [-214, -166], [-150, -128], [-40, -106], [70, -74, 'c'], [-20, -52], [-120, -60], [-196, -96]];
    // The lining and the upper share five points, so there's no gap between them, and the upper is
    // painted second to cover the near edge. The first five points are the far edge, and only that
    // gets the light line.
    p.fill(lining, p.linear(-240, 0, 70, 0, [0, '#F8D8B8'], [0.5, '#B87A74'], [1, '#5A2440'])); p.stroke(lining.slice(0, 5), '#8AE0CC', 8);
    p.fill(upper, p.linear(-230, -130, 180, 40, ...leather));
    p.path('M-246 -16H272Q286 6 262 14H-100L-112 2H-126V26H-240Q-254 8 -246 -16Z', '#3A1428'); p.path('M-240 -8H266', 'none', { stroke: '#F0B088', strokeWidth: 5 });
    p.brush([[120, -62], [190, -54], [236, -32]], '#F0FFFA', 20, undefined, { opacity: 0.7, blur: 4 }); p.brush([[-236, -110], [-240, -60], [-228, -28]], '#E8FFF6', 13, undefined, { opacity: 0.7, blur: 2 });
    // Its strap is undone.
    for (const [tone, w] of [['#0E2A44', 34], ['#4AB0A8', 25]]) p.brush([[-96, -30], [-86, -100], [-40, -170], [40, -186], [84, -150]], tone, w, () => 1);
    // The holes follow the loose end of the strap, and were placed by its points; bend one and the
    // other has to be moved.
    for (const [u, v] of [[-30, -174], [16, -184], [56, -172]]) p.ellipse(u, v, 5, 5, '#0E2A44');
    p.path('M-124 -52L-72 -46L-78 -4L-130 -10Z', 'none', { stroke: gold[2], strokeWidth: 11, transform: 'translate(3 5)' }); p.path('M-124 -52L-72 -46L-78 -4L-130 -10Z', 'none', { stroke: gold[0], strokeWidth: 10, strokeLinejoin: 'round' });
  });
}

/** What falls off a bun. */
function crumbs(p, random, count, place) {
  for (let i = 0; i < count; i++) {
    // `place` is asked once for each crumb, for a point and a scale. The third power keeps most of
    // them small: a draw of 0.5 gives 7.5, and only one near 1 comes to 25. Six steps of 1.047 go
    // once round, with a wandering radius, flatter than it is wide.
    const [x, y, k] = place(), r = (5 + random() ** 3 * 20) * k, bit = Array.from({ length: 6 }, (_, n) => { const a = n * 1.047, far = r * (0.6 + random() * 0.7); return [x + Math.cos(a) * far * 1.2, y + Math.sin(a) * far * 0.7, ...(n % 2 ? ['c'] : [])]; });
    p.fill(bit.map(([u, v, c]) => [u + 4, v + r * 0.4, c]), '#2E0E2A', { opacity: 0.55 }); p.fill(bit, ['#FFE8B4', '#E8A854', '#F8CC84', '#B8702E'][i % 4]);
  }
}

/** You're sitting on the steps of the throne, with your shoes off. The hall's full of crumbs. */
function shoesOff(s) {
  // Each tread has its upper edge, its depth and the scale of its crumbs, from the farthest to the
  // nearest. The coloured light and the crumbs both read them, so they stay on the same steps.
  const { p } = s, random = dice(51), glass = ['#FFC0DC', '#BCECFF', '#FFF0A8', '#DCC8FF', '#C8FFDC'], treads = [[650, 54, 0.8], [820, 84, 1], [1044, 108, 1.25]];
  s.place('court/hall.svg', { zoom: 1.6, at: [810, 900], blur: 7 });
  stairs(p, 640);
  // The sun has come through the coloured window.
  for (const [row, [y, high]] of treads.entries()) for (let k = 0; k < 5; k++) { const x = 400 + k * 150 + row * 30; p.path(`M${x} ${y - 8}h136l22 ${high + 20}h-140Z`, glass[(k * 2 + row) % 5], { opacity: 0.36, blur: 5 }); }
  // First a tread is drawn, then a place on it, so each tread gets about a third of the crumbs and
  // the scale always fits the distance.
  crumbs(p, random, 130, () => { const [y, high, k] = treads[Math.floor(random() * 3)]; return [220 + random() * 1180, y + random() * high, k]; });
  flatShoe(p, [610, 880], 1.1, -2); flatShoe(p, [960, 1118], 1.26, 4);
  // A few more, after the shoes, so that some lie in front of the nearer one, whose sole is at
  // about 1118.
  crumbs(p, random, 16, () => [500 + random() * 800, 1130 + random() * 20, 1.3]);
  s.shine('breathes', 700, 620, 640, 420, '#FFE8D0', 0.26);
  s.sink(...night);
}

/**
 * The functions are handed over, not called; nothing is painted until somebody calls `draw` with a
 * stage. Each picture makes its own dice when it's drawn, so they can be drawn in any order, or
 * again, without changing each other's draws.
 */
export const eaten = {
  // "Lent, not sold. To be given back when everybody has eaten."
  'court/fold': { draw: underTheFold },

  // So that's what the points are for.
  'court/shared': { draw: eightPortions },

  // So you take it off again, get out your needle, and sew in a band.
  'court/band': { draw: sewnBand },

  // The late queen leans out of the window, and waves a bun.
  'sewing/coach': { draw: coachToTheSea },

  // With your shoes off. The hall's full of crumbs.
  'court/crumbs': { draw: shoesOff },

  // It's painted blue, and it has a bell.
  'sewing/door': { draw: blueDoor },
};

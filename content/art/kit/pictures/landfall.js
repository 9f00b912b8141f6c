// The first night and the first day in Saltmere: what the lines tell of, from near, and what one sees from the rock.
import { cloth } from '../cloth.js';
import { somebody } from '../crowd.js';
import { box, dice, sample } from '../curve.js';
import { form, unfolded } from '../form.js';
import { lighthouse } from '../lighthouse.js';
import { grass, table, timber } from '../things.js';
import { clouds, meadow, paving } from './land.js';
import { doorstep } from './near.js';

/** Points of a way that are `step` from one another, each with its direction. */
function steps(way, step) {
  // The way is first cut into many short pieces. Spacing is then measured along those pieces, so
  // it follows the curve and not the straight line between the given points.
  const fine = sample(way, way.length * 60), list = [];
  // Starting with a whole step already gone makes the first piece yield a point at once, so what
  // is laid along the way begins at its start.
  let gone = step;
  fine.slice(1).forEach(([x, y], i) => {
    const dx = x - fine[i][0], dy = y - fine[i][1], long = Math.hypot(dx, dy);
    gone += long;
    // The remainder is carried over, so errors don't add up. With a step of 15 and pieces of 6,
    // the sum goes 21 and gives a point, leaves 6, grows to 12, then to 18, gives the next point
    // and leaves 3. One piece gives at most one point, so the spacing holds only while the pieces
    // are shorter than the step.
    if (gone >= step) { gone -= step; list.push([x, y, dx / long, dy / long]); }
  });
  return list;
}

/** A laid rope. Each turn of its strands lies on the one before, so that it may cross itself. */
export function rope(p, way, width) {
  // Turns are far closer together than they are long: at a width of 50 they are 15 apart, while
  // each dark one reaches from 2.1 pitches behind its point to 2.3 before it. That overlap closes
  // the rope.
  const pitch = width * 0.3;
  for (const [x, y, u, v] of steps(way, pitch)) {
    // `along` counts in pitches and `across` in widths. `side` mirrors the turn so that its bright
    // edge, at +0.5, is the upper one on a level rope and the left one on an upright rope,
    // whichever way the points run. Going right, (1, 0) gives side 1 and puts +0.5 above; going
    // left, (-1, 0) gives side -1 and puts it above again.
    const side = u - v > 0 ? 1 : -1, at = (along, across) => [x + u * along * pitch + v * across * width * side, y + v * along * pitch - u * across * width * side];
    // The dark shape is a little larger than the one laid on it next, and what stays uncovered is
    // the line between two strands.
    p.fill([at(-2.1, -0.52), at(-0.4, -0.55), at(2.3, 0.52), at(0.7, 0.55)], '#5A3238');
    p.fill([at(-1.9, -0.49), at(-0.6, -0.51), at(2.1, 0.49), at(0.8, 0.51)], p.linear(...at(0, -0.5), ...at(0, 0.5), [0, '#8A5440'], [0.45, '#D09A60'], [1, '#F8DCA8']));
  }
}

/** What black water makes of lamps on its `shore`: each lamp is [x, how wide it is, its tone]. */
function reflections(p, shore, lamps, long) {
  // The seed is the number of lamps, so one lamp more or less changes the streaks of all the
  // others too.
  const random = dice(lamps.length), streaks = ([x, wide, tone]) => {
    for (let k = 0; k < long; k++) {
      // The gaps widen as the streaks come nearer: the first lie 14, 23.9 and 35.6 below the
      // shore. They also grow wider and stray further from the lamp's own x.
      const y = shore + 14 + k * (9 + k * 0.9), w = wide * (0.7 + k * 0.07) * (0.5 + random()), u = x + (random() - 0.5) * (16 + k * 4);
      // The opacity falls from 0.75 towards 0.15 without reaching it, because `k` stays below
      // `long`: with 18 streaks the last one has 0.18.
      p.brush([[u - w, y], [u, y - 2], [u + w, y]], tone, 6 + k * 0.3, undefined, { opacity: +(0.75 - k * 0.6 / long).toFixed(2) });
    }
  };
  // Lamps with even and odd places go into two groups with different motions, so neighbouring
  // reflections don't move as one. Both groups draw from the same dice, so their order matters for
  // how the streaks look.
  for (const [i, motion] of ['drift', 'drift_back'].entries()) p.moves(motion, [810, shore], 5 + i, () => lamps.filter((_, k) => k % 2 === i).forEach(streaks));
}

/** Rings that go out from where something has fallen into the water. */
function rings(p, [x, y], sizes) {
  for (const [r, width, opacity] of sizes) {
    // The dark ring goes first, twice as wide and slightly lower, so that it shows as the shaded
    // side under the pale one. Both are flattened to 0.26 of their width, as the crown in `splash`
    // is.
    p.ellipse(x, y + width * 1.4, r, r * 0.26, 'none', { stroke: '#060820', strokeWidth: width * 2, opacity: opacity * 0.7 });
    p.ellipse(x, y, r, r * 0.26, 'none', { stroke: '#C8D4FF', strokeWidth: width, opacity });
  }
}

/** Half of the crown of water round what falls into it: the far half, or the near one. It is thin, and rounds itself into drops. */
function splash(p, [x, y], r, high, isFar, seed) {
  // Angles from 0 to half a turn have a positive sine and so lie lower in the picture, which is
  // the near side. Adding half a turn gives the far side. Two calls with the same middle make a
  // whole crown, with room for something between them.
  const random = dice(seed), turn = isFar ? Math.PI : 0, rim = [], foot = [], drops = [];
  for (let i = 0; i <= 28; i++) {
    // Four steps make one lobe, so 28 steps give seven. Between lobes the rim stands at half of
    // `high`, and at their tops it reaches at most about 0.81 of it. The higher a point is, the
    // further it leans out, from 1.3 to nearly 1.5 times `r`.
    const a = turn + Math.PI * i / 28, lobe = (i % 4) / 4, up = high * (0.5 + 0.26 * Math.sin(lobe * Math.PI) * (0.6 + random() * 0.6)), out = r * (1 + up / high * 0.6);
    rim.push([x + Math.cos(a) * out, y + Math.sin(a) * out * 0.26 - up]);
    // The foot is collected backwards, so that rim and foot joined end to end run once round the
    // shape. With `push` the outline would cross itself.
    foot.unshift([x + Math.cos(a) * r * 0.9, y + Math.sin(a) * r * 0.24]);
    // Drops leave from the middle of each lobe, two at a time. The further one is smaller: 0.048
    // of `r` against 0.074.
    if (i % 4 === 2) for (const far of [0.16, 0.42]) drops.push([x + Math.cos(a) * (out + r * far), y + Math.sin(a) * out * 0.26 - up - high * far * (0.7 + random() * 0.6), (0.09 - far * 0.1) * r]);
  }
  p.fill([...rim, ...foot], p.linear(0, y - high * 0.8, 0, y + r * 0.2, [0, '#CFE0FF', 0.75], [0.5, '#7F92D8', 0.5], [1, '#4A5AA8', isFar ? 0.4 : 0.6]));
  // Just the rim gets a bright line. The foot stays without one and melts into the water.
  p.stroke(rim, '#E8F0FF', r * 0.045, { opacity: 0.85 });
  for (const [u, v, d] of drops) { p.ellipse(u, v, d, d * 1.15, '#A9BEF4'); p.ellipse(u - d * 0.3, v - d * 0.35, d * 0.4, d * 0.4, '#FFFFFF'); }
}

/** The line goes past her, over the edge of the quay. */
function missedRope(s) {
  // `edge` is the outer line of the quay. It bounds the water, clips what lies on it, and is
  // shifted to make the wall below, so all of these follow when its points move. Its ends lie
  // outside the picture, so no end of a stroke is seen.
  const { p } = s, fell = [452, 1180], edge = [[-20, 905, 'c'], [230, 925], [470, 985], [680, 1100], [790, 1260], [830, 1500], [820, 1940, 'c']];
  s.place('crowd/backs.svg', { zoom: 1.25, at: [800, 800], blur: 2 });
  p.fill([...edge, [-20, 1940, 'c']], p.linear(0, 900, 0, 1500, [0, '#3A3A86'], [0.4, '#1C1E58'], [1, '#0A0C2C']));
  p.inside([...edge, [-20, 1940, 'c']], () => {
    // A stroke of 92, moved down by 46, reaches roughly from the edge to the foot of the wall. The
    // clip keeps it off the quay itself. `...more` carries on the mark of the corner points,
    // without which the wall would bend differently from the edge.
    p.stroke(edge.map(([u, v, ...more]) => [u - 22, v + 46, ...more]), '#4A3E72', 92);
    p.stroke(edge.map(([u, v, ...more]) => [u - 44, v + 96, ...more]), '#0C0C30', 26, { opacity: 0.6, blur: 8 });
    const random = dice(6);
    // Ripples grow with nearness: half a length is about 25 at a height of 1060 and about 76 at
    // 1480. Every third one, beginning with the first, takes the warm tone of the lamps.
    for (let i = 0; i < 46; i++) { const v = 1060 + random() * 420, u = random() * 760, w = 18 + (v - 1000) * 0.12; p.brush([[u - w, v], [u, v - 3], [u + w, v]], i % 3 ? '#7C84D0' : '#FFC98A', 4, undefined, { opacity: 0.4 }); }
    rings(p, fell, [[300, 4, 0.3], [215, 6, 0.45], [140, 8, 0.6]]);
  });
  p.stroke(edge, '#F2D4B8', 9, { opacity: 0.75 });
  // The far half of the crown has to be laid down before the painted picture and the near half is
  // handed over with it, so that what falls stands between them. The near half is lower, 96
  // against 150, and leaves more of it to be seen.
  splash(p, fell, 74, 150, true, 4);
  s.painted('crowd/missed', () => splash(p, fell, 78, 96, false, 9));
  s.sink('#0A0E30', 0.8);
}

/** Blocks of the rock that one stands on: each is [colour, ...its corners]. */
const blocks = [
  ['#1E1A48', [-20, 1000], [170, 1010], [330, 1070], [470, 1150], [560, 1250], [600, 1380], [760, 1920], [-20, 1920]],
  ['#6A5E9C', [-20, 1000], [170, 1010], [330, 1070], [190, 1130], [-20, 1110]],
  ['#57508E', [330, 1070], [470, 1150], [380, 1230], [190, 1130]],
  ['#7468A6', [470, 1150], [560, 1250], [470, 1300], [380, 1230]],
  ['#3C3672', [-20, 1110], [190, 1130], [210, 1330], [-20, 1360]],
  ['#464080', [190, 1130], [380, 1230], [370, 1420], [210, 1330]],
  ['#342E68', [380, 1230], [470, 1300], [480, 1500], [370, 1420]],
  ['#4A4284', [560, 1250], [600, 1380], [560, 1520], [480, 1500], [470, 1300]],
];

/** The foot of the rock, with weed where the sea comes to, and grass on it. */
function rock(p) {
  // The first block is the outline of the whole rock in the darkest tone, so it must stay first in
  // the list. The others lie on it and share their corners exactly; where they leave off, it shows
  // as shade.
  for (const [colour, ...corners] of blocks) p.path(`M${corners.map(q => q.join(' ')).join('L')}Z`, colour);
  // This bright line repeats the first five corners of the first block. Move them together, or the
  // light leaves the edge.
  p.path('M-20 1000L170 1010L330 1070L470 1150L560 1250', 'none', { stroke: '#C8B4E0', strokeWidth: 5, opacity: 0.7, strokeLinejoin: 'round' });
  const random = dice(7);
  // One `t` sets both x and y, so the weed starts on a slanting line from (566, 1262) to (626,
  // 1432), along the side of the rock, and hangs down from there by 40 to 90.
  for (let i = 0; i < 34; i++) { const t = random(), x = 566 + t * 60, y = 1262 + t * 170, l = 40 + random() * 50; p.brush([[x, y], [x + 6, y + l * 0.5], [x + 16 - random() * 20, y + l]], i % 3 ? '#24504A' : '#3E7A58', 15); }
  grass(p, [-10, 1016], [330, 1082], 70, { tones: ['#1E3A52', '#2F5A66', '#5A8A80'], count: 110 });
}

/**
 * The places in this list matter: `fromTheRock` walks through it in steps of five. Five and
 * sixteen have no common factor, so sixteen people stand in a row before anybody comes again. With
 * fifteen names there would be just three different ones in a row.
 */
const sleepers = ['fisher', 'wife', 'clerk', 'girl', 'miner', 'granny', 'elder', 'singer', 'baker', 'teacher', 'pilot', 'redhead', 'student', 'cook', 'nurse', 'boy'];

/** Some have found a coat. */
const nightshirts = [undefined, undefined, '#F4ECF4', '#BCD0F0', '#F4D8C0', '#E8C0CC', '#D8E4D0'];

/** Somebody whom the light has got out of bed: a nightshirt hides what they wear by day. */
function sleeper(p, [x, y], size, who, tone) {
  // Whoever stands left of the middle is mirrored. The shirt is drawn outside that flip, so its
  // bright side stays on the left for everybody.
  somebody(p, [x, y], size, 'waits-' + who, { flip: x < 810 });
  // Without a tone there is no shirt, and the figure keeps its own clothes; two of the seven
  // entries in `nightshirts` do that. The shirt is drawn in units of the figure, from 800 to 110
  // above its feet, so it has to fit the bodies that `somebody` draws.
  if (tone) p.group({ transform: `translate(${x.toFixed(0)} ${y.toFixed(0)}) scale(${size})` }, () => {
    p.fill([[-70, -800, 'c'], [0, -780], [70, -800, 'c'], [142, -730], [180, -500], [120, -470], [136, -300], [160, -130, 'c'], [0, -110], [-160, -130, 'c'], [-136, -300], [-120, -470], [-180, -500], [-142, -730]], p.linear(-180, 0, 180, 0, [0, '#FFF6E8'], [0.35, tone], [1, '#7A6CA8']));
    p.path('M-60 -640L-84 -140M40 -600L60 -140M-122 -470L-100 -680M122 -470L104 -680', 'none', { stroke: '#8A7CB8', strokeWidth: 14, opacity: 0.5 });
  });
}

/** A small green boat from above, with its bow up; the point is its middle. */
export function boatFromAbove(p, [x, y], size, angle) {
  // The outline shrinks about the middle, so the same points serve for the outside and, at 0.86,
  // for the inside. What remains between them is the gunwale.
  const hull = k => [[0, -150 * k, 'c'], [52 * k, -70 * k], [62 * k, 30 * k], [44 * k, 130 * k, 'c'], [-44 * k, 130 * k, 'c'], [-62 * k, 30 * k], [-52 * k, -70 * k]];
  // The boat is turned first and flattened afterwards, since the last part of a transform acts
  // first. In the other order it would be squeezed along its own length and not lie on the water
  // at every angle.
  p.group({ transform: `translate(${x} ${y}) scale(${size} ${size * 0.7}) rotate(${angle})` }, () => {
    p.ellipse(14, 14, 92, 168, '#050718', { opacity: 0.6, blur: 10 });
    p.fill(hull(1), p.linear(-60, 0, 60, 0, [0, '#7CC49A'], [0.5, '#3F8A6A'], [1, '#1C4A4A']));
    p.fill(hull(0.86), p.linear(-50, 0, 50, 0, [0, '#5A3438'], [0.6, '#A8683E'], [1, '#E2A05C']));
    // The light board lies 5 higher than its dark copy and covers all but a strip of 6 below,
    // which is the board's shadow.
    for (const v of [-54, 16, 78]) { p.path(box(-52, v, 104, 20), '#3A2030', { opacity: 0.5 }); p.path(box(-52, v - 5, 104, 19), p.linear(-50, 0, 50, 0, [0, '#B87A48'], [1, '#F4C484'])); }
    for (const k of [-1, 1]) { p.path(`M${k * 22} -100L${k * 30} 96`, 'none', { stroke: '#F0D0A0', strokeWidth: 7, strokeLinecap: 'round' }); p.fill([[k * 30, 60], [k * 40, 100], [k * 32, 124], [k * 22, 100]], '#F0D0A0'); }
  });
}

/** The town by night, from half-way up the rock: everybody is on the quay, and looks up to here. */
function fromTheRock(s) {
  // Stars and people draw from the same dice one after another. Another number of stars therefore
  // also changes where everybody stands and what they wear.
  const { p } = s, random = dice(41);
  s.ground(() => {
    p.path('M0 0H1620V1920H0Z', p.linear(0, 0, 0, 420, [0, '#15123E'], [0.6, '#3A2F78'], [1, '#7A5A9C']));
    for (let i = 0; i < 70; i++) p.ellipse(random() * 1620, random() * 190, 1.5 + random() * 2, 1.5 + random() * 2, '#FFF4E0', { opacity: +(0.35 + random() * 0.6).toFixed(2) });
    // The houses are a picture of their own, put in by a raw element. Its path is relative, so it
    // is found only from a folder beside `crowd`. The quay is painted afterwards and covers
    // whatever reaches below 520.
    p.group({ transform: 'translate(0 -370)' }, () => p.body.push('<use href="../crowd/houses.svg"/>'));
    // The quay, as one looks down on it.
    p.path('M0 520H1620V960H0Z', p.linear(0, 520, 0, 960, [0, '#6A5490'], [0.4, '#5A4A86'], [1, '#7A689C']));
    // The seams lie 54, 68, 84 and 96 apart and grow thicker, which makes the quay come towards
    // us.
    for (const [y, w] of [[566, 2], [620, 3], [688, 3], [772, 4], [868, 5]]) p.path(`M0 ${y}H1620`, 'none', { stroke: '#2E2458', strokeWidth: w, opacity: 0.5 });
    // These joints spread from 96 apart at the houses to 170 at the edge, about the middle of the
    // picture at 810.
    for (let k = -12; k <= 12; k++) p.path(`M${810 + k * 96} 520L${810 + k * 170} 960`, 'none', { stroke: '#2E2458', strokeWidth: 3, opacity: 0.4 });
    for (const x of [440, 810, 1200]) p.glow(x, 730, 330, 170, '#FFC474', 0.5);
    // Each row holds its height, the size of its people, their number and its light. The furthest
    // comes first, so that nearer rows cover it. Sizes grow while numbers fall, from 30 people at
    // 0.1 to 15 at 0.186.
    const rows = [[606, 0.1, 30, [0.72, 0.6, 0.84]], [668, 0.118, 26, [0.82, 0.68, 0.86]], [738, 0.138, 22, [0.92, 0.78, 0.88]], [818, 0.16, 19, [1, 0.86, 0.9]], [910, 0.186, 15, [1.08, 0.94, 0.94]]];
    for (const [row, [y, size, count, light]] of rows.entries()) p.lit(light, () => {
      for (let i = 0; i < count; i++) {
        // Everybody has a slot of their own and strays by at most 0.35 of it to either side, so
        // neighbours keep their order and stay at least 0.3 of a slot apart. In the last row a
        // slot is about 105 wide.
        const x = 20 + 1580 * (i + 0.5 + (random() - 0.5) * 0.7) / count;
        sleeper(p, [x, y + (random() - 0.5) * 34], size * (0.94 + random() * 0.12), sleepers[(i * 5 + row * 3) % sleepers.length], nightshirts[Math.floor(random() * nightshirts.length)]);
      }
    });
    // Its wall, and the black water.
    p.path('M0 948H1620V1040H0Z', p.linear(0, 948, 0, 1040, [0, '#8A749C'], [0.12, '#4A3C74'], [1, '#1C184A']));
    // The upper joint ends at 996, then the pen moves 46 to the right, half a stone, for the lower
    // one. The level seam that follows has to stay at 996 to meet both.
    for (let x = -30; x < 1620; x += 92) p.path(`M${x} 960v36m46 0v44`, 'none', { stroke: '#1C184A', strokeWidth: 4, opacity: 0.6 });
    p.path('M0 996H1620', 'none', { stroke: '#1C184A', strokeWidth: 4, opacity: 0.6 });
    // The water begins 4 above the foot of the wall and covers its end. The reflections start from
    // the same 1036.
    p.path('M0 1036H1620V1920H0Z', p.linear(0, 1036, 0, 1600, [0, '#2A2866'], [0.3, '#14163E'], [1, '#080A24']));
    // Three of these lamps stand at 440, 810 and 1200, right below the pools of light on the quay.
    reflections(p, 1036, [440, 620, 810, 1010, 1200].map(x => [x, 20, '#FFC978']), 18);
  });
  // The light has just gone over them.
  s.shine('breathes', 810, 760, 760, 260, '#FFF0C8', 0.34);
  // Rings, boat and rock follow in this order, because the rock is nearest and has to cover what
  // reaches behind it.
  rings(p, [700, 1290], [[250, 4, 0.22], [180, 5, 0.34]]);
  p.moves('drift', [706, 1262], 5, () => boatFromAbove(p, [738, 1276], 1.25, -62));
  // Enlarged and moved, the rock still runs out of the picture: its left side comes to about -29
  // and its bottom to about 1999, past 1920.
  p.group({ transform: 'translate(-6 -190) scale(1.14)' }, () => rock(p));
  s.shine('flickers', 706, 1256, 230, 170, '#FFC870', 0.5);
  s.sink('#0A0E30', 0.8);
}

/** Two old men on their bench by the harbour, and what stands behind them. */
function bothOfThem(s) {
  const { p } = s, wood = { base: '#B07A4C', dark: '#6A4438', light: '#E8BC8C' };
  s.ground(() => {
    p.path('M0 0H1620V1920H0Z', p.linear(0, 0, 0, 960, [0, '#5FAFD0'], [0.55, '#A8DAE0'], [1, '#FBEBC8']));
    p.glow(330, 220, 900, 800, '#FFF6D4', 0.6);
    clouds(p, [[330, 560, 420], [1290, 430, 400], [1440, 690, 420], [300, 240, 260]], ['#FFFAF0', '#AEC4DE']);
    // The hill, with the way up to the tower.
    const hill = [[-20, 1010, 'c'], [200, 930], [480, 850], [700, 796], [920, 796], [1160, 850], [1420, 940], [1640, 1000, 'c'], [1640, 1200, 'c'], [-20, 1200, 'c']];
    // The meadow starts at 790, just above the hilltop at 796, and runs down to the bottom of the
    // picture. The clip gives it the shape of the hill.
    p.inside(hill, () => {
      meadow(p, 790, ['#B8D488', '#7EB26C', '#4A8468', '#D4E49A', '#5E9A68'], { flowers: ['#FFF6E4', '#F4C84E'], tufts: 260 });
      form(p, { high: 90, soft: 22, light: '#FFF8B8', shade: '#1E4A5A', strong: 0.8 }, () => { p.fill(hill, '#909090'); for (const [points, w] of [[[[920, 800], [1060, 930], [1100, 1180]], 150], [[[420, 870], [360, 980], [420, 1180]], 110], [[[1330, 910], [1360, 1000], [1340, 1180]], 90]]) p.brush(points, '#000000', w); });
      // `wide` makes the way a quarter of its breadth at the tower and its full breadth at the
      // quay. Colour and relief are two strokes over the same points, so both must use the same
      // `way` and `wide`.
      const way = [[830, 806], [900, 880], [800, 950], [900, 1060], [860, 1160]], wide = t => 0.25 + t * 0.75;
      p.brush(way, '#E8D4A8', 50, wide);
      form(p, { high: 16, soft: 4, grain: [0.06, 0.4], shade: '#6A5040' }, () => p.brush(way, '#606060', 50, wide));
    });
    lighthouse(p, [810, 818], 790);
    // The last number scales the wings and the thickness of their line alike, so that far gulls
    // don't look heavy.
    for (const [x, y, k] of [[520, 300, 1], [600, 350, 0.7], [1090, 250, 0.9], [1180, 560, 0.8]]) p.path(`M${x - 40 * k} ${y - 10 * k}Q${x - 18 * k} ${y - 26 * k} ${x} ${y}Q${x + 18 * k} ${y - 26 * k} ${x + 40 * k} ${y - 10 * k}`, 'none', { stroke: '#FFFFFF', strokeWidth: 8 * k, strokeLinecap: 'round' });
    // The quay.
    paving(p, 1120, 900, ['#F4E2CA', '#DCC8BC', '#A894A8', '#FFF6E4', '#8A7890']);
    // The kerb hides where the hill ends and overlaps the paving, which starts at 1120, by 14. Its
    // stones are 224 wide and come every 230, which leaves joints of 6.
    p.path('M0 1070H1620V1134H0Z', '#E4D2C0'); form(p, { high: 40, soft: 5, grain: [0.04, 0.2], shade: '#5A4870' }, () => { for (let x = -90; x < 1620; x += 230) p.path(box(x + 3, 1070, 224, 62), '#D0D0D0'); });
    p.ellipse(870, 1376, 500, 36, '#5A4A68', { opacity: 0.45, blur: 12 });
    // The bench.
    for (const x of [392, 1190]) p.path(box(x, 960, 38, 410), p.linear(x, 0, x + 38, 0, [0, wood.light], [0.4, wood.base], [1, wood.dark]));
    for (const y of [960, 1026, 1092]) timber(p, [370, y, 880, 54], wood);
    // The front board is lower and longer, but both are centred on 810: one runs from 350 to 1270,
    // the other from 332 to 1288. They overlap by 8, so nothing shows through the seat.
    for (const y of [1150, 1186]) timber(p, [350 - (y - 1150) / 2, y, 920 + y - 1150, 44], wood);
    // The two sit 244 to either side of the middle, one of them mirrored. They come after the
    // bench, so its back stays behind them.
    somebody(p, [566, 1384], 0.78, 'chair-elder', { flip: true });
    somebody(p, [1054, 1384], 0.78, 'chair-fisher');
  });
  s.sink('#2E3A5C', 0.6);
}

/** A round stool of three legs, from a little above. */
function stool(p) {
  // The stool is built from below: the legs, then the side, which hides where they begin, then the
  // top, which covers the upper edge of the side. The legs run down to 2100 so that they still
  // leave the picture when the group is made smaller.
  const wood = { base: '#A8623C', dark: '#4A2430', light: '#F2B070' };
  for (const [x, u] of [[360, 250], [1260, 1370], [860, 880]]) p.fill([[x - 34, 1240, 'c'], [x + 34, 1240, 'c'], [u + 30, 2100, 'c'], [u - 30, 2100, 'c']], p.linear(x - 34, 0, x + 34, 0, [0, wood.dark], [0.7, '#7A4232'], [1, wood.light]));
  p.fill([[200, 1150, 'c'], [1420, 1150, 'c'], [1380, 1260], [1120, 1352], [810, 1384], [500, 1352], [240, 1260]], p.linear(200, 0, 1420, 0, [0, wood.dark], [0.6, '#7A4232'], [1, wood.base]));
  p.ellipse(810, 1140, 612, 176, p.linear(260, 1000, 1380, 1280, [0, '#8A4C34'], [0.5, wood.base], [1, wood.light]));
  p.ellipse(810, 1140, 604, 170, 'none', { stroke: '#FFD8A0', strokeWidth: 6, opacity: 0.55 });
  form(p, { high: 40, soft: 4, grain: ['0.003 0.05', 0.36], light: wood.light, shade: wood.dark }, () => { p.ellipse(810, 1140, 606, 170, '#FFFFFF'); for (const y of [1060, 1140, 1222]) p.path(`M206 ${y}H1414`, 'none', { stroke: '#000000', strokeWidth: 6 }); });
}

/** The keeper's log, shut on its pencil. */
function shutLog(p) {
  p.fill([[560, 1190], [1210, 1180], [1330, 1110], [700, 1060]], '#2A1220', { opacity: 0.6, blur: 12 });
  // The four corners of the cover come back in the relief, the pages, the back and the bright
  // edge. There is no shared list, so a change to one corner has to be made in all of them.
  p.fill([[640, 1024, 'c'], [1160, 996, 'c'], [1296, 1092, 'c'], [738, 1136, 'c']], p.linear(640, 1000, 1290, 1130, [0, '#1E4E48'], [0.5, '#2F7A68'], [1, '#6CB894']));
  form(p, { high: 26, soft: 4, grain: [0.07, 0.3], light: '#C4F4D8', shade: '#0C2A30' }, () => { p.path('M640 1024L1160 996L1296 1092L738 1136Z', '#C0C0C0'); p.path('M682 1036L1146 1012L1240 1082L752 1118Z', 'none', { stroke: '#000000', strokeWidth: 5 }); });
  p.path('M738 1136L1296 1092V1146L738 1192Z', p.linear(0, 1092, 0, 1192, [0, '#FFF4D8'], [1, '#C8AC88'])); p.path('M640 1024L738 1136V1192L640 1078Z', '#173C3C');
  // The lines follow the front edge of the cover, moved straight down, so they stay parallel to it
  // and look like leaves.
  for (const k of [10, 20, 30, 40]) p.path(`M738 ${1136 + k}L1296 ${1092 + k}`, 'none', { stroke: '#A88C70', strokeWidth: 2.4, opacity: 0.7 });
  p.path('M738 1190L1300 1144V1154L738 1202Z', '#1E4E48'); p.path('M640 1024L738 1136L1296 1092', 'none', { stroke: '#A8E4C4', strokeWidth: 4, opacity: 0.7 });
  // Each metal corner has its first point on a corner of the cover and the others along the edges
  // beside it. The one at (640, 1024) has none.
  for (const [a, b, c] of [[[1160, 996], [1110, 999], [1200, 1024]], [[1296, 1092], [1236, 1097], [1258, 1065]], [[738, 1136], [796, 1131], [706, 1100]]]) p.path(`M${a.join(' ')}L${b.join(' ')}L${c.join(' ')}Z`, '#E8B45C');
  // The pencil begins just below the front edge of the cover, at the pages, and comes out from
  // there. It is drawn last because it lies over the lower cover; its wood and its point continue
  // the same slant.
  p.path('M1010 1122L1196 1210L1186 1226L1000 1140Z', p.linear(1000, 1120, 1010, 1146, [0, '#FFDC70'], [0.5, '#E8A03A'], [1, '#A8622A'])); p.path('M1196 1210L1236 1240L1186 1226Z', '#F4D8A8'); p.path('M1222 1230L1238 1241L1218 1236Z', '#2A2030');
}

function tealMug(p) {
  const glaze = { base: '#3E8C8E', dark: '#143E50', light: '#9ADCCB' };
  p.ellipse(500, 1236, 190, 40, '#2A1220', { opacity: 0.65, blur: 10 });
  p.group({ transform: 'translate(530 960)' }, () => {
    // The handle comes before the body, which hides its two ends. The dark stroke is 14 wider than
    // the next one and leaves an outline of about 7 on either side.
    p.stroke([[-128, -70], [-226, -84], [-246, 40], [-190, 130], [-118, 130]], glaze.dark, 48); p.stroke([[-128, -74], [-224, -86], [-242, 38], [-188, 124], [-118, 126]], glaze.base, 34); p.stroke([[-140, -84], [-220, -92], [-246, 10]], glaze.light, 9, { opacity: 0.8 });
    p.fill([[-150, -150, 'c'], [150, -150, 'c'], [144, 120], [118, 232], [60, 262], [-60, 262], [-118, 232], [-144, 120]], p.linear(-150, 0, 150, 0, [0, '#1E5A66'], [0.3, glaze.base], [0.76, glaze.light], [0.9, '#6CBCB0'], [1, '#2A6A72']));
    form(p, { high: 190, soft: 9, gloss: 0.6, light: '#E4FFF0', shade: glaze.dark, strong: 0.7 }, () => p.path('M-150 -150H150C150 -30 150 120 118 232Q60 270 0 262Q-60 270 -118 232C-150 120 -150 -30 -150 -150Z', p.linear(-150, 0, 150, 0, [0, '#202020'], [0.14, '#808080'], [0.5, '#E0E0E0'], [0.86, '#808080'], [1, '#202020'])));
    p.ellipse(0, -150, 150, 42, p.linear(-150, 0, 150, 0, [0, glaze.dark], [1, '#2E7078']));
    // The tea lies 18 below the rim and is smaller, so the inner wall shows round it. The bright
    // rim is drawn after it and covers where they meet in front.
    p.ellipse(0, -132, 128, 30, p.linear(-128, 0, 128, 0, [0, '#5A2A1E'], [0.6, '#A85A2C'], [1, '#F0A860']));
    p.ellipse(0, -150, 150, 42, 'none', { stroke: '#C8F0E0', strokeWidth: 9 });
    p.stroke([[104, -80], [108, 60], [92, 190]], '#F4FFF4', 15, { opacity: 0.6 });
    p.path('M-148 -60Q0 -14 148 -60M-146 -36Q0 10 146 -36', 'none', { stroke: '#F4E8CC', strokeWidth: 7, opacity: 0.8 });
  });
}

/** A mug of tea, on a stool by the lamp, with the log and its pencil. */
function steamingTea(s) {
  const { p } = s;
  s.place('lighthouse/lantern.svg', { zoom: 2.3, at: [1010, 560], blur: 8 });
  p.glow(1180, 300, 900, 760, '#FFD890', 0.35);
  // The log lies on the left there, too.
  p.group({ transform: 'translate(1554 70) scale(-0.92 0.92)' }, () => {
    stool(p);
    shutLog(p);
    tealMug(p);
  });
  const warm = [[[0, 0], [46, -90], [-10, -210], [60, -350], [24, -500], [96, -660]], [[-52, 4], [-96, -100], [-64, -220], [-128, -330], [-96, -470]], [[48, 2], [90, -80], [70, -180], [132, -290]]];
  // The steam rises outside the mirrored group and needs the mug's place worked out: 1554 - 0.92 *
  // 530 is about 1066, and the rim at 810 comes to 70 + 0.92 * 810, about 815. Each plume starts
  // at 0.28 of its width, swells to about half, midway, and ends in nothing. If the group moves,
  // this point has to move too.
  for (const [i, way] of warm.entries()) p.moves('waft', [1066, 816], 5 + i, () => p.brush(way.map(([u, v]) => [1066 + u, 816 + v]), '#FFF6EC', 96 - i * 14, t => (0.28 + t) * (1 - t) ** 0.6, { opacity: 0.4, blur: 12 }));
  s.shine('breathes', 1180, 420, 620, 560, '#FFE6A8', 0.3);
  s.sink('#1E1024', 0.75);
}

/** A small rubber boot from the side, with its toe to the left; its heel stands on the point. */
function boot(p, [x, y], size) {
  const [dark, base, light] = ['#0E1A36', '#35547E', '#BFD8F4'];
  p.group({ transform: `translate(${x} ${y}) scale(${size})` }, () => {
    // The same outline gives the colour, the clip and the ground of the relief. The broad strokes
    // inside may therefore run over the edge without being seen there.
    const outline = [[-96, -360, 'c'], [64, -366, 'c'], [60, -220], [70, -120], [78, -26, 'c'], [-190, -22, 'c'], [-226, -62], [-196, -112], [-120, -136], [-84, -180], [-92, -280]];
    p.ellipse(-50, 6, 210, 32, '#0A0818', { opacity: 0.7, blur: 10 });
    p.fill(outline, base);
    p.inside(outline, () => form(p, { high: 150, soft: 15, gloss: 0.7, light, shade: dark }, () => {
      p.fill(outline, '#4A4A4A');
      p.stroke([[-20, -400], [-18, -250], [-10, -110], [-10, -60]], '#A0A0A0', 116); p.stroke([[-18, -400], [-16, -250], [-8, -90]], '#D0D0D0', 56);
      p.stroke([[-164, -66], [-90, -84], [0, -70]], '#A0A0A0', 76); p.stroke([[-160, -74], [-90, -94], [0, -90]], '#D8D8D8', 34);
      // Each crease is a dark stroke with a bright one 20 below it, so that the rubber seems to
      // fold over.
      for (const way of [[[-96, -196], [-20, -172], [70, -190]], [[-100, -158], [-30, -130], [74, -142]], [[-130, -124], [-70, -108], [-20, -70]]]) { p.brush(way, '#000000', 22); p.brush(way.map(([u, v]) => [u, v + 20]), '#FFFFFF', 18); }
      p.stroke([[-100, -352], [70, -358]], '#FFFFFF', 26);
    }));
    // The sole is drawn last, outside the clip, since it stands out a little beyond the boot and
    // covers its lower edge.
    p.fill([[-226, -42, 'c'], [-190, -26], [80, -30, 'c'], [82, 2, 'c'], [14, 4, 'c'], [8, -6, 'c'], [-40, -6, 'c'], [-52, 4, 'c'], [-206, 2], [-228, -18]], p.linear(0, -40, 0, 4, [0, '#E8C890'], [0.5, '#A87C58'], [1, '#4A3038']));
  });
}

/** Orange peel that was cut off in one thin strip, and lies in loose loops: one sees its skin where it turns to the eye, and its white side elsewhere. `over`: where on its way it has turned over. */
function peel(p, [x, y], size, turn, { loops = 1.75, over = 0.72, way = 1 } = {}) {
  // `low` and `high` are the sine and cosine of the angle from which one looks down, about 44
  // degrees. `ease` goes smoothly from 0 to 1 and stands still outside that range. The dice depend
  // on `turn`, so a peel that is turned differently also has other pores.
  const pieces = 38, wide = 46, thick = 5, [low, high] = [Math.sin(0.76), Math.cos(0.76)], random = dice(Math.round(turn * 10)), ease = t => { const k = Math.min(1, Math.max(0, t)); return k * k * (3 - 2 * k); };
  // Right, away and up; `across` goes from one edge, -1, to the other.
  const strip = (t, across, deep = 0) => {
    // The spiral opens from a radius of 44 to 180, faster in its last fifth. `lean` is the tilt of
    // the strip about its own length; between `over` and 0.16 later it turns by 2.1, more than a
    // quarter turn, and that shows the other side.
    const a = turn + way * t * loops * 2 * Math.PI, r = 44 + 92 * t ** 0.8 + 44 * ease((t - 0.8) / 0.2), lean = -0.95 + 0.5 * Math.sin(t * 9 + turn) * t - 2.1 * ease((t - over) / 0.16);
    // The strip has its full width from about 0.13 to 0.81 of the way. It starts blunt, at 0.23 of
    // its width, and ends in a thin point, at 0.09.
    const half = wide / 2 * Math.min(1, 0.12 + t * 7, 0.03 + (1 - t) * 5) ** 0.7, u = across * half * Math.cos(lean) + deep * Math.sin(lean), v = across * half * Math.sin(lean) - deep * Math.cos(lean);
    // The height is raised by as much as the tilted strip reaches down, so its lower skin edge
    // stays at least 4 above the ground, and inner loops lie up to 16 higher. `out` points away
    // from the skin; `deep` goes the opposite way, into the white.
    return { at: [Math.cos(a) * (r + u), Math.sin(a) * (r + u), half * Math.abs(Math.sin(lean)) + 4 + v + 16 * (1 - t)], out: [-Math.cos(a) * Math.sin(lean), -Math.sin(a) * Math.sin(lean), Math.cos(lean)] };
  };
  // What is further away and what is higher both move up in the picture, by about 0.69 and 0.72.
  // `steps` divides a piece so that its edges stay curved.
  const seen = ({ at: [u, v, w] }) => [u, -v * low - w * high], steps = [0, 1 / 3, 2 / 3, 1];
  // `k` has to lie between 0 and 1. With four tones, 0.5 gives 1.5: halfway between the second and
  // the third. The limit on `i` keeps k = 1 on the last pair, where it gives the last tone.
  const mix = (tones, k) => { const i = Math.min(tones.length - 2, Math.floor(k * (tones.length - 1))), f = k * (tones.length - 1) - i; return '#' + [1, 3, 5].map(c => Math.round(parseInt(tones[i].slice(c, c + 2), 16) * (1 - f) + parseInt(tones[i + 1].slice(c, c + 2), 16) * f).toString(16).padStart(2, '0')).join(''); };
  const written = points => 'M' + points.map(q => q.map(c => +c.toFixed(1)).join(' ')).join('L') + 'Z';
  p.group({ transform: `translate(${x} ${y}) scale(${size})` }, () => {
    // The shadow uses the middle of the strip without its height, so it lies flat on the ground,
    // however the peel rises above it.
    const ground = Array.from({ length: 26 }, (_, i) => { const [u, v] = strip(i / 25, 0).at; return [u + 12, -v * low + 8]; });
    p.stroke(ground, '#0C0818', wide * 0.8, { opacity: 0.6, blur: 9 });
    const list = Array.from({ length: pieces }, (_, i) => {
      // Each piece reaches 12 hundredths into the next, so that no gap shows between them; the
      // last is held at 1. Side and distance are judged at its middle, and a piece counts as
      // wholly skin or wholly white.
      const [from, to] = [i / pieces, (i + 1.12) / pieces].map(t => Math.min(1, t)), { at, out } = strip((from + to) / 2, 0);
      // `far` measures along the line of sight, where height brings a piece nearer. Skin is seen
      // when `out` points towards the eye. The pieces are then painted from the furthest to the
      // nearest, which lets loops cover one another.
      return { from, to, far: at[1] * high - at[2] * low, isSkin: out[2] * low - out[1] * high > 0 };
    }).sort((a, b) => b.far - a.far);
    for (const { from, to, isSkin } of list) {
      const along = (across, deep) => steps.map(k => seen(strip(from + (to - from) * k, across, deep)));
      // The white side faces the other way, so its direction is reversed before it is compared
      // with the light, which comes from above and the left. The result is held between 0 and 1,
      // as `mix` needs it.
      const light = t => { const { out: [u, v, w] } = strip(t, 0), side = isSkin ? 1 : -1; return Math.min(1, Math.max(0, 0.42 + 0.55 * side * (-0.5 * u - 0.1 * v + 0.8 * w))); };
      const tone = t => mix(isSkin ? ['#8E3A12', '#D8661A', '#F58E22', '#FFB648'] : ['#8E6A58', '#C8A888', '#EAD6B6', '#FBEFD6'], light(t));
      // Both cut edges go first and take the tone of the side that is hidden: pale under skin,
      // orange under white. The face covers all but the sliver that shows the thickness.
      for (const edge of [-1, 1]) p.path(written([...along(edge, 0), ...along(edge, thick).reverse()]), isSkin ? '#F3DDB4' : '#D8701E');
      const skin = [...along(-1, isSkin ? 0 : thick), ...along(1, isSkin ? 0 : thick).reverse()], [a, b] = [from, to].map(t => seen(strip(t, 0)));
      // The tones are taken at both ends of the piece and run along its middle, so that the
      // shading goes on from one piece to the next.
      p.path(written(skin), p.linear(...[...a, ...b].map(c => +c.toFixed(1)), [0, tone(from)], [1, tone(to)]));
      if (!isSkin) {
        // `written` closes its outline; without the Z the fibre stays an open line.
        for (const fibre of [-0.45, 0.1, 0.5]) p.path(written(along(fibre, thick)).replace('Z', ''), 'none', { stroke: '#B8946E', strokeWidth: 1.6, opacity: 0.45 });
        continue;
      }
      // Its pores.
      const pores = Array.from({ length: 7 }, () => seen(strip(from + (to - from) * random(), random() * 1.7 - 0.85)).map(c => c.toFixed(1)).join(' '));
      // A line of 0.1 with round ends shows as a dot as wide as its stroke. The last four of the
      // seven pores get a bright dot beside them too.
      p.path(pores.map(q => `M${q}h.1`).join(''), 'none', { stroke: '#B04C10', strokeWidth: 2.6, strokeLinecap: 'round', opacity: 0.55 });
      p.path(pores.slice(3).map(q => `M${q}m1.6 1.8h.1`).join(''), 'none', { stroke: '#FFD890', strokeWidth: 1.8, strokeLinecap: 'round', opacity: 0.7 });
    }
  });
}

/** Three oranges' worth of peel, by two boots that are very small. */
function threeOranges(s) {
  const { p } = s, oilskin = { base: '#E8B02E', dark: '#8A5420', light: '#FFE88A' }, random = dice(3);
  s.ground(() => {
    // The doorstep is enlarged and blurred as a distance, then darkened as a whole. The near
    // ground comes after that and keeps its own tones.
    p.group({ transform: 'translate(-620 -1100) scale(1.75)', blur: 5 }, () => doorstep(p));
    p.path('M0 0H1620V1920H0Z', '#17163C', { opacity: 0.5 });
    p.path('M0 690H1620V1920H0Z', p.linear(0, 690, 0, 1500, [0, '#6E7094'], [0.2, '#55577C'], [1, '#23244A']));
    for (let i = 0; i < 120; i++) { const x = random() * 1620, y = 730 + random() * 660, w = 8 + random() * 40; p.brush([[x, y], [x + w / 2, y - 2], [x + w, y]], i % 2 ? '#9A9CBC' : '#3A3C62', 4, undefined, { opacity: 0.4 }); }
    p.glow(520, 1090, 760, 340, '#FFD08A', 0.5);
    // The step that she sits on.
    p.path('M1120 640H1640V1080H1136Z', p.linear(1120, 0, 1640, 0, [0, '#A2A0BC'], [0.3, '#6E6E94'], [1, '#3E3E66'])); p.path('M1096 610H1640V668H1100Z', p.linear(0, 610, 0, 668, [0, '#D4CCDA'], [1, '#7C7A9C']));
    p.ellipse(1130, 1090, 420, 40, '#14143A', { opacity: 0.6, blur: 14 });
  });
  // The boots come before the oilskin, so that its hem falls over their upper ends. The further
  // one goes first, and the nearer is slightly larger.
  boot(p, [1172, 1076], 1.02);
  boot(p, [1030, 1128], 1.08);
  cloth(p, oilskin, [[770, -30, 'c'], [1660, -30, 'c'], [1660, 590, 'c'], [1400, 640], [1236, 640], [1226, 742], [1130, 784], [1040, 744], [930, 788], [826, 752], [820, 520], [776, 280], [744, 110]], { from: [740, 0], to: [1300, 700], rim: false, soft: 18, width: 28,
    folds: [[[800, 90], [880, 380], [900, 760]], [[900, 60], [990, 380], [1040, 730]], [[1010, 60], [1120, 320], [1170, 720]], [[900, 30], [1200, 190], [1600, 240]], [[1060, 140], [1280, 400], [1560, 520]]], shades: [[[1140, 200], [1400, 420], [1660, 480], [1660, 660], [1230, 660], [1220, 760], [1130, 780]]] });
  p.stroke([[830, 728], [930, 762], [1040, 718], [1130, 758], [1212, 722]], oilskin.dark, 4, { strokeDasharray: '14 9', opacity: 0.6 });
  // What is missing there hangs on a ladder.
  const hole = [[900, 662, 'c'], [918, 655], [940, 660, 'c'], [946, 680], [938, 704, 'c'], [922, 698], [902, 706, 'c'], [908, 684]];
  p.fill(hole, '#3A2430', { stroke: oilskin.light, strokeWidth: 4, strokeLinejoin: 'round' });
  // The peels are laid from the furthest to the nearest. The second winds the other way, and the
  // third has fewer loops and turns over sooner, from 0.6 to 0.76 of its length, so the three
  // don't look like copies.
  peel(p, [520, 930], 0.8, 5.6);
  peel(p, [640, 1200], 0.92, 2.9, { way: -1 });
  peel(p, [1060, 1270], 0.88, 4.7, { loops: 1.5, over: 0.6 });
  s.shine('breathes', 520, 1080, 560, 320, '#FFD89A', 0.25);
  s.sink('#14143A', 0.75);
}

/** A boat on a ticket, with the way that it goes: 1 is to the right. */
function printedBoat(p, [x, y], way) {
  // A `way` of -1 mirrors the boat and its arrow together. Everything is drawn about x = 0, so the
  // boat stays in its place.
  p.group({ transform: `translate(${x} ${y}) scale(${way} 1)` }, () => {
    p.path('M-84 10H84L62 50H-62ZM-44 4V-28H36V4ZM-10 -34V-62H18V-34Z', '#2F4C86');
    p.path('M-92 66q23 -14 46 0t46 0t46 0t46 0', 'none', { stroke: '#2F4C86', strokeWidth: 6, strokeLinecap: 'round' });
    p.path('M-60 -92H70M70 -92L44 -110M70 -92L44 -74', 'none', { stroke: '#C8463E', strokeWidth: 10, strokeLinecap: 'round', strokeLinejoin: 'round' });
  });
}

/** On the piano's rope hangs a ticket: there, and back again. */
function returnTicket(s) {
  const { p } = s;
  s.place('ferry/dark.svg', { zoom: 1.5, at: [560, 560], blur: 8 });
  s.ground(() => {
    // The piano's side, under a lamp.
    p.path('M330 360H1640V1920H330Z', p.linear(330, 0, 1640, 0, [0, '#B0604C'], [0.35, '#8A4444'], [1, '#4A2438']));
    p.path('M300 310H1640V392H300Z', p.linear(0, 310, 0, 392, [0, '#F0AC80'], [0.25, '#B86A50'], [1, '#5E2E3A']));
    form(p, { high: 50, soft: 4, grain: ['0.025 0.002', 0.14], light: '#F0B08A', shade: '#3A1428', strong: 0.8 }, () => { p.path('M330 396H1640V1920H330Z', '#FFFFFF'); p.path('M410 480H1640V1940H410Z', '#909090'); });
    p.path('M410 480H1640M410 480V1920', 'none', { stroke: '#3A1A2C', strokeWidth: 12, opacity: 0.6 }); p.path('M420 492H1640M422 490V1920', 'none', { stroke: '#E09A78', strokeWidth: 4, opacity: 0.6 });
    p.glow(620, 560, 620, 560, '#FFC888', 0.45);
  });
  p.stroke([[280, 640], [800, 580], [1660, 640]], '#2A1020', 60, { opacity: 0.5, blur: 10 });
  // The clip ends the ropes at the left and upper edges of the piano's lid, as if they went on
  // round it. The upright rope is first, the level one crosses it, and the loop of the knot lies
  // over both.
  p.inside(box(324, 304, 1400, 1700), () => {
    rope(p, [[1020, 230], [1032, 420], [1040, 600], [1030, 1000], [1044, 1940]], 50);
    rope(p, [[200, 560], [560, 574], [1040, 566], [1700, 590]], 54);
    rope(p, [[1000, 510], [960, 560], [990, 620], [1070, 620], [1100, 560], [1060, 510], [1010, 520]], 46);
  });
  // Its string goes through the hole.
  p.stroke([[820, 560], [800, 640], [742, 716]], '#3A1A24', 12); p.stroke([[820, 560], [800, 640], [742, 716]], '#F0D8A8', 7);
  // The origin of the group is the hole in the ticket, at (742, 716), where the string ends. The
  // turning point of the swing is close above it, so the hole hardly leaves the string.
  p.moves('swing', [742, 700], 4.5, () => p.group({ transform: 'translate(742 716) rotate(7)' }, () => {
    p.path('M-330 10L-270 -50H330V410H-330Z', '#2A1020', { opacity: 0.55, blur: 16, transform: 'translate(22 26)' });
    p.path('M-330 20L-270 -44H330V400H-330Z', p.linear(-330, -40, 330, 400, [0, '#FFF6DC'], [0.6, '#F4DDB0'], [1, '#D0A878']));
    unfolded(p, 'M-330 20L-270 -44H330V400H-330Z', [-330, 0, 330, 0], 2);
    p.path('M-312 30L-262 -26H312V382H-312Z', 'none', { stroke: '#C8463E', strokeWidth: 6 });
    p.path('M0 -26V382', 'none', { stroke: '#A8805C', strokeWidth: 6, strokeDasharray: '4 16', strokeLinecap: 'round' });
    // Everything printed stands 158 to either side of the dotted line. The boats point opposite
    // ways, but the pianos below them are alike and aren't mirrored.
    printedBoat(p, [-158, 150], 1); printedBoat(p, [158, 150], -1);
    // Who travels: an upright piano.
    for (const x of [-158, 158]) p.group({ transform: `translate(${x} 300)` }, () => {
      p.path('M-58 -58H58V50H-58Z', '#5A2E3E'); p.path('M-64 -66H64V-54H-64Z', '#7E4A4C'); p.path('M-26 -46H26V-16H-26Z', '#FFF6DC');
      p.path('M-68 -8H68V14H-68Z', '#3A1E30'); p.path('M-60 -4H60V8H-60Z', '#FFFDF2'); p.path('M-48 -4v7M-36 -4v7M-18 -4v7M-6 -4v7M6 -4v7M24 -4v7M36 -4v7M50 -4v7', 'none', { stroke: '#3A1E30', strokeWidth: 5 });
      p.path('M-60 14V54M60 14V54M-8 50v-8M8 50v-8', 'none', { stroke: '#3A1E30', strokeWidth: 9 });
    });
    p.ellipse(0, 0, 27, 27, '#B87A3C'); p.ellipse(-2, -3, 24, 24, '#F4CC7C'); p.ellipse(0, 0, 13, 13, '#4A2430');
    // This short end of string moves with the ticket and lies over the hole, while the long one
    // was drawn before and stays still. Together they seem to pass through it.
    p.stroke([[0, 0], [10, -24]], '#F0D8A8', 7);
  }));
  s.shine('breathes', 560, 620, 520, 460, '#FFD89A', 0.22);
  s.sink('#1A1030', 0.75);
}

/** In the base of the hand lamp two letters are scratched. The fire shines on it. */
function initials(s) {
  // One list of tones serves every brass part. Each part stretches it over its own width, so all
  // of them have their bright band at about a third from the left.
  const { p } = s, brass = [[0, '#5A3424'], [0.16, '#B87A3C'], [0.34, '#FFE6A0'], [0.5, '#D89C4A'], [0.78, '#8A5430'], [0.93, '#E8A860'], [1, '#6A3C28']];
  s.place('cottage/room.svg', { zoom: 1.9, at: [1040, 700], blur: 9, dark: 0.12 });
  s.ground(() => { table(p, 1130, { base: '#A8643C', dark: '#4A2430', light: '#E8A868' }); p.glow(1100, 1200, 700, 200, '#FFC070', 0.5); });
  p.ellipse(840, 1262, 470, 60, '#1E0C18', { opacity: 0.7, blur: 14 });
  const ring = (y, w, high, bulge = 0) => {
    // A curve of this kind goes half as far as its control point, hence the doubling. A ring with
    // w = 330 sags by about 43 in the middle, with its control point about 86 down. Wider rings
    // sag more, so all seem to be seen from the same height.
    const curve = w * 0.13;
    p.path(`M${810 - w} ${y}Q${810 - w - bulge} ${y + high / 2} ${810 - w} ${y + high}Q810 ${y + high + curve * 2} ${810 + w} ${y + high}Q${810 + w + bulge} ${y + high / 2} ${810 + w} ${y}Q810 ${y + curve * 2} ${810 - w} ${y}Z`, p.linear(810 - w, 0, 810 + w, 0, ...brass));
    p.path(`M${810 - w} ${y}Q810 ${y + curve * 2} ${810 + w} ${y}`, 'none', { stroke: '#FFF0C4', strokeWidth: 6, opacity: 0.75 });
  };
  // Its glass has bars before it; there's no light in it.
  p.path('M560 -40H1060L1090 700Q810 780 530 700Z', p.linear(540, 0, 1080, 0, [0, '#8AA0A8', 0.75], [0.2, '#DCE8E4', 0.55], [0.45, '#5A6478', 0.55], [0.8, '#3A3450', 0.7], [1, '#F0B880', 0.8]));
  p.path('M780 740V430H840V740Z', p.linear(780, 0, 840, 0, ...brass)); p.path('M792 432V392Q810 376 828 392V432Z', '#E8DCC8'); p.path('M800 386Q810 376 820 386V398H800Z', '#2A1A20');
  p.path('M612 -40L590 690L640 700L656 -40Z', '#FFFFFF', { opacity: 0.4 });
  // Each bar is three strokes, from a wide dark one to a narrow bright one that is moved 4 to the
  // left. They end at 730, where the rings drawn later hide them.
  for (const [x, u] of [[560, 532], [724, 712], [896, 908], [1060, 1088]]) { p.path(`M${x} -40L${u} 730`, 'none', { stroke: '#5A3424', strokeWidth: 30 }); p.path(`M${x} -40L${u} 730`, 'none', { stroke: '#D89C4A', strokeWidth: 20 }); p.path(`M${x - 4} -40L${u - 4} 730`, 'none', { stroke: '#FFEBB0', strokeWidth: 6 }); }
  p.ellipse(810, 300, 292, 44, 'none', { stroke: '#5A3424', strokeWidth: 30 }); p.ellipse(810, 297, 292, 44, 'none', { stroke: '#E0A850', strokeWidth: 19 });
  // The third ring is the tall base, from 806 to 1136, and carries the letters. The last one
  // starts at 1134 and covers its lower edge.
  ring(690, 330, 60, 20); ring(748, 300, 60); ring(806, 390, 330, 30); ring(1134, 430, 66, 20);
  // Scratched, by somebody who had a nail and an evening.
  for (const [dy, stroke, width] of [[5, '#FFF2C8', 15], [0, '#4A2418', 15]]) p.path(`M622 ${950 + dy}Q690 ${960 + dy} 756 ${962 + dy}M690 ${958 + dy}L684 ${1112 + dy}M846 ${1120 + dy}Q880 ${1040 + dy} 908 ${962 + dy}Q940 ${1040 + dy} 980 ${1112 + dy}M866 ${1066 + dy}L958 ${1060 + dy}`, 'none', { stroke, strokeWidth: width, strokeLinecap: 'round', strokeLinejoin: 'round' });
  for (const x of [768, 1012]) { p.ellipse(x, 1117, 10, 10, '#FFF2C8'); p.ellipse(x, 1112, 10, 10, '#4A2418'); }
  const random = dice(13);
  // The fine scratches stay on the tall base, between 460 and about 1220 across, and alternate
  // between bright and dark. They are thin and faint, so the letters remain the deepest marks.
  for (let i = 0; i < 40; i++) { const x = 460 + random() * 700, y = 850 + random() * 300; p.stroke([[x, y], [x + 20 + random() * 40, y + 6 - random() * 12]], i % 2 ? '#FFF0C0' : '#6A3C28', 2, { opacity: 0.45 }); }
  s.shine('flickers', 1130, 960, 420, 420, '#FFB060', 0.34);
  s.sink('#1E0C1A', 0.7);
}

/**
 * Each key names a picture, and its `draw` gets the scene `s`. The functions take all they need
 * from it and don't use `this`, so they can be handed over bare. The one for `crowd/missed` passes
 * its own key on to `s.painted`, so the two have to be renamed together.
 */
export const landfall = {
  // Only the piano has one.
  'ferry/ticket': { draw: returnTicket },

  // That was the end we needed.
  'crowd/missed': { draw: missedRope },

  // From here one can see the whole town in its nightshirts.
  'lighthouse/nightshirts': { draw: fromTheRock },

  // T. A.
  'cottage/initials': { draw: initials },

  // "Light what?"
  'saltmere/both': { draw: bothOfThem },

  // That's about two hours.
  'lighthouse/peel': { draw: threeOranges },

  // It's still steaming.
  'lighthouse/steaming': { draw: steamingTea },
};

// How an old man came to platform three, and how one gets home from there.
import { cloth, woven } from '../cloth.js';
import { box, dice } from '../curve.js';
import { depth } from './depth.js';
import { suitcase, word } from './glimpses.js';
import { brass, house, metal, pocketWatch } from './luggage.js';

/**
 * Both are shared: night is spread into s.sink as the last call of the four snow pictures, and
 * yarn reads wool as light, middle and dark, in that order.
 */
const night = ['#14123A', 0.8], wool = ['#FF8A80', '#D8323E', '#7A1230'];

/** Soft folds of thick cloth: each is a line of points, and it's so wide. */
function creases(p, tone, width, ...ways) {
  // Each fold is a dark stroke with a paler, narrower copy laid over it, moved up and to the left.
  // At width 50 the copy goes 27.5 left and 15 up, and is 30 wide. Just the dark and light of the
  // tone are read, so a tone without a base will do, as the lining in emptyPocket shows.
  for (const way of ways) { p.brush(way, tone.dark, width, undefined, { opacity: 0.55, blur: 9 }); p.brush(way.map(([x, y]) => [x - width * 0.55, y - width * 0.3]), tone.light, width * 0.6, undefined, { opacity: 0.5, blur: 8 }); }
}

/** A thread of red wool, with its strands. */
function yarn(p, d, width) {
  // The width rules everything here, so a thread can be scaled with one number. At 21 the shadow
  // falls 21 to the right and 33.6 down.
  const line = { strokeWidth: width, strokeLinecap: 'round', strokeLinejoin: 'round' };
  p.path(d, 'none', { ...line, stroke: '#1E1030', opacity: 0.5, transform: `translate(${width} ${width * 1.6})` });
  // The narrower red leaves the dark one showing as a rim: at width 21 it's 15.54 wide, which
  // leaves 2.73 on each side. Its strokeWidth has to come after the spread, or the one in line
  // would win.
  p.path(d, 'none', { ...line, stroke: wool[2] }); p.path(d, 'none', { ...line, stroke: wool[1], strokeWidth: width * 0.74 });
  // The strands don't take the round caps from line. At width 21 the dashes are 5.88 long with
  // gaps of 10.5, and round caps on a stroke 10.5 wide would add just those 10.5 and close the
  // gaps.
  p.path(d, 'none', { stroke: wool[0], strokeWidth: width * 0.5, strokeDasharray: `${width * 0.28} ${width * 0.5}`, opacity: 0.7 });
}

/** The door on the right, with a handle that nobody has worn smooth. */
function unusedHandle(s) {
  // The point is the middle of the handle, and the lever, its round plate and the sparkle are all
  // measured from it. The scroll is drawn round 0 0 with its curls above and its stem below, so
  // that it can be placed and mirrored later.
  const { p } = s, [x, y] = [620, 800], wood = [[0, '#B4684A'], [0.4, '#7E3E3C'], [1, '#381830']], scroll = 'M0 0C-10 -60 -70 -70 -74 -30C-76 -4 -44 0 -42 -22M0 0C10 -60 70 -70 74 -30C76 -4 44 0 42 -22M0 0V40';
  s.ground(() => {
    p.path('M0 0H1620V1920H0Z', p.linear(0, 0, 1620, 1200, ...wood));
    // Each band of grain is four strands that draw together halfway down and spread again. For the
    // first they start at 130, 176, 222 and 268, are 40 apart in the middle of the door, and end
    // 50 apart.
    for (const [u, v, o] of [[130, '#FFC890', 0.16], [420, '#2A0E24', 0.2], [980, '#FFC890', 0.1], [1260, '#2A0E24', 0.26]]) for (let k = 0; k < 4; k++) p.brush([[u + k * 46, -60], [u + k * 40 + 26, 700], [u + k * 50 - 10, 1960]], v, 13, undefined, { opacity: o });
    // Behind its window it snows.
    p.path('M296 -60H1324V356Q1324 400 1280 400H340Q296 400 296 356Z', metal(p, brass, 296, 0, 1324, 0));
    // This outline lies 26 inside the brass one, so the brass stays visible as a frame of that
    // width. Both begin at -60, above the picture, and so the frame has no top edge.
    p.inside('M322 -60H1298V346Q1298 374 1270 374H350Q322 374 322 346Z', () => {
      p.path(box(300, -60, 1020, 460), p.linear(0, -60, 0, 374, [0, '#171650'], [0.7, '#3C4296'], [1, '#8A8FD8']));
      p.glow(1020, 130, 360, 330, '#FFE2A8', 0.85); p.ellipse(1020, 130, 40, 40, '#FFF8DC', { blur: 6 });
      // The numbers come from one row, so one more call of random would change all the flakes
      // after it. toFixed gives a string, and the plus turns it back into a number.
      const random = dice(8); for (let i = 0; i < 70; i++) { const r = 3 + random() * 9; p.ellipse(330 + random() * 960, random() * 370, r, r, '#FFFFFF', { opacity: +(0.3 + random() * 0.6).toFixed(2) }); }
      // The snow on the ledge is wider than the pane on both sides, and the clip cuts it off at
      // the frame.
      p.fill([[300, 374, 'c'], [300, 330], [480, 316], [700, 346], [960, 330], [1180, 350], [1320, 322], [1320, 374, 'c']], '#FFFFFF', { opacity: 0.9 });
    });
    // A panel, and all that other people's hands have done to its edge.
    p.path('M250 500H1370V1960H250Z', 'none', { stroke: '#2A0E24', strokeWidth: 26, opacity: 0.7 }); p.path('M266 1960V516H1356', 'none', { stroke: '#F0A070', strokeWidth: 7, opacity: 0.6 });
  });
  p.glow(520, 640, 720, 560, '#FFCF8A', 0.4);
  // Its plate has kept each line that somebody once cut into it.
  p.path('M500 520Q620 460 740 520V1150Q620 1210 500 1150Z', '#1E0A1C', { opacity: 0.65, blur: 14, transform: 'translate(26 36)' });
  // The two outlines follow the plate's edge 18 and 22 further in, a dark one and then a light
  // one, and together they look like a groove.
  p.path('M500 520Q620 460 740 520V1150Q620 1210 500 1150Z', p.linear(500, 500, 740, 1170, [0, '#FFF6C8'], [0.3, '#F0C070'], [0.55, '#FFE7A4'], [1, '#9A5C34'])); p.path('M518 536Q620 486 722 536V1134Q620 1184 518 1134Z', 'none', { stroke: '#8A5230', strokeWidth: 6 }); p.path('M522 542Q620 492 718 542V1130Q620 1180 522 1130Z', 'none', { stroke: '#FFFBE0', strokeWidth: 3 });
  // The pale copy goes first, 2.8 to the right and 4 down, and the dark one over it leaves a
  // bright lower edge, as on a cut line. The flip of -1 turns the second scroll over, so that both
  // stems point at the handle between them.
  for (const [v, flip] of [[640, 1], [980, -1]]) for (const [tone, w, d] of [['#FFFBE0', 7, 4], ['#7E4A2C', 8, 0]]) p.path(scroll, 'none', { transform: `translate(${x + d * 0.7} ${v + d}) scale(1 ${flip})`, stroke: tone, strokeWidth: w, strokeLinecap: 'round' });
  for (const [tone, d] of [['#FFFBE0', 4], ['#6A3A28', 0]]) p.path(house(), tone, { transform: `translate(${x + d} ${1076 + d}) scale(0.9)` });
  // Two screws hold the plate, at its top and its foot. The paler disc sits 2 up and to the left
  // of the darker one, which leaves a shaded rim below it.
  for (const v of [552, 1146]) { p.ellipse(x, v, 15, 15, '#7E4A2C'); p.ellipse(x - 2, v - 2, 12, 12, brass[0]); p.path(`M${x - 8} ${v - 6}L${x + 6} ${v + 4}`, 'none', { stroke: '#7E4A2C', strokeWidth: 4 }); }
  // The handle stands out from it, and throws a shadow on the wood.
  const lever = [[x - 30, y - 40], [x + 120, y - 52], [x + 330, y - 44], [x + 510, y - 30], [x + 590, y + 14], [x + 580, y + 84], [x + 520, y + 96], [x + 500, y + 62], [x + 480, y + 44], [x + 330, y + 46], [x + 120, y + 54], [x - 30, y + 40]];
  // The shadow is the lever's own outline moved by 44 and 92, so it follows when the lever's
  // points change. It has to come before the round plate and the lever, which lie over it.
  p.fill(lever.map(([u, v]) => [u + 44, v + 92]), '#1E0A1C', { opacity: 0.7, blur: 16 });
  // The smaller disc has the same three tones the other way round, and that makes it look hollow
  // inside a raised rim.
  p.ellipse(x, y + 8, 118, 118, '#6A3A28', { opacity: 0.7, blur: 6 }); p.ellipse(x, y, 112, 112, p.linear(x - 100, y - 100, x + 100, y + 100, [0, brass[0]], [0.5, brass[1]], [1, brass[2]])); p.ellipse(x, y, 90, 90, p.linear(x - 90, y - 90, x + 90, y + 90, [0, brass[2]], [0.6, brass[1]], [1, brass[0]]));
  // The gradient runs straight down, from y - 54 to y + 80, with its bright band near the top,
  // which makes the flat outline look round. The second call paints no filling, just the edge.
  p.fill(lever, p.linear(0, y - 54, 0, y + 80, [0, '#D89A50'], [0.16, '#FFFBDC'], [0.36, '#F4C878'], [0.66, '#B87840'], [0.9, '#6A3828'], [1, '#E8A860'])); p.fill(lever, 'none', { stroke: '#5A2E26', strokeWidth: 5, opacity: 0.6 });
  // It is cut like a rope, so that a glove finds hold.
  p.inside(lever, () => { for (let k = 0; k < 11; k++) { const u = x + 150 + k * 29; p.brush([[u, y - 56], [u + 20, y], [u + 34, y + 60]], '#6A3828', 9, () => 1, { opacity: 0.75 }); p.brush([[u + 9, y - 56], [u + 29, y], [u + 43, y + 60]], '#FFF6C8', 5, () => 1, { opacity: 0.7 }); } });
  // The knob goes on last because it hides where the lever begins: the lever's blunt end is 30
  // left of the middle and 40 up and down, so its corners are 50 away, within the radius of 62.
  p.ellipse(x, y, 62, 62, p.radial(x - 22, y - 24, 92, [0, '#FFFFFF'], [0.3, '#FFF0B4'], [0.65, '#E3B062'], [1, '#7E4C30']));
  // Each side of the star bends through the star's own middle, which pulls it into four thin
  // points, 92 long. That middle is also the point given to moves, so the two must be changed
  // together.
  p.moves('dazzle', [x + 130, y - 38], 4.2, () => p.path(`M${x + 130} ${y - 130}Q${x + 130} ${y - 38} ${x + 222} ${y - 38}Q${x + 130} ${y - 38} ${x + 130} ${y + 54}Q${x + 130} ${y - 38} ${x + 38} ${y - 38}Q${x + 130} ${y - 38} ${x + 130} ${y - 130}Z`, '#FFFFFF'));
  s.shine('breathes', 980, 300, 620, 460, '#C8D4FF', 0.2);
  s.sink('#1E0A1C', 0.85);
}

/** Snow that somebody stands in, under a lamp on the left. */
function snow(p, seed) {
  // The seed comes from the picture, and so the two pairs of feet don't stand in the same drifts.
  const random = dice(seed);
  p.path('M0 0H1620V1920H0Z', p.linear(200, 0, 1300, 1500, [0, '#F4EEFA'], [0.35, '#B4BCF0'], [0.75, '#5A62B4'], [1, '#262A70']));
  p.glow(420, 330, 1000, 900, '#FFE9C0', 0.8);
  // Each hollow is a flat blue patch with a smaller white one above it and 20 to the left, on the
  // side of the lamp. Both grow with w, which lies between 90 and 280.
  for (let i = 0; i < 40; i++) { const x = random() * 1620, y = random() * 1500, w = 90 + random() * 190; p.ellipse(x, y, w, w * 0.3, '#4A52A8', { opacity: 0.12, blur: 22 }); p.ellipse(x - 20, y - w * 0.2, w * 0.8, w * 0.16, '#FFFFFF', { opacity: 0.22, blur: 18 }); }
  for (let i = 0; i < 110; i++) { const r = 2 + random() * 3; p.ellipse(random() * 1620, random() * 1400, r, r, '#FFFFFF', { opacity: 0.9 }); }
}

/** What feet press into the snow, round their points, and the rim that they push up. */
function sunk(p, feet) {
  // A rim is 22 points round an ellipse whose middle is 70 below the foot's point, because the toe
  // reaches further down than the heel goes up. Each point is pushed out by up to 0.13, which
  // makes the edge ragged. At size 1.12 it's between about 240 and 267 wide to each side.
  const random = dice(11), rim = ([x, y], size) => Array.from({ length: 22 }, (_, i) => { const a = i * Math.PI / 11, r = size + random() * 0.13; return [x + Math.cos(a) * 214 * r, y + 70 + Math.sin(a) * 330 * r]; });
  // Each layer is finished for both feet before the next begins. The feet are 440 apart and their
  // raised rims overlap, so going foot by foot would lay the second one's snow over the first
  // one's hole.
  for (const foot of feet) p.fill(rim(foot, 1.16), '#3A42A0', { opacity: 0.6, blur: 20, transform: 'translate(26 40)' });
  for (const foot of feet) p.fill(rim(foot, 1.12), p.linear(foot[0] - 250, foot[1] - 200, foot[0] + 220, foot[1] + 400, [0, '#FFFFFF'], [0.5, '#D4DAFF'], [1, '#8E98E4']), { blur: 4 });
  for (const foot of feet) p.fill(rim(foot, 0.98), '#2A2E86', { opacity: 0.85, blur: 9 });
}

/** The legs of somebody whose feet are at the points: grey trousers, and over them the hem of a raincoat. */
function legs(p, feet) {
  const grey = { base: '#5E5C86', dark: '#24224E', light: '#B4B0D8' }, coat = { base: '#C4935F', dark: '#5E3A4A', light: '#F6D09A' };
  for (const [x, y] of feet) {
    // The leg comes from above the picture, and its cuff ends 92 above the foot's point in the
    // middle and 156 at the sides. That hides the back of the footwear, so legs must be called
    // after the shoes or slippers are drawn.
    const leg = [[x - 176, -60, 'c'], [x + 176, -60, 'c'], [x + 172, y - 420], [x + 182, y - 156, 'c'], [x + 96, y - 108], [x, y - 92], [x - 96, y - 108], [x - 182, y - 156, 'c'], [x - 172, y - 420]];
    // The third value of a point is carried along in the copy, so that the shadow keeps the same
    // kind of outline as the leg.
    p.fill(leg.map(([u, v, c]) => [u + 12, v + 30, c]), '#140A30', { opacity: 0.5, blur: 12 });
    p.fill(leg, p.linear(x - 180, 0, x + 180, 0, [0, '#8C88B4'], [0.3, grey.base], [1, grey.dark]));
    // The folds run nearly from edge to edge and are blurred, and the clip keeps them from
    // spilling over the snow.
    p.inside(leg, () => creases(p, grey, 26, [[x - 170, y - 330], [x - 20, y - 260], [x + 120, y - 290]], [[x + 170, y - 250], [x + 20, y - 190], [x - 120, y - 214]], [[x - 160, y - 470], [x, y - 430], [x + 90, y - 450]], [[x - 10, -60], [x - 6, 200], [x - 12, y - 380]]));
    // The seam follows the cuff point by point, 34 above it: 190 over 156, 142 over 108, 126 over
    // 92. If the cuff changes, this has to change with it.
    p.stroke([[x - 179, y - 190], [x - 94, y - 142], [x, y - 126], [x + 94, y - 142], [x + 179, y - 190]], grey.dark, 6, { opacity: 0.6 });
  }
  // One hem goes over both legs, so it's outside the loop and after it. Inside, the second leg
  // would be painted over the coat.
  const hem = [[150, -60, 'c'], [1470, -60, 'c'], [1490, 110, 'c'], [1250, 166], [1010, 142], [830, 176], [620, 148], [380, 172], [130, 120, 'c']];
  p.fill(hem.map(([x, y, c]) => [x, y + 56, c]), '#140A30', { opacity: 0.55, blur: 20 });
  p.fill(hem, p.linear(150, 0, 1480, 100, [0, coat.light], [0.4, coat.base], [1, coat.dark]));
  p.inside(hem, () => creases(p, coat, 50, [[420, -90], [400, 60], [390, 220]], [[850, -90], [826, 60], [830, 220]], [[1220, -90], [1230, 60], [1240, 220]]));
  // The stitches keep 34 above the lower edge of the hem, as the seam does on the cuffs.
  p.stroke([[134, 86], [380, 138], [620, 114], [830, 142], [1010, 108], [1250, 132], [1486, 76]], coat.dark, 5, { opacity: 0.6, strokeDasharray: '16 9' });
}

/**
 * The upright and the level stripe of a colour are one path, so where they cross the colour is
 * laid once and doesn't get denser. It's a function because the pattern is made with the p of the
 * picture that uses it.
 */
const tartan = p => p.pattern(116, 116, '<path d="M0 0H116V116H0Z" fill="#C23A4C"/><path d="M0 0H46V116H0Z M0 0H116V46H0Z" fill="#163E58" opacity="0.62"/><path d="M20 0H26V116H20Z M0 20H116V26H0Z" fill="#7FD0B8" opacity="0.7"/><path d="M78 0H84V116H78Z M0 78H116V84H0Z" fill="#FFD878" opacity="0.9"/>', 8);

/** A slipper with its toe towards us; it has been out for two miles. */
function slipper(p, [x, y], angle, seed) {
  // The points are in the slipper's own measure, with 0 0 on the foot's point and the toe below.
  // The group turns and enlarges them: a half width of 164 becomes about 203, and the toe ends
  // about 360 down, which fits the hole that sunk leaves.
  const random = dice(seed), outline = [[-128, -190], [-148, -40], [-164, 110], [-136, 232], [-60, 288], [40, 290], [130, 238], [164, 120], [150, -40], [128, -190]];
  p.group({ transform: `translate(${x} ${y}) rotate(${angle}) scale(1.24)` }, () => {
    // The sole is the same outline, a little wider and 26 lower, and what sticks out from under
    // the slipper is its edge.
    p.fill(outline.map(([u, v]) => [u * 1.05, v + 26]), '#2E1A34');
    p.fill(outline, tartan(p)); p.fill(outline, p.radial(-60, 40, 300, [0, '#FFF0D0', 0.4], [0.4, '#FFF0D0', 0], [1, '#140A38', 0.72]));
    p.inside(outline, () => {
      // The wet has climbed as far as the seam.
      p.fill([[-190, 96], [-120, 60], [-50, 92], [20, 52], [90, 90], [190, 50], [200, 340], [-200, 340]], '#0C0A34', { opacity: 0.62, blur: 9 });
      p.brush([[-126, 168], [-110, 226], [-40, 262]], '#C8D4FF', 26, undefined, { opacity: 0.6, blur: 6 });
    });
    p.stroke([[-150, 10], [-80, -40], [0, -56], [80, -40], [150, 10]], '#2A1230', 8, { opacity: 0.55 });
    // It's lined with fleece.
    p.ellipse(0, -106, 142, 92, '#6A4E6A');
    // The angles go from -18 to 198 degrees, and as y grows downwards, that's the front rim of the
    // opening and a little round each end. The back gets no tufts, for the trousers hang over it.
    for (let i = 0; i < 70; i++) { const a = Math.PI * (random() * 1.2 - 0.1), r = 0.86 + random() * 0.26, w = 10 + random() * 12; p.ellipse(Math.cos(a) * 128 * r, -108 + Math.sin(a) * 82 * r, w, w * 0.9, ['#D8C0C0', '#F4E4D0', '#FFF8EA'][i % 3]); }
    // Snow has stuck to it.
    for (const [u, v, w] of [[-110, 190, 40], [-70, 226, 34], [-132, 150, 24], [96, 214, 42], [128, 170, 26], [50, 250, 30], [-20, 256, 26], [-60, 110, 13], [40, 130, 16], [84, 90, 11], [-10, 190, 15], [-96, 70, 10]]) {
      // Seven steps of 0.898 make one full turn, so the points close into a ring. Each is between
      // 0.75 and 1.25 of w away, and the height is pressed to 0.62, so that the lump lies flat.
      const lump = Array.from({ length: 7 }, (_, i) => { const a = i * 0.898, r = w * (0.75 + random() * 0.5); return [u + Math.cos(a) * r, v + Math.sin(a) * r * 0.62]; });
      p.fill(lump.map(([a, b]) => [a + 3, b + 9]), '#1A1850', { opacity: 0.5, blur: 3 }); p.fill(lump, p.linear(u - w, v - w, u + w, v + w, [0, '#FFFFFF'], [0.5, '#E0E6FF'], [1, '#8A94E0']));
    }
  });
}

/** The tartan's got dark with the wet. */
function wetSlippers(s) {
  // The same two points go to sunk, slipper and legs, which keeps them together. The order is from
  // below upwards: the hole, the slipper in it, and the trousers over its opening.
  const { p } = s, feet = [[590, 800], [1030, 776]];
  s.ground(() => snow(p, 3));
  sunk(p, feet);
  slipper(p, feet[0], 6, 5); slipper(p, feet[1], -7, 9);
  legs(p, feet);
  s.sink(...night);
}

/** A lace that is tied in a double bow round the point. */
function doubleBow(p) {
  // Two big loops come first, two small ones lie over them, and two ends hang down. All meet near
  // 0 0, where the knot covers their joins at the end.
  const loops = ['M0 0C-50 -84 -176 -96 -178 -26C-180 34 -60 36 0 0', 'M0 0C50 -84 176 -96 178 -26C180 34 60 36 0 0', 'M0 4C-34 -40 -108 -30 -104 12C-100 50 -36 36 0 4', 'M0 4C34 -40 108 -30 104 12C100 50 36 36 0 4', 'M-6 8C-30 60 -90 90 -112 130', 'M6 8C30 60 80 96 116 120'];
  const line = { strokeLinecap: 'round', strokeLinejoin: 'round' };
  // All the shadows are done before the first loop is, so that none of them darkens a loop that's
  // already there.
  for (const d of loops) p.path(d, 'none', { ...line, stroke: '#1A0A1C', strokeWidth: 22, opacity: 0.45, transform: 'translate(8 17)' });
  // The pale lace is 15 wide on a darker 21, which leaves an edge of 3. The weave on top goes
  // without the round caps: they would make each dash of 3 into one of 15, longer than a dash and
  // its gap together.
  for (const d of loops) { p.path(d, 'none', { ...line, stroke: '#8A6A70', strokeWidth: 21 }); p.path(d, 'none', { ...line, stroke: '#FFF2DC', strokeWidth: 15 }); p.path(d, 'none', { stroke: '#C8A898', strokeWidth: 12, strokeDasharray: '3 9', opacity: 0.7 }); }
  // The red tips start where the last two loops end, at -112 130 and 116 120, and the numbers are
  // written twice. Whoever moves an end must move its tip.
  for (const [u, v, a] of [[-112, 130, 130], [116, 120, 48]]) p.path('M0 0H26', 'none', { ...line, transform: `translate(${u} ${v}) rotate(${a})`, stroke: '#D8323E', strokeWidth: 17 });
  p.ellipse(2, 8, 30, 27, '#8A6A70'); p.ellipse(0, 3, 28, 25, '#FFF6E4'); p.path('M-16 -8Q0 6 -14 18M6 -16Q16 2 6 22', 'none', { stroke: '#C8A898', strokeWidth: 5 });
}

/** A good brown shoe with its toe towards us. */
function shoe(p, [x, y], angle) {
  // Like the slipper, it's drawn round the foot's point and then placed, turned and enlarged by
  // the group.
  const outline = [[-112, -190], [-126, -30], [-132, 110], [-108, 226], [-50, 284], [36, 288], [104, 232], [132, 116], [126, -30], [112, -190]];
  p.group({ transform: `translate(${x} ${y}) rotate(${angle}) scale(1.3)` }, () => {
    // Two larger copies lie under the shoe: the sole, 18 lower, and the pale welt, 8 lower. They
    // shrink in that order, so a strip of each stays visible.
    p.fill(outline.map(([u, v]) => [u * 1.11, v * 1.02 + 18]), '#2A1420'); p.fill(outline.map(([u, v]) => [u * 1.09, v * 1.01 + 8]), '#C88A58');
    p.fill(outline, p.linear(-130, -60, 130, 160, [0, '#D07848'], [0.35, '#9A4630'], [1, '#3A1226']));
    p.inside(outline, () => {
      // The toecap reaches 160 to each side while the shoe is 132 wide at most, and the clip gives
      // it the shoe's edge.
      p.fill([[-150, 140], [0, 100], [150, 140], [160, 330], [-160, 330]], p.radial(-40, 190, 190, [0, '#E89060'], [0.5, '#A04A32'], [1, '#3A1226']));
      p.brush([[-94, 160], [-84, 220], [-30, 256]], '#FFF0D8', 28, undefined, { opacity: 0.85, blur: 4 }); p.brush([[104, 130], [96, 200], [60, 246]], '#A8B4FF', 13, undefined, { opacity: 0.5, blur: 3 });
    });
    // The stitches run beside the seam, 14 below it at each of its points.
    p.stroke([[-130, 132], [0, 98], [130, 132]], '#2A0E1C', 8); p.stroke([[-128, 146], [0, 112], [128, 146]], '#F0A878', 4, { strokeDasharray: '8 7' });
    p.fill([[-50, -190, 'c'], [50, -190, 'c'], [36, 40], [0, 62], [-36, 40]], p.linear(-50, 0, 50, 0, [0, '#7A3428'], [1, '#2E0E20']));
    for (const k of [-1, 1]) p.stroke([[k * 54, -180], [k * 44, 0], [k * 8, 66]], '#E89868', 5, { opacity: 0.7 });
    for (const v of [-20, 22]) { p.path(`M-58 ${v}L58 ${v}`, 'none', { stroke: '#8A6A70', strokeWidth: 20, strokeLinecap: 'round' }); p.path(`M-58 ${v - 2}L58 ${v - 2}`, 'none', { stroke: '#FFF2DC', strokeWidth: 14, strokeLinecap: 'round' }); }
    // The bow is shrunk twice over, by 0.86 here and by 1.3 in the shoe's group, so 100 of its own
    // become about 112 in the picture. It comes after the tongue and the two bars of lace, since
    // it lies on them.
    p.group({ transform: 'translate(0 -44) scale(0.86)' }, () => doubleBow(p));
  });
}

/** He's wearing shoes. Double bow. */
function doubleBows(s) {
  const { p } = s, feet = [[590, 840], [1030, 816]];
  s.ground(() => snow(p, 6));
  sunk(p, feet);
  shoe(p, feet[0], 5); shoe(p, feet[1], -6);
  // The legs get points 70 higher than the shoes. Their cuffs then end 162 above the foot in the
  // middle, and the loops of the bow, which rise about 140, stay in sight. Without this the cuffs
  // would end at 92 and cover them.
  legs(p, feet.map(([x, y]) => [x, y - 70]));
  s.sink(...night);
}

/**
 * Houses, lamps and prints all go through this one view, and so they agree on where things stand.
 * The 900 is written once more in streetLamp, for the sizes there, and the two belong together.
 */
const { seen, face } = depth({ at: [810, 600], eye: 200, zoom: 900 });

/** One side of a street that's asleep: -1 is the left. */
function houses(p, side, random) {
  // Seven ends make six houses, which get longer as they get further away.
  const x = side * 430, ends = [260, 620, 1050, 1600, 2300, 3200, 4600];
  // It goes from the furthest house to the nearest, so that a near one covers what's behind it.
  for (let i = ends.length - 2; i >= 0; i--) {
    // A house is 560 to 820 high, which gives two to four floors of 190. The index for the tone
    // needs random to stay below 1.
    const [from, to] = [ends[i], ends[i + 1]], high = 560 + random() * 260, tone = ['#2E2C74', '#3C3486', '#283070', '#44397E'][Math.floor(random() * 4)], floors = Math.floor(high / 190), wide = (to - from) / 5;
    p.path(face([x, 0, from], [x, high, from], [x, high, to], [x, 0, to]), p.linear(...seen([x, 0, from]), ...seen([x, 0, to]), [0, tone], [1, '#6A62B0']));
    for (let f = 0; f < floors; f++) for (let k = 0; k < 4; k++) {
      // Four windows share the length of a house. In the nearest, from 260 to 620, wide is 72:
      // they begin at about 303, 382, 462 and 541, and the last ends at 577, before the wall does.
      const z = from + wide * (0.6 + k * 1.1), y = 110 + f * 190, pane = [[x, y, z], [x, y + 110, z], [x, y + 110, z + wide * 0.5], [x, y, z + wide * 0.5]];
      p.path(face(...pane), random() > 0.94 ? '#FFD890' : '#191A52'); p.path(face([x, y - 12, z - 8], [x, y, z - 8], [x, y, z + wide * 0.54], [x, y - 12, z + wide * 0.54]), '#E4EAFF');
    }
    // The snow on the roof leans 26 towards the middle of the street on either side, since side
    // turns the sign. The second strip is a drift, 34 high, along the foot of the wall.
    p.path(face([x, high, from], [x - side * 26, high + 44, from], [x - side * 26, high + 44, to], [x, high, to]), '#E8ECFF'); p.path(face([x, 0, from], [x, 34, from], [x, 34, to], [x, 0, to]), '#AEB8F0');
  }
}

/** A street lamp at a distance, and its light on the snow. */
function streetLamp(p, x, z) {
  // Sizes shrink with k, as the places do with z: at 900 it's 1 and the post is 11 wide, at 3300
  // it's about 0.27 and the post is 3 wide.
  const [u, v] = seen([x, 0, z]), [a, b] = seen([x, 330, z]), k = 900 / z;
  p.ellipse(u, v, 250 * k, 62 * k, '#FFE2A8', { opacity: 0.45, blur: 10 });
  p.path(`M${u} ${v}L${a} ${b}`, 'none', { stroke: '#14123E', strokeWidth: 11 * k, strokeLinecap: 'round' });
  p.glow(a, b, 210 * k, 210 * k, '#FFD890', 0.85); p.ellipse(a, b, 20 * k, 26 * k, '#FFFBE0'); p.path(`M${a - 32 * k} ${b - 18 * k}Q${a} ${b - 54 * k} ${a + 32 * k} ${b - 18 * k}Z`, '#F4F6FF');
}

/** The print of a slipper in the snow; its near edge is in the light. */
function print(p, [x, z], turn) {
  // This turns a place on the sole into one on the ground: along is the way the foot points,
  // across is its side. With a turn of 0 the toe points straight away from us.
  const at = (along, across) => seen([x + Math.sin(turn) * along + Math.cos(turn) * across, 0, z + Math.cos(turn) * along - Math.sin(turn) * across]);
  // The cosine widens the front half and narrows the back one, which tells toe from heel. The
  // depth falls off with distance, from 6 at a z of 250 to less than half of 1 at the far end.
  const sole = k => Array.from({ length: 10 }, (_, i) => { const a = i * Math.PI / 5; return at(Math.cos(a) * 21 * k, Math.sin(a) * 9.5 * k * (1 + 0.22 * Math.cos(a))); }), deep = 1500 / z;
  // The light edge is larger and moved down, and the dark floor is smaller and moved up. What
  // remains of each around the print makes it look pressed in, so the order of the three matters.
  p.fill(sole(1.16).map(([u, v]) => [u, v + deep]), '#E8ECFF', { opacity: 0.85 }); p.fill(sole(1), '#6A74CC'); p.fill(sole(0.94).map(([u, v]) => [u, v - deep * 0.8]), '#2E3488');
}

/** Two miles of snow, and somebody who has walked them in slippers. */
function twoMiles(s) {
  // The lamps are listed from far to near because they are drawn in this order, and the near ones
  // must come last.
  const { p } = s, random = dice(12), lamps = [[-300, 3300], [300, 2300], [-300, 1500], [300, 900]];
  s.ground(() => {
    p.path('M0 0H1620V1920H0Z', p.linear(0, 0, 0, 560, [0, '#100F3A'], [0.6, '#2E2F7E'], [1, '#8A80C8']));
    for (let i = 0; i < 60; i++) p.ellipse(random() * 1620, random() * 420, 2.4, 2.4, '#FFFFFF', { opacity: 0.7 });
    // The station is at the end of it, with its clock lit.
    p.glow(810, 480, 330, 260, '#FFE6A8', 0.6);
    p.path('M660 606V468L810 386L960 468V606Z', p.linear(0, 386, 0, 606, [0, '#4A4294'], [1, '#7A6AB0'])); p.path('M646 476L810 386L974 476', 'none', { stroke: '#F4F6FF', strokeWidth: 15, strokeLinejoin: 'round', strokeLinecap: 'round' });
    p.ellipse(810, 478, 42, 42, '#FFF8DC', { stroke: '#2A2460', strokeWidth: 7 }); p.path('M810 478V448M810 478L805 456', 'none', { stroke: '#2A2460', strokeWidth: 6, strokeLinecap: 'round' });
    for (const x of [684, 730, 786, 842, 894]) p.path(`M${x} 606V560q13 -20 26 0V606Z`, '#FFD890');
    // The snow begins at 602, and the station's wall ends at 606, so the ground overlaps it and no
    // sky shows between them.
    p.path('M0 602H1620V1920H0Z', p.linear(0, 602, 0, 1450, [0, '#D8D8FC'], [0.25, '#9AA2E4'], [1, '#3A4098']));
    // The drifts widen with their distance below 600: at 660 they reach 18 to 48 to each side, at
    // 1320 from 216 to 576. That makes the ground lie flat.
    for (let i = 0; i < 26; i++) { const x = random() * 1620, v = 660 + random() * 660, w = (v - 600) * (0.3 + random() * 0.5); p.ellipse(x, v, w, w * 0.14, '#FFFFFF', { opacity: 0.09, blur: 16 }); }
    // Both sides draw from the same random, the left one first. How many numbers that takes
    // depends on its floors and windows, so a change on the left alters the right as well.
    houses(p, -1, random); houses(p, 1, random);
  });
  for (const [x, z] of lamps) streetLamp(p, x, z);
  // At every corner he has stood still, and turned round, and gone over it again.
  const way = z => 60 * Math.sin(z / 330) - 20 * Math.cos(z / 120), steps = [];
  // Left and right take turns through k, which puts the foot 15 beside the way and turns its toe
  // outwards by 0.16. The stride grows with the distance: 47 at the start, about 87 at the end.
  // The difference in way lets the foot follow the bends.
  for (let z = 250, k = 1; z < 3600; z += 44 + z * 0.012, k = -k) steps.push([way(z) + k * 15, z, (way(z + 40) - way(z)) / 60 + k * 0.16]);
  // At two places on the way eight more prints go round beside it, with turns from 0.7 to 4.9,
  // which is about two thirds of a circle.
  for (const z of [430, 960]) for (const [x, away, turn] of [[72, 30, 0.7], [98, -8, 1], [128, 66, 1.9], [142, 18, 2.2], [176, 96, 3.2], [200, 58, 3.5], [130, 130, 4.6], [104, 96, 4.9]]) steps.push([way(z) + x, z + away, turn]);
  // The steps were collected from near to far and the extra ones after them, so they are sorted by
  // z, the furthest first. Otherwise the rim of a far print could lie over a nearer one.
  for (const [x, z, turn] of steps.sort((a, b) => b[1] - a[1])) print(p, [x, z], turn);
  s.sink(...night);
}

/** His pocket is turned out: there's a watch, and a crust, and a length of red wool with nothing on it. */
function emptyPocket(s) {
  const { p } = s, random = dice(41), coat = { base: '#C4935F', dark: '#5E3A4A', light: '#F6D09A', weave: 'twill' }, lining = { dark: '#9A86A8', light: '#FFFFFF' };
  s.ground(() => {
    p.path('M0 0H1620V1920H0Z', p.linear(150, 0, 1450, 1400, [0, '#FAD8A4'], [0.3, '#D09E68'], [0.7, '#8A5E56'], [1, '#38264E'])); p.path('M0 0H1620V1920H0Z', woven(p, coat), { opacity: 0.7 });
    creases(p, coat, 120, [[340, -160], [360, 600], [300, 2100]], [[1340, -160], [1290, 700], [1390, 2100]]);
    // The edge of the coat, with its buttons.
    p.path('M1216 -20Q1190 900 1230 1960H1252Q1212 900 1238 -20Z', '#2E1830', { opacity: 0.5, blur: 6 }); p.path('M1186 -20Q1160 900 1200 1960', 'none', { stroke: '#7A4E46', strokeWidth: 5, strokeDasharray: '16 10' });
  });
  // The bag is the lining that hangs out. Its shadow, its filling and the clip for its stripes all
  // use these points.
  const bag = [[430, 470, 'c'], [1050, 384, 'c'], [1080, 640], [1040, 900], [920, 1080], [740, 1130], [560, 1070], [458, 880], [430, 660]];
  p.fill(bag.map(([x, y, c]) => [x + 40, y + 50, c]), '#2E1830', { opacity: 0.6, blur: 22 });
  p.fill(bag, p.linear(430, 420, 1080, 1080, [0, '#FFFDF4'], [0.45, '#F2E4DA'], [1, '#A890AC']));
  p.inside(bag, () => {
    // A stripe is a wide blue line with a thin red one 13 beside it. The pairs are 54 apart at the
    // top, 46 in the middle and 34 at the bottom, so they close in as the bag narrows.
    for (let k = 0; k < 14; k++) for (const [d, w, tone] of [[0, 9, '#6A8AC8'], [13, 3, '#C85A6A']]) p.brush([[410 + k * 54 + d, 470 - k * 8], [452 + k * 46 + d, 800], [540 + k * 34 + d, 1150]], tone, w, () => 1, { opacity: 0.5 });
    creases(p, lining, 56, [[560, 420], [590, 700], [650, 1040]], [[760, 400], [740, 640], [770, 960]], [[950, 380], [930, 700], [860, 1060]]);
    p.path('M420 470L1060 380V450L430 560Z', '#3A2040', { opacity: 0.5, blur: 12 });
  });
  p.stroke([[470, 880], [570, 1046], [740, 1102], [910, 1052], [1022, 890]], '#8E7A9A', 6, { strokeDasharray: '14 10' });
  // Each crumb has its shadow just before it. Where i divides by 3 the tone is the darker one,
  // which makes ten of the thirty.
  for (let i = 0; i < 30; i++) { const r = 4 + random() * 8, x = 540 + random() * 420, y = 700 + random() * 350; p.ellipse(x + 3, y + 5, r * 1.4, r, '#5A4060', { opacity: 0.5 }); p.ellipse(x, y, r * 1.4, r, i % 3 ? '#E0A058' : '#A8643C'); }
  // What was left of a loaf.
  p.group({ transform: 'translate(560 420) rotate(-20) scale(1.2)' }, () => {
    // The crust is done with cloth, with a bread's tones in place of a fabric's, and the paler
    // inside is a smaller shape laid on it.
    cloth(p, { base: '#C8793A', dark: '#6E3424', light: '#F4BE78' }, [[-130, 90, 'c'], [-140, -40], [-60, -130], [60, -136], [134, -50], [130, 90, 'c']], { from: [-120, -120], to: [120, 40], rim: false });
    p.fill([[-110, 90, 'c'], [-116, -20], [-46, -98], [50, -102], [108, -30], [108, 90, 'c']], p.linear(-100, -90, 100, 60, [0, '#FFF6DC'], [1, '#F0C88A']));
    for (const [u, v, r] of [[-60, -20, 10], [-10, -56, 7], [40, -20, 11], [76, 10, 6], [0, 10, 8], [-80, 24, 6], [20, -74, 5], [-40, 40, 7]]) p.ellipse(u, v, r * 1.4, r, '#D8A060');
  });
  const welt = [[380, 440, 'c'], [1096, 336, 'c'], [1116, 460, 'c'], [398, 568, 'c']];
  p.fill(welt.map(([x, y, c]) => [x + 8, y + 30, c]), '#2E1830', { opacity: 0.55, blur: 10 });
  // The edge of the pocket is painted after the loaf and over its lower end, so that the bread
  // seems to come out from behind it. The weave goes on over the colours in a second fill.
  p.fill(welt, p.linear(390, 400, 1110, 520, [0, '#FFDFA8'], [0.5, '#D09E68'], [1, '#8A5E56'])); p.fill(welt, woven(p, coat), { opacity: 0.7 });
  p.path('M402 462L1082 362M416 546L1096 442', 'none', { stroke: '#7A4E46', strokeWidth: 5, strokeDasharray: '15 9' });
  // The wool hangs from it as if there were still something on it.
  p.moves('sway', [720, 470], 4.6, () => yarn(p, 'M716 430C700 560 742 640 716 720C640 800 620 960 716 990C820 1000 830 830 726 724M716 720C690 700 670 720 640 690M726 724C760 700 780 730 800 704', 21));
  // Dashes of 19 and 7 and of 17 and 9 both repeat after 26, so the bright part of each link stays
  // on its dark one all along the chain.
  p.path('M1004 380C1010 520 1180 560 1150 690', 'none', { stroke: '#5A3428', strokeWidth: 15, strokeDasharray: '19 7' }); p.path('M1002 376C1008 516 1178 556 1148 686', 'none', { stroke: brass[0], strokeWidth: 8, strokeDasharray: '17 9' });
  // The watch swings round the lower end of the chain, which itself stays still. If the end of the
  // chain moves, this point must too.
  p.moves('sway', [1148, 690], 3.8, () => pocketWatch(p, [1120, 900], 1.06, 6));
  s.shine('breathes', 520, 480, 620, 560, '#FFF0CC', 0.26);
  s.sink('#1E1230', 0.85);
}

/** A lamp of a signal in its hood, with snow on it; it's lit in the tones, or it's dark. */
function signalLamp(p, [x, y], [lit, tone, dark]) {
  // The three tones go from the middle of the glass outwards, and the first one also draws its
  // rings. That's why a lamp can be lit or dark without any other switch.
  p.ellipse(x, y, 136, 136, '#0C0A1E'); p.ellipse(x, y, 118, 118, p.radial(x - 26, y - 20, 150, [0, lit], [0.5, tone], [1, dark]));
  p.inside(`M${x - 118} ${y}a118 118 0 1 0 236 0a118 118 0 1 0 -236 0Z`, () => { for (const r of [30, 56, 82, 106]) p.ellipse(x, y, r, r, 'none', { stroke: lit, strokeWidth: 4, opacity: 0.35 }); });
  // The hood is a band between an arc of 166 and one of 126 that runs back the other way, and it's
  // open at the bottom.
  p.path(`M${x - 156} ${y + 60}A166 166 0 1 1 ${x + 156} ${y + 60}L${x + 124} ${y + 26}A126 126 0 1 0 ${x - 124} ${y + 26}Z`, p.linear(x - 150, y - 160, x + 150, y + 60, [0, '#5A5690'], [0.3, '#2A2652'], [1, '#0E0C24']));
  p.fill([[x - 136, y - 92, 'c'], [x - 96, y - 150], [x - 20, y - 190], [x + 50, y - 184], [x + 112, y - 146], [x + 140, y - 90, 'c'], [x + 80, y - 138], [x, y - 156], [x - 80, y - 136]], p.linear(0, y - 190, 0, y - 90, [0, '#FFFFFF'], [1, '#A8B4F0']));
}

/** And then the signal turns green. */
function greenSignal(s) {
  // The post, the ladder, the board, both lamps and the flakes are all placed from this x, so the
  // signal can be moved sideways with it.
  const { p } = s, x = 790;
  s.place('linden/platform.svg', { zoom: 1.7, at: [700, 640], blur: 10, dark: 0.2 });
  p.path(box(x - 34, 1080, 68, 900), metal(p, ['#8A88C0', '#3A3670', '#14122E'], x - 34, 0, x + 34, 0));
  // There are seven rungs, from 1150 to 1810. Each is 104 long and ends at x + 138, where the
  // upright of the ladder stands.
  for (let y = 1150; y < 1900; y += 110) p.path(`M${x + 34} ${y}h104`, 'none', { stroke: '#2A2652', strokeWidth: 15 }); p.path(`M${x + 138} 1080V1920`, 'none', { stroke: '#4A4684', strokeWidth: 13 });
  // T mirrors the bend before it, so both upper corners are alike, and both lower ones. The text
  // is kept because the shadow and the board use the same outline.
  const board = `M${x - 216} 420Q${x - 216} 210 ${x} 210T${x + 216} 420V920Q${x + 216} 1120 ${x} 1120T${x - 216} 920Z`;
  p.path(board, '#0A0820', { opacity: 0.5, blur: 20, transform: 'translate(24 40)' }); p.path(board, p.linear(x - 216, 210, x + 216, 1120, [0, '#3E3A70'], [0.4, '#1C1A3E'], [1, '#0A0820']), { stroke: '#E8ECFF', strokeWidth: 13 });
  p.fill([[x - 190, 300, 'c'], [x - 130, 222], [x - 40, 176], [x + 60, 182], [x + 140, 226], [x + 196, 306, 'c'], [x + 110, 236], [x, 216], [x - 110, 232]], p.linear(0, 176, 0, 300, [0, '#FFFFFF'], [1, '#B4BEF4']));
  signalLamp(p, [x, 480], ['#8A3A5A', '#4A1430', '#1E0818']);
  // The glow comes between the two lamps on purpose of the order: it tints the dark red one and
  // the board, while the green one is painted over it and keeps its clear edge.
  p.glow(x, 850, 760, 700, '#4AF0A0', 0.5);
  signalLamp(p, [x, 850], ['#FFFFFF', '#5AF8A8', '#0E9A68']);
  s.shine('breathes', x, 850, 420, 420, '#8AFFC8', 0.75);
  // What falls past it is green, too.
  const random = dice(19);
  // The flakes start 150 from the middle of the green lamp and are at most 11 in radius, so none
  // falls on its glass, which is 118. Those nearer than 430 take the green of the light, and the
  // others stay nearly white.
  for (let i = 0; i < 120; i++) { const a = random() * 6.28, r = 150 + random() * 620, u = x + Math.cos(a) * r, v = 850 + Math.sin(a) * r; const wide = 4 + random() * 7; p.ellipse(u, v, wide, wide, r < 430 ? '#C8FFE2' : '#F0F4FF', { opacity: +(0.5 + random() * 0.5).toFixed(2) }); }
  s.sink(...night);
}

/** It goes on top of the wardrobe, with everything in it. */
function onTheWardrobe(s) {
  const { p } = s, random = dice(5), wood = [[0, '#C88A60'], [0.4, '#8A5248'], [1, '#3A1E38']];
  s.ground(() => {
    p.path('M0 0H1620V1920H0Z', p.linear(100, 0, 1500, 1300, [0, '#A8A4E0'], [0.4, '#6A62AA'], [1, '#2A2456']));
    // The paper goes down to 1000, behind the wardrobe, whose top edge is at 936, so no gap can
    // show between them.
    for (let x = 20; x < 1620; x += 108) { p.path(box(x, 0, 40, 1000), '#FFFFFF', { opacity: 0.07 }); for (let y = 40 + x % 3 * 30; y < 1000; y += 150) { p.ellipse(x + 74, y, 9, 14, '#F4C0D0', { opacity: 0.4 }); p.path(`M${x + 74} ${y + 12}v34`, 'none', { stroke: '#A8E0C8', strokeWidth: 4, opacity: 0.3 }); } }
    // The street lamp has drawn the window on the wall.
    for (const d of ['M300 90L620 60V380L300 430Z', 'M660 56L960 28V330L660 374Z', 'M300 470L620 420V720L300 790Z', 'M660 414L960 368V650L660 712Z']) p.path(d, '#FFE6B8', { opacity: 0.42, blur: 5 });
  });
  // Its cornice, from a little below.
  p.path('M110 960H1510L1470 1040H150Z', p.linear(110, 0, 1510, 0, ...wood)); p.path('M110 936H1510V968H110Z', p.linear(110, 0, 1510, 0, [0, '#FFDCA8'], [0.5, '#C88A60'], [1, '#5A3048']));
  p.path('M170 1040H1450V1920H170Z', p.linear(170, 0, 1450, 0, ...wood)); p.path('M170 1040H1450V1076H170Z', '#2A1028', { opacity: 0.6, blur: 7 });
  // The doors run on below the picture, to 2030, so their lower edges aren't seen. The light line
  // follows the left and the top edge, just inside the dark frame.
  for (const [x, w] of [[230, 540], [850, 540]]) { p.path(box(x, 1130, w, 900), 'none', { stroke: '#3A1A2E', strokeWidth: 17, opacity: 0.8 }); p.path(`M${x + 12} 1900V1142H${x + w - 8}`, 'none', { stroke: '#F0B888', strokeWidth: 5, opacity: 0.5 }); }
  p.ellipse(860, 942, 460, 24, '#1E0E28', { opacity: 0.7, blur: 10 });
  // The suitcase brings its own place with it, and the group lifts it by 64 to stand on the
  // cornice. Its shadow is painted before it.
  p.group({ transform: 'translate(0 -64)' }, () => suitcase(p));
  // Its label is turned to us, and it's still green ink.
  p.group({ transform: 'translate(1036 640) rotate(7)' }, () => {
    const label = [[-120, -64, 'c'], [-84, -96, 'c'], [120, -96, 'c'], [120, 96, 'c'], [-120, 96, 'c']];
    // The label is drawn round 0 0, so the border can be made by shrinking its points: 120 becomes
    // 105.6 and 96 becomes 80.6.
    p.fill(label.map(([x, y, c]) => [x + 12, y + 22, c]), '#2A1020', { opacity: 0.6, blur: 8 }); p.fill(label, p.linear(-120, -96, 120, 96, [0, '#FFFBEA'], [0.5, '#F6E2C0'], [1, '#D0A890'])); p.fill(label.map(([x, y, c]) => [x * 0.88, y * 0.84, c]), 'none', { stroke: '#A8643C', strokeWidth: 4 });
    p.ellipse(-88, -62, 9, 9, '#6A3A2E'); p.brush([[-88, -62], [-110, -120], [-128, -176]], '#E8D4B0', 8, () => 1);
    // Each call of word gives back the line to draw and the place where the next word begins, and
    // at carries that along. It starts again at -86 for the second row.
    for (const [y, letters] of [[-6, [3, 6]], [54, [5, 2]]]) { let at = -86; for (const count of letters) { const [d, next] = word([at, y], count, 26, random); p.path(d, 'none', { stroke: '#1E8A56', strokeWidth: 6, strokeLinecap: 'round', strokeLinejoin: 'round' }); at = next; } }
  });
  s.shine('breathes', 560, 420, 640, 520, '#FFE6B8', 0.24);
  s.sink('#1A1030', 0.85);
}

/**
 * The functions are handed over here without being called; each draws when it's given its s. In
 * index.js this is spread into one object with many others, where a later entry with the same key
 * replaces an earlier one, so a new key has to differ from theirs.
 */
export const homewards = {
  // It's brass, and it's the only thing on the train that nobody has worn smooth.
  'train/handle': { draw: unusedHandle },

  // He turns his pockets out.
  'linden/turned': { draw: emptyPocket },

  // He's walked it in slippers, in the snow, at eighty-four.
  'linden/miles': { draw: twoMiles },

  // The tartan's got dark with the wet.
  'linden/slippers': { draw: wetSlippers },

  // And then the signal turns green, and somebody blows a whistle.
  'linden/green': { draw: greenSignal },

  // You take it home. It goes on top of the wardrobe. You never open it.
  'linden/wardrobe': { draw: onTheWardrobe },

  // He's wearing shoes. You do the laces. Double bow.
  'linden/laced': { draw: doubleBows },
};

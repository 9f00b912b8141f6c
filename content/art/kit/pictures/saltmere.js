// What one sees of Saltmere from its quay: the sky, the cape with the lighthouse, and the town on its hill.
import { box, dice } from '../curve.js';
import { cape } from '../lighthouse.js';
import { clouds } from './land.js';

const walls = ['#F4DCB4', '#E8A488', '#F2E6D6', '#D8848A', '#A8BCCC', '#E8C07C', '#C8A4B8', '#F0CDBE', '#B4C4AC'];
const roofs = ['#B4605A', '#8E5468', '#C87A5C', '#746484', '#A0584E'];

/**
 * `n` keeps one decimal and returns a number, so that paths stay short. `pick` uses up one random
 * number at each call.
 */
const n = v => +v.toFixed(1), pick = (list, random) => list[Math.floor(random() * list.length)];

/** The windows of a house, from one floor up to another. A few have been walled up, and some houses have painted frames. */
function windows(p, [x, y], [wide, storey], [from, to], size, random) {
  // At least two windows to a floor, otherwise one for about every 19: a house 80 wide at size 1
  // gets four, 20 apart. Width and height are drawn once, so all windows of a house are alike.
  const count = Math.max(2, Math.round(wide / (19 * size))), step = wide / count, w = step * (0.34 + random() * 0.14), tall = storey * (0.5 + random() * 0.14);
  let panes = '', sills = '';
  for (let floor = from; floor < to; floor++) for (let i = 0; i < count; i++) {
    if (random() < 0.1) continue;
    // Floors count from 0 at the foot, and a window's top is at 0.86 of its storey. With a height
    // of 0.5 to 0.64 it stays within that storey.
    const u = n(x + step * (i + 0.5) - w / 2), v = n(y - (floor + 0.86) * storey);
    panes += box(u, v, n(w), n(tall)); sills += `M${n(u - 1.5 * size)} ${n(v + tall + size)}h${n(w + 3 * size)}`;
  }
  // The frame is a stroke under the panes, so only its outer half shows once they are filled.
  if (random() < 0.4) p.path(panes, 'none', { stroke: pick(['#4E8A80', '#8A5468', '#FFF6E8'], random), strokeWidth: n(4.4 * size) });
  p.path(panes, '#4E6480'); p.path(sills, 'none', { stroke: '#FFF6E8', strokeWidth: n(2 * size) });
}

/** A shop on the lowest floor, under its striped awning. */
function shop(p, [x, y], [wide, storey], random) {
  // The awning hangs at 0.86 of the storey and the shop front reaches 0.72. The small lengths here
  // don't grow with the house, which suits the front row, the only one that has shops.
  const cloth = pick(['#D8505A', '#2F8A80', '#E0A040'], random), top = n(y - storey * 0.86);
  p.path(box(n(x + 6), n(y - storey * 0.72), n(wide - 12), n(storey * 0.72)), '#5E4A5E'); p.path(box(n(x + wide * 0.62), n(y - storey * 0.66), 12, n(storey * 0.66)), '#C88A5C');
  p.path(`M${n(x + 4)} ${top}H${n(x + wide - 4)}l5 11H${n(x - 1)}Z`, cloth); for (let u = x + 8; u < x + wide - 12; u += 14) p.path(`M${n(u)} ${top}h7l2 11h-8Z`, '#FFF6E8');
}

/** A house whose foot is at `x` and `y`. No two are as high, as wide, or as old. */
function house(p, [x, y], size, random, isShop) {
  // Two to four floors: 2.6 times a number below 1 rounds down to 0, 1 or 2, and four is the
  // rarest. The extra 7 leaves a strip of wall over the top windows.
  const floors = 2 + Math.floor(random() * 2.6), wide = (46 + random() * 54) * size, storey = (25 + random() * 7) * size, high = floors * storey + 7 * size;
  const wall = pick(walls, random), roof = pick(roofs, random), kind = random(), top = y - high, ridge = (18 + random() * 26) * size, middle = n(x + wide / 2);
  // `kind` decides the whole roof: below 0.42 a gable, if the house is narrow enough, above 0.66
  // two dormers, and above 0.8 also a steeper slope at the ends. A wide house below 0.42 gets the
  // plain roof.
  const isGable = kind < 0.42 && wide < 84 * size;
  // `y` goes into the path unrounded, so callers pass a whole number.
  p.path(isGable ? `M${n(x)} ${y}V${n(top)}L${middle} ${n(top - ridge)}L${n(x + wide)} ${n(top)}V${y}Z` : `M${n(x)} ${y}V${n(top)}H${n(x + wide)}V${y}Z`, wall);
  // The sun stands on the left.
  p.path(box(n(x + wide * 0.72), n(top), n(wide * 0.28), n(high)), '#4A3A68', { opacity: 0.16 });
  if (isGable) {
    p.path(`M${n(x - 4 * size)} ${n(top + 4 * size)}L${middle} ${n(top - ridge)}`, 'none', { stroke: roof, strokeWidth: n(7 * size) });
    p.path(`M${middle} ${n(top - ridge)}L${n(x + wide + 4 * size)} ${n(top + 4 * size)}`, 'none', { stroke: '#5E4058', strokeWidth: n(7 * size) });
  } else {
    const lean = (kind > 0.8 ? 0.3 : 0.08) * wide;
    p.path(`M${n(x - 4 * size)} ${n(top)}L${n(x + lean)} ${n(top - ridge)}H${n(x + wide - lean)}L${n(x + wide + 4 * size)} ${n(top)}Z`, p.linear(0, n(top - ridge), 0, n(top), [0, roof], [1, '#6A4460']));
    p.path(box(n(x), n(top), n(wide), n(6 * size)), '#4A3A68', { opacity: 0.3 });
    if (kind > 0.66) for (const k of [0.3, 0.66]) { p.path(`M${n(x + wide * k - 7 * size)} ${n(top)}v${n(-13 * size)}l${n(7 * size)} ${n(-8 * size)}l${n(7 * size)} ${n(8 * size)}v${n(13 * size)}Z`, wall); p.path(box(n(x + wide * k - 3 * size), n(top - 12 * size), n(6 * size), n(9 * size)), '#4E6480'); }
  }
  // The chimney stands 8 above the ridge and goes down to 0.3 of the roof's height. It is painted
  // after the roof, as its foot lies on it.
  p.path(box(n(x + wide * (0.2 + random() * 0.5)), n(top - ridge - 8 * size), n(8 * size), n(ridge * 0.7 + 8 * size)), '#A87068');
  windows(p, [x, y], [wide, storey], [isShop ? 1 : 0, floors], size, random);
  if (isShop) shop(p, [x, y], [wide, storey], random);
}

/** The church, a little above all others. */
function church(p, [x, y]) {
  // Nothing is drawn by lot here, so the church can change without altering any house.
  p.path(box(x + 26, y - 62, 96, 62), '#EFE2D4'); p.path(`M${x + 22} ${y - 62}L${x + 34} ${y - 100}H${x + 116}L${x + 128} ${y - 62}Z`, '#7E6484');
  p.path(box(x, y - 128, 34, 128), p.linear(x, 0, x + 34, 0, [0, '#FFF6E6'], [1, '#BEB0BC'])); p.path(`M${x - 4} ${y - 126}L${x + 17} ${y - 206}L${x + 38} ${y - 126}Z`, p.linear(x, 0, x + 38, 0, [0, '#7EC0A8'], [1, '#3E7480']));
  p.ellipse(x + 17, y - 106, 8, 8, '#3E4A6A'); for (const u of [46, 70, 94]) p.path(`M${x + u} ${y - 16}v-22q5 -9 10 0v22Z`, '#4E6480');
}

/** Houses up the hill, in rows: between them there are gardens, and air. */
function town(p, air) {
  // The hill is full height up to x 400 and falls to the quay at 960: without the wave, row 0
  // stands at 532 and then at 796, while row 4 keeps 796. The limit at 0 is needed, because a
  // negative number to the power 0.8 is NaN. All houses share one `random`, so one more draw
  // changes every later house.
  const random = dice(41), foot = (x, row) => 796 - (4 - row) * 66 * Math.min(1, Math.max(0, (960 - x) / 560)) ** 0.8 - Math.sin(x * 0.011 + row) * 9;
  for (let row = 0; row < 5; row++) {
    const size = 0.62 + row * 0.14, end = 560 + row * 96;
    p.fill([[-40, foot(-40, row) - 16, 'c'], ...[120, 300, 480].map(x => [x, foot(x, row) - 18]), [end, foot(end, row) - 6], [end + 60, 800, 'c'], [-40, 800, 'c']], ['#94B8A0', '#88AE8E', '#7EA67E', '#769E70', '#6E9664'][row]);
    // After this row's ground but before its houses, which may hide the church's foot.
    if (row === 1) church(p, [420, Math.round(foot(430, 1))]);
    // The loop has no step of its own; the body moves `x` on by at least 52 times `size`, so it
    // ends. That distance doesn't depend on the house's width, and so some overlap and others
    // leave a gap.
    for (let x = -50 + random() * 30; x < end;) {
      const from = x;
      house(p, [x, Math.round(foot(x + 30, row))], size * (0.9 + random() * 0.2), random, row === 4 && random() < 0.6);
      x += (52 + random() * 46) * size;
      // About a third of the houses are followed by three bushes. They take the ground's height
      // from `from`, where the house began, and `x` then moves on to leave them room.
      if (random() < 0.34) { for (const k of [0, 1, 2]) { const r = (11 + random() * 9) * size, u = x + k * 9 * size, v = foot(from, row) - r * 0.7; p.ellipse(+u.toFixed(0), +v.toFixed(0), +r.toFixed(1), +(r * 1.1).toFixed(1), p.linear(u - r, v - r, u + r, v + r, [0, '#B4CC7E'], [0.6, '#6A9A66'], [1, '#3E6E62'])); } x += 26 * size; }
    }
    // The haze covers all rows painted so far, so it adds up: the back row gets it four times, the
    // fourth once, and the front row never.
    if (row < 4) p.path(`M-40 400H${end + 90}V800H-40Z`, p.linear(0, 400, 0, 800, [0, air, 0], [0.4, air, 0.16], [1, air, 0.3]));
  }
}

/** All that lies beyond the water of the harbour. */
function coast(p, { sky, isSunny, cloud, air }) {
  p.path('M0 0H1620V790H0Z', p.linear(0, 0, 0, 775, ...sky));
  if (isSunny) { p.glow(330, 120, 640, 640, '#FFF0C4', 0.6); p.glow(330, 120, 170, 170, '#FFFDF0', 0.9); p.ellipse(330, 120, 42, 42, '#FFFEF6'); }
  clouds(p, [[1080, 190, 620], [300, 330, 380], [1430, 420, 460], [830, 520, 260], [1010, 620, 150], [640, 640, 130]], cloud);
  p.fill([[500, 776, 'c'], [640, 742], [780, 736], [900, 752], [1100, 746], [1260, 776, 'c']], air, { opacity: 0.7 });
  cape(p, [1140, 566], 1.16, { land: ['#8CBA78', '#5E9078'], chalk: '#EFE2CE', shade: '#8C98A8' });
  // This haze softens the foot of the cape; the town comes after it and gets only its own.
  p.path('M820 640H1620V790H820Z', p.linear(0, 640, 0, 780, [0, air, 0], [1, air, 0.6]));
  town(p, air);
}

/**
 * Both pictures share one coast. The clouded one leaves out `isSunny`, so no sun is drawn, and
 * `p.lit` goes around the whole of it.
 */
export const saltmere = {
  'saltmere/coast': { draw: ({ p }) => coast(p, { sky: [[0, '#3F8FB8'], [0.4, '#7DBFD0'], [0.75, '#CFE6DC'], [1, '#FFE9C8']], isSunny: true, cloud: ['#FFFAF0', '#AEC4DE'], air: '#DCEAE4' }) },
  'saltmere/clouded': { draw: ({ p }) => p.lit([0.8, 0.82, 0.9], () => coast(p, { sky: [[0, '#6E829C'], [0.5, '#98A8B8'], [1, '#D4D8D8']], cloud: ['#B4BECC', '#5E6E88'], air: '#C4CED4' })) },
};

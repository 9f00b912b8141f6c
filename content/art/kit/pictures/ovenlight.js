// The night when Saltmere burns its furniture for a light: what the lines tell of, from near.
import { dice } from '../curve.js';
import { capitals } from './crowds.js';
import { tongues, wisps } from './kindling.js';
import { harbourFog } from './near.js';
import { kettle } from './tables.js';
import { glints } from './water.js';

/** What burns, from the hottest to the darkest. */
const fire = ['#FFF8D8', '#FFD468', '#FF9434', '#D8482A', '#5A1A24'], blueFire = ['#F4FDFF', '#9CE4FF', '#3E94FA', '#2450D0', '#101A54'];

/** A wall of bricks that are so wide. */
function bricks(p, wide, tones, random) {
  for (let row = 0; row < 31; row++) for (let x = -90 + row % 2 * (wide / 2 + 5); x < 1620; x += wide + 10) p.path(`M${x} ${row * 62}h${wide}v52h${-wide}Z`, tones[Math.floor(random() * tones.length)]);
}

/** What one sees into the oven through. */
const mouth = 'M318 1236V590C318 70 1302 70 1302 590V1236Z';

/** The mouth of the oven, from so near that one feels it; `draw` puts something on its coals, which begin at 1030. */
function ovenMouth(s, [white, light, middle, deep, dark], draw) {
  const { p } = s, random = dice(23), embers = [light, middle, deep, dark];
  const flames = (seconds, draw) => p.moves('flicker', [810, 1090], seconds, () => p.group({ transform: 'translate(810 1090)' }, draw));
  s.ground(() => {
    p.path('M0 0H1620V1920H0Z', '#2A1428');
    bricks(p, 158, ['#5E2C34', '#6A3238', '#522632', '#743A3A'], random);
    p.glow(810, 700, 940, 900, middle, 0.5);
    // Its iron, with the light on the inner edge.
    p.path('M236 1300V590C236 -40 1384 -40 1384 590V1300Z', p.linear(236, 0, 1384, 0, [0, '#6A5478'], [0.5, '#3E2E50'], [1, '#241A38']));
    for (let i = 0; i <= 12; i++) { const a = Math.PI * i / 12, x = 810 - Math.cos(a) * 534, y = 560 - Math.sin(a) * 418; p.ellipse(x, y, 13, 13, '#1A1228'); p.ellipse(x - 3, y - 4, 9, 8, '#A88AA0'); }
    p.path(mouth, p.radial(810, 1000, 900, [0, white], [0.28, light], [0.55, middle], [0.8, deep], [1, dark]));
    p.inside(mouth, () => { for (const r of [420, 500]) p.path(`M${810 - r} 1100V640C${810 - r} ${640 - r * 1.1} ${810 + r} ${640 - r * 1.1} ${810 + r} 640V1100`, 'none', { stroke: dark, strokeWidth: 8, opacity: 0.4 }); });
  });
  flames(2.3, () => {
    tongues(p, [[-370, 110, 540, 60], [-170, 130, 700, -50], [90, 140, 660, 60], [330, 120, 580, -60]], embers);
    tongues(p, [[-290, 80, 420, -30], [-40, 100, 540, 30], [220, 90, 440, 20]], [white, light, middle]);
  });
  p.inside(mouth, () => {
    p.path('M300 1050Q810 1000 1320 1050V1240H300Z', p.linear(0, 1020, 0, 1240, [0, white], [1, light]));
    coals(p, 1030, embers, random);
  });
  draw();
  flames(1.7, () => tongues(p, [[-420, 44, 190, 24], [-250, 60, 250, -30], [-70, 52, 170, 20], [120, 56, 160, 20], [424, 46, 240, 10]], [white, light, middle]));
  p.inside(mouth, () => {
    coals(p, 1150, embers, random);
    p.path('M300 1130H1320V1240H300Z', p.linear(0, 1130, 0, 1240, [0, dark, 0], [1, dark, 0.5]));
  });
  p.path(mouth, 'none', { stroke: light, strokeWidth: 12, opacity: 0.85 });
  // The sill before it, and the grate.
  p.path('M0 1236H1620V1296H0Z', p.linear(0, 1236, 0, 1296, [0, light], [0.16, '#8A5A5A'], [1, '#2E1E38']));
  p.path('M0 1296H1620V1920H0Z', '#2E2038');
  for (let x = 420; x < 1230; x += 92) p.path(`M${x} 1350h48v120h-48Z`, p.linear(0, 1350, 0, 1470, [0, middle], [1, dark]));
  s.shine('flickers', 810, 900, 760, 700, light, 0.35);
  s.sink('#140A1C', 0.8);
}

/** Three rows of coals, from `top` down. */
function coals(p, top, [light, middle, deep, dark], random) {
  for (let row = 0; row < 3; row++) for (let x = 300 + random() * 30; x < 1330; x += 50) {
    const y = top + row * 34 - 20 * Math.sin((x - 300) / 1020 * Math.PI) + random() * 14, r = 27 + random() * 16, turn = random() * 6.3;
    const lump = (size, lift) => [0, 1, 2, 3, 4, 5].map(k => [x + Math.cos(turn + k * 1.05) * r * size, y - lift + Math.sin(turn + k * 1.05) * r * size * (k % 2 ? 0.78 : 0.64), 'c']);
    p.fill(lump(1, 0), dark);
    p.fill(lump(0.84, 4), random() < 0.6 ? deep : middle);
    if (random() < 0.7) p.fill(lump(0.5, 9), random() < 0.6 ? middle : light);
  }
}

/** Sparks that fly up from a point in the oven, as far as `reach`. */
function sparks(p, [x, y], reach, count, tones) {
  const random = dice(5);
  for (const seconds of [3.1, 4.3]) p.moves('waft', [x, y], seconds, () => p.inside(mouth, () => {
    for (let i = 0; i < count / 2; i++) {
      const a = (random() - 0.5) * 2.4, r = reach * (0.12 + random() * 0.88), u = x + Math.sin(a) * r, v = y - Math.cos(a) * r, long = 10 + random() * 26;
      p.brush([[u, v], [u + Math.sin(a) * long * 0.5, v - Math.cos(a) * long * 0.5], [u + Math.sin(a) * long, v - Math.cos(a) * long]], tones[Math.floor(random() * tones.length)], 6 + random() * 7);
    }
  }));
}

/** One half of the butcher's table, whose outer end is at [0, 0] and whose broken one is `long` to the right. */
function halfTable(p, long) {
  const splinters = [[long, -64], [long + 34, -40], [long - 12, -16], [long + 48, 6], [long + 4, 30], [long + 40, 56], [long - 20, 78], [long + 14, 104]].map(q => [...q, 'c']);
  const char = tones => p.linear(0, 0, long, 0, ...tones.map((tone, i) => [[0, 0.45, 0.8, 1][i], tone]));
  p.fill([[0, 0, 'c'], [46, -64, 'c'], ...splinters, [0, 104, 'c']], char(['#7A3E2A', '#4A2224', '#22101C', '#160A16']));
  p.fill([[0, 0, 'c'], [46, -64, 'c'], [long, -64, 'c'], [long - 12, -14, 'c'], [long + 16, 0, 'c']], char(['#C87A48', '#8A4430', '#3A1A20', '#1E0E18']));
  // A life of cleavers.
  for (const [x, y, w] of [[90, -44, 50], [130, -22, 70], [210, -50, 44], [190, -30, 60], [270, -18, 50]]) p.path(`M${x} ${y}l${w} -10`, 'none', { stroke: '#4A201E', strokeWidth: 5, strokeLinecap: 'round' });
  p.path(`M0 34H${long * 0.7}M0 70H${long * 0.66}`, 'none', { stroke: '#2A1018', strokeWidth: 5, opacity: 0.7 });
  const cracks = `M${long} 12L${long * 0.84} 22L${long * 0.76} 12L${long * 0.58} 26M${long} 60L${long * 0.86} 50L${long * 0.72} 66L${long * 0.5} 56M${long * 0.82} 22L${long * 0.8} 56M${long} -36L${long * 0.8} -44L${long * 0.66} -30`;
  p.path(cracks, 'none', { stroke: '#FF7A2A', strokeWidth: 13, opacity: 0.5 }); p.path(cracks, 'none', { stroke: '#FFE08A', strokeWidth: 5, strokeLinejoin: 'round' });
  p.stroke(splinters, '#FF8A30', 16, { opacity: 0.7, strokeLinejoin: 'round' }); p.stroke(splinters, '#FFF0B0', 7, { strokeLinejoin: 'round' });
  // The fire shines on it from below.
  p.path(`M0 102H${long}`, 'none', { stroke: '#FFC05A', strokeWidth: 8 });
}

/** A leg of that table, from its upper end to its foot. */
function tableLeg(p, from, to, width) {
  p.brush([from, to], '#FFB04A', width + 12, () => 1);
  p.brush([from, to], p.linear(0, from[1], 0, to[1], [0, '#5A2A26'], [0.6, '#2A121C'], [1, '#8A3420']), width, () => 1);
}

/** The butcher's table gives way in its middle. */
const fallingTable = s => ovenMouth(s, fire, () => {
  const { p } = s;
  tableLeg(p, [560, 640], [590, 1040], 44); tableLeg(p, [1080, 650], [1050, 1040], 44);
  tableLeg(p, [462, 700], [424, 1130], 66); tableLeg(p, [1160, 700], [1206, 1130], 66);
  p.group({ transform: 'translate(812 1000)' }, () => tongues(p, [[-90, 60, 480, -30], [8, 90, 640, 16], [110, 60, 430, 40]], [fire[0], fire[0], fire[1]]));
  sparks(p, [812, 820], 680, 170, ['#FFF6CC', '#FFE9A0', '#FFFFFF']);
  p.group({ transform: 'translate(388 566) rotate(35)' }, () => halfTable(p, 444));
  p.group({ transform: 'translate(1236 590) scale(-1 1) rotate(32)' }, () => halfTable(p, 420));
});

/** What the piano has stood on: a foot of driftwood, from its iron pin at [0, 0] down, 640 long. */
function driftwoodFoot(p) {
  const side = [[36, 92], [110, 134], [216, 128], [320, 86], [450, 66], [560, 76], [620, 88], [644, 70]], outline = [...side, ...side.map(([x, y]) => [x, -y]).reverse()], random = dice(8);
  p.path('M-70 -15H60V15H-70Z', p.linear(0, -15, 0, 15, [0, '#D8ECFF'], [0.4, '#5A6A9A'], [1, '#1A2450']));
  p.fill(outline, p.linear(0, -130, 0, 130, [0, '#6A4E58'], [0.4, '#B49484'], [0.75, '#8A7A94'], [1, '#E4F6FF']));
  p.inside(outline, () => {
    // The grain runs down it, as the sea has left it.
    for (let k = -9; k <= 9; k++) { const at = k / 9.5, wander = () => (random() - 0.5) * 9; p.brush([[20, at * 100 + wander()], ...side.slice(1).map(([x, y]) => [x, at * y + wander()])], k % 3 ? '#4E344C' : '#F4DCC4', 5 + random() * 6, undefined, { opacity: 0.65 }); }
    for (const [x, y, r] of [[300, 36, 17], [470, -26, 13]]) for (const [k, tone] of [[1, '#4A3044'], [0.6, '#A08078'], [0.28, '#2E1C34']]) p.ellipse(x, y, r * k * 1.6, r * k, tone);
    p.path('M500 -140H660V140H500Z', p.linear(500, 0, 650, 0, [0, '#101C54', 0], [1, '#101C54', 0.75]));
  });
  p.stroke(side.map(([x, y]) => [x, y - 3]), '#F4FDFF', 11, { opacity: 0.95 });
  p.fill(outline, 'none', { stroke: '#14205E', strokeWidth: 5, opacity: 0.6 });
}

/** The sea has salted it, and so the whole fire is blue. */
const saltedFoot = s => ovenMouth(s, blueFire, () => {
  const { p } = s;
  p.group({ transform: 'translate(810 1010)' }, () => {
    tongues(p, [[-230, 80, 620, -50], [-70, 90, 800, 30], [110, 80, 600, -20], [270, 70, 420, 40]], ['#FFFFFF', '#9CE4FF', '#4AA4FF']);
    tongues(p, [[-150, 50, 480, 20], [20, 60, 600, -20], [180, 50, 400, 20]], ['#FFFFFF', '#F4FDFF', '#9CE4FF']);
  });
  sparks(p, [810, 780], 640, 110, ['#FFFFFF', '#C8F4FF', '#FFE9A0']);
  p.group({ transform: 'translate(548 720) rotate(27)' }, () => driftwoodFoot(p));
});

/** The quay at midnight, out of focus: the fire in the hole where the café's window was, and the candles of all who wait. */
function waitingQuay(p) {
  const random = dice(6);
  p.path('M-60 -60H1680V1980H-60Z', p.linear(0, 100, 0, 1300, [0, '#2E2E66'], [0.5, '#7670A6'], [0.66, '#5A5690'], [1, '#16143C']));
  p.path('M-60 900H1680V1980H-60Z', p.linear(0, 900, 0, 1500, [0, '#4E4884'], [1, '#12102E']));
  p.path('M180 520H640V900H180Z', '#4A3056'); p.path('M214 600L300 580L330 640L390 566L470 620L520 560L606 590V860H214Z', p.radial(410, 760, 280, [0, '#FFFBE0'], [0.5, '#FFC860'], [1, '#E87838']));
  p.path('M200 930H640L760 1240H120Z', '#FFB45C', { opacity: 0.22 });
  for (let i = 0; i < 34; i++) { const x = 690 + random() * 860, y = 800 + random() * 110; p.path(`M${x - 26} ${y + 26}h52v130h-52Z`, '#2E2A5C', { opacity: 0.8 }); p.ellipse(x, y, 17, 22, i % 3 ? '#FFDC90' : '#FFF4C8'); }
}

/** Nobody says a word, and so one hears the gutter. All the quay hangs in its drop, upside down. */
function gutter(s) {
  const { p } = s, belly = [[810, 372, 'c'], [832, 480], [900, 610], [966, 730], [962, 850], [890, 930], [810, 948], [730, 930], [658, 850], [654, 730], [720, 610], [788, 480]];
  s.ground(() => p.group({ blur: 20 }, () => waitingQuay(p)));
  s.shine('flickers', 410, 720, 560, 460, '#FFB85C', 0.5);
  p.moves('swing', [810, 372], 2.8, () => {
    p.fill(belly, '#3A3674');
    p.inside(belly, () => {
      p.path('M600 360H1020V960H600Z', p.linear(0, 480, 0, 950, [0, '#8A88C4'], [0.28, '#2A2860'], [0.5, '#5A5698'], [0.62, '#A8A4D4'], [1, '#3E3C80']));
      // The window, with the fire in it, and the candles in their row.
      p.path('M812 668Q868 656 914 676L926 804Q872 786 816 792Z', '#FFB040', { blur: 12 }); p.path('M818 676Q868 664 908 682L918 794Q870 778 822 784Z', p.linear(0, 670, 0, 790, [0, '#FFFDE8'], [0.6, '#FFD874'], [1, '#F08A3C']));
      for (const [x, y, r] of [[784, 692, 9], [762, 704, 8], [744, 694, 8], [726, 712, 7], [708, 704, 6], [694, 724, 5], [772, 724, 7], [738, 732, 6]]) { p.ellipse(x, y, r * 2.2, r * 2.2, '#FFC870', { opacity: 0.35 }); p.ellipse(x, y, r * 0.8, r, '#FFF4C8'); }
      p.path('M640 640Q810 590 980 640', 'none', { stroke: '#1A1848', strokeWidth: 26, opacity: 0.55, blur: 6 });
      // Water is dark at its edge, and bright where it gathers the light.
      p.fill(belly, 'none', { stroke: '#12103A', strokeWidth: 54, opacity: 0.75, blur: 12 });
      p.path('M690 862Q810 960 936 856Q900 924 810 932Q730 926 690 862Z', '#FFE2A8', { opacity: 0.9, blur: 5 });
    });
    p.fill(belly, 'none', { stroke: '#D8DCFF', strokeWidth: 5, opacity: 0.8 });
    p.brush([[788, 520], [728, 640], [690, 740], [694, 810]], '#FFFFFF', 30, undefined, { opacity: 0.95 }); p.ellipse(712, 862, 10, 15, '#FFFFFF', { opacity: 0.9, transform: 'rotate(-30 712 862)' });
  });
  lip(p);
  s.sink('#0C0A28', 0.8);
}

/** The edge of the gutter from below, with smaller drops that aren't heavy enough yet. */
function lip(p) {
  const random = dice(15);
  p.path('M0 0H1620V330Q1200 392 810 392T0 340Z', p.linear(0, 0, 0, 392, [0, '#14122E'], [0.3, '#34305E'], [0.62, '#6A6498'], [0.8, '#2A2752'], [0.95, '#4A4478'], [1, '#C89A90']));
  p.path('M0 196Q810 262 1620 186', 'none', { stroke: '#B8B2E4', strokeWidth: 22, opacity: 0.4, blur: 8 });
  p.path('M0 92Q810 150 1620 84', 'none', { stroke: '#0E0C26', strokeWidth: 13, opacity: 0.7 }); p.path('M0 102Q810 160 1620 94', 'none', { stroke: '#8A84B8', strokeWidth: 5, opacity: 0.7 });
  for (let i = 0; i < 26; i++) { const x = random() * 1620, y = 20 + random() * 280, r = 16 + random() * 34; p.ellipse(x, y, r * 1.5, r * 0.6, i % 2 ? '#8A5A5A' : '#1E1C44', { opacity: 0.35, blur: 5 }); }
  p.path('M0 338Q400 392 810 392T1620 330', 'none', { stroke: '#FFCF94', strokeWidth: 9 });
  // Water has run down to where it falls.
  p.brush([[784, 230], [806, 310], [796, 378]], '#FFFFFF', 14, undefined, { opacity: 0.85 });
  for (const [x, r] of [[330, 24], [420, 15], [560, 30], [640, 13], [980, 17], [1070, 28], [1230, 20], [1310, 32]]) {
    const y = 392 - ((x - 810) / 810) ** 2 * 56;
    p.path(`M${x - r} ${y - 4}Q${x - r} ${y + r * 1.9} ${x} ${y + r * 2}Q${x + r} ${y + r * 1.9} ${x + r} ${y - 4}Z`, p.linear(x - r, 0, x + r, 0, [0, '#FFDCA0'], [0.4, '#6A68AC'], [1, '#D8DAFF'])); p.ellipse(x - r * 0.35, y + r * 0.9, r * 0.22, r * 0.4, '#FFFFFF');
  }
}

/** What the town's kettles are made of. */
const enamels = [['#C8443E', '#6A1E34', '#FF9A84'], ['#3E6FA4', '#1E3560', '#8CBCE0'], ['#F0E6DC', '#8A7A98', '#FFFFFF'], ['#C87A3E', '#5E2E30', '#FFD09A'], ['#3E8A6C', '#1A4448', '#9CE0B4'], ['#E8B040', '#8A4E30', '#FFEBA0'], ['#7A7694', '#34305A', '#D0CCE8'], ['#5A4A8A', '#2A2050', '#A898D8']].map(([base, dark, light]) => ({ base, dark, light }));

/** Every kettle that the town has, on the boil, before the boat that has come home. */
function kettles(s) {
  const { p } = s, random = dice(12);
  s.ground(() => {
    p.group({ transform: 'translate(0 -330)' }, () => harbourFog(p, 'empty'));
    p.path('M0 690H1620V1920H0Z', p.linear(0, 690, 0, 1500, [0, '#A8A4CC'], [0.3, '#7C78AC'], [1, '#3A3670']));
    for (const [y, w] of [[690, 9], [742, 3], [820, 4], [930, 5], [1080, 7], [1270, 9]]) p.path(`M0 ${y}H1620`, 'none', { stroke: y > 690 ? '#4E4A82' : '#E8E6F8', strokeWidth: w, opacity: 0.7 });
    for (let k = -7; k <= 7; k++) p.path(`M${810 + k * 110} 690L${810 + k * 300} 1400`, 'none', { stroke: '#4E4A82', strokeWidth: 4, opacity: 0.5 });
  });
  for (const [row, [y, size, count]] of [[752, 0.46, 10], [838, 0.62, 8], [956, 0.84, 6], [1116, 1.14, 5], [1330, 1.5, 4]].entries()) {
    const spouts = Array.from({ length: count }, (_, i) => {
      const x = 810 + (i - (count - 1) / 2 + (row % 2 ? 0.16 : -0.16)) * 270 * size + (random() - 0.5) * 26 * size, flip = random() < 0.3 ? -1 : 1, tall = 0.9 + random() * 0.3;
      p.group({ transform: `translate(${x.toFixed(0)} ${(y + random() * 20 * size).toFixed(0)}) scale(${flip} ${tall.toFixed(2)})` }, () => kettle(p, [0, 0], size, enamels[(i * 3 + row * 2) % enamels.length]));
      return [x + flip * 158 * size, y - 166 * size * tall, flip * 40];
    });
    p.moves(row % 2 ? 'drift_back' : 'drift', [810, y], 4 + row * 0.7, () => { for (const [x, top, lean] of spouts) p.group({ transform: `translate(${x.toFixed(0)} ${top.toFixed(0)}) scale(${(size * 1.1).toFixed(2)})` }, () => wisps(p, [0, 0], lean)); });
    p.ellipse(810, y - 60 * size, 900, 90 * size, '#D8D6F0', { opacity: +(0.2 - row * 0.04).toFixed(2), blur: 24 });
  }
  // All that rises together, and hides the harbour.
  for (const [way, seconds] of [[[420, 960], 6], [[700, 1230], 7.4]]) p.moves('waft', [way[0], 780], seconds, () => { for (const x of way) p.brush([[x, 800], [x - 50, 620], [x + 60, 430], [x - 30, 240], [x + 90, 30]], '#FFFFFF', 150, t => 0.25 + t * 0.75, { opacity: 0.3, blur: 22 }); });
  s.shine('breathes', 1180, 560, 560, 420, '#FFF0CC', 0.4);
  s.sink('#1E1C48', 0.8);
}

/** Words in plain capitals, `high` units high, from the point on; the next letter is `step` widths farther. */
export function lettering(p, words, [x, y], high, colour, width, { step = 1.42, ...options } = {}) {
  const size = high / 16;
  [...words].forEach((letter, i) => capitals[letter] && p.group({ transform: `translate(${(x + i * step * 10 * size).toFixed(1)} ${y}) scale(${size.toFixed(3)})` }, () =>
    p.path(capitals[letter], 'none', { stroke: colour, strokeWidth: +(width / size).toFixed(2), strokeLinecap: 'round', strokeLinejoin: 'round', ...options })));
}

/** Planks of a wreck between two heights, with what twenty years have left on them. */
function wreckedPlanks(p, [from, to], [left, right], step, random) {
  for (let y = from; y < to; y += step) {
    p.path(`M${left} ${y}H${right}V${y + step}H${left}Z`, p.linear(0, y, 0, y + step, [0, '#8A7E9C'], [0.08, '#5E5070'], [0.8, '#4A3C5C'], [1, '#1E1630']));
    for (let k = 0; k < 5; k++) { const v = y + step * (0.2 + random() * 0.6), x = left + random() * (right - left); p.brush([[x, v], [x + 120, v + random() * 8 - 4], [x + 240 + random() * 160, v]], random() < 0.5 ? '#2A2038' : '#8A7C9C', 4 + random() * 4, undefined, { opacity: 0.55 }); }
  }
}

/** Weed that hangs down from a line, in strands as long as `long`. */
function hangingWeed(p, [from, to], y, long, random) {
  for (let x = from; x < to; x += long * 0.06) { const v = y + random() * long * 0.5, l = long * (0.45 + random() * 0.7); p.brush([[x, v], [x + l * 0.06, v + l * 0.5], [x + (random() - 0.4) * l * 0.16, v + l]], ['#2A5A54', '#1E3E48', '#4A7A68'][Math.floor(random() * 3)], long * 0.15, undefined, { opacity: 0.95 }); }
}

/** The stern of the Constance from behind, as somebody sees it who has only a night to see it by. */
function hulk(p, random) {
  const stern = [[520, 520, 'c'], [660, 486], [810, 474], [960, 486], [1100, 520, 'c'], [1076, 700], [1010, 930, 'c'], [610, 930, 'c'], [544, 700]];
  // What is left of her side: ribs, and planks that have come off them.
  p.fill([[1090, 530, 'c'], [1190, 556, 'c'], [1180, 930, 'c'], [1030, 930, 'c']], '#1C1638');
  for (const [x, top, lean] of [[1130, 470, 16], [1176, 520, 26], [1226, 600, 34]]) { p.brush([[x, 930], [x + 6, 720], [x + lean, top]], '#2A2146', 30, t => 1 - t * 0.4); p.brush([[x - 8, 930], [x - 3, 720], [x + lean - 7, top + 6]], '#A8A0CC', 6, t => 1 - t * 0.4, { opacity: 0.7 }); }
  for (const [y, to] of [[566, 1262], [640, 1216], [716, 1290]]) { p.fill([[1080, y, 'c'], [to, y + 14, 'c'], [to - 18, y + 30, 'c'], [to + 10, y + 46, 'c'], [1080, y + 44, 'c']], '#3E3458'); p.path(`M1080 ${y}L${to} ${y + 14}`, 'none', { stroke: '#B0A8D0', strokeWidth: 5, opacity: 0.7 }); }
  p.fill(stern, '#3A2E50');
  p.inside(stern, () => {
    wreckedPlanks(p, [470, 930], [500, 1120], 56, random);
    // There's something white on it.
    p.path('M600 536H1020V612H606Z', '#1C2850'); lettering(p, 'CONSTANCE', [640, 556], 36, '#F4F2FF', 9, { step: 1.6, opacity: 0.8, blur: 5 });
    // Weed hangs down from where the sea stands on other days.
    hangingWeed(p, [530, 1106], 640, 130, random);
    p.path('M500 460H1120V960H500Z', p.linear(520, 480, 1060, 930, [0, '#D8D4F4', 0.34], [0.35, '#3A3468', 0.1], [1, '#0C0A28', 0.7]));
  });
  p.brush([[508, 522], [660, 484], [810, 470], [960, 484], [1112, 522]], '#1E1836', 40, () => 1); p.brush([[510, 512], [660, 474], [810, 460], [960, 474], [1110, 512]], '#E4DCF4', 13, () => 1, { opacity: 0.85 });
  for (const [x, y, h] of [[560, 500, 70], [700, 470, 44], [1010, 490, 84]]) { p.path(`M${x} ${y}v${-h}l12 -10l10 14v${h}Z`, '#2A2146'); p.path(`M${x + 3} ${y}v${-h + 4}`, 'none', { stroke: '#C8C0E0', strokeWidth: 4 }); }
}

/** At low water the stern of the Constance looks out of the sea, far out on her bank. */
function sternOnBank(s) {
  const { p } = s, random = dice(27);
  s.ground(() => {
    p.path('M0 0H1620V1920H0Z', p.linear(0, 0, 0, 820, [0, '#1E1F4E'], [0.55, '#5A5A94'], [1, '#B0AED6']));
    p.glow(980, 420, 620, 420, '#F4EEFF', 0.4);
    p.group({ blur: 22 }, () => { for (const [x, y, w, h] of [[300, 330, 420, 40], [1240, 250, 460, 46], [760, 560, 560, 44], [1330, 640, 380, 40]]) p.ellipse(x, y, w, h, '#D8D6F0', { opacity: 0.3 }); });
    p.path('M0 800H1620V1920H0Z', p.linear(0, 800, 0, 1500, [0, '#A4A2CE'], [0.18, '#5E5E9C'], [0.6, '#26285E'], [1, '#0C0E30']));
    glints(p, [820, 1500], 60, ['#E4E2F8', '#3A3C7C', '#B8B6E0'], 5);
  });
  // The bank only just shows.
  p.brush([[230, 884], [520, 868], [860, 862], [1180, 872], [1420, 888]], '#57548E', 64); p.brush([[250, 876], [520, 860], [860, 854], [1180, 864], [1400, 880]], p.linear(0, 836, 0, 890, [0, '#E0D8EA'], [1, '#9088B4']), 46);
  p.fill([[560, 880, 'c'], [1100, 880, 'c'], [1060, 980], [990, 1080], [800, 1120], [640, 1070], [590, 980]], '#12123A', { opacity: 0.6, blur: 14 });
  p.inside('M0 0H1620V872Q1400 880 1240 874T1000 880T760 876T520 880T0 874Z', () => p.group({ transform: 'translate(20 130) rotate(-9 810 880)' }, () => hulk(p, random)));
  p.moves('drift', [810, 890], 5, () => { for (const [x, y, w] of [[590, 880, 260], [850, 884, 420], [1110, 878, 240], [700, 908, 280], [980, 926, 220], [800, 952, 160]]) p.brush([[x - w / 2, y], [x, y - 5], [x + w / 2, y + 2]], '#F4F2FF', 10, undefined, { opacity: 0.75 }); });
  p.group({ blur: 24 }, () => { for (const [x, y, w] of [[330, 800, 330], [1330, 830, 360]]) p.ellipse(x, y, w, 30, '#D8D6F0', { opacity: 0.5 }); });
  bow(p);
  s.sink('#0A0C2C', 0.7);
}

/** The bow of the green boat, from within. */
function bow(p) {
  const rail = side => [[810, 1130], [810 + side * 170, 1196], [810 + side * 420, 1350], [810 + side * 690, 1600]];
  p.fill([[810, 1130, 'c'], ...rail(1).slice(1), [1500, 1940, 'c'], [120, 1940, 'c'], ...rail(-1).slice(1).reverse()], p.linear(0, 1130, 0, 1600, [0, '#6A4452'], [0.4, '#3E2A48'], [1, '#140E28']));
  for (const k of [80, 170, 270]) for (const side of [-1, 1]) { p.stroke(rail(side).map(([x, y]) => [810 + (x - 810) * 0.8, y + k]), '#1E142E', 8, { opacity: 0.7 }); p.stroke(rail(side).map(([x, y]) => [810 + (x - 810) * 0.8, y + k + 8]), '#A8707A', 3, { opacity: 0.5 }); }
  for (const side of [-1, 1]) { p.brush(rail(side), '#123A3C', 64, t => 0.6 + t * 0.4); p.brush(rail(side).map(([x, y]) => [x, y - 8]), '#3F8A6A', 44, t => 0.6 + t * 0.4); p.brush(rail(side).map(([x, y]) => [x - 4, y - 20]), '#C4F0D0', 9, t => 0.6 + t * 0.4, { opacity: 0.9 }); }
  p.fill([[810, 1086, 'c'], [852, 1130], [900, 1196, 'c'], [810, 1172], [720, 1196, 'c'], [768, 1130]], p.linear(730, 0, 890, 0, [0, '#F0C08A'], [0.5, '#A8704C'], [1, '#4A2C3C']));
  p.ellipse(810, 1146, 15, 11, '#2A1A30'); p.ellipse(806, 1142, 9, 6, '#E4E0F4');
}

/** The board with her name, in white that is still wet. */
function nameBoard(p, random) {
  const board = 'M262 372H1358V850H262Z', white = '#FFFCF2';
  p.path(board, '#0C0A24', { opacity: 0.65, blur: 16, transform: 'translate(14 26)' });
  p.path(board, p.linear(262, 372, 1300, 850, [0, '#4A74AC'], [0.4, '#2C4C86'], [1, '#152450'])); p.path(board, 'none', { stroke: '#D89C4C', strokeWidth: 20 }); p.path('M254 364H1366', 'none', { stroke: '#FFE6AC', strokeWidth: 6 });
  for (let i = 0; i < 34; i++) { const x = 280 + random() * 860, y = 396 + random() * 430; p.brush([[x, y], [x + 60, y + random() * 6], [x + 110 + random() * 90, y]], i % 2 ? '#8AB0DC' : '#101C44', 4, undefined, { opacity: 0.3 }); }
  // Four fingers have gone through it.
  for (const [x, y, long, width] of [[936, 576, 70, 27], [972, 584, 98, 31], [1010, 582, 88, 30], [1046, 572, 60, 25]]) for (const [k, w, opacity] of [[0, 1, 0.6], [-6, 0.3, 0.8], [6, 0.2, 0.7]]) p.brush([[x + k, y - 40], [x + k + 8, y + long * 0.4], [x + k + 34, y + long]], white, width * w, t => 1 - t * 0.55, { opacity });
  for (const [words, [x, y], high, width, step] of [['CONSTANCE', [340, 456], 134, 23, 1.292], ['SALTMERE', [480, 694], 86, 15, 1.56]]) for (const [dx, dy, tone, w, opacity] of [[7, 12, '#0A1030', 2, 0.5], [2, 3, '#A8AED8', 2, 1], [-1, -2, white, -4, 1]]) lettering(p, words, [x + dx, y + dy], high, tone, width + w, { step, opacity });
  // Where there was too much of it, it runs.
  for (const [x, y, long] of [[390, 588, 58], [1262, 590, 44], [664, 590, 34]]) { p.brush([[x, y - 10], [x + 1, y + long * 0.5], [x, y + long]], white, 10, t => 0.6 + t * 0.4); p.ellipse(x, y + long, 7, 9, white); }
}

/** What is on the stern of the Constance, from as near as the boat has come. */
function wetName(s) {
  const { p } = s, random = dice(44);
  s.ground(() => {
    p.path('M0 0H1620V400H0Z', p.linear(0, 0, 0, 300, [0, '#3A3A74'], [1, '#A8A6D0']));
    p.group({ transform: 'rotate(-4 810 620)' }, () => {
      wreckedPlanks(p, [190, 1340], [-100, 1720], 128, random);
      p.path('M-100 190H1720V1340H-100Z', p.linear(100, 190, 1300, 1340, [0, '#DCD8F8', 0.34], [0.4, '#3A3468', 0.1], [1, '#0C0A28', 0.5]));
      p.path('M-100 150H1720V216H-100Z', p.linear(0, 150, 0, 216, [0, '#F4EEFF'], [0.2, '#A89CC0'], [1, '#2A2146'])); p.path('M-100 216H1720V262H-100Z', '#120E2A', { opacity: 0.5, blur: 8 });
      for (const x of [330, 640, 980, 1300]) for (const y of [288, 930]) { p.ellipse(x, y, 15, 15, '#1A1430'); p.ellipse(x - 4, y - 5, 8, 7, '#C88A74'); p.brush([[x, y + 12], [x + 4, y + 60], [x - 2, y + 120]], '#9A5A50', 13, t => 1 - t, { opacity: 0.5 }); }
      hangingWeed(p, [-60, 1700], 900, 190, random);
      p.group({ transform: 'translate(65 40) scale(0.92)' }, () => nameBoard(p, random));
    });
    p.path('M0 1170Q400 1150 810 1168T1620 1150V1920H0Z', p.linear(0, 1150, 0, 1500, [0, '#8A88C0'], [0.1, '#3E3E78'], [1, '#0C0E30']));
    glints(p, [1172, 1500], 30, ['#E4E2F8', '#B8B6E0', '#3A3C7C'], 9);
  });
  for (const [x, y, r, seconds] of [[398, 500, 42, 3.4], [1176, 436, 34, 4.3]]) p.moves('dazzle', [x, y], seconds, () => p.path(`M${x} ${y - r}Q${x} ${y} ${x + r} ${y}Q${x} ${y} ${x} ${y + r}Q${x} ${y} ${x - r} ${y}Q${x} ${y} ${x} ${y - r}Z`, '#FFFFFF'));
  s.sink('#0A0A26', 0.8);
}

/** A pane in [x, y, wide, high] that is steamed up, before closed shutters. */
function steamedPane(p, [x, y, w, h], random) {
  const glass = `M${x} ${y}h${w}v${h}h${-w}Z`;
  p.path(glass, '#2A1A38');
  p.inside(glass, () => {
    // Shutters, with a little light between their slats.
    for (let v = y - 20; v < y + h; v += 46) { p.path(`M${x} ${v}h${w}v34h${-w}Z`, p.linear(0, v, 0, v + 34, [0, '#8A5A5C'], [1, '#4A2C44'])); p.path(`M${x} ${v + 40}h${w}`, 'none', { stroke: '#FFB45C', strokeWidth: 5, opacity: 0.75 }); }
    p.path(glass, p.linear(x, y, x + w * 0.6, y + h, [0, '#C8C8EC', 0.62], [0.5, '#8A88B8', 0.5], [1, '#5A588E', 0.62]));
    // Drops have run down through the steam.
    for (let i = 0; i < 13; i++) { const u = x + random() * w, v = y + random() * h * 0.5, long = 60 + random() * 230; p.brush([[u, v], [u + 5, v + long * 0.5], [u - 2, v + long]], '#3A2A4C', 7 + random() * 5, t => 0.4 + t * 0.6, { opacity: 0.5 }); p.ellipse(u - 2, v + long, 7, 10, '#E8E8FF', { opacity: 0.9 }); }
    for (let i = 0; i < 60; i++) p.ellipse(x + random() * w, y + random() * h, 2 + random() * 4, 2 + random() * 5, '#F0F0FF', { opacity: 0.5 });
  });
  p.path(glass, 'none', { stroke: '#0C2430', strokeWidth: 14 }); p.path(`M${x} ${y + h + 6}h${w}`, 'none', { stroke: '#8AD0BC', strokeWidth: 6, opacity: 0.8 });
}

/** The café's window from the quay: its shutters are closed behind the glass, it's steamed up, and it says what there is. */
function gildedWindow(s) {
  const { p } = s, random = dice(61), panes = [[316, 216, 480, 540], [824, 216, 480, 540], [316, 784, 480, 340], [824, 784, 480, 340]];
  s.ground(() => {
    p.path('M0 0H1620V1920H0Z', '#3A2444');
    bricks(p, 131, ['#5A3450', '#643A54', '#4E2E4C', '#6E4258'], random);
    // The awning has been rolled up for the night.
    p.path('M150 40H1470V150H150Z', p.linear(0, 40, 0, 150, [0, '#F0D8C8'], [0.3, '#C8A4A4'], [1, '#5A3A54'])); for (let x = 160; x < 1460; x += 130) p.path(`M${x} 40h64v110h-64Z`, p.linear(0, 40, 0, 150, [0, '#E06A5E'], [0.4, '#A83A4A'], [1, '#4A1C3A']));
    p.path('M150 150H1470V190H150Z', '#140C26', { opacity: 0.5, blur: 9 });
  });
  p.path('M262 164H1358V1180H262Z', p.linear(0, 150, 0, 1190, [0, '#3E8A7C'], [0.5, '#1F5A58'], [1, '#123A44'])); p.path('M262 160H1358', 'none', { stroke: '#B4E8D4', strokeWidth: 8 });
  for (const pane of panes) steamedPane(p, pane, random);
  // Four hundred candles, behind us.
  for (const [i, seconds] of [4.1, 5.3].entries()) p.moves(['drift', 'drift_back'][i], [810, 600], seconds, () => { for (let k = 0; k < 17; k++) { const pane = panes[k % 4], x = pane[0] + 30 + random() * (pane[2] - 60), y = pane[1] + pane[3] * (0.62 + random() * 0.3); p.glow(x, y, 42, 46, '#FFD890', 0.55); p.ellipse(x, y, 5, 9, '#FFF8DC', { opacity: 0.85 }); } });
  for (const [words, from, high, width, step] of [['CA', [376, 352], 262, 38, 1.3], ['KE', [888, 352], 262, 38, 1.3], ['AND S', [352, 886], 112, 17, 1.29], ['O ON', [888, 886], 112, 17, 1.42]])
    for (const [dx, dy, tone, w] of [[9, 13, '#1E1030', 4], [0, 0, '#6A3A22', 7], [-2, -3, '#F2BE50', -4], [-5, -7, '#FFF0B4', -width * 0.68]]) lettering(p, words, [from[0] + dx, from[1] + dy], high, tone, width + w, { step, opacity: dx === 9 ? 0.5 : 1 });
  p.path('M230 1180H1390V1232H230Z', p.linear(0, 1180, 0, 1232, [0, '#9ADCC8'], [0.2, '#2F7A70'], [1, '#123A44']));
  s.shine('flickers', 810, 1040, 760, 330, '#FFC878', 0.34);
  s.sink('#140C28', 0.8);
}

/** A box of matches that lies on its back, with its lighthouse to us; the point is its middle. */
function matchbox(p, [x, y], size) {
  p.group({ transform: `translate(${x} ${y}) scale(${size})` }, () => {
    p.path('M-180 -70H190V104H-170Z', '#080518', { opacity: 0.7, blur: 12 });
    p.path('M-170 -86H170L182 84H-182Z', p.linear(-180, -86, 180, 84, [0, '#FFE0A0'], [0.5, '#F0A848'], [1, '#B8602E'])); p.path('M-182 84H182V116H-182Z', p.linear(0, 84, 0, 116, [0, '#6A2E3E'], [1, '#32162A'])); p.path('M-170 100H170', 'none', { stroke: '#B87A84', strokeWidth: 12, strokeDasharray: '3 7', opacity: 0.7 });
    const label = 'M-138 -64H138L148 62H-148Z';
    p.path(label, '#F6C67A'); p.inside(label, () => {
      p.path('M4 -44L-150 -62V-14ZM4 -44L150 -62V-14Z', '#FFF4D0', { opacity: 0.9 }); p.path('M-150 26Q-90 -4 -30 22T80 14T150 22V70H-150Z', '#2E8088'); p.path('M-130 46Q-90 30 -40 46T60 40T130 42', 'none', { stroke: '#9AE0D4', strokeWidth: 6, strokeLinecap: 'round' });
      p.path('M-12 -40H20L28 26H-20Z', '#FFF8EC'); p.path('M-15 -16H23L25 2H-17Z', '#C8434A'); p.path('M-18 -38L4 -62L26 -38Z', '#7A2A3A');
    });
    p.path(label, 'none', { stroke: '#7A2A3A', strokeWidth: 7, strokeLinejoin: 'round' }); p.path('M-168 -84H168', 'none', { stroke: '#FFF6D8', strokeWidth: 6 });
  });
}

/** The tower's stairs in the dark, which feet have worn in their middle; on one step lies a box of matches. */
function squaredToTheEdge(s) {
  const { p } = s, random = dice(62), worn = (y, deep) => `M-20 ${y}Q810 ${y + deep * 2} 1640 ${y}`;
  const steps = [[-40, 40, 8], [120, 210, 12], [350, 470, 18], [680, 968, 30]];                          // where each tread begins and ends, and how far it's worn
  s.ground(() => {
    p.path('M0 0H1620V1920H0Z', '#14122E');
    for (const [top, front, deep] of steps) {
      const high = (front - top) * 1.4;
      p.path(`${worn(front, deep)}V${front + high + 80}H-20Z`, p.linear(0, front, 0, front + high, [0, '#4A4678'], [0.2, '#34305E'], [1, '#161434']));
      p.path(`${worn(top, deep * 0.6)}V${front}Q810 ${front + deep * 2} -20 ${front}Z`, p.linear(0, top, 0, front + deep, [0, '#2A2856'], [0.4, '#5A5690'], [1, '#8480B8']));
      p.path(worn(front, deep), 'none', { stroke: '#C0BCE8', strokeWidth: 4 + deep * 0.2 });
      for (let i = 0; i < 60; i++) { const x = random() * 1620, y = top + random() * (front - top + high), r = 1 + random() * deep * 0.22; p.ellipse(x, y + deep * 0.5, r * 1.7, r, i % 2 ? '#A8A4D4' : '#1A1838', { opacity: 0.45 }); }
      for (let i = 0; i < 3; i++) { const x = 200 + random() * 1200, long = (front - top) * 0.7; p.brush([[x, front + deep], [x + 14, front + deep + long * 0.4], [x - 8, front + deep + long]], '#141230', 3 + deep * 0.14, t => 1 - t); }
    }
  });
  // Light comes in at a slit, and falls on nothing else.
  p.path('M-20 100L-20 420L1180 1110L1370 1000Z', p.linear(0, 200, 1250, 1000, [0, '#D4DCFF', 0.36], [1, '#D4DCFF', 0.1]), { blur: 26, 'data-light': 'breathes' });
  p.glow(800, 880, 460, 210, '#E4E0FF', 0.35);
  matchbox(p, [800, 846], 1.42);
  s.dim([800, 860], 1050, '#080618', 0.88);
  s.sink('#0A0820', 0.85);
}

export const ovenlight = {
  // He'd left it on sixty-two, squared to the edge.
  'stairs/squared': { draw: squaredToTheEdge },
  // They took her a month.
  'cafe/gilded': { draw: gildedWindow },
  // The butcher's table falls in on itself.
  'oven/falls': { draw: fallingTable },
  // For the length of a breath the whole fire is blue.
  'oven/salted': { draw: saltedFoot },
  // There's the drip from the gutters.
  'quay/gutter': { draw: gutter },
  // You'd never have thought a town had so many.
  'crowd/dozens': { draw: kettles },
  // At low water there's a yard of it sticking out.
  'signal/stern': { draw: sternOnBank },
  // Somebody has painted it. All the letters, very neatly.
  'signal/name': { draw: wetName },
};

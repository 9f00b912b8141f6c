// The window by the Listener's bed, and what two sheets are good for.
import { box, dice, sample } from '../curve.js';
import { heaps } from './glasstrees.js';

const linen = { edge: '#3A3C78', shade: '#7C84C0', base: '#B4BCE8', light: '#EEF2FF' };

/** A curve beside another one, by so many units to its left; it wanders a little. */
const beside = (points, away, wander = 0, random) => sample(points, points.length * 2 + 3).map(([x, y], i, all) => {
  const [a, b] = [all[Math.max(0, i - 1)], all[Math.min(all.length - 1, i + 1)]], long = Math.hypot(b[0] - a[0], b[1] - a[1]), k = away + (random ? (random() - 0.5) * wander : 0);
  return [x + (b[1] - a[1]) / long * k, y - (b[0] - a[0]) / long * k];
});

/** A sheet that somebody has twisted, along a curve. Its folds run round it. */
function twisted(p, points, width, seed = 1) {
  const random = dice(seed), even = () => 1;
  p.brush(beside(points, -width * 0.12), '#1A1840', width * 1.16, even, { opacity: 0.4 });
  p.brush(points, linen.edge, width * 1.07, even);
  p.brush(points, linen.base, width, even);
  for (const side of [-0.37, 0.37]) p.brush(beside(points, side * width), linen.shade, width * 0.26, even);
  p.brush(points, linen.light, width * 0.34, even, { opacity: 0.8 });
  for (const away of [-0.3, -0.08, 0.13, 0.34]) {
    const fold = beside(points, away * width, width * 0.08, random);
    p.brush(fold, linen.edge, width * 0.07, undefined, { opacity: 0.55 });
    p.brush(fold.map(([x, y]) => [x + 1, y - width * 0.06]), '#FFFFFF', width * 0.05, undefined, { opacity: 0.7 });
  }
}

/** Where a sheet ends: a corner with its hem. */
function corner(p, points, folds) {
  p.fill(points.map(([x, y, c]) => [x + 8, y + 12, c]), '#1A1840', { opacity: 0.5 });
  p.fill(points, p.linear(points[0][0], points[0][1], points[2][0], points[2][1], [0, linen.light], [0.5, linen.base], [1, linen.shade]));
  for (const f of folds) { p.brush(f, linen.edge, 15, undefined, { opacity: 0.5 }); p.brush(f.map(([x, y]) => [x - 12, y]), '#FFFFFF', 12, undefined, { opacity: 0.6 }); }
}

/** The open window: behind it lies the road, with the moon on it. Towards four the moon is low, and there's a first light. */
function casement(p, isFour) {
  const random = dice(11), [x, y] = isFour ? [560, 520] : [1010, 330];
  p.path('M0 0H1620V1920H0Z', '#2A2350');
  for (let u = -20; u < 1620; u += 150) {
    p.path(box(u, 0, 144, 1920), p.linear(u, 0, u + 144, 0, [0, '#7A6EA0'], [0.1, '#564B7C'], [0.9, '#463B6A'], [1, '#2A2248']));
    for (let k = 0; k < 4; k++) { const a = u + 22 + random() * 100; p.brush([[a, -20], [a + random() * 16 - 8, 600], [a + random() * 10, 1300]], '#2E2650', 6, undefined, { opacity: 0.5 }); }
  }
  p.path(box(300, 90, 1020, 860), '#1C163C'); p.path(box(322, 112, 976, 838), '#8A7EB4');
  p.inside(box(356, 146, 908, 790), () => {
    p.path(box(340, 130, 940, 820), isFour ? p.linear(0, 146, 0, 720, [0, '#2C3A80'], [0.5, '#6A7CC0'], [0.82, '#D8B4C8'], [1, '#FFDCC0']) : p.linear(0, 146, 0, 720, [0, '#151A52'], [0.6, '#3C50A4'], [1, '#8CA4DC']));
    for (let i = 0; i < (isFour ? 12 : 60); i++) p.ellipse(+(356 + random() * 908).toFixed(0), +(150 + random() * 400).toFixed(0), 2.8, 2.8, '#FFFFFF', { opacity: +(0.4 + random() * 0.6).toFixed(2) });
    heaps(p, [[520, 430, 420], [1200, 520, 380]], isFour ? ['#FFDCD0', '#C0A0C8', '#7C80BC'] : ['#A8B8EC', '#6C80C4', '#4C5CA8'], { opacity: 0.55 });
    p.glow(x, y, 420, 420, '#DCE6FF', isFour ? 0.5 : 0.75); p.ellipse(x, y, 84, 84, p.radial(x - 24, y - 26, 130, [0, '#FFFDF0'], [1, '#F0DCCC']));
    for (const [u, v, r] of [[-26, -18, 16], [24, 20, 21], [26, -30, 9]]) p.ellipse(x + u, y + v, r, r, '#E8D6CC');
    const [far, middle, near] = isFour ? ['#8C94CC', '#6E80B4', '#4C6694'] : ['#5A74B8', '#40609C', '#2C4A80'];
    p.path('M340 640C560 560 760 620 960 600S1200 560 1290 590V960H340Z', far);
    p.path('M340 720C520 660 700 690 900 650S1180 640 1290 680V960H340Z', middle);
    p.path('M340 800C560 720 800 780 1000 740S1220 730 1290 760V960H340Z', near);
    // It goes over all the hills.
    const road = [[770, 960, 'c'], [850, 850], [1000, 780], [880, 724], [850, 690], [930, 650], [962, 600, 'c'], [972, 600, 'c'], [950, 656], [884, 692], [930, 722], [1070, 784], [990, 870], [1010, 960, 'c']];
    p.fill(road.map(([u, v, c]) => [u - 8, v + 8, c]), '#1C2C60', { opacity: 0.5 });
    p.fill(road, p.linear(0, 600, 0, 960, [0, '#FFFFFF'], [0.4, isFour ? '#F4DCDC' : '#E6ECFF'], [1, isFour ? '#B4A8CC' : '#A4B4EC']));
    p.glow(930, 760, 330, 160, '#E6EEFF', 0.4);
    for (const [u, v, r] of [[420, 790, 50], [480, 776, 40], [560, 752, 46], [1190, 730, 44], [1240, 740, 54], [680, 742, 30]]) for (const [tone, k, rise] of [['#1E3A6C', 1, 0], ['#35588C', 0.7, 0.3], ['#7C9CD0', 0.36, 0.6]]) p.ellipse(u - r * rise * 0.3, v - r * rise, r * k, r * k * 0.86, tone);
  });
  // Its frame, with a wing that stands open.
  p.path('M322 112H1298V950H322ZM356 146V936H1264V146Z', p.linear(322, 0, 1298, 0, [0, '#6E629A'], [0.5, '#9A8EC4'], [1, '#584C80']), { fillRule: 'evenodd' });
  p.path('M356 936V146H1264', 'none', { stroke: '#2A2248', strokeWidth: 9 }); p.path('M330 120H1290', 'none', { stroke: '#D4CAF0', strokeWidth: 5 });
  p.path('M1264 150L1400 60V1010L1264 934ZM1286 178V900L1378 950V118Z', p.linear(1264, 0, 1400, 0, [0, '#584C80'], [1, '#A89CD0']), { fillRule: 'evenodd' });
  p.path('M1286 178L1378 118V950L1286 900Z', '#B4C8FF', { opacity: 0.3 }); p.path('M1286 540L1378 534', 'none', { stroke: '#8A7EB4', strokeWidth: 14 });
  p.path('M230 936H1390L1440 1020H180Z', p.linear(0, 936, 0, 1020, [0, '#C8BEE6'], [1, '#8478AE'])); p.path(box(180, 1020, 1260, 50), p.linear(0, 1020, 0, 1070, [0, '#6A5E92'], [1, '#30284E']));
  p.path('M0 1070H1620V1180H0Z', p.linear(0, 1070, 0, 1180, [0, '#0E0A26', 0.6], [1, '#0E0A26', 0]));
}

/** Two sheets, and a knot that would hold a dean. */
function knot(p) {
  const [x, y] = [810, 930], width = 92, left = ([u, v, c]) => [x + u, y + v, c], right = ([u, v, c]) => [x - u, y + v, c];
  // One comes in from the left, goes round the other, and ends on the left; so does the other, from the right.
  const sheet = [[-650, 1040], [-600, 440], [-520, 210], [-390, 60], [-250, -36], [-130, -44], [0, -86], [120, -134], [210, -112], [252, 0], [210, 112], [120, 134], [0, 86], [-130, 44], [-230, 70], [-300, 160]];
  const end = [[-336, 130, 'c'], [-346, 250], [-400, 370, 'c'], [-216, 410, 'c'], [-204, 270], [-232, 130, 'c']], folds = [[[-300, 150], [-304, 270], [-340, 380]], [[-254, 150], [-246, 280], [-262, 394]]];
  p.ellipse(x, y + 128, 460, 34, '#1A1840', { opacity: 0.5, blur: 10 });
  for (const [side, seed] of [[left, 3], [right, 4]]) {
    corner(p, end.map(side), folds.map(f => f.map(side)));
    twisted(p, sheet.map(side), width, seed);
  }
  p.inside(`M${x + 126} ${y - 240}h260v480h-260Z`, () => twisted(p, sheet.map(left), width, 3));
}

/** A long soft fold in a sheet that lies flat. */
function fold(p, points, width) {
  p.brush(points, linen.shade, width, undefined, { opacity: 0.6, blur: 5 });
  p.brush(points.map(([x, y]) => [x - width * 0.2, y - width * 0.6]), '#FFFFFF', width * 0.7, undefined, { opacity: 0.85, blur: 3 });
}

/** It has an ear at each corner. */
function pillow(p) {
  const outline = [[210, 846, 'c'], [400, 806], [620, 812], [770, 834, 'c'], [782, 940], [800, 1060, 'c'], [610, 1104], [380, 1110], [176, 1084, 'c'], [206, 960]];
  p.fill(outline.map(([x, y, c]) => [x + 18, y + 34, c]), '#4A4C8C', { opacity: 0.45, blur: 10 });
  p.fill(outline, p.radial(430, 890, 520, [0, '#FFFFFF'], [0.45, '#ECEAFA'], [1, '#959DD8']));
  p.inside(outline, () => {
    p.ellipse(500, 950, 190, 76, '#A8AEE2', { opacity: 0.55, blur: 16 }); p.ellipse(500, 900, 170, 40, '#FFFFFF', { opacity: 0.7, blur: 12 });
    for (const [points, width] of [[[[220, 856], [300, 890], [380, 900]], 20], [[[760, 846], [690, 880], [630, 890]], 20], [[[190, 1076], [280, 1040], [370, 1030]], 22], [[[790, 1052], [700, 1020], [630, 1016]], 22]]) fold(p, points, width);
  });
  p.fill(outline, 'none', { stroke: '#FFFFFF', strokeWidth: 5, opacity: 0.8 });
}

/** The bed below the window, with one sheet on it again. */
function madeBed(p) {
  const top = [[-60, 900, 'c'], [500, 880], [1100, 880], [1680, 900, 'c'], [1700, 1310, 'c'], [1100, 1336], [500, 1336], [-80, 1310, 'c']];
  p.path('M0 834H1620V900H0Z', '#1C163C');
  p.fill(top, p.linear(600, 880, 900, 1330, [0, '#FFF2EE'], [0.35, '#E4E2F8'], [1, '#A2AAE0']));
  p.inside(top, () => {
    p.fill([[330, 860, 'c'], [1220, 860, 'c'], [1010, 1340, 'c'], [60, 1340, 'c']], '#FFE6DC', { opacity: 0.5, blur: 16 });
    for (const [points, width] of [[[[560, 1120], [760, 1170], [980, 1150], [1240, 1200]], 30], [[[100, 1240], [340, 1200], [620, 1240], [860, 1220]], 34], [[[760, 1010], [960, 1040], [1180, 1010]], 22], [[[900, 1270], [1100, 1250], [1380, 1290]], 30], [[[640, 930], [820, 950], [1060, 930]], 16]]) fold(p, points, width);
  });
  // It's tucked in, at the side that one sees.
  p.path('M0 1310H1620V1920H0Z', p.linear(0, 1310, 0, 1700, [0, '#A8AEE0'], [0.5, '#4E5292'], [1, '#1C183C']));
  for (const [x, lean] of [[130, 20], [330, -14], [470, 30], [690, -20], [860, 18], [1010, -26], [1200, 16], [1390, -12], [1530, 24]]) p.brush([[x, 1322], [x + lean, 1440], [x + lean * 0.4, 1640]], linen.edge, 34, undefined, { opacity: 0.4, blur: 4 });
  p.stroke([[-20, 1312], [500, 1336], [1100, 1336], [1640, 1312]], '#FFFFFF', 8, { opacity: 0.8 });
  p.group({ transform: 'translate(140 0)' }, () => pillow(p));
}

export const linens = {
  // Towards four you untie the sheets, and put one of them back on.
  'orchard/untied': { draw(s) {
    const { p } = s;
    s.ground(() => p.group({ transform: 'translate(0 -236)' }, () => casement(p, true)));
    madeBed(p);
    // The other one still thinks that it's a rope.
    twisted(p, [[1070, 1960], [1050, 1460], [1060, 1330], [1030, 1230], [1050, 1110], [1160, 1060], [1300, 1080], [1420, 990], [1560, 930], [1720, 940]], 108, 6);
    s.shine('breathes', 620, 700, 620, 420, '#FFE0D0', 0.3);
    s.sink('#100A24', 0.8);
  } },

  // The knot's a good one. There's the window. There's the road.
  'orchard/knot': { draw(s) {
    s.ground(() => casement(s.p));
    knot(s.p);
    s.shine('breathes', 810, 860, 420, 300, '#DCE6FF', 0.24);
    s.sink('#100A24', 0.8);
  } },
};

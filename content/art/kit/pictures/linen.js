// The window by the Listener's bed, and what two sheets are good for.
import { box, dice, sample } from '../curve.js';
import { drape, form } from '../form.js';
import { heaps } from './glasstrees.js';

/**
 * Paints two scenes of the same window and hands them out in one table, under their picture names.
 * In both, the window goes into the scene's ground, the sheets are painted over it, and a shine
 * and a sink come last. Painting order is depth here: what comes later covers what's there, so a
 * shadow is painted before the thing that throws it. Boards, stars and folds take their chance
 * from dice with set seeds, and the knot needs this, since it paints one of its sheets twice.
 */
const linen = '#C2C8EC';

/** A sheet that somebody has twisted, along a curve. Its folds wind round it. What it lies above has its shadow. */
function twisted(p, points, width, seed = 1, isAbove = true) {
  const random = dice(seed), even = () => 1, middle = sample(points, points.length * 9);
  // Gives a point beside the middle line, `side` widths away, at right angles to the line between
  // its neighbours. Where the curve runs to the right, a positive side lies above it, as y grows
  // downwards: 0.44 at width 92 is about 40 up.
  const beside = (i, side) => {
    // At either end one neighbour is missing, so the index is held inside the list. If both
    // neighbours coincide the length is 0, and the 1 keeps NaN out of the path.
    const [a, b] = [middle[Math.max(0, i - 1)], middle[Math.min(middle.length - 1, i + 1)]], long = Math.hypot(b[0] - a[0], b[1] - a[1]) || 1;
    return [middle[i][0] + (b[1] - a[1]) / long * side * width, middle[i][1] - (b[0] - a[0]) / long * side * width];
  };
  // At width 92 the shadow lies about 15 to the right and 24 down. A sheet that's painted again
  // over itself has to go without it, or it would darken what's already there.
  if (isAbove) p.brush(points.map(([x, y]) => [x + width * 0.16, y + width * 0.26]), '#100C30', width * 1.05, even, { opacity: 0.6, blur: 9 });
  form(p, { colour: linen, high: width, soft: width * 0.1, light: '#FFFFFF', shade: '#2A2862', strong: 0.8 }, () => {
    // From wide and dark to narrow and light: at width 92 that's 92, 74, 52 and 28. The other way
    // round, the widest stroke would cover the rest.
    for (const [tone, k] of [['#4A4A4A', 1], ['#8A8A8A', 0.8], ['#B4B4B4', 0.56], ['#C8C8C8', 0.3]]) p.brush(points, tone, width * k, even);
    // It starts before the curve does, so that folds already under way at its beginning show as
    // well. The step is 6 to 10 samples and a fold is 18 long, so neighbours overlap.
    for (let i = -16; i < middle.length; i += 6 + Math.floor(random() * 5)) {
      const wind = [];
      // A fold crosses from side 0.44 to -0.44, and meets the middle line at k = 9. Points off the
      // curve are dropped: with i = -10 only k = 12, 15 and 18 stay.
      for (let k = 0; k <= 18; k += 3) if (i + k >= 0 && i + k < middle.length) wind.push(beside(i + k, 0.44 - k / 18 * 0.88));
      if (wind.length < 3) continue;
      const wide = width * (0.14 + random() * 0.16);
      p.brush(wind, '#000000', wide);
      // The light stroke lies a little lower and further right than the dark one and covers part
      // of it, which leaves a groove with a ridge beside it.
      p.brush(wind.map(([x, y]) => [x + width * 0.08, y + width * 0.16]), '#FFFFFF', wide);
    }
  });
}

/** Where a sheet ends: a corner with its hem. */
function corner(p, points, folds) {
  p.fill(points.map(([x, y, c]) => [x + 14, y + 20, c]), '#100C30', { opacity: 0.6, blur: 9 });
  const [, , , c, d] = points;
  // The folds come in mirrored already, but their valleys are moved 30 to the right here, so they
  // lie on the same side of the ridges in both sheets.
  drape(p, points, linen, { high: 50, soft: 7, light: '#FFFFFF', shade: '#1E1C50', ridges: folds.map(f => [f, 46]), valleys: [...folds.map(f => [f.map(([x, y]) => [x + 30, y]), 26]), [[c, d].map(([x, y]) => [x, y - 22]), 9]] });
}

/** The open window: behind it lies the road, with the moon on it. Towards four the moon is low, and there's a first light. */
function casement(p, isFour) {
  const random = dice(11), [x, y] = isFour ? [560, 520] : [1010, 330];
  p.path('M0 0H1620V1920H0Z', '#2A2350');
  // A board is 144 wide and the step is 150, so 6 of the dark ground shows between two. The last
  // starts at 1480 and reaches 1624, just past the edge.
  for (let u = -20; u < 1620; u += 150) {
    p.path(box(u, 0, 144, 1920), p.linear(u, 0, u + 144, 0, [0, '#7A6EA0'], [0.1, '#564B7C'], [0.9, '#463B6A'], [1, '#2A2248']));
    // The stars further down draw from the same dice, so a change in the number of strokes here
    // moves them too.
    for (let k = 0; k < 4; k++) { const a = u + 22 + random() * 100; p.brush([[a, -20], [a + random() * 16 - 8, 600], [a + random() * 10, 1300]], '#2E2650', 6, undefined, { opacity: 0.5 }); }
  }
  p.path(box(300, 90, 1020, 860), '#1C163C'); p.path(box(322, 112, 976, 838), '#8A7EB4');
  // Sky, hills and road all run past the opening, and are cut off at its edge. The frame is
  // painted later and hides the cut.
  p.inside(box(356, 146, 908, 790), () => {
    p.path(box(340, 130, 940, 820), isFour ? p.linear(0, 146, 0, 720, [0, '#2C3A80'], [0.5, '#6A7CC0'], [0.82, '#D8B4C8'], [1, '#FFDCC0']) : p.linear(0, 146, 0, 720, [0, '#151A52'], [0.6, '#3C50A4'], [1, '#8CA4DC']));
    for (let i = 0; i < (isFour ? 12 : 60); i++) p.ellipse(+(356 + random() * 908).toFixed(0), +(150 + random() * 400).toFixed(0), 2.8, 2.8, '#FFFFFF', { opacity: +(0.4 + random() * 0.6).toFixed(2) });
    heaps(p, [[520, 430, 420], [1200, 520, 380]], isFour ? ['#FFDCD0', '#C0A0C8', '#7C80BC'] : ['#A8B8EC', '#6C80C4', '#4C5CA8'], { opacity: 0.55 });
    p.glow(x, y, 420, 420, '#DCE6FF', isFour ? 0.5 : 0.75); p.ellipse(x, y, 84, 84, p.radial(x - 24, y - 26, 130, [0, '#FFFDF0'], [1, '#F0DCCC']));
    for (const [u, v, a, b] of [[-30, -22, 26, 20], [20, 16, 34, 24], [-14, 34, 20, 14], [34, -30, 14, 12]]) p.ellipse(x + u, y + v, a, b, '#D8CCD0', { opacity: 0.5, blur: 4 });
    const [far, middle, near] = isFour ? ['#8C94CC', '#6E80B4', '#4C6694'] : ['#5A74B8', '#40609C', '#2C4A80'];
    p.path('M340 640C560 560 760 620 960 600S1200 560 1290 590V960H340Z', far);
    p.path('M340 720C520 660 700 690 900 650S1180 640 1290 680V960H340Z', middle);
    p.path('M340 800C560 720 800 780 1000 740S1220 730 1290 760V960H340Z', near);
    // It goes over all the hills.
    const road = [[770, 960, 'c'], [850, 850], [1000, 780], [880, 724], [850, 690], [930, 650], [962, 600, 'c'], [972, 600, 'c'], [950, 656], [884, 692], [930, 722], [1070, 784], [990, 870], [1010, 960, 'c']];
    // The outline goes up one side of the road and down the other. It's 240 wide at the bottom and
    // 10 on the far hill, which is what makes it long.
    p.fill(road.map(([u, v, c]) => [u - 8, v + 8, c]), '#1C2C60', { opacity: 0.5 });
    p.fill(road, p.linear(0, 600, 0, 960, [0, '#FFFFFF'], [0.4, isFour ? '#F4DCDC' : '#E6ECFF'], [1, isFour ? '#B4A8CC' : '#A4B4EC']));
    p.glow(930, 760, 330, 160, '#E6EEFF', 0.4);
    for (const [u, v, r] of [[420, 790, 50], [480, 776, 40], [560, 752, 46], [1190, 730, 44], [1240, 740, 54], [680, 742, 30]]) p.ellipse(u, v, r, +(r * 0.8).toFixed(0), p.linear(u - r, v - r, u + r * 0.4, v + r, [0, '#6E8CC4'], [0.5, '#31548A'], [1, '#1A3462']));
  });
  // Its frame, with a wing that stands open.
  p.path('M322 112H1298V950H322ZM356 146V936H1264V146Z', p.linear(322, 0, 1298, 0, [0, '#6E629A'], [0.5, '#9A8EC4'], [1, '#584C80']), { fillRule: 'evenodd' });
  p.path('M356 936V146H1264', 'none', { stroke: '#2A2248', strokeWidth: 9 }); p.path('M330 120H1290', 'none', { stroke: '#D4CAF0', strokeWidth: 5 });
  // The inner outline is a hole because of the even-odd rule; the pale pane on the next line fills
  // just that hole.
  p.path('M1264 150L1400 60V1010L1264 934ZM1286 178V900L1378 950V118Z', p.linear(1264, 0, 1400, 0, [0, '#584C80'], [1, '#A89CD0']), { fillRule: 'evenodd' });
  p.path('M1286 178L1378 118V950L1286 900Z', '#B4C8FF', { opacity: 0.3 }); p.path('M1286 540L1378 534', 'none', { stroke: '#8A7EB4', strokeWidth: 14 });
  p.path('M230 936H1390L1440 1020H180Z', p.linear(0, 936, 0, 1020, [0, '#C8BEE6'], [1, '#8478AE'])); p.path(box(180, 1020, 1260, 50), p.linear(0, 1020, 0, 1070, [0, '#6A5E92'], [1, '#30284E']));
  p.path('M0 1070H1620V1180H0Z', p.linear(0, 1070, 0, 1180, [0, '#0E0A26', 0.6], [1, '#0E0A26', 0]));
}

/** Two sheets, and a knot that would hold a dean. */
function knot(p) {
  // `right` mirrors x about 810, and `left` only moves it, so one list serves both sheets: -650
  // becomes 160 or 1460. The third entry goes along, or marked corners would lose their mark.
  const [x, y] = [810, 930], width = 92, left = ([u, v, c]) => [x + u, y + v, c], right = ([u, v, c]) => [x - u, y + v, c];
  // One comes in from the left, goes round the other, and ends on the left; so does the other, from the right.
  const sheet = [[-650, 1040], [-600, 440], [-520, 210], [-390, 60], [-250, -36], [-130, -44], [0, -86], [120, -134], [210, -112], [252, 0], [210, 112], [120, 134], [0, 86], [-130, 44], [-230, 70], [-300, 160]];
  const end = [[-336, 130, 'c'], [-346, 250], [-400, 370, 'c'], [-216, 410, 'c'], [-204, 270], [-232, 130, 'c']], folds = [[[-300, 150], [-304, 270], [-340, 380]], [[-254, 150], [-246, 280], [-262, 394]]];
  p.ellipse(x, y + 128, 460, 34, '#1A1840', { opacity: 0.5, blur: 10 });
  // The right sheet comes second and so lies over the left one wherever they cross, until the last
  // line of the function. Each end is painted before its twisted part, which covers the join.
  for (const [side, seed] of [[left, 3], [right, 4]]) {
    corner(p, end.map(side), folds.map(f => f.map(side)));
    twisted(p, sheet.map(side), width, seed);
  }
  // In this box, from x 936 to 1196, the left sheet is painted once more and comes out on top, so
  // the two are interlocked. Points, width and seed must be those of the first time, or the folds
  // would break at the edge of the box.
  p.inside(`M${x + 126} ${y - 240}h260v480h-260Z`, () => twisted(p, sheet.map(left), width, 3, false));
}

/** It has an ear at each corner. */
function pillow(p) {
  const outline = [[210, 846, 'c'], [400, 800], [620, 806], [770, 834, 'c'], [790, 940], [800, 1060, 'c'], [610, 1108], [380, 1114], [176, 1084, 'c'], [196, 960]];
  p.fill(outline.map(([x, y, c]) => [x + 24, y + 40, c]), '#2A2C6C', { opacity: 0.5, blur: 14 });
  p.fill(outline, '#D4D4F0');
  p.inside(outline, () => form(p, { high: 130, soft: 24, light: '#FFFFFF', shade: '#3C4088', strong: 0.7 }, () => {
    p.fill(outline, '#585858');
    // Each copy shrinks towards 490, 955, and is lighter than the one below it. At 0.9 the corner
    // 210, 846 moves to 238, 857.
    for (const [k, tone] of [[0.9, '#808080'], [0.74, '#A0A0A0'], [0.5, '#B4B4B4']]) p.fill(outline.map(([x, y, c]) => [490 + (x - 490) * k, 955 + (y - 955) * k, c]), tone);
    // A head has lain there.
    p.glow(510, 930, 170, 90, '#000000', 0.3);
    for (const [points, width] of [[[[206, 850], [300, 890], [360, 896]], 30], [[[774, 838], [700, 880], [620, 888]], 34], [[[182, 1080], [290, 1036], [400, 1030]], 36], [[[796, 1056], [700, 1016], [600, 1014]], 36], [[[330, 830], [380, 880], [440, 900]], 26], [[[600, 1090], [580, 1040], [600, 1000]], 26]]) p.brush(points, '#000000', width);
  }));
}

/** The bed below the window, with one sheet on it again. */
function madeBed(p) {
  const top = [[-60, 900, 'c'], [500, 880], [1100, 880], [1680, 900, 'c'], [1700, 1310, 'c'], [1100, 1336], [500, 1336], [-80, 1310, 'c']], how = { high: 50, soft: 12, light: '#FFFFFF', shade: '#3C4088' };
  p.path('M0 834H1620V900H0Z', '#1C163C');
  drape(p, top, p.linear(600, 880, 900, 1330, [0, '#F4E8EC'], [0.35, '#D8D6F0'], [1, '#A2AAE0']), { ...how,
    pattern: () => p.fill([[330, 860, 'c'], [1220, 860, 'c'], [1010, 1340, 'c'], [60, 1340, 'c']], '#FFE6DC', { opacity: 0.5, blur: 16 }),
    ridges: [[[[560, 1120], [760, 1170], [980, 1150], [1240, 1200]], 50], [[[60, 1250], [340, 1190], [620, 1240], [860, 1210]], 56], [[[760, 1000], [960, 1040], [1180, 1000]], 44], [[[900, 1280], [1100, 1240], [1380, 1290]], 50], [[[640, 920], [820, 950], [1060, 920]], 34]],
    valleys: [[[[600, 1160], [780, 1210], [1000, 1190]], 30], [[[820, 1050], [980, 1080], [1160, 1050]], 26], [[[100, 1290], [360, 1236], [620, 1290]], 30]] });
  // It's tucked in, at the side that one sees.
  const drops = [[130, 20], [330, -14], [470, 30], [690, -20], [860, 18], [1010, -26], [1200, 16], [1390, -12], [1530, 24]].map(([x, lean]) => [[[x, 1300], [x + lean, 1440], [x + lean * 0.4, 1700]], 60]);
  // The front begins with the same two middle points as the near edge of the top, so no gap opens
  // between them.
  drape(p, [[-20, 1310, 'c'], [500, 1336], [1100, 1336], [1640, 1310, 'c'], [1640, 1940, 'c'], [-20, 1940, 'c']], p.linear(0, 1310, 0, 1700, [0, '#A8AEE0'], [0.5, '#4E5292'], [1, '#1C183C']), { ...how, ridges: drops, valleys: drops.map(([points]) => [points.map(([x, y]) => [x + 60, y]), 50]) });
  p.group({ transform: 'translate(140 0)' }, () => pillow(p));
}

export const linens = {
  // Towards four you untie the sheets, and put one of them back on.
  'orchard/untied': { draw(s) {
    const { p } = s;
    // The lower edge of the sill is at 1070, and 236 higher is 834, exactly where the bed's dark
    // strip begins. One can't be moved without the other.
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

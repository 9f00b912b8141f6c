// The street by the sea that Rowan's letters go to.
import { box, dice } from '../curve.js';
import { heaps } from './glasstrees.js';
import { paving } from './land.js';
import { writes } from './objects.js';

/** The sea at the end of the lane, with the sun on it. */
function sea(p) {
  // This stream feeds the dashes of light, three draws for each: one for `y`, then two for `x`. An
  // extra draw among them would move the dashes that come after it.
  const random = dice(7);
  p.path('M0 0H1620V700H0Z', p.linear(0, 0, 0, 660, [0, '#5FB0DC'], [0.6, '#B4E2EA'], [1, '#FFF2D0']));
  p.glow(810, 420, 420, 420, '#FFF8DC', 0.7);
  heaps(p, [[700, 330, 300], [960, 500, 260]], ['#FFFFFF', '#F6F8FA', '#C8DEEA']);
  p.path('M500 650H1120V1000H500Z', p.linear(0, 650, 0, 960, [0, '#8ED2DC'], [0.3, '#3E9CB8'], [1, '#1E6A94']));
  // The power 1.4 crowds the dashes towards the horizon: a draw of 0.5 gives y 766, where an even
  // spread would give 801. With `y` the half-width grows from about 9 to 46, and the spread around
  // 810 from 63 to 208, so the light widens as it comes nearer. Two draws less 1 tend towards 0,
  // which keeps the middle densest.
  let light = ''; for (let i = 0; i < 130; i++) { const y = 656 + random() ** 1.4 * 290, w = 8 + (y - 650) * 0.13, x = 810 + (random() + random() - 1) * (60 + (y - 650) * 0.5); light += `M${(x - w).toFixed(0)} ${y.toFixed(0)}H${(x + w).toFixed(0)}`; }
  p.moves('flicker', [810, 800], 4, () => p.path(light, 'none', { stroke: '#FFFFFF', strokeWidth: 5, strokeLinecap: 'round', opacity: 0.8 }));
  p.path('M700 690L716 560L780 690ZM692 690L704 600L664 690Z', '#FFFFFF'); p.path('M656 696H790L770 716H680Z', '#C8424A');
}

/** The front of a narrow house, around its door at `x`, with its number. */
function front(p, x, number, [wall, shade, door, lit]) {
  // The house's own `x` goes in here, so the window boxes at 410 and 1210 don't get the same
  // flowers.
  const random = dice(x);
  // The wall is 840 wide, far more than is to be seen of it. The caller has to clip it, or it
  // would run across the lane.
  p.path(box(x - 420, -20, 840, 1150), p.linear(0, 0, 0, 1130, [0, wall], [1, shade]));
  for (let y = 20; y < 1120; y += 44) p.path(`M${x - 420} ${y}H${x + 420}`, 'none', { stroke: shade, strokeWidth: 5, opacity: 0.7 });
  // The window above, with its flowers.
  p.path(box(x - 106, 96, 212, 296), '#FFFDF4'); p.path(box(x - 84, 118, 168, 252), p.linear(x - 84, 118, x + 84, 370, [0, '#DDF4F8'], [0.5, '#6CA8C4'], [1, '#2E5A84']));
  for (const k of [-1, 1]) p.fill([[x + k * 84, 118, 'c'], [x + k * 10, 118, 'c'], [x + k * 40, 230], [x + k * 62, 370, 'c'], [x + k * 84, 370, 'c']], '#FFF6E8', { opacity: 0.85 });
  p.path(`M${x} 118V370M${x - 84} 244H${x + 84}`, 'none', { stroke: '#FFFDF4', strokeWidth: 12 });
  p.path(box(x - 124, 400, 248, 56), p.linear(0, 400, 0, 456, [0, lit], [1, door]));
  // Two of the five colours are green, so leaves come between the flowers. They're drawn after the
  // box and reach down past its upper edge at 400, as if they hung over it.
  for (let i = 0; i < 46; i++) { const r = 9 + random() * 9; p.ellipse(+(x - 120 + random() * 240).toFixed(0), +(404 - random() * 46).toFixed(0), +r.toFixed(0), +r.toFixed(0), ['#4E9A5A', '#3A7A4E', '#F0687E', '#FFD45E', '#FF9C8C'][i % 5]); }
  // The door.
  p.path(`M${x - 128} 1130V660Q${x - 128} 600 ${x - 80} 600H${x + 80}Q${x + 128} 600 ${x + 128} 660V1130Z`, '#FFFDF4');
  p.path(`M${x - 102} 1130V670Q${x - 102} 628 ${x - 66} 628H${x + 66}Q${x + 102} 628 ${x + 102} 670V1130Z`, p.linear(x - 102, 0, x + 102, 0, [0, lit], [0.3, door], [1, door]));
  // Each panel is a dark field with a light line along its foot and its right side, which makes it
  // look sunk into the door. The upper pair ends at 910 and the lower begins at 940; the letter
  // slot, 916 to 932, fits between them.
  for (const [u, v, w, h] of [[-74, 780, 62, 130], [12, 780, 62, 130], [-74, 940, 62, 150], [12, 940, 62, 150]]) { p.path(box(x + u, v, w, h), '#140C28', { opacity: 0.22 }); p.path(`M${x + u} ${v + h}H${x + u + w}V${v}`, 'none', { stroke: lit, strokeWidth: 5 }); }
  p.ellipse(x + 82, 926, 12, 12, '#FFE08A'); p.path(box(x - 34, 916, 68, 16), '#F4CC74');
  p.path(box(x - 150, 1112, 300, 34), p.linear(0, 1112, 0, 1146, [0, '#FFFBEE'], [1, '#B8A8A8']));
  // An enamel plate.
  p.path(`M${x - 78} 664H${x + 78}V760H${x - 78}Z`, '#140C28', { opacity: 0.3, transform: 'translate(5 8)' }); p.path(`M${x - 78} 664H${x + 78}V760H${x - 78}Z`, p.linear(0, 664, 0, 760, [0, '#3E72C4'], [1, '#1E3E84']), { stroke: '#FFFFFF', strokeWidth: 7 });
  writes(p, number, [x, 682], 3.7, '#FFFFFF', 12, 16);
}

/** Between number 12 and number 14 there's only the sea. */
function noSuchNumber(s) {
  const { p } = s;
  s.ground(() => {
    sea(p);
    // The lane between the houses, and the rail at its end.
    p.path('M560 1140L668 930H952L1060 1140Z', p.linear(0, 930, 0, 1140, [0, '#FFF2D4'], [1, '#D8C4B4']));
    // These lines, and the rails after them, are longer than the lane is wide. The side walls are
    // drawn later and cut off their ends.
    for (const [y, w] of [[960, 3], [1000, 4], [1056, 5]]) p.path(`M540 ${y}H1080`, 'none', { stroke: '#A8948E', strokeWidth: w, opacity: 0.6 });
    for (const y of [840, 884]) p.path(`M650 ${y}H970`, 'none', { stroke: '#FFFFFF', strokeWidth: 11 });
    // The post at 850 is the gull's seat: its group is moved to 850, 820, just where this post has
    // its top. Move them together.
    for (const x of [690, 770, 850, 930]) p.path(box(x - 8, 820, 16, 118), p.linear(x - 8, 0, x + 8, 0, [0, '#FFFFFF'], [1, '#A8B4C8']));
    // Both side walls run back from the corners at 560 and 1060 to 668 and 952, and grow lighter
    // towards the sea.
    p.path('M560 -20L668 200V940L560 1140Z', p.linear(560, 0, 668, 0, [0, '#B86A6A'], [1, '#E89A86'])); p.path('M1060 -20L952 200V940L1060 1140Z', p.linear(952, 0, 1060, 0, [0, '#FFF0B8'], [1, '#E0C078']));
    p.path(box(-20, -20, 580, 1160), '#F0A89A');
    // The front reaches to x 830, so the clip at 560 keeps the lane open. The doorstep ends at 410
    // + 150 = 560, right at the corner; number 14 mirrors this with 1210 - 150 = 1060.
    p.inside(box(-20, -20, 580, 1160), () => front(p, 410, '12', ['#FFC4AC', '#E08C84', '#2E7A84', '#7CC8C4']));
    p.inside(box(1060, -20, 580, 1160), () => front(p, 1210, '14', ['#FFF0BC', '#E8C684', '#A83A52', '#F08A8A']));
    paving(p, 1140, 650, ['#EADCCC', '#C4B0AE', '#5A4E68', '#FFF6E4', '#6A5A70']);
    p.path('M0 1132H560M1060 1132H1620', 'none', { stroke: '#6A5A6E', strokeWidth: 12, opacity: 0.5 });
  });
  // A gull has the only front seat.
  p.group({ transform: 'translate(850 820)' }, () => { p.fill([[-62, -22, 'c'], [-20, -50], [20, -62], [34, -92], [58, -92], [66, -72], [50, -40], [20, -8], [-20, -6]], p.linear(-40, -90, 40, 0, [0, '#FFFFFF'], [1, '#C8D0E4'])); p.fill([[-80, -24, 'c'], [-20, -46], [16, -40], [-10, -18], [-50, -14]], '#8C9ABC'); p.path('M64 -80L88 -72L64 -68Z', '#F0A03C'); p.ellipse(52, -78, 4, 4, '#2A2438'); p.path('M-4 -8V4M12 -8V4', 'none', { stroke: '#F0A03C', strokeWidth: 5 }); });
  s.shine('breathes', 810, 560, 420, 420, '#FFF8DC', 0.34);
  s.sink('#2A2E48', 0.6);
}

export const seaStreet = {
  // There was no such number.
  'orchard/nosuch': { draw: noSuchNumber },
};

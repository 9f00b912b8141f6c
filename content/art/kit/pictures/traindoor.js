// Where the night train stops, it opens its doors.
import { box } from '../curve.js';
import { depth } from './depth.js';

/**
 * Floor points are [x, height, z], with x counted from the middle and a larger z farther off,
 * while wall, sill and luggage are in plain pixels. A change of `at` or `zoom` therefore moves the
 * boards and the carpet away from the rest.
 */
const { rail, face } = depth({ at: [810, 560], zoom: 900 });

/** The open door of the night train, and where it has stopped: from there `light` falls on the carpet. */
export function trainDoor(p, outside, light = '#FFD9A0') {
  // `gap` clips the view outside, is cut out of the wall and is stroked twice as the frame. The
  // door halves have their own numbers and must be moved with it.
  const wood = { base: '#6A3A40', dark: '#34182C', light: '#A8685A' }, gap = 'M350 1010V190Q350 110 430 110H1190Q1270 110 1270 190V1010Z';
  p.inside(gap, outside);
  // Both outlines run clockwise, so by the usual fill rule the wall would cover its own hole and
  // the view painted before it; evenodd keeps it open.
  p.path(`M0 0H1620V1010H0Z${gap}`, p.linear(0, 0, 1620, 1000, [0, '#8A4E4A'], [0.5, wood.base], [1, wood.dark]), { fillRule: 'evenodd' });
  for (const x of [60, 150, 1470, 1560]) p.path(`M${x} 0V1010`, 'none', { stroke: wood.dark, strokeWidth: 7, opacity: 0.6 });
  // The two halves of the door, slid aside.
  for (const side of [0, 1]) p.group({ transform: side ? 'translate(1620 0) scale(-1 1)' : undefined }, () => {
    // Drawn for the left and mirrored to 1620 - x: 236 to 364 becomes 1256 to 1384. Either half
    // reaches 14 pixels into the gap, and the frame, painted later, covers that edge.
    p.path(box(236, 124, 128, 886), p.linear(236, 0, 364, 0, [0, wood.dark], [0.5, '#7E4648'], [1, '#B87A62']));
    p.path('M262 190Q262 170 280 170H330V560H262Z', p.linear(0, 170, 0, 560, [0, '#4A4A8E'], [1, '#2A2450'])); p.path('M262 190Q262 170 280 170H330V560H262Z', 'none', { stroke: '#D9A95E', strokeWidth: 8 });
    p.path(box(262, 620, 68, 320), 'none', { stroke: wood.dark, strokeWidth: 8 });
    p.path('M350 500V650', 'none', { stroke: '#FFE2A0', strokeWidth: 13, strokeLinecap: 'round' });
    // A lamp beside it.
    p.glow(118, 420, 240, 260, '#FFD58A', 0.55);
    p.path('M118 520V470', 'none', { stroke: '#D9A95E', strokeWidth: 12 }); p.fill([[72, 470, 'c'], [92, 370, 'c'], [144, 370, 'c'], [164, 470, 'c']], p.linear(0, 370, 0, 470, [0, '#FFF0C4'], [1, '#FFC66E']));
  });
  p.path(gap, 'none', { stroke: wood.dark, strokeWidth: 30 }); p.path(gap, 'none', { stroke: '#D9A95E', strokeWidth: 13 });
  p.path(box(500, 30, 620, 50), '#3A1C2C'); p.ellipse(540, 55, 9, 9, '#FFD58A'); p.ellipse(1080, 55, 9, 9, '#FFD58A');
  // The floor, and the carpet that leads out.
  p.path('M0 1010H1620V1920H0Z', p.linear(0, 1010, 0, 1920, [0, '#6E3E44'], [0.3, '#4A2638'], [1, '#1E1026']));
  let boards = '';
  for (let x = -330; x <= 330; x += 16) boards += rail([x, 0, 300], [x, 0, 96]);
  p.path(boards, 'none', { stroke: '#2A1428', strokeWidth: 5, opacity: 0.55 });
  const strip = (from, to, fill, options) => p.path(face([from, 0, 292], [to, 0, 292], [to, 0, 96], [from, 0, 96]), fill, options);
  strip(-104, 104, p.linear(0, 1020, 0, 1920, [0, '#C04A62'], [0.35, '#8E2E4C'], [1, '#3E1534']));
  for (const k of [-1, 1]) { strip(k * 92, k * 97, '#E3B062', { opacity: 0.9 }); strip(k * 84, k * 86, '#E3B062', { opacity: 0.5 }); strip(k * 103, k * 106, '#2A1024', { opacity: 0.6 }); }
  // The pattern has to stay between the carpet's ends at 292 and 96. The small diamonds reach z +
  // 22, which for 270 is just 292; the star reaches z - 15.3, which for 126 is 110.7.
  for (const z of [270, 229, 192, 158, 126]) {
    const star = (w, fill) => p.path(face([0, 0, z + w * 0.9], [w, 0, z], [0, 0, z - w * 0.9], [-w, 0, z]), fill);
    star(17, '#5E1B3A'); star(10, '#E3B062'); star(5, '#8E2E4C');
    for (const k of [-1, 1]) p.path(face([k * 56, 0, z + 22], [k * 63, 0, z + 16], [k * 56, 0, z + 10], [k * 49, 0, z + 16]), '#D9A95E', { opacity: 0.6 });
  }
  // This comes after the pattern, so that the light tints the carpet too. It widens from 300 units
  // at the door to 380 nearer to us.
  p.path(face([-150, 0, 298], [150, 0, 298], [190, 0, 140], [-190, 0, 140]), p.linear(0, 1010, 0, 1520, [0, light, 0.6], [0.5, light, 0.2], [1, light, 0]));
  // The sill is of brass, with grooves for wet shoes.
  p.path('M300 1004H1320L1350 1046H270Z', p.linear(0, 1004, 0, 1046, [0, '#FFEBB4'], [0.5, '#D9A95E'], [1, '#8A5636'])); p.path('M296 1016H1324M288 1028H1332', 'none', { stroke: '#8A5636', strokeWidth: 4, opacity: 0.7 });
  // Both go last because they stand in front of the sill: the upper suitcase begins at 946 and the
  // lower ends at 1136, across the sill's 1004 to 1046.
  luggage(p, [398, 1136]); umbrellas(p, [1268, 1122]);
}

/** Two suitcases, on one another; the point is the middle of their foot. */
function luggage(p, [x, y]) {
  p.ellipse(x + 14, y, 142, 17, '#1A0C20', { opacity: 0.6 });
  const one = (u, top, w, h, [lit, base, dark], strap) => {
    p.path(`M${u} ${top + 14}Q${u} ${top} ${u + 14} ${top}H${u + w - 14}Q${u + w} ${top} ${u + w} ${top + 14}V${top + h - 10}Q${u + w} ${top + h} ${u + w - 10} ${top + h}H${u + 10}Q${u} ${top + h} ${u} ${top + h - 10}Z`, p.linear(u, top, u + w, top + h, [0, lit], [0.4, base], [1, dark]));
    p.path(`M${u + 3} ${top + h * 0.36}H${u + w - 3}`, 'none', { stroke: dark, strokeWidth: 5 });
    // The buckle bridges the seam of the lid: with a height of 112 it goes from about 32 to 54,
    // and the seam is at 40.
    for (const v of [0.22, 0.72]) { p.path(box(u + w * v, top, 15, h), strap); p.path(box(u + w * v - 3, top + h * 0.29, 21, 22), '#E3B062'); }
    for (const v of [0, w - 26]) p.path(box(u + v, top + h - 26, 26, 26), dark, { opacity: 0.7 });
  };
  one(x - 124, y - 112, 248, 112, ['#C88A5A', '#8E5638', '#4A2630'], '#5A3028');
  // Top and height add up to y - 112, the top of the lower case, so this one rests on it. The
  // handle starts from y - 190 and must follow if either height changes.
  one(x - 98, y - 190, 190, 78, ['#6FA09A', '#3E6E72', '#1E3A4A'], '#2A4C54');
  p.path(`M${x - 30} ${y - 190}q4 -25 27 -25q23 0 27 25`, 'none', { stroke: '#2A4C54', strokeWidth: 10 });
  p.group({ transform: `translate(${x + 46} ${y - 152}) rotate(-9)` }, () => { p.path('M-20 -14H20V14H-20Z', '#F6E6C4'); p.path('M-13 -4H12M-13 5H4', 'none', { stroke: '#B8505A', strokeWidth: 4 }); });
}

/** A stand with umbrellas that somebody has left; the point is the middle of its foot. */
function umbrellas(p, [x, y]) {
  p.ellipse(x + 10, y, 66, 11, '#1A0C20', { opacity: 0.6 });
  for (const [u, lean, tone] of [[-16, -22, '#2F6A72'], [14, 16, '#8A3A5C'], [0, -2, '#3A3468']]) {
    // The lower ends are at y - 60, inside the stand, which is painted afterwards to hide them.
    // The handle starts 4 pixels below the tip, so that no space shows between them.
    p.brush([[x + u, y - 60], [x + u + lean * 0.5, y - 160], [x + u + lean, y - 236]], tone, 28, t => 1 - 0.55 * t);
    p.path(`M${x + u + lean} ${y - 232}v-34q0 -20 15 -20q14 0 14 17`, 'none', { stroke: '#D8A468', strokeWidth: 8, strokeLinecap: 'round' });
  }
  p.fill([[x - 46, y - 128, 'c'], [x, y - 118], [x + 46, y - 128, 'c'], [x + 40, y, 'c'], [x, y + 9], [x - 40, y, 'c']], p.linear(x - 46, 0, x + 46, 0, [0, '#A8703C'], [0.3, '#FFE0A0'], [0.55, '#C98E4C'], [1, '#6A3E2C']));
  for (const v of [-108, -22]) p.stroke([[x - 45 - v * 0.02, y + v], [x, y + v + 9], [x + 45 + v * 0.02, y + v]], '#7A4A30', 4);
}

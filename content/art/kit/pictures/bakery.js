// Hetty's bakery at four in the morning.
import { somebody } from '../crowd.js';
import { box, dice } from '../curve.js';
import { depth } from './depth.js';
import { masonry } from './glasstrees.js';

/**
 * Sets up one view of a room, in which seen, rail and face turn room points [x, y, z] into canvas
 * points, lines and quads. A larger z is farther off, so the oven's front at 340 stands 60 before
 * the back wall at 400. The bakery is painted in layers, each over the last, so the order of the
 * calls decides what hides what. Shapes given by bare canvas numbers don't follow the projection,
 * and must be moved by hand if this view or a depth changes.
 */
const { seen, rail, face } = depth({ at: [810, 600] }), back = 400, front = 340;

/** Buns with eight points, each [x, y, size]. */
function buns(p, list) {
  // Sixteen corners, an eighth of a half turn apart; each odd one is drawn in to 0.66, which
  // leaves eight points. The height is pressed to 0.56, as a bun is seen from above at a slant.
  // With r = 37 and share = 1 a tip reaches 37 to the side, and a notch is 24.4 from the middle.
  const star = ([x, y, r], share, rise) => 'M' + Array.from({ length: 16 }, (_, i) => { const a = i * Math.PI / 8, k = r * share * (i % 2 ? 0.66 : 1); return `${(x + Math.cos(a) * k).toFixed(0)} ${(y + Math.sin(a) * k * 0.56 - r * rise).toFixed(0)}`; }).join('L') + 'Z';
  // Each tone is laid for the whole list before the next, so no bun's dark rim falls on its
  // neighbour's crust. A negative rise lowers the layer: for r = 37 the dark one sits about 5
  // below the crust.
  for (const [tone, share, rise] of [['#5A2A28', 1.04, -0.14], ['#B8702E', 1, 0], ['#EDB25C', 0.86, 0.1], ['#FFDF9A', 0.5, 0.2]]) p.path(list.map(one => star(one, share, rise)).join(''), tone, { strokeLinejoin: 'round', stroke: tone, strokeWidth: 5 });
}

/** The oven, which is as old as the palace. In it stands a crown, and out of that rises a cake. */
function oven(p) {
  // Two opposite corners give the whole front, and of the hearth only its height is needed. The
  // middle of the mouth, x, is a canvas number and not projected, so it doesn't follow if the
  // corners change.
  const [left, top] = seen([-168, 292, front]), [right, floor] = seen([30, 0, front]), [, hearth] = seen([0, 60, front]), x = 640;
  p.path(face([30, 0, front], [30, 292, front], [30, 292, back], [30, 0, back]), p.linear(right, 0, right - 30, 0, [0, '#4A2630'], [1, '#6E3A38']));
  masonry(p, [left, top, right, floor].map(Math.round), 44, ['#A8644A', '#B87052', '#9A583F', '#C07C58', '#8E5040'], { joint: '#5A2F2E', moss: '', seed: 8 });
  p.path(box(left, top, right - left, floor - top), p.radial(x, 760, 520, [0, '#FFB860', 0.5], [0.55, '#8A3A30', 0.1], [1, '#1E0E28', 0.62]));
  // An arch that grows with k from the line y = 735, while its feet stay on the hearth. Half its
  // width is 170 * k: 170 for the opening, and about 207 for the ring of stones at 1.22.
  const mouth = k => `M${x - 170 * k} ${hearth}V${735}Q${x - 170 * k} ${735 - 200 * k} ${x} ${735 - 204 * k}Q${x + 170 * k} ${735 - 200 * k} ${x + 170 * k} 735V${hearth}Z`;
  p.path(mouth(1.24), '#6A3832');
  let stones = '';
  // Thirteen joints, 15 degrees apart, from left to right, make twelve stones. They begin at 168,
  // just inside the opening's 170, so the fire painted afterwards covers their inner ends.
  for (let i = 0; i <= 12; i++) { const a = Math.PI * i / 12; stones += `M${(x - Math.cos(a) * 168).toFixed(0)} ${(735 - Math.sin(a) * 170).toFixed(0)}L${(x - Math.cos(a) * 212).toFixed(0)} ${(735 - Math.sin(a) * 216).toFixed(0)}`; }
  p.path(mouth(1.22), p.linear(x - 210, 0, x + 210, 0, [0, '#E8A070'], [0.5, '#D08458'], [1, '#8E4C40'])); p.path(stones, 'none', { stroke: '#6A3430', strokeWidth: 7 });
  p.path(mouth(1), p.radial(x, 800, 300, [0, '#FFE9A0'], [0.3, '#FFA840'], [0.62, '#C83E28'], [1, '#3A1020']));
  // Each flame is [offset from x, height, half its width, tone]. The tall one in the middle comes
  // after those at the sides, and the two small pale ones come last, in front.
  for (const [u, h, w, tone] of [[-118, 150, 46, '#F0702E'], [112, 170, 48, '#F0702E'], [-70, 205, 48, '#FF9A38'], [62, 220, 50, '#FF9A38'], [0, 250, 54, '#FFB848'], [-104, 90, 30, '#FFD870'], [100, 100, 30, '#FFD870']]) p.fill([[x + u - w, hearth - 6, 'c'], [x + u - w * 0.8, hearth - h * 0.4], [x + u - 6, hearth - h, 'c'], [x + u + w * 0.7, hearth - h * 0.46], [x + u + w, hearth - 6, 'c']], tone, { opacity: 0.85 });
  // The cake runs over between the points.
  p.fill([[x - 84, 776], [x - 76, 700], [x - 30, 668], [x + 34, 666], [x + 78, 702], [x + 86, 776]], p.radial(x - 20, 700, 120, [0, '#FFF6CE'], [0.6, '#FFD888'], [1, '#D98E44']));
  for (const [u, v] of [[-40, 704], [12, 690], [48, 716], [-12, 726]]) p.ellipse(x + u, v, 8, 5, '#B8683C', { opacity: 0.6 });
  p.path(`M${x - 86} 832L${x - 98} 740L${x - 62} 782L${x - 34} 728L${x} 782L${x + 34} 728L${x + 62} 782L${x + 98} 740L${x + 86} 832Q${x} 852 ${x - 86} 832Z`, p.linear(x - 96, 0, x + 96, 0, [0, '#B8782E'], [0.28, '#FFE38A'], [0.6, '#D99A3C'], [1, '#7A4424']));
  // The first four sit 4 above the crown's points, and the last three follow the bend of its lower
  // edge; they have to move with the path above.
  for (const [u, v, tone] of [[-98, 736, '#FFF0B0'], [-34, 724, '#FFF0B0'], [34, 724, '#FFF0B0'], [98, 736, '#FFF0B0'], [-48, 812, '#C8364A'], [0, 818, '#2F9A8E'], [48, 812, '#C8364A']]) p.ellipse(x + u, v, 9, 9, tone);
  // The ledge comes 26 out into the room and is 7 thick. It's painted after the flames and the
  // crown, so it lies over whatever reaches below the hearth.
  p.path(face([-160, 60, front], [22, 60, front], [24, 60, front - 26], [-164, 60, front - 26]), p.linear(0, hearth, 0, hearth + 18, [0, '#E8B890'], [1, '#A8745E'])); p.path(face([-164, 60, front - 26], [24, 60, front - 26], [24, 53, front - 26], [-164, 53, front - 26]), '#6A3C3A');
}

export function bakery(p) {
  // The room is cut off at 96 and not at 0, because sizes go with 880 / z. There the half width of
  // 210 becomes 1925, far beyond the canvas edge, while at the back it's 462. Only the stars draw
  // from random, so nothing else shifts when their number changes.
  const random = dice(4), near = 96, [l, t] = seen([-210, 292, back]), [r, floor] = seen([210, 0, back]);
  p.path('M0 0H1620V1920H0Z', '#3A1E2E');
  masonry(p, [l, t, r, floor].map(Math.round), 40, ['#8E5648', '#9A604E', '#7E4A42', '#A46A54'], { joint: '#4E2A30', moss: '', seed: 3 });
  p.path(box(l, t, r - l, floor - t), p.linear(l, 0, r, 0, [0, '#2A1430', 0.2], [0.5, '#2A1430', 0.1], [1, '#2A1838', 0.6]));
  for (const k of [-1, 1]) {
    const wall = face([210 * k, 0, near], [210 * k, 292, near], [210 * k, 292, back], [210 * k, 0, back]);
    p.path(wall, p.linear(810 + k * 450, 0, 810 + k * 800, 0, [0, k < 0 ? '#6E4040' : '#7A4A4A'], [1, '#3E2238']));
    let joints = '';
    // Sixteen courses, 18 high, with upright joints every 40. Odd rows begin 20 later, at 116
    // instead of 96, so that the joints don't stand above each other.
    for (let y = 18, row = 0; y < 292; y += 18, row++) { joints += rail([210 * k, y, near], [210 * k, y, back]); for (let z = near + row % 2 * 20; z < back; z += 40) joints += rail([210 * k, y, z], [210 * k, y - 18, z]); }
    p.path(joints, 'none', { stroke: '#351C2C', strokeWidth: 4, opacity: 0.6 });
  }
  // The ceiling, with its beams, from which all hangs that one needs.
  p.path(face([-210, 292, near], [210, 292, near], [210, 292, back], [-210, 292, back]), p.linear(0, 0, 0, 280, [0, '#3E2230'], [1, '#7A4A40']));
  // From far to near, so that a nearer beam covers the one behind it. Each has a front 18 high and
  // an underside 14 deep; the farthest ends at 399, just before the wall. The pans hang from the
  // one at 255, at its lower edge of 274.
  for (const z of [385, 320, 255, 200]) { p.path(face([-210, 292, z], [210, 292, z], [210, 274, z], [-210, 274, z]), p.linear(270, 0, 1350, 0, [0, '#7E4A3A'], [0.4, '#94583F'], [1, '#3E2430'])); p.path(face([-210, 274, z], [210, 274, z], [210, 274, z + 14], [-210, 274, z + 14]), '#2E1826'); }
  p.path(face([-210, 0, near], [210, 0, near], [210, 0, back], [-210, 0, back]), p.linear(0, 930, 0, 1920, [0, '#B06E4C'], [0.25, '#7E4A40'], [1, '#261430']));
  let tiles = '';
  for (let x = -210; x <= 210; x += 42) tiles += rail([x, 0, near], [x, 0, back]);
  // The last line falls at 390, so the row at the wall is only 10 deep.
  for (let z = near; z < back; z += 42) tiles += rail([-210, 0, z], [210, 0, z]);
  p.path(tiles, 'none', { stroke: '#3E2230', strokeWidth: 6, opacity: 0.55 });
  // The night watch stands before the window, with his eyes shut.
  const [wx, wy] = seen([64, 236, back]), [ex, ey] = seen([168, 116, back]);
  p.path(box(wx - 16, wy - 16, ex - wx + 32, ey - wy + 32), '#4A2A30'); p.path(box(wx, wy, ex - wx, ey - wy), p.linear(0, wy, 0, ey, [0, '#182056'], [1, '#4A549A']));
  // All of this is cut to the pane, which is about 229 by 264. Stars may therefore overshoot a
  // little, and the guard can be placed at wy + 478, well below the sill, so that only his upper
  // part shows. He comes after the roofs and stands before them.
  p.inside(box(wx, wy, ex - wx, ey - wy), () => { for (let i = 0; i < 22; i++) p.ellipse(wx + random() * 230, wy + random() * 150, 2.4, 2.4, '#FFFFFF', { opacity: 0.8 }); p.path(`M${wx} ${ey}V${ey - 70}l34 -26l34 26v-22l40 -30l40 30v40l36 -28l50 34v60Z`, '#232760'); p.lit([0.95, 0.7, 0.62], () => somebody(p, [(wx + ex) / 2 + 26, wy + 478], 0.45, 'guard-guard', { flip: true })); });
  p.path(`M${(wx + ex) / 2 - 52} ${wy}V${ey}M${wx} ${(wy + ey) / 2 + 24}H${ex}`, 'none', { stroke: '#6A3E38', strokeWidth: 12 });
  p.path(face([58, 114, back], [174, 114, back], [176, 114, back - 16], [56, 114, back - 16]), '#C88A62'); p.path(`M${wx + 6} ${wy + 6}L${wx + 80} ${wy + 6}L${wx + 6} ${wy + 130}Z`, '#FFFFFF', { opacity: 0.12 });
  oven(p);
  p.glow(640, 1040, 620, 170, '#FFB45A', 0.7); p.glow(640, 1190, 420, 190, '#FFB45A', 0.3);
  // Shelves on the right, full of what will be gone by noon.
  for (const y of [150, 204]) {
    p.path(face([210, y, 384], [176, y, 384], [176, y, 215], [210, y, 215]), '#7A4A3A'); p.path(face([176, y, 384], [176, y - 6, 384], [176, y - 6, 215], [176, y, 215]), '#C88A5E');
    // The six go from z = 372 to 237, and their size grows with nearness, from about 35 to 56. The
    // 5 added to y lifts them off the board.
    buns(p, Array.from({ length: 6 }, (_, i) => { const z = 372 - i * 27, [x, v] = seen([192, y + 5, z]); return [x, v, 15 * 880 / z]; }));
  }
  // Pans, a ladle and garlic under the beam.
  for (const [x, z, s, tone] of [[-150, 255, 15, '#C8703C'], [-112, 255, 12, '#D88A4A'], [120, 255, 13, '#B8643A'], [154, 255, 16, '#C8703C']]) { const [u, v] = seen([x, 274, z]), k = 880 / z; p.path(`M${u} ${v}v${(16 * k).toFixed(0)}`, 'none', { stroke: '#2A1622', strokeWidth: 10 }); p.ellipse(u, v + (16 + s) * k, s * k, s * k, '#5E2E28'); p.ellipse(u, v + (16 + s) * k, s * k * 0.86, s * k * 0.86, p.linear(u - 40, 0, u + 40, 0, [0, '#FFC890'], [0.5, tone], [1, '#6E3430'])); }
  // The peel leans at the oven. There are sacks of flour, and one has been opened.
  { const [a, b] = seen([44, 0, 300]), [c, d] = seen([40, 196, 338]); p.path(`M${a} ${b}L${c} ${d + 120}`, 'none', { stroke: '#5A3230', strokeWidth: 17, strokeLinecap: 'round' }); p.path(`M${a - 3} ${b}L${c - 3} ${d + 120}`, 'none', { stroke: '#D8A070', strokeWidth: 8, strokeLinecap: 'round' }); p.fill([[c - 32, d + 116, 'c'], [c - 36, d + 20], [c, d], [c + 36, d + 20], [c + 32, d + 116, 'c'], [c, d + 134]], p.linear(c - 36, 0, c + 36, 0, [0, '#F0C08C'], [1, '#8A563E'])); }
  // Each sack is drawn around the middle of its foot, so the scale leaves it standing at [x, y].
  // The first has no fourth value, which counts as closed.
  for (const [x, y, s, isOpen] of [[322, 1110, 0.86], [418, 1180, 1, true]]) p.group({ transform: `translate(${x} ${y}) scale(${s})` }, () => {
    p.ellipse(12, 0, 108, 18, '#1E0E22', { opacity: 0.55 });
    p.fill([[-84, -6], [-94, -90], [-72, -176], [-50, -196, 'c'], [48, -196, 'c'], [74, -172], [92, -86], [84, -6], [0, 6]], p.linear(-90, 0, 92, 0, [0, '#B8946E'], [0.4, '#F2DCB4'], [0.7, '#D8B48A'], [1, '#7E5848']));
    p.path('M-56 -40Q0 -26 56 -40M-64 -62Q0 -46 64 -62', 'none', { stroke: '#B8504A', strokeWidth: 6, opacity: 0.7 });
    for (const [u, v] of [[-40, -150], [30, -140], [58, -90]]) p.brush([[u, v - 30], [u + 8, v + 10], [u - 2, v + 60]], '#8E6A52', 7, undefined, { opacity: 0.6 });
    if (isOpen) { p.ellipse(0, -194, 54, 15, '#8E6A52'); p.ellipse(0, -196, 46, 11, '#FFFBF0'); p.fill([[-34, -198], [-8, -222], [26, -200]], '#FFFBF0'); } else { p.fill([[-46, -190, 'c'], [-30, -226], [0, -214], [34, -230], [46, -190, 'c']], '#E0C49A'); p.path('M-48 -192H48', 'none', { stroke: '#B8504A', strokeWidth: 9 }); }
  });
  // The table: dough, a rolling pin, and the first of two hundred.
  const top = (x, z) => [x, 82, z];
  { const [a, b] = seen([150, 0, 262]); p.ellipse(a, b + 20, 330, 36, '#1E0E22', { opacity: 0.5 }); }
  // The legs start at 80, under the top at 82, and are painted before it, so it hides their upper
  // ends. They taper from 30 to 22.
  for (const [x, z] of [[66, 312], [70, 246], [200, 246]]) { const [u, v] = seen([x, 80, z]), [, foot] = seen([x, 0, z]); p.path(`M${u - 15} ${v}h30l-4 ${foot - v}h-22Z`, p.linear(u - 15, 0, u + 15, 0, [0, '#9A5E48'], [1, '#4A2A30'])); }
  p.path(face(top(58, 318), top(232, 318), top(232, 238), top(58, 238)), p.linear(930, 0, 1400, 0, [0, '#F0BC88'], [1, '#A86C52'])); p.path(face(top(58, 238), top(232, 238), [232, 73, 238], [58, 73, 238]), p.linear(1000, 0, 1400, 0, [0, '#A8684A'], [1, '#5E3638']));
  { const [u, v] = seen(top(98, 286)); p.ellipse(u + 20, v + 6, 120, 17, '#FFF6E4', { opacity: 0.75 }); p.fill([[u - 58, v], [u - 44, v - 46], [u, v - 62], [u + 46, v - 44], [u + 60, v], [u, v + 12]], p.linear(u - 50, v - 60, u + 50, v, [0, '#FFF8E0'], [1, '#D8B088'])); p.path(`M${u - 60} ${v + 40}L${u + 40} ${v + 30}`, 'none', { stroke: '#8A5238', strokeWidth: 22, strokeLinecap: 'round' }); p.path(`M${u - 84} ${v + 41}L${u + 64} ${v + 27}`, 'none', { stroke: '#E0A878', strokeWidth: 8, strokeLinecap: 'round' }); }
  // These are canvas points, unlike those on the shelves, and must be moved along with the table.
  buns(p, [[1196, 842, 37], [1268, 846, 38], [1232, 866, 42], [1312, 868, 42]]);
  // What burns there lies on everything.
  p.glow(640, 780, 620, 520, '#FFA850', 0.34);
  // Last of all, so that the dark, which grows from nothing at 1150 to 0.75 at the bottom, also
  // covers the floor, the sacks and the glow.
  p.path('M0 1150H1620V1920H0Z', p.linear(0, 1150, 0, 1920, [0, '#1E0E24', 0], [1, '#1E0E24', 0.75]));
}

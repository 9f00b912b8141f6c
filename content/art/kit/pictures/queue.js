// Who comes when it's said that somebody may be queen.
import { somebody } from '../crowd.js';
import { depth } from './depth.js';

/**
 * Sizes further down are written as 700 / z to agree with this zoom: a light at 760 gets the
 * factor 0.92, one at 205 gets 3.41. Change the zoom and they must follow.
 */
const { seen, rail, face } = depth({ at: [810, 50], zoom: 700 });
/** How far the stairs have gone down at a distance. */
const down = z => -0.55 * z;

/** A horse that looks at us, from the forelock to the nose; the point is its nose. */
function horse(p, [x, y], size) {
  // Drawn in the horse's own measure, from the ear tips at -300 to the hooves at 314, and from
  // back to front. The ears come before the head, which hides their roots.
  p.group({ transform: `translate(${x} ${y}) scale(${size})` }, () => {
    const coat = p.linear(-70, 0, 80, 0, [0, '#D89A68'], [0.5, '#A8643E'], [1, '#5E3038']);
    for (const k of [-1, 1]) { p.fill([[k * 44 - 26, 120, 'c'], [k * 44 + 26, 120, 'c'], [k * 44 + 20, 200], [k * 44 + 17, 286, 'c'], [k * 44 - 17, 286, 'c'], [k * 44 - 20, 200]], p.linear(-80, 0, 80, 0, [0, '#A0643E'], [1, '#4A2632'])); p.fill([[k * 44 - 18, 282, 'c'], [k * 44 + 18, 282, 'c'], [k * 44 + 26, 314, 'c'], [k * 44 - 26, 314, 'c']], '#2A1830'); }
    p.fill([[-78, 176], [-106, 90], [-92, -10], [-58, -110], [58, -110], [92, -10], [106, 90], [78, 176], [0, 200]], p.linear(-110, 0, 110, 0, [0, '#B4744C'], [0.5, '#7E4638'], [1, '#3E2030']));
    p.ellipse(0, 92, 74, 46, '#2E1626', { opacity: 0.45 });
    p.brush([[-62, 168], [-30, 130], [0, 182], [30, 130], [62, 168]], '#3E2030', 9, undefined, { opacity: 0.6 }); p.brush([[-92, 120], [-88, 30], [-60, -60]], '#D89A68', 12, undefined, { opacity: 0.7 });
    for (const k of [-1, 1]) { p.fill([[k * 30, -196, 'c'], [k * 74, -300, 'c'], [k * 78, -190, 'c']], coat); p.fill([[k * 44, -200, 'c'], [k * 68, -268, 'c'], [k * 66, -196, 'c']], '#5E3038'); }
    p.fill([[-66, -214], [0, -236], [66, -214], [72, -110], [50, 10], [56, 76], [0, 108], [-56, 76], [-50, 10], [-72, -110]], coat);
    p.fill([[-16, -190], [16, -190], [20, -60], [28, 40], [0, 70], [-28, 40], [-20, -60]], '#FFF4E0');
    p.fill([[-54, 50], [0, 36], [54, 50], [46, 92], [0, 108], [-46, 92]], '#6E4248');
    for (const k of [-1, 1]) { p.ellipse(k * 27, 70, 11, 8, '#2A1426'); p.ellipse(k * 56, -116, 13, 16, '#1E1020'); p.ellipse(k * 53, -122, 4, 5, '#FFFFFF'); p.path(`M${k * 40} -138Q${k * 60} -150 ${k * 72} -130`, 'none', { stroke: '#5E3038', strokeWidth: 7, strokeLinecap: 'round' }); }
    p.fill([[-40, -226], [0, -262], [44, -226], [30, -150], [12, -120, 'c'], [4, -168], [-14, -128, 'c'], [-22, -170]], '#3E2030');
    p.path('M-70 -90Q0 -70 70 -90M-52 26Q0 44 52 26M-70 -90L-52 26M70 -90L52 26', 'none', { stroke: '#C8404E', strokeWidth: 11 });
    for (const k of [-1, 1]) p.ellipse(k * 61, -34, 12, 12, '#F0C25C');
    // Somebody has tied a bow on it.
    p.group({ transform: 'translate(-58 -214) rotate(-24) scale(0.62)' }, () => { for (const k of [-1, 1]) { p.fill([[0, 0, 'c'], [k * 70, -50], [k * 84, 0], [k * 72, 34], [0, 0, 'c']], p.linear(k * 84, 0, 0, 0, [0, '#96A2F4'], [1, '#4E58B4'])); p.fill([[0, 0, 'c'], [k * 22, 40], [k * 44, 96, 'c'], [k * 14, 84, 'c']], '#5E6AC8'); } p.ellipse(0, 0, 17, 17, '#A8B0F4'); });
  });
}

/** One of the walls, -1 or 1, with its stones, its handrail and its lights, which get smaller down the stairs. */
function wall(p, k, near, far) {
  // The top edge stays 270 above the stairs, as the ceiling in `queue` does; change one alone and
  // they no longer meet.
  const x = 132 * k, shape = face([x, down(near), near], [x, down(near) + 270, near], [x, down(far) + 270, far], [x, down(far), far]);
  p.path(shape, p.linear(810 + k * 90, 0, 810 + k * 620, 0, [0, '#4A3C6E'], [0.5, '#86749E'], [1, k < 0 ? '#6A5A88' : '#54467A']));
  p.inside(shape, () => {
    let joints = '', light = '';
    // The courses run level while the stairs fall, so they start above the wall's highest point
    // (240 against 236) and end below its lowest (-610 against -528). The clip cuts off the rest.
    for (let y = 240, row = 0; y > -620; y -= 34, row++) {
      joints += rail([x, y, near], [x, y, far]); light += rail([x, y - 2.5, near], [x, y - 2.5, far]);
      // Odd rows begin half a stone further on, so that upright joints don't line up: 62, 126, 190
      // in one row, 94, 158, 222 in the next.
      for (let z = near + (row % 2) * 32; z < far; z += 64) joints += rail([x, y, z], [x, y - 34, z]);
    }
    p.path(light, 'none', { stroke: '#C4B0CC', strokeWidth: 4, opacity: 0.3 });
    p.path(joints, 'none', { stroke: '#3A2E5E', strokeWidth: 5, opacity: 0.55 });
  });
  for (const z of [760, 500, 320, 205]) {
    const [u, v] = seen([x * 0.96, down(z) + 188, z]), r = 700 / z;
    p.glow(u, v - 8 * r, 120 * r, 110 * r, '#FFC06A', 0.75);
    p.path(`M${u} ${v + 26 * r}V${v + 2 * r}M${u - 7 * r} ${v + 2 * r}h${14 * r}`, 'none', { stroke: '#3A2440', strokeWidth: +(5 * r).toFixed(1), strokeLinecap: 'round' });
    p.fill([[u - 7 * r, v], [u - 5 * r, v - 12 * r], [u, v - 26 * r, 'c'], [u + 6 * r, v - 10 * r], [u + 7 * r, v]], '#FFB04A'); p.fill([[u - 3 * r, v], [u, v - 15 * r, 'c'], [u + 3 * r, v]], '#FFF4C8');
  }
  // One round bar out of three strokes, each thinner and a little higher than the last, so that
  // the light seems to lie on its upper side.
  const along = h => rail(...[near, 160, 300, far].map(z => [x * 0.93, down(z) + h, z]));
  p.path(along(86), 'none', { stroke: '#3A1E30', strokeWidth: 26 }); p.path(along(89), 'none', { stroke: '#B8744E', strokeWidth: 13 }); p.path(along(90.5), 'none', { stroke: '#F0BC88', strokeWidth: 4 });
}

/** The stairs up to the attic, seen from its door: the court queues on them, by rank, all the way down. */
export function queue(p) {
  const near = 62, far = 960, step = 30, floor = (w, z) => [w, down(z), z];
  p.path('M0 0H1620V1920H0Z', '#2A2050');
  // The stairs turn there, and one sees that it's raining.
  p.path(face([-132, down(far), far], [132, down(far), far], [132, down(far) + 270, far], [-132, down(far) + 270, far]), '#564878');
  // These are picture coordinates that don't go through `seen`: if `far`, the slope or the view
  // changes, the window must be moved by hand.
  p.path('M774 520V420Q774 384 810 380Q846 384 846 420V520Z', p.linear(0, 380, 0, 520, [0, '#7E9AD0'], [1, '#C8D4EE'])); p.path('M810 382V520M774 452H846', 'none', { stroke: '#3A2E5E', strokeWidth: 5 }); p.glow(810, 450, 170, 150, '#BFD0F4', 0.6);
  const ceiling = face([-132, down(near) + 270, near], [132, down(near) + 270, near], [132, down(far) + 270, far], [-132, down(far) + 270, far]);
  p.path(ceiling, p.linear(0, 0, 0, 360, [0, '#3A2A4E'], [1, '#7A5A70']));
  // Beams thicken as they come nearer: 10 wide at 900, 40 at 225, which is the last, since 150
  // fails the test.
  for (let z = 900; z > 150; z -= 75) p.path(rail([-132, down(z) + 266, z], [132, down(z) + 266, z]), 'none', { stroke: '#2A1C3C', strokeWidth: +(9000 / z).toFixed(1) });
  wall(p, -1, near, far); wall(p, 1, near, far);
  // Of each step one sees what lies before its edge; the one above throws its shadow on it.
  const tones = [['#D8CCDE', '#8E7EA8', '#4A3C6C'], ['#DC5A70', '#A83450', '#5A1836']];
  // From far to near, thirty strips in all. The last runs from 90 to 60, just past `near`, so no
  // bare edge is left.
  for (let z = far; z > near; z -= step) {
    const [, top] = seen(floor(0, z)), [, bottom] = seen(floor(0, z - step));
    // First the whole step in the pale tones, then the carpet over it in the red ones. The
    // gradient is tied to this strip's own top and bottom, so each strip needs a new one.
    for (const [i, w] of [132, 58].entries()) p.path(face(floor(-w, z), floor(w, z), floor(w, z - step), floor(-w, z - step)), p.linear(0, +top.toFixed(1), 0, +bottom.toFixed(1), [0, tones[i][0]], [0.16, tones[i][0]], [0.2, tones[i][1]], [1, tones[i][2]]));
    const r = 700 / z;
    for (const k of [-1, 1]) p.path(face(floor(k * 58, z), floor(k * 53, z), floor(k * 53, z - step), floor(k * 58, z - step)), '#D9A95E', { opacity: 0.85 });
    // A rod holds the carpet.
    if (z < 620) { p.path(rail(floor(-63, z - step * 0.9), floor(63, z - step * 0.9)), 'none', { stroke: '#F0C67E', strokeWidth: +(2.6 * r).toFixed(1), strokeLinecap: 'round' }); }
  }
  const men = ['baron', 'squire', 'heir', 'count', 'page', 'marquis'], women = ['niece', 'duchess', 'lady'];
  // Nine pairs from the back to the front: only the order of painting lets the nearer ones hide
  // those behind.
  for (const [i, z] of [880, 760, 660, 570, 490, 415, 345, 282, 228].entries()) {
    // The horse, at 268, is slightly nearer than the eighth pair at 282 but is painted before it,
    // so that the two may overlap its sides. It stays outside `p.lit` and keeps its full colours.
    if (i === 7) { const [x, y] = seen(floor(2, 268)); p.ellipse(x, y - 2, 130, 20, '#2A1030', { opacity: 0.55 }); horse(p, [x, y - 272], 0.95); }
    const light = 0.56 + i * 0.05;
    // The size is 120.4 over the distance: 0.14 for the man at 880, 0.53 for the one at 228. The
    // woman (`j` is 1) stands 14 further off. With `i % 6` and `i % 3` the pairs repeat from the
    // seventh row on, baron and niece first.
    p.lit([light + 0.06, light - 0.02, light + 0.14], () => { for (const [j, side] of [[0, -92], [1, 90]]) { const [x, y] = seen(floor(side + (i % 2 ? 7 : -5), z + j * 14)), size = 172 * 0.7 / (z + j * 14); p.ellipse(x, y, size * 190, size * 26, '#2A1030', { opacity: 0.45 }); somebody(p, [x, y + size * 16], size, 'court-' + (j ? women[i % 3] : men[i % 6]), { flip: !j }); } });
  }
  p.path('M0 1180H1620V1920H0Z', p.linear(0, 1180, 0, 1920, [0, '#1E1438', 0], [1, '#1E1438', 0.75]));
}

// The lowest branch of the glass orchard, with what grew on it this year.
import { apple } from './branches.js';
import { crown, flecks, limb } from './glasstrees.js';
import { drifts, tuft } from './land.js';

/** A ladder that leans in a tree, between the points of its feet and of its ends. */
function ladder(p, feet, ends) {
  const on = (k, t) => [feet[k][0] + (ends[k][0] - feet[k][0]) * t, feet[k][1] + (ends[k][1] - feet[k][1]) * t].map(v => v.toFixed(0)).join(' ');
  // It's lit from the left, where the sun is.
  for (const [tone, width, shift] of [['#5A3C50', 26, 0], ['#9E6E5C', 17, -3], ['#E6BC94', 6, -7]]) p.group({ transform: `translate(${shift} ${shift / 2})` }, () => {
    let rungs = '';
    for (let t = 0.07; t < 0.98; t += 0.105) rungs += `M${on(0, t)}L${on(1, t)}`;
    p.path(rungs, 'none', { stroke: tone, strokeWidth: width * 0.8, strokeLinecap: 'round' });
    for (const k of [0, 1]) p.path(`M${on(k, 0)}L${on(k, 1)}`, 'none', { stroke: tone, strokeWidth: width, strokeLinecap: 'round' });
  });
}

function lowBranch(s) {
  const { p } = s, blades = ['#6FA864', '#CBE58E', '#4A8656'];
  p.group({ transform: 'translate(-380 -180) scale(1.5)', blur: 4 }, () => p.body.push('<use href="../orchard/day.svg"/>'));
  p.glow(760, 640, 760, 560, '#FFF6CC', 0.4);
  // Its shade lies on the grass, and in that the light of its leaves.
  p.glow(1000, 1500, 760, 150, '#1F4A48', 0.6);
  flecks(p, [900, 1480, 620, 120], 130, { seed: 3, size: 44, opacity: 0.55 });
  drifts(p, [[330, 1300, 100], [300, 1440, 120], [1300, 1420, 110], [1350, 1640, 160]], ['#FFF6D8', '#F4B8CC', '#C9C0F4'], 5);
  for (const [x, y, w, tone] of [[420, 180, 420, '#A8DCEC'], [900, 120, 460, '#F4C4DC'], [1290, 260, 420, '#B8B4F0']]) p.glow(x, y, w, w * 0.6, tone, 0.5);
  crown(p, [
    [[[1350, 700], [1180, 420], [1000, 200], [860, 20]], 54, 0.3],
    [[[1370, 640], [1390, 360], [1320, 120], [1340, -60]], 60, 0.3],
    [[[1120, 520], [820, 392], [560, 404], [330, 520], [210, 660]], 46, 0.34],
    [[[760, 392], [560, 250], [360, 190], [180, 210]], 26, 0.2],
    [[[1010, 220], [760, 130], [560, 60]], 22, 0.2],
  ], { seed: 14, sun: [700, 380], size: 50, reach: 150, apart: 44, fruit: 7 });
  limb(p, [[1440, 1500], [1420, 1180], [1400, 900], [1340, 680], [1120, 520], [980, 440]], 128);
  ladder(p, [[1104, 1500], [1276, 1524]], [[1150, 430], [1286, 440]]);
  for (const [x, y, w] of [[1104, 1516, 130], [1282, 1540, 130], [1460, 1530, 200]]) tuft(p, [x, y], w, 74, blades, x);
  limb(p, [[846, 398], [872, 470], [850, 560], [822, 596]], 17);
  apple(p, [800, 738]);
  p.path('M0 1250H1620V1920H0Z', p.linear(0, 1250, 0, 1920, [0, '#1F3E40', 0], [1, '#1F3E40', 0.6]));
}

export const lowbranch = { 'apple/apple': { draw: s => s.ground(() => lowBranch(s)) } };

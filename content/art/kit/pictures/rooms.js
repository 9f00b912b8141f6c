// Rooms and yards of the city.
import { cloth } from '../cloth.js';
import { dice } from '../curve.js';
import { flagstones } from './land.js';

/**
 * The three keys are those that `cloth` is given for its tones; the furniture below also takes
 * them one by one for gradients and strokes.
 */
const brass = { base: '#D9A650', dark: '#8A5A30', light: '#FFE3A0' }, oak = { base: '#9A6248', dark: '#4E2C34', light: '#D69A6C' };

/** Vivienne's room over the club, on a Monday afternoon: she has made the bed, and packed. */
function upstairs(p) {
  // The numbers from `random` are used up in order, first by the windows of the roofs and then by
  // the joints of the floor, so another house outside also moves the joints inside. `corner` marks
  // every point with 'c'.
  const random = dice(9), corner = (...points) => points.map(([x, y]) => [x, y, 'c']);
  p.path('M0 0H1620V1150H0Z', p.pattern(120, 150, '<rect width="120" height="150" fill="#8FA3A0"/><rect width="60" height="150" fill="#9DB0A8"/><path d="M30 96Q26 74 30 58M30 84q-14-2-16-14q14 0 16 14M30 78q14-2 16-14q-14 0-16 14" fill="none" stroke="#5E7E72" stroke-width="4"/><circle cx="30" cy="46" r="13" fill="#D98A8E"/><path d="M22 46q8-10 16 0M25 50q5 6 10 0" fill="none" stroke="#F6C8C0" stroke-width="3"/>'));
  // The daylight on the wallpaper, laid over it half transparent: warmest at 0.22, about x 356,
  // beside the window, and darkest at the right edge.
  p.path('M0 0H1620V1150H0Z', p.linear(0, 0, 1620, 0, [0, '#2A2A4C', 0.5], [0.22, '#FFE8C0', 0.2], [0.5, '#2A2A4C', 0.12], [1, '#1E1638', 0.72]));
  p.path('M0 0H1620V160H0Z', p.linear(0, 0, 0, 160, [0, '#1E1638', 0.6], [1, '#1E1638', 0]));
  // The window: roofs, and the back of the moon over the club's door.
  p.path('M330 150H730V700H330Z', '#F6EADA');
  p.path('M352 172H708V676H352Z', p.linear(0, 172, 0, 676, [0, '#6FAAD2'], [0.6, '#CFE2E0'], [1, '#FFE6BE']));
  // Every house reaches down to 676, the lower edge of the glass. The limit of `w - 14` keeps a
  // window of 12 inside its wall: the first house, from 352 to 436, has them at 364, 390 and 416.
  // About one in four is lit.
  for (const [x, y, w, tone] of [[352, 520, 84, '#8C92B4'], [426, 430, 74, '#A6A6C2'], [508, 500, 92, '#7F84AA'], [612, 452, 96, '#9A9CBC']]) { p.path(`M${x} ${y}H${x + w}V676H${x}Z`, tone); for (let v = y + 20; v < 650; v += 40) for (let u = x + 12; u < x + w - 14; u += 26) p.path(`M${u} ${v}h12v18h-12Z`, random() < 0.25 ? '#FFE2A0' : '#5E6690'); }
  // Seven bulbs follow the outer curve of the crescent, at a radius of 86 within its 100, from 1.9
  // to 4.36 radians, which is its left side.
  p.group({ transform: 'translate(560 330) rotate(12)' }, () => { p.path('M30 -96A100 100 0 1 0 30 96A74 74 0 1 1 30 -96Z', '#B88A4E'); for (let i = 0; i < 7; i++) { const a = 1.9 + i * 0.41; p.ellipse(Math.cos(a) * 86 + 4, Math.sin(a) * 86, 7, 7, '#FFF0C4'); } });
  // The bars come after the view, so that they stand in front of it; 530 is the middle of the
  // glass.
  p.path('M530 172V676M352 420H708', 'none', { stroke: '#F6EADA', strokeWidth: 15 });
  p.path('M310 696H750V726H310Z', p.linear(0, 696, 0, 726, [0, '#FFF8EC'], [1, '#B8A498']));
  p.path('M280 128H780V142H280Z', brass.base);
  for (const x of [280, 780]) p.ellipse(x, 135, 15, 15, brass.light);
  const curtain = { base: '#E6A8A0', dark: '#9C5E70', light: '#FFDCCC' };
  // `at` measures from the window's middle, so one outline serves both curtains: `at(240, 140)` is
  // x 290 on the left and 770 on the right. The shading also runs from the outer edge to the inner
  // one. The band goes on last, over the folds.
  for (const k of [-1, 1]) { const at = (u, v) => [530 + k * u, v]; cloth(p, curtain, [[...at(240, 140), 'c'], [...at(96, 140), 'c'], at(110, 330), at(170, 520), at(176, 620), [...at(150, 780), 'c'], [...at(246, 786), 'c'], at(250, 500)], { from: at(240, 0), to: at(96, 0), rim: false, folds: [[at(210, 170), at(206, 400), at(222, 760)], [at(160, 160), at(172, 380), at(196, 760)], [at(126, 160), at(146, 360), at(186, 540)]], width: 13 }); p.stroke([at(166, 560), at(216, 574), at(250, 560)], '#C8606E', 13); }
  // The floor, with the sun on it.
  p.path('M0 1130H1620V1156H0Z', '#E8DCD0');
  p.path('M0 1156H1620V1920H0Z', p.linear(0, 1156, 0, 1920, [0, '#A8705A'], [0.3, '#7E4E4C'], [1, '#2A1630']));
  // The boards spread from 96 apart at the wall to 330 apart at the bottom of the picture, both
  // counted from x 810.
  for (let i = -14; i < 15; i++) p.stroke([[810 + i * 96, 1156], [810 + i * 330, 1920]], '#4E2C38', 5, { opacity: 0.7 });
  // `k` is the width of a board at the height `y`: 96 at 1156 and about 330 at 1920, the same as
  // the lines above, so each joint ends exactly on two of them. If the spacing there changes,
  // 0.306 must too. The power of 1.5 draws more joints towards the wall.
  for (let i = 0; i < 34; i++) { const y = 1176 + random() ** 1.5 * 700, k = 96 + (y - 1156) * 0.306, n = Math.floor(random() * 20 - 10); p.stroke([[810 + n * k, y], [810 + (n + 1) * k, y]], '#4E2C38', 4, { opacity: 0.6 }); }
  p.fill(corner([430, 1240], [720, 1240], [1010, 1640], [610, 1640]), '#FFD9A0', { opacity: 0.24, blur: 9 });
  // The wardrobe, with its doors open, and everything that she has worn.
  p.ellipse(1140, 1176, 330, 18, '#1E0E22', { opacity: 0.55, blur: 8 });
  p.path('M880 220H1396V1170H880Z', p.linear(880, 0, 1396, 0, [0, oak.light], [0.2, oak.base], [1, oak.dark]));
  p.path('M856 186H1420V228H856Z', p.linear(0, 186, 0, 228, [0, '#E6B080'], [1, oak.base]));
  // The dark inside is painted first, then the rail, the clothes and the shoes, and the doors
  // last, over the edges of the frame.
  p.path('M912 262H1364V1106H912Z', p.linear(0, 262, 0, 1106, [0, '#2A1830'], [1, '#150C1E']));
  p.path('M912 316H1364', 'none', { stroke: brass.base, strokeWidth: 10 });
  for (const [x, hem, tone] of [[962, 910, { base: '#1F8A6A', dark: '#0E4A46', light: '#5FC8A0' }], [1038, 960, { base: '#E2A234', dark: '#945A22', light: '#FFD880' }], [1116, 880, { base: '#B8304E', dark: '#641634', light: '#E8707E' }], [1194, 970, { base: '#3E62B0', dark: '#1E2E6A', light: '#86A8E8' }], [1276, 900, { base: '#8A4AA0', dark: '#46205E', light: '#C48AD6' }]]) {
    p.path(`M${x} 316V340M${x - 36} 366L${x} 342L${x + 36} 366`, 'none', { stroke: '#D9A27C', strokeWidth: 8, strokeLinecap: 'round' });
    // The outline is the same on both sides of `x`, and only the hem's height differs. Hems are 92
    // wide but hang at most 82 apart, so each dress covers a little of the one before.
    cloth(p, tone, [[x - 34, 368, 'c'], [x, 392], [x + 34, 368, 'c'], [x + 30, 450], [x + 22, 520], [x + 34, 680], [x + 46, hem, 'c'], [x, hem + 14], [x - 46, hem, 'c'], [x - 34, 680], [x - 22, 520], [x - 30, 450]], { from: [x - 46, 0], to: [x + 46, 0], rim: false, folds: [[[x - 12, 540], [x - 18, 700], [x - 24, hem - 10]], [[x + 12, 540], [x + 16, 700], [x + 22, hem - 10]]], width: 9 });
  }
  // The second shoe is the first one moved by 40. Soles end at 1100, just above the wardrobe's
  // floor at 1106.
  for (const [x, tone] of [[960, '#C8404E'], [1050, '#E8B24C'], [1140, '#2E7A66'], [1240, '#D98AA0']]) for (const k of [0, 40]) { p.fill([[x + k - 14, 1100, 'c'], [x + k - 16, 1050], [x + k - 4, 1040, 'c'], [x + k + 14, 1078], [x + k + 30, 1092], [x + k + 30, 1100, 'c']], tone); }
  // Each door is hinged at `x` and opens 78 outwards to `u`. The outer edge is 914 high against
  // 902 at the hinge, which makes it seem nearer.
  for (const k of [-1, 1]) { const x = k < 0 ? 900 : 1378, u = x + k * 78; p.path(`M${x} 240L${u} 276V1190L${x} 1142Z`, p.linear(x, 0, u, 0, [0, k < 0 ? oak.light : oak.dark], [1, k < 0 ? oak.base : '#341C2A'])); p.path(`M${x + k * 16} 290L${u - k * 14} 316V690L${x + k * 16} 668ZM${x + k * 16} 730L${u - k * 14} 754V1130L${x + k * 16} 1094Z`, 'none', { stroke: oak.dark, strokeWidth: 5, opacity: 0.7 }); }
  // A round rug.
  p.ellipse(900, 1432, 420, 96, '#2A1428', { opacity: 0.4, blur: 9 });
  // Largest first, since each ring is a whole ellipse and the next one covers its middle.
  for (const [k, tone] of [[1, '#7E2E4A'], [0.86, '#E2B07A'], [0.8, '#2F6A6E'], [0.5, '#E2B07A'], [0.45, '#A8405A']]) p.ellipse(900, 1424, +(420 * k).toFixed(0), +(92 * k).toFixed(0), tone);
  // The bed: brass, a quilt of many pieces, and a suitcase.
  p.ellipse(640, 1346, 420, 28, '#1E0E22', { opacity: 0.55, blur: 12 });
  // One end of the bed: two posts, two rails that rise by 34 across the width, and four uprights
  // between them. `top` is where the posts begin, and their knobs sit above that.
  const bars = (x, top, foot, wide) => {
    for (const u of [x, x + wide]) { p.path(`M${u - 8} ${top}H${u + 8}V${foot}H${u - 8}Z`, p.linear(u - 8, 0, u + 8, 0, [0, brass.light], [1, brass.dark])); p.ellipse(u, top - 8, 16, 16, p.radial(u - 5, top - 14, 20, [0, '#FFF6D6'], [1, brass.dark])); }
    for (const v of [top + 30, top + 170]) p.path(`M${x} ${v}L${x + wide} ${v - 34}`, 'none', { stroke: brass.base, strokeWidth: 11 });
    // An upright starts on the slope of the upper rail and is 140 long, the distance between the
    // rails. At the head with `i` 1 it runs from 903.2 to 1043.2, where the lower rail passes.
    for (let i = 1; i < 5; i++) p.path(`M${x + wide * i / 5} ${top + 30 - 34 * i / 5}v140`, 'none', { stroke: brass.base, strokeWidth: 6 });
  };
  // The head end goes before the pillow and the quilt, which lie in front of it; the foot end is
  // drawn after them.
  bars(276, 880, 1330, 74);
  cloth(p, { base: '#F2E6DE', dark: '#A8909C', light: '#FFFFFF' }, [[300, 1120], [330, 1046], [420, 1028], [500, 1050], [520, 1104], [470, 1136], [350, 1142]], { from: [300, 1030], to: [500, 1140], rim: false, folds: [[[340, 1080], [400, 1094], [470, 1076]]] });
  const top = corner([330, 1150], [404, 1084], [1010, 1084], [960, 1150]), side = [[326, 1148, 'c'], [962, 1148, 'c'], [968, 1290, 'c'], [880, 1300], [780, 1288], [680, 1302], [560, 1290], [440, 1302], [322, 1290, 'c']];
  p.fill(side, '#8C3E5A'); p.fill(top, '#E48A94');
  const pieces = ['#E8A0A4', '#F2C8B4', '#C8606E', '#E2B07A', '#B87A98', '#D98A8E'];
  // Eleven pieces of 59 and three rows of 52 reach a little past the side, and the clip trims
  // them. Steps of 2 through six colours give a row 0, 2, 4 and the next 3, 5, 1, so neighbours
  // never match.
  p.inside(side, () => { for (let r = 0; r < 3; r++) for (let c = 0; c < 11; c++) p.path(`M${326 + c * 59} ${1148 + r * 52}h59v52h-59Z`, pieces[(c * 2 + r * 3) % 6], { stroke: '#8C3E5A', strokeWidth: 3 }); p.path('M320 1140H980V1310H320Z', p.linear(0, 1148, 0, 1300, [0, '#4E1C3C', 0.15], [1, '#4E1C3C', 0.6])); });
  // The columns narrow from 59 at the front to about 54 at the back, and the first follows the
  // quilt's slanting edge from 330 to 404. The 10 keeps the index from going below zero: `c`
  // starts at -1, and a negative remainder would find no colour.
  p.inside(top, () => { for (let r = 0; r < 2; r++) for (let c = -1; c < 12; c++) { const x = y => 330 + (1150 - y) * 1.12 + c * (59 - (1150 - y) * 0.08), [a, b] = [1150 - r * 33, 1117 - r * 33]; p.fill(corner([x(a), a], [x(a) + 58, a], [x(b) + 55, b], [x(b), b]), pieces[(c * 5 + r * 2 + 10) % 6], { stroke: '#B8566A', strokeWidth: 2.5 }); } });
  bars(952, 980, 1344, 60);
  p.ellipse(700, 1120, 150, 14, '#5A1E3C', { opacity: 0.5, blur: 5 });
  cloth(p, { base: '#9A5E3C', dark: '#54302C', light: '#D0935E' }, corner([570, 950], [820, 950], [826, 1116], [564, 1116]), { from: [564, 950], to: [826, 1116], rim: false });
  // The lid's upper face is light and the right side dark, as the window is on the left.
  p.fill(corner([570, 950], [600, 930], [840, 930], [820, 950]), '#C88A5A'); p.fill(corner([820, 950], [840, 930], [846, 1090], [826, 1116]), '#5E342E');
  p.path('M660 934Q662 894 704 894T748 934', 'none', { stroke: '#4A2826', strokeWidth: 15, strokeLinecap: 'round' });
  for (const x of [614, 764]) { p.path(`M${x} 950H${x + 22}V1116H${x}Z`, '#5E342E'); p.path(`M${x - 4} 1010H${x + 26}V1036H${x - 4}Z`, brass.base); }
  p.path('M564 1006H826', 'none', { stroke: '#54302C', strokeWidth: 4 });
  // The can that she waters paper palms with.
  p.ellipse(1182, 1390, 100, 13, '#1E0E22', { opacity: 0.5, blur: 6 });
  p.path('M1120 1290L1050 1236', 'none', { stroke: '#3A8078', strokeWidth: 20, strokeLinecap: 'round' });
  p.ellipse(1046, 1232, 25, 13, '#7FC4B6');
  // The body comes after the spout and hides the end where it joins.
  cloth(p, { base: '#4E9E94', dark: '#245A60', light: '#9ADACA' }, [[1116, 1270, 'c'], [1240, 1270, 'c'], [1250, 1386, 'c'], [1182, 1396], [1108, 1386, 'c']], { from: [1108, 0], to: [1250, 0], rim: false });
  p.ellipse(1178, 1270, 62, 13, '#1E4A50');
  p.path('M1240 1290Q1310 1290 1300 1346Q1290 1376 1250 1370', 'none', { stroke: '#3A8078', strokeWidth: 13 });
  // Last of all, so that the shade towards the lower edge falls on everything in the room.
  p.path('M0 1380H1620V1920H0Z', p.linear(0, 1380, 0, 1920, [0, '#1A0E26', 0], [1, '#1A0E26', 0.65]));
}

/** Behind the club, after rain: what stands between the two walls, on wet stones. */
function alley(p) {
  // `sides` gives the left and right edge of the ground at a height: 540 and 1080 at 1118, where
  // the walls end, and about 0 and 1620 at 1402. Further down both lie outside the picture.
  const sides = y => [540 - (y - 1118) * 1.9, 1080 + (y - 1118) * 1.9], tin = { base: '#6E7290', dark: '#2E2C50', light: '#B4B8D4' };
  // The car and the hydrant stand on what is drawn here, and so are left free.
  p.inside('M0 1120H560L600 1240H760L820 1212H1330L1400 1150H1620V1920H0Z', () => flagstones(p, 1118, sides, ['#18132E', '#40386A', '#524A80'], { foot: '#100C24', seed: 31 }));
  // Each puddle has a centre, a half width and the colour of the light in it. Its height is 0.15
  // of the width, so it lies flat: 230 gives 34.5.
  for (const [x, y, w, tone] of [[420, 1330, 150, '#F2A070'], [760, 1420, 230, '#FFE6A8'], [1120, 1330, 170, '#FFE6A8'], [540, 1560, 260, '#8E86C8'], [1150, 1600, 280, '#8E86C8']]) {
    p.ellipse(x, y, w, w * 0.15, p.linear(0, y - w * 0.15, 0, y + w * 0.15, [0, '#6A62A0'], [1, '#2A2656']), { opacity: 0.85 });
    for (const [u, v, k] of [[-0.2, -0.03, 0.5], [0.1, 0.03, 0.36]]) p.ellipse(x + u * w, y + v * w, +(w * k).toFixed(0), +(w * 0.03).toFixed(0), tone, { opacity: 0.7 });
  }
  // The door's light falls out over the stones.
  p.fill([[396, 1216, 'c'], [478, 1150, 'c'], [700, 1270, 'c'], [560, 1420, 'c']], '#FFB070', { opacity: 0.28, blur: 12 });
  // Bins, and boxes that bottles came in.
  for (const [x, y, k, open] of [[1430, 1400, 1.1, true], [1290, 1330, 0.84]]) p.group({ transform: `translate(${x} ${y}) scale(${k})` }, () => {
    p.ellipse(10, 2, 96, 15, '#0C0820', { opacity: 0.6, blur: 6 });
    // The foot of the bin is at 0, so that the point in the list is where it stands and the scale
    // makes it grow upwards.
    cloth(p, tin, [[-72, -196, 'c'], [72, -196, 'c'], [62, 0, 'c'], [0, 10], [-62, 0, 'c']], { from: [-72, 0], to: [72, 0], rim: false });
    for (const u of [-44, -20, 6, 32]) p.path(`M${u} -186L${u * 0.88} -6`, 'none', { stroke: tin.dark, strokeWidth: 5, opacity: 0.6 });
    // The second bin has no fourth entry, so `open` is undefined and its lid lies straight; the
    // other's is moved and tilted.
    p.group({ transform: open ? 'translate(14 -206) rotate(-13)' : 'translate(0 -200)' }, () => { p.ellipse(0, 0, 82, 17, tin.base); p.ellipse(0, -7, 74, 15, p.linear(-74, 0, 74, 0, [0, tin.light], [1, tin.dark])); p.path('M-16 -20Q0 -38 16 -20', 'none', { stroke: tin.light, strokeWidth: 7 }); });
  });
  for (const [x, y] of [[316, 1392], [344, 1300]]) {
    cloth(p, { base: '#9A6248', dark: '#4A2838', light: '#D89A6C' }, [[x - 86, y - 88, 'c'], [x + 86, y - 88, 'c'], [x + 86, y, 'c'], [x - 86, y, 'c']], { from: [x - 86, y - 88], to: [x + 86, y], rim: false });
    for (const v of [-62, -34]) p.path(`M${x - 86} ${y + v}H${x + 86}`, 'none', { stroke: '#4A2838', strokeWidth: 6 });
    // Only the upper box, whose foot is at 1300, passes this test and gets bottles. They start 2
    // below its rim and are painted after it.
    if (y < 1350) for (let i = 0; i < 5; i++) { const u = x - 64 + i * 32; p.path(`M${u - 8} ${y - 86}V${y - 112}L${u - 4} ${y - 124}V${y - 146}H${u + 4}V${y - 124}L${u + 8} ${y - 112}V${y - 86}Z`, i % 2 ? '#3E8A6A' : '#7A4A34'); }
  }
  p.path('M0 1360H1620V1920H0Z', p.linear(0, 1360, 0, 1920, [0, '#0E0A20', 0], [1, '#0E0A20', 0.7]));
}

/**
 * `s.p` is read inside the callbacks, when `place` or `ground` runs them, and not before. `alley`
 * paints only the ground and what stands on it, no walls.
 */
export const rooms = {
  'alley/alley': { draw: s => s.place('alley/bare.svg', {}, () => alley(s.p)) },
  'upstairs/room': { draw: s => s.ground(() => upstairs(s.p)) },
};

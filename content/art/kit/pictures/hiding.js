// The room behind the throne: the best seat in the house.
import { cloth } from '../cloth.js';
import { dice } from '../curve.js';
import { depth } from './depth.js';
import { masonry } from './glasstrees.js';

/**
 * Both turn points in the room, as [x, y, z], into pieces of a path: `rail` joins two points,
 * `face` takes the corners of a flat shape. Everything here has y = 0 and so lies on the floor; a
 * larger z is further away.
 */
const { rail, face } = depth({ at: [810, 640] });

/** An armchair that somebody has sat in for years, with a shawl over its arm. */
function armchair(p) {
  const plush = { base: '#3C7A74', dark: '#183C48', light: '#78B8A8' }, wood = p.linear(940, 0, 1300, 0, [0, '#8A5A48'], [1, '#3A2030']);
  p.ellipse(1130, 1196, 250, 32, '#140A22', { opacity: 0.6 });
  // The legs start at 1130 and the front of the seat reaches down to 1140, so it hides where they
  // begin.
  for (const [x, y] of [[958, 1130], [1282, 1130]]) p.fill([[x - 17, y, 'c'], [x + 17, y, 'c'], [x + 9, y + 46], [x + 15, y + 76, 'c'], [x - 15, y + 76, 'c'], [x - 9, y + 46]], wood);
  // The back with its wings, the seat, and the arms.
  cloth(p, plush, [[950, 1010, 'c'], [938, 800], [946, 690], [1000, 622], [1120, 596], [1240, 622], [1296, 690], [1304, 800], [1292, 1010, 'c']], { from: [950, 600], to: [1290, 960], rim: false });
  // This panel is smaller than the back behind it, which spans 938 to 1304; what is left over at
  // the sides makes the wings.
  const back = [[990, 960, 'c'], [982, 780], [1010, 678], [1120, 648], [1232, 678], [1258, 780], [1252, 960, 'c']];
  p.fill(back, p.linear(990, 660, 1250, 940, [0, '#68AA9C'], [0.4, '#3F7E78'], [1, '#24525A']));
  // It's quilted, with buttons.
  let seams = '', knobs = '';
  // Two seams go down from each button to where the next row has its own: from 1060, 740 they end
  // at 1030, 810 and 1090, 806. Move a button, and its neighbours have to follow. A line only 0.1
  // long with round ends comes out as a dot, so all the knobs fit in one path.
  for (const [x, y] of [[1060, 740], [1120, 730], [1180, 740], [1030, 810], [1090, 804], [1150, 804], [1210, 810], [1060, 880], [1120, 874], [1180, 880]]) { seams += `M${x} ${y}Q${x - 20} ${y + 30} ${x - 30} ${y + 70}M${x} ${y}Q${x + 20} ${y + 30} ${x + 30} ${y + 66}`; knobs += `M${x} ${y}h.1`; }
  // The seams go first, then the knobs twice, wide and dark and then narrow and light, so that
  // each one has a rim.
  p.path(seams, 'none', { stroke: '#1E4A52', strokeWidth: 6, opacity: 0.5, strokeLinecap: 'round' }); p.path(knobs, 'none', { stroke: '#1E4A52', strokeWidth: 15, strokeLinecap: 'round' }); p.path(knobs, 'none', { stroke: '#9AD0C0', strokeWidth: 7, strokeLinecap: 'round' });
  cloth(p, plush, [[980, 960], [1120, 930], [1262, 960], [1274, 1010], [1262, 1050], [980, 1050], [968, 1010]], { from: [980, 930], to: [1270, 1060], rim: false });
  p.path('M962 1046H1280V1140H962Z', p.linear(962, 0, 1280, 0, [0, '#3F7E78'], [0.5, '#2C6266'], [1, '#183C48'])); p.path('M962 1134H1280', 'none', { stroke: '#D9A95E', strokeWidth: 9 });
  // Both arms come from one outline, mirrored about x = 1121: 130 becomes 991 on the left and 1251
  // on the right. The left one has lighter tones, since it's on the side of the curtain, where the
  // light comes in.
  for (const k of [-1, 1]) {
    const at = ([x, y, c]) => [1121 + k * x, y, c], arm = [[130, 1140, 'c'], [128, 930], [150, 886], [196, 884], [214, 930], [206, 1140, 'c']].map(at);
    // The gradient is measured with `k` as well, so it runs from the inner side to the outer side
    // on both arms.
    p.fill(arm, p.linear(1121 + k * 128, 0, 1121 + k * 214, 0, [0, k < 0 ? '#4A8C84' : '#2C6266'], [0.5, k < 0 ? '#72B4A6' : '#3C7A74'], [1, k < 0 ? '#3A746E' : '#16343F']));
    p.ellipse(1121 + k * 172, 926, 33, 36, k < 0 ? '#84C2B2' : '#3C7A74'); p.ellipse(1121 + k * 172, 926, 20, 22, 'none', { stroke: '#1E4A52', strokeWidth: 5, opacity: 0.6 });
  }
  // The shawl must come after the arms, as it hangs over the right one.
  cloth(p, { base: '#8A4A72', dark: '#44204A', light: '#C88AA8' }, [[1256, 878, 'c'], [1320, 884], [1342, 930], [1352, 1060], [1338, 1126, 'c'], [1292, 1112], [1252, 1120, 'c'], [1262, 1010]], { from: [1256, 880], to: [1350, 1100], rim: false, folds: [[[1284, 900], [1290, 1000], [1280, 1106]], [[1316, 910], [1322, 1010], [1316, 1110]]], width: 9 });
  // Nine threads, 10 apart, lean left and right by turns, so the fringe doesn't look like a comb.
  p.path(Array.from({ length: 9 }, (_, i) => `M${1256 + i * 10} 1116l${i % 2 ? 3 : -3} 24`).join(''), 'none', { stroke: '#C88AA8', strokeWidth: 4 });
}

/** The back of the curtain, with a hole in it at the height of one eye: the hall's light comes through. */
function curtain(p) {
  const edge = [[-20, -20, 'c'], [884, -20, 'c'], [874, 300], [892, 640], [880, 960], [900, 1180, 'c'], [-20, 1188, 'c']];
  // The shadow is the curtain's own outline, moved 34 to the right and 6 down. It keeps the corner
  // marks, and goes first so that only what sticks out is seen.
  p.fill(edge.map(([x, y, c]) => [x + 34, y + 6, c]), '#120820', { opacity: 0.5 });
  p.fill(edge, '#A02A48');
  p.inside(edge, () => {
    // Folds, which are round: each has its light and its shade.
    const random = dice(6);
    // The step is at the end of the body: a fold is 62 to 108 wide and `x` goes on by 2 less, so
    // that no gap opens between two folds. The last one may run past 900, and the clip cuts it
    // off. The middle sways by up to 13, the foot by 0.4 of that, and the top hangs straight.
    for (let x = -30; x < 900;) { const w = 62 + random() * 46, sway = (random() - 0.5) * 26; p.fill([[x, -30, 'c'], [x + w, -30, 'c'], [x + w + sway, 600], [x + w + sway * 0.4, 1200, 'c'], [x + sway * 0.4, 1200, 'c'], [x + sway, 600]], p.linear(x, 0, x + w, 0, [0, '#4E1030'], [0.3, '#A42C4A'], [0.52, '#D2566A'], [0.72, '#962543'], [1, '#4E1030'])); x += w - 2; }
    p.path('M0 0H900V1200H0Z', p.linear(0, 0, 0, 1200, [0, '#1E0A24', 0.55], [0.35, '#1E0A24', 0], [0.8, '#1E0A24', 0.1], [1, '#1E0A24', 0.55]));
    // 612, 560 is the hole. This glow, the bright spot with its torn edge, and the start of the
    // beam are all set by it and have to move together.
    p.glow(612, 560, 300, 330, '#FFB08A', 0.4);
    // Gold braid, and a hem that has been mended.
    p.path('M0 1128H900M0 1144H900', 'none', { stroke: '#E0AE58', strokeWidth: 7 }); p.path(Array.from({ length: 60 }, (_, i) => `M${i * 15} 1150v26`).join(''), 'none', { stroke: '#C88E44', strokeWidth: 8 });
    // The stitches run 4 outside the patch on all sides, so they are on the curtain's own cloth.
    p.path('M330 820h70v64h-70Z', '#A63A54', { opacity: 0.75 }); p.path('M326 816h78v72h-78Z', 'none', { stroke: '#F0C8A0', strokeWidth: 4, strokeDasharray: '9 7' });
  });
  // The beam shows the dust in the air, and ends on the wall.
  p.fill([[618, 552, 'c'], [1350, 330, 'c'], [1350, 700, 'c'], [618, 570, 'c']], p.linear(618, 0, 1330, 0, [0, '#FFE9B0', 0.55], [0.5, '#FFDFA0', 0.16], [1, '#FFDFA0', 0]));
  // The hole is painted after the beam, and outside the clip, so it covers the place where the
  // beam begins and its glow can spread.
  p.glow(612, 560, 130, 130, '#FFE2A8', 0.9); p.ellipse(612, 560, 15, 20, '#FFFBEA'); p.path('M600 544q12 -14 24 2M598 574q14 12 28 -2', 'none', { stroke: '#6A1A38', strokeWidth: 5, strokeLinecap: 'round' });
}

/**
 * Everything is painted from the back to the front, straight onto `p`: wall, floor, shelf and
 * carpet, then the curtain, the chair and the small things before it. What is drawn later hides
 * what is behind it, so the order of the steps matters.
 */
export function hiding(p) {
  const random = dice(15), back = 260, near = 90;
  p.path('M0 0H1620V1920H0Z', '#2A1C44');
  // The stones begin at 840 because the curtain, which comes later, covers everything to the left
  // of that.
  masonry(p, [840, 0, 1620, 1150], 118, ['#5E4C7E', '#6A5688', '#54447A', '#72608E'], { joint: '#2A2046', moss: '', seed: 11 });
  // The warm middle is close to the candle on the shelf, and the corners go dark.
  p.path('M840 0H1620V1150H840Z', p.radial(1260, 250, 700, [0, '#FFC87A', 0.42], [0.4, '#B8746E', 0.14], [1, '#160E2E', 0.62]));
  // The floor starts 2 above the end of the wall, so no line of the ground colour shows between
  // them.
  p.path('M0 1148H1620V1920H0Z', p.linear(0, 1148, 0, 1920, [0, '#8A5650'], [0.3, '#5E384A'], [1, '#1E1230']));
  let boards = '';
  // Long joints are 26 apart, and the short ones are 80 apart along a board. Where these begin
  // depends on the board: the first starts at 100, the next at 137, then 174, then 131, so that
  // joints of neighbours don't line up.
  for (let x = -300, i = 0; x <= 300; x += 26, i++) { boards += rail([x, 0, near], [x, 0, back]); for (let z = 100 + i * 37 % 80; z < back; z += 80) boards += rail([x, 0, z], [x + 26, 0, z]); }
  p.path(boards, 'none', { stroke: '#2E1A34', strokeWidth: 5, opacity: 0.6 });
  // A shelf: what one reads while they vote, a jar of peppermints, and a candle.
  p.path('M1010 306H1620V326H1010Z', p.linear(0, 306, 0, 326, [0, '#C08A5E'], [1, '#6A3E38'])); p.path('M1060 326l26 54h14V326ZM1300 326l26 54h14V326Z', '#5A3438');
  // Books are measured upwards from the shelf at 306. One that is 106 high begins at 200, with its
  // two bands at 0.8 and 0.7 of its height, about 221 and 232.
  for (const [x, w, h, tone] of [[1030, 30, 106, '#C8503C'], [1062, 26, 86, '#3F8E7E'], [1090, 32, 114, '#D8A040'], [1124, 24, 92, '#8A6AA8']]) { p.path(`M${x} ${306 - h}h${w}v${h}h${-w}Z`, p.linear(x, 0, x + w, 0, [0, tone], [1, '#4A2440'])); p.path(`M${x + 4} ${306 - h * 0.8}h${w - 8}M${x + 4} ${306 - h * 0.7}h${w - 8}`, 'none', { stroke: '#FFE6B0', strokeWidth: 4, opacity: 0.7 }); }
  // Eleven peppermints lie in rows of four from the bottom up, so the top row has three. Numbers
  // 0, 3, 6 and 9 are red.
  p.path('M1176 306V250Q1176 238 1188 238H1222Q1234 238 1234 250V306Z', '#CFE6EA', { opacity: 0.55 }); for (let i = 0; i < 11; i++) p.ellipse(1186 + i % 4 * 13, 298 - Math.floor(i / 4) * 13, 7, 6, i % 3 ? '#FFFFFF' : '#E8707E'); p.path('M1180 228H1230V240H1180Z', '#C8504A');
  p.glow(1290, 220, 330, 300, '#FFC878', 0.7); p.ellipse(1290, 300, 34, 9, '#E0AE58'); p.path('M1279 296V244H1301V296Z', p.linear(1279, 0, 1301, 0, [0, '#FFFBEA'], [1, '#D8B89A'])); p.fill([[1290, 196, 'c'], [1302, 224], [1290, 244], [1278, 224]], '#FFB648'); p.ellipse(1290, 231, 5, 9, '#FFF6D2');
  // She has kept the tickets. A small portrait hangs there too; its head is in the frame.
  p.group({ transform: 'translate(962 470) rotate(-3)' }, () => { p.path('M-52 -66H52V66H-52Z', p.linear(-52, -66, 52, 66, [0, '#FFE09A'], [1, '#8A5A34'])); p.path('M-40 -54H40V54H-40Z', '#3A2A4A'); p.fill([[-30, 54, 'c'], [-24, 16], [0, 6], [24, 16], [30, 54, 'c']], '#2E6E74'); p.ellipse(0, -12, 16, 20, '#F0C8A8'); p.path('M-16 -24L-18 -44L-6 -34L0 -46L6 -34L18 -44L16 -24Z', '#F0C25C'); });
  // The carpet, worn where she puts her feet.
  p.path(face([-30, 0, 250], [132, 0, 250], [118, 0, 168], [-62, 0, 168]), p.linear(0, 1160, 0, 1430, [0, '#8E3E5E'], [1, '#4E1E44'])); p.path(face([-24, 0, 244], [124, 0, 244], [112, 0, 174], [-54, 0, 174]), 'none', { stroke: '#E0AE58', strokeWidth: 7, opacity: 0.75 }); p.path(face([-14, 0, 236], [114, 0, 236], [104, 0, 182], [-44, 0, 182]), 'none', { stroke: '#E0AE58', strokeWidth: 3, opacity: 0.5 });
  // The curtain's shadow and the beam have to fall on the wall and the carpet, so those are there
  // already. The chair comes afterwards and stands in front of the beam.
  curtain(p);
  armchair(p);
  // Half a bun on the footstool.
  p.ellipse(812, 1262, 140, 20, '#140A22', { opacity: 0.55 });
  for (const x of [730, 886]) p.path(`M${x - 9} 1220h18l-4 40h-10Z`, '#5A3438');
  // These are the tones of the armchair's plush, written out again; a change of colour has to be
  // made in both places.
  cloth(p, { base: '#3C7A74', dark: '#183C48', light: '#78B8A8' }, [[694, 1184], [716, 1146], [808, 1132], [900, 1146], [924, 1184], [908, 1222, 'c'], [710, 1222, 'c']], { from: [700, 1130], to: [920, 1220], rim: false }); p.path('M704 1212Q808 1226 914 1212', 'none', { stroke: '#D9A95E', strokeWidth: 8 });
  p.ellipse(808, 1150, 66, 15, '#D8CCD8'); p.ellipse(808, 1147, 62, 13, '#FFFBF4'); p.fill([[768, 1144], [776, 1112], [812, 1100], [844, 1118], [836, 1132, 'c'], [848, 1146, 'c']], p.linear(770, 1100, 850, 1146, [0, '#F6C878'], [1, '#B06A34']));
  // There's tea in the can.
  p.ellipse(424, 1232, 124, 17, '#140A22', { opacity: 0.55 });
  const tin = p.linear(346, 0, 500, 0, [0, '#6E93A8'], [0.3, '#C4DEE6'], [0.55, '#7FA4B8'], [1, '#3A566E']);
  // The spout goes before the can, whose side then covers the end of it at 360, 1140.
  p.path('M360 1140L300 1070', 'none', { stroke: '#5A7E94', strokeWidth: 24, strokeLinecap: 'round' }); p.fill([[262, 1066], [286, 1044], [324, 1052], [300, 1084]], '#A8C8D4');
  p.path('M366 1062Q372 986 424 982Q476 986 482 1062', 'none', { stroke: '#5A7E94', strokeWidth: 16 }); p.fill([[350, 1062, 'c'], [498, 1062, 'c'], [508, 1226, 'c'], [424, 1238], [340, 1226, 'c']], tin); p.ellipse(424, 1062, 74, 14, '#4A2A28'); p.ellipse(424, 1060, 74, 14, 'none', { stroke: '#D8ECF2', strokeWidth: 6 }); p.path('M346 1120Q424 1134 502 1120M342 1196Q424 1210 506 1196', 'none', { stroke: '#3A566E', strokeWidth: 4, opacity: 0.6 });
  // Three wisps share one curve, moved sideways by -22, 4 and 30, and rise from just above the
  // tea.
  for (const k of [-22, 4, 30]) p.brush([[424 + k, 1050], [410 + k, 980], [438 + k, 910], [420 + k, 830]], '#FFFFFF', 17, undefined, { opacity: 0.2 });
  // One `t` sets both how far a mote is from the hole and how widely it may stray: nothing at 640,
  // up to 150 either way at 1240. So the dust spreads as the beam does.
  for (let i = 0; i < 26; i++) { const t = random(); p.ellipse(640 + t * 600, 556 + (random() - 0.5) * 300 * t, 2.5, 2.5, '#FFF0C8', { opacity: 0.7 }); }
  // This goes over everything, clear at 1250 and 0.8 dark at the bottom, so things in front sink
  // into the shade as well.
  p.path('M0 1250H1620V1920H0Z', p.linear(0, 1250, 0, 1920, [0, '#160C28', 0], [1, '#160C28', 0.8]));
}

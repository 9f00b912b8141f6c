// What two chefs have in one kitchen, from near.
import { cloth } from '../cloth.js';
import { box, dice, star } from '../curve.js';
import { burner } from './crumbs.js';
import { scrawl } from './glimpses.js';
import { glassJar } from './jars.js';
import { tongues } from './kindling.js';
import { steam } from './objects.js';

/**
 * The two arguments of s.sink, colour first and then the number, kept together so that hotPan,
 * splitSauce and lastHoney can spread them and end in the same dusk. The other four scenes pass a
 * pair of their own.
 */
const evening = ['#1A1024', 0.7];

/** A copper pan in which one could see oneself. Somebody has lit the gas under it. */
function hotPan(s) {
  // The outline goes down the left, along the bottom and up the right, and comes back along the
  // front of the rim. Those last three points lie on the ellipse of line-up 740, 452 with radii
  // 410 and 92: at x 960 that gives 452 + 78, so 530. Move the rim and they have to move too. The
  // list is filled first and then serves as the clip for the reflections.
  const { p } = s, side = [[330, 452, 'c'], [346, 700], [366, 868], [420, 906], [620, 930], [740, 934], [860, 930], [1060, 906], [1114, 868], [1134, 700], [1150, 452, 'c'], [960, 530], [740, 546], [520, 530]];
  s.place('kitchen/kitchen.svg', { zoom: 2.1, at: [720, 900], blur: 10, dark: 0.2 });
  burner(p, [740, 1000]);
  // The glow goes in after the burner and before the iron and the pan, so that both stand dark
  // against it.
  s.shine('flickers', 740, 960, 640, 200, '#FF9A4A', 0.5);
  // The iron that it stands on.
  const iron = 'M292 1030L330 934H1150L1188 1030M560 934L546 1030M920 934L934 1030';
  // One path is drawn twice, 18 wide in dark and then 7 wide in light, moved by -3 and -5. What
  // remains of the dark is the shadowed edge, and the light seems to come from the upper left. The
  // iron's top is at 934, where the pan's foot is.
  p.path(iron, 'none', { stroke: '#1A1020', strokeWidth: 18, strokeLinejoin: 'round' }); p.path(iron, 'none', { stroke: '#7A5A5C', strokeWidth: 7, strokeLinejoin: 'round', transform: 'translate(-3 -5)' });
  // One of four taps is on.
  for (const [x, turn] of [[400, 0], [630, 62], [860, 0], [1090, 0]]) {
    // A shadow, the rim of the tap and its darker face, in that order, each over the one before.
    // The grip follows on top.
    p.ellipse(x + 6, 1194, 66, 66, '#141226', { opacity: 0.6, blur: 7 }); p.ellipse(x, 1180, 60, 60, p.linear(x - 50, 1130, x + 50, 1230, [0, '#FFE0B8'], [0.5, '#B0704C'], [1, '#4A2430'])); p.ellipse(x, 1180, 47, 47, p.radial(x - 16, 1160, 76, [0, '#6A5A70'], [1, '#1E182C']));
    // Grip and mark turn together about the tap's middle at (x, 1180), or the mark would slide off
    // the grip. The turn also picks the colour: 0 counts as off and gives a pale mark, anything
    // else a red one, here the 62 at x 630.
    p.path(`M${x - 11} 1138H${x + 11}V1222H${x - 11}Z`, '#8A7A90', { transform: `rotate(${turn} ${x} 1180)` }); p.path(`M${x} 1142V1164`, 'none', { stroke: turn ? '#FF6A4A' : '#F4E8F0', strokeWidth: 9, strokeLinecap: 'round', transform: `rotate(${turn} ${x} 1180)` });
  }
  // Its handle, cast in iron.
  const handle = [[1120, 540], [1260, 506], [1420, 448], [1680, 360]];
  // Three strokes over the same points: a dark one 16 lower, the iron itself, and a thin gleam 13
  // higher. The handle begins at x 1120, inside the pan's outline, so that the side, which is
  // filled later, hides where it starts.
  p.brush(handle.map(([x, y]) => [x, y + 16]), '#1A0E1C', 62, () => 1); p.brush(handle, '#5A4450', 50, () => 1); p.brush(handle.map(([x, y]) => [x, y - 13]), '#D8A890', 11, () => 1, { opacity: 0.8 });
  p.ellipse(740, 452, 410, 92, '#6A2C20');
  // The lining is smaller than the copper ellipse beneath it, 392 by 80 against 410 by 92, and
  // sits 12 lower, which leaves a strip of copper at the far edge.
  p.ellipse(740, 464, 392, 80, p.linear(350, 0, 1130, 0, [0, '#8E8A9C'], [0.3, '#E8E0E6'], [0.6, '#A49AAC'], [1, '#F4ECEC']));
  p.ellipse(750, 488, 350, 54, '#6A5C70', { opacity: 0.55, blur: 8 });
  // The gradient runs only from left to right, and its light and dark stops take turns. That is
  // what makes a flat outline look round and polished. It also covers the lower half of the
  // ellipses above, so it must come after them.
  p.fill(side, p.linear(330, 0, 1150, 0, [0, '#6E281C'], [0.05, '#F0A070'], [0.13, '#C8623A'], [0.27, '#FFC896'], [0.37, '#F29A62'], [0.56, '#C45A36'], [0.78, '#7E2E24'], [0.92, '#B8523A'], [1, '#FFB88A']));
  // Everything in here is cut off at the pan's side. The firelight needs that, for it is a plain
  // rectangle from x 320 to 1160 and would otherwise stick out at the tapering foot.
  p.inside(side, () => {
    // All of the kitchen is in it, bent: a window, lamps, the shelf, and the flames.
    p.fill([[458, 570, 'c'], [572, 584, 'c'], [576, 790, 'c'], [476, 776, 'c']], '#FFF4DC', { opacity: 0.85, blur: 3 });
    p.path('M516 570V790M460 680L580 690', 'none', { stroke: '#D07A4C', strokeWidth: 9, opacity: 0.8 });
    // The lamps crowd together and shrink towards the right, as they would in a curved mirror: the
    // gaps are 100, 90 and 76, and the radii fall from 25 to 15. Each cord starts at 530, near the
    // rim.
    for (const [x, y, r] of [[690, 622, 25], [790, 624, 23], [880, 616, 20], [956, 604, 15]]) { p.path(`M${x} 530V${y}`, 'none', { stroke: '#6A2418', strokeWidth: 4, opacity: 0.6 }); p.glow(x, y + 10, r * 3.4, r * 3.4, '#FFE0A0', 0.7); p.ellipse(x, y + 6, r, r * 0.6, '#FFF2C8'); }
    p.brush([[600, 760], [760, 772], [940, 758], [1100, 724]], '#5A1E18', 17, () => 1, { opacity: 0.55, blur: 2 });
    // Nine pots on the bent shelf. The term with i * i lifts them faster and faster, as the shelf
    // rises. The last, with i at 8, stands at x 1034 and y 712, 9.4 wide and 32 high in radii,
    // since 8 % 3 is 2. Odd ones are light, even ones dark.
    for (let i = 0; i < 9; i++) p.ellipse(650 + i * 48, 744 - i * i * 0.5, 15 - i * 0.7, 20 + i % 3 * 6, i % 2 ? '#FFBE8A' : '#6E2A20', { opacity: 0.6 });
    p.path('M320 800H1160V960H320Z', p.linear(0, 790, 0, 934, [0, '#FF8A3A', 0], [1, '#FFB050', 0.75]));
    p.brush([[376, 540], [388, 700], [410, 850]], '#FFF0DC', 20, undefined, { opacity: 0.9, blur: 3 });
  });
  // With 0 as the last flag the arc runs from left to right through the bottom, so this is the
  // near lip. The ends are 820 apart, twice the radius of 410, which makes it exactly half an
  // ellipse. It's drawn after the reflections and hides the upper edge of their clip.
  p.path('M330 452A410 92 0 0 0 1150 452', 'none', { stroke: '#5A2018', strokeWidth: 24 }); p.path('M330 448A410 92 0 0 0 1150 448', 'none', { stroke: p.linear(330, 0, 1150, 0, [0, '#FFD0A4'], [0.3, '#FFF0DC'], [0.6, '#E08A5C'], [1, '#FFC8A0']), strokeWidth: 14 });
  // The same ends with the flag at 1 go over the top, and give the far lip. It is thinner, being
  // further away.
  p.path('M330 452A410 92 0 0 1 1150 452', 'none', { stroke: '#F0A880', strokeWidth: 8 });
  // Two rivets where the handle is fixed. They have to follow the side, which would otherwise
  // cover them.
  for (const [x, y] of [[1052, 590], [1096, 574]]) { p.ellipse(x, y + 4, 17, 19, '#3A1218'); p.ellipse(x - 2, y, 15, 17, p.radial(x - 7, y - 7, 24, [0, '#FFE8D0'], [1, '#9A4A34'])); }
  steam(s, [700, 440]);
  // In every scene here the sink is the last call, after all that it is to act on.
  s.sink(...evening);
}

/** The notebook lies on table four. */
function notebook(s) {
  // The colours have the same three keys that cloth takes elsewhere, but here they are used one by
  // one, for the cover and the edge of the back.
  const { p } = s, leather = { base: '#2E2A4A', dark: '#12102A', light: '#6A6494' };
  s.ground(() => {
    p.path('M0 0H1620V1920H0Z', p.linear(0, 0, 0, 800, [0, '#6A2E40'], [0.7, '#C87A54'], [1, '#6A3038']));
    p.group({ blur: 9 }, () => {
      // Each pane is inset by 22 on all sides of its frame, so 340 by 430 becomes 296 by 386, and
      // the bar stands at half the width, x + 170.
      for (const x of [60, 1180]) { p.path(box(x, 90, 340, 430), '#E3B062'); p.path(box(x + 22, 112, 296, 386), p.linear(0, 112, 0, 498, [0, '#5A8AB8'], [1, '#FFDCA8'])); p.path(`M${x + 170} 112V498`, 'none', { stroke: '#E3B062', strokeWidth: 16 }); }
      for (const [x, y] of [[560, 250], [1010, 210]]) { p.path(`M${x} 0V${y}`, 'none', { stroke: '#3A1828', strokeWidth: 9 }); p.fill([[x - 96, y + 90, 'c'], [x - 44, y], [x + 44, y], [x + 96, y + 90, 'c']], '#B8443F'); p.ellipse(x, y + 92, 90, 16, '#FFF4C8'); }
      for (const [x, w] of [[420, 250], [1260, 300]]) { p.ellipse(x, 600, w, 36, '#FFF0E0'); p.path(box(x - w, 600, w * 2, 200), '#D0A8A4'); }
    });
  });
  // The points are those of the two hanging lamps, 120 below the ends of their cords: 250 gives
  // 370, and 210 gives 330. If a lamp moves, its light has to be moved here by hand.
  for (const [x, y] of [[560, 370], [1010, 330]]) s.shine('breathes', x, y, 420, 340, '#FFE0A0', 0.55);
  // A tablecloth that has been ironed.
  p.path('M0 700Q810 640 1620 700V1920H0Z', p.linear(0, 680, 0, 1500, [0, '#FFF6E8'], [0.4, '#F2DCD4'], [1, '#9A7490']));
  p.path('M0 704Q810 644 1620 704', 'none', { stroke: '#FFFFFF', strokeWidth: 9 });
  // Two creases that spread towards the viewer, 410 apart at the top and 950 at the bottom, which
  // lays the cloth flat. Each is a grey line with a white one beside it, and the space between
  // them grows from 7 to 10 for the same reason.
  for (const [a, b] of [[640, 380], [1050, 1330]]) { p.path(`M${a} 670L${b} 1920`, 'none', { stroke: '#C8A0A4', strokeWidth: 9, opacity: 0.4 }); p.path(`M${a - 7} 670L${b - 10} 1920`, 'none', { stroke: '#FFFFFF', strokeWidth: 7, opacity: 0.8 }); }
  p.glow(640, 860, 700, 260, '#FFE6B4', 0.6);
  // The number of the table, in brass.
  p.ellipse(1130, 822, 120, 18, '#7A4A64', { opacity: 0.5, blur: 8 });
  // The foot and the post come first, so that the round plate covers the upper end of the post.
  p.path('M1050 806Q1118 770 1186 806V820H1050Z', p.linear(1050, 0, 1186, 0, [0, '#FFE7A6'], [0.5, '#C8924A'], [1, '#7A4A30'])); p.path('M1110 640H1126V790H1110Z', '#C8924A');
  p.ellipse(1122, 566, 108, 108, '#7A4A30'); p.ellipse(1117, 560, 106, 106, p.linear(1010, 460, 1220, 660, [0, '#FFF0BE'], [0.5, '#E0A850'], [1, '#9A6434'])); p.ellipse(1117, 560, 84, 84, '#FFF8E8');
  // The figure 4 in one stroke: up the stem, down the slant to the left, and back along the bar.
  // No joint shows, because the line never lifts.
  p.path('M1136 616V502L1070 586H1164', 'none', { stroke: '#3A2038', strokeWidth: 17, strokeLinecap: 'round', strokeLinejoin: 'round' });
  // A napkin, half unfolded.
  const napkin = [[930, 1090, 'c'], [1010, 980], [1130, 930], [1290, 944], [1420, 920, 'c'], [1440, 1050], [1520, 1190, 'c'], [1340, 1216], [1180, 1270], [1010, 1250, 'c'], [990, 1170]], hem = [[966, 1096], [1010, 1170], [1026, 1226], [1180, 1240], [1340, 1186], [1490, 1160]];
  // The shadow is the napkin's own outline, 6 to the right and 24 down. The map passes the third
  // entry on, so that points with a 'c' keep it and the shadow has the same shape.
  p.fill(napkin.map(([x, y, c]) => [x + 6, y + 24, c]), '#7A4A70', { opacity: 0.45, blur: 12 });
  cloth(p, { base: '#FFFAF2', dark: '#B094AC', light: '#FFFFFF' }, napkin, { from: [940, 940], to: [1440, 1240], rim: false, width: 26, soft: 14, shades: [[[1120, 1000], [1230, 1040], [1290, 1180], [1200, 1200], [1130, 1100]]], folds: [[[1080, 960], [1130, 1070], [1150, 1230]], [[1270, 950], [1290, 1060], [1360, 1190]], [[1010, 1010], [1060, 1120], [1070, 1220]]] });
  // Two red stripes from one list: a broad one on the hem's points, and a thin one with a lift of
  // -24, which puts it 24 higher and 7.2 to the right. The clip keeps them from running over the
  // napkin's edge.
  p.inside(napkin, () => { for (const [lift, width] of [[0, 12], [-24, 5]]) p.stroke(hem.map(([x, y]) => [x - lift * 0.3, y + lift]), '#C8504A', width, { opacity: 0.85 }); });
  // The notebook. Everybody knows it.
  p.group({ transform: 'translate(660 1010) rotate(-9)' }, () => {
    // From here on the numbers count from the notebook's middle, and everything in the group lies
    // at the same slant.
    p.fill([[-330, 0, 'c'], [250, -170, 'c'], [370, 130, 'c'], [-220, 300, 'c']], '#4A2448', { opacity: 0.6, blur: 20 });
    // The book's thickness comes from this one outline, moved down by d. As the group is turned by
    // -9, down means down along the book and not down the picture.
    const cover = [[-320, -40, 'c'], [-302, -62], [190, -170], [216, -160, 'c'], [322, 66], [312, 92], [-210, 224], [-236, 206, 'c']], down = d => cover.map(([x, y, c]) => [x, y + d, c]);
    // Lowest first: the back cover at 54, the pages at 44, which leave 10 of it showing, and three
    // thin lines at 18, 27 and 36 for the leaves. The front cover then goes over all of it at 0.
    // In another order the upper layers would vanish.
    p.fill(down(54), leather.dark); p.fill(down(44), '#F4E0C0'); for (const d of [18, 27, 36]) p.fill(down(d), 'none', { stroke: '#B8947C', strokeWidth: 3 });
    p.fill(cover, p.linear(-300, -120, 280, 200, [0, leather.light], [0.35, leather.base], [1, leather.dark]));
    p.brush([[-296, -46], [-60, -104], [196, -156]], '#C8C0F0', 10, undefined, { opacity: 0.8 });
    p.path('M-284 -22L190 -132L282 66L-206 190Z', 'none', { stroke: '#8078B0', strokeWidth: 4, opacity: 0.7 });
    // Its ribbon, and what keeps it shut.
    p.path('M122 -156L238 112L238 164', 'none', { stroke: '#8A1E38', strokeWidth: 24 }); p.path('M122 -156L238 112', 'none', { stroke: '#E8485A', strokeWidth: 17 });
    // A pencil, sharpened for adjectives.
    p.group({ transform: 'translate(-40 30) rotate(-24)' }, () => { p.path('M-190 16H170V34H-190Z', '#0A0820', { opacity: 0.6, blur: 5 }); p.path(box(-200, -15, 350, 30), p.linear(0, -15, 0, 15, [0, '#FFFFFF'], [0.3, '#D8D4EA'], [1, '#6A6488'])); p.path('M150 -15L214 0L150 15Z', '#F4D2A0'); p.path('M194 -5L216 0L194 5Z', '#1A1428'); p.path(box(-224, -15, 30, 30), '#E3B062'); });
  });
  s.sink('#2A1028', 0.7);
}

/** A lease that burns from the top; the point is its middle. */
function lease(p, [x, y], turn) {
  // The page is drawn round its own origin and then placed, so one set of numbers serves for both
  // leases, which differ only in point and turn.
  p.group({ transform: `translate(${x} ${y}) rotate(${turn})` }, () => {
    // Only the upper edge is ragged: it jumps between -118 and -184, with a 'c' on each point. The
    // other sides stay almost straight.
    const page = [[-136, 170, 'c'], [-140, -60], [-126, -150, 'c'], [-76, -118, 'c'], [-40, -176, 'c'], [10, -128, 'c'], [58, -184, 'c'], [96, -122, 'c'], [132, -146, 'c'], [138, 0], [132, 170, 'c']];
    // Over a height of 340 the stops fall at -126 for the char, -102 for the glow and -68 for
    // clean paper. The first line of writing is at -40, so it is still untouched.
    p.fill(page, p.linear(0, -170, 0, 170, [0, '#2A1018'], [0.13, '#5A2A1C'], [0.2, '#F09A3E'], [0.3, '#FFF4D4'], [1, '#FFD898']));
    // The last three lines stop at 20, 10 and 20 to leave room for the seal, whose ring reaches to
    // about 25 on its left side.
    p.path('M-104 -40H100M-104 -10H100M-104 20H20M-104 50H10M-104 80H20', 'none', { stroke: '#8A5A5C', strokeWidth: 9, opacity: 0.8 });
    p.ellipse(72, 56, 42, 42, 'none', { stroke: '#C8343E', strokeWidth: 9 }); p.fill(star([72, 56], 24), '#C8343E');
  });
}

/** Both leases burn in a tin, and over them hangs a pan with an egg. */
function eggOverLeases(s) {
  const { p } = s;
  s.place('kitchen/night.svg', { zoom: 1.7, at: [810, 800], blur: 10, dark: 0.35 });
  p.path('M0 1080H1620V1920H0Z', p.linear(0, 1080, 0, 1500, [0, '#4A3050'], [1, '#140C24']));
  // Boards that open towards the viewer. A step of 340 in x makes 238 at the far edge, times 0.7,
  // and 510 at the bottom, times 1.5.
  for (const x of [-500, -160, 180, 520, 860, 1200]) p.path(`M${560 + x * 0.7} 1080L${400 + x * 1.5} 1920`, 'none', { stroke: '#1E1230', strokeWidth: 7 });
  s.shine('flickers', 780, 1010, 860, 520, '#FF9A40', 0.6);
  // The tin, and what's in it.
  p.ellipse(790, 1220, 520, 52, '#0A0614', { opacity: 0.7, blur: 14 });
  // The mouth of the tin reaches from 300 to 1260, the same as the ends of the rim further down.
  // Both have to be changed together, or the front comes away from the mouth.
  p.ellipse(780, 1080, 480, 92, '#1A1020', { stroke: '#C89A8A', strokeWidth: 9 }); p.ellipse(780, 1086, 450, 76, p.radial(760, 1070, 450, [0, '#FFB050'], [0.5, '#A8402A'], [1, '#2A1424']));
  // All three fires count from one point, (780, 1090), just inside the mouth. Each hands over a
  // number of its own, 2.3, 1.7 and 1.3, so that the layers don't leap in step.
  const fire = (seconds, list, tones) => p.group({ transform: 'translate(780 1090)', opacity: 0.92 }, () => p.moves('leap', [0, 0], seconds, () => tongues(p, list, tones)));
  fire(2.3, [[-290, 70, 300, 40], [-90, 84, 330, -30], [70, 90, 300, 40], [300, 72, 310, -40]], ['#FFB445', '#FF8A2E', '#E8482A']);
  // The leases go in between the first fire and the second, so there are flames behind them and in
  // front of them.
  lease(p, [590, 990], -13); lease(p, [965, 985], 11);
  fire(1.7, [[-330, 46, 230, 40], [-225, 40, 150, -24], [-120, 44, 210, 30], [10, 50, 260, -30], [115, 40, 160, 24], [215, 42, 190, -34], [325, 46, 240, -40]], ['#FFC04A', '#FF9A34', '#E8582A']);
  fire(1.3, [[-320, 22, 120, 20], [-216, 18, 70, -10], [-112, 20, 110, 14], [14, 24, 140, -14], [118, 18, 76, 10], [212, 20, 96, -16], [318, 22, 126, -20]], ['#FFF6D4', '#FFE07A', '#FFB03E']);
  // The tin's outline starts with the rim's points, from left to right, and comes back along the
  // foot. Sharing the list keeps the bright lip on the edge of the metal.
  const rim = [[300, 1080], [370, 1128], [540, 1160], [780, 1172], [1020, 1160], [1190, 1128], [1260, 1080]], tin = [...rim, [1228, 1200], [1040, 1250], [780, 1260], [520, 1250], [332, 1200]];
  // The front is filled after the fires and the leases and covers whatever of them reaches below
  // the rim. This is what puts them inside the tin.
  p.fill(tin, p.linear(300, 0, 1260, 0, [0, '#C89A8A'], [0.2, '#6A5468'], [0.5, '#A8888C'], [0.75, '#3E3048'], [1, '#8A6A70'])); p.stroke(rim, '#FFD8A8', 9);
  // The pan: its handle is in somebody's hand, out there.
  const pan = [[380, 640, 'c'], [420, 730], [520, 772], [780, 792], [1040, 772], [1140, 730], [1180, 640, 'c']], handle = [[1150, 660], [1290, 600], [1440, 540], [1700, 440]];
  // The gleam lies 18 below the middle here, and not above it as on the copper pan, because the
  // light comes from the fire underneath.
  p.brush(handle.map(([x, y]) => [x, y + 14]), '#140A1A', 56, () => 1); p.brush(handle, '#4A3648', 46, () => 1); p.brush(handle.map(([x, y]) => [x, y + 18]), '#FF9A50', 9, () => 1, { opacity: 0.7 });
  // For the same reason this gradient runs from top to bottom and is brightest at the pan's foot.
  p.fill(pan, p.linear(0, 640, 0, 792, [0, '#2A1E30'], [0.5, '#6A3830'], [1, '#FF9A48']));
  // Three ellipses from the outside in: the rim, the inner wall, and the floor, which is smaller
  // and lies lower. The rim is 402 wide to either side, enough to cover the flat upper edge of the
  // body at 380 and 1180.
  p.ellipse(780, 636, 402, 106, '#8A5A58'); p.ellipse(780, 642, 384, 94, '#1E1426'); p.ellipse(780, 656, 350, 76, p.radial(700, 640, 360, [0, '#5A3C48'], [1, '#2A1C30']));
  const white = [[520, 660], [560, 610], [660, 596], [740, 612], [850, 588], [980, 606], [1040, 652], [1000, 700], [880, 706], [780, 728], [640, 716], [560, 704]];
  // One list, three times: a brown edge 4 to the right and 10 down, the white itself, and then
  // only its outline, browned by the pan.
  p.fill(white.map(([x, y]) => [x + 4, y + 10]), '#A8683A'); p.fill(white, p.linear(520, 590, 1040, 730, [0, '#FFFFFF'], [0.6, '#FFF0DC'], [1, '#F0BE90'])); p.fill(white, 'none', { stroke: '#D89050', strokeWidth: 6, opacity: 0.7 });
  // The yolk's shade lies 24 lower than the yolk and is a little wider, which makes it bulge. The
  // glint comes last.
  p.ellipse(780, 668, 104, 44, '#C8782A', { opacity: 0.5, blur: 5 }); p.ellipse(780, 644, 98, 52, p.radial(750, 622, 120, [0, '#FFE26A'], [0.5, '#FFB02E'], [1, '#E87A1E'])); p.ellipse(744, 622, 25, 10, '#FFFFFF', { opacity: 0.9 });
  for (const [x, y, r] of [[590, 650, 12], [930, 630, 14], [964, 670, 9], [660, 694, 10]]) p.ellipse(x, y, r, r * 0.6, '#FFFFFF', { opacity: 0.9, stroke: '#E8B888', strokeWidth: 3 });
  steam(s, [780, 590]);
  s.sink('#100818', 0.75);
}

/** An ice cube that stands on a corner; the point is its middle. */
function iceCube(p, [x, y]) {
  p.group({ transform: `translate(${x} ${y}) rotate(-7)` }, () => {
    // The three faces share their corners: (4, -24) is in all of them, and each also shares an
    // edge with its neighbours. Move a corner in one string, and it must be moved in the others,
    // or a gap opens.
    const [top, left, right] = ['M0 -128L104 -78L4 -24L-100 -72Z', 'M-100 -72L4 -24L4 88L-90 36Z', 'M104 -78L4 -24L4 88L96 30Z'];
    // Both side faces go from blue at the top to gold at the foot, where the sauce shines through
    // them.
    p.path(top, p.linear(-90, -120, 90, -30, [0, '#FFFFFF'], [1, '#D8F0FA'])); p.path(left, p.linear(-100, -70, 0, 80, [0, '#C0E4F4', 0.95], [1, '#FFDFA0', 0.85])); p.path(right, p.linear(100, -70, 0, 80, [0, '#8AC0DC', 0.95], [1, '#F0B060', 0.85]));
    // The outline of the top and the one upright edge in front, in a single path, so that the
    // seams between the faces are covered.
    p.path('M0 -128L104 -78L4 -24L-100 -72ZM4 -24V88', 'none', { stroke: '#FFFFFF', strokeWidth: 9, strokeLinejoin: 'round' });
    p.path('M-66 -34L-60 22M-40 -20L-38 10M44 -26L70 -42M-44 -78L-4 -98', 'none', { stroke: '#FFFFFF', strokeWidth: 9, strokeLinecap: 'round', opacity: 0.9 });
    for (const [u, v, r] of [[36, 14, 6], [56, 0, 4], [34, 40, 4]]) p.ellipse(u, v, r, r, '#FFFFFF', { opacity: 0.9 });
  });
}

/** The pan with that sauce. */
function splitting(p, [x, y], random) {
  // These points are fixed and don't follow [x, y]. They suit a pan at (790, 730): the first,
  // (420, 1030), lies just on the edge of its ellipse, for (370 / 540)² + (300 / 412)² is about 1.
  // A pan elsewhere needs a handle with other points.
  const handle = [[420, 1030], [300, 1170], [150, 1350], [-60, 1600]];
  p.brush(handle.map(([u, v]) => [u + 22, v + 34]), '#0E0818', 90, () => 1, { opacity: 0.5, blur: 14 }); p.brush(handle, '#241A2C', 84, () => 1); p.brush(handle, '#5A4658', 58, () => 1); p.brush(handle.map(([u, v]) => [u - 12, v - 10]), '#C8A0A0', 12, () => 1, { opacity: 0.8 });
  // The pan is painted over the handle's first points, which hides its blunt end.
  p.ellipse(x, y + 22, 540, 418, '#5A2018'); p.ellipse(x, y, 540, 412, p.linear(x - 500, y - 300, x + 500, y + 300, [0, '#FFD8B0'], [0.3, '#E88A58'], [0.6, '#9A4430'], [1, '#F0A070']));
  p.ellipse(x, y + 4, 508, 384, p.linear(x - 400, y - 360, x + 300, y + 380, [0, '#4A2A30'], [0.5, '#A87068'], [1, '#F4D8C8']));
  // Two arcs, each of them half an ellipse, make the whole surface, with its middle at (x, y +
  // 24). It is a string and not a list because p.path draws it; p.inside takes either.
  const sauce = `M${x - 474} ${y + 24}A474 346 0 1 1 ${x + 474} ${y + 24}A474 346 0 1 1 ${x - 474} ${y + 24}Z`;
  p.path(sauce, p.radial(x - 120, y - 120, 640, [0, '#FFCB4A'], [0.5, '#F59A22'], [1, '#B8501C']));
  p.inside(sauce, () => {
    // Where it has split, it's thin, and its oil swims on it.
    for (const [u, v, w, h] of [[-280, -110, 170, 90], [-330, 100, 120, 100], [-130, 236, 190, 76], [220, 216, 170, 84], [330, 10, 110, 130], [210, -190, 180, 76], [-40, -250, 160, 56]]) {
      // A reddish pool for each place where it has split. The drops below use the same middle and
      // the same two radii, so they stay on their pool.
      p.ellipse(x + u, y + v + 20, w, h, '#C2481A', { opacity: 0.7, blur: 16 });
      for (let i = 0; i < 15; i++) {
        // The angle goes once round, 6.3 being a little over a full circle. The power 0.6 sets the
        // drops slightly closer to the middle than an even spread would. The power 2.4 keeps most
        // of them small: a draw of 0.5 gives a size of about 13, while the largest come near 44.
        // Each drop takes three draws in this order, and one draw more would change everything
        // that comes after.
        const a = random() * 6.3, r = random() ** 0.6, size = 6 + random() ** 2.4 * 38, [cx, cy] = [x + u + Math.cos(a) * w * r, y + v + 20 + Math.sin(a) * h * r];
        // The dark ellipse under each drop is moved by a share of its size, so that big drops
        // stand higher than small ones. The glint is scaled in the same way.
        p.ellipse(cx + 2, cy + size * 0.16, size, size * 0.76, '#8A2A12', { opacity: 0.6 }); p.ellipse(cx, cy, size, size * 0.74, p.linear(cx - size, cy - size, cx + size, cy + size, [0, '#FFF0A8'], [0.4, '#FFC24A'], [1, '#E88A26']));
        p.ellipse(cx - size * 0.34, cy - size * 0.3, size * 0.3, size * 0.17, '#FFFFFF', { opacity: 0.95 });
      }
    }
    // Round the ice it comes together again.
    for (const [r, width, opacity] of [[110, 30, 0.95], [166, 24, 0.8], [226, 17, 0.6]]) p.path(`M${x + 20 - r} ${y + 40}A${r} ${r * 0.7} 0 1 1 ${x + 20 + r * 0.5} ${y + 40 + r * 0.6}`, 'none', { stroke: '#FFE69A', strokeWidth: width, strokeLinecap: 'round', opacity });
    // A smooth patch for the ice to stand in, painted over the rings. It shares its middle in x
    // with the cube, and reaches down to y + 144, while the cube's foot ends near y + 108.
    p.ellipse(x + 20, y + 40, 150, 104, '#FFD25A'); p.ellipse(x + 24, y + 56, 128, 80, '#D8781E', { opacity: 0.6, blur: 8 });
    p.brush([[x - 440, y - 60], [x - 340, y - 220], [x - 170, y - 300]], '#FFFFFF', 24, undefined, { opacity: 0.75, blur: 4 });
  });
  // The cube comes after the clip has closed and stands on top of the sauce, with nothing cut off.
  iceCube(p, [x + 20, y + 20]);
  // Threads of saffron.
  for (let i = 0; i < 16; i++) { const a = random() * 6.3, r = 200 + random() * 210, [u, v] = [x + Math.cos(a) * r, y + 20 + Math.sin(a) * r * 0.7]; p.stroke([[u, v], [u + 16, v - 12 + random() * 20], [u + 34, v + random() * 12]], '#8A1E14', 6); }
}

/** Saffron sauce that is splitting, from above: its oil swims on it, and an ice cube has just fallen in. */
function splitSauce(s) {
  // One random is made here and handed to splitting, where drops and threads draw from it in turn.
  const { p } = s, random = dice(12), [x, y] = [790, 730];
  s.ground(() => {
    p.path('M0 0H1620V1920H0Z', p.linear(0, 0, 1300, 1700, [0, '#8A8496'], [0.3, '#5A5468'], [1, '#1E1830']));
    // Brushed steel in light and dark lines by turns. It works because v grows by 34, which leaves
    // 2 when divided by 4: 20 is dark, 54 white, 88 dark again. A step of 32 would make them all
    // dark.
    for (let v = 20; v < 1500; v += 34) p.path(`M0 ${v}H1620`, 'none', { stroke: v % 4 ? '#FFFFFF' : '#1A1428', strokeWidth: 3, opacity: 0.07 });
    p.glow(300, 240, 900, 700, '#FFC88A', 0.45);
  });
  // The border goes on under the pan.
  p.path('M1180 0H1262L1250 1920H1166Z', '#1A1024', { opacity: 0.4, blur: 8 }); p.path('M1172 0H1252L1240 1920H1158Z', p.linear(0, 0, 0, 1500, [0, '#F0564A'], [0.5, '#C8343E'], [1, '#5A1834']));
  p.path('M1184 0L1172 1500', 'none', { stroke: '#FFB0A0', strokeWidth: 5, opacity: 0.7 });
  // This shadow is outside the scaled group and so has plain numbers. The pan's middle ends up at
  // about (803, 718), and the shadow's is at (830, 804), so it shows below and a little to the
  // right.
  p.ellipse(x + 40, y + 74, 530, 400, '#0E0818', { opacity: 0.7, blur: 26 });
  // Scaling happens about the picture's corner and would pull the pan up and to the left; the
  // translate makes up for most of that. The pan's radius becomes about 497, which still reaches
  // across the red border.
  p.group({ transform: 'translate(76 46) scale(0.92)' }, () => splitting(p, [x, y], random));
  steam(s, [x - 160, y - 60]);
  s.sink(...evening);
}

/** A chef's jacket on its hook. */
function jacket(p, [x, y], turn) {
  const white = { base: '#F4ECE8', dark: '#8E86A8', light: '#FFFFFF' };
  p.group({ transform: `translate(${x} ${y}) rotate(${turn})` }, () => {
    // The numbers count from the collar, so the point handed in is where the jacket hangs. Left
    // and right mirror each other about 0.
    const trunk = [[-52, 6, 'c'], [0, -8], [52, 6, 'c'], [118, 46], [134, 130], [122, 280], [140, 424, 'c'], [0, 440], [-140, 424, 'c'], [-122, 280], [-134, 130], [-118, 46]];
    p.fill(trunk.map(([u, v, c]) => [u + 34, v + 30, c]), '#0E2030', { opacity: 0.5, blur: 16 });
    // The factor k flips one sleeve into the other, but from and to don't flip, so both get their
    // light from the same side. The sleeves come before the trunk, which covers their shoulders.
    for (const k of [-1, 1]) cloth(p, white, [[k * 104, 40], [k * 158, 90], [k * 178, 240], [k * 172, 400, 'c'], [k * 110, 402, 'c'], [k * 108, 240], [k * 92, 110]], { from: [-180, 40], to: [180, 300], rim: false, folds: [[[k * 140, 110], [k * 146, 240], [k * 138, 390]]] });
    cloth(p, white, trunk, { from: [-140, 0], to: [150, 380], rim: false, width: 15, folds: [[[-84, 120], [-70, 260], [-90, 420]], [[92, 100], [70, 250], [86, 424]], [[20, 300], [14, 360], [26, 434]]] });
    p.path('M-14 20Q-44 220 -34 436', 'none', { stroke: '#A89CB8', strokeWidth: 6 });
    // Two rows of five buttons, 62 apart. Both rows drift by 2 to the right with each step, so the
    // last pair is at -54 and 28, and the front doesn't look ruled.
    for (let i = 0; i < 5; i++) for (const u of [-62 + i * 2, 20 + i * 2]) { p.ellipse(u + 2, 100 + i * 62, 10, 10, '#6A5E84'); p.ellipse(u, 97 + i * 62, 9, 9, '#3A3458'); }
    // The dark inside of the collar comes first, then its two flaps, which meet in the point (0,
    // 46).
    p.fill([[-56, 4, 'c'], [-34, -26], [34, -26], [56, 4, 'c'], [0, 44, 'c']], '#6E6488'); p.fill([[-58, 2, 'c'], [-34, -22, 'c'], [0, 46, 'c'], [-30, 70, 'c']], '#FFFFFF'); p.fill([[58, 2, 'c'], [34, -22, 'c'], [0, 46, 'c'], [30, 70, 'c']], '#DCD2E0');
  });
}

/** The sign in the hall is longer than the wall, and shows its back. Through the kitchen's door comes light, which is round. */
function signInHall(s) {
  const { p } = s, random = dice(22);
  s.ground(() => {
    p.path('M0 0H1620V1920H0Z', p.linear(0, 0, 1620, 900, [0, '#7E6A80'], [0.5, '#5C4C70'], [1, '#2E2850']));
    p.path('M0 640H1620V1130H0Z', p.linear(0, 0, 1620, 0, [0, '#4A7A80'], [0.5, '#35606C'], [1, '#1E3A50']));
    for (let x = 40; x < 1620; x += 118) { p.path(`M${x} 640V1130`, 'none', { stroke: '#1E3E50', strokeWidth: 7, opacity: 0.7 }); p.path(`M${x + 6} 640V1130`, 'none', { stroke: '#8ABAC0', strokeWidth: 3, opacity: 0.4 }); }
    p.path('M0 622H1620V652H0Z', p.linear(0, 622, 0, 652, [0, '#8ABAB8'], [1, '#2A5260']));
    p.path('M300 116H1320V152H300Z', p.linear(0, 116, 0, 152, [0, '#F0B880'], [1, '#7A4444'])); p.path('M310 156H1330V176H310Z', '#1E1838', { opacity: 0.4, blur: 5 });
    // There are three hooks and two jackets: the one in the middle, at 810, stays empty.
    for (const x of [540, 810, 1080]) p.path(`M${x} 140V176Q${x} 200 ${x + 22} 190`, 'none', { stroke: '#F4D08E', strokeWidth: 13, strokeLinecap: 'round' });
    jacket(p, [540, 186], -2); jacket(p, [1080, 186], 2);
    p.path('M0 1130H1620V1920H0Z', p.linear(0, 1130, 0, 1700, [0, '#6A5468'], [0.3, '#3E3050'], [1, '#140E24']));
    // The joints fan out from the middle of the picture. With i at 6 the line is upright, 810
    // above and below; with i at 0 it runs from -30 to -990.
    for (let i = 0; i < 13; i++) p.path(`M${i * 140 - 30} 1130L${i * 300 - 990} 1920`, 'none', { stroke: '#1E1630', strokeWidth: 6, opacity: 0.7 });
    // The rows get deeper towards the viewer, by 82, 122 and 180, to agree with the fan.
    for (const y of [1186, 1268, 1390, 1570]) p.path(`M0 ${y}H1620`, 'none', { stroke: '#1E1630', strokeWidth: 6, opacity: 0.7 });
  });
  // It leans there: its foot stands a little way from the wall.
  p.path('M300 1180H1700V1250H270Z', '#0A0618', { opacity: 0.75, blur: 14 }); p.path('M306 700H1700V1130H290Z', '#0E1A2C', { opacity: 0.7, blur: 18 });
  // This is the yellow front, and only its edge will be seen once the back is laid over it. It
  // goes on to 1700, past the picture's width of 1620, so no right end shows. The foot is further
  // left than the top, which makes it lean.
  p.path('M356 716H1700V1210H322Z', p.linear(0, 722, 0, 1204, [0, '#FFE29A'], [0.5, '#D89A44'], [1, '#8A5230']));
  // The back begins 22 inside the edge at the top and 28 at the foot. That strip is all that is
  // left of the front.
  p.path('M378 738H1700V1188H350Z', p.linear(200, 738, 1400, 1188, [0, '#E0A878'], [0.4, '#B47C58'], [1, '#6A4048']));
  for (const y of [826, 934, 1050]) { p.path(`M366 ${y}H1700`, 'none', { stroke: '#5A3038', strokeWidth: 7, opacity: 0.7 }); p.path(`M366 ${y + 6}H1700`, 'none', { stroke: '#F4C494', strokeWidth: 3, opacity: 0.6 }); }
  // Grain starts between 750 and 1170, within the back's 738 and 1188, so it can't stray onto the
  // yellow edge.
  for (let i = 0; i < 26; i++) { const x = 390 + random() * 1100, y = 750 + random() * 420; p.brush([[x, y], [x + 90, y + 5], [x + 180 + random() * 120, y]], '#6A3C3C', 5, undefined, { opacity: 0.4 }); }
  for (const x of [456, 1160]) {
    p.path(box(x + 14, 752, 92, 440), '#3A1C30', { opacity: 0.5, blur: 7 }); p.path(box(x, 744, 92, 440), p.linear(x, 0, x + 92, 0, [0, '#FFD09C'], [0.3, '#C88C60'], [1, '#7E4C48']));
    // The screws sit in the middle of each batten, at x + 46, so at 502 and 1206. The wire is
    // fastened at the same two places.
    for (const y of [786, 966, 1140]) { p.ellipse(x + 46, y, 13, 13, '#5A3038'); p.ellipse(x + 44, y - 2, 10, 10, '#E8DCE4'); p.path(`M${x + 37} ${y - 8}L${x + 51} ${y + 4}`, 'none', { stroke: '#5A5068', strokeWidth: 4 }); }
  }
  // Its painter has been generous: some of the front has run over the edge.
  for (const [x, w, h, tone] of [[610, 15, 66, '#2F7A7A'], [646, 11, 34, '#2F7A7A'], [742, 13, 88, '#F6C45A'], [884, 15, 52, '#2F7A7A'], [922, 12, 96, '#2F7A7A'], [1040, 13, 44, '#F6C45A']]) { p.path(`M${x - w * 1.6} 714H${x + w * 1.6}Q${x + w} 732 ${x + w * 0.8} ${738 + h}A${w * 0.8} ${w * 0.8} 0 0 1 ${x - w * 0.8} ${738 + h}Q${x - w} 732 ${x - w * 1.6} 714Z`, tone); p.path(`M${x - w * 0.3} 736V${734 + h}`, 'none', { stroke: '#FFFFFF', strokeWidth: 4, strokeLinecap: 'round', opacity: 0.5 }); }
  // The wire that it was to hang from has got nothing to do.
  p.path('M502 860Q850 1060 1206 860', 'none', { stroke: '#3A1C30', strokeWidth: 9, opacity: 0.5, transform: 'translate(10 18)' }); p.path('M502 860Q850 1060 1206 860', 'none', { stroke: '#D8D0E0', strokeWidth: 8 });
  for (const x of [502, 1206]) { p.ellipse(x, 860, 22, 22, 'none', { stroke: '#F0C25C', strokeWidth: 10 }); }
  // Even-odd filling leaves a hole in the dark: a circle of radius 430 round (790, 730). The arc
  // ends at 791 and not at 790, because an arc that ends where it starts is not drawn at all. The
  // shine that follows has the same middle.
  s.shade(() => p.path('M0 0H1620V1920H0ZM790 300A430 430 0 1 0 791 300Z', '#140E2C', { opacity: 0.42, fillRule: 'evenodd', blur: 16 }));
  s.shine('breathes', 790, 730, 500, 500, '#FFC878', 0.5);
  s.sink('#100A20', 0.7);
}

/** Flour in a paper bag with rolled edges; the point is the middle of its foot. */
function flour(p, [x, y], turn) {
  const paper = { base: '#E8D0B0', dark: '#8A6070', light: '#FFF4DC' };
  p.group({ transform: `translate(${x} ${y}) rotate(${turn})` }, () => {
    p.ellipse(30, 0, 250, 34, '#1A0C1C', { opacity: 0.6, blur: 12 });
    cloth(p, paper, [[-200, -560, 'c'], [-60, -580], [80, -566], [204, -574, 'c'], [226, -300], [210, 0, 'c'], [0, 14], [-210, 0, 'c'], [-226, -280]], { from: [-220, -560], to: [220, 0], rim: false, width: 22, soft: 14, folds: [[[-150, -540], [-120, -320], [-160, -60]], [[140, -540], [110, -300], [150, -40]], [[20, -550], [50, -440], [10, -380]]] });
    // The rolled edge is a second piece of paper, from -616 to -520, and hides the upper edge of
    // the bag, which lies near -570.
    cloth(p, paper, [[-214, -590, 'c'], [0, -616], [216, -602, 'c'], [222, -530, 'c'], [0, -548], [-218, -520, 'c']], { from: [-200, -600], to: [200, -540], rim: false, width: 9, folds: [[[-190, -552], [0, -576], [200, -562]]] });
    // An ear of wheat.
    p.path('M0 -110Q-14 -240 10 -400', 'none', { stroke: '#B4683A', strokeWidth: 10, strokeLinecap: 'round' });
    // Each grain is drawn at the origin, so that it turns about its own middle before it's put in
    // place. They climb by 32 and move 2 to the right each time, along with the leaning stalk. The
    // top pair is at -380.
    for (let i = 0; i < 6; i++) for (const k of [-1, 1]) p.ellipse(0, 0, 30, 13, '#C87A3E', { transform: `translate(${k * 26 + i * 2} ${-220 - i * 32}) rotate(${k * -52})` });
    p.ellipse(10, -424, 13, 30, '#C87A3E');
  });
}

/** Behind the flour stands a jar with the last of the honey, and a bee that somebody has drawn. */
function lastHoney(s) {
  const { p } = s, random = dice(41);
  s.ground(() => {
    p.path('M0 0H1620V1920H0Z', p.linear(0, 0, 0, 1200, [0, '#4A2C40'], [0.6, '#8A5450'], [1, '#3A2036']));
    // Every other row is moved by 95, half a brick's 190, and i starts at -1 to fill the gap that
    // this leaves on the left. The choice of tone needs a random below 1, as 3 is past the end of
    // the list.
    for (let row = 0; row < 14; row++) for (let i = -1; i < 10; i++) p.path(box(i * 190 + row % 2 * 95 + 5, row * 84 + 5, 180, 74), ['#A8685A', '#96584E', '#B4745E'][Math.floor(random() * 3)], { opacity: 0.55 });
    p.glow(760, 760, 620, 560, '#FFB45A', 0.55);
  });
  p.path('M0 1120H1620V1210H0Z', p.linear(0, 1120, 0, 1210, [0, '#F0B080'], [0.3, '#B87854'], [1, '#6A3C3C'])); p.path('M0 1116H1620V1126H0Z', '#FFE0B4'); p.path('M0 1210H1620V1270H0Z', p.linear(0, 1210, 0, 1270, [0, '#5A3038'], [1, '#2E1830']));
  p.path('M0 1270H1620V1920H0Z', p.linear(0, 1270, 0, 1700, [0, '#2A1630'], [1, '#140A1E']));
  s.shine('breathes', 790, 960, 460, 360, '#FFA83C', 0.5);
  // Light comes through it, and lies on the wood.
  p.fill([[600, 1128], [960, 1124], [1240, 1200], [860, 1208]], '#FFB040', { opacity: 0.55, blur: 12 });
  // What the callback draws is in the jar's own numbers, with 0 at its foot and up as minus. The
  // point and the 1.72 come back for the lid and the label further down, and all of them must
  // agree.
  glassJar(p, [790, 1136], 1.72, () => {
    p.path(box(-120, -350, 240, 350), p.linear(-118, 0, 118, 0, [0, '#FFE0A0', 0.5], [0.5, '#E8A050', 0.25], [1, '#C87838', 0.5]));
    // What the spoon has left on the glass.
    for (const [x, y, w] of [[-70, -250, 13], [-30, -290, 9], [16, -220, 15], [54, -270, 10], [84, -230, 12]]) p.brush([[x, y], [x + 5, (y - 60) / 2], [x - 2, -40]], '#A8581C', w * 2, t => 0.4 + t * 0.6, { opacity: 0.45 });
    // Nearly black in the middle and amber only at the two edges, where the glass would let light
    // through. It fills about a fifth of the 350 that were tinted before.
    p.path('M-120 -74Q-60 -62 0 -70T120 -76V10H-120Z', p.linear(-118, 0, 118, 0, [0, '#E88A24'], [0.07, '#7A3210'], [0.2, '#260C0C'], [0.84, '#2A0C0A'], [0.95, '#A84A16'], [1, '#FFB84A']));
    p.ellipse(0, -73, 118, 11, '#8A4016'); p.ellipse(-34, -75, 54, 4, '#FFD68A', { opacity: 0.9 });
    p.path('M-104 -14Q0 6 104 -14', 'none', { stroke: '#F09A34', strokeWidth: 7, opacity: 0.7 });
  });
  // Lid and label are outside the callback and lie on top of the glass. The group repeats the
  // jar's place and scale.
  p.group({ transform: 'translate(790 1136) scale(1.72)' }, () => {
    p.path('M-104 -400H104Q112 -400 112 -390V-350H-112V-390Q-112 -400 -104 -400Z', p.linear(-112, 0, 112, 0, [0, '#8A5230'], [0.2, '#FFE29A'], [0.5, '#D89A44'], [1, '#6A3A2C'])); for (let x = -100; x < 108; x += 13) p.path(`M${x} -390V-354`, 'none', { stroke: '#7A4628', strokeWidth: 3, opacity: 0.5 });
    p.group({ transform: 'rotate(-3)' }, () => {
      p.path(box(-62, -236, 124, 96), '#FFF6E0'); p.path(box(-56, -230, 112, 84), 'none', { stroke: '#D89A54', strokeWidth: 3 });
      // The wings come before the body, which covers where they are joined. Here too k mirrors one
      // into the other.
      for (const k of [-1, 1]) p.ellipse(0, 0, 12, 22, '#C8DCEC', { stroke: '#4A3A5C', strokeWidth: 3, transform: `translate(${k * 12} -206) rotate(${k * 34})` });
      p.ellipse(0, -182, 31, 19, '#F4B83A', { stroke: '#4A2A30', strokeWidth: 4 }); p.path('M-10 -199V-165M4 -200V-164M17 -197V-167', 'none', { stroke: '#4A2A30', strokeWidth: 6 }); p.path('M-30 -190Q-44 -200 -42 -208M-28 -194Q-36 -206 -32 -214', 'none', { stroke: '#4A2A30', strokeWidth: 3, strokeLinecap: 'round' });
    });
  });
  // The bags come after the jar and stand before it. The left one reaches to about 606, while the
  // honey starts at 584, so it covers a thin strip.
  flour(p, [396, 1182], -3); flour(p, [1292, 1186], 4);
  // Spilt flour, sixty flat specks between 1150 and 1200, which is on the top of the shelf and
  // above its front edge at 1210.
  for (let i = 0; i < 60; i++) { const x = 560 + random() * 560, r = 2 + random() * 5; p.ellipse(x, 1150 + random() * 50, r * 1.6, r * 0.7, '#FFF6E4', { opacity: 0.8 }); }
  s.sink(...evening);
}

/** The landlord's hat drips on the steel, and on the back of a menu there's a lease. */
function newLease(s) {
  const { p } = s, random = dice(19), straw = { base: '#E8B860', dark: '#9A6234', light: '#FFEAB0' };
  s.ground(() => {
    p.path('M0 0H1620V1920H0Z', p.linear(0, 0, 1500, 1700, [0, '#E8DCD8'], [0.35, '#A8A0B4'], [0.55, '#CFC6CE'], [1, '#5A5474']));
    // The scratches are unevenly spaced: i % 3 * 7 adds 0, 7 or 14, so they begin at 0, 39, 78 and
    // 96.
    for (let i = 0; i < 60; i++) p.path(`M0 ${i * 32 + i % 3 * 7}H1620`, 'none', { stroke: i % 2 ? '#FFFFFF' : '#6A6488', strokeWidth: 2, opacity: 0.18 });
    p.glow(420, 200, 800, 600, '#FFD8A0', 0.5);
  });
  // The menu: it has a gold edge, and the fish is on the other side.
  p.group({ transform: 'translate(640 880) rotate(-7)' }, () => {
    // The gold line is 26 inside the paper on every side, so 640 by 860 becomes 588 by 808. A
    // change to the page has to be worked out again for it.
    p.path(box(-300, -360, 640, 860), '#2A2448', { opacity: 0.5, blur: 18 }); p.path(box(-320, -390, 640, 860), p.linear(-320, -390, 320, 470, [0, '#FFFDF4'], [0.7, '#FBEBD4'], [1, '#DCC0B4'])); p.path(box(-294, -364, 588, 808), 'none', { stroke: '#D8A04E', strokeWidth: 7 });
    scrawl(p, [-240, -120], 480, 5, 74, '#3A3466', 6, 6, 0.6);
    // Two names fit on one line.
    p.path('M-240 350H240', 'none', { stroke: '#8A7A94', strokeWidth: 5, strokeDasharray: '3 14', strokeLinecap: 'round' }); scrawl(p, [-236, 336], 210, 1, 84, '#3A3466', 7, 11, 1); scrawl(p, [20, 336], 210, 1, 84, '#B43448', 7, 11, 1);
  });
  // A fountain pen.
  p.group({ transform: 'translate(1090 1130) rotate(-62)' }, () => { p.path(box(-210, 16, 400, 34), '#2A2448', { opacity: 0.5, blur: 9 }); p.path('M-220 -20H90Q120 -20 130 -11V11Q120 20 90 20H-220Q-236 0 -220 -20Z', p.linear(0, -20, 0, 20, [0, '#8A84C0'], [0.3, '#3A3468'], [1, '#16122E'])); p.path(box(60, -20, 16, 40), '#F0C25C'); p.path('M130 -11L196 0L130 11Z', p.linear(0, -11, 0, 11, [0, '#FFF0BE'], [1, '#B8803A'])); });
  // The hat.
  const brim = [[560, 420], [640, 300], [860, 230], [1110, 250], [1310, 350], [1370, 480], [1270, 590], [1050, 640], [800, 620], [630, 540]];
  // The shadow comes from the brim's own points, far off at 26 and 50, since the hat stands above
  // the steel.
  p.fill(brim.map(([x, y]) => [x + 26, y + 50]), '#2A2448', { opacity: 0.55, blur: 20 });
  cloth(p, straw, brim, { from: [600, 240], to: [1300, 640], rim: false });
  // Pulls a point of the brim towards (965, 430), by the factor k. With k at 0.59 the first one,
  // (560, 420), comes to about (726, 424). All rings are thus smaller copies of the brim, and
  // follow when its points are changed.
  const at = (k, i) => { const [x, y] = brim[i % brim.length]; return [965 + (x - 965) * k, 430 + (y - 430) * k]; };
  for (const k of [0.94, 0.87, 0.8, 0.73, 0.66, 0.59]) p.fill(brim.map((_, i) => at(k, i)), 'none', { stroke: straw.dark, strokeWidth: 5, strokeDasharray: '22 7', opacity: 0.55 });
  const crown = [[770, 460, 'c'], [784, 330], [830, 220], [950, 176], [1070, 200], [1140, 310], [1168, 446, 'c'], [1080, 510], [960, 530], [850, 512]];
  // The crown's shadow has to be put between the rings and the crown, so that it lies on the straw
  // of the brim.
  p.fill([[760, 474], [960, 560], [1190, 470], [1250, 530], [1000, 600], [800, 560]], '#6A3A34', { opacity: 0.5, blur: 14 });
  cloth(p, straw, crown, { from: [780, 200], to: [1170, 500], rim: false });
  // Rows of straw first, then the band over them: dark at 66 wide, and red at 52, 8 higher, so
  // that the dark is left as its lower edge. The band's ends lie outside the crown and are cut off
  // by the clip. The dashes start 13 further on in each row, so their gaps don't line up.
  p.inside(crown, () => { for (let i = 0; i < 12; i++) p.path(`M740 ${196 + i * 27}Q960 ${270 + i * 27} 1190 ${190 + i * 27}`, 'none', { stroke: straw.dark, strokeWidth: 4, strokeDasharray: '20 8', strokeDashoffset: i * 13, opacity: 0.55 }); p.brush([[756, 428], [850, 486], [960, 504], [1080, 484], [1180, 414]], '#7A1E38', 66, () => 1); p.brush([[756, 420], [850, 478], [960, 496], [1080, 476], [1180, 406]], '#D8424E', 52, () => 1); p.ellipse(1010, 250, 90, 30, straw.dark, { opacity: 0.5, blur: 10 }); });
  // It has come through the rain.
  for (let i = 0; i < 46; i++) {
    // With k from 0.9 to 1.65 the drops lie in a ring, partly on the hat and partly on the steel
    // round it. Squaring the draw makes most of them small: 0.5 gives a radius of 9.25, and the
    // limit is 22.
    const a = random() * 6.3, k = 0.9 + random() * 0.75, [x, y] = [965 + Math.cos(a) * 400 * k, 470 + Math.sin(a) * 250 * k], r = 5 + random() ** 2 * 17;
    p.ellipse(x + 3, y + r * 0.4, r * 1.2, r * 0.8, '#3A3460', { opacity: 0.5 }); p.ellipse(x, y, r * 1.2, r * 0.8, p.linear(x - r, y - r, x + r, y + r, [0, '#FFFFFF'], [0.5, '#B8D0EC'], [1, '#F4FAFF'])); p.ellipse(x - r * 0.4, y - r * 0.3, r * 0.3, r * 0.2, '#FFFFFF');
  }
  s.sink('#1E1838', 0.7);
}

/**
 * Each key leads to an object whose draw takes the scene s. The smaller helpers, such as lease,
 * jacket and flour, take p and a point instead, so they can't stand here by themselves.
 */
export const copper = {
  // She looks into its side, and hasn't seen yet what is under it.
  'kitchen/pan': { draw: hotPan },
  // There's only one person in this city who's got the notebook.
  'kitchen/notebook': { draw: notebook },
  // It's splitting.
  'kitchen/sauce': { draw: splitSauce },
  // They burn well.
  'kitchen/egg': { draw: eggOverLeases },
  // Nobody puts up the sign.
  'kitchen/hall': { draw: signInHall },
  // It's nearly black, and you can see the bottom.
  'kitchen/jar': { draw: lastHoney },
  // He writes out a new lease, on the back of a menu.
  'kitchen/menu': { draw: newLease },
};

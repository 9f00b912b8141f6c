// A painter's summer in Saltmere: the things that the lines tell of, from near.
import { cloth } from '../cloth.js';
import { dice } from '../curve.js';
import { grass } from '../things.js';
import { word } from './glimpses.js';
import { candle } from './needlework.js';
import { sunnyQuay } from './norrey.js';

/** A picture from behind, as only its painter looks at it. */
function signedBack(s) {
  // The stretcher is 960 wide and 950 high in its own coordinates, and each bar is 104 deep.
  // Almost everything below is measured from these five numbers, so the frame can be resized here,
  // but the grain and the tacks count on the present width.
  const { p } = s, random = dice(15), [left, top, right, bottom] = [330, 150, 1290, 1100], bar = 104;
  // Takes the four coordinates of a gradient line and puts the same three wood tones along it, so
  // each bar can be shaded across its own depth.
  const pine = (...line) => p.linear(...line, [0, '#FFE8BC'], [0.4, '#E8B880'], [1, '#A87450']);
  s.ground(() => sunnyQuay(p, random));
  // Transforms apply from right to left: the tilt turns about (810, 1100), the middle of the lower
  // edge, and only then come the scaling and the shift. That point ends up near (810, 1108), so
  // the foot of the canvas stays centred.
  p.group({ transform: 'translate(65 96) scale(0.92) rotate(-3 810 1100)' }, () => {
    p.path(`M${left} ${bottom}L${left + 170} ${bottom + 120}H${right + 190}L${right} ${bottom}Z`, '#6A4A68', { opacity: 0.5, blur: 13 });
    p.path(`M${left - 16} ${top - 16}H${right + 16}V${bottom + 16}H${left - 16}Z`, '#8A6A68', { transform: 'translate(14 8)' });
    // The linen comes round the edge, and tacks hold it.
    p.path(`M${left - 14} ${top - 14}H${right + 14}V${bottom + 14}H${left - 14}Z`, '#F4E4C8');
    // Threads sit at 3.5 and 10.5 in a tile of 14, which keeps them 7 apart across the seam
    // between tiles as well: 10.5 to 17.5. Other positions would show the tiles as stripes.
    const weave = p.pattern(14, 14, '<path d="M0 3.5H14M0 10.5H14" stroke="#A88868" stroke-width="2" opacity="0.5"/><path d="M3.5 0V14M10.5 0V14" stroke="#FFF8E4" stroke-width="2" opacity="0.5"/>');
    // The same square is filled twice, because the weave is only thin lines and needs the shaded
    // linen under it.
    p.path(`M${left} ${top}H${right}V${bottom}H${left}Z`, p.linear(left, top, right, bottom, [0, '#F0D8B0'], [0.6, '#D8B48C'], [1, '#B08C74'])); p.path(`M${left} ${top}H${right}V${bottom}H${left}Z`, weave);
    // What's on the other side shows through a little.
    for (const [x, y, w, tone] of [[560, 420, 260, '#5A8AA8'], [980, 380, 300, '#7AA0B0'], [700, 640, 360, '#7A7A58'], [1060, 700, 240, '#5E6E58']]) p.ellipse(x, y, w, 90, tone, { opacity: 0.2, blur: 26 });
    // An L of shadow along the inner edges of the top and left bars, as the light comes from the
    // upper left. The bars are painted afterwards and cover the part of the blur that spreads
    // outwards.
    p.path(`M${left + bar} ${top + bar}H${right - bar}V${top + bar + 44}H${left + bar + 34}V${bottom - bar}H${left + bar}Z`, '#5A3438', { opacity: 0.42, blur: 8 });
    // Each bar is a trapezium cut at 45 degrees, so the four meet in mitred corners. Its second
    // entry is the gradient line across the bar: the top one runs from y 150 to 254, the left one
    // from x 330 to 434.
    for (const [d, line] of [
      [`M${left} ${top}H${right}L${right - bar} ${top + bar}H${left + bar}Z`, [0, top, 0, top + bar]], [`M${left} ${bottom}H${right}L${right - bar} ${bottom - bar}H${left + bar}Z`, [0, bottom - bar, 0, bottom]],
      [`M${left} ${top}L${left + bar} ${top + bar}V${bottom - bar}L${left} ${bottom}Z`, [left, 0, left + bar, 0]], [`M${right} ${top}L${right - bar} ${top + bar}V${bottom - bar}L${right} ${bottom}Z`, [right - bar, 0, right, 0]],
    ]) p.path(d, pine(...line), { stroke: '#7A4C40', strokeWidth: 4, strokeLinejoin: 'round' });
    // Odd strokes go on the top bar and even ones on the bottom bar. They start between x 450 and
    // 1050 and are 130 long, so they end by 1180 and keep clear of the inner corners at 434 and
    // 1186.
    for (let i = 0; i < 26; i++) { const x = left + 120 + random() * 600, y = (i % 2 ? top : bottom - bar) + 14 + random() * 76; p.brush([[x, y], [x + 70, y + 4], [x + 130, y]], '#B07C54', 4, undefined, { opacity: 0.6 }); }
    // Wedges in the inner corners. The angle turns the wedge's own x axis towards the middle of
    // the canvas, so the narrow end at -50 sits in the joint and the wide end at 46 points
    // inwards.
    for (const [x, y, a] of [[left + bar, top + bar, 45], [right - bar, top + bar, 135], [right - bar, bottom - bar, 225], [left + bar, bottom - bar, 315]]) p.group({ transform: `translate(${x} ${y}) rotate(${a})` }, () => { p.path('M-50 -8L46 -30V30L-50 8Z', '#5A3438', { opacity: 0.5, transform: 'translate(6 6)' }); p.path('M-50 -8L46 -30V30L-50 8Z', '#FFF0CC', { stroke: '#8A5C48', strokeWidth: 4 }); });
    // Nine tacks along the top and nine along the bottom, 103 apart from x 400 to 1224. A dark, a
    // grey and a white dot make each head, in that order.
    for (let i = 0; i < 9; i++) for (const y of [top + 22, bottom - 22]) { const x = left + 70 + i * 103; p.ellipse(x + 3, y + 4, 10, 10, '#5A3438', { opacity: 0.5 }); p.ellipse(x, y, 9, 9, '#9A94B0'); p.ellipse(x - 3, y - 3, 3, 3, '#FFFFFF'); }
    // It's legal.
    const [name, end] = word([0, 0], 6, 62, dice(44)), sign = (tone, dx, width) => p.group({ transform: `translate(${640 + dx} ${790 + dx}) rotate(-5) skewX(-10)` }, () => p.path(`M-10 -10C-60 -190 60 -220 40 -60C30 30 -50 40 -60 -10${name}M-40 74C120 40 300 44 ${end.toFixed(0)} 60`, 'none', { stroke: tone, strokeWidth: width, strokeLinecap: 'round', strokeLinejoin: 'round' }));
    // The pale copy goes first, 4 to the right and 4 down, and the violet one covers most of it.
    // What's left is a thin lit edge beside the strokes.
    sign('#FFF4D8', 4, 17); sign('#5A2A6E', 0, 17);
  });
  // The brush is still wet.
  p.group({ transform: 'translate(830 1236) rotate(8)' }, () => {
    p.path('M-300 20H420V36H-300Z', '#6A4A68', { opacity: 0.5, blur: 8 });
    // The metal sleeve is painted after the handle and reaches 4 over its end, which hides the
    // joint.
    p.path('M-90 -15L420 -6V8L-90 17Z', p.linear(0, -15, 0, 17, [0, '#FFD890'], [0.5, '#D88A40'], [1, '#8A4A34'])); p.path('M-190 -17H-86V19H-190Z', p.linear(0, -17, 0, 19, [0, '#FFFFFF'], [0.5, '#B8B0C4'], [1, '#5A5070'])); p.fill([[-190, -17, 'c'], [-260, -18], [-320, 4, 'c'], [-260, 22], [-190, 19, 'c']], '#5A2A6E'); p.brush([[-210, -8], [-250, -6], [-290, 2]], '#B88AD0', 7);
  });
  s.shine('breathes', 480, 300, 700, 560, '#FFF8DC', 0.36);
  s.sink('#4A3450', 0.6);
}

/** The inside of his jacket: somebody who had never done it before has done it very well. */
function mendedLining(s) {
  // The tear's shadow and the lining's gradient borrow from satin too, so a change of colour here
  // reaches further than the cloth itself.
  const { p } = s, satin = { base: '#8E3A5E', dark: '#3A1236', light: '#F09AAC' }, linen = { base: '#E4CCA8', dark: '#9A7868', light: '#FFF8E4', weave: 'twill' };
  s.ground(() => {
    // The outline goes 40 beyond the picture on every side, so that no edge of the lining can be
    // seen.
    cloth(p, satin, [[-40, -40, 'c'], [1660, -40, 'c'], [1660, 1960, 'c'], [-40, 1960, 'c']], {
      rim: false, soft: 30, width: 44, fill: p.linear(300, 100, 1500, 1100, [0, '#D8708A'], [0.25, satin.base], [0.45, '#B85474'], [0.7, '#6A2450'], [1, satin.dark]),
      folds: [[[1010, -60], [1060, 400], [960, 900], [1040, 1500]], [[1330, -60], [1290, 500], [1370, 1100], [1300, 1700]], [[620, 900], [700, 1200], [660, 1700]]],
    });
    for (const [way, w] of [[[[900, -40], [950, 260], [880, 460]], 60], [[[1200, 200], [1170, 640], [1230, 1080]], 70], [[[800, 1000], [840, 1240], [800, 1500]], 54]]) p.brush(way, '#FFC8D0', w, undefined, { opacity: 0.45, blur: 14 });
  });
  // The tear went round a corner, and so does he.
  const tear = [[690, 380], [800, 430], [930, 520], [1010, 640], [1000, 760], [900, 850], [850, 960]];
  // Shadow to the lower right, light to the upper left, and the dark slit last on top: together
  // they make the cloth pucker along the tear.
  p.brush(tear.map(([x, y]) => [x + 8, y + 18]), satin.dark, 70, undefined, { opacity: 0.6, blur: 9 }); p.brush(tear.map(([x, y]) => [x - 6, y - 14]), '#FFB8C4', 36, undefined, { opacity: 0.6, blur: 6 }); p.stroke(tear, '#3A1236', 9);
  // Walks the tear and gives 25 places with their direction, four steps to each of its six
  // sections. For i = 10, t is 2.5, so the place is halfway between [930, 520] and [1010, 640], at
  // [970, 580]. At i = 24, t is 6, and the limit on k keeps it in the last section with f = 1;
  // without it, tear[7] would be read and the drawing would throw.
  const points = Array.from({ length: 25 }, (_, i) => { const t = i / 24 * (tear.length - 1), k = Math.min(tear.length - 2, Math.floor(t)), f = t - k, [a, b] = [tear[k], tear[k + 1]]; return [a[0] + (b[0] - a[0]) * f, a[1] + (b[1] - a[1]) * f, Math.atan2(b[1] - a[1], b[0] - a[0])]; });
  for (const [x, y, a] of points) {
    // Half a stitch, 34 long, at 1.25 radians to the tear. A right angle would be about 1.57, so
    // the stitches lean a little, as sewn ones do.
    const [u, v] = [Math.cos(a + 1.25) * 34, Math.sin(a + 1.25) * 34];
    p.stroke([[x - u + 4, y - v + 7], [x + u + 4, y + v + 7]], '#2A0A28', 11, { opacity: 0.6 }); p.stroke([[x - u, y - v], [x + u, y + v]], '#F0C8A0', 10); p.stroke([[x - u - 2, y - v - 2], [x + u * 0.6 - 2, y + v * 0.6 - 2]], '#FFFBE8', 3.5);
    // The needle holes lie at 1.12 times the half stitch, about 38 from the middle, so they show
    // just past the ends of the thread.
    for (const k of [-1, 1]) p.ellipse(x + u * k * 1.12, y + v * k * 1.12, 5, 5, '#3A1236');
  }
  // He has tied it off twice, to be sure.
  p.stroke([[850, 960], [870, 1000], [840, 1020], [850, 980], [900, 1030], [930, 1090]], '#F0C8A0', 8); p.stroke([[860, 1000], [840, 1060], [800, 1100]], '#F0C8A0', 8);
  // The front of the jacket, pressed by somebody in love with it.
  const edge = [[-40, -40, 'c'], [640, -40, 'c'], [560, 300], [520, 700], [560, 1100], [680, 1500], [760, 1960, 'c'], [-40, 1960, 'c']];
  // Has to come before the linen, which then covers all of this shadow but the strip that falls on
  // the lining.
  p.fill(edge.map(([x, y, c]) => [x + 40, y + 20, c]), '#1E0820', { opacity: 0.6, blur: 20 });
  cloth(p, linen, edge, { from: [100, 0], to: [620, 1200], rim: false, soft: 26, width: 20, shades: [[[520, -40], [660, -40], [580, 300], [540, 700], [590, 1100], [790, 1960], [640, 1960], [470, 1100], [450, 600]]] });
  // The dashed seam follows the edge some 36 to 38 further in, with points of its own, so it must
  // be moved by hand if edge changes. The slice keeps points 1 to 6, which is the front edge
  // alone, without the two corners at the far left.
  p.stroke([[600, -40], [522, 300], [484, 700], [524, 1100], [642, 1500], [720, 1900]], '#A8846C', 6, { strokeDasharray: '20 12' }); p.stroke(edge.slice(1, 7).map(([x, y]) => [x - 3, y]), '#FFFBEC', 9, { opacity: 0.9 });
  s.shine('breathes', 760, 420, 620, 560, '#FFE8C0', 0.3);
  s.sink('#2A0E24', 0.75);
}

/** A kitchen chair from the front, with its cushion; it stands on the point. */
function cushionedChair(p, [x, y]) {
  // The light runs across a piece from its left x to its right x, so each call below has to give
  // the piece's own bounds, or the shading will slide off it.
  const wood = (from, to) => p.linear(from, 0, to, 0, [0, '#FFF0D0'], [0.35, '#D89A64'], [1, '#8A5040']);
  const piece = (d, from, to) => p.path(d, wood(from, to), { stroke: '#6A3C38', strokeWidth: 4, strokeLinejoin: 'round' });
  // Zero is the floor under the front legs, and heights are negative.
  p.group({ transform: `translate(${x} ${y})` }, () => {
    p.fill([[-250, -6, 'c'], [260, -6, 'c'], [520, 60], [440, 90], [-120, 50]], '#3A5A50', { opacity: 0.5, blur: 12 });
    // The back posts stop at -60 while the front legs come down to 0, which puts them further back
    // on the floor.
    for (const k of [-1, 1]) piece(`M${k * 176 - 20} -800H${k * 176 + 20}L${k * 190 + 18} -60H${k * 190 - 18}Z`, k * 180 - 22, k * 180 + 22);
    piece('M-206 -830Q0 -880 206 -830L200 -716Q0 -762 -200 -716Z', -210, 210);
    // The slats reach down to -400, and the seat that is painted next starts at -420 and hides
    // their ends.
    for (const u of [-104, -36, 36, 104]) piece(`M${u - 15} -730H${u + 15}L${u * 1.04 + 15} -400H${u * 1.04 - 15}Z`, u - 16, u + 16);
    piece('M-226 -420H226L262 -322H-262Z', -262, 262); piece('M-262 -322H262V-270H-262Z', -262, 262);
    // The legs begin at -272, 2 above the lower edge of the seat, so no gap opens between them.
    for (const k of [-1, 1]) piece(`M${k * 232 - 24} -272H${k * 232 + 24}L${k * 240 + 18} 0H${k * 240 - 18}Z`, k * 236 - 24, k * 236 + 24);
    piece('M-222 -150H222V-118H-222Z', -222, 222);
    const plump = [[-246, -372, 'c'], [-214, -440], [-190, -480, 'c'], [-60, -500], [80, -500], [190, -480, 'c'], [216, -440], [250, -366, 'c'], [266, -330], [236, -300, 'c'], [90, -280], [-90, -280], [-236, -302, 'c'], [-266, -330]];
    p.fill(plump.map(([u, v, c]) => [u + 10, v + 22, c]), '#4A2430', { opacity: 0.6, blur: 9 });
    // Folds run out from the middle in pairs, and they begin about where the button's rim will be,
    // so the button has to be painted after them.
    cloth(p, { base: '#E0604E', dark: '#8A2A44', light: '#FFB48A', weave: 'flowers', trim: '#FFF4D8' }, plump, { from: [-250, -500], to: [250, -280], rim: false, soft: 14, width: 12, folds: [[[-20, -410], [-110, -440], [-186, -474]], [[20, -410], [110, -440], [186, -474]], [[-20, -386], [-120, -350], [-230, -312]], [[20, -386], [120, -350], [230, -312]]] });
    p.stroke([[-250, -350], [-236, -306], [-90, -284], [90, -284], [236, -304], [254, -346]], '#FFE0B8', 9);
    p.ellipse(2, -396, 22, 14, '#8A2A44'); p.ellipse(0, -400, 19, 12, '#FFF4D8');
  });
}

/** An envelope that leans on the back of that chair. */
function envelope(p, [x, y]) {
  // The point is near the middle of the lower edge. At [800, 810], with the chair at [800, 1176],
  // that edge is 366 above the floor, on the cushion, and the rest stands against the slats.
  p.group({ transform: `translate(${x} ${y}) rotate(-5)` }, () => {
    p.path('M-190 -250H190V10H-190Z', '#4A2430', { opacity: 0.5, blur: 10, transform: 'translate(16 16)' });
    // The two lower folds end at -130, under the flap that is painted next, so their open ends
    // don't show. The seal in turn covers the flap's tip at -84.
    p.path('M-190 -250H190V10H-190Z', p.linear(-190, -250, 190, 10, [0, '#FFFFFF'], [0.7, '#FFF4E0'], [1, '#E0C8B8'])); p.path('M-190 10L-20 -130M190 10L20 -130', 'none', { stroke: '#D0B4A4', strokeWidth: 5 });
    p.path('M-190 -250L0 -84L190 -250Z', '#FFFDF4', { stroke: '#C8A898', strokeWidth: 6, strokeLinejoin: 'round' });
    p.ellipse(3, -96, 35, 33, '#5A1A34', { opacity: 0.6 }); p.ellipse(0, -101, 34, 32, p.radial(-10, -112, 52, [0, '#FF9A8A'], [0.5, '#C83A48'], [1, '#7A1E38']));
    // A lamp is stamped into the wax.
    p.path('M-8 -86L-5 -108H5L8 -86ZM-9 -112H9M-20 -116L-12 -113M20 -116L12 -113M0 -124V-118', 'none', { stroke: '#FFD0BC', strokeWidth: 4, strokeLinecap: 'round', strokeLinejoin: 'round' });
  });
}

/** The door of the tower in the sun, and what has been put out before it. */
function beforeTheDoor(s, onChair) {
  // One run of numbers serves the stones, the door and then the flowers. The envelope takes none
  // of them, so the scene stays the same with it and without it.
  const { p } = s, random = dice(19);
  s.ground(() => {
    p.path('M0 0H1620V1200H0Z', p.linear(0, 0, 1620, 700, [0, '#FFFDF4'], [0.5, '#F0E4DC'], [1, '#B8ACC4']));
    // Stones of 228 by 100 in cells of 240 by 112 leave joints of 12. Every other row starts 120
    // later, half a cell, and the start at -100 lets the left edge cut through a stone.
    for (let row = 0; row < 10; row++) for (let x = -100 + row % 2 * 120; x < 1620; x += 240) p.path(`M${x} ${row * 112 + 6}h228v100h-228Z`, random() < 0.5 ? '#FFFFFF' : '#D0C4D0', { opacity: 0.3 });
    p.path('M400 1100V400Q400 30 810 30T1220 400V1100Z', p.linear(400, 0, 1220, 0, [0, '#E0D4D0'], [1, '#8A7E9C']));
    // Thirteen joints from angle pi to two pi, which is the upper half since y grows downwards.
    // The first lies level at x 400 to 460, and the seventh stands upright at x 810 from y 85 to
    // 30.
    for (let i = 0; i <= 12; i++) { const a = Math.PI * (1 + i / 12), [u, v] = [Math.cos(a), Math.sin(a)]; p.path(`M${810 + u * 350} ${400 + v * 315}L${810 + u * 410} ${400 + v * 370}`, 'none', { stroke: '#8A7E94', strokeWidth: 6 }); }
    const door = 'M460 1100V410Q460 90 810 90T1160 410V1100Z';
    p.path(door, p.linear(460, 100, 1160, 1000, [0, '#5EC0A4'], [0.35, '#2F8A7C'], [1, '#17505A']));
    // Planks and grain overrun the door, with seams that begin at y 60 and strokes that can end at
    // 1160, so they depend on being held within its outline.
    p.inside(door, () => {
      for (const x of [576, 692, 810, 928, 1044]) { p.path(`M${x} 60V1100`, 'none', { stroke: '#12404A', strokeWidth: 9 }); p.path(`M${x + 8} 60V1100`, 'none', { stroke: '#8ADCC0', strokeWidth: 4, opacity: 0.6 }); }
      for (let i = 0; i < 70; i++) { const x = 460 + random() * 700, y = 100 + random() * 950; p.brush([[x, y], [x + 5, y + 50], [x - 2, y + 110]], i % 2 ? '#1C5C60' : '#7AD0B4', 5, undefined, { opacity: 0.4 }); }
      p.path('M460 60H520V1100H460Z', '#0E3440', { opacity: 0.4, blur: 12 });
      for (const y of [300, 900]) { p.path(`M460 ${y}H800L830 ${y + 18}L800 ${y + 36}H460Z`, '#241E38'); p.path(`M460 ${y + 3}H800`, 'none', { stroke: '#8A84A8', strokeWidth: 5 }); }
    });
    // Through this flap she'll tell you what is wrong with the sky.
    p.path('M880 500H1090V590H880Z', '#0E3440', { opacity: 0.5, transform: 'translate(7 10)' }); p.path('M880 500H1090V590H880Z', p.linear(0, 500, 0, 590, [0, '#FFF0B0'], [0.4, '#E3B062'], [1, '#8A5A38'])); p.path('M904 522H1066V566H904Z', 'none', { stroke: '#8A5A38', strokeWidth: 6 });
    p.path('M340 1080H1280L1330 1190H290Z', p.linear(0, 1080, 0, 1190, [0, '#FFF4E4'], [1, '#C8B8BC'])); p.path('M290 1190H1330V1240H290Z', '#8A7E94');
    // The meadow's outline dips to 1240 between x 290 and 1330, so it goes round the step instead
    // of over it.
    p.path('M0 1130H290V1240H1330V1130H1620V1920H0Z', p.linear(0, 1130, 0, 1600, [0, '#A8D07C'], [0.4, '#5E9A64'], [1, '#24504A']));
    grass(p, [-20, 1160], [300, 1200], 110, { tones: ['#5E9A5E', '#8AC06C', '#C0E08A'], count: 90 }); grass(p, [1320, 1200], [1640, 1160], 110, { tones: ['#3E7A5A', '#6AA864', '#A8D07C'], count: 90, seed: 3 });
  });
  // At this height the front feet stand at 1176 and the back ones at 1116, all on the step, which
  // reaches from 1080 to 1190.
  cushionedChair(p, [800, 1176]);
  // Optional: it paints on the chair in the picture's own coordinates, after the cushion and
  // before the nearest grass.
  onChair?.(p);
  grass(p, [180, 1350], [1440, 1340], 120, { tones: ['#3E7A5A', '#6AA864', '#B0D880'], count: 260, seed: 9 });
  // Five petals, 1.257 radians apart, which is a fifth of a circle. Every third flower is pink,
  // starting with the first.
  for (let i = 0; i < 26; i++) { const x = 260 + random() * 1100, y = 1250 + random() * 100; for (let k = 0; k < 5; k++) p.ellipse(x + Math.cos(k * 1.257) * 9, y + Math.sin(k * 1.257) * 7, 7, 6, i % 3 ? '#FFFFFF' : '#FFC0D0'); p.ellipse(x, y, 5, 4, '#FFC848'); }
  s.shine('breathes', 480, 360, 720, 620, '#FFF6CC', 0.4);
  s.sink('#1E4048', 0.6);
}

/** A silver fork with its tines up; its middle is at the point. */
function fork(p, [x, y], size) {
  // One closed outline with four tines, in the fork's own units; the gradient spans its width from
  // -34 to 34.
  const silver = p.linear(-34, 0, 34, 0, [0, '#FFFFFF'], [0.3, '#C8C4DC'], [0.65, '#7A7494'], [1, '#F0ECFC']), outline = 'M-33 -200V-96Q-30 -50 -10 -34L-7 60Q-18 190 -13 214Q0 232 13 214Q18 190 7 60L10 -34Q30 -50 33 -96V-200H23V-104H16V-204H5V-104H-5V-204H-16V-104H-23V-200Z';
  // Heights are shortened to 0.84 of the widths, since the fork lies flat on a table that's seen
  // at a slant.
  p.group({ transform: `translate(${x} ${y}) scale(${size} ${size * 0.84})` }, () => { p.path(outline, '#4A3050', { opacity: 0.5, blur: 4, transform: 'translate(12 12)' }); p.path(outline, silver); p.path('M-3 -30L-2 190', 'none', { stroke: '#FFFFFF', strokeWidth: 4, opacity: 0.9 }); });
}

/** One egg, and he has laid the table for it with six forks. */
function oneEgg(s) {
  const { p } = s, random = dice(7), [x, y] = [810, 850];
  s.ground(() => {
    p.group({ blur: 12 }, () => {
      // The backdrop goes 60 past the top and the sides, so the blur can't bring a soft border
      // into the picture. Below, the table covers everything from 520 down.
      p.path('M-60 -60H1680V700H-60Z', p.linear(0, 0, 0, 560, [0, '#2A3A38'], [1, '#4A5A48'])); for (let u = -40; u < 1680; u += 90) p.path(`M${u} -60V560`, 'none', { stroke: '#6A7A5C', strokeWidth: 20, opacity: 0.3 });
      p.path('M540 560V140Q810 -60 1080 140V560Z', '#3E4478', { stroke: '#E3B062', strokeWidth: 34 }); p.path('M640 480L880 120', 'none', { stroke: '#8A90C8', strokeWidth: 40, opacity: 0.5 });
    });
    p.path('M0 520H1620V1920H0Z', p.linear(0, 520, 0, 1500, [0, '#FFF0D4'], [0.35, '#F0D8CC'], [1, '#8A688C']));
    // The cloth has been ironed in eight.
    for (const [from, to] of [[[620, 520], [300, 1500]], [[1000, 520], [1320, 1500]]]) { p.stroke([from, to], '#C8A4AC', 7, { opacity: 0.6 }); p.stroke([[from[0] + 8, from[1]], [to[0] + 8, to[1]]], '#FFFFFF', 5, { opacity: 0.8 }); }
    // Each crease is a dark line with a light one beside it, which reads as a ridge in the cloth.
    for (const v of [640, 1120]) { p.path(`M0 ${v}H1620`, 'none', { stroke: '#C8A4AC', strokeWidth: 6, opacity: 0.5 }); p.path(`M0 ${v + 7}H1620`, 'none', { stroke: '#FFFFFF', strokeWidth: 5, opacity: 0.7 }); }
  });
  candle(p, [810, 560], 250);
  // The good plate, with a gold rim.
  p.ellipse(x + 16, y + 40, 256, 160, '#5A3A5C', { opacity: 0.55, blur: 14 }); p.ellipse(x, y + 12, 250, 156, '#B89CB0'); p.ellipse(x, y, 250, 156, p.linear(x - 250, y - 150, x + 250, y + 150, [0, '#FFFFFF'], [0.6, '#F8ECEC'], [1, '#D0B8CC']));
  p.ellipse(x, y, 238, 147, 'none', { stroke: '#E3A850', strokeWidth: 8 }); p.ellipse(x, y + 2, 172, 104, '#E4D0D8'); p.ellipse(x, y + 6, 170, 101, '#FFFBF6');
  // Thirteen points round an ellipse, each pushed to between 0.86 and 1.12 of its radius. At most
  // that is about 155 by 90, which stays within the hollow of 170 by 101; at least it is 119 by
  // 69, enough to surround the yolk.
  const white = Array.from({ length: 13 }, (_, i) => { const a = i / 13 * 6.283, r = 0.86 + random() * 0.26; return [x + Math.cos(a) * 138 * r, y + Math.sin(a) * 80 * r]; });
  p.fill(white.map(([u, v]) => [u + 5, v + 11]), '#B8986C', { opacity: 0.7 }); p.fill(white, p.linear(x - 130, y - 80, x + 130, y + 80, [0, '#FFFFFF'], [0.7, '#FFF8EC'], [1, '#F0D8B8']), { stroke: '#E8B46C', strokeWidth: 5 });
  p.ellipse(x + 6, y + 4, 62, 42, '#C8803A', { opacity: 0.5, blur: 4 }); p.ellipse(x, y - 8, 60, 42, p.radial(x - 16, y - 24, 84, [0, '#FFE87A'], [0.5, '#FFB42E'], [1, '#E07A20'])); p.ellipse(x - 20, y - 24, 17, 8, '#FFFFFF', { opacity: 0.95 });
  // Three forks a side, at 308, 392 and 476 from the middle of the plate. The nearest one's inner
  // edge is about 275 out, clear of the rim at 250.
  for (const k of [0, 1, 2]) for (const side of [-1, 1]) fork(p, [x + side * (308 + k * 84), y + 26], 0.98);
  s.shine('flickers', 810, 420, 760, 560, '#FFD890', 0.34);
  s.sink('#241A34', 0.75);
}

/**
 * Each key names a picture, and its draw paints the whole of it on the s it's given. Two entries
 * share beforeTheDoor through arrows that pass on only s, so a further argument to draw could
 * never be taken for onChair.
 */
export const sixForks = {
  // You paint other people's paintings. It's legal, if you sign them on the back.
  'summer/signed': { draw: signedBack },
  // The lining has been mended. By hand. By a man.
  'summer/lining': { draw: mendedLining },
  // On the second day a chair stands outside the tower door. On the third, there's a cushion on it.
  'summer/cushion': { draw: s => beforeTheDoor(s) },
  // On the last evening but one, an envelope lies on the chair.
  'summer/envelope': { draw: s => beforeTheDoor(s, p => envelope(p, [800, 810])) },
  // There's one egg, and he has laid the table for it with six forks.
  'summer/forks': { draw: oneEgg },
};

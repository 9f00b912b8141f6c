// The night of the winter boat: what it brings, and what answers it from the tower.
import { cloth } from '../cloth.js';
import { box, dice } from '../curve.js';
import { scrawl } from './glimpses.js';
import { rope } from './landfall.js';
import { writes } from './objects.js';

const copper = [[0, '#6A2A22'], [0.18, '#C8683C'], [0.36, '#FFD8A0'], [0.52, '#DE8A4E'], [0.8, '#8A3E2C'], [1, '#F0A868']];

/** How brass shines from one side to the other. */
const brass = [[0, '#5A3424'], [0.16, '#B87A3C'], [0.34, '#FFE9A8'], [0.5, '#DCA04C'], [0.78, '#8A5430'], [0.94, '#F0B870'], [1, '#6A3C28']];

/**
 * Dark at both ends with one pale band at 0.3, so that a flat bar shaded across its width looks
 * round. The stops are spread into p.linear after its four coordinates.
 */
const iron = [[0, '#2A2444'], [0.3, '#8A80A8'], [0.5, '#4A4268'], [1, '#1A1630']];

/** Lines along a board, between two heights. */
function grain(p, [x, y, w, h], colour, count, random) {
  // All the lines go into one path string and share one stroke, so where two of them cross the
  // colour doesn't get darker.
  let lines = '';
  for (let i = 0; i < count; i++) {
    // A line starts in the left 40 per cent of the board, at least 8 from its top and bottom. Its
    // length is 0.3 to 0.9 of the width, cut off at the right end: on a board 800 wide, a line
    // that starts 300 in can be 500 long at most.
    const v = y + 8 + random() * (h - 16), u = x + random() * w * 0.4, l = Math.min(x + w - u, w * (0.3 + random() * 0.6));
    // The bend is at most 6 and the end drifts at most 3 up or down, which the margin of 8 takes
    // up, so no line runs over the board's edge.
    lines += `M${u.toFixed(0)} ${v.toFixed(0)}q${(l / 2).toFixed(0)} ${(random() * 12 - 6).toFixed(0)} ${l.toFixed(0)} ${(random() * 6 - 3).toFixed(0)}`;
  }
  p.path(lines, 'none', { stroke: colour, strokeWidth: 3, opacity: 0.45, strokeLinecap: 'round' });
}

/** A kettle, as somebody has painted it on a box with a broad brush. */
function paintedKettle(p, colour) {
  // It is drawn round the origin and in one colour throughout; the caller's group gives it place
  // and size.
  p.path('M-74 62Q-96 -26 -34 -52H34Q96 -26 74 62Z', colour);
  p.path('M70 30Q112 12 118 -34M-52 -48Q-60 -118 0 -118Q60 -118 52 -48', 'none', { stroke: colour, strokeWidth: 15, strokeLinecap: 'round' });
  p.path('M-14 -60H14V-76H-14Z', colour);
  p.path('M132 -62q16 -18 2 -36t4 -34M158 -54q14 -16 2 -32', 'none', { stroke: colour, strokeWidth: 8, strokeLinecap: 'round' });
}

/** The crate from Norrey: its front and its end, in which one sees how it is joined. */
function crate(p) {
  // The three boards draw from the same dice one after another, so each has a grain of its own.
  // Another draw put in between would change the boards after it.
  const random = dice(23), front = [-440, 0, 800, 330], pine = ['#D8A066', '#CC925A', '#DEAA70'];
  p.path('M-440 330H360L500 372H-250Z', '#2A1A34');
  p.path('M360 0L500 52V372L360 330Z', p.linear(360, 0, 500, 0, [0, '#8A5644'], [1, '#4A2E44']));
  // The seams of the end start at 110 and 220, where the boards of the front meet, and run down
  // with the slant of the end.
  p.path('M360 110L500 158M360 220L500 266', 'none', { stroke: '#2E1C34', strokeWidth: 6 });
  // Three boards at steps of 110 make up the height of 330. Each is 108 high, and the dark line
  // along its lower edge covers the gap of 2 before the next. The edge lines come after the grain,
  // so that they stay clear.
  for (let i = 0; i < 3; i++) {
    p.path(box(-440, i * 110, 800, 108), p.linear(-440, 0, 360, 0, [0, '#F8D08E'], [0.3, pine[i]], [1, '#9A6450']));
    grain(p, [-440, i * 110, 800, 108], '#7A4838', 11, random);
    p.path(`M-440 ${i * 110 + 108}H360`, 'none', { stroke: '#4A2A30', strokeWidth: 6 });
    p.path(`M-440 ${i * 110 + 3}H360`, 'none', { stroke: '#FFE8B8', strokeWidth: 4, opacity: 0.7 });
  }
  // The last pin is a narrow one.
  for (const [v, w] of [[16, 50], [92, 50], [168, 50], [244, 50], [311, 11]]) p.path(`M360 ${v}L306 ${v - (w > 20 ? 9 : 3)}V${v + w + (w > 20 ? 9 : 3)}L360 ${v + w}Z`, p.linear(306, 0, 360, 0, [0, '#6E4038'], [1, '#A8705A']), { stroke: '#4A2A30', strokeWidth: 3 });
  // One outline serves both the shadow and the paper, so that the two keep the same shape when the
  // label is changed.
  const label = 'M-88 52L250 44L254 286L-84 292Z';
  p.path(label, '#3A2030', { opacity: 0.4, transform: 'translate(7 9)', blur: 5 });
  p.path(label, p.linear(-88, 44, 254, 292, [0, '#FFF8E6'], [1, '#DCC4A8']));
  for (const [x, y] of [[-74, 66], [238, 58], [240, 272], [-70, 278]]) { p.ellipse(x, y, 6, 6, '#5A4450'); p.ellipse(x - 2, y - 2, 2, 2, '#FFFFFF'); }
  p.group({ transform: 'translate(66 146) scale(0.76)' }, () => paintedKettle(p, '#1E5A72'));
  scrawl(p, [-50, 240], 270, 2, 27, '#3A3458', 3, 6, 0.6);
  // It has snowed on it, on the way.
  p.fill([[-452, 8, 'c'], [-440, -26], [-300, -40], [-120, -30], [80, -44], [260, -30], [370, -22], [512, 40, 'c'], [498, 62], [440, 44], [366, 16], [300, 26], [250, 10], [120, 16], [60, 34], [10, 12], [-150, 12], [-210, 30], [-270, 10], [-390, 22]], p.linear(0, -44, 0, 40, [0, '#FFFFFF'], [0.6, '#E4E2FA'], [1, '#A8A4D8']));
}

/** It's as long as a child's bed, and so light that it swings. */
function loweredCrate(s) {
  const { p } = s, random = dice(8);
  s.place('quay/fog.svg', { zoom: 1.35, at: [760, 700], blur: 6 });
  p.glow(400, 420, 760, 700, '#FFD08A', 0.34);
  p.ellipse(800, 1330, 420, 46, '#0E0A26', { opacity: 0.6, blur: 22 });
  // Whatever hangs goes into this one call, so that bar, hook, ropes and crate move as one piece.
  // The point handed over is above the top of the picture.
  p.moves('swing', [830, -300], 5, () => p.group({ transform: 'translate(790 780) rotate(-5) scale(1.02)' }, () => {
    // The bar has to begin far up: its top at -900 comes out near y = -137 on the page after the
    // scale and the turn, so its end isn't seen.
    p.path('M26 -900H42V-500H26Z', p.linear(26, 0, 42, 0, ...iron));
    // These two ropes run behind the crate and so are drawn before it. The front pair further down
    // is drawn after it.
    rope(p, [[34, -398], [200, -190], [372, 44]], 25);
    rope(p, [[34, -398], [-120, -190], [-226, -28]], 25);
    crate(p);
    // The bands round the crate sit at x = -250 and 290, just where the two front ropes end, so
    // each rope seems to go on as a band. If one is moved, the other must go with it.
    for (const x of [-250, 290]) rope(p, [[x, -44], [x + 3, 130], [x, 336]], 30);
    rope(p, [[24, -396], [-110, -220], [-250, -36]], 30);
    rope(p, [[40, -396], [150, -230], [290, -36]], 30);
    // The hook.
    for (const [stroke, strokeWidth] of [['#17122C', 42], ['#6A608C', 30]]) p.path('M34 -560V-490Q92 -470 84 -416Q70 -364 22 -374Q-16 -386 -12 -424', 'none', { stroke, strokeWidth, strokeLinecap: 'round' });
    p.path('M28 -556V-486Q82 -466 74 -418Q62 -378 26 -384', 'none', { stroke: '#D8CCE8', strokeWidth: 6, strokeLinecap: 'round', opacity: 0.8 });
    // The block is drawn over the bar and the hook, since it hides the top of the hook's shank,
    // which starts at -560.
    p.path('M-10 -640H78V-552H-10Z', p.linear(-10, 0, 78, 0, ...iron)); p.ellipse(34, -596, 17, 17, '#17122C');
  }));
  // The flakes are outside the swinging group, so they fall in front of the crate and don't move
  // with it. toFixed returns a string, and the plus sign makes a number of it again.
  for (let i = 0; i < 60; i++) { const r = 2 + random() * 6; p.ellipse(300 + random() * 1020, random() * 1350, r, r, '#FFFFFF', { opacity: +(0.25 + random() * 0.6).toFixed(2) }); }
  s.shine('breathes', 420, 480, 520, 520, '#FFDFA8', 0.2);
  // In all six pictures s.sink is the last call, so anything new belongs before it.
  s.sink('#140E30', 0.75);
}

/** The fog bell; the point is where it hangs. */
function fogBell(p, [x, y]) {
  p.group({ transform: `translate(${x} ${y})` }, () => {
    // The loop is stroked twice on the same way, 46 and then 34 wide, which leaves a dark border
    // of 6 on either side.
    p.path('M-70 -40Q-70 -130 0 -130Q70 -130 70 -40', 'none', { stroke: '#4A2C28', strokeWidth: 46 }); p.path('M-70 -40Q-70 -130 0 -130Q70 -130 70 -40', 'none', { stroke: p.linear(-90, 0, 90, 0, ...brass), strokeWidth: 34 });
    // The mouth and the clapper come before the wall of the bell. The wall reaches down to 706 in
    // the middle and the clapper to 766, so only the clapper's lower part shows.
    p.ellipse(0, 640, 318, 66, '#2A1420');
    p.ellipse(0, 700, 62, 66, p.radial(-20, 676, 90, [0, '#B8A8B8'], [0.5, '#5A4A60'], [1, '#1E1628']));
    const side = [[-110, -50, 'c'], [0, -78], [110, -50, 'c'], [176, 40], [196, 240], [226, 430], [300, 560], [356, 640, 'c'], [0, 706], [-356, 640, 'c'], [-300, 560], [-226, 430], [-196, 240], [-176, 40]];
    p.fill(side, p.linear(-340, 0, 340, 0, ...brass));
    p.inside(side, () => {
      // The shade runs out to x = 400, past the widest part of the bell at 356, and counts on
      // p.inside to cut it off at the outline.
      p.fill([[60, -80], [400, -80], [400, 720], [150, 720], [110, 400]], '#4A2030', { opacity: 0.35, blur: 40 });
      for (const [v, w, drop] of [[66, 182, 26], [92, 186, 27], [404, 224, 34], [436, 234, 36], [566, 312, 52]]) { p.path(`M${-w} ${v}Q0 ${v + drop * 2} ${w} ${v}`, 'none', { stroke: '#6A3C28', strokeWidth: 9, opacity: 0.8 }); p.path(`M${-w} ${v + 8}Q0 ${v + 8 + drop * 2} ${w} ${v + 8}`, 'none', { stroke: '#FFF0C0', strokeWidth: 4, opacity: 0.75 }); }
      p.brush([[-116, 0], [-128, 220], [-150, 400], [-226, 590]], '#FFFCE8', 44, undefined, { opacity: 0.7, blur: 7 });
      // A lighthouse is cast in it.
      for (const [d, tone] of [[5, '#FFF0C0'], [0, '#7A4A2C']]) p.path(`M-26 ${360 + d}L-14 ${210 + d}H14L26 ${360 + d}ZM-18 ${200 + d}V${176 + d}H18V${200 + d}ZM-22 ${168 + d}L0 ${146 + d}L22 ${168 + d}ZM-40 ${186 + d}L-110 ${164 + d}M40 ${186 + d}L110 ${164 + d}M-40 ${196 + d}L-104 ${212 + d}M40 ${196 + d}L104 ${212 + d}`, tone, { stroke: tone, strokeWidth: 6, opacity: 0.85 });
    });
    // The middle of this curve is at 706, the same as the lowest point of the wall. It is drawn
    // outside p.inside, so that the full width of the lip remains.
    p.path('M-356 640Q0 772 356 640', 'none', { stroke: '#FFF4CC', strokeWidth: 9, opacity: 0.85 });
  });
}

/** The soup ladle that has just hit something with its rim; the point is there. */
function ladle(p, [x, y]) {
  const steel = [[0, '#6A6486'], [0.25, '#FFFFFF'], [0.5, '#B4AECA'], [1, '#4A4468']];
  // The whole ladle turns about the point that is handed in, and its rim begins there, so the
  // place of the blow stays put whatever the angle.
  p.group({ transform: `translate(${x} ${y}) rotate(-24)` }, () => {
    const handle = [[138, -20], [250, -70], [420, -88], [760, -80]];
    // Dark, grey and white strokes follow the same way, the white one shifted up by 8, which makes
    // the handle round. It comes before the bowl, which covers its lower end.
    p.stroke(handle, '#2E2846', 44); p.stroke(handle, '#A8A2C2', 33); p.stroke(handle.map(([u, v]) => [u, v - 8]), '#FFFFFF', 8, { opacity: 0.85 });
    p.fill([[0, -18, 'c'], [176, -22, 'c'], [182, 60], [130, 130], [60, 132], [4, 70]], p.linear(0, 0, 184, 60, ...steel));
    // The order counts: the dark inside, the soup, its shine, and at last the rim, which has to
    // lie over the edge of them all.
    p.ellipse(88, -20, 90, 26, '#4A4468'); p.ellipse(88, -14, 76, 18, '#C8702E'); p.ellipse(70, -17, 40, 7, '#F4B060'); p.ellipse(88, -20, 90, 26, 'none', { stroke: '#FFFFFF', strokeWidth: 6 });
    p.brush([[30, 10], [34, 60], [64, 108]], '#FFFFFF', 18, undefined, { opacity: 0.8 });
  });
}

/** What is left of the bell's rope hangs from its clapper. */
function rungWithLadle(s) {
  // `hit` lies on the lip of the bell: it is 314 to the right of the bell's point and 655 below
  // it, where the rim curve in fogBell passes. If the bell is moved, `hit` must be moved by as
  // much.
  const { p } = s, [x, y] = [716, 330], hit = [1030, 985];
  s.place('lighthouse/lantern.svg', { zoom: 1.7, at: [1000, 560], blur: 9, dark: 0.3 });
  s.ground(() => {
    p.path('M0 90H1620V196H0Z', p.linear(0, 90, 0, 196, [0, '#B87A5A'], [0.2, '#7A4A4A'], [1, '#32203A']));
    for (const v of [120, 146, 170]) p.stroke([[0, v], [500, v + 6], [1620, v - 3]], '#2A1830', 3, { opacity: 0.5 });
  });
  p.path(box(x - 34, 70, 68, 150), p.linear(x - 34, 0, x + 34, 0, ...iron));
  // One nearly sees it.
  for (const [r, opacity] of [[470, 0.3], [580, 0.2], [700, 0.12]]) p.moves('sway', [x, y + 400], 1.6, () => p.path(`M${x - r} ${y + 200}Q${x - r - 70} ${y + 440} ${x - r} ${y + 680}M${x + r} ${y + 200}Q${x + r + 70} ${y + 440} ${x + r} ${y + 680}`, 'none', { stroke: '#FFE9B0', strokeWidth: 15, strokeLinecap: 'round', opacity }));
  // The bell turns about y = 200, the top of its loop, as fogBell puts that 130 above its point at
  // 330.
  p.moves('swing', [x, 200], 2.4, () => {
    fogBell(p, [x, y]);
    // The rope begins at 756 below the bell's point, a little above the clapper's lower end at
    // 766, so that no gap shows between them.
    rope(p, [[x, y + 756], [x + 8, y + 820], [x - 6, y + 880]], 30);
    // Seven strands fan out from the rope's end: they are 3 apart at the top, 9 in the middle and
    // 15 at the tips. The outermost tips end 27 higher than the middle one, since k * k * 3 is
    // taken off. Odd strands are pale, the negative ones too, as -3 % 2 is -1 and counts as true.
    for (const k of [-3, -2, -1, 0, 1, 2, 3]) p.stroke([[x - 6 + k * 3, y + 874], [x - 6 + k * 9, y + 910], [x - 8 + k * 15, y + 936 - k * k * 3]], k % 2 ? '#F0CC90' : '#B07A4C', 6);
  });
  p.glow(...hit, 170, 170, '#FFF6D0', 0.8);
  ladle(p, hit);
  const random = dice(5);
  // The angles go from -2.9 to -0.5, and with y pointing down their sines are all negative, so
  // every drop of soup flies upwards.
  for (let i = 0; i < 16; i++) { const a = -2.9 + random() * 2.4, r = 90 + random() * 190, d = 6 + random() * 9; p.ellipse(hit[0] + 70 + Math.cos(a) * r, hit[1] - 50 + Math.sin(a) * r, d, d * 1.2, '#E8863A'); p.ellipse(hit[0] + 68 + Math.cos(a) * r, hit[1] - 54 + Math.sin(a) * r, d * 0.35, d * 0.4, '#FFE2B0'); }
  s.shine('breathes', 520, 620, 480, 480, '#FFE6A8', 0.22);
  s.sink('#1A1030', 0.75);
}

/** A copper saucepan that hangs from a rail at `rail`, with its bottom to us. The lamp shines through where it was hit too often: the holes are given back. */
function sieve(p, [x, y], r, rail, seed) {
  // Each hole is turned 2.4 radians on from the last and its distance grows with the square root
  // of its number, which spreads them evenly over the bottom without rows. A pan of radius 292
  // gets 17 holes, the last about 219 from the middle. The random part shifts a hole by at most
  // 0.07 of the radius each way, so they stay on the bottom.
  const random = dice(seed), count = Math.round(7 + r / 30), holes = Array.from({ length: count }, (_, i) => { const a = i * 2.4 + seed, d = r * 0.76 * Math.sqrt((i + 0.5) / count); return [x + Math.cos(a) * d + (random() - 0.5) * r * 0.14, y + Math.sin(a) * d + (random() - 0.5) * r * 0.14, 6 + random() * 5]; });
  p.path(`M${x} ${rail}V${y - r * 1.96}`, 'none', { stroke: '#1E1226', strokeWidth: 12 }); p.path(`M${x - 2} ${rail}V${y - r * 1.96}`, 'none', { stroke: '#D8A468', strokeWidth: 6 });
  p.path(`M${x - 21} ${y - r * 0.94}L${x - 15} ${y - r * 1.95}Q${x} ${y - r * 2.1} ${x + 15} ${y - r * 1.95}L${x + 21} ${y - r * 0.94}Z`, p.linear(x - 20, 0, x + 20, 0, ...iron)); p.ellipse(x, y - r * 1.94, 7, 11, '#F8D898');
  p.path(`M${x - 36} ${y - r * 0.9}H${x + 36}L${x + 25} ${y - r * 1.14}H${x - 25}Z`, p.linear(x - 34, 0, x + 34, 0, ...brass));
  // This light is wider than the pan and lies under it, so that only a ring of it shows round the
  // edge.
  p.ellipse(x, y, r * 1.16, r * 1.16, '#FFD890', { opacity: 0.5, blur: 16 });
  p.ellipse(x, y, r, r, p.linear(x - r, y - r, x + r, y + r, [0, '#FFE2A8'], [0.3, '#D87A48'], [0.7, '#8A3E34'], [1, '#F0A060']));
  p.ellipse(x, y, r * 0.93, r * 0.93, p.radial(x - r * 0.4, y - r * 0.5, r * 1.7, [0, '#B8603C'], [0.3, '#8A4034'], [0.7, '#54222E'], [1, '#32142A']));
  for (const k of [0.8, 0.56, 0.3]) p.ellipse(x, y, r * k, r * k, 'none', { stroke: '#F0A878', strokeWidth: 3, opacity: 0.16 });
  for (const [u, v, d] of holes) {
    // A ladle leaves a dent, and at last a hole in it.
    p.ellipse(u, v, d * 3, d * 2.9, '#2A0E20', { opacity: 0.5 }); p.ellipse(u + d * 0.5, v + d * 0.6, d * 2.4, d * 2.2, '#C8683E', { opacity: 0.55 });
    // Eight corners, by turns 1.35 and 0.85 of the hole's size from its middle, give a torn edge.
    // The hole's own x is added to the angle, so no two need be turned alike.
    p.fill(Array.from({ length: 8 }, (_, i) => { const a = i * 0.785 + u, l = d * (i % 2 ? 0.85 : 1.35); return [u + Math.cos(a) * l, v + Math.sin(a) * l, 'c']; }), '#FFFBE6');
  }
  // The holes are in the picture's own coordinates, each as x, y and size, so fourSieves can draw
  // the light from them without knowing the pans.
  return holes;
}

/** By midnight you own four sieves. */
function fourSieves(s) {
  const { p } = s;
  s.place('lighthouse/lantern.svg', { zoom: 2, at: [810, 420], blur: 10, dark: 0.2 });
  p.glow(810, 640, 800, 800, '#FFDC98', 0.5);
  // The rail goes from 60 to 94, and the 80 handed to sieve lies within it, so the hangers start
  // on the rail.
  p.path(box(0, 60, 1620, 34), p.linear(0, 60, 0, 94, [0, '#FFE2A0'], [0.4, '#B87A44'], [1, '#4A2430']));
  // The big pan is last and so hangs in front of the others. flatMap takes away only the outer
  // lists, which leaves one list of holes. The seeds 3, 7, 11 and 15 also turn each pan's pattern.
  const holes = [[[430, 580], 158], [[1228, 520], 146], [[1130, 1050], 164], [[720, 800], 292]].flatMap(([at, r], i) => sieve(p, at, r, 80, 3 + i * 4));
  // What comes through goes apart, and down to us.
  const beam = ([x, y, d]) => { const u = (x - 810) * 1.1, v = 130 + (y - 560) * 0.8, l = Math.hypot(u, v), at = (k, w) => `${(x + u * k - v / l * w).toFixed(0)} ${(y + v * k + u / l * w).toFixed(0)}`; return `M${at(0, -d)}L${at(1, -d * 3.4)}L${at(1, d * 3.4)}L${at(0, d)}Z`; };
  // All beams are drawn after all pans, so that light from one can fall across another. For a hole
  // at (1130, 1050), u is 352 and v is 522, so its beam runs to (1482, 1572) and grows 3.4 times
  // as wide. The colour fades out 340 from the hole, before the end of so long a beam.
  p.group({ 'data-light': 'breathes' }, () => holes.forEach(hole => { const [x, y] = hole; p.path(beam(hole), p.radial(x, y, 340, [0, '#FFF2C0', 0.6], [0.5, '#FFE6A8', 0.24], [1, '#FFE0A0', 0]), { blur: 2 }); }));
  for (const [x, y, d] of holes) p.glow(x, y, d * 4, d * 4, '#FFF0B8', 0.55);
  s.sink('#1A1030', 0.75);
}

/** The third bowl, by the lamp, with a saucer on it; the point is the middle of its foot. */
function keptBowl(p, [x, y]) {
  const clay = { base: '#AE9878', dark: '#4E3C40', light: '#F0DCB4' }, glaze = [[0, '#FFFFFF'], [0.4, '#F2EADC'], [1, '#9A8AA4']];
  p.group({ transform: `translate(${x} ${y})` }, () => {
    p.ellipse(50, 6, 330, 44, '#140A20', { opacity: 0.7, blur: 14 });
    p.path('M-110 -30H110L96 12Q0 34 -96 12Z', p.linear(-110, 0, 110, 0, [0, clay.light], [0.4, clay.base], [1, clay.dark]));
    const side = [[-300, -270, 'c'], [0, -226], [300, -270, 'c'], [278, -170], [208, -70], [110, -16], [0, -4], [-110, -16], [-208, -70], [-278, -170]];
    // cloth shades the clay as well: all it gets for that is the three tones, the outline and the
    // places of light and shade.
    cloth(p, clay, side, { from: [-300, -260], to: [300, 0], rim: false, soft: 20, shades: [[[120, -280], [310, -280], [290, -60], [60, 10], [140, -120]]] });
    p.inside(side, () => p.brush([[-262, -210], [-226, -120], [-150, -56]], '#FFF4DC', 26, undefined, { opacity: 0.5, blur: 4 }));
    // The soup reaches 278 to either side and the saucer only 258, so a narrow edge of soup stays
    // visible beside it.
    p.ellipse(0, -270, 300, 60, '#8A6A68'); p.ellipse(0, -274, 300, 58, 'none', { stroke: clay.light, strokeWidth: 12 }); p.ellipse(0, -268, 278, 48, '#B0602C');
    // Its saucer lies on it upside down.
    p.ellipse(8, -272, 262, 48, '#3A1A24', { opacity: 0.6, blur: 5 });
    p.path('M-258 -288Q-250 -314 -140 -350Q0 -372 140 -350Q250 -314 258 -288Q200 -238 0 -236Q-200 -238 -258 -288Z', p.linear(-258, -350, 258, -250, ...glaze));
    p.path('M-256 -286Q-200 -240 0 -238Q200 -240 256 -286', 'none', { stroke: '#FFFFFF', strokeWidth: 6, opacity: 0.9 }); p.path('M-232 -300Q-180 -262 0 -258Q180 -262 232 -300', 'none', { stroke: '#2F5E86', strokeWidth: 7, opacity: 0.8 });
    // As the saucer lies upside down, its foot is on top and is drawn last.
    p.ellipse(0, -350, 100, 21, '#A898AC'); p.ellipse(0, -356, 100, 20, p.linear(-100, 0, 100, 0, ...glaze)); p.ellipse(0, -356, 76, 13, '#C8BCC8');
  });
}

/** A spoon that lies there, its handle to the right; the point is the middle of its bowl. */
function spoon(p, [x, y]) {
  p.group({ transform: `translate(${x} ${y}) rotate(3)` }, () => {
    p.path('M-90 16Q0 60 100 22L440 22V40L90 44Q0 76 -90 30Z', '#140A20', { opacity: 0.6, blur: 7 });
    // The handle begins at 76, inside the bowl's half width of 96, so that the bowl, drawn next,
    // covers the join.
    p.path('M76 -9Q220 -5 380 -15Q440 -20 446 0Q440 20 380 15Q220 5 76 9Z', p.linear(0, -18, 0, 18, [0, '#FFFFFF'], [0.5, '#C4BCD4'], [1, '#5A5070']));
    p.ellipse(0, 0, 96, 38, p.linear(0, -38, 0, 38, [0, '#8A80A0'], [0.5, '#D8D0E0'], [1, '#FFFFFF'])); p.ellipse(0, 2, 84, 29, p.linear(-84, -20, 84, 24, [0, '#5A5074'], [0.5, '#A89CB8'], [1, '#FFE2B0']));
    p.stroke([[-50, 16], [0, 24], [54, 14]], '#FFFFFF', 6, { opacity: 0.9 });
  });
}

/** As you do for people who come in late. */
function thirdBowl(s) {
  const { p } = s;
  s.place('lighthouse/lantern.svg', { zoom: 2.5, at: [810, 470], blur: 9, dark: 0.05 });
  s.ground(() => {
    // The step round the lamp's foot, which is of iron, and warm.
    p.path('M-20 900Q810 760 1640 900V1920H-20Z', p.linear(0, 820, 0, 1500, [0, '#B87A84'], [0.2, '#7A4A74'], [0.6, '#4A2C5C'], [1, '#1E1236']));
    p.path('M-20 900Q810 760 1640 900', 'none', { stroke: '#FFD9A0', strokeWidth: 9, opacity: 0.7 });
    p.path('M-20 1270Q810 1440 1640 1270V1330Q810 1500 -20 1330Z', p.linear(0, 0, 1620, 0, ...brass));
    // The rivets follow the middle of the brass band: 1300 at the picture's edges and 85 lower in
    // the middle, like the band's own curves. At x = 90 that gives about 1321. If the band's bend
    // changes, the 85 must change too.
    for (let x = 90; x < 1600; x += 150) { const y = 1300 + 85 * (1 - ((x - 810) / 830) ** 2); p.ellipse(x, y + 2, 13, 12, '#5A3424'); p.ellipse(x - 3, y - 3, 6, 5, '#FFF4CC'); }
    p.path('M-20 1330Q810 1500 1640 1330V1920H-20Z', '#1E1030');
    p.glow(560, 960, 760, 240, '#FFD490', 0.6);
  });
  // The two wisps start 270 to either side of the bowl's middle, where the soup shows beside the
  // saucer, and are drawn before the bowl, which hides their feet. `lean` mirrors the second one
  // and gives them 6 and 4 instead of 5, so that they differ. The width begins at a quarter, is
  // greatest about halfway and ends at nothing.
  for (const [at, lean] of [[[470, 800], 1], [[1010, 800], -1]]) p.moves('waft', at, 5 + lean, () => p.brush([[0, 0], [-34, -90], [20, -190], [-26, -310], [30, -450]].map(([u, v]) => [at[0] + u * lean, at[1] + v]), '#FFFBF0', 84, t => (0.25 + t) * (1 - t) ** 0.6, { opacity: 0.5, blur: 11 }));
  keptBowl(p, [740, 1080]);
  spoon(p, [800, 1214]);
  s.shine('breathes', 810, 380, 760, 520, '#FFE9B0', 0.3);
  s.sink('#1A1030', 0.7);
}

/** A flake of snow whose arms are `r` long. */
function snowflake(p, [x, y], r) {
  let arms = '';
  // It takes an angle and a part of the arm's length, and returns text ready for a path, rounded
  // to a tenth.
  const at = (a, l) => `${(x + Math.cos(a) * l * r).toFixed(1)} ${(y + Math.sin(a) * l * r).toFixed(1)}`;
  for (let i = 0; i < 6; i++) {
    const a = i * Math.PI / 3 + 0.22;
    arms += `M${x} ${y}L${at(a, 1)}`;
    for (const [from, long] of [[0.3, 0.16], [0.5, 0.3], [0.7, 0.2], [0.86, 0.11]]) for (const side of [-1, 1]) {
      // `at` returns text, so it has to be split into numbers before the side branch can be
      // reckoned from it. The branches leave the arm at 60 degrees, as in a real flake.
      const [u, v] = at(a, from).split(' ').map(Number), b = a + side * Math.PI / 3;
      arms += `M${u} ${v}L${(u + Math.cos(b) * long * r).toFixed(1)} ${(v + Math.sin(b) * long * r).toFixed(1)}`;
    }
  }
  // The corners of the heart lie 30 degrees off the arms, so each arm leaves through the middle of
  // a side.
  const heart = Array.from({ length: 6 }, (_, i) => at(i * Math.PI / 3 + 0.22 + Math.PI / 6, 0.2)).join('L');
  p.path(arms, 'none', { stroke: '#5A6AB0', strokeWidth: r * 0.09, strokeLinecap: 'round', opacity: 0.45, transform: `translate(${r * 0.05} ${r * 0.08})`, blur: 3 });
  p.path(arms, 'none', { stroke: '#9CB8F0', strokeWidth: r * 0.075, strokeLinecap: 'round' }); p.path(`M${heart}Z`, '#DCE8FF', { stroke: '#9CB8F0', strokeWidth: r * 0.03 });
  // The white is about half as wide as the blue under it; with arms of 118 a blue edge of some 2
  // remains, without which the flake would be lost on the pale paper.
  p.path(arms, 'none', { stroke: '#FFFFFF', strokeWidth: r * 0.036, strokeLinecap: 'round' });
}

/** String with a twist in it. */
const twine = (p, way, width = 24) => { p.stroke(way.map(([x, y]) => [x + 8, y + 13]), '#3A2448', width, { opacity: 0.4, blur: 4 }); rope(p, way, width); };

/** The youngest parcel: there's a flake of snow under its string. */
function notMelted(s) {
  const { p } = s, random = dice(12), paper = { base: '#F0E8E4', dark: '#A08CAC', light: '#FFFFFF' };
  s.ground(() => {
    // The crate, and what has lain in it for longer.
    p.path('M0 0H1620V1920H0Z', '#3A2030');
    p.group({ blur: 7 }, () => {
      // No boards are drawn between 376 and 1010, since the parcel covers that stretch. If it were
      // made smaller or moved, the flat ground colour would show there.
      for (const [y, tone, lit] of [[-60, '#7A4E3C', '#A8704C'], [170, '#8A5A44', '#C08458'], [1010, '#9A6A4C', '#CC965E'], [1240, '#6A4238', '#9A6448'], [1470, '#5A3634', '#80503E']]) {
        p.path(`M-40 ${y}H1660V${y + 206}H-40Z`, p.linear(0, y, 0, y + 206, [0, lit], [0.3, tone], [1, '#3A2030']));
        for (const x of [310, 1240]) p.path(`M${x + y % 60} ${y}V${y + 206}`, 'none', { stroke: '#E0C090', strokeWidth: 15 });
      }
    });
    p.glow(360, 300, 900, 800, '#FFCB80', 0.4);
  });
  // The steps work from right to left: the point (850, 720) goes to the origin, is scaled and
  // turned there, and lands at (810, 720). Everything inside uses the parcel's own unturned
  // coordinates.
  p.group({ transform: 'translate(810 720) rotate(-7) scale(1.34) translate(-850 -720)' }, () => {
    const top = [[130, 380, 'c'], [800, 366], [1500, 384, 'c'], [1508, 700], [1498, 1010, 'c'], [800, 1022], [124, 1008, 'c'], [118, 700]];
    p.path('M120 400H1510V1110H120Z', '#1A0C20', { opacity: 0.7, blur: 24 });
    p.path('M124 1004L1498 1006L1482 1094L144 1092Z', p.linear(0, 1004, 0, 1094, [0, '#B4A2BC'], [1, '#6E5C84']));
    cloth(p, paper, top, { from: [200, 360], to: [1400, 1000], rim: false, soft: 20, width: 9,
      folds: [[[140, 400], [260, 520], [330, 690]], [[1490, 400], [1400, 500], [1290, 560]], [[140, 990], [240, 900], [300, 850]], [[1490, 1000], [1390, 920], [1330, 800]], [[960, 380], [1010, 440], [1000, 520]]] });
    p.fill(top, p.linear(500, 400, 1500, 1000, [0, '#6A5A9C', 0], [1, '#6A5A9C', 0.5]));
    // The date, in ink that has been touched too early.
    p.group({ transform: 'translate(860 900) rotate(-2)' }, () => {
      // Two fainter copies to the right, the furthest the faintest, make the smear; the clear
      // writing goes over them.
      for (const [dx, opacity] of [[34, 0.12], [18, 0.2]]) p.group({ transform: `translate(${dx} ${dx * 0.2})`, opacity }, () => writes(p, '25 12', [130, -44], 5, '#2A3A7A', 16, 13));
      writes(p, '25 12', [130, -44], 5, '#26306A', 9, 13);
    });
    // The flake must come before the twine, or it would lie on top of the string.
    snowflake(p, [940, 672], 118);
    twine(p, [[690, 372], [684, 560], [690, 800], [684, 1014], [688, 1092]]);
    twine(p, [[122, 700], [400, 694], [900, 704], [1504, 696]]);
    // A bow by somebody who can't tie any.
    for (const way of [[[690, 700], [600, 590], [470, 560], [440, 640], [540, 700], [690, 704]], [[690, 700], [760, 560], [850, 500], [900, 560], [830, 660], [694, 704]], [[690, 704], [620, 790], [560, 880], [470, 900]], [[694, 704], [740, 790], [730, 880], [800, 930]]]) twine(p, way, 23);
    // The knot is last because it covers the crossing and the loose starts of the bow's four ways,
    // all near (690, 700).
    p.ellipse(700, 722, 40, 32, '#3A2448', { opacity: 0.4, blur: 5 });
    rope(p, [[656, 684], [690, 724], [728, 690]], 27); rope(p, [[660, 722], [690, 684], [726, 722]], 25);
  });
  s.sink('#1E1028', 0.7);
}

/** One limb of a folding rule, with its marks: it begins at the point, and its inches go on from `first`, or back to there. A pencil has `marked` one of them. */
function limb(p, [x, y], angle, { long, first, isBack, marked }) {
  // `at` turns an inch into a distance from the left end. On the limb from 48 to 56, which runs
  // back, inch 51 is 48 + 8 - 51 = 5 inches along; on one that runs forward it would be 3.
  const inch = long / 8, at = n => (isBack ? first + 8 - n : n - first) * inch, wood = p.linear(0, -42, 0, 42, [0, '#FFE9A8'], [0.3, '#EEC06A'], [0.8, '#C88A40'], [1, '#8A5230']);
  p.group({ transform: `translate(${x} ${y}) rotate(${angle})` }, () => {
    p.path(`M-30 -20H${long + 30}V62H-30Z`, '#2A1024', { opacity: 0.55, blur: 11 });
    // The wood goes 42 past both ends in a half circle, so that two limbs overlap round their
    // shared joint.
    p.path(`M-26 -42H${long + 26}Q${long + 42} -42 ${long + 42} 0Q${long + 42} 42 ${long + 26} 42H-26Q-42 42 -42 0Q-42 -42 -26 -42Z`, wood);
    // Where it folds, hands have worn it white.
    for (const [u, v] of [[-27, 110], [long - 110, long + 27]]) p.path(`M${u} -38H${v}V38H${u}Z`, p.linear(u, 0, v, 0, [0, '#FFFBEA', u < 0 ? 0.85 : 0], [1, '#FFFBEA', u < 0 ? 0 : 0.85]));
    let marks = '';
    // Sixty-three strokes stand at the eighths: 46 long at a whole inch, 30 at a half, 21 at a
    // quarter and 13 otherwise. The two ends have none.
    for (let i = 1; i < 64; i++) marks += `M${(i * inch / 8).toFixed(1)} -41v${i % 8 === 0 ? 46 : i % 4 === 0 ? 30 : i % 2 === 0 ? 21 : 13}`;
    p.path(marks, 'none', { stroke: '#4A2A28', strokeWidth: 3 });
    // The first and last inch of a limb get no number, because they fall on the joints.
    for (let n = first + 1; n < first + 8; n++) writes(p, String(n), [at(n) - 20, 4], 1.5, '#4A2A28', 4, 11);
    p.path(`M-20 -38H${long + 20}`, 'none', { stroke: '#FFFDEC', strokeWidth: 4, opacity: 0.8 });
    // Every limb is told the same mark, and only the one that has it between its ends draws it. A
    // mark right on a fold, such as 48, would be drawn by none.
    if (marked > first && marked < first + 8) p.path(`M${at(marked) + 3} -37q6 34 3 72`, 'none', { stroke: '#2E3A6A', strokeWidth: 8, strokeLinecap: 'round' });
  });
}

/** A brass hinge of such a rule. */
function hinge(p, [x, y]) {
  p.ellipse(x + 5, y + 8, 46, 46, '#2A1024', { opacity: 0.5, blur: 5 });
  // With a radius of 44 the brass just covers the rounded ends of the limbs, which have 42.
  p.ellipse(x, y, 44, 44, p.linear(x - 40, y - 40, x + 40, y + 40, ...brass)); p.ellipse(x, y, 33, 33, 'none', { stroke: '#7A4A2C', strokeWidth: 4 });
  p.ellipse(x, y, 14, 14, '#6A3C28'); p.ellipse(x - 2, y - 3, 11, 11, '#FFE6A0');
}

/** A folding rule in boxwood. It isn't new at all. */
function foldingRule(s) {
  const { p } = s, random = dice(4);
  s.ground(() => {
    p.path('M0 0H1620V1920H0Z', '#3A2030');
    for (let i = 0; i < 9; i++) { const y = i * 236 - 90; p.path(box(0, y, 1620, 228), p.linear(0, y, 1620, y + 100, [0, '#B0704C'], [0.5, '#8A5040'], [1, '#4A2838'])); grain(p, [0, y, 1620, 228], '#4A2430', 16, random); p.path(`M0 ${y + 4}H1620`, 'none', { stroke: '#E0A06C', strokeWidth: 5, opacity: 0.5 }); }
    p.glow(520, 420, 900, 800, '#FFD490', 0.5);
  });
  // It lies on the paper that it came in.
  const sheet = [[190, 300, 'c'], [520, 240], [860, 270], [1330, 200, 'c'], [1390, 560], [1370, 880], [1420, 1210, 'c'], [980, 1250], [620, 1220], [230, 1290, 'c'], [170, 960], [210, 640]];
  // The third entry of a point has to be carried over, so that the shadow keeps the same kind of
  // corners as the sheet.
  p.fill(sheet.map(([x, y, k]) => [x + 16, y + 26, k]), '#1A0C20', { opacity: 0.6, blur: 16 });
  cloth(p, { base: '#F0E6DE', dark: '#9A86A8', light: '#FFFFFF' }, sheet, { from: [200, 200], to: [1400, 1250], rim: false, soft: 22, width: 10,
    folds: [[[540, 240], [520, 700], [560, 1220]], [[1010, 260], [1040, 700], [1010, 1240]], [[180, 560], [700, 590], [1390, 540]], [[190, 940], [800, 960], [1380, 920]]] });
  // Four foot three.
  const joints = [[380, 1120], [1075, 960], [470, 730], [1130, 530], [560, 330]];
  // Drawn from the last limb to the first, so that each lies over the one that follows it. They
  // carry the inches from 40 to 72, eight to a limb, and the pencil mark is at 51, which is 4
  // times 12 and 3.
  for (const i of [3, 2, 1, 0]) {
    // The ends are swapped where the rule runs to the left, so a limb is always drawn from left to
    // right and its numbers never stand on their heads. The limb with i = 1 starts at (470, 730)
    // and turns about 21 degrees, and isBack makes its inches count the other way.
    const isBack = joints[i + 1][0] < joints[i][0], [[x, y], [u, v]] = isBack ? [joints[i + 1], joints[i]] : [joints[i], joints[i + 1]];
    limb(p, [x, y], Math.atan2(v - y, u - x) * 180 / Math.PI, { long: Math.hypot(u - x, v - y), first: 40 + i * 8, isBack, marked: 51 });
  }
  // Only the three inner joints fold, so the two ends of the rule get no hinge. They come after
  // all the limbs, to lie on top.
  joints.slice(1, -1).forEach(at => hinge(p, at));
  s.shine('breathes', 520, 480, 560, 520, '#FFE2A8', 0.22);
  s.sink('#1E1028', 0.7);
}

/**
 * The functions are handed over here and not called; each does its drawing when it is given its
 * `s`.
 */
export const winterBoat = {
  // It's so light that it swings.
  'quay/crate': { draw: loweredCrate },

  // The rope comes off in your hand.
  'lighthouse/ladle': { draw: rungWithLadle },

  // It carries for miles.
  'lighthouse/sieves': { draw: fourSieves },

  // You lay the spoon beside it, with its handle to the stairs.
  'lighthouse/kept': { draw: thirdBowl },

  // It hasn't melted yet.
  'boathouse/flake': { draw: notMelted },

  // It's somebody's own.
  'boathouse/rule': { draw: foldingRule },
};

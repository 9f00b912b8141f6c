// The last evening of "Velvet Alibi", what became of it, and the shoe that was there from the first: things that its lines tell of, from near.
import { cloth } from '../cloth.js';
import { box, dice, star } from '../curve.js';
import { writes } from './objects.js';
import { far, machineCase, machineLever, night, still } from './takings.js';

/** A hammer of a piano from the side: its foot is at [0, 0], and it strikes to the right. */
function hammer(p) {
  // All of the head lies between y -722 and -522, so a turn about [0, 0] swings it like a real
  // hammer on its pivot. The felt comes first, then the red underfelt, then the wooden core, since
  // they cover one another in that order.
  const felt = 'M-34 -700C40 -722 128 -706 176 -650Q196 -622 176 -594C128 -538 40 -522 -34 -544Z';
  p.path('M-15 0L-12 -600H12L15 0Z', p.linear(-15, 0, 15, 0, [0, '#FFE2B0'], [0.4, '#D09A62'], [1, '#6E3E34']));
  p.path(felt, p.linear(0, -710, 60, -520, [0, '#FFFFFF'], [0.4, '#F2E8DC'], [1, '#9A8288']));
  p.path('M-34 -668C30 -676 84 -666 112 -622C84 -578 30 -568 -34 -576Z', '#B83A48');
  p.path('M-62 -654H20L86 -622L20 -590H-62Z', p.linear(0, -654, 0, -590, [0, '#F8D09A'], [0.5, '#C08A58'], [1, '#7A4838']));
  // This repeats the first curve of `felt` as a line of light, so the two have to change together.
  p.path('M-34 -700C40 -722 128 -706 176 -650', 'none', { stroke: '#FFFFFF', strokeWidth: 7, strokeLinecap: 'round' });
  // The strings have left their marks in it.
  for (const y of [-640, -622, -604]) p.path(`M160 ${y}H184`, 'none', { stroke: '#A8909A', strokeWidth: 5 });
}

/** The three strings of a note. Those of a struck one are seen where they have been, too. */
function strings(p, x, isStruck) {
  // The lines run far past the sheet because notes are drawn very small. At the least scale, about
  // 0.145 from y 170, they still reach from about -1135 to 2490, while the sheet is 1920 high.
  // Shorter ones would end in mid-air at the far end of the row.
  for (const k of [-12, 0, 12]) {
    p.path(`M${x + k} -9000V16000`, 'none', { stroke: '#3A1820', strokeWidth: 9, opacity: 0.5, transform: 'translate(9 0)' });
    p.path(`M${x + k} -9000V16000`, 'none', { stroke: isStruck ? '#FFF2C4' : '#D8B890', strokeWidth: 5 });
  }
  // The pivot at y 320 is the middle of the blurred curves, which run from -560 to 1200.
  if (isStruck) p.moves('flicker', [x, 320], 0.5, () => {
    // A quadratic curve bulges half as far as its control point. An `out` of 150 therefore shows
    // the string 75 units to the side, and the widest curves are the faintest, as a string spends
    // the least time there.
    for (const [out, opacity] of [[150, 0.28], [104, 0.42], [56, 0.6]]) for (const side of [-1, 1])
      p.path(`M${x} -560Q${x + side * out} 320 ${x} 1200`, 'none', { stroke: '#FFF0B8', strokeWidth: 5, opacity });
  });
}

/** Along the piano's inside, from its high end: all the hammers of the Velvet, and the A. */
function struckString(s) {
  // Everything shrinks towards `at`, the vanishing point. Sizes fall by the same factor from 1.3,
  // then 1.11, then 0.95, down to about 0.145 for the fifteenth note, and so the gaps narrow along
  // with the notes. `sizes[0]` is the nearest note, the one that is struck.
  const { p } = s, at = [200, 170], sizes = Array.from({ length: 15 }, (_, i) => 1.3 * 0.855 ** i);
  // A beam leads away from us between two of its edges.
  const beam = (a, b, ...stops) => p.path(`M${[[a, 2.4], [a, 0.1], [b, 0.1], [b, 2.4]].map(([[x, y], size]) => `${(at[0] + x * size).toFixed(0)} ${(at[1] + y * size).toFixed(0)}`).join('L')}Z`, p.linear(...at, 900, 1500, ...stops));
  // Drawings inside use coordinates measured from the vanishing point. The strings at x 780 land
  // on 200 + 780 × 1.3 = 1214 for the nearest note, and on 1067 for the next.
  const note = (size, draw) => p.group({ transform: `translate(${at}) scale(${size.toFixed(3)})` }, draw);
  still(s, () => {
    // The wall's gradient starts at x 200 and the case ends there. Both take that from the x of
    // `at`, so moving the vanishing point means moving these as well.
    p.path('M0 0H1620V1920H0Z', p.linear(200, 0, 1400, 0, [0, '#5A2A2C'], [0.35, '#C07C46'], [0.75, '#94503A'], [1, '#5A2834']));
    // The boards of the wall that sounds.
    for (let i = 0; i < 9; i++) p.path(`M${at}L1700 ${-900 + i * 420}`, 'none', { stroke: i % 2 ? '#FFC888' : '#5A2A2C', strokeWidth: 7, opacity: 0.13 });
    // The case, on the player's side.
    p.path('M0 0H200V1920H0Z', p.linear(0, 0, 200, 0, [0, '#2A101C'], [0.8, '#5A2A30'], [1, '#2A101C']));
    for (const y of [700, 1300, 2100]) p.path(`M${at}L-100 ${y}`, 'none', { stroke: '#8A4A40', strokeWidth: 8, opacity: 0.5 });
    // Darkness lies over the spot where all the lines run together, and goes on after them to hide
    // the tangle.
    p.glow(...at, 420, 420, '#1E0A16', 0.95);
  });
  p.glow(960, 620, 640, 700, '#FFD890', 0.45);
  // Far notes go first, so that near ones cover them. `reverse` turns an array round in place,
  // hence the copy: without it `sizes[0]` would become the smallest, and the wrong note would be
  // struck.
  for (const size of [...sizes].reverse()) note(size, () => strings(p, 780, size === sizes[0]));
  // Each size is paired with its index before the turn, so 0 still means the nearest hammer.
  // Turned by 15 degrees its head reaches x 740 or so, close to the strings at 768. The others
  // lean back by 9 degrees and end near 490.
  for (const [i, size] of [...sizes.entries()].reverse()) note(size, () => p.group({ transform: `translate(400 1080) rotate(${i ? -9 : 15})` }, () => hammer(p)));
  // Four faces of one rail, which share their edges: the top, the front, what is under it, and the
  // side. They are drawn after the hammers because they have to cover the feet at [400, 1080].
  beam([300, 1000], [500, 1030], [0, '#6E3A30'], [0.6, '#F0B47C'], [1, '#A86848']); beam([500, 1030], [500, 1260], [0, '#2A101C'], [1, '#8A4A3C']); beam([500, 1260], [420, 1700], [0, '#1E0A16'], [1, '#34141E']); beam([300, 1000], [200, 1400], [0, '#2A101C'], [1, '#4A2228']);
  s.shine('breathes', 1180, 560, 260, 420, '#FFF0B8', 0.5);
  s.sink(...night);
}

/** Wool, paper and felt, as a mouse puts them together; the point is the middle of its foot. */
function mouseNest(p, [x, y]) {
  // Both calls of `threads` draw from this one `random`, so another count in the first also
  // changes how the second falls out.
  const random = dice(15), tones = ['#F4E6D0', '#D8B494', '#B88A6E', '#FFF6E4', '#8A6058', '#E8CCB0', '#C87A7E', '#8A94B8'];
  // Threads that go round an oval, more or less.
  const threads = (count, [cx, cy, rx, ry], spread, width) => {
    for (let i = 0; i < count; i++) {
      // `from` may be anywhere on the oval, as 6.3 is about a full turn. `k` says how far out a
      // thread starts: a spread of 0.5 gives 0.75 to 1.25 of the radius, and 0.24 gives 0.88 to
      // 1.12, which keeps the rim tidier than the heap.
      const from = random() * 6.3, turn = 0.3 + random() * 0.5, k = 1 + (random() - 0.5) * spread, at = (a, r) => [cx + Math.cos(a) * rx * r, cy + Math.sin(a) * ry * r];
      // The end of a thread moves by -0.10 to +0.16 of the radius, so more of them stick out than
      // in. The power of 1.5 favours the first tones: the first gets a quarter of the threads
      // instead of an eighth. The index stays within `tones` as long as `random()` is below 1.
      p.brush([at(from, k), at(from + turn * 0.5, k + 0.05), at(from + turn, k + (random() - 0.4) * 0.26)], tones[Math.floor(random() ** 1.5 * tones.length)], width * (0.5 + random() * 0.8));
    }
  };
  p.ellipse(x + 10, y + 20, 330, 56, '#0E060C', { opacity: 0.7, blur: 12 });
  p.fill([[x - 250, y - 90], [x - 200, y - 10], [x, y + 26], [x + 200, y - 10], [x + 250, y - 90], [x + 170, y - 170], [x, y - 196], [x - 170, y - 170]], p.linear(0, y - 190, 0, y + 20, [0, '#C89A7E'], [0.5, '#8A5A54'], [1, '#3E1E2C']));
  threads(150, [x, y - 76, 214, 78], 0.5, 15);
  // The hollow covers the middle of the heap, so it has to come after the first threads. The rim's
  // threads follow and lie over the hollow's edge, which would otherwise look cut out.
  p.ellipse(x, y - 126, 160, 52, '#2A101E'); p.ellipse(x + 6, y - 112, 124, 32, '#6E3E44', { opacity: 0.8, blur: 7 });
  threads(90, [x, y - 126, 180, 60], 0.24, 13);
}

/** It asks for the pleasure of somebody's company. A mouse has had one corner. */
function invitation(p) {
  // The outline goes clockwise and comes back by small steps from [-110, 330] to [-236, 220], and
  // that is the bitten corner. Shadow and paper share the string, so the bite is the same in both.
  const gold = p.linear(-220, -300, 220, 300, [0, '#FFE9A8'], [0.5, '#C8924A'], [1, '#8A5A32']), card = 'M-236 -330H236V330H-110L-124 306L-146 312L-150 284L-178 288L-186 258L-214 256L-216 226L-236 220Z';
  p.path(card, '#0E060C', { opacity: 0.6, blur: 12, transform: 'translate(22 20)' });
  p.path(card, p.linear(-236, -330, 236, 330, [0, '#FFFBEA'], [0.5, '#F6E4C4'], [1, '#C8A088']));
  // Both gold frames are left open at the lower left. The outer one stops at x -84 and begins
  // again at y 190, because a closed one would run across the hole.
  p.path('M-208 -302H208V302H-84M-208 190V-302M-192 -286H192V286H-70M-192 200V-286', 'none', { stroke: gold, strokeWidth: 6 });
  // A sun of rays, and a pair of glasses before it.
  p.path(Array.from({ length: 13 }, (_, i) => { const a = Math.PI * (1 + i / 12); return `M${(Math.cos(a) * 62).toFixed(0)} ${(-70 + Math.sin(a) * 62).toFixed(0)}L${(Math.cos(a) * 172).toFixed(0)} ${(-70 + Math.sin(a) * 172).toFixed(0)}`; }).join(''), 'none', { stroke: gold, strokeWidth: 9, strokeLinecap: 'round' });
  p.path('M-176 -58H176', 'none', { stroke: gold, strokeWidth: 9 });
  // The glasses are one drawing, put 34 to either side and tilted 12 degrees towards opposite
  // sides. They come after the rays and the horizon in order to stand before them.
  for (const [x, a] of [[-34, -12], [34, 12]]) p.group({ transform: `translate(${x} -68) rotate(${a})` }, () => { p.path('M-34 -128Q-34 -76 -4 -70V-14H-26V-4H26V-14H4V-70Q34 -76 34 -128Z', '#6A2444'); p.path('M-28 -112H28Q26 -82 0 -78Q-26 -82 -28 -112Z', '#F0C25C'); });
  writes(p, '1931', [0, 0], 5.2, '#6A2444', 13, 15);
  // `w` sets the start and the number of waves, but it isn't the width. For 140 the line starts at
  // -126 and has floor(140 / 13) = 10 waves of 20 units, so it ends at 74. One wave in three is
  // taller, which makes it look written.
  for (const [y, w] of [[136, 140], [172, 112], [208, 128]]) p.path(`M${-w + 14} ${y}${Array.from({ length: Math.floor(w / 13) }, (_, i) => `q5 ${i % 3 ? -20 : -30} 10 0t10 0`).join('')}`, 'none', { stroke: '#6A4A5C', strokeWidth: 4.5, strokeLinecap: 'round' });
}

/** At the bottom of the piano, where nobody had looked for a while. */
function behindTheBoard(s) {
  const { p } = s, random = dice(31);
  still(s, () => {
    p.path('M0 0H1620V1920H0Z', p.linear(0, 0, 0, 1100, [0, '#2A101C'], [0.5, '#6E3A30'], [1, '#8A5038']));
    // `x % 4` picks every second string: it goes 30, 84, 138, and the remainders are 2, 0, 2. A
    // step that is a multiple of 4 would make them all alike.
    for (let x = 30; x < 1620; x += 54) { p.path(`M${x + 8} -20L${x - 34} 1100`, 'none', { stroke: '#1E0A16', strokeWidth: 10, opacity: 0.5 }); p.path(`M${x} -20L${x - 42} 1100`, 'none', { stroke: x % 4 ? '#C8925C' : '#FFD898', strokeWidth: 5, opacity: 0.75 }); }
    p.path('M0 0H1620V200H0Z', p.linear(0, 0, 0, 200, [0, '#12060F'], [1, '#12060F', 0]));
    p.path('M0 1060H1620V1920H0Z', p.linear(0, 1060, 0, 1700, [0, '#4A2228'], [0.2, '#A8684A'], [0.5, '#6E3A34'], [1, '#1E0C1A'])); p.path('M0 1050H1620V1078H0Z', '#2A101C', { opacity: 0.7, blur: 6 });
    for (const [y, w] of [[1150, 4], [1230, 5], [1340, 6]]) p.stroke([[-10, y], [700, y + 12], [1640, y - 6]], '#3A1820', w, { opacity: 0.5 });
  });
  // The light falls in before the card and the nest are drawn, so it lies behind them and doesn't
  // wash them out.
  p.path('M140 -40L640 -40L1330 1300L420 1300Z', p.linear(0, 0, 0, 1300, [0, '#FFE2B0', 0.42], [1, '#FFE2B0', 0.1]), { blur: 30, 'data-light': 'breathes' });
  p.group({ transform: 'translate(700 690) rotate(-7) scale(1.16)' }, () => invitation(p));
  mouseNest(p, [1050, 1220]);
  // Dust has come to lie on the floor, and rolls itself up.
  for (const [x, y, r] of [[370, 1190, 74], [520, 1270, 50], [800, 1300, 62], [1330, 1290, 54]]) {
    p.ellipse(x + 8, y + 10, r * 1.2, r * 0.24, '#1E0A16', { opacity: 0.5, blur: 5 });
    // Smaller ovals are paler and move up and to the left, towards the light. With `r` 74 the
    // innermost is 37 wide from its middle and 11 off centre. `toFixed` returns a string, and the
    // plus makes a number of it again.
    for (const [k, tone] of [[1, '#6E5A6A'], [0.78, '#A8929C'], [0.5, '#DCCACC']]) p.ellipse(x - r * (1 - k) * 0.3, y - r * 0.4 - r * (1 - k) * 0.3, +(r * k).toFixed(0), +(r * k * 0.56).toFixed(0), tone, { opacity: 0.6, blur: 8 });
    p.path(Array.from({ length: 9 }, () => `M${(x + (random() - 0.5) * 1.6 * r).toFixed(0)} ${(y - random() * r * 0.8).toFixed(0)}q${(random() * r - r / 2).toFixed(0)} ${(-r * 0.5).toFixed(0)} ${(random() * r - r / 2).toFixed(0)} 0`).join(''), 'none', { stroke: '#F0E2E0', strokeWidth: 3, strokeLinecap: 'round', opacity: 0.5 });
  }
  s.sink(...night);
}

/** An oval hole that has been walked into leather, around [0, 0]. */
const worn = [[-68, -30], [-50, -62], [-16, -60], [14, -78], [50, -54], [62, -18], [78, 12], [50, 46], [30, 74], [-12, 64], [-48, 60], [-60, 26], [-78, 4]];

/** The sole of a man's left shoe, its toe up, and what he wears against the rain: a `card` of this tone. */
function sole(p, card) {
  // `inner` draws the rim in by `k` across, but by less than half as much along, about y 10. With
  // 0.88 the widest side moves in by 22 and the heel by 26. Plain scaling would bring the heel in
  // by 59, and the stitches would wander off the edge.
  const rim = [[-20, -470], [90, -440], [164, -330], [184, -180], [150, -20], [112, 110], [116, 260], [132, 380], [104, 470], [0, 500], [-104, 470], [-128, 370], [-110, 250], [-118, 110], [-156, -20], [-170, -180], [-146, -330], [-96, -434]], inner = k => rim.map(([x, y]) => [x * k, 10 + (y - 10) * (1 - (1 - k) * 0.45)]);
  p.fill(rim.map(([x, y]) => [x * 1.12 + 16, y * 1.03 + 8]), p.linear(-200, 0, 220, 0, [0, '#8A5038'], [0.5, '#5A2A28'], [1, '#2A1018']));
  p.fill(rim, p.linear(-180, -460, 180, 500, [0, '#F0B884'], [0.4, '#C07C50'], [1, '#6E3A34']));
  p.fill(inner(0.88), 'none', { stroke: '#FFE2B8', strokeWidth: 7, strokeDasharray: '17 13', opacity: 0.8 });
  p.inside(inner(0.84), () => {
    p.ellipse(0, -200, 150, 200, '#7A4432', { opacity: 0.55, blur: 26 });
    const random = dice(9);
    // One scratch in three is light, the others dark. They start between y -400 and 160, above the
    // heel, and are 30 to 90 long.
    for (let i = 0; i < 60; i++) { const x = (random() - 0.5) * 300, y = -400 + random() * 560; p.stroke([[x, y], [x + (random() - 0.5) * 40, y + 30 + random() * 60]], i % 3 ? '#5A2C28' : '#FFD8A8', 3 + random() * 4, { opacity: 0.4 }); }
  });
  // The heel, with its nails.
  const heel = [[-116, 262, 'c'], [0, 236], [118, 262, 'c'], [134, 380], [104, 474], [0, 504], [-106, 474], [-130, 374]];
  // The third entry of a point has to go through the `map` too, or the shadow would lose the marks
  // and get another shape than the heel.
  p.fill(heel.map(([x, y, c]) => [x + 8, y - 16, c]), '#1E0A14', { opacity: 0.6, blur: 6 });
  p.fill(heel, p.linear(-130, 240, 130, 500, [0, '#8A5A4C'], [0.4, '#4A2830'], [1, '#1E0E1A'])); p.fill(heel, 'none', { stroke: '#D8A084', strokeWidth: 4, opacity: 0.6 });
  for (const [x, y] of [[-84, 300], [-40, 286], [40, 286], [84, 300], [-96, 360], [96, 360], [-80, 424], [80, 424], [-30, 460], [30, 460]]) { p.ellipse(x, y, 8, 8, '#1A0A14'); p.ellipse(x - 2, y - 2, 5, 5, '#F0D8C0'); }
  p.group({ transform: 'translate(-4 -196) scale(0.72)' }, () => {
    // The frayed edge is the same outline made 1.16 times as large, so a rim of torn leather stays
    // visible round the hole that is drawn over it.
    p.fill(worn.map(([x, y]) => [x * 1.16, y * 1.16]), '#4A2024'); p.fill(worn.map(([x, y]) => [x * 1.13 - 3, y * 1.13 - 4]), 'none', { stroke: '#F8C898', strokeWidth: 5, opacity: 0.8 });
    // Three tears start at a radius of 74, under the edge of the hole, and end at 78 + `long`, for
    // example 122. Their width runs from 13 down to nothing.
    for (const [a, long] of [[0.3, 44], [2.2, 50], [4.1, 40]]) p.brush([[Math.cos(a) * 74, Math.sin(a) * 74], [Math.cos(a + 0.1) * (84 + long / 2), Math.sin(a + 0.1) * (84 + long / 2)], [Math.cos(a - 0.04) * (78 + long), Math.sin(a - 0.04) * (78 + long)]], '#4A2024', 13, t => 1 - t);
    p.inside(worn, () => {
      // The card reaches 90 to every side while the hole reaches 78 at most, so no gap shows at
      // its edge.
      p.path(box(-90, -90, 180, 180), card);
      p.path('M0 44C-64 0 -50 -44 -22 -44C-8 -44 0 -30 0 -22C0 -30 8 -44 22 -44C50 -44 64 0 0 44Z', '#D8283E', { transform: 'rotate(-8)' });
      // The leather's shadow falls along the upper and left edges. It comes last, as it has to
      // darken the heart as well as the card.
      p.fill([[-80, -80, 'c'], [80, -80, 'c'], [80, -30, 'c'], [10, -56], [-50, -22], [-66, 60, 'c'], [-90, 60, 'c']], '#5A2A4C', { opacity: 0.45, blur: 5 });
    });
  });
}

/** Marlow has one leg over the other: a turned-up trouser, a sock, and his left shoe with its `card`. */
function crossedLeg(p, card) {
  const tweed = { base: '#5E5668', dark: '#241C30', light: '#9C92AA', weave: 'tweed' }, sock = { base: '#3E6A86', dark: '#16203E', light: '#8AB4C8', weave: 'knit' };
  // The gradient goes across the limb, from its lit side to its dark one, and that makes it look
  // round. The result is spread into the options of `cloth`, and what is written after it is
  // added.
  const lit = (tone, from, to) => ({ fill: p.linear(...from, ...to, [0, tone.light], [0.35, tone.base], [1, tone.dark]), rim: false });
  cloth(p, tweed, [[1060, 664, 'c'], [1600, 250, 'c'], [1860, 640, 'c'], [1221, 972, 'c'], [1150, 820]], { ...lit(tweed, [1240, 500], [1440, 850]), width: 30, folds: [[[1200, 760], [1360, 620], [1600, 500]], [[1270, 880], [1420, 790], [1600, 700]]] });
  cloth(p, sock, [[824, 877, 'c'], [1096, 698, 'c'], [1180, 790], [1224, 914, 'c'], [936, 1067, 'c']], lit(sock, [980, 780], [1080, 990]));
  // The turn-up comes after the leg and the sock because it hides the place where they meet. The
  // shoe then covers the sock's lower end, and the sole lies over everything.
  cloth(p, tweed, [[1028, 664, 'c'], [1104, 612, 'c'], [1220, 770], [1302, 946, 'c'], [1226, 994, 'c'], [1110, 836]], { ...lit(tweed, [1070, 640], [1270, 970]), lights: [[[1036, 664], [1120, 834], [1230, 984]]] });
  p.fill([[800, 850, 'c'], [950, 766, 'c'], [1050, 860], [1094, 1004, 'c'], [960, 1130, 'c']], p.linear(900, 800, 1030, 1060, [0, '#A8684A'], [0.4, '#5E2E2C'], [1, '#240E1A'])); p.stroke([[954, 770], [1048, 862], [1090, 1000]], '#E8A880', 8, { opacity: 0.7 });
  p.group({ transform: 'translate(760 690) rotate(-24) scale(1.08)' }, () => sole(p, card));
}

/** On the green sofa, on the first evening. The card has been there for some time. */
function oldCard(s) {
  s.place('booth/quarter.svg', { zoom: 2, at: [520, 540], blur: 10, dark: 0.2 });
  s.p.glow(700, 520, 700, 700, '#FFC890', 0.3);
  // This leg and the one under the table are the same drawing. The tone of the card is all that
  // tells them apart, so a change to `crossedLeg` shows in both pictures.
  crossedLeg(s.p, '#DCC4A8');
  s.sink(...night);
}

/** Under table two. The card is as white as on the day it was dealt. */
function freshCard(s) {
  const { p } = s, damask = { base: '#E8D4D0', dark: '#8A6A88', light: '#FFF8EC' };
  s.place('club/full.svg', { zoom: 1.7, at: [560, 1120], blur: 10, dark: 0.25 });
  p.glow(1080, 620, 700, 700, '#FFC890', 0.35);
  crossedLeg(p, '#FFFFFF');
  // The cloth starts above the sheet and runs past both of its sides, so nothing but the waved
  // lower edge is seen. It is drawn after the leg, since it hangs in front of it.
  const hem = [[-40, -60, 'c'], [1660, -60, 'c'], [1660, 210, 'c'], [1480, 250], [1340, 196], [1180, 260], [1010, 200], [840, 250], [680, 190], [500, 240], [330, 184], [160, 236], [-40, 190, 'c']];
  p.fill(hem.map(([x, y, c]) => [x, y + 26, c]), '#12060F', { opacity: 0.5, blur: 14 });
  cloth(p, damask, hem, { from: [200, -60], to: [400, 300], rim: false, width: 36, folds: [[[330, -60], [340, 60], [330, 180]], [[680, -60], [672, 70], [680, 186]], [[1010, -60], [1020, 60], [1010, 196]], [[1340, -60], [1334, 70], [1340, 190]]] });
  // The first two points are the upper corners. Without them the line follows just the lower edge,
  // 22 above it.
  p.stroke(hem.slice(2).map(([x, y, c]) => [x, y - 22, c]), '#C8A0A8', 6, { opacity: 0.8 });
  s.sink(...night);
}

/** Typed letters, which never quite stand in a line. */
function types(p, text, [x, y], size) {
  // Letters stand 15 × `size` apart, so 60 units at size 4. The product is taken before the
  // remainder, and so the heights go -3, 0, 3 and round again. A full stop is a dot of its own,
  // set 15 × `size` below the top of the line.
  [...text].forEach((letter, i) => letter === '.' ? p.ellipse(x + i * 15 * size, y + 15 * size, 7, 7, '#2A2038') : writes(p, letter, [x + i * 15 * size, y + (i * 7 % 3 - 1) * 3], size, '#2A2038', 8));
}

/** A form has room for a good deal. This one needed two lines. */
function twoLines(s) {
  // The gradient of `steel` spans just the part it is made for, so a thin rail and a long type bar
  // both get their bright band a fifth of the way down.
  const { p } = s, steel = (y, high) => p.linear(0, y, 0, y + high, [0, '#8A88A8'], [0.2, '#F4F2FF'], [0.5, '#6A6888'], [1, '#1E1C34']), enamel = p.linear(300, 900, 1300, 1300, [0, '#5E6A7C'], [0.3, '#2E3448'], [1, '#10101E']);
  still(s, () => far(p, 9, '#141830', () => {
    // It rains behind the blinds of the station.
    p.path('M-60 -60H1680V1100H-60Z', p.linear(0, 0, 1620, 0, [0, '#2E3A4C'], [1, '#1A1E38']));
    // `y % 3` makes one slat in three lighter: 56, 100 and 144 leave 2, 1 and 0. This works
    // because the step of 44 isn't a multiple of 3.
    p.path('M960 40H1560V780H960Z', '#0E1028'); for (let y = 56; y < 770; y += 44) p.path(`M974 ${y}H1546V${y + 24}H974Z`, y % 3 ? '#4A5E90' : '#6A7EB0');
    p.path('M60 120H420V900H60Z', '#3A4450'); for (let y = 140; y < 880; y += 190) { p.path(box(80, y, 320, 170), '#56646C'); p.path(box(200, y + 70, 80, 20), '#C8B88A'); }
  }));
  s.shine('breathes', 500, 420, 760, 760, '#FFDC9A', 0.55);
  // The paper stands up from the roller.
  const sheet = 'M470 960L446 120Q800 96 1158 120L1140 960Z';
  p.path(sheet, '#080818', { opacity: 0.5, blur: 16, transform: 'translate(26 14)' });
  p.path(sheet, p.linear(450, 120, 1160, 900, [0, '#FFFDF0'], [0.5, '#F6EAD2'], [1, '#C0A8A0']));
  p.fill(star([556, 206], 50), '#4A5A8A'); p.path('M640 186H1080M640 218H960', 'none', { stroke: '#4A5A8A', strokeWidth: 9 });
  p.path('M506 290H1100V370H506ZM706 290V370M906 290V370M506 420H1100V900H506Z', 'none', { stroke: '#4A5A8A', strokeWidth: 4 });
  for (const [x, w] of [[526, 110], [726, 90], [926, 130]]) p.path(`M${x} 312h${w * 0.5}`, 'none', { stroke: '#8A94B4', strokeWidth: 6 });
  // The rules are 92 apart, like the typed lines below. The full stop at y 604 sits 18 above the
  // second rule, at 622, and two rules stay empty.
  p.path(Array.from({ length: 4 }, (_, i) => `M530 ${530 + i * 92}H1076`).join(''), 'none', { stroke: '#8A94B4', strokeWidth: 3, opacity: 0.8 });
  types(p, 'SHE LET', [546, 452], 4); types(p, 'GO.', [546, 544], 4);
  // The roller, with its knobs, and the rail that holds the paper down.
  p.path(box(330, 900, 960, 120), p.linear(0, 900, 0, 1020, [0, '#3A3A50'], [0.25, '#7A7C98'], [0.5, '#2A2A40'], [1, '#0A0A18']));
  for (const x of [262, 1290]) { p.path(`M${x} 900q0 -14 14 -14h40q14 0 14 14v120q0 14 -14 14h-40q-14 0 -14 -14Z`, p.linear(0, 886, 0, 1034, [0, '#4A4A60'], [0.3, '#A8AAC4'], [0.5, '#3A3A50'], [1, '#0A0A18'])); for (let y = 906; y < 1020; y += 16) p.path(`M${x} ${y}h68`, 'none', { stroke: '#0A0A18', strokeWidth: 4, opacity: 0.6 }); }
  p.path(box(340, 862, 940, 22), steel(862, 22)); for (const x of [560, 1010]) { p.path(box(x, 842, 60, 60), steel(842, 60)); p.path(`M${x} 842v60M${x + 60} 842v60`, 'none', { stroke: '#1E1C34', strokeWidth: 4 }); }
  // The machine: its types lie in a half-circle, and one of them is still up.
  p.path('M240 1020H1380L1490 1920H130Z', enamel); p.path('M240 1020H1380', 'none', { stroke: '#A8B4D0', strokeWidth: 8 });
  p.path('M520 1020H1100Q1090 1250 810 1262Q530 1250 520 1020Z', '#06060F');
  // The bars run from about 11 to 169 degrees. Their sines are positive and y grows downwards, so
  // the half-circle hangs below [810, 1030]. Both radii are flatter than they are wide, as we look
  // at it at a slant.
  for (let i = 0; i <= 26; i++) { const a = Math.PI * (0.06 + 0.88 * i / 26), [u, v] = [Math.cos(a), Math.sin(a)]; p.path(`M${(810 + u * 90).toFixed(0)} ${(1030 + v * 70).toFixed(0)}L${(810 + u * 262).toFixed(0)} ${(1030 + v * 208).toFixed(0)}`, 'none', { stroke: i % 2 ? '#C8C4DC' : '#8A88A8', strokeWidth: 9, strokeLinecap: 'round' }); }
  // The raised type is drawn after the roller and the paper, since it stands before them.
  p.path('M800 1090L806 930H822L828 1090Z', steel(930, 160)); p.path('M796 902H832V940H796Z', steel(902, 38));
  for (const x of [380, 1240]) { p.ellipse(x, 1110, 92, 78, '#0A0A18'); p.ellipse(x - 3, 1104, 84, 70, p.radial(x - 30, 1080, 130, [0, '#D84A54'], [0.5, '#7A1E38'], [1, '#1E0A1E'])); p.ellipse(x, 1104, 24, 20, '#C8C4DC'); }
  // Rows start at x 330 and 360: the second is shifted by 30, as on a real keyboard. Each key is a
  // shadow, a ring, a dark cap and a gleam, in that order.
  for (let row = 0; row < 2; row++) for (let i = 0; i < 11; i++) { const x = 810 + (i - 5) * 96 + row * 30, y = 1330 + row * 84; p.ellipse(x + 4, y + 16, 38, 26, '#06060F', { opacity: 0.8 }); p.ellipse(x, y, 38, 27, '#C8C4DC'); p.ellipse(x, y + 1, 31, 21, '#1E1C34'); p.ellipse(x - 8, y - 6, 10, 5, '#8A94C8', { opacity: 0.8 }); }
  s.sink('#0C0C22', 0.8);
}

/** Her adding machine has gone where nobody reads its paper. */
function atTheBottom(s) {
  const { p } = s, random = dice(19);
  still(s, () => {
    p.path('M0 0H1620V1920H0Z', p.linear(0, 0, 0, 1300, [0, '#5AA8A8'], [0.2, '#2A7A8C'], [0.6, '#12465E'], [1, '#0A2440']));
    // The lamps of the town float overhead.
    for (const [x, w, tone] of [[420, 130, '#FFE0A0'], [690, 90, '#FFC88A'], [930, 150, '#FFF0C8'], [1220, 100, '#FFD08A']]) for (let i = 0; i < 6; i++) p.brush([[x - w * (1 - i * 0.1), 18 + i * 20], [x + (random() - 0.5) * 60, 10 + i * 20], [x + w * (1 - i * 0.1), 18 + i * 20]], tone, 13 - i * 1.4, undefined, { opacity: 0.8 - i * 0.12 });
    // Places and widths repeat those of the lamps above, so a lamp that moves has to take its beam
    // along. The first beam is 180 wide at the top, and below it is 2.4 times that and leans 190
    // to the left.
    for (const [x, lean, w, o] of [[420, -190, 90, 0.22], [690, -60, 70, 0.16], [930, 60, 130, 0.26], [1220, 190, 80, 0.18]]) p.path(`M${x - w} -20H${x + w}L${x + lean + w * 2.4} 1250H${x + lean - w * 2.4}Z`, p.linear(0, 0, 0, 1200, [0, '#FFF6D0', o * 1.6], [1, '#BFF0E0', 0]), { blur: 20, 'data-light': 'breathes' });
    p.fill([[-20, 1080, 'c'], [260, 1040], [620, 1070], [1000, 1030], [1360, 1066], [1640, 1040, 'c'], [1640, 1960, 'c'], [-20, 1960, 'c']], p.linear(0, 1030, 0, 1500, [0, '#5E9A8C'], [0.3, '#2E6670'], [1, '#0C2440']));
  });
  // Three blades share a foot, which is also the point they sway about, so they stay rooted. The
  // outer two have 0.8 of the height. A blade starts at a fifth of its width, is widest near a
  // sixth of its length and closes to nothing at the tip.
  const weed = ([x, y], high, lean, tone, seconds) => p.moves('waft', [x, y], seconds, () => { for (const k of [-1, 0, 1]) p.brush([[x + k * 16, y], [x + k * 30 + lean * 0.2, y - high * 0.4], [x + k * 24 - lean * 0.3, y - high * 0.7], [x + k * 50 + lean, y - high * (1 - Math.abs(k) * 0.2)]], tone, 34, t => Math.min(1, 0.2 + t * 5) * (1 - t) ** 0.6); });
  // These two stand behind the machine, and the pair further down is drawn after it, in front.
  // Between them the machine seems to be in the weeds.
  weed([330, 1130], 560, 60, '#1E6A5E', 7); weed([1330, 1120], 460, -70, '#1A5A5E', 8);
  // `machineLever` wants a function that would put its parts in motion. This one ignores the
  // motion and the place and just draws, so the lever keeps still down here.
  p.group({ transform: 'translate(80 170) rotate(-9 790 1100) scale(0.92)' }, () => p.lit([0.6, 0.96, 0.98], () => { p.ellipse(790, 1150, 620, 70, '#0A2440', { opacity: 0.7, blur: 18 }); machineCase(p); machineLever(p, (motion, at, draw) => draw()); }));
  // Sand has crept up to its keys, and something green sits on it.
  p.fill([[380, 1250], [480, 1150], [640, 1180], [800, 1140], [980, 1160], [1130, 1090], [1230, 1180], [1250, 1270], [800, 1330]], p.linear(0, 1090, 0, 1300, [0, '#8AC0A4'], [0.4, '#4A8A88'], [1, '#1E4E60']));
  for (let i = 0; i < 70; i++) p.ellipse(360 + random() * 900, 1180 + random() * 120, 3 + random() * 9, 2 + random() * 5, i % 2 ? '#C8E8C8' : '#1E4E60', { opacity: 0.6 });
  for (const [x, y] of [[560, 680], [626, 668], [700, 656], [900, 624]]) for (let k = 0; k < 5; k++) p.brush([[x + k * 9, y], [x + k * 12 - 8, y + 30], [x + k * 9, y + 50 + random() * 50]], k % 2 ? '#3E9A74' : '#7AC88A', 12, t => 1 - t * 0.9);
  weed([470, 1300], 300, -50, '#2E8A6A', 6); weed([1210, 1310], 240, 50, '#3A9A70', 6.6);
  // Fish go by, and look in.
  for (const [x, y, k, seconds] of [[1080, 480, 1, 9], [1230, 560, 0.7, 10], [900, 420, 0.6, 11], [420, 640, -0.8, 12]]) p.moves(k > 0 ? 'drift' : 'drift_back', [x, y], seconds, () => p.group({ transform: `translate(${x} ${y}) scale(${k} ${Math.abs(k)})` }, () => {
    // The fish is drawn looking left. A negative `k` mirrors it across, and `Math.abs` keeps it
    // the right way up, so the one with -0.8 looks right and takes the motion that goes back.
    p.path('M58 0L108 -34Q96 0 108 36Z', '#8AC8D0'); p.path('M-92 4Q-40 -46 30 -28Q58 -16 66 0Q40 34 -20 34Q-66 30 -92 4Z', p.linear(0, -36, 0, 34, [0, '#2E6E8C'], [0.4, '#A8E0E0'], [1, '#F4FFF4'])); p.path('M-20 -36Q6 -64 30 -58Q22 -40 30 -28Z', '#5AA0B0'); p.ellipse(-58, -4, 9, 9, '#F4FFF4'); p.ellipse(-59, -4, 5, 5, '#0A2440');
  }));
  // Larger bubbles take longer over their way: a radius of 20 gives 8 seconds, and 12 gives 6.4.
  for (const [x, y, r] of [[770, 600, 17], [796, 540, 12], [762, 480, 20], [790, 400, 14], [774, 330, 24]]) p.moves('drift', [x, y], 4 + r / 5, () => { p.ellipse(x, y, r, r, '#E8FFFA', { opacity: 0.3 }); p.ellipse(x, y, r, r, 'none', { stroke: '#F4FFFC', strokeWidth: 4, opacity: 0.9 }); p.ellipse(x - r * 0.3, y - r * 0.4, r * 0.26, r * 0.2, '#FFFFFF'); });
  s.sink('#061428', 0.8);
}

/** Each of the two gloves in the painted drawer. */
const gloves = [
  [[17, 187], [50, 162], [68, 184], [66, 144], [54, 110], [45, 78], [64, 67], [84, 71], [92, 106], [100, 104], [90, 55], [110, 46], [131, 50], [139, 98], [146, 96], [141, 50], [162, 42], [184, 46], [186, 98], [193, 98], [194, 60], [214, 51], [237, 57], [232, 120], [245, 180], [242, 285], [257, 402], [200, 424], [134, 424], [118, 302], [96, 258], [82, 257], [48, 226]],
  [[290, 90], [310, 87], [332, 90], [331, 138], [338, 136], [343, 86], [362, 81], [385, 85], [382, 138], [389, 138], [393, 92], [412, 87], [435, 94], [429, 142], [441, 112], [460, 109], [481, 121], [470, 162], [451, 190], [444, 230], [468, 206], [497, 236], [470, 262], [427, 296], [406, 320], [392, 344], [366, 458], [330, 463], [245, 430], [268, 325], [272, 240], [288, 160]],
];

/** The drawer of scarves, cleared out. One pair of gloves has stayed. */
function clearedDrawer(s) {
  const { p } = s, bottom = [[262, 58, 'c'], [1362, 58, 'c'], [1440, 1264, 'c'], [190, 1264, 'c']];
  s.ground(() => p.path('M0 0H1620V1920H0Z', '#1E0E1A'));
  // The full drawer is painted first, for its frame and its surroundings. `bottom` then covers the
  // scarves inside it.
  s.painted('booth/scarves');
  const roses = p.pattern(120, 120, [[30, 34], [90, 94]].map(([x, y]) => `<g fill="none" stroke-linecap="round"><circle cx="${x}" cy="${y}" r="13" fill="#E0A09A"/><path d="M${x - 6} ${y}a6 6 0 1 1 8 6a10 10 0 0 1 -12 -12" stroke="#A8586A" stroke-width="3"/><path d="M${x + 14} ${y + 10}q14 2 18 14M${x - 14} ${y + 10}q-12 4 -14 14" stroke="#5E9A86" stroke-width="6"/></g>`).join(''), 3);
  // The roses lie at 0.6 over the gradient, so its light and shade still show through the paper.
  p.fill(bottom, p.linear(264, 60, 1400, 1260, [0, '#A8B8A4'], [0.5, '#8CA49A'], [1, '#5E7480'])); p.fill(bottom, roses, { opacity: 0.6 });
  p.inside(bottom, () => {
    // Where scarves lay the paper has kept its colour.
    for (const [x, y, w, h, a] of [[270, 190, 390, 250, -3], [740, 200, 470, 200, 3], [1110, 380, 240, 360, 2], [250, 520, 250, 420, 1], [240, 1010, 470, 240, 2], [880, 980, 520, 260, -5]]) p.path(box(x, y, w, h), '#2E6A6A', { opacity: 0.34, blur: 4, transform: `rotate(${a} ${x} ${y})` });
    p.path(box(180, 40, 1300, 150), p.linear(0, 58, 0, 190, [0, '#1A0814', 0.85], [1, '#1A0814', 0]));
    p.path('M200 58H400L330 1264H180Z', p.linear(240, 0, 400, 0, [0, '#1A0814', 0.7], [1, '#1A0814', 0]));
  });
  // The duke wrote back, very civilly.
  p.group({ transform: 'translate(1090 400) rotate(11)' }, () => {
    p.path(box(-190, -130, 390, 270), '#1A0814', { opacity: 0.45, blur: 10, transform: 'translate(12 16)' }); p.path(box(-195, -135, 390, 270), p.linear(-195, -135, 195, 135, [0, '#FFFFFF'], [0.6, '#F8EAD6'], [1, '#D8BCA8']));
    p.path('M-34 -70L-44 -112L-22 -94L0 -120L22 -94L44 -112L34 -70Z', '#C8923C'); for (const [x, y] of [[-44, -114], [0, -122], [44, -114]]) p.ellipse(x, y, 6, 6, '#B8324A');
    // Here a wave is 20 units and the count is `w` / 20 rounded down, so 300 gives 15 waves and
    // the full width, while 310 gives no more than that.
    for (const [y, w] of [[-34, 300], [-4, 280], [26, 310], [56, 190]]) p.path(`M-150 ${y}${Array.from({ length: Math.floor(w / 20) }, (_, i) => `q5 ${i % 3 ? -12 : -20} 10 0t10 0`).join('')}`, 'none', { stroke: '#3A4A80', strokeWidth: 4, strokeLinecap: 'round' });
    p.path('M40 104q20 -40 34 -4q6 14 20 -8q12 -14 20 4t50 -8', 'none', { stroke: '#3A4A80', strokeWidth: 6, strokeLinecap: 'round' });
  });
  // Transforms work from the right: the middle of the gloves, [257, 250], goes to the origin, is
  // turned and enlarged there, and lands on [770, 740]. Scale and angle can change without moving
  // it.
  p.group({ transform: 'translate(770 740) scale(1.62) rotate(-4) translate(-257 -250)' }, () => {
    // Both shadows come before both gloves, or the second shadow would fall on the first glove.
    for (const glove of gloves) p.fill(glove.map(([x, y]) => [x + 12, y + 16]), '#1A0814', { opacity: 0.6, blur: 8 });
    // The gloves are cut out of the same painting that was covered above. Their outlines are
    // measured from [560, 480] in it, so the shift brings the painting back under them: [17, 187]
    // shows what is at [577, 667]. If the painting changes there, the outlines have to follow.
    for (const glove of gloves) p.inside(glove, () => p.group({ transform: 'translate(-560 -480)' }, () => s.painted('booth/scarves')));
  });
  s.shine('breathes', 560, 500, 700, 620, '#FFE0A8', 0.34);
  s.sink('#1A0A18', 0.6);
}

/**
 * The functions are handed over uncalled, and each of them needs nothing but the `s` it is given.
 * What they share is made anew at each drawing, apart from the outlines `worn` and `gloves`, which
 * are read and never changed.
 */
export const lastSet = {
  // He had a hole in his left shoe, with a playing card in it.
  'booth/card': { draw: oldCard },
  // There was dust in there, and a nest, and an invitation to a ball in 1931.
  'club/ball': { draw: behindTheBoard },
  // Denny tried the A.
  'club/struck': { draw: struckString },
  // He'd put a fresh playing card in his shoe.
  'club/card': { draw: freshCard },
  // "She let go" is only two lines, on a form.
  'club/form': { draw: twoLines },
  // The machine's at the bottom of the river.
  'club/river': { draw: atTheBottom },
  // I've kept one pair of gloves.
  'booth/kept': { light: [1, 0.95, 0.92], draw: clearedDrawer },
};

// The wedding in the boathouse, and the morning before it: what the lines tell of, from near.
import { cloth } from '../cloth.js';
import { dice } from '../curve.js';
import { burning, grass } from '../things.js';
import { scrawl } from './glimpses.js';
import { pencil } from './overdue.js';

const white = { base: '#F4ECE6', dark: '#A890B0', light: '#FFFFFF' };

/** A lantern of paper that hangs from the point, and leans by degrees. Who is out, smokes. */
function paperLantern(p, [x, y], r, [light, base, dark], { isOut = false, lean = 0, seconds = 4 } = {}) {
  // Dividing by 57.3 turns degrees into radians. A positive `rotate` swings what hangs below the
  // point to the left, so the halo moves left too: with r 154 and a lean of 19 it sits about 100
  // to the left of x. It is drawn outside the swinging group and stays still while the paper
  // moves.
  if (!isOut) p.glow(x - Math.sin(lean / 57.3) * r * 2, y + r * 2, r * 3.1, r * 3.1, light, 0.5);
  // The transform puts the hanging point at 0,0 before it turns, so everything inside is measured
  // in r downwards from there. The swing is given the same point, or the lantern would come off
  // its rope.
  p.moves('swing', [x, y], seconds, () => p.group({ transform: `translate(${x} ${y}) rotate(${lean})` }, () => {
    p.path(`M0 0V${r * 0.9}`, 'none', { stroke: '#3A2038', strokeWidth: 6 });
    // Ten points, down the left side and up the right in mirror image. The paper runs from 0.96 r
    // to 2.84 r below the point, with its middle at 1.9 r.
    const ball = [[-r * 0.4, r * 0.96, 'c'], [-r * 0.94, r * 1.4], [-r * 1.06, r * 1.9], [-r * 0.94, r * 2.4], [-r * 0.4, r * 2.84, 'c'], [r * 0.4, r * 2.84, 'c'], [r * 0.94, r * 2.4], [r * 1.06, r * 1.9], [r * 0.94, r * 1.4], [r * 0.4, r * 0.96, 'c']];
    // Only an unlit lantern uses `dark` in its paper, and only a lit one uses `light`. The lit
    // gradient has its centre at 2.1 r, a little under the middle, near the flame.
    p.fill(ball, isOut ? p.linear(-r, r, r, r * 2.8, [0, base], [0.5, dark], [1, '#2E1A38']) : p.radial(0, r * 2.1, r * 1.3, [0, '#FFFBE6'], [0.35, light], [1, base]));
    // The ribs divide the height of 1.88 r into eight equal steps of 0.235 r. `bend` is nought at
    // the fourth rib, negative above it and positive below, so the upper ribs arch, the lower ones
    // sag, and flat paper looks round. They run out to 1.1 r, past the widest 1.06 r, and the clip
    // trims them.
    p.inside(ball, () => { for (let k = 1; k < 8; k++) { const v = r * (0.96 + k * 0.235), bend = r * 0.07 * (k - 4); p.path(`M${-r * 1.1} ${v - bend}Q0 ${v + r * 0.12 + bend} ${r * 1.1} ${v - bend}`, 'none', { stroke: dark, strokeWidth: r * 0.035, opacity: isOut ? 0.8 : 0.45 }); } });
    // Two collars, each 0.12 r high, drawn after the paper so that they hide its cut ends: 0.9 to
    // 1.02 covers the top at 0.96, and 2.8 to 2.92 the bottom at 2.84.
    for (const v of [0.9, 2.8]) p.path(`M${-r * 0.44} ${r * v}H${r * 0.44}V${r * (v + 0.12)}H${-r * 0.44}Z`, p.linear(-r * 0.44, 0, r * 0.44, 0, [0, '#C88A5C'], [1, '#4A2A38']));
    if (!isOut) p.ellipse(0, r * 2.25, r * 0.13, r * 0.3, '#FFFFFF', { opacity: 0.9 });
  }));
}

/**
 * Each list runs light, base, dark, in the order in which `paperLantern` takes it apart.
 */
const paper = { rose: ['#FFC4B4', '#E8707C', '#8A3458'], cream: ['#FFE9A8', '#F0B060', '#8A5038'], sea: ['#D4F4DC', '#6CB8A8', '#2A5A6C'] };

/** The wind comes in, and puts out half of them. */
function blownOut(s) {
  // `rope` gives the height of the rope at x: 210 at 100 and at 1520, and its lowest, 320, halfway
  // at 810. The rope and the lanterns both ask it, so a change here moves them together.
  const { p } = s, random = dice(12), rope = x => 210 + 110 * Math.sin((x - 100) / 1420 * Math.PI);
  s.place('boathouse/wedding.svg', { zoom: 2.1, at: [810, 300], blur: 8, dark: 0.25 });
  // Each streak starts on the right at x + w and ends on the left at x - w, the way the lanterns
  // lean and the smoke goes.
  for (let i = 0; i < 20; i++) { const y = 200 + random() * 960, x = 250 + random() * 1000, w = 130 + random() * 200; p.brush([[x + w, y - 26], [x, y], [x - w * 0.6, y - 12], [x - w, y + 16]], '#E8DCF4', 7, undefined, { opacity: 0.28 }); }
  p.stroke([-40, 300, 620, 940, 1260, 1660].map(x => [x, rope(x)]), '#2E1830', 13); p.stroke([-40, 300, 620, 940, 1260, 1660].map(x => [x, rope(x) - 3]), '#C89068', 6);
  // From left to right the lean grows from 12 to 35 degrees, and the last three are out. The tones
  // are the lists in `paper`, and `isOut` decides both how the paper is painted and whether smoke
  // follows.
  for (const [x, r, tone, isOut, lean] of [[160, 110, paper.sea, false, 12], [430, 132, paper.rose, false, 15], [736, 154, paper.cream, false, 19], [1056, 150, paper.sea, true, 25], [1340, 134, paper.rose, true, 31], [1580, 110, paper.cream, true, 35]]) {
    // The remainder is taken before the multiplication, so the swings last between 2 and 3.2
    // seconds: r 132 leaves 2 and gives 2.6, while r 150 leaves nothing and gives 2.
    paperLantern(p, [x, rope(x)], r, tone, { isOut, lean, seconds: 2 + r % 5 * 0.3 });
    if (!isOut) continue;
    // Where the top of the paper has got to: 0.96 r down a string that leans by `a`. For the
    // lantern at 1056, with r 150 and a lean of 25, that is about 995, 435. If the 0.96 in
    // `paperLantern` changes, this has to change too, or the smoke starts beside the lantern.
    const a = lean / 57.3, top = [x - Math.sin(a) * r * 0.96, rope(x) + Math.cos(a) * r * 0.96];
    // The smoke is drawn outside the lantern's group, so its points are added to `top` by hand.
    // Its width factor starts at 0.16, is greatest a little past halfway, and comes to nothing at
    // the end.
    p.moves('waft', top, 3, () => p.brush([[0, 0], [-60, -34], [-110, -10], [-190, -56], [-250, -40], [-340, -96]].map(([u, v]) => [top[0] + u, top[1] + v]), '#F4ECF8', 62, t => (0.16 + t * 1.5) * (1 - t) ** 0.7, { opacity: 0.7, blur: 6 }));
  }
  s.sink('#1A0E24', 0.75);
}

/** How high the half-built boat's strakes run at x: 0 is her edge, 1 her keel. */
const strake = k => [[256 + k * 210, 716 + k * 420], [470 + k * 70, 830 + k * 350], [810, 880 + k * 330], [1160 - k * 60, 842 + k * 340], [1400 - k * 130, 760 + k * 390]];

/** She stands on two trestles. Her right side has no planks yet. */
function halfBuilt(p) {
  const wood = ['#F4BC84', '#B8744C', '#5E3038'];
  p.ellipse(820, 1400, 620, 44, '#1A0A1C', { opacity: 0.5, blur: 16 });
  // Each trestle has two legs, which stand 16 either side of its middle at the top and 120 at the
  // floor. The gradient spans the pair, so the right leg comes out darker than the left.
  for (const x of [560, 1090]) for (const k of [-1, 1]) p.path(`M${x + k * 16 - 18} 1130H${x + k * 16 + 18}L${x + k * 120 + 18} 1400H${x + k * 120 - 18}Z`, p.linear(x - 120, 0, x + 120, 0, [0, '#B87A54'], [1, '#4A2634']));
  for (const x of [560, 1090]) p.path(`M${x - 150} 1150H${x + 150}V1190H${x - 150}Z`, p.linear(0, 1150, 0, 1190, [0, '#E0A878'], [1, '#6E3E3C']));
  // A rib starts at height 800 and bends in to the left: a fifth of its lean by 1000, the whole of
  // it at 1196. For x 1330 the lean is 159, and the foot stands at 1171.
  const rib = (x, lean, tone, width) => p.stroke([[x, 800], [x - lean * 0.2, 1000], [x - lean, 1196]], tone, width);
  // The ribs of the far side come before the keel and the planks, so that those lie over them.
  // Each is moved 22 to the right but leans 20 more, so at the foot it is only 2 away from its
  // near partner.
  for (const x of [1010, 1090, 1170, 1250, 1330]) rib(x + 22, (x - 800) * 0.3 + 20, '#5A3240', 17);
  // The keel is the band between strake 0.93 and strake 1.07, the second one reversed so that the
  // outline closes without crossing itself. The test on i % 5 marks the first and last of each
  // five points with 'c', which holds as long as `strake` gives five.
  p.fill([...strake(0.93), ...strake(1.07).reverse()].map((q, i) => i % 5 && i % 5 < 4 ? q : [...q, 'c']), p.linear(300, 0, 1300, 0, [0, wood[0]], [0.5, wood[1]], [1, wood[2]]));
  // The steps on the right of this clip are the ragged ends of the planks, between x 940 and 1150.
  // Past them the side is open and the ribs show.
  p.inside('M0 500H1010L1030 870H1150V930H1070V990H1120V1050H980V1110H1040V1160H940V1400H0Z', () => {
    // From the lowest plank up, so that each one lies over the top of the one beneath it. The
    // other way round, the laps would face upwards.
    for (let i = 6; i >= 0; i--) {
      // Seven planks share the height, and each reaches 0.12 of a plank further down than the next
      // one begins, which makes the lap. `y` is the plank's upper edge at x 810: 47 a step is the
      // 330 of the middle point in `strake`, divided by seven.
      const top = strake(i / 7), foot = strake((i + 1.12) / 7), y = 880 + i * 47;
      p.fill([...top.map((q, n) => n % 4 ? q : [...q, 'c']), ...foot.reverse().map((q, n) => n % 4 ? q : [...q, 'c'])], p.linear(0, y - 20, 0, y + 60, [0, wood[0]], [0.3, wood[1]], [1, '#7A4444']));
      p.stroke(strake((i + 1) / 7), '#4A2030', 6, { opacity: 0.7 });
      // The nails rise by a tenth of their distance from the middle, as the planks do: at x 430
      // they sit 38 higher than they would at 810.
      for (const x of [430, 560, 700, 850, 990]) p.ellipse(x, y + 6 + Math.abs(x - 810) * -0.1, 5, 5, '#FFE0A0');
    }
  });
  // The near ribs come after the planks, and so cross their ragged ends. Each is a dark stroke
  // with a narrower light one 4 to its left, so the dark shows more on the right.
  for (const x of [990, 1076, 1160, 1240, 1316]) { rib(x, (x - 800) * 0.3, '#5E3038', 27); rib(x - 4, (x - 800) * 0.3, '#E8A878', 14); }
  p.stroke(strake(0.03), '#5E3038', 32); p.stroke(strake(0), '#F8CC98', 18);
  // Her stem stands out over the table.
  p.fill([[214, 590, 'c'], [266, 580, 'c'], [300, 760], [380, 960], [500, 1150], [560, 1216, 'c'], [480, 1210], [350, 1050], [262, 840]], p.linear(214, 0, 420, 0, [0, '#FFD8A4'], [0.5, '#C07E54'], [1, '#6E3A3C']));
}

/** A tureen of onion soup, which steams. */
function tureen(p, [x, y]) {
  const glaze = { base: '#F8F2EC', dark: '#9A88A8', light: '#FFFFFF' };
  // The origin is the middle of the foot, so heights above the table are negative: the rim is at
  // -150.
  p.group({ transform: `translate(${x} ${y})` }, () => {
    p.ellipse(16, 4, 170, 24, '#6A5478', { opacity: 0.5, blur: 7 });
    // The handles go in before the body, which covers their inner ends.
    for (const k of [-1, 1]) p.stroke([[k * 140, -130], [k * 196, -138], [k * 194, -84], [k * 130, -76]], k < 0 ? '#FFFFFF' : '#B8A8BC', 18);
    cloth(p, glaze, [[-156, -150, 'c'], [156, -150, 'c'], [146, -80], [90, -24], [76, 4, 'c'], [-76, 4, 'c'], [-90, -24], [-146, -80]], { from: [-150, -150], to: [150, 0], rim: false, shades: [[[60, -160], [170, -160], [150, -60], [80, 10], [20, 10], [70, -70]]], soft: 14 });
    p.stroke([[-152, -112], [0, -90], [152, -112]], '#3E6FA4', 9); p.stroke([[-149, -92], [0, -70], [149, -92]], '#3E6FA4', 4);
    // The soup is an ellipse 18 narrower on each side than the white one, and what is left of the
    // white is the rim.
    p.ellipse(0, -150, 156, 34, '#FFFFFF'); p.ellipse(0, -146, 138, 27, p.linear(-138, 0, 138, 0, [0, '#F4BE5E'], [1, '#A85C2C']));
    for (const [u, v, r] of [[-60, -148, 26], [10, -140, 30], [70, -150, 22]]) p.ellipse(u, v, r, r * 0.3, 'none', { stroke: '#FFF0B8', strokeWidth: 5, opacity: 0.85 });
    p.stroke([[40, -140], [96, -210], [130, -300], [112, -330]], '#7A7088', 15); p.stroke([[38, -142], [93, -212], [126, -300], [110, -328]], '#F0ECF4', 8);
  });
  // The steam stands outside the group above and adds x and y itself. The three plumes take 5, 6
  // and 7 seconds, so they don't keep step with one another.
  for (const [i, u] of [-50, 6, 56].entries()) p.moves('waft', [x + u, y - 160], 5 + i, () => p.brush([[0, 0], [34, -80], [-16, -170], [36, -270], [6, -380]].map(([a, b]) => [x + u + a, y - 162 + b]), '#FFFFFF', 58, t => (0.28 + t) * (1 - t) ** 0.6, { opacity: 0.5, blur: 9 }));
}

/** Two boards lie across her, and on them what was ironed, with all that was cooked. */
function laidTable(p) {
  // The table top, with its far edge shorter than its near one: 898 against 1076.
  p.fill([[300, 800, 'c'], [392, 724, 'c'], [1290, 724, 'c'], [1376, 800, 'c']], p.linear(300, 724, 1376, 800, [0, '#FFFFFF'], [0.6, '#F8F0EC'], [1, '#D0C0D0']));
  // Nineteen points, 59.8 apart, run from 300 to 1376 and so match the near edge of the table. Odd
  // ones hang 26 lower than even ones, and a slow sine keeps the waves from being alike: the first
  // is at 926, the second at about 968. Only the two ends get a 'c'.
  const hem = Array.from({ length: 19 }, (_, i) => [300 + i * 59.8, 930 + (i % 2 ? 22 : -4) + 20 * Math.sin(i * 0.9), ...(i % 18 ? [] : ['c'])]);
  // The remainders of i shift the folds a little to one side or the other, so they differ without
  // any dice.
  const folds = [380, 500, 610, 750, 880, 1010, 1120, 1260].map((x, i) => [[x, 806], [x + 8 - i % 3 * 8, 870], [x - 6 + i % 2 * 14, 940]]);
  p.fill([...hem.map(([x, y, c]) => [x + 10, y + 26, c]), [1376, 820, 'c'], [300, 820, 'c']], '#3A1A30', { opacity: 0.45, blur: 9 });
  // The upper edge runs left to right, so the hem has to come back right to left, or the outline
  // would cross itself. `reverse` works in place, which is why it gets a copy: the border below
  // still reads `hem`.
  cloth(p, white, [[300, 798, 'c'], [1376, 798, 'c'], ...[...hem].reverse()], { from: [300, 800], to: [1376, 950], rim: false, soft: 10, width: 17, folds });
  // The blue border follows the hem 26 above it, wave for wave, and drops the 'c' marks on the
  // way.
  p.stroke(hem.map(([x, y]) => [x, y - 26]), '#3E6FA4', 6, { opacity: 0.8 }); p.path('M300 800H1376', 'none', { stroke: '#FFFFFF', strokeWidth: 7 });
  // Plates, soup, and onions.
  for (let k = 0; k < 9; k++) { p.ellipse(1130, 782 - k * 13, 116, 21, '#9A8CA8'); p.ellipse(1130, 777 - k * 13, 116, 21, k % 2 ? '#F4EEF4' : '#FFFFFF'); } p.ellipse(1130, 672, 80, 13, 'none', { stroke: '#3E6FA4', strokeWidth: 4 });
  tureen(p, [800, 782]);
  // The third onion lies on the other two, so it has to stay last in the list.
  for (const [x, y, r] of [[470, 768, 46], [556, 782, 42], [512, 716, 40]]) {
    p.ellipse(x + 8, y + 22, r, 10, '#6A5478', { opacity: 0.45, blur: 4 });
    const onion = [[x, y - r * 1.35, 'c'], [x + r * 0.2, y - r * 0.9], [x + r, y - r * 0.2], [x + r * 0.7, y + r * 0.5], [x, y + r * 0.62], [x - r * 0.7, y + r * 0.5], [x - r, y - r * 0.2], [x - r * 0.2, y - r * 0.9]];
    p.fill(onion, p.radial(x - r * 0.4, y - r * 0.3, r * 1.7, [0, '#FFE6A8'], [0.45, '#E09A4A'], [1, '#8A4428']));
    // The lines leave the neck together, spread to k times r at the belly, and draw in to half of
    // that at the root.
    p.inside(onion, () => { for (const k of [-0.75, -0.35, 0.1, 0.5, 0.85]) p.stroke([[x, y - r], [x + k * r, y - r * 0.2], [x + k * r * 0.5, y + r * 0.6]], '#9A5028', 2.6, { opacity: 0.6 }); });
  }
}

/** The half-built boat has a tablecloth on. */
function boatTable(s) {
  const { p } = s;
  s.place('boathouse/laid.svg', { zoom: 1.75, at: [980, 860], blur: 6 });
  // The points lie above the picture, so the strings come in from outside it. With r 84, 88 and 92
  // the swings last 4, 5 and 6 seconds.
  for (const [x, y, r, tone] of [[360, -40, 84, paper.rose], [640, -60, 92, paper.cream], [960, -56, 88, paper.sea], [1250, -40, 84, paper.rose]]) paperLantern(p, [x, y], r, tone, { seconds: 4 + r % 3 });
  // Boat and table share one set of coordinates, and this group moves and shrinks them together.
  // The near left corner of the table, 300, 800, lands at 394, 824.
  p.group({ transform: 'translate(130 120) scale(0.88)' }, () => {
    halfBuilt(p);
    // The table has to come after the boat: the ribs begin at 800, above her edge, and the cloth
    // hangs over their tops.
    laidTable(p);
  });
  s.shine('breathes', 810, 560, 700, 420, '#FFE8B8', 0.22);
  s.sink('#2A1428', 0.75);
}

/** His list, with a name right across it. */
function acrossTheList(s) {
  // The same dice serve what is strewn on the cloth and then the lines of the list. A throw added
  // to the first would change the second.
  const { p } = s, random = dice(18);
  s.ground(() => {
    p.path('M0 0H1620V1920H0Z', p.linear(0, 0, 1100, 1500, [0, '#FFF4E2'], [0.4, '#F0D2C8'], [1, '#8A6488']));
    // Each way is painted twice: a soft dark stroke, then a light one 26 to the left and 14
    // higher, which together read as a fold.
    for (const way of [[[-40, 420], [360, 330], [700, 60], [900, -60]], [[1180, -40], [1270, 500], [1250, 1000], [1440, 1500]], [[-40, 980], [260, 1060], [420, 1300], [460, 1600]]]) { p.brush(way, '#A87C94', 46, undefined, { opacity: 0.5, blur: 14 }); p.brush(way.map(([x, y]) => [x - 26, y - 14]), '#FFFFFF', 34, undefined, { opacity: 0.7, blur: 10 }); }
    // What has been thrown at them.
    for (let i = 0; i < 60; i++) { const x = 240 + random() * 1140, y = random() * 1400, k = 9 + random() * 9; p.group({ transform: `translate(${x.toFixed(0)} ${y.toFixed(0)}) rotate(${(random() * 180).toFixed(0)})` }, () => { p.ellipse(4, 7, k, k * 0.6, '#6A4468', { opacity: 0.35 }); p.ellipse(0, 0, k, k * 0.6, ['#F08A94', '#FFFFFF', '#6CB8B0', '#F4C05C'][i % 4]); }); }
  });
  p.group({ transform: 'translate(800 700) rotate(-5) scale(1.08)' }, () => {
    p.path('M-410 -540H440V590H-410Z', '#1E0E20', { opacity: 0.55, blur: 20, transform: 'translate(24 34)' });
    p.path('M-420 -530Q-420 -560 -390 -560H390Q420 -560 420 -530V570Q420 600 390 600H-390Q-420 600 -420 570Z', p.linear(-420, -560, 420, 600, [0, '#B8744C'], [0.5, '#7E4638'], [1, '#44222E']));
    // Two sheets: the lower one is set 6 to the right and 6 down, and shows as a thin edge behind
    // the upper.
    p.path('M-380 -500H384V566H-380Z', '#D8BC98'); p.path('M-384 -506H378V560H-384Z', p.linear(-384, -506, 378, 560, [0, '#FFFBEC'], [0.6, '#FBEFD4'], [1, '#E0C4A4']));
    // What he rules himself: who, where to, and whether they have paid.
    for (let i = 0; i < 15; i++) p.path(`M-384 ${-400 + i * 66}H378`, 'none', { stroke: '#8FA8C8', strokeWidth: 3, opacity: 0.7 });
    p.path('M-300 -506V560M150 -506V560M270 -506V560', 'none', { stroke: '#D8706A', strokeWidth: 4, opacity: 0.7 });
    // Thirteen rows at the same step of 66 as the ruled lines. A row's y is 48 under one rule and
    // 18 above the next: the first is at -352, between -400 and -334. The last space, under 458,
    // stays empty.
    for (let i = 0; i < 13; i++) {
      const y = -352 + i * 66, tone = '#8A8298';
      scrawl(p, [-284, y - 8], 400 - random() * 130, 1, 66, tone, 4.4, i + 3, 1);
      p.path(`M186 ${y - 18}l12 14l26 -34`, 'none', { stroke: tone, strokeWidth: 5, strokeLinecap: 'round', strokeLinejoin: 'round' });
      // A question mark in the margin left of the first red line. The dot is a stroke only 0.1
      // long, and the round cap is what makes it visible.
      p.path(`M-356 ${y - 30}q14 -10 12 28M-336 ${y - 4}h.1`, 'none', { stroke: tone, strokeWidth: 4.4, strokeLinecap: 'round' });
    }
    // "Frost": the pencil was wet.
    p.group({ transform: 'translate(-330 150) rotate(-14) scale(1.2)' }, () => {
      // The same word twice: a pale stroke 32 wide, then a dark one of 14. That leaves 9 of pale
      // on either side, which parts the letters from the list beneath them.
      for (const [stroke, strokeWidth, opacity] of [['#FFF8E4', 32, 0.7], ['#3A3258', 14, 0.94]]) p.path('M4 -196C40 -232 100 -214 172 -226M92 -214C88 -130 70 -40 40 8C28 26 6 20 4 2M34 -106C66 -116 96 -116 128 -112M132 -6C152 -40 164 -70 170 -104C182 -84 206 -82 228 -92C214 -56 206 -14 226 -4C246 2 262 -28 276 -54C290 -84 318 -104 330 -86C346 -58 322 -2 292 -6C262 -10 278 -84 316 -92C336 -74 362 -82 384 -98C396 -106 402 -118 406 -126C404 -86 440 -52 426 -18C416 4 388 4 384 -12M426 -18C456 -22 482 -90 500 -186C492 -120 474 -34 490 -8C502 6 528 -8 546 -34M448 -128C486 -136 520 -138 556 -136', 'none', { stroke, strokeWidth, strokeLinecap: 'round', strokeLinejoin: 'round', opacity });
    });
    p.path('M-110 -590H110V-520Q0 -496 -110 -520Z', p.linear(0, -590, 0, -500, [0, '#FFF0C0'], [0.4, '#D8A04C'], [1, '#7A4A2A'])); p.ellipse(0, -566, 16, 16, '#5A3024');
  });
  // It's a short pencil; he has had it for long.
  pencil(p, [748, 1122], -13, 270, ['#FFD878', '#E8A838', '#8A5020']);
  s.shine('breathes', 560, 420, 620, 520, '#FFE2B0', 0.26);
  s.sink('#2A1428', 0.75);
}

/** What a plate was, from above: its point is its middle. */
function plate(p) {
  p.ellipse(0, 0, 300, 300, p.linear(-300, -300, 300, 300, [0, '#FFFFFF'], [0.5, '#F8EEE8'], [1, '#C8B0C0']));
  p.ellipse(0, 0, 276, 276, 'none', { stroke: '#3E6FA4', strokeWidth: 13 }); p.ellipse(0, 0, 252, 252, 'none', { stroke: '#3E6FA4', strokeWidth: 4 });
  // The gradient runs the other way from the one on the rim, dark at the upper left and white at
  // the lower right, and so the well looks sunken.
  p.ellipse(0, 0, 196, 196, p.linear(-200, -200, 200, 200, [0, '#D8C4CC'], [0.5, '#F8F0EC'], [1, '#FFFFFF']));
}

/** A plate has fallen, and with it somebody's cake. */
function brokenPlate(s) {
  // `middle` is where the cracks meet. It lies about 110 from the centre of the plate, which is at
  // 0,0, so the pieces come out uneven.
  const { p } = s, random = dice(22), middle = [-96, 54];
  s.ground(() => {
    p.path('M0 0H1620V1920H0Z', p.linear(0, 0, 0, 1500, [0, '#F0A070'], [0.3, '#B8685A'], [0.7, '#7A4250'], [1, '#34182E']));
    // The seams are 150 apart at the top and 330 at the bottom, fanned out from x 810, so the
    // floor runs away from us.
    for (let i = -7; i <= 8; i++) {
      p.path(`M${810 + i * 150} -20L${810 + i * 330} 1940`, 'none', { stroke: '#44202E', strokeWidth: 11, opacity: 0.75 }); p.path(`M${818 + i * 150} -20L${824 + i * 330} 1940`, 'none', { stroke: '#FFC898', strokeWidth: 4, opacity: 0.5 });
      // `t` is how near the mark is: it sets the height, the thickness and how far the marks are
      // spread. With i 2 and each throw at 0.5, it starts at 810 + 2.5 * 240 = 1410, height 750.
      // The lower points move away from 810, as the seams do.
      for (let k = 0; k < 5; k++) { const t = random(), x = 810 + (i + 0.15 + random() * 0.7) * (150 + 180 * t), y = t * 1500; p.brush([[x, y], [x + (x - 810) * 0.03, y + 90], [x + (x - 810) * 0.07, y + 200]], k % 2 ? '#5A2A34' : '#FFB88A', 4 + t * 6, undefined, { opacity: 0.4 }); }
    }
    // The sun goes down in the door.
    p.path('M-60 -40H520L2100 1920H1000Z', '#FFD09A', { opacity: 0.3, blur: 22 });
  });
  // The six cracks, as angles in radians, which must stay in rising order for the pieces to fit.
  // The two throws are made once for each crack and kept, so that the neighbours on either side of
  // it share the same jagged edge.
  const corners = [0.25, 1.5, 2.2, 3.5, 4.1, 5.35].map(a => ({ a, zig: [random() * 0.24 - 0.12, random() * 0.24 - 0.12] }));
  // A crack as three points going outwards from `middle`, which is not itself among them. The last
  // one has no offset. The list is new at each call, so a caller may reverse it.
  const crack = ({ a, zig }) => [[110, zig[0]], [210, zig[1]], [330, 0]].map(([r, off]) => [middle[0] + Math.cos(a + off) * r, middle[1] + Math.sin(a + off) * r, 'c']);
  p.group({ transform: 'translate(780 640) scale(1.4 0.86)' }, () => corners.forEach((from, i) => {
    // The last piece goes past the full turn: from 5.35 to 0.25 + 6.28 = 6.53, with its half at
    // 5.94. Without the added turn the half would be 2.8, on the other side of the plate. `far`
    // comes to 34, 63, 40, 69, 46 and 75.
    const to = corners[(i + 1) % corners.length], end = to.a + (to.a < from.a ? 2 * Math.PI : 0), half = (from.a + end) / 2, far = 34 + i * 29 % 52;
    // These points are 420 from `middle`. The edge of the plate is at most 300 + 110 away, so they
    // lie outside it, and beside them the round rim is the plate's own.
    const rim = [1, 2, 3].map(k => { const a = from.a + (end - from.a) * k / 4; return [middle[0] + Math.cos(a) * 420, middle[1] + Math.sin(a) * 420, 'c']; });
    // The outline goes out along one crack, round the rim and back along the next. `at` then
    // pushes the piece straight out along its own half angle.
    const piece = [[...middle, 'c'], ...crack(from), ...rim, ...crack(to).reverse()], at = [Math.cos(half) * far, Math.sin(half) * far];
    // The turn is between -11 and 8 degrees, about a point 180 out from `middle`, so that a piece
    // twists where it lies and doesn't wheel round the plate. The clip is inside the transform and
    // moves with it.
    const put = (dx, dy, draw) => p.group({ transform: `translate(${(at[0] + dx).toFixed(1)} ${(at[1] + dy).toFixed(1)}) rotate(${(i * 37 % 23 - 11)} ${(middle[0] + Math.cos(half) * 180).toFixed(1)} ${(middle[1] + Math.sin(half) * 180).toFixed(1)})` }, () => p.inside(piece, draw));
    // The order makes the thickness: first the shadow, then a grey copy 14 lower for the broken
    // edge, then the face on top.
    put(14, 26, () => p.ellipse(0, 0, 300, 300, '#2A0E20', { opacity: 0.55 }));
    put(0, 14, () => p.ellipse(0, 0, 300, 300, '#A890A4'));
    // The white line follows the whole outline of the piece, which runs outside the plate. The
    // second clip, a circle of 300, leaves it only along the breaks.
    put(0, 0, () => { plate(p); p.inside('M-300 0A300 300 0 1 1 300 0A300 300 0 1 1 -300 0Z', () => p.fill(piece, 'none', { stroke: '#FFFFFF', strokeWidth: 9 })); });
  }));
  // Splinters in a flattened ring around the plate, each with its shadow first. Every fourth is
  // blue, like the lines on the rim.
  for (let i = 0; i < 26; i++) { const a = random() * 6.28, r = 330 + random() * 230, x = 780 + Math.cos(a) * r * 1.1, y = 660 + Math.sin(a) * r * 0.72, k = 6 + random() * 15; p.fill([[x + 5, y + 8, 'c'], [x + k + 5, y + 3, 'c'], [x + k * 0.4 + 5, y + k, 'c']], '#2A0E20', { opacity: 0.5 }); p.fill([[x - k * 0.4, y, 'c'], [x + k, y - k * 0.5, 'c'], [x + k * 0.5, y + k * 0.6, 'c']], i % 4 ? '#FFFFFF' : '#7A9CC8'); }
  // The cake has landed on its feet.
  p.group({ transform: 'translate(980 1110) rotate(11) scale(1.35)' }, () => {
    p.ellipse(10, 84, 220, 40, '#2A0E20', { opacity: 0.6, blur: 10 });
    p.path('M-200 60L-150 -50L150 -80L200 30Z', p.linear(0, -80, 0, 60, [0, '#FFFDF4'], [1, '#F0D8CC'])); p.path('M-200 60L200 30L196 92L-190 124Z', p.linear(-200, 0, 200, 0, [0, '#F8CC84'], [0.6, '#D0904C'], [1, '#8A5234']));
    p.path('M-198 86L198 56V68L-196 99Z', '#8A2A4A');
    // The crumbs follow the slope of the cake's side: 0.075 down for each step to the left, nearly
    // that of the dark layer, with up to 23 either way.
    for (let i = 0; i < 40; i++) { const x = -180 + random() * 370; p.ellipse(x, 92 - x * 0.075 + (random() - 0.5) * 46, 3 + random() * 3, 2.4, i % 2 ? '#A8683A' : '#FFE8B4', { opacity: 0.7 }); }
    for (const [x, y] of [[-70, -6], [60, -26]]) { p.ellipse(x + 4, y + 8, 43, 22, '#B89098', { opacity: 0.6 }); p.ellipse(x, y, 42, 23, p.radial(x - 14, y - 9, 56, [0, '#F08AA0'], [0.4, '#8A2A58'], [1, '#3E1238'])); p.ellipse(x - 14, y - 9, 9, 4, '#FFFFFF', { opacity: 0.85 }); }
  });
  s.shine('breathes', 500, 520, 760, 560, '#FFDCA8', 0.25);
  s.sink('#2A1024', 0.75);
}

/** The bloom of a wooden rose; the point is its middle. */
export function woodenRose(s, [x, y], size, angle) {
  // The outline of the bloom alone, in the coordinates in which the item is drawn; the clip leaves
  // out the rest. Its middle is near 292, 230, the point that the last `translate` brings to 0,0,
  // so size and angle work about the bloom. A new outline needs a new pair of numbers there.
  const bloom = [[292, 86, 'c'], [246, 72], [180, 90], [144, 132], [140, 180, 'c'], [114, 204], [109, 258], [119, 312], [198, 337, 'c'], [222, 366], [288, 387], [372, 374], [398, 336, 'c'], [462, 314], [477, 252], [466, 192], [443, 178, 'c'], [438, 126], [396, 84], [342, 71]];
  s.p.group({ transform: `translate(${x} ${y}) rotate(${angle}) scale(${size}) translate(-292 -230)` }, () => s.p.inside(bloom, () => s.item('wooden_rose', [300, 300], 600)));
}

/** By the stone: what the wind has rolled to the toe of his shoe. */
function rolledRose(s) {
  const { p } = s, leather = { base: '#2A2648', dark: '#0C0A20', light: '#7C78B0' };
  s.place('caperoad/dusk.svg', { zoom: 2, at: [640, 800], blur: 9 });
  s.ground(() => {
    p.path('M0 960H1620V1920H0Z', p.linear(0, 960, 0, 1500, [0, '#5A5A7C'], [0.3, '#3A4460'], [1, '#141A34']));
    grass(p, [-20, 1010], [1640, 1000], 120, { tones: ['#3A4A68', '#5A6C84', '#8A8CA0'], count: 260, seed: 4 });
  });
  // One leg of his best uniform.
  p.ellipse(1120, 1176, 420, 40, '#0A0A20', { opacity: 0.6, blur: 14 });
  // The leg ends between 950 and 990. The shoe is drawn later and begins a little higher, so it
  // covers the hem.
  cloth(p, { base: '#34427E', dark: '#141A40', light: '#7C8CD0', weave: 'twill' }, [[1010, -40, 'c'], [1420, -40, 'c'], [1436, 500], [1440, 960, 'c'], [1240, 990], [1000, 950, 'c'], [1002, 500]], { from: [1000, 0], to: [1440, 900], rim: false, soft: 18, width: 24, folds: [[[1090, 820], [1180, 880], [1280, 870]], [[1030, 900], [1140, 940], [1240, 940]]], shades: [[[1290, -40], [1440, -40], [1450, 980], [1330, 980], [1300, 500]]] });
  p.stroke([[1120, -40], [1110, 500], [1098, 958]], '#A8B4E8', 7, { opacity: 0.7 }); p.path('M1330 -40L1350 970', 'none', { stroke: '#E0A850', strokeWidth: 17 });
  const shoe = [[690, 1150, 'c'], [684, 1086], [740, 1030], [860, 1000], [990, 940, 'c'], [1220, 976], [1436, 944, 'c'], [1462, 1060], [1466, 1150, 'c']];
  p.fill(shoe, p.linear(700, 940, 1400, 1150, [0, '#8A86C0'], [0.18, '#3A3664'], [0.6, leather.base], [1, leather.dark]));
  // The laces' seam and the shine run up to the edge of the leather or past it, as far as 1470,
  // and the clip keeps them in.
  p.inside(shoe, () => {
    p.brush([[716, 1092], [770, 1046], [880, 1020], [960, 990]], '#E8DCF8', 26, undefined, { opacity: 0.8, blur: 3 });
    p.stroke([[880, 1000], [930, 1060], [920, 1150]], leather.dark, 9); p.stroke([[892, 1000], [942, 1060], [932, 1150]], leather.light, 4, { strokeDasharray: '10 8' });
    p.stroke([[1010, 950], [1110, 1050], [1330, 1060], [1470, 1030]], leather.dark, 9);
  });
  p.path('M680 1146H1470V1186H690Q676 1170 680 1146Z', p.linear(0, 1146, 0, 1186, [0, '#8A6858'], [1, '#2A1828'])); p.path('M684 1148H1468', 'none', { stroke: '#E8C0A0', strokeWidth: 4, opacity: 0.7 });
  p.ellipse(520, 1190, 210, 34, '#0A0A20', { opacity: 0.6, blur: 12 });
  woodenRose(s, [528, 1010], 1.2, -24);
  // This second grass comes after the shoe and the rose, so that its blades stand in front of
  // them. The first lot was drawn with the ground, behind.
  grass(p, [250, 1250], [1500, 1240], 150, { tones: ['#1E2A48', '#33465E', '#6A7890'], count: 150, seed: 9 });
  s.shine('breathes', 460, 900, 520, 420, '#FFC8A8', 0.3);
  s.sink('#12122E', 0.75);
}

/** A glove of grey leather that lies flat, with its fingers up; the point is the middle of its back. `way` is 1 where the thumb is on the left. */
function glove(p, [x, y], angle, way) {
  // `part` draws one piece of the glove, with its shadow under it. The shift is multiplied by
  // `way` because the group mirrors x by it: for -1, -7 becomes 7 again, and both gloves throw
  // their shadows to the same side before they are turned.
  const hide = { base: '#6E6C8A', dark: '#2A2646', light: '#C4B8CC' }, part = (outline, more) => { p.fill(outline.map(([u, v, c]) => [u + 7 * way, v + 10, c]), '#1E1430', { opacity: 0.5, blur: 4 }); cloth(p, hide, outline, { from: [-110, -200], to: [110, 160], rim: false, soft: 9, width: 9, ...more }); };
  p.group({ transform: `translate(${x} ${y}) rotate(${angle}) scale(${way * 1.12} 1.12)` }, () => {
    p.fill([[-100, -60], [-60, -230], [30, -260], [100, -190], [106, 40], [92, 190], [-80, 190]], '#1E0C18', { opacity: 0.45, blur: 18 });
    // The thumb and then the fingers come before the back of the hand, which covers their roots.
    part([[-62, 74, 'c'], [-118, 20], [-156, -50], [-164, -92], [-142, -112], [-116, -92], [-84, -40], [-50, -20, 'c']]);
    // Each finger is drawn upright from its own knuckle at u, v and then turned by a few degrees,
    // so its length and its fold can be reckoned from 0.
    for (const [u, v, long, lean] of [[-66, -70, 134, -7], [-22, -84, 158, -2], [24, -80, 146, 3], [66, -62, 112, 9]]) p.group({ transform: `translate(${u} ${v}) rotate(${lean})` }, () => {
      part([[-23, 40, 'c'], [-24, -long * 0.5], [-20, -long + 14], [0, -long], [20, -long + 14], [24, -long * 0.5], [23, 40, 'c']], { folds: [[[-20, -long * 0.45], [0, -long * 0.42], [20, -long * 0.46]]] });
    });
    part([[-88, -70], [-44, -92], [24, -92], [86, -66], [94, 10], [82, 96], [90, 178, 'c'], [0, 188], [-84, 178, 'c'], [-76, 96], [-94, 10]], { folds: [[[-80, 104], [0, 116], [82, 102]], [[-60, 126], [0, 134], [66, 124]]] });
    // Three seams on its back, and a small button.
    for (const [u, v] of [[-42, -58], [0, -66], [42, -56]]) { p.path(`M${u + 3} ${v + 3}L${u * 0.7 + 3} 50`, 'none', { stroke: hide.dark, strokeWidth: 8, strokeLinecap: 'round' }); p.path(`M${u} ${v}L${u * 0.7} 48`, 'none', { stroke: hide.light, strokeWidth: 5, strokeLinecap: 'round' }); }
    p.stroke([[-80, 164], [0, 174], [86, 164]], hide.light, 4, { strokeDasharray: '9 7' }); p.ellipse(52, 144, 10, 10, '#F4DCB0');
  });
}

/** He has taken off his gloves. Two of the keys don't come up any more. */
function glovesByTheKeys(s) {
  // `edge` gives where the gap to the left of key i lies, at the far end and at the near end. Gaps
  // are 86 apart at the back and 101 in front, so the keys widen towards us: key 1 runs from 336
  // to 422 at the back, and from 251 to 352 in front.
  const { p } = s, wood = (y, to) => p.linear(0, y, 0, to, [0, '#F0A878'], [0.2, '#A85C4C'], [1, '#5A2838']), edge = i => [250 + i * 86, 150 + i * 101];
  s.place('boathouse/wedding.svg', { zoom: 2, at: [800, 800], blur: 9 });
  s.ground(() => {
    p.path('M0 380H1620V1920H0Z', wood(380, 1000)); p.path('M0 350H1620V400H0Z', p.linear(0, 350, 0, 400, [0, '#FFD0A0'], [1, '#8A4844']));
    const random = dice(29);
    for (let y = 420; y < 760; y += 24) p.brush([[-20, y + random() * 14], [500, y + random() * 20], [1100, y + random() * 14], [1640, y + random() * 18]], y % 48 ? '#5A2838' : '#F0B088', 4 + random() * 4, undefined, { opacity: 0.35 });
    p.glow(470, 560, 460, 320, '#FFC888', 0.55);
    p.path('M0 748H1620V790H0Z', '#2A1024'); p.path('M0 770H1620V790H0Z', '#A82E48');
    // The dark bed has to be there before the keys, since the gaps between them are what is left
    // of it.
    p.path('M0 1180H1620V1920H0Z', wood(1180, 1560)); p.path('M0 790H1620V1250H0Z', '#3A1A2C'); p.path('M0 1262H1620V1276H0Z', '#FFD0A0', { opacity: 0.7 });
  });
  for (let i = -4; i < 7; i++) {
    // A key's right side is the left side of the next. Keys 1 and 4 are the two that stay down,
    // with their near edge at 1202 where the others have 1180.
    const [from, foot] = edge(i), [to, end] = edge(i + 1), down = i === 1 || i === 4 ? 22 : 0;
    p.path(`M${from + 2} 790H${to - 2}L${end - 4} ${1180 + down}H${foot + 4}Z`, p.linear(0, 790, 0, 1200, [0, '#A88878'], [0.2, down ? '#D8BCA8' : '#F4E2CC'], [1, down ? '#E4CCB8' : '#FFFBEE']));
    // The front of each key ends at 1246, so a key that is down shows 44 of it and the rest show
    // 66.
    p.path(`M${foot + 4} ${1180 + down}H${end - 4}V1246H${foot + 4}Z`, p.linear(0, 1180, 0, 1246, [0, '#E8CDB4'], [1, '#8A6468'])); p.path(`M${foot + 6} ${1180 + down}H${end - 6}`, 'none', { stroke: '#FFFFFF', strokeWidth: 5, opacity: down ? 0.4 : 0.9 });
    // The shadow of the higher neighbour on the left, 8 wide at the back and 18 in front.
    if (down) p.path(`M${from + 2} 790L${foot + 4} ${1180 + down}L${foot + 22} ${1180 + down}L${from + 10} 790Z`, '#4A2438', { opacity: 0.45 });
  }
  // Black keys sit on the gaps, in twos and threes as on a piano, so -1 and 3 are left out. The
  // pattern comes round after seven: -3 and -2 return as 4 and 5.
  for (const i of [-3, -2, 0, 1, 2, 4, 5]) {
    // The black key follows its gap for six tenths of the way towards us, so it slants as the
    // white ones do: for 5 it goes from 680 to 665.
    const [x, far] = edge(i), foot = x + (far - x) * 0.6;
    p.path(`M${x - 18} 796H${x + 46}L${foot + 58} 1050H${foot - 14}Z`, '#3A1A2C', { opacity: 0.4, blur: 5 });
    p.path(`M${x - 26} 780H${x + 26}L${foot + 34} 1040H${foot - 34}Z`, p.linear(0, 780, 0, 1040, [0, '#1A1026'], [1, '#4A3450'])); p.path(`M${x - 19} 782H${x + 18}L${foot + 25} 1008H${foot - 25}Z`, p.linear(x - 20, 0, x + 30, 0, [0, '#7A5E78'], [0.4, '#3A2840'], [1, '#1E1228']));
  }
  // They lie where the keys end.
  p.path('M850 730H1640V1290H880Z', wood(730, 1290)); p.path('M850 730H1640', 'none', { stroke: '#FFD8A8', strokeWidth: 9 }); p.path('M850 730L880 1290', 'none', { stroke: '#3A1428', strokeWidth: 9 });
  // The same glove twice, mirrored by the last argument. The second lies partly over the first, so
  // their order matters.
  glove(p, [1160, 1040], 24, -1); glove(p, [1090, 1050], -16, 1);
  // A candle stands in its arm of brass.
  p.path('M470 640Q560 690 560 600V560', 'none', { stroke: '#6A3A2A', strokeWidth: 22 }); p.path('M470 636Q554 684 554 600V560', 'none', { stroke: '#E8B060', strokeWidth: 10 });
  p.ellipse(470, 636, 32, 38, p.radial(460, 622, 46, [0, '#FFF0B8'], [0.5, '#D8A04C'], [1, '#7A4A2A'])); p.path('M500 540H620L596 574H524Z', p.linear(500, 0, 620, 0, [0, '#FFF0B8'], [0.4, '#D8A04C'], [1, '#7A4A2A']));
  p.path('M532 330Q560 320 588 330V542H532Z', p.linear(532, 0, 588, 0, [0, '#FFFDF0'], [0.6, '#F8DDB4'], [1, '#C89A80'])); p.path('M560 326V300', 'none', { stroke: '#2A1420', strokeWidth: 6 });
  // The glow comes first, so that the flame stands in front of it. `burning` is given only `p`,
  // and the group is what sets it on the wick.
  p.glow(560, 250, 330, 330, '#FFC878', 0.6); p.group({ transform: 'translate(560 318)' }, () => burning(p));
  s.shine('flickers', 620, 700, 720, 620, '#FFC888', 0.22);
  s.sink('#2A1024', 0.75);
}

/**
 * Each key is paired with the function that draws it. They are handed over uncalled, and each
 * expects one `s`, which carries the pen `p` and helpers such as `place`, `ground`, `shine` and
 * `sink`.
 */
export const wedding = {
  // I'd take that as a yes.
  'caperoad/toe': { draw: rolledRose },

  // There's a smell of onions.
  'boathouse/cloth': { draw: boatTable },

  // In case of anything.
  'tenth/across': { draw: acrossTheList },

  // He's going to say it too loudly.
  'boathouse/blown': { draw: blownOut },

  // It's a long way to the floor, in a boathouse.
  'boathouse/shards': { draw: brokenPlate },

  // At a table where there's been a quarrel.
  'boathouse/gloves': { draw: glovesByTheKeys },
};

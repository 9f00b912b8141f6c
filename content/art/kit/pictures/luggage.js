// What the passengers of the night train have with them, and what they have left behind.
import { cloth } from '../cloth.js';
import { box, dice, star } from '../curve.js';
import { table } from '../things.js';
import { carSide } from './crowns.js';
import { tableLamp } from './evenfall.js';
import { word } from './glimpses.js';
import { writes } from './objects.js';

/**
 * Paints eight scenes from small things, and lends its brass, its metal gradient, its little house
 * and its watch to other modules. Each scene function gets the scene, paints a background, sets
 * its objects on that from back to front, and ends with a sink that darkens the whole. The helpers
 * for single objects draw round their own zero point inside a moved, turned and scaled group, so
 * one object can serve in several sizes. The house outline is shared by the ticket, the light on
 * the table, the punch and the carpet, which is why hole and cut piece have the same shape.
 */
export const brass = ['#FFF0B4', '#E3B062', '#7E4C30'];
/**
 * The order is light, middle, dark, as in the brass. The metal gradient and the indices 0 to 2
 * further down depend on it.
 */
const steel = ['#FFFFFF', '#B8B8D0', '#4A4868'];

/** Metal that is lit from the left, along a line. */
export const metal = (p, [lit, tone, dark], ...line) => p.linear(...line, [0, dark], [0.22, lit], [0.5, tone], [1, dark]);

/** What Hana's punch cuts out: a little house with a chimney, round the point. */
export const house = (x = 0, y = 0) => `M${x - 40} ${y + 42}v-48l40 -40l16 16v-14h12v26l12 12v48Z`;

/** A ticket for one adult, one way; its middle is the point. With a hole in it one sees through. */
function ticket(p, [x, y], size, angle, { punched = true } = {}) {
  // The arcs bite a half circle of radius 52 out of each short side. The hole is the house round
  // 204, 20, so it reaches from 164 to 244 across, and from -26 to 62 down.
  const paper = 'M-310 -150H310V-52a52 52 0 0 0 0 104V150H-310V52a52 52 0 0 0 0 -104Z', hole = house(204, 20);
  p.group({ transform: `translate(${x} ${y}) rotate(${angle}) scale(${size})` }, () => {
    // Paper and hole are one path, and the even-odd rule leaves the house open. What's behind the
    // ticket has to be painted before it, or there's nothing to see through the hole.
    p.path(paper + (punched ? hole : ''), p.linear(-300, -150, 260, 150, [0, '#FFF8E2'], [0.5, '#F8E0B4'], [1, '#DCB088']), { fillRule: 'evenodd' });
    p.path('M-282 -124H282V-66M282 66V124H-282V66M-282 -66V-124', 'none', { stroke: '#A8384F', strokeWidth: 7 }); p.path('M130 -122V122', 'none', { stroke: '#A8384F', strokeWidth: 6, strokeDasharray: '3 15', strokeLinecap: 'round' });
    p.inside(box(-236, -96, 340, 150), () => {
      p.path(box(-236, -96, 340, 150), p.linear(0, -96, 0, 54, [0, '#2A2266'], [0.7, '#8A5A98'], [1, '#F0A08A']));
      p.ellipse(50, -54, 20, 20, '#FFF3DF'); for (const [u, v] of [[-200, -70], [-150, -54], [-100, -76], [-40, -60], [-180, -34], [-10, -82]]) p.ellipse(u, v, 3, 3, '#FFFFFF');
      p.path('M-236 20Q-160 -30 -80 8Q0 -30 104 14V54H-236Z', '#3A2A6A');
      // Six windows, 31 apart and 20 wide: the last ends at -31, ahead of the slanted one in the
      // nose, which starts at -16.
      p.path('M-220 38V8Q-220 -4 -208 -4H-24Q12 -2 26 38Z', '#B83A54'); for (let k = 0; k < 6; k++) p.path(box(-206 + k * 31, 6, 20, 15), '#FFD98A'); p.path('M-16 4Q2 8 10 21H-16Z', '#FFD98A'); p.path('M-236 46H104', 'none', { stroke: '#1A1030', strokeWidth: 10 });
    });
    p.path('M-230 82H-100M-230 104H-20M-76 82H-6', 'none', { stroke: '#6A3A58', strokeWidth: 8, strokeLinecap: 'round', opacity: 0.8 });
    p.ellipse(70, 92, 20, 20, '#FFC966'); p.fill(star([70, 92], 15), '#A8384F');
    // The bars end at -50, and the roof of the hole begins at -26, so the punch misses them.
    for (const [u, w] of [[158, 5], [168, 10], [184, 4], [193, 8], [207, 4], [217, 11], [234, 5], [244, 4]]) p.path(box(u, -100, w, 50), '#3A2348');
    if (punched) p.path(hole, 'none', { stroke: '#FFFFFF', strokeWidth: 3, opacity: 0.8 });
  });
}

/** The window side of the carriage, out of focus, and a table of dark wood before it. */
function byTheWindow(s, y) {
  const { p } = s;
  // The blur sits on the group, so the carriage is out of focus while the table in front of it
  // stays sharp.
  s.ground(() => p.group({ blur: 9 }, () => carSide(p, { shift: 60 })));
  table(p, y, { base: '#7A4640', dark: '#24122A', light: '#C07E58' });
  p.path(`M0 ${y}H1620`, 'none', { stroke: '#FFD8A0', strokeWidth: 8, opacity: 0.7 });
}

/** The lamp shines through the hole, and there's a little house on the table. */
function punchedTicket(s) {
  const { p } = s;
  // The table starts at 800, and the foot of the lamp is put at 830, a little way in from the far
  // edge.
  byTheWindow(s, 800);
  p.group({ transform: 'translate(600 830) scale(3)' }, () => tableLamp(p, [0, 0]));
  p.fill([[500, 846, 'c'], [1230, 846, 'c'], [1420, 1150, 'c'], [360, 1150, 'c']], '#1A0C20', { opacity: 0.55, blur: 8 });
  // The matrix lays the house down flat: it stretches it 2.2 times across and 1.55 down, and
  // pushes each row sideways by 0.6 of its height. The foot at -40, 42 lands on about 1097, 1075.
  // A blurred copy goes under the sharp one as its halo.
  p.group({ transform: 'matrix(2.2 0 0.6 1.55 1160 1010)' }, () => { p.path(house(), '#FFD890', { opacity: 0.6, blur: 5 }); p.path(house(), '#FFF2C0', { opacity: 0.95 }); });
  s.shine('breathes', 1180, 1010, 260, 160, '#FFDF9A', 0.5);
  ticket(p, [860, 664], 1.18, -4);
  // What was the hole lies there, too.
  p.group({ transform: 'translate(640 1040) rotate(-24) scale(0.95 0.7)' }, () => { p.path(house(), '#12081A', { opacity: 0.6, transform: 'translate(7 12)' }); p.path(house(), '#F8E0B4'); p.path('M-40 42V-6L0 -46', 'none', { stroke: '#FFFFFF', strokeWidth: 4 }); });
  s.sink('#140820', 0.85);
}

/** His jacket. Somebody has read the name in it until it was gone. */
function stewardsJacket(s) {
  // `at` mirrors a point about 810 for k = -1, and only moves it for k = 1. That way the jacket is
  // written down once, for its right half.
  const { p } = s, linen = { base: '#F2E6E2', dark: '#9A84A8', light: '#FFFFFF' }, sides = [-1, 1], at = k => ([x, y, c]) => [810 + k * x, y, c];
  s.ground(() => {
    p.path('M0 0H1620V1920H0Z', p.linear(1500, 0, 200, 1400, [0, '#C88A58'], [0.4, '#8A4E40'], [1, '#3A1A30']));
    for (const x of [250, 660, 1070, 1480]) { p.path(box(x - 190, 60, 350, 1500), 'none', { stroke: '#4A2430', strokeWidth: 14, opacity: 0.6 }); p.path(`M${x - 180} 1550V70H${x + 150}`, 'none', { stroke: '#F0B078', strokeWidth: 5, opacity: 0.5 }); }
  });
  s.shine('flickers', 1340, 380, 620, 700, '#FFD48A', 0.5);
  p.path('M750 90Q810 60 870 90V300Q810 340 750 300Z', metal(p, brass, 750, 0, 870, 0)); for (const y of [118, 272]) p.ellipse(810, y, 11, 11, brass[2]);
  // Its shadow on the wall.
  p.fill([[640, 420], [340, 560], [230, 1000], [220, 1600, 'c'], [1240, 1600, 'c'], [1220, 900], [1130, 560], [880, 400]], '#1E0A20', { opacity: 0.5, blur: 22 });
  // The sleeves come before the lining and the fronts, which cover their inner edges. `from` and
  // `to` aren't mirrored, so the light falls from the same side on both.
  for (const k of sides) cloth(p, linen, [[240, 500], [350, 540], [420, 690], [450, 1100], [470, 1960, 'c'], [270, 1960, 'c'], [250, 1200], [230, 800]].map(at(k)), { from: [300, 500], to: [1300, 1300], rim: false, folds: [[[366, 700], [394, 980], [390, 1300]].map(at(k))], width: 26 });
  // The lining behind the neck, and its loop on the hook.
  const neck = [[-190, 430], [-100, 372], [0, 356], [100, 372], [190, 430], [130, 700], [0, 960, 'c'], [-130, 700]].map(at(1));
  p.fill(neck, p.linear(0, 360, 0, 960, [0, '#8E7CA8'], [0.5, '#5A4878'], [1, '#2E2050']));
  // The seams run together downwards: at k = -120 one goes from x 690 to 762.
  for (const k of [-120, -60, 0, 60, 120]) p.path(`M${810 + k} 380L${810 + k * 0.4} 960`, 'none', { stroke: '#C4B4DC', strokeWidth: 4, opacity: 0.3 });
  // The loop is painted before the hook, so that the hook passes in front of it.
  p.path('M752 410Q820 236 872 410', 'none', { stroke: '#4A3860', strokeWidth: 22 }); p.path('M752 406Q820 232 872 406', 'none', { stroke: '#F2E6E2', strokeWidth: 13 });
  // Three strokes on one line, from wide and dark to narrow and bright. The narrower ones shift to
  // the left, so the gleam sits on the left side of the metal.
  for (const [u, tone, w] of [[0, brass[2], 36], [-4, brass[1], 26], [-9, brass[0], 9]]) p.path(`M${810 + u} 180V280Q${812 + u} 344 ${868 + u} 316`, 'none', { stroke: tone, strokeWidth: w, strokeLinecap: 'round' });
  p.ellipse(872, 306, 27, 27, p.radial(862, 296, 36, [0, brass[0]], [0.5, brass[1]], [1, brass[2]]));
  p.group({ transform: 'translate(810 500) rotate(-2)' }, () => {
    p.path(box(-118, -44, 244, 108), '#1E1238', { opacity: 0.5, blur: 6 }); p.path(box(-124, -54, 248, 108), p.linear(-124, -54, 124, 54, [0, '#FFF8E4'], [1, '#E0C8B0']));
    p.path(box(-112, -42, 224, 84), 'none', { stroke: '#B83A54', strokeWidth: 5, strokeDasharray: '13 9' });
    // The name starts at 0, and `end` lies 22 beyond its last stroke, which is taken off before
    // halving. An `end` of 222 gives a shift of -100, and the name is centred. The dashes show 7
    // of every 24 units, so it's almost gone.
    const [d, end] = word([0, 0], 9, 25, dice(3)); p.path(d, 'none', { transform: `translate(${(-(end - 22) / 2).toFixed(0)} 14)`, stroke: '#8A7AA8', strokeWidth: 6, strokeLinecap: 'round', strokeDasharray: '7 17', opacity: 0.5 });
  });
  for (const k of sides) {
    // -10 * k is mirrored once more by `at`, so both fronts reach x 800 at the bottom: 810 + k *
    // -10 * k is the same for 1 and -1. The right front is painted second and lies on top.
    cloth(p, linen, [[170, 430, 'c'], [300, 506], [364, 580], [350, 760], [322, 1000], [346, 1960, 'c'], [-10 * k, 1960, 'c'], [0, 950, 'c'], [120, 700]].map(at(k)), { from: [420, 420], to: [1240, 1500], rim: false, folds: [[[270, 900], [220, 1200], [250, 1500]].map(at(k))], width: 24 });
    // Collar and lapel.
    const lapel = [[150, 372, 'c'], [236, 440], [330, 640, 'c'], [262, 668, 'c'], [300, 720, 'c'], [0, 990, 'c'], [100, 700]].map(at(k));
    // The shadow goes between the front and the lapel. It falls 8 to the right on both halves,
    // because the shift is added after the mirroring.
    p.fill(lapel.map(([x, y, c]) => [x + 8, y + 22, c]), '#5A4870', { opacity: 0.5, blur: 9 });
    p.fill(lapel, p.linear(810 + k * 80, 400, 810 + k * 320, 900, [0, '#FFFFFF'], [0.6, k < 0 ? '#F4E8E4' : '#FFF0DC'], [1, '#C8B0C0']));
    p.stroke([[330, 640], [262, 668]].map(at(k)), '#A890B0', 6); p.stroke([[150, 372], [100, 700], [0, 990]].map(at(k)), '#A890B0', 5, { opacity: 0.7 });
    // `at` gives 660 for the left row and 960 for the right one. Only x is taken from it, as the
    // height of a button is the same on both sides.
    for (const y of [1080, 1240, 1400]) { const [x] = at(k)([150, y]); p.ellipse(x + 5, y + 9, 33, 33, '#5A4870', { opacity: 0.5 }); p.ellipse(x, y, 31, 31, p.radial(x - 10, y - 10, 44, [0, brass[0]], [0.5, brass[1]], [1, brass[2]])); p.ellipse(x, y, 20, 20, 'none', { stroke: brass[2], strokeWidth: 4, opacity: 0.7 }); }
  }
  s.sink('#1E0E24', 0.9);
}

/** A peppermint in its wrapper. */
function peppermint(p, [x, y], size) {
  p.group({ transform: `translate(${x} ${y}) rotate(-18) scale(${size})` }, () => {
    p.ellipse(14, 30, 150, 84, '#160A2C', { opacity: 0.5, blur: 10 });
    // Both twisted ends of the wrapper come from one outline, with x turned round by k. The sweet
    // is painted afterwards and covers where they begin.
    for (const k of [-1, 1]) {
      p.fill([[k * 80, 0], [k * 120, -20], [k * 200, -84, 'c'], [k * 184, -40], [k * 214, -14], [k * 186, 14], [k * 206, 64, 'c'], [k * 120, 20]], p.linear(k * 80, 0, k * 200, 0, [0, '#FFFFFF', 0.9], [1, '#D8E4FF', 0.6]));
      p.path(`M${k * 96} -6L${k * 186} -60M${k * 100} 2L${k * 196} -10M${k * 96} 8L${k * 190} 44`, 'none', { stroke: '#8A9AD0', strokeWidth: 4, opacity: 0.6 });
    }
    p.ellipse(0, 0, 98, 92, '#FFFDF8');
    // Six red blades, each turned 60 degrees further, with the white disc showing between them.
    for (let i = 0; i < 6; i++) p.group({ transform: `rotate(${i * 60})` }, () => p.fill([[0, 0, 'c'], [30, -36], [20, -92], [54, -78], [66, -42], [36, -8]], '#E0304A'));
    // This gradient is white at the upper left, clear in between and dark at the rim. It lies over
    // the blades, so red and white are shaded alike.
    p.ellipse(0, 0, 98, 92, p.radial(-34, -36, 150, [0, '#FFFFFF', 0.55], [0.4, '#FFFFFF', 0], [1, '#5A1A4E', 0.5]));
    p.brush([[-72, -20], [-50, -56], [-10, -72]], '#FFFFFF', 17, undefined, { opacity: 0.9 });
  });
}

/** A tissue that has been in a pocket for some time. */
function tissue(p, [x, y], angle) {
  p.group({ transform: `translate(${x} ${y}) rotate(${angle})` }, () => {
    const edge = [[-190, -120, 'c'], [-60, -142], [60, -118], [186, -136, 'c'], [200, -20], [176, 128, 'c'], [50, 150], [-70, 124], [-186, 146, 'c'], [-206, 20]];
    p.fill(edge.map(([u, v, c]) => [u + 14, v + 26, c]), '#160A2C', { opacity: 0.5, blur: 10 });
    p.fill(edge, p.linear(-190, -130, 180, 140, [0, '#FFFFFF'], [0.5, '#F0ECFA'], [1, '#BCB4DC']));
    // Each crease is a dark stroke with a lighter one 9 above it, which makes the paper look
    // folded. Here `c` is the third point of a crease, not the mark of a corner.
    for (const [a, b, c] of [[[-190, -10], [0, 12], [198, -6]], [[-10, -130], [8, 0], [-6, 140]], [[-180, -110], [-70, -50], [0, 10]], [[176, 120], [90, 70], [10, 10]], [[-150, 130], [-90, 60], [-10, 20]]]) { p.brush([a, b, c], '#8E84C0', 13, undefined, { opacity: 0.6 }); p.brush([a, b, c].map(([u, v]) => [u - 3, v - 9]), '#FFFFFF', 10); }
  });
}

/** All that there is in a coat pocket, on the velvet of the seat. */
function pocket(s) {
  const { p } = s;
  s.ground(() => {
    p.path('M0 0H1620V1920H0Z', p.linear(200, 0, 1400, 1500, [0, '#9A6AD8'], [0.4, '#5E3AA0'], [1, '#221048']));
    // Rows and columns begin at -1, outside the picture, so that the seams coming in from the top
    // and the left are there as well.
    for (let row = -1; row < 5; row++) for (let k = -1; k < 4; k++) {
      // Every other row is moved by half a step. For row -1 the remainder is -1, which also counts
      // as true, so the pattern holds above the edge.
      const x = 270 + k * 540 + (row % 2 ? 270 : 0), y = 200 + row * 330;
      // The seams go down to two buttons of the next row: from 270, 200 to 540, 530 and to 0, 530.
      // That works only while 270 and 330 are half the column step and the whole row step.
      for (const [u, v] of [[270, 330], [-270, 330]]) { p.brush([[x, y], [x + u * 0.5, y + v * 0.5 + 10], [x + u, y + v]], '#1E0C44', 46, undefined, { opacity: 0.55, blur: 12 }); p.brush([[x, y - 26], [x + u * 0.5, y + v * 0.5 - 22], [x + u, y + v - 26]], '#C8A4FF', 22, undefined, { opacity: 0.4, blur: 9 }); }
      // The button comes after its own seams and hides where they meet. Seams that arrive from
      // above were painted with the row before.
      p.ellipse(x, y + 6, 34, 30, '#1E0C44', { opacity: 0.8 }); p.ellipse(x, y, 28, 25, p.radial(x - 9, y - 9, 40, [0, '#D0B0FF'], [0.5, '#7A52C0'], [1, '#341A6A']));
    }
  });
  s.shine('breathes', 520, 300, 760, 620, '#FFD8A0', 0.34);
  // The ticket has no shadow of its own, unlike the tissue and the peppermint, so it gets one
  // here, turned by the same -8 degrees.
  p.group({ transform: 'translate(826 460) rotate(-8)' }, () => p.path(box(-330, -140, 680, 330), '#160A2C', { opacity: 0.55, blur: 14 }));
  ticket(p, [810, 440], 1.15, -8);
  tissue(p, [590, 920], 12);
  peppermint(p, [1060, 960], 1.05);
  s.sink('#140820', 0.85);
}

/** A railwayman's watch, whose crown is up; it has stopped at half past eleven. */
export function pocketWatch(p, [x, y], size, angle) {
  p.group({ transform: `translate(${x} ${y}) rotate(${angle}) scale(${size})` }, () => {
    p.ellipse(20, 34, 150, 146, '#2A100E', { opacity: 0.6, blur: 12 });
    p.ellipse(0, -190, 30, 34, 'none', { stroke: brass[2], strokeWidth: 18 }); p.ellipse(-2, -192, 30, 34, 'none', { stroke: brass[0], strokeWidth: 8 }); p.path(box(-22, -172, 44, 36), metal(p, brass, -22, 0, 22, 0));
    // The second disc has the brass gradient the other way round: dark at the upper left, where
    // the outer one is bright. So the rim seems to stand up round the dial.
    p.ellipse(0, 0, 150, 150, p.linear(-150, -150, 150, 150, [0, brass[0]], [0.45, brass[1]], [1, brass[2]])); p.ellipse(0, 0, 130, 130, p.linear(-130, -130, 130, 130, [0, brass[2]], [1, brass[0]]));
    p.ellipse(0, 0, 122, 122, p.radial(-30, -40, 190, [0, '#FFFFFF'], [0.6, '#FFF4DC'], [1, '#D8BCA0']));
    // Sine and minus cosine put stroke 0 at the top and go clockwise; stroke 15 is at the right,
    // by the 3. Each fifth one starts at 96 instead of 108, and is thicker.
    for (let i = 0; i < 60; i++) { const a = i * Math.PI / 30, [u, v] = [Math.sin(a), -Math.cos(a)], r = i % 5 ? 108 : 96; p.path(`M${(u * r).toFixed(1)} ${(v * r).toFixed(1)}L${(u * 114).toFixed(1)} ${(v * 114).toFixed(1)}`, 'none', { stroke: '#3A2038', strokeWidth: i % 5 ? 2.5 : 7 }); }
    for (const [text, u, v] of [['12', 0, -84], ['3', 74, -12], ['6', 0, 58], ['9', -74, -12]]) writes(p, text, [u, v], 1.6, '#3A2038', 5);
    // The short hand leans about 15 degrees to the left, halfway between 11 and 12, and the long
    // one points straight down.
    p.path('M0 0L-17 -62M0 0V88', 'none', { stroke: '#2A1430', strokeWidth: 9, strokeLinecap: 'round' }); p.ellipse(0, 0, 9, 9, '#C83A4A');
    p.fill([[-100, -20, 'c'], [-70, -84], [0, -108, 'c'], [-40, -60], [-60, 20]], '#FFFFFF', { opacity: 0.5 });
  });
}

/** A loaf with its cuts; the point is its middle. */
function loaf(p, [x, y], size, cuts) {
  p.group({ transform: `translate(${x} ${y}) scale(${size})` }, () => {
    cloth(p, { base: '#C8793A', dark: '#6E3424', light: '#F4BE78' }, [[-250, 60], [-236, -50], [-130, -126], [40, -140], [190, -100], [252, 0], [236, 110], [100, 150], [-150, 146]], { from: [-200, -120], to: [180, 150], rim: false });
    // The cuts are spread evenly from -150 to 150: four of them give -150, -50, 50 and 150. There
    // must be at least two, as cuts - 1 is the divisor.
    for (let i = 0; i < cuts; i++) { const u = -150 + i * 300 / (cuts - 1); p.fill([[u - 46, 34, 'c'], [u - 10, -40], [u + 46, -92, 'c'], [u + 26, -20], [u - 14, 30]], '#FFE4B0'); p.brush([[u - 46, 34], [u - 14, -44], [u + 46, -92]], '#7A3C24', 10); }
    for (const [u, v] of [[-200, 20], [-110, -86], [20, -110], [120, -76], [200, 10], [-60, 90], [80, 96]]) p.ellipse(u, v, 34, 12, '#FFF2DC', { opacity: 0.28, blur: 4 });
  });
}

/** Some people keep their bread in the bread bin. */
function breadBin(s) {
  // The lid, the side posts and the front spread these same stops into their gradients, so that
  // they look like one enamelled piece.
  const { p } = s, cream = [[0, '#FFFBEA'], [0.5, '#F0DCC0'], [1, '#A8847C']];
  s.place('linden/kitchen.svg', { zoom: 1.7, at: [900, 560], blur: 9, dark: 0.12 });
  table(p, 1050, { base: '#A8685A', dark: '#3A1A30', light: '#E8B090' });
  p.ellipse(830, 1196, 600, 50, '#1A0A1C', { opacity: 0.7, blur: 14 });
  // The lid is up.
  p.fill([[330, 560, 'c'], [340, 330], [420, 236], [560, 210], [1060, 210], [1200, 236], [1280, 330], [1290, 560, 'c']], p.linear(0, 210, 0, 560, ...cream)); p.path('M350 420H1270', 'none', { stroke: '#4FA08A', strokeWidth: 16 }); p.path('M348 448H1272', 'none', { stroke: '#4FA08A', strokeWidth: 5 });
  p.ellipse(816, 262, 46, 30, '#5A3A3A', { opacity: 0.5 }); p.ellipse(810, 254, 44, 28, p.radial(796, 244, 54, [0, '#F4C088'], [0.6, '#A8603A'], [1, '#5A2C2A']));
  // From here on the bin is built from the inside out: dark interior, glow, loaves, posts, watch,
  // front. Each step hides the lower or outer edge of what came before.
  p.path('M330 520H1290V1090H330Z', p.linear(0, 520, 0, 1090, [0, '#2E141C'], [0.5, '#6E3C34'], [1, '#8A5440']));
  p.glow(810, 820, 480, 300, '#FFC070', 0.4);
  // The front starts at 940 and the bigger loaf reaches down to about 944, so its underside isn't
  // seen.
  p.inside(box(330, 540, 960, 500), () => { loaf(p, [560, 800], 0.96, 4); loaf(p, [1110, 880], 0.62, 3); });
  // The posts are centred on 330 and 1290, the two edges of the interior, and cover them.
  for (const x of [318, 1278]) p.path(box(x, 540, 24, 420), p.linear(0, 540, 0, 960, ...cream));
  // The watch goes in after the bread and before the front. Its case reaches down to about 959, so
  // the front hides the lowest bit, and it seems to stand inside.
  pocketWatch(p, [850, 806], 1.02, 14);
  // Its front is low, and somebody has painted an ear of barley on it.
  p.path('M306 960Q306 940 326 940H1294Q1314 940 1314 960V1170Q1314 1200 1284 1200H336Q306 1200 306 1170Z', p.linear(0, 940, 0, 1200, ...cream)); p.path('M320 954H1300', 'none', { stroke: '#FFFFFF', strokeWidth: 9, strokeLinecap: 'round' }); p.path('M306 1150H1314', 'none', { stroke: '#4FA08A', strokeWidth: 16 });
  // The ear is drawn upright and laid on its side by the turn: its tip at -60 comes to lie at x
  // 870. Six pairs of grains sit 28 apart, and k turns each pair to both sides of the stalk.
  p.group({ transform: 'translate(810 1060) rotate(90)' }, () => { p.path('M0 130V-60', 'none', { stroke: '#C08A3A', strokeWidth: 8, strokeLinecap: 'round' }); for (let i = 0; i < 6; i++) for (const k of [-1, 1]) { p.fill([[0, 60 - i * 28, 'c'], [k * 24, 40 - i * 28], [k * 22, 14 - i * 28, 'c'], [k * 4, 30 - i * 28]], '#E0A848'); p.path(`M${k * 22} ${14 - i * 28}l${k * 10} -44`, 'none', { stroke: '#C08A3A', strokeWidth: 3 }); } });
  // The chain has stayed outside.
  const links = [[930, 640], [1010, 700], [1040, 820], [1030, 940], [1050, 1010], [1046, 1090]];
  // 46 rings are spread over five stretches, nine steps to each: i = 9 gives t = 1, the point
  // 1010, 700. For the last ring t is 5, and k is held at 4, so it uses the end of the last
  // stretch and doesn't read past the list. Rings alternate between flat and upright. They come
  // after the front, since the end of the chain hangs over it.
  for (let i = 0; i < 46; i++) { const t = i / 45 * (links.length - 1), k = Math.min(links.length - 2, Math.floor(t)), [a, b] = [links[k], links[k + 1]], u = a[0] + (b[0] - a[0]) * (t - k), v = a[1] + (b[1] - a[1]) * (t - k); p.ellipse(u + 5, v + 8, 9, 9, '#4A2420', { opacity: 0.4 }); p.ellipse(u, v, i % 2 ? 10 : 6, i % 2 ? 8 : 10, 'none', { stroke: i % 2 ? brass[0] : brass[1], strokeWidth: 5 }); }
  s.shine('breathes', 860, 760, 420, 330, '#FFE0A8', 0.3);
  s.sink('#1A0A20', 0.85);
}

/** A shaker with salt in it; it stands on the point. */
function salt(p, [x, y], size) {
  p.group({ transform: `translate(${x} ${y}) scale(${size})` }, () => {
    p.ellipse(26, 0, 100, 22, '#3A1A30', { opacity: 0.5, blur: 7 });
    p.path('M-58 -170L-74 -6Q0 20 74 -6L58 -170Z', p.linear(-74, 0, 74, 0, [0, '#FFFFFF', 0.85], [0.4, '#D8E8F4', 0.45], [1, '#FFFFFF', 0.75]));
    // The salt and the ribs are painted over the half-clear glass, so they stay brighter than what
    // shines through it.
    p.path('M-66 -100L-72 -14Q0 10 72 -14L64 -84Q20 -110 -66 -100Z', '#FFFFFF'); for (const k of [-34, 0, 34]) p.path(`M${k * 0.85} -168L${k} 4`, 'none', { stroke: '#A8B8D0', strokeWidth: 4, opacity: 0.6 });
    p.path('M-64 -166Q-64 -236 0 -240T64 -166Q0 -150 -64 -166Z', metal(p, steel, -64, 0, 64, 0)); for (const [u, v] of [[-20, -218], [0, -226], [20, -218], [0, -210]]) p.ellipse(u, v, 4.5, 3, '#2A2440');
  });
}

/** The lower half of a calendar on the wall. Its Mondays are on the left, and one has a ring round it. */
function calendar(p, [x, y]) {
  p.path(box(x + 14, y - 20, 420, 420), '#2A1430', { opacity: 0.45, blur: 9 });
  p.path(box(x, y - 40, 420, 420), p.linear(x, y, x + 420, y + 380, [0, '#FFFDF2'], [1, '#E4CDC0']));
  // Eight upright lines, 55 apart, make seven columns, and 7 * 55 is the 385 of the cross lines.
  // There are only five of those: from k = 4 on, the minimum draws the last one again in the same
  // place.
  for (let k = 0; k < 8; k++) p.path(`M${x + 18 + k * 55} ${y - 40}V${y + 356}M${x + 18} ${y + 20 + Math.min(k, 4) * 84}h385`, 'none', { stroke: '#C8A89C', strokeWidth: 3 });
  // The 5th stands in the first column, and a new row starts every seven days: 12 gives column 0
  // and row 1, and 31 gives column 5 and row 3.
  for (let day = 5; day < 32; day++) writes(p, String(day), [x + 46 + (day - 5) % 7 * 55, y + 46 + Math.floor((day - 5) / 7) * 84], 1.6, '#4A3A58', 5, 12);
  // The ring follows column 0 and row 1, so it's round the 12. It has its own fixed points, and
  // won't move along if the first day changes.
  p.stroke([[x + 20, y + 158], [x + 36, y + 114], [x + 78, y + 122], [x + 84, y + 166], [x + 48, y + 190], [x + 14, y + 160], [x + 30, y + 108]], '#2E9A5E', 8);
}

/** A key that lies on a letter can't be in a pocket. */
function keyOnLetter(s) {
  const { p } = s, random = dice(17), green = { stroke: '#3E9A6A', strokeWidth: 5, opacity: 0.75, strokeLinecap: 'round', strokeLinejoin: 'round' };
  s.ground(() => {
    p.path('M0 0H1620V560H0Z', p.linear(0, 0, 0, 560, [0, '#8A7A9A'], [1, '#C4A8A8']));
    for (let x = 60; x < 1620; x += 250) p.path(`M${x} 0V560`, 'none', { stroke: '#5E4E70', strokeWidth: 8, opacity: 0.6 }); p.path('M0 250H1620', 'none', { stroke: '#5E4E70', strokeWidth: 8, opacity: 0.6 });
    p.path('M0 540H1620V1920H0Z', p.linear(400, 540, 900, 1500, [0, '#FFF0DC'], [0.45, '#F0CCC0'], [1, '#9A6484']));
    // The lines of the cloth are 118 apart at the far edge and 240 at 1600, so they fan out
    // towards the viewer.
    for (let k = -9; k < 10; k++) p.path(`M${810 + k * 118} 540L${810 + k * 240} 1600`, 'none', { stroke: '#D8707A', strokeWidth: 13, opacity: 0.34 });
    // The cross lines keep step with that: the gaps grow from 58 to 230, and the strokes get
    // thicker. Both sets are partly clear, so the checks are darker where they cross.
    for (const [y, w] of [[566, 7], [624, 9], [706, 11], [816, 13], [958, 16], [1140, 19], [1370, 23]]) p.path(`M0 ${y}H1620`, 'none', { stroke: '#D8707A', strokeWidth: w, opacity: 0.34 });
    p.path('M0 540H1620', 'none', { stroke: '#FFFFFF', strokeWidth: 9, opacity: 0.8 });
  });
  // The calendar ends at 440, above the table's edge at 540, so it hangs free on the wall.
  calendar(p, [900, 60]);
  s.shine('breathes', 760, 700, 760, 520, '#FFE2A0', 0.42);
  salt(p, [480, 700], 1.15);
  // It was folded twice, and has opened a little.
  p.group({ transform: 'translate(830 960) rotate(-7)' }, () => {
    const edge = [[-390, -250, 'c'], [380, -262, 'c'], [410, 250, 'c'], [-410, 262, 'c']];
    // The stops at 0.32 and 0.34, and again at 0.66 and 0.68, are so close that the tone jumps
    // there. These are the two folds, about a third of the sheet from either end.
    p.fill(edge.map(([x, y, c]) => [x + 18, y + 34, c]), '#4A2040', { opacity: 0.5, blur: 14 }); p.fill(edge, p.linear(0, -260, 0, 260, [0, '#FFFFFF'], [0.32, '#FFF6E4'], [0.34, '#E4CDBE'], [0.42, '#FFFDF4'], [0.66, '#FFF2DC'], [0.68, '#DCC2B4'], [0.76, '#FFF6E6'], [1, '#EAD4C4']));
    // Each word says where the next may start, and the row stops once that's past 260. The last
    // row stops at -70, as the end of a letter does. The loop relies on `next` being larger than
    // `at`. Words and strokes draw from the one dice, so the whole text changes with its seed.
    for (let row = 0; row < 5; row++) { let at = -330 + row % 2 * 6; while (at < 260 - (row === 4 ? 330 : 0)) { const [d, next] = word([at, -172 + row * 88], 2 + Math.floor(random() * 5), 21, random); p.path(d, 'none', green); at = next; } }
  });
  // The shadow of the key is painted by hand, along the slant on which the item is then laid. If
  // the item moves, these points have to move with it.
  p.brush([[600, 1100], [780, 980], [920, 890]], '#3A1430', 64, () => 1, { opacity: 0.65, blur: 10 }); p.ellipse(970, 866, 104, 96, '#3A1430', { opacity: 0.6, blur: 10 });
  s.item('house_key', [830, 950], 860, 88);
  s.sink('#1E0E24', 0.85);
}

/** What a punch looks like from above, with its jaws to the left. */
function punch(p, [x, y], size, angle) {
  // One handle, from the pivot to its end; k = 1 is the lower one and k = -1 its mirror image.
  // They're furthest apart at 360, and bend together again after that.
  const lever = k => [[-70, k * 14], [40, k * 44], [190, k * 92], [360, k * 96], [500, k * 62]];
  p.group({ transform: `translate(${x} ${y}) rotate(${angle}) scale(${size})` }, () => {
    // Both shadows come first. Inside the loop below, the second handle's shadow would fall on the
    // first handle.
    for (const k of [-1, 1]) p.brush(lever(k).map(([u, v]) => [u + 16, v + 34]), '#1E0616', 56, () => 1, { opacity: 0.6, blur: 9 });
    p.path('M-270 30H-40V120H-270Z', '#1E0616', { opacity: 0.5, blur: 9 });
    p.path(`M96 -52${'q20 26 0 52t0 52'}`, 'none', { stroke: '#8A88A8', strokeWidth: 9 });
    // The lower half is painted first, so the upper one lies over it at the pivot.
    for (const k of [1, -1]) {
      // 56 under 44 leaves a dark rim of 6 on each side. The function makes the handle narrower at
      // the jaw, 0.8 of the width, and full at its end. The gleam is moved 10 up for both handles,
      // not mirrored, as the light is the same.
      p.brush(lever(k), '#2A2848', 56, t => 0.8 + t * 0.2); p.brush(lever(k), steel[1], 44, t => 0.8 + t * 0.2); p.brush(lever(k).map(([u, v]) => [u, v - 10]), steel[0], 13, undefined, { opacity: 0.9 });
      // The gradient runs from top to bottom for either jaw, from -84 to 0 or from 0 to 84, so
      // neither is lit from below.
      p.fill([[-280, k * 10, 'c'], [-270, k * 58], [-180, k * 84], [-70, k * 70], [-10, k * 34, 'c'], [-20, k * -6, 'c'], [-90, k * 12, 'c']], p.linear(0, k < 0 ? -84 : 0, 0, k < 0 ? 0 : 84, [0, steel[0]], [0.5, steel[1]], [1, steel[2]]), { stroke: '#2A2848', strokeWidth: 5 });
    }
    p.ellipse(-30, 4, 40, 40, '#2A2848'); p.ellipse(-30, 0, 36, 36, p.radial(-42, -12, 52, [0, steel[0]], [0.5, steel[1]], [1, steel[2]])); p.path('M-50 -12L-10 12', 'none', { stroke: '#4A4868', strokeWidth: 8 });
    // The little house sits on the upper jaw, turned a quarter, so it has to come after both jaws.
    p.group({ transform: 'translate(-186 -44) rotate(90) scale(0.6)' }, () => p.path(house(), '#1A1230', { stroke: '#FFFFFF', strokeWidth: 4 }));
  });
}

/** Short threads of a carpet; `place` says where the next one is. */
function tufts(p, random, count, place, tone, opacity) {
  let d = '';
  // Each thread asks for its place first and then draws its lean, -5 to 5, and its length, 9 to
  // 19. When `place` uses the same dice, this order decides where all later threads go.
  for (let i = 0; i < count; i++) d += `M${place().map(v => v.toFixed(0)).join(' ')}l${(random() * 10 - 5).toFixed(0)} ${(9 + random() * 10).toFixed(0)}`;
  // All the threads are one path, which keeps the picture small, and threads that cross don't add
  // up their opacity.
  p.path(d, 'none', { stroke: tone, strokeWidth: 5, strokeLinecap: 'round', opacity });
}

/** The carpet of the aisle, and a little house that isn't in it any more. */
function bittenCarpet(s) {
  // `anywhere` draws from the same dice as the threads. The second call of `tufts` goes on where
  // the first stopped, so the dark threads don't land on the pale ones.
  const { p } = s, random = dice(29), anywhere = () => [random() * 1620, random() * 1500];
  s.ground(() => {
    p.path('M0 0H1620V1920H0Z', p.linear(300, 0, 1300, 1500, [0, '#D84A5E'], [0.4, '#A02848'], [1, '#420E30']));
    p.group({ transform: 'rotate(-11 810 800)' }, () => {
      // The stripes start at -400 and are 2800 long, so their ends stay out of sight once the
      // group is turned.
      for (const [x, w, tone] of [[90, 60, brass[1]], [170, 14, brass[1]], [1470, 60, brass[1]], [1430, 14, brass[1]]]) p.path(box(x, -400, w, 2800), tone, { opacity: 0.85 });
      // Each diamond is three, one on top of the other, the largest first. It's 0.8 as wide as it
      // is high: 220 up and down, 176 to each side.
      for (const y of [150, 1310]) for (const [r, tone] of [[220, '#5E1236'], [120, brass[1]], [104, '#F0C878']]) p.path(`M830 ${y - r}L${830 + r * 0.8} ${y}L830 ${y + r}L${830 - r * 0.8} ${y}Z`, tone);
    });
    // The threads are outside the turned group, so they hang straight down and run over the border
    // and the diamonds alike.
    tufts(p, random, 1500, anywhere, '#FFB0A0', 0.18);
    tufts(p, random, 1500, anywhere, '#2A0620', 0.24);
  });
  s.shine('breathes', 660, 620, 720, 620, '#FFDCA0', 0.4);
  // The boards are under it.
  p.group({ transform: 'translate(610 930) rotate(-8) scale(3.3)' }, () => {
    p.path(house(), '#FF9A94', { stroke: '#FF9A94', strokeWidth: 5, strokeLinejoin: 'round' }); p.path(house(), '#3A1420');
    // The boards are cut to the house, and moved 6 to the right and 8 down in it. The dark that
    // stays at the left and the top is the thickness of the carpet.
    p.inside(house(), () => {
      p.path(house(6, 8), '#8A5A3C');
      for (const [y, tone, w] of [[-6, '#4A2824', 3], [-2, '#C08A5A', 1.5], [24, '#4A2824', 3], [28, '#C08A5A', 1.5]]) p.path(`M-34 ${y}H60`, 'none', { stroke: tone, strokeWidth: w });
    });
  });
  punch(p, [850, 500], 1.12, -24);
  // It's a good carpet: the house has kept its shape.
  p.group({ transform: 'translate(1030 960) rotate(19) scale(2.5)' }, () => {
    // Two copies go under the piece: a shadow further off, and a solid one close by that serves as
    // its cut edge.
    for (const [tone, u, v, opacity] of [['#1E0616', 8, 13, 0.6], ['#5E1236', 2, 7, 1]]) p.path(house(u, v), tone, { opacity });
    p.path(house(), p.linear(-40, -40, 40, 40, [0, '#FF7A80'], [1, '#B83050']), { stroke: '#FF9A94', strokeWidth: 2.5, strokeLinejoin: 'round' });
  });
  s.sink('#1E0616', 0.85);
}

/** The clock over the door has jumped, and one still sees from where. */
function jumpingClock(s) {
  // `turn` is in degrees, clockwise from 12. The hand is a long diamond with its tip `long` above
  // the centre and a tail of 46 below it, so it turns about the middle of the dial.
  const { p } = s, [x, y] = [810, 640], hand = (turn, long, width, tone, opacity) => p.path(`M0 46L${-width / 2} 0L0 ${-long}L${width / 2} 0Z`, tone, { transform: `translate(${x} ${y}) rotate(${turn})`, opacity, stroke: tone, strokeWidth: 6, strokeLinejoin: 'round' });
  s.ground(() => {
    p.path('M0 0H1620V1920H0Z', p.linear(0, 0, 1620, 1300, [0, '#B0703E'], [0.45, '#7A4038'], [1, '#34183A']));
    for (let u = 30; u < 1620; u += 130) { p.path(`M${u} 0V1100`, 'none', { stroke: '#4A2430', strokeWidth: 8, opacity: 0.55 }); p.path(`M${u + 7} 0V1100`, 'none', { stroke: '#F0B078', strokeWidth: 4, opacity: 0.35 }); }
    p.path('M0 1100H1620V1150H0Z', metal(p, brass, 0, 1100, 0, 1150));
    p.path('M330 1150H1290V1920H330Z', p.linear(330, 0, 1290, 0, [0, '#8A4E3C'], [1, '#4A2438'])); p.path('M420 1240H1200V1920H420Z', p.linear(0, 1240, 0, 1600, [0, '#FFE2A8'], [1, '#A86A4A']));
  });
  // There's snow in the light now, and it comes from the right.
  p.fill([[1620, 100, 'c'], [1620, 900, 'c'], [500, 1100, 'c'], [700, 330, 'c']], '#B8CCFF', { opacity: 0.2, blur: 30 });
  p.ellipse(x + 36, y + 56, 420, 420, '#1A0A20', { opacity: 0.6, blur: 24 });
  p.ellipse(x, y, 416, 416, p.linear(x - 400, y - 400, x + 400, y + 400, [0, brass[0]], [0.35, brass[1]], [0.7, brass[2]], [1, '#FFE6B8'])); p.ellipse(x, y, 366, 366, p.linear(x - 360, y - 360, x + 360, y + 360, [0, brass[2]], [1, brass[0]])); p.ellipse(x, y, 346, 346, p.radial(x - 90, y - 120, 560, [0, '#FFFFFF'], [0.6, '#FFF2DA'], [1, '#C8B0C0']));
  // 391 is halfway between the dial's ring at 366 and the rim at 416. The 0.39 is about half of
  // the step between two screws, so none of them sits right above a numeral.
  for (let i = 0; i < 8; i++) { const a = i * Math.PI / 4 + 0.39; p.ellipse(x + Math.cos(a) * 391, y + Math.sin(a) * 391, 11, 11, p.radial(x + Math.cos(a) * 391 - 4, y + Math.sin(a) * 391 - 4, 15, [0, '#FFFFFF'], [1, brass[2]])); }
  // Here the stroke is drawn at the top and turned by 6 degrees a minute. The ones at the hours
  // start further in, at 292, and are thicker.
  for (let i = 0; i < 60; i++) p.path(`M0 ${i % 5 ? -316 : -292}V-330`, 'none', { transform: `translate(${x} ${y}) rotate(${i * 6})`, stroke: '#2A1838', strokeWidth: i % 5 ? 6 : 15 });
  for (const [text, u, v] of [['12', 0, -268], ['3', 232, -34], ['6', 0, 194], ['9', -232, -34]]) writes(p, text, [x + u, y + v], 4.4, '#2A1838', 13, 13);
  // From ten past three it went the short way.
  for (let i = 0; i < 14; i++) { const t = i / 13, o = +(i ? 0.04 + t * t * 0.3 : 0.4).toFixed(2); hand(95 - t * 92, 180, 36, '#7A5AB0', o); hand(60 - t * 68, 272, 24, '#7A5AB0', o); }
  // 348 degrees are 58 minutes, and 359 is the hour hand two minutes before twelve. The pale hands
  // stop at 3 and -8 degrees, just short of these, and lie below them.
  hand(359, 190, 38, '#241030', 1); hand(348, 282, 26, '#241030', 1);
  p.ellipse(x, y, 27, 27, '#241030'); p.ellipse(x - 4, y - 4, 14, 14, brass[1]);
  // The gleam belongs to the glass, so it comes after the hands and the hub.
  p.fill([[x - 290, y - 60, 'c'], [x - 210, y - 230], [x - 20, y - 310, 'c'], [x - 110, y - 170], [x - 170, y + 40]], '#FFFFFF', { opacity: 0.4 });
  s.shine('breathes', 1290, 500, 420, 560, '#C8D8FF', 0.34);
  s.sink('#140820', 0.85);
}

/** The last train home, with its door still open, and the steps of somebody who runs. */
function caughtTrain(s) {
  const { p } = s;
  s.place('linden/platform.svg', {}, () => {
    // They're far apart, and each has thrown up some snow.
    for (const [i, [x, y]] of [[560, 1840], [700, 1730], [740, 1640], [880, 1560], [930, 1490], [1040, 1440], [1100, 1396]].entries()) {
      // The steps get smaller as they go up the picture, from 1.5 to 0.78 for the seventh. With
      // more than twelve the size would fall below zero.
      const size = 1.5 - i * 0.12;
      // The sole is above the heel before the turn, and 56 degrees point it up and to the right,
      // the way the steps go. The snow belongs to the same group, so it shrinks and turns with the
      // step.
      p.group({ transform: `translate(${x} ${y}) rotate(56) scale(${size} ${size})` }, () => { p.ellipse(0, 0, 15, 30, '#2E3274', { opacity: 0.75 }); p.ellipse(0, 40, 11, 11, '#2E3274', { opacity: 0.75 }); p.path('M-18 -16Q0 -44 18 -16', 'none', { stroke: '#FFFFFF', strokeWidth: 7, strokeLinecap: 'round', opacity: 0.8 }); for (const [u, v] of [[-24, 52], [-6, 64], [20, 56], [34, 40]]) p.ellipse(u, v, 5, 5, '#FFFFFF', { opacity: 0.8 }); });
    }
  });
  s.shine('breathes', 1290, 960, 330, 520, '#FFDC98', 0.4);
  s.sink('#14123A', 0.7);
}

/**
 * The table holds the functions themselves, so nothing is painted until somebody calls `draw` with
 * a scene.
 */
export const luggage = {
  // You run for the last train home, and you catch it.
  'train/caught': { draw: caughtTrain },

  // She punches a hole in your ticket. It's shaped like a little house.
  'train/punched': { draw: punchedTicket },

  // A white steward's jacket, with a name in the collar that has worn off.
  'train/jacket': { draw: stewardsJacket },

  // Ticket. Tissue. A peppermint.
  'train/pocket': { draw: pocket },

  // Emil has started to put his watch in the bread bin.
  'linden/watch': { draw: breadBin },

  // You see what's lying on the table, between the salt and the calendar.
  'linden/found': { draw: keyOnLetter },

  // The punch falls down. It bites a little house out of the carpet.
  'train/bitten': { draw: bittenCarpet },

  // It isn't ten past three any more. It's 23.58.
  'train/jumps': { draw: jumpingClock },
};

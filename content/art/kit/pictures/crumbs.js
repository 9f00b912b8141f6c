// Moments of "Crownless", of "Saffron & Smoke", and of a winter between two lighthouses.
import { cloth } from '../cloth.js';
import { crowd, somebody } from '../crowd.js';
import { box, dice } from '../curve.js';
import { restaurantFront } from './once.js';

/** Steam that rises from a point. */
function steam(p, [x, y], high, opacity = 0.2) {
  p.moves('waft', [x, y], 5, () => {
    for (const [k, w] of [[-70, 1], [0, 1.3], [66, 1]])
      p.stroke([[x + k, y], [x + k - 26, y - high * 0.25], [x + k + 22, y - high * 0.5], [x + k - 14, y - high * 0.76], [x + k + 10, y - high]], '#FFFFFF', 24 * w, { opacity, blur: 11 });
  });
}

/** Grains that fall from a hand. */
function grains(p, [x, y], high, wide) {
  const random = dice(9);
  for (let i = 0; i < 130; i++) { const k = random(), r = 1.5 + random() * 1.9; p.ellipse(x + (random() - 0.5) * wide * (0.25 + k), y + k * high, r, r * 1.2, '#FFFFFF', { opacity: 0.95 }); }
}

/** The burner under a pan, and its iron; the point is the middle between its flames. */
export function burner(p, [x, y]) {
  const random = dice(5);
  p.glow(x, y - 10, 480, 90, '#FF8A30', 0.6);
  for (let i = -12; i < 13; i++) {
    const u = x + i * 27, v = y + 30, h = 44 + random() * 40 + Math.abs(i) * 2, lean = i * 1.6;
    p.fill([[u - 13, v, 'c'], [u - 13 + lean, v - h * 0.45], [u + lean * 1.6, v - h, 'c'], [u + 13 + lean, v - h * 0.45], [u + 13, v, 'c']], p.linear(0, v - h, 0, v, [0, '#FFB050', 0.1], [0.4, '#FF9438', 0.9], [0.7, '#6AA8FF', 0.95], [1, '#2E5CE0', 0.9]), { blur: 2 });
  }
  p.path(`M${x - 760} ${y + 26}H${x + 760}L${x + 800} ${y + 62}H${x - 800}Z`, '#2A2432');
  p.path(`M0 ${y + 26}H1620`, 'none', { stroke: '#8A7C8C', strokeWidth: 6 });
  p.path(`M0 ${y + 62}H1620V1920H0Z`, p.linear(0, y + 62, 0, 1920, [0, '#8E93A8'], [0.08, '#5A5E74'], [1, '#26243A']));
}

/** What the painter writes with a heavy brush: [from the left, the letter]. */
const HANAS = [[346, 'M0 0V104M72 0V104M0 54H72'], [476, 'M0 104L40 0L80 104M14 70H66'], [614, 'M0 104V0L74 104V0'], [746, 'M0 104L40 0L80 104M14 70H66'], [868, 'M10 -4L2 30'], [920, 'M70 14Q52 -4 30 2Q0 10 8 34Q16 50 44 56Q76 66 70 86Q62 110 30 104Q10 100 2 88']];
const BEHIND = [[358, 'M0 0V104H38Q72 102 72 76Q72 52 38 50Q66 48 66 25Q66 2 36 0ZM0 50H38'], [488, 'M64 0H0V104H64M0 52H52'], [608, 'M0 0V104M72 0V104M0 54H72'], [740, 'M0 0V104'], [802, 'M0 104V0L74 104V0'], [938, 'M0 0V104H28Q74 98 74 52Q74 6 28 0Z']];

/** The sign between its two hooks, on the drawing of the house. */
function sign(p, letters = HANAS) {
  p.path(box(290, 350, 866, 190), '#3A1C34', { opacity: 0.5, blur: 10 });
  p.path(box(278, 330, 866, 188), p.linear(0, 330, 0, 518, [0, '#FFD98E'], [0.5, '#E0A548'], [1, '#A8682E']));
  p.path(box(294, 346, 834, 156), p.linear(0, 346, 0, 502, [0, '#2F6E72'], [1, '#173F4C']));
  for (const [tone, w, lift] of [['#0E2A36', 27, 6], ['#F6C45A', 23, 0], ['#FFF0BE', 7, -4]])
    for (const [x, d] of letters) p.path(d, 'none', { transform: `translate(${x + 34} ${372 + lift})`, stroke: tone, strokeWidth: w, strokeLinecap: 'round', strokeLinejoin: 'round' });
  for (const x of [300, 1122]) p.path(`M${x} 300V336`, 'none', { stroke: '#F0C25C', strokeWidth: 10, strokeLinecap: 'round' });
}

/** Where the guests eat: lamps over white tables, and it's empty but for one. */
function diningRoom(p) {
  p.path('M0 0H1620V1920H0Z', p.linear(0, 0, 0, 1000, [0, '#7A3E42'], [0.62, '#D88A5A'], [0.63, '#6A3038'], [1, '#3E1A2E']));
  for (const x of [150, 1130]) {
    p.path(box(x, 190, 330, 420), '#E3B062'); p.path(box(x + 20, 210, 290, 380), p.linear(0, 210, 0, 590, [0, '#2E3F7A'], [1, '#C87E7A']));
    p.path(`M${x + 165} 210V590M${x + 20} 400H${x + 310}`, 'none', { stroke: '#E3B062', strokeWidth: 14 });
  }
  for (const [x, y] of [[470, 210], [1000, 150], [1330, 260]]) {
    p.path(`M${x} 0V${y - 70}`, 'none', { stroke: '#3E1E30', strokeWidth: 8 });
    p.fill([[x - 84, y, 'c'], [x - 36, y - 78], [x + 36, y - 78], [x + 84, y, 'c']], '#B8443F'); p.glow(x, y + 30, 330, 290, '#FFE6A0', 0.75);
  }
  for (const [x, y] of [[330, 800], [1340, 790]]) {
    p.ellipse(x, y, 220, 40, '#FFF4E4'); p.fill([[x - 220, y, 'c'], [x + 220, y, 'c'], [x + 206, y + 300, 'c'], [x - 206, y + 300, 'c']], '#D8C0BC');
    p.path(`M${x} ${y - 10}V${y - 70}M${x - 22} ${y - 120}Q${x - 22} ${y - 70} ${x} ${y - 70}Q${x + 22} ${y - 70} ${x + 22} ${y - 120}Z`, '#F4FCFF', { stroke: '#FFFFFF', strokeWidth: 6, opacity: 0.7 });
  }
}

/** The doors at the far end of the throne hall, wide open, and the morning behind them; boys come in with baskets. */
function openDoors(p) {
  p.path('M0 0H1620V1920H0Z', p.linear(0, 0, 0, 1500, [0, '#3A2A70'], [0.6, '#6A4A92'], [1, '#2E1E54']));
  for (const x of [60, 330, 1170, 1440]) p.path(box(x, 0, 120, 1300), p.linear(x, 0, x + 120, 0, [0, '#8A6AB0'], [0.4, '#6A4C9A'], [1, '#3A2868']));
  // The same banners hang here as beside the throne.
  for (const x of [215, 1285]) {
    p.path(`M${x} 90H${x + 120}V760L${x + 60} 820L${x} 760Z`, p.linear(0, 90, 0, 820, [0, '#7E2048'], [0.5, '#B03458'], [1, '#8A2850']));
    p.path(`M${x + 9} 100V755L${x + 60} 806L${x + 111} 755V100`, 'none', { stroke: '#E0A958', strokeWidth: 7 });
    p.path(`M${x + 32} 420L${x + 26} 372L${x + 45} 392L${x + 60} 366L${x + 75} 392L${x + 94} 372L${x + 88} 420Z`, '#F0C878');
  }
  // Outside it's noon: roofs, and trees along the way.
  p.path('M452 1200V520C452 310 620 150 810 66C1000 150 1168 310 1168 520V1200Z', '#B98444');
  p.path('M484 1200V524C484 334 640 186 810 106C980 186 1136 334 1136 524V1200Z', p.linear(0, 150, 0, 1200, [0, '#8FC0EC'], [0.6, '#D8ECF6'], [1, '#FFE9C0']));
  p.path('M484 1010V850H540V800L580 760L620 800V870H700V820L735 785L770 820V880H880V800L915 765L950 800V860H1020V790L1060 750L1100 790V850H1136V1010Z', '#A79CC8');
  for (const [x, y, r] of [[520, 1010, 74], [618, 1050, 58], [1002, 1050, 58], [1100, 1010, 74]]) p.ellipse(x, y, r, r * 1.25, '#6FA276');
  p.path('M484 1080H1136V1200H484Z', '#E8C890');
  // Both its wings stand open.
  for (const m of [-1, 1]) {
    const x = u => 810 + m * u, wing = (a, b, top, low) => `M${x(a)} ${top(a)}L${x(b)} ${top(b)}V${low(b)}L${x(a)} ${low(a)}Z`;
    const top = u => 510 - (u - 326) * 0.5, low = u => 1200 + (u - 326) * 0.5;
    p.path(wing(326, 500, top, low), p.linear(x(326), 0, x(500), 0, [0, '#5A2E2A'], [1, '#9A5A3C']));
    for (const [a, b] of [[0.06, 0.3], [0.36, 0.62], [0.68, 0.94]]) {
      p.path(wing(350, 476, u => top(u) + (low(u) - top(u)) * a, u => top(u) + (low(u) - top(u)) * b), 'none', { stroke: '#E0A958', strokeWidth: 6 });
    }
  }
  p.glow(810, 700, 520, 620, '#FFF2CC', 0.35);
  p.fill([[650, 1180, 'c'], [970, 1180, 'c'], [1330, 1920, 'c'], [290, 1920, 'c']], p.linear(0, 1180, 0, 1920, [0, '#D8485C'], [1, '#7A1F3C']));
  p.lit([0.78, 0.64, 0.84], () => crowd(p, [{ y: 1290, size: 0.42, groups: [[40, 480, 5], [1180, 1590, 5]] }], { seed: 23, of: 'court' }));
  const boys = [[590, 1215, 0.44], [1120, 1215, 0.44], [500, 1300, 0.56], [1215, 1300, 0.56], [385, 1420, 0.7], [1310, 1420, 0.7]];
  p.lit([1, 0.9, 0.84], () => boys.forEach(([x, y, size], i) => {
    somebody(p, [x, y], size, ['waits-boy', 'tea-boy'][i % 2], { flip: x < 810 });
    const b = [x, y - 400 * size], w = 190 * size;
    for (const [u, v] of [[-0.5, -0.12], [0, -0.24], [0.5, -0.12]]) p.ellipse(b[0] + u * w, b[1] + v * w, w * 0.36, w * 0.26, '#E8A852');
    cloth(p, { base: '#C8924E', dark: '#7E4E2C', light: '#F0C684' }, [[b[0] - w, b[1], 'c'], [b[0] + w, b[1], 'c'], [b[0] + w * 0.8, b[1] + w * 0.86, 'c'], [b[0] - w * 0.8, b[1] + w * 0.86, 'c']], { from: [b[0] - w, b[1]], to: [b[0] + w, b[1] + w], rim: false });
  }));
}

export const crumbs = {
  // Four hands, one plate.
  'tape/plate': { light: [1, 0.93, 0.88], draw(s) {
    s.place('kitchen/kitchen.svg', { zoom: 2, at: [810, 1100], blur: 9, dark: 0.45 });
    s.painted('tape/plate');
    s.sink('#1A1024', 0.7);
  } },

  // It falls exactly in the middle, where the tape used to run.
  'tape/honey': { light: [1, 0.92, 0.86], draw(s) {
    s.place('kitchen/kitchen.svg', { zoom: 2, at: [810, 760], blur: 10, dark: 0.3 });
    s.painted('tape/honey', () => { steam(s.p, [600, 1000], 420, 0.13); steam(s.p, [1030, 1000], 380, 0.1); });
    s.sink('#1A1024', 0.6);
  } },

  // He waits until you've turned round. You can hear it.
  'tape/salt': { light: [1, 0.92, 0.86], draw(s) {
    s.place('kitchen/kitchen.svg', { zoom: 1.5, at: [810, 800], blur: 5 });
    s.painted('tape/salt', () => { grains(s.p, [680, 970], 130, 90); burner(s.p, [740, 1290]); });
    s.shine('flickers', 740, 1290, 460, 170, '#FFB060', 0.35);
    s.sink('#1A1024', 0.6);
  } },

  // She doesn't write.
  'tape/critic': { light: [1, 0.92, 0.88], draw(s) {
    s.ground(() => s.p.group({ blur: 5 }, () => diningRoom(s.p)));
    s.painted('tape/critic');
    s.sink('#2A1020', 0.5);
  } },

  // The painter had had enough.
  'tape/sign': { light: [1, 0.97, 0.94], draw(s) {
    s.ground(() => s.p.group({ transform: 'translate(-22 0) scale(1.17)' }, () => { restaurantFront(s.p); sign(s.p); }));
    s.painted('tape/sign');
    s.sink('#2A1A30', 0.5);
  } },

  // The same house afterwards, for who speaks before it.
  'tape/front': { draw: s => s.ground(() => s.p.group({ transform: 'translate(-22 0) scale(1.17)' }, () => { restaurantFront(s.p); sign(s.p); })) },

  // People think it's the address.
  'tape/behind': { draw: s => s.ground(() => {
    s.p.group({ transform: 'translate(-22 0) scale(1.17)' }, () => { restaurantFront(s.p); sign(s.p, BEHIND); });
    crowd(s.p, [{ y: 1330, size: 0.5, groups: [[250, 1130, 8]] }], { seed: 8, of: 'waits', turn: () => false });
  }) },

  // Then comes the rest.
  'sewing/hand': { light: [0.96, 0.9, 0.96], draw(s) {
    s.ground(() => s.p.path('M0 0H1620V1920H0Z', '#140C28'));
    s.painted('sewing/hand');
    s.sink();
  } },

  // Four stitches.
  'sewing/hem': { light: [0.98, 0.92, 0.96], draw(s) {
    s.ground(() => s.p.path('M0 0H1620V1920H0Z', '#1E1630'));
    s.painted('sewing/hem');
    s.sink();
  } },

  // She takes hold of nothing, very carefully, and puts it on her head.
  'sewing/nothing': { light: [1, 0.9, 0.9], draw(s) {
    s.place('sewing/curtain.svg', { zoom: 2.3, at: [1135, 900], blur: 5 });
    s.shine('breathes', 810, 420, 420, 300, '#FFE0A0', 0.35);
    s.painted('sewing/nothing');
    s.sink();
  } },

  // It goes round, and round, and then it's finished, and the Duke isn't.
  'sewing/measure': { light: [1, 0.95, 0.92], draw(s) {
    s.place('sewing/day.svg', { zoom: 1.35, at: [760, 700], blur: 4 });
    s.painted('sewing/measure');
    s.sink('#2A1830', 0.6);
  } },

  // All the way down the red carpet. It takes two hundred yards.
  'sewing/walk': { light: [0.96, 0.86, 0.94], draw(s) {
    s.place('court/vote.svg', { zoom: 1.35, at: [816, 1050] });
    s.p.ellipse(816, 1302, 190, 20, '#2A0E26', { opacity: 0.55, blur: 10 });
    s.painted('sewing/walk');
    s.sink();
  } },

  // "Or did you want the tin?"
  'sewing/tray': { light: [1, 0.93, 0.92], draw(s) {
    s.ground(() => s.p.group({ blur: 2.5 }, () => openDoors(s.p)));
    s.painted('sewing/tray');
    s.sink();
  } },

  // "I'd the burnt bit off the toast."
  'sewing/girl': { light: [1, 0.92, 0.9], draw(s) {
    s.place('court/people.svg', { zoom: 1.6, at: [1080, 900], blur: 5, dark: 0.15 });
    s.painted('sewing/girl');
    s.sink();
  } },

  // She eats it round the outside first.
  'sewing/thumb': { light: [1, 0.92, 0.9], draw(s) {
    s.place('court/people.svg', { zoom: 1.6, at: [1080, 900], blur: 5, dark: 0.15 });
    s.painted('sewing/thumb');
    s.sink();
  } },

  // It weighs exactly as much as you'd thought.
  'sewing/crown': { light: [1, 0.92, 0.92], draw(s) {
    s.place('court/people.svg', { zoom: 1.5, at: [810, 860], blur: 6, dark: 0.2 });
    s.shine('breathes', 810, 1000, 560, 420, '#FFC870', 0.3);
    s.painted('sewing/crown');
    s.sink();
  } },

  // There's no question mark in a lamp.
  'norrey/anna': { light: [0.98, 0.9, 0.9], draw(s) {
    s.place('norrey/room.svg', { zoom: 1.9, at: [470, 880], blur: 6, dark: 0.45 });
    s.painted('norrey/anna');
    s.shine('breathes', 430, 1150, 330, 360, '#FFE6A8', 0.85);
    s.shine('breathes', 600, 1000, 760, 700, '#FFB868', 0.22);
    s.sink('#140C20', 0.75);
  } },

  // You put yours into it. It fits.
  'norrey/hole': { light: [0.96, 0.84, 0.84], draw(s) {
    s.ground(() => { s.p.path('M0 0H1620V1920H0Z', '#1C1226'); s.p.glow(980, 760, 420, 420, '#E0803C', 0.35); });
    s.painted('norrey/hole');
    s.sink('#140C20', 0.8);
  } },

  // It wants salt.
  'norrey/bowls': { light: [1, 0.93, 0.88], draw(s) {
    s.place('lighthouse/lantern.svg', { zoom: 1.35, at: [860, 760], blur: 6, dark: 0.15 });
    s.painted('norrey/bowls', () => { steam(s.p, [690, 640], 210, 0.14); steam(s.p, [1200, 1060], 240, 0.16); });
    s.sink('#140C28', 0.7);
  } },
};

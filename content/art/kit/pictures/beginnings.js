/*
 * Builds the backgrounds of five pictures and sets a painted subject into each. An entry of the
 * exported table holds its `light` and a `draw(s)` that works from back to front: the place first,
 * then what shines or stands in it, then `s.painted` with the entry's own key, and `s.sink` at the
 * end. The helpers before the table mostly take the drawing surface `p` and lay shapes over one
 * another in coordinates of a 1620 by 1920 canvas, so their order of calls is the depth. Where
 * things are scattered, a generator made from a fixed seed places them.
 */
import { cloth } from '../cloth.js';
import { dice } from '../curve.js';
import { bench } from './near.js';

/** The court, which has come to vote: heads and shoulders from one side to the other. */
function courtiers(p, y, tone, seed, size) {
  const random = dice(seed);
  // The step grows with the figures, so larger ones stand further apart: size 0.9 gives steps of
  // 106.2 and 17 figures, size 1.3 gives 153.4 and 12. The row starts and ends near the canvas
  // edges so that no side stays bare.
  for (let x = -40; x < 1680; x += 118 * size) {
    // Each figure sits up to 30 above or below the row and is 0.9 to 1.15 times `size`. `kind`
    // runs from 0 to 4 and picks one of the outlines below; a sixth outline needs a larger factor
    // here.
    const v = y + random() * 60 - 30, s = size * (0.9 + random() * 0.25), kind = Math.floor(random() * 5);
    p.group({ transform: `translate(${(x + random() * 30).toFixed(0)} ${v.toFixed(0)}) scale(${s.toFixed(2)})` }, () => {
      p.fill([[-92, 420, 'c'], [-88, 130], [-40, 84], [-16, 70], [16, 70], [40, 84], [88, 130], [92, 420, 'c']], tone);
      p.ellipse(0, 20, 38, 50, tone);
      if (kind === 0) p.fill([[-44, 10], [-54, -60], [-20, -120], [24, -116], [54, -60], [44, 10]], tone);
      if (kind === 1) { p.fill([[-70, -14], [-30, -34], [30, -34], [70, -14], [0, -4]], tone); p.stroke([[20, -30], [50, -90], [100, -100]], tone, 15); }
      if (kind === 2) p.fill([[-36, -8, 'c'], [-40, -60, 'c'], [-16, -36, 'c'], [0, -72, 'c'], [16, -36, 'c'], [40, -60, 'c'], [36, -8, 'c']], tone);
      if (kind === 3) for (const [a, b] of [[-44, 10], [44, 10], [-36, -22], [36, -22], [0, -44]]) p.ellipse(a, b, 26, 26, tone);
      if (kind === 4) p.fill([[60, 120, 'c'], [20, 40], [70, -10], [130, 40]], tone);
    });
  }
}

/** Wallpaper that the bulbs of a mirror shine on, from the left. */
export function wallpaper(p) {
  p.path('M0 0H1620V1920H0Z', p.linear(0, 300, 1620, 1100, [0, '#964866'], [0.45, '#6E3054'], [1, '#35183C']));
  for (let r = 0; r < 7; r++) for (let c = 0; c < 6; c++) {
    // Odd rows shift by 174, half the column step of 348, so their ovals hang between those of the
    // rows above and below: row 0 begins at -60, row 1 at 114.
    const x = c * 348 + r % 2 * 174 - 60, y = r * 302 + 70;
    p.ellipse(x, y, 43, 81, '#B04E6E', { opacity: 0.34 });
    p.ellipse(x, y + 111, 11, 11, '#D98D6A', { opacity: 0.4 });
  }
}

/** Leaves of glass that fall past us. */
function leaves(p, count, seed, size, faces = []) {
  const random = dice(seed), tones = ['#FFFFFF', '#C8F4FF', '#FFD0EC', '#D8CCFF', '#FFF0C4'];
  for (let i = 0; i < count; i++) {
    // All four values are drawn before the test below, so a leaf that is left out doesn't move the
    // ones after it. The angle stays between 60 and 120 degrees, which turns the shapes, drawn
    // lying along x, nearly upright.
    const x = 200 + random() * 1220, y = random() * 1380, s = size * (0.5 + random()), a = 60 + random() * 60;
    // A leaf whose centre is within 230 of a face is dropped and not replaced, so fewer than
    // `count` may appear. Without `faces` none is dropped.
    if (faces.some(([fx, fy]) => Math.hypot(x - fx, y - fy) < 230)) continue;
    p.group({ transform: `translate(${x.toFixed(0)} ${y.toFixed(0)}) rotate(${a.toFixed(0)}) scale(${s.toFixed(2)})` }, () => {
      p.path('M-130 0L-50 -5V5Z', '#FFFFFF', { opacity: 0.4 });
      p.path('M-50 0L-6 -20L50 0L-6 20Z', tones[i % 5], { opacity: 0.85 });
      p.path('M-50 0L-6 20L50 0Z', '#8A8AD0', { opacity: 0.4 });
    });
  }
}

/** A seat by the window of a night train, with a lamp on the table. */
function nightTrain(p) {
  const wood = { base: '#7A4A3C', dark: '#3A1E2C', light: '#B87C54' }, plush = { base: '#5E3A8C', dark: '#2E1C54', light: '#8C66BC' }, curtain = { base: '#2F6A78', dark: '#173A50', light: '#5C9CA2' }, random = dice(8);
  p.path('M0 0H1620V1920H0Z', p.linear(0, 0, 0, 1200, [0, wood.light], [0.3, wood.base], [1, wood.dark]));
  p.path('M560 110H1500Q1540 110 1540 150V900H520V150Q520 110 560 110Z', '#D9A95E');
  p.path('M580 140H1480Q1510 140 1510 170V880H550V170Q550 140 580 140Z', p.linear(0, 140, 0, 880, [0, '#10183E'], [0.65, '#33408A'], [1, '#7A68B0']));
  // The ranges keep the stars inside the glass, x 570 to 1490 of 550 to 1510, and above the hills,
  // which are drawn next. The plus sign turns the string from `toFixed` back into a number.
  for (let i = 0; i < 50; i++) p.ellipse(570 + random() * 920, 160 + random() * 420, 1.5 + random() * 2.5, 1.5 + random() * 2.5, '#E6E9FF', { opacity: +(0.4 + random() * 0.6).toFixed(2) });
  // Both ranges of hills end at 550, 1510 and 880, the edges of the glass, so they don't spill
  // over the frame.
  p.fill([[550, 700], [720, 640], [900, 690], [1100, 620], [1300, 680], [1510, 630, 'c'], [1510, 880, 'c'], [550, 880, 'c']], '#232C66');
  p.fill([[550, 790], [760, 740], [1000, 790], [1240, 730], [1510, 780, 'c'], [1510, 880, 'c'], [550, 880, 'c']], '#161A48');
  cloth(p, curtain, [[1330, 90, 'c'], [1620, 90, 'c'], [1620, 960, 'c'], [1400, 960, 'c'], [1430, 640], [1350, 380]], { from: [1330, 100], to: [1600, 900], rim: false, folds: [[[1400, 100], [1430, 400], [1480, 900]], [[1480, 100], [1500, 480], [1540, 900]], [[1560, 100], [1570, 480], [1590, 900]]] });
  cloth(p, plush, [[-20, 360, 'c'], [300, 330], [460, 380], [500, 560], [500, 1920, 'c'], [-20, 1920, 'c']], { from: [0, 340], to: [500, 1300], rim: false });
  cloth(p, plush, [[-20, 1350, 'c'], [640, 1350], [740, 1380], [752, 1470], [730, 1560, 'c'], [730, 1920, 'c'], [-20, 1920, 'c']], { from: [0, 1340], to: [740, 1800], rim: false });
  p.path('M980 1010H1620V1060H980Z', wood.light);
  // Starts 4 above the lower edge of the table top, so no gap shows between the two.
  p.path('M980 1056H1620V1920H980Z', wood.dark);
}

/** The lamp on that table. */
function tableLamp(p, [x, y]) {
  p.path(`M${x - 10} ${y}V${y - 130}H${x + 10}V${y}ZM${x - 60} ${y}Q${x} ${y - 34} ${x + 60} ${y}Z`, '#D9A95E');
  p.path(`M${x - 100} ${y - 120}L${x - 54} ${y - 270}H${x + 54}L${x + 100} ${y - 120}Q${x} ${y - 96} ${x - 100} ${y - 120}Z`, p.linear(0, y - 270, 0, y - 110, [0, '#FFC46E'], [0.6, '#FFE9B4'], [1, '#FFF8E0']));
}

/** The back of her sofa, which has been pushed aside. */
function sofa(p) {
  const velvet = { base: '#2A7056', dark: '#123F33', light: '#66B48E' };
  cloth(p, velvet, [[940, 1920, 'c'], [930, 1400], [960, 1260], [1060, 1200], [1240, 1180], [1440, 1160], [1700, 1180, 'c'], [1700, 1920, 'c']], { from: [940, 1160], to: [1500, 1700], rim: false, folds: [[[1090, 1230], [1060, 1400], [1080, 1700]], [[1300, 1210], [1310, 1400], [1290, 1700]], [[1500, 1200], [1520, 1400], [1500, 1700]]] });
  // A lighter line that follows the upper edge of the outline above; if those points move, these
  // must move too.
  p.brush([[940, 1390], [966, 1264], [1060, 1206], [1240, 1184], [1440, 1164], [1640, 1176]], velvet.light, 16, undefined, { opacity: 0.8 });
}

export const beginnings = {
  // Four minutes are exactly as long as the slow one.
  'cello/cello': { light: [0.96, 0.88, 0.92], draw(s) {
    s.place('rehearsal/room.svg', { zoom: 2, at: [800, 480], blur: 5 });
    s.group(undefined, () => bench(s.p, [360, 1650]));
    s.painted('cello/cello');
    s.sink();
  } },

  // Then she puts her neck over your arm and goes to sleep.
  'goose/goose': { light: [1, 0.92, 0.9], draw(s) {
    // The lamp's foot is at 1016, just below the table's upper edge at 1010, so it stands on the
    // board. One group blurs train and lamp together.
    s.ground(() => s.p.group({ blur: 3 }, () => { nightTrain(s.p); tableLamp(s.p, [1200, 1016]); }));
    // The centre at 830 lies within the lampshade, which spans about 746 to 896 for a foot at
    // 1016. Whoever moves the lamp must move this as well.
    s.shine('breathes', 1200, 830, 520, 480, '#FFCB80', 0.6);
    s.painted('goose/goose');
    s.sink();
  } },

  // You put your arm in as far as the elbow.
  'urn/urn': { light: [0.98, 0.9, 1], draw(s) {
    s.place('court/throne.svg', { zoom: 1.35, at: [810, 560], dark: 0.1 });
    // The paler, smaller row comes first and the darker, larger one covers its lower part. The
    // front figures reach down to at least 1261, so the block from 1100 in their tone joins them
    // without a gap.
    s.p.group({ 'data-place': '' }, () => { courtiers(s.p, 660, '#54428C', 4, 0.9); courtiers(s.p, 800, '#3A2C6A', 9, 1.3); s.p.path('M0 1100H1620V1920H0Z', '#3A2C6A'); });
    s.painted('urn/urn');
    s.sink();
  } },

  // It went in up to the second joint.
  'wall/wall': { light: [1, 0.88, 0.84], draw(s) {
    const { p } = s;
    s.ground(() => {
      wallpaper(p);
      // Her shadow lies on it.
      p.group({ transform: 'translate(77 78) scale(0.82)' }, () => p.fill([[700, 2700, 'c'], [760, 1200], [940, 980], [900, 800], [760, 600], [800, 300], [960, 190], [1110, 250], [1160, 420], [1150, 560], [1190, 620], [1150, 760], [1080, 820], [1100, 960], [1260, 1140], [1300, 2700, 'c']], '#1E0E2C', { opacity: 0.4, blur: 26 }));
    });
    s.shine('breathes', 300, 300, 800, 800, '#FFC98A', 0.5);
    // Comes after the wall and its shine but before the painted subject, which therefore stands in
    // front of the sofa.
    s.group(undefined, () => sofa(p));
    s.painted('wall/wall');
    s.sink('#1A0E24');
  } },

  // We ring, all of us.
  'hail/hail': { light: [0.98, 0.98, 1], draw(s) {
    s.place('orchard/day.svg', { zoom: 1.3, at: [810, 700], blur: 5, dark: 0.34 });
    // Small leaves go behind the painted subject, larger ones in front of it further down, which
    // gives the fall its depth.
    s.p.group({}, () => leaves(s.p, 50, 5, 0.7));
    s.painted('hail/hail');
    // Only this front layer could cover a face, so only it gets the two points to keep clear.
    s.p.group({}, () => leaves(s.p, 24, 8, 1.3, [[1010, 440], [800, 800]]));
    s.sink('#2A3A5C', 0.6);
  } },
};

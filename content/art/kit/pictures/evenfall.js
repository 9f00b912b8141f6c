import { cloth } from '../cloth.js';
import { star } from '../curve.js';
import { soup } from '../things.js';
import { compartment } from './near.js';

/** A place in the dining car on the left of the aisle: so far out of its middle, and below the eye, where the floor is at 864; `near` is 1 for the row next to us, and less for those behind it. */
const inCar = (near, out, down) => [810 - out * near, 745 + down * near];

/** A chair that faces us, behind its table. */
function diningChair(p, near, out) {
  const at = (x, y) => inCar(near, out + x, y), c = (x, y) => [...at(x, y), 'c'], velvet = { base: '#7A3A6E', dark: '#3A1C4A', light: '#B46A98' }, wood = { base: '#8A5234', dark: '#4A2A2A', light: '#D29A62' };
  for (const side of [-1, 1]) p.fill([c(side * 92, 560), c(side * 74, 560), c(side * 78, 850), c(side * 92, 850)], wood.dark);
  cloth(p, wood, [c(104, 600), at(112, 240), at(84, 176), at(0, 160), at(-84, 176), at(-112, 240), c(-104, 600)], { from: at(112, 160), to: at(-112, 600), rim: false });
  const seat = [c(84, 590), at(88, 250), at(62, 204), at(0, 190), at(-62, 204), at(-88, 250), c(-84, 590)];
  cloth(p, velvet, seat, { from: at(88, 190), to: at(-88, 590), rim: false });
  for (const [x, y] of [[-40, 270], [40, 270], [0, 330], [-40, 390], [40, 390]]) p.ellipse(...at(x, y), 6 * near, 5 * near, velvet.dark);
}

/** A table of the dining car under its linen, on one leg with a foot of iron. */
function diningTable(p, near) {
  const at = (out, down, far = 1) => inCar(near * far, out, down), c = (...place) => [...at(...place), 'c'], linen = { base: '#F3E4DC', dark: '#9C7C9C', light: '#FFFBF0' };
  p.ellipse(...at(560, 812, 0.96), 330 * near, 40 * near, '#12081E', { opacity: 0.55, blur: 10 });
  const iron = p.linear(at(610, 0)[0], 0, at(500, 0)[0], 0, [0, '#B98450'], [0.4, '#7A4C3A'], [1, '#2E1A2A']);
  p.fill([c(584, 560), c(536, 560), at(542, 790), c(440, 824), c(430, 846), c(690, 846), c(680, 824), at(578, 790)], iron);
  const side = [c(270, 430), c(270, 430, 0.8), c(270, 560, 0.8), c(270, 580)];
  cloth(p, linen, side, { fill: linen.dark, rim: false });
  const front = [c(850, 430), c(270, 430), c(270, 580), ...[350, 430, 510, 590, 670, 750].map((out, i) => at(out, i % 2 ? 588 : 566)), c(850, 580)];
  cloth(p, linen, front, { fill: p.linear(0, at(0, 430)[1], 0, at(0, 580)[1], [0, '#E2CBCB'], [1, '#A5849F']), rim: false, folds: [340, 430, 520, 610, 700].map(out => [at(out, 450), at(out + 6, 510), at(out, 570)]), width: 9 });
  p.fill([c(850, 430), c(270, 430), c(270, 430, 0.8), c(850, 430, 0.8)], p.linear(...at(270, 430), ...at(640, 400), [0, linen.base], [1, linen.light]));
  p.stroke([at(850, 430), at(270, 430), at(270, 430, 0.8)], '#FFFFFF', 4 * near, { opacity: 0.8 });
}

/** A little brass lamp with a pleated shade. */
export function tableLamp(p, [x, y]) {
  p.glow(x, y - 130, 250, 230, '#FFC978', 0.6);
  p.group({ transform: `translate(${x} ${y})` }, () => {
    p.ellipse(4, 2, 44, 10, '#6E4A5C', { opacity: 0.5 });
    p.fill([[-34, 0], [-12, -14], [-6, -40], [-7, -96, 'c'], [7, -96, 'c'], [6, -40], [12, -14], [34, 0], [0, 8]], p.linear(-30, 0, 30, 0, [0, '#F7D68A'], [1, '#8A5630']));
    p.fill([[-38, -184, 'c'], [38, -184, 'c'], [66, -92, 'c'], [0, -80], [-66, -92, 'c']], p.linear(0, -184, 0, -86, [0, '#F4A46A'], [1, '#FFF0BC']));
    for (const k of [-2, -1, 0, 1, 2]) p.stroke([[k * 14, -182], [k * 25, -88 + Math.abs(k) * -2]], '#E58C5C', 3, { opacity: 0.5 });
    p.stroke([[-66, -92], [0, -80], [66, -92]], '#FFF8DC', 5);
  });
}

/** What lies on a table for two, and a star cut out of paper. */
function laid(p, y) {
  for (const [x, v] of [[560, y + 120], [1130, y + 150]]) { p.ellipse(x, v + 8, 130, 34, '#6A4450', { opacity: 0.5, blur: 8 }); p.ellipse(x, v, 126, 32, '#FFF4E4'); p.ellipse(x, v, 88, 21, '#E6CDBC'); }
  p.fill(star([820, y + 170], 60, 0.42), '#FFFDF2');
}

/** Two sit on the floor of a dark kitchen. */
const byTheOven = people => ({ light: [1, 0.94, 0.92], draw(s) {
  s.place('kitchen/kitchen.svg', { zoom: 1.2, at: [810, 800], blur: 6, dark: 0.72 });
  s.painted(people);
  s.shine('breathes', 810, 1000, 700, 620, '#FF9A48', 0.28);
  s.sink('#1E0E1C', 0.6);
} });

export const evenfall = {
  // You lean over the tape and don't touch the spoon.
  'tape/taste': { light: [1, 0.94, 0.88], draw(s) {
    s.place('tape/tape.svg', { zoom: 1.25, at: [810, 800], blur: 4 });
    s.painted('tape/taste');
    s.sink('#2A1420', 0.6);
  } },

  // So you light the candle.
  'tape/candle': { light: [1, 0.92, 0.88], draw(s) {
    s.place('kitchen/kitchen.svg', { zoom: 1.35, at: [760, 760], blur: 6, dark: 0.5 });
    s.painted('tape/candle', () => laid(s.p, 1275));
    s.shine('flickers', 770, 1060, 420, 420, '#FFC878', 0.45);
    s.sink('#1E0E1C', 0.6);
  } },

  // There are two of you left, and one pan.
  'tape/night': byTheOven('tape/night'),
  'tape/jar': byTheOven('tape/jar'),

  // He wets his thumb. He takes the corner of page ten.
  'stage/page': { light: [1, 0.95, 0.94], draw(s) {
    s.place('stage/stage.svg', { zoom: 1.4, at: [700, 620], blur: 7, dark: 0.3 });
    s.shine('breathes', 810, 620, 700, 800, '#FFE6B4', 0.3);
    s.painted('stage/page');
    s.sink();
  } },

  // There's white linen, and a little lamp for every table, and nobody who cooks.
  'train/dining': { draw(s) {
    const { p } = s;
    s.place('train/hull.svg', {}, () => {
      // On a hook by the kitchen hangs a white jacket.
      p.fill([[716, 716, 'c'], [736, 706], [756, 716, 'c'], [764, 760, 'c'], [754, 762, 'c'], [753, 784, 'c'], [719, 784, 'c'], [718, 762, 'c'], [708, 760, 'c']], '#F4E6DC');
      p.stroke([[736, 712], [736, 782]], '#A98A98', 3);
      for (const side of ['translate(0 0)', 'translate(1620 0) scale(-1 1)']) p.group({ transform: side }, () => {
        for (const near of [0.22, 0.28, 0.36, 0.47, 0.62, 0.83]) {
          for (const out of [690, 420]) diningChair(p, near * 0.76, out / 0.9);
          diningTable(p, near);
          p.group({ transform: `translate(${810 - 560 * near * 0.9} ${745 + 430 * near * 0.9}) scale(${near * 0.9})` }, () => tableLamp(p, [0, 0]));
          for (const out of [380, 690]) p.group({ transform: `translate(${810 - out * near * 0.94} ${745 + 430 * near * 0.94}) scale(${near})` }, () => soup(p, [0, 0], 0.4));
        }
      });
      p.body.push('<use href="../train/light.svg"/>');
    });
  } },

  // You used to hold on to his, when it was your laces.
  'linden/scarf': { light: [0.92, 0.9, 1], draw(s) {
    s.place('linden/platform.svg', { zoom: 1.1, at: [790, 900], blur: 3 });
    s.p.ellipse(850, 1362, 420, 40, '#4A4E86', { opacity: 0.5, blur: 18 });
    s.painted('linden/scarf');
    s.sink();
  } },

  // They take the repeat.
  'linden/waltz': { light: [0.9, 0.88, 1], draw(s) {
    s.place('linden/platform.svg', { zoom: 1.25, at: [760, 800], blur: 4 });
    s.painted('linden/waltz');
    s.sink();
  } },

  // There's one seat, and one window.
  'linden/berth': { light: [0.9, 0.82, 0.96], draw(s) {
    s.ground(() => compartment(s.p));
    s.painted('linden/berth');
    s.sink('#140C28', 0.95);
  } },

  // It took till four, and he didn't lose the thread once.
  'linden/soup': { light: [1, 0.92, 0.86], draw(s) {
    s.place('linden/kitchen.svg', { zoom: 1.45, at: [810, 560], blur: 5 });
    s.painted('linden/soup');
    s.sink('#2A1830', 0.5);
  } },
};

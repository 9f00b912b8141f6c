import { cloth } from '../cloth.js';
import { wardrobes } from '../heroine/side.js';
import { people } from '../people/index.js';
import { soup } from '../things.js';
import { clothes } from './clothes.js';
import { compartment, ledge } from './near.js';

const { emil, hana } = people;

function glass(p, [x, y]) {
  p.group({ transform: `translate(${x} ${y})` }, () => {
    p.path('M-36 -64L-30 58Q0 68 30 58L36 -64Z', '#DDEBFF', { opacity: 0.4 });
    p.path('M-34 -20L-30 56Q0 66 30 56L34 -20Q0 -12 -34 -20Z', '#9CC6EE', { opacity: 0.7 });
    p.ellipse(0, -64, 36, 8, 'none', { stroke: '#F4F9FF', strokeWidth: 4 });
    p.stroke([[-24, -46], [-20, 0], [-18, 40]], '#FFFFFF', 6, { opacity: 0.7 });
  });
}

export const evenfall = {
  // They take the repeat.
  'linden/waltz': { light: [0.9, 0.88, 1], draw(s) {
    s.place('linden/platform.svg', { zoom: 1.25, at: [760, 800], blur: 4 });
    s.held('linden/waltz', { him: { who: emil, wears: clothes.emil, closed: true, glad: true }, her: { who: hana, wears: clothes.hana, closed: true, glad: true } });
    s.sink();
  } },

  // There's one seat, and one window.
  'linden/berth': { light: [0.9, 0.82, 0.96], draw(s) {
    s.ground(() => compartment(s.p));
    // There's nothing in the glass but water.
    const [her] = s.held('linden/berth', { her: { wears: wardrobes.evenfall }, hana: { who: hana, wears: { ...clothes.hana, collar: 'shirt', trim: { base: '#F2ECF2', dark: '#A99BB8', light: '#FFFFFF' } } } }, () => {
      ledge(s.p, 1160);
      s.p.group({ transform: 'translate(1126 1130) scale(1.5)' }, () => glass(s.p, [0, 0]));
    });
    her.hand('right');
    s.sink('#140C28', 0.95);
  } },

  // It took till four, and he didn't lose the thread once.
  'linden/soup': { light: [1, 0.92, 0.86], draw(s) {
    const { p } = s;
    s.place('linden/kitchen.svg', { zoom: 1.45, at: [810, 560], blur: 5 });
    // He tells her about it, and she listens with her chin in her hand.
    s.held('linden/soup', { emil: { who: emil, wears: clothes.emil, glad: true }, hana: { who: hana, wears: clothes.hana, glad: true } }, () => {
      const linen = { base: '#D8C8C6', dark: '#74607E', light: '#F6EADF' };
      cloth(p, linen, [[150, 1100, 'c'], [1470, 1100, 'c'], [1530, 1290, 'c'], [1500, 1500], [1530, 1960, 'c'], [90, 1960, 'c'], [120, 1500], [90, 1290, 'c']], { from: [150, 1080], to: [1300, 1900], rim: false, folds: [[[330, 1320], [316, 1480], [330, 1700]], [[640, 1320], [650, 1480], [636, 1700]], [[960, 1320], [950, 1480], [964, 1700]], [[1260, 1320], [1276, 1480], [1260, 1700]]] });
      p.fill([[190, 1066, 'c'], [1430, 1066, 'c'], [1530, 1290, 'c'], [90, 1290, 'c']], p.linear(0, 1066, 0, 1290, [0, linen.base], [1, linen.light]));
      for (const [y, width] of [[1308, 9], [1326, 4]]) p.stroke([[94, y], [1526, y]], '#4E6FA8', width, { opacity: 0.7 });
      for (const x of [700, 1080]) p.ellipse(x, 1204, 130, 20, '#4A3A5C', { opacity: 0.35, blur: 10 });
    });
    s.group(undefined, () => { soup(p, [580, 1232], 1.05); soup(p, [1010, 1236], 1.05); });
    s.sink('#2A1830', 0.5);
  } },
};

import { cloth } from '../cloth.js';
import { dice } from '../curve.js';
import { bakery } from './bakery.js';
import { hiding } from './hiding.js';

/** A bun with eight points, the fifth a bit dented. */
function bun(p, [x, y], size) {
  const points = Array.from({ length: 16 }, (_, i) => {
    const a = i * Math.PI / 8, reach = i % 2 ? 66 : i === 10 ? 78 : 96;
    return [Math.cos(a) * reach, Math.sin(a) * reach * 0.8];
  });
  p.group({ transform: `translate(${x} ${y}) scale(${size})` }, () => {
    p.fill(points.map(([a, b]) => [a + 5, b + 15]), '#4A2420', { opacity: 0.45, blur: 7 });
    cloth(p, { base: '#DC9440', dark: '#96562E', light: '#FFD08A' }, points, { from: [-80, -70], to: [70, 70], rim: false });
    p.fill(points, 'none', { stroke: '#A05C2A', strokeWidth: 4, opacity: 0.7 });
    p.ellipse(0, -6, 46, 32, '#F2BE74', { opacity: 0.8 });
    p.ellipse(-12, -18, 22, 10, '#FFF0C8', { opacity: 0.7 });
  });
}

/** A basket full of buns; the point is the middle of its rim. */
function basket(p, [x, y]) {
  const cane = { base: '#C8924E', dark: '#7E4E2C', light: '#F0C684' };
  p.group({ transform: `translate(${x} ${y})` }, () => {
    for (const [a, b, s] of [[-170, -34, 0.9], [170, -30, 0.9], [0, -74, 0.95], [-90, -6, 1], [92, -4, 1], [0, 14, 1]]) bun(p, [a, b], s);
    const side = [[-300, 10, 'c'], [0, 50], [300, 10, 'c'], [250, 420, 'c'], [0, 460], [-250, 420, 'c']];
    cloth(p, cane, side, { from: [-300, 0], to: [260, 400], rim: false });
    p.inside(side, () => {
      let weave = '';
      for (let r = 0; r < 11; r++) for (let c = -8; c < 9; c++) weave += `M${c * 40 + r % 2 * 20 - 16} ${58 + r * 38}q16 -12 32 0`;
      p.path(weave, 'none', { stroke: cane.dark, strokeWidth: 9, strokeLinecap: 'round', opacity: 0.55 });
    });
    p.brush([[-316, 4], [0, 50], [316, 4]], cane.light, 34, () => 1);
    p.brush([[-316, 14], [0, 60], [316, 14]], cane.dark, 8, () => 1, { opacity: 0.6 });
  });
}

/** Steps with a red carpet, on which people sit; the topmost begins at `y`. */
export function stairs(p, y) {
  for (const [k, v] of [0, 170, 390].entries()) {
    const top = y + v, high = 70 + k * 30;
    p.path(`M0 ${top}H1620V${top + high}H0Z`, p.linear(0, top, 0, top + high, [0, '#8A7AB8'], [1, '#B8A4D0']));
    p.path(`M0 ${top + high}H1620V1920H0Z`, p.linear(0, top + high, 0, top + high + 160, [0, '#4A3A78'], [1, '#2E2258']));
    p.fill([[330 - k * 40, top, 'c'], [1290 + k * 40, top, 'c'], [1310 + k * 44, top + high, 'c'], [310 - k * 44, top + high, 'c']], '#C8485C');
    p.path(`M${310 - k * 44} ${top + high}H${1310 + k * 44}V1920H${310 - k * 44}Z`, p.linear(0, top + high, 0, top + high + 160, [0, '#8A2440'], [1, '#5A1832']));
  }
}

export const court = {
  'sewing/bakery': { draw: s => s.ground(() => bakery(s.p)) },
  'sewing/curtain': { draw: s => s.ground(() => hiding(s.p)) },

  // You fall asleep on the steps of a throne, at three in the afternoon.
  'sewing/steps': { light: [0.98, 0.92, 0.96], draw(s) {
    s.place('court/hall.svg', { zoom: 1.2, at: [810, 700], blur: 5 });
    s.group(undefined, () => stairs(s.p, 1040));
    s.painted('sewing/steps');
    s.sink();
  } },

  // "You haven't. You've only ever been let out."
  'sewing/fitting': { light: [0.98, 0.88, 0.92], draw(s) {
    s.place('sewing/room.svg', { zoom: 1.35, at: [900, 620], blur: 4, dark: 0.1 });
    s.painted('sewing/fitting');
    s.sink();
  } },

  // It's hot. He burns his tongue, and says that he hasn't.
  'sewing/cake': { light: [1, 0.9, 0.82], draw(s) {
    s.place('sewing/bakery.svg', { zoom: 1.35, at: [660, 760], blur: 5, dark: 0.1 });
    s.painted('sewing/cake');
    s.group(undefined, () => { for (const [x, w] of [[750, 1], [816, 1.2], [880, 1]]) s.p.stroke([[x, 940], [x - 22, 880], [x + 18, 810], [x - 10, 740], [x + 8, 680]], '#FFFFFF', 20 * w, { opacity: 0.22, blur: 9 }); });
    s.sink('#2A1014', 0.6);
  } },

  // She has never eaten in public.
  'sewing/buns': { light: [0.98, 0.9, 0.94], draw(s) {
    s.place('court/people.svg', { zoom: 1.35, at: [810, 760], blur: 5 });
    // She bites off one point. There's sugar on a glove that has signed death warrants.
    s.painted('sewing/buns', () => basket(s.p, [1035, 1200]));
    const random = dice(11);
    s.group(undefined, () => { for (let i = 0; i < 26; i++) s.p.ellipse(610 + random() * 90, 660 + random() * 100, 2 + random() * 3, 2 + random() * 3, '#FFFFFF', { opacity: 0.85 }); });
    s.sink();
  } },

  // It sinks down slowly, as far as the ears.
  'sewing/sponge': { light: [0.98, 0.9, 0.94], draw(s) {
    s.place('court/people.svg', { zoom: 1.35, at: [810, 730], blur: 5 });
    s.painted('sewing/sponge');
    s.sink();
  } },
};

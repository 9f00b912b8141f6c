import { cloth, ribs } from '../cloth.js';
import { dice } from '../curve.js';
import { faces } from '../heroine/faces.js';
import { wardrobes } from '../heroine/side.js';
import { people } from '../people/index.js';
import { grass, soup, wrap } from '../things.js';
import { clothes } from './clothes.js';

const { rowan, sable } = people, wardrobe = wardrobes.orchard;

/** A piece of a loaf, its crumb to the right. */
function bread(p, [x, y], size, angle = 0) {
  const crust = { base: '#DC9A4E', dark: '#96582A', light: '#FBD48E' };
  p.group({ transform: `translate(${x + 6} ${y + 16}) rotate(${angle}) scale(${size})` }, () => p.ellipse(0, 0, 108, 60, '#2A1620', { opacity: 0.35, blur: 7 }));
  p.group({ transform: `translate(${x} ${y}) rotate(${angle}) scale(${size})` }, () => {
    cloth(p, crust, [[-110, 10], [-96, -46], [-40, -70], [40, -68], [84, -50, 'c'], [98, 0], [84, 52, 'c'], [0, 62], [-80, 54]], { from: [-100, -60], to: [60, 60], rim: false });
    for (const k of [-60, -20, 20]) p.stroke([[k, -60], [k + 16, -30], [k + 10, 0]], crust.light, 9, { opacity: 0.8 });
    p.fill([[80, -50], [104, -30], [94, 0], [106, 30], [82, 52], [68, 20], [74, -14]], '#FFF1D2');
  });
}

/** A moth by a light. */
function moth(p, [x, y], size) {
  p.group({ transform: `translate(${x} ${y}) rotate(-24) scale(${size})` }, () => {
    for (const k of [-1, 1]) { p.fill([[0, -2, 'c'], [k * 20, -22], [k * 34, -14], [k * 26, 6], [0, 6, 'c']], '#FFEBC0'); p.fill([[0, 4, 'c'], [k * 20, 8], [k * 16, 24], [0, 12, 'c']], '#DDB98A'); }
    p.ellipse(0, 4, 4, 13, '#7E5A48');
  });
}

/** Rowan's cap, on somebody who faces us. */
function cap(p) {
  const wool = { base: '#4F7A5E', dark: '#2E4F3E', light: '#7CA586' };
  const dome = [[284, 250, 'c'], [286, 170], [340, 96], [452, 68], [564, 96], [618, 170], [622, 250, 'c'], [452, 226]];
  cloth(p, wool, dome, { from: [290, 90], to: [620, 240], rim: false });
  p.inside(dome, () => { for (let i = 0; i < 15; i++) p.brush([[424 + i * 4, 70], [340 + i * 16, 130], [290 + i * 23, 250]], wool.dark, 6, undefined, { opacity: 0.5 }); });
  const brim = [[276, 218], [360, 188], [452, 180], [544, 188], [628, 218], [632, 274], [544, 244], [452, 236], [360, 244], [272, 274]];
  cloth(p, wool, brim, { from: [280, 190], to: [630, 260], rim: false });
  ribs(p, wool.dark, [[282, 216], [452, 182]], [[280, 268], [452, 236]], 15, 4);
  ribs(p, wool.dark, [[452, 182], [622, 216]], [[452, 236], [624, 268]], 15, 4);
}

/** A beach of small stones, from `y` towards us. */
function shingle(p, y) {
  const random = dice(12);
  p.fill([[0, y + 20, 'c'], [500, y - 6], [1100, y + 4], [1620, y - 16, 'c'], [1620, 1920, 'c'], [0, 1920, 'c']], p.linear(0, y, 0, 1920, [0, '#D8C8B0'], [0.4, '#A8988E'], [1, '#6A6478']));
  for (let i = 0; i < 150; i++) {
    const t = random(), v = y + 24 + t * t * 560, w = 8 + t * 26;
    p.ellipse(random() * 1620, v, w, w * 0.5, ['#EFE2CC', '#8F8490', '#B9A894', '#7C7688'][i % 4], { opacity: 0.7 });
  }
}

export const orchard = {
  // Side by side, under the only tree where you could have told him anything.
  'lamp/lamp': { light: [0.95, 0.86, 0.84], draw(s) {
    const { p } = s;
    s.place('orchard/deaf_tree.svg', { zoom: 1.35, at: [625, 1140], blur: 2, dark: 0.08 });
    s.shine('breathes', 810, 1150, 640, 230, '#FFC966', 0.36);
    // Their hands lie next to each other in the grass.
    const [, her] = s.held('lamp/lamp', { him: { who: rowan, wears: clothes.rowan, feeling: 'shy' }, her: { wears: wardrobe, feeling: 'sad' } }, () => grass(p, [270, 1170], [1360, 1170], 60, { count: 130 }));
    s.group(her.front.head, () => cap(p));
    s.sink('#101A3C', 0.7);
    // The lamp stands before them, with the soup.
    s.shine('breathes', 770, 1390, 560, 300, '#FFC966', 0.55);
    grass(p, [240, 1360], [1380, 1360], 70, { count: 150, seed: 3, tones: ['#2B5A4C', '#5E8A5A', '#A9B46A'] });
    s.lantern([650, 1200], 1.2);
    s.group(undefined, () => { soup(p, [1000, 1370], 1.05); moth(p, [760, 1240], 0.9); });
    grass(p, [240, 1450], [1380, 1450], 90, { count: 160, seed: 5, tones: ['#1E4440', '#3F6E50', '#7E9A5E'] });
  } },

  // His half is bigger. He looks at that, and changes them round.
  'bread/bread': { light: [1, 0.97, 0.92], draw(s) {
    s.place('orchard/day.svg', { zoom: 1.25, at: [810, 780], blur: 4 });
    // The bigger half is for her.
    s.held('bread/bread', { him: { who: rowan, wears: clothes.rowan }, her: { wears: wardrobe } }, () => { bread(s.p, [748, 905], 0.8, 176); bread(s.p, [852, 1000], 1.25, 6); });
    s.sink('#2A3A2C', 0.5);
  } },

  // As you'd look at very small print.
  'scar/scar': { light: [1, 0.86, 0.8], draw(s) {
    s.place('cottage/parlour.svg', { zoom: 1.5, at: [700, 720], dark: 0.42 });
    s.shine('breathes', 900, 1060, 340, 240, '#FFD79A', 0.42);
    s.held('scar/scar', { sable: { who: sable, wears: clothes.sable }, her: { wears: wardrobe } });
    s.each(faces, 'phenotype', undefined, skin => { for (const [tone, width] of [[skin.skin.deep, 14], [skin.skin.glow, 7]]) s.p.brush([[922, 1200], [944, 1209], [962, 1226]], tone, width); });
    s.sink('#1A0E20', 0.6);
  } },

  // It makes a noise like a thin window. And then they come out.
  'valley/bite': { light: [0.86, 0.94, 1], draw(s) {
    s.place('valley/voices.svg');
    s.held('valley/bite', { her: { wears: wardrobe } });
    s.sink('#141238', 0.8);
  } },

  // It's big enough.
  'shore/shore': { light: [1, 0.98, 0.95], draw(s) {
    s.place('saltmere/day.svg', { zoom: 1.4, at: [980, 800], blur: 4 });
    s.group(undefined, () => shingle(s.p, 1290));
    s.held('shore/shore', { him: { who: rowan, wears: clothes.rowan, closed: true, kisses: true }, her: { wears: wardrobe, closed: true, glad: true, kisses: true } });
    // Only their feet look out.
    s.group('translate(123 -98) scale(0.85 0.78)', () => s.p.inside([[0, 900, 'c'], [1620, 900, 'c'], [1620, 1880, 'c'], [1240, 1912], [980, 1880], [700, 1916], [440, 1886], [160, 1904], [0, 1880, 'c']], () => wrap(s.p, { base: '#5E7360', dark: '#36463A', light: '#8EA189', weave: 'twill' })));
    s.sink('#1B2E4A', 0.6);
  } },
};

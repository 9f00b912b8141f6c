import { cloth, ribs } from '../cloth.js';
import { wardrobes } from '../heroine/side.js';
import { people } from '../people/index.js';
import { clothes } from './clothes.js';

/** Rowan's cap, pulled down over her ears. */
function cap(p) {
  const wool = { base: '#4F7A5E', dark: '#2E4F3E', light: '#7CA586' };
  const dome = [[522, 244, 'c'], [516, 180], [462, 122], [380, 98], [306, 124], [272, 210], [286, 330], [330, 380, 'c'], [420, 330]];
  cloth(p, wool, dome, { from: [540, 140], to: [300, 320], rim: false });
  p.inside(dome, () => { for (let i = 0; i < 13; i++) p.brush([[300 + i * 4, 110 + i * 4], [310 + i * 14, 220 + i * 2], [330 + i * 16, 380 - i * 9]], wool.dark, 6, undefined, { opacity: 0.5 }); });
  const brim = [[524, 222], [534, 262], [440, 330], [352, 392], [322, 396], [312, 352], [400, 294]];
  cloth(p, wool, brim, { from: [540, 220], to: [320, 380], rim: false });
  ribs(p, wool.dark, [[516, 232], [318, 358]], [[526, 264], [340, 394]], 20, 4);
}

export const kisses = {
  // Beside the bellows, where there isn't much room.
  'church/kiss': { light: [0.97, 0.9, 0.9], draw(s) {
    s.place('church/organ.svg', { zoom: 1.5, at: [810, 760], blur: 5, dark: 0.25 });
    s.held('church/kiss', { him: { who: people.ansel, wears: clothes.ansel, closed: true, kisses: true }, her: { wears: wardrobes.mooring, closed: true, kisses: true } });
    s.sink();
  } },

  // Under the only tree that doesn't hear a lie.
  'kiss/kiss': { light: [0.95, 0.9, 0.97], draw(s) {
    s.place('orchard/deaf_tree.svg', { zoom: 1.35, at: [760, 760], blur: 4, dark: 0.12 });
    const [, her] = s.held('kiss/kiss', { him: { who: people.rowan, wears: clothes.rowan, closed: true, kisses: true }, her: { wears: wardrobes.orchard, closed: true, kisses: true } });
    s.group(her.place, () => cap(s.p));
    s.sink();
  } },
};

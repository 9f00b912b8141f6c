import { wardrobes } from '../heroine/side.js';
import { people } from '../people/index.js';
import { knitCap } from '../sidehats.js';
import { clothes } from './clothes.js';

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
    s.group(her.place, () => knitCap(s.p));
    s.sink();
  } },
};

/*
 * Builds a person from another one: the spread takes over everything from `elias`, and the fields
 * after it replace what differs. The spread is shallow, so nose, eyes and brows spread the old
 * values again to keep the rest of them, while expressions, tone and beard are given whole. Only
 * the body is painted anew here, from the neck out to a coat, its collar, a wool roll and the
 * arms.
 */
import { cloth, ribs } from '../cloth.js';
import { skins } from '../skins.js';
import { elias } from './elias.js';
import { arms, collar, neck, trunk } from './parts.js';

const duffel = { base: '#6B6F58', dark: '#3F4438', light: '#9A9D80', weave: 'tweed' }, wool = { base: '#C9B79A', dark: '#8C7A66', light: '#E9DCC4' };

/** Elias' father: the same ears and the same way to stand, and a winter more on everything. */
export const tomas = {
  ...elias, folds: false, age: 0.95, skin: { ...skins.tan, base: '#DFA684', light: '#F0C4A2', blush: '#D06A56' },
  nose: { ...elias.nose, width: 22, y: 404 },
  eyes: { ...elias.eyes, height: 12.5, tilt: -2 },
  brows: { ...elias.brows, thick: 13, colour: '#B9B0AE' },
  beard: { colour: '#A59C9E', light: '#E4DDD8', opacity: 0.95, blur: 2.6, full: true },
  expressions: { neutral: { smile: 2.5 }, sad: { look: [7, 6] }, surprised: { gap: 7 }, shy: { look: [-8, 5] } },
  tone: { base: '#B3AAAC', dark: '#817987', deep: '#5F586A', light: '#DDD6D4', shine: '#FFFFFF' },

  body(p, pose) {
    // This dark patch lies behind the neck, so it has to be painted before it.
    p.fill([[374, 518, 'c'], [451, 500], [528, 518, 'c'], [560, 620, 'c'], [342, 620, 'c']], duffel.dark);
    neck(p, this);
    const roll = [[388, 508, 'c'], [370, 546], [384, 592], [451, 612], [518, 592], [532, 546], [514, 508, 'c'], [488, 534], [451, 545], [412, 534]];
    cloth(p, duffel, trunk(true, [[380, 552, 'c'], [451, 590], [522, 552, 'c']]), {
      shades: [[[644, 600], [594, 760], [588, 940], [604, 1220], [700, 1220], [700, 600]]],
      folds: [[[290, 800], [340, 836], [400, 840]], [[610, 800], [560, 836], [506, 840]], [[300, 1060], [350, 1096], [420, 1100]]],
    });
    p.fill([[430, 600, 'c'], [476, 600, 'c'], [480, 1220, 'c'], [430, 1220, 'c']], duffel.dark, { opacity: 0.45 });
    p.stroke([[470, 604], [474, 1218]], duffel.light, 4, { opacity: 0.7 });
    // Toggles that he has carved himself. The third is from another tree.
    for (const [i, y] of [720, 840, 960, 1080].entries()) {
      // The cord goes first and the wood over it. The light stroke is 12 wide on a dark one of 19
      // and sits 3 higher, so about 0.5 of the dark shows above it and 6.5 below, as a shaded
      // underside.
      p.stroke([[392, y - 6], [450, y], [510, y - 6]], '#2E2A33', 6);
      p.stroke([[424, y], [476, y]], '#4A2E22', 19);
      p.stroke([[426, y - 3], [474, y - 3]], i === 2 ? '#E8C08A' : '#B5793E', 12);
    }
    collar(p, duffel, [[376, 518, 'c'], [334, 560], [318, 630], [372, 664, 'c'], [400, 630], [386, 580]]);
    // The roll's own outline, moved down by 9, gives its shadow on the coat. The third entry of a
    // point is passed on unchanged.
    p.fill(roll.map(([x, y, k]) => [x, y + 9, k]), duffel.dark, { opacity: 0.7 });
    cloth(p, wool, roll, {});
    ribs(p, wool.dark, [[386, 534], [451, 558]], [[390, 574], [451, 604]], 7);
    ribs(p, wool.dark, [[451, 558], [516, 534]], [[451, 604], [512, 574]], 7);
    arms(p, this, duffel, pose);
  },
};

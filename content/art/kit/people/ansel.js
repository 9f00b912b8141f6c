/*
 * Describes one man for the painter: his measures, colours and expressions as data, and two
 * methods that draw his hair and his clothed body. Both methods hand `this` to their helpers, so
 * they must be called on the object and not detached from it. Each paints from back to front, so
 * the order of its calls decides what covers what.
 */
import { cloth, mirror } from '../cloth.js';
import { curl, lock } from '../hair.js';
import { skins } from '../skins.js';
import { close, short } from './haircut.js';
import { arms, collar, neck } from './parts.js';

/**
 * `coat.dark` also serves the backing behind the neck, the rims of the buttons and the lapels, so
 * a new value changes all of these.
 */
const coat = { base: '#5C6B66', dark: '#38443F', light: '#84948C', weave: 'herringbone' }, jersey = { base: '#E9DFC9', dark: '#B8A98C', light: '#FBF6E8', weave: 'cable' };

/** A travelling coat that has been folded well, and a jersey that somebody knitted for a larger man. */
export const ansel = {
  man: true, skin: skins.honey,
  head: { cheek: 91, jaw: 73, jawY: 434, chin: 31, chinY: 487 },
  eyes: { y: 342, apart: 46, width: 57, height: 14, tilt: 2, iris: 14, colours: ['#8A6A4C', '#4E3524', '#241712'], lash: '#1D1416' },
  brows: { above: 25, length: 56, arch: 6, thick: 10.5, colour: '#2A2122' },
  nose: { width: 16, y: 405, reach: 2 },
  lips: { width: 56, y: 441, upper: 5.5, lower: 9, colour: '#C98A78', dark: '#AE6F61', line: '#5C302C', shine: 0.16 },
  expressions: { neutral: { smile: 3 }, happy: { gap: 11 }, sad: { look: [0, 8], wet: true }, surprised: { gap: 6 }, angry: { wide: 0.98 }, shy: { look: [0, 7] } },
  tone: { base: '#2C2528', dark: '#1D181C', deep: '#131014', light: '#4B4146', shine: '#857880' },

  hair(p, h) {
    p.group(close, () => {
      short(p, h, this, { seed: 81, rise: 146, line: 248, sides: h.deep });
      // The lock and the three curls share this one gradient, light at the upper left and dark at
      // the lower right, so that they read as one head of hair.
      const fill = p.linear(350, 130, 580, 270, [0, h.light], [0.5, h.base], [1, h.dark]);
      lock(p, h, [[356, 286], [392, 262], [446, 252], [508, 254], [548, 284]], [[338, 214], [362, 150], [440, 126], [524, 134], [578, 196]], { fill, strands: 12, seed: 82, shine: [0.25, 0.5] });
      // It was combed this morning, and then there was a crossing.
      curl(p, h, [[396, 150], [452, 140], [512, 170], [536, 224], [520, 282]], 50, { fill, seed: 83, shine: [0.3, 0.6] });
      curl(p, h, [[392, 160], [436, 160], [480, 190], [492, 236], [474, 286]], 40, { fill, seed: 84 });
      curl(p, h, [[388, 172], [412, 184], [432, 212], [430, 246], [412, 276]], 32, { fill, seed: 85 });
    });
  },

  body(p, pose) {
    p.fill([[374, 522, 'c'], [451, 504], [528, 522, 'c'], [560, 620, 'c'], [342, 620, 'c']], coat.dark);
    neck(p, this);
    cloth(p, jersey, [[372, 560, 'c'], [451, 596], [530, 560, 'c'], [552, 760], [520, 1220, 'c'], [390, 1220, 'c'], [352, 760]], { rim: false, folds: [[[420, 640], [416, 780], [424, 960]], [[482, 640], [486, 780], [478, 960]]] });
    collar(p, jersey, [[384, 536, 'c'], [372, 566], [384, 600], [451, 624, 'c'], [451, 588, 'c'], [410, 566]]);
    // The coat's left half; mirrored about x = 451 it leaves the front open, at the hem from 420
    // to 482. The jersey there runs from 390 to 520, so its sides stay hidden under the coat.
    // Widen the opening and the jersey may have to grow too.
    const half = [[380, 562, 'c'], [286, 584], [230, 606], [248, 730], [258, 880], [262, 1040], [256, 1220, 'c'], [420, 1220, 'c'], [414, 1040], [404, 900], [386, 730]];
    cloth(p, coat, mirror(half, 451), { fill: coat.base, shades: [[[650, 600], [594, 760], [588, 940], [604, 1220], [700, 1220], [700, 600]]], folds: [[[620, 790], [560, 830], [520, 836]]] });
    cloth(p, coat, half, { folds: [[[270, 790], [330, 830], [380, 836]]] });
    // Buttons sit on the left half only, 130 apart, and need that half painted first. Each is a
    // dark rim 3 lower, the button, then a glint up and to the left.
    for (const y of [880, 1010, 1140]) { p.ellipse(372, y + 3, 12, 12, coat.dark); p.ellipse(372, y, 11, 11, '#2E2420'); p.ellipse(368, y - 4, 3, 3, '#9C8A78'); }
    collar(p, { base: '#6C7C76', dark: coat.dark, light: '#9AA9A1' }, [[374, 514, 'c'], [330, 550], [288, 634, 'c'], [344, 672, 'c'], [322, 722, 'c'], [380, 850], [408, 920, 'c'], [400, 800], [380, 670], [366, 590]]);
    // Only the arms depend on `pose`; they come last and lie over the coat.
    arms(p, this, coat, pose);
  },
};

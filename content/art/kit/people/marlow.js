/*
 * Holds one character's face and colours, and draws his greying hair and belted trench coat. The
 * hair adds a lock and two large curls to the shared short cut. `body` paints from back to front:
 * collar back, neck, shirt and tie, the two coat fronts, belt, collars, arms. It takes only the
 * neck and arms from `this`, and Emil borrows it, so a change to the coat changes his as well.
 */
import { cloth, mirror } from '../cloth.js';
import { curl, lock } from '../hair.js';
import { skins } from '../skins.js';
import { close, short } from './haircut.js';
import { arms, collar, neck } from './parts.js';

const trench = { base: '#C79E6B', dark: '#94703F', light: '#E5C592', weave: 'twill' }, shirt = { base: '#E8E6F2', dark: '#B5AFCB', light: '#FFFFFF' };

export const marlow = {
  man: true, skin: skins.honey, age: 0.6,
  head: { cheek: 96, jaw: 76, jawY: 436, chin: 37, chinY: 488 },
  eyes: { y: 341, apart: 46, width: 56, height: 12.5, tilt: 0, iris: 13.5, colours: ['#A7B3A0', '#5F7064', '#2A3731'], lash: '#2A1A18' },
  brows: { above: 24, length: 60, arch: 4, thick: 11, colour: '#45332F' },
  nose: { width: 21, y: 404, hump: 4, bent: 6 },
  lips: { width: 64, y: 442, upper: 3.5, lower: 7.5, colour: '#CB907A', dark: '#B27663', line: '#65362E', shine: 0.12 },
  beard: { colour: '#6A4238', opacity: 0.3, blur: 4.5 },
  expressions: {
    neutral: { smile: 3, lop: 2 }, happy: { gap: 5, lop: 3 }, sad: { open: 0.6, lop: 1, look: [0, 7] }, angry: { open: 0.64 }, surprised: { open: 1.12, quirk: 6, lift: 4, gap: 0, wide: 0.9 },
  },
  tone: { base: '#3E3234', dark: '#2B2226', deep: '#1D161B', light: '#5D4C4C', shine: '#95817C' },

  hair(p, h) {
    p.group(close, () => {
      // `grey` adds five pale strokes at each temple; without it `short` draws none.
      short(p, h, this, { seed: 61, rise: 142, line: 246, grey: '#B5ADAC' });
      const fill = p.linear(350, 130, 580, 270, [0, h.light], [0.5, h.base], [1, h.dark]);
      lock(p, h, [[364, 280], [396, 255], [446, 245], [504, 250], [540, 280]], [[342, 214], [366, 154], [440, 130], [520, 138], [572, 196]], { fill, strands: 12, seed: 62, shine: [0.25, 0.5] });
      curl(p, h, [[520, 150], [456, 140], [396, 168], [374, 220], [392, 258]], 48, { fill, seed: 63, shine: [0.3, 0.6] });
      curl(p, h, [[524, 158], [480, 158], [436, 186], [424, 222], [438, 246]], 38, { fill, seed: 64 });
    });
  },

  body(p, pose) {
    // The collar's back, behind the neck.
    p.fill([[374, 518, 'c'], [451, 500], [528, 518, 'c'], [560, 620, 'c'], [342, 620, 'c']], trench.dark);
    neck(p, this);
    // Shirt and tie run down to y 1000 and 980, below the point near 930 where the coat fronts
    // close, so the opening is filled to its tip.
    cloth(p, shirt, [[384, 556, 'c'], [451, 620], [518, 556, 'c'], [540, 760], [451, 1000], [362, 760]], { rim: false });
    p.fill([[436, 622, 'c'], [466, 622, 'c'], [474, 800], [452, 980, 'c'], [428, 800]], '#4A3A66');
    p.fill([[432, 604, 'c'], [470, 604, 'c'], [462, 640, 'c'], [440, 640, 'c']], '#5F4C80');
    // The front edge crosses the middle at about y 930 and reaches x 500 at the hem, while its
    // reflection reaches 402. The fronts therefore overlap by 98 there, and the left one, drawn
    // second, wraps over the right.
    const half = [[388, 556, 'c'], [286, 584], [230, 606], [248, 730], [258, 880], [262, 1040], [256, 1220, 'c'], [500, 1220, 'c'], [480, 1040], [452, 930], [400, 740]];
    cloth(p, trench, mirror(half, 451), { fill: trench.base, shades: [[[650, 600], [594, 760], [588, 940], [604, 1220], [700, 1220], [700, 600]]], folds: [[[620, 790], [560, 830], [520, 836]]] });
    cloth(p, trench, half, { folds: [[[270, 790], [330, 830], [390, 836]]], shades: [[[450, 940], [486, 1060], [500, 1240], [530, 1240], [530, 940]]] });
    const belt = [[258, 1050, 'c'], [451, 1072], [644, 1050, 'c'], [646, 1098, 'c'], [451, 1120], [256, 1098, 'c']];
    p.fill(belt.map(([x, y, k]) => [x, y + 8, k]), trench.dark, { opacity: 0.8 });
    cloth(p, { base: '#B78B58', dark: trench.dark, light: '#D5AE7B' }, belt, {});
    // The first corner is repeated at the end because this is a stroke, and the frame would
    // otherwise stay open on the left side.
    p.stroke([[432, 1060, 'c'], [488, 1060, 'c'], [488, 1130, 'c'], [432, 1130, 'c'], [432, 1060, 'c']], '#6B4A2C', 9);
    // The rows at 980 and 1170 lie above and below the belt, which takes up y 1050 to 1120.
    for (const y of [980, 1170]) for (const x of [380, 540]) { p.ellipse(x, y + 3, 11, 11, trench.dark); p.ellipse(x, y, 10, 10, '#6B4A2C'); p.ellipse(x - 3, y - 3, 3, 3, '#D9B184'); }
    collar(p, shirt, [[394, 516, 'c'], [378, 548], [384, 594], [428, 624, 'c'], [451, 596, 'c'], [414, 566]]);
    // Comes after the shirt collar, so that the coat's lapels lie over it.
    collar(p, { base: '#D3AC78', dark: trench.dark, light: '#F0D3A4' }, [[374, 512, 'c'], [332, 548], [292, 630, 'c'], [346, 668, 'c'], [318, 716, 'c'], [390, 850], [450, 950, 'c'], [424, 800], [392, 660], [380, 580]]);
    arms(p, this, trench, pose, { shirt });
  },
};

/*
 * Holds one character's face and colours, and draws his locs, his white jacket and a towel. The
 * hair starts from the shared short cut and covers it with a dark base and twenty separate locs,
 * all inside the `close` group so that they shrink together. The jacket's folded front is fitted
 * to the same low point as its neckline, so the two have to be moved together.
 */
import { cloth, mirror } from '../cloth.js';
import { skins } from '../skins.js';
import { close, short } from './haircut.js';
import { arms, neck, trunk, towel } from './parts.js';

const white = { base: '#FBF5EE', dark: '#C9BFD0', light: '#FFFFFF' };

export const idris = {
  man: true, skin: skins.umber,
  head: { cheek: 95, jaw: 79, jawY: 430, chin: 32, chinY: 484 },
  eyes: { y: 340, apart: 47, width: 58, height: 14, tilt: 4, iris: 14.5, colours: ['#B97B45', '#5D321B', '#26120C'], lash: '#12080A', shadow: '#6A3A28' },
  brows: { above: 25, length: 60, arch: 5, thick: 11, colour: '#1C1010' },
  nose: { width: 22, y: 403, hump: 3 },
  lips: { width: 60, y: 436, upper: 8, lower: 12, colour: '#B56C5C', dark: '#8E4C41', line: '#3C1717', shine: 0.25 },
  beard: { colour: '#1E1213', light: '#523630', opacity: 0.86, blur: 2.6, full: true },
  expressions: { neutral: { smile: 5.5, outer: 1 }, sad: { look: [3, 7] }, angry: { gap: 6, wide: 0.86 }, surprised: { gap: 9, wide: 0.8 } },
  tone: { base: '#2B1C1C', dark: '#1B1114', deep: '#120B0E', light: '#4B322D', shine: '#8A6150' },

  hair(p, h) {
    p.group(close, () => {
      short(p, h, this, { seed: 41, rise: 146, line: 246, sides: h.deep });
      // Short locs, each with its own mind.
      p.fill([[352, 290], [346, 210], [390, 152], [456, 138], [522, 152], [562, 210], [560, 290], [520, 250], [450, 234], [384, 252]], h.deep);
      // Order is depth: the first eleven tips ring the head, and the rest come later so that they
      // fall in front over the forehead.
      const tips = [[580, 262], [330, 262], [574, 308], [338, 312], [576, 210], [336, 206], [552, 168], [362, 162], [516, 142], [400, 138], [458, 128], [556, 276], [360, 284], [534, 258], [386, 266], [506, 262], [412, 254], [482, 250], [440, 266], [462, 246]];
      tips.forEach(([u, v], i) => {
        // Roots are drawn in to 35% of the tip's distance from x 458. Tip 580, 262 has its root at
        // x 500.7, rises to y 150 and bends through about 569, 210 on its way down.
        const x = 458 + (u - 458) * 0.35, lift = i < 11 ? 150 : 172, sway = i % 2 ? 7 : -7;
        // The `Math.min` matters for the topmost tip, at y 128: it holds the rise to 144, where
        // `lift` alone would give 150.
        const loc = [[x, 184], [x + (u - x) * 0.55, Math.min(lift, v + 16)], [x + (u - x) * 0.95 + sway, (lift + v) / 2 + 4], [u, v]];
        const glint = loc.map(([a, b]) => [a - 4, b - 1]);
        // The dark line is 5 wider than the coloured one above it, which leaves an edge of 2.5 on
        // each side and keeps neighbouring locs apart.
        p.stroke(loc, h.deep, 25);
        p.stroke(loc, i % 3 ? h.base : h.light, 20);
        p.stroke(glint, h.shine, 4, { opacity: 0.3 });
        p.stroke(loc.map(([a, b]) => [a + 5, b + 1]), h.deep, 5, { opacity: 0.35, strokeDasharray: '5 7' });
      });
    });
    p.ellipse(556, 369, 5, 5, '#FFC966');
  },

  body(p, pose) {
    neck(p, this);
    const open = [[378, 560, 'c'], [412, 640], [470, 760, 'c'], [496, 650], [526, 556, 'c']];
    cloth(p, white, trunk(true, open), { shades: [[[640, 600], [592, 740], [588, 900], [604, 1220], [700, 1220], [700, 600]]], folds: [[[290, 1080], [350, 1110], [420, 1110]], [[600, 1060], [560, 1100], [510, 1104]]] });
    p.stroke([[470, 760], [540, 830], [560, 1216]], white.dark, 4);
    for (const y of [860, 1080, 1170]) for (const x of [390, 522]) { p.ellipse(x, y + 3, 10, 10, white.dark); p.ellipse(x, y, 9, 9, '#2E2A44'); }
    // The front folds open, lined in saffron.
    const flap = [[526, 552, 'c'], [500, 640], [470, 764, 'c'], [560, 720], [594, 640, 'c'], [566, 590]];
    // The third entry of each point is carried over, so the shadow keeps the same corner marks as
    // the flap it lies under.
    p.fill(flap.map(([x, y, k]) => [x - 2, y + 12, k]), white.dark, { opacity: 0.8 });
    cloth(p, { base: '#EDA23A', dark: '#BB7426', light: '#FFC966' }, flap, { folds: [[[560, 610], [536, 670], [500, 730]]] });
    const stand = [[388, 512, 'c'], [362, 552], [372, 590], [412, 646, 'c'], [420, 610], [402, 566]];
    for (const side of [mirror(stand, 451), stand]) { p.fill(side.map(([x, y, k]) => [x, y + 8, k]), white.dark, { opacity: 0.8 }); cloth(p, white, side, {}); }
    towel(p, { base: '#DCE6EE', dark: '#9AA9C0', light: '#FFFFFF' }, '#3E6E9A');
    arms(p, this, white, pose, { bare: true });
  },
};

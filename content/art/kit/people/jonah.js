/*
 * Holds one character's face and colours, and draws his cropped curls, glasses, cardigan and
 * headphones. `body` reads the cardigan's colours from `this.clothes`, and looks for `bare` and
 * `pinned` on `this`, so an object that spreads this one can change the outfit without a new
 * `body`. The clothes are built from a left half and its reflection about x 451, the right side
 * first, so the left front lies on top.
 */
import { cloth, mirror, ribs } from '../cloth.js';
import { dice, ribbon } from '../curve.js';
import { skins } from '../skins.js';
import { turn } from '../turn.js';
import { arms, collar, neck } from './parts.js';

const knitted = { wool: { base: '#4C8A62', dark: '#2F5F45', light: '#74B087', weave: 'knit' }, edge: { base: '#5E9E74', light: '#88C29A' } }, shirt = { base: '#F7EBDD', dark: '#CFB9AC', light: '#FFF9F0' };

export const jonah = {
  man: true, skin: skins.dark,
  head: { cheek: 96, jaw: 79, jawY: 428, chin: 30, chinY: 480 },
  eyes: { y: 341, apart: 47, width: 59, height: 16, tilt: 2, iris: 15.5, colours: ['#A9683A', '#552B18', '#23100C'], lash: '#120809', shadow: '#5A3226' },
  brows: { above: 34, length: 56, arch: 5, thick: 10, colour: '#1A0F10' },
  nose: { width: 25, y: 399, reach: -3 },
  lips: { width: 64, y: 435, upper: 9.5, lower: 14, colour: '#A65E52', dark: '#7F4036', line: '#351514', shine: 0.25 },
  expressions: { neutral: { smile: 6 }, sad: { look: [3, 7] }, angry: { open: 0.96, gap: 8 }, surprised: { gap: 12, smile: 5, wide: 0.8 } },
  tone: { base: '#231819', dark: '#170F12', deep: '#0F0A0D', light: '#3E2C2A', shine: '#6B4E45' },

  hair(p, h) {
    const cap = [[347, 356, 'c'], [354, 318], [356, 284], [376, 258], [420, 247], [476, 245], [520, 254], [542, 284], [546, 318], [552, 358, 'c'], [566, 330], [570, 262], [548, 194], [500, 156], [448, 146], [392, 156], [350, 198], [334, 264], [338, 330]];
    p.fill(cap, p.linear(340, 150, 560, 320, [0, h.light], [0.45, h.base], [1, h.dark]));
    const random = dice(3);
    let curls = '';
    // Twenty-one curls to a row, 11 apart, with rows 13 apart. Curl 25 is in column 4 of row 1, so
    // its x falls between 378 and 389 and its y between 161 and 174. The last row has 20.
    for (let i = 0; i < 230; i++) {
      // Even rows, each curl a little out of line.
      const x = 334 + (i % 21 + random()) * 11, y = 148 + (Math.floor(i / 21) + random()) * 13;
      curls += ribbon([[x, y + 3], [x + 4, y - 2], [x + 8, y + 3]], 2.6);
    }
    // All the curls go into one path, so the opacity applies once and overlapping curls do not
    // build up into brighter spots. Some reach past the hair's edge, and `inside` trims them.
    p.inside(cap, () => p.path(curls, h.shine, { opacity: 0.26 }));
    // Round glasses.
    for (const side of [-1, 1]) {
      // The 47 repeats `eyes.apart` by hand, so change both together or the lenses will slip off
      // the eyes.
      const [x, y] = turn(side * 47, 351, 6);
      p.ellipse(x, y, side < 0 ? 37 : 39, 35, '#DCEBFF', { fillOpacity: 0.09, stroke: '#E3B04B', strokeWidth: 4.5 });
      p.brush([[x - 26, y - 8], [x - 18, y - 20], [x - 4, y - 26]], '#fff', 4, undefined, { opacity: 0.6 });
    }
    p.stroke([turn(-7, 345, 8), turn(0, 340, 10), turn(7, 345, 8)], '#E3B04B', 5);
    p.stroke([[521, 342], [546, 336]], '#C08A30', 5);
  },

  clothes: knitted,
  body(p, pose) {
    // `edge` has no dark colour of its own and borrows the wool's, so any replacement for
    // `clothes` needs both `wool` and `edge`.
    const { wool } = this.clothes, trim = { ...this.clothes.edge, dark: wool.dark };
    neck(p, this);
    cloth(p, shirt, [[372, 556, 'c'], [451, 610], [530, 556, 'c'], [560, 760], [500, 1220], [400, 1220], [340, 760]], { rim: false, folds: [[[420, 700], [430, 800], [436, 900]]] });
    p.stroke([[451, 640], [452, 1000]], shirt.dark, 3);
    for (const y of [690, 780, 870]) p.ellipse(451, y, 5, 5, '#B99C8C');
    const half = [[392, 560, 'c'], [286, 584], [230, 606], [248, 730], [258, 880], [266, 1040], [264, 1220, 'c'], [444, 1220, 'c'], [440, 1000], [420, 820], [392, 680]];
    cloth(p, wool, mirror(half, 451), { fill: wool.base, shades: [[[650, 600], [594, 760], [588, 940], [600, 1220], [700, 1220], [700, 600]]], folds: [[[620, 790], [560, 830], [510, 836]]] });
    cloth(p, wool, half, { folds: [[[270, 790], [330, 830], [390, 836]], [[280, 1040], [340, 1080], [400, 1080]]] });
    // The knitted border covers the cardigan's front edge. At the hem it ends at x 450 and its
    // reflection starts at 452, so the fronts meet almost without a gap.
    const edge = [[392, 566, 'c'], [374, 572, 'c'], [378, 690], [408, 830], [424, 1000], [428, 1220, 'c'], [450, 1220, 'c'], [446, 1000], [428, 820], [398, 680]];
    cloth(p, trim, mirror(edge, 451), { fill: trim.base });
    cloth(p, trim, edge, {});
    // The border leans outwards higher up, so the top button moves 6 to the left, to x 431.
    for (const y of [860, 960, 1060, 1160]) { p.ellipse(437 - (y < 900 ? 6 : 0), y + 2, 10, 10, wool.dark); p.ellipse(437 - (y < 900 ? 6 : 0), y, 9, 9, '#8A5A34'); }
    ribs(p, wool.dark, [[276, 1180], [420, 1190]], [[276, 1218], [420, 1218]], 10);
    ribs(p, wool.dark, [[482, 1190], [628, 1180]], [[482, 1218], [628, 1218]], 10);
    collar(p, shirt, [[386, 512, 'c'], [364, 546], [354, 600], [414, 634, 'c'], [451, 590, 'c'], [408, 560]]);
    // Headphones, resting round his neck.
    for (const x of this.bare ? [] : [356, 546]) {
      // `x` also picks the side. The right-hand points are the left ones reflected about 451, so
      // 366 becomes 536.
      p.stroke(x < 451 ? [[366, 560], [344, 616], [352, 656]] : [[536, 560], [558, 616], [550, 656]], '#2A2438', 13);
      p.ellipse(x, 668, 27, 35, '#2A2438');
      p.ellipse(x - 2, 666, 18, 25, '#46405C');
      p.ellipse(x - 5, 660, 6, 10, '#FFC966', { opacity: 0.85 });
    }
    // An optional hook: nothing happens when `pinned` is not set. It runs before the arms, so they
    // can pass over what it draws.
    this.pinned?.(p);
    arms(p, this, wool, pose);
  },
};

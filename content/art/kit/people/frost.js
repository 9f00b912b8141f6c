/*
 * Holds one character's face measurements and colours, and draws her hair, hat and clothes on the
 * surface passed as `p`. `hair` lays a lock and five curls on each side and ends by calling `hat`,
 * so the hat covers the top of the hair. `body` works outwards from the neck and leaves the arms
 * to the end. Later shapes cover earlier ones, so the order of the calls matters.
 */
import { cloth, mirror } from '../cloth.js';
import { cast, curl, lock } from '../hair.js';
import { outline } from '../head.js';
import { skins } from '../skins.js';
import { arms, collar, neck, trunk } from './parts.js';

const coat = { base: '#7C6AAE', dark: '#4F4280', light: '#A897D4', weave: 'flowers', trim: '#C9B8F0' }, lace = { base: '#F7F0E6', dark: '#C7B8C0', light: '#FFFFFF' };
const straw = { base: '#EBCB8B', dark: '#B58A4C', light: '#FFEBBC' };

/** Eighty-one, and about to be married. Her hat has been over the line first every summer. */
export const frost = {
  skin: { ...skins.pale, blush: '#E58A84' }, age: 1, plain: true,
  head: { cheek: 93, jaw: 79, jawY: 426, chin: 25, chinY: 470 },
  eyes: { y: 344, apart: 46, width: 56, height: 14, tilt: -2, iris: 14, colours: ['#C4DDF2', '#6A93C0', '#2E4E78'], lash: '#6A5450' },
  brows: { above: 28, length: 50, arch: 7, thick: 6, colour: '#CFC8C8' },
  nose: { width: 17, y: 401 },
  lips: { width: 50, y: 433, upper: 4, lower: 6.5, colour: '#D27C82', dark: '#B96169', line: '#7A3E44', shine: 0.15 },
  expressions: {
    neutral: { smile: 4 }, happy: { gap: 17, wide: 1.28, open: 0.64 }, sad: { open: 0.76, look: [0, 6] }, surprised: { gap: 11, round: true, wide: 0.66 }, angry: { gap: 5 },
  },
  tone: { base: '#EFEAEC', dark: '#BDB4C2', deep: '#8C8298', light: '#FFFFFF', shine: '#FFFFFF' },

  // The shape spans the whole face from y 250 to 452, so it has to be painted before the head;
  // afterwards it would hide the face.
  hairBack(p, h) { p.fill([[344, 250], [330, 340], [346, 430], [400, 452], [510, 452], [558, 430], [574, 340], [560, 250]], h.deep); },

  hair(p, h) {
    cast(p, outline(this), [[300, 150], [300, 400], [350, 372], [358, 310], [390, 272], [450, 258], [510, 272], [544, 310], [552, 372], [600, 400], [600, 150]]);
    const fill = p.linear(330, 200, 590, 330, [0, h.light], [0.5, h.base], [1, h.dark]);
    // The left side is used as written and the right is its reflection about x 451, so 344 becomes
    // 558. The curl positions are distinct even numbers, so adding 1 on the reflected side gives
    // each of the ten curls its own seed.
    for (const side of [false, true]) {
      const at = points => side ? mirror(points, 451) : points;
      lock(p, h, at([[452, 252], [400, 264], [366, 300], [354, 350]]), at([[452, 180], [380, 196], [334, 260], [334, 356]]), { fill, strands: 9, seed: side ? 61 : 62 });
      // Curlers, every night, for sixty years.
      for (const [x, y, r] of [[344, 316, 42], [338, 362, 44], [346, 406, 38], [378, 268, 36], [420, 252, 34]])
        curl(p, h, at([[x + 14, y - 18], [x - 12, y - 14], [x - 14, y + 12], [x + 10, y + 16]]), r, { fill, seed: x + (side ? 1 : 0), strands: 4 });
    }
    // A soft shadow on the hair, painted before the hat. Its lower edge, y 250 in the middle and
    // 280 at the sides, reaches below the brim and stays visible there.
    p.fill([[330, 250], [451, 214], [572, 250], [556, 280], [451, 250], [346, 280]], h.deep, { opacity: 0.5, blur: 5 });
    this.hat(p);
  },

  hat(p) {
    cloth(p, straw, [[354, 214, 'c'], [362, 126], [400, 104], [452, 98], [504, 104], [542, 126], [548, 214, 'c'], [452, 190]], { from: [350, 100], to: [550, 210], rim: false });
    cloth(p, { base: '#C8525F', dark: '#8E3346', light: '#EA8088' }, [[353, 178, 'c'], [452, 154], [548, 178, 'c'], [550, 218, 'c'], [452, 194], [352, 218, 'c']], { from: [350, 160], to: [550, 210], rim: false });
    // The brim follows the crown and band because its top edge, y 184 in the middle, has to cover
    // their lower edges at 190 and 194.
    cloth(p, straw, [[238, 246], [300, 204], [452, 184], [604, 204], [664, 246], [590, 252], [452, 232], [314, 252]], { from: [240, 200], to: [660, 250], rim: false });
    for (const y of [0, 9, 18]) p.stroke([[272 + y, 236 + y / 3], [340, 212 + y], [452, 199 + y], [564, 212 + y], [630 - y, 236 + y / 3]], straw.dark, 2, { opacity: 0.55 });
    // All flags set.
    p.stroke([[520, 206], [548, 60]], '#8A5A34', 7);
    p.stroke([[548, 64], [470, 92], [384, 122]], '#FFF6E0', 3);
    // Each flag's top edge drops 10 over 28 to the left, which matches the slope of the string.
    // Flags start 36 apart, leaving gaps of 8.
    for (const [x, y, c] of [[528, 72, '#3E78B4'], [492, 85, '#F2C14E'], [456, 97, '#D8505C'], [420, 110, '#4C9A74']])
      p.fill([[x, y, 'c'], [x - 28, y + 10, 'c'], [x - 8, y + 38, 'c']], c);
    p.fill([[548, 58, 'c'], [612, 72, 'c'], [546, 98, 'c']], '#D8505C');
  },

  body(p, pose) {
    neck(p, this);
    // Reaches down to y 760, past the coat's neckline at 690, so no gap shows in the opening.
    cloth(p, lace, [[372, 556, 'c'], [451, 590], [530, 556, 'c'], [540, 760], [360, 760]], { rim: false });
    cloth(p, coat, trunk(false, [[376, 556, 'c'], [451, 690, 'c'], [526, 556, 'c']]), {
      shades: [[[640, 610], [590, 720], [572, 900], [590, 1220], [680, 1220], [680, 600]]], folds: [[[310, 860], [360, 896], [420, 900]], [[590, 860], [540, 896], [490, 900]]] });
    p.stroke([[451, 690], [452, 1216]], coat.dark, 4);
    for (const y of [750, 850, 950, 1050]) { p.ellipse(452, y + 4, 13, 13, coat.dark); p.ellipse(452, y, 12, 12, '#F0DDE8'); p.ellipse(448, y - 4, 4, 4, '#fff'); }
    collar(p, lace, [[390, 516, 'c'], [352, 552], [320, 616], [348, 650], [384, 644], [414, 668], [450, 660, 'c'], [434, 610], [408, 566]]);
    p.ellipse(451, 606, 20, 25, '#F0C25C'); p.ellipse(451, 606, 14, 19, '#4A7FB0'); p.ellipse(446, 598, 4, 6, '#E4F4FF');
    // One hand never leaves her sticks.
    if (!p.armless) for (const [x, c] of [[472, '#5E3A2C'], [442, '#8A5232']]) {
      // `x` is the stick's position at y 1060, and the highlight stays 5 to its left all the way
      // down. With `p.armless` set, neither stick is drawn.
      p.stroke([[x + 3, 896], [x, 1060], [x - 4, 1224]], c, 19);
      p.stroke([[x - 2, 896], [x - 5, 1060], [x - 9, 1224]], '#C88A58', 4, { opacity: 0.8 });
    }
    arms(p, this, coat, pose);
  },
};

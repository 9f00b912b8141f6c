/*
 * Holds one character's face and colours, and draws her parted hair, feathered hat, coat and
 * fringed shawl. `hair` includes the hat, because the hat has to cover the top of the locks. In
 * `body` the arms are drawn twice, once before the shawl so that it lies over them, and once after
 * it with `isLower`. The shawl's fringe and the necklace are placed by formula, so they depend on
 * the outline points given there.
 */
import { cloth, mirror } from '../cloth.js';
import { cast, lock, parting } from '../hair.js';
import { outline } from '../head.js';
import { skins } from '../skins.js';
import { arms, neck, trunk } from './parts.js';

const wool = { base: '#3F4A5E', dark: '#262E40', light: '#66748C' }, shawl = { base: '#9C4A66', dark: '#672C48', light: '#C97A90', weave: 'flowers', trim: '#F0C4C8' }, felt = { base: '#4A3358', dark: '#2C1D3A', light: '#7A5C8C' };

/** Corvin's mother. She sees hardly anything, and hears everything. */
export const lisle = {
  skin: { ...skins.pale, base: '#F0CDB8', light: '#FAE2D2' }, age: 1, plain: true,
  head: { cheek: 90, jaw: 76, jawY: 430, chin: 26, chinY: 478 },
  eyes: { y: 342, apart: 46, width: 56, height: 11.5, tilt: 1, iris: 13.5, colours: ['#EEF2F4', '#C3CFD8', '#93A3B2'], lash: '#6A5A58' },
  brows: { above: 29, length: 58, arch: 8, thick: 6, colour: '#B9B0B2' },
  nose: { width: 16, y: 402 },
  lips: { width: 54, y: 437, upper: 4, lower: 6.5, colour: '#B8586A', dark: '#984254', line: '#642E3A', shine: 0.15 },
  expressions: { neutral: { smile: 3 }, happy: { open: 0.6 }, sad: { open: 0.6, inner: 5, look: [-6, 5] }, surprised: { open: 1.1, gap: 0, quirk: 5, lift: 4 }, angry: { open: 0.94, quirk: 4 } },
  tone: { base: '#D3CED6', dark: '#9F97AA', deep: '#746B82', light: '#F1EEF2', shine: '#FFFFFF' },

  // Fills across the face between y 250 and 446, so it has to come before the head.
  hairBack(p, h) { p.fill([[350, 250], [344, 380], [400, 446], [504, 446], [560, 380], [554, 250]], h.deep); },

  hair(p, h) {
    cast(p, outline(this), [[300, 150], [300, 400], [352, 366], [360, 306], [396, 266], [451, 252], [506, 266], [542, 306], [550, 366], [600, 400], [600, 150]]);
    const fill = p.linear(330, 200, 590, 330, [0, h.light], [0.5, h.base], [1, h.dark]);
    for (const at of [x => x, x => mirror(x, 451)])
      lock(p, h, at([[452, 250], [404, 264], [368, 302], [356, 350], [352, 398]]), at([[452, 160], [376, 180], [328, 250], [324, 340], [342, 404]]), { fill, strands: 13, seed: 71, shine: [0.3, 0.55] });
    // Follows both locks, since it marks the line where they meet at the top of the head.
    parting(p, h, [[451, 250], [451, 216], [451, 180]]);
    p.fill([[330, 240], [451, 206], [572, 236], [556, 266], [451, 240], [346, 270]], h.deep, { opacity: 0.5, blur: 5 });
    cloth(p, felt, [[346, 212, 'c'], [350, 136], [400, 104], [460, 98], [520, 112], [556, 148], [558, 206, 'c'], [452, 186]], { from: [350, 100], to: [550, 210], rim: false, folds: [[[392, 128], [452, 146], [516, 130]]] });
    p.stroke([[347, 198], [452, 173], [558, 194]], '#D6A85C', 13);
    // The brim hides the lower edge of the crown, at y 186 in the middle. Its own top edge is at
    // 180 there, just below the band, which is centred on 173 and 13 wide.
    cloth(p, felt, [[290, 254], [330, 206], [452, 180], [574, 196], [624, 232], [560, 236], [452, 220], [350, 244]], { from: [290, 190], to: [620, 250], rim: false });
    // A pheasant's feather, which she can still feel.
    p.brush([[530, 196], [570, 150], [612, 106], [640, 50]], '#B5673C', 26, t => Math.sin(Math.PI * Math.min(1, t + 0.08)));
    p.stroke([[530, 196], [570, 150], [612, 106], [638, 56]], '#F0C890', 3);
    for (const x of [346, 556]) p.ellipse(x, 412, 8, 9, '#FBF4EE', { stroke: '#C9B8C4', strokeWidth: 2 });
  },

  body(p, pose) {
    neck(p, this);
    cloth(p, wool, trunk(false, [[384, 540, 'c'], [451, 566], [518, 540, 'c']]), { shades: [[[640, 610], [590, 720], [572, 900], [590, 1220], [680, 1220], [680, 600]]] });
    arms(p, this, wool, pose);
    // The inner edge is at x 452 and its reflection at 450, so the halves overlap by 2 and leave
    // no slit. The left half is drawn second and lies on top.
    const half = [[392, 520, 'c'], [330, 556], [232, 610], [196, 700], [232, 780], [320, 830], [420, 900], [452, 930, 'c'], [452, 660, 'c'], [420, 590]];
    for (const side of [mirror(half, 451), half]) {
      p.fill(side.map(([x, y, k]) => [x, y + 14, k]), wool.dark, { opacity: 0.5, blur: 4 });
      // The right half gets a flat fill in the base colour, while `undefined` leaves the left to
      // the default in `cloth`.
      cloth(p, shawl, side, { fill: side === half ? undefined : shawl.base, folds: side === half ? [[[370, 560], [330, 660], [360, 790]], [[330, 580], [270, 680], [290, 780]]] : [[[532, 560], [572, 660], [542, 790]]] });
    }
    // Fifteen threads a side follow the shawl's lower edge, rising 9.5 for each 15 outwards. They
    // go from y 918 near the middle to 785 at x 671 and 231, beside the shawl's corner at y 780.
    for (let i = 0; i < 15; i++) for (const s of [-1, 1]) p.stroke([[451 + s * (10 + i * 15), 918 - i * 9.5], [451 + s * (8 + i * 15), 952 - i * 9.5]], shawl.light, 4);
    // Half a sine wave makes the hanging curve: the first and last pearls sit at y 560 and the
    // tenth at 612. `toFixed` returns text, so the plus sign turns it back into a number.
    for (let i = 0; i < 19; i++) p.ellipse(+(390 + i * 6.8).toFixed(1), +(560 + 52 * Math.sin(Math.PI * i / 18)).toFixed(1), 6, 6, '#FBF4EE', { stroke: '#BBAAB8', strokeWidth: 1.5 });
    p.ellipse(452, 690, 20, 16, '#E3B04B'); p.ellipse(452, 690, 12, 9, '#5A2A4A');
    arms(p, this, wool, pose, { isLower: true });
  },
};

/*
 * Holds one character's face and colours, and draws her hair and railway uniform in layers, each
 * covering the one before. The hair goes from the long side locks to the crown and then the
 * fringe, so that each layer hides the upper ends of the last. The uniform goes from blouse to
 * jacket, bow and lapels. The arms are drawn in two passes with the shoulder braid and badge
 * between them, so those two calls have to stay in their places.
 */
import { cloth, mirror } from '../cloth.js';
import { cast, crown, lock, wisps } from '../hair.js';
import { outline } from '../head.js';
import { skins } from '../skins.js';
import { arms, collar, neck, trunk } from './parts.js';

const cloth1 = { base: '#84283F', dark: '#561730', light: '#B04A60' }, gold = '#F0C25C';

export const hana = {
  skin: { ...skins.ivory, base: '#F9D7B8', light: '#FFE8D0', shade: '#E6AE8A' },
  head: { cheek: 96, jaw: 74, jawY: 425, chin: 19, chinY: 467 },
  eyes: { y: 342, apart: 48, width: 63, height: 16.5, tilt: 6, iris: 17, colours: ['#8A5A3C', '#472617', '#1E0F0C'], lash: '#160C10' },
  brows: { above: 29, length: 56, arch: 4, thick: 8, colour: '#3B282A' },
  nose: { width: 14, y: 397 },
  lips: { width: 52, y: 428, upper: 7.5, lower: 10.5, colour: '#E37F7E', dark: '#CF6569', line: '#8A3A45', shine: 0.45 },
  expressions: { happy: { open: 0.5 }, sad: { look: [0, 8] }, surprised: { open: 1.26, gap: 0, wide: 0.8 }, angry: { open: 0.9 }, shy: { look: [0, 8], lop: 0 } },
  tone: { base: '#2C2230', dark: '#1C1522', deep: '#120D17', light: '#4A3B50', shine: '#9C84A8' },

  // Covers the area of the face as well, down to y 474, so it belongs before the head.
  hairBack(p, h) { p.fill([[350, 240], [326, 360], [330, 450], [384, 474], [451, 464], [516, 474], [574, 450], [578, 360], [554, 240]], h.deep); },

  hair(p, h) {
    cast(p, outline(this), [[300, 150], [300, 480], [366, 480], [364, 332], [400, 316], [470, 316], [530, 318], [540, 360], [542, 480], [620, 480], [600, 150]]);
    const fill = p.linear(296, 200, 606, 320, [0, h.light], [0.45, h.base], [0.66, h.base], [1, h.dark]);
    // The first list is the inner edge and the second the outer, both running from crown to tip.
    // They start about 76 apart and end about 13 apart, which makes the lock taper.
    lock(p, h, [[500, 200], [540, 260], [550, 330], [552, 400], [546, 450], [524, 484]], [[470, 130], [546, 156], [592, 236], [606, 350], [602, 440], [532, 494]], { fill, strands: 12, seed: 3, shine: [0.36, 0.5] });
    lock(p, h, [[400, 200], [362, 260], [350, 330], [346, 400], [352, 450], [374, 484]], [[430, 130], [354, 156], [308, 236], [296, 350], [300, 440], [368, 494]], { fill, strands: 12, seed: 4, shine: [0.36, 0.52] });
    crown(p, fill, [[304, 300], [316, 228], [350, 168], [400, 136], [450, 128], [500, 136], [550, 168], [586, 228], [598, 300]], [[552, 290], [500, 240], [450, 230], [400, 240], [350, 290]]);
    // Fringe, cut by herself, quite straight.
    const fringe = [[450, 134], [384, 158], [352, 220], [346, 299, 'c'], [398, 307], [450, 309], [502, 306], [551, 297, 'c'], [548, 220], [516, 158]];
    p.fill(fringe, fill);
    // The fringe already has its colour, so the lock is given no fill and adds only strands. Its
    // edges run down to y 314, past the fringe at about 299 to 309, and `inside` keeps the strands
    // from spilling onto the forehead.
    p.inside(fringe, () => lock(p, h, [[438, 136], [380, 170], [352, 226], [340, 314]], [[462, 136], [520, 170], [550, 226], [558, 314]], { fill: 'none', strands: 22, seed: 5, shine: [0.5, 0.7] }));
    wisps(p, h.base, [[[404, 134], [356, 160], [322, 206], [309, 252]], [[498, 134], [546, 160], [580, 206], [593, 252]]]);
  },

  body(p, pose) {
    neck(p, this);
    // The blouse ends at y 760 in the middle, 20 below the point of the jacket's neckline, so the
    // opening is filled all the way down.
    cloth(p, { base: '#FFF6EA', dark: '#D5C1BA', light: '#fff' }, [[384, 540, 'c'], [451, 590], [518, 540, 'c'], [530, 700], [451, 760], [372, 700]], { rim: false });
    cloth(p, cloth1, trunk(false, [[372, 556, 'c'], [410, 650], [451, 740, 'c'], [492, 650], [530, 556, 'c']]), {
      rim: 1110, shades: [[[644, 612], [590, 700], [566, 790], [560, 900], [584, 1220], [680, 1220], [680, 600]]], folds: [[[316, 900], [370, 940], [420, 944]], [[586, 890], [530, 936], [480, 944]], [[340, 1000], [380, 1030], [430, 1030]]],
    });
    p.stroke([[451, 740], [452, 980], [454, 1216]], cloth1.dark, 4);
    collar(p, { base: '#FFF6EA', dark: '#B9A0A6', light: '#fff' }, [[396, 514, 'c'], [380, 544], [386, 588], [430, 616, 'c'], [451, 590, 'c'], [414, 562]]);
    // A dark silk bow.
    for (const side of [1, -1]) { const at = q => side > 0 ? q : mirror(q, 451); cloth(p, { base: '#2E2A4C', dark: '#1B1834', light: '#514B7A' }, at([[451, 612], [400, 594], [388, 622], [404, 646], [451, 626]]), { rim: false }); p.fill(at([[448, 622, 'c'], [424, 690, 'c'], [444, 700, 'c'], [456, 626, 'c']]), '#24203F'); }
    // The knot goes on after both halves of the bow, because it hides the place where the loops
    // and tails meet at x 451.
    p.ellipse(451, 619, 11, 12, '#514B7A');
    collar(p, { base: '#9A3850', dark: cloth1.dark, light: '#C8667A' }, [[376, 532, 'c'], [340, 566], [320, 630, 'c'], [360, 654, 'c'], [344, 680, 'c'], [396, 752], [450, 808, 'c'], [424, 700], [392, 610]]);
    for (const y of [850, 950, 1050, 1150]) for (const x of [404, 500]) { p.ellipse(x, y + 3, 12, 12, cloth1.dark); p.ellipse(x, y, 11, 11, gold); p.ellipse(x - 3, y - 3, 4, 3.5, '#FFF3D0'); }
    // The first pass goes under the braid and badge. The call at the end, with `isLower`, goes
    // over them, so colours, pose and rings should be kept the same in both.
    arms(p, this, cloth1, pose, { rings: gold });
    // Braid on the shoulders, and a winged wheel for the railway.
    for (const strap of [[[236, 610, 'c'], [320, 584, 'c'], [326, 606, 'c'], [238, 636, 'c']]]) for (const s of [strap, mirror(strap, 451)]) { p.fill(s, gold); p.stroke(s, '#B98328', 3); }
    p.ellipse(548, 760, 12, 12, 'none', { stroke: gold, strokeWidth: 5 });
    p.brush([[562, 758], [582, 746], [600, 748]], gold, 9); p.brush([[534, 758], [514, 746], [498, 750]], gold, 9);
    arms(p, this, cloth1, pose, { rings: gold, isLower: true });
  },
};

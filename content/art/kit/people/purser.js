/*
 * Paints an elderly man in a peaked cap and a double row of buttons, with a pencil by his ear and
 * a list in his breast pocket. Clothes are layered as they are worn: shirt front, tie, shirt
 * collar, coat, lapels, and last the arms. The coat is a full trunk with a deep opening, so only
 * what lies within that opening stays visible of the layers before it. The cap is built in the
 * same way, each piece overlapping the edge of the one before.
 */
import { cloth, mirror } from '../cloth.js';
import { curl } from '../hair.js';
import { skins } from '../skins.js';
import { close, short } from './haircut.js';
import { arms, collar, neck, trunk } from './parts.js';

const navy = { base: '#2F3D66', dark: '#1C2646', light: '#566A9E' }, white = { base: '#F2EDE6', dark: '#BDB3BE', light: '#FFFFFF' }, gold = '#E3B04B';

/** He has counted the passengers of one ferry for forty years. His pencil lives behind his ear. */
export const purser = {
  man: true, skin: { ...skins.tan, base: '#E6B294', light: '#F3CBAF', blush: '#D9705F' }, age: 1,
  head: { cheek: 97, jaw: 84, jawY: 434, chin: 34, chinY: 484 },
  eyes: { y: 342, apart: 46, width: 54, height: 12.5, tilt: -2, iris: 13.5, colours: ['#BFD3DC', '#6E8EA0', '#34505F'], lash: '#5A4640' },
  brows: { above: 25, length: 58, arch: 5, thick: 13, colour: '#D8D2CE' },
  nose: { width: 26, y: 404, reach: 4 },
  lips: { width: 54, y: 442, upper: 4, lower: 7, colour: '#C98876', dark: '#AF6F60', line: '#6E403A', shine: 0.1 },
  expressions: { neutral: { smile: 2 }, happy: { open: 0.6 }, sad: { open: 0.58, inner: 5, look: [0, 8] }, surprised: { open: 1.12, gap: 0, lift: 6 }, angry: { open: 0.94, quirk: 4 } },
  tone: { base: '#DEDADA', dark: '#A8A1AC', deep: '#7C7486', light: '#F6F3F0', shine: '#FFFFFF' },

  hair(p, h) {
    p.group(close, () => short(p, h, this, { seed: 91, rise: 150, line: 250 }));
    // A moustache that has been trimmed for the passengers.
    const half = [[452, 418], [424, 414], [398, 424], [384, 438]];
    // The half begins exactly on the line it is mirrored about, 452, so both sides meet under the
    // nose. Cap and buttons are centred on 452 too.
    for (const side of [half, mirror(half, 452)]) curl(p, h, side, 19, { fill: h.base, seed: 92, strands: 4 });
    p.stroke([[552, 336], [584, 296]], '#8A4A2C', 11);
    p.stroke([[549, 340], [580, 301]], '#F0B848', 7);
    // The shadow of the cap has to come before the cap, or it would darken the white and the navy
    // as well as the brow.
    p.fill([[331, 226], [450, 196], [572, 226], [560, 254], [450, 232], [344, 254]], h.deep, { opacity: 0.5, blur: 5 });
    // The white top reaches ten units below the upper edge of the navy band, 190 against 180 at
    // the left and 166 against 156 in the middle, so no hair shows between them.
    cloth(p, white, [[336, 190, 'c'], [306, 146], [344, 104], [452, 88], [560, 104], [598, 146], [566, 190, 'c'], [452, 166]], { from: [320, 90], to: [590, 190], rim: false, folds: [[[330, 150], [452, 128], [574, 150]]] });
    cloth(p, navy, [[338, 180, 'c'], [452, 156], [564, 180, 'c'], [568, 226, 'c'], [452, 200], [334, 226, 'c']], { from: [330, 160], to: [570, 220], rim: false });
    p.stroke([[337, 214], [452, 188], [565, 214]], gold, 5);
    // The peak starts four units above the lower edge of the band, 222 against 226 at the left,
    // and covers the seam.
    p.fill([[334, 222, 'c'], [452, 196], [568, 222, 'c'], [548, 254], [452, 240], [354, 254]], p.linear(334, 200, 568, 250, [0, '#4A4A66'], [0.4, '#232338'], [1, '#15152A']));
    p.ellipse(452, 177, 15, 15, gold, { stroke: '#9A6C28', strokeWidth: 3 });
    p.stroke([[452, 168], [452, 186]], '#6A4820', 3.5);
    p.stroke([[444, 180], [452, 187], [460, 180]], '#6A4820', 3.5);
  },

  body(p, pose) {
    neck(p, this);
    // Only a front is needed, as the coat hides the rest. It ends at 860, ten units below the
    // point of the coat's opening.
    cloth(p, white, [[372, 556, 'c'], [451, 606], [530, 556, 'c'], [540, 760], [451, 860], [362, 760]], { rim: false });
    // The tip of the tie at 830 stays above the coat's point at 850. Its upper corners go under
    // the collar, which is therefore painted next.
    cloth(p, { base: '#22263C', dark: '#15172A', light: '#444A6C' }, [[436, 594], [468, 594], [464, 626], [478, 780], [452, 830], [426, 780], [440, 626]], { rim: false });
    collar(p, white, [[390, 510, 'c'], [370, 546], [378, 600], [430, 628, 'c'], [450, 594, 'c'], [408, 562]]);
    cloth(p, navy, trunk(true, [[374, 552, 'c'], [400, 680], [451, 850, 'c'], [502, 680], [528, 552, 'c']]), {
      shades: [[[644, 600], [594, 760], [588, 940], [604, 1220], [700, 1220], [700, 600]]], folds: [[[290, 1000], [340, 1040], [410, 1044]], [[610, 1000], [560, 1040], [500, 1044]]] });
    // The lapels lie over the edges of the opening and end at 868, below its point. There they
    // stay ten units apart, at 446 and 456.
    collar(p, { base: '#3C4C7C', dark: navy.dark, light: '#6B80B4' }, [[374, 520, 'c'], [334, 556], [300, 640, 'c'], [342, 668, 'c'], [322, 706, 'c'], [382, 800], [446, 868, 'c'], [420, 760], [392, 640]]);
    // The list, in case.
    p.fill([[546, 700, 'c'], [604, 708, 'c'], [598, 800, 'c'], [538, 792, 'c']], '#FBF3DF', { stroke: '#C9B892', strokeWidth: 3 });
    for (const y of [722, 738, 754]) p.stroke([[556, y], [592, y + 5]], '#8A8298', 3);
    // The pocket comes after the list and hides its lower part. The last written line ends at 759,
    // just above the pocket's edge, which starts at 768.
    p.fill([[530, 768, 'c'], [612, 780, 'c'], [606, 840, 'c'], [526, 828, 'c']], navy.base);
    p.stroke([[530, 768], [612, 780]], navy.light, 4);
    // Two columns and three rows make six buttons. Five units of the dark disc show below each,
    // and the glint sits at the upper left.
    for (const y of [900, 1000, 1100]) for (const x of [410, 494]) { p.ellipse(x, y + 4, 13, 13, navy.dark); p.ellipse(x, y, 12, 12, gold); p.ellipse(x - 4, y - 4, 4, 4, '#FFF0C4'); }
    // `arms` hands on `rings` and `shirt` only for an arm that is neither behind the back nor in a
    // pocket. Since no `pocket` is given, its opening takes the navy of the sleeves.
    arms(p, this, navy, pose, { rings: gold, shirt: white });
  },
};

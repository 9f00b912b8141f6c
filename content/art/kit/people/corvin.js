/*
 * Describes one man as plain data and paints his moustache, hair and clothes with the shared kit.
 * `hair` and `body` read that data through `this`, so an object that spreads this one and swaps a
 * property is painted with its own values. Layers come from call order alone: what is painted
 * later lies on top, so `body` starts with the neck and ends with the arms.
 */
import { cloth, mirror } from '../cloth.js';
import { cast, curl, lock } from '../hair.js';
import { outline } from '../head.js';
import { skins } from '../skins.js';
import { turned } from '../turn.js';
import { close, short } from './haircut.js';
import { arms, collar, neck, trunk } from './parts.js';

/**
 * `body` reads these as `this.clothes`, so a variant can recolour him without new drawing code. A
 * replacement has to supply coat, velvet and waistcoat together, because `body` unpacks the three
 * without defaults.
 */
const clothes = { coat: { base: '#A9AEC2', dark: '#70738F', light: '#D3D6E2', weave: 'herringbone' }, velvet: { base: '#35304A', dark: '#1E1A30', light: '#5C5578' }, waistcoat: { base: '#C98F3A', dark: '#8C5A26', light: '#EBBE6C', weave: 'damask' } };

/** The Harbour Company, with his father's manners, and jokes about himself. */
export const corvin = {
  man: true, skin: { ...skins.olive, base: '#EBC6A2', light: '#F7D9B8' }, age: 0.55,
  head: { cheek: 87, jaw: 70, jawY: 440, chin: 25, chinY: 496 },
  eyes: { y: 340, apart: 45, width: 58, height: 14, tilt: 2, iris: 14.5, colours: ['#D9C79A', '#8F7446', '#4A3620'], lash: '#2A1C1E' },
  brows: { above: 30, length: 60, arch: 10, thick: 9, colour: '#2C2430' },
  nose: { width: 15, y: 409, hump: 5, reach: 4 },
  lips: { width: 52, y: 444, upper: 5, lower: 8.5, colour: '#C9806C', dark: '#AC6655', line: '#6E3B36', shine: 0.2 },
  expressions: {
    neutral: { smile: 5, open: 0.94, outer: 1.5 }, happy: { gap: 8, quirk: 4 }, sad: { smile: -1, look: [4, 7] }, angry: { quirk: 4, lop: 2 }, surprised: { quirk: 6, lift: 6, gap: 6, lop: 2 },
  },
  tone: { base: '#2F2A38', dark: '#1D1925', deep: '#14111B', light: '#55505F', shine: '#A7A1B4' },

  marks(p) {
    // The x values count from the middle of the face, so a side of -1 turns 2, 14, 30 into -2,
    // -14, -30. The strokes run at y 425 to 434, between the nose at 409 and the lips at 444. The
    // taper gives 0.9 at t = 0, 0.7 at 0.5 and 0.1 at 1, hence the thin tips.
    for (const side of [-1, 1]) p.brush(turned([[side * 2, 427], [side * 14, 425], [side * 30, 434]], 6), '#2C2430', 7, t => 0.9 - 0.8 * t ** 2, { opacity: 0.9, blur: 0.4 });
  },

  hair(p, h) {
    p.group(close, () => {
      short(p, h, this, { seed: 91, rise: 146, line: 232, grey: '#B9B4C0' });
      // It goes back in waves from a peak, and one of them is grey.
      const fill = p.linear(350, 130, 580, 270, [0, h.light], [0.5, h.base], [1, h.dark]), grey = { base: '#C9C3D0', dark: '#8F889C', light: '#F2EFF6', shine: '#FFFFFF' };
      cast(p, outline(this), [[340, 200], [352, 262], [396, 246], [440, 268], [488, 246], [546, 266], [560, 200]]);
      lock(p, h, [[350, 300], [362, 256], [396, 238], [442, 258], [490, 238], [534, 258], [548, 300]], [[334, 262], [336, 186], [384, 136], [450, 122], [516, 134], [570, 186], [574, 262]], { fill, strands: 14, seed: 92, shine: [0.3, 0.5] });
      curl(p, h, [[438, 250], [414, 204], [372, 176], [340, 200], [334, 258]], 50, { fill, seed: 93, shine: [0.2, 0.5] });
      curl(p, h, [[446, 250], [462, 196], [512, 160], [560, 186], [574, 250]], 56, { fill, seed: 94, shine: [0.2, 0.5] });
      // The grey curl comes before the last dark one, so that one can overlap it. It needs its own
      // flat fill, since the shared gradient is mixed from `h` and would make it as dark as its
      // neighbours.
      curl(p, grey, [[441, 246], [450, 196], [484, 158], [530, 152]], 15, { fill: grey.base, seed: 95, strands: 3 });
      curl(p, h, [[436, 246], [428, 186], [446, 138], [500, 124], [548, 150]], 46, { fill, seed: 96, shine: [0.2, 0.5] });
    });
  },

  clothes,
  body(p, pose) {
    const { coat, velvet, waistcoat } = this.clothes;
    p.fill([[374, 518, 'c'], [451, 500], [528, 518, 'c'], [560, 620, 'c'], [342, 620, 'c']], velvet.dark);
    neck(p, this);
    cloth(p, { base: '#F4F0F6', dark: '#B9B1CC', light: '#FFFFFF' }, [[384, 556, 'c'], [451, 610], [518, 556, 'c'], [530, 760, 'c'], [372, 760, 'c']], { rim: false });
    // The neckline dips to y 770 in the middle and leaves a V of shirt; the first button sits
    // below it, at 806.
    cloth(p, waistcoat, [[372, 600, 'c'], [451, 770, 'c'], [530, 600, 'c'], [548, 1000, 'c'], [354, 1000, 'c']], { rim: false });
    for (const y of [806, 866, 926]) { p.ellipse(452, y + 3, 7, 7, waistcoat.dark); p.ellipse(451, y, 6.5, 6.5, '#FFE9B8'); }
    p.fill([[354, 990, 'c'], [548, 990, 'c'], [560, 1220, 'c'], [340, 1220, 'c']], '#3A3650');
    // A coat that hangs open.
    const half = [[380, 556, 'c'], [292, 582], [232, 604], [248, 730], [258, 880], [262, 1040], [256, 1220, 'c'], [448, 1220, 'c'], [440, 1040], [416, 880], [392, 740]];
    // Mirroring at 451 turns x into 902 - x. At y 740 the edges lie at 392 and 510, which leaves
    // 118 open, but at the hem 448 and 454 nearly meet. The shade is already drawn on the right,
    // so it goes with the mirrored half as it is.
    cloth(p, coat, mirror(half, 451), { fill: coat.base, shades: [[[650, 600], [598, 740], [590, 940], [604, 1220], [700, 1220], [700, 600]]], folds: [[[620, 790], [570, 830], [530, 836]], [[610, 1010], [560, 1050], [500, 1056]]] });
    cloth(p, coat, half, { folds: [[[280, 1010], [340, 1050], [400, 1056]]] });
    for (const y of [1010, 1110]) { p.ellipse(424, y + 3, 12, 12, coat.dark); p.ellipse(424, y, 11, 11, velvet.base); p.ellipse(420, y - 3, 3.5, 3, velvet.light); }
    collar(p, { base: '#F4F0F6', dark: '#B9B1CC', light: '#FFFFFF' }, [[394, 512, 'c'], [378, 546], [386, 592], [430, 618, 'c'], [451, 596, 'c'], [414, 564]]);
    // A bow that he has tied himself.
    const wing = [[451, 612, 'c'], [402, 588, 'c'], [396, 614], [404, 642, 'c']];
    for (const side of [mirror(wing, 451), wing]) { p.fill(side.map(([x, y, k]) => [x, y + 6, k]), '#1F1638', { opacity: 0.35 }); cloth(p, velvet, side, { fill: velvet.light, rim: false }); }
    p.fill([[440, 600], [462, 600], [463, 628], [439, 628]], velvet.base);
    collar(p, velvet, [[372, 514, 'c'], [332, 552], [300, 632, 'c'], [344, 660, 'c'], [322, 704, 'c'], [372, 820], [420, 900, 'c'], [404, 780], [386, 660], [378, 580]]);
    // A variant may define `pinned` to put something on the coat. It runs after the lapels, so
    // they can't hide it, and before the arms, which may cross it.
    this.pinned?.(p);
    arms(p, this, coat, pose, { shirt: { base: '#F4F0F6', dark: '#B9B1CC', light: '#FFFFFF' } });
  },
};

/*
 * Paints a red-haired man in a checked linen shirt and a leather apron with tools in its pocket.
 * The hair starts from a short cut and a dark patch, over which single curls are laid one by one.
 * The body follows the order of dressing: shirt, collar, straps, bib, then the tools, the pocket
 * in front of them, and the arms. Much depends on that order, as ends of straps and tools are left
 * long and hidden by the next piece.
 */
import { cloth, mirror } from '../cloth.js';
import { curl } from '../hair.js';
import { skins } from '../skins.js';
import { close, short } from './haircut.js';
import { arms, collar, neck, trunk } from './parts.js';

/**
 * Weave and trim belong to the tone itself, so shirt, collar and sleeves get them alike by being
 * given the same object.
 */
const linen = { base: '#F0E3CB', dark: '#C6AC90', light: '#FFF8E8', weave: 'check', trim: '#C98A52' }, leather = { base: '#95603A', dark: '#683F28', light: '#BD8351' };

/**
 * In `skin` the spread stands first, so that the colours written after it win. Put last, it would
 * bring back its own value for each of them that it has too.
 */
export const rowan = {
  man: true, skin: { ...skins.ivory, base: '#F2C6A8', light: '#FADBC2', glow: '#FFEBD9', shade: '#DC9E80', deep: '#B97358', blush: '#E4796A' }, freckles: 44,
  head: { cheek: 96, jaw: 75, jawY: 436, chin: 34, chinY: 487 },
  eyes: { y: 341, apart: 47, width: 58, height: 14.5, tilt: 2, iris: 14.5, colours: ['#B9DA8E', '#5F9155', '#274A33'], lash: '#5A2A1C' },
  brows: { above: 25, length: 60, arch: 4, thick: 11.5, colour: '#A85630' },
  nose: { width: 19, y: 400 },
  beard: { colour: '#B0572E', opacity: 0.3, blur: 4 },
  lips: { width: 66, y: 438, upper: 5, lower: 8, colour: '#D98E7C', dark: '#BE7365', line: '#85473F', shine: 0.2 },
  expressions: { neutral: { smile: 5.5 }, sad: { look: [6, 7] }, surprised: { gap: 9, wide: 0.8, lift: 10 }, shy: { look: [-10, 5], lop: -3 } },
  tone: { base: '#C4602C', dark: '#91401F', deep: '#672B19', light: '#E58A47', shine: '#FFC384' },

  hair(p, h) {
    p.group(close, () => {
      short(p, h, this, { seed: 21, rise: 136, line: 246 });
      const fill = p.linear(340, 130, 570, 330, [0, h.light], [0.5, h.base], [1, h.dark]);
      // A dark ground from about x 344 to 580, so that gaps between the curls look like depth and
      // not like skin.
      p.fill([[346, 250], [344, 180], [390, 134], [470, 126], [550, 138], [580, 200], [572, 270], [500, 240]], h.dark);
      // Wind, leaves and no mirror.
      curl(p, h, [[500, 160], [556, 170], [582, 214], [576, 270], [590, 300]], 46, { fill: h.dark, seed: 22, shine: [0.2, 0.4] });
      // From here on each curl lies over the ones before it: first those at the sides, then those
      // on the crown, and last the ones that fall over the forehead. Every curl has a seed of its
      // own.
      curl(p, h, [[420, 160], [352, 172], [326, 220], [334, 270], [318, 304]], 46, { fill, seed: 23, shine: [0.2, 0.45] });
      curl(p, h, [[440, 170], [470, 130], [530, 118], [576, 146]], 50, { fill, seed: 24, shine: [0.2, 0.5] });
      curl(p, h, [[470, 160], [430, 124], [376, 126], [338, 160]], 50, { fill, seed: 29, shine: [0.2, 0.5] });
      // This and the next two start close together near x 520 and fan out to the left, ending at
      // 366, 412 and 470. The later ones are shorter and narrower, so the earlier ones stay
      // visible beyond them.
      curl(p, h, [[520, 160], [450, 136], [376, 158], [350, 216], [366, 266]], 56, { fill, seed: 25, shine: [0.25, 0.55] });
      curl(p, h, [[520, 166], [460, 158], [408, 188], [394, 236], [412, 272]], 48, { fill, seed: 26, shine: [0.25, 0.55] });
      curl(p, h, [[520, 170], [476, 184], [454, 222], [470, 262]], 40, { fill, seed: 27, shine: [0.25, 0.55] });
      // The only curl of the fringe that falls to the right. It closes the side that the fan
      // leaves open.
      curl(p, h, [[490, 166], [528, 186], [542, 226], [528, 264]], 42, { fill, seed: 28 });
    });
  },

  body(p, pose) {
    neck(p, this);
    cloth(p, linen, trunk(true, [[372, 556, 'c'], [420, 640], [448, 730, 'c'], [484, 640], [530, 556, 'c']]), {
      shades: [[[640, 600], [592, 740], [588, 900], [604, 1220], [700, 1220], [700, 600]]], folds: [[[300, 700], [350, 740], [400, 740]], [[600, 690], [560, 740], [510, 750]]],
    });
    // The slit begins four units above the point of the neckline at 730, so that they join, and
    // runs down to the upper edge of the bib at 800.
    p.stroke([[448, 726], [451, 800]], linen.dark, 4);
    collar(p, linen, [[388, 512, 'c'], [360, 546], [340, 612], [400, 656, 'c'], [412, 610], [404, 560]]);
    // Each strap is a shadow, moved by 2 and 5, then a dark line of 21 and a lighter one of 15,
    // which leaves an edge of three units on both sides. `map` makes new points, so the strap
    // itself is not moved by its shadow.
    for (const strap of [[[372, 800], [350, 690], [342, 592]], [[530, 800], [552, 690], [560, 592]]]) { p.stroke(strap.map(([x, y]) => [x + 2, y + 5]), linen.dark, 22); p.stroke(strap, leather.dark, 21); p.stroke(strap, leather.base, 15); }
    // The sides curve in at the chest and show much of the shirt. At the hem the bib comes within
    // two units of the trunk on each side, 266 against 264.
    const bib = [[356, 790, 'c'], [451, 800], [546, 790, 'c'], [560, 880], [598, 960, 'c'], [626, 1090], [636, 1220, 'c'], [266, 1220, 'c'], [276, 1090], [304, 960, 'c'], [342, 880]];
    cloth(p, leather, bib, { from: [320, 780], to: [600, 1060], shades: [[[546, 780], [530, 940], [566, 1220], [680, 1220], [680, 780]]], folds: [[[330, 1010], [390, 1036], [440, 1030]], [[590, 1000], [540, 1040], [500, 1044]]] });
    p.stroke([[366, 804], [451, 812], [536, 804]], '#E0B077', 3, { strokeDasharray: '9 7' });
    // The studs sit at 372 and 530, exactly where the straps end, and so seem to hold them. The
    // ends themselves, at y 800, are already under the bib.
    for (const x of [372, 530]) { p.ellipse(x, 806, 9, 9, '#FFC966'); p.ellipse(x - 2, 803, 3, 3, '#FFF3DF'); }
    // The outline is set down here, but the pocket is painted only after the tools, so that it
    // covers their lower ends: they reach down to 930, and its edge is at 900 to 908.
    const pocket = [[376, 900, 'c'], [451, 908], [526, 900, 'c'], [522, 1010, 'c'], [451, 1026], [380, 1010, 'c']];
    // Shears, and a twig of glass.
    p.stroke([[410, 930], [404, 870], [396, 850]], '#8C93A8', 8);
    p.stroke([[480, 930], [490, 860], [482, 800]], '#7BB6BE', 4);
    // The leaves are diamonds, 0.8 times as wide as they are high. With `a` = 12 the first goes
    // from 788 to 812 in height and from 466.4 to 485.6 across.
    for (const [x, y, a] of [[476, 800, 12], [500, 828, 10], [474, 842, 10]]) p.fill([[x, y - a], [x + a * 0.8, y], [x, y + a], [x - a * 0.8, y]], '#BDF1EF', { opacity: 0.9, stroke: '#fff', strokeWidth: 1.5 });
    // The tones move up by one step: the apron's light is the base here and its base the dark,
    // which sets the pocket off from the leather behind it.
    cloth(p, { base: leather.light, dark: leather.base, light: '#D39A64' }, pocket, { rim: false });
    p.stroke(mirror([[380, 914], [451, 921], [522, 914]], 451), '#F0C48C', 3, { strokeDasharray: '9 7' });
    // `pocket` has to be given, since a hand in the apron's pocket would otherwise go into an
    // opening of checked linen.
    arms(p, this, linen, pose, { bare: true, pocket: leather });
  },
};

/*
 * Describes one man as data and paints his hair and his working clothes. The measures, colours and
 * expressions are properties that other objects can spread and override, while `hair` and `body`
 * do the painting. `hair` sets short hair first and lays curls over it; `body` goes from neck to
 * jersey, collar, trousers, belt and tools, and ends with the arms, each layer covering part of
 * the one before.
 */
import { cloth, ribs } from '../cloth.js';
import { curl } from '../hair.js';
import { skins } from '../skins.js';
import { close, short } from './haircut.js';
import { arms, neck, trunk } from './parts.js';

/**
 * `body` uses these two directly and not through `this`, so a variant can't recolour the clothes
 * by overriding a property; it needs a `body` of its own.
 */
const wool = { base: '#2E4272', dark: '#1C294F', light: '#48629A', weave: 'knit' }, canvas = { base: '#2F2B45', dark: '#1E1B30', light: '#3A3550' };

export const elias = {
  man: true, skin: skins.tan,
  laughs: 0.5, head: { cheek: 97, jaw: 83, jawY: 430, chin: 34, chinY: 484 },
  eyes: { y: 340, apart: 47, width: 57, height: 14.5, tilt: 2, iris: 14.5, colours: ['#A9C7D8', '#4F7E9C', '#1E3A50'], lash: '#22120F' },
  brows: { above: 25, length: 60, arch: 4, thick: 11.5, colour: '#33201B' },
  nose: { width: 20, y: 402, hump: 3 },
  lips: { width: 58, y: 437, upper: 5.5, lower: 9, colour: '#CF8A72', dark: '#B56F5B', line: '#5E2A22', shine: 0.18 },
  beard: { colour: '#3A231D', light: '#7A4C36', opacity: 0.88, blur: 2.6, full: true },
  expressions: {
    neutral: { smile: 3 }, sad: { smile: -3, look: [-2, 8], wet: true }, surprised: { gap: 7 }, shy: { look: [-9, 6], smile: 8 },
  },
  tone: { base: '#3B2521', dark: '#281817', deep: '#1A0F10', light: '#5C3B30', shine: '#9A6A4C' },

  hair(p, h) {
    p.group(close, () => {
      short(p, h, this, { seed: 3, rise: 134 });
      // One gradient for five of the curls, light at the upper left and dark at the lower right,
      // so that they read as one lit mass. The first curl is plain dark and lies beneath them.
      const wave = p.linear(360, 130, 560, 280, [0, h.light], [0.5, h.base], [1, h.dark]);
      // Waves thrown to one side, and one that never stays there.
      curl(p, h, [[540, 190], [560, 230], [566, 280], [552, 320]], 44, { fill: h.dark, seed: 2 });
      curl(p, h, [[500, 150], [552, 176], [560, 226], [534, 262]], 50, { fill: wave, seed: 4, shine: [0.2, 0.6] });
      curl(p, h, [[470, 160], [420, 138], [350, 168], [334, 230], [350, 290]], 56, { fill: wave, seed: 5, shine: [0.3, 0.6] });
      curl(p, h, [[500, 168], [440, 158], [384, 190], [366, 236], [384, 270]], 54, { fill: wave, seed: 6, shine: [0.3, 0.6] });
      curl(p, h, [[520, 176], [470, 172], [424, 206], [412, 246], [432, 276]], 46, { fill: wave, seed: 7, shine: [0.3, 0.6] });
      curl(p, h, [[490, 170], [530, 196], [536, 236], [510, 270]], 42, { fill: wave, seed: 8, shine: [0.2, 0.5] });
    });
  },

  body(p, pose) {
    neck(p, this);
    cloth(p, wool, trunk(true, [[382, 540, 'c'], [451, 584], [520, 540, 'c']]), {
      shades: [[[640, 600], [588, 740], [584, 900], [600, 1220], [700, 1220], [700, 600]]],
      folds: [[[290, 760], [340, 800], [420, 806]], [[300, 1080], [380, 1116], [450, 1120]], [[610, 780], [550, 820], [490, 824]], [[600, 1040], [530, 1090], [480, 1096]]],
    });
    // A fisherman's pattern across the chest.
    for (let x = 320; x < 600; x += 33) {
      // Nine diamonds, from x 320 to 584. Each is 32 wide at a step of 33, so neighbours stay 1
      // apart; a smaller step would make them cross.
      p.stroke([[x, 700, 'c'], [x + 16, 724, 'c'], [x, 748, 'c'], [x - 16, 724, 'c'], [x, 700, 'c']], wool.light, 3.5, { opacity: 0.75 });
    }
    p.stroke([[276, 684], [451, 690], [626, 684]], wool.light, 4, { opacity: 0.6 });
    p.stroke([[276, 764], [451, 770], [626, 764]], wool.light, 4, { opacity: 0.6 });
    const collar = [[389, 510, 'c'], [372, 546], [400, 584], [451, 602], [502, 584], [530, 546], [513, 510, 'c'], [490, 534], [451, 545], [412, 534]];
    p.fill(collar.map(([x, y, k]) => [x, y + 9, k]), wool.dark, { opacity: 0.7 });
    cloth(p, { base: '#3A5288', dark: wool.dark, light: '#5A76AE' }, collar, {});
    // The collar bends at its middle, so its ribs are set in two calls that share the points at x
    // 451. Move these together, or a gap opens there.
    ribs(p, wool.dark, [[388, 532], [451, 556]], [[384, 566], [451, 598]], 7);
    ribs(p, wool.dark, [[451, 556], [514, 532]], [[451, 598], [518, 566]], 7);
    // What a boatbuilder has at hand: a broad belt, and a rule that folds.
    cloth(p, canvas, [[262, 1092, 'c'], [451, 1108], [640, 1092, 'c'], [642, 1230, 'c'], [260, 1230, 'c']], { rim: false });
    ribs(p, wool.dark, [[266, 1050], [451, 1064]], [[264, 1088], [451, 1102]], 12);
    ribs(p, wool.dark, [[451, 1064], [636, 1050]], [[451, 1102], [638, 1088]], 12);
    p.stroke([[262, 1118], [451, 1132], [640, 1118]], '#3A2219', 36, { strokeLinecap: 'butt' });
    // The leather is 28 wide and lies 4 higher than the dark stroke of 36. At the left end both
    // start at y 1100, but the dark one ends at 1136 and the leather at 1128, so the shadow shows
    // below the belt and not above.
    p.stroke([[262, 1114], [451, 1128], [640, 1114]], '#8A5531', 28, { strokeLinecap: 'butt' });
    p.stroke([[424, 1108, 'c'], [480, 1108, 'c'], [480, 1150, 'c'], [424, 1150, 'c'], [424, 1108, 'c']], '#E0B45C', 7);
    p.stroke([[538, 1100], [532, 1216]], '#E9C46E', 22, { strokeLinecap: 'butt' });
    // Six marks, from y 1116 to 1196, which stop short of the rule's lower end at 1216.
    for (let y = 1116; y < 1210; y += 16) p.stroke([[528, y], [538, y]], '#6B4A2C', 3);
    arms(p, this, wool, pose, { bare: true, pocket: canvas });
  },
};

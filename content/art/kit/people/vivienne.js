/*
 * Draws a woman with long waved hair, a sequined gown, jewels and gloves. The hair is split into a
 * flat back and a front, which is built up from side waves to crown, locks, silver strands and
 * earrings. The body paints bare skin first and then lays the neck, gown, necklace and arms over
 * it. Whether arms and gloves appear depends on a flag of the picture and one of the person.
 */
import { cloth } from '../cloth.js';
import { cast, crown, curl, lock, parting } from '../hair.js';
import { outline } from '../head.js';
import { skins } from '../skins.js';
import { flesh } from '../limb.js';
import { talk } from '../talk.js';
import { axis, neck, trunk } from './parts.js';

const velvet = { base: '#1F7A5C', dark: '#0F4C3D', light: '#43A67F', weave: 'sequins', trim: '#A6F0CC' }, silk = { base: '#35987A', dark: '#17614B', light: '#86D9B8' }, gold = '#F0C25C';

export const vivienne = {
  skin: skins.ivory, age: 0.3,
  head: { cheek: 93, jaw: 73, jawY: 428, chin: 21, chinY: 476 },
  eyes: { y: 340, apart: 48, width: 64, height: 17, tilt: 6, iris: 16.5, colours: ['#A6D6A4', '#4E8E6C', '#1D4335'], lash: '#1C0E14', shadow: '#7A4A6A' },
  brows: { above: 33, length: 62, arch: 8, thick: 8, colour: '#7A3C2C' },
  nose: { width: 15, y: 399 },
  lips: { width: 60, y: 432, upper: 9, lower: 12, colour: '#CB3A50', dark: '#A6243C', line: '#5A1020', shine: 0.5 },
  expressions: { neutral: { smile: 6, open: 0.94, outer: 1.5 }, sad: { open: 0.76, smile: -1.5, look: [5, 5] }, surprised: { gap: 6, quirk: 5, lift: 5 }, angry: { quirk: 5 }, shy: { open: 0.6 } },
  tone: { base: '#8E3523', dark: '#61211B', deep: '#431617', light: '#B95434', shine: '#F09A62' },

  hairBack(p, h) { p.fill([[350, 220], [300, 360], [290, 500], [330, 600], [451, 560], [576, 600], [622, 500], [606, 360], [556, 220]], h.deep); },

  hair(p, h) {
    // Two calls, one for either side of the parting; both shapes begin with the same two points,
    // so they meet there without a gap.
    cast(p, outline(this), [[420, 150], [424, 236], [480, 254], [528, 290], [546, 340], [548, 480], [620, 480], [600, 150]]);
    cast(p, outline(this), [[420, 150], [424, 236], [392, 260], [366, 310], [360, 380], [362, 480], [300, 480], [300, 150]]);
    const fill = p.linear(296, 220, 630, 340, [0, h.light], [0.4, h.base], [0.66, h.base], [1, h.dark]), side = p.linear(0, 300, 0, 630, [0, h.dark], [0.5, h.base], [1, h.dark]);
    // Old-fashioned waves, set every evening at six.
    const wave = { profile: t => 0.35 + 0.65 * Math.sin(Math.PI * (0.15 + 0.8 * t)) };
    // With the `wave` profile the curl is about 0.65 broad at its root, 1 a little before the
    // middle and 0.45 at its tip. These side waves go before the crown, which then covers their
    // roots.
    curl(p, h, [[570, 300], [616, 380], [590, 470], [630, 560], [590, 630]], 74, { fill: side, seed: 3, strands: 6, shine: [0.3, 0.5], ...wave });
    curl(p, h, [[330, 300], [290, 380], [316, 470], [274, 560], [312, 634]], 72, { fill: side, seed: 4, strands: 6, shine: [0.3, 0.5], ...wave });
    crown(p, fill, [[304, 300], [314, 222], [350, 164], [404, 134], [460, 126], [520, 135], [570, 172], [600, 230], [612, 300]], [[545, 300], [490, 250], [425, 238], [366, 300]]);
    // This lock and the next start at almost the same points beside the parting and fall to
    // opposite sides. They share the crown's gradient, so the light does not jump between them.
    lock(p, h, [[424, 244], [482, 251], [524, 282], [541, 332], [560, 390], [548, 450], [574, 520], [570, 590], [592, 648]], [[430, 129], [516, 136], [580, 180], [606, 264], [628, 360], [604, 440], [640, 530], [630, 600], [600, 652]], { fill, strands: 14, seed: 5, shine: [0.16, 0.3] });
    lock(p, h, [[426, 244], [394, 262], [363, 304], [352, 350], [334, 400], [346, 460], [326, 530], [330, 590], [308, 650]], [[430, 129], [348, 166], [309, 240], [300, 320], [276, 390], [298, 460], [262, 540], [274, 606], [300, 652]], { fill, strands: 12, seed: 6, shine: [0.16, 0.32] });
    curl(p, h, [[424, 206], [484, 214], [544, 242], [578, 310], [582, 370], [600, 420]], 44, { fill, seed: 7, strands: 6, shine: [0.2, 0.5] });
    // The silver she doesn't hide.
    const silver = { base: '#D8C6C8', dark: '#B0705E', light: '#F3EAEA', shine: '#FFFFFF' };
    // `Math.min` keeps the sine from going below zero: at t = 1 it would otherwise see 1.02 *
    // Math.PI, and a negative number to the power 0.8 is NaN, which would spoil the path. At t = 0
    // the added 0.02 leaves a width of about 0.11. The gradient starts and ends in reds, so the
    // silver grows out of the hair and melts back into it.
    curl(p, silver, [[430, 190], [488, 218], [540, 268], [568, 330], [590, 400], [578, 460], [600, 530]], 36, { fill: p.linear(430, 190, 590, 520, [0, '#9A4630'], [0.2, '#E3D6D8'], [0.65, '#D8C6C8'], [1, '#8E3523']), seed: 8, strands: 6, profile: t => Math.sin(Math.PI * Math.min(1, 0.02 + t)) ** 0.8 });
    curl(p, silver, [[410, 200], [366, 252], [340, 320], [326, 390]], 15, { fill: '#CDB4B4', seed: 9, strands: 3, opacity: 0.85, profile: t => Math.sin(Math.PI * Math.min(1, 0.02 + t)) ** 0.8 });
    parting(p, h, [[425, 245], [424, 206], [426, 166]]);
    // The earrings come last so that no lock covers them. The wire ends at y = 424, 4 below the
    // top of the stone, which hides the joint.
    for (const x of [343, 558]) { p.stroke([[x, 402], [x, 424]], gold, 3); p.fill([[x, 420], [x + 9, 440], [x, 462], [x - 9, 440]], '#2FA37C', { stroke: gold, strokeWidth: 3 }); }
  },

  body(p, pose) {
    const s = this.skin;
    // The skin of the shoulders reaches down to y = 800, well below the neckline at 664 to 716, so
    // no gap can open between it and the gown.
    p.fill([[axis - 47, 500, 'c'], [axis - 60, 545], [axis - 130, 572], [axis - 172, 594], [axis - 144, 700], [axis - 134, 800], [axis + 134, 800], [axis + 144, 700], [axis + 172, 594], [axis + 130, 572], [axis + 60, 545], [axis + 47, 500, 'c']], s.base);
    neck(p, this);
    // Dropping the points at y = 640 and above takes the shoulders off the trunk and leaves a
    // strapless gown. The neckline given here lies wholly below that height and survives; one
    // raised above it would lose points.
    const gown = trunk(false, [[300, 690, 'c'], [350, 664], [400, 672], [451, 716], [502, 672], [552, 664], [604, 690, 'c']]).filter(([x, y]) => y > 640);
    cloth(p, velvet, gown, { shades: [[[610, 640], [570, 760], [556, 900], [584, 1220], [680, 1220], [680, 640]]],
      folds: [[[320, 900], [390, 950], [500, 940]], [[330, 960], [400, 990], [520, 960]], [[590, 880], [520, 920], [420, 900]], [[350, 1010], [330, 1110], [316, 1216]], [[530, 990], [560, 1100], [580, 1216]]], lights: [[[336, 700], [352, 790], [348, 880]], [[420, 720], [424, 800], [416, 880]]] });
    p.stroke([[302, 690], [350, 666], [400, 674], [451, 718], [502, 674], [552, 666], [602, 690]], velvet.light, 6);
    // Emeralds.
    p.stroke([[386, 538], [400, 570], [418, 594], [451, 612], [484, 594], [502, 570], [516, 538]], gold, 5);
    // The middle stone is the largest, and as the height adds 2 to the radius it measures 11 by
    // 13. The stones follow the curve of the gold chain and cover it.
    for (const [x, y, r] of [[414, 584, 6], [431, 602, 7], [451, 614, 11], [471, 602, 7], [488, 584, 6]]) { p.ellipse(x, y, r, r + 2, '#2FA37C', { stroke: gold, strokeWidth: 2.5 }); p.ellipse(x - 2, y - 3, 2, 2.5, '#D9FFE9'); }
    // Long gloves, unless she has taken them off.
    if (!p.armless) for (const arm of [talk(pose[1], false, true), talk(pose[0], false)]) {
      flesh(p, s, arm, { bare: 0 });
      // The glove goes over an arm that is already painted, so without it the skin is complete.
      // `bare` is not among the fields above, so gloves are worn unless it is set on the object
      // the method is called on.
      if (!this.bare) flesh(p, s, arm, { glove: silk });
    }
  },
};

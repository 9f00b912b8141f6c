/*
 * Draws a person with a side braid, a navy jersey and a yellow coat with a hood. The face is data;
 * the hair comes in two methods, a flat mass for the back and the detailed front, so that a caller
 * can paint other things between them. In the body the layers go outwards from neck to jersey,
 * coat, arms and hood, and both palettes at the top are shared by several of these layers.
 */
import { cloth, mirror, ribs } from '../cloth.js';
import { braid, cast, crown, curl, lock, parting, strand, wisps } from '../hair.js';
import { outline } from '../head.js';
import { skins } from '../skins.js';
import { arms, neck } from './parts.js';

const oilskin = { base: '#EDB12E', dark: '#B5791F', light: '#FFD967' }, navy = { base: '#34456F', dark: '#222F52', light: '#53679A' };

/**
 * The spread of the shared skin has to come first, because the colours after it replace those of
 * the same name.
 */
export const tilda = {
  skin: { ...skins.tan, base: '#E8B896', light: '#F5CFAF', blush: '#DB6F60' }, age: 1, plain: true,
  head: { cheek: 96, jaw: 80, jawY: 428, chin: 26, chinY: 474 },
  eyes: { y: 342, apart: 46, width: 57, height: 13.5, tilt: -1, iris: 14, colours: ['#CFEAF2', '#6FA6C0', '#2F5B75'], lash: '#5A3D38' },
  brows: { above: 28, length: 56, arch: 5, thick: 9, colour: '#CFC6C2' },
  nose: { width: 18, y: 403, hump: 3, reach: 3 },
  lips: { width: 56, y: 434, upper: 4.5, lower: 7, colour: '#CF8A7A', dark: '#B87266', line: '#74423A', shine: 0.12 },
  expressions: {
    neutral: { smile: 3.5 }, happy: { gap: 12 }, sad: { look: [0, 7], wet: true }, surprised: { gap: 6, inner: 5 }, angry: { wide: 1 }, shy: { look: [-9, 4] },
  },
  tone: { base: '#E6E0E0', dark: '#B4AAB6', deep: '#857B8F', light: '#F8F4F1', shine: '#FFFFFF' },

  hairBack(p, h) { p.fill([[360, 260], [358, 390], [400, 440], [520, 450], [560, 400], [552, 260]], h.deep); },

  hair(p, h) {
    cast(p, outline(this), [[300, 150], [300, 400], [350, 372], [358, 306], [390, 262], [450, 244], [510, 258], [544, 306], [552, 372], [600, 400], [600, 150]]);
    // Both gradients use canvas coordinates, so the crown and the two big locks can share `fill`
    // and the light runs on across their borders. `right` changes only with the height, from dark
    // at y = 340 to the base colour at 560.
    const fill = p.linear(320, 200, 600, 320, [0, h.light], [0.5, h.base], [1, h.dark]), right = p.linear(0, 340, 0, 560, [0, h.dark], [1, h.base]);
    // The profile is about 0.63 at both ends (t = 0 and t = 1) and 1 in the middle, so the curl
    // swells without running out to a point.
    curl(p, h, [[560, 340], [584, 420], [592, 500], [584, 560]], 70, { fill: right, seed: 3, strands: 7, profile: t => 0.5 + 0.5 * Math.sin(Math.PI * (t + 0.1) / 1.2) });
    braid(p, h, [[584, 520], [606, 620], [602, 720], [584, 820], [590, 880]], 68, 9);
    curl(p, h, [[590, 846], [596, 880], [584, 920], [598, 956]], 36, { seed: 4, strands: 4 });
    // The ribbon hides a joint: the braid runs down to y = 880 and the loose tail already begins
    // at 846, so it has to be painted after both.
    p.fill([[570, 840], [590, 846], [610, 840], [608, 860], [590, 866], [571, 858]], '#C8525F');
    crown(p, fill, [[324, 310], [328, 234], [356, 176], [402, 143], [450, 134], [500, 142], [548, 172], [580, 228], [591, 300]], [[540, 300], [498, 254], [448, 242], [402, 256], [362, 300]]);
    lock(p, h, [[448, 246], [494, 251], [528, 280], [544, 326], [550, 390], [570, 460], [578, 530]], [[442, 136], [502, 144], [556, 182], [587, 258], [598, 350], [612, 450], [608, 530]], { fill, strands: 12, seed: 5, shine: [0.16, 0.4] });
    lock(p, h, [[450, 246], [406, 254], [370, 286], [352, 336], [347, 380], [350, 410]], [[446, 136], [390, 148], [342, 194], [325, 262], [323, 346], [344, 416]], { fill, strands: 11, seed: 6, shine: [0.16, 0.4] });
    parting(p, h, [[449, 247], [448, 208], [446, 168]]);
    wisps(p, h.base, [[[404, 140], [360, 166], [332, 208], [321, 252]], [[500, 140], [548, 166], [580, 208], [594, 254]]]);
    strand(p, h, [[440, 200], [390, 230], [352, 296], [336, 350], [342, 400], [326, 440]], 15, { fill: h.light, seed: 7, strands: 2 });
    strand(p, h, [[462, 200], [520, 246], [556, 310], [574, 360], [566, 410]], 13, { fill: h.light, seed: 8, strands: 2 });
  },

  body(p, pose) {
    neck(p, this);
    cloth(p, navy, [[368, 556, 'c'], [451, 570], [534, 556, 'c'], [560, 760], [540, 1220], [360, 1220], [340, 760]], { rim: false });
    const roll = [[396, 496, 'c'], [374, 536], [380, 584], [451, 606], [522, 584], [528, 536], [506, 496, 'c'], [484, 528], [451, 538], [418, 528]];
    cloth(p, navy, roll, { shades: [[[500, 490], [488, 550], [480, 620], [560, 620], [560, 490]]], rim: false });
    // The ribs come in two halves that meet at x = 451, where the collar hangs lowest; a single
    // straight span would miss that dip.
    ribs(p, navy.dark, [[384, 528], [451, 546]], [[384, 576], [451, 600]], 8);
    ribs(p, navy.dark, [[451, 546], [518, 528]], [[451, 600], [518, 576]], 8);
    // One front of the coat, left of the middle. Its inner edge stops short of x = 451, so the
    // mirrored half leaves a gap in which the jersey shows: at y = 1000 it runs from 440 to 462.
    const half = [[374, 556, 'c'], [298, 584], [262, 608], [274, 720], [286, 830], [284, 950], [270, 1060], [256, 1220, 'c'], [446, 1220, 'c'], [440, 1000], [428, 820], [396, 660]];
    cloth(p, oilskin, mirror(half, 451), { fill: oilskin.base, shades: [[[640, 600], [582, 760], [576, 940], [596, 1220], [700, 1220], [700, 600]]], folds: [[[606, 760], [550, 800], [510, 806]], [[590, 1010], [540, 1050], [500, 1056]]] });
    cloth(p, oilskin, half, { folds: [[[290, 760], [340, 800], [400, 806]], [[300, 1010], [350, 1050], [410, 1056]]], lights: [[[292, 640], [312, 760], [318, 900]]], shades: [[[416, 700], [424, 900], [422, 1220], [460, 1220], [460, 700]]] });
    for (const y of [760, 890, 1020, 1150]) { p.fill([[418, y - 8, 'c'], [468, y - 6, 'c'], [468, y + 8, 'c'], [418, y + 8, 'c']], '#6B4A2C'); p.ellipse(414, y, 9, 9, '#D8DCE6'); p.ellipse(411, y - 3, 3, 3, '#fff'); }
    // The arms are drawn here and again with `isLower` after the hood, so that what the second
    // call paints lies over the hood instead of under it.
    arms(p, this, oilskin, pose);
    const hood = [[386, 508, 'c'], [342, 536], [306, 590], [322, 650], [388, 690, 'c'], [410, 660], [382, 590]];
    // `side === hood` compares the arrays themselves, so the list has to hold `hood` and not a
    // copy. The folds of the other side are written out as reflections about 451: 358 becomes 902
    // - 358 = 544.
    for (const side of [mirror(hood, 451), hood]) {
      p.fill(side.map(([x, y, k]) => [x, y + 11, k]), oilskin.dark, { opacity: 0.75 });
      cloth(p, { base: '#F6C445', dark: oilskin.dark, light: '#FFE58C' }, side, { folds: side === hood ? [[[358, 540], [334, 596], [372, 664]]] : [[[544, 540], [568, 596], [530, 664]]], width: 9 });
    }
    arms(p, this, oilskin, pose, { isLower: true });
  },
};

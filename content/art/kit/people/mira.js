/*
 * Paints one person's hair, body and café apron from fixed coordinates, with the measurements and
 * colours of the face held beside them as data. Each call paints on `p` at once, so whatever comes
 * later lies on top, and the order of the calls is the order of the layers. The hair methods take
 * their tones as `h`, while `neck` and `arms` get the whole person and read the skin from it. The
 * apron is exported by itself because it needs nothing but `p`; `body` puts it between the shirt
 * and the arms.
 */
import { cloth } from '../cloth.js';
import { cast, curl } from '../hair.js';
import { outline } from '../head.js';
import { skins } from '../skins.js';
import { arms, neck, trunk, towel } from './parts.js';

const shirt = { base: '#FFF1DC', dark: '#D8BFAE', light: '#FFFAF0' }, red = { base: '#C8525F', dark: '#943748', light: '#E4808C' };
const scarf = { base: '#E8A92F', dark: '#B4741F', light: '#FFD067' };

/** An apron of the café; whoever washes up there gets one. */
export function apron(p) {
  // At the waist, y 930, the bib runs from 328 to 574 and leaves ten units of `trunk(false)` to be
  // seen on each side (318 to 584). At the hem it reaches four units beyond that trunk, 262
  // against 266.
  const bib = [[366, 716, 'c'], [451, 726], [536, 716, 'c'], [552, 820], [574, 930, 'c'], [606, 1060], [640, 1220, 'c'], [262, 1220, 'c'], [296, 1060], [328, 930, 'c'], [350, 820]];
  // Both straps are laid down dark at 17 and then again at 12, which leaves a rim of 2.5 on each
  // side. They have to come before the bib, which covers their lower ends at y 720.
  for (const strap of [[[368, 720], [350, 650], [352, 580]], [[534, 720], [552, 650], [550, 580]]]) p.stroke(strap, red.dark, 17);
  for (const strap of [[[368, 720], [350, 650], [352, 580]], [[534, 720], [552, 650], [550, 580]]]) p.stroke(strap, red.base, 12);
  cloth(p, red, bib, { from: [330, 700], to: [600, 1000], shades: [[[540, 700], [520, 900], [556, 1220], [680, 1220], [680, 700]]], folds: [[[340, 960], [330, 1090], [310, 1216]], [[400, 970], [396, 1090], [386, 1216]], [[510, 970], [520, 1080], [526, 1216]]] });
  // The light band is narrower and four units higher than the dark one: it covers 925.5 to 934.5
  // of 926.5 to 941.5 at its ends, so the dark shows as a shadow below it.
  p.stroke([[326, 934], [451, 952], [576, 934]], red.dark, 15);
  p.stroke([[326, 930], [451, 948], [576, 930]], red.light, 9);
  p.fill([[394, 800, 'c'], [451, 806], [508, 800, 'c'], [506, 880, 'c'], [451, 892], [396, 880, 'c']], red.light, { opacity: 0.55 });
  // A cup, embroidered by her.
  p.stroke([[432, 832, 'c'], [436, 858, 'c'], [462, 858, 'c'], [466, 832, 'c'], [432, 832, 'c']], '#FFF1DC', 4);
  p.stroke([[466, 838], [476, 844], [464, 852]], '#FFF1DC', 3.5);
}

/**
 * There is no `man` here, so `neck` takes the half width of 53 instead of 66, and `arms` uses the
 * narrower area for its shadows.
 */
export const mira = {
  skin: skins.brown,
  head: { cheek: 98, jaw: 78, jawY: 424, chin: 22, chinY: 468 },
  eyes: { y: 341, apart: 48, width: 64, height: 20, tilt: 4, iris: 18, colours: ['#B5713C', '#5E3018', '#27120C'], lash: '#160A0D', shadow: '#7A4230' },
  brows: { above: 34, length: 58, arch: 7, thick: 8.5, colour: '#2C1814' },
  nose: { width: 18, y: 397 },
  lips: { width: 62, y: 430, upper: 9, lower: 13, colour: '#C96A66', dark: '#A84D52', line: '#5C222A', shine: 0.45 },
  expressions: { neutral: { smile: 7 }, happy: { gap: 17 }, sad: { look: [0, 6], wet: true }, surprised: { open: 1.3, gap: 14, round: true, wide: 0.62 }, angry: { open: 0.92, gap: 7, wide: 0.84 } },
  tone: { base: '#33201F', dark: '#221416', deep: '#170C10', light: '#54352D', shine: '#95634A' },

  hairBack(p, h) {
    p.fill([[366, 200], [352, 156], [378, 128], [428, 108], [486, 106], [532, 126], [554, 156], [546, 200]], h.deep);
    p.fill([[360, 300], [352, 400], [390, 470], [510, 470], [552, 400], [548, 300]], h.deep);
  },

  hair(p, h) {
    cast(p, outline(this), [[300, 150], [300, 340], [350, 300], [380, 262], [440, 246], [510, 258], [546, 300], [600, 340], [600, 150]]);
    // All that is worn on the head moves down ten units together. What is painted before or after
    // the group keeps its own place, so a scarf corner at y 318 in here meets a side curl at y 328
    // out there.
    p.group({ transform: 'translate(0 10)' }, () => {
      // Curls piled above the scarf.
      const pile = [[380, 170, 340, 136], [420, 160, 366, 104], [540, 168, 572, 130], [500, 160, 546, 100], [440, 150, 408, 86], [480, 150, 508, 82], [460, 150, 454, 78],
        [400, 170, 378, 124], [516, 170, 538, 122], [440, 166, 428, 112], [482, 166, 490, 110]];
      // Each entry holds root and tip, and the two points between them swerve to opposite sides.
      // The first goes from 380, 170 by 354, 158 and 362, 146 to 340, 136; the next one swerves
      // the other way. The profile starts at about 0.49, is full near the middle and ends at about
      // 0.37. Its sine must stay above zero for `t` from 0 to 1, as a negative number to the power
      // of 0.6 would be NaN.
      pile.forEach(([x, y, u, v], i) => curl(p, h, [[x, y], [x + (u - x) * 0.3 + (i % 2 ? 14 : -14), y + (v - y) * 0.35], [x + (u - x) * 0.75 + (i % 2 ? -12 : 12), y + (v - y) * 0.7], [u, v]], 46,
        { fill: i % 3 ? h.base : h.light, seed: i + 3, strands: 3, shine: [0.3, 0.7], profile: t => Math.sin(Math.PI * (0.1 + 0.84 * t)) ** 0.6 }));
      // Hairline and the scarf round the head.
      p.fill([[347, 344, 'c'], [352, 300], [384, 262], [440, 244], [506, 252], [542, 292], [552, 340, 'c'], [570, 270], [500, 200], [400, 200], [336, 270]], h.dark);
      // The lower edge goes from left to right, then the upper edge comes back from right to left,
      // so that the outline closes without crossing itself.
      const band = [[332, 318, 'c'], [354, 262], [402, 228], [458, 218], [516, 232], [556, 270], [572, 316, 'c'], [584, 244], [552, 178], [500, 150], [448, 144], [388, 156], [340, 196], [322, 260]];
      cloth(p, scarf, band, { from: [330, 160], to: [580, 300], folds: [[[330, 290], [380, 214], [460, 190], [530, 210]], [[342, 240], [396, 188], [470, 168], [540, 196]], [[572, 290], [540, 222], [480, 200]]], width: 7 });
      for (const [x, y] of [[368, 220], [412, 190], [462, 180], [510, 196], [548, 238], [350, 262]]) p.ellipse(x, y, 6, 6, '#FFF1DC', { opacity: 0.9 });
      // The knot.
      cloth(p, scarf, [[424, 158], [376, 110], [346, 126], [352, 162], [400, 178]], { from: [350, 110], to: [430, 180], rim: false, folds: [[[418, 160], [384, 138], [364, 136]]], width: 7 });
      cloth(p, scarf, [[430, 152], [446, 96], [484, 92], [494, 124], [452, 166]], { from: [430, 90], to: [500, 170], rim: false, folds: [[[440, 154], [460, 124], [474, 114]]], width: 7 });
      // The middle of the knot comes after both of its loops and hides the place where they meet.
      p.fill([[410, 150], [430, 138], [450, 148], [448, 172], [426, 180], [408, 170]], scarf.light, { stroke: scarf.dark, strokeWidth: 2.5 });
    });
    curl(p, h, [[350, 306], [334, 340], [344, 372], [334, 406], [344, 430]], 17, { seed: 31, strands: 2, fill: h.base });
    curl(p, h, [[552, 306], [568, 340], [556, 374], [568, 412]], 17, { seed: 32, strands: 2, fill: h.base });
    // The rings come after the side curls, which pass the same spot: the left curl is at 334, 406
    // and its ring round 343, 408. Without a fill, the hair still shows through them.
    for (const [x, y] of [[343, 408], [560, 410]]) p.ellipse(x, y, 11, 15, 'none', { stroke: '#FFC966', strokeWidth: 4 });
  },

  body(p, pose) {
    neck(p, this);
    // The outline is kept because it is needed twice, for the shirt itself and for clipping the
    // stripes to it.
    const neckline = [[354, 566, 'c'], [390, 618], [451, 634], [512, 618], [548, 566, 'c']], body = trunk(false, neckline);
    // From 664 in steps of 40 this gives 14 stripes, the last at 1184. With a `bend` of 0 each one
    // sags by 6 in the middle.
    const stripes = (from, to, bend) => { for (let y = from; y < 1220; y += 40) p.stroke([[to[0], y + bend], [(to[0] + to[1]) / 2, y + 6], [to[1], y]], '#3E6E9A', 11, { opacity: 0.9 }); };
    cloth(p, shirt, body, { shades: [[[620, 600], [574, 740], [560, 900], [580, 1220], [680, 1220], [680, 600]]] });
    // The stripes go from 250 to 650, wider than the trunk is anywhere, so their ends are always
    // cut by its edge and never stop short of it.
    p.inside(body, () => stripes(664, [250, 650], 0));
    apron(p);
    towel(p, { base: '#F3E7D2', dark: '#C2A88E', light: '#FFFAF0' }, '#2F7F88');
    // The sleeves get a copy of the shirt's tone with a weave added, so the shirt above keeps none
    // and has its stripes painted by hand. Without `pocket`, the opening of a pocket would take
    // the sleeve's tone instead of the apron's red.
    arms(p, this, { ...shirt, weave: 'stripes', trim: '#3E6E9A' }, pose, { bare: true, pocket: red });
  },
};

/*
 * Paints a woman with very long dark hair, a silver circlet and a red velvet dress with puffed
 * shoulders and a tall collar. The hair comes in two methods: one for the mass that hangs behind
 * her, one for the crown and the two locks that frame the face. In the dress, shoulders and collar
 * are added to a plain trunk, then gold and jewels, and the sleeves with the hands come last. Many
 * parts are made once and mirrored about 451, while their folds are given separately for each
 * side.
 */
import { cloth, mirror } from '../cloth.js';
import { cast, crown, lock, parting, wisps } from '../hair.js';
import { outline } from '../head.js';
import { skins } from '../skins.js';
import { arms, neck, trunk } from './parts.js';

const velvet = { base: '#8B1F35', dark: '#571024', light: '#B8394E' };

export const sable = {
  skin: { ...skins.pale, blush: '#D98591' },
  head: { cheek: 90, jaw: 67, jawY: 428, chin: 19, chinY: 477 },
  eyes: { y: 340, apart: 48, width: 65, height: 16.5, tilt: 8, iris: 16.5, colours: ['#C9BDEB', '#7A63B4', '#2E2150'], lash: '#120B18', shadow: '#8B3A5A' },
  brows: { above: 32, length: 62, arch: 8, thick: 7.5, colour: '#2A1E2E' },
  nose: { width: 14, y: 399 },
  lips: { width: 54, y: 432, upper: 8, lower: 11, colour: '#BC3A50', dark: '#97263F', line: '#4E1222', shine: 0.45 },
  expressions: {
    neutral: { open: 0.94, outer: 1.5 }, happy: { gap: 6, smile: 10 }, sad: { open: 0.6, inner: 5, look: [0, 7] }, angry: { outer: 6, wide: 0.96 }, surprised: { open: 1.12, lift: 5, gap: 4 },
  },
  tone: { base: '#231C33', dark: '#151022', deep: '#0D0917', light: '#3C3356', shine: '#8F83C8' },

  hairBack(p, h) {
    // The two lists are the left and the right edge of a single lock and go down in step, seven
    // points each. Both start at 450, 150; at y 760 they are 322 units apart. The deep tone keeps
    // this mass darker than the locks in front.
    lock(p, h, [[450, 150], [350, 190], [324, 300], [316, 440], [300, 580], [290, 760], [300, 900]], [[450, 150], [550, 190], [578, 300], [590, 440], [604, 580], [612, 760], [602, 900]], { fill: h.deep, strands: 12, seed: 3 });
  },

  hair(p, h) {
    const face = outline(this);
    cast(p, face, [[300, 150], [300, 480], [362, 480], [360, 360], [376, 300], [412, 256], [450, 240], [492, 256], [530, 300], [542, 360], [544, 480], [620, 480], [600, 150]]);
    // Two stops have the same tone, so the colour stays even between them, from about x 425 to 501
    // along the line, and changes only towards the sides.
    const fill = p.linear(308, 200, 600, 300, [0, h.light], [0.4, h.base], [0.66, h.base], [1, h.dark]);
    // The outer edge goes from left to right over the head, the inner one comes back along the
    // forehead. It is painted before the locks, which then cover its sides.
    crown(p, fill, [[309, 300], [320, 228], [352, 170], [400, 137], [450, 128], [500, 137], [548, 170], [580, 228], [591, 300]], [[540, 300], [498, 250], [450, 236], [404, 250], [364, 300]]);
    // Inner edge first, then outer edge, nine points each. The lock is about 50 wide at y 700 and
    // narrows to about nine at its tip.
    lock(p, h, [[450, 238], [492, 250], [526, 290], [541, 350], [550, 450], [560, 560], [572, 700], [574, 800], [592, 900]], [[450, 130], [504, 140], [552, 178], [582, 250], [592, 360], [602, 520], [622, 700], [624, 800], [600, 904]], { fill, strands: 13, seed: 4, shine: [0.1, 0.22] });
    // This side has its own seed, one more strand and slightly different points, so that it is no
    // exact mirror image of the other.
    lock(p, h, [[450, 238], [406, 250], [372, 290], [354, 350], [348, 450], [340, 560], [330, 700], [326, 800], [310, 906]], [[450, 130], [396, 140], [348, 178], [318, 250], [308, 360], [298, 520], [280, 700], [278, 800], [300, 910]], { fill, strands: 14, seed: 5, shine: [0.1, 0.24] });
    // Both locks start at x 450, so the line of the parting has to come after them to lie on their
    // seam.
    parting(p, h, [[450, 240], [450, 204], [451, 164]]);
    wisps(p, h.base, [[[406, 135], [360, 158], [328, 204], [314, 252]], [[494, 135], [542, 160], [574, 206], [587, 254]]]);
    // The silver circlet runs round the head.
    const round = y => [[320, y - 14], [384, y], [446, y + 14], [512, y], [580, y - 14]];
    // For 250 the band goes through 236, 250, 264, 250 and 236, lowest in the middle, as a ring
    // looks when seen from slightly above. The light line is thinner and two units higher, which
    // leaves 3.5 units of the dark one below it.
    p.stroke(round(250), '#6F6C90', 9, { strokeLinecap: 'butt' });
    p.stroke(round(248), '#E4E3F4', 6, { strokeLinecap: 'butt' });
    // The stone hangs from the lowest point of the circlet at x 446 and covers it there.
    p.fill([[446, 244], [458, 266], [446, 296], [434, 266]], '#C8324C', { stroke: '#F4F3FF', strokeWidth: 3.5 });
    p.ellipse(442, 262, 3, 6, '#FFD3DA');
    // The small stones follow the bend of the band: the outer two are eight units higher than the
    // inner ones.
    for (const [x, y] of [[392, 250], [502, 250], [350, 242], [548, 242]]) { p.fill([[x, y - 11], [x + 6, y], [x, y + 9], [x - 6, y]], '#F4F3FF'); }
  },

  body(p, pose) {
    neck(p, this);
    cloth(p, velvet, trunk(false, [[392, 540, 'c'], [424, 640], [451, 740, 'c'], [478, 640], [510, 540, 'c']]), {
      shades: [[[620, 600], [574, 740], [560, 900], [584, 1220], [680, 1220], [680, 600]]], folds: [[[330, 920], [390, 960], [440, 964]], [[580, 900], [530, 950], [480, 956]], [[350, 1000], [330, 1100], [312, 1216]], [[540, 1000], [560, 1100], [580, 1216]]], lights: [[[322, 660], [346, 780], [350, 900]]],
    });
    // Puffed heads of the sleeves.
    const puff = [[322, 584, 'c'], [262, 562], [206, 606], [190, 690], [206, 760], [262, 776], [308, 740], [318, 660]];
    // The mirrored puff gets a gradient of its own, dark at 580 beside the body and plain at its
    // outer side near 710. Its folds are written for the right side, as only the outline is
    // mirrored.
    cloth(p, velvet, mirror(puff, 451), { fill: p.linear(580, 0, 710, 0, [0, velvet.dark], [1, velvet.base]), folds: [[[600, 620], [646, 680], [648, 766]], [[620, 590], [680, 650], [690, 740]]] });
    cloth(p, velvet, puff, { folds: [[[304, 620], [258, 680], [254, 766]], [[284, 590], [222, 650], [212, 740]], [[314, 650], [292, 710], [288, 760]]] });
    // The tall collar stands away from the neck.
    const wing = [[396, 560, 'c'], [372, 510], [350, 440, 'c'], [322, 520], [330, 600], [378, 690], [446, 790, 'c'], [430, 680], [408, 610]];
    // The mirrored leaf is another array, so `side === wing` below tells the two apart and picks
    // the folds. Those of the right are the left ones mirrored, 356 becoming 546.
    for (const side of [mirror(wing, 451), wing]) {
      // The shadow is the same leaf ten units lower. The mark `k` is passed on so that it keeps
      // the leaf's shape.
      p.fill(side.map(([x, y, k]) => [x, y + 10, k]), velvet.dark, { opacity: 0.8 });
      cloth(p, { base: '#A32B43', dark: velvet.dark, light: '#D25468' }, side, { folds: [side === wing ? [[356, 470], [348, 560], [400, 680]] : [[546, 470], [554, 560], [502, 680]]], width: 10 });
      // These five points are the outer edge, from the tip at 350, 440 down to 446, 790. The side
      // next to the neck gets no gold. A change to the order of the points in `wing` would move
      // this trim.
      p.stroke(side.slice(2, 7), '#D9B45A', 4.5);
    }
    p.stroke([[326, 932], [451, 952], [576, 932]], '#D9B45A', 10);
    // The jewel lies on the lowest point of the belt, at 451, 952, and so has to come after it.
    p.fill([[451, 918], [474, 948], [451, 980], [428, 948]], '#C8324C', { stroke: '#F0D58A', strokeWidth: 5 });
    // Four beads, from 810 to 912, fill the space between the end of the collar at 790 and the top
    // of the jewel at 918. The limit of 920 keeps a fifth from landing on the jewel.
    for (let y = 810; y < 920; y += 34) { p.ellipse(451, y, 6.5, 6.5, '#F0D58A'); p.ellipse(449, y - 2, 2, 2, '#fff'); }
    // Wide sleeves, out of which her hands come.
    arms(p, this, velvet, pose, { bare: true, cuff: { base: '#D9B45A', dark: '#9A7430', light: '#F0D58A' } });
  },
};

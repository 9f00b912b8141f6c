// What is worn on hair, as it is seen from the side.
import { cloth, ribs } from './cloth.js';
import { curl } from './hair.js';

/**
 * `cloth` gets its colours as base, dark and light. The details of a hat read the same palettes,
 * so a new shade here changes the weave, the outlines and the knot along with the cloth.
 */
const straw = { base: '#EBCB8B', dark: '#B58A4C', light: '#FFEBBC' }, ribbon = { base: '#C8525F', dark: '#8E3346', light: '#EA8088' };
const felt = { base: '#4A3358', dark: '#2C1D3A', light: '#7A5C8C' }, scarf = { base: '#E8A92F', dark: '#B4741F', light: '#FFD067' };

/** A straw hat with all flags set. */
export function strawHat(p) {
  cloth(p, straw, [[292, 240, 'c'], [290, 158], [334, 112], [412, 100], [474, 108], [506, 138], [512, 210, 'c'], [414, 204]], { from: [500, 100], to: [320, 230], rim: false });
  cloth(p, ribbon, [[289, 204, 'c'], [400, 182], [509, 172, 'c'], [513, 212, 'c'], [410, 218], [291, 246, 'c']], { from: [500, 170], to: [320, 230], rim: false });
  const brim = [[226, 276], [286, 238], [414, 206], [530, 194], [610, 206], [600, 220], [520, 222], [416, 236], [300, 270]];
  // The brim is laid over the lower edges of crown and ribbon, so it has to come after both. At x
  // 410 the ribbon ends at y 218, in the middle of the brim.
  cloth(p, straw, brim, { from: [600, 190], to: [260, 270], rim: false });
  // One number moves the line down and draws its ends in: with 9 it runs from (263, 267) to (575,
  // 216), inside the first one, and so stays on the narrowing brim.
  for (const y of [0, 9]) p.stroke([[254 + y, 264 + y / 3], [326, 236 + y], [414, 216 + y], [520, 204 + y], [584 - y, 207 + y]], straw.dark, 2, { opacity: 0.55 });
  p.stroke([[316, 226], [300, 76]], '#8A5A34', 7);
  p.stroke([[302, 88], [396, 96], [490, 124]], '#FFF6E0', 3);
  // Each pennant hangs from its own point on the string above, 38 long. The points are written
  // out, so a new course of the string needs new ones.
  for (const [x, y, c] of [[346, 91, '#3E78B4'], [386, 95, '#F2C14E'], [426, 104, '#D8505C'], [464, 116, '#4C9A74']]) p.fill([[x, y, 'c'], [x + 28, y + 7, 'c'], [x + 10, y + 38, 'c']], c);
  p.fill([[300, 74, 'c'], [240, 92, 'c'], [305, 114, 'c']], '#D8505C');
}

/** A felt hat with a pheasant's feather. */
export function feltHat(p) {
  cloth(p, felt, [[290, 238, 'c'], [284, 164], [326, 118], [408, 102], [470, 110], [512, 146], [516, 208, 'c'], [412, 200]], { from: [500, 100], to: [310, 230], rim: false, folds: [[[340, 136], [408, 146], [480, 134]]] });
  p.stroke([[290, 222], [400, 198], [515, 190]], '#D6A85C', 13);
  cloth(p, felt, [[240, 268], [284, 230], [414, 204], [524, 196], [586, 222], [526, 228], [418, 236], [304, 266]], { from: [580, 190], to: [270, 260], rim: false });
  // The feather is a quarter of its width at the hat, full at t = 0.42 and closed from t = 0.92
  // on. `Math.min` keeps the width from turning negative there. The quill follows the same points
  // and has to be moved with them.
  p.brush([[420, 208], [350, 170], [290, 130], [236, 66]], '#B5673C', 26, t => Math.sin(Math.PI * Math.min(1, t + 0.08)));
  p.stroke([[420, 208], [350, 170], [290, 130], [238, 72]], '#F0C890', 3);
}

/** The hood of an oilskin, pulled up; some hair looks out of it. */
export function hood(p) {
  const yellow = { base: '#EDB12E', dark: '#B5791F', light: '#FFD967' }, rim = [[560, 186, 'c'], [530, 226], [490, 272], [458, 326], [442, 384], [450, 440], [488, 492, 'c']];
  const back = [[430, 564, 'c'], [330, 530], [280, 440], [256, 330], [264, 220], [316, 142], [404, 100], [500, 106]];
  // `rim` runs from forehead to chin and `back` from the chin up over the head, so the two
  // together close the outline. The face is to the right of `rim` and stays free.
  cloth(p, yellow, [...rim, ...back], { from: [500, 120], to: [300, 480], rim: false, width: 10, folds: [[[420, 124], [340, 200], [308, 316]], [[430, 440], [370, 476], [318, 474]], [[440, 350], [380, 386], [310, 384]]] });
  // The lighter lining comes back along `rim` in reverse, with its points written out again. A
  // change in `rim` has to be repeated here, or a gap opens at the edge.
  p.fill([[560, 186, 'c'], [520, 140], [446, 214], [408, 330], [412, 440], [448, 528, 'c'], [488, 492, 'c'], [450, 440], [442, 384], [458, 326], [490, 272], [530, 226]], yellow.light, { opacity: 0.55 });
  p.stroke(rim, yellow.dark, 6, { opacity: 0.7 });
}

/** The hat that Ansel puts on top of that hood. */
export function hatOverHood(p) {
  const grey = { base: '#5B4A48', dark: '#382C2F', light: '#826C66' };
  cloth(p, grey, [[262, 214, 'c'], [262, 124], [300, 66], [372, 44], [436, 56], [500, 50], [536, 92], [544, 176, 'c'], [408, 178]], { from: [530, 50], to: [280, 200], rim: false, folds: [[[330, 70], [420, 84], [506, 66]]] });
  // Cut off square, the band ends at the sides of the crown; round ends would stand out by 13. The
  // brim then covers its lower part.
  p.stroke([[264, 196], [400, 172], [542, 160]], grey.dark, 26, { strokeLinecap: 'butt' });
  cloth(p, grey, [[186, 250], [250, 206], [400, 178], [544, 164], [640, 176], [634, 194], [550, 200], [410, 216], [270, 250]], { from: [620, 170], to: [220, 250], rim: false });
}

/** A knotted scarf, and the curls piled above it. */
export function headscarf(p, h) {
  p.fill([[320, 180], [330, 120], [390, 92], [460, 94], [500, 140], [490, 180]], h.dark);
  // k is the side to which a curl falls. (346, 176) with -1 goes by (312, 164) and (310, 130) up
  // to (340, 120) and rolls in to (338, 152). Every third one, beginning with the first, is light.
  for (const [i, [x, y, k]] of [[346, 176, -1], [480, 160, 1], [372, 140, -1], [462, 130, 1], [404, 124, -1], [434, 122, 1], [386, 168, -1], [446, 166, 1], [416, 160, -1]].entries())
    curl(p, h, [[x, y], [x + k * 34, y - 12], [x + k * 36, y - 46], [x + k * 6, y - 56], [x - k * 10, y - 34], [x + k * 8, y - 24]], 30, { fill: i % 3 ? h.base : h.light, seed: i + 3, strands: 3, shine: [0.25, 0.6] });
  const band = [[526, 226, 'c'], [522, 186], [486, 152], [420, 142], [346, 156], [296, 206], [280, 280], [300, 340, 'c'], [346, 304], [420, 268], [480, 248]];
  // Comes after the curls, to hide the feet of the lowest ones.
  cloth(p, scarf, band, { from: [520, 150], to: [290, 320], rim: false, folds: [[[512, 210], [430, 222], [350, 262], [304, 320]], [[506, 186], [420, 190], [340, 226], [290, 296]], [[486, 166], [400, 164], [330, 194], [290, 250]]], width: 7 });
  for (const [x, y] of [[500, 222], [460, 200], [408, 216], [372, 180], [346, 240], [304, 236], [318, 300]]) p.ellipse(x, y, 6, 6, '#FFF1DC', { opacity: 0.9 });
  cloth(p, scarf, [[484, 164], [436, 112], [452, 90], [488, 100], [504, 150]], { from: [500, 90], to: [440, 160], rim: false, folds: [[[490, 156], [470, 120], [458, 106]]], width: 7 });
  cloth(p, scarf, [[496, 160], [522, 102], [556, 104], [560, 136], [514, 174]], { from: [560, 100], to: [500, 170], rim: false, folds: [[[504, 162], [528, 132], [544, 120]]], width: 7 });
  // The knot is last, because it covers the place where both ends of the scarf begin.
  p.fill([[482, 160], [498, 146], [516, 152], [516, 176], [498, 186], [482, 178]], scarf.light, { stroke: scarf.dark, strokeWidth: 2.5 });
}

/** Rowan's cap, pulled down over her ears. */
export function knitCap(p) {
  const wool = { base: '#4F7A5E', dark: '#2E4F3E', light: '#7CA586' };
  const dome = [[522, 244, 'c'], [516, 180], [462, 122], [380, 98], [306, 124], [272, 210], [286, 330], [330, 380, 'c'], [420, 330]];
  cloth(p, wool, dome, { from: [540, 140], to: [300, 320], rim: false });
  // The ribs fan out from the top: the first runs down to (330, 380), the last to (522, 272). Some
  // begin above the dome, so they are clipped to it.
  p.inside(dome, () => { for (let i = 0; i < 13; i++) p.brush([[300 + i * 4, 110 + i * 4], [310 + i * 14, 220 + i * 2], [330 + i * 16, 380 - i * 9]], wool.dark, 6, undefined, { opacity: 0.5 }); });
  const brim = [[524, 222], [534, 262], [440, 330], [352, 392], [322, 396], [312, 352], [400, 294]];
  // Covers the lower ends of the ribs on the dome; its own ribs have to follow it.
  cloth(p, wool, brim, { from: [540, 220], to: [320, 380], rim: false });
  ribs(p, wool.dark, [[516, 232], [318, 358]], [[526, 264], [340, 394]], 20, 4);
}

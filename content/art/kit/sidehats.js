// What is worn on hair, as it is seen from the side.
import { cloth } from './cloth.js';
import { curl } from './hair.js';

const straw = { base: '#EBCB8B', dark: '#B58A4C', light: '#FFEBBC' }, ribbon = { base: '#C8525F', dark: '#8E3346', light: '#EA8088' };
const felt = { base: '#4A3358', dark: '#2C1D3A', light: '#7A5C8C' }, scarf = { base: '#E8A92F', dark: '#B4741F', light: '#FFD067' };

/** A straw hat with all flags set. */
export function strawHat(p) {
  cloth(p, straw, [[318, 236, 'c'], [310, 150], [348, 112], [412, 100], [474, 108], [506, 138], [512, 210, 'c'], [414, 204]], { from: [500, 100], to: [320, 230], rim: false });
  cloth(p, ribbon, [[313, 196, 'c'], [410, 180], [509, 172, 'c'], [513, 212, 'c'], [414, 216], [317, 240, 'c']], { from: [500, 170], to: [320, 230], rim: false });
  const brim = [[246, 270], [300, 234], [414, 206], [530, 194], [610, 206], [600, 220], [520, 222], [416, 236], [316, 266]];
  cloth(p, straw, brim, { from: [600, 190], to: [260, 270], rim: false });
  for (const y of [0, 9]) p.stroke([[274 + y, 258 + y / 3], [340, 232 + y], [414, 216 + y], [520, 204 + y], [584 - y, 207 + y]], straw.dark, 2, { opacity: 0.55 });
  p.stroke([[336, 222], [310, 76]], '#8A5A34', 7);
  p.stroke([[312, 88], [396, 96], [490, 124]], '#FFF6E0', 3);
  for (const [x, y, c] of [[346, 91, '#3E78B4'], [386, 95, '#F2C14E'], [426, 104, '#D8505C'], [464, 116, '#4C9A74']]) p.fill([[x, y, 'c'], [x + 28, y + 7, 'c'], [x + 10, y + 38, 'c']], c);
  p.fill([[310, 74, 'c'], [248, 90, 'c'], [316, 114, 'c']], '#D8505C');
}

/** A felt hat with a pheasant's feather. */
export function feltHat(p) {
  cloth(p, felt, [[310, 232, 'c'], [300, 158], [338, 116], [408, 102], [470, 110], [512, 146], [516, 208, 'c'], [412, 200]], { from: [500, 100], to: [310, 230], rim: false, folds: [[[340, 136], [408, 146], [480, 134]]] });
  p.stroke([[312, 216], [410, 196], [515, 190]], '#D6A85C', 13);
  cloth(p, felt, [[262, 262], [300, 226], [414, 204], [524, 196], [586, 222], [526, 228], [418, 236], [324, 262]], { from: [580, 190], to: [270, 260], rim: false });
  p.brush([[420, 208], [350, 170], [290, 130], [236, 66]], '#B5673C', 26, t => Math.sin(Math.PI * Math.min(1, t + 0.08)));
  p.stroke([[420, 208], [350, 170], [290, 130], [238, 72]], '#F0C890', 3);
}

/** A knotted scarf, and the curls piled above it. */
export function headscarf(p, h) {
  const pile = [[360, 170, 306, 134], [384, 160, 338, 92], [420, 160, 384, 74], [452, 160, 430, 72], [470, 170, 478, 92], [400, 170, 360, 124], [440, 170, 416, 110], [350, 190, 296, 172]];
  for (const [i, [x, y, u, v]] of pile.entries())
    curl(p, h, [[x, y], [x + (u - x) * 0.3 + (i % 2 ? 14 : -14), y + (v - y) * 0.35], [x + (u - x) * 0.75 + (i % 2 ? -12 : 12), y + (v - y) * 0.7], [u, v]], 48, { fill: i % 3 ? h.base : h.light, seed: i + 3, strands: 3, shine: [0.3, 0.7], profile: t => Math.sin(Math.PI * (0.1 + 0.84 * t)) ** 0.6 });
  const band = [[526, 226, 'c'], [522, 186], [486, 152], [420, 142], [346, 156], [296, 206], [280, 280], [300, 340, 'c'], [346, 304], [420, 268], [480, 248]];
  cloth(p, scarf, band, { from: [520, 150], to: [290, 320], rim: false, folds: [[[512, 210], [430, 222], [350, 262], [304, 320]], [[506, 186], [420, 190], [340, 226], [290, 296]], [[486, 166], [400, 164], [330, 194], [290, 250]]], width: 7 });
  for (const [x, y] of [[500, 222], [460, 200], [408, 216], [372, 180], [346, 240], [304, 236], [318, 300]]) p.ellipse(x, y, 6, 6, '#FFF1DC', { opacity: 0.9 });
  cloth(p, scarf, [[484, 164], [436, 112], [452, 90], [488, 100], [504, 150]], { from: [500, 90], to: [440, 160], rim: false, folds: [[[490, 156], [470, 120], [458, 106]]], width: 7 });
  cloth(p, scarf, [[496, 160], [522, 102], [556, 104], [560, 136], [514, 174]], { from: [560, 100], to: [500, 170], rim: false, folds: [[[504, 162], [528, 132], [544, 120]]], width: 7 });
  p.fill([[482, 160], [498, 146], [516, 152], [516, 176], [498, 186], [482, 178]], scarf.light, { stroke: scarf.dark, strokeWidth: 2.5 });
}

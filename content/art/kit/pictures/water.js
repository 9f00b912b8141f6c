// What lies by the water, seen from near.
import { cloth } from '../cloth.js';
import { dice } from '../curve.js';

/** Short strokes of light that lie on water between two heights, and grow towards us. */
function glints(p, [top, bottom], count, tones, seed) {
  const random = dice(seed);
  for (let i = 0; i < count; i++) {
    const t = random() ** 1.6, y = top + t * (bottom - top), w = 30 + t * 190, x = random() * 1700 - 40;
    p.brush([[x, y], [x + w / 2, y - 1], [x + w, y]], tones[i % tones.length], 2.5 + t * 6, undefined, { opacity: +(0.25 + random() * 0.45).toFixed(2) });
  }
}

/** Water under a cliff at night, from `y` towards us. */
export function blackWater(p, y) {
  p.fill([[0, y + 6, 'c'], [420, y - 8], [900, y + 6], [1620, y - 4, 'c'], [1620, 1920, 'c'], [0, 1920, 'c']], p.linear(0, y, 0, 1920, [0, '#2A2E66'], [0.2, '#171A48'], [1, '#090C28']));
  glints(p, [y + 10, 1900], 60, ['#4A54A0', '#3A4488', '#FFC98A'], 21);
  for (const [v, w] of [[y + 30, 150], [y + 74, 210], [y + 130, 130], [y + 196, 230], [y + 280, 170]]) p.brush([[812 - w / 2, v], [812, v - 1], [812 + w / 2, v]], '#FFC98A', 9, undefined, { opacity: 0.6 });
}

/** What of black water lies before a boat. */
export function waterline(p, y) {
  p.fill([[0, y + 90, 'c'], [600, y + 60], [900, y], [1250, y - 16], [1620, y + 10, 'c'], [1620, 1920, 'c'], [0, 1920, 'c']], p.linear(0, y, 0, 1920, [0, '#141844'], [1, '#090C28']));
  p.brush([[860, y + 14], [1060, y - 6], [1300, y - 14], [1640, y + 10]], '#6E78C0', 10, undefined, { opacity: 0.7 });
  glints(p, [y + 30, 1900], 26, ['#4A54A0', '#3A4488'], 4);
}

/** The open sea on a bright day, with its horizon at `y`, and the stones that we stand on. */
export function sea(p, y) {
  p.path(`M0 0H1620V${y}H0Z`, p.linear(0, 0, 0, y, [0, '#5FA6D0'], [0.55, '#A9D3E2'], [1, '#FFE9CC']));
  p.glow(1060, y - 120, 620, 420, '#FFF4D0', 0.9);
  for (const [x, v, w, h] of [[330, 200, 420, 60], [420, 170, 240, 70], [1180, 330, 460, 46], [1280, 300, 220, 56], [760, 470, 620, 26], [280, 560, 520, 22]]) p.ellipse(x, v, w / 2, h / 2, '#FFFFFF', { opacity: 0.75, blur: 9 });
  p.path(`M0 ${y}H1620V1300H0Z`, p.linear(0, y, 0, 1300, [0, '#8CC4CE'], [0.12, '#4E9DB6'], [1, '#2A6C94']));
  p.glow(1060, y + 60, 420, 190, '#FFF4D0', 0.7);
  glints(p, [y + 8, 1290], 110, ['#DDF4F4', '#FFFFFF', '#7FC0CE', '#FFF0C8'], 6);
  // Gulls.
  for (const [x, v, k] of [[360, 430, 1], [440, 350, 0.6], [1200, 480, 0.8]]) for (const side of [-1, 1]) p.brush([[x, v], [x + side * 34 * k, v - 26 * k], [x + side * 84 * k, v - 14 * k]], '#FFFFFF', 13 * k, t => 1 - t);
  p.path('M0 1290H1620V1920H0Z', p.linear(0, 1290, 0, 1920, [0, '#E2D2BC'], [0.12, '#C2B2A6'], [1, '#7C7488']));
  for (const v of [1370, 1490, 1660]) p.stroke([[0, v], [1620, v]], '#7C7088', 5, { opacity: 0.5 });
  for (const [a, b, from, to] of [[240, 210, 1290, 1370], [700, 690, 1290, 1370], [1180, 1200, 1290, 1370], [420, 380, 1370, 1490], [980, 990, 1370, 1490], [1500, 1560, 1370, 1490], [160, 90, 1490, 1660], [760, 750, 1490, 1660], [1290, 1340, 1490, 1660]]) p.stroke([[a, from], [b, to]], '#7C7088', 5, { opacity: 0.5 });
}

/** A bench seen from behind; the point is the middle of its upper rail. */
export function seat(p, [x, y]) {
  const wood = { base: '#B5764A', dark: '#5E3A3A', light: '#F0BE84' }, iron = { base: '#3E4A5C', dark: '#1E2638', light: '#76869A' };
  const bar = (top, height, half) => cloth(p, wood, [[x - half, top, 'c'], [x + half, top, 'c'], [x + half, top + height, 'c'], [x - half, top + height, 'c']], { fill: p.linear(0, top, 0, top + height, [0, wood.light], [0.25, wood.base], [1, wood.dark]), rim: false });
  p.ellipse(x, y + 796, 620, 34, '#2A2440', { opacity: 0.35, blur: 14 });
  for (const k of [-1, 1]) {
    const at = x + k * 500;
    cloth(p, iron, [[at - 17, y - 30], [at, y - 44], [at + 17, y - 30], [at + 20, y + 330], [at + k * 16 + 20, y + 790, 'c'], [at + k * 16 - 20, y + 790, 'c'], [at - 20, y + 330]], { from: [at - 20, y], to: [at + 30, y], rim: false });
  }
  for (const [k, h] of [[0, 62], [92, 56], [178, 56]]) { p.path(`M${x - 520} ${y + k + h}h1040v16h-1040Z`, '#2A2440', { opacity: 0.3, blur: 5 }); bar(y + k, h, 530); }
  bar(y + 318, 44, 540);
  for (const k of [-1, 1]) for (const v of [31, 120, 206]) p.ellipse(x + k * 500, y + v, 8, 8, '#E8E0DA');
}

// What lies by the water, seen from near.
import { cloth } from '../cloth.js';
import { dice } from '../curve.js';

/** Short strokes of light that lie on water between two heights, and grow towards us. Every other one drifts against the rest. */
export function glints(p, [top, bottom], count, tones, seed) {
  const random = dice(seed), drawn = [[], []];
  for (let i = 0; i < count; i++) {
    const t = random() ** 1.6, y = top + t * (bottom - top), w = 30 + t * 190, x = random() * 1700 - 40, opacity = +(0.25 + random() * 0.45).toFixed(2);
    drawn[i % 2].push(() => p.brush([[x, y], [x + w / 2, y - 1], [x + w, y]], tones[i % tones.length], 2.5 + t * 6, undefined, { opacity }));
  }
  drawn.forEach((some, i) => p.moves(['drift', 'drift_back'][i], [810, top], 5 + i, () => some.forEach(draw => draw())));
}

/** Water under a cliff at night, from `y` towards us. */
export function blackWater(p, y) {
  p.fill([[0, y + 6, 'c'], [420, y - 8], [900, y + 6], [1620, y - 4, 'c'], [1620, 1920, 'c'], [0, 1920, 'c']], p.linear(0, y, 0, 1920, [0, '#2A2E66'], [0.2, '#171A48'], [1, '#090C28']));
  glints(p, [y + 10, 1900], 60, ['#4A54A0', '#3A4488', '#FFC98A'], 21);
  for (const [v, w] of [[y + 30, 150], [y + 74, 210], [y + 130, 130], [y + 196, 230], [y + 280, 170]]) p.brush([[812 - w / 2, v], [812, v - 1], [812 + w / 2, v]], '#FFC98A', 9, undefined, { opacity: 0.6 });
}

/** The cliff, before a lantern has found its ladder: nothing shines on its foot. */
export function unlitCliff(s) {
  s.lend('cliff/ladder.svg', [1, 1, 1], ['lamp', 'rungs']);
  s.p.path('M0 300H1620V1116H0Z', s.p.radial(735, 915, 620, [0, '#17123F', 0.74], [0.55, '#17123F', 0.56], [1, '#17123F', 0]));
}

/** The same, with the water below it. */
export function darkCliff(s) {
  unlitCliff(s);
  blackWater(s.p, 1116);
}

const green = { base: '#3F7A62', dark: '#16303E', light: '#7DB98A' }, oak = { base: '#8A5440', dark: '#2D1A34', light: '#E2A468' };

/** The far side of a boat, seen from within: its planks and the rail along `y`. */
export function farSide(p, y) {
  const rail = v => [[-40, v - 26, 'c'], [400, v], [810, v + 8], [1220, v], [1660, v - 26, 'c']];
  p.fill([...rail(y), [1660, 1920, 'c'], [-40, 1920, 'c']], p.linear(0, y, 0, y + 330, [0, '#7A4A40'], [0.5, '#4A2C3C'], [1, '#24142C']));
  p.glow(700, y + 30, 560, 190, '#FFB866', 0.3);
  for (const v of [56, 118, 188]) p.stroke(rail(y + v), '#24142C', 6, { opacity: 0.7 }), p.stroke(rail(y + v + 7), '#D08A5C', 2.5, { opacity: 0.5 });
  for (const x of [130, 420, 980, 1270, 1540]) p.brush([[x, y], [x - 6, y + 150], [x - 2, y + 330]], '#A0624A', 26, () => 1), p.brush([[x + 13, y + 6], [x + 8, y + 330]], '#24142C', 7, () => 1, { opacity: 0.6 });
  p.brush(rail(y - 8), green.dark, 34, () => 1);
  p.brush(rail(y - 14), green.base, 22, () => 1);
  p.brush(rail(y - 2), oak.light, 7, () => 1);
}

/** The near side of a boat, as whoever floats beside it sees it, with its rail along `y`; an oar lies on it. */
export function nearSide(p, y) {
  const rail = v => [[-40, v - 34, 'c'], [400, v], [810, v + 10], [1220, v], [1660, v - 34, 'c']];
  p.fill([...rail(y), [1660, 1920, 'c'], [-40, 1920, 'c']], p.linear(0, y, 0, y + 420, [0, green.light], [0.08, green.base], [0.6, '#22484A'], [1, green.dark]));
  // Planks lie over one another, and each throws its shadow on the next.
  for (const [v, opacity] of [[92, 0.8], [190, 0.7], [300, 0.6]]) {
    p.stroke(rail(y + v + 9), '#0C1C2C', 16, { opacity: opacity * 0.7, blur: 5 });
    p.stroke(rail(y + v), '#8CC79A', 4, { opacity: opacity * 0.6 });
    for (let x = 60; x < 1620; x += 130) p.ellipse(x, y + v - 22 - 34 * ((x - 810) / 850) ** 2, 5, 5, '#E0A468', { opacity: opacity * 0.8 });
  }
  p.glow(760, y + 40, 620, 130, '#FFC97A', 0.22);
  p.brush(rail(y + 12), '#0C1C2C', 16, () => 1, { opacity: 0.5 });
  p.brush(rail(y - 8), oak.dark, 46, () => 1);
  p.brush(rail(y - 12), oak.base, 34, () => 1);
  p.brush(rail(y - 23), oak.light, 9, () => 1);
}

/** An oar that leans on the near rail at `at`, with its grip to the right and its blade in the water. */
export function oar(p, [x, y]) {
  p.brush([[x + 420, y - 62], [x, y], [x - 760, y + 112]], oak.dark, 36, () => 1);
  p.brush([[x + 420, y - 68], [x, y - 6], [x - 760, y + 106]], '#B87A4E', 27, () => 1);
  p.brush([[x + 416, y - 77], [x, y - 15], [x - 760, y + 97]], '#F2C084', 7, () => 1, { opacity: 0.8 });
  // The rowlock that holds it.
  for (const side of [-1, 1]) p.stroke([[x + side * 26, y + 40], [x + side * 30, y - 4], [x + side * 20, y - 34]], '#1E2234', 15), p.stroke([[x + side * 26 - 3, y + 38], [x + side * 30 - 3, y - 4], [x + side * 20 - 3, y - 32]], '#9AA0BC', 4);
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

// Trees of glass, the light that falls through them, and walls of old stones.
import { dice, sample, shape } from '../curve.js';
import { form } from '../form.js';

/** What colours the leaves have, from those in the shade to those in the light. */
const hues = [['#2C5688', '#4C98B4', '#93DADF', '#DDF8F4'], ['#6C3F84', '#C06C9E', '#F4AEC4', '#FFECE2'], ['#3C3690', '#7068C4', '#A99AEA', '#E6DCFC'], ['#2E6890', '#62AEC0', '#BFEAF0', '#FFFFFF']];
/** They have a light of their own, which no hour changes. */
const fruits = ['rgb(255,180,94)', 'rgb(176,138,240)', 'rgb(240,122,154)', 'rgb(95,208,196)'];

const n = value => String(Math.round(value));

/** Many small things of one tone are one path. */
export class Tones {
  paths = new Map();
  add(tone, d) { this.paths.set(tone, (this.paths.get(tone) ?? '') + d); }
  draw(p, options) { for (const [tone, d] of this.paths) p.path(d, tone, options); }
}

const short = value => String(+value.toFixed(Math.abs(value) < 9 ? 1 : 0));
export const oval = (x, y, w, h) => `M${n(x - w)} ${n(y)}a${short(w)} ${short(h)} 0 1 0 ${short(2 * w)} 0a${short(w)} ${short(h)} 0 1 0 ${short(-2 * w)} 0Z`;

/** One of the two halves of a leaf, which begins at its stalk. */
export const half = (x, y, angle, size, side) => {
  const u = Math.cos(angle) * size, v = Math.sin(angle) * size;
  return `M${n(x)} ${n(y)}q${n(u * 0.45 - v * 0.5 * side)} ${n(v * 0.45 + u * 0.5 * side)} ${n(u)} ${n(v)}Z`;
};

/** A branch of glass through the points. */
export function limb(p, points, width) {
  const taper = t => 1 - 0.8 * t, beside = k => points.map(([x, y]) => [x - width * k, y - width * k * 0.3]);
  p.brush(points, '#2F5F94', width, taper);
  p.brush(beside(0.1), '#6FAFD4', width * 0.66, taper);
  p.brush(beside(0.2), '#E2F8F8', width * 0.2, taper);
  p.brush(beside(-0.3), '#9C8AD8', width * 0.12, taper);
}

/** A fruit that hangs from the point. */
function plum(p, [x, y], tone, r = 26) {
  p.path(`M${n(x)} ${n(y - r * 2)}V${n(y - r * 0.8)}`, 'none', { stroke: '#D6F2F6', strokeWidth: 4 });
  p.glow(x, y, r * 2.8, r * 2.8, tone, 0.5);
  p.ellipse(x, y, r, r * 1.05, p.radial(x - r * 0.3, y - r * 0.3, +(r * 1.5).toFixed(0), [0, '#FFFFFF'], [0.3, tone], [0.8, tone], [1, '#6A4A9C']));
  p.ellipse(x - r * 0.36, y - r * 0.4, +(r * 0.17).toFixed(1), +(r * 0.26).toFixed(1), '#FFFFFF', { opacity: 0.9 });
}

/** What grows on branches, each [points, width, where on it twigs begin]: twigs, and leaves that sit on them. Those towards the `sun` are the lightest. */
export function crown(p, limbs, { seed = 1, sun = [850, 470], size = 32, reach = 110, apart = 30, fruit = 0 } = {}) {
  const random = dice(seed), twigs = [];
  for (const [points, , from = 0.3] of limbs) {
    const along = sample(points, 41), long = along.reduce((sum, [x, y], i) => i ? sum + Math.hypot(x - along[i - 1][0], y - along[i - 1][1]) : 0, 0), count = Math.ceil(long * (1 - from) / apart);
    for (let i = 0; i <= count; i++) {
      const at = Math.min(39, Math.round((from + (1 - from) * i / count) * 40)), [x, y] = along[at], [u, v] = along[at + 1], way = Math.atan2(v - y, u - x);
      twigs.push([x, y, way + (i === count ? 0 : (i % 2 ? 1 : -1) * (0.5 + random() * 0.7)), reach * (0.55 + random() * 0.6) * (1 - 0.25 * i / count)]);
    }
  }
  const top = Math.min(...twigs.map(t => t[1])) - reach, bottom = Math.max(...twigs.map(t => t[1])) + reach, behind = new Tones(), levels = [0, 1, 2, 3].map(() => new Tones());
  let stalks = '';
  for (const [x, y, angle, long] of twigs) {
    const bow = (random() - 0.5) * 0.9, at = t => [x + Math.cos(angle + bow * t) * long * t, y + Math.sin(angle + bow * t) * long * t + t * t * long * 0.12];
    const [a, b, c] = [at(0), at(0.5), at(1)];
    stalks += `M${n(a[0])} ${n(a[1])}Q${n(2 * b[0] - (a[0] + c[0]) / 2)} ${n(2 * b[1] - (a[1] + c[1]) / 2)} ${n(c[0])} ${n(c[1])}`;
    const leaf = (t, turn, grown) => {
      const [u, v] = at(t), way = angle + bow * t + turn, hue = hues[Math.floor(random() * 4)];
      const light = 0.16 + 0.46 * (1 - (v - top) / (bottom - top)) + 0.5 * Math.max(0, 1 - Math.hypot(u - sun[0], v - sun[1]) / 720) + random() * 0.42, level = Math.max(1, Math.min(3, Math.floor(light * 4)));
      levels[level].add(hue[level], half(u, v, way, grown, 1));
      levels[level].add(hue[level - 1], half(u, v, way, grown, -1));
    };
    for (let i = 0; i < 2; i++) { const [u, v] = at(0.4 + 0.5 * random()), tone = hues[Math.floor(random() * 3)][1], way = random() * 6.3; behind.add(tone, half(u, v, way, size * 2.3, 1) + half(u, v, way, size * 2.3, -1)); }
    for (let t = 0.24, side = 1; t < 0.98; t += size * 0.42 / long, side = -side) leaf(t, side * (0.65 + random() * 0.5), size * (0.75 + random() * 0.5));
    leaf(1, 0, size * 1.2);
  }
  behind.draw(p, { opacity: 0.42 });
  for (const [points, width] of limbs) if (width) limb(p, points, width);
  p.path(stalks, 'none', { stroke: '#79B2D2', strokeWidth: +(size * 0.12).toFixed(1), strokeLinecap: 'round' });
  for (const level of levels) level.draw(p, { opacity: 0.93 });
  for (let i = 0; i < fruit; i++) { const [x, y, angle, long] = twigs[Math.floor((i + 0.2 + random() * 0.6) * twigs.length / fruit)]; plum(p, [x + Math.cos(angle) * long * 0.5, y + Math.abs(Math.sin(angle)) * long * 0.5 + size * 1.6], fruits[(i + seed) % 4], size * 0.78); }
}

/** The coloured light of leaves on what lies flat, or stands upright where they may `turn` as far: within [x, y, wide, high]. */
export function flecks(p, [x, y, wide, high], count, { seed = 4, size = 30, turn = 0.24, opacity = 0.4, tones = ['#FFFBE0', '#C8F4EC', '#FFC8D8', '#D6C8FF'] } = {}) {
  const random = dice(seed), light = new Tones();
  for (let i = 0; i < count; i++) {
    const a = random() * 6.3, r = random() ** 0.6, s = size * (0.5 + random()), way = (random() - 0.5) * 2 * turn, u = x + Math.cos(a) * r * wide, v = y + Math.sin(a) * r * high;
    light.add(tones[i % tones.length], half(u, v, way, s, 0.8) + half(u, v, way, s, -0.8));
  }
  light.draw(p, { opacity });
}

/** The sun: it dazzles, and so it has no edge. */
export function sun(p, [x, y]) {
  p.glow(x, y, 760, 640, '#FFEDB4', 0.62);
  p.glow(x, y, 330, 330, '#FFF6D4', 0.85);
  p.ellipse(x, y, 118, 118, p.radial(x, y, 118, [0, '#FFFFFF'], [0.42, '#FFFEF0'], [0.62, '#FFF6CC', 0.7], [1, '#FFEBAA', 0]));
}

/** Its light in the air, which falls from it to the right and towards us. */
export function beams(p, [x, y]) {
  const ray = (from, to) => `M${x} ${y}L${[from, to].map(a => `${n(x + Math.cos(a) * 2200)} ${n(y + Math.sin(a) * 2200)}`).join('L')}Z`;
  p.path([[0.28, 0.36], [0.46, 0.6], [0.72, 0.77], [0.88, 1.04], [1.16, 1.22], [1.36, 1.5]].map(([from, to]) => ray(from, to)).join(''), p.radial(x, y, 1500, [0.06, '#FFF2C0', 0], [0.2, '#FFF2C0', 0.42], [1, '#FFE6A8', 0]), { blur: 16 });
}

/** Clouds that dissolve below, each [x, y, width]; `tones` are their lit heads, their middle and their shade. */
export function heaps(p, list, [lit, middle, shade], { seed = 6, opacity = 0.95 } = {}) {
  const random = dice(seed);
  for (const [x, y, w] of list) {
    const puffs = Array.from({ length: 13 }, (_, i) => { const u = (i + random() * 0.8) / 13 - 0.5, r = w * (0.05 + 0.1 * Math.cos(u * 2.9) * (0.5 + random() * 0.6)); return [x + u * w * 0.84, y - r * 0.62 - w * 0.05 * Math.cos(u * 3) * random(), r]; });
    for (const [tone, grown, rise] of [[shade, 1.1, 0], [middle, 0.92, 0.2], [lit, 0.62, 0.46]])
      p.path(puffs.map(([u, v, r]) => oval(u - r * rise * 0.3, v - r * rise, r * grown, r * grown * 0.82)).join(''), p.linear(0, Math.round(y - w * 0.16), 0, Math.round(y + w * 0.055 * (1.2 - rise)), [0, tone], [0.5, tone, 0.9], [1, tone, 0]), { opacity, blur: 6 });
  }
}

/** A wall of old stones in [left, top, right, bottom]; `high` is how high a row is, and `tones` are those of the stones and of what is between them. */
export function masonry(p, [left, top, right, bottom], high, tones, { seed = 5, joint = '#5E5668', moss = '#7E9A5E' } = {}) {
  const random = dice(seed), stones = new Tones(), r = high * 0.13;
  let pits = '', green = '';
  p.path(`M${left} ${top}H${right}V${bottom}H${left}Z`, joint);
  for (let y = top; y < bottom - 4;) {
    let h = high * (0.74 + random() * 0.5);
    if (bottom - y - h < high * 0.5) h = bottom - y;
    for (let x = left - random() * high; x < right;) {
      const w = high * (0.8 + random() ** 1.4 * 1.7), a = Math.max(left, x) + high * 0.04, b = Math.min(right, x + w) - high * 0.04, j = () => (random() - 0.5) * r * 0.9, c = y + high * 0.045, d = y + h - high * 0.045;
      x += w;
      if (b - a < high * 0.25) continue;
      const edge = [[a + j() / 2, c + r], [a + r, c + j() / 2], [(a + b) / 2, c + j() * 0.6], [b - r * 1.4, c + j() / 2], [b + j() / 2, c + r * 1.5], [b + j() / 2, d - r], [b - r, d + j() / 2], [(a + b) / 2 + j(), d + j() * 0.6], [a + r * 1.5, d + j() / 2], [a + j() / 2, d - r * 1.3]];
      stones.add(tones[Math.floor(random() * tones.length)], shape(edge));
      for (let k = random() * 5; k > 0; k--) pits += oval(a + (b - a) * (0.15 + 0.7 * random()), c + (d - c) * (0.2 + 0.6 * random()), high * (0.012 + random() * 0.03), high * (0.01 + random() * 0.016));
      if (random() < 0.16) for (let k = 0; k < 6; k++) green += oval(a + (b - a) * 0.1 + random() * high * 0.7, d + (random() - 0.5) * high * 0.12, high * (0.04 + random() * 0.08), high * (0.03 + random() * 0.04));
    }
    y += h;
  }
  stones.draw(p);
  form(p, { high: high * 0.36, soft: +(high * 0.045).toFixed(1), grain: [+(2.6 / high).toFixed(3), 0.3], light: '#FFFBEE', shade: '#40385A' }, () => p.path([...stones.paths.values()].join(''), '#C0C0C0'));
  p.path(pits, '#40385A', { opacity: 0.28 });
  if (moss) p.path(green, moss, { opacity: 0.8 });
}

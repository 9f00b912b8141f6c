// The ground that one stands on out of doors: it comes towards us, and what grows on it grows with it.
import { dice } from '../curve.js';

/** How much bigger things are at `y` than where the ground begins. */
const nearness = (y, top) => 0.16 + 0.84 * ((y - top) / (1920 - top)) ** 1.15;

/** Grass from `top` down to us. `tones` are its far edge, its middle, its foot, what is lit and what is in the shade; `flowers` are the tones of those. */
export function meadow(p, top, tones, { edge = [[0, top], [1620, top]], flowers = [], tufts = 210, seed = 5 } = {}) {
  const [far, middle, foot, lit, shade] = tones, random = dice(seed);
  p.fill([...edge.map(([x, y], i) => i % (edge.length - 1) ? [x, y] : [x, y, 'c']), [1620, 1920, 'c'], [0, 1920, 'c']], p.linear(0, top, 0, 1920, [0, far], [0.3, middle], [1, foot]));
  // Light and shade lie on it in long patches.
  for (let i = 0; i < 16; i++) { const y = top + 40 + random() ** 1.3 * 760, k = nearness(y, top); p.ellipse(random() * 1620, y, 130 + 520 * k, 10 + 90 * k, i % 2 ? lit : shade, { opacity: 0.3, blur: 18 }); }
  const blades = ['', '', ''];
  for (let i = 0; i < tufts; i++) {
    const y = top + 16 + (i / tufts) ** 1.4 * (1900 - top), k = nearness(y, top), x = random() * 1620, tone = Math.floor(random() * 3);
    for (let b = 0; b < 6; b++) { const u = x + (b - 2.5) * 9 * k, lean = (b - 2.5) * 8 * k + (random() - 0.5) * 12 * k, high = (40 + random() * 52) * k, w = 5 * k; blades[tone] += `M${(u - w).toFixed(1)} ${y.toFixed(0)}q${w.toFixed(1)} ${(-high * 0.6).toFixed(0)} ${(lean + w).toFixed(1)} ${(-high).toFixed(0)}q${(w - lean * 0.5).toFixed(1)} ${(high * 0.5).toFixed(0)} ${(w - lean).toFixed(1)} ${high.toFixed(0)}Z`; }
  }
  blades.forEach((d, i) => p.path(d, [lit, middle, shade][i], { opacity: 0.85 }));
  flowers.forEach((tone, f) => {
    for (let i = 0; i < 26; i++) { const y = top + 50 + random() ** 1.2 * 640, k = nearness(y, top), x = random() * 1620; for (const [u, v] of [[0, 0], [10, 5], [-9, 6], [2, 12]]) p.ellipse(x + u * k * 1.6, y + v * k - f, +(6.5 * k + 0.8).toFixed(1), +(5 * k + 0.7).toFixed(1), tone); }
  });
}

/** A path of flat stones within `sides`: its left and its right edge at a height. `tones` are the earth, the stones and the light on them. */
export function flagstones(p, top, sides, [earth, stone, light], { seed = 9, foot = earth } = {}) {
  const random = dice(seed), edge = side => { const list = []; for (let y = top; y < 1960; y += 70) list.push([sides(y)[side] + (random() - 0.5) * 30 * nearness(y, top), y]); return list; };
  const outline = [...edge(0), ...edge(1).reverse()];
  p.fill(outline, p.linear(0, top, 0, 1920, [0, earth], [1, foot]));
  p.inside(outline, () => {
    for (let y = top + 4, high = 14; y < 1960; y += high * 0.98, high *= 1.17) {
      const [from, to] = sides(y);
      for (let x = from - random() * high * 2; x < to;) {
        const w = high * (1.7 + random() * 1.5), r = () => (random() - 0.5) * high * 0.2, h = high * 0.4;
        const slab = [[x + w * 0.06, y + r()], [x + w * 0.3, y - h + r()], [x + w * 0.72, y - h + r()], [x + w * 0.95, y + r()], [x + w * 0.74, y + h + r()], [x + w * 0.28, y + h + r()]];
        p.fill(slab.map(([u, v]) => [u + high * 0.05, v + high * 0.12]), '#1E1A34', { opacity: 0.35 });
        p.fill(slab, random() < 0.5 ? stone : light);
        p.brush(slab.slice(0, 4).map(([u, v]) => [u, v + high * 0.05]), '#FFFFFF', high * 0.07, undefined, { opacity: 0.4 });
        x += w;
      }
    }
    p.path(`M0 ${top}H1620V1920H0Z`, p.linear(0, top, 0, 1920, [0, foot, 0], [0.45, foot, 0.15], [1, foot, 0.85]));
  });
}

/** Blades along the two edges of a path, so that it lies in the grass. */
export function verge(p, top, sides, tones, seed = 21) {
  const random = dice(seed), d = tones.map(() => '');
  for (let y = top + 8; y < 1920; y += 5 + (y - top) / 46) for (const side of [0, 1]) {
    const k = nearness(y, top), x = sides(y)[side] + (random() - 0.5) * 40 * k, high = (34 + random() * 50) * k, lean = (random() - 0.5) * 34 * k, w = 6 * k;
    d[Math.floor(random() * tones.length)] += `M${(x - w).toFixed(1)} ${(y + 8 * k).toFixed(0)}q${w.toFixed(1)} ${(-high * 0.6).toFixed(0)} ${(lean + w).toFixed(1)} ${(-high).toFixed(0)}q${(w - lean * 0.5).toFixed(1)} ${(high * 0.5).toFixed(0)} ${(w - lean).toFixed(1)} ${high.toFixed(0)}Z`;
  }
  d.forEach((path, i) => p.path(path, tones[i]));
}

/** Clouds as heaps that are lit from above: each is [x, y, width]. */
export function clouds(p, list, [lit, shade], opacity = 1) {
  for (const [x, y, w] of list) p.group({ opacity }, () => {
    const d = [[0, 0, 0.2], [-0.28, 0.03, 0.14], [0.27, 0.035, 0.15], [-0.12, -0.05, 0.17], [0.13, -0.04, 0.16], [-0.42, 0.06, 0.08], [0.42, 0.065, 0.08]];
    const flat = y + w * 0.09, fill = p.linear(0, y - w * 0.22, 0, flat, [0, lit], [0.55, lit], [1, shade]);
    p.inside(`M${x - w} ${y - w}H${x + w}V${flat}H${x - w}Z`, () => { for (const [u, v, r] of d) p.ellipse(x + u * w, y + v * w, r * w, r * w * 0.8, fill); });
  });
}

/** Grass at the foot of what stands in it. */
export function tuft(p, [x, y], wide, high, tones, seed = 3) {
  const random = dice(seed), d = tones.map(() => '');
  for (let i = 0; i < wide / 5; i++) {
    const u = x + (random() - 0.5) * wide, h = high * (0.4 + random() * 0.6), lean = (random() - 0.5) * h * 0.7, w = high * 0.07;
    d[i % tones.length] += `M${(u - w).toFixed(1)} ${(y + random() * 6).toFixed(0)}q${w.toFixed(1)} ${(-h * 0.6).toFixed(0)} ${(lean + w).toFixed(1)} ${(-h).toFixed(0)}q${(w - lean * 0.5).toFixed(1)} ${(h * 0.5).toFixed(0)} ${(w - lean).toFixed(1)} ${h.toFixed(0)}Z`;
  }
  d.forEach((path, i) => p.path(path, tones[i]));
}

import { turned, turn } from './turn.js';

const both = points => [...points.map(([x, y]) => [-x, y]), ...points.slice(0, -1).reverse()];

/** The same mouth in the middle of a word; it covers the other one. */
export const speaking = mouth => ({ ...mouth, gap: (mouth.gap || 5) + (mouth.gap > 8 ? 3 : 6) });

/** A mouth between its corners; `smile` lifts them, `lop` only the one on the right, `gap` parts the lips, `round` makes an O of that, `teeth` shows a smile's teeth. */
export function drawMouth(p, look, x) {
  const s = look.skin, m = look.lips, w = m.width / 2 * x.wide, y = m.y, c = y - x.smile, g = x.gap ?? 0;
  const up = m.upper * (x.full ?? 1), low = m.lower * (x.full ?? 1), lop = (x.lop ?? 0) / w, at = points => turned(points.map(([u, v, k]) => [u, v - u * lop, k]), 4);
  // Lips that part without a smile open both ways.
  const rise = x.teeth ? 0 : g * 0.2, bend = x.smile * 0.34, corner = k => [k * w, c, g && !x.teeth ? undefined : 'c'];
  // From the left to the right: the upper lip's edge, the seam or both sides of the opening, the lower lip's edge.
  const edge = both([[w * 0.6, y - up * 0.5 - bend * 1.3 - rise * 0.7], [w * 0.2, y - up - bend * 0.1 - rise], [0, y - up * 0.74 - rise]]);
  const seam = both([[w * 0.55, y - bend * 0.9 + 0.5 - rise * 0.8], [w * 0.2, y - (g ? 0.2 : 0.8) - rise], [0, y + (g ? 0.2 : 0.8) - rise]]);
  const floor = x.round ? both([[w * 0.96, y + g * 0.5], [w * 0.62, y + g * 0.88], [0, y + g]]) : g ? both([[w * 0.6, y + g * 0.62 - bend * 0.9], [0, y + g]]) : seam;
  const bottom = x.round ? both([[w * 1.04, y + g * 0.62], [w * 0.72, y + g * 0.92 + low * 0.56], [w * 0.25, y + g + low * 0.96], [0, y + g + low]]) : both([[w * 0.62, y + g * 0.8 + low * 0.52 - bend * 0.7], [w * 0.25, y + g + low * 0.96], [0, y + g + low]]);
  const back = list => [...list].reverse(), inset = (list, k) => list.map(([a, b]) => [a * k, b]);

  p.glow(...turn(0, y + g + low + 5, 4), w * 0.7, 7, s.deep, 0.42);
  p.fill(at([corner(-0.97), ...inset(floor, 0.98), corner(0.97), ...back(bottom)]), p.linear(0, y + g, 0, y + g + low, [0, m.colour], [1, m.soft ?? m.colour]), { opacity: m.opacity, blur: 0.5 });
  p.fill(at([corner(-1), ...edge, corner(1), ...back(seam)]), m.dark, { opacity: m.opacity, blur: 0.5 });
  if (g) {
    const hole = at([corner(-0.96), ...seam, corner(0.96), ...back(floor)]);
    p.fill(hole, '#5C2430');
    p.inside(hole, () => {
      p.fill(at([[-w * 0.5, y + g], [0, y + g * 0.68], [w * 0.5, y + g], [0, y + g + 6]]), '#B5565A', { opacity: 0.8, blur: 1 });
      if (!x.teeth) return;
      // Their lower edge is a curve above the dark, and the outer ones lie in the shadow of the cheeks.
      const low = y + g * 0.5, tooth = [[-w * 0.9, c - 4], [0, y - 8], [w * 0.9, c - 4], [w * 0.74, y + g * 0.2 - bend], [w * 0.36, low - bend * 0.3], [0, low + 1], [-w * 0.36, low - bend * 0.3], [-w * 0.74, y + g * 0.2 - bend]], [from] = turn(-w, y, 4), [to] = turn(w, y, 4);
      p.fill(at(tooth), p.linear(from, 0, to, 0, [0, '#C9A9A4'], [0.28, '#FBF3EC'], [0.7, '#FBF3EC'], [1, '#BF9C9A']));
      for (const u of [-0.27, 0, 0.27]) p.brush(at([[w * u, low - 4.5 - Math.abs(u) * 6], [w * u, low + 1 - Math.abs(u) * 6]]), '#B99A98', 1.6, undefined, { opacity: 0.6 });
    });
  } else p.brush(at([[-w - 1.5, c - 0.8], ...seam, [w + 1.5, c - 0.8]]), m.line, 3, t => 0.45 + 0.55 * Math.sin(Math.PI * t));
  p.glow(...turn(-4, y + g + low * 0.5, 6), w * 0.34, low * 0.3, '#fff', m.shine ?? 0.4);
  // Where the corners sink into the cheeks.
  for (const k of [-1, 1]) p.glow(...turn(k * (w + 1), c + 0.5, 4), 5, 4, s.deep, 0.36);
}

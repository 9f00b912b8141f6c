import { between, shape } from './curve.js';

/**
 * A piece of clothing: base colour, light from the left, shaded areas, creases, and a violet rim on the right.
 * `tone` is { base, dark, light }; shades are closed outlines whose edges blur by `soft`, folds are lines along which the cloth creases.
 * `rim` may be the height below which the rim begins, where an arm lies behind the upper part.
 */
export function cloth(p, tone, outline, { shades = [], folds = [], lights = [], width = 12, rim = true, soft = 5, from = [240, 560], to = [680, 900], fill } = {}) {
  p.fill(outline, fill ?? p.linear(...from, ...to, [0, tone.light], [0.35, tone.base], [1, tone.base]));
  p.inside(outline, () => {
    for (const s of shades) p.fill(s, tone.dark, { opacity: 0.7, blur: soft });
    for (const f of folds) p.brush(f, tone.dark, width, t => Math.sin(Math.PI * t ** 0.7) ** 0.9, { opacity: 0.7 });
    for (const l of lights) p.brush(l, tone.light, width * 0.7, undefined, { opacity: 0.6 });
    // Only the outer side is lit, not the side of a sleeve that touches the trunk.
    const far = Math.max(660, Math.max(...outline.map(([x]) => x)) - 10);
    const edge = () => p.path(shape(outline), 'none', { stroke: p.linear(far > 660 ? far - 60 : 540, 0, far, 0, [0, '#A38AFF', 0], [1, '#B9A2FF', 0.55]), strokeWidth: 7 });
    if (rim === true) edge();
    else if (rim) p.inside([[0, rim, 'c'], [900, rim, 'c'], [900, 1600, 'c'], [0, 1600, 'c']], edge);
  });
}

/** Short stitches or ribs across a line, as in knitwear. */
export function ribs(p, colour, a, b, count, width = 3) {
  for (let i = 0; i < count; i++) {
    const t = (i + 0.5) / count, mix = (q, r) => [q[0] + (r[0] - q[0]) * t, q[1] + (r[1] - q[1]) * t];
    p.stroke([mix(a[0], a[1]), mix(b[0], b[1])], colour, width, { opacity: 0.5 });
  }
}

/** Knitting between two edges: `rows` of V-shaped stitches that run along them. */
export function stitches(p, tone, a, b, rows, count) {
  const lines = Array.from({ length: rows * 2 + 1 }, (_, i) => between(a, b, i / (rows * 2), count + 1));
  let loops = '';
  for (let r = 0; r < rows; r++) {
    for (let i = 0; i < count; i++) {
      const [[x, y], [u, v], [s, t]] = [lines[r * 2][i], lines[r * 2 + 1][i + 1], lines[r * 2 + 2][i]].map(q => q.map(Math.round));
      loops += `M${x} ${y}L${u} ${v} ${s} ${t}`;
    }
  }
  const middle = lines[rows], step = Math.hypot(...[0, 1].map(k => middle[1][k] - middle[0][k]));
  p.path(loops, 'none', { stroke: tone.base, strokeWidth: +(step * 0.62).toFixed(1), strokeLinejoin: 'round', strokeLinecap: 'round' });
  p.path(loops, 'none', { stroke: tone.light, strokeWidth: +(step * 0.2).toFixed(1), strokeLinejoin: 'round', opacity: 0.6 });
}

export const mirror = (points, axis = 450) => points.map(([x, y, k]) => [2 * axis - x, y, k]);

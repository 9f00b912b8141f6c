import { between, shape } from './curve.js';
import { form } from './form.js';

const thread = (d, colour, width, opacity) => `<path d="${d}" fill="none" stroke="${colour}" stroke-width="${width}" opacity="${opacity}" stroke-linecap="round"/>`;

/** Tiles of what cloth can be made of: width, height, and what a tone of cloth draws on it. */
const weaves = {
  knit: [18, 15, t => thread('M1 1L9 8L17 1', t.dark, 3, 0.5) + thread('M1 5L9 12L17 5', t.light, 3, 0.5)],
  cable: [42, 34, t => thread('M6 0C6 12 20 22 20 34M20 0C20 12 6 22 6 34', t.dark, 4, 0.45) + thread('M9 0C9 12 23 22 23 34', t.light, 3, 0.6) + thread('M34 0V34', t.dark, 3, 0.3)],
  pinstripe: [26, 26, t => thread('M13 0V26', t.light, 2.4, 0.75)],
  twill: [11, 11, t => thread('M0 11L11 0', t.dark, 2, 0.3)],
  tweed: [58, 52, t => thread('M4 8L9 12M30 3L34 8M50 20L54 25M14 30L19 34M38 36L42 41M22 46L27 50', t.light, 3.4, 0.7) + thread('M16 6L20 11M44 10L48 6M6 22L10 27M30 22L34 18M50 44L54 40M10 44L13 40', t.dark, 3.4, 0.5)],
  herringbone: [32, 12, t => thread('M0 12L8 0L16 12M16 12L24 0L32 12', t.light, 2.6, 0.45)],
  stripes: [40, 46, t => thread('M0 20H40', t.trim, 11, 0.9)],
  check: [52, 52, t => thread('M14 0V52M0 14H52', t.dark, 3, 0.5) + thread('M21 0V52M0 21H52', t.trim ?? t.dark, 2, 0.5)],
  // Panels that are sewn together twice.
  sail: [210, 30, t => thread('M6 0V30M26 0V30', t.dark, 2.6, 0.4) + thread('M16 2V9M16 17V24', t.dark, 2.6, 0.6)],
  fur: [46, 44, t => thread('M6 2L3 16M22 8L21 22M38 0L35 14M12 24L9 38M30 26L29 40', t.dark, 3, 0.4) + thread('M14 4L12 17M31 10L28 23M3 26L2 38M22 28L19 41M42 22L39 36', t.light, 2.6, 0.5)],
  flowers: [74, 70, t => [[18, 18], [55, 52]].map(([x, y]) => [[-7, 0], [7, 0], [0, -7], [0, 7]].map(([u, v]) => `<circle cx="${x + u}" cy="${y + v}" r="4.6" fill="${t.trim ?? t.light}" opacity="0.85"/>`).join('') + `<circle cx="${x}" cy="${y}" r="3.6" fill="#F0C25C"/>`).join('')],
  damask: [60, 72, t => thread('M30 6C44 20 44 34 30 48C16 34 16 20 30 6ZM30 16V62M0 42C10 52 10 62 0 72M60 42C50 52 50 62 60 72', t.light, 2.6, 0.6)],
  sequins: [40, 34, t => [[8, 8, 2.6], [28, 14, 1.8], [16, 25, 2.2], [35, 29, 1.4]].map(([x, y, r]) => `<circle cx="${x}" cy="${y}" r="${r}" fill="${t.trim ?? t.light}" opacity="0.8"/>`).join('')],
};

/** The fill that shows what a tone's cloth is made of, if it says so: its threads run at an angle. */
export function woven(p, tone, angle) {
  const [width, height, draw] = weaves[tone.weave];
  return p.pattern(width, height, draw(tone), angle);
}

/**
 * A piece of clothing: base colour, light from the left, shaded areas, creases, and a violet rim on the right.
 * `tone` is { base, dark, light, weave }; shades are closed outlines whose edges blur by `soft`, folds are lines along which the cloth creases.
 * `rim` may be the height below which the rim begins, where an arm lies behind the upper part.
 */
export function cloth(p, tone, outline, { shades = [], folds = [], lights = [], width = 12, rim = true, soft = 5, from = [240, 560], to = [680, 900], fill } = {}) {
  p.fill(outline, fill ?? p.linear(...from, ...to, [0, tone.light], [0.35, tone.base], [1, tone.base]));
  if (tone.weave) p.fill(outline, woven(p, tone));
  p.inside(outline, () => {
    for (const s of shades) p.fill(s, tone.dark, { opacity: 0.7, blur: soft });
    form(p, { high: +(width * 3).toFixed(1), soft: +Math.max(2, width * 0.72).toFixed(1), light: tone.light, shade: tone.dark }, () => {
      p.fill(outline, '#8C8C8C');
      for (const f of folds) p.brush(f.map(([x, y]) => [x + width * 1.5, y + width]), '#FFFFFF', +(width * 2.6).toFixed(1));
      for (const f of folds) p.brush(f, '#000000', +(width * 1.9).toFixed(1));
      for (const l of lights) p.brush(l, '#FFFFFF', +(width * 1.4).toFixed(1));
    });
    // Only the outer side is lit, not the side of a sleeve that touches the trunk.
    const far = Math.max(660, Math.max(...outline.map(([x]) => x)) - 10);
    const edge = () => p.path(shape(outline, p.bend), 'none', { stroke: p.linear(far > 660 ? far - 60 : 540, 0, far, 0, [0, '#A38AFF', 0], [1, '#B9A2FF', 0.55]), strokeWidth: 7 });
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
      const [[x, y], [u, v], [s, t]] = [lines[r * 2][i], lines[r * 2 + 1][i + 1], lines[r * 2 + 2][i]].map(q => (p.bend?.(q) ?? q).map(Math.round));
      loops += `M${x} ${y}L${u} ${v} ${s} ${t}`;
    }
  }
  const middle = lines[rows], step = Math.hypot(...[0, 1].map(k => middle[1][k] - middle[0][k]));
  p.path(loops, 'none', { stroke: tone.base, strokeWidth: +(step * 0.62).toFixed(1), strokeLinejoin: 'round', strokeLinecap: 'round' });
  p.path(loops, 'none', { stroke: tone.light, strokeWidth: +(step * 0.2).toFixed(1), strokeLinejoin: 'round', opacity: 0.6 });
}

export const mirror = (points, axis = 450) => points.map(([x, y, k]) => [2 * axis - x, y, k]);

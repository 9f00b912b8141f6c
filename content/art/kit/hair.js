import { ribbon, between, dice, sample, swell } from './curve.js';

/**
 * A lock of hair between two edges that run from root to tip, with strands that follow the flow.
 * Options: fill, strands, seed, shine [from, to] (where along the lock the light falls), and `roots`, a line from the first edge to the second along which the hair begins.
 */
export function lock(p, tone, a, b, { fill = tone.base, strands = 9, seed = 1, shine, opacity, roots } = {}) {
  const random = dice(seed * 77 + strands);
  const along = (t, count) => {
    const path = between(a, b, t, count);
    if (!roots) return path;
    const from = sample(roots, 21)[Math.round(t * 20)], off = [0, 1].map(i => from[i] - path[0][i]);
    return path.map((q, k) => q.map((v, i) => v + off[i] * (1 - k / (count - 1)) ** 4));
  };
  const start = a[0], end = a[a.length - 1], start2 = b[0], end2 = b[b.length - 1];
  const outline = [[...start.slice(0, 2), 'c'], ...a.slice(1, -1), [...end.slice(0, 2), 'c'],
    [...end2.slice(0, 2), 'c'], ...b.slice(1, -1).reverse(), [...start2.slice(0, 2), roots ? undefined : 'c'], ...(roots ?? []).slice(1, -1).reverse()];
  p.fill(outline, fill, { opacity });
  const width = Math.hypot(...[0, 1].map(i => a[a.length >> 1][i] - b[b.length >> 1][i]));
  let dark = '', light = '', glow = '';
  for (let k = 0; k < strands; k++) {
    const t = (k + 0.3 + random() * 0.5) / strands, path = along(t, Math.max(5, a.length));
    const from = random() < 0.5 ? 0 : 1, to = path.length - (random() < 0.5 ? 0 : 1);
    const piece = path.slice(from, to), breadth = Math.max(1.8, width / strands * (0.14 + random() ** 2 * 0.8));
    if (k % 3 === 1) light += ribbon(piece, breadth * 0.8, swell);
    else dark += ribbon(piece, breadth, swell);
  }
  // Light lies along the upper edge.
  const heights = [a, b].map(points => points.reduce((sum, [x, y]) => sum + x + y, 0) / points.length), lit = heights[0] < heights[1] ? a : b;
  if (tone.shine && fill !== 'none' && strands > 3) glow += ribbon(sample(lit, Math.min(7, lit.length)), 5.5, swell);
  if (dark) p.path(dark, tone.dark, { opacity: 0.34 });
  if (light) p.path(light, tone.light, { opacity: 0.4 });
  if (shine) {
    for (let k = 0; k < strands; k++) {
      const t = (k + 0.2 + random() * 0.6) / strands, path = along(t, 25);
      const s = Math.floor((shine[0] + random() * 0.05) * 24), e = Math.ceil((shine[1] - random() * 0.06) * 24);
      const piece = path.slice(s, e + 1).filter((_, i, all) => i % 2 === 0 || i === all.length - 1);
      if (piece.length > 2) glow += ribbon(piece, Math.max(2.5, width / strands * (0.4 + random() * 0.5)), swell);
    }
  }
  if (glow) p.path(glow, tone.shine, { opacity: 0.42 });
}

/** A tapering lock around a middle line. */
export function curl(p, tone, spine, width, options = {}) {
  const profile = options.profile ?? (t => t < 0.35 ? 0.45 + 1.55 * t : Math.max(0, 1 - ((t - 0.35) / 0.65) ** 2.2));
  const count = Math.max(7, spine.length * 2 - 1), middle = sample(spine, count), edges = [[], []];
  middle.forEach((q, i) => {
    const m = middle[Math.min(count - 1, i + 1)], l = middle[Math.max(0, i - 1)];
    const dx = m[0] - l[0], dy = m[1] - l[1], d = Math.hypot(dx, dy) || 1, w = width / 2 * profile(i / (count - 1));
    edges[0].push([q[0] + dy / d * w, q[1] - dx / d * w]);
    edges[1].push([q[0] - dy / d * w, q[1] + dx / d * w]);
  });
  lock(p, tone, edges[0], edges[1], { strands: 4, ...options });
}

/** A loose strand, fine at the root and at the tip. */
export function strand(p, tone, spine, width, options) {
  curl(p, tone, spine, width, { strands: 2, profile: t => Math.sin(Math.PI * Math.min(1, 0.008 + t * 0.992)) ** 0.75, ...options });
}

/**
 * The top of a head whose hair is parted: one round crown under both sides, so that no edge divides them.
 * `dome` runs over the head from temple to temple, its ends hidden under the locks, `hairline` back above the forehead.
 */
export function crown(p, fill, dome, hairline) {
  const ends = [0, dome.length - 1];
  p.fill([...dome.map(([x, y], i) => ends.includes(i) ? [x + (450 - x) * 0.07, y, 'c'] : [x, y]), ...hairline], fill);
}

/** A parting from the hairline to the crown: a soft valley that closes on its way up. */
export function parting(p, tone, points) {
  const closing = t => (1 - t) ** 0.8;
  p.brush(points, tone.deep, 26, closing, { opacity: 0.3, blur: 5 });
  p.brush(points, tone.deep, 5, closing, { opacity: 0.55, blur: 0.7 });
}

/** Single fine hairs that have left the others. */
export function wisps(p, colour, lines, width = 2.6) {
  p.path(lines.map(l => ribbon(l, width, t => 0.3 + 0.7 * (1 - t))).join(''), colour, { opacity: 0.85 });
}

/** The shadow that hair throws on the face below it. */
export function cast(p, face, points) {
  p.inside(face, () => p.fill(points, '#A0482E', { opacity: 0.2, blur: 3 }));
}

/** A plait along a line, from behind its root to the tuft under the tie. */
export function braid(p, tone, spine, width, count) {
  const way = sample(spine, count + 2);
  for (let i = count - 1; i >= 0; i--) {
    const [x, y] = way[i], [nx, ny] = way[i + 1], side = i % 2 ? 1 : -1;
    const size = width * (1 - 0.4 * i / count), turn = Math.atan2(ny - y, nx - x) - Math.PI / 2;
    const at = points => points.map(([u, v]) => {
      const a = u * size * side, b = v * size;
      return [x + a * Math.cos(turn) - b * Math.sin(turn), y + a * Math.sin(turn) + b * Math.cos(turn)];
    });
    const lobe = at([[0.5, -0.42], [0.56, -0.05], [0.34, 0.32], [-0.12, 0.62], [-0.3, 0.5], [-0.2, 0.1], [0.08, -0.34]]);
    p.fill(lobe, tone.base, { stroke: tone.dark, strokeWidth: 2.2 });
    p.brush(at([[0.4, -0.3], [0.34, 0.05], [0.1, 0.36], [-0.14, 0.54]]), tone.light, size * 0.14, undefined, { opacity: 0.8 });
    p.brush(at([[0.2, -0.28], [0.12, 0.02], [-0.06, 0.28], [-0.2, 0.46]]), tone.dark, size * 0.12, undefined, { opacity: 0.7 });
    p.brush(at([[0.48, -0.16], [0.42, 0.1], [0.24, 0.32]]), tone.shine, size * 0.07, undefined, { opacity: 0.7 });
  }
}

export const tones = {
  plum: { base: '#3D2444', dark: '#291733', deep: '#1B0F24', light: '#5E3A66', shine: '#A77FC0' },
  copper: { base: '#B4552C', dark: '#86371F', deep: '#5E2419', light: '#DA7B3E', shine: '#FFB877' },
  gold: { base: '#C58B46', dark: '#96622F', deep: '#6B4324', light: '#E5B267', shine: '#FFE0A0' },
  espresso: { base: '#4A2C26', dark: '#321B1A', deep: '#221113', light: '#6F4433', shine: '#B97C50' },
  chestnut: { base: '#6B3527', dark: '#49201C', deep: '#331416', light: '#96502F', shine: '#DB9257' },
};

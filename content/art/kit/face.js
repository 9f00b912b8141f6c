import { outline } from './head.js';
import { turned, turn } from './turn.js';
import { shape } from './curve.js';

/** What a feeling does to the face; distances in canvas units, up is positive for lids, brows and corners. */
export const expressions = {
  neutral: { open: 1, squint: 1, inner: 1, outer: 0, corner: 5, gap: 0, wide: 1 },
  happy: { open: 0.84, squint: 6, inner: 7, outer: 5, corner: 11, gap: 17, wide: 1.2, teeth: true, blush: 0.35 },
  sad: { open: 0.8, squint: 0, inner: 11, outer: -6, corner: -7, gap: 0, wide: 0.86, look: [-2, 4], wet: true },
  angry: { open: 0.82, squint: 4, inner: -13, outer: 7, corner: -8, gap: 0, wide: 0.94, tense: 0.7 },
  surprised: { open: 1.25, squint: -2, inner: 10, outer: 9, arch: 8, corner: 0, gap: 25, wide: 0.5, small: 0.88, round: true },
  shy: { open: 0.72, squint: 3, inner: 7, outer: -1, corner: 6, gap: 0, wide: 0.78, look: [8, 4], blush: 0.8 },
};

/** The lid lines of one eye, from the inner to the outer corner. `side` is -1 for the eye on the left of the picture. */
function lids(look, side, open, squint) {
  const e = look.eyes, a = e.width / 2, h = e.height * open, t = e.tilt;
  const at = points => turned(points.map(([u, v, c]) => [side * (e.apart + u), e.y + v, c]));
  const upper = [[-a, 5], [-a * 0.66, -h * 0.4], [-a * 0.08, -h * 0.88], [a * 0.52, -h * 0.7], [a, -t]];
  const lower = [[-a, 5], [-a * 0.5, 10.5 - squint * 0.7], [a * 0.12, 12.5 - squint], [a * 0.62, 7.5 - squint * 0.6], [a, -t]];
  return { at, a, h, t, upper: at(upper), lower: at(lower), raw: upper };
}

function eye(p, look, x, side) {
  const s = look.skin, e = look.eyes, l = lids(look, side, x.open, x.squint);
  const white = [...l.upper.map((q, i) => i === 0 || i === 4 ? [q[0], q[1], 'c'] : q), ...l.lower.slice(1, -1).reverse()];
  const [lx, ly] = x.look ?? [0, 0], r = e.iris * (x.small ?? 1);
  const [cx, cy] = turn(side * (e.apart - 1) + lx, e.y - 4.5 + ly);
  p.fill([...l.upper.map(([u, v]) => [u, v - 7]), ...l.upper.slice().reverse()], e.shadow ?? s.deep, { opacity: 0.28, blur: 1.5 });
  p.fill(white, '#FFF9F4');
  p.inside(white, () => {
    p.ellipse(cx, cy, +(r * 0.96).toFixed(1), r, p.radial(cx, cy + r * 0.45, r * 1.35, [0, e.colours[0]], [0.55, e.colours[1]], [1, e.colours[2]]));
    p.ellipse(cx, cy, +(r * 0.45).toFixed(1), +(r * 0.47).toFixed(1), '#1B1020');
    p.path(shape([[cx - r * 0.7, cy + r * 0.3], [cx, cy + r * 0.62], [cx + r * 0.7, cy + r * 0.3], [cx, cy + r * 0.92]]), e.colours[0], { opacity: 0.6 });
    // The lid's shadow on the eye.
    p.stroke(l.upper.map(([a, b]) => [a, b + 4]), '#4A2A4C', 8, { opacity: 0.3 });
    p.ellipse(cx - r * 0.36, cy - r * 0.4, +(r * 0.27).toFixed(1), +(r * 0.31).toFixed(1), '#fff');
    p.ellipse(cx + r * 0.4, cy + r * 0.42, +(r * 0.13).toFixed(1), +(r * 0.13).toFixed(1), '#fff', { opacity: 0.85 });
  });
  if (x.wet) p.brush(l.lower.map(([u, v]) => [u, v - 3]), '#fff', 5, undefined, { opacity: 0.8 });
  const lash = e.lash ?? '#2A1420', a = l.a, out = look.man || look.plain ? 0 : 1;
  p.brush(l.at([...lidsRaw(l), [a + 3 + out * 5, -l.t - 3 - out * 4]]), lash, look.man ? 6 : 9, t => t < 0.78 ? 0.1 + 1.15 * t : Math.max(0, (1 - t) / 0.22));
  if (out) for (const [u, v, du, dv] of [[0.6, -l.h * 0.66, 7, -8], [0.86, -l.t - 6, 10, -7]])
    p.brush(l.at([[a * u - 3, v], [a * u + du * 0.6, v + dv * 0.35], [a * u + du, v + dv]]), lash, 5, t => 1 - t);
  p.brush(l.at(lidsRaw(l).map(([u, v], i) => [u * 0.98 + 1, v - 8 - (i === 2 ? 1 : 0)])), s.line, 2.4, undefined, { opacity: 0.55 });
  p.brush(l.lower.slice(1).map(([u, v]) => [u, v + 1]), s.line, 2.4, undefined, { opacity: 0.6 });
}
const lidsRaw = l => l.raw;

function brow(p, look, x, side) {
  const b = look.brows, e = look.eyes, y = e.y - b.above;
  const at = points => turned(points.map(([u, v]) => [side * (e.apart + u), v]));
  const a = b.length / 2, i = -x.inner, o = -x.outer, lift = x.arch ?? 0;
  const middle = at([[-a, y + 3 + i], [-a * 0.35, y - 2 + i * 0.55 - lift], [a * 0.35, y - b.arch + o * 0.7 - lift], [a, y + 5 + o]]);
  p.brush(middle, b.colour, b.thick, t => t < 0.3 ? 0.45 + 0.55 * Math.sin(t / 0.3 * Math.PI / 2) : t < 0.55 ? 1 : ((1 - t) / 0.45) ** 0.8, { opacity: b.opacity ?? 0.92 });
}

function mouth(p, look, x) {
  const s = look.skin, m = look.lips, w = m.width / 2 * x.wide, y = m.y, c = -x.corner, g = x.gap;
  const up = m.upper * (x.tense ?? 1), low = m.lower * (x.tense ?? 1), lift = -g * 0.32, at = points => turned(points, 4);
  const left = [-w, y + c, 'c'], right = [w, y + c, 'c'];
  const top = [[w * 0.55, y + lift + c * 0.35 - up * 0.62], [w * 0.2, y + lift - up], [0, y + lift - up * 0.72], [-w * 0.2, y + lift - up], [-w * 0.55, y + lift + c * 0.35 - up * 0.62]];
  const innerTop = [[-w * 0.5, y + lift + c * 0.42 + 1], [0, y + lift + 2.5], [w * 0.5, y + lift + c * 0.42 + 1]];
  const floor = y + g * 0.68, innerLow = [[-w * 0.55, floor + c * 0.3 - g * 0.16], [0, floor + 1], [w * 0.55, floor + c * 0.3 - g * 0.16]];
  const bottom = [[-w * 0.5, floor + low * 0.72 + c * 0.2], [0, floor + low], [w * 0.5, floor + low * 0.72 + c * 0.2]];
  if (x.round) {
    const ring = (rx, ry, dy) => at([[-rx, y + 2 + dy], [-rx * 0.66, y - ry * 0.74 + dy], [0, y - ry + dy], [rx * 0.66, y - ry * 0.74 + dy], [rx, y + 2 + dy], [rx * 0.7, y + ry * 0.86 + dy], [0, y + ry * 1.12 + dy], [-rx * 0.7, y + ry * 0.86 + dy]]);
    const hole = ring(w * 0.72, g * 0.52, 4);
    p.fill(ring(w * 0.72 + up * 0.7, g * 0.52 + up * 0.75, 5), m.colour);
    p.fill(hole, '#5A1830');
    p.inside(hole, () => { p.ellipse(...turn(0, y + g * 0.7, 4), 14, 8, '#C4505E'); p.ellipse(...turn(0, y - g * 0.5 + 2, 4), 11, 5, '#FFFAF4'); });
    return;
  }
  const back = list => [...list].reverse();
  p.fill(at([left, ...back(top), right, ...back(bottom)]), m.colour);
  p.fill(at([left, ...back(top), right, ...back(innerTop)]), m.dark, { opacity: 0.75 });
  if (g) {
    const hole = at([left, ...innerTop, right, ...back(innerLow)]);
    p.fill(hole, '#5A1830');
    p.inside(hole, () => {
      p.ellipse(...turn(0, floor + 5, 4), 17, 7, '#D0616B');
      p.fill(at([[-w, y + c - 4], [0, y + lift - 4], [w, y + c - 4], [w * 0.8, y + lift + g * 0.3 + c * 0.4], [0, y + lift + g * 0.52], [-w * 0.8, y + lift + g * 0.3 + c * 0.4]]), '#FFFAF4');
    });
  } else {
    p.brush(at([[-w - 2, y + c - 0.6], ...innerTop, [w + 2, y + c - 0.6]]), m.line, 3.6, t => 0.55 + 0.45 * Math.sin(Math.PI * t));
  }
  p.ellipse(...turn(-5, floor + low * 0.52, 6), +(w * 0.34).toFixed(1), 2.6, '#fff', { opacity: m.shine ?? 0.45, blur: 1 });
  p.ellipse(...turn(0, floor + low + 6, 4), +(w * 0.55).toFixed(1), 4, s.shade, { opacity: 0.65, blur: 2 });
}

export function drawFace(p, look, x) {
  if (x.blush) p.inside(outline(look), () => {
    for (const side of [-1, 1]) p.ellipse(...turn(side * 62, 388), 28, 15, look.skin.blush, { opacity: x.blush * (look.man ? 0.7 : 1), blur: 7 });
  });
  mouth(p, look, x);
  for (const side of [-1, 1]) { eye(p, look, x, side); brow(p, look, x, side); }
}

/** Closed lids that cover the open eyes for a blink. */
export function drawLids(p, look) {
  const s = look.skin, e = look.eyes, a = e.width / 2;
  for (const side of [-1, 1]) {
    const at = points => turned(points.map(([u, v]) => [side * (e.apart + u), e.y + v]));
    p.fill(at([[-a - 3, 4], [-a * 0.5, -e.height - 1], [a * 0.4, -e.height - 3], [a + 14, -e.tilt - 9], [a + 2, 4], [a * 0.3, 17], [-a * 0.5, 16]]), s.lid ?? s.base);
    p.brush(at([[-a, 7], [-a * 0.5, 12], [a * 0.1, 13.5], [a * 0.6, 9], [a + 5, -1]]), e.lash ?? '#2A1420', 6, t => 0.35 + 0.65 * Math.sin(Math.PI * Math.min(1, t * 0.85)));
  }
}

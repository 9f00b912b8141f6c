/*
 * Paints eyes, brows and closed lids onto `p`, from the measures in `look` and, for open eyes and
 * brows, the expression `x`. Points are first laid out for one eye, with u running outward from
 * its middle and v downward; each `at` then mirrors them by `side` and sends them through
 * `turned`. Nothing is kept between calls, so paint order decides what shows: `drawLids` covers
 * what `drawEye` has drawn and has to come after it.
 */
import { shape } from './curve.js';
import { turn, turned } from './turn.js';

/** How far the lower lid lies below the corners of a resting eye. */
const depth = e => e.low ?? e.height * 0.56;

/** Both lids from the inner to the outer corner. `side` is -1 for the eye on the left of the picture. */
function lids(look, side, x) {
  // `open` scales only the upper lid and `squint` raises only the lower one. Both lids share their
  // corners, [-a, 5] and [a, -t], so they still meet in any expression, and a positive tilt raises
  // the outer corner.
  const e = look.eyes, a = e.width / 2, h = e.height * x.open, t = e.tilt, low = depth(e) - x.squint;
  const at = points => turned(points.map(([u, v, c]) => [side * (e.apart + u), e.y + v, c]));
  const upper = [[-a, 5], [-a * 0.7, -h * 0.42], [-a * 0.12, -h], [a * 0.48, -h * 0.86 - t * 0.1], [a * 0.82, -h * 0.46 - t * 0.55], [a, -t]];
  const lower = [[-a, 5], [-a * 0.5, low * 0.82 + 1], [a * 0.1, low], [a * 0.62, low * 0.62 - t * 0.2], [a, -t]];
  return { at, a, h, t, low, upper, lower };
}

/**
 * Paints the iris and pupil, but returns the highlights as a function, so that the caller can lay
 * the lid's shadow in between and keep them bright.
 */
function iris(p, look, x, side) {
  const e = look.eyes, r = e.iris * (x.small ?? 1), [lx, ly] = x.look ?? [-3.5, 0];
  // The gaze isn't multiplied by `side`, so both eyes look the same way. The height comes from the
  // resting depth, not from `low`: a squint covers the iris instead of pushing it up.
  const [cx, cy] = turn(side * e.apart + 1 + lx, e.y + depth(e) - e.iris + 1.5 + ly);
  const [light, middle, dark] = e.colours, n = v => +v.toFixed(1);
  p.ellipse(cx, cy, n(r * 0.97), r, p.radial(cx, cy + r * 0.4, n(r * 1.36), [0, light], [0.5, middle], [0.78, dark], [1, dark]));
  p.path(shape([[cx - r * 0.66, cy + r * 0.2], [cx, cy + r * 0.5], [cx + r * 0.66, cy + r * 0.2], [cx + r * 0.4, cy + r * 0.72], [cx, cy + r * 0.84], [cx - r * 0.4, cy + r * 0.72]]), light, { opacity: 0.5, blur: 1 });
  p.ellipse(cx, cy, n(r * 0.42), n(r * 0.44), '#1B1020');
  return () => {
    p.ellipse(cx - r * 0.34, cy - r * 0.26, n(r * 0.23), n(r * 0.26), '#fff');
    p.ellipse(cx + r * 0.36, cy + r * 0.42, n(r * 0.14), n(r * 0.12), '#fff', { opacity: 0.6 });
  };
}

export function drawEye(p, look, x, side) {
  const s = look.skin, e = look.eyes, l = lids(look, side, x), { a, h, t } = l, lash = e.lash ?? '#2A1420';
  const corner = (q, i, all) => i === 0 || i === all.length - 1 ? [...q.slice(0, 2), 'c'] : q;
  // One closed outline: six points of the upper lid, then the lower lid backwards without its two
  // ends, which would repeat the corners. That makes nine, with sharp corners only where the lids
  // meet.
  const upper = l.at(l.upper), white = [...upper.map(corner), ...l.at(l.lower).slice(1, -1).reverse()];
  // The lid between lashes and crease.
  const crease = [[-a * 0.78, -h * 0.5 - 4], [-a * 0.15, -h - 8], [a * 0.5, -h * 0.88 - 9 - t * 0.1], [a + 3, -t - 8]];
  p.fill([...l.at(crease), ...upper.slice(1).reverse()], e.shadow ?? s.deep, { opacity: look.man ? 0.2 : 0.32, blur: 1.5 });
  p.fill(white, '#FCF4EF');
  p.inside(white, () => {
    p.ellipse(...turn(side * (e.apart - a + 2), e.y + 5), 6, 4, '#E59A8E', { opacity: 0.55, blur: 1 });
    const glints = iris(p, look, x, side);
    p.stroke(upper.map(([u, v]) => [u, v + 3]), '#5A2C40', 9, { opacity: 0.32, blur: 1.5 });
    glints();
  });
  if (x.wet) p.brush(l.at(l.lower.slice(1).map(([u, v]) => [u, v - 1])), '#fff', 2.8, undefined, { opacity: 0.7 });
  const wing = look.man || look.plain ? [[a + 3, -t + 0.5]] : [[a + 7.5, -t - 4]];
  // Lashes swell from 0.1 at the inner corner to full weight at 0.6, then thin to nothing at the
  // tip of the wing: 0.3 gives 0.55. The `Math.max` keeps a negative base from the fractional
  // power, which would give NaN.
  const weight = q => q < 0.6 ? 0.1 + 0.9 * q / 0.6 : Math.max(0, (1 - q) / 0.4) ** 1.1;
  p.brush(l.at([...l.upper.map(([u, v], i) => [u, v - (i && 1)]), ...wing]), lash, look.man ? 5 : 7.5, weight);
  p.brush(l.at(crease), s.line, 2, undefined, { opacity: 0.5 });
  p.brush(l.at(l.lower.slice(1).map(([u, v]) => [u, v + 0.8])), s.line, 2.4, q => q ** 0.7 * (q > 0.9 ? 0.6 : 1), { opacity: 0.5 });
  // A smile pushes the lower lid up into a soft fold.
  if (x.cheeks) p.brush(l.at([[-a * 0.6, l.low + 7], [0, l.low + 9.5], [a * 0.7, l.low + 4]]), s.deep, 3, undefined, { opacity: 0.24, blur: 0.8 });
}

/**
 * `quirk` lifts only the brow on the right of the picture. `lift`, `knit` and `quirk` may be
 * missing, but without `inner` or `outer` the points become NaN.
 */
export function drawBrow(p, look, x, side) {
  const b = look.brows, e = look.eyes, y = e.y - b.above, a = b.length / 2, lift = (x.lift ?? 0) + (side > 0 ? x.quirk ?? 0 : 0);
  const at = points => turned(points.map(([u, v]) => [side * (e.apart + 2 + u), v - lift]));
  // Positive values raise the brow, and `knit` draws its inner end towards the nose. With `inner`
  // -10 and `knit` 4, that end moves 4 units inward and lies at y + 12 instead of y + 2.
  const middle = at([[-a - (x.knit ?? 0), y + 2 - x.inner], [-a * 0.35, y - b.arch * 0.45 - x.inner * 0.5], [a * 0.3, y - b.arch - x.outer * 0.5], [a * 0.72, y - b.arch * 0.45 - x.outer * 0.9], [a + 1, y + 5 - x.outer]]);
  const [from, to] = [middle[0], middle[4]];
  p.brush(middle, p.linear(from[0], 0, to[0], 0, [0, b.colour, 0.45], [0.28, b.colour, 0.9], [1, b.colour, 0.95]), b.thick,
    q => q < 0.35 ? 0.3 + 0.7 * Math.sin(q / 0.35 * Math.PI / 2) ** 0.7 : (1 - ((q - 0.35) / 0.65) ** 1.6) * 0.94 + 0.06, { blur: 0.5 });
}

/** Closed lids that cover the open eyes, for a blink or in peace; a smile pushes them up, if somebody `isGlad`. */
export function drawLids(p, look, isGlad) {
  const s = look.skin, e = look.eyes, a = e.width / 2, h = e.height, low = depth(e), plain = look.man || look.plain, rise = look.man ? 4 : 7;
  for (const side of [-1, 1]) {
    const at = points => turned(points.map(([u, v]) => [side * (e.apart + u), e.y + v]));
    const line = isGlad ? [[-a, 8], [-a * 0.55, -2], [a * 0.05, -6], [a * 0.6, -3], [a + 1, 6]] : [[-a, 4], [-a * 0.5, low * 0.82], [a * 0.1, low + 1], [a * 0.6, low * 0.72], [a + 1, 0]];
    // This patch of skin has to hide the whole open eye with its crease. At a height of 40 and a
    // `rise` of 7 it reaches 56.6 up, while the crease of an eye with `open` 1 reaches 48.
    p.fill(at([[-a - 3, 4], [-a * 0.7, -h * 0.8 - rise], [-a * 0.12, -h * 1.24 - rise], [a * 0.5, -h * 1.12 - rise - 1], [a + 13, -e.tilt - 9], [a + 3, 5], [a * 0.5, low + 3], [-a * 0.5, low + 4]]), s.lid ?? s.base);
    // The lid is round: light on top, dark towards the lashes.
    p.fill(at([[-a * 0.9, 2], [-a * 0.1, -h * 0.4], [a * 0.9, -e.tilt], ...line.slice(1, -1).reverse()]), e.shadow ?? s.deep, { opacity: plain ? 0.18 : 0.3, blur: 2.5 });
    p.brush(at([[-a * 0.7, -h * 0.5 - 2], [-a * 0.1, -h * 0.92 - 2], [a * 0.5, -h * 0.8 - 2], [a * 0.9, -h * 0.4 - 2]]), s.shade, 4, undefined, { opacity: 0.7, blur: 0.9 });
    if (isGlad) p.brush(at([[-a * 0.6, low + 3], [0, low + 6], [a * 0.7, low + 2]]), s.deep, 3, undefined, { opacity: 0.3, blur: 0.8 });
    const wing = plain ? [] : [[a + 7, isGlad ? 9 : -4]];
    p.brush(at([...line, ...wing]), e.lash ?? '#2A1420', plain ? 4.5 : 6.5, q => q < 0.8 ? 0.3 + 0.7 * q / 0.8 : Math.max(0, (1 - q) / 0.2));
    // Three single lashes start near the lowered lid line and point down and outward. A glad lid
    // arches above that line, so they would hang loose there.
    if (!plain && !isGlad) for (const [u, v, du, dv] of [[0.28, low + 0.5, 2, 6], [0.55, low * 0.8, 4, 6], [0.8, low * 0.42, 6, 4.5]]) p.brush(at([[a * u, v], [a * u + du * 0.5, v + dv * 0.7], [a * u + du, v + dv]]), e.lash ?? '#2A1420', 3, q => 1 - q);
  }
}

// Curves through points. A point is [x, y] or [x, y, 'c'] for a corner.

const round = v => Math.round(v * 10) / 10;
const sub = (a, b) => [a[0] - b[0], a[1] - b[1]];
const length = v => Math.hypot(v[0], v[1]);

/** Bezier segments [p0, c0, c1, p1] of a smooth curve through the points. */
export function segments(points, closed = false) {
  const n = points.length;
  const at = i => closed ? points[(i + n) % n] : points[Math.max(0, Math.min(n - 1, i))];
  const tangent = (i, side) => {
    const p = at(i), before = at(i - 1), after = at(i + 1);
    const d = p[2] === 'c' ? (side > 0 ? sub(after, p) : sub(p, before)) : sub(after, before);
    const l = length(d) || 1;
    return [d[0] / l, d[1] / l];
  };
  const result = [];
  for (let i = 0; i < (closed ? n : n - 1); i++) {
    const a = at(i), b = at(i + 1), reach = length(sub(b, a)) * 0.36;
    const out = tangent(i, 1), into = tangent(i + 1, -1);
    result.push([a, [a[0] + out[0] * reach, a[1] + out[1] * reach], [b[0] - into[0] * reach, b[1] - into[1] * reach], b]);
  }
  return result;
}

/** Writes path data with relative curves, which keeps the files small. */
class Pen {
  constructor(bend = point => point) { Object.assign(this, { bend, text: '' }); }
  move(p, command = 'M') { this.at = this.bend(p).slice(0, 2).map(round); this.text += command + this.at.join(' '); return this; }
  curves(segs) {
    for (const points of segs.map(seg => seg.slice(1).map(this.bend))) {
      const steps = points.flatMap(p => [0, 1].map(i => String(round(round(p[i]) - this.at[i])).replace(/^(-?)0\./, '$1.')));
      this.text += 'c' + steps.map((s, i) => i && s[0] !== '-' ? ' ' + s : s).join('');
      this.at = points[2].slice(0, 2).map(round);
    }
    return this;
  }
  close() { return this.text + 'Z'; }
}

/** Path data of an open curve; `bend` moves all of its points. */
export const line = (points, bend) => new Pen(bend).move(points[0]).curves(segments(points)).text;

/** Path data of a closed shape. */
export const shape = (points, bend) => new Pen(bend).move(points[0]).curves(segments(points, true)).close();

/** Points at even parameters along the curve. */
export function sample(points, count) {
  const segs = segments(points);
  return Array.from({ length: count }, (_, k) => {
    const u = k / (count - 1) * segs.length, i = Math.min(segs.length - 1, Math.floor(u)), t = u - i, s = 1 - t;
    const [a, b, c, d] = segs[i];
    return [0, 1].map(j => s * s * s * a[j] + 3 * s * s * t * b[j] + 3 * s * t * t * c[j] + t * t * t * d[j]);
  });
}

/** A stroke that swells and tapers: `width` is its greatest breadth, `profile` maps 0..1 along it to 0..1. */
export function ribbon(points, width, profile = swell, bend) {
  const count = Math.max(5, Math.min(points.length * 2 - 1, points.length + 2)), middle = sample(points, count);
  const left = [], right = [];
  middle.forEach((p, i) => {
    const d = sub(middle[Math.min(count - 1, i + 1)], middle[Math.max(0, i - 1)]), l = length(d) || 1;
    const w = width / 2 * profile(i / (count - 1));
    left.push([p[0] - d[1] / l * w, p[1] + d[0] / l * w]);
    right.unshift([p[0] + d[1] / l * w, p[1] - d[0] / l * w]);
  });
  return new Pen(bend).move(left[0]).curves(segments(left)).move(right[0], 'L').curves(segments(right)).close();
}

export const swell = t => Math.sin(Math.PI * Math.min(1, Math.max(0, t))) ** 0.7;

/** A curve between two others: 0 is the first, 1 the second. */
export function between(a, b, t, count = 6) {
  const p = sample(a, count), q = sample(b, count);
  return p.map((v, i) => [v[0] + (q[i][0] - v[0]) * t, v[1] + (q[i][1] - v[1]) * t]);
}

/** Repeatable numbers in 0..1. */
export function dice(seed) {
  let s = seed * 2654435761 >>> 0 || 1;
  return () => {
    s ^= s << 13; s >>>= 0; s ^= s >>> 17; s ^= s << 5; s >>>= 0;
    return s / 4294967296;
  };
}

/** The corners of a star with five points; `flat` is less than 1 where it lies on something. */
export const star = ([x, y], r, flat = 1) => Array.from({ length: 10 }, (_, i) => [x + Math.cos(i * Math.PI / 5 - Math.PI / 2) * (i % 2 ? r * 0.45 : r), y + Math.sin(i * Math.PI / 5 - Math.PI / 2) * (i % 2 ? r * 0.45 : r) * flat, 'c']);

/** The path of a rectangle. */
export const box = (x, y, w, h) => `M${x} ${y}H${x + w}V${y + h}H${x}Z`;

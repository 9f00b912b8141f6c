// Legs as round solids in space, with the proportions of a grown person.

const thigh = 410, shin = 385, degree = Math.PI / 180;

const add = (a, b, k = 1) => [a[0] + b[0] * k, a[1] + b[1] * k, a[2] + b[2] * k];
const sub = (a, b) => add(a, b, -1);
const dot = (a, b) => a[0] * b[0] + a[1] * b[1] + a[2] * b[2];
const unitOf = a => { const l = Math.hypot(...a) || 1; return [a[0] / l, a[1] / l, a[2] / l]; };
const cross = (a, b) => [a[1] * b[2] - a[2] * b[1], a[2] * b[0] - a[0] * b[2], a[0] * b[1] - a[1] * b[0]];
const clamp = v => Math.max(0, Math.min(1, v));

/** Where a limb points: degrees to the right of the viewer's line (0 comes towards us), and above the ground. */
const way = ([round, up]) => [Math.sin(round * degree) * Math.cos(up * degree), Math.sin(up * degree), Math.cos(round * degree) * Math.cos(up * degree)];

/** Two solids that grow into each other. */
const blend = (a, b, k) => { const h = Math.max(0, k - Math.abs(a - b)) / k; return Math.min(a, b) - h * h * k / 4; };

/** A limb that tapers from one joint to the next: its distance, and how far along it that is. */
function taper(p, a, b, from, to) {
  const ab = sub(b, a), t = clamp(dot(sub(p, a), ab) / dot(ab, ab));
  return [Math.hypot(...sub(p, add(a, ab, t))) - (from + (to - from) * t), t];
}

/** Where a leg's joints are: `side` is -1 on the left of who faces us. */
export function stand(side, { thigh: t, shin: s, foot, lift = 0 }) {
  const hip = [side * 84, 0, 0], knee = add(hip, way(t), thigh), ankle = add(knee, way(s), shin), toes = way(foot);
  const down = unitOf(way(s)), back = unitOf(sub(down, add([0, 0, 0], toes, dot(down, toes))));
  // The sole looks away from the shin.
  return { hip, knee, ankle, toes, sole: back, bend: unitOf(sub(way(s), way(t))), along: [way(t), way(s)], lift };
}

/** Creases where the cloth is pushed together, at the hip and in the hollow of the knee. */
function creases(p, { knee, hip, bend }, t, isThigh) {
  const hollow = clamp(0.4 + dot(unitOf(sub(p, knee)), bend) * 0.9), near = isThigh ? (1 - t) * thigh : t * shin;
  const atHip = isThigh ? Math.exp(-(((t * thigh) - 70) ** 2) / 3600) : 0;
  const turn = dot(sub(p, hip), [0.35, 0.2, 0.3]);
  return 6 * hollow * Math.exp(-near * near / 9000) * Math.sin(near / 9 + turn / 24) + 4 * atHip * Math.sin(t * thigh / 10 + turn / 30);
}

export function trousers(p, legs) {
  let d = Math.hypot(p[0] / 1.5, p[1] / 0.95, p[2]) - 98;
  for (const leg of legs) {
    const [a, t] = taper(p, leg.hip, leg.knee, 96, 66), [b, u] = taper(p, leg.knee, leg.ankle, 65, 50);
    let one = blend(a + creases(p, leg, t, true), b + creases(p, leg, u, false), 26);
    one = Math.max(one, dot(sub(p, leg.ankle), leg.along[1]) + 34);
    d = blend(d, one, leg.apart ?? 16);
  }
  return d;
}

export function boots(p, legs) {
  let d = Infinity;
  for (const { knee, ankle, toes, sole } of legs) {
    const heel = add(add(ankle, toes, -26), sole, 34), ball = add(add(ankle, toes, 120), sole, 44), tip = add(add(ankle, toes, 176), sole, 48);
    const [shaft] = taper(p, add(ankle, sub(knee, ankle), 0.3), ankle, 47, 44), [instep] = taper(p, ankle, ball, 44, 36);
    const [foot] = taper(p, heel, tip, 42, 34), upper = blend(blend(shaft, instep, 24), foot, 24);
    d = Math.min(d, Math.max(upper, dot(sub(p, ankle), sole) - 74));
  }
  return d;
}

/** A skirt lies over both thighs, hangs between the knees and ends at a share `hem` of the shins. */
export function skirt(p, [l, r], hem) {
  const mix = (a, b, t) => add(a, sub(b, a), t), across = unitOf(sub(r.knee, l.knee)), ends = [l, r].map(leg => mix(leg.knee, leg.ankle, hem));
  let d = Math.hypot(p[0] / 1.55, p[1] / 0.95, p[2]) - 102;
  for (const [i, leg] of [l, r].entries()) {
    d = blend(d, taper(p, leg.hip, leg.knee, 104, 80)[0], 70);
    d = blend(d, taper(p, leg.knee, ends[i], 78, 82)[0], 40);
  }
  // What is stretched between the legs.
  const bars = [0.45, 0.75, 1].map(t => [mix(l.hip, l.knee, t), mix(r.hip, r.knee, t)]).concat([0.25, 0.5, 0.75, 1].map(t => [mix(l.knee, ends[0], t), mix(r.knee, ends[1], t)]));
  for (const [a, b] of bars) d = blend(d, taper(p, a, b, 66, 66)[0], 60);
  const fall = clamp(Math.min(Math.hypot(...sub(p, l.hip)), Math.hypot(...sub(p, r.hip))) / 420), s = dot(sub(p, l.knee), across);
  return (d + 7 * fall * fall * Math.sin(s / 19 + Math.sin(s / 60) * 1.4)) * 0.85;
}

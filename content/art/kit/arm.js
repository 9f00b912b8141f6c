import { cloth } from './cloth.js';
import { hand } from './hand.js';

const sub = (a, b) => [a[0] - b[0], a[1] - b[1]];
const unit = v => { const l = Math.hypot(...v) || 1; return [v[0] / l, v[1] / l]; };
const mix = (a, b, t) => [a[0] + (b[0] - a[0]) * t, a[1] + (b[1] - a[1]) * t];
const degrees = v => Math.atan2(v[1], v[0]) * 180 / Math.PI;

/**
 * The outline of a limb that bends at the elbow, between two shares of its length: 0 is the shoulder, 1 the elbow, 2 the wrist.
 * A limb with a `seam`, from the top of the shoulder to the armpit, grows out of a trunk that faces us.
 */
function limb(joints, widths, from, to, seam) {
  const [shoulder, elbow, wrist] = joints, a = unit(sub(elbow, shoulder)), b = unit(sub(wrist, elbow));
  const at = t => t <= 1 ? mix(shoulder, elbow, t) : mix(elbow, wrist, t - 1);
  const across = t => { const d = t < 0.82 ? a : t > 1.18 ? b : unit(mix(a, b, (t - 0.82) / 0.36)); return [-d[1], d[0]]; };
  const wide = t => t <= 1 ? widths[0] + (widths[1] - widths[0]) * t : widths[1] + (widths[2] - widths[1]) * (t - 1);
  const bend = a[0] * b[1] - a[1] * b[0], sharp = Math.min(1, Math.hypot(...sub(a, b)) / 1.5);
  // Towards the inside of the elbow the cloth is pushed together, outside it is stretched over the bone.
  const side = k => t => {
    const near = Math.max(0, 1 - Math.abs(t - 1) / 0.3), inner = Math.sign(bend) === k;
    const w = wide(t) / 2 * (1 + near * sharp * (inner ? -0.35 : 0.12)), n = across(t), p = at(t);
    return [p[0] + n[0] * w * k, p[1] + n[1] * w * k];
  };
  const steps = [from, ...[0.25, 0.6, 0.86, 1, 1.14, 1.45, 1.75].filter(t => t > from + 0.08 && t < to - 0.08), to];
  const corner = (p, i) => (i === 0 && from > 0) || i === steps.length - 1 ? [...p, 'c'] : p;
  const cap = from > 0 ? [] : seam ? crown(seam, joints[0], widths[0], side) : [mix(shoulder, [shoulder[0] - a[0] * widths[0] * 0.36, shoulder[1] - a[1] * widths[0] * 0.36], 1)];
  // A sharp bend has no room for more than one point on its inner side.
  // What of the inner side lies above the armpit would bulge into the trunk.
  const inTrunk = (k, t) => seam && from === 0 && k === (joints[0][0] < seam[0][0] ? -1 : 1) && side(k)(t)[1] < seam[1][1];
  const edge = k => steps.filter(t => !inTrunk(k, t)).filter(t => sharp < 0.45 || Math.sign(bend) !== k || t === from || t === to || Math.abs(t - 1) < 0.01 || Math.abs(t - 1) > 0.3).map(t => corner(side(k)(t), steps.indexOf(t)));
  return { outline: [...edge(1), ...edge(-1).reverse(), ...cap], at, across, wide, side, inner: Math.sign(bend) || 1 };
}

/** The round of the shoulder, which closes the outline of an arm between its inner and its outer side. */
function crown([top, armpit], shoulder, width, side) {
  const out = shoulder[0] < top[0] ? 1 : -1, outer = side(out)(0), round = [[...armpit], [...top, 'c']];
  if (outer[1] > top[1] + 30) round.push([shoulder[0] - out * width * 0.2, top[1] + 14]);
  return out > 0 ? round : round.reverse();
}

/** Where an arm's light comes from, and its colours: one that is `far` lies in the shade. */
function lighting(p, joints, far) {
  const x = joints.map(([x]) => x), from = [Math.min(...x) - 40, joints[0][1] - 40], to = [Math.max(...x) + 40, Math.max(joints[0][1], joints[1][1])];
  return { from, to, paint: t => far ? p.linear(...from, ...to, [0, t.dark], [0.6, t.base]) : p.linear(...from, ...to, [0, t.base], [0.3, t.light], [0.65, t.base], [1, t.base]) };
}

const shaded = ({ side, at }, k, a, b) => [a, (a + b) / 2, b].map(side(k)).concat([b, (a + b) / 2, a].map(t => mix(side(k)(t), at(t), 0.55)));
const lower = (l, t) => l.side(1)(t)[1] > l.side(-1)(t)[1] ? 1 : -1;

/** The skin of an arm, and its hand: { name, angle, flip, ... }, whose angle counts from the forearm's. `bare` is where the sleeve ends: 1 is the elbow. */
export function flesh(p, skin, joints, { hand: held = {}, widths = [92, 80, 60], bare = 2, far = false, size = 140, seam } = {}) {
  const wrist = joints[2], { name, angle = 0, ...rest } = held;
  if (name) hand(p, skin, name, wrist, { angle: degrees(sub(wrist, joints[1])) + angle, size, ...rest });
  if (bare >= 2) return;
  const tone = { base: skin.base, dark: skin.shade, light: skin.light }, { from, to, paint } = lighting(p, joints, far);
  const l = limb(joints, widths.map((w, i) => i === 2 ? size * 0.31 : w * 0.72), Math.max(0, bare - 0.2), 2, seam?.map(q => mix(q, joints[0], 0.12)));
  cloth(p, tone, l.outline, { from, to, fill: paint(tone), rim: false, soft: 3, shades: far ? [] : [shaded(l, lower(l, 1.5), Math.max(bare, 1.05), 2)] });
}

/** The sleeve of an arm with the same joints, down to `bare`. One that is `blended` begins in the colour of the trunk that it lies on. */
export function sleeve(p, tone, joints, { widths = [92, 80, 60], bare = 2, cuff = tone, far = false, stripes, seam, blended } = {}) {
  const l = limb(joints, widths, 0, bare, seam), { at, across, wide, side, inner } = l, { from, to, paint } = lighting(p, joints, far);
  const fold = (t, reach, lean) => {
    const s = side(inner)(t), n = across(t), w = wide(t) * reach, d = sub(at(t + lean), at(t));
    return [s, [s[0] - n[0] * inner * w * 0.5 + d[0] * 0.4, s[1] - n[1] * inner * w * 0.5 + d[1] * 0.4], [s[0] - n[0] * inner * w + d[0], s[1] - n[1] * inner * w + d[1]]];
  };
  cloth(p, tone, l.outline, {
    from, to, fill: paint(tone), rim: false, soft: 4,
    shades: far ? [] : [shaded(l, lower(l, 0.5), 0.15, Math.min(0.95, bare)), ...(bare > 1.3 ? [shaded(l, lower(l, 1.5), 1.05, bare)] : [])],
    folds: Math.hypot(...sub(joints[2], joints[1])) < widths[1] * 1.4 ? [fold(1.1, 0.8, 0.05)] : [fold(0.45, 0.5, -0.12), ...(bare > 1 ? [fold(0.92, 0.8, -0.1), fold(1.02, 0.7, 0.02), fold(1.1, 0.6, 0.14)] : []), ...(bare > 1.8 ? [fold(1.68, 0.55, 0.08)] : [])],
  });
  if (blended) p.inside(l.outline, () => p.glow(joints[0][0], joints[0][1] - widths[0] * 0.35, widths[0] * 0.8, widths[0] * 0.45, tone.base, 1));
  if (stripes) p.inside(l.outline, () => { for (let t = 0.02; t < bare; t += 0.2) p.stroke([side(1)(t), at(t + 0.03), side(-1)(t)], stripes, 11, { opacity: 0.9 }); });
  const band = limb(joints, widths.map(w => w * 1.07), bare - (bare < 2 ? 0.16 : 0.13), bare).outline;
  cloth(p, cuff, band.map(([x, y]) => [x, y, 'c']), { from, to, fill: far ? cuff.base : undefined, rim: false });
  p.stroke([band[0], band.at(-1)], cuff.dark, 3, { opacity: 0.7 });
}

/** An arm from the shoulder to the hand. `joints` are shoulder, elbow and wrist. */
export function arm(p, skin, tone, joints, options = {}) {
  flesh(p, skin, joints, options);
  sleeve(p, tone, joints, options);
}

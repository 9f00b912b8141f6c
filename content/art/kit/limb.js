import { readFileSync } from 'node:fs';
import { woven } from './cloth.js';
import { hand } from './hand.js';
import { flesh as skinTones, tinted } from './tinted.js';

/** Arms that were traced from bodies in space, by what they do. */
const traced = JSON.parse(readFileSync(new URL('bodies/arms.json', import.meta.url)));

/** Draws a traced arm on its side; the one on the right lies in the shade. */
function onSide(p, far, draw) {
  if (far) p.group({ transform: 'translate(902 0) scale(-1 1)' }, draw);
  else draw();
}


const sub = (a, b) => [a[0] - b[0], a[1] - b[1]];
const mix = (a, b, t) => [a[0] + (b[0] - a[0]) * t, a[1] + (b[1] - a[1]) * t];
const degrees = v => Math.atan2(v[1], v[0]) * 180 / Math.PI;
const round = v => v.map(c => c.toFixed(1)).join(' ');

/** A round piece of a limb between two points with half its width at each; `cut` ends it like a tube. */
function segment(a, b, from, to, cut) {
  const l = Math.hypot(...sub(b, a)) || 1, [x, y] = sub(b, a).map(c => c / l), lean = Math.max(-1, Math.min(1, (from - to) / l)), off = Math.sqrt(1 - lean * lean);
  const edge = (q, r, side) => round([q[0] + r * (x * lean - side * y * off), q[1] + r * (y * lean + side * x * off)]);
  const end = cut ? `A${to.toFixed(1)} ${(to * 0.24).toFixed(1)} ${(degrees([x, y]) + 90).toFixed(1)}` : `A${to.toFixed(1)} ${to.toFixed(1)} 0`;
  return `M${edge(a, from, 1)}L${edge(b, to, 1)}${end} 0 0 ${edge(b, to, -1)}L${edge(a, from, -1)}A${from.toFixed(1)} ${from.toFixed(1)} 0 ${lean > 0 ? 1 : 0} 0 ${edge(a, from, 1)}Z`;
}

/** An arm between two shares of its length: 0 is the shoulder, 1 the elbow, 2 the wrist. `widths` are those there. */
function tube([shoulder, elbow, wrist], widths, from, to, cut) {
  const at = t => t <= 1 ? mix(shoulder, elbow, t) : mix(elbow, wrist, t - 1);
  // The muscle below the elbow makes it widest there.
  const wide = t => (t <= 1 ? widths[0] + (widths[1] - widths[0]) * t : widths[1] + (widths[2] - widths[1]) * (t - 1) ** 1.3) / 2;
  const steps = [from, ...[1, 1.4].filter(t => t > from + 0.05 && t < to - 0.05), to];
  return steps.slice(1).map((t, i) => segment(at(steps[i]), at(t), wide(steps[i]), wide(t), cut && t === to)).join('');
}

/** How far an arm is bent: 0 is straight, 2 folded together. */
function bend([shoulder, elbow, wrist]) {
  const [a, b] = [sub(elbow, shoulder), sub(wrist, elbow)];
  return 1 - (a[0] * b[0] + a[1] * b[1]) / (Math.hypot(...a) * Math.hypot(...b) || 1);
}

/** Two tones and a rim on a round shape; light comes from the upper left. */
function model(p, tone, d, { far, soft, deep = 12 }) {
  const moved = (x, y, colour, options) => p.group({ transform: `translate(${-x} ${-y})` }, () => p.path(d, colour, options));
  p.path(d, 'none', { stroke: tone.line ?? tone.dark, strokeWidth: 4, strokeOpacity: 0.8 });
  p.path(d, tone.dark);
  p.inside(d, () => {
    if (far) p.path(d, '#A994F0', { opacity: 0.55 });
    if (far) moved(5, 1, tone.dark);
    moved(far ? deep * 1.7 : deep, deep * 0.7, tone.base, { blur: soft });
    if (!far) moved(deep * 3.4, deep * 2, tone.light, { opacity: 0.6, blur: soft && soft * 2 });
  });
}

const skinned = s => ({ base: s.base, dark: s.shade, light: s.light, line: s.line });

/** Draws what ends at an armhole, whose crease, if it has a `tone`, grows deeper towards the armpit. */
function setIn(p, tone, armhole, draw) {
  const [top, , armpit] = armhole, out = armpit[0] < 451 ? -1 : 1, x = 451 - out * 451;
  p.inside([[...top, 'c'], armhole[1], [...armpit, 'c'], [x, armpit[1], 'c'], [x, 1400, 'c'], [451 + out * 451, 1400, 'c'], [451 + out * 451, 300, 'c'], [top[0], 300, 'c']], draw);
  if (tone) p.brush(armhole, tone.dark, 9, t => t ** 1.5, { opacity: 0.75 });
}

/**
 * The skin of an arm, and its hand: { name, angle, flip, ... }, whose angle counts from the forearm's. `bare` is where the sleeve ends.
 * Of an arm that is folded back, `only` the upper or the lower part can be drawn.
 */
export function flesh(p, skin, joints, { hand: held = {}, widths, bare = 2, far, size, only, armhole, way, man }) {
  const known = traced[way]?.[man ? 'man' : 'woman'];
  if (known) {
    onSide(p, far, () => {
      // It goes on in the hand, so it has no edge there.
      if (bare < 1.95) tinted(p, { ...known.bare.arm, rim: '' }, skinTones(skin));
      tinted(p, known.dressed.hand, held.glove ?? skinTones(skin), { soft: 3, edge: 0.9 });
    });
    return;
  }
  const { name, angle = 0, ...rest } = held, isBare = bare < 1.95, part = (from, to) => from === 0 && armhole ? setIn(p, undefined, armhole, () => shape(from, to)) : shape(from, to);
  const shape = (from, to) => model(p, skinned(skin), tube(joints, [widths[0] * 0.74, widths[1] * 0.76, size * 0.3], from, to, to > 1), { far, deep: 9 });
  const start = Math.max(0, bare - 0.2), isFolded = start < 1 && bend(joints) > 1;
  if (isBare && isFolded && only !== 'lower') part(start, 1);
  if (only === 'upper') return;
  if (isBare) part(isFolded ? 1 : start, 2.02);
  if (name) hand(p, skin, name, joints[2], { angle: degrees(sub(joints[2], joints[1])) + angle, size, isBlended: isBare, ...rest });
}

/**
 * The sleeve of an arm with the same joints, down to `bare`, with a `cuff` of another tone. `rings` are braid above the cuff, and a `shirt` looks out of it. `armhole` is the seam at which it is set into
 * the trunk, from the shoulder to the armpit.
 */
export function sleeve(p, tone, joints, { widths, bare = 2, cuff = tone, far, stripes, rings, shirt, armhole, only, way, man }) {
  const known = traced[way]?.[man ? 'man' : 'woman'];
  if (known) {
    const { arm: all, short, cuff: end, hem } = known.dressed, whole = () => tinted(p, all, tone), band = bare < 1.9 ? hem : end;
    onSide(p, far, () => {
      if (bare < 1.9) p.inside(short, whole);
      else whole();
      if (band && cuff !== tone) p.inside(band, () => tinted(p, all, cuff));
    });
    return;
  }
  const [shoulder, elbow, wrist] = joints, upper = sub(elbow, shoulder), lower = sub(wrist, elbow), inner = Math.sign(upper[0] * lower[1] - upper[1] * lower[0]) || 1;
  const at = (t, u) => {
    const [a, b, k, v] = t <= 1 ? [shoulder, elbow, t, upper] : [elbow, wrist, t - 1, lower], l = Math.hypot(...v) || 1, w = (t <= 1 ? widths[0] + (widths[1] - widths[0]) * t : widths[1] + (widths[2] - widths[1]) * k) / 2 * u * inner;
    return [a[0] + (b[0] - a[0]) * k - v[1] / l * w, a[1] + (b[1] - a[1]) * k + v[0] / l * w];
  };
  const part = (from, to, folds) => armhole && from === 0 ? setIn(p, tone, armhole, () => piece(from, to, folds)) : piece(from, to, folds);
  const piece = (from, to, folds) => {
    const d = tube(joints, widths, from, to, to === bare);
    model(p, tone, d, { far, soft: 3 });
    if (tone.weave) p.path(d, woven(p, tone, degrees(from < 1 ? upper : lower) - 90));
    p.inside(d, () => {
      if (rings && to === bare) for (const t of [1.66, 1.75]) p.stroke([at(t, 1.1), at(t + 0.03, 0), at(t, -1.1)], rings, 7);
      for (const [width, ...points] of folds.filter(([, [t]]) => t > from && t < to)) {
        const line = points.map(([t, u]) => at(t, u));
        p.brush(line.map(([x, y]) => [x + 2, y + 6]), tone.light, width * 0.7, undefined, { opacity: 0.45, blur: 1 });
        p.brush(line, tone.dark, width, t => Math.sin(Math.PI * (0.3 + t * 0.7)), { opacity: 0.6, blur: 0.6 });
      }
      if (stripes) for (let t = from + 0.04; t < to; t += 0.2) p.stroke([at(t, 1.1), at(t + 0.04, 0), at(t, -1.1)], stripes, 11, { opacity: 0.9 });
    });
  };
  // Cloth hangs from the shoulder, gathers within the elbow, and is pushed up by the hand.
  const folds = [[13, [0.34, 1.05], [0.42, 0.3], [0.36, -0.4]], [11, [0.78, 1.05], [0.74, 0.4], [0.62, -0.1]], [13, [0.93, 1.05], [0.94, 0.3], [0.86, -0.4]], [13, [1.1, 1.05], [1.12, 0.2], [1.05, -0.5]], [11, [1.28, 1.05], [1.34, 0.3], [1.3, -0.2]], [10, [1.74, -1.05], [1.68, -0.3], [1.72, 0.3]]];
  // A forearm that is folded back lies before the upper arm.
  if (bare > 1 && bend(joints) > 1) {
    if (only !== 'lower') part(0, 1, folds);
    if (only === 'upper') return;
  }
  const last = [bare > 1 && bend(joints) > 1 ? 1 : 0, bare, folds];
  if (shirt) model(p, shirt, tube(joints, widths.map(w => w * 0.92), 1.8, 2.08, true), { far, deep: 8 });
  part(...last);
  const start = bare - (bare < 1.9 ? 0.17 : 0.13), edge = [at(start, 1.06), at(start - 0.03, 0), at(start, -1.06)], end = t => mix(at(start, 0), at(bare, 0), t);
  const beyond = [1.5, -1.5].map(u => { const [a, b] = [at(start, u), at(start, 0)]; return [end(1.6)[0] + a[0] - b[0], end(1.6)[1] + a[1] - b[1], 'c']; });
  p.inside([[...at(start, 1.5), 'c'], edge[1], [...at(start, -1.5), 'c'], beyond[1], beyond[0]], () => model(p, cuff, tube(joints, widths.map(w => w * 1.07), Math.max(0, bare - 0.4), bare, true), { far, deep: 9 }));
  p.stroke(edge, cuff.dark, 3, { opacity: 0.8 });
}

/** A short sleeve over an arm that was drawn before: a forearm that is folded back stays in front of it. */
export function shortSleeve(p, tone, joints, options) {
  if (traced[options.way]) return sleeve(p, tone, joints, options);
  const draw = () => sleeve(p, tone, joints, options), [, elbow, wrist] = joints;
  if (bend(joints) > 1) p.inside(`M0 0H900V1500H0Z${segment(elbow, wrist, options.widths[1] * 0.36, options.size * 0.155)}`, draw, 'evenodd');
  else draw();
}

/** An arm from the shoulder to the hand. `joints` are shoulder, elbow and wrist. Of one that is folded back, `only` draws the upper or the lower part. */
export function arm(p, skin, tone, joints, options) {
  if (traced[options.way]) {
    const draw = () => { flesh(p, skin, joints, options); sleeve(p, tone, joints, options); }, y = joints[1][1] - 40;
    return options.only === 'lower' ? p.inside([[0, y, 'c'], [900, y, 'c'], [900, 1500, 'c'], [0, 1500, 'c']], draw) : draw();
  }
  const parts = bend(joints) > 1 ? ['upper', 'lower'].filter(part => (options.only ?? part) === part) : options.only === 'lower' ? [] : [undefined];
  for (const only of parts) {
    flesh(p, skin, joints, { ...options, only });
    if (options.bare > 1 || only !== 'lower') sleeve(p, tone, joints, { ...options, only });
  }
}

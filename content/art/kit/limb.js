import { readFileSync } from 'node:fs';
import { woven } from './cloth.js';
import { hand } from './hand.js';
import { flesh as skinTones, tinted } from './tinted.js';

/** Arms that were traced from bodies in space, by what they do. */
const traced = JSON.parse(readFileSync(new URL('bodies/arms.json', import.meta.url)));

/** Draws a traced arm on its side. */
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

const canvas = 'M0 0H900V1500H0Z';

/**
 * The skin of an arm, and its hand. What an arm does by itself was traced, and `bare` is where its sleeve or its glove ends; one that holds a thing is put
 * together from its joints, with the hand { name, angle }, whose angle counts from the forearm's.
 */
export function flesh(p, skin, joints, { hand: held = {}, widths, bare = 2, far, size, way, man }) {
  const known = traced[way]?.[man ? 'man' : 'woman'], { glove, name, angle = 0, ...rest } = held;
  if (!known) {
    if (name) hand(p, skin, name, joints[2], { angle: degrees(sub(joints[2], joints[1])) + angle, size, ...rest });
    return;
  }
  onSide(p, far, () => {
    // It goes on in the hand, so it has no edge there.
    const arm = () => tinted(p, { ...known.bare.arm, rim: '' }, skinTones(skin));
    if (glove) p.inside(canvas + known.dressed.short, arm, 'evenodd');
    else if (bare < 1.95) arm();
    tinted(p, known.dressed.hand, glove ?? skinTones(skin), { soft: 3, edge: 0.9 });
  });
}

/** The sleeve of an arm with the same joints, down to `bare`, with a `cuff` of another tone. `rings` are braid on the cuff, and a `shirt` looks out of it. */
export function sleeve(p, tone, joints, { widths, bare = 2, cuff = tone, far, rings, shirt, way, man }) {
  const known = traced[way]?.[man ? 'man' : 'woman'];
  if (!known) return tubeSleeve(p, tone, joints, widths, far);
  const { arm: all, short, cuff: end, hem } = known.dressed, whole = () => tinted(p, all, tone), band = bare < 1.9 ? hem : end;
  const [x, y] = sub(joints[2], joints[1]), l = Math.hypot(x, y) || 1;
  onSide(p, far, () => {
    if (shirt) p.group({ transform: `translate(${((far ? -x : x) / l * 13).toFixed(1)} ${(y / l * 13).toFixed(1)})` }, () => p.path(end, shirt.base, { stroke: shirt.dark, strokeWidth: 2 }));
    if (bare < 1.9) p.inside(short, whole);
    else whole();
    if (band && cuff !== tone) p.inside(band, () => tinted(p, all, cuff));
    if (rings) p.inside(all.all, () => p.path(end, 'none', { stroke: rings, strokeWidth: 9 }));
  });
}

/** The seam at which the sleeve on the left is set into a man's trunk, from the shoulder to the armpit. */
const armhole = [[272, 590], [304, 660], [304, 752]];

/** Of an arm that holds a thing: cloth hangs from the shoulder, gathers within the elbow, and is pushed up by the hand. */
function tubeSleeve(p, tone, joints, widths, far) {
  const [top, middle, armpit] = armhole;
  p.inside([[...top, 'c'], middle, [...armpit, 'c'], [902, armpit[1], 'c'], [902, 1400, 'c'], [0, 1400, 'c'], [0, 300, 'c'], [top[0], 300, 'c']], () => tubeOf(p, tone, joints, widths, far));
  p.brush(armhole, tone.dark, 9, t => t ** 1.5, { opacity: 0.75 });
}

function tubeOf(p, tone, joints, widths, far) {
  const [shoulder, elbow, wrist] = joints, upper = sub(elbow, shoulder), lower = sub(wrist, elbow), inner = Math.sign(upper[0] * lower[1] - upper[1] * lower[0]) || 1;
  const at = (t, u) => {
    const [a, b, k, v] = t <= 1 ? [shoulder, elbow, t, upper] : [elbow, wrist, t - 1, lower], l = Math.hypot(...v) || 1, w = (t <= 1 ? widths[0] + (widths[1] - widths[0]) * t : widths[1] + (widths[2] - widths[1]) * k) / 2 * u * inner;
    return [a[0] + (b[0] - a[0]) * k - v[1] / l * w, a[1] + (b[1] - a[1]) * k + v[0] / l * w];
  };
  const folds = [[13, [0.34, 1.05], [0.42, 0.3], [0.36, -0.4]], [11, [0.78, 1.05], [0.74, 0.4], [0.62, -0.1]], [13, [0.93, 1.05], [0.94, 0.3], [0.86, -0.4]], [13, [1.1, 1.05], [1.12, 0.2], [1.05, -0.5]], [11, [1.28, 1.05], [1.34, 0.3], [1.3, -0.2]], [10, [1.74, -1.05], [1.68, -0.3], [1.72, 0.3]]];
  const d = tube(joints, widths, 0, 2, true);
  model(p, tone, d, { far, soft: 3 });
  if (tone.weave) p.path(d, woven(p, tone, degrees(upper) - 90));
  p.inside(d, () => {
    for (const [width, ...points] of folds) {
      const line = points.map(([t, u]) => at(t, u));
      p.brush(line.map(([x, y]) => [x + 2, y + 6]), tone.light, width * 0.7, undefined, { opacity: 0.45, blur: 1 });
      p.brush(line, tone.dark, width, t => Math.sin(Math.PI * (0.3 + t * 0.7)), { opacity: 0.6, blur: 0.6 });
    }
  });
  p.stroke([at(1.87, 1.06), at(1.84, 0), at(1.87, -1.06)], tone.dark, 3, { opacity: 0.8 });
}

/** An arm from the shoulder to the hand. `joints` are shoulder, elbow and wrist. `isLower` draws it below the elbow only, over what covers the shoulders. */
export function arm(p, skin, tone, joints, { isLower, ...options }) {
  const draw = () => { flesh(p, skin, joints, options); sleeve(p, tone, joints, options); }, y = joints[1][1] - 40;
  if (isLower) p.inside([[0, y, 'c'], [900, y, 'c'], [900, 1500, 'c'], [0, 1500, 'c']], draw);
  else draw();
}

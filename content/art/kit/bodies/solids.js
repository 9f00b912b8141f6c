import { boots, skirt, stand, trousers } from './legs.js';

// People as round solids in space, in clothes that fold. Space has the units of a picture: x to the right, y up, z towards us.

export const degree = Math.PI / 180;
export const add = (a, b, k = 1) => [a[0] + b[0] * k, a[1] + b[1] * k, a[2] + b[2] * k];
export const sub = (a, b) => add(a, b, -1);
export const dot = (a, b) => a[0] * b[0] + a[1] * b[1] + a[2] * b[2];
export const cross = (a, b) => [a[1] * b[2] - a[2] * b[1], a[2] * b[0] - a[0] * b[2], a[0] * b[1] - a[1] * b[0]];
export const unitOf = a => { const l = Math.hypot(a[0], a[1], a[2]) || 1; return [a[0] / l, a[1] / l, a[2] / l]; };
const clamp = v => v < 0 ? 0 : v > 1 ? 1 : v;
const smooth = v => { v = clamp(v); return v * v * (3 - 2 * v); };

/** Two solids that grow into each other. */
const blend = (a, b, k) => { const h = Math.max(0, k - Math.abs(a - b)) / k; return Math.min(a, b) - h * h * k / 4; };

/** A line that cloth folds in, between smooth bulges: once for each whole number. */
const crease = v => { const t = Math.abs(v - Math.round(v)) * 2; return Math.exp(-t * t * 9) - 0.28; };

/**
 * Cross sections of a trunk: height above the hips, half its width, half its depth, how far it lies forward. Then where the shoulders
 * are, how thick an arm is at the shoulder, the elbow and the wrist, and how long its two halves are.
 */
const builds = {
  man: {
    trunk: [[-330, 170, 124, -8], [-140, 168, 116, -10], [-30, 172, 122, -12], [70, 164, 108, -2], [150, 162, 104, 6], [290, 186, 126, 14], [380, 198, 128, 10], [450, 192, 112, -2], [496, 150, 90, -14], [532, 88, 72, -18], [560, 62, 60, -14]],
    shoulder: [172, 444, -14], sleeve: [66, 51, 40], flesh: [56, 44, 31], upper: 292, fore: 248, hand: 202, neck: 62,
  },
  woman: {
    trunk: [[-330, 190, 138, -8], [-140, 170, 118, -12], [-40, 170, 122, -16], [60, 146, 100, -6], [160, 122, 84, 4], [260, 138, 100, 14], [340, 156, 116, 26], [420, 158, 96, 10], [488, 126, 74, -8], [526, 72, 58, -16], [560, 50, 50, -12]],
    shoulder: [140, 444, -12], sleeve: [51, 40, 33], flesh: [43, 34, 25], upper: 262, fore: 226, hand: 176, neck: 49,
  },
};

/** How high above the hips the head turns on the neck. */
const pivotHeight = 592;

/** Legs: where each thigh, shin and foot points, for somebody who faces us: degrees to the right of the viewer's line (0 comes towards us), and above the ground. */
const stances = {
  stands: { left: { thigh: [-30, -84], shin: [0, -88], foot: [-14, 0] }, right: { thigh: [30, -84], shin: [0, -88], foot: [14, 0] } },
  tiptoe: { left: { thigh: [-20, -86], shin: [180, -80], foot: [0, -50] }, right: { thigh: [20, -86], shin: [180, -84], foot: [0, -50] } },
  sits: { left: { thigh: [-10, -4], shin: [-4, -86], foot: [-12, 0] }, right: { thigh: [10, -2], shin: [4, -82], foot: [12, 0] } },
  kneels: { left: { thigh: [-10, -78], shin: [180, -6], foot: [180, -30] }, right: { thigh: [12, -72], shin: [180, -8], foot: [180, -30] } },
  huddles: { left: { thigh: [-8, 42], shin: [0, -62], foot: [-6, -4] }, right: { thigh: [10, 36], shin: [0, -64], foot: [8, -4] } },
};

/**
 * Somebody in space. `pivot` is where the head turns on the neck, on the picture; `round` where he or she looks: degrees to the right of
 * the viewer's line; `lean` bends the body forward, `bow` only its upper half, `sway` to the right as we see it. `isBare` leaves arms and shoulders free, `sleeves` end at 1 above the elbow; `measures` are other ones of `builds`.
 */
export class Body {
  constructor({ pivot, neck, z = 0, round = 90, lean = 0, bow = 0, sway = 0, size = 1.7, man = false, isBare = false, sleeves = 2, arms = {}, legs, hem = legs === 'stands' || legs === 'tiptoe' ? -70 : -16, measures }) {
    const build = { ...builds[man ? 'man' : 'woman'], ...measures }, a = round * degree, l = lean * degree, w = sway * degree;
    Object.assign(this, { build, size, man, isBare, sleeves, hem, hasTrunk: !neck, bow: bow * degree });
    const ahead = [Math.sin(a), 0, Math.cos(a)], up = unitOf(add(add([0, Math.cos(l), 0], ahead, Math.sin(l)), [1, 0, 0], Math.sin(w)));
    this.up = up;
    this.right = unitOf(cross(ahead, up));
    this.ahead = cross(up, this.right);
    this.hips = add([pivot[0], -pivot[1], z], this.out([0, pivotHeight, this.forward(pivotHeight)], true), -1);
    this.limbs = {};
    const stance = typeof legs === 'string' ? stances[legs] : legs;
    this.legs = stance && [stand(-1, stance.left), stand(1, stance.right)];
    this.level = [unitOf(cross(ahead, [0, 1, 0])), ahead];
  }

  /** How far the spine has bent forward at a height above the hips. */
  forward(h) { const t = clamp(h / 560); return Math.tan(this.bow) * 280 * t * t; }

  /** A point of the body's own: to its right, up from its hips, ahead. */
  out([x, y, z], isWay) {
    const s = this.size, d = [0, 1, 2].map(i => s * (this.right[i] * x + this.up[i] * y + this.ahead[i] * z));
    return isWay ? d : add(this.hips, d);
  }

  shoulder(side) {
    const [x, y, z] = this.build.shoulder;
    return this.out([side === 'right' ? x : -x, y, z + this.forward(y)]);
  }

  /** Lets a hand reach a point; the elbow goes where `free` finds most room, rather towards `hint`. */
  reach(side, wrist, hint, free) {
    const { upper, fore } = this.build, s = this.size, from = this.shoulder(side), way = sub(wrist, from), far = Math.hypot(...way), a = upper * s, b = fore * s;
    if (far > (a + b) * 0.995) { wrist = add(from, way, (a + b) * 0.995 / far); this.isShort = Math.round(far - a - b); }
    const l = Math.min(far, (a + b) * 0.995), along = unitOf(way), at = (a * a + l * l - b * b) / (2 * l), high = Math.sqrt(Math.max(0, a * a - at * at));
    const one = unitOf(sub(hint, add([0, 0, 0], along, dot(hint, along)))), two = cross(along, one);
    let best, most = -Infinity;
    for (let i = -9; i <= 9; i++) {
      const t = i * 10 * degree, elbow = add(add(from, along, at), add(add([0, 0, 0], one, Math.cos(t) * high), two, Math.sin(t) * high));
      const room = Math.min(0, free(elbow) - 50 * s) + Math.min(0, free(add(elbow, sub(wrist, elbow), 0.5)) - 38 * s) + 60 * Math.cos(t);
      if (room > most) [most, best] = [room, elbow];
    }
    this.limbs[side] = { shoulder: from, elbow: best, wrist };
    return this.limbs[side];
  }

  /** How far a point is from the trunk in its clothes, or from what it would be if it had no end. */
  trunk(p, isEndless) {
    if (!this.hasTrunk) return 1e4;
    const s = this.size, v = [p[0] - this.hips[0], p[1] - this.hips[1], p[2] - this.hips[2]];
    const x = dot(v, this.right) / s, h = dot(v, this.up) / s, list = this.build.trunk;
    let i = 1;
    while (i < list.length - 1 && h > list[i][0]) i++;
    const a = list[i - 1], b = list[i], t = smooth((h - a[0]) / (b[0] - a[0]));
    const w = a[1] + (b[1] - a[1]) * t, d = a[2] + (b[2] - a[2]) * t, z = dot(v, this.ahead) / s - (a[3] + (b[3] - a[3]) * t) - this.forward(h);
    let far = (Math.sqrt((x / w) ** 2 + (z / d) ** 2) - 1) * Math.min(w, d);
    if (!this.isBare || h < 330) far += this.folds(x, h, z);
    if (isEndless) return far * s * 0.8;
    const end = (this.legs ? this.hem : list[0][0]) - h;
    // Who sits has the hem close to the hips.
    return Math.max(this.legs && this.hem > -50 ? -blend(-far, -end, 60) : Math.max(far, end), h - list.at(-1)[0]) * s * 0.8;
  }

  /** Folds run down from the armpits, lie aslant above the hips, where the cloth is pushed together, and hang below. */
  folds(x, h, z) {
    const [, high] = this.build.shoulder, u = z + 20, v = high - 60 - h, r = Math.hypot(u, v), turn = Math.atan2(u, v);
    const pit = Math.exp(-(((r - 130) / 75) ** 2)) * crease(turn * 1.15 + r / 300 + 0.3) * 9 * clamp(0.5 + Math.cos(turn + 0.5) * 0.8);
    const slant = h + Math.sin(z / 70 + x / 90) * 30 + z * 0.3, waist = Math.exp(-(((h - 175) / 80) ** 2)) * crease(slant / 52) * 10 * (0.4 + 0.6 * Math.sin(x / 50 + z / 38 + 1));
    const hang = clamp((70 - h) / 220) * Math.sin(Math.atan2(z, x) * 5 + h / 190) * 8;
    return pit + waist + hang;
  }

  /** How far an arm is, and how far along it that is: 0 the shoulder, 1 the elbow, 2 the wrist. */
  arm(p, { shoulder, elbow, wrist }) {
    const s = this.size, { sleeve, flesh } = this.build, isFree = t => this.isBare || t > this.sleeves;
    const part = (a, b, i) => {
      const ab = sub(b, a), ap = sub(p, a), t = clamp(dot(ap, ab) / dot(ab, ab)), q = sub(ap, [ab[0] * t, ab[1] * t, ab[2] * t]), w = isFree(i + t) ? flesh : sleeve;
      return [Math.hypot(q[0], q[1], q[2]) - (w[i] + (w[i + 1] - w[i]) * t) * s, t, q];
    };
    let [a, t] = part(shoulder, elbow, 0), [b, u, q] = part(elbow, wrist, 1);
    if (isFree(1 + u)) b -= Math.exp(-(((u - 0.25) / 0.3) ** 2)) * 5 * s;
    else {
      // Towards the hollow of the elbow the cloth is pushed together, and it is twisted between the joints.
      const bend = unitOf(sub(unitOf(sub(wrist, elbow)), unitOf(sub(elbow, shoulder)))), from = sub(p, elbow), near = Math.hypot(...from) / s;
      const hollow = clamp(0.25 + dot(from, bend) / near / s), turn = dot(from, [0.45, 0.35, 0.3]) / s;
      const both = hollow * Math.exp(-((near - 50) ** 2) / 4200) * crease(near / 30 + turn / 50) * 11;
      if (!isFree(t)) a += (both + 16 * t * (1 - t) * crease(t * 1.6 + dot(q, [0.012, 0.008, 0.014]) / s)) * s;
      b += (both + 16 * u * (1 - u) * crease(u * 1.5 + 0.5 + dot(q, [0.012, 0.01, 0.014]) / s)) * s;
    }
    // A sleeve is cut straight.
    if (!isFree(1 + u)) b = Math.max(b, dot(sub(p, wrist), unitOf(sub(wrist, elbow))) - 3 * s);
    return [blend(a, b, 22 * s), a < b ? t : 1 + u];
  }

  /** How far the legs are in trousers or a skirt, and the boots. */
  lower(p, isSkirt) {
    const s = this.size, v = sub(p, this.hips), [right, ahead] = this.level, q = [-dot(v, right) / s, v[1] / s, dot(v, ahead) / s];
    // What is worn above lies over them.
    return [Math.max((isSkirt ? skirt(q, this.legs, 0.7) : trousers(q, this.legs)) * s * 0.9, this.height(p) > this.hem + 4 ? (this.hem < -50 ? 46 : 20) * s - this.trunk(p, true) : -Infinity), boots(q, this.legs) * s * 0.9];
  }

  neck(p) {
    if (!this.hasTrunk) return 1e4;
    const low = this.out([0, 500, -18 + this.forward(500)]), high = this.out([0, pivotHeight + 40, this.forward(pivotHeight) + 4]), ab = sub(high, low), ap = sub(p, low), t = clamp(dot(ap, ab) / dot(ab, ab));
    return Math.hypot(...sub(ap, add([0, 0, 0], ab, t))) - this.build.neck * (1.12 - 0.12 * t) * this.size;
  }

  /** How far a point is from all of the body, what is there, and how far along an arm. */
  near(p) {
    let d = this.trunk(p), what = 'trunk', along = 0;
    for (const [side, limb] of Object.entries(this.limbs)) {
      const [far, t] = this.arm(p, limb), k = (52 * (1 - clamp(t * 1.5)) + 4) * this.size;
      if (far < d + (t < 0.5 ? 6 : 0)) [what, along] = [side, t];
      d = blend(d, far, k);
    }
    const neck = this.neck(p);
    if (neck < d) return [neck, 'neck', 0];
    return [d, what, along];
  }

  distance(p) { return this.near(p)[0]; }

  /** Where a sleeve ends, and along the side of the trunk. */
  isSeam(p, what, along) {
    if (this.isBare || what === 'neck') return false;
    if (what !== 'trunk') return Math.abs(along - (this.sleeves < 2 ? this.sleeves - 0.1 : 1.84)) < 0.008;
    return Math.abs(this.depth(p) + 8 - this.forward(this.height(p)) + 6 * Math.sin(this.height(p) / 60)) < 1.6 && this.height(p) < 340;
  }

  /** A point as one of the body's own: to its right, up from its hips, ahead of its spine. */
  inward(p) { const h = this.height(p); return [dot(sub(p, this.hips), this.right) / this.size, h, this.depth(p) - this.forward(h)]; }

  /** How high above the hips a point is, and how far ahead. */
  height(p) { return dot(sub(p, this.hips), this.up) / this.size; }
  depth(p) { return dot(sub(p, this.hips), this.ahead) / this.size; }
}

/** What is around the neck: a solid for each kind of collar. */
export const collars = {
  roll: (body, p) => ring(body, p, [[566, body.build.neck + 12, 21, 2], [540, body.build.neck + 22, 20, -4]]),
  scarf: (body, p) => ring(body, p, [[572, body.build.neck + 14, 26, 4], [532, body.build.neck + 30, 28, 4], [500, body.build.neck + 44, 24, 10]]),
  shirt: (body, p) => open(body, p, 34, [[550, body.build.neck + 9, 8, -6], [526, body.build.neck + 24, 9, -2]]),
  lapel: (body, p) => open(body, p, 38, [[552, body.build.neck + 8, 11, -6], [524, body.build.neck + 28, 14, -4]]),
  hood: (body, p) => open(body, p, 34, [[536, body.build.neck + 34, 34, -8]]),
};

/** A collar that is open in front, by `gap` to each side. */
function open(body, p, gap, rings) {
  const [x, h, z] = body.inward(p), [high, low] = rings;
  // Its cloth is whole from the upper edge to the lower, and falls open towards the throat.
  const whole = low ? [0, 0.25, 0.5, 0.75, 1].map(t => high.map((v, i) => v + (low[i] - v) * t)) : rings;
  return Math.max(ring(body, p, whole), Math.min(z + 20, Math.max(gap - Math.abs(x), low ? z - 20 - (552 - h) * 0.9 : -Infinity)) * body.size);
}

function ring(body, p, rings) {
  const s = body.size, v = sub(p, body.hips), x = dot(v, body.right) / s, h = dot(v, body.up) / s;
  let d = Infinity;
  for (const [high, wide, thick, ahead] of rings) {
    const z = dot(v, body.ahead) / s - body.forward(high) + 14 - ahead, turn = Math.atan2(z, x), r = Math.hypot(x, z) - wide;
    // It lies lower in front than at the nape.
    const y = h - high + 14 * z / wide, fold = 2.5 * Math.sin(turn * 9 + high);
    d = blend(d, Math.hypot(r, y) - thick + fold * 0.6, 12);
  }
  return d * s * 0.85;
}

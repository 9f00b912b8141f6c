// Sees people in space as light and depth, pixel by pixel.
import { Matrix4 } from 'three';
import { raster, shape } from '../hands/bend.js';
import { Body, add, collars, cross, dot, sub, unitOf } from './solids.js';

export const unit = 2, wide = 810, high = 960, size = 960;   // units of a picture for each pixel, and the canvas, which is square
const sun = unitOf([-0.5, 0.62, 0.6]);
const clamp = v => Math.max(0, Math.min(1, v));

const slope = (far, p, e = 3) => unitOf([0, 1, 2].map(i => { const o = [0, 0, 0]; o[i] = e; return far(add(p, o)) - far(sub(p, o)); }));

/** Puts an arm where it is wanted: on somebody, or freely into space. */
function reach(body, side, { to, z = 0, on, hint = [0, -1, 0], points, back = [0, 0, 1], hand = 'rest', bend = 0 }, bodies) {
  let wrist = [to[0], -to[1], z];
  const other = on && bodies[on];
  if (other) {
    for (let i = 0; i < 40; i++) wrist = add(wrist, slope(q => other.distance(q), wrist), -other.distance(wrist) * 0.8);
    back = slope(q => other.distance(q), wrist, 14);
    wrist = add(wrist, back, 17 * body.size);
  }
  const others = Object.values(bodies).filter(b => b !== body), free = p => Math.min(...others.map(b => b.distance(p)), body.trunk(p));
  const limb = body.reach(side, wrist, [hint[0], hint[1], hint[2]], free);
  const way = points ?? sub(limb.wrist, limb.elbow), along = unitOf(sub(way, add([0, 0, 0], back, dot(way, unitOf(back)) / Math.hypot(...back) * 1)));
  Object.assign(limb, { hand, along, back: unitOf(back), bend });
}

/** The hand at the end of an arm, as triangles on the canvas. */
function handOf(body, side, model, poses) {
  const { wrist, along: x, back: z, hand } = body.limbs[side], y = cross(z, x), mirror = side === 'left' ? -1 : 1, k = body.build.hand * body.size / 0.178;
  const turn = new Matrix4().set(x[0], y[0] * mirror, z[0], 0, x[1], y[1] * mirror, z[1], 0, x[2], y[2] * mirror, z[2], 0, 0, 0, 0, 1);
  const { points, normals } = shape(model, poses[hand], turn), light = normals.map(n => n.x * sun[0] * mirror + n.y * sun[1] * mirror + n.z * sun[2] * mirror);
  return { points: points.map(p => [wrist[0] + p.x * k, wrist[1] + p.y * k, wrist[2] + p.z * k]), light };
}

const layer = () => ({ depth: new Float32Array(size * size).fill(-Infinity), light: new Float32Array(size * size), what: new Uint8Array(size * size), seam: new Uint8Array(size * size), along: new Float32Array(size * size), spot: [] });

/** The model of a hand is open at its end: what is seen of that is neither dark nor an edge. */
function closeWrist({ light, along }, [x, y], reach) {
  for (let v = -Math.ceil(reach); v <= reach; v++) for (let u = -Math.ceil(reach); u <= reach; u++) {
    const k = Math.round(-y / unit + v) * size + Math.round(x / unit + u);
    if (Math.hypot(u, v) > reach || k < 0 || k >= size * size) continue;
    light[k] = Math.max(light[k], 0.5);
    along[k] = -1;
  }
}

/** Parts of a layer: what belongs to the trunk and its neck, and to each arm. */
export const part = { trunk: 1, neck: 2, right: 3, left: 4 };

/** Marches through a solid within a box of the canvas: first for whole blocks, until they come near it, then for their pixels. */
function march(far, paint, [left, top, right, bottom]) {
  const block = 8, reach = block * unit * 0.75, start = 700;
  const go = (x, y, from, close) => {
    const p = [x * unit, -y * unit, from];
    for (let i = 0; i < 80 && p[2] > -start; i++) {
      const d = far(p);
      if (d < close) return p;
      p[2] -= d * 0.9 - close * 0.5;
    }
  };
  for (let y = Math.max(0, top); y < Math.min(high, bottom); y += block) for (let x = Math.max(0, left); x < Math.min(wide, right); x += block) {
    const first = go(x + block / 2, y + block / 2, start, reach);
    if (!first) continue;
    for (let v = y; v < Math.min(high, y + block); v++) for (let u = x; u < Math.min(wide, x + block); u++) {
      const p = go(u + 0.5, v + 0.5, first[2] + reach, 0.9);
      if (p) paint(v * size + u, p);
    }
  }
}

/** The part of the canvas around some points: so far to each side, above and below them. */
function around(points, aside, above, below) {
  const x = points.map(p => p[0]), y = points.map(p => p[1]);
  return [Math.min(...x) - aside, Math.min(...y) - above, Math.max(...x) + aside, Math.max(...y) + below].map(v => Math.floor(v / unit));
}

/** Where a body can be on the canvas, or only its arms. */
function bounds(body, isArmOnly) {
  const s = body.size, arms = Object.values(body.limbs).flatMap(l => [l.shoulder, l.elbow, l.wrist]), points = isArmOnly ? arms : [body.out([0, 600, 0]), body.out([0, 300, 0]), body.out([0, 0, 0]), body.out([0, -330, 0]), ...arms];
  const r = (isArmOnly ? 130 : 240) * s;
  return around(points.map(([x, y]) => [x, -y]), r, r * 0.6, r);
}

/** Where somebody's legs can be on the canvas. */
function below(body) {
  const s = body.size, [right, ahead] = body.level;
  const points = body.legs.flatMap(({ hip, knee, ankle }) => [hip, knee, ankle]).map(([x, y, z]) => [body.hips[0] + (ahead[0] * z - right[0] * x) * s, -body.hips[1] - y * s]);
  return around(points, 230 * s, 150 * s, 230 * s);
}

/** One cloth round two people, from their shoulders down to a height above the hips; its folds run from where it is `held`. */
function wrapped([one, two], { held: [x, y], thick = 14, folds = 30, deep = 15, dip = 0, hem = -2000 }) {
  const s = Math.max(one.size, two.size), grown = (a, b, k) => { const h = Math.max(0, k - Math.abs(a - b)) / k; return Math.min(a, b) - h * h * k / 4; };
  const clothed = (body, p) => Math.min(body.trunk(p, true), ...Object.values(body.limbs).map(limb => body.arm(p, limb)[0]));
  // Where somebody's spine is at the height of a point.
  const spine = (body, p) => { const h = (p[1] - body.hips[1]) / body.up[1] / body.size; return body.out([0, h, body.forward(h)]); };
  return p => {
    const a = spine(one, p), b = spine(two, p), ab = sub(b, a), t = clamp(dot(sub(p, a), ab) / dot(ab, ab)), high = one.height(p) * (1 - t) + two.height(p) * t;
    // It is stretched between them.
    const between = Math.hypot(...sub(p, add(a, ab, t))) - 128 * s * clamp((580 - high) / 230) ** 0.6;
    const far = grown(grown(clothed(one, p), clothed(two, p), 90 * s), between, 110 * s);
    const u = p[0] - x, v = -p[1] - y, r = Math.hypot(u, v), turn = Math.atan2(v, u) + 0.22 * Math.sin(r / 210);
    const fold = (1 - 2 * Math.abs(Math.sin(turn * folds / 2)) ** 0.7) * 0.6 + Math.sin(turn * folds / 3.4 + 1) * 0.5;
    const cloth = far - thick * s + fold * deep * s * Math.min(1, r / 200) * Math.exp(-r / 1100), top = (high - 552 + dip * 4 * t * (1 - t)) * s;
    // Its upper edge is turned over, and round.
    return Math.max(-grown(-cloth, -top, 70 * s), (hem - high) * s) * 0.7;
  };
}

/** What such a cloth shows. */
export function seeWrap(seen, wrap) {
  const one = layer(), solid = wrapped(Object.values(seen).map(({ body }) => body), wrap);
  march(solid, (k, p) => {
    const n = slope(solid, p, 4), open = [30, 90].reduce((sum, r) => sum + clamp(solid(add(p, add(n, sun, 0.5), r / 1.35)) / r), 0) / 2;
    one.depth[k] = p[2]; one.what[k] = 1;
    one.light[k] = (dot(n, sun) * 0.5 + 0.5) * (0.5 + 0.5 * open);
  }, [0, 0, wide, high]);
  return one;
}

/** @returns the layers of each of the people in a pose: the body, its hands, and what each kind of collar would add. `known` are those of people who look as before. */
export function see(people, model, poses, worn = {}, known = {}) {
  const bodies = Object.fromEntries(Object.entries(people).map(([id, p]) => [id, new Body(p)]));
  for (const [id, { arms = {}, limbs }] of Object.entries(people)) if (limbs) bodies[id].limbs = limbs; else for (const [side, wanted] of Object.entries(arms)) {
    reach(bodies[id], side, wanted, bodies);
    if (bodies[id].isShort) console.log(`${id}'s ${side} hand is ${bodies[id].isShort} units short`);
  }
  const seen = { ...known };
  for (const [id, body] of Object.entries(bodies).filter(([id]) => !known[id])) {
    const all = layer(), others = Object.values(bodies).filter(b => b !== body), box = bounds(body, people[id].isArmOnly), far = p => body.distance(p), near = p => Math.min(far(p), ...others.map(b => b.trunk(p)));
    march(far, (k, p) => {
      const [, what, along] = body.near(p);
      all.depth[k] = p[2];
      all.light[k] = 0.5;
      all.what[k] = part[what] + (along > 1 ? 4 : 0);
      all.along[k] = along;
      if (people[id].isArmOnly && !body.limbs[what]) return;
      // What lies close to something else has less light.
      const n = slope(far, p), open = [26, 70].reduce((sum, r) => sum + clamp(near(add(p, add(n, sun, 0.5), r / 1.35)) / r), 0) / 2;
      all.light[k] = (dot(n, sun) * 0.5 + 0.5) * (0.5 + 0.5 * open);
      all.seam[k] = body.isSeam(p, what, along);
      if (what === 'trunk') all.spot[k] = body.inward(p);
      // A gown leaves free what is above it.
      if (body.isBare && what === 'trunk' && body.height(p) > 402 + body.depth(p) * 0.06) all.what[k] = part.neck;
    }, box);
    const hands = {};
    for (const side of Object.keys(body.limbs)) if (body.limbs[side].hand !== 'none') {
      const seen = hands[side] = layer(), { points, light } = handOf(body, side, model, poses), t = model.triangles;
      raster(points.map(([x, y, z]) => [x / unit, -y / unit, z]), t, size, seen.depth, (k, i, u, v, w) => {
        seen.light[k] = u * light[t[i]] + v * light[t[i + 1]] + w * light[t[i + 2]];
        seen.what[k] = 1;
      });
      closeWrist(hands[side], body.limbs[side].wrist, body.build.hand * body.size * 0.2 / unit);
    }
    const rings = {};
    for (const collar of worn[id] ?? []) {
      const ring = rings[collar] = layer(), solid = p => collars[collar](body, p);
      march(solid, (k, p) => {
        const n = slope(solid, p);
        ring.depth[k] = p[2]; ring.what[k] = 1;
        ring.light[k] = (dot(n, sun) * 0.5 + 0.5) * (0.6 + 0.4 * clamp(solid(add(p, n, 30)) / 30));
      }, box);
    }
    const legs = {};
    for (const kind of body.legs ? ['trousers', 'skirt'] : []) {
      const down = legs[kind] = layer(), both = p => body.lower(p, kind === 'skirt'), solid = p => Math.min(...both(p));
      march(solid, (k, p) => {
        const n = slope(solid, p, 4), [cloth, boot] = both(p), open = [26, 70].reduce((sum, r) => sum + clamp(Math.min(near(add(p, add(n, sun, 0.5), r / 1.35)), solid(add(p, add(n, sun, 0.5), r / 1.35))) / r), 0) / 2;
        down.depth[k] = p[2]; down.what[k] = cloth <= boot ? 1 : 2;
        down.light[k] = (dot(n, sun) * 0.5 + 0.5) * (0.5 + 0.5 * open);
      }, below(body));
    }
    seen[id] = { all, hands, rings, legs, body };
  }
  return seen;
}

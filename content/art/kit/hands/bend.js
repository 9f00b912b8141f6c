// Bends the rigged model of a hand and sees it as depth and light, pixel by pixel.
import { readFileSync } from 'node:fs';
import { Euler, Matrix4, Vector3 } from 'three';

export const size = 700;
const scale = size / 0.3, degree = Math.PI / 180;

export function readModel(path) {
  const file = readFileSync(path), length = file.readUInt32LE(12), json = JSON.parse(file.subarray(20, 20 + length)), start = 28 + length;
  const kinds = { 5126: [Float32Array, 4], 5121: [Uint8Array, 1], 5123: [Uint16Array, 2] }, sizes = { SCALAR: 1, VEC2: 2, VEC3: 3, VEC4: 4, MAT4: 16 };
  const read = index => {
    const a = json.accessors[index], v = json.bufferViews[a.bufferView], [Kind, bytes] = kinds[a.componentType];
    const from = file.byteOffset + start + (v.byteOffset ?? 0) + (a.byteOffset ?? 0);
    return new Kind(file.buffer.slice(from, from + a.count * sizes[a.type] * bytes));
  };
  const p = json.meshes[0].primitives[0], skin = json.skins[0], inverse = read(skin.inverseBindMatrices);
  return {
    positions: read(p.attributes.POSITION), joints: read(p.attributes.JOINTS_0), weights: read(p.attributes.WEIGHTS_0), triangles: read(p.indices),
    bones: skin.joints.map((node, i) => ({ name: json.nodes[node].name, inverse: new Matrix4().fromArray(inverse, 16 * i) })),
  };
}

/** The degrees by which a pose bends, spreads and twists a bone. */
function turn(name, pose) {
  const [finger, ...rest] = name.split('-'), joint = rest.at(-1), b = pose[finger] ?? pose.fingers;
  if (finger === 'wrist') return [0, 0, 0];
  if (finger === 'thumb') return joint === 'metacarpal' ? [b[0], b[3] ?? 0, 0] : [{ proximal: b[1], distal: b[2] }[joint] ?? 0, 0, 0];
  return [{ proximal: b[0], intermediate: b[1], distal: b[2] }[joint] ?? 0, joint === 'proximal' ? b[3] ?? 0 : 0, 0];
}

/** Where each bone ends up, seen with the back of the hand to the viewer, the fingers to the right and the thumb above. */
function stand({ bones }, pose, place) {
  const facing = new Matrix4().set(0, -1, 0, 0, 0, 0, -1, 0, 1, 0, 0, 0, 0, 0, 0, 1);
  const view = (place ?? new Matrix4().makeRotationX((pose.roll ?? 0) * degree)).clone().multiply(facing), world = [];
  bones.forEach((bone, i) => {
    const rest = bone.inverse.clone().invert(), parent = i === 0 ? -1 : bones[i - 1].name.split('-')[0] === bone.name.split('-')[0] ? i - 1 : 0;
    const local = parent < 0 ? rest : bones[parent].inverse.clone().multiply(rest);
    const [bend, spread, twist] = turn(bone.name, pose).map(a => a * degree);
    world[i] = (parent < 0 ? view.clone() : world[parent].clone()).multiply(local).multiply(new Matrix4().makeRotationFromEuler(new Euler(bend, spread, twist, 'YXZ')));
  });
  return world;
}

/** A nail's outline on the canvas, if the nail is seen. */
function nail(bone, m, wrist, at, depth) {
  const wide = bone.name.startsWith('thumb') ? 0.0068 : 0.0055, high = wide * 1.3, rise = wide * 1.4;
  const place = (x, y, z) => at(new Vector3(x, y, z).applyMatrix4(m).sub(wrist));
  const [x, y, z] = place(0, rise, 0), before = depth[Math.round(y) * size + Math.round(x)];
  if (new Vector3(0, 1, 0).transformDirection(m).z < 0.3 || before - z > 6) return [];
  const ring = Array.from({ length: 8 }, (_, k) => k * Math.PI / 4).map(a => [Math.cos(a) * wide, Math.sin(a) * high]);
  return [ring.map(([u, v]) => place(u, rise - u * u * 60, v).slice(0, 2))];
}

/** The skin of a bent hand as points around its wrist, with the directions that they face; `place` turns all of it, instead of the pose's `roll`. */
export function shape(hand, pose, place) {
  const world = stand(hand, pose, place), wrist = new Vector3().setFromMatrixPosition(world[0]);
  const skin = world.map((w, i) => w.clone().multiply(hand.bones[i].inverse)), points = [];
  for (let v = 0; v < hand.positions.length / 3; v++) {
    const sum = new Vector3(), from = new Vector3().fromArray(hand.positions, 3 * v);
    for (let k = 4 * v; k < 4 * v + 4; k++) if (hand.weights[k]) sum.addScaledVector(from.clone().applyMatrix4(skin[hand.joints[k]]), hand.weights[k]);
    points.push(sum.sub(wrist));
  }
  const t = hand.triangles, normals = points.map(() => new Vector3());
  for (let i = 0; i < t.length; i += 3) {
    const [a, b, c] = [0, 1, 2].map(k => points[t[i + k]]), n = b.clone().sub(a).cross(c.clone().sub(a));
    for (let k = 0; k < 3; k++) normals[t[i + k]].add(n);
  }
  return { points, normals: normals.map(n => n.normalize()), world, wrist };
}

/** Which finger each point of the skin belongs to: 0 is the palm. */
function fingers({ bones, joints, weights, positions }) {
  const names = ['thumb', 'index', 'middle', 'ring', 'pinky'];
  return Array.from({ length: positions.length / 3 }, (_, v) => {
    const [strongest] = [0, 1, 2, 3].sort((a, b) => weights[4 * v + b] - weights[4 * v + a]), { name } = bones[joints[4 * v + strongest]];
    return name.endsWith('metacarpal') ? 0 : names.indexOf(name.split('-')[0]) + 1;
  });
}

/** Goes through the pixels of triangles whose corners are at these places; `paint` hears of each that is nearer than what was there, with the triangle and the shares of its corners. */
export function raster(at, triangles, size, depth, paint) {
  for (let i = 0; i < triangles.length; i += 3) {
    const [a, b, c] = [0, 1, 2].map(k => at[triangles[i + k]]);
    const area = (b[0] - a[0]) * (c[1] - a[1]) - (b[1] - a[1]) * (c[0] - a[0]);
    if (Math.abs(area) < 1e-9) continue;
    const range = j => [Math.max(0, Math.floor(Math.min(a[j], b[j], c[j]))), Math.min(size - 1, Math.ceil(Math.max(a[j], b[j], c[j])))];
    for (let [y, bottom] = range(1); y <= bottom; y++)
      for (let [x, right] = range(0); x <= right; x++) {
        const u = ((b[0] - x) * (c[1] - y) - (b[1] - y) * (c[0] - x)) / area, v = ((c[0] - x) * (a[1] - y) - (c[1] - y) * (a[0] - x)) / area, w = 1 - u - v;
        const d = u * a[2] + v * b[2] + w * c[2], k = y * size + x;
        if (Math.min(u, v, w) < -1e-3 || d <= depth[k]) continue;
        depth[k] = d;
        paint(k, i, u, v, w);
      }
  }
}

/** @returns per pixel how near the hand is, how much light it has and which finger it shows, and the outlines of its nails. */
export function see(hand, pose) {
  const { points, normals, world, wrist } = shape(hand, pose), t = hand.triangles, sun = new Vector3(-0.2, 0.55, 0.8).normalize();
  const bright = normals.map(n => n.dot(sun)), belongs = fingers(hand);
  // Small as they are seen, fingers look thinner than they are.
  points.forEach((p, v) => p.addScaledVector(normals[v], belongs[v] ? 0.0009 : 0.0003));
  const depth = new Float32Array(size * size).fill(-Infinity), light = new Float32Array(size * size), finger = new Uint8Array(size * size);
  const at = p => [p.x * scale + size / 4, size / 2 - p.y * scale, p.z * scale];
  raster(points.map(at), t, size, depth, (k, i, u, v, w) => {
    light[k] = u * bright[t[i]] + v * bright[t[i + 1]] + w * bright[t[i + 2]];
    finger[k] = belongs[t[i + (u > v && u > w ? 0 : v > w ? 1 : 2)]];
  });
  return { depth, light, finger, nails: hand.bones.flatMap((bone, i) => bone.name.endsWith('tip') ? nail(bone, world[i], wrist, at, depth) : []) };
}

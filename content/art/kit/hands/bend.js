// Bends the rigged model of a hand.
import { readFileSync } from 'node:fs';
import { Euler, Matrix4, Vector3 } from 'three';

const degree = Math.PI / 180;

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
  const view = place.clone().multiply(facing), world = [];
  bones.forEach((bone, i) => {
    const rest = bone.inverse.clone().invert(), parent = i === 0 ? -1 : bones[i - 1].name.split('-')[0] === bone.name.split('-')[0] ? i - 1 : 0;
    const local = parent < 0 ? rest : bones[parent].inverse.clone().multiply(rest);
    const [bend, spread, twist] = turn(bone.name, pose).map(a => a * degree);
    world[i] = (parent < 0 ? view.clone() : world[parent].clone()).multiply(local).multiply(new Matrix4().makeRotationFromEuler(new Euler(bend, spread, twist, 'YXZ')));
  });
  return world;
}

/** The skin of a bent hand as points around its wrist, with the directions that they face; `place` turns all of it. */
export function shape(hand, pose, place) {
  const world = stand(hand, pose, place), wrist = new Vector3().setFromMatrixPosition(world[0]);
  const skin = world.map((w, i) => w.clone().multiply(hand.bones[i].inverse)), points = [];
  for (let v = 0; v < hand.positions.length / 3; v++) {
    const sum = new Vector3(), from = new Vector3().fromArray(hand.positions, 3 * v);
    for (let k = 4 * v; k < 4 * v + 4; k++) if (hand.weights[k]) sum.addScaledVector(from.clone().applyMatrix4(skin[hand.joints[k]]), hand.weights[k]);
    points.push(sum.sub(wrist));
  }
  // Where the skin is sewn together, several points are one.
  const t = hand.triangles, one = new Map(), normals = points.map((_, v) => {
    const place = hand.positions.subarray(3 * v, 3 * v + 3).join();
    return one.get(place) ?? one.set(place, new Vector3()).get(place);
  });
  for (let i = 0; i < t.length; i += 3) {
    const [a, b, c] = [0, 1, 2].map(k => points[t[i + k]]), n = b.clone().sub(a).cross(c.clone().sub(a));
    for (let k = 0; k < 3; k++) normals[t[i + k]].add(n);
  }
  for (const n of one.values()) n.normalize();
  // Drawn fingers are fuller than real ones.
  return { points: points.map((p, v) => p.addScaledVector(normals[v], 0.0015)), normals };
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

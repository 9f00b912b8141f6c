// Traces the poses as flat shapes: node trace.js MODEL.glb, see ../README.md
import { readFileSync, writeFileSync } from 'node:fs';
import { soften, trace } from '../traced.js';
import { readModel, see, size } from './bend.js';

const unit = 4.15, origin = [size / 4, size / 2];   // a hand is about 100 units long, and its wrist is at 0, 0
const round = v => Math.round(v * 10) / 10;
const draw = isIn => trace(isIn, { size, origin, unit });

const here = new URL('.', import.meta.url), model = readModel(process.argv[2]), shapes = {};
for (const [name, pose] of Object.entries(JSON.parse(readFileSync(new URL('poses.json', here))))) {
  const seen = see(model, pose), light = soften(seen, size), { depth, finger } = seen, inHand = k => depth[k] > -Infinity && k % size > origin[0] - 34;
  // A line stands where something in front ends over something further behind, and where two fingers touch.
  const steps = [1, 2, 3, 4].flatMap(o => [o, -o, o * size, -o * size].map(by => [by, 7 + 2.6 * o]));
  const edge = k => inHand(k) && steps.some(([by, step]) => depth[k + by] - depth[k] > step || (finger[k] && finger[k + by] && finger[k + by] !== finger[k] && depth[k + by] >= depth[k]));
  shapes[name] = {
    skin: await draw(inHand), shade: await draw(k => inHand(k) && light[k] < 0.4), light: await draw(k => inHand(k) && light[k] > 0.88), line: await draw(edge),
    nails: seen.nails.map(ring => ring.map(p => p.map((c, j) => round((c - origin[j]) / unit)))),
  };
}
writeFileSync(new URL('shapes.json', here), '{\n' + Object.entries(shapes).map(([name, s]) => `"${name}": ${JSON.stringify(s)}`).join(',\n') + '\n}\n');

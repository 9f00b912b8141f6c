// Traces the poses as flat shapes: node trace.js, or node trace.js NAME for one of them, see README.md
import { readFileSync, writeFileSync } from 'node:fs';
import { soften, trace } from '../traced.js';
import { see, size, origin, unit } from './model.js';

const read = file => JSON.parse(readFileSync(new URL(file, import.meta.url))), poses = read('poses.json'), before = read('shapes.json');

async function shapes(pose, isSkirt) {
  const { what, depth, bright } = see(pose, isSkirt), light = soften({ depth, light: bright }, size, 3, 12);
  const draw = isIn => trace(isIn, { size, origin, unit: 1 / unit });
  const tones = async part => ({ all: await draw(k => what[k] === part), shade: await draw(k => what[k] === part && light[k] < 0.5), light: await draw(k => what[k] === part && light[k] > 0.83) });
  // A line stands where something in front ends over something further behind.
  const edge = k => what[k] && [1, -1, size, -size].some(o => depth[k + o] - depth[k] > 16);
  return { cloth: await tones(1), boots: await tones(2), line: await draw(edge) };
}

const wanted = process.argv.slice(2), all = {};
for (const [name, pose] of Object.entries(poses))
  all[name] = wanted.length && !wanted.includes(name) ? before[name] : { trousers: await shapes(pose, false), skirt: await shapes(pose, true) };
writeFileSync(new URL('shapes.json', import.meta.url), '{\n' + Object.entries(all).filter(([, s]) => s).map(([name, s]) => `"${name}": ${JSON.stringify(s)}`).join(',\n') + '\n}\n');

// Traces the gestures as flat shapes: node arms.js MODEL.glb, or node arms.js MODEL.glb NAME... for some of them, see README.md
import { readFileSync, writeFileSync } from 'node:fs';
import { readModel } from '../hands/bend.js';
import { trace } from '../traced.js';
import { builds, gestures } from './gestures.js';
import { part, see, size, unit } from './see.js';
import { tones } from './tones.js';

// A figure's canvas is drawn larger, from this height on.
const scale = 1.8, top = 420, here = new URL('.', import.meta.url), read = file => JSON.parse(readFileSync(new URL(file, here)));
const [, , file, ...wanted] = process.argv, model = readModel(file), hands = read('../hands/poses.json'), before = read('gestures.json');
const draw = isIn => trace(isIn, { size, origin: [0, -top * scale / unit], unit: scale / unit, digits: 0 });
const wide = x => x * scale, high = y => (y - top) * scale;

/** Both arms of somebody in sleeves or bare, and the outline of the sleeves above the elbow. */
async function arms(pose, { man, ...measures }, isBare) {
  const fit = man ? 1 : 0.9, arms = Object.fromEntries(Object.entries(pose).map(([side, a]) => [side, { ...a, to: [wide(451 - (451 - a.to[0]) * fit), high(a.to[1])], z: a.z * scale * fit }]));
  const { body: { all, hands: held } } = see({ body: { man, pivot: [wide(451), high(506)], size: scale, round: 0, arms, measures, isBare } }, model, hands, {}), seen = {};
  for (const side of Object.keys(pose)) {
    const upper = k => all.what[k] === part[side], hand = held[side], other = held[side === 'left' ? 'right' : 'left'];
    seen[side] = { arm: await tones(draw, all, k => upper(k) || all.what[k] === part[side] + 4, [0.36, 0.52, 0.79], 14) };
    if (isBare) continue;
    seen[side].upper = await draw(upper);
    seen[side].hand = await tones(draw, hand, k => hand.what[k] && all.depth[k] < hand.depth[k] + 6 && other.depth[k] < hand.depth[k], [0.05, 0.36, 0.88], 7);
  }
  return seen;
}

const result = { ...before };
for (const [name, pose] of Object.entries(gestures)) {
  if (wanted.length && !wanted.includes(name)) continue;
  result[name] = {};
  for (const [build, measures] of Object.entries(builds)) result[name][build] = { dressed: await arms(pose, measures), bare: await arms(pose, measures, true) };
}
writeFileSync(new URL('gestures.json', here), '{\n' + Object.keys(gestures).filter(name => result[name]).map(name => `"${name}": ${JSON.stringify(result[name])}`).join(',\n') + '\n}\n');

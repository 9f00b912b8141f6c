// Traces what an arm does while its person speaks, as flat shapes: node arms.js MODEL.glb, or node arms.js MODEL.glb NAME... for some ways of ../talk.js, see README.md
import { readFileSync, writeFileSync } from 'node:fs';
import { readModel } from '../hands/bend.js';
import { ways } from '../talk.js';
import { trace } from '../traced.js';
import { drawnMeasures } from './poses.js';
import { part, see, size, unit } from './see.js';
import { add, degree, dot, unitOf } from './solids.js';
import { tones } from './tones.js';

// A figure's canvas is drawn larger, from this height on.
const scale = 1.8, top = 300, here = new URL('.', import.meta.url), read = file => JSON.parse(readFileSync(new URL(file, here)));
const [, , file, ...wanted] = process.argv, model = readModel(file), hands = read('../hands/poses.json'), before = read('arms.json');
const draw = isIn => trace(isIn, { size, origin: [0, -top * scale / unit], unit: scale / unit, digits: 0 });
const place = ([x, y]) => [x * scale, (y - top) * scale];

/** On the canvases of those who speak, arms are shorter still. */
const measures = { man: { man: true, ...drawnMeasures(true), upper: 236, fore: 200 }, woman: { ...drawnMeasures(false), upper: 228, fore: 190 } };

/** How near the wrist comes (the front of the trunk is at about 130), how far the fingers point at us, and the elbow. */
const nearness = {
  hangs: [40, 0.1, -240], hip: [100, 1.3, -120], pocket: [100, 0, -60], back: [-150], offers: [190, 0.7], shows: [150, 0.2], startles: [170, 0.1],
  covers: [225, -0.1], points: [160, 0.2], scolds: [130, 0.1], clenches: [50, 0.2, -240], plays: [230, 0.6], brims: [240, 0.1], collar: [170, -0.1],
  lapel: [168, 1.2], leans: [190, 1], cuffed: [190, 0.8], braces: [168, 0.9, -40], thinks: [200, 0, -60], breast: [195, 0], joins: [215, 0, -100], hitches: [160, 0.1], rubs: [165, -0.1],
};

/** Where the shoulder is on the flat drawing, and where a place of the ways is on a woman, whose shoulders are narrower. */
const shoulder = [258, 690], onBody = man => ([x, y]) => man ? [x, y] : [451 - (451 - x) * 0.9, y];

/** Where the arm on the left is in space: the hand turns about its length as on the flat drawing. */
function inSpace(way, man) {
  const [elbow, wrist, { name = 'none', angle = 0 }] = ways[way], [z = 168, out = 0, near = 20] = nearness[way] ?? [];
  const a = Math.atan2(wrist[1] - elbow[1], wrist[0] - elbow[0]) + angle * degree, roll = (hands[name]?.roll ?? 0) * degree;
  const points = unitOf([Math.cos(a), -Math.sin(a), out]), side = [Math.sin(a), Math.cos(a), 0];
  // The back of the hand lies square to the fingers.
  const flat = [-side[0] * Math.sin(roll), -side[1] * Math.sin(roll), Math.cos(roll)], back = unitOf(add(flat, points, -dot(flat, points)));
  const middle = [(shoulder[0] + wrist[0]) / 2, (shoulder[1] + wrist[1]) / 2];
  return { to: place(onBody(man)(wrist)), z: z * scale * (man ? 1 : 0.9), hand: name, points, back, hint: [elbow[0] - middle[0], middle[1] - elbow[1], near] };
}

const isArm = ({ what }, k) => what[k] === part.right || what[k] === part.right + 4;

async function arm(way, build) {
  const { man, ...measure } = measures[build], levels = [0.36, 0.52, 0.79];
  const seen = clothes => see({ body: { man, pivot: place([451, 500]), size: scale, round: 0, arms: { right: inSpace(way, man) }, measures: measure, isArmOnly: true, ...clothes } }, model, hands).body;
  const { all, hands: { right: hand }, body: { limbs: { right: { shoulder, elbow, wrist } } } } = seen(), { all: short } = seen({ sleeves: 0.7 }), { all: bare } = seen({ isBare: true });
  // A hand can be before its own sleeve.
  const isSleeve = k => isArm(all, k) && !(hand?.what[k] && hand.depth[k] > all.depth[k] + 12);
  // Skin has no violet rim: it would run round the wrist, where arm and hand meet.
  const skin = async (...seen) => ({ ...await tones(draw, ...seen), rim: undefined }), between = (layer, from, to) => draw(k => isArm(layer, k) && layer.along[k] > from && layer.along[k] < to);
  return {
    joints: [shoulder, elbow, wrist].map(([x, y]) => [Math.round(x / scale), Math.round(top - y / scale)]),
    dressed: await tones(draw, all, isSleeve, levels, 14), cuff: await between(all, 1.84, 3), short: await between(short, -1, 0.7), hem: await between(short, 0.56, 0.7),
    bare: await skin(bare, k => isArm(bare, k), levels, 14), free: await between(bare, 0.56, 3),
    ...hand && { hand: await skin(hand, k => hand.what[k] && all.depth[k] < hand.depth[k] + 6, [0.05, 0.36, 0.88], 7) },
  };
}

const result = { ...before };
for (const way of Object.keys(ways).filter(way => !wanted.length || wanted.includes(way))) {
  result[way] = {};
  for (const build of Object.keys(measures)) result[way][build] = await arm(way, build);
}
writeFileSync(new URL('arms.json', here), '{\n' + Object.keys(ways).filter(way => result[way]).map(way => `"${way}": ${JSON.stringify(result[way])}`).join(',\n') + '\n}\n');

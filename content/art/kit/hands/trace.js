// Traces the poses as flat shapes: node trace.js MODEL.glb, see ../README.md
import { readFileSync, writeFileSync } from 'node:fs';
import potrace from 'potrace';
import { PNG } from 'pngjs';
import { readModel, see, size } from './bend.js';

const unit = 4.15, origin = [size / 4, size / 2];   // a hand is about 100 units long, and its wrist is at 0, 0
const round = v => Math.round(v * 10) / 10;

/** Light without the creases of the model's triangles. */
function soften({ depth, light }) {
  for (let pass = 0; pass < 3; pass++)
    for (const step of [1, size]) light = light.map((_, k) => {
      if (depth[k] === -Infinity) return 0;
      let sum = 0, count = 0;
      for (let o = -4; o <= 4; o++) if (Math.abs(depth[k + o * step] - depth[k]) < 14) { sum += light[k + o * step]; count++; }
      return sum / count;
    });
  return light;
}

/** Absolute path data as relative steps from the wrist, which is shorter. */
function shorten(path) {
  let at = [0, 0], text = '';
  for (const [, command, numbers] of path.matchAll(/([MCL])([^MCLZ]*)/g)) {
    const v = numbers.trim().split(/[\s,]+/).map(Number), points = [];
    for (let i = 0; i < v.length; i += 2) points.push([0, 1].map(j => round((v[i + j] - origin[j]) / unit)));
    const every = { M: 1, C: 3, L: 1 }[command];
    for (let i = 0; i < points.length; i += every) {
      const steps = points.slice(i, i + every).flatMap(p => p.map((c, j) => round(c - (command === 'M' ? 0 : at[j]))));
      text += (command === 'M' ? text && 'Z' : '') + (command === 'M' ? 'M' : command.toLowerCase()) + steps.join(' ').replaceAll(' -', '-');
      at = points[i + every - 1];
    }
  }
  return text && text + 'Z';
}

const trace = isIn => new Promise((done, fail) => {
  const png = new PNG({ width: size, height: size });
  for (let k = 0; k < size * size; k++) png.data.set(isIn(k) ? [0, 0, 0, 255] : [255, 255, 255, 255], 4 * k);
  potrace.trace(PNG.sync.write(png), { turdSize: 70, optTolerance: 0.9, alphaMax: 1.25 }, (error, svg) => error ? fail(error) : done(shorten(/ d="([^"]*)"/.exec(svg)?.[1] ?? '')));
});

const here = new URL('.', import.meta.url), model = readModel(process.argv[2]), shapes = {};
for (const [name, pose] of Object.entries(JSON.parse(readFileSync(new URL('poses.json', here))))) {
  const seen = see(model, pose), light = soften(seen), { depth } = seen, has = k => depth[k] > -Infinity;
  // A line stands where something in front ends over something further behind.
  const edge = k => has(k) && [2, -2, 2 * size, -2 * size].some(o => depth[k + o] - depth[k] > 13);
  shapes[name] = {
    skin: await trace(has), shade: await trace(k => has(k) && light[k] < 0.4), light: await trace(k => light[k] > 0.88), line: await trace(edge),
    nails: seen.nails.map(ring => ring.map(p => p.map((c, j) => round((c - origin[j]) / unit)))),
  };
}
writeFileSync(new URL('shapes.json', here), '{\n' + Object.entries(shapes).map(([name, s]) => `"${name}": ${JSON.stringify(s)}`).join(',\n') + '\n}\n');

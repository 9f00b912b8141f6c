// Traces what is seen, pixel by pixel, as flat shapes. It needs the packages potrace and pngjs.
import potrace from 'potrace';
import { PNG } from 'pngjs';


/** Light without the creases of a model, `reach` pixels far; where it gets suddenly deeper by `step`, it ends. */
export function soften({ depth, light }, size, reach = 4, step = 14) {
  for (let pass = 0; pass < 3; pass++)
    for (const next of [1, size]) light = light.map((_, k) => {
      if (depth[k] === -Infinity) return 0;
      let sum = 0, count = 0;
      for (let o = -reach; o <= reach; o++) if (Math.abs(depth[k + o * next] - depth[k]) < step) { sum += light[k + o * next]; count++; }
      return sum / count;
    });
  return light;
}

/** Absolute path data as relative steps from the origin, which is shorter. */
function shorten(path, origin, unit, digits) {
  const round = v => +v.toFixed(digits);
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

/** Path data of all pixels that are in, from the pixel `origin`; `unit` pixels are 1, and written with so many `digits` after the point. */
export const trace = (isIn, { size, origin, unit, digits = 1, least = 70 }) => new Promise((done, fail) => {
  const png = new PNG({ width: size, height: size }), pixels = new Uint32Array(png.data.buffer, png.data.byteOffset, size * size);
  for (let k = 0; k < size * size; k++) pixels[k] = isIn(k) ? 0xff000000 : 0xffffffff;
  potrace.trace(PNG.sync.write(png, { filterType: 0, deflateLevel: 1 }), { turdSize: least, optTolerance: 0.9, alphaMax: 1.25 }, (error, svg) => error ? fail(error) : done(shorten(/ d="([^"]*)"/.exec(svg)?.[1] ?? '', origin, unit, digits)));
});

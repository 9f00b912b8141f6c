import { soften } from '../traced.js';
import { size } from './see.js';

/** What is seen of a layer in four tones, with a line where something in front ends over something further behind, seams, and the edge on the right. */
export async function tones(draw, layer, isIn, [deep, shade, light], step) {
  const soft = soften(layer, size, 2, 16), { depth, seam, what, along } = layer;
  const edge = k => isIn(k) && along[k] >= 0 && ([2, -2, 2 * size, -2 * size].some(o => depth[k + o] - depth[k] > step && depth[k + o] > -Infinity) || seam[k]);
  return {
    all: await draw(isIn), shade: await draw(k => isIn(k) && soft[k] < shade), deep: await draw(k => isIn(k) && soft[k] < deep),
    light: await draw(k => isIn(k) && soft[k] > light), line: await draw(edge), rim: await draw(k => isIn(k) && !(what[k + 5] && what[k + 3])),
  };
}
